#include "game/events/summer2023/art.h"

namespace summer2023 {
namespace {

// clang-format off

art::Landscape deepSea()
{
    using namespace art::shape;
    return {.sky = {0x1c5490, 0x1c5490, 0x2468a8, 0x2c84c0, 0x40a8d4, 0x70d0e4},
            .ground = {{pillars, 0, 250, 70, 0x2c74ac, 0x2c74ac, 150}, {hills, 0, 262, 26, 0x24689c, 0x24689c, 80},
                       {weed, 14, 244, 70, 0x2c9c94, 0xffffff, 70, 58}, {coral, 50, 242, 40, 0xe884a0, 0xffffff, 50, 110},
                       {coral, 92, 242, 28, 0xf4b070, 0xffffff, 50, 136}, {sand, 0, 246, 0, 0xe4d4a0, 0xf4b0a0, 0},
                       {sand, 0, 196, 0, 0xd0c49c, 0xf4b0a0, 0}, {rock, 30, 164, 14, 0x8c9ca8, 0xffffff, 30, 130},
                       {sand, 0, 164, 0, 0xb0b49c, 0xe0a8a0, 0},
                       {coral, 52, 96, 46, 0xd87098, 0xffffff, 40, 216}, {weed, 66, 90, 60, 0x30a090, 0xffffff, 40, 190},
                       {sand, 0, 100, 0, 0x88a09c, 0xc8a0a0, 0}},
            .strewn = {{bubbles, 0.55f, 1, 60, 16, 0xd8f8ff, 0xffffff, 90}}};
}

art::Landscape reef()
{
    using namespace art::shape;
    return {.sky = {0x2468a8, 0x2c84c0, 0x40a8d4, 0x70d0e4},
            .ground = {{hills, 0, 30, 16, 0x24689c, 0x24689c, 80}, {weed, 8, 14, 56, 0x2c9c94, 0xffffff, 40, 82},
                       {coral, 150, 14, 26, 0xe884a0, 0xffffff, 20}, {sand, 0, 18, 0, 0xe4d4a0, 0xf4b0a0, 0}},
            .strewn = {{bubbles, 0.4f, 1, 30, 14, 0xd8f8ff, 0xffffff, 60}}};
}

constexpr std::string_view kelp =
    "@16 |l 112 24 108 4 4 green; @16 |l 108 4 113 -16 3.4 green; @16 |l 113 -16 108 -34 2.4 lime;"
    "@25 |l 112 24 110 4 4 green; @25 |l 110 4 111 -16 3.4 green; @25 |l 111 -16 111 -34 2.4 lime;"
    "@34 |l 112 24 113 4 4 green; @34 |l 113 4 109 -16 3.4 green; @34 |l 109 -16 114 -34 2.4 lime;"
    "e 0 27 46 9 stone; E 0 24 40 5 stone+; |e 40 30 9 5 grey; s -26 31 4 orange; e 22 32 3 2 pink";

// --- The creatures

constexpr std::string_view babyJelly =
    "@12 |l 3 6 4 13 2.4 pink; @34 |l 3 6 2 13 2.4 pink; @12 |l 8 5 10 11 2.4 pink; @34 |l 8 5 8 12 2.4 pink;"
    "e 0 -2 12 10 lilac; *; f 0 -1 4 cute";
constexpr std::string_view jelly =
    "@12 |l 3 4 5 14 2.4 pink; @12 |l 5 14 3 22 2 pink; @34 |l 3 4 2 14 2.4 pink; @34 |l 2 14 5 22 2 pink;"
    "@12 |l 10 4 13 19 2.4 magenta; @34 |l 10 4 10 20 2.4 magenta; |e 12 4 4 3 pink; |e 4 5 4 3 pink;"
    "e 0 -7 17 12 lilac; |&E 10 -14 2.4 2 pink; &E 0 -17 2.4 1.6 pink; *; f 0 -5 5 happy";
constexpr std::string_view tin =
    "b -11 -12 22 30 red; &P white -11 2 11 -4 11 2 -11 8; &R -8 -12 2 30 red+; &P red= 11 8 5 11 11 14; e 0 18 11 2 silver;"
    "e 0 -12 11 3.4 silver; E 0 -12 6 2 ink; @12 |l 3 -13 3 -16 1.4 orange; @12 |e 3 -17 2.2 2.2 white; @12 |E 3 -17 1 1 ink;"
    "@34 |l 3 -13 4 -18 1.4 orange; @34 |e 4 -19 2.2 2.2 white; @34 |E 3.4 -19 1 1 ink; l 8 17 14 10 2 green; e -10 17 3 2 moss";
constexpr std::string_view crab =
    "|l 8 6 15 12 2 red; |l 6 8 10 14 2 red; |l 9 0 16 -5 2.6 red; |e 17 -9 5 5 red; @12 |P clear 17 -9 15 -16 20 -16;"
    "|l 4 -4 4 -10 1.6 red; |e 4 -11 2.6 2.6 white; |E 4 -11 1.2 1.2 ink; o 0 3 12 8 red; &E 0 10 9 4 orange; *; A 0 1 4 120 240 1 ink";
constexpr std::string_view babyRay =
    "l 4 6 11 13 1.4 navy; @12 |p sky 4 -7 17 -3 5 7; @34 |p sky 4 -7 16 4 5 7; e 0 0 10 9 sky; &E 0 4 8 6 white; *; f 0 0 4 happy";
constexpr std::string_view ray =
    "l 0 10 3 18 2 navy; l 3 18 10 22 1.4 navy; @12 |p blue 5 -10 17 -12 26 -9 19 2 6 11; @34 |p blue 5 -10 18 -6 26 5 16 6 6 11;"
    "|l 6 -10 7 -17 3.4 blue; e 0 0 12 13 blue; &E 0 3 9 11 white; |&L 3 8 6 7 1 silver; f 0 -1 5 cute";
constexpr std::string_view shutClam =
    "e 0 10 23 8 purple; @34 E 0 6 20 3 ink; @34 |E 5 6 1.6 1.2 yellow; e 0 -5 23 11 lilac; |&L 3 -16 5 6 1 purple; |&L 9 -15 14 5 1 purple;"
    "|&L 15 -12 21 2 1 purple; *";
constexpr std::string_view openClam =
    "e 0 -7 22 18 lilac; e 0 -5 18 14 pink; |&L 2 8 6 -19 1 pink-; |&L 4 8 16 -12 1 pink-; e 0 14 23 8 purple; E 0 11 19 4 pink;"
    "e 0 3 9 9 white; &E 3 7 6 4 ice; *; @13 t -6 -4 4; @24 t 8 -2 3";
constexpr std::string_view babyOrca =
    "@12 p black 9 0 18 -7 16 1 19 6 9 6; @34 p black 9 0 19 -3 16 3 17 9 9 6; p black 0 -8 5 -14 6 -6; e 0 0 13 10 black; &E -3 9 10 5 white; *;"
    "E -8 -1 2.4 2.6 white; E 0 -1 2.4 2.6 white; E -8 -1 1.2 1.6 ink; E -1 -1 1.2 1.6 ink; E 3 3 2 1 pink";
constexpr std::string_view orca =
    "l 12 2 21 -3 7 black; @12 p black 20 -3 19 -13 23 -7 27 -6; @34 p black 20 -2 24 -11 24 -4 27 1; p black -3 -10 5 -21 7 -8;"
    "e -3 0 21 12 black; &E -9 10 17 7 white; &E -5 -4 4 2.4 white; *; p black -5 6 3 16 3 6; E -14 -1 2 2.2 white; E -14 -1 1 1.4 ink;"
    "L -22 4 -15 5 1 ink; E -11 3 2 1 pink";
constexpr std::string_view spiralShell =
    "p cream 12 -13 24 -19 20 -5; e 12 -7 8 9 peach; p cream -2 -10 0 -20 6 -12; p cream -12 -5 -13 -15 -5 -10; p peach -24 17 -14 0 -4 14;"
    "e -1 2 16 14 peach; &A 16 -12 14 170 300 1.4 orange; &A 16 -12 22 170 300 1.4 orange; *; e -5 8 11 7 pink; E -5 8 7 4 crimson";
constexpr std::string_view corked =
    "b -5 -25 10 7 wood; r -6 -19 12 9 mint; o 0 6 16 18 mint; E 0 6 13 15 ice; b -8 -20 16 3 mint; s 0 7 13 orange; e 0 8 7 6 orange;"
    "f 0 7 4 sad; L -12 -2 -9 -6 1.4 white";
constexpr std::string_view uncorked =
    "@12 b 9 -27 8 6 wood; @34 b 10 -26 8 6 wood; r -6 -17 12 9 mint; o 0 8 16 17 mint; E 0 8 13 14 ice; p orange -4 0 0 -26 4 0; b -8 -18 16 3 mint;"
    "s 0 5 13 orange; e 0 6 7 6 orange; f 0 5 4 angry; L -12 0 -9 -4 1.4 white";
constexpr std::string_view nearlyOut =
    "r -6 -1 12 8 mint; o 0 14 15 11 mint; E 0 14 12 8 ice; |l 2 0 4 12 3.4 orange; s 0 -11 16 orange; e 0 -10 8 7 orange; b -8 -1 16 3 mint;"
    "f 0 -11 4 happy; L -10 12 -8 9 1.4 white";
constexpr std::string_view chest =
    "b -21 -1 42 21 brown; &R -21 6 42 1 brown=; &R -21 13 42 1 brown=; o 0 -7 21 10 wood; &R -21 -10 42 1 wood=; b -22 -2 44 4 gold;"
    "|r 12 -16 4 36 gold; b -4 -3 8 11 gold; E 0 1 1.4 1.4 ink; R -0.5 1 1 4 ink; e -20 20 5 2 yellow; e 21 19 2.6 2.6 white; @12 t -16 -14 3; @34 t 18 -6 3";

struct Look
{
    std::string_view name; // creature and form
    std::string_view recipe, person = {};
    int hover = 0;
};

constexpr Look looks[] = {
    {"jellyfishgirl1", babyJelly, "", 22}, {"jellyfishgirl2", jelly, "", 10},
    {"jellyfishgirl3", "", "as=jellyfishgirl size=kid", 6}, {"jellyfishgirl4", "", "as=jellyfishgirl hands=cheer", 4},
    {"can1", tin}, {"can2", crab},
    {"stingrayboy1", babyRay, "", 22}, {"stingrayboy2", ray, "", 8},
    {"stingrayboy3", "", "as=stingrayboy legs=none shoes=bare"}, {"stingrayboy4", "", "as=stingrayboy hands=cheer"},
    {"clam1", shutClam}, {"clam2", openClam},
    {"orcagirl1", babyOrca, "", 22}, {"orcagirl2", orca, "", 12},
    {"orcagirl3", "", "as=orcagirl size=kid tool=ball"}, {"orcagirl4", "", "as=orcagirl hands=cheer"},
    {"conch1", spiralShell}, {"conch2", "", "as=cupid hands=cheer", 8},
    {"starfishman1", corked}, {"starfishman2", uncorked}, {"starfishman3", nearlyOut}, {"starfishman4", "", "as=starfishman hands=cheer"},
    {"treasurebox1", chest},
};

struct Action
{
    std::string_view name;
    int hops[4];
    std::string_view around = {};
};

constexpr Action actions[] = {
    {"_idle", {0, 1, 2, 1}},
    {"_on", {8, 3, 8, 3}, "@13 h 38 -26 6 red; @24 h 42 -36 8 red; @24 h -40 -22 5 pink"},
    {"_complete", {2, 6, 10, 12}, "@1 |t 44 30 6; @2 |t 48 6 8; @3 |t 44 -22 10; @3 |t 36 36 5; @4 |t 30 -46 10; @4 |t 48 10 7"}};

// clang-format on

// Twice the size of the same thing on the stairs.
Image largeFigure(const Look& look, int frame)
{
    if (look.person.empty())
        return art::pictureOf({.recipe = look.recipe, .zoom = 2, .frames = 4}, frame).image;
    const Image small = art::pictureOf({.person = look.person}).image;
    Image large(2 * small.width(), 2 * small.height());
    for (int y = 0; y < large.height(); ++y)
        for (int x = 0; x < large.width(); ++x) large.set(x, y, small.at(x / 2, y / 2));
    return large;
}

Image paintCreature(const Look& look, const Action& action, int frame)
{
    constexpr art::Size room{124, 140};
    constexpr int ground = 122;
    const Image figure = largeFigure(look, frame);
    Image image(room.width, room.height);
    image.draw(figure, (room.width - figure.width()) / 2,
               ground - look.hover - action.hops[frame] - figure.height());
    if (!action.around.empty())
        image.draw(art::pictureOf({.recipe = action.around, .size = room, .frames = 4}, frame).image, 0, 0);
    return image;
}

// A picture's name ends in creature, form, action and frame: "…_can1_idle3".
bool creaturePicture(std::string_view name, Picture& result)
{
    const int frame = name.back() - '1';
    if (frame < 0 || frame > 3) return false;
    name.remove_suffix(1);
    for (const Look& look : looks)
        for (const Action& action : actions) {
            if (!name.ends_with("_" + std::string(look.name).append(action.name))) continue;
            result = {.image = paintCreature(look, action, frame), .units = unitsPerPixel};
            return true;
        }
    return false;
}

// Slanting rays that fade towards both ends. Its pixels are large: it has no edges to be seen.
Image paintRays(int frame)
{
    constexpr int width = 160, height = 170;
    constexpr int drift[] = {0, 1, 2, 1};
    Image image(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int across = (x + y / 3 + drift[frame]) % 47;
            if (across >= 10 && (across < 22 || across >= 26)) continue;
            const int strength = std::min(3 * y, height - y) * 52 / height;
            image.set(x, y, {255, 255, 230, static_cast<std::uint8_t>(strength)});
        }
    return image;
}

// clang-format off
constexpr std::string_view fish =
    "@1256 p b 6 0 14 -6 12 0 14 6; @3478 p b 6 0 12 -5 11 0 12 5; p b -3 -5 2 -9 5 -3; e 0 0 9 6 a; &R -1 -6 2 12 c; &R 4 -6 2 12 c;"
    "E -5 -1 1.6 1.6 white; R -6 -2 1 2 ink";
constexpr std::string_view pearl = "e 0 0 8 8 a; &E 3 4 6 4 b; *";
constexpr std::string_view pearlInShell =
    "e 0 -3 12 10 a; e 0 -2 9 7 b; e 0 8 13 4.4 a; e 0 2 6 6 white; &E 2 5 4 3 ice; *";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_summer2023_sea", .landscape = deepSea, .size = {320, 540}},
    {.name = "ui_event_summer2023_bg", .recipe = kelp, .size = {250, 80}, .frames = 6, .seconds = 0.9f},
    {.name = "ui_event_summer2023_effect_light", .paint = paintRays, .outline = false, .frames = 4, .seconds = 0.6f, .units = 6},
    {.name = "ui_event_summer2023_text_poseidon", .person = "as=poseidon", .motion = art::Breathe, .seconds = 0.8f, .units = 4.5f},
    {.name = "ui_event_summer2023_effect_fish1", .recipe = fish, .colors = "orange,orange,white", .frames = 8},
    {.name = "ui_event_summer2023_effect_fish2", .recipe = fish, .colors = "blue,yellow,navy", .frames = 8},
    {.name = "ui_event_summer2023_effect_fish3", .recipe = fish, .colors = "yellow,pink,gold", .zoom = 0.8f, .frames = 8},
    {.name = "summer2023_small_fish", .recipe = "p a 3 0 8 -3 8 3; e 0 0 5 3 a; R -3 -1 1 1 ink", .colors = "ice"},

