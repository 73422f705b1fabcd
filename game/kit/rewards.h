#pragma once
#include "engine/life.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/rewards.h"

#include <initializer_list>
#include <string>
#include <vector>

// Something that the player gets. Which members count depends on the kind:
//
//     Reward{.type = MYSTERY_ITEM_TYPE::GOLD, .count = 300}
//     Reward{.type = MYSTERY_ITEM_TYPE::SKIN, .charID = CHAR_ID::CHAR_ELF, .skinIndex = 2}
struct Reward
{
    MYSTERY_ITEM_TYPE type{};
    int count = 1; // the amount; of RIZUDO_SKIN and BUTTON_SKIN their identifier, of a custom part its value
    CHAR_ID charID{};
    PET_ID petID{};
    MAP_ID mapID{};
    int skinIndex = 0; // also the slot of a custom part, the emoticon, or the number of an EVENT_SET
};

// Grants rewards and stores the profile, in one step; nothing is shown. What must change together with them
// (a ticket taken, a box emptied) is changed before the call and stored by the same write.
void grantReward(const Reward& reward);
void grantRewards(const std::vector<Reward>& rewards);

// Shows what was granted already, one popup after the other; `closed` runs once, after the last one.
void showRewards(std::vector<Reward> rewards, Callback<> closed = {});

// Both: granted at once, shown then. Closing the popup early, or the whole game, loses nothing.
void showRewardPanel(const Reward& reward, Callback<> closePanel = {});
void showRewardPanel(std::vector<Reward> rewards, Callback<> closePanel = {});

// For lists and cells: the picture of a reward, and its amount ("x300") or name.
std::string rewardPicture(const Reward& reward);
std::string rewardText(const Reward& reward);
