/*
 * Measures the steady cost of a screen: it is opened once, warmed up, and then stepped and drawn
 * in each timed round. The run is registered beside the others, so that their figures can be
 * compared on the same machine.
 */
#include "engine/canvas_sdl.h"
#include "engine/log.h"
#include "game/kit/named_screens.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

// A drawn frame of the lobby with all its buttons: at most twice that of a run.
static void drawnScreen(benchmark::State& state, const char* screen)
{
    setQuiet(true);
    SampleGame game;
    const TemplateRow& row = *screenNamed(screen);
    // Not every row has a sample. Where there is one, it runs before the screen opens, so that the
    // screen can show what it set up.
    if (row.sample) row.sample();
    previewScreen(row);
    game.wait(1);
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface(
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface);
    // Declared after the surface and before the canvas: destruction goes the other way, and each
    // needs the one before it.
    const std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer(
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer);
    SdlCanvas canvas(renderer.get());
    const auto frame = [&] {
        game.world().step();
        canvas.draw(game.world(), WindowFit::of(720, 1280));
        // Without the flush, drawing that SDL has queued could slip out of the round that caused
        // it.
        SDL_RenderFlush(renderer.get());
    };
    for (int warming = 0; warming < 90; ++warming) frame(); // painting belongs to the opening's figure
    for (auto _ : state) frame();
}
BENCHMARK_CAPTURE(drawnScreen, full_lobby, "lobby-full")->Unit(benchmark::kMillisecond)->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, run, "run")->Unit(benchmark::kMillisecond)->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, full_stage, "dancing-king-final")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, bout, "fight-bout")->Unit(benchmark::kMillisecond)->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, dark_room, "ghost-house-search")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, haunted_room, "ghost-house-reward")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(300);
BENCHMARK_CAPTURE(drawnScreen, opening, "dancing-king-opening")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(300);
