#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"
#include "game/visuals/LayerRig.h"

#include <span>

// Swords from the stairs pay for explorations of five dungeons. What is found there is forged into the
// warrior's equipment, whose attack points open deeper dungeons, and into rewards.
//
// Here are the event's numbers and its rules, which know nothing of a screen; its tables are in tables.cpp.
namespace summer2021 {

enum class EVENT_SUMMER2021_DUNGEON_ID { level1, level2, level3, level4, level5 };
enum class EVENT_SUMMER2021_ITEM_ID {
    amethyst,
    bone,
    iron,
    lava,
    stone,
    wood,
    jelly,
    cloud,
    soul,
    star,
    max
};
enum class EVENT_SUMMER2021_SHOP_TAP_ID { weapon, helmet, armor, shield, accessory, reward };
enum class EVENT_SUMMER2021_DUNGEON_LEVEL { easy, normal, hard };
enum class EVENT_SUMMER2021_DUNGEON_CLEAR_LEVEL { fail, success, great, legend };

using DungeonID = EVENT_SUMMER2021_DUNGEON_ID;
using Material = EVENT_SUMMER2021_ITEM_ID;
using ShopTab = EVENT_SUMMER2021_SHOP_TAP_ID;
using Difficulty = EVENT_SUMMER2021_DUNGEON_LEVEL;
using Grade = EVENT_SUMMER2021_DUNGEON_CLEAR_LEVEL;

constexpr std::string_view popupPath = "Event/EventSummer2021/EventSummer2021PopupPrefab";
constexpr std::string_view resultPath = "Event/EventSummer2021/EventSummer2021ResultUIPrefab";

constexpr int EVENT_SUMMER2021_CHALLENGE_MAX_COUNT = 10;
constexpr int dungeonCount = 5;

constexpr Currency swords{EVENT_ID::EVENT_SUMMER2021_ITEM_COUNT, "icon_summer2021_sword"};
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_SUMMER2021;
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_SUMMER2021_CHALLENGE_COUNT,
                                  .most = EVENT_SUMMER2021_CHALLENGE_MAX_COUNT,
                                  .video = VIDEO_TYPE::event_summer2021_charge};

Currency material(Material itemID);

struct EventSummerRewardInfo // so many of a material: found, needed, or its weight in a draw
{
    Material itemID{};
    int count = 0;
};

// --- The warrior

int wornPart(ShopTab tapID); // 0: none
int getAttackPoint(ShopTab tapID, int conditionID);
int getCharacterAttackPoint();
PlayerCustomMove warrior();
std::string warriorFigure();

inline constexpr BorrowedRun towerRun{.mode = MODE_ID::EVENT_MODE,
                                      .map = MAP_ID::MAP_DRAGONTOWER,
                                      .character = CHAR_ID::CHAR_CUSTOM,
                                      .plays = &plays,
                                      .event = "summer2021",
                                      .figure = warriorFigure};

// --- The dungeons

struct Dungeon
{
    const char *korean, *english;
    int unlockAttack;
    int foundWhenHard; // so many of its first materials
    std::initializer_list<Material> materials;
};
struct Finds
{
    int draws;
    EventSummerRewardInfo weights[5];
};
extern const Dungeon dungeons[dungeonCount];
extern const Finds findsByGrade[dungeonCount][4];

ProfileNumber getDungeonIsUnlockDataID(DungeonID id);
bool isOpen(DungeonID id);
bool isListed(DungeonID id); // the last one shows itself to who wears a warrior's piece
bool canUnlock(DungeonID id);
bool isLockHinting(DungeonID id);
bool unlock(DungeonID id); // and marks what it brings to the shop as new
Price explorationPrice(DungeonID id);
Difficulty difficulty(DungeonID id);

struct Exploration
{
    DungeonID dungeon{};
    Grade grade{};
    std::vector<EventSummerRewardInfo> found;
};
// Pays, draws and stores in one write; nothing when it refuses.
std::optional<Exploration> explore(DungeonID id);

// --- The shop

struct ShopItem
{
    ShopTab tab;
    EVENT_SUMMER_SHOP_REWARD_ID kind;
    int value;
    DungeonID from;
    int attack;
    EventSummerRewardInfo needs[4];

    std::span<const EventSummerRewardInfo> recipe() const;
    Reward reward() const;
};
extern const std::span<const ShopItem> shopItems;

std::vector<const ShopItem*> listedItems(ShopTab tapID);
std::vector<Material> listedMaterials();
bool isDone(const ShopItem& item); // owned, or out of stock
bool isComplete();                 // nothing is left to make
bool canMake(const ShopItem& item);
bool make(const ShopItem& item); // pays, grants and stores in one write; nothing is shown
void wear(const ShopItem& item);
bool isMarkedNew(const ShopItem& item);
void unmark(const ShopItem& item);

}
