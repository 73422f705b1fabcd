#include "game/profile/UserData.h"

// Operations of the profile whose folder doesn't exist yet. Whoever builds one defines it there and takes it
// away here; the file ends up empty.

template <class T = void> static T later(std::string_view operation)
{
    logOnce("not built yet: " + std::string(operation));
    return T();
}

void UserData::updateCoinCount(bool) { later("updateCoinCount"); }
void UserData::updateGemCount(bool) { later("updateGemCount"); }
void UserData::updateCrystalCount(bool) { later("updateCrystalCount"); }
void UserData::updateTotalScore() { later("updateTotalScore"); }
void UserData::updateBestScore() { later("updateBestScore"); }
void UserData::updateCoinIncentive() { later("updateCoinIncentive"); }
void UserData::updateTapjoyIncentive() { later("updateTapjoyIncentive"); }
void UserData::updateValuePotionIncentive() { later("updateValuePotionIncentive"); }
bool UserData::getConversionEventData(ANALYTICS_CONVERSION_EVENT_ID) const
{
    return later<bool>("getConversionEventData");
}
void UserData::setConversionEventData(ANALYTICS_CONVERSION_EVENT_ID, bool)
{
    later("setConversionEventData");
}
void UserData::updateIsShowFeatured(FEATURED_TYPE) { later("updateIsShowFeatured"); }
void UserData::updateInitIsShowFeatured() { later("updateInitIsShowFeatured"); }
void UserData::updateFeaturedCount(FEATURED_TYPE) { later("updateFeaturedCount"); }
bool UserData::getOnOff(ONOFF_ID) const { return later<bool>("getOnOff"); }
void UserData::updateOnOff(ONOFF_ID, bool, bool) { later("updateOnOff"); }
int UserData::getIntegerCount(INTEGER_ID) const { return later<int>("getIntegerCount"); }
bool UserData::checkIntegerContain(INTEGER_ID) const { return later<bool>("checkIntegerContain"); }
void UserData::setIntegerCount(INTEGER_ID, int, bool) { later("setIntegerCount"); }
void UserData::updateInteger(INTEGER_ID, int, bool) { later("updateInteger"); }
void UserData::addIntegerCount(INTEGER_ID, int, bool) { later("addIntegerCount"); }
void UserData::updateIconNew(ICON_ID, bool) { later("updateIconNew"); }
void UserData::updateBonusItemList() { later("updateBonusItemList"); }
int UserData::getStatus(STATUS_ID) const { return later<int>("getStatus"); }
void UserData::setStatus(STATUS_ID, int) { later("setStatus"); }
void UserData::addStatus(STATUS_ID, int) { later("addStatus"); }
int UserData::getTicketCount(TICKET_ID) const { return later<int>("getTicketCount"); }
void UserData::setTicketCount(TICKET_ID, int) { later("setTicketCount"); }
void UserData::addTicketCount(TICKET_ID, int) { later("addTicketCount"); }
int UserData::getEventData(EVENT_ID) const { return later<int>("getEventData"); }
void UserData::setEventData(EVENT_ID, int) { later("setEventData"); }
void UserData::addEventData(EVENT_ID, int) { later("addEventData"); }
void UserData::subEventData(EVENT_ID, int) { later("subEventData"); }
std::string UserData::getEventStringData(EVENT_STRING_ID) const
{
    return later<std::string>("getEventStringData");
}
void UserData::setEventStringData(EVENT_STRING_ID, const std::string&) { later("setEventStringData"); }
std::uint8_t UserData::getEventByteData(EVENT_BYTE_ID) const
{
    return later<std::uint8_t>("getEventByteData");
}
void UserData::setEventByteData(EVENT_BYTE_ID, std::uint8_t) { later("setEventByteData"); }
void UserData::addEventByteData(EVENT_BYTE_ID, std::uint8_t) { later("addEventByteData"); }
void UserData::subEventByteData(EVENT_BYTE_ID, std::uint8_t) { later("subEventByteData"); }
int UserData::getEpisodeData(EPISODE_DATA_ID) const { return later<int>("getEpisodeData"); }
void UserData::setEpisodeData(EPISODE_DATA_ID, int) { later("setEpisodeData"); }
void UserData::addEpisodeData(EPISODE_DATA_ID, int) { later("addEpisodeData"); }
void UserData::subEpisodeData(EPISODE_DATA_ID, int) { later("subEpisodeData"); }
std::uint8_t UserData::getEpisodeByteData(EPISODE_BYTE_DATA_ID) const
{
    return later<std::uint8_t>("getEpisodeByteData");
}
void UserData::setEpisodeByteData(EPISODE_BYTE_DATA_ID, std::uint8_t) { later("setEpisodeByteData"); }
void UserData::addEpisodeByteData(EPISODE_BYTE_DATA_ID, std::uint8_t) { later("addEpisodeByteData"); }
void UserData::subEpisodeByteData(EPISODE_BYTE_DATA_ID, std::uint8_t) { later("subEpisodeByteData"); }
int UserData::getEventIslandData(EVENT_ISLAND_ID) const { return later<int>("getEventIslandData"); }
void UserData::setEventIslandData(EVENT_ISLAND_ID, int) { later("setEventIslandData"); }
void UserData::addEventIslandData(EVENT_ISLAND_ID, int) { later("addEventIslandData"); }
void UserData::subEventIslandData(EVENT_ISLAND_ID, int) { later("subEventIslandData"); }
int UserData::getAdventureData(ADVENTURE_DATA_ID) const { return later<int>("getAdventureData"); }
void UserData::setAdventureData(ADVENTURE_DATA_ID, int) { later("setAdventureData"); }
void UserData::addAdventureData(ADVENTURE_DATA_ID, int) { later("addAdventureData"); }
void UserData::subAdventureData(ADVENTURE_DATA_ID, int) { later("subAdventureData"); }
std::uint8_t UserData::getAdventureByteData(ADVENTURE_BYTE_DATA_ID) const
{
    return later<std::uint8_t>("getAdventureByteData");
}
void UserData::setAdventureByteData(ADVENTURE_BYTE_DATA_ID, std::uint8_t) { later("setAdventureByteData"); }
void UserData::addAdventureByteData(ADVENTURE_BYTE_DATA_ID, std::uint8_t) { later("addAdventureByteData"); }
void UserData::subAdventureByteData(ADVENTURE_BYTE_DATA_ID, std::uint8_t) { later("subAdventureByteData"); }
std::uint8_t UserData::getEventChildrenCellLevel(std::uint8_t) const
{
    return later<std::uint8_t>("getEventChildrenCellLevel");
}
void UserData::setEventChildrenCellLevel(std::uint8_t, std::uint8_t) { later("setEventChildrenCellLevel"); }
bool UserData::existEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID) const
{
    return later<bool>("existEventNewschoolDialog");
}
void UserData::setEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID) { later("setEventNewschoolDialog"); }
KEY_CODE UserData::getgooglePlayKeyStringData(PC_KEY_ACTION) const
{
    return later<KEY_CODE>("getgooglePlayKeyStringData");
}
void UserData::setgooglePlayKeyStringData(PC_KEY_ACTION, KEY_CODE) { later("setgooglePlayKeyStringData"); }
bool UserData::getDancingkingIsBonus(DANCINGKING_BONUS_ID) const
{
    return later<bool>("getDancingkingIsBonus");
}
void UserData::setDancingkingIsBonus(DANCINGKING_BONUS_ID, bool, bool) { later("setDancingkingIsBonus"); }
void UserData::updateCharUnlock(CHAR_ID, bool) { later("updateCharUnlock"); }
bool UserData::existCharacter(CHAR_ID) const { return later<bool>("existCharacter"); }
void UserData::setIsNewCharacter(CHAR_ID, bool, bool) { later("setIsNewCharacter"); }
void UserData::setIsNewCharTitle(CHAR_ID, bool, bool) { later("setIsNewCharTitle"); }
std::optional<bool> UserData::getIsNewCharacter(CHAR_ID) const
{
    return later<std::optional<bool>>("getIsNewCharacter");
}
std::optional<bool> UserData::getIsNewCharTitle(CHAR_ID) const
{
    return later<std::optional<bool>>("getIsNewCharTitle");
}
bool UserData::getIsNewCharacter() const { return later<bool>("getIsNewCharacter"); }
bool UserData::getIsNewCharTitle() const { return later<bool>("getIsNewCharTitle"); }
void UserData::updateSkinUnlock(CHAR_ID, int, bool) { later("updateSkinUnlock"); }
void UserData::updateSkinSelect(CHAR_ID, int, bool) { later("updateSkinSelect"); }
void UserData::updateNextRandomCharacter() { later("updateNextRandomCharacter"); }
bool UserData::existCharTitle(CHAR_ID, const std::string&) const { return later<bool>("existCharTitle"); }
int UserData::getCharTitleCondition(CHAR_ID, const std::string&) const
{
    return later<int>("getCharTitleCondition");
}
void UserData::setCharTitleCondition(CHAR_ID, const std::string&, int, bool)
{
    later("setCharTitleCondition");
}
void UserData::addCharTitleCondition(CHAR_ID, const std::string&, int, bool)
{
    later("addCharTitleCondition");
}
bool UserData::getCharTitleReward(CHAR_ID, const std::string&) const
{
    return later<bool>("getCharTitleReward");
}
void UserData::setCharTitleReward(CHAR_ID, const std::string&, bool) { later("setCharTitleReward"); }
std::string UserData::getCharTitleSelect(CHAR_ID) const { return later<std::string>("getCharTitleSelect"); }
void UserData::setCharTitleSelect(CHAR_ID, const std::string&, bool) { later("setCharTitleSelect"); }
std::string UserData::getCharTitleMission(CHAR_ID) const { return later<std::string>("getCharTitleMission"); }
void UserData::setCharTitleMission(CHAR_ID, const std::string&, bool) { later("setCharTitleMission"); }
PetInfo UserData::getPetInfo(PET_ID) const { return later<PetInfo>("getPetInfo"); }
void UserData::updatePetUnlock(PET_ID, bool) { later("updatePetUnlock"); }
void UserData::updatePetCount(PET_ID, int, bool) { later("updatePetCount"); }
int UserData::getPetLevel(PET_ID) const { return later<int>("getPetLevel"); }
int UserData::getNowPetLevel(PET_ID) const { return later<int>("getNowPetLevel"); }
void UserData::setNowPetLevel(PET_ID, int, bool) { later("setNowPetLevel"); }
void UserData::updateNextRandomPet() { later("updateNextRandomPet"); }
bool UserData::existPetAwaken(PET_ID) const { return later<bool>("existPetAwaken"); }
bool UserData::getIsUnlockPetAwaken(PET_ID, int) const { return later<bool>("getIsUnlockPetAwaken"); }
void UserData::updateMapUnlock(MAP_ID, bool) { later("updateMapUnlock"); }
void UserData::updateRizudoUnlock(RIZUDO_ID, bool) { later("updateRizudoUnlock"); }
bool UserData::getIsUnlockRizudo(RIZUDO_ID) const { return later<bool>("getIsUnlockRizudo"); }
void UserData::updateButtonSkinUnlock(BUTTON_SKIN_ID, bool) { later("updateButtonSkinUnlock"); }
bool UserData::getIsUnlockButtonSkin(BUTTON_SKIN_ID) const { return later<bool>("getIsUnlockButtonSkin"); }
void UserData::updateUnlockEmoticon(EMOTICON_ID, bool) { later("updateUnlockEmoticon"); }
bool UserData::getIsUnlockEmoticon(EMOTICON_ID) const { return later<bool>("getIsUnlockEmoticon"); }
EMOTICON_ID UserData::getEmoticonSlot(EMOTICON_SLOT_ID) const
{
    return later<EMOTICON_ID>("getEmoticonSlot");
}
void UserData::updateEmoticonSlot(EMOTICON_SLOT_ID, EMOTICON_ID, bool) { later("updateEmoticonSlot"); }
bool UserData::getIsUnlockFurniture(FURNITURE_ID, const std::string&) const
{
    return later<bool>("getIsUnlockFurniture");
}
void UserData::setIsUnlockFurniture(FURNITURE_ID, const std::string&, bool) { later("setIsUnlockFurniture"); }
std::string UserData::getSelectFurniture(FURNITURE_ID) const
{
    return later<std::string>("getSelectFurniture");
}
void UserData::setSelectFurniture(FURNITURE_ID, const std::string&, bool) { later("setSelectFurniture"); }
void UserData::addLimitedCoupon(const std::string&) { later("addLimitedCoupon"); }
bool UserData::existLimitedCoupon(const std::string&) const { return later<bool>("existLimitedCoupon"); }
bool UserData::getIsUnlockCustomCharacter(CUSTOM_ID, std::uint8_t) const
{
    return later<bool>("getIsUnlockCustomCharacter");
}
bool UserData::existCustomCharacter(CUSTOM_ID, std::uint8_t) const
{
    return later<bool>("existCustomCharacter");
}
int UserData::getCustomUnlockCount(CUSTOM_ID, std::uint8_t) const
{
    return later<int>("getCustomUnlockCount");
}
void UserData::addUnlockCustomCharacter(CUSTOM_ID, std::uint8_t, bool) { later("addUnlockCustomCharacter"); }
void UserData::setUnlockCustomCharacter(CUSTOM_ID, std::uint8_t, std::uint8_t, bool)
{
    later("setUnlockCustomCharacter");
}
std::uint8_t UserData::getCustomCharacter(CUSTOM_ID) const
{
    return later<std::uint8_t>("getCustomCharacter");
}
void UserData::setCustomCharacter(CUSTOM_ID, std::uint8_t, bool) { later("setCustomCharacter"); }
std::map<CUSTOM_ID, std::uint8_t> UserData::getCustomFavorite(std::uint8_t) const
{
    return later<std::map<CUSTOM_ID, std::uint8_t>>("getCustomFavorite");
}
void UserData::setCustomFavorite(std::uint8_t, const std::map<CUSTOM_ID, std::uint8_t>&, bool)
{
    later("setCustomFavorite");
}
void UserData::addCustomRandom(CUSTOM_ID, bool) { later("addCustomRandom"); }
void UserData::setHiddenCustomRandom(CUSTOM_ID, bool) { later("setHiddenCustomRandom"); }
bool UserData::getIsUnlockPetCustom(PET_CUSTOM_ID, std::uint8_t) const
{
    return later<bool>("getIsUnlockPetCustom");
}
bool UserData::existPetCustom(PET_CUSTOM_ID, std::uint8_t) const { return later<bool>("existPetCustom"); }
int UserData::getPetCustomUnlockCount(PET_CUSTOM_ID, std::uint8_t) const
{
    return later<int>("getPetCustomUnlockCount");
}
void UserData::addUnlockPetCustom(PET_CUSTOM_ID, std::uint8_t, bool) { later("addUnlockPetCustom"); }
void UserData::subUnlockPetCustom(PET_CUSTOM_ID, std::uint8_t, bool) { later("subUnlockPetCustom"); }
void UserData::setUnlockPetCustom(PET_CUSTOM_ID, std::uint8_t, std::uint8_t, bool)
{
    later("setUnlockPetCustom");
}
std::uint8_t UserData::getPetCustom(PET_CUSTOM_ID) const { return later<std::uint8_t>("getPetCustom"); }
void UserData::setPetCustom(PET_CUSTOM_ID, std::uint8_t, bool) { later("setPetCustom"); }
std::map<PET_CUSTOM_ID, std::uint8_t> UserData::getPetCustomFavorite(std::uint8_t) const
{
    return later<std::map<PET_CUSTOM_ID, std::uint8_t>>("getPetCustomFavorite");
}
void UserData::setPetCustomFavorite(std::uint8_t, const std::map<PET_CUSTOM_ID, std::uint8_t>&, bool)
{
    later("setPetCustomFavorite");
}
void UserData::setPetCustomBan(PET_CUSTOM_ID, bool) { later("setPetCustomBan"); }
int UserData::getHaveCharacterAmount() const { return later<int>("getHaveCharacterAmount"); }
int UserData::getHaveCharacterAmount(const std::vector<UNLOCK_TYPE>&) const
{
    return later<int>("getHaveCharacterAmount");
}
int UserData::getHaveSpecialCharacter() const { return later<int>("getHaveSpecialCharacter"); }
int UserData::getHaveEventCharacter() const { return later<int>("getHaveEventCharacter"); }
int UserData::getHaveSpecialButtonCharacterAmount() const
{
    return later<int>("getHaveSpecialButtonCharacterAmount");
}
int UserData::getHavePetAmount() const { return later<int>("getHavePetAmount"); }
int UserData::getHaveCharacterSkinAmount() const { return later<int>("getHaveCharacterSkinAmount"); }
int UserData::getHaveRizudoSkinAmount() const { return later<int>("getHaveRizudoSkinAmount"); }
int UserData::getHaveButtonSkinAmount() const { return later<int>("getHaveButtonSkinAmount"); }
int UserData::getHaveEmoticonAmount() const { return later<int>("getHaveEmoticonAmount"); }
int UserData::getCharacterTitleCount() const { return later<int>("getCharacterTitleCount"); }
int UserData::getBuyFurnitureCount() const { return later<int>("getBuyFurnitureCount"); }
CHAR_ID UserData::getHaveRandomCharacter() const { return later<CHAR_ID>("getHaveRandomCharacter"); }
int UserData::getCustomBodyCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomBodyCount");
}
int UserData::getCustomHairCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomHairCount");
}
int UserData::getCustomFaceCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomFaceCount");
}
int UserData::getCustomTopCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomTopCount");
}
int UserData::getCustomPantsCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomPantsCount");
}
int UserData::getCustomShoesCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomShoesCount");
}
int UserData::getCustomAccessory1Count(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomAccessory1Count");
}
int UserData::getCustomAccessory2Count(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomAccessory2Count");
}
int UserData::getCustomWingCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomWingCount");
}
int UserData::getCustomEffectCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomEffectCount");
}
int UserData::getCustomBestCount(const std::vector<CUSTOM_TYPE>&) const
{
    return later<int>("getCustomBestCount");
}
int UserData::getCustomNormalCount() const { return later<int>("getCustomNormalCount"); }
int UserData::getCustomSpecialCount() const { return later<int>("getCustomSpecialCount"); }
int UserData::getCustomEventCount() const { return later<int>("getCustomEventCount"); }
int UserData::getCustomHiddenCount() const { return later<int>("getCustomHiddenCount"); }
int UserData::getCustomCount() const { return later<int>("getCustomCount"); }
MissionData UserData::getMissionData(MISSION_TYPE) const { return later<MissionData>("getMissionData"); }
void UserData::setMissionData(MISSION_TYPE, int, int) { later("setMissionData"); }
void UserData::updateMissionData(MISSION_TYPE, int, int) { later("updateMissionData"); }
void UserData::initMission() { later("initMission"); }
void UserData::updateMissionCount(CHAR_ID, MODE_ID, int, bool) { later("updateMissionCount"); }
bool UserData::getIsCompleteLevelMission() const { return later<bool>("getIsCompleteLevelMission"); }
void UserData::addDailyMissionData(DAILY_MISSION_TYPE, CHAR_ID, int, int, int)
{
    later("addDailyMissionData");
}
void UserData::setDailyMissionData(int, DAILY_MISSION_TYPE, CHAR_ID, int, int, int, bool)
{
    later("setDailyMissionData");
}
std::vector<DailyMissionData> UserData::getDailyMissionData() const
{
    return later<std::vector<DailyMissionData>>("getDailyMissionData");
}
void UserData::updateDailyMissionCount(CHAR_ID, int, bool) { later("updateDailyMissionCount"); }
bool UserData::isCompleteDailyMission() const { return later<bool>("isCompleteDailyMission"); }
bool UserData::getIsCompleteDailyMission() const { return later<bool>("getIsCompleteDailyMission"); }
void UserData::addWeeklyMissionData(WEEKLY_REWARD_TYPE, WEEKLY_REWARD_CHARACTER_TYPE, int, int)
{
    later("addWeeklyMissionData");
}
void UserData::setWeeklyMissionData(int, WEEKLY_REWARD_TYPE, WEEKLY_REWARD_CHARACTER_TYPE, int, int, bool)
{
    later("setWeeklyMissionData");
}
std::vector<WeeklyMissionData> UserData::getWeeklyMissionData() const
{
    return later<std::vector<WeeklyMissionData>>("getWeeklyMissionData");
}
bool UserData::getIsClearWeeklyMission() const { return later<bool>("getIsClearWeeklyMission"); }
bool UserData::getIsAllClearWeeklyMission() const { return later<bool>("getIsAllClearWeeklyMission"); }
bool UserData::getIsCompleteWeeklyMission() const { return later<bool>("getIsCompleteWeeklyMission"); }
void UserData::addCharcterMissionData(CHAR_ID) { later("addCharcterMissionData"); }
void UserData::setCharacterMissionDataNowCount(CHAR_ID, int) { later("setCharacterMissionDataNowCount"); }
void UserData::setCharacterMissionDataIsComplete(CHAR_ID, bool)
{
    later("setCharacterMissionDataIsComplete");
}
void UserData::updateCharacterMissionDataList() { later("updateCharacterMissionDataList"); }
void UserData::loadCharacterMissionDataList(const std::map<CHAR_ID, std::string>&)
{
    later("loadCharacterMissionDataList");
}
bool UserData::getMissionSetData(MISSION_SET_ID, int) const { return later<bool>("getMissionSetData"); }
void UserData::setMissionSetData(MISSION_SET_ID, int, bool, bool) { later("setMissionSetData"); }
bool UserData::getMissionSetRewardData(MISSION_SET_ID) const
{
    return later<bool>("getMissionSetRewardData");
}
void UserData::setMissionSetRewardData(MISSION_SET_ID, bool) { later("setMissionSetRewardData"); }
bool UserData::getIsCompleteCustomMission() const { return later<bool>("getIsCompleteCustomMission"); }
std::vector<CHAR_ID> UserData::getDashCharacterListSet1() const
{
    return later<std::vector<CHAR_ID>>("getDashCharacterListSet1");
}
std::vector<CHAR_ID> UserData::getDashCharacterListSet2() const
{
    return later<std::vector<CHAR_ID>>("getDashCharacterListSet2");
}
std::vector<CHAR_ID> UserData::getDashCharacterListSet3() const
{
    return later<std::vector<CHAR_ID>>("getDashCharacterListSet3");
}
std::vector<CHAR_ID> UserData::getDashCharacterListSet4() const
{
    return later<std::vector<CHAR_ID>>("getDashCharacterListSet4");
}
std::vector<CHAR_ID> UserData::getDragonCharacterList() const
{
    return later<std::vector<CHAR_ID>>("getDragonCharacterList");
}
bool UserData::getIsDashCharacterAllClear() const { return later<bool>("getIsDashCharacterAllClear"); }
bool UserData::getIsAllClearDragonMode() const { return later<bool>("getIsAllClearDragonMode"); }
bool UserData::hasCompleteMission() const { return later<bool>("hasCompleteMission"); }
int UserData::getWorldStage(WORLD_COUNTRY_ID, WORLD_LEVEL_ID) const { return later<int>("getWorldStage"); }
void UserData::setWorldStage(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, int) { later("setWorldStage"); }
bool UserData::getWorldStageCloud(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, WORLD_STAGE_AREA_ID) const
{
    return later<bool>("getWorldStageCloud");
}
void UserData::setWorldStageCloud(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, WORLD_STAGE_AREA_ID, bool)
{
    later("setWorldStageCloud");
}
bool UserData::getWorldStageReward(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, WORLD_STAGE_AREA_ID) const
{
    return later<bool>("getWorldStageReward");
}
void UserData::setWorldStageReward(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, WORLD_STAGE_AREA_ID, bool)
{
    later("setWorldStageReward");
}
bool UserData::getWorldStageTrophy(WORLD_COUNTRY_ID, WORLD_LEVEL_ID) const
{
    return later<bool>("getWorldStageTrophy");
}
void UserData::setWorldStageTrophy(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, bool) { later("setWorldStageTrophy"); }
bool UserData::getWorldStageNew(WORLD_COUNTRY_ID, WORLD_LEVEL_ID) const
{
    return later<bool>("getWorldStageNew");
}
void UserData::setWorldStageNew(WORLD_COUNTRY_ID, WORLD_LEVEL_ID, bool) { later("setWorldStageNew"); }
int UserData::getDungeonCompletion(DUNGEON_ID) const { return later<int>("getDungeonCompletion"); }
void UserData::setDungeonCompletion(DUNGEON_ID, int, bool) { later("setDungeonCompletion"); }
void UserData::addDungeonCompletion(DUNGEON_ID, bool) { later("addDungeonCompletion"); }
int UserData::getTeamLevel(CHAR_ID) const { return later<int>("getTeamLevel"); }
void UserData::updateTeamLevel(CHAR_ID, int, bool) { later("updateTeamLevel"); }
int UserData::getTeamExp(CHAR_ID) const { return later<int>("getTeamExp"); }
void UserData::addTeamExp(CHAR_ID, int, bool) { later("addTeamExp"); }
void UserData::updateTeamExp(CHAR_ID, int, bool) { later("updateTeamExp"); }
CHAR_ID UserData::getTeamSlot(TEAM_SLOT_ID) const { return later<CHAR_ID>("getTeamSlot"); }
void UserData::updateTeamSlot(TEAM_SLOT_ID, CHAR_ID, bool) { later("updateTeamSlot"); }
CHAR_ID UserData::getTeamBest(TEAM_SLOT_ID) const { return later<CHAR_ID>("getTeamBest"); }
void UserData::updateTeamBest(TEAM_SLOT_ID, CHAR_ID, bool) { later("updateTeamBest"); }
std::array<float, 3> UserData::getStageSpeed(STAGE_MODE_ID) const
{
    return later<std::array<float, 3>>("getStageSpeed");
}
std::vector<int> UserData::getStageRizudoList(STAGE_MODE_ID) const
{
    return later<std::vector<int>>("getStageRizudoList");
}
void UserData::updateItemData(const std::string&) { later("updateItemData"); }
void UserData::showUnityAds() { later("showUnityAds"); }
void UserData::completeVideoAds(bool) { later("completeVideoAds"); }
bool UserData::getIsCompleteSetMission() const { return later<bool>("getIsCompleteSetMission"); }
void UserData::askForVideo() { later("askForVideo"); }
void UserData::checkIsCompleteMission() { later("checkIsCompleteMission"); }
void UserData::_hideVideoAds() { later("_hideVideoAds"); }
bool UserData::closeRevivePopup() { return later<bool>("closeRevivePopup"); }
