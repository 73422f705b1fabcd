// A frame of each run, played and drawn.
#include "bench/measure.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/named_screens.h"
#include "game/run/GameMgr.h"
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <cstdio>

namespace {
struct PlayedRun
{
    std::string name;
    const RunRules* rules = nullptr;
    void (*before)() = nullptr;
    void (*entered)() = nullptr;
};

// Ten presses a second; a run that ends is entered again. Empty when it can't be entered.
std::vector<double> framesOf(const PlayedRun& played, int count)
{
    SampleGame game({.time = dayOf(*played.rules)});
    if (played.before) played.before();
    RunPlayer run(game, *played.rules);
    Display display;
    std::vector<double> frames;
    constexpr int opening = 24; // these frames make the first textures, and don't count
    while (std::ssize(frames) < opening + count) {
        if (hub().GamePlay && hub().Failed) run.finish();
        if (!hub().GamePlay) {
            if (!run.enter()) return {};
            if (played.entered) played.entered();
        }
        if (frames.size() % 6 == 5) run.climb(hub().StaircaseCount + 1, 0);
        frames.push_back(display.frame());
        display.prepare();
    }
    return {frames.begin() + opening, frames.end()};
}

void playRun(benchmark::State& state, const PlayedRun& played)
{
    for (auto _ : state) {
        const double ofInfiniteRun = infiniteRunFrame();
        const std::vector<double> frames = framesOf(played, 300);
        if (frames.empty()) return state.SkipWithError("it can't be entered");
        reportFrames(state, played.name, frames, ofInfiniteRun);
    }
}

void turnIntoBattle()
{
    using namespace adventure;
    AdventureStageInfo& stage = hub().adventureStageInfo;
    hub().adventureInfo.adventureID = ADVENTURE_TYPE::magic;
    hub().SelectMap = MAP_ID::MAP_MAGIC;
    stage.stageTypeID = STAGE_TYPE::pve;
    stage.pveMonsterID = adventure::PVE_MONSTER::darkwizard;
    stage.adventureBgID = ADVENTURE_BG::library;
    hub().GamePlay = false;
    hub().GameManager->initGameManager();
    hub().GameManager->gameUIManager->initGameUI();
}

[[maybe_unused]] const bool areRunsListed = [] {
    std::vector<PlayedRun> runs;
    for (const RunRules* rules : allRules()) runs.push_back({runName(*rules), rules});
    // Two are at their fullest only later on.
    runs.push_back(
        {"REDLIGHT_MODE/all rivals", runNamed("REDLIGHT_MODE"), screenNamed("red-light-run")->sample});
    runs.push_back({"ADVENTURE_MODE/battle", runNamed("ADVENTURE_MODE"), nullptr, turnIntoBattle});
    for (const PlayedRun& run : runs)
        once(benchmark::RegisterBenchmark(("Runs/" + run.name).c_str(), playRun, run));
    return true;
}();
}

double infiniteRunFrame()
{
    const auto play = [] { return mean(framesOf({"NORMAL", runNamed("NORMAL")}, 120)); };
    // The first of a process waits for fresh memory, and would make all that is measured by it look fast.
    [[maybe_unused]] static const double first = play();
    return play();
}

std::int64_t dayOf(const RunRules& rules)
{
    int year = 0;
    unsigned month = 0, day = 0;
    const bool isDated =
        std::sscanf(std::string(rules.guide.date).c_str(), "%d-%u-%u", &year, &month, &day) == 3;
    return isDated ? noonOf(year, month, day) : SampleOptions().time;
}
