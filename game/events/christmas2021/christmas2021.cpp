#include "game/events/christmas2021/EventChristmas2021PopupManager.h"
#include "game/events/christmas2021/art.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

// No button leads to this event, and no staircase carries its lollipops; `--open` shows it.
namespace christmas2021 {
namespace {

constexpr StairItemKind lollipopKinds[] = {{.name = "event_christmas2021_item", .offset = {0, -0.2f}}};
constexpr StairItemRow lollipopItems[] = {{.kinds = lollipopKinds}};
constexpr RunPieces lollipopRun{.items = lollipopItems};

constexpr auto openRoom = openBy<&EventChristmas2021PopupManager::initEventChrismas2021Popup>;

template <int taken> void sampleRoom()
{
    lollipops.set(65);
    rewardCount.set(taken);
    for (int id = 0; id < std::min(taken, 8); ++id) repairedFlag(EVENT_CHRISTMAS2021_BG_ID{id}).set(true);
}

constexpr TemplateRow templates[] = {
    {.name = "christmas2021", .open = openRoom, .sample = sampleRoom<0>},
    {.name = "christmas2021-warm", .open = openRoom, .sample = sampleRoom<5>},
    {.name = "christmas2021-last", .open = openRoom, .sample = sampleRoom<8>},
    {.name = "christmas2021-complete", .open = openRoom, .sample = sampleRoom<9>},
    {.name = "christmas2021-run", .preview = [] { showRunPieces(lollipopRun); }},
};

}

extern constinit const Feature record{
    .name = "christmas2021", .templates = templates, .art = pictures, .sounds = sounds};

}
