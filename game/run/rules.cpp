#include "game/run/rules.h"

#include "game/core/GameData.h"
#include "game/hud/TutorialResultPopupManager.h"
#include "game/kit/feature.h"
#include "game/kit/unlocks.h"
#include "game/profile/UserData.h"

namespace {
// The longer somebody climbs, the faster the gauge drains. Korean players meet a plateau between 320 and 500.
constexpr SpeedTier infinite[] = {{501, 100, 0.01f}, {320, 20, 0}, {100, 0, 0.04f}};
constexpr SpeedTier infiniteGlobal[] = {
    {1001, 100, 0.01f}, {500, 100, 0.02f}, {200, 50, 0.04f}, {120, 0, 0.08f}, {20, 0, 0.02f}};

int bestScore() { return UserData::Instance()->BestScore; }

void showTutorialResult(Object& parent)
{
    instantiate<TutorialResultPopupManager>("UI/tutorialResultUIPrefab", parent)
        .initTutorialResultPopup(hub().StaircaseCount);
}

void giveLetters()
{
    for (auto& letter : user().bonusDictionary) letter.second = true;
}

constexpr RunRules baseRules[] = {
    {.mode = MODE_ID::NORMAL,
     .bestMarker = true,
     .tiers = infinite,
     .globalTiers = infiniteGlobal,
     .elevators = true,
     .newBestFrom = 100,
     .best = bestScore,
     .countsRevives = true,
     .guide = {.needsProgress = false}},
    {.map = MAP_ID::MAP_BONUS,
     .buffs = false,
     .clock = 10,
     .singleButton = true,
     .counter = Counter::BonusCoins,
     .guide = {.buttons = "bonus", .fromResult = true, .needsProgress = false, .prepare = giveLetters}},
    {.mode = MODE_ID::TUTORIAL,
     .commonItems = false,
     .buffs = false,
     .tiers = infinite,
     .globalTiers = infiniteGlobal,
     .coinCount = false,
     .countsAsPlay = false,
     .result = {.show = showTutorialResult, .unlocks = false},
     .guide = {.needsProgress = false, .prepare = [] { hub().setSelectMode(MODE_ID::TUTORIAL); }}},
};

const RunRules* chosen = &baseRules[0];

bool fits(const RunRules& rules, const GameData& hub)
{
    if (rules.mode != hub.SelectMode || (rules.map && *rules.map != hub.SelectMap)) return false;
    if (rules.set && *rules.set != hub.selectSetCollectionID) return false;
    return !rules.episode || (hub.isLimitedChallenge && *rules.episode == hub.episodeID);
}
}

std::vector<const RunRules*> allRules()
{
    std::vector<const RunRules*> all;
    for (const RunRules& rules : baseRules) all.push_back(&rules);
    for (const Feature* feature : features())
        for (const RunRules& rules : feature->runs) all.push_back(&rules);
    return all;
}

const RunRules& currentRules() { return *chosen; }

// A mode without a row of its own plays like the infinite mode.
void chooseRules()
{
    const GameData& hub = *GameData::Instance();
    chosen = &baseRules[0];
    for (const RunRules& rules : baseRules)
        if (fits(rules, hub)) chosen = &rules;
    for (const Feature* feature : features())
        for (const RunRules& rules : feature->runs)
            if (fits(rules, hub)) chosen = &rules;
}

bool isPlayable(MODE_ID mode)
{
    return mode == MODE_ID::NORMAL || std::ranges::any_of(features(), [mode](const Feature* feature) {
               return std::ranges::find(feature->runs, mode, &RunRules::mode) != feature->runs.end();
           });
}
