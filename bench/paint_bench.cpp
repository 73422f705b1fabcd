// Painting all that the lobby and a run of 300 stairs show: at most 0.2 s. And the frames of that run as a
// window has them, with drawing, and with painting in between when there is time.
#include "engine/canvas_sdl.h"
#include "engine/log.h"
#include "game/art/painter.h"
#include "game/core/GameData.h"
#include "game/game.h"
#include "game/run/GameMgr.h"
#include "tests/support/temporary_folder.h"
#include "tests/support/player.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

#include <chrono>

namespace {
struct NotingPainter : GamePainter
{
    bool sprite(std::string_view name, Picture& result) override
    {
        names.emplace_back(name);
        return GamePainter::sprite(name, result);
    }
    std::vector<std::string> names;
};

struct Climb
{
    std::vector<std::string> pictures;
    double longestFrame = 0, longestPause = 0; // in seconds; a pause is what is painted between two frames
};

class Stopwatch
{
public:
    double seconds() const
    {
        return std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count();
    }

private:
    std::chrono::steady_clock::time_point begin = std::chrono::steady_clock::now();
};

Climb climb()
{
    constexpr int width = 720, height = 1280, stairs = 300, framesForStair = 7;
    constexpr double timeToPaint = 0.008;
    setQuiet(true);
    const TemporaryFolder folder;
    {
        Game game({.profile = folder.path, .seed = 1});
        Player(game).reachLobby(); // a new player learns first
    }
    const auto painter = std::make_shared<NotingPainter>();
    Game game({.profile = folder.path, .seed = 1, .painter = painter});
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
    auto canvas = std::make_unique<SdlCanvas>(renderer);
    Climb result;
    const auto play = [&](int frames) {
        while (frames-- > 0) {
            const Stopwatch frame;
            game.step();
            canvas->draw(game.world(), WindowFit::of(width, height));
            SDL_RenderFlush(renderer);
            result.longestFrame = std::max(result.longestFrame, frame.seconds());
            const Stopwatch pause;
            while (pause.seconds() < timeToPaint && canvas->prepareNext()) {
            }
            result.longestPause = std::max(result.longestPause, pause.seconds());
        }
    };
    Player player(game);
    player.reachLobby();
    play(60);
    player.startRun();
    play(10);
    result.longestFrame = result.longestPause = 0;
    const GameData& hub = *GameData::Instance();
    while (hub.StaircaseCount < stairs && !hub.Failed) {
        hub.GameManager->setGauge(1);
        player.pressRight();
        play(framesForStair);
    }
    result.pictures = painter->names;
    canvas.reset();
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(surface);
    return result;
}

void paintAll(benchmark::State& state)
{
    const Climb run = climb();
    for (auto _ : state) {
        GamePainter painter;
        for (const std::string& name : run.pictures) {
            Picture picture;
            benchmark::DoNotOptimize(painter.sprite(name, picture));
        }
    }
    state.counters["pictures"] = static_cast<double>(run.pictures.size());
    state.counters["longestFrame"] = run.longestFrame;
    state.counters["longestPause"] = run.longestPause;
}
}

BENCHMARK(paintAll)->Name("Paint/lobby and run")->Unit(benchmark::kMillisecond);
