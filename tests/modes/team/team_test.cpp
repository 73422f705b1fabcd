#include "engine/clip_player.h"
#include "game/modes/team/PlayerMoveDrop.h"
#include "game/modes/team/members.h"
#include "game/run/GameMgr.h"
#include "game/run/mode_choice.h"
#include "game/stage/StageMgr.h"
#include "tests/support/game_test.h"
#include "tests/support/runs.h"

namespace {
using enum CHAR_ID;

class TeamRuns : public GameTest
{
protected:
    void enter()
    {
        RunPlayer run(*this, **std::ranges::find(rules, MODE_ID::TEAM, &RunRules::mode));
        ASSERT_TRUE(run.enter()) << run.trouble;
    }
    std::vector<const RunRules*> rules = allRules();
};

TEST_F(TeamRuns, AreLostMemberByMemberAndEachEarnsItsOwnStairs)
{
    const CHAR_ID own = hub().SelectCharacter;
    enter();
    EXPECT_EQ(hub().SelectCharacter, CHAR_WUSHU);
    ASSERT_TRUE(climb(12));
    pressWrong();
    EXPECT_EQ(hub().SelectCharacter, CHAR_ELF);
    EXPECT_EQ(hub().StaircaseCount, 12);

    ASSERT_TRUE(climb(17));
    wait(19.5f);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ELF) << "20 HP last 1250 frames";
    wait(1.5f);
    EXPECT_EQ(hub().SelectCharacter, CHAR_BOXER);
    EXPECT_FALSE(hub().Failed);

    ASSERT_TRUE(climb(20));
    pressWrong();
    ASSERT_TRUE(finishRun() && restart());
    EXPECT_EQ(user().getTeamExp(CHAR_WUSHU), 12);
    EXPECT_EQ(user().getTeamExp(CHAR_ELF), 5);
    EXPECT_EQ(user().getTeamExp(CHAR_BOXER), 3);
    EXPECT_EQ(user().TeamScore, 20);
    EXPECT_EQ(hub().SelectCharacter, own);
}

TEST_F(TeamRuns, TheLeavingMemberFallsAsHeFailedAndIsGone)
{
    using team_mode::PlayerMoveDrop;
    enter();
    ASSERT_TRUE(climb(6));
    const bool isWrongTurn = !hub().GameManager->stageManager->block(6).turn;
    const float side = hub().GameManager->Player->scale.x;
    pressWrong();
    PlayerMoveDrop& first = *world().stage().getBelow<PlayerMoveDrop>();
    EXPECT_EQ(first.anim().clipName(), "wushu_drop");
    EXPECT_EQ(first.object().scale.x, isWrongTurn ? -side : side);
    wait(1.7f);
    EXPECT_TRUE(first.isShown());
    wait(0.2f);
    EXPECT_FALSE(first.isShown());
    EXPECT_FALSE(hub().Failed);
}

TEST_F(TeamRuns, AFigureStepsAndTiresLikeTheClimberAndOnlyAWaveEndsTheRun)
{
    enter();
    auto& figure = hub().GameManager->stageManager->addActor("figure", 11).add<team_mode::PlayerMoveDrop>();
    figure.setAniName(CHAR_ELF, 0);
    figure.runLockAnimation();
    EXPECT_TRUE(figure.anim().sprite().grey);
    figure.runStandardAnimation();
    EXPECT_FALSE(figure.anim().sprite().grey);
    figure.transformAnimationName = "elf_attack";
    for (const char* clip : {"elf_attack", "elf_right", "elf_left"}) {
        figure.CharacterMove();
        EXPECT_EQ(figure.anim().clipName(), clip);
    }
    figure.GetGuage(0.01f);
    figure.checkWave(-50);
    EXPECT_FALSE(figure.isFalling());
    figure.GetGuage(0);
    EXPECT_EQ(figure.anim().clipName(), "elf_drop_hp");
    EXPECT_FALSE(hub().Failed);
    figure.checkWave(-49);
    EXPECT_TRUE(hub().Failed);
}

TEST_F(TeamRuns, LeftHalfwayGiveTheOwnCharacterBackAndCountForNobody)
{
    const CHAR_ID own = hub().SelectCharacter;
    enter();
    ASSERT_TRUE(climb(8));
    pressWrong();
    back();
    ASSERT_TRUE(open("home") && reachLobby());
    EXPECT_EQ(hub().SelectCharacter, own);
    enter();
    EXPECT_EQ(hub().SelectCharacter, CHAR_WUSHU);
    EXPECT_TRUE(hub().teamTotalDic.empty());
}

TEST_F(TeamRuns, AReviveRefillsTheLastMemberWhoKeepsHisStairs)
{
    const CHAR_ID own = hub().SelectCharacter;
    hub().nGameCount = 0;
    enter();
    for (const int stair : {20, 45}) {
        ASSERT_TRUE(climb(stair));
        pressWrong();
    }
    ASSERT_TRUE(climb(55));
    ASSERT_TRUE(waitFor([] { return hub().Failed; }, 22));
    ASSERT_TRUE(open("reviveVideo") && watchAdvert() && waitFor([] { return !hub().Failed; }));
    wait(1);
    ASSERT_TRUE(climb(60));
    wait(19);
    EXPECT_FALSE(hub().Failed);
    EXPECT_EQ(hub().SelectCharacter, CHAR_BOXER);
    pressWrong();
    ASSERT_TRUE(finishRun() && closePopups());
    EXPECT_EQ(user().getTeamExp(CHAR_BOXER), 15);
    EXPECT_EQ(user().getTeamBest(TEAM_SLOT_ID::slot2), CHAR_ELF);
    EXPECT_EQ(hub().SelectCharacter, own);

    // From the result the team is asked for again, and closing that leaves the mode as it is.
    ASSERT_TRUE(open("play") && isShown("slot1"));
    back();
    EXPECT_EQ(hub().SelectMode, MODE_ID::TEAM);
    ASSERT_TRUE(open("play") && open("start") && climb(3));
    EXPECT_EQ(hub().SelectCharacter, CHAR_WUSHU);
}

TEST_F(TeamRuns, StartOnlyWithThreeDifferentMembers)
{
    meetCondition(MODE_ID::TEAM);
    onSelectMode(MODE_ID::TEAM);
    const std::vector<CHAR_ID> owned = team_mode::candidates().begin()->second;
    for (const TEAM_SLOT_ID slot : team_mode::slots) {
        EXPECT_FALSE(canTap("start"));
        ASSERT_TRUE(open(enumName(slot)));
        if (number(slot) > 0) open(enumName(owned[0]));
        EXPECT_EQ(user().getTeamSlot(slot), CHAR_NON);
        ASSERT_TRUE(open(enumName(owned.at(static_cast<std::size_t>(number(slot))))));
    }
    EXPECT_TRUE(canTap("start"));
    back();
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
}

TEST_F(TeamRuns, ExperienceBecomesLevels)
{
    for (const auto& [earned, level, left] :
         {std::array{599, 1, 599}, {600, 2, 0}, {1399, 2, 799}, {1400, 3, 0}, {50'000, 11, 11'000}}) {
        user().updateTeamLevel(CHAR_ELF, 1, false);
        user().updateTeamExp(CHAR_ELF, earned, false);
        team_mode::levelUp(CHAR_ELF);
        EXPECT_EQ(user().getTeamLevel(CHAR_ELF), level);
        EXPECT_EQ(user().getTeamExp(CHAR_ELF), left);
    }
}
}
