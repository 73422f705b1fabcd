#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/glass/GlassModeUIManager.h"
#include "game/run/rules.h"

// The infinite mode's pace on stairs of glass.
namespace glass {

constexpr RunRules runs[] = {{.mode = MODE_ID::GLASS,
                              .block = "Staircase_glass1",
                              .blockClip = "block_glass",
                              .goldEndsOnTurn = false,
                              .hud = makeHud<GlassModeUIManager>,
                              .guide = {.buttons = "modes,GLASS"}}};

constexpr TemplateRow templates[] = {{.name = "glass", .preview = [] { previewRun(MODE_ID::GLASS); }}};

// clang-format off
constexpr ArtRow pictures[] = {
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
};
// clang-format on

constexpr SoundRow sounds[] = {
    {.name = "sound_glass_broken",
     .tones = "noise 0 0.08 6000 0.7 0.5; bell 0 0.15 e7; bell 0.04 0.15 a7; bell 0.09 0.2 d7",
     .volume = 0.6f}};

extern constinit const Feature record{
    .name = "glass", .templates = templates, .runs = runs, .art = pictures, .sounds = sounds};

}
