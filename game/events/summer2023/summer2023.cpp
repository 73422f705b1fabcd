/*
 * Gathers the event into one constant record: templates that open with sample data, the rules of
 * its run, its menu entry, and its art and sounds. They share the wasOpened flag: the menu marks
 * the event as new until it is set, and both sampleVisit and the guide's preparation set it.
 */
#include "game/core/GameData.h"
#include "game/events/summer2023/EventSummer2023PopupManager.h"
#include "game/events/summer2023/art.h"
#include "game/events/summer2023/pearl_run.h"
#include "game/hud/counted_items.h"
#include "game/kit/feature.h"

namespace summer2023 {
namespace {

constexpr auto openPopup = openBy<&EventSummer2023PopupManager::showPopup>;

// The values are template arguments so that each instance is a function without parameters, which
// fits the same field as the plain lambda in the last template. <2, 1, 4, 3> is stingrayboy's form
// 1 with 4 of 15 feedings and 3 of 10 plays used; the 140 pearls are enough for five more
// feedings. <7, 0, 20, 10> is the treasure box with its goal reached and no plays left.
template <int level, int form, int fed, int playsUsed> void sampleVisit()
{
    wasOpened.set(true);
    pearls.set(140);
    levelIndex.set(level);
    rewardIndex.set(form);
    feedings.set(fed);
    plays.counter.set(playsUsed);
}

constexpr TemplateRow templates[] = {
    {.name = "summer2023", .path = popupPath, .open = openPopup, .sample = sampleVisit<2, 1, 4, 3>},
    {.name = "summer2023-opening", .open = openPopup},
    {.name = "summer2023-treasure", .open = openPopup, .sample = sampleVisit<7, 0, 20, 10>},
    {.name = "summer2023-run", .preview = [] { previewRun(seabedRun); }},
    {.name = "summer2023-result",
     .path = resultPath,
     .open = openBy<&EventSummer2023ResultUIManager::initEventSummer2023Result>,
     .sample = [] { hub().limitedItemCount = 7; }},
};

// The guide's player has heard Poseidon's opening: the back key would close the event with it.
constexpr RunRules runs[] = {collectingRun(
    seabedRun, [] { return stairItems; }, makeHud<EventSummer2023GameUIManager>, showTemplate<resultPath>,
    {.buttons = "newsMenu,summer2023,play", .prepare = [] { wasOpened.set(true); }})};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2023, 7),
                              .name = "summer2023",
                              .picture = "menu_summer2023",
                              .korean = "마법 진주",
                              .english = "Pearls",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

}

// A const at namespace level is private to its file unless declared extern. constinit makes the
// compiler refuse an initialiser that would have to run at start-up.
extern constinit const Feature record{.name = "summer2023",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
