#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include <cstdint>
#include <map>
#include <string>

// What players of an online match know of each other. The local player's record also keeps the totals that
// the save holds.
struct PlayerInfo
{
    CHAR_ID charID{};
    PET_ID petID{};
    std::string name;
    int winCount = 0, loseCount = 0; // one-on-one races, all time
    int nowWinCount = 0;             // in this series of rematches
    std::string userID;
    bool isDrop = false;   // left while the match panel was up
    int randomCharID = -1; // drawn for a player of the random character; −1 for none
    int randomSkinIndex = -1;
    int skinIndex = 0;
    std::string charTitle;
    std::map<CUSTOM_ID, std::uint8_t> customDic{
        {CUSTOM_ID::body, 255},    {CUSTOM_ID::hair, 255},     {CUSTOM_ID::face, 255},
        {CUSTOM_ID::top, 255},     {CUSTOM_ID::pants, 255},    {CUSTOM_ID::shoes, 255},
        {CUSTOM_ID::accessory, 0}, {CUSTOM_ID::accessory2, 0}, {CUSTOM_ID::wing, 0},
        {CUSTOM_ID::best, 0},      {CUSTOM_ID::effect, 0}};
    int successiveCount = 0;
    int pvpFourTrophyCount = 0;
    int pvpFourTrophyTopTier = 0;      // the highest tier whose reward was handed out
    int pvpFourTrophyCurrentCount = 0; // trophies when the lobby last showed the tier
    int tokenCount = 0;
    int pveTeamMonsterExp = 0;
    int pveLevel = 0;
    int pveTeamSkillLevel = 0;
    int pvePower = 0;
    int pveBestDamage = 0;

    void initInfo() { isDrop = false; }
};

PlayerInfo& localPlayer(); // the one that the hub holds
