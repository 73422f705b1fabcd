#include "game/events/chuseok2021/EventChuseok2021PopupManager.h"
#include "game/events/chuseok2021/EventChuseok2021SelectScrollManager.h"
#include "game/events/chuseok2021/art.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"
#include "game/localisation/text.h"

// All that the event adds to the game.
namespace chuseok2021 {
namespace {

constexpr auto openPopup = openBy<&EventChuseok2021PopupManager::initEventChuseok2021Popup>;

template <int level, int painted> void sampleVisit()
{
    inkstones.set(23);
    rewardLevel.set(level);
    paintings.set(painted);
}

constexpr StairItemKind inkKinds[] = {{.name = "event_chuseok2021_item", .offset = {0, -0.2f}}};
constexpr StairItemRow inkRows[] = {strewn(inkKinds, 20)};
constexpr StairEvent stairEvent{.item = inkstones, .items = inkRows, .isWon = isFinished};

constexpr std::string_view popupPath = "Event/EventChuseok2021/EventChuseok2021PopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "chuseok2021", .path = popupPath, .open = openPopup, .sample = sampleVisit<2, 3>},
    {.name = "chuseok2021-reward", .open = openPopup, .sample = sampleVisit<3, 6>},
    {.name = "chuseok2021-over", .open = openPopup, .sample = sampleVisit<5, 0>},
    {.name = "chuseok2021-scrolls",
     .path = scrollPickPath,
     .open = addTemplate<EventChuseok2021SelectScrollManager>,
     .sample = sampleVisit<0, 0>,
     .staysOnBack = true},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2021, 9),
                              .name = "chuseok2021",
                              .picture = "ui_event_chuseok2021_button",
                              .korean = "붓 그림",
                              .english = "Brush Pictures",
                              .isShown = [] { return isKorean() && !isFinished(); },
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath,
                              .isClip = true}};

}

extern constinit const Feature record{.name = "chuseok2021",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
