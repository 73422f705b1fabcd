#pragma once
#include "game/core/ids/analytics.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/events.h"
#include "game/core/ids/languages.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/ids/rewards.h"
#include "game/core/ids/world.h"
#include "game/core/records/profile.h"
#include "game/profile/profile_store.h"
#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <vector>

// The blocks of data that the player's profile is made of; the rules are operations of UserData. What is
// saved, and under which key, stands in save_table.cpp. Values marked as of this start live until the game
// ends.

// A key of the keyboard as the save keeps it; letters have the codes of their small letters.
enum class KEY_CODE : std::int32_t { A = 97, H = 104, J = 106, K = 107, L = 108, S = 115 };
constexpr EnumText enumText(KEY_CODE) { return {"KEY_CODE", {}}; }

struct ProfileScores
{
    int BestScore = 0; // of the infinite mode
    int TotalScore = 0;
    int HardScore = 0, TimeScore = 0, WaveScore = 0, ThiefScore = 0, VoltScore = 0, BattleScore = 0;
    int StageScore = 0; // the highest stage, as STAGE_MODE_ID
    int TorchScore = 0, TeamScore = 0, GlassScore = 0, SpurtScore = 0, relayBest = 0;
    int TimeSecondScore = 0, DribbleScore = 0; // kept as integer counters
    int ZombieScore = 0, planetBest = 0;       // of modes that are gone
    int PlayCount = 0;

    // Waiting to be reported to the leaderboards.
    int uploadBestScore = 0, uploadHardScore = 0, uploadTimeScore = 0, uploadWaveScore = 0,
        uploadThiefScore = 0, uploadVoltScore = 0, uploadRelayScore = 0, uploadBattleScore = 0,
        uploadStageScore = 0, uploadTorchScore = 0, uploadTeamScore = 0, uploadGlassScore = 0,
        uploadSpurtScore = 0;
    int uploadTimeSecondScore = 0, uploadDribbleScore = 0; // of this start

    ProfileStore<SAVE_DATA::CHARACTER_BEST_SCORE, CHAR_ID, int> charBestDictionary;
    ProfileStore<SAVE_DATA::CHARACTER_TOTAL_SCORE, CHAR_ID, int> charTotalDictionary;
};

// Change a balance, then call its update operation.
struct ProfileMoney
{
    int coinCount = 0, gemCount = 0, crystalCount = 0;
    int eventItemCount = 0;
    int dragonEgg = 0, dragonCharacterID = 0; // eggs of which dragon, as CHAR_ID; −1 for none
    int weeklyItemCount = 0;
    int coinIncentive = 0, tapjoyIncentive = 0, valuepotionIncentive = 0;
    int accrueCoin = 0, pvpTicketCount = 0;

    float multipleCoin = 0, multiplePet = 0; // of the running buffs
    float multipleDecimalCoin = 0;           // the part of a coin carried to the next pick-up
};

struct ProfileSelection
{
    CHAR_ID selectedCharID{};
    PET_ID selectedPetID{}, selectedSubPetID{}; // the second is kept as an integer counter
    MAP_ID selectedMapID{};
    MODE_ID selectedModeID{};
    MODE_ID gameMode{}; // of this start
    BUTTON_SKIN_ID selectedButtonSkinID{};
    RIZUDO_ID selectedRizudoID{};
    STAGE_MODE_ID selectedStageLevel{};
    CHAR_ID missionPvpCharacterID{}, missionTotalCharacterID{};
    CUSTOM_ID hiddenCustomBan{}; // the family left out of the next draw
    PET_CUSTOM_ID petCustomBan{};
    CHAR_ID bestCharID{};

    bool bSound = false, bMusic = false, bVibration = false;
    bool bSwap = false; // the two buttons change sides
    LANGUAGE_TYPE userLanguage{};
    ProfileStore<SAVE_DATA::GOOGLE_PLAY_PC_KEY_SETTING, PC_KEY_ACTION, KEY_CODE> googlePlayKeyDic;
};

