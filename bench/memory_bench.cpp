// After every screen was visited, the game takes at most 150 MB. To be run alone: it counts the whole
// process.
#include "engine/assets.h"
#include "engine/canvas_sdl.h"
#include "game/kit/named_screens.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>
#include <sys/resource.h>

static void visitEveryScreen(benchmark::State& state)
{
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface};
    const std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer{
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer};
    SampleGame game;
    SdlCanvas canvas(renderer.get());
    for (auto _ : state)
        for (const NamedScreen& screen : namedScreens()) {
            previewScreen(*screen.row);
            for (int frame = 0; frame < 30; ++frame) {
                game.world().step();
                canvas.draw(game.world(), WindowFit::of(720, 1280));
                SDL_RenderFlush(renderer.get());
                while (canvas.prepareNext()) {
                }
            }
            if (!game.reachLobby()) return state.SkipWithError("a screen doesn't lead back to the lobby");
        }
    rusage usage{};
    getrusage(RUSAGE_SELF, &usage);
    state.counters["peak_MB"] = static_cast<double>(usage.ru_maxrss) / 1024;
    state.counters["pictures_MB"] = static_cast<double>(game.world().assets().pictureBytes()) / 1e6;
}
BENCHMARK(visitEveryScreen)->Name("Memory/every screen")->Iterations(1)->Unit(benchmark::kSecond);
