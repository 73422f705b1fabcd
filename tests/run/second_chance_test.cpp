#include "game/kit/rewards.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/pets.h"
#include "tests/support/game_test.h"

#include "engine/clip_player.h"

// Who is offered a second chance, and in what shape the climb goes on.
namespace {
class ReviveOffers : public GameTest
{
protected:
    ReviveOffers() : GameTest({.language = "ko"}) {}

    bool isOfferedAt(std::string_view mode, int stairs)
    {
        RunPlayer run = enterRun(mode);
        EXPECT_TRUE(run.climb(stairs, 0.05f) && run.fall()) << run.trouble;
        EXPECT_EQ(run.stairs(), stairs) << mode;
        const bool isOffered = isShown("giveUp");
        EXPECT_TRUE(run.finish()) << run.trouble;
        return isOffered;
    }

    bool isTransformed(Component& figure)
    {
        return figure.get<ClipPlayer>()->clipName().find("transform") != std::string::npos;
    }
};

TEST_F(ReviveOffers, EachModeAsksForItsOwnStairs)
{
    const std::pair<const char*, int> least[] = {{"NORMAL", 100}, {"TIME_ATTACK", 100}, {"WAVE", 200},
                                                 {"HARD", 50},    {"TORCH", 50},        {"GLASS", 150}};
    for (const auto& [mode, stairs] : least) {
        EXPECT_FALSE(isOfferedAt(mode, stairs - 1)) << mode;
        EXPECT_TRUE(isOfferedAt(mode, stairs)) << mode;
    }
}

TEST_F(ReviveOffers, ComesOnceInARunAndKeepsBothShapes)
{
    showRewards({Reward::character(CHAR_ID::CHAR_DRUID)});
    ASSERT_TRUE(open("select") && closePopups());
    showRewards({Reward::pet(PET_ID::PET_DEER)});
    ASSERT_TRUE(open("select") && closePopups());
    GameMgr& run = *hub().GameManager;

    ASSERT_TRUE(startRun() && climb(100, 0.05f));
    EXPECT_TRUE(isTransformed(*run.playerMove) && isTransformed(*run.petMove));
    pressWrong();
    ASSERT_TRUE(finishRun(true) && climb(103));
    EXPECT_TRUE(isTransformed(*run.playerMove) && isTransformed(*run.petMove));
    pressWrong();
    ASSERT_TRUE(waitFor([] { return !hub().GamePlay; })) << "no second offer";

    ASSERT_TRUE(reachLobby() && startRun() && climb(2));
    EXPECT_FALSE(isTransformed(*run.playerMove) || isTransformed(*run.petMove));
}
}
