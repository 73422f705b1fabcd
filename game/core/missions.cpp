#include "engine/clock.h"
#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/core/records/profile.h"
#include "game/profile/UserData.h"
#include "game/profile/weekly_records.h"

namespace {

using enum CHAR_ID;

struct CustomCondition
{
    MISSION_CUSTOM_ID measure;
    int row; // from 1
};

struct CustomLevel
{
    MISSION_CUSTOM_REWARD_ID reward;
    int count; // or the part that is given
    CustomCondition conditions[2];
};

// The missions of the custom character, level by level. A condition is a row of the measure's own table.
constexpr auto customLevels = [] {
    using enum MISSION_CUSTOM_ID;
    using enum MISSION_CUSTOM_REWARD_ID;
    return std::to_array<CustomLevel>({
        {custom_box, 1, {{best, 1}}},
        {custom_hair, number(CUSTOM_HAIR_ID::shepherd), {{pvp, 1}}},
        {custom_box, 1, {{total, 1}, {pvp, 1}}},
        {custom_top, number(CUSTOM_TOP_ID::layeredshirt), {{best, 2}, {pvp, 1}}},
        {custom_point, 50, {{best, 3}, {total, 2}}},
        {custom_pants, number(CUSTOM_PANTS_ID::bluepants), {{best, 4}, {pvp, 1}}},
        {custom_point, 50, {{best, 5}, {total, 3}}},
        {custom_shoes, number(CUSTOM_SHOES_ID::redhightop), {{best, 6}, {pvp, 1}}},
        {custom_ticket, 1, {{best, 7}, {total, 4}}},
        {custom_wing, number(CUSTOM_WING_ID::shepherd), {{best, 8}, {pvp, 2}}},
        {custom_point, 80, {{best, 9}, {total, 5}}},
        {custom_hair, number(CUSTOM_HAIR_ID::cat), {{total, 6}}},
        {custom_ticket, 1, {{best, 10}, {pvp, 2}}},
        {custom_top, number(CUSTOM_TOP_ID::overfitshirt), {{best, 11}, {pvp, 2}}},
        {custom_point, 80, {{best, 12}, {pvp, 2}}},
        {custom_pants, number(CUSTOM_PANTS_ID::redpants), {{best, 13}, {pvp, 2}}},
        {custom_ticket, 1, {{best, 14}, {pvp, 2}}},
        {custom_shoes, number(CUSTOM_SHOES_ID::whitehightop), {{best, 15}, {pvp, 2}}},
        {custom_point, 100, {{best, 16}, {pvp, 2}}},
        {custom_wing, number(CUSTOM_WING_ID::cat), {{total, 7}}},
        {custom_ticket, 1, {{best, 17}, {pvp, 2}}},
        {custom_accessory2, number(CUSTOM_ACCESSORY2_ID::whiskers), {{best, 18}, {pvp, 2}}},
        {custom_point, 100, {{best, 19}, {pvp, 3}}},
        {custom_hair, number(CUSTOM_HAIR_ID::dachshund), {{total, 8}}},
        {custom_ticket, 1, {{best, 20}, {pvp, 3}}},
        {custom_top, number(CUSTOM_TOP_ID::redhoodie), {{best, 21}, {pvp, 3}}},
        {custom_point, 120, {{best, 22}, {pvp, 3}}},
        {custom_pants, number(CUSTOM_PANTS_ID::mintpants), {{best, 23}, {pvp, 3}}},
        {custom_ticket, 2, {{best, 24}, {pvp, 3}}},
        {custom_shoes, number(CUSTOM_SHOES_ID::blackhightop), {{best, 25}, {pvp, 3}}},
        {custom_point, 120, {{best, 26}, {pvp, 3}}},
        {custom_wing, number(CUSTOM_WING_ID::dachshund), {{total, 9}}},
        {custom_ticket, 2, {{best, 27}, {pvp, 3}}},
        {custom_effect, number(CUSTOM_EFFECT_ID::rainbow), {{best, 28}, {pvp, 3}}},
        {custom_point, 150, {{best, 29}, {pvp, 4}}},
        {custom_hair, number(CUSTOM_HAIR_ID::redmask), {{best, 30}, {pvp, 4}}},
        {custom_ticket, 2, {{best, 31}, {pvp, 4}}},
        {custom_top, number(CUSTOM_TOP_ID::redtights), {{best, 32}, {pvp, 3}}},
        {custom_point, 200, {{best, 33}, {pvp, 4}}},
        {custom_best, number(CUSTOM_BEST_ID::rainbow), {{total, 10}}},
    });
}();

struct CharacterMission
{
    CHAR_ID charID;
    CHARACTER_MISSION_TYPE type;
    int condition;
    int achieveCount;
};

// Who isn't listed has to climb 1000 stairs.
constexpr auto characterMissions = [] {
    using enum CHARACTER_MISSION_TYPE;
    return std::to_array<CharacterMission>({
        {CHAR_SALESMAN, BEST, 100, 1},
        {CHAR_CHEERLEADER, BEST, 200, 1},
        {CHAR_SHERIFF, BEST, 300, 1},
        {CHAR_SAILOR, BEST, 300, 1},
        {CHAR_IDOL, BEST, 500, 1},
        {CHAR_DEVIL, BEST, 700, 1},
        {CHAR_MADSCIENTIST, SET_SCORE, 200, 3},
        {CHAR_CAPOEIRA, SET_SCORE, 280, 3},
        {CHAR_PHARAOH, SET_SCORE, 222, 3},
        {CHAR_SOLARDEITY, SET_SCORE, 240, 3},
        {CHAR_WEIGHTLIFTING, SET_TIME_SCORE, 3031, 3},
        {CHAR_ROCKER, SET_VOLT_SCORE, 155, 3},
        {CHAR_RACINGDRIVER, SET_VOLT_SCORE, 119, 3},
        {CHAR_LUMBERJACK, SET_VOLT_SCORE, 130, 3},
        {CHAR_WELDER, SET_VOLT_SCORE, 180, 3},
        {CHAR_CHEF, SET_WAVE_SCORE, 200, 3},
        {CHAR_BODYBUILDER, SET_WAVE_SCORE, 155, 3},
        {CHAR_WRESTLERS, SET_WAVE_SCORE, 175, 3},
        {CHAR_KARATE, SET_WAVE_SCORE, 180, 3},
        {CHAR_PAINTER, SET_HARD_SCORE, 88, 3},
        {CHAR_MOUNTAINEER, SET_HARD_SCORE, 100, 3},
        {CHAR_ESKIMO, SET_HARD_SCORE, 111, 3},
        {CHAR_PROGAMER, SET_HARD_SCORE, 133, 3},
        {CHAR_GLADIATOR, PVP_WIN, 10, 10},
        {CHAR_VIKING, PVP_WIN, 10, 10},
        {CHAR_SKATING, PVP_WIN, 10, 10},
        {CHAR_STEWARDESS, PVP_WIN, 10, 10},
        {CHAR_KENDO, PVP_WIN, 10, 10},
        {CHAR_WINEMAKER, PVP_WIN, 10, 10},
        {CHAR_FORTUNETELLER, PVP_WIN, 10, 10},
        {CHAR_NURSE, PVP_WIN, 10, 1},
        {CHAR_WEREWOLF, TRANSFORM, 1, 20},
        {CHAR_SUNWUKONG, TRANSFORM, 1, 20},
        {CHAR_MONK, TRANSFORM, 1, 20},
        {CHAR_MECHANICAL, TRANSFORM, 1, 20},
        {CHAR_MAGICALGIRL, TRANSFORM, 1, 20},
        {CHAR_SURFER, WAVE_TOTAL, 1000, 1000},
        {CHAR_VOLLEYBALL, WAVE_TOTAL, 1000, 1000},
        {CHAR_SECRETAGENT, THIEF_TOTAL, 1000, 1000},
        {CHAR_FRANKENSTEIN, VOLT_TOTAL, 1000, 1000},
        {CHAR_OFFICER, HARD_TOTAL, 1000, 1000},
        {CHAR_ASSASSIN, RELAY_TOTAL, 1000, 1000},
        {CHAR_MARATHONRUNNER, RELAY_TOTAL, 1000, 1000},
        {CHAR_FOOTBALL, TIME_TOTAL, 1000, 1000},
        {CHAR_MUAYTHAI, TIME_TOTAL, 1000, 1000},
        {CHAR_RHYTHMIC, TIME_TOTAL, 1000, 1000},
        {CHAR_HUNTER, JUNGLE_TOTAL, 1000, 1000},
        {CHAR_WOLFGIRL, JUNGLE_TOTAL, 1000, 1000},
        {CHAR_SORCERER, JUNGLE_TOTAL, 1000, 1000},
        {CHAR_PRIMITIVEMAN, JUNGLE_TOTAL, 1000, 1000},
        {CHAR_CYBORG, SPACE_TOTAL, 1000, 1000},
        {CHAR_ALIEN, SPACE_TOTAL, 1000, 1000},
        {CHAR_SPACECOP, SPACE_TOTAL, 1000, 1000},
        {CHAR_BGIRL, SPACE_TOTAL, 1000, 1000},
        {CHAR_PRINCESS, TOWER_TOTAL, 1000, 1000},
        {CHAR_KNIGHT, TOWER_TOTAL, 1000, 1000},
        {CHAR_WIZARD, TOWER_TOTAL, 1000, 1000},
        {CHAR_JOUSTER, TOWER_TOTAL, 1000, 1000},
        {CHAR_WITCH, TREE_TOTAL, 1000, 1000},
        {CHAR_TROUBADO, TREE_TOTAL, 1000, 1000},
        {CHAR_SWORDMAN, TREE_TOTAL, 1000, 1000},
        {CHAR_BILLIONAIRE, TREE_TOTAL, 1000, 1000},
        {CHAR_HULA, TREE_TOTAL, 1000, 1000},
        {CHAR_TOMBOY, CANDY_TOTAL, 1000, 1000},
        {CHAR_CUPID, CANDY_TOTAL, 1000, 1000},
        {CHAR_SANTA, CANDY_TOTAL, 1000, 1000},
        {CHAR_MERMAIDPRINCE, CANDY_TOTAL, 1000, 1000},
        {CHAR_MUMMY, CEMETERY_TOTAL, 1000, 1000},
        {CHAR_ZOMBIE, CEMETERY_TOTAL, 1000, 1000},
        {CHAR_EXORCIST, CEMETERY_TOTAL, 1000, 1000},
        {CHAR_XIAN, CHINA_TOTAL, 1000, 1000},
        {CHAR_CHINESEFAIRY, CHINA_TOTAL, 1000, 1000},
        {CHAR_SWORDSMEN, CHINA_TOTAL, 1000, 1000},
    });
}();

int rowOf(std::span<const int> table, int row)
{
    return table[row >= 1 && row <= std::ssize(table) ? row - 1 : 0];
}

}

