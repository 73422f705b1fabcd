#include "game/core/records/modes.h"
#include "game/core/GameData.h"
#include "game/localisation/LanguageMgr.h"

std::string ModeInfo::getNameText() const { return LanguageMgr::Instance()->getModeName(modeID); }

void GameData::_initMode()
{
    using enum MODE_ID;
    using enum MODE_UNLOCK_ID;
    ModePath.clear();
    ModePath.set(NORMAL, {NORMAL, "duzazide", EMPTY, 0});
    ModePath.set(TIME_ATTACK, {TIME_ATTACK, "time", EMPTY, 0});
    ModePath.set(WAVE, {WAVE, "wave", EMPTY, 0});
    ModePath.set(THIEF, {THIEF, "thief", EMPTY, 0});
    ModePath.set(MEGAVOLT, {MEGAVOLT, "volt", EMPTY, 0});
    ModePath.set(HARD, {HARD, "hard", BEST, MODE_HARD_UNLOCK_COUNT});
    ModePath.set(RELAY, {RELAY, "relay", EMPTY, 0});
    ModePath.set(DRAGON, {DRAGON, "dragon", CHARACTER, DRAGON_UNLOCK_CHARACTER});
    ModePath.set(BATTLE, {BATTLE, "battle", EMPTY, 0});
    ModePath.set(STAGE, {STAGE, "stage", EMPTY, 0});
    ModePath.set(TORCH, {TORCH, "night", EMPTY, 0});
    ModePath.set(TEAM, {TEAM, "team", CHARACTER, TEAM_UNLOCK_CHARACTER});
    ModePath.set(GLASS, {GLASS, "glass", EMPTY, 0});
    ModePath.set(SPURT, {SPURT, "spurt", EMPTY, 0});
    ModePath.set(TIME_SECOND, {TIME_SECOND, "timesecond", EMPTY, 0});
    ModePath.set(DRIBBLE, {DRIBBLE, "dribble", EMPTY, 0});
}

namespace {

struct Step
{
    int condition;
    int reward; // gems
    MODE_ID mode = MODE_ID::NORMAL;
};

constexpr Step bestSteps[] = {
    {100, 50}, {150, 50}, {200, 50}, {250, 50}, {300, 50}, {350, 60}, {400, 60},  {450, 60},
    {500, 60}, {550, 60}, {600, 70}, {700, 70}, {800, 70}, {900, 70}, {1000, 70},
};

constexpr Step totalSteps[] = {
    {500, 50},   {1000, 50},  {1500, 50},   {2500, 50},   {3500, 50},   {4500, 60},
    {6000, 60},  {7500, 60},  {9500, 60},   {11000, 60},  {13000, 60},  {16000, 70},
    {18000, 70}, {21000, 70}, {24000, 70},  {27000, 70},  {31000, 80},  {34000, 80},
    {38000, 80}, {42000, 80}, {46000, 80},  {51000, 90},  {55000, 90},  {60000, 90},
    {65000, 90}, {71000, 90}, {76000, 100}, {82000, 100}, {87000, 100}, {93000, 100},
};

constexpr Step pvpSteps[] = {
    {10, 50},  {30, 50},  {60, 50},  {100, 50}, {150, 50}, {210, 60},  {280, 60},  {360, 60},
    {450, 60}, {550, 60}, {660, 70}, {780, 70}, {910, 70}, {1050, 70}, {1200, 70},
};

using enum MODE_ID;
// The conditions of the time attack are hundredths of a second.
constexpr Step modeSteps[] = {
    {3000, 40, TIME_ATTACK}, {100, 40, WAVE},         {150, 40, MEGAVOLT},     {2800, 50, TIME_ATTACK},
    {200, 50, WAVE},         {200, 50, MEGAVOLT},     {2600, 60, TIME_ATTACK}, {300, 60, WAVE},
    {250, 60, MEGAVOLT},     {2400, 70, TIME_ATTACK}, {400, 70, WAVE},         {300, 70, MEGAVOLT},
    {2200, 80, TIME_ATTACK}, {500, 80, WAVE},         {350, 80, MEGAVOLT},
};

}

// Best scores and modes ask for three such runs; totals and wins are counted up to the condition.
void GameData::_initMission()
{
    MissionPath.clear();
    const auto fill = [this](MISSION_TYPE type, std::span<const Step> steps, bool isThreeRuns) {
        std::vector<MissionInfo>& missions = MissionPath.set(type, {});
        for (const auto& [condition, reward, mode] : steps) {
            const int level = static_cast<int>(missions.size()) + 1;
            missions.push_back({level, condition, isThreeRuns ? 3 : condition, reward, mode});
        }
    };
    fill(MISSION_TYPE::BEST, bestSteps, true);
    fill(MISSION_TYPE::TOTAL, totalSteps, false);
    fill(MISSION_TYPE::PVP_WIN, pvpSteps, false);
    fill(MISSION_TYPE::MODE, modeSteps, true);
}

void GameData::_initBuff()
{
    for (BUFF_ID id : enumValues<BUFF_ID>()) buffInfoDic[id] = false;
}
