#include "game/online/match/ladders.h"

#include <gtest/gtest.h>

namespace online {
namespace {

void expectLevelsFrom(int (*levelOf)(int), const std::vector<int>& starts)
{
    for (int level = 2; const int start : starts) {
        EXPECT_EQ(levelOf(start - 1), level - 1) << start;
        EXPECT_EQ(levelOf(start), level++) << start;
    }
    EXPECT_EQ(levelOf(starts.back() * 10), std::ssize(starts) + 1);
}

TEST(Ladders, LevelsBeginAtTheirTotals)
{
    expectLevelsFrom(getPvpLevel, {50, 150, 350, 600, 900, 1300, 1750, 2250, 2850, 3500, 4200, 5000, 5850,
                                   6750, 7750, 8800, 9900});
    expectLevelsFrom(getPvpTrophyLevel,
                     {10, 30, 60, 100, 160, 240, 340, 480, 650, 850, 1150, 1550, 2050, 2700, 3500, 4500});
    expectLevelsFrom(getPveTeamUserLevel,
                     {35,    90,    190,    330,    530,    810,    1190,   1690,   2340,  3160,  4170,
                      5420,  6930,  8750,   10900,  13400,  16400,  20000,  24200,  31000, 40000, 52000,
                      67000, 85000, 106000, 131000, 160000, 170000, 183000, 199000, 219000});
    const LevelInfo beyond = getPvpLevelInfo(9950);
    EXPECT_EQ(std::tuple(beyond.level, beyond.restCount, beyond.maxCount), std::tuple(19, 0, 50));
}

TEST(Ladders, LowPlacesCostTrophiesInHighTiers)
{
    for (const auto& [trophies, third, last] :
         {std::array{849, 2, 0}, {850, 0, -2}, {2050, -2, -3}, {4500, -3, -5}}) {
        EXPECT_EQ(getPvpFourScore(0, trophies), 5);
        EXPECT_EQ(getPvpFourScore(2, trophies), third);
        EXPECT_EQ(getPvpFourScore(3, trophies), last);
        EXPECT_EQ(getPvpFourScore(4, trophies), 0);
    }
}

}
}
