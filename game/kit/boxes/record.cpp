/*
 * Declares what the boxes need to be seen and heard, gathered in one Feature: previews, pictures
 * and sounds. Many pictures are short drawing recipes kept in rows, while the beam of light, the
 * capsules and the treasure hall come from functions. Rows refer to one another by name, so a
 * closed box is its base and lid laid together, and its waiting clip is made from the closed box.
 * MysteryBoxManager asks for pictures and sounds by these names, so a name changed here has to
 * change there as well.
 */
#include "game/art/feature_art.h"
#include "game/art/maps/halls.h"
#include "game/kit/boxes.h"
#include "game/kit/feature.h"

namespace boxes {
namespace {

// The two previews cover both ways of arriving: the chest drops in, the capsule comes out of the
// machine. They run the opening alone, with no reward and an empty callback.
constexpr TemplateRow templates[] = {
    {.name = "box-mystery", .preview = [] { showBox(Box::mystery, {}); }, .staysOnBack = true},
    {.name = "box-gacha", .preview = [] { showBox(Box::gacha, {}); }, .staysOnBack = true},
};

// A beam that widens and fades upwards from the middle of its picture.
Image paintLight(int)
{
    // The picture is twice as high as the beam, whose foot lies 3 rows below the middle. Placed on
    // the seam, the beam therefore stands above it while the lower half stays clear.
    constexpr int height = 110, width = 160;
    Image image(width, 2 * height);
    for (int row = 0; row < height; ++row) {
        // Runs from 36 at the foot to 36 + 43 = 79 at row 109, so the widest line is 158 and still
        // fits into 160.
        const int half = 36 + row * 2 / 5;
        // Falls by 24 after every 10 rows: 255 at the foot, 255 - 240 = 15 at the top. From row
        // 110 on it would drop below 0 and wrap round in 8 bits, so `height` can't grow without a
        // change here.
        const auto alpha = static_cast<std::uint8_t>(255 - row / 10 * 24);
        image.fillRect(width / 2 - half, height + 3 - row, 2 * half, 1, {255, 226, 110, alpha});
        // A paler core over the first strip, two thirds as wide: 48 of 72 at the foot.
        image.fillRect(width / 2 - half * 2 / 3, height + 3 - row, half * 4 / 3, 1, {255, 252, 220, alpha});
    }
    return image;
}

// clang-format off
constexpr art::Size boxRoom{110, 110};

// The base takes two colours from its row, a and b. The lid uses c as well, which is why its row
// lists three.
constexpr std::string_view chestBase =
    "|b 28 38 14 7 b; b -42 0 84 41 a; &R -42 13 84 1 a=; &R -42 26 84 1 a=; b -44 -1 88 7 b; b -44 35 88 6 b; |r 27 0 9 41 b;"
    "|E 31.5 12 1.4 1.4 b=; |E 31.5 28 1.4 1.4 b=; p b -13 -1 13 -1 13 18 0 28 -13 18; E 0 10 3.6 3.6 ink; P ink -1.4 10 1.4 10 3 19 -3 19";
constexpr std::string_view chestLid =
    "o 0 -6 43 30 a; &R -44 -16 88 1 a=; &R -44 -27 88 1 a=; |&R 27 -40 9 40 b; |&R 26 -40 1 40 b=; |&R 36 -40 1 40 b=; *;"
    "R -50 0 100 30 clear; b -45 -7 90 7 b; |E 31.5 -4 1.4 1.4 b=; e 0 -17 14 14 b; e 0 -17 11 11 c;"
    "A 0 -20.5 4 270 520 2.6 white+; L 0 -17 0 -14.5 2.6 white+; E 0 -10 1.5 1.5 white+";

// Base and lid serve both the weekly and the special box, whose rows differ in name and colours
// alone.
constexpr std::string_view presentBase =
    "b -38 -1 76 45 a; &R -38 -1 76 5 a-; |&S 25 14 5 c; |&S 19 33 3.6 c; |&E 31 31 1.6 1.6 c; r -8 -1 16 45 b; |&R 5 -1 1 45 b+";
constexpr std::string_view presentLid =
    "|p b 2 -19 26 -20 33 -12 22 -14; |p b 0 -20 12 -39 24 -42 30 -32 22 -20; |E 17 -29 5 3.4 b=; b -44 -17 88 18 a; *;"
    "|&S 26 -8 4 c; r -9 -17 18 18 b; |&R 6 -17 1 18 b+; e 0 -22 8 7 b; *";

// The capsule's two recipes name their colours outright, so their rows have no `.colors`.
constexpr std::string_view capsuleBase = "e 0 0 42 42 cream; R -50 -50 100 50 clear; b -43 -1 86 6 gold; f 0 19 10 cute";
constexpr std::string_view capsuleLid = "e 0 0 42 42 teal; &S 0 -20 11 yellow; &A 0 0 34 300 330 4 white; R -50 0 100 50 clear; b -44 -5 88 6 mint";

// The capsules jump in frames 2 and 4, and the crank turns by an eighth each time.
constexpr std::string_view gachaMachine =
    "|b 24 70 18 9 coal; p red -40 14 40 14 47 68 -47 68; &R -47 58 94 2 red=; |&S 32 30 4 yellow; b -51 65 102 8 gold;"
    "e 0 -30 52 49 ice;"
    "@13 i -30 -26 capsule_lime; @13 i -8 -33 capsule_pink; @13 i 14 -27 capsule_sky; @13 i 33 -24 capsule_orange;"
    "@2 i -28 -42 capsule_lime; @2 i -6 -34 capsule_pink; @2 i 14 -54 capsule_sky; @2 i 33 -30 capsule_orange;"
    "@4 i -33 -30 capsule_lime; @4 i -10 -56 capsule_pink; @4 i 10 -34 capsule_sky; @4 i 30 -44 capsule_orange;"
    "@13 i -34 -10 capsule_purple; @13 i -14 -14 capsule_gold; @13 i 6 -13 capsule_red; @13 i 29 -7 capsule_lime;"
    "@24 i -33 -13 capsule_purple; @24 i -15 -20 capsule_gold; @24 i 8 -16 capsule_red; @24 i 30 -11 capsule_lime;"
    "i -22 2 capsule_sky; i -2 4 capsule_orange; i 17 2 capsule_pink;"
    "A 0 -30 43 295 335 3.4 white+; A 0 -30 43 343 348 3.4 white+; b -43 9 86 10 gold; |E 30 14 1.6 1.6 red; |E 12 14 1.6 1.6 white+;"
    "o 0 -76 27 8 red; *; b -30 -73 60 5 gold; s 0 -89 8 yellow;"
    "e 0 34 13 13 silver; @1 l -10 34 10 34 6 gold; @2 l -7 27 7 41 6 gold; @3 l 0 24 0 44 6 gold; @4 l 7 27 -7 41 6 gold; E 0 34 2 2 gold=;"
    "b -15 50 30 16 silver; B -12 53 24 13 ink";

// Serves names that start with "capsule_", so the machine's recipe can use lime, pink or sky
// without a row for each. std::size counts the closing zero, hence the - 1: 8 characters are cut,
// and "capsule_lime" leaves "lime" as the colour. A name shorter than the prefix would make substr
// throw.
bool paintCapsule(std::string_view name, Picture& result)
{
    result = art::pictureOf({.recipe = "e 0 0 9.5 9.5 white; &P a -12 -12 12 -12 12 -2 -12 3; &L -12 3 12 -2 1 a=; E -4 -5 2 1.4 white+",
                             .colors = name.substr(std::size("capsule_") - 1)});
    return true;
}

art::Landscape treasureHall()
{
    using namespace art::shape;
    using namespace art::hall;
    constexpr std::uint32_t gold = 0xffc83c, brass = 0xd8861c, marble = 0xc8b0e8;
    // Places count from the left edge of a picture 320 wide, so 160 is the middle, and the columns
    // at 56 and 264 both stand 104 away from it. The recipe `treasures`, laid on the same picture,
    // counts from the centre instead.
    return {.sky = {0x8850b0, 0x8850b0, 0x7844a8, 0x50308c, 0x34206c},
            .ground = {{niche, 160, 226, 80, 0x2c8cdc, gold, 0},
                       {banner, 20, 376, 76, 0xd83858, gold, 0}, {banner, 300, 376, 76, 0xd83858, gold, 0},
                       {tiles, 0, 228, 0, 0xb088d8, 0x8860bc, 0}, {carpet, 160, 200, 36, 0xdc3850, gold, 0},
                       {column, 56, 220, 250, marble, gold, 0}, {column, 264, 220, 250, marble, gold, 0},
                       {glow, 56, 356, 34, 0xffd070, 0, 0}, {glow, 264, 356, 34, 0xffd070, 0, 0},
                       {drapes, 0, 468, 70, 0xd03050, gold, 0},
                       {hoard, 22, 204, 66, gold, brass, 0}, {hoard, 298, 204, 70, gold, brass, 0},
                       {dais, 160, 208, 74, 0xe8d8f8, gold, 0},
                       {hoard, 34, 92, 72, gold, brass, 0}, {hoard, 290, 84, 76, gold, brass, 0},
                       {hoard, 10, 22, 70, gold, brass, 0}, {hoard, 314, 16, 66, gold, brass, 0}},
            .wall = stoneWall, .wallColor = 0x6848a0};
}

// One shape for two stones: the ruby and the emerald are rows that give it different colours.
constexpr std::string_view jewel =
    "p a -6 -9 6 -9 12 -3 0 11 -12 -3; &P a+ -5 -9 5 -9 4 -3 -4 -3; &P a- 4 -3 12 -3 0 11; P white+ -5 -7 -1 -7 -4 -4";
// The pieces are pictures with rows of their own below, found by name.
constexpr std::string_view treasures =
    "|i 104 -84 box_hall_sconce; i -98 126 box_hall_crown; i 98 128 box_hall_goblet; i -74 168 box_hall_ruby; i 82 182 box_hall_emerald;"
    "i -112 26 box_hall_emerald; i 114 22 box_hall_ruby; i 0 -160 box_hall_ruby";

// The endings matter: for "box_weekly" the halves add "_base" and "_lid", the waiting clip adds
// "_idle", and the closed box has none. The halves share the size boxRoom, so that they meet when
// laid on the same point. The gacha machine has two rows for one recipe: the turning clip that the
// opening plays, and one with a sparkle.
constexpr ArtRow pictureRows[] = {
    {.name = "box_hall_sconce",
     .recipe = "p lava -7 0 -8 -8 -4 -13 -3 -9 1 -20 4 -10 7 -13 8 0; E 0 -4 4 6 yellow; E 0 -2 2 3 white+; l 0 6 0 16 3 gold; p gold -10 0 10 0 5 8 -5 8; e 0 17 3 3 red"},
    {.name = "box_hall_crown",
     .recipe = "e 0 -3 13 10 crimson; p gold -16 10 -20 -9 -9 0 0 -15 9 0 20 -9 16 10; b -17 7 34 6 yellow; |e 20 -10 2.6 2.6 white; e 0 -16 3 3 white;"
               "e 0 1 3.4 4 sky; |E 10 10 2 1.6 red"},
    {.name = "box_hall_goblet",
     .recipe = "e 0 17 10 3.4 silver; r -2.5 2 5 14 silver; o 0 -7 12 12 silver; *; b -13 -19 26 6 gold; e 0 -5 3.6 4.4 red; e 0 8 4.4 2 gold"},
    {.name = "box_hall_ruby", .recipe = jewel, .colors = "red"},
    {.name = "box_hall_emerald", .recipe = jewel, .colors = "green"},
    {.name = "box_hall", .landscape = treasureHall, .recipe = treasures, .size = {320, 540}, .outline = false},
    {.name = "box_hall_twinkle", .recipe = "@1 t 0 0 3; @2 t 0 0 6; @3 t 0 0 4; @456 t 0 0 2", .size = {15, 15}, .outline = false, .frames = 6, .seconds = 0.9f},
    {.name = "box_light", .paint = paintLight, .outline = false},
    {.name = "box_mystery_base", .recipe = chestBase, .colors = "purple,gold", .size = boxRoom},
    {.name = "box_mystery_lid", .recipe = chestLid, .colors = "purple,gold,magenta", .size = boxRoom},
    {.name = "box_weekly_base", .recipe = presentBase, .colors = "blue,red,ice", .size = boxRoom},
    {.name = "box_weekly_lid", .recipe = presentLid, .colors = "sky,red,white", .size = boxRoom},
    {.name = "box_special_base", .recipe = presentBase, .colors = "purple,gold,lilac", .size = boxRoom},
    {.name = "box_special_lid", .recipe = presentLid, .colors = "lilac,gold,white", .size = boxRoom},
    {.name = "box_capsule_base", .recipe = capsuleBase, .size = boxRoom},
    {.name = "box_capsule_lid", .recipe = capsuleLid, .size = boxRoom},
    {.name = "box_mystery", .recipe = "i 0 0 box_mystery_base; i 0 0 box_mystery_lid", .outline = false},
    {.name = "box_weekly", .recipe = "i 0 0 box_weekly_base; i 0 0 box_weekly_lid", .outline = false},
    {.name = "box_special", .recipe = "i 0 0 box_special_base; i 0 0 box_special_lid", .outline = false},
    {.name = "box_mystery_idle", .from = "box_mystery", .motion = art::Breathe},
    {.name = "box_weekly_idle", .from = "box_weekly", .motion = art::Breathe},
    {.name = "box_special_idle", .from = "box_special", .motion = art::Breathe},

    {.name = "capsule_", .family = paintCapsule, .examples = "red"},
    {.name = "gacha_machine_turn", .recipe = gachaMachine, .frames = 4, .seconds = 0.32f},
    {.name = "gacha_machine", .recipe = gachaMachine, .motion = art::Sparkle},
};
// Feature takes the address of this span, whose type, unlike the array's, doesn't depend on the
// number of rows.
constexpr std::span<const ArtRow> pictures = pictureRows;

// open() plays the first or the third by the way of arrival, and the second as the rattling
// starts. The burst comes 3 * 0.3 + 0.18 = 1.08 s after that start, so changing those waits shifts
// it against the sound.
constexpr SoundRow soundRows[] = {
    {"sound_box_drop", "sine 0 0.18 900 0.4 0.3; wood 0.18 0.14 110 0.7; wood 0.37 0.08 140 0.8 0.5"},
    {"sound_mysterybox_open",
     "wood 0 0.06 c4; wood 0.1 0.06 c4; wood 0.35 0.06 e4; wood 0.45 0.06 e4; wood 0.7 0.06 g4; wood 0.8 0.06 g4;"
     "noise 0.95 0.3 900 5 0.6 0.2; bell 1.2 0.2 c6; bell 1.28 0.2 e6; bell 1.36 0.2 g6; bell 1.44 0.7 c7"},
    {"sound_gacha", "wood 0 0.05 a4; wood 0.12 0.05 e4; wood 0.24 0.05 a4; wood 0.36 0.05 e4; wood 0.48 0.05 a4; wood 0.6 0.05 e4;"
                    "noise 0 0.8 1800 1 0.2; sine 0.9 0.14 300 3; wood 1.1 0.1 160; wood 1.28 0.06 200 1 0.5"},
};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

}

// Without `extern` a const at namespace scope couldn't be named from another source file.
// constinit makes sure that it is filled in before any start-up code runs.
extern constinit const Feature record{
    .name = "boxes", .templates = templates, .art = &pictures, .sounds = &sounds};

}
