#include "game/art/feature_art.h"
#include "game/kit/feature.h"

// The pictures and sounds that all episodes and stories share.
namespace episodes {
namespace {

struct Outfit
{
    std::string_view coat, hat;
};

// clang-format off
constexpr Outfit straw{"sky,yellow", "e 5 -13 13 9 khaki; &R -10 -11 30 3 red; e 5 -7 25 4 khaki;"};
constexpr Outfit helmet{"steel,red", "e 9 -22 6 7 red; o 5 -7 19 11 silver; *; R -12 -2 35 2 steel-;"};
constexpr Outfit curls{"magenta,gold", "e 18 -6 9 9 purple; e -6 -11 9 9 purple; e 7 -15 14 11 purple; s 14 -14 4 gold;"};
constexpr Outfit bandage{"moss,crimson", "e 5 -8 18 8 rot; l -10 -5 20 -11 5 cream; R 8 -11 3 3 red;"};
constexpr Outfit headband{"white,red", "e 5 -9 18 8 dark; r -13 -7 35 5 red; p red 21 -5 30 -9 29 2;"};
constexpr Outfit hood{"purple,lilac", "p purple -10 -8 14 -28 20 -8; &R -10 -13 34 3 gold; e 5 -7 24 4 purple;"};

template <const Outfit& outfit> Image paintPhotographer(int frame)
{
    const std::string recipe =
        "o 4 44 22 24 a; &R -4 20 9 50 b; o 4 4 17 15 peach; &E 17 0 7 13 dark; e 12 7 3 4 peach; L 1 3 5 2 1.2 ink;" +
        std::string(outfit.hat) +
        "l 10 32 -4 22 9 a; b -26 -4 27 20 coal; &R -26 -4 27 5 silver; b -19 -13 11 9 steel; R -17 -11 7 4 ice;"
        "e -22 7 9 9 steel; E -23 7 6 6 navy; E -25 5 2 2 ice; e -4 18 5 5 peach;"
        "@2 s -14 -15 12 white; @3 s -14 -15 17 yellow; @3 S -14 -15 9 white; @4 t -14 -17 8";
    return art::pictureOf({.recipe = recipe, .colors = outfit.coat, .frames = 5}, frame).image;
}

template <const Outfit& outfit> constexpr ArtRow photographer(std::string_view name)
{
    return {.name = name, .paint = paintPhotographer<outfit>, .frames = 5, .seconds = 0.5f, .repeat = art::Once, .pivot = {0.5f, 0.1f}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "episode_icon_effect",
     .recipe = "@1 A 0 0 9 0 360 3 white; @2 A 0 0 15 0 360 2 yellow+; @2 |t 13 -12 4; @2 |t 13 12 3;"
               "@3 A 0 0 20 0 360 1 yellow; @3 |t 18 -17 5; @3 |t 18 17 4; @4 |t 21 -20 3; @4 |t 21 20 2",
     .size = {56, 56}, .outline = false, .frames = 4, .seconds = 0.3f, .repeat = art::Once},
    {.name = "episode_complete",
     .recipe = "|e 19 -7 7 3 green; |e 16 -13 4 5 green; s 0 -9 15 gold; *; |p crimson 26 6 39 6 34 12 39 19 26 19;"
               "b -30 2 60 15 red", .size = {84, 54}, .motion = art::Glint},

    // Each episode's photographer wears something of its place.
    photographer<straw>("ui_share_photographer_island"),
    photographer<helmet>("ui_share_photographer_dragontower"),
    photographer<curls>("ui_share_photographer_dancingking"),
    photographer<bandage>("ui_share_photographer_zombiecity"),
    photographer<headband>("ui_share_photographer_fight"),
    photographer<hood>("ui_share_photographer_ghosthouse"),
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {.name = "sound_story_letter", .tones = "triangle 0 0.03 a5", .volume = 0.35f}};
constexpr std::span<const SoundRow> sounds = soundRows;

}

extern constinit const Feature record{.name = "episodes", .art = &pictures, .sounds = &sounds};

}
