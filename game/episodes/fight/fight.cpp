/*
 * Ties the episode to the game: its screens, its run, its daily counter, its pictures and its
 * sounds all hang on the one record at the end. A template row names a way to open or preview a
 * screen, and many rows add a sample that sets up the state worth looking at there. The round
 * samples climb by winBout, the same call that books a real win, so they grant rewards and change
 * the profile they run on.
 */
#include "game/core/GameData.h"
#include "game/episodes/fight/EventFightManager.h"
#include "game/episodes/fight/EventFightTraningPopupManager.h"
#include "game/episodes/fight/art.h"
#include "game/episodes/fight/bout.h"
#include "game/episodes/fight/fist_run.h"
#include "game/episodes/fight/opening.h"
#include "game/kit/feature.h"

// All that the episode adds to the game.
namespace fight {
namespace {

constexpr auto openHub = openBy<&EventFightManager::initEventFight>;

// Only to be looked at: a bout that began would win or lose on the player's profile, unpaid.
void openBout(Object& object, const Opening&)
{
    using enum EVENT_FIGHT_ATTACK_TYPE;
    object.add<EventFightMinigameManager>().showRow({punch, kick, kick, punch, kick, punch});
}

// The numbers are template arguments so that each row can name a function that takes none.
// Starting at level 0 with no wins, <5, 1, 2> calls winBout nine times (1 + 3 + 1 + 3 + 1) and
// stops at the ginseng round with one win of three. The two lost bouts lower its price from 30 to
// 7, which 12 fists can pay.
template <int level, int wins, int losses> void sampleRound()
{
    openAllEpisodes();
    while (enemyLevel.get() < level) winBout();
    // Both counters are set after the loop, since winBout rewrites them. A profile that is already
    // past the level stays where it is.
    winCount.set(wins);
    failedCount.set(losses);
    fists.set(12);
}

// clang-format off
constexpr TemplateRow templates[] = {
    {.name = "fight", .path = "EventFight/EventFightPrefab", .open = openHub, .sample = sampleRound<0, 0, 0>},
    {.name = "fight-plumber", .open = openHub, .sample = sampleRound<1, 0, 0>},
    {.name = "fight-rematch", .open = openHub, .sample = sampleRound<5, 1, 2>},
    {.name = "fight-final", .open = openHub, .sample = sampleRound<9, 2, 0>},
    {.name = "fight-champion", .open = openHub, .sample = sampleRound<10, 0, 0>},
    {.name = "fight-opening", .preview = [] { showCutScene(uiRoot(), opening, {}); }, .staysOnBack = true},
    {.name = "fight-bout", .open = openBout, .sample = sampleRound<7, 1, 0>},
    {.name = "fight-training", .path = trainingPath, .open = addTemplate<EventFightTraningPopupManager>, .sample = sampleRound<0, 0, 0>},
    {.name = "fight-run", .preview = [] { previewEpisodeRun(EPISODE_ID::FIGHT, costume); }, .staysOnBack = true},
    {.name = "fight-result", .path = "EventFight/EventFightResultUIPrefab", .open = openBy<&EventFightResultUIManager::initFightResultUI>, .sample = [] { hub().limitedItemCount = 4; }},
};
// clang-format on

constexpr RunRules runs[] = {
    episodeRun(EPISODE_ID::FIGHT,
               {.items = stairItems, .hud = makeHud<EventFightGameUIManager>, .counter = Counter::Own})};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::FIGHT_UPDATE_DATE, EPISODE_BYTE_DATA_ID::FIGHT_CHALLENGE_COUNT}};

}

// A const at namespace scope is private to its file unless it is declared extern. With constinit
// the build fails if the record ever needs code at start-up to fill it.
extern constinit const Feature record{.name = "fight",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
