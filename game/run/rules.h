#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/world.h"
#include "game/kit/stair_items.h"
#include "game/run/guide.h"

#include <optional>
#include <span>
#include <string_view>
#include <vector>

class ModeHud;
class Object;

// What the big counter above the staircase shows after a step.
enum class Counter { Stairs, StairsLeft, Items, BonusCoins, None };

// From this stair count on, the gauge's drain grows by `add` every `steps` steps.
struct SpeedTier
{
    int stairs;
    int steps; // 0: as before
    float add; // below 0: as before
};

// When the game-over sound goes with a result screen.
enum class ResultSound { None, First, Last };

// The result screen of a run that doesn't end in the common one. The profile has learnt of the run when it is
// shown; afterwards the run is reset as for a retry.
struct OwnResult
{
    void (*show)(Object& parent) = nullptr; // what it builds below this object goes with the result
    ResultSound sound = ResultSound::None;
    bool unlocks = true; // what the run has earned is announced over it
};

// The facts of a run. What is unset does as the infinite mode does. What a mode remembers while it runs lies
// in its ModeHud.
struct RunRules
{
    MODE_ID mode = MODE_ID::NORMAL;
    std::optional<EPISODE_ID> episode;    // only in limited mode
    std::optional<MAP_ID> map;            // only on this map
    std::optional<SET_COLLECTION_ID> set; // only for this set

    void (*ask)(bool fromResult) =
        nullptr;       // opens a popup that readies the run once a stage or team is chosen
    bool pairs = true; // some characters ride on their pet

    // Staircase
    int (*lastBlock)() = nullptr; // number of the last block; unset: endless
    std::string_view finish;      // clips of the goal that stands on the last block; empty: none
    bool coinOnFinish = false;
    bool shortRuns = false;              // patterns of at most six blocks
    std::span<const StairItemRow> items; // the run's own families
    bool commonItems = true;             // coins, letters and whatever else is common lies on the stairs
    bool goldPigs = true;                // among them golden pigs,
    bool buffItems = true;               // and gems and the like while a buff runs
    bool bestMarker = false;             // a flag marks the stair of the best score
    bool buffs = true;                   // the bar of timed buffs is shown

    // Gauge
    float clock = 0;          // the gauge shows how many of these seconds are left; no step refills it
    bool commonGauge = true;  // drained by the run; otherwise by the ModeHud
    float startDrain = 0.12f; // of the whole gauge, a second
    float addDrain = 0.08f;   // first raise
    bool capped = true;       // the drain stops growing at GameMgr's maxAddSpeed
    std::span<const SpeedTier> tiers, globalTiers; // highest first; the second for the global version

    // Play screen
    ModeHud& (*hud)(Object& parent) = nullptr; // the mode's own interface
    bool singleButton = false;                 // the staircase never turns
    bool elevators = false;                    // offered before the first step
    bool coinCount = true;
    Counter counter = Counter::Stairs;
    int newBestFrom = 0;     // the "new best" marker comes from this stair on; 0: never
    int (*best)() = nullptr; // the record that the run is measured by

    // End
    bool countsAsPlay = true;
    bool countsRevives = false;
    OwnResult result; // unset: the common result screen

    RunGuide guide;
};

std::vector<const RunRules*> allRules();

// The rules of the run that is readied or played; found once, when it is readied.
const RunRules& currentRules();
// Finds them anew, after the selected mode, episode or set changed.
void chooseRules();
