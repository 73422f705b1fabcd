#include "game/core/first_maps.h"
#include "tests/support/hub_fixture.h"

using enum CHAR_ID;
using enum PET_ID;

class Unlocks : public HubTest
{};

TEST_F(Unlocks, ScoresUnlockCharactersAtTheirThreshold)
{
    using enum UNLOCK_TYPE;
    const std::pair<UNLOCK_TYPE, int UserData::*> scores[] = {{BEST, &UserData::BestScore},
                                                              {TOTAL, &UserData::TotalScore},
                                                              {WAVE, &UserData::WaveScore},
                                                              {THIEF, &UserData::ThiefScore},
                                                              {MEGAVOLT, &UserData::VoltScore},
                                                              {HARD, &UserData::HardScore},
                                                              {RELAY, &UserData::relayBest},
                                                              {BATTLE, &UserData::BattleScore},
                                                              {TORCH, &UserData::TorchScore},
                                                              {TEAM, &UserData::TeamScore},
                                                              {GLASS, &UserData::GlassScore},
                                                              {SPURT, &UserData::SpurtScore},
                                                              {TIME_SECOND, &UserData::TimeSecondScore},
                                                              {DRIBBLE, &UserData::DribbleScore}};
    for (const auto& [type, score] : scores) {
        const CHAR_ID id = characterWith(type, 100);
        user().*score = 99;
        EXPECT_FALSE(hub().getIsUnlockCharacter(id)) << enumName(type);
        user().*score = 100;
        EXPECT_TRUE(hub().getIsUnlockCharacter(id)) << enumName(type);
    }
}

TEST_F(Unlocks, ATimeCountsOnlyOnceOneIsRecordedAndTheFasterTheBetter)
{
    const CHAR_ID id = characterWith(UNLOCK_TYPE::TIME, 3000);
    for (const auto& [time, isUnlocked] : {std::pair(0, false), {3001, false}, {3000, true}, {1500, true}}) {
        user().TimeScore = time;
        EXPECT_EQ(hub().getIsUnlockCharacter(id), isUnlocked) << time;
    }
}

TEST_F(Unlocks, WhatIsGivenAwayIsOwnedOnlyByItsFlag)
{
    for (UNLOCK_TYPE type :
         {UNLOCK_TYPE::GOLD, UNLOCK_TYPE::EVENT, UNLOCK_TYPE::CHAR_PET, UNLOCK_TYPE::SPECIAL}) {
        const CHAR_ID id = characterWith(type, 0);
        EXPECT_FALSE(hub().getIsUnlockCharacter(id)) << enumName(type);
        user().charDictionary[id] = true;
        EXPECT_TRUE(hub().getIsUnlockCharacter(id)) << enumName(type);
    }
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_CUSTOM));
    EXPECT_FALSE(hub().getIsUnlockCharacter(static_cast<CHAR_ID>(9999)));
}

TEST_F(Unlocks, MapCharactersCountTheStairsOfTheirMap)
{
    for (const FirstMap& map : firstMaps())
        for (CHAR_ID id : map.characters) {
            characterWith(UNLOCK_TYPE::MAP, 1000, id);
            user().conditionDictionary[map.counter] = 999;
            EXPECT_FALSE(hub().getIsUnlockCharacter(id)) << enumName(id);
            user().conditionDictionary[map.counter] = 1000;
            EXPECT_TRUE(hub().getIsUnlockCharacter(id)) << enumName(id);
        }
    EXPECT_FALSE(hub().getIsUnlockCharacter(characterWith(UNLOCK_TYPE::MAP, 0, CHAR_BOXER)));
}

TEST_F(Unlocks, KungfuComesWithAWeekOfAttendance)
{
    characterWith(UNLOCK_TYPE::DAY, 100, CHAR_KUNGFU);
    user().attendCount = 6;
    EXPECT_FALSE(hub().getIsUnlockCharacter(CHAR_KUNGFU));
    user().attendCount = 7;
    EXPECT_TRUE(hub().getIsUnlockCharacter(CHAR_KUNGFU));
}

TEST_F(Unlocks, MedalsCountCharactersThatHoldThemOrBetterOnes)
{
    user().charBestDictionary.clear();
    user().charBestDictionary.insert({{CHAR_SALESMAN, 99},
                                      {CHAR_BOXER, 300},
                                      {CHAR_TENNIS, 2000},
                                      {CHAR_RANDOM, 5000},
                                      {CHAR_BUNNY, 299}});
    EXPECT_EQ(hub().getCharacterBestMedalCount(MEDAL_TYPE::GOLD), 2);
    EXPECT_EQ(hub().getCharacterBestMedalCount(MEDAL_TYPE::BRONZE), 4);
    EXPECT_TRUE(hub().getIsUnlockCharacter(characterWith(UNLOCK_TYPE::MEDAL_GOLD, 2)));
    EXPECT_FALSE(hub().getIsUnlockCharacter(characterWith(UNLOCK_TYPE::MEDAL_DUZAZIDE, 2)));
}

