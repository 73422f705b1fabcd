#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/time_attack/TimeModeUIManager.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// Two hundred stairs against the stopwatch.
namespace time_attack {

constexpr RunRules runs[] = {{.mode = MODE_ID::TIME_ATTACK,
                              .lastBlock = 200,
                              .finish = "time_finish",
                              .coinOnFinish = true,
                              .goalClears = false,
                              .goldPigs = false,
                              .gauge = Gauge::None,
                              .hud = makeHud<TimeModeUIManager>,
                              .counter = Counter::StairsLeft,
                              .guide = {.buttons = "modes,TIME_ATTACK"}}};

void showScene(const ResultScene& scene)
{
    scene.prop("time_attack_gate", {scene.isWon ? -130.0f : 10.0f, 0});
    scene.climber(scene.isWon ? -130 : -190);
    const Layout watch =
        scene.prop("time_attack_watch", {180, 0}, scene.isWon ? ResultScene::Beats : ResultScene::Rocks);
    watch.sprite("time_attack_hand", {}).object().rotation = -0.06f * static_cast<float>(scene.run.score);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::TIME_ATTACK, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "time-attack", .preview = [] { previewRun(MODE_ID::TIME_ATTACK); }}};

constexpr ArtRow pictureRows[] = {
    {.name = "time_attack_watch",
     .recipe = "r -2 -20 4 5 steel; b -5 -23 10 4 red; |l 11 -13 14 -16 4 steel; e 0 0 17 17 red; *;"
               "E 0 0 14 14 ink; E 0 0 13 13 white; R -1 -12 2 3 red; R -1 9 2 3 coal; |R 9 -1 3 2 coal;"
               "|R 5 -10 1 2 grey; |R 9 -6 2 1 grey; |R 9 5 2 1 grey; |R 5 8 1 2 grey",
     .size = {50, 50}},
    {.name = "time_attack_hand",
     .recipe = "R -1 -10 2 13 red; E 0 0 2.2 2.2 coal",
     .size = {24, 24},
     .outline = false},
    {.name = "time_attack_display",
     .recipe = "b -14 -14 28 28 silver; R -12 -11 24 22 ink; R -11 -9 22 19 black; R -11 -9 22 1 coal",
     .borders = {6, 6, 8, 8}},
    {.name = "time_attack_gate",
     .recipe = "|r 31 -26 4 54 red; |&R 31 -12 4 6 white; |&R 31 0 4 6 white; |&R 31 12 4 6 white; r -31 -28 "
               "62 8 white;"
               "R -31 -28 6 4 ink; R -25 -24 6 4 ink; R -19 -28 6 4 ink; R -13 -24 6 4 ink; R -7 -28 7 4 ink;"
               "R 0 -24 7 4 ink; R 7 -28 6 4 ink; R 13 -24 6 4 ink; R 19 -28 6 4 ink; R 25 -24 6 4 ink; |e "
               "33 -27 3 3 gold"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

extern constinit const Feature record{
    .name = "time_attack", .templates = templates, .runs = runs, .scores = scores, .art = &pictures};

}
