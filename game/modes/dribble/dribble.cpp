/*
 * Describes the dribble mode as constant data: run rules, a result scene, previews, pictures and
 * sounds are gathered into one record at the end. The run row names the HUD class that does the
 * counting and keeps the gauge, and showScene draws the score panel from rows of the art table.
 * Those rows are found by name, so renaming one means renaming it in the scene too. The record
 * holds views of and pointers to the tables, so they must be lasting constants declared before it.
 */
#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/dribble/DribbleModeUIManager.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// A ball is kicked up the stairs, and only a kick buys time.
namespace dribble {

// Gauge::None and Counter::Own belong with this HUD, which keeps its own gauge in seconds and
// answers count() itself. Change them together with DribbleModeUIManager.
constexpr RunRules runs[] = {{.mode = MODE_ID::DRIBBLE,
                              .gauge = Gauge::None,
                              .hud = makeHud<DribbleModeUIManager>,
                              .counter = Counter::Own,
                              .guide = {.buttons = "modes,DRIBBLE"}}};

// A record is a goal.
void showScene(const ResultScene& scene)
{
    // The goal stands in both outcomes, so it is placed before the branch.
    scene.prop("dribble_goal", {170, -6});
    scene.climber(-170);
    // Without a win the ball lies at -30, between the climber at -170 and the goal at 170, and the
    // early return leaves out the two scoring clips.
    if (!scene.isWon) {
        scene.clip("dribble_ball1_idle", {-30, -50});
        return;
    }
    // Ball and burst share one point in the goal. The rolling row plays once, so the ball does not
    // go on spinning there.
    scene.clip("dribble_ball4_move", {170, -30});
    scene.clip("dribble_ball_effect", {170, -30}, 0.6f);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::DRIBBLE, .scene = showScene}};

// The lambdas capture nothing and so fit into a constant table. The score of 21 is sample input,
// so the panel can be seen without playing a run.
constexpr TemplateRow templates[] = {
    {.name = "dribble", .preview = [] { previewRun(MODE_ID::DRIBBLE); }},
    {.name = "dribble-result",
     .preview = [] { previewScore(MODE_ID::DRIBBLE, {.score = 21, .isNewRecord = true}); }},
};

// One recipe serves the five balls and the item icon, with the colours left to each row. Adjacent
// literals are joined, so every piece but the last must end its part with a semicolon.
constexpr std::string_view football = "e 0 0 11 11 a; &P b 0 -4.5 4.5 -1 3 4 -3 4 -4.5 -1; &E 0 -11 4 2.6 b; "
                                      "|&E 10.5 -3 2.6 3.6 b; |&E 6.5 9 3.4 2.6 b;"
                                      "&L 0 -4 0 -9 1 b; |&L 4 -1 9 -3 1 b; |&L 3 4 6 8 1 b; *";

constexpr ArtRow resting(std::string_view name, std::string_view colors)
{
    return {.name = name, .recipe = football, .colors = colors, .motion = art::Breathe};
}

// Differs from resting() in motion and timing only, so a ball keeps its look when it goes from
// idle to move.
constexpr ArtRow rolling(std::string_view name, std::string_view colors)
{
    return {.name = name,
            .recipe = football,
            .colors = colors,
            .motion = art::Turn,
            .seconds = 0.25f,
            .repeat = art::Once};
}

constexpr ArtRow pictureRows[] = {
    resting("dribble_ball1_idle", "white,coal"),
    rolling("dribble_ball1_move", "white,coal"),
    resting("dribble_ball2_idle", "sky,navy"),
    rolling("dribble_ball2_move", "sky,navy"),
    resting("dribble_ball3_idle", "lime,forest"),
    rolling("dribble_ball3_move", "lime,forest"),
    resting("dribble_ball4_idle", "gold,brown"),
    rolling("dribble_ball4_move", "gold,brown"),
    resting("dribble_ball5_idle", "red,yellow"),
    rolling("dribble_ball5_move", "red,yellow"),
    {.name = "ui_dribble_item",
     .recipe = football,
     .colors = "white,coal",
     .zoom = 1.25f,
     .motion = art::Turn,
     .seconds = 0.4f,
     .repeat = art::Once},
    {.name = "dribble_ball_effect",
     .recipe = "@1 S 0 0 9 white; @2 A 0 0 12 0 360 3 yellow; @3 A 0 0 16 0 360 2 white; @23 |L 13 -13 17 "
               "-17 2 white;"
               "@23 |L 13 13 17 17 2 white; @34 |L 19 0 23 0 2 yellow; @34 L 0 -19 0 -23 2 yellow",
     .size = {52, 52},
     .outline = false,
     .frames = 4,
     .seconds = 0.24f,
     .repeat = art::Once},
    {.name = "ui_dribble_guage_effect",
     .recipe = "@1 S 0 0 7 white; @2 S 0 0 13 white; @2 S 0 0 7 yellow; @3 t -7 -7 4; @3 t 8 5 4",
     .size = {32, 32},
     .outline = false,
     .frames = 3,
     .seconds = 0.15f,
     .repeat = art::Once},
    {.name = "ui_dribble_best_effect",
     .recipe = "|a 11 -7 5 0 180 2 gold; r -2 2 4 8 gold; b -8 9 16 5 brown; p gold -11 -14 11 -14 9 -2 3 4 "
               "-3 4 -9 -2;"
               "*; S 0 -6 4 white",
     .zoom = 1.3f,
     .motion = art::Sparkle,
     .seconds = 0.8f,
     .repeat = art::Once},
    {.name = "dribble_goal",
     .recipe = "R -30 -20 60 40 forest; |R 5 -20 1 40 silver; |R 13 -20 1 40 silver; |R 21 -20 1 40 silver;"
               "R -30 -12 60 1 silver; R -30 -4 60 1 silver; R -30 4 60 1 silver; R -30 12 60 1 silver;"
               "|r 29 -22 4 45 white; r -32 -23 64 4 white"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
    {"sound_dribble_ball", "sine 0 0.09 190 0.45; noise 0 0.03 1200 1 0.4"},
    {.name = "sound_dribble_best", .like = "bonus"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

// extern gives the constant external linkage, which const would otherwise deny it. constinit has
// it ready before any dynamic initialisation runs.
extern constinit const Feature record{.name = "dribble",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