// Two owned characters have to climb today; a player with one character climbs with that.
void GameData::initDailyMission(int nowDay)
{
    UserData& user = *UserData::Instance();
    user.isGetDailyMissionReward = false;
    user.updateOnOff(ONOFF_ID::DAILY_NEW, true, false);
    user.dailyMissionDataList.clear();
    user.missionDailyCompleteDate = nowDay;

    std::vector<CHAR_ID> owned;
    for (const auto& [charID, isOwned] : user.charDictionary)
        if (isOwned && !getIsInvisibleCharacter(charID)) owned.push_back(charID);
    if (owned.size() < 2)
        user.addDailyMissionData(DAILY_MISSION_TYPE::TOTAL, CHAR_SALESMAN, 0, 0, 1000);
    else
        for (int mission = 0; mission < 2; ++mission) {
            const auto drawn = owned.begin() + world().random.range(0, static_cast<int>(owned.size()));
            user.addDailyMissionData(DAILY_MISSION_TYPE::TOTAL, *drawn, 0, 0, 1500);
            owned.erase(drawn);
        }

    using enum SAVE_DATA;
    user.store({MISSION_DAILY_COMPLETE_DATE, MISSION_DAILY_IS_GET_REWARD, MISSION_DAILY_COUNT}, true);
}

