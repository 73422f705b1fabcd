// A frame of each run, played and drawn: none may take more than twice as long as that of the infinite run.
#include "engine/canvas_sdl.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/named_screens.h"
#include "game/run/GameMgr.h"
#include "game/screens/episodes/episode_run.h"
#include "game/screens/launchers.h"
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

#include <chrono>
#include <cstdio>

namespace {
// Sets the clock to noon of the day in the run's guide, so a date of 2021-12-24 gives noonOf(2021,
// 12, 24). Unless all three numbers can be read, the sample's usual time stays.
SampleOptions onTheDayOf(const RunRules& rules)
{
    SampleOptions options;
    int year = 0;
    unsigned month = 0, day = 0;
    if (std::sscanf(std::string(rules.guide.date).c_str(), "%d-%u-%u", &year, &month, &day) == 3)
        options.time = noonOf(year, month, day);
    return options;
}

struct Screen
{
    // Reports only the step, the drawing and the flush as the round's time. With UseManualTime the
    // rest of the round, such as entering a run or pressing, doesn't count.
    void timeFrame(benchmark::State& state, World& world)
    {
        const auto start = std::chrono::steady_clock::now();
        world.step();
        canvas.draw(world, WindowFit::of(720, 1280));
        SDL_RenderFlush(renderer.get());
        state.SetIterationTime(
            std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
    }

    // The order of these three members matters: the canvas uses the renderer and the renderer the
    // surface, and they are destroyed in reverse.
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface};
    const std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer{
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer};
    SdlCanvas canvas{renderer.get()};
};

// Ten presses a second; a run that ends is entered again.
void playAndDraw(benchmark::State& state, const RunRules& rules, void (*entered)() = nullptr,
                 void (*prepare)() = nullptr)
{
    state.SetLabel(runName(rules));
    SampleGame game(onTheDayOf(rules));
    // Runs once, when the game exists but no run has been entered; entered is called after every
    // entry instead.
    if (prepare) prepare();
    RunPlayer run(game, rules);
    Screen screen;
    int frames = 0;
    for (auto _ : state) {
        // Comes before GamePlay is asked below, so that a run that has been closed can be entered
        // again in the same round.
        if (hub().GamePlay && hub().Failed) run.finish();
        const bool enters = !hub().GamePlay;
        if (enters && !run.enter()) {
            state.SkipWithError(run.trouble.c_str());
            break;
        }
        if (enters && entered) entered();
        // At 60 frames a second every sixth makes ten presses a second, and each aims one stair
        // above the present count. The 300 rounds thus hold 50 presses.
        if (++frames % 6 == 0) run.climb(hub().StaircaseCount + 1, 0);
        screen.timeFrame(state, game.world());
    }
}

void drawnFrame(benchmark::State& state)
{
    // The benchmark's argument is an index into allRules, and the label set in playAndDraw tells
    // which run it was.
    playAndDraw(state, *allRules().at(static_cast<std::size_t>(state.range(0))));
}

void hubFrame(benchmark::State& state)
{
    const auto id = static_cast<EPISODE_ID>(state.range(0));
    state.SetLabel(std::string(enumName(id)));
    SampleGame game;
    openAllEpisodes();
    showEpisode(id);
    game.wait(1);
    Screen screen;
    for (auto _ : state) screen.timeFrame(state, game.world());
}

// Makes a battle of the adventure that was just entered. The stage is written first, and then the
// game manager and its UI are set up again, so that they start from the new values.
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

// In a round that has all five rivals.
void redLightFrame(benchmark::State& state)
{
    // The sample is passed as prepare, so it is in place before the race is entered for the first
    // time.
    playAndDraw(state, *runNamed("REDLIGHT_MODE"), nullptr, screenNamed("red-light-run")->sample);
}

// Passed as entered, because a new entry after a lost battle has to be turned into a battle again.
void battleFrame(benchmark::State& state) { playAndDraw(state, *runNamed("ADVENTURE_MODE"), turnIntoBattle); }
}

BENCHMARK(redLightFrame)
    ->Name("Modes/drawn frame of a full red-light race")
    ->Iterations(300)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);

BENCHMARK(battleFrame)
    ->Name("Modes/drawn frame of an adventure's battle")
    ->Iterations(300)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);

// DenseRange includes both ends, hence the - 1. allRules is called while the benchmarks are
// registered, before main begins, so it must work that early.
BENCHMARK(drawnFrame)
    ->Name("Modes/drawn frame")
    ->DenseRange(0, static_cast<int>(allRules().size()) - 1)
    ->Iterations(300)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);

// Covers the ids from 0 up to and including STARWAR; an episode numbered after it would need a new
// upper end.
BENCHMARK(hubFrame)
    ->Name("Modes/drawn frame of an episode's hub")
    ->DenseRange(0, number(EPISODE_ID::STARWAR))
    ->Iterations(300)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);

// With the whole squad on the field and the cursor running.
static void starWarBattleFrame(benchmark::State& state)
{
    SampleGame game;
    const TemplateRow& battle = *screenNamed("star-war-battle-last");
    // Called without asking whether there is one, so this row must keep its sample. It comes
    // before the preview, which shows the battle it sets up.
    battle.sample();
    previewScreen(battle);
    // The two seconds pass before the first timed frame, so the opening isn't part of the figure.
    game.wait(2);
    Screen screen;
    for (auto _ : state) screen.timeFrame(state, game.world());
}
BENCHMARK(starWarBattleFrame)
    ->Name("Modes/drawn frame of a starlight battle")
    ->Iterations(300)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);
