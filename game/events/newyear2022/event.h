#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// Rice cakes buy a game of throwing them into a tiger's mouth. Each game won is a tiger point, and the points
// buy six rewards, one after the other.
namespace newyear2022 {

constexpr std::string_view popupPath = "Event/EventNewyear2022/eventNewyear2022PopupPrefab";
constexpr std::string_view minigamePath = "Event/EventNewyear2022/eventNewyear2022MinigamePrefab";
constexpr std::string_view resultPath = "Event/EventNewyear2022/eventNewyear2022ResultPopupPrefab";

constexpr int EVENT_NEWYEAR2022_NEED_ITEM_COUNT = 7;

constexpr Currency riceCakes{EVENT_ID::EVENT_NEWYEAR2022_ITEM_COUNT, "icon_newyear2022_ricecake"};
constexpr Price gamePrice{riceCakes, EVENT_NEWYEAR2022_NEED_ITEM_COUNT};
constexpr ProfileNumber tigerPoints = EVENT_BYTE_ID::EVENT_NEWYEAR2022_TIGER_POINT;
constexpr ProfileNumber rewardCount = EVENT_BYTE_ID::EVENT_NEWYEAR2022_REWARD_COUNT;

struct Step
{
    int points; // that its reward needs
    Reward reward;
    int throws; // to hit in each of its games
    Reward win; // of each game
};
std::span<const Step> steps();

bool isComplete();
int getNeedTigerPoint();
int getMaxPlayCount();
bool isRewardDue();
bool mayStart();

// One sweep of the head, in seconds: faster with every hit, slower with every second chance.
constexpr float sweepTime(int hits, int retries)
{
    return 0.75f - 0.08f * static_cast<float>(hits) + 0.06f * static_cast<float>(retries);
}
constexpr bool isHit(float headX) { return headX >= -23 && headX <= 23; }

// Each checks the profile, changes it and writes it once.
bool payForGame();
std::vector<Reward> winGame(); // what was granted, and is yet to be shown
bool claimStep(Callback<> closed);

}
