#include "game/meta/slots/prizes.h"
#include "game/profile/profile_number.h"
#include "game/screens/adverts.h"
#include "tests/support/game_test.h"

namespace {
class NewDay : public GameTest
{
protected:
    NewDay() : GameTest({.time = noonOf(2023, 11, 17)}) {} // a Friday
};

TEST_F(NewDay, BeginsWhileTheGameStaysOpen)
{
    constexpr ProfileNumber lives = INTEGER_ID::DUNGEON_LIFE, spins = INTEGER_ID::SLOT_REWARD_COUNT,
                            chases = EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CHALLENGE_COUNT;
    const auto saturdays = [] { return user().conditionDictionary.get(CHAR_CONDITION::CONDITION_MAGICAN); };
    const int days = user().accessDate, magic = saturdays();
    lives.set(0);
    spins.set(20);
    chases.set(2);
    user().setDungeonCompletion(DUNGEON_ID::HELLCITY, 2, false);
    user().isDailyComplete = true;
    user().dailyCount = 5;
    user().dailyCompleteDate = hub().getNowDay();
    hub().nowServerDay = 7;
    user().isGetDailyMissionReward = true;

    clock->advanceDays(1);
    wait(2);
    EXPECT_EQ(lives.get(), GameData::DUNGEON_MAX_LIFE);
    EXPECT_EQ(std::pair(spins.get(), chases.get()), std::pair(0, 0));
    EXPECT_EQ(user().getDungeonCompletion(DUNGEON_ID::HELLCITY), 0);
    EXPECT_EQ(std::pair(user().isDailyComplete, user().dailyCount), std::pair(false, 0));
    EXPECT_EQ(std::pair(user().accessDate, saturdays()), std::pair(days + 1, magic + 1));
    EXPECT_FALSE(user().isGetDailyMissionReward) << "there are new missions";
    EXPECT_TRUE(hub().isNewDungeon) << "all of them are open on a Saturday";
    EXPECT_EQ(hub().nowServerDay, 0) << "the server is asked anew";
}

TEST_F(NewDay, AClockThatWasOnceAheadLocksNothing)
{
    const std::int64_t nextYear = hub().getCurrentTime() + 365LL * 86'400'000;
    user().startTimeSlot = user().gemShopVideoStartTime = nextYear;
    user().setIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT, 3, false);
    flushSave();
    ASSERT_TRUE(restart());
    EXPECT_EQ(slots::secondsToNextSpin(), 0);
    EXPECT_TRUE(getIsActiveGemShopVideo());
}
}
