#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/profile.h"

// Operations of the hub whose folder doesn't exist yet. Whoever builds one defines it there and takes its
// line away here; the file ends up empty.

namespace {

void later(std::string_view operation) { logOnce("not built yet: " + std::string(operation)); }

}

#define LATER(result, name, ...)                                                                             \
    result GameData::name __VA_ARGS__                                                                        \
    {                                                                                                        \
        later(#name);                                                                                        \
        using Result = result;                                                                               \
        return Result();                                                                                     \
    }

// core/dates.cpp
LATER(int, getNowDay, () const)
LATER(std::int64_t, getCurrentTime, () const)
LATER(int, getMaxDungeonCompletion, (int) const)
LATER(int, getDungeonWeek, (DUNGEON_ID) const)
LATER(DUNGEON_ID, getWeekDungeon, (int) const)
LATER(bool, isActiveDungeon, () const)
LATER(std::uint32_t, textToUInt, (std::string_view) const)

// core/stages.cpp
LATER(int, getStageModeStar, () const)
LATER(StageModeInfo, getStageMode, (int) const)
LATER(void, updateStageMode, ())
LATER(RelayCharacterInfo, getRelayCharacterInfo, (int) const)
LATER(int, getMaxTeamModeLevel, () const)
LATER(int, getTeamModeNextExp, (int) const)
LATER(float, getTeamModeHp, (int) const)
LATER(std::string, getSpecialButtonAtlasName, (CHAR_ID) const)
LATER(int, mapEffectCount, (MAP_ID) const)
LATER(Vec2, mapEffectPos, (MAP_ID, int) const)

// core/unlocks.cpp
LATER(bool, getIsUnlockCharacter, (CHAR_ID) const)
LATER(bool, getIsUnlockCharacterCondition, (CHAR_ID) const)
LATER(bool, getIsUnlockSkin, (CHAR_ID, int) const)
LATER(bool, getIsUnlockPet, (PET_ID) const)
LATER(bool, getIsUnlockMap, (MAP_ID) const)
LATER(bool, getIsUnlockRizudoSkin, (RIZUDO_ID) const)
LATER(bool, getIsUnlockButtonSkin, (BUTTON_SKIN_ID) const)
LATER(bool, getIsInvisibleCharacter, (CHAR_ID) const)
LATER(bool, getIsInvisiblePet, (PET_ID) const)
LATER(bool, existSkin, (CHAR_ID, int) const)
LATER(bool, existCharacterTitle, (CHAR_ID) const)
LATER(const CharacterSkinUnlockInfo*, getCharacterSkinUnlockInfo, (CHAR_ID, int) const)
LATER(bool, getIsUnlockCharacterSkinCondition, (CHAR_ID, int) const)
LATER(bool, getIsUnlockPetCondition, (PET_ID) const)
LATER(bool, getIsMysteryBoxCharacter, (CHAR_ID, CHAR_SPECIAL_TYPE, UNLOCK_TYPE) const)
LATER(bool, getIsBanCharacter, (CHAR_ID) const)
LATER(bool, getIsGetReward, (ITEM_ID) const)
LATER(void, updateHiddenItem, ())

// core/missions.cpp
LATER(void, initDailyMission, (int))
LATER(std::optional<MissionCustomInfo>, getMissionCustom, (int) const)
LATER(MissionCustomConditionInfo, getBestConditionInfo, (int) const)
LATER(MissionCustomConditionInfo, getTotalConditionInfo, (int) const)
LATER(MissionCustomConditionInfo, getPvpConditionInfo, (int) const)
LATER(void, checkMissionCustom, (bool))
LATER(std::optional<CharacterMissionData>, getCharacterMissionInfo, (CHAR_ID) const)
LATER(bool, isActiveCharacterMission, (CHAR_ID) const)
LATER(int, getCharacterMissionMaxItemCount, () const)
LATER(bool, isNewCharmission, () const)
LATER(std::string, getWeeklyItemName, (WEEKLY_REWARD_CHARACTER_TYPE) const)
LATER(CHAR_ID, getWeeklyCharacterID, (WEEKLY_REWARD_CHARACTER_TYPE) const)
LATER(bool, isCompleteWeeklyMission, () const)
LATER(bool, isActiveWeeklyMission, () const)
LATER(EVENT_ID, getMissionEventID, (int) const)

// core/events.cpp
LATER(std::vector<EventChuseok2020RewardInfo>, getChuseok2020RewardList, () const)
LATER(bool, getIsCompleteReward, (EVENT_CHUSEOK2020_PIG_REWARD_TYPE, int) const)
LATER(bool, getIsCompleteRewardEventChuseok2020, () const)
LATER(bool, getIsPassedDateEventChuseok2020, () const)
LATER(bool, getIsCompleteEventChuseok2020, () const)
LATER(bool, getIsCompleteEventSummer2020, () const)
LATER(bool, getIsCompleteEventChildren2020, () const)
LATER(bool, getIsCompleteEventChristmas2020, () const)
LATER(bool, getIsCompleteEventNewyear2021, () const)
LATER(bool, getIsCompleteEventNewschool2021, () const)
LATER(bool, getIsCompleteEventChildren2021, () const)
LATER(bool, getIsCompleteEventSummer2021, () const)
LATER(bool, getIsCompleteEventChuseok2021, () const)
LATER(bool, getIsCompleteEventChristmas2021, () const)
LATER(bool, getIsCompleteEventNewyear2022, () const)
LATER(bool, getIsCompleteEventHalloween2022, () const)
LATER(bool, getIsCompleteNewyearEvent, () const)
LATER(bool, checkIsAllClearChuseokEvent, () const)
LATER(bool, isAllSoldOutVacationEvent, () const)

// core/episodes.cpp
LATER(bool, getIsCompleteEventIsland, () const)
LATER(bool, getIsCompleteEventDragontower, () const)
LATER(bool, getIsCompleteEventDancingking, () const)
LATER(bool, getIsCompleteEventZombie, () const)
LATER(bool, getIsCompleteEventFight, () const)
LATER(bool, getIsCompleteGhosthouse, () const)
LATER(bool, getIsCompleteStarWar, () const)
LATER(int, getCompleteEpisodeCount, () const)
LATER(int, getDancingkingBonusCount, () const)
LATER(std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>, getEpisodeIslandAchievement, () const)
LATER(std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>, getEpisodeDragontowerAchievement, () const)
LATER(std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>, getEpisodeDancingkingAchievement, () const)
LATER(std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>, getEpisodeZombieAchievement, () const)
LATER(std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>, getEpisodeFightAchievement, () const)
LATER(bool, getIsOnGhosthouseItem, (EVENT_GHOSTHOUSE_ROOM_ITEM_ID) const)
LATER(void, setIsOnGhosthouseItem, (EVENT_GHOSTHOUSE_ROOM_ITEM_ID, bool, bool))
LATER(bool, getIsOnChristmasDeco, (EVENT_CHRISTMAS_ITEM_ID) const)
LATER(void, setIsOnChristmasDeco, (EVENT_CHRISTMAS_ITEM_ID, bool, bool))
LATER(bool, getIsOnWeapon, (DRAGONTOWER_WEAPON_ID) const)
LATER(void, setIsOnWeapon, (DRAGONTOWER_WEAPON_ID, bool, bool))
LATER(int, getEventItemIndex, () const)
LATER(int, getMaxEventPiece, (int) const)
LATER(bool, getIsCompleteEventItemPiece, () const)

// core/medals.cpp
LATER(MEDAL_TYPE, getMedalType, (int) const)
LATER(std::string, getMedalIconName, (MEDAL_TYPE) const)
LATER(int, getCharacterBestMedalCount, (MEDAL_TYPE) const)
LATER(std::vector<int>, getPetEvolutionCount, (PET_ID) const)
LATER(int, getPetMaxMedal, () const)
LATER(std::string, getPetEvolutionIconName, (PET_ID, int, bool) const)
LATER(bool, getIsGetPetExpReward, (PET_EXP_ITEM_ID) const)
LATER(void, updatePetExpHiddenItem, ())

// catalogues
LATER(void, _initCharacterTitleCondition, ())
LATER(void, _initCustomPackage, ())
LATER(void, _initCustomEvent, ())
LATER(void, _initCustomCharacter, ())
LATER(void, _initPetCustom, ())

// custom parts
std::map<CUSTOM_ID, std::uint8_t> GameData::getPlayerCustomDic() const
{
    return later("getPlayerCustomDic"), std::map<CUSTOM_ID, std::uint8_t>{};
}
std::map<PET_CUSTOM_ID, std::uint8_t> GameData::getPetCustomDic() const
{
    return later("getPetCustomDic"), std::map<PET_CUSTOM_ID, std::uint8_t>{};
}
std::map<CUSTOM_ID, std::uint8_t> GameData::getFavoriteCustomDic(std::uint8_t) const
{
    return later("getFavoriteCustomDic"), std::map<CUSTOM_ID, std::uint8_t>{};
}
std::map<PET_CUSTOM_ID, std::uint8_t> GameData::getfavoritePetCustom(std::uint8_t) const
{
    return later("getfavoritePetCustom"), std::map<PET_CUSTOM_ID, std::uint8_t>{};
}
LATER(void, setNewCustom, (CUSTOM_ID, std::uint8_t))
LATER(void, setNewPetCustom, (PET_CUSTOM_ID, std::uint8_t))
LATER(std::string, getCustomIconName, (CUSTOM_ID, std::uint8_t) const)
LATER(std::optional<CUSTOM_PACKAGE_ID>, getCustomPackageID, (CUSTOM_ID, std::uint8_t) const)
LATER(std::optional<CUSTOM_EVENT_ID>, getCustomEventID, (CUSTOM_ID, std::uint8_t) const)
LATER(bool, getIsNewCustomShop, () const)

// shops
LATER(bool, getIsGoldSlot, () const)
LATER(std::optional<PACKAGE_SHOP_ID>, getPackageShopID, () const)
LATER(bool, getIsFavorite, (CHAR_ID) const)
LATER(bool, setFavorite, (CHAR_ID))
LATER(bool, getIconNew, (ICON_NEW) const)
LATER(void, setIconNew, (ICON_NEW, bool))
LATER(std::vector<EmoticonInfo>, getEmotionInfoList, () const)

// titles
LATER(void, updateCharacterTitleCondition, ())

// analytics
LATER(void, checkConversionEventTotalScore, (int))
LATER(void, checkConversionEventDuzazideMode, (int))
LATER(void, checkConversionEventPvp, (int))
LATER(void, checkConversionEventPlayEpisode, (int))
LATER(void, checkConversionEventMode, (int))
LATER(void, checkConversionEventBuyPet, (int))
LATER(void, checkConversionEventBuyCharacter, (int))
LATER(void, checkConversionEventBuyMap, (int))
LATER(void, checkConversionEventBuySpecialbox, (int))

// screens and results
LATER(void, initWeeklyMission, ())
LATER(Ref<Object>, showUI, (UI_TYPE, Object&))
LATER(void, showRevivePopup, ())
LATER(void, showContinuePopup, ())
LATER(void, showResultPopup, ())
LATER(void, showReviewPopup, (ANALYTICS_REVIEW))
LATER(void, showShareUI, ())
LATER(void, showGameTopUI, ())
LATER(void, showUpdatePopup, ())
LATER(void, showGoogle2023LandingPopup, ())
LATER(void, setGameDebugText, (const std::string&))

// run
LATER(int, getSpurtRizudo, (int) const)
LATER(void, changeSelectCharacter, (CHAR_ID))
LATER(void, changeSelectPet, (PET_ID))
LATER(void, changeSelectMap, (MAP_ID))
LATER(void, changeSelectSkin, (CHAR_ID, int))
LATER(std::optional<CHAR_ID>, getRandomNextCharacter, () const)
LATER(std::optional<PET_ID>, getRandomNextPet, () const)
LATER(int, getRandomTotal, (int) const)
LATER(int, getRandomPetTotal, (int) const)
LATER(int, getPetExpItemAmount, () const)
LATER(int, getItemAmount, () const)
LATER(void, updateTransformCharacter, (CHAR_ID, bool))
LATER(void, updateTransformPet, (PET_ID, bool))

// sounds
LATER(void, playCharacterSound, (CHAR_ID, int, bool))
LATER(void, playPetSound, (PET_ID, bool))

// platform
LATER(void, listenToServer, ())
LATER(void, HandleOnHttpRequest, (int, const std::string&))
LATER(void, provideItem, (INAPP_ID))
LATER(void, provideCustomPackage, (CUSTOM_PACKAGE_ID))
LATER(void, sendAdjustPurchaseEvent, (double))
LATER(void, sendAdjustEvent, (const std::string&))
LATER(void, showMessageBox, (MESSAGE_TYPE))
LATER(void, setIsBuyItem, (int, bool))
LATER(bool, getIsBuyItem, (int) const)
LATER(void, initIsBuyItem, ())
LATER(int, getInterstitialMaxCount, () const)
LATER(void, updateBannerRefreshTime, ())
LATER(void, showBanner, ())
LATER(void, hideBanner, ())
LATER(int, getRewardVideoTime, (int) const)
