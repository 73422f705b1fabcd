/*
 * Gathers the event into one Feature record: its popup and result templates, its run, its menu
 * entry and its daily counter. The tables are constants that refer to one another's parts, such as
 * candyRun and plays, so the rules stay in event.h. Samples fill the profile with a plausible
 * state for each template.
 */
#include "game/core/GameData.h"
#include "game/events/halloween2023/EventHalloween2023PopupManager.h"
#include "game/events/halloween2023/art.h"
#include "game/events/halloween2023/candy_run.h"
#include "game/kit/feature.h"

// All that the event adds to the game.
namespace halloween2023 {
namespace {

constexpr auto openPopup = openBy<&EventHalloween2023PopupManager::showPopup>;

// The numbers are template parameters so that each instance is a plain function without arguments,
// fit for the sample field. 140 candies pay for five feedings of 25 and leave 15.
template <int level, int fed, int playsUsed> void sampleVisit()
{
    wasOpened.set(true);
    candies.set(140);
    levelIndex.set(level);
    feedings.set(fed);
    plays.counter.set(playsUsed);
}

// The first sample is partway: 4 of level 0's 10 feedings, 3 of 10 plays used. The second has
// level 5's full 30 feedings and no plays left, so a reward is waiting.
constexpr TemplateRow templates[] = {
    {.name = "halloween2023", .path = popupPath, .open = openPopup, .sample = sampleVisit<0, 4, 3>},
    {.name = "halloween2023-reward", .open = openPopup, .sample = sampleVisit<5, 30, 10>},
    {.name = "halloween2023-result",
     .path = resultPath,
     .open = openBy<&EventHalloween2023ResultUIManager::initEventHalloween2023Result>,
     .sample = [] { hub().limitedItemCount = 37; }},
};

// The lambda puts off reading stairItems until it is called; its value is defined in another
// translation unit and cannot be used in this constant expression.
constexpr RunRules runs[] = {collectingRun(candyRun, [] { return stairItems; },
                                           makeHud<EventHalloween2023GameUIManager>, showTemplate<resultPath>,
                                           {.buttons = "newsMenu,halloween2023,play"})};

constexpr MenuRow menus[] = {
    {.menu = Menu::NewsMenu,
     .order = since(2023, 10),
     .name = "halloween2023",
     .picture = "menu_halloween2023",
     .korean = "할로윈",
     .english = "Halloween",
     .isNew = [] { return !wasOpened.get(); },
     .path = popupPath},
};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_UPDATE_DATE, plays.counter}};

}

// A const at namespace scope is private to its translation unit unless marked extern. constinit
// demands initialisation at compile time, so the record is ready before any dynamic initialisation
// runs.
extern constinit const Feature record{.name = "halloween2023",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
