#pragma once
#include "tests/support/player.h"

// Waits for a reward's popup and closes it; false when none comes.
inline bool takeReward(Player& player)
{
    if (!player.waitFor([&] { return player.isShown("UI/rewardUIPrefab"); })) return false;
    player.wait(0.3f); // it doesn't close while it opens
    return player.open("UI/rewardUIPrefab/close");
}
