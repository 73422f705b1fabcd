#include "game/events/newyear2021/EventNewyear2021PopupManager.h"
#include "game/events/newyear2021/art.h"
#include "game/events/newyear2021/event.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"
#include "game/localisation/text.h"

namespace newyear2021 {
namespace {

constexpr auto openPopup = openBy<&EventNewyear2021PopupManager::initEventNewyear2021Popup>;

template <int question, int pressed> void sampleVisit()
{
    gongs.set(36);
    questionID.set(question);
    presses.set(pressed);
}

constexpr StairItemKind gongKinds[] = {{.name = "event_newyear2021_item", .offset = {0, -0.2f}}};
constexpr StairItemRow gongRows[] = {strewn(gongKinds, 8)};
constexpr StairEvent stairEvent{.item = gongs, .items = gongRows};

constexpr std::string_view popupPath = "Event/EventNewyear2021/EventNewyear2021PopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "newyear2021", .path = popupPath, .open = openPopup, .sample = sampleVisit<0, 2>},
    {.name = "newyear2021-hint", .open = openPopup, .sample = sampleVisit<1, 3>},
    {.name = "newyear2021-question", .open = openPopup, .sample = sampleVisit<15, 3>},
    {.name = "newyear2021-over", .open = openPopup, .sample = sampleVisit<21, 5>},
};

constexpr MenuRow menus[] = {
    {.menu = Menu::NewsMenu,
     .order = since(2021, 2),
     .name = "newyear2021",
     .picture = "menu_newyear2021",
     .korean = "도깨비 퀴즈",
     .english = "Goblin Quiz",
     .isShown = isKorean,
     .isNew = [] { return !wasOpened.get(); },
     .path = popupPath},
};

}

extern constinit const Feature record{.name = "newyear2021",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
