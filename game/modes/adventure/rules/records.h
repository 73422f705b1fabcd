#pragma once
#include "game/core/ids/adventure.h"
#include "game/core/ids/profile_keys.h"
#include "game/localisation/text.h"
#include "game/localisation/words.h"

#include <string>
#include <string_view>
#include <vector>

namespace adventure {

// clang-format off
enum class EVENT_ON_TYPE {
    RIZUDO, GAUGE, EXP, DIAMOND, COIN, GEM, EFFECT, TRAP, SKILL, MONSTER, PET, HEART, DOUBLE, LOSE, PVE
};
enum class EVENT_EFFECT {
    gaugeup1, gaugeup2, gaugeup3, gaugedown1, gaugedown2, gaugedown3,
    passivegaugeup1, passivegaugeup2, passivegaugedown1, passivegaugedown2,
    stairsup1, stairsup2, stairsup3, stairsdown1, stairsdown2, stairsdown3,
    passivestairsup1, passivestairsup2, passivestairsdown1, passivestairsdown2,
    exp1, exp2, exp3, exp4, exp5, diamond, diamonddouble, diamondlose,
    coin1, coin2, coindouble, coinlose, gem1, gem2, gemdouble, gemlose,
    heartup1, heartdown1, effect, trap, skill, monster, pet, pve
};
enum class MISSION_ITEM {
    darkforest_chicken, darkforest_herb, darkforest_ore,
    darkforest_spider, darkforest_spidercocoon, darkforest_snake, darkforest_golem,
    magic_potion, magic_book, magic_dwarf, magic_mandragora,
    magic_imp, magic_wisp, magic_armor, magic_slime
};
// clang-format on
enum class DAILY_MISSION_TYPE { darkforest_pet, darkforest_monster, magic_pet, magic_monster };
enum class EVENT_DIRECTOR { normal, succeseshake, failshake, allshake }; // when an outcome's picture shakes
enum class FOLLOW_ENEMY { empty, zombie };
NAMED_ENUM(EVENT_SOUND, page, good, danger, find, effect, curse, heal, monster);
NAMED_ENUM(FAIRY_PRESENT, exp, dia);

// One choice of an event. None is offered in hell.
struct eventInfo
{
    EVENT_TYPE event{};
    int number = 0; // from 1
    int prob = 0;   // of success, in percent
    bool isEasy = false, isNormal = false, isHard = false;
    EVENT_DIRECTOR eventDirector{};
    EVENT_SOUND succeseSound{}, failSound{};
    Words label;

    bool isOffered(ADVENTURE_DIFFICULT difficulty) const;
    bool shakes(bool isSuccess) const;
};

struct eventEffectInfo
{
    EVENT_EFFECT key{};
    int condition = 0;        // stairs, experience or money
    float gaugeCondition = 0; // the gauge's speed or capacity
    EVENT_ON_TYPE typeID{};
    std::string_view iconName;
    Words line;             // empty where it depends on what the next stage holds
    bool isPassive = false; // for the rest of the adventure
    bool isBuff = false;
};

// A collection mission. Its goal is maxCount + level × inCrease; the level rises while that is below
// maxValue.
struct MissionInfo
{
    std::string_view text; // what is collected
    ADVENTURE_DATA_ID missionData{};
    ADVENTURE_BYTE_DATA_ID missionByteData{}; // its level
    int maxCount = 0, inCrease = 0, maxValue = 0;
    int rewardItem = 0; // diamonds
};

struct dailyMissionInfo
{
    ADVENTURE_TYPE adventureType{};
    std::string_view text; // "monster" or "pet"
    int maxCount = 0, rewardItem = 0;
};

// The daily mission that was drawn for a map. It is stored.
struct dailyMissionSaveInfo
{
    DAILY_MISSION_TYPE missionItem{};
    std::string text;
    int nowCount = 0, maxCount = 0, rewardItem = 0;
    bool isClear = false; // its reward was taken

    bool operator==(const dailyMissionSaveInfo&) const = default;
};

// What the last choice has brought.
struct ResultItem
{
    int adventureEXP = 0, adventureCoin = 0, adventureGem = 0, adventureCrystal = 0, adventureCustomPoint = 0;
    int adventureDiamond = 0;
    int adventurePassiveRizudo = 0;
    float adventurePassiveGaugeSpeed = 0;
    int adventureNextStair = 0;
    float adventureNextGaugeSpeed = 0;
    float adventureHeartGauge = 0;
    BG_EFFECT effectBg{};
    MONSTER_TYPE monsterType{};
    TRAP_TYPE trapType{};
    SKILL_TYPE skillType{};
    PET_TYPE petType{};
    ADVENTURE_BG bgType{};
    STAGE_TYPE stageType{};
    PVE_MONSTER pveMonster{};
    std::vector<eventEffectInfo> effects; // that did something, in the order of the effect table

    void ResetItem() { *this = {}; }
};

}
