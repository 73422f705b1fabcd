/*
 * Tabulates the pictures of the player's room and records, with the sound of the share title. The
 * first rows hand a whole family of names to a paint function, while the later ones carry their
 * own recipe or landscape. Two constexpr helpers, alive() and badge(), fill in what the moving
 * furniture and the ribbons have in common, so that their rows give just the parts that differ.
 * The two spans at the end make the tables available outside the unnamed namespace.
 */
#include "game/meta/status/art.h"

#include "game/meta/status/art/families.h"

namespace status {
namespace {

// clang-format off
art::Landscape summit()
{
    using namespace art::shape;
    return {.sky = {0xf0a878, 0x8860b8, 0x383880},
            .ground = {{peaks, 0, 4, 26, 0x584898, 0xe0d0f8, 70}, {cloudBank, 0, 4, 10, 0xf8d8e0, 0xffffff, 40}},
            .strewn = {{stars, 0.4f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// Goes with the recipe of ui_status_podium, whose picture is 210 pixels wide. The fireworks stand
// at 30 and 182, to the left and right of the podium's middle step, which would otherwise hide
// them.
art::Landscape stadium()
{
    using namespace art::shape;
    return {.sky = {0xf8c890, 0xb878c0, 0x484090},
            .ground = {{firework, 30, 112, 18, 0xffe070, 0xff90b0, 20}, {firework, 182, 106, 20, 0x90e8ff, 0xffffff, 20},
                       {towers, 0, 20, 20, 0x685098, 0xffe8a0, 110}, {checker, 0, 16, 8, 0xb83858, 0xd05870, 0}},
            .strewn = {{stars, 0.5f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// Something that moves in a room whose furniture is one set.
constexpr ArtRow alive(std::string_view name, std::string_view recipe, art::Motion motion, int frames = 1, float seconds = 1.2f)
{
    // Loop keeps the motion and the frames going for as long as the piece is shown, and roomUnits
    // gives it the scale of the furniture around it. The number of frames has to reach the highest
    // digit after an @ in the recipe: a step marked @4 needs four frames to be seen. With the
    // defaults there is a single frame, and the motion alone brings the piece to life.
    return {.name = name, .recipe = recipe, .motion = motion, .frames = frames, .seconds = seconds, .repeat = art::Loop, .units = roomUnits};
}

// Two outlines take turns as frames 1 and 2. The yellow core has no @ mark, so it belongs to both
// and holds still while the flame flickers around it.
constexpr std::string_view flame = "@1 p lava -6 2 -4 -6 -1 -3 2 -13 7 -1 4 6 -4 6; @2 p lava -7 0 -2 -13 1 -4 4 -7 6 2 4 6 -4 6; E 0 2 3 4 yellow";
// A mark with two digits puts a step into two frames. Wings marked @13 and @24 open and close
// twice in the four frames, while the small sky one takes four places around 17, -10, one in each
// frame, and so flies a single circle in the same time.
constexpr std::string_view butterflies =
    "@13 |e 4 -2 4 4 yellow; @13 |e 3 3 3 3 orange; @24 |e 2 -3 2 4 yellow; L 0 -3 0 4 1 ink;"
    "@1 e 14 -10 3 2 sky; @2 e 17 -14 2 3 sky; @3 e 20 -10 3 2 sky; @4 e 17 -7 2 3 sky";
// The letters a and b are the first and second colour of the row that uses the recipe, while gold
// and yellow are fixed. One shape can thus serve ribbons of several colours.
constexpr std::string_view ribbon = "|p b 40 -5 60 -5 55 3 60 12 40 12; b -48 -10 97 20 a; R -46 -8 93 1 gold; R -46 7 93 1 gold; |s 50 -9 6 yellow";

// The colours are a list parted by a comma, and the ribbon needs two of them. With "blue,navy" the
// band is blue and its tails are navy.
constexpr ArtRow badge(std::string_view name, std::string_view colors)
{
    return {.name = name, .recipe = ribbon, .colors = colors, .motion = art::Appear, .seconds = 0.35f, .events = {{3, 1}}};
}

// In a family row the name is a prefix, and each example is an ending to it: "wall_" with
// "igloo_on" asks for wall_igloo_on. The paint function gets the whole name and answers false for
// one it does not know. Steps of the podium share their foot at 76, since 20 + 56, 34 + 42 and 43
// + 33 all come to that; a step made taller must also start higher. The rating mark plays its
// three shapes there and back through @16, @25 and @34, and the tip of status_arrow sinks from 7
// to 9 to 11.
constexpr ArtRow pictureRows[] = {
    {.name = "wall_", .family = paintWall, .examples = "normal igloo_on"},
    {.name = "frame_", .family = paintFrame, .examples = "normal"},
    {.name = "floor_", .family = paintFloor, .examples = "normal"},
    {.name = "table_", .family = paintTable, .examples = "normal"},
    {.name = "shelf_", .family = paintShelf, .examples = "normal"},
    {.name = "bed_", .family = paintBed, .examples = "normal hammock"},
    {.name = "deco_", .family = paintDeco, .examples = "bear"},
    {.name = "ui_status_icon_", .family = paintStatusIcon, .examples = "character dribble"},
    {.name = "ui_status_trophy_", .family = paintTrophy, .examples = "pet_bronze wave_rainbow"},
    {.name = "ui_status_tier_lv", .family = paintTier, .examples = "1 9 18"},

    {.name = "ui_status_banner", .landscape = summit, .size = {210, 54}, .corners = 5},
    {.name = "ui_status_podium", .landscape = stadium,
     .recipe = "b -95 34 63 42 silver; R -94 35 61 3 white; b 33 43 63 33 ginger; R 34 44 61 3 tan+; b -32 20 65 56 gold; R -31 21 63 3 yellow+;"
               "s 0 56 11 yellow; s -69 66 5 white; s -59 66 5 white; s 55 70 3.4 cream; s 64 70 3.4 cream; s 73 70 3.4 cream",
     .size = {210, 164}, .corners = 5},
    {.name = "ui_status_rating_select", .recipe = "@16 p red -6 -6 3 0 -6 6; @25 p red -5 -6 4 0 -5 6; @34 p red -3 -6 6 0 -3 6", .frames = 6},
    {.name = "status_arrow", .recipe = "@1 p yellow -4 -12 4 -12 4 -4 10 -4 0 7 -10 -4 -4 -4; @2 p yellow -4 -10 4 -10 4 -2 10 -2 0 9 -10 -2 -4 -2;"
                                       "@3 p yellow -4 -8 4 -8 4 0 10 0 0 11 -10 0 -4 0", .frames = 3},
    badge("share_myroom", "orange,ginger"),
    badge("share_status", "blue,navy"),
    badge("share_total", "green,forest"),
    badge("share_best", "red,crimson"),
    badge("share_episode", "purple,navy"),

    alive("furniture_jungle1", "L 0 -34 0 -14 2 forest; l 0 -14 4 -2 3 brown; a 9 12 5 0 250 2 brown; e 1 8 5 7 brown; |e 8 -3 3 3 peach; o 0 -3 7 6 brown; &E 0 -1 5 4 peach; f 0 -3 3 cute", art::Sway),
    alive("furniture_jungle2", "l 4 4 9 14 3 blue; e 1 1 6 8 red; e -2 -7 5 5 red; p yellow -6 -9 -11 -5 -6 -4; E -3 -8 1 1 ink; @1 e 5 1 4 6 yellow; @2 e 9 -4 7 3 yellow", art::Still, 2, 0.6f),
    alive("furniture_space1", "e 0 -4 6 6 ice; e 0 -3 3 3 lime; e 0 1 13 4 silver; |E 7 1 1.4 1.4 yellow; E 0 2 1.4 1.4 red", art::Bob),
    alive("furniture_space2", "|b 6 -4 11 9 blue; |&R 11 -4 1 9 sky; b -4 -6 9 13 gold; l 0 -7 0 -11 1 silver; e 0 -12 2 2 red", art::Sway, 1, 2),
    alive("furniture_magic1", "@1 |t 50 0 4; @1 t 0 26 3; @2 |t 50 -8 3; @2 |t 28 20 4; @3 |t 28 12 3; @3 |t 28 -24 4; @4 |t 28 -32 3; @4 |t 42 12 4", art::Still, 4),
    alive("furniture_stoneage1", flame, art::Still, 2, 0.4f),
    alive("furniture_stoneage2", "@1 |p teal 2 0 10 -8 20 -4 8 3; @2 |p teal 2 -1 12 1 19 8 6 4; e 0 1 3 6 teal; p orange -2 -7 -10 -4 -1 -3; e 0 -5 3 3 teal", art::Still, 2, 0.8f),
    alive("furniture_cemetry1", "p white -8 0 8 0 9 13 4 10 0 13 -4 10 -9 13; e 0 -1 8 8 white; |l 8 3 12 0 3 white; f 0 0 4 wide", art::Bob),
    alive("furniture_cemetry2", "@1 |p purple 2 0 8 -8 14 -2 6 3; @2 |p purple 2 -1 13 2 10 7 4 4; |p purple 1 -3 4 -8 4 -1; e 0 0 4 4 purple; |R 1 -1 1 2 yellow", art::Still, 2, 0.4f),
    alive("furniture_beach1", "p white 0 -16 0 0 -11 0; p red 2 -13 9 0 2 0; p wood -12 2 12 2 8 7 -8 7", art::Sway, 1, 2),
    alive("furniture_beach2", "@1 |l 1 0 10 -6 2.4 white; @2 |l 1 0 11 3 2.4 white; e 0 1 4 3 white; p orange -4 0 -8 2 -4 2", art::Still, 2, 0.7f),
    alive("furniture_beach3", "|l 5 2 10 6 1.4 red; |e 10 -5 3 4 red; o 0 0 8 5 red; |e 3 -6 2 2 white; |E 3 -6 1 1 ink; A 0 -1 3 120 240 1 ink", art::Hop),
    alive("furniture_arcade1", "b -4 -4 9 7 yellow; |R 2 -2 1 2 ink; |r 2 3 2 2 yellow", art::Hop, 1, 0.7f),
    alive("furniture_arcade2", "e 0 0 9 9 gold; S 0 0 6 yellow+", art::Spin),
    alive("furniture_arcade3", "@14 L 0 -15 0 -11 1 steel; @14 A 0 -7 4 -120 120 1.6 steel; @23 L 0 -15 0 -5 1 steel; @2 A 0 -1 4 -120 120 1.6 steel; @3 A 0 -2 3 -150 150 1.6 steel; R -10 -16 21 1 steel; R 0 16 1 1 pink", art::Still, 4, 2),
    alive("furniture_igloo1", "@1 t -4 -8 2; @1 t 5 2 2; @2 t -2 -2 2; @2 t 3 8 2; @3 t -4 4 2; @3 t 5 -8 2", art::Still, 3),
    alive("furniture_igloo2", "@1 e 0 -10 1.4 2 sky; @2 e 0 -4 2 3 sky; @3 e 0 6 2 3 sky; @4 t 0 12 3", art::Still, 4),
    alive("furniture_igloo3", "@1 t -8 -10 1; @1 t 6 -4 2; @2 t -10 -4 2; @2 t 2 -12 1; @2 t 8 2 1; @3 t -12 3 1; @3 t 0 -6 2; @3 t 10 -9 1", art::Still, 3),
    alive("furniture_garden1", butterflies, art::Still, 4, 0.8f),
    alive("furniture_garden2", "l 3 0 9 -3 2.4 blue; e 0 0 5 4 sky; e -3 -4 3.4 3.4 sky; p orange -6 -5 -9 -3 -6 -3; E -4 -5 0.8 0.8 ink", art::Hop),
    alive("furniture_waterpark1", "@1 |e 3 0 2 3 ice; @2 |e 6 -7 2 3 ice; @2 e 0 -10 2 3 ice; @3 |e 11 -4 2 2 ice; @3 t 0 -14 2", art::Still, 3, 0.6f),
    alive("furniture_waterpark2", "l 0 14 0 0 3 ice; @1 |a 6 0 6 -90 100 2.4 ice; @2 |a 8 -2 8 -90 110 2.4 ice; @2 |e 17 6 1.4 2 ice; e 0 14 9 2 white", art::Still, 2, 0.5f),
    alive("furniture_waterpark3", "o 1 2 9 5 yellow; e -4 -5 5 5 yellow; e -10 -4 3 1.6 orange; E -5 -6 1 1 ink; e 3 1 4 2 gold", art::Bob),
    alive("furniture_oriental1", "L 0 -26 0 -8 1 ink; p gold -6 2 -4 -7 4 -7 6 2; L 0 3 0 8 1 ink; e 0 10 5 2.4 teal; p teal 4 10 8 7 8 13", art::Sway, 1, 2),
    alive("furniture_oriental2", "o 0 6 7 4 brown; @1 A 0 -2 3 180 360 1.4 white; @1 A 0 -8 3 0 180 1.4 white; @2 A 0 -2 3 0 180 1.4 white; @2 A 0 -8 3 180 360 1.4 white; E 0 3 5 1.4 gold", art::Still, 2),
};

constexpr SoundRow soundRows[] = {
    {"sound_share_title", "wood 0 0.08 160 0.7; bell 0.04 0.2 g5; bell 0.12 0.2 c6; bell 0.2 0.5 e6"},
};
// clang-format on

}

// A span is just a pointer and a length. The table behind it has static storage, so the span may
// be kept and read at any time.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
