#include "engine/canvas_sdl.h"
#include "game/screens/launchers.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

namespace {
// A finger drags the stage map up and down; at most twice the infinite run's frame.
void dragStageMap(benchmark::State& state)
{
    SampleGame game;
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface};
    const std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer{
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer};
    SdlCanvas canvas{renderer.get()};
    showWorldPopup({.countryID = WORLD_COUNTRY_ID::korea});
    game.wait(1);
    game.world().input().touchDown(0, {0, 380});
    int frame = 0;
    for (auto _ : state) {
        game.world().input().touchMove(0, {0, static_cast<float>(12 * std::abs(frame++ % 120 - 60) - 340)});
        game.world().step();
        canvas.draw(game.world(), WindowFit::of(720, 1280));
        SDL_RenderFlush(renderer.get());
    }
}
}

BENCHMARK(dragStageMap)
    ->Name("World/drawn frame of a dragged stage map")
    ->Iterations(600)
    ->Unit(benchmark::kMillisecond);
