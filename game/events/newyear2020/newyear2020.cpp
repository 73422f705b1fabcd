#include "game/events/newyear2020/EventNewyearManager.h"
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/events/newyear2020/art.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

namespace newyear2020 {
namespace {

void sampleVisit()
{
    sticks.set(35);
    unitCell.set(7);
    gourdsOpened.set(5);
    pieces.set(3);
}

void sampleComplete()
{
    gourdsOpened.set(EVENT_NEWYEAR_MAX_GOURD);
    grantRewards({Reward::character(CHAR_ID::CHAR_JANGGEUM), Reward::pet(PET_ID::PET_KITE)});
}

void previewSticks() { instantiate<EventNewyearYutPlayManager>(playPath).initEventNewyearYutPlay(3, {}); }

void previewGourd()
{
    instantiate<EventNewyearGourdManager>(gourdPath).initEvenyNewyearGourdManager(Reward::coins(500), {});
}

constexpr RunPieces runPieces{.items = stairItems};

constexpr TemplateRow templates[] = {
    {.name = "newyear2020",
     .path = "EventNewyear/EventNewyearPrefab",
     .open = addTemplate<EventNewyearManager>,
     .sample = sampleVisit},
    {.name = "newyear2020-complete", .open = addTemplate<EventNewyearManager>, .sample = sampleComplete},
    {.name = "newyear2020-board",
     .path = yutPath,
     .open = addTemplate<EventNewyearYutManager>,
     .sample = sampleVisit,
     .staysOnBack = true},
    {.name = "newyear2020-sticks", .preview = previewSticks, .staysOnBack = true},
    {.name = "newyear2020-gourd", .preview = previewGourd, .staysOnBack = true},
    {.name = "newyear2020-run", .preview = [] { showRunPieces(runPieces); }},
};

}

extern constinit const Feature record{
    .name = "newyear2020", .templates = templates, .art = pictures, .sounds = sounds};

}