std::optional<MissionCustomInfo> GameData::getMissionCustom(int level) const
{
    if (level < 1 || level > std::ssize(customLevels)) return std::nullopt;
    const CustomLevel& row = customLevels[level - 1];
    MissionCustomInfo info{.level = level, .rewardID = row.reward, .rewardCount = row.count};
    for (const CustomCondition& condition : row.conditions)
        if (condition.row) info.missionConditionList.emplace_back(condition.measure, condition.row);
    return info;
}

MissionCustomConditionInfo GameData::getBestConditionInfo(int index) const
{
    // Three scores with three to five runs each, then six scores with three to six.
    int score = 100, runs = 5;
    if (index >= 1 && index <= 9) {
        score = 100 + (index - 1) / 3 * 50;
        runs = 3 + (index - 1) % 3;
    } else if (index >= 10 && index <= 33) {
        score = 250 + (index - 10) / 4 * 50;
        runs = 3 + (index - 10) % 4;
    }
    return {MISSION_CUSTOM_ID::best, score, runs};
}

MissionCustomConditionInfo GameData::getTotalConditionInfo(int index) const
{
    constexpr int stairs[] = {1000, 2000, 4000, 6000, 8000, 10000, 20000, 30000, 40000, 50000};
    return {MISSION_CUSTOM_ID::total, rowOf(stairs, index), 1};
}

