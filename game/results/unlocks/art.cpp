#include "game/results/unlocks/art.h"

#include "game/art/interface/brush.h"

#include <cmath>
#include <numbers>

namespace unlocks {
namespace {

constexpr int burstSize = 130, burstFrames = 10;

void drawAt(Image& image, std::string_view picture, float x, float y)
{
    const Image part = art::pictureCalled(picture).image;
    image.draw(part, static_cast<int>(x) - part.width() / 2, static_cast<int>(y) - part.height() / 2);
}

// A flash swells, hollows out to a ring, and leaves stars that fly apart.
template <std::uint32_t color> Image paintBurst(int frame)
{
    constexpr float middle = burstSize / 2.0f;
    constexpr float outer[burstFrames] = {8, 20, 34, 44, 50, 54, 57},
                    inner[burstFrames] = {0, 0, 0, 16, 36, 48, 55};
    Image image(burstSize, burstSize);
    for (int y = 0; y < burstSize; ++y)
        for (int x = 0; x < burstSize; ++x) {
            const float far =
                std::hypot(static_cast<float>(x) + 0.5f - middle, static_cast<float>(y) + 0.5f - middle);
            if (far >= inner[frame] && far < outer[frame])
                image.set(x, y, far > outer[frame] - 4 ? rgb(color) : rgb(0xffffff));
        }
    for (int star = 0; star < 12 && frame > 1 && frame < burstFrames - 1; ++star) {
        const float angle = (static_cast<float>(star) + 0.3f) * std::numbers::pi_v<float> / 6;
        const float far = (star % 2 ? 47.0f : 60.0f) * (1 - std::pow(0.68f, static_cast<float>(frame)));
        drawAt(image, star % 2 || frame > 6 ? "unlock_twinkle" : "unlock_star",
               middle + far * std::cos(angle), middle + far * std::sin(angle));
    }
    return image;
}

Image paintPadlock(int x, int y, int opened)
{
    Image image(burstSize, burstSize);
    const auto across = static_cast<float>(burstSize / 2 + x), down = static_cast<float>(burstSize / 2 + y);
    drawAt(image, "unlock_shackle", across, down - 17 - static_cast<float>(opened));
    drawAt(image, "unlock_padlock", across, down + 12);
    return image;
}

Image paintLockComing(int frame)
{
    constexpr int heights[] = {-24, -12, 3, -4, 0, 0};
    return paintPadlock(0, heights[frame], 0);
}

Image paintLockGiving(int frame)
{
    constexpr int sides[] = {0, -3, 3, -4, 4, -3, 2, 0, 0, 0};
    return paintPadlock(sides[frame], 0, std::clamp(frame - 6, 0, 2) * 6);
}

// Three pieces of money fly into the keyhole, and the lock springs open.
template <int money> Image paintLockPaid(int frame)
{
    constexpr std::string_view icons[] = {"icon_coin", "icon_gem", "icon_crystal"};
    constexpr int paid = 7;
    Image image = frame < paid ? Image(burstSize, burstSize) : paintBurst<0xffcb30>(frame - paid + 1);
    image.draw(paintPadlock(frame > 3 && frame < paid ? frame % 2 * 4 - 2 : 0, 0, frame < paid ? 0 : 12), 0,
               0);
    for (int piece = 0; piece < 3; ++piece) {
        const float left = 1 - static_cast<float>(frame - piece) / 4;
        if (left < 0 || left > 1) continue;
        drawAt(image, icons[money], 65 + static_cast<float>(piece - 1) * 52 * left,
               77 - 105 * left + 50 * left * left);
    }
    return image;
}

// clang-format off

bool eggPicture(std::string_view name, Picture& result)
{
    constexpr std::pair<std::string_view, std::string_view> shells[] = {
        {"reddragon", "red,gold"}, {"bluedragon", "blue,ice"}, {"mountaindragon", "khaki,forest"},
        {"flowerdragon", "pink,white"}, {"blackdragon", "coal,purple"}, {"holydragon", "white,gold"},
        {"bonedragon", "cream,stone"}, {"orientaldragon", "teal,gold"}, {"mechadragon", "steel,orange"},
        {"emperordragon", "gold,crimson"}};
    std::string_view colors = "mint,green";
    for (const auto& [dragon, shell] : shells)
        if (name.ends_with(dragon)) colors = shell;
    result = art::pictureOf({.recipe = "e 0 0 25 33 a; &E -13 -12 6 7 b; &E 12 -20 5 5 b; &E 15 4 7 8 b; &E -6 13 5 6 b;"
                                       "&E -22 10 4 5 b; &E 4 28 7 4 b; &E 1 -5 2 2 b; *", .colors = colors});
    return true;
}

art::Landscape hall()
{
    using namespace art::shape;
    return {.sky = {0xf08cb4, 0x9c58c8, 0x48348c},
            .strewn = {{stars, 0.3f, 1, 12, 8, 0xfff3c4, 0xffffff, 10}}};
}

art::Landscape lair()
{
    using namespace art::shape;
    return {.sky = {0xfcc070, 0xe8706c, 0x70407c},
            .ground = {{peaks, 0, 30, 46, 0x9c5478, 0xd88484, 80}, {volcano, 140, 24, 64, 0x7c4464, 0xfcb058, 30},
                       {pillars, 0, 20, 34, 0x6c3c5c, 0x9c5468, 20}, {sand, 0, 26, 0, 0xa8686c, 0x84506c, 0},
                       {rock, 16, 10, 16, 0x6c4c64, 0xffffff, 0, 140}},
            .strewn = {{flakes, 0.3f, 1, 30, 20, 0xfcc870, 0xf88c4c, 0}}};
}

art::Landscape heights()
{
    using namespace art::shape;
    return {.sky = {0xb4e4fc, 0x68acf0, 0x5064c8, 0x383884},
            .ground = {{peaks, 0, 10, 52, 0x88a8e0, 0xf8fcff, 80}, {cloudBank, 0, 6, 20, 0xffffff, 0xd8ecfc, 20},
                       {cloud, 22, 104, 30, 0xffffff, 0xd8ecfc, 50}, {balloon, 150, 158, 24, 0xf86c6c, 0xfff0c0, 20},
                       {cloud, 112, 140, 24, 0xffffff, 0xd8ecfc, 90}, {moon, 140, 212, 12, 0xfff1cf, 0xffffff, 10}},
            .strewn = {{stars, 0.65f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

// Medals hang on one ribbon, in the colours c and d.
constexpr std::string_view roundMedal =
    "|p c 4 -40 20 -40 8 -12 -6 -12; |P d 10 -40 14 -40 3 -13 -1 -13; b -7 -16 14 8 a; e 0 11 23 23 a;"
    "A 0 11 18.5 0 360 1.5 a-; s 0 12 14 b; *";
constexpr std::string_view crownedMedal =
    "|p c 4 -42 20 -42 8 -14 -6 -14; |P d 10 -42 14 -42 3 -15 -1 -15;"
    "|p white 18 4 42 -12 39 0 33 4 38 7 30 13 33 17 18 24; e 0 11 25 25 a; e 0 11 19 19 b; *;"
    "|E 15.5 26.5 1.5 1.5 white; |E 22 11 1.5 1.5 white; |E 15.5 -4.5 1.5 1.5 white; E 0 33 1.5 1.5 white";

constexpr ArtRow pictureRows[] = {
    // --- The theatre, and what flashes in it
    {.name = "unlock_hall", .landscape = hall, .size = {172, 128}, .corners = 5},
    {.name = "unlock_curtains", .recipe =
         "r -90 50 180 20 wood; &R -90 56 180 1 brown; |&R 34 50 1 6 brown; |&R 56 57 1 8 brown;"
         "b -46 50 92 12 purple; |&R 38 50 3 12 gold; b -36 40 72 12 gold; s 0 55 5 yellow; |s 18 56 3.5 yellow;"
         "|p crimson 52 -66 90 -66 90 56 68 56 72 34 77 14 66 -6 57 -32; |&L 62 -64 79 12 2 red; |&L 74 -64 83 12 2 red;"
         "|&L 79 18 74 55 2 red; |b 74 11 15 5 gold; |e 75 22 2.5 5 gold;"
         "|e 72 -62 19 13 red; |&A 72 -68 17 120 240 2 gold; |e 36 -62 19 13 red; |&A 36 -68 17 120 240 2 gold;"
         "e 0 -62 19 13 red; &A 0 -68 17 120 240 2 gold; |s 18 -53 3.5 yellow; |s 54 -53 3.5 yellow",
     .size = {172, 128}, .corners = 5},
    {.name = "unlock_star", .recipe = "s 0 0 5.5 yellow"},
    {.name = "unlock_twinkle", .recipe = "t 0 0 3", .outline = false},
    {.name = "effect_popup_reward", .recipe =
         "@1 t -44 -24 3; @1 t 40 12 5; @1 t 28 -38 2; @2 t -44 -24 5; @2 t 40 12 3; @2 t -34 22 2;"
         "@3 t 46 -22 3; @3 t -34 22 5; @3 t -24 -38 2; @4 t 46 -22 5; @4 t -34 22 3; @4 t 28 -38 4",
     .size = {110, 96}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "unlock_get", .paint = paintBurst<0xffcb30>, .outline = false, .frames = burstFrames, .seconds = 0.6f, .repeat = art::Once},
    {.name = "character_unlock", .paint = paintBurst<0xff9ad0>, .outline = false, .frames = burstFrames, .seconds = 0.6f,
     .repeat = art::Once, .events = {{3, 1}}},
    {.name = "pet_levelup", .paint = paintBurst<0x7ce86c>, .outline = false, .frames = burstFrames, .seconds = 0.9f,
     .repeat = art::Once, .events = {{3, 1}}},
    {.name = "elevatorgirl_idle2", .from = "elevatorgirl_idle"},

    // --- The padlock
    {.name = "unlock_shackle", .recipe = "a 0 0 13 270 360 7 silver; a 0 0 13 0 90 7 silver; r -16.5 0 7 22 silver; r 9.5 0 7 11 silver",
     .size = {38, 44}},
    {.name = "unlock_padlock", .recipe =
         "o 0 0 23 18 gold; &R -24 -11 48 2 orange; &R -24 10 48 2 orange; *; E 0 -2 4.5 4.5 ink; P ink -2 0 2 0 3 8 -3 8;"
         "|E 17 -4 1.5 1.5 cream; |E 17 4 1.5 1.5 cream"},
    {.name = "ui_unlock_lock", .paint = paintLockGiving, .outline = false, .frames = 10, .seconds = 0.8f, .repeat = art::Once},
    {.name = "unlock_shop", .paint = paintLockComing, .outline = false, .frames = 6, .seconds = 0.4f, .repeat = art::Once, .units = 4},
    {.name = "unlock_coin", .paint = paintLockPaid<0>, .outline = false, .frames = 15, .seconds = 0.9f, .repeat = art::Once, .units = 4},
    {.name = "unlock_gem", .paint = paintLockPaid<1>, .outline = false, .frames = 15, .seconds = 0.9f, .repeat = art::Once, .units = 4},
    {.name = "unlock_crystal", .paint = paintLockPaid<2>, .outline = false, .frames = 15, .seconds = 0.9f, .repeat = art::Once, .units = 4},

    // --- Emblems of what opens
    {.name = "ui_lock_wave", .recipe =
         "p blue -36 32 -34 4 -22 -18 -2 -28 18 -24 27 -10 14 -12 5 -4 6 10 18 20 38 22 38 32; &L -26 30 -20 0 3 sky; &L -20 0 -6 -16 3 sky;"
         "&L -10 30 -8 4 2 sky; e -10 -26 9 6 white; e 4 -28 9 6 white; e 17 -23 8 6 white; e 26 -13 6 6 white; e 31 -1 2.5 2.5 ice;"
         "e 24 5 2 2 ice; e 30 23 9 4 white; e -30 30 9 4 white"},
    {.name = "ui_lock_thief", .recipe =
         "p khaki -14 -32 -4 -28 2 -34 8 -28 15 -32 8 -16 -8 -16; e 0 8 28 25 khaki; &R -30 -2 60 14 coal; *; b -10 -20 20 5 red;"
         "|E 10 5 6 4 white; E -8 5 2 3 ink; E 12 5 2 3 ink; i -28 27 icon_coin; i 27 28 icon_coin; i 34 14 icon_gem"},
    {.name = "ui_lock_volt", .recipe =
         "e -20 -16 15 11 steel; e 20 -15 16 11 steel; e 0 -22 18 13 steel; o 0 -11 28 8 steel; f 0 -17 8 angry;"
         "p yellow -2 -6 16 -6 6 8 16 8 -10 36 -3 16 -13 16; t -24 12 5; t 28 18 4"},
    {.name = "ui_lock_hard", .recipe =
         "p lava -28 14 -32 -14 -20 -6 -16 -30 -6 -18 2 -38 10 -18 20 -30 22 -6 32 -16 28 14 14 30 -14 30; &E 0 8 24 22 orange;"
         "b -11 14 22 15 white; o 0 2 19 17 white; *; |P ink 3 5 14 -3 14 9 5 10; |E 9 6 1.5 1.5 red; P ink 0 11 3 16 -3 16; |R 3 22 1 7 ink"},
    {.name = "ui_dragon_unlock_icon", .recipe =
         "|p crimson 14 0 26 -26 48 -14 42 -8 44 4 35 3 32 14; |&L 18 0 27 -22 2 gold; i 0 0 ui_dragon_egg_big_reddragon"},
    {.name = "ui_team_unlock_icon", .recipe =
         "l 0 -36 0 10 2 wood; p red 1 -37 26 -30 1 -21; S 9 -29 3.5 yellow;"
         "i -27 4 character_cheerleader_idle_1; i 27 4 character_boxer_idle_1; i 0 10 character_salesman_idle_1"},
    {.name = "ui_charactermission_unlock_icon", .recipe =
         "r -22 -26 44 52 cream; l -26 -28 26 -28 9 khaki; l -26 28 26 28 9 khaki; S -12 -13 4.5 gold; R -4 -14 20 2 brown;"
         "S -12 0 4.5 gold; R -4 -1 16 2 brown; S -12 13 4.5 gold; R -4 12 12 2 brown;"
         "p crimson 18 20 26 20 22 40 18 35 13 38; p crimson 22 20 29 18 35 37 30 35 27 40; e 23 18 10 10 red; s 23 18 6 gold"},
    {.name = "unlock_cup", .recipe =
         "|a 20 -12 9 0 360 4 gold; b -17 22 34 9 brown; r -4 4 8 15 gold; b -11 16 22 7 gold;"
         "p gold -21 -28 21 -28 19 -8 10 6 -10 6 -19 -8; b -24 -31 48 6 gold; s 0 -11 9 white; t 26 -34 4"},
    {.name = "unlock_laurel", .recipe =
         "|e 9 4 3 4 green; |e 11 -3 3 4 green; |e 4 9 4 2.5 green; s 0 -2 8 yellow"},

    // --- The dragon's egg
    {.name = "unlock_lair", .landscape = lair, .size = {172, 128}, .corners = 5},
    {.name = "unlock_nest", .recipe =
         "o 0 2 36 8 brown; l -38 -3 -8 2 3 wood; l 6 3 39 -3 3 wood; l -28 7 10 0 3 khaki; l -4 7 30 5 3 wood; l -20 -3 -2 -1 2 khaki"},
    {.name = "ui_dragon_egg_big_", .family = eggPicture, .examples = "reddragon blackdragon holydragon"},
    {.name = "dragon_egg", .recipe =
         "@3456789 L 0 -31 -3 -22 1.5 ink; @3456789 L -3 -22 4 -15 1.5 ink; @56789 L 4 -15 -2 -6 1.5 ink; @56789 L -2 -6 -12 -9 1.5 ink;"
         "@6789 L -2 -6 7 0 1.5 ink; @789 L -12 -9 -22 -2 1.5 ink; @789 L 7 0 15 -6 1.5 ink; @789 L 15 -6 23 0 1.5 ink;"
         "@89 L 7 0 2 12 1.5 ink; @89 t -2 -6 6; @9 t 15 -6 8; @9 t -14 -8 7; @9 t 2 -18 9",
     .size = {56, 70}, .outline = false, .frames = 9, .seconds = 1.8f, .repeat = art::Once},

    // --- Medals
    {.name = "unlock_medal_bronze", .recipe = roundMedal, .colors = "wood,tan,green,white", .motion = art::Glint},
    {.name = "unlock_medal_silver", .recipe = roundMedal, .colors = "silver,white,blue,white", .motion = art::Glint},
    {.name = "unlock_medal_gold", .recipe = roundMedal, .colors = "gold,yellow,red,white", .motion = art::Glint},
    {.name = "unlock_plate_diamond", .recipe = crownedMedal, .colors = "silver,navy,sky,white", .size = {88, 88}},
    {.name = "unlock_plate_rainbow", .recipe = crownedMedal, .colors = "gold,ice,lime,yellow", .size = {88, 88}},
    {.name = "unlock_plate_emperor", .recipe = crownedMedal, .colors = "gold,purple,crimson,gold", .size = {88, 88}},
    {.name = "unlock_plate_duzazide", .recipe = crownedMedal, .colors = "magenta,navy,purple,pink", .size = {88, 88}},
    {.name = "unlock_medal_diamond", .from = "unlock_plate_diamond",
     .recipe = "p sky -8 1 8 1 14 8 0 24 -14 8; &P ice -5 8 5 8 0 23; &R -14 7 28 1 white; t -7 2 4", .motion = art::Glint},
    {.name = "unlock_medal_rainbow", .from = "unlock_plate_rainbow",
     .recipe = "A 0 16 14 270 450 3 red; A 0 16 11 270 450 3 yellow; A 0 16 8 270 450 3 green; A 0 16 5 270 450 3 blue; |e 9 19 7 4 white",
     .motion = art::Glint},
    {.name = "unlock_medal_emperor", .from = "unlock_plate_emperor",
     .recipe = "p yellow -11 19 -14 3 -6 10 0 -1 6 10 14 3 11 19; b -11 18 22 4 gold; E 0 13 2.5 2.5 red", .motion = art::Glint},
    {.name = "unlock_medal_duzazide", .from = "unlock_plate_duzazide",
     .recipe = "|a 7 11 6.5 0 360 4 yellow; t 10 4 4", .motion = art::Glint},

    // --- The column of records
    {.name = "ui_bestrecord_sky", .landscape = heights, .size = {182, 240}, .corners = 5},
    {.name = "ui_bestrecord_gauge", .recipe = "R -6 -67 12 134 ink; R -5 -67 10 134 white; R -4 -67 8 134 navy=", .outline = false},
    {.name = "ui_bestrecord_gauge_bar", .recipe = "R -4 -67 8 134 gold; R -3 -67 2 134 yellow+; R 2 -67 2 134 orange", .outline = false},
    {.name = "ui_bestrecord_frame", .recipe = "e 0 0 23 23 silver; E 0 0 19.5 19.5 navy"},
    {.name = "ui_bestrecord_effect_complete", .recipe =
         "|p red 6 14 17 10 24 30 17 27 13 33; e 0 0 24 24 gold; E 0 0 19.5 19.5 cream; s 0 -25 6 yellow",
     .size = {66, 70}, .motion = art::Glint},
    {.name = "ui_bestrecord_mark", .recipe = "p red -6 0 6 -8 6 8", .motion = art::Pulse},
    {.name = "ui_bestrecord_cloud", .recipe = "|e 24 1 13 11 white; |e 11 -6 14 10 white; |e 13 8 14 9 white; E 0 0 26 11 white"},
};

constexpr SoundRow soundRows[] = {
    {"sound_unlock_rumble", "wood 0 0.1 c4; wood 0.2 0.1 e4; wood 0.36 0.1 g4; wood 0.5 0.1 c5; noise 0 0.8 300 5 0.3 0.6"},
    {"sound_medal_levelup", "bell 0 0.2 g5; bell 0.09 0.2 c6; bell 0.18 0.2 e6; bell 0.27 0.8 g6; triangle 0.27 0.7 c5; triangle 0.27 0.7 e5"},
    {"sound_best_get", "bell 0 0.15 c6; bell 0.06 0.15 g6; bell 0.12 0.45 c7"},
    {"sound_best_score", "bell 0 0.8 c6; bell 0 0.7 g5; triangle 0 0.6 e5"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
