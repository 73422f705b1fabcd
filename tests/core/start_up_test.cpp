#include "tests/support/hub_fixture.h"

using enum CHAR_ID;

class StartUp : public HubTest
{
protected:
    void nextStart(int days)
    {
        SaveData::Instance()->updateSaveData();
        clock->advanceDays(days);
        start();
    }

    // Ends the game without storing anything that it hasn't stored itself.
    void restart() { start(); }
};

TEST_F(StartUp, ANewPlayerFindsEverythingReady)
{
    EXPECT_EQ(hub().SelectCharacter, CHAR_SALESMAN);
    EXPECT_EQ(hub().SelectMode, MODE_ID::TUTORIAL);
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
    EXPECT_TRUE(hub().ChangeUI);
    EXPECT_TRUE(hub().isActiveMission);
    EXPECT_TRUE(hub().isFirstGame);
    EXPECT_EQ(hub().gameItemInfoDic.at(GAME_ITEM::ELEVATOR_HIGH).price, 600);
    EXPECT_EQ(hub().MissionPath.at(MISSION_TYPE::CHAR_TOTAL).size(), 1u);
    EXPECT_EQ(user().accessDate, 1);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::DUNGEON_LIFE), 10);
    EXPECT_EQ(user().dailyMissionDataList.size(), 1u);
    EXPECT_EQ(user().version, GameData::VERSION);
}

// The two make each other; whoever is asked for first finds the other one complete.
TEST_F(StartUp, TheProfileMayBeAskedForBeforeTheHub)
{
    UserData* profile = UserData::Instance();
    EXPECT_EQ(hub().SelectMode, MODE_ID::TUTORIAL);
    EXPECT_TRUE(hub().isFirstGame);
    EXPECT_EQ(profile->accessDate, 1);
    EXPECT_EQ(profile->dailyMissionDataList.size(), 1u);
}

TEST_F(StartUp, WhatTheFirstStartSetsIsStoredAtOnce)
{
    hub();
    restart();
    hub();
    EXPECT_FALSE(hub().isFirstGame);
    EXPECT_EQ(user().accessDate, 1);
    EXPECT_EQ(user().version, GameData::VERSION);
    EXPECT_EQ(user().dailyMissionDataList.size(), 1u);
}

TEST_F(StartUp, TheSelectionComesFromTheProfile)
{
    user().selectedCharID = CHAR_BOXER;
    user().selectedMapID = MAP_ID::MAP_JUNGLE;
    user().bSound = false;
    user().BestScore = 50;
    user().store({SAVE_DATA::SELECTED_CHARACTER, SAVE_DATA::SELECTED_MAP, SAVE_DATA::IS_ON_EFFECT,
                  SAVE_DATA::BEST_SCORE});
    nextStart(0);
    EXPECT_EQ(hub().SelectCharacter, CHAR_BOXER);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_JUNGLE);
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
    EXPECT_FALSE(hub().Sound);
    EXPECT_TRUE(hub().Music);
}

TEST_F(StartUp, EachDayWithAStartCountsOnceAndTheSecondBringsTheExitPromotion)
{
    const auto hasPromotion = [&] { return user().iconDictionary.get(ICON_ID::IS_SHOW_EXIT_PROMOTION); };
    EXPECT_FALSE(hasPromotion());
    nextStart(0);
    EXPECT_EQ(user().accessDate, 1);
    EXPECT_FALSE(hasPromotion());
    nextStart(1);
    EXPECT_EQ(user().accessDate, 2);
    EXPECT_TRUE(hasPromotion());
    nextStart(30);
    EXPECT_EQ(user().accessDate, 3);
}

TEST_F(StartUp, DungeonsAndTheSlotStartAfreshOnANewDayOnly)
{
    const auto play = [&] {
        user().setDungeonCompletion(DUNGEON_ID::HELLCITY, 2, false);
        user().setIntegerCount(INTEGER_ID::DUNGEON_LIFE, 3, false);
        user().setIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT, 4, false);
    };
    play();
    nextStart(0);
    EXPECT_EQ(user().getDungeonCompletion(DUNGEON_ID::HELLCITY), 2);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::DUNGEON_LIFE), 3);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT), 4);
    nextStart(1);
    EXPECT_EQ(user().getDungeonCompletion(DUNGEON_ID::HELLCITY), 0);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::DUNGEON_LIFE), 10);
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT), 0);
}

// The last day of a leap year shares its number with New Year's Day.
TEST_F(StartUp, NewYearAfterALeapYearBringsNoNewDay)
{
    setDate(2024, 12, 31);
    nextStart(0);
    const int days = user().accessDate;
    nextStart(1);
    EXPECT_EQ(user().accessDate, days);
    nextStart(1);
    EXPECT_EQ(user().accessDate, days + 1);
}

