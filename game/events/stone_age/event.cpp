/*
 * Holds the campaign's rules: the stages in order, how a battle wears both sides down, and what is
 * kept afterwards. nextBattle builds a Battle from the saved counts, step runs it round by round
 * without touching the save, and storeOutcome writes the result and gives the reward. Because
 * enemiesLeft is kept, a lost battle leaves the enemy weakened for the next try.
 */
#include "game/events/stone_age/event.h"

#include "engine/world.h"
#include "game/core/enum_names.h"
#include "game/profile/UserData.h"

ENUM_NAMES(stone_age::STAGE_AREA);

namespace stone_age {
namespace {

using enum STAGE_AREA;
constexpr Reward coins = Reward::coins(1000), gems = Reward::gems(200), crystals = Reward::crystals(100),
                 points = Reward::customPoints(100);

// Row order is stage order, and each area's camps keep their positions on the second round. The
// last row, for the hidden area, has no fixed reward.
constexpr StoneAgeStageInfo stages[MaxLevel + 1] = {
    {grass, 1, {-136, 60}, 50, "enemy", coins},
    {grass, 2, {-19, 98}, 100, "enemy", gems},
    {grass, 3, {117, 13}, 150, "enemy", crystals},
    {grass, 4, {-6, -48}, 200, "triceratops", Reward::pet(PET_ID::PET_TRICERATOPS)},
    {desert, 1, {-131, 31}, 100, "enemy", points},
    {desert, 2, {-128, -68}, 150, "enemy", coins},
    {desert, 3, {79, -55}, 200, "egg", Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::egg)},
    {desert, 4, {113, 35}, 250, "enemy", gems},
    {desert, 5, {10, 80}, 400, "enemy", Reward::skin(CHAR_ID::CHAR_TENNIS, 5)},
    {jungle, 1, {-24, 60}, 100, "enemy", crystals},
    {jungle, 2, {-145, 60}, 150, "enemy", points},
    {jungle, 3, {-123, -53}, 200, "tiger", Reward{MYSTERY_ITEM_TYPE::SKIN_TICKET}},
    {jungle, 4, {28, -67}, 250, "enemy", coins},
    {jungle, 5, {139, -27}, 300, "enemy", gems},
    {jungle, 6, {126, 81}, 500, "brachio", Reward::stairs(RIZUDO_ID::COCONUT)},
    {volcano, 1, {-167, 86}, 150, "enemy", crystals},
    {volcano, 2, {-136, 4}, 200, "enemy", points},
    {volcano, 3, {-124, -77}, 300, "volcano", Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::egg)},
    {volcano, 4, {115, -50}, 250, "enemy", coins},
    {volcano, 5, {140, 33}, 300, "enemy", gems},
    {volcano, 6, {78, 114}, 600, "enemy", Reward::character(CHAR_ID::CHAR_WOMANCHIEF)},
    {grass, 1, {-136, 60}, 200, "enemy", crystals},
    {grass, 2, {-19, 98}, 250, "enemy", points},
    {grass, 3, {117, 13}, 300, "enemy", coins},
    {grass, 4, {-6, -48}, 500, "tyranno", Reward::pet(PET_ID::PET_TYRANNO)},
    {desert, 1, {-131, 31}, 250, "enemy", gems},
    {desert, 2, {-128, -68}, 300, "enemy", crystals},
    {desert, 3, {79, -55}, 400, "mammoth", Reward::crystals(500)},
    {desert, 4, {113, 35}, 350, "enemy", points},
    {desert, 5, {10, 80}, 700, "enemy", Reward::skin(CHAR_ID::CHAR_BOXER, 10)},
    {jungle, 1, {-24, 60}, 300, "enemy", coins},
    {jungle, 2, {-145, 60}, 350, "enemy", gems},
    {jungle, 3, {-123, -53}, 500, "giant", Reward::customPoints(500)},
    {jungle, 4, {28, -67}, 400, "enemy", crystals},
    {jungle, 5, {139, -27}, 450, "enemy", points},
    {jungle, 6, {126, 81}, 1000, "enemy", Reward::skin(CHAR_ID::CHAR_SALESMAN, 13)},
    {volcano, 1, {-167, 86}, 350, "enemy", coins},
    {volcano, 2, {-136, 4}, 400, "enemy", gems},
    {volcano, 3, {-124, -77}, 600, "meteor", Reward::pet(PET_ID::PET_METEOR)},
    {volcano, 4, {115, -50}, 450, "enemy", crystals},
    {volcano, 5, {140, 33}, 500, "enemy", points},
    {volcano, 6, {78, 114}, 1500, "ufo", Reward::character(CHAR_ID::CHAR_MURAL)},
    {hidden, 1, {-15, -50}, 200, "hidden", std::nullopt},
};

// A size level is left by more tribesmen than these.
constexpr int sizeLimits[] = {10, 50, 100, 200, 500, 1000};
// One entry more than sizeLimits, for armies above 1000. No loss exceeds the smallest army of its
// level, 11 losing 2 or 201 losing 15, so a side above zero never falls below it.
constexpr int lossBySize[] = {1, 2, 3, 5, 15, 20, 30};

Reward drawHiddenReward()
{
    constexpr Reward map = Reward::map(MAP_ID::MAP_STONEAGE);
    const int draw = World::current().random.range(0, 100);
    // Draws from 98 up offer the map, or 20 crystals once it is owned.
    if (draw < 50) return Reward::gems(40);
    if (draw < 68) return Reward::crystals(20);
    if (draw < 98) return Reward::customPoints(20);
    return isOwned(map) ? Reward::crystals(20) : map;
}

}

// A save may hold any number.
int StageLevel() { return std::min(stagesCleared.get(), MaxLevel) + 1; }

// Stages count from 1 and rows from 0; the caller keeps stage within 1 to MaxLevel + 1.
const StoneAgeStageInfo& stoneAgeStageInfo(int stage) { return stages[stage - 1]; }

int sizeLevel(int count)
{
    // A count of 10 gives 1, 11 gives 2 and 1001 gives 7.
    return 1 + static_cast<int>(std::ranges::count_if(sizeLimits, [=](int limit) { return count > limit; }));
}

Battle nextBattle()
{
    // A stored count below 1 means the stage is fresh and its army whole.
    return {tribesmen.get(), enemiesLeft.get() < 1 ? currentStage().hp : enemiesLeft.get()};
}

void Battle::step()
{
    // The smaller side sets the loss for both: 60 against 200 is level 3, so 3 fall on each side,
    // leaving 57 and 197.
    const int loss = lossBySize[sizeLevel(std::min(player, enemy)) - 1];
    player -= loss;
    enemy -= loss;
}

void storeOutcome(const Battle& battle)
{
    tribesmen.set(battle.player);
    enemiesLeft.set(battle.enemy);
    if (!battle.isWon()) return flushSave();
    // Read before stagesCleared moves on, or it would be the next stage's.
    const std::optional<Reward> reward = currentStage().reward;
    // The cap keeps the hidden stage current however often it is won.
    stagesCleared.set(std::min(StageLevel(), MaxLevel));
    showRewardPanel(reward ? *reward : drawHiddenReward());
}

}