TEST_F(Unlocks, ASkinNeedsItsCharacter)
{
    const CHAR_ID id = characterWith(UNLOCK_TYPE::GOLD, 0);
    user().charSkinIsUnlockDictionary[id] = {2};
    EXPECT_FALSE(hub().getIsUnlockSkin(id, 2));
    user().charDictionary[id] = true;
    EXPECT_TRUE(hub().getIsUnlockSkin(id, 2));
    EXPECT_FALSE(hub().getIsUnlockSkin(id, 1));
    EXPECT_TRUE(hub().existSkin(id, 2));
    EXPECT_FALSE(hub().existSkin(id, 3));
    EXPECT_FALSE(hub().existSkin(id, -1));
}

TEST_F(Unlocks, DungeonPetsComeWithAHardVictoryOfTheRightCharacter)
{
    hub().SelectCharacter = CHAR_ZOMBIE;
    hub().dungeonInfo = {.dungeonID = DUNGEON_ID::SOILEDCITY,
                         .dungeonLevel = DUNGEON_LEVEL::NORMAL,
                         .rewardList = {},
                         .isSuccess = true};
    EXPECT_FALSE(hub().getIsUnlockPetCondition(PET_FLY));
    hub().dungeonInfo.dungeonLevel = DUNGEON_LEVEL::HARD;
    EXPECT_TRUE(hub().getIsUnlockPetCondition(PET_FLY));
    EXPECT_FALSE(hub().getIsUnlockPetCondition(PET_UFO));
    hub().SelectCharacter = CHAR_ALIEN;
    EXPECT_FALSE(hub().getIsUnlockPetCondition(PET_FLY));
}

TEST_F(Unlocks, APetIsFullyGrownOnceItsExperiencePaysForEveryStep)
{
    hub().PetPath.clear();
    const auto count = [&](std::vector<int> steps, std::string text, bool isActive = true) {
        PetAniInfo pet;
        pet.evolutionList = std::move(steps);
        pet.isActive = isActive;
        hub().PetPath.set(PET_DOG, pet);
        user().petDictionary[PET_DOG] = text;
        return hub().getPetMaxMedal();
    };
    EXPECT_EQ(count({100, 200}, "1/299"), 0);
    EXPECT_EQ(count({100, 200}, "1/300"), 1);
    EXPECT_EQ(count({100, 200}, "0/300"), 0);
    EXPECT_EQ(count({100, 200}, "1/300", false), 0);
    EXPECT_EQ(count({}, "1/0"), 1);
}

TEST_F(Unlocks, BoxesGiveOnlyCharactersWithSpecialButtonsThatAreNotEarnedOtherwise)
{
    using enum CHAR_SPECIAL_TYPE;
    EXPECT_TRUE(hub().getIsMysteryBoxCharacter(CHAR_RAPPER, BUTTON, UNLOCK_TYPE::GOLD));
    EXPECT_FALSE(hub().getIsMysteryBoxCharacter(CHAR_RAPPER, TRANSFORM, UNLOCK_TYPE::GOLD));
    EXPECT_FALSE(hub().getIsMysteryBoxCharacter(CHAR_RAPPER, BUTTON, UNLOCK_TYPE::LIMITED));
    EXPECT_FALSE(hub().getIsMysteryBoxCharacter(CHAR_PROGAMER, BUTTON, UNLOCK_TYPE::GOLD));
}

TEST_F(Unlocks, AHiddenItemShowsItselfOnceItsRewardIsOwned)
{
    hub().ItemPath.set(ITEM_ID::JOYSTICK,
                       {.itemID = ITEM_ID::JOYSTICK, .name = "joystick", .isHidden = true});
    hub().updateHiddenItem();
    EXPECT_TRUE(hub().ItemPath.at(ITEM_ID::JOYSTICK).isHidden);
    user().mapDictionary[MAP_ID::MAP_ARCADE] = true;
    hub().updateHiddenItem();
    EXPECT_FALSE(hub().ItemPath.at(ITEM_ID::JOYSTICK).isHidden);
}

TEST_F(Unlocks, EvolutionStepsOfPetsHavePictures)
{
    EXPECT_EQ(hub().getPetEvolutionIconName(PET_DOG, 2, true), "ui_evo_dog2_on");
    EXPECT_EQ(hub().getPetEvolutionIconName(PET_WHITETIGER, 3, false), "ui_evo_tiger3_off");
    EXPECT_EQ(hub().getPetEvolutionIconName(PET_UNICORN, 1, true), "1_on");
}
