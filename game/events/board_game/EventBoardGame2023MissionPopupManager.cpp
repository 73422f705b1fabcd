#include "game/events/board_game/EventBoardGame2023MissionPopupManager.h"

#include "game/events/board_game/art.h"
#include "game/events/board_game/board.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace board_game {
namespace {
constexpr Vec2 claimPlace{212, 0};
constexpr std::string_view missionIcons[missionCount] = {
    Kit::calendar, Kit::elevator, Kit::medal, Kit::trophy, Kit::crown, Kit::map, Kit::video};
}

void EventBoardGame2023MissionCell::initCell(Mission mission)
{
    mission_type = mission;
    setMissionData();
}

void EventBoardGame2023MissionCell::setMissionData()
{
    const EventBoardGame2023MissionInfo& info = infoOf(mission_type);
    const EventBoardGame2023SaveInfo& record = missions().missionSaveDic.at(mission_type);
    const Layout ui = renewedGroup(Layout(*this), content, "content");
    ui.sprite(record.isDue() ? Kit::windowCellOn : Kit::windowCell, {}, {590, 112});
    ui.sprite(missionIcons[number(mission_type)], {-245, 2});
    ui.label(text(info.mission_text_kr, info.mission_text_en), {-35, 24},
             within(Type::words, {320, 38}, Align::Left));
    CountGauge& gauge = countGauge(ui, {-35, -20}, 320);
    gauge.isCapped = false;
    gauge.set(record.mission_count, record.mission_maxcount);
    if (record.mission_clear) {
        ui.group("clearPanel", claimPlace).sprite(Kit::checkOn, {});
        return;
    }
    const std::string points = std::to_string(info.mission_reward_item);
    ui.button(Kit::buttonGreen, claimPlace, [this] { onSelectReward(); },
              {.size = {142, 84}, .caption = points, .icon = dicePoints.icon(), .name = "claim"})
        .setUsable(record.isDue());
}

void EventBoardGame2023MissionCell::onSelectReward()
{
    // At midnight, what is still shown is paid before the missions begin anew.
    if (!EventBoardGame2023Manager::Instance()->claimMission(mission_type)) return;
    soundCilp("mission");
    setMissionData();
    ClipPlayer& effect = object().addChild("effect", claimPlace).add<ClipPlayer>();
    effect.play(picture("mission_cell_button_effect"), {&effect, [&effect] { effect.object().destroy(); }});
}

void EventBoardGame2023MissionPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {650, 1080}, text("주사위 미션", "Dice missions"));
    currencyBar(window, {107, 440}, {dicePoints});
    for (int i = 0; i < missionCount; ++i)
        window.group("mission" + std::to_string(i), {0, 338 - 118 * static_cast<float>(i)})
            .root()
            .add<EventBoardGame2023MissionCell>()
            .initCell(Mission{i});
    window.label(dayCount.get() < MAX_DAYCOUNT
                     ? text("미션은 매일 초기화 됩니다.", "Missions reset every day.")
                     : text("미션 초기화 횟수가 초과되었습니다.", "No mission resets are left."),
                 {0, -468}, Type::words);
}

}
