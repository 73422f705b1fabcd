#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/screen_effects.h"

#include <cmath>
#include <numbers>

namespace overlays {

constexpr int waveFrames = 4;

// Two swells that roll against each other, each with foam on its crest.
Image paintWave(int frame)
{
    constexpr float turn = 2 * std::numbers::pi_v<float>;
    Image water(340, 440);
    const float rolled = static_cast<float>(frame) / waveFrames;
    for (int x = 0; x < water.width(); ++x) {
        const auto across = static_cast<float>(x);
        const int far = 5 + static_cast<int>(std::lround(4 * std::sin(turn * (across / 56 + rolled))));
        const int near = 13 + static_cast<int>(std::lround(3 * std::sin(turn * (across / 40 - rolled))));
        water.fillRect(x, far, 1, water.height(), {0x70, 0xcb, 0xf5, 120});
        water.fillRect(x, far, 1, 2, rgb(0xf4feff));
        water.fillRect(x, near, 1, water.height(), {0x3c, 0x82, 0xe4, 110});
        water.fillRect(x, near, 1, 2, rgb(0xffffff));
        water.fillRect(x, near + 30, 1, water.height(), {0x2c, 0x58, 0xb8, 130});
    }
    return water;
}

// Red that thickens in steps towards the edges.
Image paintHardRim(int frame)
{
    constexpr float steps = 6, fullFrom = 80;
    const float clearTo = frame == 0 ? 52 : 49;
    Image rim(120, 212);
    for (int y = 0; y < rim.height(); ++y)
        for (int x = 0; x < rim.width(); ++x) {
            const float far = length({static_cast<float>(x - 60), static_cast<float>(y - 106) * 60 / 106});
            const float part = std::clamp((far - clearTo) / (fullFrom - clearTo), 0.0f, 1.0f);
            rim.set(x, y,
                    {0xc8, 0x1c, 0x38, static_cast<std::uint8_t>(std::ceil(part * steps) / steps * 170)});
        }
    return rim;
}

// "ui_mode_flag_class2_4": a silver pennant with four studs.
bool paintFlag(std::string_view name, Picture& result)
{
    const std::string_view rank = name.substr(std::string_view("ui_mode_flag_class").size());
    const bool isDragon = rank == "_dragon";
    if (!isDragon && (rank.size() != 3 || rank[0] < '1' || rank[0] > '3')) return false;
    constexpr std::string_view metals[] = {"wood,brown", "silver,navy", "gold,crimson"};
    std::string recipe =
        "p a -13 -18 13 -18 13 13 0 20 -13 13; P b -11 -16 11 -16 11 12 0 17 -11 12; b -15 -20 31 4 a";
    const int studs = isDragon ? 0 : rank[2] - '0';
    for (int stud = 0; stud < studs; ++stud)
        recipe += "; R " + std::to_string(4 * stud - 2 * studs + 1) + " 8 3 3 yellow+";
    result = art::pictureOf({.recipe = recipe, .colors = isDragon ? "gold,purple" : metals[rank[0] - '1']});
    return true;
}

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "effect_wave", .paint = paintWave, .size = {340, 440}, .outline = false, .frames = waveFrames,
     .seconds = 0.6f, .repeat = art::Loop, .pivot = {0.5f, 0.98f}},
    {.name = "effect_hardmode", .paint = paintHardRim, .size = {120, 212}, .outline = false, .frames = 2,
     .seconds = 0.9f, .repeat = art::Loop},
    {.name = "ui_mode_flag_class", .family = paintFlag},

    {.name = "ui_selectmode_icon_duzazide", .recipe =
        "a -6 0 5.5 0 360 3.4 sky; a 6 0 5.5 0 360 3.4 sky; t 9 -8 3"},
    {.name = "ui_selectmode_icon_time", .recipe =
        "b -3 -13 7 4 red; l 7 -7 10 -10 3 silver; e 0 2 11 11 red; E 0 2 8 8 white; L 0 2 0 -4 1.6 ink; L 0 2 4 4 1.6 ink"},
    {.name = "ui_selectmode_icon_wave", .recipe =
        "p blue -12 11 -11 0 -5 -8 3 -10 10 -5 5 -4 2 0 6 5 12 6 12 11; e 5 -7 6 3.4 white; e -3 -7 4 2.6 white; L -7 7 -5 0 1.4 sky"},
    {.name = "ui_selectmode_icon_thief", .recipe =
        "o 0 1 11 11 peach; &R -12 -11 24 8 coal; &R -12 -1 24 6 black; |E 4 2 2.4 1.6 white; |R 4 1 2 2 ink; R -2 8 6 1 crimson"},
    {.name = "ui_selectmode_icon_volt", .recipe = "p yellow 6 -13 -8 2 -1 2 -5 13 9 -3 2 -3; t -8 -8 3"},
    {.name = "ui_selectmode_icon_hard", .recipe =
        "p lava -11 4 -10 -9 -5 -5 0 -13 5 -5 10 -9 11 4; b -4 7 9 6 white; o 0 2 8.5 7 white; |E 4 2 2.2 2.4 ink; R 0 6 1 2 ink"},
    {.name = "ui_selectmode_icon_relay", .recipe =
        "l -9 9 9 -9 6 red; &L -4 -2 2 4 3 white; &L 1 -7 7 -1 3 white; L -12 -2 -6 -8 1.4 sky; L 2 12 8 6 1.4 sky"},
    {.name = "ui_selectmode_icon_dragon", .recipe =
        "e 0 0 9.5 12 purple; &P gold -10 0 -5 -4 0 0 5 -4 10 0 10 3 5 -1 0 3 -5 -1 -10 3; *; e 0 11 11 2.4 wood"},
    {.name = "ui_selectmode_icon_battle", .recipe = "b -6 6 13 7 white; o 1 -3 10 9 red; *; e -8 1 4 5 red; R -6 8 13 2 gold"},
    {.name = "ui_selectmode_icon_stage", .recipe =
        "e -6 11 7 2.4 green; l -7 -12 -7 10 2.4 silver; p red -5 -12 12 -5 -5 2; S 0 -5 3.4 yellow"},
    {.name = "ui_selectmode_icon_night", .recipe =
        "p wood -3 2 3 2 1 13 -1 13; p lava -7 -3 -5 -10 -2 -7 1 -13 7 -4 4 2 -4 2; E 0 -3 2.6 3.6 yellow+; b -5 1 11 4 steel"},
    {.name = "ui_selectmode_icon_team", .recipe =
        "b -14 -1 10 8 green; o -8 -6 5.4 5.4 tan; &R -14 -12 12 5 brown; G -11 -6 #..#/#..#; b 4 -1 10 8 red; o 8 -6 5.4 5.4 peach;"
        "&R 2 -12 12 5 blond; G 7 -6 #..#/#..#; b -6 7 13 6 blue; o 0 2 6.4 6 fair; &R -7 -5 14 5 ginger; G -3 2 #....#/#....#/..rr.."},
    {.name = "ui_selectmode_icon_glass", .recipe =
        "b -12 -8 25 17 ice; L -8 4 -3 -4 1.6 white; L 5 -8 2 -1 1 navy; L 2 -1 7 3 1 navy; L 2 -1 0 8 1 navy; t 11 -9 3"},
    {.name = "ui_selectmode_icon_spurt", .recipe =
        "p white 3 -4 12 -11 13 -4 8 1; p orange -12 6 -10 2 -2 0 0 -6 8 -5 9 6; b -13 6 23 4 white; L -4 1 -2 3 1 white; L -1 -1 1 1 1 white"},
    {.name = "ui_selectmode_icon_timesecond", .recipe =
        "p ice -7 -10 7 -10 1 0 7 10 -7 10 -1 0; P yellow -3 -5 3 -5 0 0; P yellow 0 4 5 9 -5 9; b -9 -13 19 4 wood; b -9 10 19 4 wood"},
    {.name = "ui_selectmode_icon_dribble", .recipe =
        "e 0 0 11.5 11.5 white; &P coal 0 -4 4 -1 2 4 -2 4 -4 -1; &E 0 -11 4 2.6 coal; |&E 11 -3 2.6 4 coal; |&E 7 9 3.4 3 coal"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

template <MODE_ID mode> void previewFlag() { hub().setSelectMode(mode); }

void previewBanner()
{
    hub().spriteMgr->after(0.7f, {&uiRoot(), [] { showModeEffect(MODE_ID::TIME_ATTACK); }});
}

constexpr TemplateRow templates[] = {
    {.name = "flag-wave", .preview = previewFlag<MODE_ID::WAVE>},
    {.name = "flag-hard", .preview = previewFlag<MODE_ID::HARD>},
    {.name = "flag-night", .preview = previewFlag<MODE_ID::TORCH>},
    {.name = "full-effect", .preview = [] { createFullEffect(); }},
    {.name = "dash-effect", .preview = createDashEffect},
    {.name = "mode-banner", .preview = previewBanner},
};

extern constinit const Feature record{.name = "overlays", .templates = templates, .art = &pictures};

}
