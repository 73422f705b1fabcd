#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"

// Tribesmen are spent in battles that run by themselves: 42 stages lead twice through four areas, and a
// hidden one can be fought for ever.
namespace stone_age {

constexpr std::string_view popupPath = "Event/EventStoneAge2022/EventStoneAge2022PopupPrefab";
constexpr std::string_view resultPath = "Event/EventStoneAge2022/EventStoneAge2022ResultUIPrefab";

constexpr int MaxLevel = 42;
constexpr int EVENT_STONEAGE_CHALLENGE_MAX_COUNT = 10;
constexpr int primitiveSalesman = 13; // his skin

constexpr Currency tribesmen{EVENT_ID::EVENT_STONEAGE2022_ITEM_COUNT, "icon_stoneage_tribesman"};
constexpr ProfileNumber enemiesLeft = EVENT_ID::EVENT_STONEAGE2022_ENEMY_COUNT; // by a lost battle
constexpr ProfileNumber stagesCleared = EVENT_BYTE_ID::EVENT_STONEAGE2022_STAGE_LEVEL;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_SUMMER2022;

inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_STONEAGE2022_CHALLENGE_COUNT,
                                  .most = EVENT_STONEAGE_CHALLENGE_MAX_COUNT,
                                  .video = VIDEO_TYPE::event_stoneage2022_charge};
inline constexpr BorrowedRun tribeRun{.mode = MODE_ID::EVENT_MODE,
                                      .map = MAP_ID::MAP_STONEAGE,
                                      .character = CHAR_ID::CHAR_SALESMAN,
                                      .skinIndex = primitiveSalesman,
                                      .plays = &plays,
                                      .event = "stone_age"};

// The names are part of those of pictures.
NAMED_ENUM(STAGE_AREA, grass, desert, jungle, volcano, hidden);

struct StoneAgeStageInfo
{
    STAGE_AREA areaID;
    int areaShadow; // which spot of its area it is, from 1
    Vec2 areaPosition;
    int hp;
    std::string_view enemyKey;
    std::optional<Reward> reward; // unset: drawn

    bool isTribe() const { return enemyKey == "enemy"; }
};

int StageLevel(); // the stage to be fought, from 1
const StoneAgeStageInfo& stoneAgeStageInfo(int stage);
inline const StoneAgeStageInfo& currentStage() { return stoneAgeStageInfo(StageLevel()); }

int sizeLevel(int count); // of an army, 1…7

// Both sides lose alike, and never more than the smaller one has. A tie is won.
struct Battle
{
    int player = 0, enemy = 0;

    void step();
    bool isOver() const { return player < 1 || enemy < 1; }
    bool isWon() const { return enemy < 1; }
};

Battle nextBattle();
void storeOutcome(const Battle& battle); // with the reward of a win, in one write

}
