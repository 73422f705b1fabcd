#pragma once
#include "game/events/christmas2020/boxes.h"
#include "game/hud/ModeHud.h"
#include "game/kit/Popup.h"

// The mission: so many stairs, which a banner announces, lead to three boxes, and those to the result.
namespace christmas2020 {

constexpr std::string_view missionPath = "Event/EventChristmas2020/EventChristmas2020MissionPrefab";

void showEventChristmas2020MissionEffect(int rizudoCount);

class EventChristmas2020GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void goalReached() override;
    bool ended() override;
};

// "Mission" flies in, gives way to the target, and the banner goes by itself.
class EventChristmas2020MissionManager : public RunPopup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmas2020Mission(int missionScore);
    void onSelectClose() override {}

private:
    Routine announce();

    Ref<Object> missionText, missionPanel, missionEffect;
    Ref<Label> missionLabel;
};

// The box that was taken with what it held, or a closed one.
class EventChristmas2020ResultUIManager : public Component
{
public:
    void initEventChristmas2020ResultUI();

private:
    void onSelectHomeButton();
    void onSelectPlayButton();
};

}
