/*
 * Describes the spurt mode to the rest of the game as constant tables: run rules, score row,
 * preview, pictures and sounds, all gathered in record. The length of a run is looked up from the
 * stored score plus one, the same level number that the mode's HUD uses for its time limit. The
 * HUD and the result scene refer to pictures and sounds by name, so those strings must match the
 * rows below.
 */
#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/spurt/SpurtModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// Stage after stage, a few stairs in hardly enough time.
namespace spurt {

// The last block is a function and not a number because the score changes between runs; it
// captures nothing, which lets the table stay constexpr. Gauge and counter are switched off, as
// the watch of the HUD sets the limit.
constexpr RunRules runs[] = {{.mode = MODE_ID::SPURT,
                              .lastBlock = [] { return hub().getSpurtRizudo(user().SpurtScore + 1); },
                              .finish = "spurt_finish",
                              .finishReached = "spurt_finish_clear",
                              .goldPigs = false,
                              .gauge = Gauge::None,
                              .hud = makeHud<SpurtModeUIManager>,
                              .counter = Counter::None,
                              .guide = {.buttons = "modes,SPURT"}}};

// Serves both outcomes, with isWon picking the watch's motion and the coach's clip. The clips are
// the ones the coach plays at the end of the run, so a change to them shows in both places.
void showScene(const ResultScene& scene)
{
    scene.climber(-170);
    scene.prop("spurt_watch_small", {0, -6}, scene.isWon ? ResultScene::Beats : ResultScene::Rocks);
    scene.clip(scene.isWon ? "spurt_coach_clear" : "spurt_coach_failed", {180, ResultScene::ground - 6});
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::SPURT, .scene = showScene, .leadsOn = whenCleared}};

constexpr TemplateRow templates[] = {{.name = "spurt", .preview = [] { previewRun(MODE_ID::SPURT); }}};

// Rows build on one another by name: .from takes the picture of another row and "as=" the person
// of another row. The idle, clear and failed coach thus come from spurt_trainer, its glad and its
// cross form, and renaming one of those means changing the rows that use it. The failed watch has
// the same 92 by 92 size as the plain one because both are shown on the same clock object.
constexpr ArtRow pictureRows[] = {
    {.name = "ui_spurt_watch_bg",
     .recipe =
         "r -3 -40 6 7 steel; b -8 -44 16 6 red; |l 22 -25 27 -31 7 steel; e 0 0 35 34 orange; *;"
         "E 0 0 30 29 ink; E 0 0 29 28 white; A 0 0 25 -50 50 3 lime; A 0 0 25 54 75 3 yellow;"
         "A 0 0 25 285 306 3 yellow; A 0 0 25 135 225 3 red; R -24 -10 48 20 silver+; R -24 -10 48 1 silver-;"
         "P orange 1 -21 -5 -14 -1 -14 -2 -11 5 -17 1 -17",
     .size = {92, 92}},
    {.name = "ui_spurt_watch_fail",
     .from = "ui_spurt_watch_bg",
     .recipe = "@13 A 0 0 32 0 360 5 red; L 10 -27 5 -19 1 ink; L 5 -19 11 -15 1 ink; L 11 -15 7 -10 1 ink;"
               "L 5 -19 -2 -17 1 ink; L -14 24 -9 17 1 ink; L -9 17 -13 11 1 ink;"
               "@12 |L 37 -16 43 -20 2 red; @12 |L 39 -4 44 -5 2 red; @34 |L 33 -26 38 -32 2 red; @34 |L 38 "
               "8 43 10 2 red",
     .size = {92, 92},
     .outline = false,
     .frames = 4,
     .seconds = 0.4f,
     .repeat = art::Loop},
    {.name = "spurt_trainer",
     .person = "size=big face=tough hair=crew:dark hat=cap:white top=tracksuit:green:white legs=long:green "
               "shoes=sneakers tool=whistle"},
    {.name = "spurt_trainer_glad", .person = "as=spurt_trainer face=smile hands=cheer"},
    {.name = "spurt_trainer_cross", .person = "as=spurt_trainer face=angry hands=guard"},
    {.name = "spurt_coach_idle", .from = "spurt_trainer", .motion = art::Breathe, .pivot = art::feet},
    {.name = "spurt_coach_clear", .from = "spurt_trainer_glad", .motion = art::Hop, .pivot = art::feet},
    {.name = "spurt_coach_failed", .from = "spurt_trainer_cross", .motion = art::Shake, .pivot = art::feet},
    {.name = "spurt_coach_box",
     .recipe = "b -18 0 36 18 orange; &R -18 0 36 4 white; S 0 11 4 white",
     .pivot = {0.5f, 0.95f}},
    {.name = "spurt_watch_small",
     .recipe = "r -2 -20 4 5 steel; b -5 -23 10 4 red; |l 11 -13 14 -16 4 steel; e 0 0 17 17 orange; *; E 0 "
               "0 14 14 ink;"
               "E 0 0 13 13 white; A 0 0 11 -50 50 2 lime; A 0 0 11 135 225 2 red; L 0 0 6 -7 2 ink; E 0 0 2 "
               "2 red"},
};
// The record stores the address of a span, not of the array, so the span needs a name and has to
// last as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;

// The two names are the ones that runClearAnimation and runClockFailedAnimation play.
constexpr SoundRow soundRows[] = {
    {"sound_spurt_clear", "sine 0 0.1 2500 1 0.5; sine 0.14 0.3 2500 1.05 0.5"},
    {"sound_spurt_failed", "square 0 0.16 196; square 0.22 0.45 196 0.8"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

// A const object at namespace scope would be private to this source; extern lets others link to
// it. With constinit it is filled in before any code runs, so it can be read during static
// initialisation in whatever order that happens.
extern constinit const Feature record{.name = "spurt",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
