#include "game/events/spring2023/EventSpring2023MissionManager.h"

#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace spring2023 {
namespace {

class EventSpring2023MissionCell : public Component
{
public:
    void InitCell(EVENTSPRING_MISSION_TYPE type)
    {
        mission_type = type;
        const EventSpring2023MissionInfo& info = missionInfo(type);
        const Layout ui(*this);
        ui.sprite(Kit::windowCell, {}, {610, 118});
        ui.sprite(Kit::roundGreen, {-246, 0}, {84, 90});
        fittedSprite(ui, info.icon, {-246, 5}, {54, 54});
        ui.label(text(info.korean, info.english), {-36, 25}, within(Type::words, {300, 38}, Align::Left));
        missionGauge = countGauge(ui, {-40, -20}, 300);
        missionGauge->isCapped = false;
        ui.button(missionButton, Kit::buttonYellow, {208, 0}, [this] { GetRewardButton(); },
                  {.size = {166, 90},
                   .caption = std::to_string(info.reward),
                   .icon = rewardCoins.icon(),
                   .name = "claim"});
        missionComplete = ui.sprite(Kit::checkOn, {-214, 28}, {48, 48}).object();
        RewardAnimSprite = ui.group("effect", {208, 0}).root().add<CharacterEffectManager>();
        SetMissionData();
    }

private:
    void SetMissionData()
    {
        const EventSpring2023MissionSaveInfo& record =
            spring().eventSpring2023MissionSaveDic.at(mission_type);
        missionGauge->set(record.clear ? record.target : record.count, record.target);
        missionButton->setUsable(record.isDue());
        missionComplete->setActive(record.clear);
    }

    void GetRewardButton()
    {
        // At midnight, what is still shown is paid before the missions begin anew.
        if (!EventSpring2023Manager::Instance()->claimMission(mission_type)) return;
        RewardAnimSprite->playOnce("ui_event_spring2023_mission_cell_button_effect");
        playSound("sound_spring2023_mission");
        SetMissionData();
    }

    EVENTSPRING_MISSION_TYPE mission_type{};
    Ref<CountGauge> missionGauge;
    Ref<Button> missionButton;
    Ref<Object> missionComplete;
    Ref<CharacterEffectManager> RewardAnimSprite;
};

}

void EventSpring2023MissionManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {666, 1130}, text("봄맞이 미션", "Spring Missions"),
                                       {.band = Kit::titleBandGreen, .at = {0, -10}});
    window.sprite("ui_event_spring2023_mission_bg", {0, 402});
    clipSprite(window, "ui_event_spring2023_bird", {-80, 360});
    clipSprite(window, "ui_event_spring2023_butterfly", {10, 430});
    currencyBar(window, {296, 452}, {rewardCoins});
    for (int type = 0; type < missionCount; ++type)
        window.group("mission" + std::to_string(type), gridCell(type, 1, {0, 124}, {0, 222}))
            .root()
            .add<EventSpring2023MissionCell>()
            .InitCell(EVENTSPRING_MISSION_TYPE{type});
    window.label(text("미션은 매일 초기화 됩니다.", "The mission resets tomorrow"), {0, -500}, Type::words);
}

}
