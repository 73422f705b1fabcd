#pragma once
#include "game/kit/Popup.h"
#include "game/profile/profile_number.h"
#include "game/results/banked/PlainResult.h"

// A hundred wisps haunt the cemetery, one a stage. Whoever has caught them all wins the ghost they belong to.
// The run itself is that of whichever event owns EVENT_MODE.
namespace event_mode {

constexpr ProfileNumber level = EVENT_ID::EVENT_MODE_LEVEL; // the next stage, from 0
constexpr ProfileNumber cleared = EVENT_ID::EVENT_MODE_COMPLETE_COUNT;

class EventModePopupManager : public Popup
{
public:
    void initEventModePopup();

private:
    void onSelectStart();
    void onSelectComplete();
};

// Pays a cleared stage and goes on to the next.
class EventModeResultManager : public PlainResult
{
public:
    void initEventModeResult();

private:
    void showFailure(const Layout& window);
    void showClear(const Layout& window);
    void _runWispGetEffect();
    void restarted() override;

    Ref<Label> wispLabel;
    Ref<Object> wispGetEffect;
};

}
