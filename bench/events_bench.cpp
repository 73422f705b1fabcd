/*
 * Times how long a screen takes from being asked for to its first drawn picture, once for each
 * screen registered below. Every round builds a new game and draws it once with the clock stopped,
 * then opens the screen, steps the world and draws again with the clock running. The registrations
 * differ only in their label and in the name that is looked up.
 */
#include "engine/app.h"
#include "engine/image.h"
#include "engine/log.h"
#include "game/kit/named_screens.h"
#include "tests/support/sample_game.h"

#include <benchmark/benchmark.h>

// From the touch to an event's first picture, with nothing of it painted before: at most 50 ms.
static void openEventPopup(benchmark::State& state, const char* screen)
{
    // Silences the log, so that writing it doesn't count as part of the opening.
    setQuiet(true);
    for (auto _ : state) {
        // Building a game and drawing its starting screen would otherwise be added to the
        // opening's figure.
        state.PauseTiming();
        // An optional lets the game end at a chosen point. A plain local would be destroyed at the
        // end of the round, after the clock has been started again.
        std::optional<SampleGame> game(std::in_place);
        // What the starting screen needs is painted here, so that the timed drawing pays only for
        // what the opened screen adds.
        drawWorld(game->world(), 720, 1280);
        state.ResumeTiming();
        // The answer is dereferenced at once, so each string registered below must be a name that
        // screenNamed knows.
        previewScreen(*screenNamed(screen));
        // The step is timed too: work the screen puts off until its first step is part of what the
        // player waits for.
        game->world().step();
        drawWorld(game->world(), 720, 1280);
        state.PauseTiming();
        // Ends the game while the clock stands still; the next round then starts with a new one.
        game.reset();
        // The clock must run again before the round ends, because the library stops it itself
        // after the last one.
        state.ResumeTiming();
    }
}
// The count is fixed because the library would otherwise repeat until enough timed milliseconds
// had gathered, and each repetition also costs a whole untimed game.
BENCHMARK_CAPTURE(openEventPopup, christmas2019, "christmas2019")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, christmas2020, "christmas2020")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, summer2023, "summer2023")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, summer2020, "summer2020")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, christmas2021, "christmas2021")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, christmas2022, "christmas2022")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, newyear2020, "newyear2020")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, newyear2021, "newyear2021")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, newyear2022, "newyear2022")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, newyear2023, "newyear2023")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, halloween2023, "halloween2023")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
// The second argument only labels the result, here as openEventPopup/ghost_house. The string
// chooses the screen, so the two may be spelt differently.
BENCHMARK_CAPTURE(openEventPopup, ghost_house, "ghost-house")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, zombie_city, "zombie-city")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, island, "island")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, spring2023, "spring2023")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, summer2021, "summer2021")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, dragonTower, "dragon-tower")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, halloween2022, "halloween2022")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, christmasCalendar, "christmas-calendar")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, chuseok2020, "chuseok2020")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, chuseok2021, "chuseok2021")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, chuseok2022, "chuseok2022")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, vacation, "vacation")->Unit(benchmark::kMillisecond)->Iterations(5);
// To add a screen, give it a label of its own; two equal labels couldn't be told apart in the
// results.
BENCHMARK_CAPTURE(openEventPopup, eventMenu, "event-menu")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, drawing_quiz, "drawing-quiz")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, hidden_catch, "hidden-catch")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, stone_age, "stone-age")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, eventMode, "event-mode")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, boardGame, "board-game")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, webtoon, "webtoon")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, ghostHunt, "ghost-hunt")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, storeEvent, "store-event")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, comicCoupon, "comic-coupon")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, storePage, "store-page")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, schoolRace, "school-race")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, cardMatching, "card-matching")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, redLight, "red-light")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, riceCake, "rice-cake")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, hideAndSeek, "hide-and-seek")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, dancingKing, "dancing-king")->Unit(benchmark::kMillisecond)->Iterations(5);
BENCHMARK_CAPTURE(openEventPopup, fight, "fight")->Unit(benchmark::kMillisecond)->Iterations(5);
// Here label and name differ in more than spelling: the result is called star_war, the screen that
// opens is star-war-squad.
BENCHMARK_CAPTURE(openEventPopup, star_war, "star-war-squad")->Unit(benchmark::kMillisecond)->Iterations(5);