    // What the grown creatures leave on the seabed
    {.name = "ui_event_summer2023_deco_jellyfish", .recipe = babyJelly, .motion = art::Bob, .frames = 4},
    {.name = "ui_event_summer2023_deco_seaanemone", .recipe = "|l 4 0 12 -7 3 pink; |l 3 0 7 -12 3 magenta; l 0 0 0 -14 3 pink; o 0 4 7 6 purple; *",
     .motion = art::Sway},
    {.name = "ui_event_summer2023_deco_jellyfishgirl", .person = "as=jellyfishgirl", .motion = art::Bob},
    {.name = "ui_event_summer2023_deco_can", .recipe = crab, .zoom = 0.65f, .motion = art::Hop, .frames = 4},
    {.name = "ui_event_summer2023_deco_fish", .recipe = fish, .colors = "red,gold,cream", .motion = art::Bob},
    {.name = "ui_event_summer2023_deco_stingray", .recipe = ray, .zoom = 0.8f, .frames = 4, .seconds = 1.2f},
    {.name = "ui_event_summer2023_deco_stingrayboy", .person = "as=stingrayboy", .motion = art::Breathe},
    {.name = "ui_event_summer2023_deco_clam", .recipe = openClam, .zoom = 0.55f, .frames = 4, .seconds = 1.2f},
    {.name = "ui_event_summer2023_deco_turtle", .recipe = "l -4 3 -8 9 3.4 lime; l 7 3 12 7 3 lime; e -13 -1 5 4 lime; R -15 -3 1 2 ink; e 0 -1 11 7 forest;"
     "&E 0 -3 3 2.4 green; |&E 7 0 2.4 2 green; b -11 3 22 3 khaki", .motion = art::Bob},
    {.name = "ui_event_summer2023_deco_whale", .recipe = "l 16 2 32 -4 8 blue; p blue 30 -4 30 -15 35 -8 43 -7 36 0; o -4 0 27 13 blue; &E -9 12 24 7 ice; *;"
     "p blue -4 7 6 16 5 6; E -19 0 1.4 1.6 ink; L -30 5 -20 5 1 navy", .motion = art::Bob},
    {.name = "ui_event_summer2023_deco_orcagirl", .person = "as=orcagirl", .motion = art::Breathe},
    {.name = "ui_event_summer2023_deco_conch", .recipe = spiralShell, .zoom = 0.55f, .motion = art::Glint},
    {.name = "ui_event_summer2023_deco_fishshoal", .recipe = "i -16 0 summer2023_small_fish; i -2 -8 summer2023_small_fish; i 0 8 summer2023_small_fish;"
     "i 13 0 summer2023_small_fish; i 17 -13 summer2023_small_fish; i 20 12 summer2023_small_fish", .outline = false, .motion = art::Bob},
    {.name = "ui_event_summer2023_deco_ship", .recipe = "l 0 4 5 -26 2.4 wood; p cream 5 -23 20 -19 16 -14 19 -8 3 -9; p brown -28 -4 -12 2 14 4 16 -2 28 0 23 20 -18 17;"
     "&L -26 5 26 10 1 brown=; &L -24 11 26 15 1 brown=; &E -10 8 2 2 ink; &E 0 9 2 2 ink; &P ink 9 20 12 9 17 20"},
    {.name = "ui_event_summer2023_deco_starfishman", .person = "as=starfishman", .motion = art::Breathe},

