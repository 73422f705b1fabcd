#include "game/run/GameLevelData.h"

#include <gtest/gtest.h>

TEST(Balance, ItemsRaiseTheLevel)
{
    struct Row
    {
        int items, level, rest, need;
    };
    for (const Row& row :
         {Row{0, 1, 0, 3}, Row{3, 2, 0, 5}, Row{8, 3, 0, 7}, Row{9, 3, 1, 7}, Row{4555, 46, 0, 281}}) {
        const LevelInfo info = GameLevelData::getItemLevel(row.items);
        EXPECT_EQ(info.level, row.level) << row.items;
        EXPECT_EQ(info.restCount, row.rest) << row.items;
        EXPECT_EQ(info.maxCount, row.need) << row.items;
    }
}

TEST(Balance, ScoresEarnAClass)
{
    struct Row
    {
        MODE_ID mode;
        int score;
        const char* flag;
    };
    for (const Row& row : {Row{MODE_ID::TORCH, 800, "3_2"}, Row{MODE_ID::TIME_ATTACK, 0, "1_1"},
                           Row{MODE_ID::TIME_ATTACK, 1500, "3_5"}, Row{MODE_ID::TIME_ATTACK, 3501, "1_1"},
                           Row{MODE_ID::DRIBBLE, 900, "1_1"}, Row{MODE_ID::STAGE, 75, "3_5"},
                           Row{MODE_ID::DRAGON, 0, "_dragon"}})
        EXPECT_EQ(GameLevelData::getModeFlagName(row.mode, row.score),
                  std::string("ui_mode_flag_class") + row.flag);
}

TEST(Balance, StagesOfASpurt)
{
    struct Row
    {
        int level, stairs;
        float time;
    };
    for (const Row& row : {Row{1, 10, 1.991f}, Row{10, 30, 5.784f}, Row{11, 15, 2.8515f},
                           Row{120, 15, 1.407f}, Row{121, 25, 2.2775f}, Row{250, 15, 0.327f}}) {
        const GameLevelData::SpurtLevelInfo stage = GameLevelData::getSpurtLevel(row.level);
        EXPECT_EQ(stage.rizudo, row.stairs) << row.level;
        EXPECT_NEAR(stage.maxTime, row.time, 1e-4f) << row.level;
    }
}

// Levels come from saves and from other players.
TEST(Balance, LevelsOutsideTheTablesAreHarmless)
{
    for (const int level : {-5, 0, 1, 1000000}) {
        EXPECT_GE(GameLevelData::getThiefSpeed(level), 0.03f);
        EXPECT_GE(GameLevelData::getGhostSpeed(level), 0.025f);
        EXPECT_EQ(GameLevelData::getVirginSpeed(level), level < 1 ? 0.21f : level == 1 ? 0.19f : 0.03f);
        EXPECT_GT(GameLevelData::getThiefDecreaseSpeed(level), 0);
        EXPECT_GT(GameLevelData::getSpurtLevel(level).rizudo, 0);
        EXPECT_GT(GameLevelData::getWorldBossSpeed(WORLD_COUNTRY_ID::china, level).updateTime, 0);
    }
}