MissionCustomConditionInfo GameData::getPvpConditionInfo(int index) const
{
    constexpr int wins[] = {3, 5, 10, 15};
    return {MISSION_CUSTOM_ID::pvp, rowOf(wins, index), 1};
}

// Counts the run that has just ended.
void GameData::checkMissionCustom(bool isWin)
{
    UserData& user = *UserData::Instance();
    const auto mission = getMissionCustom(user.getIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL) + 1);
    if (!mission) return;
    INTEGER_ID counter = INTEGER_ID::MISSION_CUSTOM_COUNT1;
    for (const auto& [measure, row] : mission->missionConditionList) {
        int progress = 0;
        switch (measure) {
        case MISSION_CUSTOM_ID::best:
            progress = SelectMode == MODE_ID::NORMAL && SelectMap != MAP_ID::MAP_BONUS &&
                       Score >= getBestConditionInfo(row).condition;
            break;
        case MISSION_CUSTOM_ID::total:
            progress = Score;
            break;
        case MISSION_CUSTOM_ID::pvp:
            progress = SelectMode == MODE_ID::REALTIME && isWin;
            break;
        }
        if (progress) user.addIntegerCount(counter, progress, false);
        counter = INTEGER_ID::MISSION_CUSTOM_COUNT2;
    }
}

std::optional<CharacterMissionData> GameData::getCharacterMissionInfo(CHAR_ID charID) const
{
    if (charID < CHAR_SALESMAN || charID > CHAR_MAGICALGIRL ||
        (charID >= CHAR_RANDOM && charID <= CHAR_DRAGONRIDER))
        return std::nullopt;
    const auto row = std::ranges::find(characterMissions, charID, &CharacterMission::charID);
    if (row == characterMissions.end())
        return CharacterMissionData{
            .characterMissionType = CHARACTER_MISSION_TYPE::TOTAL, .condition = 1000, .achieveCount = 1000};
    return CharacterMissionData{
        .characterMissionType = row->type, .condition = row->condition, .achieveCount = row->achieveCount};
}

