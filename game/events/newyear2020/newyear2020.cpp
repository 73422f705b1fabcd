/*
 * Describes an event to the rest of the game in one constant record: its popups, its menu entry,
 * what can be picked up on the stairs, its pictures and its sounds. The tables feed that record,
 * and the sample and preview functions give the popups a state worth showing without a game having
 * been played.
 */
#include "game/core/GameData.h"
#include "game/events/newyear2020/EventNewyearManager.h"
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/events/newyear2020/art.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"

namespace newyear2020 {
namespace {

// The values fit together: 35 sticks pay for seven throws, the first five gourds of each list hold
// three pieces, and three is one short of a prize, so none is due yet.
void sampleVisit()
{
    sticks.set(35);
    unitCell.set(7);
    gourdsOpened.set(5);
    pieces.set(3);
}

// Completion is read from what is owned and not from a counter, so both prizes have to be granted.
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

// A lucky bag is rare, and holds three sticks.
constexpr StairItemKind stickKinds[] = {{.name = "event_newyear_item", .offset = {0, -0.2f}}};
constexpr StairItemKind bagKinds[] = {{.name = "event_newyear", .offset = {0, -0.2f}}};
constexpr StairItemRow stairItems[] = {strewn(stickKinds, 5),
                                       {.order = 51,
                                        .from = 21,
                                        .firstDraw = 300,
                                        .lastDraw = 300,
                                        .kinds = bagKinds,
                                        .reward = [](StageMgr&, int) { addEventItems(3); }}};
// isWon is a function because the answer changes with the profile, while this record is constant.
constexpr StairEvent stairEvent{
    .item = sticks, .items = stairItems, .isWon = [] { return hub().getIsCompleteNewyearEvent(); }};

constexpr std::string_view popupPath = "EventNewyear/EventNewyearPrefab";

constexpr TemplateRow templates[] = {
    {.name = "newyear2020",
     .path = popupPath,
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
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2020, 1),
                              .name = "newyear2020",
                              .picture = "ui_event_button",
                              .korean = "윷놀이",
                              .english = "Yut Game",
                              .isShown = [] { return !hub().getIsCompleteNewyearEvent(); },
                              .path = popupPath,
                              .isClip = true}};

}

// Without extern, a const at namespace scope is visible in its own file only. constinit has it
// filled before dynamic initialisation, so start-up order does not matter. The addresses in it
// need tables that live as long as the program.
extern constinit const Feature record{.name = "newyear2020",
                                      .templates = templates,
                                      .menus = menus,
                                      .stairEvent = &stairEvent,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
