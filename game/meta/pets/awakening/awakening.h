#pragma once
#include "game/core/records/pets.h"
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/run/borrowed_run.h"

// Six pets collect items in a run of their own, and are awakened with them: first into a character, then into
// its skins. Here are the numbers and the rules, which know nothing of a screen.
namespace pets {

constexpr std::string_view awakenPopupPath = "PetAwaken/petAwakenPopupPrefab";
constexpr std::string_view awakenGiftPath = "PetAwaken/petAwakenRewardPopupPrefab";
constexpr std::string_view awakenResultPath = "PetAwaken/petAwakenResultUIPrefab";

constexpr int PET_AWAKEN_MAX_PLAY_COUNT = 10; // for each pet and day
constexpr int rabbitGift = 2000;              // items, once: enough for the rabbit's first awakening

struct AwakeningPet
{
    PET_ID petID;
    CHAR_ID climber; // the pet itself as a character, for its run
    Currency items;
    DailyPlays plays;
};
const AwakeningPet& awakeningOf(PET_ID petID); // the dog's for a pet that has none

BorrowedRun awakeningRun(PET_ID petID); // the climber wears the pet's look

Reward rewardOf(const PetAwakenInfo& info, const PetAwakenSkinInfo& target);
bool canAwaken(const PetAwakenInfo& info, const PetAwakenSkinInfo& target);

// These check the profile, change it and write it once; false when they refuse.
bool awaken(const PetAwakenInfo& info, const PetAwakenSkinInfo& target);
bool takeRabbitGift();

}
