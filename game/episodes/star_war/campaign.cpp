/*
 * Applies the campaign's prices, payouts and story progress to the saved profile. A battle starts
 * with enterStage, which charges stars, and a victory goes to winStage, which pays stones and on a
 * first win moves stageLevel on. That number decides who has joined, which price applies and
 * whether a win counts as new. buyUpgrade turns the stones into levels in the squad record.
 * Changes are stored first and written by one closing flushSave or grantReward, so a payment and
 * what it bought are saved together.
 */
#include "game/episodes/star_war/campaign.h"

#include "game/profile/UserData.h"

#include <algorithm>

namespace star_war {
namespace {

// The row number is the stage that stageLevel refers to, so reordering rows would shift saved
// progress. Rows 0 to 11 are the first map, 12 to 23 the second, and 24 is the hidden stage.
// Unfilled monster slots become non.
constexpr auto stageTable = [] {
    using enum MONSTER_TYPE;
    // clang-format off
    return std::to_array<monsterInfo>({
    // hp, attack, sweep, price, price of a retry, stones, stones of a replay, monsters
    {  400,    0, 3.0f,  150, 100,   20,   0, {lala}},
    {  450,   50, 2.3f,  300, 125,   20,  10, {enemy1}},
    {  950,   70, 2.3f,  500, 125,   30,  15, {enemy1, middleboss1}},
    {  750,  190, 2.2f,  600, 150,   40,  20, {enemy2, enemy1}},
    { 1100,  240, 2.2f,  600, 150,   50,  25, {enemy2, middleboss2}},
    { 1000,  260, 2.0f,  700, 175,   60,  30, {enemy1, enemy3}},
    { 1600,  330, 2.0f,  700, 175,   70,  35, {enemy1, boxer, enemy2}},
    { 2200,  310, 1.7f,  800, 200,   80,  40, {enemy2, middleboss1, enemy1}},
    { 4200,  380, 1.7f,  800, 200,   90,  45, {enemy1, middleboss1, luna, enemy2}},
    { 4000,  410, 1.6f,  900, 225,  100,  50, {enemy2, middleboss1, middleboss2, enemy3}},
    { 6000,  440, 1.3f,  900, 225,  150,  75, {middleboss1, walter, middleboss2}},
    {10000,  480, 1.2f, 1000, 250,  200, 100, {nemesis}},
    { 5000,  590, 1.3f,  700, 175,  120,  60, {enemy1, enemy1, enemy1}},
    { 6500,  590, 1.2f,  700, 175,  140,  70, {enemy1, enemy2, enemy2, enemy1}},
    { 8500,  660, 1.2f,  800, 200,  160,  80, {middleboss1, middleboss1}},
    { 7500,  660, 1.1f,  800, 200,  180,  90, {enemy2, enemy1, enemy1, enemy2}},
    { 9000,  680, 1.1f,  900, 225,  200, 100, {middleboss1, middleboss2, middleboss1}},
    { 8300,  740, 1.0f,  900, 225,  250, 125, {enemy3, enemy3, enemy3, enemy3}},
    {12000,  780, 1.0f, 1000, 250,  300, 150, {enemy2, enemy3, boxer, enemy3}},
    {11000,  800, 0.8f, 1000, 250,  350, 175, {middleboss2, middleboss1, middleboss2}},
    {14000,  840, 0.8f, 1100, 275,  400, 200, {middleboss1, middleboss2, luna, middleboss2}},
    {15000,  860, 0.7f, 1100, 275,  450, 225, {middleboss1, middleboss2, middleboss2, middleboss1}},
    {18000,  880, 0.7f, 1200, 300,  700, 350, {middleboss2, walter, middleboss2}},
    {32000,  900, 0.6f, 1200, 300, 1500, 750, {nemesis}},
    {60000, 1100, 0.4f, 2000, 500,    0,   0, {hidden}},
    });
    // clang-format on
}();

// From each level to the next, in the order of UPGRADE_CHARACTER.
constexpr int upgradeCosts[upgradableCount][topUpgrade] = {
    {30, 40, 50, 70, 90, 110, 130, 160, 190, 220, 250, 290, 330, 370, 410, 460, 510, 560, 610, 670},
    {50, 70, 90, 120, 150, 180, 210, 250, 290, 330, 370, 420, 470, 520, 570, 630, 690, 750, 810, 880},
    {50, 65, 80, 105, 130, 155, 180, 215, 250, 285, 320, 365, 410, 455, 500, 555, 610, 665, 720, 785},
    {40, 60, 80, 110, 140, 170, 270, 240, 280, 320, 360, 410, 460, 510, 560, 620, 680, 740, 800, 870},
};

struct StoryReward
{
    // The stage just won, not the level it leads to: 2 goes with the win that raises stageLevel to
    // 3.
    int stage;
    Reward reward;
};
// One row for a stage at most, since winStage takes the first match. Stages without a row bring
// stones only.
constexpr StoryReward storyRewards[] = {
    {0, Reward::pet(PET_ID::PET_LALA)},
    {2, Reward::skin(CHAR_ID::CHAR_CHEERLEADER, 10)},
    {4, Reward::skin(CHAR_ID::CHAR_SHERIFF, 9)},
    {6, Reward::skin(CHAR_ID::CHAR_BOXER, 12)},
    {8, Reward::character(CHAR_ID::CHAR_LUNA)},
    {10, Reward::character(CHAR_ID::CHAR_WALTER)},
    {11, Reward::skin(CHAR_ID::CHAR_SALESMAN, 19)},
    {22, Reward::map(MAP_ID::MAP_COLLAPSEDCITY)},
    {23, Reward::character(CHAR_ID::CHAR_NEMESIS)},
    {24, Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::commander)},
};

// Only ever adds members, so it can be repeated without harm and keeps upgrade levels. It reads
// stageLevel, so winStage must raise that first.
Squad withRecruits(Squad squad)
{
    const int level = stageLevel.get();
    squad[UPGRADE_CHARACTER::cheerleader].isActive |= level >= 3;
    squad[UPGRADE_CHARACTER::sheriff].isActive |= level >= 5;
    squad[UPGRADE_CHARACTER::boxer].isActive |= level >= 7;
    return squad;
}

}

