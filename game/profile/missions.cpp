/*
 * Keeps the progress of the missions and answers whether one of them has something to collect.
 * Level tracks are kept as texts of level and count, daily and weekly missions as JSON texts that
 * are parsed for each reading and rewritten whole for each change. What the level, character and
 * custom missions ask for comes from the hub; the profile holds how far the player has got. The
 * score of a run enters through updateMissionCount and updateDailyMissionCount, and
 * hasCompleteMission joins the separate answers into one for the badge.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/profile/UserData.h"
#include "game/profile/bits.h"
#include "game/profile/flush.h"
#include "game/profile/json_values.h"
#include "game/profile/two_numbers.h"
#include "game/profile/weekly_records.h"

using enum CHAR_ID;

// --- level missions

MissionData UserData::getMissionData(MISSION_TYPE type) const
{
    // The text holds the level first and the count second, so "2/15" is level 2 with a count of
    // 15.
    const auto [level, count] = twoNumbers(missionLevelDictionary.get(type));
    return {level, count};
}

void UserData::setMissionData(MISSION_TYPE type, int level, int count)
{
    // Changes memory only. updateMissionData and updateMissionCount store the section afterwards,
    // which lets several tracks change before one store.
    missionLevelDictionary[type] = twoNumbers(level, count);
}

void UserData::updateMissionData(MISSION_TYPE type, int level, int count)
{
    setMissionData(type, level, count);
    store(SAVE_DATA::MISSION_LEVEL, true);
}

void UserData::initMission()
{
    // Only tracks that already have an entry are reset. Daily, weekly and character missions keep
    // their state.
    for (auto& [type, progress] : missionLevelDictionary) progress = "0/0";
    missionPvpCharacterID = missionTotalCharacterID = CHAR_SALESMAN;
    store({SAVE_DATA::MISSION_PVP_CHAR_ID, SAVE_DATA::MISSION_TOTAL_CHAR_ID, SAVE_DATA::MISSION_LEVEL}, true);
}

// The step that a track has reached; nothing once it is finished.
static const MissionInfo* currentStep(MISSION_TYPE type, int level)
{
    // The level is an index from zero. With five steps, levels 0 to 4 give a step and level 5
    // means finished; a negative level or a type without steps gives nothing as well. The pointer
    // leads into the hub's table, so use it at once and don't keep it.
    const std::vector<MissionInfo>* steps = hub().MissionPath.find(type);
    return steps && level >= 0 && level < std::ssize(*steps) ? &(*steps)[static_cast<std::size_t>(level)]
                                                             : nullptr;
}

// Whether a run fulfils what the step of the mode track asks for.
static bool isModeDone(const MissionInfo& step, MODE_ID modeID, int score)
{
    if (step.modeID != modeID) return false;
    switch (modeID) {
    case MODE_ID::TIME_ATTACK: // the condition is in hundredths of a second
        // The score plays no part here. The time must have run down to zero, and the start time
        // must not exceed the condition: a start time of 12.5 becomes 1250, which meets a
        // condition of 1250 but not one of 1200. The cast drops what is left below a hundredth.
        return hub().timeModeCount <= 0 && step.condition >= static_cast<int>(hub().timeModeStartTime * 100);
    case MODE_ID::WAVE:
    case MODE_ID::MEGAVOLT:
        return score >= step.condition;
    default:
        return false;
    }
}

void UserData::updateMissionCount(CHAR_ID charID, MODE_ID modeID, int score, bool isUpdateSaveData)
{
    // Reads the text anew each time, so additions build on each other. The level stays as it is:
    // reaching the target doesn't move a track to its next step here.
    const auto add = [this](MISSION_TYPE type, int count) {
        const MissionData mission = getMissionData(type);
        setMissionData(type, mission.level, mission.count + count);
    };
    const auto step = [this](MISSION_TYPE type) { return currentStep(type, getMissionData(type).level); };

    // The two totals grow by the score even when their track is finished, since no step is looked
    // up for them.
    add(MISSION_TYPE::TOTAL, score);
    if (charID == missionTotalCharacterID) add(MISSION_TYPE::CHAR_TOTAL, score);
    const MissionInfo* best = step(MISSION_TYPE::BEST);
    // Counts runs, not points: a score of 500 against a condition of 300 adds 1. A finished track
    // has no step and so stands still.
    if (modeID == MODE_ID::NORMAL && best && score >= best->condition) add(MISSION_TYPE::BEST, 1);
    const MissionInfo* mode = step(MISSION_TYPE::MODE);
    if (mode && isModeDone(*mode, modeID, score)) add(MISSION_TYPE::MODE, 1);
    if (hub().isWinPvp) add(MISSION_TYPE::PVP_WIN, 1);
    // The win is used up here; left set, it would be counted again with the next run.
    hub().isWinPvp = false;
    store(SAVE_DATA::MISSION_LEVEL, isUpdateSaveData);
    checkIsCompleteMission();
}

bool UserData::getIsCompleteLevelMission() const
{
    // A finished track has no step and can't be waiting. CHAR_TOTAL is left out even when its
    // count is reached, so it never lights the badge through this method.
    return std::ranges::any_of(enumValues<MISSION_TYPE>(), [this](MISSION_TYPE type) {
        const MissionData mission = getMissionData(type);
        const MissionInfo* step = currentStep(type, mission.level);
        return type != MISSION_TYPE::CHAR_TOTAL && step && mission.count >= step->count;
    });
}

// --- the texts of daily, weekly and character missions; members and their order are those of the save

using Json = nlohmann::ordered_json;

static int readNumber(const Json& record, const char* member)
{
    // A missing member, a text or a fraction reads as 0, so a damaged record still gives a usable
    // number.
    const auto value = record.find(member);
    return value != record.end() && value->is_number_integer() ? value->get<int>() : 0;
}

static bool readFlag(const Json& record, const char* member)
{
    // Only a real JSON boolean counts; a 1 in its place reads as false.
    const auto value = record.find(member);
    return value != record.end() && value->is_boolean() && value->get<bool>();
}

// An unreadable text gives a record of zeros.
static Json readRecord(const std::string& text)
{
    // parseJson returns the library's sorted type, so the order of members is lost here. That does
    // no harm, because they are read by name. Whatever isn't an object, a discarded value
    // included, becomes an empty one, from which the readers take 0 and false.
    Json record = parseJson(text);
    return record.is_object() ? record : Json::object();
}

static std::string dailyText(DAILY_MISSION_TYPE type, CHAR_ID charID, int condition, int count, int maxCount)
{
    // The ordered type writes the members in the order given here, where plain json would sort
    // them by name. The names must match those that getDailyMissionData reads.
    return Json{{"type", number(type)},
                {"charid", number(charID)},
                {"condition", condition},
                {"count", count},
                {"maxcount", maxCount}}
        .dump();
}

static std::string weeklyText(WEEKLY_REWARD_TYPE type, WEEKLY_REWARD_CHARACTER_TYPE characterType,
                              int condition, int rewardCount, bool isGet)
{
    // The flag has to go in as a boolean, since readFlag takes nothing else.
    return Json{{"type", number(type)},
                {"chartype", number(characterType)},
                {"condition", condition},
                {"rewardcount", rewardCount},
                {"isget", isGet}}
        .dump();
}

// --- daily missions

void UserData::addDailyMissionData(DAILY_MISSION_TYPE type, CHAR_ID charID, int condition, int count,
                                   int maxCount)
{
    // Appends in memory only; storing the section is left to the caller.
    dailyMissionDataList.push_back(dailyText(type, charID, condition, count, maxCount));
}

void UserData::setDailyMissionData(int index, DAILY_MISSION_TYPE type, CHAR_ID charID, int condition,
                                   int count, int maxCount, bool isUpdateSaveData)
{
    // A negative index turns into a huge one, so at refuses it just as it refuses one past the
    // end.
    dailyMissionDataList.at(static_cast<std::size_t>(index)) =
        dailyText(type, charID, condition, count, maxCount);
    store(SAVE_DATA::MISSION_DAILY_COUNT, isUpdateSaveData);
}

std::vector<DailyMissionData> UserData::getDailyMissionData() const
{
    std::vector<DailyMissionData> missions;
    // Each text gives one record, even an unreadable one, so positions in the result are those in
    // the list. updateDailyMissionCount relies on that when it writes back by index.
    for (const std::string& text : dailyMissionDataList) {
        const Json record = readRecord(text);
        missions.push_back({static_cast<DAILY_MISSION_TYPE>(readNumber(record, "type")),
                            static_cast<CHAR_ID>(readNumber(record, "charid")),
                            readNumber(record, "condition"), readNumber(record, "count"),
                            readNumber(record, "maxcount")});
    }
    return missions;
}

void UserData::updateDailyMissionCount(CHAR_ID charID, int score, bool isUpdateSaveData)
{
    // Starts at -1 because it is raised before a mission can be skipped; raised later, it would
    // fall behind the list. The loop runs over a parsed copy, so rewriting the texts meanwhile
    // doesn't disturb it.
    int index = -1;
    for (const DailyMissionData& mission : getDailyMissionData()) {
        ++index;
        const bool isBest = mission.type == DAILY_MISSION_TYPE::BEST;
        if (mission.charID != charID || (isBest && score < mission.condition)) continue;
        // With a count of 2 and a score of 120, BEST goes to 3 if its condition is at most 120,
        // and another type goes to 122. The count isn't capped at maxCount, which is why
        // completion is tested with >=.
        setDailyMissionData(index, mission.type, charID, mission.condition,
                            mission.count + (isBest ? 1 : score), mission.maxCount, isUpdateSaveData);
    }
}

bool UserData::isCompleteDailyMission() const
{
    // An empty list counts as complete.
    return std::ranges::all_of(getDailyMissionData(), [](const DailyMissionData& mission) {
        return mission.count >= mission.maxCount;
    });
}

bool UserData::getIsCompleteDailyMission() const
{
    return isCompleteDailyMission() && !isGetDailyMissionReward;
}

// --- weekly missions

void UserData::addWeeklyMissionData(WEEKLY_REWARD_TYPE type, WEEKLY_REWARD_CHARACTER_TYPE characterType,
                                    int condition, int rewardCount)
{
    // A new weekly mission starts with its reward not taken.
    weeklyMissionDataList.push_back(weeklyText(type, characterType, condition, rewardCount, false));
}

void UserData::setWeeklyMissionData(int index, WEEKLY_REWARD_TYPE type,
                                    WEEKLY_REWARD_CHARACTER_TYPE characterType, int condition,
                                    int rewardCount, bool isGet)
{
    weeklyMissionDataList.at(static_cast<std::size_t>(index)) =
        weeklyText(type, characterType, condition, rewardCount, isGet);
    store(SAVE_DATA::MISSION_WEEKLY, true);
}

std::vector<WeeklyMissionData> UserData::getWeeklyMissionData() const
{
    std::vector<WeeklyMissionData> missions;
    for (const std::string& text : weeklyMissionDataList) {
        const Json record = readRecord(text);
        missions.push_back({static_cast<WEEKLY_REWARD_TYPE>(readNumber(record, "type")),
                            static_cast<WEEKLY_REWARD_CHARACTER_TYPE>(readNumber(record, "chartype")),
                            readNumber(record, "condition"), readNumber(record, "rewardcount"),
                            readFlag(record, "isget")});
    }
    return missions;
}

void markWeeklyTaken(int index)
{
    const auto place = static_cast<std::size_t>(index);
    // The checked at comes first and throws on a bad index. The parsed copy is as long as the
    // list, so the brackets below need no check of their own.
    const WeeklyMissionData mission = user().getWeeklyMissionData().at(place);
    user().weeklyMissionDataList[place] =
        weeklyText(mission.rewardType, mission.characterType, mission.condition, mission.rewardCount, true);
    user().store(SAVE_DATA::MISSION_WEEKLY);
}

bool isWeeklyPrizeWaiting()
{
    // Character rewards are left out, so a reached mission of that type doesn't count as a waiting
    // prize.
    return std::ranges::any_of(user().getWeeklyMissionData(), [](const WeeklyMissionData& mission) {
        return mission.rewardType != WEEKLY_REWARD_TYPE::CHARACTER && !mission.isGetReward &&
               user().weeklyItemCount >= mission.condition;
    });
}

bool UserData::getIsClearWeeklyMission() const
{
    const std::vector<WeeklyMissionData> missions = getWeeklyMissionData();
    // Looks at the last mission only, so the list has to stand in rising order of condition. With
    // 10, 20 and 30, a count of 30 clears the week. An empty list is clear too.
    return missions.empty() || weeklyItemCount >= missions.back().condition;
}

bool UserData::getIsAllClearWeeklyMission() const
{
    // Needs the weekly character of each character type to be owned.
    return std::ranges::all_of(enumValues<WEEKLY_REWARD_CHARACTER_TYPE>(),
                               [](WEEKLY_REWARD_CHARACTER_TYPE type) {
                                   return hub().getIsUnlockCharacter(hub().getWeeklyCharacterID(type));
                               });
}

bool UserData::getIsCompleteWeeklyMission() const
{
    // Once all weekly characters are owned, only the other prizes can still be waiting. Before
    // that an active weekly mission is enough by itself, and otherwise any reached reward not yet
    // taken counts, characters included.
    if (getIsAllClearWeeklyMission()) return isWeeklyPrizeWaiting();
    if (hub().isActiveWeeklyMission()) return true;
    return std::ranges::any_of(getWeeklyMissionData(), [this](const WeeklyMissionData& mission) {
        return weeklyItemCount >= mission.condition && !mission.isGetReward;
    });
}

// --- missions of single characters

void UserData::addCharcterMissionData(CHAR_ID charID)
{
    // Only characters unlocked with GOLD get a mission. try_emplace leaves an existing entry
    // alone, so a second call doesn't wipe its progress.
    const CharacterAniInfo* character = hub().CharacterPath.find(charID);
    if (!character || character->unlockType != UNLOCK_TYPE::GOLD) return;
    if (const auto mission = hub().getCharacterMissionInfo(charID))
        characterMissionDictionary.try_emplace(charID, *mission);
}

void UserData::setCharacterMissionDataNowCount(CHAR_ID charID, int nowCount)
{
    // A character without a mission is passed over and gets no entry. The change stays in memory
    // until updateCharacterMissionDataList.
    const auto mission = characterMissionDictionary.find(charID);
    if (mission != characterMissionDictionary.end()) mission->second.nowCount = nowCount;
}

void UserData::setCharacterMissionDataIsComplete(CHAR_ID charID, bool isComplete)
{
    const auto mission = characterMissionDictionary.find(charID);
    if (mission != characterMissionDictionary.end()) mission->second.isComplete = isComplete;
}

// To be called once after the setters above, which don't store anything themselves.
void UserData::updateCharacterMissionDataList() { store(SAVE_DATA::MISSION_CHARACTER, true); }

void UserData::loadCharacterMissionDataList(const std::map<CHAR_ID, std::string>& dataList)
{
    for (const auto& [charID, text] : dataList) {
        // Starts from the hub's current description and takes only the progress and the completion
        // flag from the save, so altered mission data reaches old profiles too. Characters for
        // which the hub has no mission are dropped.
        auto mission = hub().getCharacterMissionInfo(charID);
        if (!mission) continue;
        const Json record = readRecord(text);
        mission->nowCount = readNumber(record, "nowcount");
        mission->isComplete = readFlag(record, "iscomplete");
        characterMissionDictionary[charID] = *mission;
    }
}

// --- posters of character sets

bool UserData::getMissionSetData(MISSION_SET_ID missionSetID, int index) const
{
    return testBit(missionSetDataDic.get(missionSetID), index);
}

void UserData::setMissionSetData(MISSION_SET_ID missionSetID, int index, bool isOn, bool isUpdateSaveData)
{
    // A set packs its flags into one value, a bit for each index, so the whole value is read,
    // changed in one bit and written back; the other flags stay.
    missionSetDataDic.set(missionSetID, withBit(missionSetDataDic.get(missionSetID), index, isOn));
    flushIf(isUpdateSaveData);
}

bool UserData::getMissionSetRewardData(MISSION_SET_ID missionSetID) const
{
    return missionSetRewardDataDic.get(missionSetID);
}

void UserData::setMissionSetRewardData(MISSION_SET_ID missionSetID, bool isUpdateSaveData)
{
    missionSetRewardDataDic.set(missionSetID, true);
    flushIf(isUpdateSaveData);
}

// --- missions of the custom character

bool UserData::getIsCompleteCustomMission() const
{
    // The stored level is the last one done, so level 0 asks for mission 1.
    const auto mission = hub().getMissionCustom(getIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL) + 1);
    if (!mission) return false; // all levels are done

    for (std::size_t i = 0; i < mission->missionConditionList.size(); ++i) {
        // The measure picks the table in which the row is looked up. For the best score the target
        // is conditionCount, for the other two it is condition.
        const auto [measure, row] = mission->missionConditionList[i];
        const int needed = measure == MISSION_CUSTOM_ID::pvp ? hub().getPvpConditionInfo(row).condition
                           : measure == MISSION_CUSTOM_ID::total
                               ? hub().getTotalConditionInfo(row).condition
                               : hub().getBestConditionInfo(row).conditionCount;
        // There are only two counters: the second condition uses COUNT2 and any other COUNT1, so a
        // mission can have at most two conditions with counters of their own.
        const auto counter = i == 1 ? INTEGER_ID::MISSION_CUSTOM_COUNT2 : INTEGER_ID::MISSION_CUSTOM_COUNT1;
        if (getIntegerCount(counter) < needed) return false;
    }
    return true;
}

// --- masks and dragons

std::vector<CHAR_ID> UserData::getDashCharacterListSet1() const
{
    return {CHAR_REDMASK, CHAR_BLUEMASK, CHAR_YELLOWMASK, CHAR_PINKMASK};
}

std::vector<CHAR_ID> UserData::getDashCharacterListSet2() const
{
    return {CHAR_BLACKMASK, CHAR_WHITEMASK, CHAR_GREENMASK};
}

std::vector<CHAR_ID> UserData::getDashCharacterListSet3() const { return {CHAR_SILVERMASK, CHAR_GOLDMASK}; }
std::vector<CHAR_ID> UserData::getDashCharacterListSet4() const { return {CHAR_RAINBOWMASK}; }

std::vector<CHAR_ID> UserData::getDragonCharacterList() const
{
    return {CHAR_REDDRAGON, CHAR_BLUEDRAGON, CHAR_MOUNTAINDRAGON, CHAR_FLOWERDRAGON};
}

static bool areOwned(const std::vector<CHAR_ID>& characters)
{
    // An empty list counts as owned.
    return std::ranges::all_of(characters, [](CHAR_ID id) { return hub().getIsUnlockCharacter(id); });
}

bool UserData::getIsDashCharacterAllClear() const
{
    // The four sets hold 4, 3, 2 and 1 masks, ten in all. A further set has to be joined here too.
    return areOwned(getDashCharacterListSet1()) && areOwned(getDashCharacterListSet2()) &&
           areOwned(getDashCharacterListSet3()) && areOwned(getDashCharacterListSet4());
}

bool UserData::getIsAllClearDragonMode() const
{
    // Six more dragons are needed besides the four of getDragonCharacterList, so owning that list
    // alone isn't enough.
    return areOwned(getDragonCharacterList()) &&
           areOwned({CHAR_BLACKDRAGON, CHAR_HOLYDRAGON, CHAR_BONEDRAGON, CHAR_ORIENTALDRAGON,
                     CHAR_MECHADRAGON, CHAR_EMPERORDRAGON});
}

// --- the badge

bool UserData::hasCompleteMission() const
{
    // Outside Korea missions appear with an effect; until then there is nothing to point to.
    if (hub().isNewGlobalVersion && !getOnOff(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MISSION)) return false;
    // One waiting kind is enough. Missions of single characters have no part in this.
    return getIsCompleteLevelMission() || getIsCompleteDailyMission() || getIsCompleteWeeklyMission() ||
           getIsCompleteSetMission() || getIsCompleteCustomMission();
}
