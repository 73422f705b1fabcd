#include "tests/support/hub_fixture.h"

using enum CHAR_ID;

class MissionRules : public HubTest
{
protected:
    std::vector<DailyMissionData> today() { return user().getDailyMissionData(); }

    int progress(INTEGER_ID counter) { return user().getIntegerCount(counter); }

    // A finished run of the mode, map and score given.
    void finish(MODE_ID mode, int score, MAP_ID map = MAP_ID::MAP_CITY, bool isWin = false)
    {
        hub().SelectMode = mode;
        hub().SelectMap = map;
        hub().Score = score;
        hub().checkMissionCustom(isWin);
    }
};

TEST_F(MissionRules, TheDailyMissionsAskForTwoDifferentOwnedCharacters)
{
    user().charDictionary[CHAR_BOXER] = user().charDictionary[CHAR_TENNIS] = true;
    for (int day = 3000; day < 3030; ++day) {
        hub().initDailyMission(day);
        const auto missions = today();
        ASSERT_EQ(missions.size(), 2u);
        EXPECT_NE(missions[0].charID, missions[1].charID);
        for (const DailyMissionData& mission : missions) {
            EXPECT_TRUE(user().charDictionary[mission.charID]) << enumName(mission.charID);
            EXPECT_NE(mission.charID, CHAR_RANDOM);
            EXPECT_EQ(mission.maxCount, 1500);
        }
        EXPECT_EQ(user().missionDailyCompleteDate, day);
    }
}

TEST_F(MissionRules, APlayerWithOneCharacterGetsOneMissionADay)
{
    for (int day = 3000; day < 3003; ++day) {
        hub().initDailyMission(day);
        ASSERT_EQ(today().size(), 1u);
        EXPECT_EQ(today()[0].charID, CHAR_SALESMAN);
        EXPECT_EQ(today()[0].maxCount, 1000);
        EXPECT_EQ(user().missionDailyCompleteDate, day);
    }
}

TEST_F(MissionRules, CustomMissionsHaveFortyLevels)
{
    EXPECT_FALSE(hub().getMissionCustom(0));
    EXPECT_FALSE(hub().getMissionCustom(41));
    const auto fourth = hub().getMissionCustom(4);
    ASSERT_TRUE(fourth);
    EXPECT_EQ(fourth->rewardCount, number(CUSTOM_TOP_ID::layeredshirt));
    EXPECT_EQ(fourth->missionConditionList, (std::vector<std::pair<MISSION_CUSTOM_ID, int>>{
                                                {MISSION_CUSTOM_ID::best, 2}, {MISSION_CUSTOM_ID::pvp, 1}}));
    EXPECT_EQ(hub().getMissionCustom(40)->missionConditionList.size(), 1u);
}

TEST_F(MissionRules, CustomConditionsGrowWithTheirRow)
{
    const struct
    {
        int row, score, runs;
    } rows[] = {{0, 100, 5},  {1, 100, 3},  {3, 100, 5},  {4, 150, 3},  {9, 200, 5},
                {10, 250, 3}, {13, 250, 6}, {14, 300, 3}, {33, 500, 6}, {34, 100, 5}};
    for (const auto& row : rows) {
        EXPECT_EQ(hub().getBestConditionInfo(row.row).condition, row.score) << row.row;
        EXPECT_EQ(hub().getBestConditionInfo(row.row).conditionCount, row.runs) << row.row;
    }
    EXPECT_EQ(hub().getTotalConditionInfo(7).condition, 20000);
    EXPECT_EQ(hub().getTotalConditionInfo(99).condition, 1000);
    EXPECT_EQ(hub().getPvpConditionInfo(4).condition, 15);
}

