#include "game/events/spring2023/EventSpring2023MissionManager.h"
#include "game/events/spring2023/EventSpring2023PopupManager.h"
#include "game/events/spring2023/art.h"
#include "game/kit/feature.h"

namespace spring2023 {
namespace {

constexpr std::string_view popupPath = "Event/EventSpring2023/EventSpring2023PopupPrefab";
constexpr auto openBoard = openBy<&EventSpring2023PopupManager::InitEventSpringPopup>;

bool isKnown() { return attendDate.get() != 0; } // the board was opened once

void sampleBoard()
{
    rewardCoins.set(400);
    spring().Setnum = {0, 5, 2, 3};
    spring().SetCount = {0, 1, 2, 0};
}

void sampleMissions()
{
    spring().claimMission(EVENTSPRING_MISSION_TYPE::DAILY);
    spring().eventSpring2023MissionSaveDic.at(EVENTSPRING_MISSION_TYPE::TOTAL).count = 2350;
    spring().UpdateEventSpring2023AdvertisingMission();
}

constexpr TemplateRow templates[] = {
    {.name = "spring2023", .path = popupPath, .open = openBoard, .sample = sampleBoard},
    {.name = "spring2023-complete",
     .open = openBoard,
     .sample = [] { spring().SetCount.fill(closedColumn); }},
    {.name = "spring2023-missions",
     .path = missionsPath,
     .open = addTemplate<EventSpring2023MissionManager>,
     .sample = sampleMissions,
     .changesDaily = true},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2023, 4),
                              .name = "spring2023",
                              .picture = "menu_spring2023",
                              .korean = "봄꽃 뽑기",
                              .english = "Blossom Draw",
                              .isNew = [] { return !isKnown(); },
                              .path = popupPath}};

constexpr HookRow hooks[] = {{Moment::RunCounted, 0,
                              [] {
                                  if (isKnown()) spring().UpdateEventSpring2023Mission();
                              }},
                             {Moment::VideoWatched, 0, [] {
                                  if (isKnown()) spring().UpdateEventSpring2023AdvertisingMission();
                              }}};

}

extern constinit const Feature record{.name = "spring2023",
                                      .templates = templates,
                                      .menus = menus,
                                      .hooks = hooks,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
