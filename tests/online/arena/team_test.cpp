#include "game/online/team/PveTeamMonsterManager.h"
#include "game/online/team/RealTimeTeamResult.h"
#include "game/online/team/team_data.h"
#include "tests/support/game_test.h"

namespace online {
namespace {

class TeamFight : public GameTest
{
protected:
    bool enter() { return open("online") && open("team"); }

    // Against monsters worth 5 + 9 + 9 + 22 tokens and 5 + 12 + 12 + 72 experience; the best partner dealt
    // 900.
    void showResult(int roundsWon, int damage)
    {
        loadTeamProfile();
        RaceEnd end = sampleRace(ONLINE_MODE::PVE_MONSTER);
        end.isSample = false;
        end.player = {.info = localPlayer(), .damage = damage};
        for (std::size_t slot = 0; const int dealt : {800, 900, 500}) end.rivals.at(slot++).damage = dealt;
        end.monsterLevels = {3, 7, 7, 20};
        end.roundsWon = roundsWon;
        previewResult<RealTimeTeamResult>(end);
        wait(1.5f);
    }
};

TEST_F(TeamFight, PaysByOutcomeAndDamage)
{
    struct Case
    {
        int roundsWon, damage, expBefore, tokens, expAfter;
        bool isMvp, isPartnerMvp;
    };
    for (const Case& each :
         {Case{4, 900, 330, 135, 633, true, true}, Case{4, 700, 330, 90, 431, false, true},
          Case{2, 950, 330, 14, 310, false, false}, Case{4, 901, 219'990, 135, 220'000, true, false}}) {
        tokens.set(0);
        bestDamage.set(800);
        teamExp.set(each.expBefore);
        showResult(each.roundsWon, each.damage);
        EXPECT_EQ(isShown("player/mvp"), each.isMvp);
        EXPECT_EQ(isShown("partner1/mvp"), each.isPartnerMvp);
        ASSERT_TRUE(restart());
        EXPECT_EQ(tokens.get(), each.tokens);
        EXPECT_EQ(teamExp.get(), each.expAfter);
        EXPECT_EQ(bestDamage.get(), std::max(800, each.damage));
    }
}

TEST_F(TeamFight, AVideoMultipliesTheTokensOnce)
{
    showResult(4, 700);
    ASSERT_TRUE(open("video") && watchAdvert());
    wait(0.5f);
    const int factor = tokens.get() / 90;
    EXPECT_TRUE(factor >= 2 && factor <= 5) << factor;
    EXPECT_EQ(textOf("tokenMultipleLabel"), "x" + std::to_string(factor));
    EXPECT_FALSE(isShown("video"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(tokens.get(), 90 * factor);
}

TEST_F(TeamFight, TokensRaiseTheSkill)
{
    tokens.set(300);
    skillLevel.set(4);
    ASSERT_TRUE(enter());
    EXPECT_EQ(textOf("skillName"), "Slash Lv.5");
    ASSERT_TRUE(open("skillUpgrade") && open("skillUpgrade"));
    EXPECT_EQ(textOf("skillName"), "Fire Lv.1");
    EXPECT_EQ(localPlayer().pvePower, 30);
    ASSERT_TRUE(restart());
    EXPECT_EQ(std::pair(tokens.get(), skillLevel.get()), std::pair(20, 5));

    tokens.set(50'000);
    skillLevel.set(MAX_PVE_TEAM_SKILL_LEVEL);
    ASSERT_TRUE(enter() && open("skillUpgrade"));
    EXPECT_EQ(tokens.get(), 50'000);
}

TEST_F(TeamFight, SpecialPrizesComeInOrderWithinThirteenBoxes)
{
    tokens.set(1'000'000);
    for (const auto& special : pveSpecialRewardList()) {
        int boxes = 1;
        while (buyRewardBox() != special) ASSERT_LE(++boxes, 13);
        EXPECT_GT(boxes, 4);
        for (const Reward& prize : special) EXPECT_TRUE(isOwned(prize));
    }
    for (int boxes = 0; boxes < 14; ++boxes) EXPECT_TRUE(isAmount(buyRewardBox().at(0)));
}

TEST_F(TeamFight, ABoxIsPaidAndKeptEvenIfTheGameEndsWhileItOpens)
{
    tokens.set(2999);
    specialsTaken.set(6);
    boxesSinceSpecial.set(12);
    ASSERT_TRUE(enter() && open("rewardShop") && open("openBox"));
    tap("openBox");
    ASSERT_TRUE(restart());
    EXPECT_EQ(tokens.get(), 1999);
    EXPECT_TRUE(isOwned(Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::dragonwing)));

    ASSERT_TRUE(enter() && open("rewardShop"));
    EXPECT_EQ(textOf("rewardSpecialLabel"), "7/18");
    ASSERT_TRUE(open("openBox") && waitFor([this] { return isShown("UI/rewardUIPrefab"); }));
    wait(0.5f);
    ASSERT_TRUE(open("UI/rewardUIPrefab/close") && open("openBox"));
    back();
    EXPECT_EQ(textOf("tokenCount"), "999");
}

TEST_F(TeamFight, EveryMonsterAppearsFlinchesAndWaitsAgain)
{
    auto& figure = world().stage().addChild("prop").add<PveTeamMonsterManager>();
    const ClipPlayer& body = *figure.object().child("monster")->get<ClipPlayer>();
    EXPECT_EQ(body.object().scale.x, 0);
    for (int level = 1; level <= MAX_PVE_TEAM_MONSTER_LEVEL; ++level) {
        const PveMonsterInfo& monster = monsterOfLevel(level);
        figure.runAppearAnimation();
        figure.runAnimation(monster.mosterID, MONSTER_ANI_TYPE::damage, monster.soundID,
                            getPveTeamSkillType(level * 5 % 70));
        wait(0.7f);
        EXPECT_TRUE(body.isPlaying(monsterClip(monster.mosterID, "idle")));
        EXPECT_EQ(body.object().scale.x, 1);
        EXPECT_FALSE(isShown("prop/hit"));
    }
}

}
}
