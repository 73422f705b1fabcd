#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/glass/GlassModeUIManager.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// The infinite mode's pace on stairs of glass.
namespace glass {

constexpr RunRules runs[] = {{.mode = MODE_ID::GLASS,
                              .block = "Staircase_glass1",
                              .blockClip = "block_glass",
                              .goldEndsOnTurn = false,
                              .hud = makeHud<GlassModeUIManager>,
                              .guide = {.buttons = "modes,GLASS"}}};

void showScene(const ResultScene& scene)
{
    for (int step = 0; step < 3; ++step) {
        const Vec2 at{static_cast<float>(step) * 105 - 10, static_cast<float>(step) * 50 - 54};
        if (scene.isWon || step == 0)
            scene.clip("glass_pane", at);
        else
            scene.prop("glass_remains", at, ResultScene::Rocks);
        if (!scene.isWon)
            scene.prop(step == 0 ? "glass_crack" : "glass_shards", at - Vec2{0, step == 0 ? 0.0f : 36.0f},
                       step == 0 ? ResultScene::Rests : ResultScene::Bobs);
    }
    scene.climber(-170);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::GLASS, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "glass", .preview = [] { previewRun(MODE_ID::GLASS); }},
    {.name = "glass-result", .preview = [] { previewScore(MODE_ID::GLASS, {.score = 214}); }},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "glass_gauge", .from = "gauge_fill_blue"},
    {.name = "glass_crack",
     .recipe = "L 1 -8 -3 -1 1 navy; L -3 -1 -11 2 1 navy; L -11 2 -15 7 1 navy; L -3 -1 1 4 1 navy; L 1 4 -1 8 1 navy;"
               "L 1 -8 8 -3 1 navy; L 8 -3 15 -2 1 navy; L 8 -3 9 4 1 navy; L 1 -8 -9 -5 1 navy;"
               "L 2 -7 -2 0 1 white; L -3 0 -10 3 1 white; L 8 -2 14 -1 1 white",
     .size = {38, 20}, .outline = false},
    // The edge that is left to stand on.
    {.name = "glass_remains",
     .recipe = "p ice -17 -9 17 -9 17 -1 13 -5 9 -2 5 -6 0 -3 -4 -6 -9 0 -12 -5 -17 -2; R -16 -9 32 1 white",
     .size = {38, 22}},
    {.name = "glass_pane", .recipe = "b -17 -9 35 18 sky; &R -17 -9 35 4 ice; &L -8 7 -2 -3 2 ice; &L 0 7 4 0 1 white", .motion = art::Glint},
    {.name = "glass_shards", .recipe = "p ice -14 -3 -7 -5 -10 4; p sky -3 1 4 -1 1 9; p ice 8 -5 14 -2 9 3"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {.name = "sound_glass_broken",
     .tones = "noise 0 0.08 6000 0.7 0.5; bell 0 0.15 e7; bell 0.04 0.15 a7; bell 0.09 0.2 d7",
     .volume = 0.6f}};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "glass",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
