#include "engine/canvas_sdl.h"
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/named_screens.h"
#include "game/kit/scroll_grid.h"
#include "game/profile/UserData.h"
#include "tests/support/sample_game.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

namespace {
// A game that is drawn, of a player who owns everything.
struct Collector : SampleGame
{
    Collector() : SampleGame({.language = "ko"})
    {
        for (auto& [charID, character] : hub().CharacterPath) {
            character.isActive = true;
            for (CharacterSkinInfo& skin : character.skinList) skin.isActive = true;
            user().updateCharUnlock(charID, false);
            user().charBestDictionary.set(charID, 10 * number(charID));
            for (int skin = 1; skin < std::ssize(character.skinList); ++skin)
                user().updateSkinUnlock(charID, skin, false);
        }
        for (const auto& [petID, pet] : hub().PetPath) user().updatePetUnlock(petID, false);
        for (const auto& [charID, titles] : hub().characterTitleConditionDic)
            for (const auto& [key, title] : titles) user().setCharTitleReward(charID, key, false);
        drawFrame();
    }

    void drawFrame()
    {
        world().step();
        canvas.draw(world(), WindowFit::of(720, 1280));
        SDL_RenderFlush(renderer.get());
    }

    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormat(0, 720, 1280, 32, SDL_PIXELFORMAT_RGB888), SDL_FreeSurface};
    const std::unique_ptr<SDL_Renderer, void (*)(SDL_Renderer*)> renderer{
        SDL_CreateSoftwareRenderer(surface.get()), SDL_DestroyRenderer};
    SdlCanvas canvas{renderer.get()};
};

// To the first picture, with none of its icons painted yet: at most 50 ms.
void openBook(benchmark::State& state, const char* screen)
{
    setQuiet(true);
    Collector game;
    for (auto _ : state) {
        previewScreen(*screenNamed(screen));
        game.drawFrame();
    }
}

// A drawn frame while new rows come into view: at most twice that of a run.
void scrollBook(benchmark::State& state, const char* screen)
{
    setQuiet(true);
    Collector game;
    previewScreen(*screenNamed(screen));
    game.wait(1);
    ScrollView& view = game.find("grid")->get<ScrollGrid>()->view();
    for (auto _ : state) {
        view.scrollBy(25);
        game.drawFrame();
    }
}

// After a run of the character with the most titles.
void countTitles(benchmark::State& state)
{
    setQuiet(true);
    Collector game;
    hub().gameScore.score = 300;
    for (auto _ : state) hub().updateCharacterTitleCondition();
}
}

#define BOOK_PAGE(page, screen)                                                                              \
    BENCHMARK_CAPTURE(openBook, page, screen)->Unit(benchmark::kMillisecond)->Iterations(1);                 \
    BENCHMARK_CAPTURE(scrollBook, page, screen)->Unit(benchmark::kMillisecond)->Iterations(300)

BOOK_PAGE(characters, "collection");
BOOK_PAGE(skins, "collection-skins");
BOOK_PAGE(pets, "collection-pets");
BOOK_PAGE(titles, "title-collection");
BENCHMARK(countTitles)->Unit(benchmark::kMicrosecond)->Iterations(1000);
