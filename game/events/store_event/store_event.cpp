#include "game/core/GameData.h"
#include "game/events/store_event/EventGoogle2023MiniGameManager.h"
#include "game/events/store_event/EventGoogle2023PopupManager.h"
#include "game/events/store_event/art.h"
#include "game/hud/counted_items.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/results/banked/BankedResult.h"
#include "game/run/rules.h"

// All that the event adds to the game. The lobby has its button on a PC.
namespace store_event {
namespace {

// --- The run

constexpr std::string_view iconanim = "ui_event_google2023_icon_computerchip";
constexpr StairItemKind chipKinds[] = {
    {.name = "event_google2023_monster1", .sound = "event_google2023_get1", .offset = {0, -0.38f}},
    {.name = "event_google2023_monster2", .sound = "event_google2023_get2", .offset = {0, -0.38f}},
    {.name = "event_google2023_monster3", .sound = "event_google2023_get3", .offset = {0, -0.38f}},
};
constexpr StairItemRow stairItems[] = {countedItems<175, 200>(chipKinds)};

class EventGoogle2023GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override { showIcon(ui, iconanim); }
};

class EventGoogle2023ResultUIManager : public BankedResult
{
public:
    void initGoogle2023Popup()
    {
        const Layout scene = bank({.item = chips,
                                   .video = VIDEO_TYPE::event_google2023_multiple,
                                   .leastFactor = 2,
                                   .mostFactor = 5,
                                   .again = &chipRun,
                                   .home = popupPath,
                                   .band = Kit::titleBand},
                                  hub().limitedItemCount);
        scene.sprite(picture("result"), {});
        clipSprite(scene, iconanim, {-125, -10}).object().scale = {2, 2};
    }
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_GOOGLE2023,
     .keepsLoan = true,
     .items = stairItems,
     .commonItems = false,
     .buffs = false,
     .hud = makeHud<EventGoogle2023GameUIManager>,
     .counter = Counter::Items,
     .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
     .guide = {.buttons = "dailyPlays/play", .screen = "store-event", .prepare = [] { sawGuide.set(true); }}},
};

// --- The screens

constexpr auto openArcadeEntry = openBy<&EventGoogle2023ArcadeButton::initArcadeButton>;

// Once all is repaired, every way to the event leads into the arcade.
void onSelectGoogle2023Button(Object& object, const Opening& with)
{
    if (isRepaired()) return openArcadeEntry(object, with);
    auto& popup = object.add<EventGoogle2023PopupManager>();
    popup.closed = with.closed;
    popup.initGoogle2023Popup();
}

// By its name it is a practice: nobody hears how it ends.
void openFight(Object& object, const Opening&)
{
    auto& game = object.add<EventGoogle2023MiniGameManager>();
    game.closed = {&game, [] {
                       leaveEventMode();
                       hub().isGoogle2023ArcadeBgm = false;
                   }};
    game.initGoogle2023FightComputer({}, currentPart());
}

template <int level, int used> void sampleVisit()
{
    sawGuide.set(true);
    chips.set(140);
    levelIndex.set(level);
    uses.set(used);
    arcadeBest.set(420);
}

constexpr TemplateRow templates[] = {
    {.name = "store-event", .path = popupPath, .open = onSelectGoogle2023Button, .sample = sampleVisit<2, 7>},
    {.name = "store-event-last-part", .open = onSelectGoogle2023Button, .sample = sampleVisit<5, 35>},
    {.name = "store-event-guide",
     .open = onSelectGoogle2023Button,
     .sample = [] { sawGuide.set(false); },
     .staysOnBack = true},
    {.name = "store-event-fight", .open = openFight, .sample = sampleVisit<1, 0>, .staysOnBack = true},
    {.name = "store-event-arcade",
     .path = arcadePath,
     .open = openArcadeEntry,
     .sample = sampleVisit<6, 0>,
     .staysOnBack = true},
    {.path = gamePath, .open = openBy<&EventGoogle2023MiniGameManager::initGoogle2023ArcadeGame>},
    {.name = "store-event-run",
     .preview = [] { startBorrowedRun({.mode = chipRun.mode, .map = chipRun.map}); }},
    {.name = "store-event-result",
     .path = resultPath,
     .open = [](Object& object,
                const Opening&) { object.add<EventGoogle2023ResultUIManager>().initGoogle2023Popup(); },
     .sample = [] { hub().limitedItemCount = 37; }},
};

constexpr MenuRow menus[] = {{.entry = Entry::storeEvent, .path = popupPath}};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_GOOGLE2023_UPDATE_DATA, plays.counter}};

}

extern constinit const Feature record{.name = "store_event",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
