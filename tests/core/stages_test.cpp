#include "tests/support/hub_fixture.h"

using enum CHAR_ID;

class StageQueries : public HubTest
{};

TEST_F(StageQueries, BeyondTheHundredthBattleTheRivalsComeRoundAtTheHardestPace)
{
    const StageModeInfo hardest = hub().getStageMode(99);
    EXPECT_EQ(hardest.level, 100);
    for (const auto& [stage, like] : {std::pair(100, 0), {250, 50}}) {
        const StageModeInfo later = hub().getStageMode(stage);
        EXPECT_EQ(later.level, 100);
        EXPECT_EQ(later.charID, hub().getStageMode(like).charID);
        EXPECT_EQ(later.condition1, hardest.condition1);
        EXPECT_FLOAT_EQ(later.condition2, hardest.condition2);
        EXPECT_FLOAT_EQ(later.condition4 - later.condition3, 0.01f);
    }
    EXPECT_NO_THROW(hub().getStageMode(-1));
}

TEST_F(StageQueries, ABattleAsksForTheStairsOfTheNextLevel)
{
    user().BattleScore = 1;
    hub().SelectMode = MODE_ID::BATTLE;
    hub().isClearStage = hub().isBattlePlayerWin = true;
    hub().updateStageMode();
    EXPECT_EQ(hub().timeModeCount, 100);
    EXPECT_EQ(hub().stageCondition, 100);
    EXPECT_FALSE(hub().isClearStage);
    EXPECT_FALSE(hub().isBattlePlayerWin);

    hub().SelectMode = MODE_ID::NORMAL;
    hub().timeModeCount = 7;
    hub().updateStageMode();
    EXPECT_EQ(hub().timeModeCount, 7);
}

TEST_F(StageQueries, AfterTheLastRelayRivalTheSameOneRunsOn)
{
    EXPECT_EQ(hub().getRelayCharacterInfo(99).sequence, 100);
    for (int index : {100, 5000}) {
        EXPECT_EQ(hub().getRelayCharacterInfo(index).sequence, 101);
        EXPECT_EQ(hub().getRelayCharacterInfo(index).charID, CHAR_SWORDSMEN);
    }
    EXPECT_FLOAT_EQ(hub().getRelayCharacterInfo(100).updateTime, 0.05f);
    hub().isDebugMode = true;
    for (int index : {99, 100}) EXPECT_FLOAT_EQ(hub().getRelayCharacterInfo(index).updateTime, 0.3f);
}

TEST_F(StageQueries, TeamMembersGrowUpToLevelEleven)
{
    const std::pair<int, int> levels[] = {{0, -1}, {1, 600}, {10, 9600}, {11, -1}, {99, -1}};
    for (const auto& [level, experience] : levels)
        EXPECT_EQ(hub().getTeamModeNextExp(level), experience) << level;
    EXPECT_FLOAT_EQ(hub().getTeamModeHp(6), 1.5f);
}

TEST_F(StageQueries, ButtonsOfLateSkinsLieInTheLastAtlas)
{
    const auto atlas = [&](CHAR_ID selected, CHAR_ID id, int skin) {
        hub().SelectCharacter = selected;
        hub().CharacterPath.at(id).selectedSkinIndex = skin;
        return hub().getSpecialButtonAtlasName(id);
    };
    EXPECT_EQ(atlas(CHAR_RAPPER, CHAR_RAPPER, 0), "Atlas/SkinButton_Atlas");
    EXPECT_EQ(atlas(CHAR_XIAN, CHAR_XIAN, 0), "Atlas/SkinButton2_Atlas");
    EXPECT_EQ(atlas(CHAR_RAPPER, CHAR_RAPPER, 5), "Atlas/SkinButton6_Atlas");
    EXPECT_EQ(atlas(CHAR_HULA, CHAR_HULA, 2), "Atlas/SkinButton6_Atlas");
    EXPECT_EQ(atlas(CHAR_SANTAGIRL, CHAR_WEATHERMASTER, 0), "Atlas/SkinButton6_Atlas");
}
