#include "game/core/GameData.h"
#include "game/events/red_light/EventRedlight2021GameUIManager.h"
#include "game/events/red_light/art.h"
#include "game/events/red_light/event.h"
#include "game/events/red_light/screens.h"
#include "game/kit/feature.h"
#include "game/run/rules.h"

// All that the event adds to the game.
namespace red_light {
namespace {

constexpr auto openPopup = openBy<&EventRedlight2021PopupManager::initEventRedlight2021Popup>;
constexpr auto openResult = openBy<&EventRedlight2021ResultUIManager::initEventRedlight2021ResultUI>;

template <int steps> void sampleVisit()
{
    roundsWon.set(22);
    bestRound.set(23);
    medals.set(73);
    stepsTaken.set(steps);
}

constexpr std::string_view popupPath = "Event/EventRedlight2021/EventRedlight2021PopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "red-light",
     .path = popupPath,
     .open = openPopup,
     .sample = sampleVisit<4>,
     .changesDaily = true},
    {.name = "red-light-complete", .open = openPopup, .sample = sampleVisit<12>},
    {.name = "red-light-run", .preview = [] { startRace(); }, .sample = sampleVisit<4>},
    {.name = "red-light-result",
     .path = resultPath,
     .open = openResult,
     .sample = [] { hub().isClearStage = true; }},
    {.name = "red-light-failed", .open = openResult},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::REDLIGHT_MODE,
     .keepsLoan = true,
     .lastBlock = [] { return getRedlightRizudoCount(hub().redlightModeInfo.round); },
     .finish = "redlight_finish",
     .block = "Staircase_redlight",
     .commonItems = false,
     .buffItems = false,
     .buffs = false,
     .gauge = Gauge::None,
     .hud = makeHud<EventRedlight2021GameUIManager>,
     .coinCount = false,
     .counter = Counter::None,
     .result = {.show = showTemplate<resultPath>},
     .guide = {.buttons = "newsMenu,redLight,play",
               .prepare = [] { plays.counter.set(0); },
               .mustWait = WatchedRace::isWatched}}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2021, 10),
                              .name = "redLight",
                              .picture = "menu_red_light",
                              .korean = "무궁화꽃",
                              .english = "Red Light",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_REDLIGHT2021_UPDATE_DATE, roundsWon},
                                     {EVENT_ID::EVENT_REDLIGHT2021_UPDATE_DATE, plays.counter}};

}

extern constinit const Feature record{.name = "red_light",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
