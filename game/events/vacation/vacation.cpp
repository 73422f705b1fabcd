/*
 * Ties the event to the game through one `record`: popup template, menu entry, staircase rule and
 * pictures. The staircase and the menu ask the same question, so when everything is sold the event
 * counts as won and its entry disappears.
 */
#include "game/core/GameData.h"
#include "game/events/vacation/EventItemMove.h"
#include "game/events/vacation/VacationEventPopupManager.h"
#include "game/events/vacation/art.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

// All that the event adds to the game.
namespace vacation {
namespace {

void sampleVisit()
{
    // With 128 the pet at 100 can be bought but the character at 150 can't, and the gems below are
    // sold out, so one preview shows several cell states.
    grasshoppersCaught.set(128);
    offers[COIN].taken->set(6);
    offers[GEM].taken->set(offers[GEM].stock);
}

constexpr StairEvent stairEvent{.item = grasshoppersCaught, .items = {&grasshoppers, 1}, .isWon = [] {
                                    return hub().isAllSoldOutVacationEvent();
                                }};

constexpr std::string_view popupPath = "Event/EventVacation/VacationEventPopupPrefab";

constexpr TemplateRow templates[] = {{.name = "vacation",
                                      .path = popupPath,
                                      .open = openBy<&VacationEventPopupManager::initVacationPopup>,
                                      .sample = sampleVisit}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2018, 7),
                              .name = "vacation",
                              .picture = "menu_vacation",
                              .korean = "곤충 채집",
                              .english = "Bug Hunt",
                              .isShown = [] { return !hub().isAllSoldOutVacationEvent(); },
                              .path = popupPath}};

}

// `extern` lets the feature list refer to this constant from another file.
extern constinit const Feature record{
    .name = "vacation", .templates = templates, .menus = menus, .stairEvent = &stairEvent, .art = &pictures};

}