// Everyone's attack grows with the salesman's level, not their own. With him at 3, the boxer has
// 200 + 30 * 3 = 290.
int Squad::attack(UPGRADE_CHARACTER id) const
{
    constexpr int base[heroCount] = {100, 60, 150, 200, 0, 0}, growth[heroCount] = {20, 5, 15, 30, 25, 30};
    const auto row = static_cast<std::size_t>(id);
    return base[row] + growth[row] * level(UPGRADE_CHARACTER::salesman);
}

// Counts in enum order, so 3 leaves out the boxer and 4 takes in all who can be upgraded. The
// count may not exceed heroCount.
bool Squad::areAtTop(int count) const
{
    return std::all_of(upgradeDic.begin(), upgradeDic.begin() + count,
                       [](const characterUpgrade& hero) { return hero.upgradeLevel >= topUpgrade; });
}

// Who has joined isn't lost with a damaged record: the stages say it.
Squad storedSquad() { return readSquad().value_or(withRecruits({})); }

// A readable record is left alone and nothing is written. Otherwise upgrades restart at 0, with
// members restored from the stages won.
void settleSquad()
{
    if (readSquad()) return;
    storeSquad(storedSquad());
    flushSave();
}

// The current level picks the cost of the next: the salesman pays 30 at level 0 and 670 at 19.
// Both limits are tested before the table is indexed.
std::optional<Price> upgradePrice(UPGRADE_CHARACTER id)
{
    const int row = static_cast<int>(id), level = storedSquad().level(id);
    if (row >= upgradableCount || level >= topUpgrade) return std::nullopt;
    return Price{starStones, upgradeCosts[row][level]};
}

// pay stands last in the condition, so nothing is charged for someone who hasn't joined or is at
// the top. The squad reward comes just once, because no purchase can follow the final one.
bool buyUpgrade(UPGRADE_CHARACTER id)
{
    Squad squad = storedSquad();
    const std::optional<Price> price = upgradePrice(id);
    if (!squad[id].isActive || !price || !pay(*price)) return false;
    ++squad[id].upgradeLevel;
    storeSquad(squad);
    squad.areAtTop(upgradableCount) ? grantReward(squadReward) : flushSave();
    return true;
}

// Stops at the first non, so monsters must fill the slots from the front. A full row finds none
// and gives 4.
int monsterInfo::monsterCount() const
{
    return static_cast<int>(std::ranges::find(monsters, MONSTER_TYPE::non) - monsters.begin());
}

// A stage outside the table, negative ones included, throws std::out_of_range.
const monsterInfo& stageInfo(int stage) { return stageTable.at(static_cast<std::size_t>(stage)); }

// The boxer's upgrades aren't asked for.
bool isHiddenStageOpen() { return stageLevel.get() >= hiddenStage && storedSquad().areAtTop(3); }

// Stage 4 costs 600 at first, 150 after a failed try, and 600 again once won.
Price entryPrice(int stage)
{
    const bool isRetry = stage >= stageLevel.get() && wasFrontierTried.get();
    return {starStock, isRetry ? stageInfo(stage).failPlayItem : stageInfo(stage).playItem};
}

// The price is taken before the flag is set, or the first try would already get the retry price.
// Replays leave the flag alone.
bool enterStage(int stage)
{
    if (!pay(entryPrice(stage))) return false;
    if (stage == stageLevel.get()) wasFrontierTried.set(true);
    flushSave();
    return true;
}

// The first win of stage 2 pays 30 stones, raises the level to 3, brings in the cheerleader and
// grants her skin; a replay pays 15. wasLevelTold is cleared only up to level 12, the last with a
// talk.
Spoils winStage(int stage)
{
    Spoils spoils{.stones = stageInfo(stage).retryStarStone};
    if (stage == stageLevel.get()) {
        spoils.stones = stageInfo(stage).starStone;
        stageLevel.add(1);
        wasFrontierTried.set(false);
        if (stage < MAX_STAGE) wasLevelTold.set(false);
        storeSquad(withRecruits(storedSquad()));
        const auto* row = std::ranges::find(storyRewards, stage, &StoryReward::stage);
        if (row != std::end(storyRewards)) spoils.reward = row->reward;
    }
    starStones.add(spoils.stones);
    spoils.reward ? grantReward(*spoils.reward) : flushSave();
    return spoils;
}

}