    // Pearls fly to the creature; when it grows they fly from it.
    {.name = "ui_event_summer2023_pearl_effect",
     .recipe = "@1 |i 30 56 icon_summer2023_pearl; @2 |i 34 26 icon_summer2023_pearl; @2 i 0 44 icon_summer2023_pearl;"
               "@3 |i 14 10 icon_summer2023_pearl; @3 i 0 24 icon_summer2023_pearl; @4 t 0 10 10; @4 |t 16 0 5",
     .size = {100, 140}, .frames = 4, .seconds = 0.6f, .repeat = art::Once},
    {.name = "ui_event_summer2023_pearl2_effect",
     .recipe = "@1 e 0 6 46 46 ice; @1 &E 10 20 34 28 pink+; @1 &E -2 2 36 34 white; @1 t -22 -20 12; @1 t 34 34 7;"
               "@2 A 0 6 50 0 360 12 white; @2 A 0 6 54 0 360 3 pink+; @3 A 0 6 62 0 360 6 ice; @4 A 0 6 70 0 360 2 ice;"
               "@3 |i 40 -36 icon_summer2023_pearl; @4 |i 54 -50 icon_summer2023_pearl; @4 |i 66 20 icon_summer2023_pearl;"
               "@5 |t 62 -56 10; @5 |t 72 26 8; @5 t 0 -66 8; @6 |t 66 -52 5; @6 |t 76 32 4",
     .size = {170, 160}, .outline = false, .frames = 6, .seconds = 0.9f, .repeat = art::Once},

