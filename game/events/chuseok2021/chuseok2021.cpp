#include "game/events/chuseok2021/EventChuseok2021PopupManager.h"
#include "game/events/chuseok2021/EventChuseok2021SelectScrollManager.h"
#include "game/events/chuseok2021/art.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

// All that the event adds to the game. It is over, so nothing in the lobby leads to it.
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
constexpr StairItemRow inkItems[] = {{.kinds = inkKinds}};
constexpr RunPieces inkRun{.items = inkItems};

constexpr TemplateRow templates[] = {
    {.name = "chuseok2021",
     .path = "Event/EventChuseok2021/EventChuseok2021PopupPrefab",
     .open = openPopup,
     .sample = sampleVisit<2, 3>},
    {.name = "chuseok2021-reward", .open = openPopup, .sample = sampleVisit<3, 6>},
    {.name = "chuseok2021-over", .open = openPopup, .sample = sampleVisit<5, 0>},
    {.name = "chuseok2021-scrolls",
     .path = scrollPickPath,
     .open = addTemplate<EventChuseok2021SelectScrollManager>,
     .sample = sampleVisit<0, 0>,
     .staysOnBack = true},
    {.name = "chuseok2021-run", .preview = [] { showRunPieces(inkRun); }},
};

}

extern constinit const Feature record{
    .name = "chuseok2021", .templates = templates, .art = pictures, .sounds = sounds};

}
