/*
 * Hands the melon event to the game as one constant record of preview templates, a menu entry, the
 * fists strewn on the stairs, and the event's pictures and sounds. The rows hold paths and
 * functions for the game to use later. The menu row and the first template share one prefab path,
 * so both lead to the same popup.
 */
#include "game/core/GameData.h"
#include "game/events/melons/art.h"
#include "game/events/melons/egg.h"
#include "game/events/melons/egg_popups.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

// All that the event adds to the game.
namespace melons {
namespace {

constexpr std::string_view eggPath = "UI/EventEggPopupPrefab";
constexpr auto openEggs = openBy<&EventEggPopupManager::initEventEggPopup>;

// Sets the event's values for a preview on day 3, with 11 hits and 24 fists. An opened of 2 leaves
// the third day's egg closed, 3 marks it as done.
template <int opened> void sampleEggs()
{
    eggWeek.set(1);
    eggDay.set(3);
    openedEggDay.set(opened);
    eggHits.set(11);
    fists.set(24);
    lastEggDate.set(hub().getNowDay());
}

constexpr TemplateRow templates[] = {
    {.name = "melons", .path = eggPath, .open = openEggs, .sample = sampleEggs<2>, .changesDaily = true},
    {.name = "melons-complete", .open = openEggs, .sample = sampleEggs<3>},
    {.name = "melons-smash",
     .preview = [] { openTemplate(eggPath)->get<EventEggPopupManager>()->onSelectBrokenEggButton(); },
     .sample = sampleEggs<2>},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2019, 8),
                              .name = "melons",
                              .picture = "menu_melons",
                              .korean = "수박 깨기",
                              .english = "Melon Smash",
                              .path = eggPath}};

// A run of two hundred stairs brings three or four, and a week of melons takes 180.
constexpr StairItemKind fistKinds[] = {{.name = "event_fist", .offset = {0, -0.6f}}};
constexpr StairItemRow fistItems[] = {strewn(fistKinds, 20)};
constexpr StairEvent stairEvent{.item = fists, .items = fistItems, .isWon = isEventOver};

}

// A const is local to its file by default; extern lets others reach it.
extern constinit const Feature record{.name = "melons",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
