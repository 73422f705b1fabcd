/*
 * Holds the event's rules: a table of levels, the gauge of the current one and the claim that
 * moves on to the next. Progress lives in two saved numbers, levelIndex and feedings, and
 * everything here is worked out from them on demand. A claim hands over the current level's
 * rewards, raises the index and empties the gauge. The last level is claimed again and again, with
 * its reward drawn anew.
 */
#include "game/events/halloween2023/event.h"

#include "game/core/enum_names.h"
#include "game/kit/claims.h"
#include "game/kit/lottery.h"
#include "game/profile/UserData.h"

ENUM_NAMES(halloween2023::BG_CHARACTER);

namespace halloween2023 {
namespace {

constexpr int selectHiddenItem = 15; // percent

// Indexed by nowLevel(), so there must be MAX_LEVEL + 1 rows, 0 to 12. The last row has no reward,
// which makes rewardsOf draw one. A row left out would be filled with an empty one and also count
// as drawn.
constexpr Level levels[MAX_LEVEL + 1] = {
    {BG_CHARACTER::bat, 10, Reward::crystals(200)},
    {BG_CHARACTER::bandagegirl, 20, Reward::character(CHAR_ID::CHAR_BANDAGEGIRL)},
    {BG_CHARACTER::bat, 10, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pumpkinwitch),
     Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::pumpkinpants)},
    {BG_CHARACTER::mirror, 20, Reward::pet(PET_ID::PET_MIRROR)},
    {BG_CHARACTER::bat, 10, Reward::stairs(RIZUDO_ID::BAT)},
    {BG_CHARACTER::francatstein, 30, Reward::character(CHAR_ID::CHAR_FRANCATSTEIN)},
    {BG_CHARACTER::bat, 20, Reward::crystals(200)},
    {BG_CHARACTER::babyghost, 30, Reward::character(CHAR_ID::CHAR_BABYGHOST)},
    {BG_CHARACTER::bat, 20, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::gothiclolita),
     Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::gothiclolita)},
    {BG_CHARACTER::halloweenscarecrow, 40, Reward::character(CHAR_ID::CHAR_HALLOWEENSCARESCROW)},
    {BG_CHARACTER::bat, 20, Reward::buttons(BUTTON_SKIN_ID::GHOST)},
    {BG_CHARACTER::gothloli, 50, Reward::character(CHAR_ID::CHAR_GOTHLOLI)},
    {BG_CHARACTER::goldbat, 20},
};

// What earlier Halloweens gave; the last level draws from these.
constexpr Reward previousReward[] = {
    Reward::skin(CHAR_ID::CHAR_BUTLER, 1),
    Reward::skin(CHAR_ID::CHAR_CHEERLEADER, 8),
    Reward::stairs(RIZUDO_ID::TOMBSTONE),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::wolf),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::ghostcloth),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::dracula),
    Reward::customPart(CUSTOM_ID::face, CUSTOM_FACE_ID::scrim),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::wolf),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::dracula),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::pumpkin),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::batglasses),
    Reward::customPart(CUSTOM_ID::accessory, CUSTOM_ACCESSORY_ID::pumpkin),
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::skull),
    Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::pumpkin),
};

// One reward or two for a level with fixed ones; a level without gets a single drawn one. The
// drawn case may differ from call to call, so call this once per claim and use that result.
std::vector<Reward> rewardsOf(const Level& level)
{
    if (!level.reward)
        return {drawLastLevelReward(selectHiddenItem, MAP_ID::MAP_PUMPKINVILLAGE, previousReward)};
    if (level.second) return {*level.reward, *level.second};
    return {*level.reward};
}

}

// A save may hold any number.
int nowLevel() { return std::min(levelIndex.get(), MAX_LEVEL); }

// The reference points into the constant table, so it stays valid but keeps naming the old level
// after levelIndex changes.
const Level& currentLevel() { return levels[nowLevel()]; }

// Built afresh from the saved numbers. Level 0 asks for 10 feedings at 25 candies, so it takes 250
// candies to fill.
Feeding gauge() { return {feedingPrice, feedings, currentLevel().goal}; }

bool isGaugeFull() { return gauge().isFull(); }

bool claimLevelReward(Callback<> closed)
{
    const auto nextLevel = [] {
        // On level 11 this gives 12, and on level 12 it gives min(13, 12) = 12, so the last guest
        // stays while the feedings start again from 0.
        levelIndex.set(std::min(nowLevel() + 1, MAX_LEVEL));
        feedings.set(0);
    };
    // The arguments are evaluated before claim() is entered, so the rewards are those of the level
    // just filled, even though nextLevel changes the index.
    return claim(isGaugeFull(), nextLevel, rewardsOf(currentLevel()), std::move(closed));
}

}