// Day numbers are those of getNowDay, times those of getCurrentTime.
struct ProfileDates
{
    std::string lateWeek;                     // of the last start: the English name of the day,
    int lateYear = 0, lateDay = 0;            // the year, and the day in it from 1
    int accessDate = 0, updateAccessDate = 0; // days with a start, and the last one counted
    bool isDailyComplete = false;
    int dailyCount = 0, dailyCompleteDate = 0, dailyMissionDate = 0;
    int attendDate = 0, attendCount = 0, attendSetCount = 0, attendRewardCount = 0;
    std::int64_t startTimeSlot = 0, gemShopVideoStartTime = 0, customVideoStartTime = 0,
                 petCustomVideoStartTime = 0, startTimeAdColony = 0;
    int adColonyShowCount = 0, showVideoCount = 0;
    bool isGetRewardVideo = false;
    int videoRewardDate = 0, videoUpdateDate = 0;
};

struct ProfileCounters
{
    ProfileStore<SAVE_DATA::ONOFF, ONOFF_ID, bool> onOffDictionary;
    ProfileStore<SAVE_DATA::INTEGER, INTEGER_ID, int> integerDictionary;
    ProfileStore<SAVE_DATA::ICON_NEW, ICON_ID, bool> iconDictionary;
    ProfileStore<SAVE_DATA::STATUS, STATUS_ID, int> statusDictionary;
    ProfileStore<SAVE_DATA::CONDITION, CHAR_CONDITION, int> conditionDictionary;
    ProfileStore<SAVE_DATA::TICKET_COUNT, TICKET_ID, int> ticketDic;
    ProfileStore<SAVE_DATA::EVENT_DATA, EVENT_ID, int> eventItemDic;
    ProfileStore<SAVE_DATA::EVENT_BYTE_DATA, EVENT_BYTE_ID, std::uint8_t> eventByteItemDic;
    ProfileStore<SAVE_DATA::EVENT_STRING_ID, EVENT_STRING_ID, std::string> eventStringDic;
    ProfileStore<SAVE_DATA::EVENT_ISLAND, EVENT_ISLAND_ID, int> eventIslandDic;
    ProfileStore<SAVE_DATA::EPISODE_DATA, EPISODE_DATA_ID, int> episodeDataDic;
    ProfileStore<SAVE_DATA::EPISODE_BYTE_DATA, EPISODE_BYTE_DATA_ID, std::uint8_t> episodeByteDataDic;
    ProfileStore<SAVE_DATA::ADVENTURE_DATA, ADVENTURE_DATA_ID, int> adventureDataDic;
    ProfileStore<SAVE_DATA::ADVENTURE_BYTE_DATA, ADVENTURE_BYTE_DATA_ID, std::uint8_t> adventureByteDataDic;
    ProfileStore<SAVE_DATA::EVENT_CHILDREN_CELL_DATA, std::uint8_t, std::uint8_t> eventChildrenCellDic;
    std::vector<EVENT_NEWSCHOOL2021_DIALOG_ID> eventNewschoolDialogList; // seen, in this order

    ProfileStore<SAVE_DATA::ANALYTICS_EVENT_DATA, ANALYTICS_CONVERSION_EVENT_ID, bool> conversionEventDic;
    ProfileStore<SAVE_DATA::IS_SHOW_FEATURED, FEATURED_TYPE, int> isShowFeaturedDictionary;
    ProfileStore<SAVE_DATA::FEATURED_COUNT, FEATURED_TYPE, int> featuredCountDictionary;

    int minScoreCount = 0, tutorialCount = 0;
    int tipIndex = 0, kiddingIndex = 0;
    int beforeItem = 0, beforePetExpItem = 0; // what the mystery box gave last; −1 for nothing
    int rechallengeCount = 0, adCount = 0;    // of this start
    int saveVersion = 0;
    std::string version; // of the game at the last start
    std::string inviteCode;
    std::string uuid, countryCode; // of this start
};

