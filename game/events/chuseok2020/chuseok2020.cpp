#include "game/events/chuseok2020/EventChuseok2020PopupManager.h"
#include "game/events/chuseok2020/art.h"
#include "game/events/chuseok2020/event.h"
#include "game/events/chuseok2020/rabbit.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

// All that the event adds to the game. It is over, so nothing in the lobby leads to it.
namespace chuseok2020 {
namespace {

using Page = EventChuseok2020PopupManager::Page;

template <Page page> void openPopup(Object& object, const Opening& with)
{
    auto& popup = object.add<EventChuseok2020PopupManager>();
    popup.closed = with.closed;
    popup.initEventChuseok2020Popup(page);
}

void openMade(Object& object, const Opening& with)
{
    auto& popup = object.add<EventChuseok2020RewardPopupManager>();
    popup.closed = with.closed;
    popup.initEventChuseok2020RewardPopup(with.id);
}

void sampleVisit()
{
    mortars.set(19);
    riceCakes.set(165);
    ProfileNumber(EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CRYSTAL_COUNT).set(20);
}

constexpr StairItemKind mortarKinds[] = {{.name = "event_chuseok2020_item", .offset = {0, -0.2f}}};
constexpr StairItemRow mortarItems[] = {{.kinds = mortarKinds}};
constexpr RunPieces mortarRun{.items = mortarItems};

constexpr TemplateRow templates[] = {
    {.name = "chuseok2020",
     .path = "Event/EventChuseok2020/EventChuseok2020PopupPrefab",
     .open = openPopup<Page::Rabbit>,
     .sample = sampleVisit},
    {.name = "chuseok2020-pig", .open = openPopup<Page::Pig>, .sample = sampleVisit},
    {.path = makingPath, .open = addTemplate<EventChuseok2020RewardAnimationManager>},
    {.name = "chuseok2020-ricecakes", .path = madePath, .open = openMade},
    {.name = "chuseok2020-run", .preview = [] { showRunPieces(mortarRun); }},
};

}

extern constinit const Feature record{
    .name = "chuseok2020", .templates = templates, .art = pictures, .sounds = sounds};

}
