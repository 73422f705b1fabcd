#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/megavolt/VoltModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/run/GameMgr.h"

// From one safe stair to the next, between two strikes.
namespace megavolt {

bool mustWait()
{
    const auto* mode = runningHud<VoltModeUIManager>();
    return mode && mode->shouldWait();
}

constexpr RunRules runs[] = {{.mode = MODE_ID::MEGAVOLT,
                              .block = "Staircase_megavolt",
                              .goldPigs = false,
                              .gauge = Gauge::None,
                              .hud = makeHud<VoltModeUIManager>,
                              .newBestFrom = 100,
                              .best = [] { return user().VoltScore; },
                              .guide = {.buttons = "modes,MEGAVOLT", .mustWait = mustWait}}};

void showScene(const ResultScene& scene)
{
    scene.climber(-170);
    for (const float x : {20.0f, 180.0f}) {
        scene.clip("volt_mark", {x, -58});
        scene.clip("volt_cloud", {x, 52});
    }
    scene.clip("volt_bolt", {20, -2}, 0.9f);
    scene.clip("volt_bolt", {180, -2}, 0.55f);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::MEGAVOLT, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "megavolt", .preview = [] { previewRun(MODE_ID::MEGAVOLT); }},
    {.name = "megavolt-result", .preview = [] { previewScore(MODE_ID::MEGAVOLT, {.score = 214}); }},
};

// The first three lie over a stair, with its middle as theirs.
// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "volt_mark",
     .recipe = "R -18 -10 37 20 ink; r -17 -9 35 18 navy; R -17 -9 35 5 yellow; P ink -14 -9 -10 -9 -13 -4 -17 -4;"
               "P ink -5 -9 -1 -9 -4 -4 -8 -4; P ink 4 -9 8 -9 5 -4 1 -4; P ink 13 -9 17 -9 14 -4 10 -4;"
               "P yellow 3 -3 -4 3 0 3 -2 9 5 1 1 1; |E 12 3 1.5 1.5 sky;"
               "@1 L -15 -11 -11 -15 1 ice; @1 L -11 -15 -8 -11 1 ice; @1 L -8 -11 -4 -14 1 white;"
               "@2 L 3 -11 6 -15 1 white; @2 L 6 -15 10 -12 1 ice; @2 L 10 -12 15 -15 1 ice;"
               "@3 L -6 -14 -2 -11 1 ice; @3 L -2 -11 1 -16 1 white; @3 L 1 -16 5 -11 1 ice",
     .size = {40, 36}, .outline = false, .frames = 3, .seconds = 0.36f, .repeat = art::Loop},
    {.name = "volt_warning",
     .recipe = "r -17 -9 35 18 red; R -17 -9 35 3 yellow+; P white 3 -5 -5 2 0 2 -2 8 6 0 1 0;"
               "p yellow 0 -29 9 -13 -9 -13; R -1 -23 2 5 ink; R -1 -17 2 2 ink",
     .size = {40, 62}},
    {.name = "effect_megavolt_rizudo",
     .recipe = "@13 R -18 -10 37 20 white; @2 R -18 -10 37 20 yellow+;"
               "@13 P yellow -2 -66 10 -66 3 -44 11 -46 1 -26 8 -28 -2 -9 -2 -21 -9 -19 -2 -38 -10 -36;"
               "@13 L 4 -65 -3 -41 2 white; @13 L -3 -41 4 -41 2 white; @13 L 4 -41 -2 -23 2 white;"
               "@24 P blue 2 -66 -8 -66 -2 -46 -10 -47 -1 -27 -7 -28 2 -9 2 -21 8 -20 2 -40 9 -38;"
               "@24 L -3 -65 3 -43 2 white; @24 L 3 -43 -4 -43 2 white; @24 L -4 -43 2 -24 2 white;"
               "@123 |L 9 -12 17 -20 2 yellow; @345 |t 15 -20 4; @5 t 0 -28 4",
     .size = {44, 134}, .outline = false, .frames = 5, .seconds = 0.4f, .repeat = art::Once},
    // Lit through to the bones, then sooty. It hangs like a stepping climber.
    {.name = "effect_megavolt_character",
     .recipe = "@1357 P yellow 0 -34 6 -24 18 -30 16 -17 27 -12 18 -3 26 8 15 9 17 22 0 17 -17 22 -15 9 -26 8 -18 -3 -27 -12 -16 -17 -18 -30 -6 -24;"
               "@246 P ice 9 -33 11 -22 25 -23 18 -10 27 -2 17 3 22 17 8 16 0 22 -8 16 -22 17 -17 3 -27 -2 -18 -10 -25 -23 -11 -22 -9 -33 0 -25;"
               "@1234567 |l 5 2 16 -7 5 coal; @8 |l 6 3 10 11 5 coal; |l 3 10 7 18 5 coal; o 0 6 7 8 coal; o 0 -11 11 10 coal;"
               "@1234567 E 0 -12 8 7 white; @1234567 R -4 -6 8 3 white; @1234567 |E 4 -12 2.2 2.6 ink; @1234567 |R 1 -5 1 2 ink;"
               "@1234567 R -1 -1 2 12 white; @1234567 R -4 1 8 1 white; @1234567 R -5 4 10 1 white; @1234567 R -4 7 8 1 white;"
               "@1234567 |L 7 0 15 -6 1.4 white; @1234567 |L 3 11 7 18 1.4 white;"
               "@8 |E 4 -11 3 3.4 white; @8 |R 3 -11 2 2 ink; @8 |l 3 -19 4 -24 2 coal; @8 |l 7 -17 11 -21 2 coal; @8 |l 10 -13 14 -15 2 coal; @8 e 0 -27 3 3 grey; @8 e 5 -33 4 3 silver",
     .size = {58, 80}, .frames = 8, .seconds = 1, .repeat = art::Once, .events = {{7, 2}}, .pivot = art::feet},
    {.name = "volt_cloud", .recipe = "|e 13 2 10 7 steel; o 0 -1 13 10 steel; f 0 0 5 angry", .motion = art::Bob},
    {.name = "volt_bolt", .recipe = "@13 p yellow -1 -10 8 -10 3 -2 9 -2 -4 12 -1 2 -7 2; @24 p white -1 -10 8 -10 3 -2 9 -2 -4 12 -1 2 -7 2",
     .frames = 4, .seconds = 0.5f, .repeat = art::Once},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {.name = "sound_volt", .like = "thunder"},
    {.name = "sound_volt_warning", .tones = "square 0 0.09 880", .volume = 0.5f},
    {"sound_volt_character", "saw 0 0.8 110 1.1; square 0 0.8 117 0.9 0.6; noise 0 0.8 3000 1 0.4"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "megavolt",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
