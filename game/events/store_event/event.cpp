/*
 * Takes chips for the current part, decides when its fight is due and pays out the reward. The
 * order is useChips until isFightDue holds, then beginFight, storeOutcome with the result, and
 * claimRepair, which moves levelIndex on to the next part. All of them share the profile's
 * levelIndex, uses and rows of computerDic. The last two functions work out a wave's size and
 * time.
 */
#include "game/events/store_event/event.h"

#include "game/core/enum_names.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "game/profile/stored_table.h"
#include "game/visuals/sounds.h"

ENUM_NAMES(store_event::GOOGLE2023_COMPUTER);

template <>
inline constexpr std::string_view savedOwner<store_event::GOOGLE2023_COMPUTER> =
    "EventGoogle2023PopupManager";

namespace store_event {
namespace {

// The last stands for the finished computer and is never fought.
constexpr computerInfo computerParts[partCount + 1] = {
    {GOOGLE2023_COMPUTER::hdd, 10, 2, 4},          {GOOGLE2023_COMPUTER::keyboard, 15, 3, 5},
    {GOOGLE2023_COMPUTER::main, 20, 4, 6},         {GOOGLE2023_COMPUTER::mouse, 25, 5, 8},
    {GOOGLE2023_COMPUTER::graphiccard, 30, 6, 10}, {GOOGLE2023_COMPUTER::monitor, 35, 7, 12},
    {GOOGLE2023_COMPUTER::max, 10, 2, 4},
};
constexpr StoredTable<computerInfo> computerDic{EVENT_STRING_ID::EVENT_GOOGLE2023_STAGE, computerParts};

constexpr Reward partRewards[partCount] = {
    Reward::stairs(RIZUDO_ID::GPGARCADE),     Reward::character(CHAR_ID::CHAR_KEYBOARDGIRL),
    Reward::pet(PET_ID::PET_COMPUTER),        Reward::character(CHAR_ID::CHAR_MOUSEBOY),
    Reward::skin(CHAR_ID::CHAR_SALESMAN, 18), Reward::map(MAP_ID::MAP_TREASUREISLAND),
};

struct RepairWaves
{
    int fewest, most;
    float spawnGap, baseTime, normalTime, shortTime; // the last two for each virus
};
constexpr RepairWaves repairWaves[partCount] = {
    {3, 4, 0.5f, 1.0f, 0.8f, 0.5f},  {3, 6, 0.4f, 0.8f, 0.6f, 0.4f},   {4, 6, 0.32f, 0.6f, 0.5f, 0.35f},
    {4, 7, 0.24f, 0.5f, 0.4f, 0.3f}, {5, 7, 0.2f, 0.4f, 0.35f, 0.25f}, {6, 8, 0.16f, 0.3f, 0.3f, 0.2f},
};
constexpr int shortWavePercent = 25;
constexpr float secondsPerLoss = 0.4f;

struct ArcadeWave
{
    int viruses;
    float spawnGap, baseTime, virusTime;
};
constexpr ArcadeWave arcadeWaves[] = {
    {3, 0.5f, 1.0f, 0.8f},   {3, 0.4f, 0.8f, 0.7f},   {4, 0.32f, 0.7f, 0.6f},  {4, 0.32f, 0.6f, 0.55f},
    {5, 0.24f, 0.55f, 0.5f}, {5, 0.24f, 0.5f, 0.45f}, {6, 0.2f, 0.45f, 0.4f},  {6, 0.2f, 0.4f, 0.38f},
    {7, 0.2f, 0.38f, 0.36f}, {7, 0.2f, 0.36f, 0.34f}, {7, 0.2f, 0.34f, 0.32f}, {8, 0.2f, 0.32f, 0.31f},
};

}

bool computerInfo::isSound() const
{
    const auto isWithin = [](int value, int least, int most) { return value >= least && value <= most; };
    return !enumName(computer).empty() && isWithin(repairCount, 1, 255) &&
           isWithin(failrepairCount, 1, 255) && isWithin(heart, 1, 255) && isWithin(failCount, 0, 1'000'000);
}

// A save may hold any number.
int nowLevel() { return std::min(levelIndex.get(), partCount); }

bool isRepaired() { return nowLevel() == partCount; }

computerInfo currentPart() { return computerDic.get(nowLevel()); }

// The finished computer is ruled out first, since its row also has a repairCount and would fall
// due after 10 uses.
bool isFightDue() { return !isRepaired() && uses.get() >= currentPart().usesNeeded(); }

Reward currentReward() { return partRewards[nowLevel()]; }

std::string picture(std::string_view name) { return "ui_event_google2023_" + std::string(name); }

std::string partPicture(GOOGLE2023_COMPUTER part, bool isOn)
{
    return picture(enumName(part)) + (isOn ? "" : "_off");
}

void soundCilp(std::string_view name)
{
    playSound("event/eventgoogle2023/sound_google2023_" + std::string(name));
}

bool useChips()
{
    // The payment comes last, so a refusal for another reason costs no chips.
    if (isRepaired() || isFightDue() || !pay(usePrice)) return false;
    uses.add(1);
    flushSave();
    return true;
}

// The try is stored before the fight has an outcome, so breaking it off still counts: the hdd then
// needs 2 more uses, not 10. The uses are reset ahead of storeOutcome so that its flush writes
// both.
bool beginFight()
{
    if (!isFightDue()) return false;
    computerInfo part = currentPart();
    part.isfail = true;
    uses.set(0);
    storeOutcome(part);
    return true;
}

void storeOutcome(const computerInfo& part)
{
    computerDic.set(nowLevel(), part);
    flushSave();
}

// currentReward has no entry to read at level 6, so isRepaired must be tested before it is called.
bool claimRepair(Callback<> closed)
{
    return !isRepaired() &&
           claim(
               currentPart().isClear, [] { levelIndex.add(1); }, {currentReward()}, std::move(closed));
}

Wave arcadeWave(int cleared)
{
    // Past the table the formula carries on from the last row, cleared 11. For 12 it gives 0.30 +
    // 8 * 0.30 = 2.7 seconds. Its 11 and 10 depend on the table having 12 rows.
    const ArcadeWave row =
        cleared < std::ssize(arcadeWaves)
            ? arcadeWaves[cleared]
            : ArcadeWave{8, 0.2f, 0.32f - 0.02f * (cleared - 11), 0.32f - 0.01f * (cleared - 10)};
    return {row.viruses, row.spawnGap, row.baseTime + row.virusTime * row.viruses};
}

Wave drawRepairWave(const computerInfo& part)
{
    const RepairWaves& row = repairWaves[std::min(number(part.computer), partCount - 1)];
    const int viruses = World::current().random.range(row.fewest, row.most + 1);
    const float virusTime = drawPercent(shortWavePercent) ? row.shortTime : row.normalTime;
    return {viruses, row.spawnGap, row.baseTime + virusTime * viruses + secondsPerLoss * part.failCount};
}

}