TEST_F(StartUp, DailyMissionsStayUntilTheirRewardIsTakenAndTheDayIsOver)
{
    user().charDictionary[CHAR_BOXER] = true;
    user().store(SAVE_DATA::USER_CHARACTER);
    const auto hasNewMissions = [&](int days) {
        user().dailyMissionDataList.assign(3,
                                           R"({"type":1,"charid":0,"condition":0,"count":5,"maxcount":9})");
        user().store(SAVE_DATA::MISSION_DAILY_COUNT);
        nextStart(days);
        return user().dailyMissionDataList.size() == 2;
    };
    const auto takeReward = [&] {
        user().isGetDailyMissionReward = true;
        user().missionDailyCompleteDate = hub().getNowDay();
        user().store({SAVE_DATA::MISSION_DAILY_IS_GET_REWARD, SAVE_DATA::MISSION_DAILY_COMPLETE_DATE});
    };
    clock->advanceDays(1);
    hub().startDay(); // the phone names each day while the game is open
    takeReward();
    EXPECT_TRUE(hasNewMissions(0)) << "the first restart renews them on any day";
    EXPECT_FALSE(hasNewMissions(1)) << "the reward still waits";
    takeReward();
    EXPECT_FALSE(hasNewMissions(0)) << "the day isn't over";
    EXPECT_TRUE(hasNewMissions(1));
    EXPECT_FALSE(user().isGetDailyMissionReward);
}

TEST_F(StartUp, OnlineWinsOfTheDayAreForgottenOnTheNext)
{
    user().isDailyComplete = true;
    user().dailyCount = 5;
    user().dailyCompleteDate = user().dailyMissionDate = hub().getNowDay();
    user().store({SAVE_DATA::IS_DAILY_COMPLETE, SAVE_DATA::DAILY_COUNT, SAVE_DATA::DAILY_COMPLETE_DATE,
                  SAVE_DATA::DAILY_MISSION_DATE});
    nextStart(0);
    EXPECT_EQ(user().dailyCount, 5);
    nextStart(1);
    EXPECT_EQ(user().dailyCount, 0);
    EXPECT_FALSE(user().isDailyComplete);
    EXPECT_TRUE(user().iconDictionary.get(ICON_ID::PVP_NEW));
}

// The notice compares the level kept with the one reached; a level too high would swallow the next notice.
TEST_F(StartUp, ANewVersionCountsTheLevelsOfPetsAsAnnounced)
{
    const int step = hub().PetPath.at(PET_ID::PET_DOG).evolutionList.at(0);
    user().updatePetCount(PET_ID::PET_DOG, step, false);
    user().version = "v1.2.44";
    user().store(SAVE_DATA::VERSION);
    nextStart(0);
    ASSERT_EQ(user().getPetLevel(PET_ID::PET_DOG), 2);
    EXPECT_EQ(user().getNowPetLevel(PET_ID::PET_DOG), 1);
    EXPECT_EQ(user().version, GameData::VERSION);
}

TEST_F(StartUp, ShopsLeaveOutWhatThePlayerCannotGetYet)
{
    const auto isOnOffer = [&](CHAR_ID id) { return hub().CharacterPath.at(id).isActive; };
    EXPECT_TRUE(isOnOffer(CHAR_BOXER));
    EXPECT_FALSE(isOnOffer(CHAR_TAVRIK)) << "came with an event";
    EXPECT_FALSE(isOnOffer(CHAR_WIZARD)) << "comes with the tower";
    EXPECT_FALSE(isOnOffer(CHAR_SURFER)) << "comes with the modes";
    EXPECT_FALSE(hub().MapPath.at(MAP_ID::MAP_KOREA).isActive);
    EXPECT_TRUE(hub().MapPath.at(MAP_ID::MAP_JUNGLE).isActive);
    EXPECT_FALSE(hub().CharacterPath.at(CHAR_BOXER).skinList.at(3).isActive);
    EXPECT_TRUE(hub().CharacterPath.at(CHAR_BOXER).skinList.at(1).isActive);

    user().charDictionary[CHAR_TAVRIK] = true;
    user().updateMapUnlock(MAP_ID::MAP_TOWER, true);
    user().updateMapUnlock(MAP_ID::MAP_KOREA, true);
    user().updateSkinUnlock(CHAR_SALESMAN, 4, false);
    user().iconDictionary[ICON_ID::UNLOCK_MODE] = true;
    user().store({SAVE_DATA::USER_CHARACTER, SAVE_DATA::ICON_NEW});
    nextStart(0);
    EXPECT_TRUE(isOnOffer(CHAR_TAVRIK));
    EXPECT_TRUE(isOnOffer(CHAR_WIZARD));
    EXPECT_TRUE(isOnOffer(CHAR_SURFER));
    EXPECT_TRUE(hub().MapPath.at(MAP_ID::MAP_KOREA).isActive);
    EXPECT_TRUE(hub().CharacterPath.at(CHAR_SALESMAN).skinList.at(4).isActive);
    EXPECT_FALSE(hub().CharacterPath.at(CHAR_SALESMAN).skinList.at(5).isActive);
}

TEST_F(StartUp, AGoodRunnerFindsTheHardModeMarked)
{
    for (const auto& [best, isMarked] : {std::pair(399, false), {400, true}}) {
        user().BestScore = best;
        user().store(SAVE_DATA::BEST_SCORE);
        nextStart(0);
        hub();
        EXPECT_EQ(user().iconDictionary.get(ICON_ID::UNLOCK_MODE_HARD), isMarked) << best;
    }
}