    // The run
    {.name = "event_summer2023_pearl1", .as = art::StairItem, .recipe = pearl, .colors = "white,ice"},
    {.name = "event_summer2023_pearl2", .as = art::StairItem, .recipe = pearl, .colors = "pink,magenta", .zoom = 1.2f},
    {.name = "event_summer2023_pearl3", .as = art::StairItem, .recipe = pearlInShell, .colors = "gold,orange"},
    {.name = "menu_summer2023", .recipe = pearlInShell, .colors = "lilac,pink"},
    {.name = "icon_summer2023_pearl", .recipe = pearl, .colors = "white,lilac"},
    {.name = "ui_event_summer2023_icon_pearl", .recipe = pearl, .colors = "white,lilac", .zoom = 1.2f, .motion = art::Pulse,
     .seconds = 0.5f, .repeat = art::Once},
    {.name = "ui_event_summer2023_result", .landscape = reef, .size = {180, 100}, .corners = 5},
    {.name = "ui_event_summer2023_result_pearl", .recipe = openClam, .zoom = 1.6f, .frames = 4, .seconds = 1.2f},

    {.name = "ui_event_summer2023_", .family = creaturePicture,
     .examples = "jellyfishgirl1_idle1 jellyfishgirl2_on1 jellyfishgirl3_idle1 jellyfishgirl4_idle1 can1_idle1 can2_idle1 stingrayboy1_idle1 "
                 "stingrayboy2_idle1 stingrayboy3_idle1 stingrayboy4_idle1 clam1_idle3 clam2_idle1 orcagirl1_idle1 orcagirl2_idle1 orcagirl3_idle1 "
                 "orcagirl4_idle1 conch1_idle1 conch2_idle1 starfishman1_idle1 starfishman2_idle1 starfishman3_complete4 starfishman4_idle1 "
                 "treasurebox1_idle1"},
};

constexpr SoundRow soundRows[] = {
    {"sound_summer2023_feed", "sine 0 0.08 420 2; sine 0.08 0.08 560 2; bell 0.16 0.25 g6"},
    {"sound_summer2023_reward", "bell 0 0.3 c5; bell 0.2 0.3 e5; bell 0.4 0.3 g5; bell 0.6 0.3 a5; bell 0.8 0.8 c6; bell 0.8 0.8 g6"},
    {.name = "event/eventsummer2023/event_summer2023_jellyfishgirl", .like = "character/jellyfishgirl"},
    {.name = "event/eventsummer2023/event_summer2023_stingrayboy", .like = "character/stingrayboy"},
    {.name = "event/eventsummer2023/event_summer2023_orcagirl", .like = "character/orcagirl"},
    {.name = "event/eventsummer2023/event_summer2023_starfishman", .like = "character/starfishman"},
    {"event/eventsummer2023/event_summer2023_can", "square 0 0.04 900 0.8 0.5; bell 0.02 0.12 1300; bell 0.12 0.12 1100"},
    {"event/eventsummer2023/event_summer2023_clam", "wood 0 0.06 500; wood 0.1 0.08 420"},
    {"event/eventsummer2023/event_summer2023_conch", "triangle 0 0.5 g3 1.05 1 0.15; noise 0 0.5 600 0.7 0.2 0.2"},
    {"event/eventsummer2023/event_summer2023_treasurebox", "wood 0 0.08 160; bell 0.08 0.1 e7; bell 0.15 0.2 c7"},
    {"sound_summer2023_pearl1", "sine 0 0.06 600 2; bell 0.04 0.2 g6"},
    {"sound_summer2023_pearl2", "sine 0 0.06 600 2; bell 0.04 0.12 g6; bell 0.1 0.2 c7"},
    {"sound_summer2023_pearl3", "sine 0 0.06 600 2; bell 0.04 0.12 g6; bell 0.1 0.12 c7; bell 0.16 0.3 e7"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
