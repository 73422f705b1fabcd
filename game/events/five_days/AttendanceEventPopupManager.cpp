#include "game/events/five_days/AttendanceEventPopupManager.h"

#include "game/events/five_days/missions.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace five_days {
namespace {

struct MissionLook
{
    const char *korean, *english;
    std::string_view icon;
};

// In the order of EVENT_MISSION_TYPE.
constexpr MissionLook missionLooks[] = {
    {"*계단 오르기", "Climb * stairs", "ui_event_icon_total"},
    {"턴 *번 하기", "Turn * times", "ui_event_icon_turn"},
    {"큰 코인 *개 획득", "Get * big coins", "ui_event_icon_bigcoin"},
    {"황금돼지 *개 획득", "Get * golden pigs", "ui_event_icon_goldpig"},
    {"강아지 펫과 함께 *계단 오르기", "Climb * stairs with the dog", "ui_event_icon_dog"},
    {"보너스 스테이지 *번 플레이", "Play the bonus stage * times", "ui_event_icon_bonus"},
    {"젬 오리 *개 획득", "Get * gem ducks", "ui_event_icon_gemduck"},
    {"별 추첨기 *회 돌리기", "Spin the star slot * times", "ui_event_icon_slot"},
};

void layoutMissionDay(const Layout& cell, int day)
{
    const RewardState state = isMissionTaken(day)      ? RewardState::Taken
                              : day == nowMissionDay() ? RewardState::Due
                                                       : RewardState::Waiting;
    cell.label(replaced(text("*일차", "Day *"), '*', std::to_string(day + 1)), {0, 80}, Type::small);
    rewardCell(cell, rewardOfDay(day), {}, state, 116);
}

void layoutMission(const Layout& panel)
{
    panel.sprite(Kit::windowList, {}, {600, 170});
    if (isMissionTaken(nowMissionDay())) {
        panel.sprite("ui_event_complete", {-210, 0});
        panel.label(text("오늘의 미션 완료!", "Mission complete!"), {60, 0},
                    within(Type::heading, {400, 60}));
        return;
    }
    const auto& mission = todaysMission();
    const MissionLook& look = missionLooks[number(mission.missionType)];
    fittedSprite(panel, look.icon, {-220, 0}, {120, 120});
    panel.label(replaced(text(look.korean, look.english), '*', grouped(mission.count)), {66, 34},
                within(Type::words, {420, 44}));
    countGauge(panel, {66, -30}, 410).set(missionProgress(), mission.count);
}

}

void AttendanceEventPopupManager::initDaily()
{
    beginDay();
    flushSave();
    const Layout ui = titledWindow(Layout(*this), {670, 960}, text("출석 미션", "Five-Day Missions"),
                                   {.band = Kit::titleBandGreen});
    window = ui.root();
    ui.sprite("event_wedding", {0, 268});
    _updateDaily();
}

void AttendanceEventPopupManager::_updateDaily()
{
    const Layout ui = renewedGroup(Layout(*this, *window), page, "page");
    grid(ui, missionDays, missionDays, {122, 0}, {0, 6}, layoutMissionDay);
    layoutMission(ui.group("mission", {0, -166}));
    ui.button(Kit::buttonYellow, {0, -356}, [this] { onSelectDailyGet(); },
              {.size = {380, 112},
               .caption = text("보상 받기", "Get reward"),
               .icon = Kit::gift,
               .name = "get",
               .main = true})
        .setUsable(isMissionDue());
}

void AttendanceEventPopupManager::onSelectDailyGet()
{
    if (!claimMission()) return;
    playSound("sound_buy");
    _updateDaily();
}

}
