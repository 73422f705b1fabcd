#pragma once
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"

#include <array>

// A track of fifteen steps, one for every thousand stairs of the runs that have a result of their own. Each
// has a reward for everybody and one for those who have bought the pass. There are no seasons: nothing of it
// is ever reset.
namespace pass {

constexpr int max_reward = 15, step_total = 1000;

constexpr ProfileNumber passTotal = INTEGER_ID::PASS_TOTAL_SCORE;
constexpr ProfileNumber isBought = ONOFF_ID::IS_BUY_DUZAZIDEPASS;

enum class BUTTON_TYPE { FREE, PASS };

const Reward& rewardOf(int step, BUTTON_TYPE side);
int rewardStep(); // the last one that is reached, from 0

// What was collected, as the profile has it when this is made. Records that are missing or can't be read are
// stored afresh.
class DuzazidePassManager
{
public:
    DuzazidePassManager() { loadData(); }

    bool isCollected(int step, BUTTON_TYPE side) const;
    bool isWaiting(int step, BUTTON_TYPE side) const;
    int firstWaitingStep() const; // `max_reward` when nothing waits
    bool checkIsCompleteMission() const { return firstWaitingStep() < max_reward; }

    bool collect(int step, BUTTON_TYPE side); // false unless it was waiting

private:
    struct DuzazidePassMissionData
    {
        bool isGetReward = false, isGetPassReward = false;
    };

    void loadData();
    void store() const;

    std::array<DuzazidePassMissionData, max_reward> records;
};

}
