/*
 * Registers the event with the game through one record: popup, menu entry, stair counting, daily
 * reset and pictures. Stairs are added when a run is counted, and the popup and menu notice read
 * them later.
 */
#include "game/core/GameData.h"
#include "game/events/newyear2023/EventNewyear2023PopupManager.h"
#include "game/events/newyear2023/art.h"
#include "game/events/newyear2023/event.h"
#include "game/kit/feature.h"

namespace newyear2023 {
namespace {

constexpr auto openPopup = openBy<&EventNewyear2023PopupManager::showPopup>;

// A template can't pass arguments to its sample function, so the values are template parameters.
// The taken flag is left as it is.
template <int taken, int stairs> void sampleVisit()
{
    rewardCount.set(taken);
    rizudoCount.set(stairs);
}

// The first sample shows 4540 of the 6000 stairs for day 2; the second has 9000 for day 7, which
// needs 6000.
constexpr TemplateRow templates[] = {
    {.name = "newyear2023",
     .path = popupPath,
     .open = openPopup,
     .sample = sampleVisit<2, 4540>,
     .changesDaily = true},
    {.name = "newyear2023-due", .open = openPopup, .sample = sampleVisit<7, 9000>},
};

constexpr MenuRow menus[] = {
    {.menu = Menu::NewsMenu,
     .order = since(2023, 1),
     .name = "newyear2023",
     .picture = "menu_newyear2023",
     .korean = "새해 선물",
     .english = "New Year",
     .isNotice = getIsActiveReward,
     .path = popupPath},
};

void countStairs()
{
    if (hub().SelectMode != MODE_ID::REALTIME) rizudoCount.add(hub().gameScore.score);
}

constexpr HookRow hooks[] = {{.moment = Moment::RunCounted, .run = countStairs}};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_UPDATE_DATE, isTakenToday}};

}

// A const object is local to its file by default; extern makes the record visible outside.
extern constinit const Feature record{.name = "newyear2023",
                                      .templates = templates,
                                      .menus = menus,
                                      .hooks = hooks,
                                      .daily = daily,
                                      .art = &pictures};

}
