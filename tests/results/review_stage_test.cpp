#include "tests/support/game_test.h"

namespace {
class ReviewStages : public GameTest
{};

TEST_F(ReviewStages, EveryFifthThiefCountsByTheRecordThatWasReached)
{
    for (const auto& [before, counts] : {std::pair{4, 0}, {5, 1}}) {
        user().PlayCount = 50;
        user().ThiefScore = before;
        user().conditionDictionary.set(CHAR_CONDITION::CONDITION_BEST, 0);
        hub().setSelectMode(MODE_ID::THIEF);
        hub().isCatchThief = true;
        hub().showResultPopup();
        wait(0.1f);
        EXPECT_EQ(user().ThiefScore, before + 1);
        EXPECT_EQ(user().conditionDictionary.get(CHAR_CONDITION::CONDITION_BEST), counts) << before;
        ASSERT_TRUE(restart());
    }
}
}
