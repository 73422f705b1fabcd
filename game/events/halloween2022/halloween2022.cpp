#include "game/events/halloween2022/EventHalloween2022PopupManager.h"
#include "game/events/halloween2022/art.h"
#include "game/events/halloween2022/event.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

// All that the event adds to the game.
namespace halloween2022 {
namespace {

constexpr std::string_view popupPath = "Event/EventHalloween2022/EventHalloween2022PopupPrefab";

constexpr auto openPopup = openBy<&EventHalloween2022PopupManager::InitEventHalloween2022Popup>;

template <int taken> void sampleVisit()
{
    candies.set(140);
    track.taken.set(taken);
}

constexpr StairItemKind candyKinds[] = {{.name = "event_halloween2022_item", .offset = {0, -0.38f}}};
constexpr StairItemRow candyRows[] = {strewn(candyKinds, 50)};
constexpr StairEvent stairEvent{.item = candies, .items = candyRows};

constexpr TemplateRow templates[] = {
    {.name = "halloween2022", .path = popupPath, .open = openPopup, .sample = sampleVisit<2>},
    {.name = "halloween2022-complete", .open = openPopup, .sample = sampleVisit<251>},
};

constexpr MenuRow menus[] = {
    {.menu = Menu::NewsMenu,
     .order = since(2022, 10),
     .name = "halloween2022",
     .picture = "menu_halloween2022",
     .korean = "사탕 교환",
     .english = "Cauldron",
     .isNew = [] { return !wasOpened.get(); },
     .path = popupPath},
};

}

extern constinit const Feature record{.name = "halloween2022",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
