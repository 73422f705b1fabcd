// A shop opens in at most 50 ms the first time and 16 ms after; paging through all characters holds the
// memory flat.
#include "engine/assets.h"
#include "engine/canvas_sdl.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>
#include <malloc.h>

#include <chrono>

namespace {
struct DrawnShopper : SampleGame
{
    std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface};
    std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer{SDL_CreateSoftwareRenderer(surface.get()),
                                                                    SDL_DestroyRenderer};
    SdlCanvas canvas{renderer.get()};

    double drawnFrame()
    {
        const auto start = std::chrono::steady_clock::now();
        world().step();
        canvas.draw(world(), WindowFit::of(720, 1280));
        SDL_RenderFlush(renderer.get());
        return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
    }

    void enter(UI_SCENE shop) { changeScreen(shop); }
    void enter(const char* path) { openTemplate(path); }

    template <class Shop> double visit(Shop shop)
    {
        const auto start = std::chrono::steady_clock::now();
        enter(shop);
        const std::chrono::duration<double> opening = std::chrono::steady_clock::now() - start;
        const double seconds = opening.count() + drawnFrame();
        wait(0.5f);
        back();
        return seconds;
    }
};

template <class Shop> void openShop(benchmark::State& state, Shop shop)
{
    DrawnShopper game;
    game.drawnFrame();
    state.counters["first_ms"] = game.visit(shop) * 1000;
    for (auto _ : state) state.SetIterationTime(game.visit(shop));
}

void pageCharacters(benchmark::State& state)
{
    DrawnShopper game;
    game.open("Characters");
    const auto goRound = [&] {
        do {
            game.tap("right");
            for (int frame = 0; frame < 6; ++frame) game.drawnFrame(); // ten pages a second
        } while (hub().SelectCharacter != CHAR_ID::CHAR_SALESMAN);
    };
    const auto megabytes = [] {
        return static_cast<double>(mallinfo2().uordblks + mallinfo2().hblkhd) / 1e6;
    };
    const double atFirst = megabytes();
    goRound();
    const double afterOne = megabytes();
    for (auto _ : state) goRound();
    state.counters["first_round_MB"] = afterOne - atFirst;
    state.counters["pictures_MB"] = static_cast<double>(game.world().assets().pictureBytes()) / 1e6;
    state.counters["later_rounds_MB"] = megabytes() - afterOne;
}

void briefly(benchmark::internal::Benchmark* timed)
{
    timed->Iterations(10)->UseManualTime()->Unit(benchmark::kMillisecond);
}
}

BENCHMARK_CAPTURE(openShop, characters, UI_SCENE::UI_SHOP)->Name("Shops/open characters")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, maps, UI_SCENE::UI_MAP_SHOP)->Name("Shops/open maps")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, stairs, UI_SCENE::UI_RIZUDO_SKIN)->Name("Shops/open stairs")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, buttons, UI_SCENE::UI_BUTTON_SKIN)->Name("Shops/open buttons")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, coins, "UI/coinShopUIPrefab")->Name("Shops/open coins")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, gems, "UI/gemShopUIPrefab")->Name("Shops/open gems")->Apply(briefly);
BENCHMARK_CAPTURE(openShop, packages, "UI/packageShopPopupPrefab")
    ->Name("Shops/open packages")
    ->Apply(briefly);
BENCHMARK_CAPTURE(openShop, emoticons, "UI/emoticonShopPrefab")->Name("Shops/open emoticons")->Apply(briefly);
BENCHMARK(pageCharacters)->Name("Shops/page all characters")->Iterations(1)->Unit(benchmark::kMillisecond);