// Four missions are open at a time.
bool GameData::isActiveCharacterMission(CHAR_ID charID) const
{
    int before = 0;
    for (const auto& [id, mission] : UserData::Instance()->characterMissionDictionary) {
        if (mission.isComplete) continue;
        if (id == charID || ++before == 4) break;
    }
    return before < 4;
}

// The dash characters come in sets; each set asks for more items.
int GameData::getCharacterMissionMaxItemCount() const
{
    const UserData& user = *UserData::Instance();
    const auto isOwned = [&](const std::vector<CHAR_ID>& set) {
        return std::ranges::all_of(set, [&](CHAR_ID charID) { return getIsUnlockCharacter(charID); });
    };
    if (!isOwned(user.getDashCharacterListSet1())) return 15;
    if (!isOwned(user.getDashCharacterListSet2())) return 20;
    return isOwned(user.getDashCharacterListSet3()) ? 50 : 25;
}

bool GameData::isNewCharmission() const
{
    const UserData& user = *UserData::Instance();
    if (user.BestScore < UNLOCK_CHARMISSION_SCORE) return false;
    if (user.getIntegerCount(INTEGER_ID::CHARMISSION_ITEM_COUNT) >= getCharacterMissionMaxItemCount())
        return true;
    return !user.getIsDashCharacterAllClear() && user.getOnOff(ONOFF_ID::IS_OPEN_CHARMISSION) &&
           user.getIntegerCount(INTEGER_ID::CHARMISSION_REWARD_CHARACTER) == 0;
}

// Two of the characters are spelt differently here; the others are found by their names.
CHAR_ID GameData::getWeeklyCharacterID(WEEKLY_REWARD_CHARACTER_TYPE characterType) const
{
    if (characterType == WEEKLY_REWARD_CHARACTER_TYPE::CHAR_JANGBI) return CHAR_ZHANGFEI;
    return enumFromName(enumName(characterType), CHAR_GUANYU);
}

std::string GameData::getWeeklyItemName(WEEKLY_REWARD_CHARACTER_TYPE characterType) const
{
    if (enumName(characterType).empty()) return "";
    std::string name(enumName(getWeeklyCharacterID(characterType)).substr(5));
    for (char& letter : name) letter = static_cast<char>(std::tolower(letter));
    return name;
}

bool GameData::isCompleteWeeklyMission() const
{
    const std::vector<WeeklyMissionData> missions = UserData::Instance()->getWeeklyMissionData();
    return missions.empty() || getIsUnlockCharacter(getWeeklyCharacterID(missions.back().characterType));
}

// A new set is due once the character of the last one is owned: on the next Friday or after a week.
bool GameData::isActiveWeeklyMission() const
{
    const UserData& user = *UserData::Instance();
    const int today = getNowWeeklyMissionDay();
    const int updated = user.weeklyMissionUpdateDate;
    if (isWeeklyPrizeWaiting()) return false; // a new set would take it away
    if (updated != 0) {
        if (!isCompleteWeeklyMission()) return false;
        const bool isFriday = world().clock().local().dayOfWeek == 5;
        return isFriday ? today != updated : today - updated > 6;
    }
    if (!user.iconDictionary.get(ICON_ID::IS_UPDATE_NOW_DAY) && isCompleteWeeklyMission()) return true;
    return user.nextWeeklyMissionDay < 1 ||
           (isCompleteWeeklyMission() && today - updated >= user.nextWeeklyMissionDay);
}

// The attendance event counts each day's mission apart.
EVENT_ID GameData::getMissionEventID(int dailyCount) const
{
    switch (dailyCount) {
    case 0:
        return EVENT_ID::DAILY_1;
    case 1:
        return EVENT_ID::DAILY_2;
    case 2:
        return EVENT_ID::DAILY_3;
    case 3:
        return EVENT_ID::DAILY_4;
    default:
        return EVENT_ID::DAILY_5;
    }
}