TEST_F(MissionRules, ARunCountsForTheConditionsItMeets)
{
    using enum INTEGER_ID;
    user().setIntegerCount(MISSION_CUSTOM_LEVEL, 4, false); // next: three runs of 100, 2000 stairs
    finish(MODE_ID::NORMAL, 99);
    EXPECT_EQ(progress(MISSION_CUSTOM_COUNT1), 0);
    finish(MODE_ID::NORMAL, 100);
    finish(MODE_ID::WAVE, 100);
    finish(MODE_ID::NORMAL, 250, MAP_ID::MAP_BONUS);
    EXPECT_EQ(progress(MISSION_CUSTOM_COUNT1), 1);
    EXPECT_EQ(progress(MISSION_CUSTOM_COUNT2), 549);

    user().setIntegerCount(MISSION_CUSTOM_LEVEL, 40, false);
    finish(MODE_ID::NORMAL, 1000);
    EXPECT_EQ(progress(MISSION_CUSTOM_COUNT2), 549);
}

TEST_F(MissionRules, OnlyOnlineRacesWonCountAsWins)
{
    user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL, 1, false);
    finish(MODE_ID::NORMAL, 10, MAP_ID::MAP_CITY, true);
    finish(MODE_ID::REALTIME, 10, MAP_ID::MAP_CITY, false);
    EXPECT_EQ(progress(INTEGER_ID::MISSION_CUSTOM_COUNT1), 0);
    finish(MODE_ID::REALTIME, 10, MAP_ID::MAP_CITY, true);
    EXPECT_EQ(progress(INTEGER_ID::MISSION_CUSTOM_COUNT1), 1);
}

TEST_F(MissionRules, CharactersHaveMissionsOfTheirOwn)
{
    EXPECT_EQ(hub().getCharacterMissionInfo(CHAR_DEVIL)->condition, 700);
    EXPECT_EQ(hub().getCharacterMissionInfo(CHAR_VIKING)->characterMissionType,
              CHARACTER_MISSION_TYPE::PVP_WIN);
    EXPECT_EQ(hub().getCharacterMissionInfo(CHAR_BOXER)->characterMissionType, CHARACTER_MISSION_TYPE::TOTAL);
    for (CHAR_ID none :
         {CHAR_RANDOM, CHAR_DRAGONRIDER, CHAR_RANDOMCHARACTER, CHAR_NON, static_cast<CHAR_ID>(-1)})
        EXPECT_FALSE(hub().getCharacterMissionInfo(none)) << number(none);
}

TEST_F(MissionRules, WeeklySetsGiveTheCharactersOfTheirNames)
{
    using enum WEEKLY_REWARD_CHARACTER_TYPE;
    EXPECT_EQ(hub().getWeeklyCharacterID(CHAR_GWANU), CHAR_GUANYU);
    EXPECT_EQ(hub().getWeeklyCharacterID(CHAR_JANGBI), CHAR_ZHANGFEI);
    EXPECT_EQ(hub().getWeeklyCharacterID(WEEKLY_REWARD_CHARACTER_TYPE::CHAR_CARDSOLDIER),
              CHAR_ID::CHAR_CARDSOLDIER);
    EXPECT_EQ(hub().getWeeklyItemName(CHAR_JANGBI), "zhangfei");
    EXPECT_EQ(hub().getWeeklyItemName(static_cast<WEEKLY_REWARD_CHARACTER_TYPE>(42)), "");
}

TEST_F(MissionRules, AWeeklySetFollowsOnceTheLastCharacterIsOwnedOnFridayOrAfterAWeek)
{
    const auto isDue = [&](unsigned day) {
        setDate(2023, 11, day);
        return hub().isActiveWeeklyMission();
    };
    EXPECT_TRUE(isDue(15)) << "none was chosen yet";

    user().addWeeklyMissionData(WEEKLY_REWARD_TYPE::CHARACTER, WEEKLY_REWARD_CHARACTER_TYPE::CHAR_HERMES, 140,
                                1);
    setDate(2023, 11, 10); // a Friday
    user().weeklyMissionUpdateDate = hub().getNowDay();
    EXPECT_FALSE(isDue(24)) << "the character is still to be won";
    user().charDictionary[CHAR_ID::CHAR_HERMES] = true;
    EXPECT_FALSE(isDue(10));
    EXPECT_FALSE(isDue(16));
    EXPECT_TRUE(isDue(17)) << "the next Friday";
    EXPECT_TRUE(isDue(18)) << "eight days later";
}
