/*
 * Describes the event's pictures and sounds as data: landscapes, short drawing recipes and tables
 * of rows, handed out as the two spans at the end. A row names a picture and says how it comes
 * about, for example from a recipe, over a landscape or out of another picture. The gift boxes
 * share one row for a family of names: paintedBox reads the box and its opening frame out of the
 * name, and paintBox puts the parts together. The popups find pictures by these names and build
 * some of them from pieces.
 */
#include "game/events/christmas2020/art.h"

namespace christmas2020 {
namespace {

// clang-format off
art::Landscape night()
{
    using namespace art::shape;
    // The moon has to stay first, since lowNight replaces the front entry.
    return {.sky = {0x8c94d8, 0x5c68b8, 0x3c448c, 0x282c68},
            .ground = {{moon, 170, 112, 17, 0xfff1c0, 0xffffff, 0}, {hills, 0, 34, 18, 0x8ca0d8, 0xe0ecfc, 60},
                       {fir, 6, 24, 34, 0x3c7080, 0xe8f4ff, 40, 47}, {cottage, 30, 24, 30, 0xa87c7c, 0xf0f6ff, 20, 72},
                       {meadow, 0, 26, 0, 0xc4d6f2, 0xffffff, 0}},
            .strewn = {{stars, 0.45f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The night for hint pictures, which are 100 high where the popup's night is 140. A moon at 112
// would be above their top, so it is set at 76, smaller and further left.
art::Landscape lowNight()
{
    art::Landscape land = night();
    land.ground.front() = {art::shape::moon, 150, 76, 12, 0xfff1c0, 0xffffff, 0};
    return land;
}

// Behind the stairs of the event's run. It is hazy, so that they stand out.
art::Landscape holyNight()
{
    using namespace art::shape;
    return {.sky = {0xb0a0d8, 0x7880c8, 0x4c58a8, 0x343c84, 0x242860},
            .ground = {{aurora, 120, 300, 60, 0x70e8c0, 0xe890d8, 70}, {moon, 188, 318, 26, 0xfff1c0, 0xffffff, 20},
                       {peaks, 0, 130, 60, 0x8898d4, 0xe0ecfc, 110}, {hills, 30, 108, 22, 0x98acdc, 0xe0ecfc, 70},
                       {fir, 8, 92, 52, 0x3c7080, 0xe8f4ff, 80, 43}, {cottage, 34, 88, 44, 0xa87c7c, 0xf0f6ff, 50, 88},
                       {meadow, 0, 90, 0, 0xb8c8ec, 0xffffff, 0}, {fir, 10, 40, 90, 0x346c70, 0xe8f4ff, 30, 222},
                       {snowman, 120, 22, 34, 0xf0f6ff, 0xe05858, 30}},
            .strewn = {{stars, 0.4f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 20}, {flakes, 0.1f, 0.9f, 26, 8, 0xffffff, 0xe0ecfc, 50}}};
}

// The background of the mummy's hint; that reward's box is offered on the desert map.
art::Landscape desert()
{
    using namespace art::shape;
    return {.sky = {0xfff0c0, 0xf8d090, 0x98ccec},
            .ground = {{sun, 30, 76, 12, 0xfff0b0, 0xffffff, 0}, {pyramid, 122, 24, 70, 0xe8bc74, 0xffffff, 20},
                       {pyramid, 62, 24, 40, 0xe0b070, 0xffffff, 50}, {sand, 0, 26, 0, 0xf0d4a0, 0xd0a478, 0},
                       {cactus, 22, 12, 36, 0x5c9c60, 0xf090a0, 0}}};
}

art::Landscape beach()
{
    using namespace art::shape;
    return {.sky = {0xe8f8fc, 0xa8e0f8, 0x78c0f0},
            .ground = {{sun, 146, 80, 11, 0xffe070, 0xffffff, 0}, {sea, 0, 52, 30, 0x48b4dc, 0xf0fcf4, 10},
                       {sand, 0, 30, 0, 0xf8e0b0, 0xd8b484, 0}, {palm, 20, 18, 64, 0x58ac68, 0xb88c68, 0},
                       {parasol, 146, 14, 42, 0xf06c6c, 0xffffff, 0}}};
}

art::Landscape cemetery()
{
    using namespace art::shape;
    return {.sky = {0x7c88a0, 0x4c5478, 0x2c2c50},
            .ground = {{moon, 144, 74, 14, 0xe8f0c8, 0xffffff, 0}, {bareTree, 22, 22, 64, 0x28243c, 0x28243c, 10},
                       {fence, 0, 22, 16, 0x44405c, 0x44405c, 20}, {meadow, 0, 24, 0, 0x44585c, 0x6c9c6c, 0},
                       {tomb, 44, 14, 22, 0x98a0ac, 0x6c9c6c, 20, 98}}};
}

// --- Santa's sleigh

constexpr std::string_view reindeer =
    "@1 l -8 6 -17 13 3 brown; @1 l 9 6 18 12 3 brown; @2 l -8 6 -8 17 3 brown; @2 l 9 6 6 17 3 brown; e 14 -3 3 3 cream; e 0 2 14 8 wood;"
    "&R -1 -6 7 10 red; l -10 0 -14 -9 7 wood; L -14 -3 -7 -6 2 green; e -13 0 2 2 gold; l -13 -17 -9 -27 2 cream; l -11 -22 -5 -22 2 cream;"
    "l -18 -17 -20 -26 2 cream; e -8 -15 4 2 brown; e -17 -12 8 6 wood; E -17 -14 1.2 1.8 ink; e -25 -11 3 3 red";

// The two reindeer swap their frames: while the one at -62 shows reindeer_1 in frames 1 and 3, the
// one at -20 shows reindeer_2, so they run out of step. The reindeer and Santa are used by name,
// so renaming their rows means changing this recipe too.
constexpr std::string_view sleigh =
    "L -46 -2 14 0 1 gold; @13 i -62 -4 christmas2020_reindeer_1; @24 i -62 -6 christmas2020_reindeer_2;"
    "@13 i -20 5 christmas2020_reindeer_2; @24 i -20 7 christmas2020_reindeer_1;"
    "b 54 -25 13 12 sky; &R 59 -25 3 12 white; b 66 -21 11 10 gold; &R 70 -21 3 10 red; o 63 -3 15 14 khaki; i 38 -8 christmas2020_santa;"
    "l 30 18 28 28 2.4 gold; l 64 18 66 28 2.4 gold; l 16 28 80 28 2.4 gold; a 16 22 6 180 340 2.4 gold;"
    "p red 12 -4 20 -2 26 6 54 6 64 -2 82 -6 76 16 68 21 26 21 16 14; &L 22 11 72 11 1.4 gold; S 47 15 3.4 yellow;"
    "@1 t 86 20 4; @2 t 88 8 3; @3 t 84 30 3; @4 t 88 16 5";

// --- The boxes: paper and ribbon, and a sign on the front

struct BoxLook
{
    // The name has to equal the BOX_ID's enum name, which boxPicture puts at the end of the
    // picture's name. The colors are the paper and then the ribbon, the a and b of the shared
    // recipes.
    std::string_view name, colors, sign;
};

constexpr BoxLook boxLooks[] = {
    {"red", "red,gold", ""},
    {"blue", "blue,white", ""},
    {"yellow", "yellow,red", ""},
    {"gold", "gold,white", "s 0 22 11 yellow; |t 19 12 4;"},
    {"christmas", "green,red", "e 0 22 12 12 white; P forest 0 12 6 21 3 21 8 28 -8 28 -3 21 -6 21; S 0 13 3 gold; |E 18 14 2 2 white; |E 17 32 2 2 white;"},
    {"beach", "sky,cream", "s 0 22 11 orange; f 0 22 4 happy; |A 17 36 4 270 450 1.4 white;"},
    {"cemetery", "purple,lime", "o 0 20 9 8 cream; r -5 24 10 7 cream; |E 4 20 2.2 2.6 ink;"},
    {"desert", "khaki,teal", "p gold 0 11 14 31 -14 31; &R -14 20 28 1 gold=; &R -14 25 28 1 gold=;"},
    {"giftbag", "mint,red", "p red -5 10 5 10 0 17; e 0 24 10 9 red; l -4 15 4 15 2 gold;"},
    {"rudolph", "brown,green", "|l 5 16 11 8 2 cream; o 0 22 10 9 wood; f 0 20 5 cute; e 0 25 3 3 red;"},
    {"salesman", "navy,white", "p red 0 13 6 29 0 36 -6 29; &L -6 26 6 21 1.4 gold; b -4 9 8 6 red;"},
};

// Body and lid are separate recipes because the lid alone moves as the box opens.
constexpr std::string_view boxBody = "r -23 4 46 35 a; &R -5 4 10 35 b;";
constexpr std::string_view boxLid = "|e 10 -11 10 6 b; |&E 10 -11 4 2 b=; b -27 -6 54 12 a; &R -5 -6 10 12 b; e 0 -8 4 4 b";
constexpr std::string_view boxLight = "P yellow+ -20 4 -28 -30 -12 -18 0 -38 12 -18 28 -30 20 4; P white -10 4 0 -22 10 4; R -22 1 44 4 a=;";

// Where the lid is in each picture as the box opens; the first is the closed box's, and the last has none.
constexpr int lidHeights[] = {0, 2, 0, 4, 0, 8, 16, 23, 27};
// clang-format on

Image paintBox(const BoxLook& look, int frame)
{
    // One size for all parts and frames: the lid then lines up with the body at offset 0, and the
    // box doesn't shift between pictures. The height leaves room for a lid raised by 27.
    constexpr art::Size room{62, 92};
    // The light comes with the lid's last rise: in frames 1 to 4 it only rattles, at 2, 0, 4 and
    // 0, and from frame 5 it goes up by 8, 16, 23 and 27.
    constexpr int firstLit = 5;
    // This is the order of painting: the light goes behind the body, the sign on its front.
    const std::string body = std::string(frame >= firstLit ? boxLight : "").append(boxBody).append(look.sign);
    Image image = art::pictureOf({.recipe = body, .colors = look.colors, .size = room}).image;
    // There are nine heights, for frames 0 to 8, so the check also keeps frame 9 from reading past
    // the end. Up is negative: frame 6 moves the lid by -16.
    if (frame < std::ssize(lidHeights))
        image.draw(art::pictureOf({.recipe = boxLid, .colors = look.colors, .size = room}).image, 0,
                   -lidHeights[frame]);
    return image;
}

// A picture's name ends in the box, and for an opening one in "_on" and its frame: "…_box_red_on3".
bool paintedBox(std::string_view name, Picture& result)
{
    int frame = 0;
    // A digit alone isn't enough; it must follow "_on". From "box_red_on3" the frame is 3, and the
    // four characters "_on3" are cut to leave "box_red". The name must not be empty, or back() has
    // nothing to read.
    if (name.back() >= '1' && name.back() <= '9' && name.substr(0, name.size() - 1).ends_with("_on")) {
        frame = name.back() - '0';
        name.remove_suffix(4);
    }
    for (const BoxLook& look : boxLooks) {
        // The whole last part is compared, so a look's name can't contain an underscore. If the
        // picture's name has none, rfind gives npos, and npos + 1 is 0: the full name is compared.
        if (name.substr(name.rfind('_') + 1) != look.name) continue;
        result = {.image = paintBox(look, frame)};
        return true;
    }
    return false;
}

// clang-format off
constexpr std::string_view smallBox = "|e 5 -11 5 3 b; r -10 -4 20 15 a; &R -2 -4 4 15 b; b -12 -9 24 6 a; &R -2 -9 4 6 b";

// Gives the hints one size and rounding. They have two frames and 0.8 seconds unless the row says
// otherwise, as the gift bag's does with 4 and 0.6.
constexpr ArtRow hint(std::string_view name, art::Landscape (*landscape)(), std::string_view recipe, int frames = 2, float seconds = 0.8f)
{
    return {.name = name, .landscape = landscape, .recipe = recipe, .size = {180, 100}, .corners = 5, .frames = frames, .seconds = seconds};
}

// A single frame is used by its number behind the name, as christmas2020_reindeer_2 in the sleigh.
// A hint's row has to end in the picture that the popup's hints table gives. The box row's name is
// only the beginning that its family shares. Rows with from depend on the row they name there.
constexpr ArtRow pictureRows[] = {
    {.name = "christmas2020_reindeer", .recipe = reindeer, .size = {60, 60}, .frames = 2},
    {.name = "christmas2020_santa", .person = "size=big face=happy hair=short:white extra=beard hat=santa top=coat:red:white:gold legs=long:red "
                                              "shoes=boots:black:gold gloves=white"},
    {.name = "christmas2020_santa_hat", .recipe = "p red -9 0 -5 -10 4 -12 12 -4 8 0; e 13 -2 3 3 white; b -11 -2 21 5 white"},

    {.name = "event_christmas2020_effect", .landscape = holyNight,
     .recipe = "@1 t -84 -130 6; @1 t 96 -20 4; @2 t -20 -170 5; @2 t -96 -40 4; @3 t 20 -90 6; @3 t 100 -170 4; @4 t -60 -70 4; @4 t 60 -50 5",
     .size = {240, 428}, .outline = false, .frames = 4, .seconds = 1.6f},
    {.name = "ui_event_christmas2020_night", .landscape = night, .size = {202, 140}, .corners = 5},
    {.name = "ui_event_christmas2020_sleigh", .recipe = sleigh, .size = {188, 80}, .frames = 4, .seconds = 0.8f},
    {.name = "ui_event_christmas2020_reward", .recipe = smallBox, .colors = "green,red"},
    {.name = "menu_christmas2020", .recipe = "o 0 12 13 8 white; o 0 -1 12 11 fair; e -9 2 4 3 white; e 9 2 4 3 white; o 0 9 10 7 white; p red -12 -7 -6 -17 8 -17 16 -6; e 16 -4 3.4 3.4 white; b -14 -10 28 6 white; f 0 0 5 happy", .zoom = 0.75f},
    {.name = "ui_event_christmas2020_hidden",
     .recipe = "|e 5 -11 5 3 lilac; r -10 -4 20 15 purple; b -12 -9 24 6 purple; &R -2 -9 4 6 lilac; G -3 -1 .wwww./ww..ww/....ww/..www./..ww../....../..ww.."},

    {.name = "ui_event_christmas2020_santa", .from = "christmas2020_santa", .motion = art::Breathe, .seconds = 0.8f, .units = 4.5f},
    {.name = "ui_event_christmas2020_hint_bg", .recipe = "@1 p white -54 -16 -53 -27 -41 -16; @2 p white -54 -16 -51 -26 -41 -16; B -91 -18 182 42 white",
     .size = {188, 58}, .frames = 2, .seconds = 0.5f},
    hint("ui_event_christmas2020_hint_desert", desert, "@1 t 32 -26 5; @2 t 32 -26 3"),
    hint("ui_event_christmas2020_hint_beach", beach,
         "e 4 34 24 8 khaki; e -22 29 8 7 fair; e -20 34 6 3 white; R -28 26 12 3 ink; i -22 19 christmas2020_santa_hat;"
         "@1 e 29 29 3 5 fair; @2 e 30 30 3 5 fair"),
    hint("ui_event_christmas2020_hint_cemetery", cemetery,
         "o 0 12 15 13 grey; r -15 12 30 28 grey; R -1 10 3 20 grey=; R -7 15 15 3 grey=; i 2 -4 christmas2020_santa_hat;"
         "@1 |E 28 6 3 4 mint; @2 |E 28 2 3 4 mint"),
    hint("ui_event_christmas2020_hint_salesman", lowNight, "@1 i 0 14 character_salesman_1; @2 i 0 14 character_salesman_3", 2, 0.2f),
    hint("ui_event_christmas2020_hint_rudolph", lowNight, "@1 i 0 20 christmas2020_reindeer_1; @2 i 0 17 christmas2020_reindeer_2", 2, 0.3f),
    hint("ui_event_christmas2020_hint_giftbag", lowNight,
         "@24 |p green 2 -10 6 -24 14 -10; p red -12 -12 12 -12 0 4; @13 o 0 20 24 21 red; @24 o 0 21 26 20 red; l -7 -1 7 -1 4 gold; S 0 22 9 yellow;"
         "@2 t 28 -6 5; @4 t -28 -2 5", 4, 0.6f),

    {.name = "ui_event_christmas2020_box_", .family = paintedBox,
     .examples = "red blue yellow gold christmas beach cemetery desert giftbag rudolph salesman red_on3 red_on6 red_on9"},
    {.name = "ui_event_christmas2020_closed", .from = "ui_event_christmas2020_box_christmas", .motion = art::Breathe},
    {.name = "ui_event_christmas2020_popup_select",
     .recipe = "@13 E 0 39 33 6 yellow; @24 E 0 39 31 5 gold; @13 p yellow -10 -40 10 -40 0 -27; @2 p yellow -10 -43 10 -43 0 -30;"
               "@4 p yellow -10 -38 10 -38 0 -25; @12 t -27 -20 4; @34 t 27 -24 4", .size = {72, 96}, .frames = 4, .seconds = 0.6f},
    {.name = "ui_event_christmas2020_reward_effect",
     .recipe = "@13 |t 44 -18 7; @13 |t 58 18 4; @24 |t 36 -32 4; @24 |t 48 8 7; @12 |S 64 -12 3 yellow; @34 |S 68 -16 4 yellow",
     .size = {150, 84}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "event_christmas2020_mission_effect",
     .recipe = "@1 |t 78 -38 10; @1 |t 78 38 10; @2 |s 86 -46 7 yellow; @2 |s 88 44 6 red; @2 |t 36 -50 8; @3 |s 94 -54 7 yellow; @3 |s 96 52 6 red;"
               "@3 |t 44 56 8; @3 |s 92 0 5 lime; @4 |t 100 -58 7; @4 |t 102 58 6; @4 |s 100 0 5 lime; @5 |t 106 0 5; @5 |t 50 -62 4",
     .size = {230, 140}, .frames = 5, .seconds = 1.2f, .repeat = art::Once},
};

// The box's sound is timed to its opening, where each frame lasts 0.12 seconds: the knocks at 0
// and 0.24 meet frames 1 and 3, which lift the lid a little, and the tone at 0.48 meets frame 5,
// when the light appears. A new frame time in onSelectRewardButton needs new times here.
constexpr SoundRow soundRows[] = {
    {"sound_christmas2020_mission", "noise 0 0.08 7000 1 0.3; noise 0.14 0.08 7000 1 0.3; noise 0.28 0.08 7000 1 0.3; bell 0 0.2 g5; bell 0.14 0.2 c6;"
                                    "bell 0.28 0.4 e6; bell 0.9 0.6 g6; triangle 0.9 0.5 c5"},
    {"sound_christmas2020_box", "wood 0 0.06 300; wood 0.24 0.06 360; sine 0.48 0.15 400 2.4; bell 0.6 0.2 e6; bell 0.72 0.2 g6; bell 0.84 0.4 c7"},
};
// clang-format on

}

// The spans copy nothing; they stay valid because the tables last as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
