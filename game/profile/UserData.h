/*
 * Gathers the whole profile in one singleton: the inherited classes hold the data as plain
 * members, and the methods here read and change it under typed identifiers. A change reaches the
 * disk in two steps. store() marks its key in SaveData, and a later flush encodes the marked
 * members with the values they have at that moment and writes the whole collection. Several
 * changes in a row can therefore share one flush. created() fills the profile, user() gives access
 * to it, and flushSave() ends a batch of changes.
 */
#pragma once
#include "game/core/singleton.h"
#include "game/profile/profile_data.h"
#include <array>
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

// The player's profile: what the player owns, has chosen and has done. Its members are read and changed
// directly; whoever changes one stores it afterwards. What is stored lasts from the next flush on, which
// comes at once where `isUpdateSaveData` is true.
class UserData : public Singleton<UserData>,
                 public ProfileScores,
                 public ProfileMoney,
                 public ProfileSelection,
                 public ProfileDates,
                 public ProfileCounters,
                 public ProfileCollections,
                 public ProfileMissions,
                 public ProfileWorld
{
public:
    // Defaulted in the source file and reading no save; the saved values arrive in created().
    UserData();
    ~UserData() override;

    // Only asks for the instance of GameData and drops the result. The load itself hangs on
    // created(), which goes through InitData_ios and, where no older save is to be taken over, on
    // to InitData_android.
    static void prepare(); // starts the hub, which has the profile loaded at the right moment
    // Loads first and adjusts afterwards. adCount begins at 0, and a best score of 49 or less
    // replaces the mode by the tutorial, while 50 keeps it. InitData_android sets the mode to
    // NORMAL during the load, so the tutorial has to be chosen after it.
    void created() override;

    // Stores the members that are saved under these keys.
    void store(SAVE_DATA key, bool isUpdateSaveData = false);
    // Marks the keys before the one optional flush, so values that belong together go out in the
    // same write, as the day, weekday and year of countDay() do. A key that is marked already may
    // be named again, because marks are bits. The form with a single key ends up here as well.
    void store(std::initializer_list<SAVE_DATA> keys, bool isUpdateSaveData = false);

    // --- profile/money.cpp
    void updateCoinCount(bool isUpdateSaveData);
    // Takes no amount: the balance is changed in its member first, and the call follows. With
    // false, several balances can be changed and then go out with one flush.
    void updateGemCount(bool isUpdateSaveData);
    void updateCrystalCount(bool isUpdateSaveData);
    void updateTotalScore();
    void updateBestScore();
    void updateCoinIncentive();
    void updateTapjoyIncentive();
    void updateValuePotionIncentive();
    bool getConversionEventData(ANALYTICS_CONVERSION_EVENT_ID conversionEventID) const;
    void setConversionEventData(ANALYTICS_CONVERSION_EVENT_ID conversionEventID, bool isUpdateSaveData);
    void updateIsShowFeatured(FEATURED_TYPE type);
    void updateInitIsShowFeatured();
    void updateFeaturedCount(FEATURED_TYPE type);

    // --- profile/counters.cpp: those without the flag are never flushed at once
    bool getOnOff(ONOFF_ID onOffID) const;
    // The one-time conversions hang on such flags: initData() does the work only while the flag is
    // off and then turns it on. It passes false as the last argument, so the result and the flag
    // wait for the same flush.
    void updateOnOff(ONOFF_ID onOffID, bool isOn, bool isUpdateSaveData);
    // Younger values without a key of their own are kept here. initData() copies some into members
    // after the load, such as TimeSecondScore, and casts others to PET_ID, so those counts hold
    // the number of an identifier.
    int getIntegerCount(INTEGER_ID integerID) const;
    bool checkIntegerContain(INTEGER_ID integerID) const;
    void setIntegerCount(INTEGER_ID integerID, int count, bool isUpdateSaveData);
    void updateInteger(INTEGER_ID integerID, int integerNum, bool isUpdateSaveData);
    void addIntegerCount(INTEGER_ID integerID, int addCount, bool isUpdateSaveData);
    // The iOS import calls this for ICON_PET_SHOP when the older save names no pet and its score
    // is too low for the dog. It passes false, because the import ends with a flush of its own.
    void updateIconNew(ICON_ID iconID, bool isUpdateSaveData);
    void updateBonusItemList();
    int getStatus(STATUS_ID statusID) const; // the result of a run stores these
    void setStatus(STATUS_ID statusID, int data);
    void addStatus(STATUS_ID statusID, int data);
    int getTicketCount(TICKET_ID ticketID) const;
    // A kill before the next flush loses the change. Where a ticket is exchanged for something,
    // both sides should be stored before one flushSave(), so that neither lasts without the other.
    void setTicketCount(TICKET_ID ticketID, int setCount);
    void addTicketCount(TICKET_ID ticketID, int addCount);
    int getEventData(EVENT_ID eventID) const;
    void setEventData(EVENT_ID eventID, int setCount);
    void addEventData(EVENT_ID eventID, int addCount);
    void subEventData(EVENT_ID eventID, int subCount);
    std::string getEventStringData(EVENT_STRING_ID eventStringID) const;
    void setEventStringData(EVENT_STRING_ID eventStringID, const std::string& setStringData);
    std::uint8_t getEventByteData(EVENT_BYTE_ID eventByteID) const;
    // The parameter is one byte, so a larger number is cut to its lowest eight bits in the call
    // itself, before the method can check it: 260 arrives as 4, and -1 as 255.
    void setEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t setCount);
    void addEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t addCount);
    void subEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t subCount);
    int getEpisodeData(EPISODE_DATA_ID episodeDataID) const;
    void setEpisodeData(EPISODE_DATA_ID episodeDataID, int setCount);
    void addEpisodeData(EPISODE_DATA_ID episodeDataID, int addCount);
    void subEpisodeData(EPISODE_DATA_ID episodeDataID, int subCount);
    std::uint8_t getEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID) const;
    // A count that may outgrow 255 belongs under an EPISODE_DATA_ID, whose methods take an int,
    // and not here.
    void setEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t setCount);
    void addEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t addCount);
    void subEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t subCount);
    int getEventIslandData(EVENT_ISLAND_ID eventIslandID) const;
    void setEventIslandData(EVENT_ISLAND_ID eventIslandID, int setCount);
    void addEventIslandData(EVENT_ISLAND_ID eventIslandID, int addCount);
    void subEventIslandData(EVENT_ISLAND_ID eventIslandID, int subCount);
    int getAdventureData(ADVENTURE_DATA_ID adventureDataID) const;
    void setAdventureData(ADVENTURE_DATA_ID adventureDataID, int setCount);
    void addAdventureData(ADVENTURE_DATA_ID adventureDataID, int addCount);
    void subAdventureData(ADVENTURE_DATA_ID adventureDataID, int subCount);
    // Two results subtracted give an int and may be negative, but the difference wraps when it is
    // put back into a byte: 3 - 5 is -2, and as a byte 254.
    std::uint8_t getAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID) const;
    void setAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t setCount);
    void addAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t addCount);
    void subAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t subCount);
    std::uint8_t getEventChildrenCellLevel(std::uint8_t cellIndex) const;
    // Index and level are both bytes, so the compiler can't tell swapped arguments apart.
    void setEventChildrenCellLevel(std::uint8_t cellIndex, std::uint8_t cellLevel);
    bool existEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID dialogID) const;
    void setEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID dialogID);
    KEY_CODE getgooglePlayKeyStringData(PC_KEY_ACTION keyStringID) const;
    void setgooglePlayKeyStringData(PC_KEY_ACTION keyStringID, KEY_CODE setKeyCodeData);
    bool getDancingkingIsBonus(DANCINGKING_BONUS_ID bonusID) const;
    // Of the two flags side by side the first is the state and the second only asks for a flush:
    // true, false sets the bonus and leaves the write for later.
    void setDancingkingIsBonus(DANCINGKING_BONUS_ID bonusID, bool isGet, bool isUpdateSaveData);

    // --- profile/characters.cpp
    void updateCharUnlock(CHAR_ID charID, bool isUpdateSaveData);
    bool existCharacter(CHAR_ID charID) const; // in the catalogue, owned or not
    void setIsNewCharacter(CHAR_ID charID, bool isNew, bool isUpdateSaveData);
    void setIsNewCharTitle(CHAR_ID charID, bool isNew, bool isUpdateSaveData);
    // There are three answers: nothing, false and true. Testing the optional itself asks only
    // whether there is a mark, so a mark that is false passes the test too. Use value_or(false)
    // where a missing mark should count as not new.
    std::optional<bool> getIsNewCharacter(CHAR_ID charID) const; // nothing for one that never had a mark
    std::optional<bool> getIsNewCharTitle(CHAR_ID charID) const;
    // This form answers for the characters together. Leaving out the identifier of the form above
    // by mistake still compiles and asks this other question.
    bool getIsNewCharacter() const; // any
    bool getIsNewCharTitle() const;
    void updateSkinUnlock(CHAR_ID charID, int skinIndex, bool isUpdateSaveData);
    // initData() uses this to give CHAR_SALESMAN skin 0, behind the flag IS_SET_SALESMAN_SKIN.
    // Without that guard each start would undo the player's later choice.
    void updateSkinSelect(CHAR_ID charID, int skinIndex, bool isUpdateSaveData);
    void updateNextRandomCharacter();
    bool existCharTitle(CHAR_ID charID, const std::string& key) const; // in the catalogue
    int getCharTitleCondition(CHAR_ID charID, const std::string& key) const;
    void setCharTitleCondition(CHAR_ID charID, const std::string& key, int value, bool isUpdateSaveData);
    void addCharTitleCondition(CHAR_ID charID, const std::string& key, int addValue, bool isUpdateSaveData);
    bool getCharTitleReward(CHAR_ID charID, const std::string& key) const;
    void setCharTitleReward(CHAR_ID charID, const std::string& key, bool isUpdateSaveData);
    // Returned by value, so the text that a caller holds stays the same when another title is
    // selected later.
    std::string getCharTitleSelect(CHAR_ID charID) const;
    void setCharTitleSelect(CHAR_ID charID, const std::string& key, bool isUpdateSaveData);
    std::string getCharTitleMission(CHAR_ID charID) const;
    void setCharTitleMission(CHAR_ID charID, const std::string& key, bool isUpdateSaveData);

    // --- profile/pets.cpp
    PetInfo getPetInfo(PET_ID petID) const;
    // getPetInfo() above hands out a copy. Changing that copy leaves the profile as it was, so a
    // change has to go through methods such as this one.
    void updatePetUnlock(PET_ID petID, bool isUpdateSaveData);
    void updatePetCount(PET_ID petID, int count, bool isUpdateSaveData); // owned, with this experience
    // This and the next method count differently. A pet whose level 3 was announced gives 2 there,
    // so a level still to be announced is found by comparing this one with getNowPetLevel() + 1.
    int getPetLevel(PET_ID petID) const;                                 // from 1, by its experience
    int getNowPetLevel(PET_ID petID) const;                              // the level last announced, less one
    void setNowPetLevel(PET_ID petID, int level, bool isUpdateSaveData);
    void updateNextRandomPet();
    bool existPetAwaken(PET_ID petID) const; // in the catalogue
    bool getIsUnlockPetAwaken(PET_ID petID, int skinIndex) const;

    // --- profile/goods.cpp
    void updateMapUnlock(MAP_ID mapID, bool isSaveUpdate); // without the flag it isn't stored either
    // For the map above, store(SAVE_DATA::USER_MAP) has to follow if the flag was false and the
    // unlock is to last.
    void updateRizudoUnlock(RIZUDO_ID rizudoID, bool isUpdateSaveData);
    bool getIsUnlockRizudo(RIZUDO_ID rizudoID) const;
    void updateButtonSkinUnlock(BUTTON_SKIN_ID buttonSkinID, bool isUpdateSaveData);
    bool getIsUnlockButtonSkin(BUTTON_SKIN_ID buttonSkinID) const;
    void updateUnlockEmoticon(EMOTICON_ID emoticonID, bool isUpdateSaveData);
    bool getIsUnlockEmoticon(EMOTICON_ID emoticonID) const;
    EMOTICON_ID getEmoticonSlot(EMOTICON_SLOT_ID slotID) const;
    void updateEmoticonSlot(EMOTICON_SLOT_ID slotID, EMOTICON_ID emoticonID, bool isUpdateSaveData);
    bool getIsUnlockFurniture(FURNITURE_ID furnitureID, const std::string& key) const;
    void setIsUnlockFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUpdateSaveData);
    std::string getSelectFurniture(FURNITURE_ID furnitureID) const;
    void setSelectFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUpdateSaveData);
    void addLimitedCoupon(const std::string& couponName);
    bool existLimitedCoupon(const std::string& couponName) const;

    // --- profile/custom_parts.cpp: a part counts as owned from its first copy on, even when none is left
    bool getIsUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue) const;
    // moveAccessories() asks this about the first accessory slot to decide what to grant in the
    // second. As a part counts from its first copy on, one with no copies left is moved as well.
    bool existCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue) const;
    int getCustomUnlockCount(CUSTOM_ID customID, std::uint8_t customValue) const;
    void addUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData);
    // The count is a byte, so 255 is the most that can be passed. moveAccessories() passes 1 for
    // each part that it moves.
    void setUnlockCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, std::uint8_t count,
                                  bool isUpdateSaveData);
    // For the accessory slot 0 means that nothing is on: moveAccessories() writes 0 to empty it
    // and skips the write when it finds 0 already.
    std::uint8_t getCustomCharacter(CUSTOM_ID customID) const;
    void setCustomCharacter(CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData);
    // Gives a copy of a saved outfit. moveAccessories() goes through the indexes 0 to 3, changes
    // its copy and hands it to setCustomFavorite(); without that last step the profile would keep
    // the old outfit. A slot may be missing from the map, so look it up with find() before
    // changing it.
    std::map<CUSTOM_ID, std::uint8_t> getCustomFavorite(std::uint8_t index) const;
    void setCustomFavorite(std::uint8_t index, const std::map<CUSTOM_ID, std::uint8_t>& customDic,
                           bool isUpdateSaveData);
    void addCustomRandom(CUSTOM_ID customID, bool isUpdateSaveData);
    void setHiddenCustomRandom(CUSTOM_ID customID, bool isUpdateSaveData);
    bool getIsUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue) const;
    bool existPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue) const;
    int getPetCustomUnlockCount(PET_CUSTOM_ID customID, std::uint8_t customValue) const;
    void addUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData);
    // Taking the last copy doesn't take the part away: it still counts as owned. Whether a copy is
    // left to use is a question for getPetCustomUnlockCount().
    void subUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData);
    void setUnlockPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, std::uint8_t count,
                            bool isUpdateSaveData);
    std::uint8_t getPetCustom(PET_CUSTOM_ID customID) const;
    void setPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue, bool isUpdateSaveData);
    // A copy as well: a changed map counts only once setPetCustomFavorite() has taken it.
    std::map<PET_CUSTOM_ID, std::uint8_t> getPetCustomFavorite(std::uint8_t index) const;
    void setPetCustomFavorite(std::uint8_t index, const std::map<PET_CUSTOM_ID, std::uint8_t>& customDic,
                              bool isUpdateSaveData);
    void setPetCustomBan(PET_CUSTOM_ID customID, bool isUpdateSaveData);

    // --- profile/ownership.cpp: how much the player owns, without placeholders and banned things
    int getHaveCharacterAmount() const;
    // A list of unlock types in braces picks this form; without an argument the one above answers,
    // and the caller has no choice of types.
    int getHaveCharacterAmount(const std::vector<UNLOCK_TYPE>& unlockTypes) const;
    int getHaveSpecialCharacter() const;
    int getHaveEventCharacter() const;
    int getHaveSpecialButtonCharacterAmount() const;
    int getHavePetAmount() const;
    int getHaveCharacterSkinAmount() const;
    int getHaveRizudoSkinAmount() const;
    int getHaveButtonSkinAmount() const;
    int getHaveEmoticonAmount() const;
    int getCharacterTitleCount() const;
    int getBuyFurnitureCount() const;
    // Test for CHAR_NON before using the result as a character. It is a placeholder, which
    // initSaveData() takes out of the dictionary of characters.
    CHAR_ID getHaveRandomCharacter() const; // CHAR_NON without any
    int getCustomBodyCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomHairCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomFaceCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomTopCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomPantsCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomShoesCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomAccessory1Count(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomAccessory2Count(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomWingCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomEffectCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomBestCount(const std::vector<CUSTOM_TYPE>& types) const;
    int getCustomNormalCount() const;
    int getCustomSpecialCount() const;
    int getCustomEventCount() const;
    int getCustomHiddenCount() const;
    // Where hidden parts should count too, getCustomHiddenCount() has to be added.
    int getCustomCount() const; // without the hidden ones

    // --- profile/missions.cpp
    MissionData getMissionData(MISSION_TYPE type) const;
    // Changes memory only. The value is gone after a restart unless its key is stored by other
    // means.
    void setMissionData(MISSION_TYPE type, int level, int count); // not stored
    void updateMissionData(MISSION_TYPE type, int level, int count);
    void initMission();
    void updateMissionCount(CHAR_ID charID, MODE_ID modeID, int score, bool isUpdateSaveData); // after a run
    bool getIsCompleteLevelMission() const;
    // condition, count and maxCount are three ints in a row, so swapped arguments still compile.
    // The setter below keeps the same order but puts the index in front.
    void addDailyMissionData(DAILY_MISSION_TYPE type, CHAR_ID charID, int condition, int count, int maxCount);
    void setDailyMissionData(int index, DAILY_MISSION_TYPE type, CHAR_ID charID, int condition, int count,
                             int maxCount, bool isUpdateSaveData);
    // The list is a copy: an edited entry goes back through setDailyMissionData() with its index.
    std::vector<DailyMissionData> getDailyMissionData() const;
    void updateDailyMissionCount(CHAR_ID charID, int score, bool isUpdateSaveData); // after a run
    // Not interchangeable with the next method, which is false again once the reward has been
    // taken.
    bool isCompleteDailyMission() const;
    bool getIsCompleteDailyMission() const; // and the reward still waits
    void addWeeklyMissionData(WEEKLY_REWARD_TYPE type, WEEKLY_REWARD_CHARACTER_TYPE characterType,
                              int condition, int rewardCount);
    // Several calls in a row mean several flushes, whereas setDailyMissionData() can leave the
    // write to the last call.
    void setWeeklyMissionData(int index, WEEKLY_REWARD_TYPE type, WEEKLY_REWARD_CHARACTER_TYPE characterType,
                              int condition, int rewardCount, bool isGet); // flushed
    std::vector<WeeklyMissionData> getWeeklyMissionData() const;
    bool getIsClearWeeklyMission() const;
    bool getIsAllClearWeeklyMission() const;
    bool getIsCompleteWeeklyMission() const;
    // Unlike the lists above, this is the profile's own dictionary and not a copy. A change made
    // through the reference counts at once but isn't marked for storing, so
    // updateCharacterMissionDataList() has to follow if it is to last.
    std::map<CHAR_ID, CharacterMissionData>& getCharacterMissionData() { return characterMissionDictionary; }
    void addCharcterMissionData(CHAR_ID charID);
    void setCharacterMissionDataNowCount(CHAR_ID charID, int nowCount);
    void setCharacterMissionDataIsComplete(CHAR_ID charID, bool isComplete);
    void updateCharacterMissionDataList(); // stores and flushes
    void loadCharacterMissionDataList(const std::map<CHAR_ID, std::string>& dataList);
    bool getMissionSetData(MISSION_SET_ID missionSetID, int index) const;
    void setMissionSetData(MISSION_SET_ID missionSetID, int index, bool isOn, bool isUpdateSaveData);
    bool getMissionSetRewardData(MISSION_SET_ID missionSetID) const;
    void setMissionSetRewardData(MISSION_SET_ID missionSetID, bool isUpdateSaveData);
    bool getIsCompleteCustomMission() const;
    std::vector<CHAR_ID> getDashCharacterListSet1() const;
    std::vector<CHAR_ID> getDashCharacterListSet2() const;
    std::vector<CHAR_ID> getDashCharacterListSet3() const;
    std::vector<CHAR_ID> getDashCharacterListSet4() const;
    std::vector<CHAR_ID> getDragonCharacterList() const;
    bool getIsDashCharacterAllClear() const;
    bool getIsAllClearDragonMode() const;
    bool hasCompleteMission() const; // a reward waits: the badge shows

    // --- profile/world.cpp
    int getWorldStage(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const;
    void setWorldStage(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, int stageIndex);
    bool getWorldStageCloud(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                            WORLD_STAGE_AREA_ID areaID) const;
    void setWorldStageCloud(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, WORLD_STAGE_AREA_ID areaID,
                            bool isOpen);
    bool getWorldStageReward(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                             WORLD_STAGE_AREA_ID areaID) const;
    void setWorldStageReward(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, WORLD_STAGE_AREA_ID areaID,
                             bool isGet);
    // Trophy and new mark hang on the country and level alone, while clouds and rewards above need
    // the area as well.
    bool getWorldStageTrophy(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const;
    void setWorldStageTrophy(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, bool isShow);
    bool getWorldStageNew(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const;
    void setWorldStageNew(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, bool isShow);
    int getDungeonCompletion(DUNGEON_ID dungeonID) const;
    void setDungeonCompletion(DUNGEON_ID dungeonID, int count, bool isUpdateSaveData);
    void addDungeonCompletion(DUNGEON_ID dungeonID, bool isUpdateSaveData);
    int getTeamLevel(CHAR_ID charID) const; // from 1
    void updateTeamLevel(CHAR_ID charID, int level, bool isUpdateSaveData);
    int getTeamExp(CHAR_ID charID) const;
    void addTeamExp(CHAR_ID charID, int exp, bool isUpdateSaveData);
    void updateTeamExp(CHAR_ID charID, int exp, bool isUpdateSaveData);
    // Test for CHAR_NON before asking for the level or experience of whoever stands in the slot.
    CHAR_ID getTeamSlot(TEAM_SLOT_ID slotID) const; // CHAR_NON when empty
    void updateTeamSlot(TEAM_SLOT_ID slotID, CHAR_ID charID, bool isUpdateSaveData);
    CHAR_ID getTeamBest(TEAM_SLOT_ID slotID) const;
    void updateTeamBest(TEAM_SLOT_ID slotID, CHAR_ID charID, bool isUpdateSaveData);

    // --- profile/stage_tables.cpp: the authored stages
    std::array<float, 3> getStageSpeed(STAGE_MODE_ID stageID) const;  // seconds of the gauge's phases
    // Returned by value, so keep the result in a variable for a loop with iterators: begin() and
    // end() taken from two separate calls belong to different vectors.
    std::vector<int> getStageRizudoList(STAGE_MODE_ID stageID) const; // stairs of each straight run

    // --- profile/restore.cpp
    // Possessions that the game server gives back. False, and nothing changes, when any of it is wrong.
    bool updateItemData(const std::string& itemData);

    // --- on higher floors, in the folders that do the work
    void showUnityAds();
    void completeVideoAds(bool isComplete);
    // Fixed at false, so code that asks this goes the way without these ads.
    bool getIsReadyUnityAds() const { return false; }
    // Fixed as well: no state of the profile turns it on.
    bool isActiveStarButton() const { return false; }
    bool getIsCompleteSetMission() const; // the sets of characters and their posters
    void checkIsCompleteMission();        // shows or hides the mission badge in the lobby and on the result
    void _hideVideoAds();
    bool closeRevivePopup(); // false when there is none
};

// The loading code calls this while created() is still running, so Instance() has to hand out the
// object by then. What is read at that stage has the values filled in so far, which is why the
// order of steps in the loaders matters.
inline UserData& user() { return *UserData::Instance(); }

// Writes everything that was stored since the last flush, all or nothing.
void flushSave();
