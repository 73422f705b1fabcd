#pragma once
#include "game/core/ids/events.h"
#include "game/kit/rewards.h"
#include "game/profile/profile_number.h"
#include "game/screens/episodes/episodes.h"

#include <span>

// Eleven ghosts hide behind the things of one room. One at a time is found, chased up the stairs until its HP
// are gone, and leaves two rewards.
//
// Here are the episode's numbers and its rules, which know nothing of a screen.
namespace ghost_house {

constexpr EpisodeCostume costume{CHAR_ID::CHAR_SALESMAN, 8};

constexpr ProfileNumber ghostNumber =
    EPISODE_BYTE_DATA_ID::GHOSTHOUSE_LEVEL;                            // of the present or last one, from 1
constexpr ProfileNumber damage = EPISODE_DATA_ID::GHOSTHOUSE_GHOST_HP; // that it has taken
constexpr ProfileNumber chainLevel = EPISODE_BYTE_DATA_ID::GHOSTHOUSE_GHOST_LEVEL; // catches in a row
constexpr ProfileNumber halfTaken = EPISODE_BYTE_DATA_ID::GHOSTHOUSE_REWARD_COUNT;
constexpr ProfileNumber catchCount =
    EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CATCH_COUNT; // those who are gone for good

struct Ghost
{
    Reward half, last;               // at half of its HP, and at none
    std::string_view name = "ghost"; // in those of its pictures
};

std::span<const Ghost> ghosts();
const Ghost& currentGhost();
std::string ghostIcon();
int ghostsLeft();

int fullHp();
int hpLeft();             // never below 0
int hitsFor(int catches); // twice as many on the featured day

std::optional<EVENT_GHOSTHOUSE_ROOM_ITEM_ID> hauntedItem(); // behind which the present ghost was found
void findGhost(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID);       // the next one becomes the present one; writes

bool isRewardDue();                 // no chase starts until it is taken
std::optional<Reward> takeReward(); // granted and stored, not shown; with the last one the ghost is gone

}
