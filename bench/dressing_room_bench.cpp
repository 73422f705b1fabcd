// Opening the dressing room with every part owned, until its first frame is drawn: at most 50 ms. Each time
// in a game that has just started, so that none of its pictures is painted yet.
#include "engine/canvas_sdl.h"
#include "engine/log.h"
#include "engine/world.h"
#include "game/kit/parts.h"
#include "game/kit/templates.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

#include <chrono>

namespace {
void openDressingRoom(benchmark::State& state)
{
    constexpr int width = 720, height = 1280;
    setQuiet(true);
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
    for (auto _ : state) {
        SampleGame sample;
        for (const CUSTOM_ID slot : outfitSlots<CUSTOM_ID>())
            for (const std::uint8_t value : partsOf(slot)) grantPart(slot, value);
        SdlCanvas canvas(renderer);
        const auto drawFrame = [&] {
            sample.wait(1.0f / 60);
            canvas.draw(World::current(), WindowFit::of(width, height));
            SDL_RenderFlush(renderer);
        };
        drawFrame();

        const auto start = std::chrono::steady_clock::now();
        openTemplate("Custom/CustomPopupPrefab");
        drawFrame();
        state.SetIterationTime(
            std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
    }
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(surface);
}
}

BENCHMARK(openDressingRoom)
    ->Name("Outfit/open the dressing room")
    ->Iterations(5)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);
