#pragma once
#include "engine/life.h"
#include "game/core/ids/adventure.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/events.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/rewards.h"
#include "game/core/ids/world.h"
#include <cstdint>
#include <optional>
#include <vector>

// What single runs and modes remember. The hub owns one of each; the mode that uses it resets it.

class EventRedlight2021YoungheeManager;

// An amount of a currency: the price of an item, or a reward.
struct GameItemInfo
{
    MONEY_TYPE moneyType{};
    int price = 0;
};

struct RewardInfo
{
    MONEY_TYPE type{};
    int count = 0;
};

// A level reached by counting something up, and the progress inside it.
struct LevelInfo
{
    int level = 1;
    int restCount = 0;
    int maxCount = 0;
};

// When a bonus letter may appear on the stairs: blocks still to be built before, then the chance in
// thousandths.
struct BonusInfo
{
    int itemPer = 1;
    int itemCount = 185;
    int coinCount = 0; // collected since the bonus stage began
};

// The same for the golden pig: steps still to climb, then the width of its chance in thousandths.
struct GoldPigItemInfo
{
    int itemPer = 2;
    int itemCount = 120;
};

// Items of the three kinds taken in a set-collection run.
struct SetCollectionItemInfo
{
    int itemCount1 = 0, itemCount2 = 0, itemCount3 = 0;
};

// A timed multiplier of coins or of the pet's experience.
struct BuffInfo
{
    bool isOn = false;
    float startTime = 0; // game seconds
    float maxTime = 0;
    int multipleCount = 0;

    void setBuff(float maxTime, int multipleCount);
    void initBuffInfo() { *this = {}; }
};

// A medal won in the last run that is still to be announced.
struct MedalEffectInfo
{
    bool isOnEffect = false;
    MEDAL_TYPE medalOn = MEDAL_TYPE::BRONZE;
    MEDAL_TYPE medalOff = MEDAL_TYPE::BRONZE; // the one held before
};

// What a run has brought so far; read by the result, the titles and the event missions.
struct GameScoreInfo
{
    int score = 0;
    int coin = 0, gem = 0, crystal = 0;
    int getGoldPig = 0, getGemDuck = 0, getTorch = 0;
    int elevator = 0;
    bool isWinPvp = false;
    int fourPvpTropy = 0;
    bool isEmptyPet = true; // no pet has been credited with this run's experience yet
    bool isBonusPlay = false;
    float petExp = 0;
    int slot = 0;
    bool isWinPveTeam = false;
    int teamTokens = 0; // earned in a team fight

    void initInfo() { *this = {}; }
};

// The boss dungeon chosen, its reward box and how the run ended.
struct DungeonInfo
{
    DUNGEON_ID dungeonID{};
    DUNGEON_LEVEL dungeonLevel{};
    std::vector<GameItemInfo> rewardList;
    bool isSuccess = false;

    void initInfo();
};

// What is left of a chase after the run; stair and pace belong to the StairChaser.
struct ChaserInfo
{
    bool isCatch = false;
};

using GhostInfo = ChaserInfo;
using VirginghostInfo = ChaserInfo;

struct EventSchoolInfo : ChaserInfo
{
    int speedLevel = 0;
    EVENT_NEWSCHOOL2021_CHARACTER_ID characterID{};
};

// The red-light mode: who moves while the doll looks falls.
struct RedlightModeInfo
{
    bool isDanger = false; // she looks
    int rank = 0;          // rivals that have reached the goal
    int conditionCount = 0;
    Ref<EventRedlight2021YoungheeManager> youngheeManager;
    int round = 0;
    int patternIndex = 0;
    bool isOnCritically = false;    // the player stepped in her critical phase
    float minTime = 0, maxTime = 0; // how long she keeps looking

    void initRedlightModeInfo();
    // Draws how she turns from now on; near the goal an unusual pattern is twice as likely.
    void setPatternIndex(int goal, int staircaseCount);
};

struct TutorialGuideInfo
{
    bool isActive = false;
    bool isPauseGuage = false;
    bool isOnLeft = false, isOnRight = false; // which button the guide asks for

    void initInfo() { *this = {}; }
};

struct WorldStageInfo
{
    WORLD_COUNTRY_ID countryID{};
    WORLD_LEVEL_ID levelID{};
    int stageIndex = 0;
    WORLD_STAGE_TYPE stageType{};
    int conditionCount = 0; // stairs to climb
    float startSpeed = 0;
    int bossLevel = 0;
    int nextSkillRizudo = 0; // the stair of the boss's next skill

    void initStage() { stageIndex = 0; }
    void setStageInfo(WORLD_COUNTRY_ID countryID, WORLD_STAGE_TYPE stageType, WORLD_LEVEL_ID levelID,
                      int stageIndex, int conditionCount, float startSpeed, int bossLevel);
    void setNextSkillRizudo(int nowRizudo, int min, int max); // max is excluded
};

struct AdventureInfo
{
    adventure::ADVENTURE_TYPE adventureID{};
    adventure::ADVENTURE_DIFFICULT difficultID{};
    int stageIndex = 0;
    float startSpeed = 0;
    int stageCondiction = 0; // stairs that clear a stage
    int maxStage = 0;
    int fairyPresent = 0; // the stage after which the fairy brings a present
};

// What the choices of the running adventure have added up to, and what the next stage looks like. The
// operations also clear the adventure's pieces off the stairs; the adventure mode defines them.
struct AdventureStageInfo
{
    adventure::EVENT_TYPE banEvent{};
    int adventureEXP = 0, adventureCoin = 0, adventureGem = 0, adventureCrystal = 0, adventureCustomPoint = 0;
    int adventureDiamond = 0;
    float adventurePassiveSpeed = 0;
    int adventurePassiveRizudo = 0;
    int adventureTrapNextStair = 0;
    float adventureHeart = 0; // change of the gauge's capacity
    int pveDamage = 0;
    adventure::BG_EFFECT adventureEffectID{};
    adventure::MONSTER_TYPE adventureMonsterID{};
    int monsterCondition = 0;
    adventure::TRAP_TYPE adventureTrapID{};
    bool isTrapTime = false;
    adventure::SKILL_TYPE adventureSkillID{};
    int adventureSkillCount = 0;
    adventure::ADVENTURE_BG adventureBgID{};
    adventure::STAGE_TYPE stageTypeID{};
    adventure::PVE_MONSTER pveMonsterID{};
    int reviveCount = 0;
    std::vector<adventure::PET_TYPE> petList;
    int enemyNextStair = 0;

    void addAdventureItem(int EXP, int Coin, int Gem, int Crystal, int CustomPoint, int Diamond,
                          int PassiveRizudo, float PassiveSpeed, float Heart, adventure::PET_TYPE addPet,
                          int pveDamage);
    void setAdventureMode(adventure::BG_EFFECT EffectID, adventure::MONSTER_TYPE MonsterID,
                          adventure::TRAP_TYPE TrapID, adventure::SKILL_TYPE SkillID,
                          adventure::ADVENTURE_BG BackGroundID);
    void resetStageItem();
    void updateSkillCount(int nowCount, int minCount, int maxCount); // both ends included
};

// The box that the player took after a Christmas 2020 run.
struct EventChristmas2020RewardInfo
{
    EVENT_CHRISTMAS2020_REWARD_BOX_ID boxID{};
    MYSTERY_ITEM_TYPE itemType{};
    int conditionID = 0;
    int conditionCount = 0;
    std::optional<EVENT_CHRISTMAS2020_REWARD_ID> rewardID;
};
