/*
 * Joins the episode to the game through one constant record of screens, run rules, a menu entry, a
 * daily counter, art and sounds. Each template pairs an opener, which builds a screen on the given
 * object, with an optional sample, which puts known progress in place for it. Openers for deeper
 * views first open the outer screen and then call the handler of the button that leads on. The
 * result screen takes its count from hub(), so its sample sets 48 there instead of using
 * sampleCampaign.
 */
#include "game/core/GameData.h"
#include "game/episodes/star_war/EventStarWarMiniGameManager.h"
#include "game/episodes/star_war/EventStarWarPopupManager.h"
#include "game/episodes/star_war/EventStarWarStagePopupManager.h"
#include "game/episodes/star_war/UpgradePanel.h"
#include "game/episodes/star_war/art.h"
#include "game/episodes/star_war/films.h"
#include "game/episodes/star_war/star_run.h"
#include "game/kit/feature.h"
#include "game/screens/launchers.h"

// All that the episode adds to the game.
namespace star_war {
namespace {

// Both wrap an init method as a plain opener, so the same constant can stand in the table and be
// called by the openers below.
constexpr auto openCamp = openBy<&EventStarWarPopupManager::initEventStarWar>;
constexpr auto openMap = openBy<&EventStarWarStagePopupManager::initStagePopup>;

// openCamp has to come first, because the manager fetched afterwards must already be on the
// object.
void openMovies(Object& object, const Opening& with)
{
    openCamp(object, with);
    object.get<EventStarWarPopupManager>()->onSelectMovieButton();
}

// The stage is a template argument because the table's openers take only an object and an Opening;
// openInformation<9> is thus a function of its own with 9 built in.
template <int stage> void openInformation(Object& object, const Opening& with)
{
    openMap(object, with);
    object.get<EventStarWarStagePopupManager>()->onSelectButtonIndex(stage);
}

// A battle that is opened by its name wasn't paid for, so it wins nothing.
template <int stage, bool tellsStory = false> void openBattle(Object& object, const Opening&)
{
    auto& battle = object.add<EventStarWarMiniGameManager>();
    // Set before the battle is initialised, so the flag is already false when initStarWarMiniGame
    // runs.
    battle.isPaidFor = false;
    battle.initStarWarMiniGame(stage, tellsStory);
}

// Shows the end of a battle without starting one: the field is laid out, but initStarWarMiniGame
// isn't called. The 60 stones are a sample figure for the victory screen.
template <bool isWon> void openOutcome(Object& object, const Opening&)
{
    auto& battle = object.add<EventStarWarMiniGameManager>();
    battle.isPaidFor = false;
    battle.layoutBattle(5);
    isWon ? battle.showWin({.stones = 60}) : battle.showDefeat();
}

// Overwrites the stored level, stars, stones and squad, so progress kept there before is replaced.
template <int level, int upgrades = 0> void sampleCampaign()
{
    openAllEpisodes();
    stageLevel.set(level);
    wasLevelTold.set(true);
    starStock.set(level == 0 ? 40 : 1240);
    starStones.set(385);
    // This is a local copy; the new levels count only once storeSquad writes it back.
    Squad squad = storedSquad();
    // Inactive members go back to 0, which clears upgrades left by an earlier sample. With <5, 7>
    // the active ones get 7 and the others 0.
    for (characterUpgrade& member : squad.upgradeDic) member.upgradeLevel = member.isActive ? upgrades : 0;
    storeSquad(squad);
}

// clang-format off
constexpr TemplateRow templates[] = {
    {.name = "star-war", .path = "EventStarWar/EventStarWarPopupPrefab", .open = openCamp, .sample = sampleCampaign<0>},
    {.name = "star-war-squad", .open = openCamp, .sample = sampleCampaign<11>},
    {.name = "star-war-dawn", .open = openCamp, .sample = sampleCampaign<17>},
    {.name = "star-war-opening", .open = [](Object& object, const Opening&) { showCutScene(object, openingFilm, {}); },
     .staysOnBack = true},
    {.name = "star-war-ending", .open = [](Object& object, const Opening&) { showCutScene(object, endingFilm, {}); },
     .staysOnBack = true},
    {.name = "star-war-movies", .open = openMovies, .sample = sampleCampaign<12>},
    {.name = "star-war-upgrade", .open = addTemplate<UpgradePanel>, .sample = sampleCampaign<5, 7>},
    {.name = "star-war-upgrade-top", .open = addTemplate<UpgradePanel>, .sample = sampleCampaign<20, 20>},
    {.name = "star-war-stages", .path = stagePopupPath, .open = openMap, .sample = sampleCampaign<6>},
    {.name = "star-war-stages-hidden", .open = openMap, .sample = sampleCampaign<24, 20>},
    {.name = "star-war-stage", .open = openInformation<9>, .sample = sampleCampaign<9>, .staysOnBack = true},
    {.name = "star-war-battle", .open = openBattle<2>, .sample = sampleCampaign<2>, .staysOnBack = true},
    {.name = "star-war-battle-talk", .open = openBattle<3, true>, .sample = sampleCampaign<3>, .staysOnBack = true},
    {.name = "star-war-battle-forest", .open = openBattle<8>, .sample = sampleCampaign<8, 7>, .staysOnBack = true},
    {.name = "star-war-battle-last", .open = openBattle<11>, .sample = sampleCampaign<11, 9>, .staysOnBack = true},
    {.name = "star-war-battle-hidden", .open = openBattle<24>, .sample = sampleCampaign<24, 20>, .staysOnBack = true},
    {.name = "star-war-victory", .open = openOutcome<true>, .sample = sampleCampaign<5>, .staysOnBack = true},
    {.name = "star-war-defeat", .open = openOutcome<false>, .sample = sampleCampaign<5>, .staysOnBack = true},
    {.name = "star-war-run", .preview = [] { previewEpisodeRun(EPISODE_ID::STARWAR, costume); }, .staysOnBack = true},
    {.name = "star-war-result", .path = "EventStarWar/EventStarWarResultUIPrefab", .open = openBy<&EventStarWarResultUIManager::initStarWarResult>,
     .sample = [] { hub().limitedItemCount = 48; }},
};
// clang-format on

constexpr RunRules runs[] = {
    episodeRun(EPISODE_ID::STARWAR,
               {.items = stairItems, .hud = makeHud<EventStarWarGameUIManager>, .counter = Counter::Items})};

constexpr MenuRow menus[] = {{.entry = Entry::starWar, .open = [] { showEpisode(EPISODE_ID::STARWAR); }}};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::STARWAR_UPDATE_DATE, EPISODE_BYTE_DATA_ID::STARWAR_CHALLENGE_COUNT}};

}

// A const at namespace scope would be private to this file without extern. With constinit the
// record is complete before any code runs, so start-up code elsewhere can't meet it half built.
// Art and sounds are held by address, so both must outlive it.
extern constinit const Feature record{.name = "star_war",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
