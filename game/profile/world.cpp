#include "game/profile/UserData.h"
#include "game/profile/flush.h"

// --- world tour: its screens flush when they are done

// The entry below a row of keys; 0 or false when any of them is missing.
template <class Value> static Value valueAt(const Value& value) { return value; }
template <class K, class V, class... Keys>
static auto valueAt(const std::map<K, V>& map, K key, Keys... further)
{
    const auto entry = map.find(key);
    return valueAt(entry == map.end() ? V() : entry->second, further...);
}

int UserData::getWorldStage(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const
{
    return valueAt(worldStageDic, countryID, levelID);
}

void UserData::setWorldStage(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, int stageIndex)
{
    worldStageDic[countryID][levelID] = stageIndex;
    store(SAVE_DATA::WORLD_STAGE);
}

bool UserData::getWorldStageCloud(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                                  WORLD_STAGE_AREA_ID areaID) const
{
    return valueAt(worldStageCloudDic, countryID, levelID, areaID);
}

void UserData::setWorldStageCloud(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                                  WORLD_STAGE_AREA_ID areaID, bool isOpen)
{
    worldStageCloudDic[countryID][levelID][areaID] = isOpen;
    store(SAVE_DATA::WORLD_CLOUD);
}

bool UserData::getWorldStageReward(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                                   WORLD_STAGE_AREA_ID areaID) const
{
    return valueAt(worldStageRewardDic, countryID, levelID, areaID);
}

void UserData::setWorldStageReward(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID,
                                   WORLD_STAGE_AREA_ID areaID, bool isGet)
{
    worldStageRewardDic[countryID][levelID][areaID] = isGet;
    store(SAVE_DATA::WORLD_REWARD);
}

bool UserData::getWorldStageTrophy(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const
{
    return valueAt(worldStageTrophyDic, countryID, levelID);
}

void UserData::setWorldStageTrophy(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, bool isShow)
{
    worldStageTrophyDic[countryID][levelID] = isShow;
    store(SAVE_DATA::WORLD_TROPHY);
}

bool UserData::getWorldStageNew(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID) const
{
    return valueAt(worldStageNewDic, countryID, levelID);
}

void UserData::setWorldStageNew(WORLD_COUNTRY_ID countryID, WORLD_LEVEL_ID levelID, bool isShow)
{
    worldStageNewDic[countryID][levelID] = isShow;
    store(SAVE_DATA::WORLD_NEW);
}

// --- boss dungeons

int UserData::getDungeonCompletion(DUNGEON_ID dungeonID) const
{
    return dungeonCompletionDictionary.get(dungeonID);
}

void UserData::setDungeonCompletion(DUNGEON_ID dungeonID, int count, bool isUpdateSaveData)
{
    dungeonCompletionDictionary.set(dungeonID, count);
    flushIf(isUpdateSaveData);
}

void UserData::addDungeonCompletion(DUNGEON_ID dungeonID, bool isUpdateSaveData)
{
    dungeonCompletionDictionary.add(dungeonID, 1);
    flushIf(isUpdateSaveData);
}

// --- team mode

int UserData::getTeamLevel(CHAR_ID charID) const { return teamLevelDictionary.get(charID, 1); }

void UserData::updateTeamLevel(CHAR_ID charID, int level, bool isUpdateSaveData)
{
    teamLevelDictionary.set(charID, static_cast<std::uint8_t>(std::clamp(level, 0, 255)));
    flushIf(isUpdateSaveData);
}

int UserData::getTeamExp(CHAR_ID charID) const { return teamExpDictionary.get(charID); }

void UserData::addTeamExp(CHAR_ID charID, int exp, bool isUpdateSaveData)
{
    teamExpDictionary.add(charID, exp);
    flushIf(isUpdateSaveData);
}

void UserData::updateTeamExp(CHAR_ID charID, int exp, bool isUpdateSaveData)
{
    teamExpDictionary.set(charID, exp);
    flushIf(isUpdateSaveData);
}

CHAR_ID UserData::getTeamSlot(TEAM_SLOT_ID slotID) const
{
    return teamSlotDictionary.get(slotID, CHAR_ID::CHAR_NON);
}

void UserData::updateTeamSlot(TEAM_SLOT_ID slotID, CHAR_ID charID, bool isUpdateSaveData)
{
    teamSlotDictionary.set(slotID, charID);
    flushIf(isUpdateSaveData);
}

CHAR_ID UserData::getTeamBest(TEAM_SLOT_ID slotID) const
{
    return teamBestDictionary.get(slotID, CHAR_ID::CHAR_NON);
}

void UserData::updateTeamBest(TEAM_SLOT_ID slotID, CHAR_ID charID, bool isUpdateSaveData)
{
    teamBestDictionary.set(slotID, charID);
    flushIf(isUpdateSaveData);
}
