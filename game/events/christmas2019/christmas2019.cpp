#include "game/core/GameData.h"
#include "game/events/christmas2019/EventChristmasManager.h"
#include "game/events/christmas2019/EventChristmasSettingManager.h"
#include "game/events/christmas2019/art.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

// No button leads to this event, and no staircase carries its gift boxes; `--open` shows it.
namespace christmas2019 {
namespace {

constexpr StairItemKind giftKinds[] = {{.name = "event_christmas_item", .offset = {0, -0.2f}}};
constexpr StairItemRow giftItems[] = {{.kinds = giftKinds}};
constexpr RunPieces giftRun{.items = giftItems};

constexpr auto openTree = openBy<&EventChristmasManager::initEventChristmas>;

template <int hung> void sampleTree()
{
    giftBoxes.set(85);
    for (int index = 0; index < hung; ++index) hub().setIsOnChristmasDeco(decorations[index].id, true, false);
}

constexpr TemplateRow templates[] = {
    {.name = "christmas2019", .open = openTree, .sample = sampleTree<1>},
    {.name = "christmas2019-complete", .open = openTree, .sample = sampleTree<5>},
    {.name = "christmas2019-exchange",
     .open = addTemplate<EventChristmasSettingManager>,
     .sample = sampleTree<1>},
    {.name = "christmas2019-button", .open = addTemplate<EventChristmasButtonManager>},
    {.name = "christmas2019-run", .preview = [] { showRunPieces(giftRun); }},
};

}

extern constinit const Feature record{
    .name = "christmas2019", .templates = templates, .art = pictures, .sounds = sounds};

}