// What the player owns, wears and may still win.
struct ProfileCollections
{
    ProfileStore<SAVE_DATA::USER_CHARACTER, CHAR_ID, bool> charDictionary;
    ProfileStore<SAVE_DATA::CHAR_NEW, CHAR_ID, std::uint8_t> charNewDictionary; // bits of CHAR_NEW
    ProfileStore<SAVE_DATA::SKIN_SELECT, CHAR_ID, int> charSkinSelectDictionary;
    std::map<CHAR_ID, std::vector<int>> charSkinIsUnlockDictionary;
    ProfileStore<SAVE_DATA::USER_MAP, MAP_ID, bool> mapDictionary;
    ProfileStore<SAVE_DATA::USER_RIZUDO, RIZUDO_ID, bool> rizudoDictionary;
    ProfileStore<SAVE_DATA::USER_BUTTON_SKIN, BUTTON_SKIN_ID, bool> buttonSkinDictionary;
    ProfileStore<SAVE_DATA::USER_EMOTICON, EMOTICON_ID, bool> emoticonDictionary;
    ProfileStore<SAVE_DATA::USER_EMOTICON_SLOT, EMOTICON_SLOT_ID, EMOTICON_ID> emoticonSlotDictionary;
    std::map<FURNITURE_ID, std::map<std::string, bool>> furnitureDictionary;
    ProfileStore<SAVE_DATA::SELECTED_FURNITURE, FURNITURE_ID, std::string> furnitureSelectDictionary;
    ProfileStore<SAVE_DATA::USER_ITEM, ITEM_ID, int> itemDictionary;
    ProfileStore<SAVE_DATA::USER_PET_EXP_ITEM, PET_EXP_ITEM_ID, int> petExpItemDictionary;
    ProfileStore<SAVE_DATA::BONUS_ITEM, BONUS_TYPE, bool> bonusDictionary;
    std::vector<CHAR_ID> favoriteList;

    // Of each pet "owned/experience", such as "1/250"; read it with getPetInfo.
    ProfileStore<SAVE_DATA::USER_PET, PET_ID, std::string> petDictionary;
    ProfileStore<SAVE_DATA::PET_SKIN_SELECT, PET_ID, int> petSkinSelectDictionary;
    ProfileStore<SAVE_DATA::PET_LEVEL, PET_ID, int> petLevelDictionary; // the level last announced, less one
    std::map<PET_ID, std::vector<int>> petAwakenDic;

    // Parts of the custom character and the custom pet: owned copies by family and part, parts worn, saved
    // outfits.
    std::map<CUSTOM_ID, std::map<std::uint8_t, int>> customCharacterUnlockDic;
    ProfileStore<SAVE_DATA::CUSTOM_CHARACTER, CUSTOM_ID, std::uint8_t> customCharacterDic;
    std::map<std::uint8_t, std::map<CUSTOM_ID, std::uint8_t>> customFavoriteDic;
    std::vector<CUSTOM_ID> randomCustomList; // families of the last draws, the oldest first
    std::map<PET_CUSTOM_ID, std::map<std::uint8_t, int>> petCustomUnlockDic;
    ProfileStore<SAVE_DATA::PET_CUSTOM, PET_CUSTOM_ID, std::uint8_t> petCustomDic;
    std::map<std::uint8_t, std::map<PET_CUSTOM_ID, std::uint8_t>> petCustomFavoriteDic;

    // Random play draws from these pools; a reward adds the next one.
    std::vector<CHAR_ID> randomCharacterList;
    std::optional<CHAR_ID> randomNextCharacter;
    int randomTotalCount = 0;
    std::vector<PET_ID> randomPetList;
    std::optional<PET_ID> randomNextPet; // this and its count are kept as integer counters
    int randomPetTotalCount = 0;

