#pragma once
#include "game/hud/ModeHud.h"
#include "game/kit/Popup.h"
#include "game/profile/profile_number.h"
#include "game/results/banked/PlainResult.h"

class VirginghostMove;

// A hundred wisps haunt the cemetery, one a stage. Whoever has caught them all wins the ghost they belong to.
namespace event_mode {

constexpr std::string_view popupPath = "EventMode/eventModePopupPrefab";
constexpr std::string_view resultPath = "EventMode/eventModeResultPrefab";

constexpr ProfileNumber level = EVENT_ID::EVENT_MODE_LEVEL; // the next stage, from 0
constexpr ProfileNumber cleared = EVENT_ID::EVENT_MODE_COMPLETE_COUNT;

inline constexpr BorrowedRun wispRun{
    .mode = MODE_ID::EVENT_MODE, .map = MAP_ID::MAP_CEMETERY, .event = "event_mode"};

bool hasMoreToWin();

class EventModePopupManager : public Popup
{
public:
    void initEventModePopup();

private:
    void onSelectStart();
    void onSelectComplete();
};

// The ghost flees up the stairs with a wisp; whoever reaches her stair has caught it.
class EventModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override;
    void step(bool turn) override;

private:
    Ref<VirginghostMove> Virginghost;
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
