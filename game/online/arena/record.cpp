/*
 * Ties the match lobby, the search for rivals and the team fight to the rest of the game through
 * one constant record. The record points to tables of screens, menu entries and back keys, and to
 * the pictures and sounds. Many screens also have a preview that opens them on made-up data, so
 * they can be shown without a real match. Those previews work on the same shared state as the
 * game: the local player, the current match and the team's progress.
 */
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/online/arena/art.h"
#include "game/online/lobby/MatchPopup.h"
#include "game/online/lobby/choices.h"
#include "game/online/lobby/entry.h"
#include "game/online/lobby/tiers.h"
#include "game/online/matching/PvpButtonOffManager.h"
#include "game/online/matching/PvpInfoPopup.h"
#include "game/online/team/PveTeamRewardPopupManager.h"
#include "game/online/team/RealTimeTeamResult.h"
#include "game/online/team/team_data.h"
#include "game/platform/services/GPGSAccount.h"

// What leads to a match, and what the team fight has of its own.
namespace arena {
namespace {
using namespace online;

// The mode is a template argument because the table below holds functions that take none. Each
// mode used there becomes a function of its own.
template <ONLINE_MODE kind> void previewLobby() { OpenmatchPanel(kind); }

// Shows the search at a chosen moment: with found at 0 the loop does nothing and the panel is
// still waiting, with 3 a match of four is complete. The count must not exceed the rivals that
// sampleRace supplies for the mode.
template <ONLINE_MODE kind, std::size_t found> void previewSearch()
{
    // The panel is created below without being told a mode, so the shared match has to know it
    // first.
    match().chooseMode(kind);
    loadTeamProfile();
    const RaceEnd sample = sampleRace(kind);
    PvpInfoPopup& panel = newMatchingPanel();
    panel.updatePopup("");
    for (std::size_t slot = 0; slot < found; ++slot)
        panel.completeEnemyMatching(sample.rivals[slot].info, static_cast<int>(slot),
                                    sample.rivals[slot].senderId);
}

// Changes just the rounds won in an otherwise equal sample, and leaves it to the result screen to
// show them. The table uses 4 for the victory and 2 for the defeat.
template <int roundsWon> void previewTeamResult()
{
    loadTeamProfile();
    RaceEnd end = sampleRace(ONLINE_MODE::PVE_MONSTER);
    end.roundsWon = roundsWon;
    previewResult<RealTimeTeamResult>(end);
}

// Fills the player and the team's progress with the values of someone who has played a lot, so the
// panels have large numbers to fit in: 2480 wins and 1730 losses make 4210 matches, about 59% of
// them won.
void sampleVeteran()
{
    PlayerInfo& player = localPlayer();
    player.name = "Climber";
    player.winCount = 2480;
    player.loseCount = 1730;
    player.pvpFourTrophyCount = player.pvpFourTrophyCurrentCount = 512;
    // Derived from the count just set, so the stored top tier matches the 512 trophies and no
    // promotion is pending.
    player.pvpFourTrophyTopTier = getPvpTrophyLevel(player.pvpFourTrophyCount);
    tokens.set(2400);
    teamExp.set(11'800);
    skillLevel.set(17);
    bestDamage.set(3120);
    specialsTaken.set(3);
}

void sampleTierUp()
{
    sampleVeteran();
    // Must come after sampleVeteran, which would set the count back to 512. The top tier and the
    // current count keep the values for 512, so the total of 660 runs ahead of them.
    localPlayer().pvpFourTrophyCount = 660;
}

using Kind = ONLINE_MODE;
// Rows differ in what they fill in: open brings up a screen in the game, preview shows it on
// sample data, and sample names the function that prepares the player. The friends row opens the
// duel lobby first, because only then is there a popup whose tab 1 can be selected. Victory and
// defeat are one screen, so just the first has a path and an open function; the second is another
// preview of it.
constexpr TemplateRow arenaTemplates[] = {
    {.name = "match-login", .preview = OpenLoginmatchPenel},
    {.name = "match-server", .preview = OpenServerSelectPanel},
    {.name = "match-modes", .preview = OpenMatchModePanel},
    {.name = "match-duel", .preview = previewLobby<Kind::PVP_TWO>, .sample = sampleVeteran},
    {.name = "match-friends",
     .preview =
         [] {
             OpenmatchPanel(Kind::PVP_TWO);
             uiRoot().getBelow<MatchPopup>()->object().getBelow<TabBar>()->select(1);
         }},
    {.name = "match-four", .preview = previewLobby<Kind::PVP_FOUR>, .sample = sampleVeteran},
    {.name = "match-tier-up", .preview = previewLobby<Kind::PVP_FOUR>, .sample = sampleTierUp},
    {.name = "match-team", .preview = previewLobby<Kind::PVE_MONSTER>, .sample = sampleVeteran},
    {.name = "match-levels", .open = addTemplate<MatchTierPopup>, .sample = sampleVeteran},
    {.name = "match-trophy-tiers", .open = addTemplate<TrophyTierPopup>, .sample = sampleVeteran},
    {.name = "match-monsters", .open = addTemplate<MonsterTierPopup>, .sample = sampleVeteran},
    {.name = "matching-duel", .preview = previewSearch<Kind::PVP_TWO, 0>, .sample = sampleVeteran},
    {.name = "matching-four", .preview = previewSearch<Kind::PVP_FOUR, 3>, .sample = sampleVeteran},
    {.name = "matching-team", .preview = previewSearch<Kind::PVE_MONSTER, 2>, .sample = sampleVeteran},
    {.name = "team-guide", .path = "PVE/pveGuideUIPrefab", .open = addTemplate<PveTeamGuidePopup>},
    {.name = "team-reward-shop", .open = addTemplate<PveTeamRewardPopupManager>, .sample = sampleVeteran},
    {.name = "team-victory",
     .path = "UI/realTimeTeamUIPrefab",
     .open = openResult<RealTimeTeamResult>,
     .preview = previewTeamResult<4>,
     .sample = sampleVeteran,
     .staysOnBack = true},
    {.name = "team-defeat", .preview = previewTeamResult<2>, .sample = sampleVeteran, .staysOnBack = true},
};

void enterByRelay()
{
    // Set before the login starts, since GPGSLogin takes no argument that could carry the choice.
    GPGSAccount::Instance()->isPhotonServer = true;
    GPGSLogin();
}

// The network check is stored as a function and not as its answer, so it can be asked again
// whenever the entry is used. The online entry also builds an object of its own, named
// onlinePause, under the root of the layout.
constexpr MenuRow arenaMenus[] = {
    {.entry = Entry::online,
     .isReady = isNetworkReachable,
     .open = enterByRelay,
     .build = [](const Layout& place) { place.root().addChild("onlinePause").add<PvpButtonOffManager>(); }},
    {.entry = Entry::teamFight, .open = onSelectPveGuideButton},
};

// Passes the back key on to an open result and tells the caller whether there was one. Without a
// result it does nothing and returns false.
bool leaveResultByBack()
{
    OnlineResult* result = uiRoot().getBelow<OnlineResult>();
    if (result) result->onSelectBack();
    // Tests the pointer and not the object behind it, so the answer remains true even if the
    // result closed itself in the call above.
    return result;
}

constexpr BackKeyRow arenaBack[] = {{14, leaveMatchingByBack}, {19, leaveResultByBack}};

}

// A const at namespace scope is private to its source file by default; extern makes this one
// visible to others. constinit guarantees that it is filled before any code runs at start-up.
// Pictures and sounds are given by address for that reason: the address is a constant even where
// the contents of the span are not.
extern constinit const Feature record{.name = "arena",
                                      .templates = arenaTemplates,
                                      .menus = arenaMenus,
                                      .back = arenaBack,
                                      .art = &online::arenaPictures,
                                      .sounds = &online::arenaSounds};

}
