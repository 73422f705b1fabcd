#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"

#include <tuple>

// Talismans are collected on the stairs of the ghost village and thrown at the ghost of a stage. Once it is
// worn down, a battle decides. The last stage has none, and pays a drawn reward again and again.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace ghost_hunt {

constexpr std::string_view popupPath = "Event/EventShinbi2023/EventShinbi2023popupPrefab";
constexpr std::string_view battlePath = "Event/EventShinbi2023/EventShinbi2023MiniGamePrefab";
constexpr std::string_view toyCouponPath = "Event/EventShinbi2023/EventShinbi2023ToyCouponPrefab";
constexpr std::string_view resultPath = "Event/EventShinbi2023/EventShinbi2023ResultUIPrefab";

constexpr int couponStage = 6; // the first with the coupon's button
constexpr int finalStage = 10;
constexpr int USE_ITEM_COUNT = 30;
constexpr int MAX_CHALLENGE_COUNT = 10;

constexpr Currency talismans{EVENT_ID::EVENT_SHINBI2023_ITEM_COUNT, "icon_shinbi2023_talisman"};
constexpr ProfileNumber levelIndex = EVENT_BYTE_ID::EVENT_SHINBI2023_LEVEL_INDEX;
constexpr ProfileNumber attacks = EVENT_BYTE_ID::EVENT_SHINBI2023_MONSTER_GAUGE; // since the last battle
constexpr ProfileNumber hasMet = ONOFF_ID::IS_NEW_EVENT_SHINBI2023_START;

constexpr Price attackPrice{talismans, USE_ITEM_COUNT};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_SHINBI2023_CHALLENGE_COUNT,
                                  .most = MAX_CHALLENGE_COUNT,
                                  .video = VIDEO_TYPE::event_shinbi2023_charge};
inline constexpr BorrowedRun talismanRun{
    .mode = MODE_ID::EVENT_SHINBI2023, .map = MAP_ID::MAP_GHOSTVILLAGE, .plays = &plays};

// The names are part of those of pictures and voices.
NAMED_ENUM(SHINBI_MONSTER, shinbi, dokkaebibul, heukjingwi, hyeonrang, joseongakgwi, geusonsaee, hyeongwi,
           inhyeongsulsah);
NAMED_ENUM(SHINBI_BG, tomb, bamboo, town);

struct monsterInfo
{
    SHINBI_MONSTER monsterID{};
    int amulet = 0, failAmulet = 0; // attacks before the first battle, and before each later one
    SHINBI_BG monster_bg{};
    int heartCount = 0, maxheartCount = heartCount;
    bool isFailCheck = false; // a battle was started
    int failCount = 0;
    bool isClear = false;

    int attacksNeeded() const { return isFailCheck ? failAmulet : amulet; }
    bool isSound() const;

    static constexpr std::string_view savedClass = "EventShinbi2023PopupManager+monsterInfo";
    static constexpr std::string_view savedNames[] = {"_monsterID",   "_amulet",     "_failAmulet",
                                                      "_monster_bg",  "_heartCount", "_maxheartCount",
                                                      "_isFailCheck", "_failCount",  "_isClear"};
    static auto savedMembers(auto& self)
    {
        return std::tie(self.monsterID, self.amulet, self.failAmulet, self.monster_bg, self.heartCount,
                        self.maxheartCount, self.isFailCheck, self.failCount, self.isClear);
    }
};

int nowStage();
monsterInfo currentMonster();
int attacksLeft();
std::optional<Reward> rewardOf(int stage); // unset: drawn
void forgetBattles();                      // every stage is as at first

// These check the profile, change it and write it once; false when they refuse.
bool attack();
bool beginBattle();
void endBattle(const monsterInfo& outcome); // a won stage's reward is granted, and shown later
bool claimFinalReward(Callback<> closed);

}
