#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/world.h"
#include "game/core/records/run.h"

#include <string>

// The balance of the game: how fast somebody climbs, how much a level needs, what a stage pays. A level
// outside its table counts as the nearest one inside, since levels come from saves.
struct GameLevelData
{
    // Coin items and pet-experience items share one curve; each level beyond the first adds 20 percent.
    static LevelInfo getItemLevel(); // of what the player holds
    static LevelInfo getItemLevel(int itemCount);
    static LevelInfo getPetExpLevel();
    static LevelInfo getPetExpLevel(int itemCount) { return getItemLevel(itemCount); }
    static constexpr int getItemCoinBuff(int level) { return 20 * (level - 1); }
    static constexpr int getPetExpBuff(int level) { return 20 * (level - 1); }

    static std::string getModeFlagName(MODE_ID modeID, int score); // the rank that a best score earns
    static int getMedalLevel(MEDAL_TYPE medalType);                // 1…7

    // Dragon mode: eggs that unlock a dragon, stairs to the next egg, and the stair after which it lies.
    static int getDragonUnlockCount(CHAR_ID dragonCharID);
    static constexpr int getDragonEggRizudo(int index) { return 100 * (index + 1); }
    static constexpr int getDragonEggMaxRizudo(int index)
    {
        return index < 0 ? 0 : 100 * (index + 1) + 50 * index * (index + 1);
    }

    // Somebody who is chased: seconds for each stair, and how much faster he gets on the way.
    static float getThiefSpeed(int level);
    static float getThiefDecreaseSpeed(int level);
    static int getThiefModeReward(int level); // coins
    static float getGhostSpeed(int level);
    static float getGhostRandomSpeed();
    static float getGhostLevelSpeed(int level);
    static float getGhostDecreaseSpeed(int level) { return getThiefDecreaseSpeed(level + 1); }
    static int getGhostHp(int level);
    static float getVirginSpeed(int level); // the event mode's ghost
    static float getVirginghostDecreaseSpeed(int level) { return getGhostDecreaseSpeed(level); }

    static RewardInfo getEventModeReward(int level); // of a stage, from 0

    struct WorldBossSpeed
    {
        float updateTime = 0;    // seconds for each stair
        float low = 0, high = 0; // added to it when he falls behind or leads
        float upSpeed = 0;
        float skillSpeed = 0;
    };
    static WorldBossSpeed getWorldBossSpeed(WORLD_COUNTRY_ID countryID, int level); // from 0

    struct SpurtLevelInfo
    {
        float maxTime = 0;
        int rizudo = 0;
    };
    static SpurtLevelInfo getSpurtLevel(int level); // from 1

    static int AdventureMaxExp(int level); // experience that passes a level
};
