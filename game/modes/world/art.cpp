/*
 * Holds the pictures and sounds of the world mode as two constant tables and hands them out as
 * spans. A picture row pairs a name with a source: a recipe in text, a function that returns a
 * landscape or paints, or another picture to start from. Sound rows give notes in text or point to
 * another sound. The screens ask for these by name and often put the name together from a prefix
 * and a country or level, so a name's spelling is what ties a row to its use. The landscapes and
 * shared recipes stand first because the rows refer to them.
 */
#include "game/modes/world/art.h"

#include "game/art/maps/halls.h"
#include "game/modes/world/geography.h"

namespace world {
namespace {

// clang-format off
art::Landscape koreaView()
{
    using namespace art::shape;
    // The layers are listed from far to near: peaks, a tiled house, trees and last the paving, so
    // their order is part of the picture. The result window places the climber or the boss before
    // this view and darkens it after a lost stage, so the colours here are those of a cleared one.
    return {.sky = {0xffe8d8, 0xb8e0f0, 0x88c0ec},
            .ground = {{peaks, 0, 24, 56, 0x78a8a0, 0xd8f0e0, 90}, {tiledHouse, 96, 18, 50, 0xf0e0c8, 0x485070, 20},
                       {tree, 14, 16, 28, 0xf8b0c8, 0x886050, 10, 160}, {paving, 0, 18, 0, 0xc8bca8, 0xa09480, 0}}};
}

// A row stores this function and not its result, so artRows can be constexpr while the list of
// layers is built when the function is called. The shape names are brought in inside each
// function, which keeps short words such as `tree` or `sand` out of the namespace.
art::Landscape franceView()
{
    using namespace art::shape;
    // Built like the Korean view, with the country's sight between the far land and the trees:
    // hills, the lattice tower, trees, then the meadow. Moving the tower to the end of the list
    // would put it before the trees and the grass.
    return {.sky = {0xffd8d0, 0xd0c8f0, 0x90b0ec},
            .ground = {{hills, 0, 32, 12, 0xa8c8b0, 0xa8c8b0, 90}, {latticeTower, 92, 16, 96, 0x886878, 0xffffff, 20},
                       {tree, 14, 16, 18, 0x80c070, 0x9c7860, 10, 160}, {meadow, 0, 18, 0, 0x88c470, 0xf890b0, 0}}};
}

// The result window asks for this view as "world_view_" plus the country's name, as it does for
// the other two. A country without a row of that form would have no backdrop there.
art::Landscape usaView()
{
    using namespace art::shape;
    // Three layers are enough here, as the list has no fixed length. The cactus comes after the
    // sand and so stands on it, while the other two views end with their ground.
    return {.sky = {0xffd090, 0xf8b090, 0x88b0e0},
            .ground = {{mesas, 0, 22, 56, 0xd07850, 0xf0b080, 50}, {sand, 0, 22, 0, 0xf0c080, 0xd09860, 0},
                       {cactus, 14, 16, 40, 0x58a860, 0xf890b0, 0, 84}}};
}

// Shared by the green tree, the blossom and the maple, so a change of shape shows in all three.
// The steps are separated by semicolons. The trunk is always brown, while `a` stands for the
// colour that the row gives in .colors: "pink" makes the blossom, "orange" the maple. The trunk
// comes first so that the crown covers its upper end.
constexpr std::string_view treeRecipe = "r -1.5 2 3 8 brown; |e 5 -1 6 5 a; e 0 -6 8 7 a; *";
// Used for an ordinary stage's button in its three states, which differ in colour alone: steel for
// off, gold for on and blue for clear. The same shape is drawn twice. The first, in `a-`, is a
// little larger and lower, so its edge stays in view beneath the second and gives the stone its
// thickness.
constexpr std::string_view stoneRecipe = "o 0 2 15 14 a-; o 0 -1 15 13 a; *";
// The stone of the second kind of stage button, in grey, red and purple for the same three states.
// The white points are drawn before the stone, which therefore covers their lower ends; put after
// it, they would lie on its face. The stone itself is wider than the ordinary one, 18 against 15,
// so the two kinds differ in outline as well as in colour.
constexpr std::string_view bossStoneRecipe = "|p white 5 -11 13 -15 19 -25 21 -14 16 -3; o 0 3 18 15 a-; o 0 0 18 14 a; *";
// Seven rows share this cup: four trophies, one of them for "off", and three large ones for a
// completed level. Ginger, silver and gold mean easy, normal and hard in both sets, so a new
// colour for a level has to be entered twice. The large ones are the same drawing with .zoom = 5
// and need no recipe of their own. The "off" cup is drawn in black with .grey set, so it too keeps
// the shape of the others.
constexpr std::string_view cupRecipe =
    "|a 8 -4 4 0 200 1.8 a; r -1.5 2 3 6 a; b -7 7 14 5 brown; p a -8 -11 8 -11 7 -2 3 3 -3 3 -7 -2; *; S 0 -5 3.4 white; R -3 9 6 1.5 a+";
// Shared by the blue "up" and the red "turn" rocket. The digits after @ name the frames in which a
// step is drawn: the rocket in 1 and 2, the flash in 3 and 4, the flying sparks in 5 and 6. Both
// rows must therefore keep .frames = 6; at 0.6 seconds in all, a frame lasts 0.1. The compiler
// joins the three pieces of text with nothing between them, so the semicolon at the end of a piece
// is needed, or its last step would run into the next one.
constexpr std::string_view rocketRecipe =
    "@12 p orange -3 8 3 8 0 22; @12 r -3 -6 6 14 white; @12 &R -3 -2 6 3 a; @12 p a -5 -6 5 -6 0 -14;"
    "@3 s 0 0 12 yellow; @4 s 0 0 19 a; @4 S 0 0 10 white;"
    "@5 |s 17 -8 5 a; @5 |s 11 14 5 white; @5 s 0 -19 5 yellow; @6 |t 21 -9 3; @6 |t 14 18 3; @6 t 0 -23 3";

// A square with a sight of each country behind it.
art::Landscape parade()
{
    using namespace art::shape;
    using namespace art::hall;
    // Again from far to near: the sky's clouds, balloon and birds, then the hills and sights, the
    // crowd, the square with its carpet and dais, the pennants, and last the bushes and flowers
    // that frame the front. The same pale blue is given three times before the deeper ones, which
    // keeps that part of the sky even in tone. Some layers, such as the trees and bushes, give one
    // more value at the end than the others, which leave it at its default.
    return {.sky = {0xd8f4f8, 0xd8f4f8, 0xd8f4f8, 0x90d4f8, 0x58acf0, 0x3884e0},
            .ground = {{cloud, 60, 392, 20, 0xffffff, 0xd8ecfc, 10}, {cloud, 276, 350, 16, 0xffffff, 0xd8ecfc, 10},
                       {balloon, 214, 414, 22, 0xfff3dc, 0xf05868, 0}, {birds, 130, 410, 16, 0x38588c, 0, 30},
                       {hills, 0, 280, 26, 0x78c098, 0x78c098, 80}, {latticeTower, 256, 262, 120, 0x9c7068, 0xc89880, 20},
                       {pagoda, 62, 270, 46, 0xf8e8d0, 0xd85850, 20}, {tree, 10, 266, 14, 0x58b060, 0x8a6444, 20, 100},
                       {crowd, 0, 250, 2, 0x6878c0, 0x3878d8, 0},
                       {tiles, 0, 234, 0, 0xf8e4c0, 0xe8c498, 0}, {carpet, 160, 220, 48, 0xdc3850, 0xffc83c, 0},
                       {dais, 160, 236, 52, 0xf0ecfc, 0x58a0f0, 0},
                       {pennants, 0, 470, 160, 0xffffff, 0, 0}, {pennants, 80, 500, 160, 0xffffff, 0, 0},
                       {bush, 0, 48, 18, 0x48a858, 0xf880a0, 0, 26}, {flower, 6, 52, 22, 0xf86890, 0x48a058, 0, 30},
                       {bush, 10, 22, 22, 0x409850, 0xffe060, 0, 26}, {bush, 0, -4, 26, 0x388848, 0xf880a0, 0, 26}}};
}

// Fields left out keep their defaults, and C++ wants those given in the order in which ArtRow
// declares them. Rows may use each other by name: the desert arch draws world_prop_cactus, so
// renaming that row means changing the recipe too. The two clouds take their height from the
// geography, an area's height plus 90, so an areaHeight of 500 gives 590 and the cloud reaches
// beyond its area. Where a recipe marks frames with @, its highest digit matches .frames: 9 for
// the laughing mask, 5 for the falling sword.
constexpr ArtRow artRows[] = {
    {.name = "ui_world_parade", .landscape = parade, .size = {320, 540}, .outline = false},
    // --- The maps
    {.name = "world_globe", .paint = paintGlobe, .outline = false},
    {.name = "world_land_", .family = paintStrip, .examples = "korea_1 france_5 usa_4"},
    {.name = "world_cloud", .paint = [](int) { return paintCloudHalf(geographyOf(WORLD_COUNTRY_ID::korea).areaHeight + 90); }, .outline = false},
    {.name = "world_cloud_tall", .paint = [](int) { return paintCloudHalf(geographyOf(WORLD_COUNTRY_ID::france).areaHeight + 90); }, .outline = false},
    {.name = "world_ship", .recipe = "r 1 -13 5 8 red; b -10 -6 19 7 white; |R 3 -4 2 2 sky; p navy -17 0 16 0 11 8 -11 8; &R -17 5 34 3 red", .motion = art::Sway},
    {.name = "world_whale", .recipe =
        "@1 |L 0 -12 0 -8 1.5 white; @2 |L 0 -10 5 -16 1.5 white; l 10 2 18 -4 4 blue; p blue 18 -2 13 -10 18 -7 24 -10; o 0 0 13 8 blue; &E -2 8 12 4 white; *; f -5 -1 4 happy",
     .size = {52, 38}, .frames = 2, .seconds = 1, .repeat = art::Loop},
    {.name = "world_balloon", .recipe = "|L 5 6 2 14 1 brown; b -3 13 6 4 wood; e 0 -3 10 11 red; &E 0 -3 4 11 yellow; *", .motion = art::Bob},
    {.name = "world_plane", .recipe = "p red -17 -9 -12 -9 -7 0 -15 0; e 0 0 17 4 white; &R 10 -3 4 2 sky; p red -2 0 6 0 -4 11 -8 11", .motion = art::Bob},

    {.name = "world_prop_tree", .recipe = treeRecipe, .colors = "green"},
    {.name = "world_prop_blossom", .recipe = treeRecipe, .colors = "pink"},
    {.name = "world_prop_maple", .recipe = treeRecipe, .colors = "orange"},
    {.name = "world_prop_pine", .recipe = "r -1.5 6 3 5 brown; p forest -9 7 9 7 0 -6; p forest -6 -1 6 -1 0 -13"},
    {.name = "world_prop_cypress", .recipe = "r -1 8 2 4 brown; e 0 -2 4.5 12 forest; *"},
    {.name = "world_prop_cactus", .recipe = "l -6 -5 -6 1 3 green; l -6 1 0 2 3 green; l 6 -7 6 -2 3 green; l 6 -2 0 -1 3 green; l 0 -9 0 9 5 green; E 0 -12 2 1.5 pink"},
    {.name = "world_prop_peak", .recipe = "p stone -14 9 -2 -13 4 -4 7 -7 15 9; &P white -9 -3 -2 -14 9 -8 9 -2 3 0 -1 -4 -4 0"},
    {.name = "world_prop_mesa", .recipe =
        "p ginger 4 7 8 1 9 -6 13 -6 14 2 18 7; p ginger -17 8 -12 2 -11 -8 -8 -10 3 -10 5 -7 5 2 11 8; &R -17 -10 28 3 peach;"
        "&L -7 -6 -7 1 1 brown; &L 0 -6 1 2 1 brown; &R -17 3 28 1 brown; e 9 8 3 2 green"},
    {.name = "world_prop_rock", .recipe = "e 5 2 5 3.5 khaki; o -2 0 6 5 stone; *; e -8 4 3 2 olive"},
    {.name = "world_prop_palm", .recipe = "l 1 10 0 -4 2.5 wood; |l 0 -6 8 -2 3 green; |l 0 -6 7 -10 3 green; |e 1.5 -4 1.5 1.5 brown"},
    {.name = "world_prop_pyramid", .recipe = "p gold 3 6 11 -4 18 6; p gold -14 7 -2 -10 11 7; &P orange -2 -10 11 7 2 7"},
    {.name = "world_prop_ice", .recipe = "p ice -12 5 -7 -4 -3 -2 2 -9 7 -1 12 5; &P white -7 -4 -3 -2 2 -9 1 5 -9 5"},
    {.name = "world_prop_hay", .recipe = "o 0 0 7 6 gold; A 0 0 3 0 300 1 wood"},
    {.name = "world_prop_flowers", .recipe = "e 0 2 9 4 green; |e 5 -1 2.5 2.5 red; e 0 -3 2.5 2.5 white"},
    {.name = "world_prop_lavender", .recipe = "e 0 5 10 3 green; |e 7 0 2 5 purple; |e 2.5 -2 2 6 lilac"},
    {.name = "world_prop_hut", .recipe = "r -8 0 16 8 cream; R -2 2 4 6 brown; o 0 -3 11 5 gold; &L -4 -8 -5 2 1 wood; &L 4 -8 5 2 1 wood"},
    {.name = "world_prop_hanok", .recipe = "r -9 0 18 8 cream; |R 3 2 4 4 wood; p navy -14 -3 -8 -3 -6 -8 6 -8 8 -3 14 -3 11 1 -11 1"},
    {.name = "world_prop_house", .recipe = "r 4 -12 3 6 stone; r -8 -2 16 11 cream; |R 3 0 3 4 blue; R -1.5 4 3 5 brown; p blue -10 -1 -6 -9 6 -9 10 -1"},
    {.name = "world_prop_barn", .recipe = "p red -10 9 -10 -2 -6 -8 0 -11 6 -8 10 -2 10 9; R -5 0 10 9 white; R -4 1 8 8 crimson; |L -4 1 4 8 1 white"},
    {.name = "world_prop_tower", .recipe = "r 2 -4 9 16 stone; r -8 -15 12 27 sky; R -6 -12 8 2 white; R -6 -7 8 2 white; R -6 -2 8 2 white; R -6 3 8 2 white"},

    // A stone pagoda, a pavilion, a tower on its hill and the palace gate.
    {.name = "world_landmark_korea_a", .recipe =
        "e 0 34 36 8 green; b -22 26 44 9 stone; r -13 12 26 15 silver; R -4 17 8 10 coal; p stone -27 7 -12 3 12 3 27 7 23 13 -23 13;"
        "r -10 -7 20 10 silver; p stone -22 -11 -9 -15 9 -15 22 -11 18 -6 -18 -6; r -7 -23 14 8 silver;"
        "p stone -17 -26 -5 -31 5 -31 17 -26 14 -22 -14 -22; l 0 -42 0 -32 2 gold; e 0 -36 4 2 gold; |e 29 29 6 5 pink"},
    {.name = "world_landmark_korea_b", .recipe =
        "e 0 28 42 11 sky; |e 33 30 5 2 green; b -28 17 56 9 stone; |r 19 -8 4 25 red; |r 6 -8 4 25 red; r -25 10 50 3 wood; r -26 -11 52 5 teal;"
        "p navy -41 -19 -26 -17 -12 -25 0 -36 12 -25 26 -17 41 -19 34 -10 -34 -10; |&L 4 -28 10 -10 1 blue; |&L 12 -23 23 -10 1 blue; e 0 -38 3 4 gold"},
    {.name = "world_landmark_korea_c", .recipe =
        "o 0 32 38 13 forest; p white -5 24 -3 -16 3 -16 5 24; b -12 18 24 8 cream; l 0 -46 0 -24 2 red; L 0 -38 0 -35 2 white;"
        "b -8 -29 16 6 silver; b -13 -24 26 11 white; &R -13 -21 26 4 blue; |e 24 25 8 7 orange; |e 13 35 8 6 red"},
    {.name = "world_landmark_korea_d", .recipe =
        "p stone -42 36 -39 10 39 10 42 36; &R -42 18 84 1 grey; &R -42 27 84 1 grey; E 0 25 8 9 coal; R -8 25 16 11 coal; |E 24 28 5 6 coal; |R 19 28 10 8 coal;"
        "r -28 -2 56 12 red; |R 4 1 8 7 teal; |R 16 1 8 7 teal; p navy -44 -10 -30 -9 -24 -14 24 -14 30 -9 44 -10 37 -1 -37 -1;"
        "r -21 -22 42 9 red; R -6 -20 12 5 gold; p navy -38 -31 -25 -29 -19 -38 19 -38 25 -29 38 -31 31 -21 -31 -21;"
        "|&L 6 -37 8 -21 1 blue; |&L 15 -37 20 -21 1 blue; l -20 -38 20 -38 2.5 white"},
    // A windmill, a castle, the arch and the iron tower.
    {.name = "world_landmark_france_a", .recipe =
        "e 0 36 36 7 lilac; p cream -17 36 -11 -10 11 -10 17 36; b -5 23 10 13 brown; p red -15 -8 0 -26 15 -8;"
        "|l 8 -18 26 -36 9 white; |l 8 -2 26 16 9 white; |L -28 -38 28 18 1.6 wood; e 0 -10 4 4 brown"},
    {.name = "world_landmark_france_b", .recipe =
        "e 0 32 44 9 sky; r -8 -18 16 20 cream; p blue -11 -17 0 -40 11 -17; r -26 4 52 27 cream; p blue -26 5 -20 -6 20 -6 26 5;"
        "|r 22 -6 15 38 white; |p blue 19 -5 29.5 -29 40 -5; |R 27 2 5 8 navy; |R 27 17 5 8 navy; |R 11 11 5 8 navy; b -6 16 12 15 brown; P red 0 -46 9 -43 0 -40"},
    {.name = "world_landmark_france_c", .recipe =
        "e 0 33 42 7 stone; r -30 -20 60 53 cream; E 0 6 12 14 navy; R -12 6 24 27 navy; b -33 -30 66 9 cream; r -34 -21 68 4 khaki;"
        "|b 16 6 11 17 khaki; |b 16 -12 11 8 khaki; |E 8 -26 2 2 gold; |E 22 -26 2 2 gold; R -6 -2 4 17 blue; R -2 -2 4 17 white; R 2 -2 4 17 red"},
    {.name = "world_landmark_france_d", .recipe =
        "e 0 38 40 7 green; p wood -29 39 -14 14 -6 -12 -2 -40 2 -40 6 -12 14 14 29 39 17 39 10 28 0 24 -10 28 -17 39;"
        "|&L -12 12 7 -2 1 brown; |&L -7 -2 5 -12 1 brown; |&L -4 -15 3 -27 1 brown; |&L 12 18 24 38 1 brown;"
        "b -20 13 40 5 brown; b -10 -14 20 4 brown; b -4 -41 8 4 gold; l 0 -48 0 -41 1.5 steel; |e 34 33 6 6 pink"},
    // A rocket on its pad, a desert arch, the red bridge and the statue with her torch.
    {.name = "world_landmark_usa_a", .recipe =
        "b -34 32 68 8 stone; r 18 -30 9 62 red; &L 18 -28 27 -14 1 white; &L 27 -14 18 0 1 white; &L 18 0 27 14 1 white; r 4 -16 15 3 steel;"
        "p blue -24 32 -14 8 4 8 14 32; o -5 -2 11 34 white; &R -17 -38 24 14 red; &R -17 14 24 4 navy; e -5 -10 5 5 sky; *"},
    {.name = "world_landmark_usa_b", .recipe =
        "e 0 30 42 8 khaki; p lava -36 30 -31 -4 -22 -26 0 -34 22 -28 32 -6 37 30 18 30 17 0 10 -15 -4 -17 -14 -6 -17 30;"
        "&R -40 -22 80 3 orange; &R -40 -4 80 3 orange; &R -40 14 80 4 orange; i 0 20 world_prop_cactus"},
    {.name = "world_landmark_usa_c", .recipe =
        "e 0 26 45 11 sky; |l 23 -30 43 8 1.6 red; |l 23 -30 12 -8 1.6 red; |l 12 -8 0 -2 1.6 red; |L 12 -8 12 10 1 crimson; |L 34 -8 34 10 1 crimson; L 0 -2 0 10 1 crimson;"
        "|r 19 -34 9 60 red; |R 22 -28 3 8 crimson; |R 22 -14 3 8 crimson; r -44 9 88 5 crimson; b -9 4 10 5 yellow; |b 16 23 15 6 stone"},
    {.name = "world_landmark_usa_d", .recipe =
        "e 0 38 36 7 sky; b -24 31 48 8 stone; r -13 17 26 15 cream; |R 3 21 4 8 khaki; l -7 -13 -15 -33 5 mint; p mint -11 18 -8 -15 8 -15 12 18;"
        "&L -7 -10 9 6 1 teal; &L -4 2 -5 18 1 teal; b 7 -10 8 12 teal; p mint -8 -24 -10 -32 -4 -28 0 -36 4 -28 10 -32 8 -24; e 0 -21 7 7 mint;"
        "|R 2 -22 1 2 ink; b -19 -37 8 3 gold; e -15 -42 3.5 5 orange; E -15 -41 1.5 2.5 yellow"},

    {.name = "ui_world_icon_korea", .recipe =
        "b -11 -8 22 16 white; E 0 0 4.5 4.5 blue; A 0 0 2.4 270 450 4 red; |L 6 -5 8 -3 1.6 ink; |L 6 5 8 3 1.6 ink"},
    {.name = "ui_world_icon_france", .recipe = "b -11 -8 22 16 white; &R -11 -8 7 16 blue; &R 4 -8 7 16 red"},
    {.name = "ui_world_icon_usa", .recipe =
        "b -11 -8 22 16 white; &R -11 -8 22 2 red; &R -11 -4 22 2 red; &R -11 0 22 2 red; &R -11 4 22 2 red; &R -11 -8 10 8 navy; g -9 -7 w.w.w.w/......./.w.w.w./......./w.w.w.w"},

    {.name = "ui_world_stage_button_off", .recipe = stoneRecipe, .colors = "steel"},
    {.name = "ui_world_stage_button_on", .recipe = stoneRecipe, .colors = "gold"},
    {.name = "ui_world_stage_button_clear", .recipe = stoneRecipe, .colors = "blue"},
    {.name = "ui_world_stage_button2_off", .recipe = bossStoneRecipe, .colors = "grey"},
    {.name = "ui_world_stage_button2_on", .recipe = bossStoneRecipe, .colors = "red"},
    {.name = "ui_world_stage_button2_clear", .recipe = bossStoneRecipe, .colors = "purple"},
    {.name = "ui_world_stage_star", .recipe = "s 0 0 6 yellow", .motion = art::Glint},
    {.name = "ui_world_stage_select", .recipe = "A 0 0 21 0 360 3 white; p red -6 -33 6 -33 0 -24", .size = {52, 72}, .motion = art::Pulse},
    {.name = "ui_world_stage_button_complete", .from = "icon_gift", .motion = art::Sway},
    {.name = "ui_world_stage_map_open", .recipe = "s 0 0 30 yellow; i 0 0 icon_unlock", .motion = art::Burst, .seconds = 0.9f},
    {.name = "ui_world_glow", .recipe = "|P yellow 0 0 7 -36 18 -32; |P yellow 0 0 36 -6 36 6; |P yellow 0 0 7 36 18 32", .outline = false, .motion = art::Turn, .seconds = 2},
    {.name = "ui_world_twinkles", .recipe = "@12 t -30 -24 4; @23 t 32 -10 5; @34 t -24 14 4; @41 t 16 -36 4", .size = {84, 90}, .outline = false, .frames = 4, .seconds = 0.6f, .repeat = art::Loop},

    {.name = "ui_world_trophy_off", .recipe = cupRecipe, .colors = "black", .grey = true},
    {.name = "ui_world_trophy_easy", .recipe = cupRecipe, .colors = "ginger"},
    {.name = "ui_world_trophy_normal", .recipe = cupRecipe, .colors = "silver"},
    {.name = "ui_world_trophy_hard", .recipe = cupRecipe, .colors = "gold"},
    {.name = "ui_world_stage_complete_easy", .recipe = cupRecipe, .colors = "ginger", .zoom = 5},
    {.name = "ui_world_stage_complete_normal", .recipe = cupRecipe, .colors = "silver", .zoom = 5},
    {.name = "ui_world_stage_complete_hard", .recipe = cupRecipe, .colors = "gold", .zoom = 5},

    // --- The result
    {.name = "world_view_korea", .landscape = koreaView, .size = {188, 120}, .corners = 5},
    {.name = "world_view_france", .landscape = franceView, .size = {188, 120}, .corners = 5},
    {.name = "world_view_usa", .landscape = usaView, .size = {188, 120}, .corners = 5},
    {.name = "ui_world_result_clear", .recipe =
        "|p red 4 14 20 10 25 38 16 32 9 39; e 0 -4 27 27 gold; A 0 -4 22 0 360 1.5 yellow; s 0 -4 17 white; f 0 -3 4 happy", .motion = art::Glint},
    {.name = "ui_world_result_fail", .recipe =
        "@1 |L 16 18 14 25 2 sky; @1 L 1 26 -1 33 2 sky; @2 |L 14 27 12 34 2 sky; @2 L 2 18 0 25 2 sky; |e 17 2 13 11 steel; e 0 -5 20 18 steel; *; f 0 0 7 sad",
     .frames = 2, .seconds = 0.4f, .repeat = art::Loop},

    // --- The bosses
    {.name = "ui_world_boss_bg", .recipe =
        "p crimson -72 -22 84 -22 84 22 -84 22; &R -84 -20 170 2 gold; &R -84 18 170 2 gold;"
        "@1 &R -40 -13 60 2 red; @1 &R 10 10 60 2 red; @2 &R -66 11 60 2 red; @2 &R 0 -12 60 2 red", .frames = 2, .seconds = 0.3f, .repeat = art::Loop},
    {.name = "ui_world_boss_korea_effect_a", .recipe = "p white 0 12 -18 -4 -10 -12 0 -15 10 -12 18 -4; &A 0 10 22 300 420 6 pink; |L 0 12 8 -10 1 wood", .motion = art::Turn},
    {.name = "ui_world_boss_korea_effect_b", .recipe = "|l 8 14 12 26 2 red; r -11 -14 22 28 white; &R -11 -14 22 6 blue; E 0 2 5 5 blue; A 0 2 2.6 270 450 4.4 red", .motion = art::Sway},
    {.name = "ui_world_boss_france_effect_a", .recipe = "l 0 0 0 18 2 green; e 5 10 5 2.5 green; o 0 -5 9 8 red; A 0 -5 4 0 290 1.4 crimson", .motion = art::Turn},
    {.name = "ui_world_boss_france_effect_b", .recipe = "p blue -12 -14 12 -14 12 4 0 16 -12 4; e 0 -3 2.5 8 gold; |e 6 -1 2.5 4 gold; r -5 3 10 2 gold", .motion = art::Spin},
    {.name = "ui_world_boss_usa_effect_a", .recipe = "s 0 0 16 blue; S 0 0 9 white", .motion = art::Turn},
    {.name = "ui_world_boss_usa_effect_b", .recipe = "r -9 -14 18 22 white; |&R 2 -14 4 22 red; &R -9 2 18 6 navy; b -15 8 30 4 white", .motion = art::Turn},

    // A puff of smoke, and a mask that laughs before the stair.
    {.name = "world_korea_boss_skill", .recipe =
        "@1 e 0 0 8 7 white; @29 |e 10 3 11 9 white; @29 e 0 -6 12 10 white;"
        "@357 |l 18 -8 29 -20 4 red; @468 |l 18 -4 30 8 4 blue; @345678 o 0 0 22 23 khaki; @345678 &R -22 -24 44 8 coal;"
        "@345678 |A 9 -2 5 280 440 2.2 ink; @345678 |E 14 6 4 3 red; @345678 E 0 3 3 5 brown; @357 E 0 14 8 5 ink; @468 A 0 7 9 115 245 2.4 ink",
     .size = {68, 54}, .frames = 9, .seconds = 1.6f, .repeat = art::Once},
    // The sword hangs over a blinking mark, then falls.
    {.name = "world_france_boss_skill_on", .recipe =
        "@135 e 0 27 17 4 red; @246 e 0 27 17 4 yellow; @135 P red -5 12 5 12 0 20; p silver -3 -24 3 -24 3 0 0 6 -3 0; b -9 -27 18 4 gold; r -1.5 -35 3 8 blue; e 0 -36 3 3 gold",
     .size = {52, 84}, .frames = 6, .seconds = 0.8f, .repeat = art::Once},
    {.name = "world_france_boss_skill_attack", .recipe =
        "@12 R -6 -40 12 66 yellow; @12 R -3 -40 6 66 white; @23 s 0 22 18 yellow; @1234 p silver -3 0 3 0 3 24 0 30 -3 24; @1234 b -9 -3 18 4 gold;"
        "@1234 r -1.5 -11 3 8 blue; @45 |t 16 14 4",
     .size = {52, 84}, .frames = 5, .seconds = 0.4f, .repeat = art::Once, .events = {{1, 1}, {2, 2}, {3, 3}}},
    {.name = "world_usa_boss_skill_up", .recipe = rocketRecipe, .colors = "blue", .size = {54, 56}, .frames = 6, .seconds = 0.6f, .repeat = art::Once},
    {.name = "world_usa_boss_skill_turn", .recipe = rocketRecipe, .colors = "red", .size = {54, 56}, .frames = 6, .seconds = 0.6f, .repeat = art::Once},
};

// Rows without field names rely on the name and the notes being the first two fields of SoundRow;
// those with .like borrow the sound of another name. A note gives its instrument, its start and
// its length in seconds, so notes may overlap. When a cloud opens, the last bell starts at 0.3 and
// lasts 0.6, and the noise sets in at 0.9, just as it ends. The boss and skill sounds have one row
// for each country, so a new country needs both.
constexpr SoundRow soundRows[] = {
    {"sound_world_cloud_open", "bell 0 0.4 c6; bell 0.15 0.4 e6; bell 0.3 0.6 a6; noise 0.9 0.7 900 2.5 0.4"},
    {.name = "sound_world_trophy", .like = "win"},
    {"sound_world_boss_effect", "saw 0 0.2 a3; saw 0.25 0.2 a3; saw 0.5 0.6 e4; wood 0.5 0.3 90"},
    {"sound_world_boss_korea", "wood 0 0.1 180; wood 0.2 0.1 320; wood 0.3 0.1 180; bell 0.45 0.4 d5"},
    {"sound_world_boss_france", "square 0 0.12 g4; square 0.14 0.12 c5; square 0.28 0.4 g5"},
    {"sound_world_boss_usa", "sine 0 0.7 500 3.5"},
    {"sound_world_skill_korea", "bell 0 0.15 a5; bell 0.12 0.15 a5; bell 0.24 0.5 e5"},
    {"sound_world_skill_france", "noise 0 0.2 4000 1.5 0.5; bell 0.05 0.5 e7"},
    {"sound_world_skill_usa", "noise 0 0.2 600 0.4; noise 0.2 0.2 900 0.4; noise 0.35 0.4 1400 0.3"},
    {.name = "sound_world_struck", .like = "hit"},
};
// clang-format on

}

// The span owns nothing and points into artRows, which lives as long as the program. Its length
// comes from the array, so a new row is included without a count to change. The arrays have no
// name outside this source, which leaves the spans as the way to reach them.
constexpr std::span<const ArtRow> pictures = artRows;
// Kept apart from the pictures because its rows are of another type; a new sound likewise needs no
// more than its row.
constexpr std::span<const SoundRow> sounds = soundRows;

}