    // What is left in the bags from which boxes and slots draw.
    std::vector<MYSTERY_ITEM_TYPE> mysteryItemList, gachaItemList;
    std::vector<SLOT_ITEM_ID> slotItemList, goldSlotList;
    std::vector<CRYSTAL_SLOT_ITEM_ID> crystalSlotItemList;
    std::vector<CUSTOMPOINT_SLOT_ITEM_ID> custompointSlotItemList;
    std::vector<NEXT_POPUP_REWARD> nextPopupRewardList;
    std::vector<CUSTOM_POINT_REWARD_ID> customPointRewardPatternList;
    std::vector<EVENT_REWARD_TYPE> eventRewardItemList;
    std::vector<std::uint8_t> eventSeasonPatternList;
    std::vector<int> purchaseItemList; // INAPP_ID
    std::vector<std::string> limitedCouponList;
};

struct ProfileMissions
{
    // Of each track "level/count"; read it with getMissionData.
    ProfileStore<SAVE_DATA::MISSION_LEVEL, MISSION_TYPE, std::string> missionLevelDictionary;
    std::vector<std::string> dailyMissionDataList, weeklyMissionDataList; // JSON texts
    std::map<CHAR_ID, CharacterMissionData> characterMissionDictionary;
    ProfileStore<SAVE_DATA::MISSION_SET_DATA, MISSION_SET_ID, std::uint8_t>
        missionSetDataDic; // a bit for each piece
    ProfileStore<SAVE_DATA::MISSION_SET_REWARD, MISSION_SET_ID, bool> missionSetRewardDataDic;

    int missionDailyCompleteDate = 0, missionDailyCompleteCount = 0;
    bool isGetDailyMissionReward = false;
    int weeklyMissionIndex = 0, weeklyMissionUpdateDate = 0, nextWeeklyMissionDay = 0;
    std::optional<WEEKLY_MISSION_SET> missionWeeklyNowSet;
    ProfileStore<SAVE_DATA::MISSION_WEEKLY_COMPLETE, WEEKLY_MISSION_SET, bool> isCompleteWeeklySet;
};

// Progress in the modes that have a world of their own, and the titles of the characters.
struct ProfileWorld
{
    template <class T> using ByLevel = std::map<WORLD_COUNTRY_ID, std::map<WORLD_LEVEL_ID, T>>;
    template <class T> using ByArea = ByLevel<std::map<WORLD_STAGE_AREA_ID, T>>;
    ByLevel<int> worldStageDic; // stages cleared
    ByArea<bool> worldStageCloudDic, worldStageRewardDic;
    ByLevel<bool> worldStageTrophyDic, worldStageNewDic;

    ProfileStore<SAVE_DATA::UPGRADE_COUNT, UPGRADE_TYPE, int> upgradeDictionary;
    ProfileStore<SAVE_DATA::STAGE_MODE_LEVEL, STAGE_MODE_ID, int> stageModeLevelDic; // stars
    ProfileStore<SAVE_DATA::DUNGEON_COMPLETION, DUNGEON_ID, int> dungeonCompletionDictionary;

    ProfileStore<SAVE_DATA::TEAM_LEVEL, CHAR_ID, std::uint8_t> teamLevelDictionary;
    ProfileStore<SAVE_DATA::TEAM_EXP, CHAR_ID, int> teamExpDictionary;
    ProfileStore<SAVE_DATA::TEAM_SLOT, TEAM_SLOT_ID, CHAR_ID> teamSlotDictionary;
    ProfileStore<SAVE_DATA::TEAM_BEST_SLOT, TEAM_SLOT_ID, CHAR_ID> teamBestDictionary;

    std::map<CHAR_ID, std::map<std::string, int>> charTitleDictionary;     // progress by title
    std::map<CHAR_ID, std::vector<std::string>> charTitleRewardDictionary; // titles earned
    ProfileStore<SAVE_DATA::CHAR_TITLE_SELECT, CHAR_ID, std::string> charTitleSelectDictionary;
    ProfileStore<SAVE_DATA::CHAR_TITLE_MISSION, CHAR_ID, std::string> charTitleMissionDictionary;
};
