#include "game/events/rice_cake/EventRicecakePopupManager.h"
#include "game/events/rice_cake/art.h"
#include "game/events/rice_cake/event.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

// All that the event adds to the game.
namespace rice_cake {
namespace {

constexpr auto openPopup = openBy<&EventRicecakePopupManager::initEventRicecakePopup>;

void openMortars(Object& object, const Opening& with)
{
    openPopup(object, with);
    object.get<EventRicecakePopupManager>()->onSelectGiftGet();
}

void openAfterItsEnd(Object& object, const Opening& with)
{
    auto& popup = object.add<EventRicecakePopupManager>();
    popup.closed = with.closed;
    popup.isOver = true;
    popup.initEventRicecakePopup();
}

template <std::size_t treasuresOwned, int found> void sampleVisit()
{
    riceCakes.set(23);
    pieces.set(found);
    for (const Treasure& treasure : treasures().first(treasuresOwned)) grantReward(treasure.reward);
}

constexpr StairItemKind cakeKinds[] = {{.name = "ricecake", .offset = {0, -0.2f}}};
constexpr StairItemRow cakeRows[] = {strewn(cakeKinds, 12)};
constexpr StairEvent stairEvent{.item = riceCakes, .items = cakeRows};

constexpr std::string_view popupPath = "UI/EventRicecakePopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "rice-cake", .path = popupPath, .open = openPopup, .sample = sampleVisit<0, 3>},
    {.name = "rice-cake-treasure", .open = openPopup, .sample = sampleVisit<1, 6>},
    {.name = "rice-cake-complete", .open = openPopup, .sample = sampleVisit<3, 0>},
    {.name = "rice-cake-over", .open = openAfterItsEnd, .sample = sampleVisit<2, 4>},
    {.name = "rice-cake-mortars", .open = openMortars, .sample = sampleVisit<0, 1>, .staysOnBack = true},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2019, 9),
                              .name = "riceCake",
                              .picture = "menu_rice_cake",
                              .korean = "달토끼",
                              .english = "Moon Rabbit",
                              .path = popupPath}};

}

extern constinit const Feature record{.name = "rice_cake",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
