#include "game/events/newyear2020/EventNewyearManager.h"
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/events/newyear2020/art.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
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

// The moving pictures of two lobby buttons, this event's and that of Chuseok 2021. The lobby offers neither.
class EventNewyearButtons : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window = titledWindow(ui, {620, 500}, text("이벤트 버튼", "Event buttons"));
        window.sprite("ui_event_newyear_feast", {-140, -14});
        window.sprite("ui_event_chuseok2021_feast", {140, -14});
        loopedSprite(window, "ui_event_button", 4, 0.2f, {-140, 60}).object().scale = {4.0f / 3, 4.0f / 3};
        loopedSprite(window, "ui_event_chuseok2021_button", 4, 0.15f, {140, 60}).object().scale = {4.0f / 3,
                                                                                                   4.0f / 3};
    }
};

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
    {.name = "newyear2020-buttons", .open = addTemplate<EventNewyearButtons>},
    {.name = "newyear2020-run", .preview = [] { showRunPieces(runPieces); }},
};

}

extern constinit const Feature record{
    .name = "newyear2020", .templates = templates, .art = pictures, .sounds = sounds};

}
