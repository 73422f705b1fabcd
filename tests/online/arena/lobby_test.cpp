#include "engine/clip_player.h"
#include "engine/preferences.h"
#include "game/core/records/characters.h"
#include "game/kit/rewards.h"
#include "game/online/lobby/MatchPopup.h"
#include "game/online/lobby/entry.h"
#include "game/online/matching/PvpInfoPopup.h"
#include "game/platform/settings.h"
#include "tests/support/InProcessRelay.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"
#include "tests/support/sight.h"

namespace online {
namespace {

class MatchLobby : public GameTest
{
protected:
    bool enter(std::string_view kind) { return open("online") && open(kind); }

    InProcessRelay relay{[this] { return world().time.now; }};
};

TEST_F(MatchLobby, WhoCannotSignInPlaysAsGuest)
{
    const Setting noSignIn("VANTREL_SIGN_IN", "0");
    ASSERT_TRUE(open("online") && open("ok") && open("retry") && open("ok") && open("guest"));
    EXPECT_FALSE(isShown("matchLoginPanel"));
    ASSERT_TRUE(open("duel"));
    EXPECT_TRUE(shows("Guest#" + deviceIdentifier().substr(0, 5)));

    back();
    ASSERT_TRUE(open("online"));
    EXPECT_TRUE(canTap("four")) << "a guest isn't asked again";

    back();
    OpenServerSelectPanel();
    ASSERT_TRUE(open("past") && open("ok"));
    EXPECT_FALSE(isShown("four") || isShown("guest")) << "only the relay takes guests";
}

TEST_F(MatchLobby, TheTeamFightHasAGuideAndAShortcut)
{
    ASSERT_TRUE(open("newsMenu") && open("teamFight") && open("teamPlay") && open("team"));
    EXPECT_TRUE(isShown("skillUpgrade"));
    EXPECT_FALSE(isShown("friendTab"));
    ASSERT_TRUE(closePopups());

    onPlayPveEventButtonTouch();
    EXPECT_TRUE(waitFor([this] { return canTap("skillUpgrade"); }));
}

TEST_F(MatchLobby, ACrowdedRelayRefusesTheSearch)
{
    relay.playersOnline = 1996;
    ASSERT_TRUE(enter("four") && open("start"));
    EXPECT_TRUE(waitFor([this] { return shows("There are currently many users"); }));

    relay.playersOnline = 1995;
    ASSERT_TRUE(open("ok") && open("start"));
    EXPECT_TRUE(waitFor([this] { return shows("Finding Opponent") && shows("four players"); }));
    EXPECT_FALSE(isShown("play"));

    ASSERT_TRUE(waitFor([] { return match().isOnServerProcess; }));
    ASSERT_TRUE(canTap("exitMatching"));
    back();
    EXPECT_TRUE(canTap("play"));
    EXPECT_FALSE(match().isStartQuickMatch);
}

TEST_F(MatchLobby, FriendsNeedACodeOfTwentyLettersAtMost)
{
    ASSERT_TRUE(enter("duel") && open("friendTab") && open("start"));
    EXPECT_EQ(relay.lineCount(), 0);

    const std::string longest = "가나다라마바사아자차0123456789";
    ASSERT_TRUE(type("code", longest));
    ASSERT_TRUE(type("code", longest + "!"));
    ASSERT_TRUE(open("ok"));
    EXPECT_EQ(textOf("code"), longest);

    ASSERT_TRUE(open("start"));
    EXPECT_TRUE(waitFor([&] { return shows("Room: " + longest); }));
    EXPECT_FALSE(match().isActiveWorldPvp);
    EXPECT_TRUE(waitFor([] { return match().isOnServerProcess; })) << "such a room can be joined";
}

TEST_F(MatchLobby, TheRaceBeginsAfterTheOpponentWasSeen)
{
    relay.playersOnline = relay::crowd;
    ASSERT_TRUE(enter("duel") && open("start"));
    ASSERT_TRUE(waitFor([this] { return isShown("enemy0/card"); }));
    EXPECT_FALSE(isShown("exitMatching"));
    wait(1.4f);
    EXPECT_EQ(match().requestState, REQUEST_STATE::COMPLETE_SHOW_MATCH_PANEL);
    EXPECT_TRUE(waitFor([] { return hub().UIScene == UI_SCENE::UI_GAMEING; }, 1));
    wait(0.1f);
    EXPECT_FALSE(isShown("matchGamePanel"));
}

TEST_F(MatchLobby, ASearchFromAResultEndsInTheLobby)
{
    ASSERT_TRUE(startRun() && climb(3) && finishRun());
    wait(3);
    ASSERT_TRUE(closePopups() && enter("four") && open("start") && open("exitMatching"));
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
    EXPECT_TRUE(canTap("play"));
}

TEST_F(MatchLobby, ACoinRaceNeedsItsStakeButTakesNothing)
{
    ASSERT_TRUE(enter("duel"));
    user().coinCount = 499;
    world().find<MatchPopup>()->onStartCoinPvp();
    wait(0.5f);
    EXPECT_EQ(relay.lineCount(), 0);
    back();

    user().coinCount = 500;
    world().find<MatchPopup>()->onStartCoinPvp();
    ASSERT_TRUE(waitFor([this] { return isShown("exitMatching"); }));
    EXPECT_TRUE(hub().isCoinPvp);
    EXPECT_EQ(user().coinCount, 500);
}

TEST_F(MatchLobby, ALostMatchBlocksTheButtonForFiveSeconds)
{
    ASSERT_TRUE(enter("four") && open("start"));
    relay.kill();
    ASSERT_TRUE(open("ok", 9));
    EXPECT_FALSE(canTap("online"));
    EXPECT_TRUE(waitFor([this] { return textOf("pvpOff") == "0:00"; }, 5));
    EXPECT_TRUE(waitFor([this] { return canTap("online"); }, 1.1f));
}

TEST_F(MatchLobby, ATiersCharacterThatIsPutOnStandsInThePanel)
{
    localPlayer().pvpFourTrophyCount = 10;
    ASSERT_TRUE(enter("four") && open("tierUpPanel/ok") && open("UI/rewardUIPrefab/select"));
    ASSERT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_GOLEM);
    const std::string golem = hub().CharacterPath.at(CHAR_ID::CHAR_GOLEM).aniName.name;
    EXPECT_TRUE(std::ranges::any_of(shownObjects(world().find<MatchPopup>()->object()), [&](Object* object) {
        const auto* player = object->get<ClipPlayer>();
        return player && player->clipName().starts_with(golem);
    }));
}

TEST_F(MatchLobby, ATitleStandsByWhoWearsItAlone)
{
    struct Case
    {
        std::string_view screen;
        bool isRandom; // the random character; somebody with a title has been drawn
        int skin;
        bool hasTitle;
    };
    const CHAR_ID charID = CHAR_ID::CHAR_SALESMAN;
    user().setCharTitleSelect(charID, "s1", true);
    for (const Case& each : {Case{"matching-duel", false, 0, true}, Case{"matching-duel", true, 0, false},
                             Case{"four-result", true, 0, true}, Case{"four-result", true, 1, false}}) {
        ASSERT_TRUE(restart());
        hub().isSelectRandomCharacter = each.isRandom;
        hub().CharacterPath.at(charID).selectedSkinIndex = each.skin;
        openScreen(each.screen);
        EXPECT_EQ(isShown("titleLabel"), each.hasTitle) << each.screen;
    }
    ASSERT_TRUE(restart());
    openScreen("team-victory");
    EXPECT_TRUE(find("player")->getBelow<ClipPlayer>()->clipName().starts_with("jungle"));
}

TEST_F(MatchLobby, EveryNewTrophyTierIsRewardedOnce)
{
    localPlayer().pvpFourTrophyTopTier = 3;
    localPlayer().pvpFourTrophyCount = 160;
    user().store(SAVE_DATA::TROPY_COUNT);
    ASSERT_TRUE(enter("four"));
    for (const char* tier : {"Bronze 3", "Silver 1", "Silver 2"}) {
        ASSERT_TRUE(waitFor([this] { return canTap("tierUpPanel/ok"); }));
        EXPECT_NE(textOf("tierUpPanel").find(tier), std::string::npos);
        ASSERT_TRUE(open("tierUpPanel/ok") && open("UI/rewardUIPrefab/close"));
    }
    EXPECT_TRUE(canTap("start"));

    ASSERT_TRUE(restart());
    EXPECT_TRUE(isOwned(Reward::pet(PET_ID::PET_TROPHY)) && isOwned(Reward::skin(CHAR_ID::CHAR_GOLEM, 1)));
    localPlayer().pvpFourTrophyCurrentCount = 100; // fell back, and has climbed again
    ASSERT_TRUE(enter("four") && open("tierUpPanel/ok"));
    EXPECT_TRUE(canTap("start"));
    EXPECT_EQ(user().crystalCount, crystals + 500);
}

}
}
