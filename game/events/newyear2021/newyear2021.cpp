#include "game/events/newyear2021/EventNewyear2021PopupManager.h"
#include "game/events/newyear2021/art.h"
#include "game/events/newyear2021/event.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

namespace newyear2021 {
namespace {

constexpr auto openPopup = openBy<&EventNewyear2021PopupManager::initEventNewyear2021Popup>;

template <int question, int pressed> void sampleVisit()
{
    gongs.set(36);
    questionID.set(question);
    presses.set(pressed);
}

constexpr RunPieces pieces{.items = gongItems};

constexpr TemplateRow templates[] = {
    {.name = "newyear2021",
     .path = "Event/EventNewyear2021/EventNewyear2021PopupPrefab",
     .open = openPopup,
     .sample = sampleVisit<0, 2>},
    {.name = "newyear2021-hint", .open = openPopup, .sample = sampleVisit<1, 3>},
    {.name = "newyear2021-question", .open = openPopup, .sample = sampleVisit<15, 3>},
    {.name = "newyear2021-over", .open = openPopup, .sample = sampleVisit<21, 5>},
    {.name = "newyear2021-run", .preview = [] { showRunPieces(pieces); }},
};

}

extern constinit const Feature record{
    .name = "newyear2021", .templates = templates, .art = pictures, .sounds = sounds};

}
