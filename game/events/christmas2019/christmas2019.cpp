/*
 * Connects the Christmas event to the game through one constant record: the gift boxes that lie on
 * the stairs, the screens that can be opened, the entry in the news menu, and the art. Gift boxes
 * are both the item of the stair event and the currency of the exchange, and the event counts as
 * won when the tree is complete.
 */
#include "game/core/GameData.h"
#include "game/events/christmas2019/EventChristmasManager.h"
#include "game/events/christmas2019/EventChristmasSettingManager.h"
#include "game/events/christmas2019/art.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

// All that the event adds to the game.
namespace christmas2019 {
namespace {

constexpr StairItemKind giftKinds[] = {{.name = "event_christmas_item", .offset = {0, -0.2f}}};
constexpr StairItemRow giftRows[] = {strewn(giftKinds, 12)};
constexpr StairEvent stairEvent{.item = giftBoxes, .items = giftRows, .isWon = isTreeComplete};

// Shared by the template and the menu row, because the menu entry opens the popup by this path.
constexpr std::string_view treePath = "EventChristmas/EventChristmasPrefab";

// Runs initEventChristmas on opening, without which the tree would stay bare.
constexpr auto openTree = openBy<&EventChristmasManager::initEventChristmas>;

// The number is a template parameter so that each sample is a plain function without arguments, as
// a constant table can hold. It must not exceed the five decorations, since it indexes their list
// from 0.
template <int hung> void sampleTree()
{
    giftBoxes.set(85);
    for (int index = 0; index < hung; ++index) hub().setIsOnChristmasDeco(decorations[index].id, true, false);
}

// sampleTree<1> leaves four decorations to get, so the exchange panel shows; sampleTree<5>
// completes the tree and brings up the greeting.
constexpr TemplateRow templates[] = {
    {.name = "christmas2019", .path = treePath, .open = openTree, .sample = sampleTree<1>},
    {.name = "christmas2019-complete", .open = openTree, .sample = sampleTree<5>},
    {.name = "christmas2019-exchange",
     .open = addTemplate<EventChristmasSettingManager>,
     .sample = sampleTree<1>},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2019, 12),
                              .name = "christmas2019",
                              .picture = "ui_event_christmas_button",
                              .korean = "트리 장식",
                              .english = "Deck the Tree",
                              .path = treePath,
                              .isClip = true}};

}

// extern gives the constant record external linkage, and constinit makes the compiler reject a
// table that would need code to run at startup.
extern constinit const Feature record{.name = "christmas2019",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
