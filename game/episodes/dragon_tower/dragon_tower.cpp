/*
 * Gathers the episode's screens, run rules, daily counter, art and sounds into one Feature record.
 * The template rows pair a way to open a screen with a sample function that sets up the progress
 * it shows, so one hub opener serves many rows that differ in the floor reached.
 */
#include "game/core/GameData.h"
#include "game/episodes/dragon_tower/EventDragontowerManager.h"
#include "game/episodes/dragon_tower/art.h"
#include "game/episodes/dragon_tower/popups.h"
#include "game/episodes/dragon_tower/tower_run.h"
#include "game/kit/feature.h"

// All that the episode adds to the game.
namespace dragon_tower {
namespace {

constexpr auto openHub = openBy<&EventDragontowerManager::initEventDragontower>;
constexpr auto openResult = openBy<&EventDragontowerResultUIManager::initEventDragontowerResultUI>;

// All below this floor is taken.
template <int floor> void sampleFloor()
{
    openAllEpisodes();
    floorReached.set(floor);
    monstersKicked.set(floor == 0 ? 0 : 63);
    for (const Milestone& milestone : milestones()) {
        // Stopping at the first milestone not below the floor relies on milestones() being in
        // rising order. One on the floor itself stays untaken, so 1000 leaves a milestone of floor
        // 1000 due while 1001 takes it.
        if (milestone.floor >= floor) break;
        if (milestone.mark) markTaken(*milestone.mark);
        grantReward(milestone.reward);
    }
    // At 700 the knight's flag is on and the spirit's is still off; at 800 both are on.
    hub().setIsOnWeapon(DRAGONTOWER_WEAPON_ID::KNIGHT, floor > 600, false);
    hub().setIsOnWeapon(DRAGONTOWER_WEAPON_ID::BUFF_SPIRIT, floor > 700, false);
}

template <int gained> void sampleResult()
{
    // A gain of 3 gives a count of 143 against 140 reached. With no gain both are 140 and
    // contentsSetnum is left as it was.
    if (gained > 0) hub().contentsSetnum = number(TODAYCONTENTS_LIST::DRAGONTOWER);
    floorReached.set(140);
    hub().floorCount = 140 + gained;
    hub().dragontowerMonsterCount = 37;
}

constexpr TemplateRow templates[] = {
    {.name = "dragon-tower",
     .path = "EventDragontower/EventDragontowerPrefab",
     .open = openHub,
     .sample = sampleFloor<0>},
    {.name = "dragon-tower-party", .open = openHub, .sample = sampleFloor<940>},
    {.name = "dragon-tower-complete", .open = openHub, .sample = sampleFloor<1001>},
    {.name = "dragon-tower-box", .open = openHub, .sample = sampleFloor<50>},
    {.name = "dragon-tower-healer", .open = openHub, .sample = sampleFloor<100>},
    {.name = "dragon-tower-demon", .open = openHub, .sample = sampleFloor<500>},
    {.name = "dragon-tower-spirit", .open = openHub, .sample = sampleFloor<700>},
    {.name = "dragon-tower-level-up", .open = openHub, .sample = sampleFloor<800>},
    {.name = "dragon-tower-summit", .open = openHub, .sample = sampleFloor<1000>, .staysOnBack = true},
    {.name = "dragon-tower-info", .open = addTemplate<EventDragontowerInfoManager>},
    {.name = "dragon-tower-map", .open = addTemplate<EventDragontowerMapManager>, .sample = sampleFloor<340>},
    {.name = "dragon-tower-run",
     .preview =
         [] {
             // A run is started by its own preview function, so this row has no opener.
             previewEpisodeRun(EPISODE_ID::DRAGONTOWER, {CHAR_ID::CHAR_SALESMAN, 5});
         },
     .sample = sampleFloor<340>,
     .staysOnBack = true},
    {.name = "dragon-tower-result",
     .path = "EventDragontower/EventDragontowerResultUIPrefab",
     .open = openResult,
     .sample = sampleResult<3>},
    {.name = "dragon-tower-no-floor", .open = openResult, .sample = sampleResult<0>},
};

constexpr RunRules runs[] = {episodeRun(
    EPISODE_ID::DRAGONTOWER,
    {.items = stairMonsters, .hud = makeHud<EventDragontowerGameUIManager>, .counter = Counter::Own})};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::DRAGONTOWER_UPDATE_DATE, EPISODE_DATA_ID::DRAGONTOWER_CHALLENGE_COUNT}};

}

// A const at namespace scope would be private to its source file without extern. constinit makes
// the compiler refuse a record that would need code at start-up, so all it points to needs a
// constant address.
extern constinit const Feature record{.name = "dragon_tower",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
