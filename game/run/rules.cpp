#include "game/run/rules.h"

#include "game/core/GameData.h"
#include "game/hud/TutorialResultPopupManager.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace {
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

// The staircase on which everybody learns: first long runs, later every trick.
std::span<const int> tutorialRuns()
{
    static constexpr int runs[] = {6, 7, 8, 8, 4, 2, 3, 8, 1, 8, 5, 7, 8, 1, 7, 5, 6, 2, 2, 9,
                                   6, 7, 3, 8, 6, 1, 6, 6, 6, 5, 2, 3, 9, 2, 8, 9, 2, 1, 1, 8};
    return runs;
}

std::span<const int> beginnersRuns()
{
    return hub().isNewGlobalVersion && user().BestScore <= 199 ? tutorialRuns() : std::span<const int>();
}

constexpr RunRules baseRules[] = {
    {.mode = MODE_ID::NORMAL,
     .runs = beginnersRuns,
     .bestMarker = true,
     .fallMarker = true,
     .elevators = true,
     .newBestFrom = 100,
     .best = bestScore,
     .countsRevives = true,
     .guide = {.needsProgress = false}},
    {.map = MAP_ID::MAP_BONUS,
     .bringsPigsNearer = false,
     .clock = 10,
     .singleButton = true,
     .counter = Counter::BonusCoins,
     .guide = {.buttons = "bonus", .fromResult = true, .needsProgress = false, .prepare = giveLetters}},
    {.mode = MODE_ID::TUTORIAL,
     .runs = tutorialRuns,
     .commonItems = false,
     .buffs = false,
     .coinCount = false,
     .countsAsPlay = false,
     .result = {.show = showTutorialResult, .unlocks = false},
     .guide = {.needsProgress = false, .prepare = [] { hub().setSelectMode(MODE_ID::TUTORIAL); }}},
};

const RunRules* chosen = &baseRules[0];

bool fits(const RunRules& rules)
{
    if (rules.mode != hub().SelectMode || (rules.map && *rules.map != hub().SelectMap)) return false;
    if (rules.set && *rules.set != hub().selectSetCollectionID) return false;
    if (rules.episode && (!hub().isLimitedChallenge || *rules.episode != hub().episodeID)) return false;
    if (!rules.event.empty() && rules.event != BorrowedSelection::Instance()->event()) return false;
    return !rules.when || rules.when();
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
    chosen = &baseRules[0];
    for (const RunRules& rules : baseRules)
        if (fits(rules)) chosen = &rules;
    for (const Feature* feature : features())
        for (const RunRules& rules : feature->runs)
            if (fits(rules)) chosen = &rules;
}

void previewRun(MODE_ID mode)
{
    BorrowedSelection::Instance()->borrowPlace(mode, hub().SelectMap);
    hub().GameManager->updateGameManager();
    hub().GameManager->onReadyGamePlay();
}
