#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/wave/WaveModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// No gauge, but water that rises ever faster.
namespace wave {

constexpr SpeedTier tiers[] = {{500, 100, 0.01f}, {200, 20, 0.02f}, {100, 20, 0.1f}};

constexpr RunRules runs[] = {{.mode = MODE_ID::WAVE,
                              .gauge = Gauge::None,
                              .startDrain = 1.7f, // screen units in a sixtieth of a second
                              .addDrain = 0.12f,
                              .capped = false,
                              .tiers = tiers,
                              .hud = makeHud<WaveModeUIManager>,
                              .newBestFrom = 100,
                              .best = [] { return user().WaveScore; },
                              .guide = {.buttons = "modes,WAVE"}}};

// Whoever beat the record has reached a rock; the others sit in the water.
void showScene(const ResultScene& scene)
{
    if (scene.isWon) scene.prop("wave_rock", {-150, -66});
    scene.climber(-150).position.y += scene.isWon ? 24 : -6;
    if (!scene.isWon) scene.prop("wave_ring", {-150, -66}, ResultScene::Bobs);
    scene.clip("wave_shark", {scene.isWon ? 200.0f : 40.0f, -40});
    scene.clip("wave_lifebuoy", {scene.isWon ? 20.0f : 210.0f, -44});
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::WAVE, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "wave", .preview = [] { previewRun(MODE_ID::WAVE); }},
    {.name = "wave-result", .preview = [] { previewScore(MODE_ID::WAVE, {.score = 214}); }},
};

constexpr ArtRow pictureRows[] = {
    {.name = "wave_alarm", .recipe = "p yellow 0 -10 10 8 -10 8; R -1 -4 2 6 ink; R -1 4 2 2 ink"},
    {.name = "wave_lifebuoy",
     .recipe = "a 0 0 9 0 360 6 white; &R -2 -13 5 26 red; &R -13 -2 26 5 red; e -8 11 9 3 white; e 6 11 10 "
               "3 white",
     .motion = art::Bob},
    {.name = "wave_shark",
     .recipe = "p steel 10 -6 22 -16 20 -2 24 10 8 10; p steel -20 -14 -6 -17 6 -9 13 10 -14 10 -3 -1;"
               "&P white -20 -12 -8 -8 -1 -1 -4 10 -14 10; P crimson -18 -10 -3 -3 -13 4; P white -17 -10 "
               "-14 -5 -13 -8;"
               "P white -12 -8 -10 -3 -8 -6; P white -13 3 -11 -2 -9 1; E -4 -10 2 2 ink; R -5 -11 1 1 white;"
               "L 4 -3 5 2 1 steel=; L 7 -3 8 2 1 steel=; e -10 11 10 3.4 white; e 6 11 10 3 white; e 20 11 "
               "8 3.4 white",
     .motion = art::Bob},
    {.name = "wave_rock", .recipe = "o 0 0 27 7 stone; &E 0 -5 22 3 khaki+; |e 20 6 10 2.4 white"},
    {.name = "wave_ring",
     .recipe = "o 0 -1 21 6 white; |&R 8 -8 7 14 red; |e 16 5 11 2.6 ice; e 0 6 11 2.4 white"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {{.name = "sound_wave", .like = "wave"}};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "wave",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
