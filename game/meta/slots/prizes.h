#pragma once
#include "game/core/ids/profile_keys.h"
#include "game/kit/rewards.h"
#include "game/kit/slot_machine.h"
#include "game/profile/profile_number.h"

// What the machines pay, and what a spin changes in the profile.
namespace slots {

constexpr ProfileNumber goldGauge = EVENT_BYTE_ID::EVENT_REWARD_SLOT_COUNT;
constexpr ProfileNumber rewardSpinsToday = INTEGER_ID::SLOT_REWARD_COUNT;
constexpr ProfileNumber shopSpinsToday = EVENT_BYTE_ID::SLOT_CRYSTAL_VIDEO_COUNT; // of crystals and points
constexpr int SLOT_CRYSTAL_MAX_VIDEO = 10;

struct Prize
{
    Reward reward;
    int heap = 0;   // how large it looks on a reel
    int copies = 0; // in a fresh bag

    std::string symbol() const { return heapPicture(reward, heap); }
};

std::vector<Prize> prizesOf(SlotCabinet machine); // those in its bag
SlotCabinet rewardMachine();                      // the gold one when the gauge is full

// Each draws the prize, counts the spin and grants, in one write.
Prize spinRewardSlot();
Prize spinShopSlot(SlotCabinet machine);

int secondsToNextSpin(); // of the reward slot; 0 when it is ready
bool hasRestedSinceVideo();

}
