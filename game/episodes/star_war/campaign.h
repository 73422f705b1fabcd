#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <array>
#include <optional>

// The campaign without its screens: stars buy battles, battles bring star stones, and those buy upgrades.
namespace star_war {

constexpr Currency starStock{EPISODE_DATA_ID::STARWAR_ITEM_COUNT, "ui_episode_starwar_item_star"};
constexpr Currency starStones{EPISODE_DATA_ID::STARWAR_UPGRADE_ITEM_COUNT, "starwar_stone"};
constexpr ProfileNumber stageLevel = EPISODE_BYTE_DATA_ID::STARWAR_STAGE_LEVEL; // the first stage not yet won
constexpr ProfileNumber wasFrontierTried = ONOFF_ID::IS_RETRY_CHECK_EPISODE_STARWAR;
constexpr ProfileNumber wasLevelTold = ONOFF_ID::IS_STARWAR_DIALOG;

// --- The squad

NAMED_ENUM(UPGRADE_CHARACTER, salesman, cheerleader, sheriff, boxer, luna, walter);
constexpr int heroCount = 6, upgradableCount = 4, topUpgrade = 20;

struct characterUpgrade
{
    int upgradeLevel = 0;
    bool isActive = false; // has joined
};

// Each one's upgrades strengthen the whole squad.
struct Squad
{
    std::array<characterUpgrade, heroCount> upgradeDic{{{0, true}}};

    characterUpgrade& operator[](UPGRADE_CHARACTER id) { return upgradeDic[static_cast<std::size_t>(id)]; }
    const characterUpgrade& operator[](UPGRADE_CHARACTER id) const
    {
        return upgradeDic[static_cast<std::size_t>(id)];
    }
    int level(UPGRADE_CHARACTER id) const { return (*this)[id].upgradeLevel; }

    int attack(UPGRADE_CHARACTER id) const;
    int health() const { return 400 + 400 * level(UPGRADE_CHARACTER::cheerleader); }
    int heal() const { return 20 * level(UPGRADE_CHARACTER::cheerleader); }
    int slowPercent() const { return 10 * level(UPGRADE_CHARACTER::sheriff); }
    int bonusChances() const { return level(UPGRADE_CHARACTER::sheriff) / 7; }
    int criticalPercent() const { return 5 * level(UPGRADE_CHARACTER::boxer); }
    bool areAtTop(int count) const; // the first so many
};

std::optional<Squad> readSquad(); // unset: missing or damaged
Squad storedSquad();
void storeSquad(const Squad& squad); // without a flush
void settleSquad();                  // writes a record in place of a missing or unreadable one

std::optional<Price> upgradePrice(UPGRADE_CHARACTER id); // unset at the top

constexpr Reward squadReward = Reward::customPart(CUSTOM_ID::effect, CUSTOM_EFFECT_ID::starlight);

// Pays, raises and writes once; the last upgrade of all grants `squadReward` with it.
bool buyUpgrade(UPGRADE_CHARACTER id);

// --- The stages

enum class MONSTER_TYPE {
    non,
    lala,
    enemy1,
    enemy2,
    enemy3,
    middleboss1,
    middleboss2,
    boxer,
    luna,
    walter,
    nemesis,
    hidden
};

constexpr int MAX_STAGE = 12; // of each map
constexpr int hiddenStage = 2 * MAX_STAGE;

struct monsterInfo
{
    int hp, atk;
    float timingSpeed; // seconds from one end of the bar to the other
    int playItem, failPlayItem, starStone, retryStarStone;
    std::array<MONSTER_TYPE, 4> monsters;

    int monsterCount() const;
};
const monsterInfo& stageInfo(int stage);

constexpr bool isLastStage(int stage) { return stage % MAX_STAGE == MAX_STAGE - 1; }
constexpr bool isBossStage(int stage) { return stage % MAX_STAGE > 0 && stage % 2 == 0; }

bool isHiddenStageOpen();
Price entryPrice(int stage);
bool enterStage(int stage); // pays and writes; false without the stars

struct Spoils
{
    int stones = 0;
    std::optional<Reward> reward;
};
Spoils winStage(int stage); // all of it is granted and written at once

}
