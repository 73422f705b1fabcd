/*
 * Describes the pictures and sounds of the adventure's story as data: landscapes, short drawing
 * recipes, dressed-up people and lists of tones. The constants before the picture table hold
 * shapes and outfits for its rows, many of them used more than once and varied by a row's own
 * colours, zoom or added recipe. A row can also build on another picture by its name. The tables
 * stay in the unnamed namespace, and two spans at the end refer to them. Names are the link to the
 * rules: reward icons end in the iconName values of effectRows, and event sounds in the values of
 * EVENT_SOUND.
 */
#include "game/modes/adventure/scenes/scenes.h"

namespace adventure {
namespace {

// clang-format off
art::Landscape forestPage()
{
    using namespace art::shape;
    // The row ui_adventure_darkforest_event_bg names this function and does not hold its result:
    // the table is constexpr and the function isn't, so the landscape is made only when it is
    // called. The using line inside the function keeps short names such as bush and stars out of
    // the rest of the file.
    return {.sky = {0x284c48, 0x1c383c, 0x142430},
            .ground = {{giantTree, 20, 40, 520, 0x1c4440, 0x203438, 110, 74}, {giantTree, 40, 40, 600, 0x184034, 0x282c34, 40, 250},
                       {bush, 0, 60, 26, 0x204c3c, 0x38684c, 20, 52}, {meadow, 0, 64, 0, 0x244838, 0x487850, 0}},
            .strewn = {{flakes, 0.1f, 1, 60, 30, 0xb8d878, 0x78b880, 60}}};
}

// The magic map's counterpart of forestPage, with the same size of 330 by 540 in its row. The
// meadow has the same figures in both, 0, 64 and 0, and differs just in its colours, so a change
// to the ground that is meant for both maps has to be made twice.
art::Landscape schoolPage()
{
    using namespace art::shape;
    return {.sky = {0x403070, 0x2c2458, 0x1c183c},
            .ground = {{castle, 165, 56, 190, 0x383064, 0x2c2454, 60}, {meadow, 0, 64, 0, 0x302c58, 0x584c90, 0}},
            .strewn = {{stars, 0.1f, 1, 24, 14, 0xfff3c4, 0xf0d0ff, 50}}};
}

// Pale where the other three landscapes are dark: its first sky colour is 0xc8f0d0, while theirs
// are 0x284c48, 0x403070 and 0x504080. Its row makes it 92 by 90, so the figures are far smaller
// than those of the pages and can't be copied from one to the other.
art::Landscape glade()
{
    using namespace art::shape;
    return {.sky = {0xc8f0d0, 0x88c0d8, 0x7878c8},
            .ground = {{giantTree, 0, 12, 110, 0x68a8a0, 0x7880a8, 90, 90}, {mushroom, 12, 10, 16, 0xf088a8, 0xfff4e0, 10, 68},
                       {meadow, 0, 14, 0, 0x80c890, 0xf8e0f8, 0}},
            .strewn = {{stars, 0.2f, 1, 10, 8, 0xfff8d0, 0xffe0f8, 0}}};
}

// Where a shape ends in a or b, the row that uses the body fills in the first or second name of
// its .colors: tale_spider gets purple and red, tale_giantspider black and red, tale_idol grey and
// magenta. A new row has to give both. The compiler joins the literals of a recipe with nothing
// between them, so the semicolon at the end of a line is what parts its last shape from the next
// one.
constexpr std::string_view spiderBody =
    "|l 5 -3 11 -9 1.6 a; |l 11 -9 15 -3 1.4 a; |l 6 0 13 -3 1.6 a; |l 13 -3 16 5 1.4 a; |l 6 2 11 3 1.6 a; |l 11 3 13 10 1.4 a; |l 4 4 7 10 1.4 a;"
    "e 0 -5 8 7 a; &P b -3 -11 3 -11 0 -8 3 -5 -3 -5 0 -8; *; o 0 3 6 5 a; |E 2.4 2 1.5 1.5 b; |E 4.4 0 0.7 0.7 b; |P white 1 6 3 6 2 10";
// Has one open colour, a, so a row gives one name: green for tale_snake and, in spite of its name,
// orange for tale_redsnake. The parts in cream, red and ink are the same in both.
constexpr std::string_view snakeBody =
    "l -8 9 -13 4 2.4 a; e 0 9 10 4 a; e 0 5 7 3 a; l 1 4 -2 -6 5 a; &L 3 4 0 -6 2 cream; L 7 -7 12 -6 1 red; o 1 -9 7 5 a; E 0 -10 1.2 1.6 ink; E 5 -10 1.2 1.6 ink";
// The colours are all fixed here, so tale_chicken and tale_hen differ in nothing but the .zoom of
// 1.8 for the hen, and a change to the shape shows in both.
constexpr std::string_view henBody =
    "|l 2 7 2 11 1 orange; p white -7 2 -13 -7 -4 -3; e 0 2 9 7 white; e -2 2 5 3 cream; e 4 -12 3 2.4 red; e 4 -6 5 5 white;"
    "p orange 8 -7 13 -5 8 -4; e 8 -2 1.4 2 red; E 6 -7 1 1 ink";
// Fixed colours again: tale_armor takes it as it stands and tale_bigarmor at 1.55, so small
// details have to look right at two sizes.
constexpr std::string_view armorBody =
    "l 13 19 13 -18 1.6 wood; p silver 10 -15 13 -23 16 -15; |l 3.5 8 4 17 4.4 steel; |e 5 18 4 2 silver; |l 8 -3 10 6 3.6 steel; o 0 2 8 8 silver; &R -8 6 16 2 gold;"
    "|e 8 -4 4 3 silver; e -2 -19 5 3 red; o 0 -11 7 7 silver; *; R -5 -12 11 3 ink; |R 2 -11 2 1 red";
// Serves tale_darkwizard and, at 1.5, tale_bigwizard. A .colors in either row would have nothing
// to fill, since no shape ends in a or b.
constexpr std::string_view wizardBody =
    "l 14 22 14 -14 1.6 brown; e 14 -16 4 4 magenta; *; p black -14 22 -7 -4 7 -4 13 22; &P crimson -3 22 0 0 3 22; |p purple 0 0 11 -9 8 1; e 13 4 2.4 2.4 pale;"
    "o 0 -7 7 6 coal; |E 3 -7 2 1 red; p black -7 -12 -5 -26 7 -12; e 0 -12 12 2.4 black; R -5 -15 10 1.6 purple";
// Used by tale_fire alone. The campfire has flames of its own, drawn in two frames, so a change
// here does not reach it.
constexpr std::string_view flame = "p lava -8 6 -7 -4 -3 -1 0 -12 4 -3 7 -6 8 6 0 10; P orange -5 6 0 -5 5 6 0 9; E 0 6 2.4 3 yellow";

// The open colour tells how long an effect holds: blue in tale_dial for one that passes, gold in
// tale_lasting_dial for one that is passive in effectRows. The white and ink parts stay as they
// are.
constexpr std::string_view dial = "e -1 0 6.5 6.5 a; E -1 0 4.5 4.5 white; L -1 0 1 -3 1 ink; r -3 -8 4 2 a";
// Coloured on the same principle as the dial, silver or gold. Dial and steps are only bases: the
// icon rows take them through .from and add the arrow as their recipe.
constexpr std::string_view steps = "p a -8 6 -8 2 -4 2 -4 -2 0 -2 0 -6 5 -6 5 6";
// Red because more is worse here: the arrow goes on the icons gauge_up, passivegauge_up, rizudo_up
// and passivestairs_up, and their rows in effectRows all have isBuff false. It would mislead on
// heart_up, which helps and has a sign of its own.
constexpr std::string_view upArrow = "p red 1 3 5 -2 9 3 7 3 7 7 3 7 3 3";
// This is upArrow turned over, with 6 - y in place of each y: the tip at 5 -2 goes to 5 8, and the
// foot at 7 goes to -1. A change to one has to be carried over to the other. Lime, since a slower
// gauge and fewer stairs help.
constexpr std::string_view downArrow = "p lime 1 3 5 8 9 3 7 3 7 -1 3 -1 3 3";
// The open colour tells the maps apart: wood for the dark forest, purple for the magic map. Both
// rows give the same .borders, so a change to the shape of the edge concerns both.
constexpr std::string_view parchment =
    "b -24 -18 48 36 a; R -21 -15 42 30 cream; |R 19 -15 2 2 gold; |R 19 13 2 2 gold";

// Shared by the row of the fairy alone and the row where she carries icon_gift, so that she looks
// the same in both. It changes just the back and leaves the rest to as=fairy.
constexpr std::string_view expFairy = "as=fairy back=butterfly:mint:lime";
// Sets hair, top and legs besides the back, which keeps the two fairies easy to tell apart. Its
// pictures end in fairydia, after the value dia of FAIRY_PRESENT, as those of expFairy end in
// fairyexp.
constexpr std::string_view diamondFairy = "as=fairy hair=pixie:pink top=leaves:sky:white legs=skirt:sky:white back=butterfly:ice:sky";
// The mark @n puts a shape into frame n. The marks run from @1 to @5, and both rows that use this
// therefore say .frames = 5; a shape marked @6 would need a higher count in each. Only the two s
// shapes end in a, so the yellow of one row and the pink of the other change just these. Both rows
// play once.
constexpr std::string_view sparkles =
    "@1 t 0 0 10; @2 |t 12 -10 7; @2 |t 10 12 5; @3 |t 24 -18 8; @3 |t 20 20 6; @3 s 0 -28 5 a; @4 |s 32 -24 5 a; @4 |t 30 26 7; @4 t 0 -36 7; @5 |t 38 -28 4; @5 |t 36 30 3";

// Dark and calm where the lines of what was found stand: ground and trees keep to the edges.
art::Landscape nightCamp()
{
    using namespace art::shape;
    // A tree or a bright colour added towards the middle would run under those lines. The figures
    // go with the 220 by 98 that the row ui_adventure_camp sets, so a new size there calls for a
    // look at them.
    return {.sky = {0x504080, 0x383470, 0x282458},
            .ground = {{fir, 192, 3, 36, 0x28405c, 0x28405c, 20}, {meadow, 0, 5, 0, 0x2c4850, 0x385860, 0},
                       {fir, 209, 2, 56, 0x2c5064, 0x2c5064, 0}},
            .strewn = {{stars, 0.5f, 1, 9, 6, 0xfff3c4, 0xcfe4ff, 130}}};
}

// A row names its picture and what it is made from: a landscape, a recipe, a person, a family or,
// through .from, another picture. Two names parted by a space share one row. Designators must
// follow the order in which ArtRow declares its fields. In .examples each line but the last ends
// in a space; without it, help and witch would become one word. An iconName of effectRows, such as
// gauge_up, needs its ui_adventure_event_reward_icon_gauge_up here. The bursts of coin and gem
// start from icon_coin and icon_gem themselves, so the .units of the small icons don't affect
// them.
constexpr ArtRow talePictureRows[] = {
    {.name = "ui_adventure_camp", .landscape = nightCamp, .size = {220, 98}, .corners = 5},
    {.name = "ui_adventure_campfire",
     .recipe = "l -16 20 14 13 6 brown; l 16 20 -14 13 6 wood; @1 p lava -13 13 -14 -2 -8 -9 -5 -4 1 -22 7 -6 12 -11 14 13;"
               "@2 p lava -13 13 -13 -8 -7 -4 -2 -20 5 -7 9 -14 14 0 13 13; E 0 5 8 9 orange; E 0 8 5 6 yellow+; |e 20 21 5 4 stone; |e 7 23 5 3.4 stone",
     .size = {56, 56}, .frames = 2, .seconds = 0.4f},
    {.name = "ui_adventure_empty_sack",
     .recipe = "|l 14 0 19 22 3.4 brown; p crimson -13 -4 -16 -17 16 -17 13 -4; |R 7 -20 3 12 brown; p red -13 -5 13 -5 17 21 13 26 -13 26 -17 21;"
               "b -10 9 20 13 crimson; |R 5 9 3 9 brown; |B 4.5 15 4 4 gold; e 0 -4 14 4 red; E 0 -4 11 2.4 ink;"
               "@1 e 22 -19 3.4 4 white; @1 e 29 -19 3.4 4 white; @2 e 25.5 -23 3 4 white; E 25.5 -19 1 3 brown",
     .size = {70, 60}, .frames = 2, .seconds = 0.4f},
    {.name = "ui_adventure_route",
     .recipe = "A -82 8 15 0 360 1 brown; P brown -82 -14 -78 8 -82 30 -86 8; P brown -102 8 -82 4 -62 8 -82 12; E -82 8 2 2 cream;"
               "L -56 22 -50 25 1.4 brown; L -43 27 -36 28 1.4 brown; L -29 28 -22 26 1.4 brown; L -15 25 -8 25 1.4 brown; L -1 27 6 28 1.4 brown;"
               "L 13 28 20 27 1.4 brown; L 27 25 34 22 1.4 brown; L 41 19 47 15 1.4 brown; L 53 11 59 7 1.4 brown; L 66 -2 76 8 2.4 red; L 76 -2 66 8 2.4 red;"
               "P brown 62 -14 74 -30 86 -14; P brown 80 -10 91 -25 102 -10; P green -66 -16 -60 -30 -54 -16; P green -80 -18 -74 -31 -68 -18",
     .size = {212, 70}, .outline = false},
    // The page
    {.name = "ui_adventure_darkforest_event_bg", .landscape = forestPage, .size = {330, 540}, .outline = false},
    {.name = "ui_adventure_magic_event_bg", .landscape = schoolPage, .size = {330, 540}, .outline = false},
    {.name = "ui_adventure_darkforest_event_text_bg", .recipe = parchment, .colors = "wood", .borders = {8, 8, 8, 8}},
    {.name = "ui_adventure_magic_event_text_bg", .recipe = parchment, .colors = "purple", .borders = {8, 8, 8, 8}},
    {.name = "ui_adventure_event_select_on", .recipe = "B -16 -16 32 32 gold; B -15 -15 30 30 yellow; B -13 -13 26 26 clear", .borders = {7, 7, 7, 7}},
    {.name = "ui_adventure_event_select_arrow", .recipe = "p yellow -7 -4 7 -4 0 5", .motion = art::Bob},
    {.name = "ui_adventure_darkforest_event_", .family = scenePicture,
     .examples = "bush fruit spiderweb night bridge wolf mist presence goblin thorn lodge mushroom crossroad giantspider snake stump altar help "
                 "witch chicken ore flower box gameclear1 gameclear2 gameclear3 gameover1 gameover2 gameover3 "
                 "bush_success5 night_fail4 mist_fail4 goblin_fail2 flower_success3 lodge_fail2"},
    {.name = "ui_adventure_magic_event_", .family = scenePicture,
     .examples = "magicbattle magicalchemy magiccorridor magiclibrary magicknight magicdoor magictrap magicimp magicnight magichiding "
                 "magicunderground magicgargoyle magicgoblin magicancient magictree magicbully magicprincipal magicsummon magicbox magicgift "
                 "magicdarkwizard magiclife gameclear1 gameclear2 gameclear3 gameover1 gameover2 gameover3 "
                 "magicbattle_fail2 magicdoor_fail4 magictree_success4 magicunderground_fail5"},

    // Who and what appears in the story
    {.name = "tale_spider", .recipe = spiderBody, .colors = "purple,red"},
    {.name = "tale_giantspider", .recipe = spiderBody, .colors = "black,red", .zoom = 2.7f},
    {.name = "tale_idol", .recipe = spiderBody, .colors = "grey,magenta", .zoom = 1.7f},
    {.name = "tale_spidercocoon", .recipe = "e 0 0 8 12 white; &L -8 -7 8 -3 1 silver-; &L -8 5 8 1 1 silver-; &L -8 6 8 9 1 silver-; E 0 -1 5 2 ink; |E 2 -1 1 1 red"},
    {.name = "tale_snake", .recipe = snakeBody, .colors = "green"},
    {.name = "tale_redsnake", .recipe = snakeBody, .colors = "orange"},
    {.name = "tale_golem", .recipe = "|b 2 8 8 10 stone; o 0 0 12 11 stone; &L -4 2 2 8 1 stone=; |o 14 4 5 9 grey; b -7 -18 14 12 stone; &R -7 -18 14 3 moss; |R 2 -13 3 2 sky"},
    {.name = "tale_rock", .recipe = "|L 5 -22 5 -14 1 white; L 0 -26 0 -14 1 white; p stone -11 2 -7 -9 4 -11 11 -3 9 8 -5 9; &L -2 -8 2 2 1 stone=; e 13 7 3 2 stone"},
    {.name = "tale_fruit", .recipe = "L -6 -26 -6 -19 1 white; e -6 -12 5 5 orange; *; L 6 -14 6 -7 1 white; e 5 1 6 6 red; *; e 8 -5 3 1.4 green"},
    {.name = "tale_thorn", .recipe = "a 0 8 11 270 450 3 olive; l 0 9 2 -10 3 forest; p cream 0 -10 2 -17 4 -10; |p cream 7 -2 13 -6 11 1; p cream 3 -6 9 -9 3 -3; |p cream 11 4 17 4 12 8"},
    {.name = "tale_plant", .recipe = "l 0 14 -2 0 3 green; |e 6 12 6 2.4 green; e 0 -6 11 9 crimson; &E -5 -11 2 1.4 pink; P ink -2 -5 11 -11 11 0; P white 2 -7 6 -9 5 -5; P white 4 -3 8 -1 8 -5"},
    {.name = "tale_stem", .recipe = "l -4 14 2 2 5 forest; l 2 2 -3 -8 4 forest; a 3 -11 6 230 480 3 green; e 8 3 5 2.4 lime; e -8 -2 5 2.4 lime; e -3 14 9 2.4 brown"},
    {.name = "tale_axe", .recipe = "l 0 -22 0 10 2.4 wood; |p silver 1 2 12 -4 15 5 12 14 1 8; |L 12 -3 14 5 1 white; e 0 5 2.4 4 gold"},
    {.name = "tale_fire", .recipe = flame},
    {.name = "tale_imp", .recipe = "|p crimson 4 0 15 -8 14 3 10 1 7 5; l 3 9 11 11 1.4 red; |l 2 8 3 12 2.4 red; e 0 5 5 5 red; |p cream 3 -8 7 -15 7 -6; o 0 -3 8 6.5 red; f 0 -3 4 evil"},
    {.name = "tale_wisp", .recipe = "p sky -8 0 -5 -10 -2 -7 2 -16 5 -7 8 0; e 0 2 8 8 sky; E 0 3 6 6 ice; f 0 2 4 angry; t 11 -9 3"},
    {.name = "tale_slime", .recipe = "e 0 6 14 3 lime; o 0 0 11 9 lime; *; f 0 0 4 wide; e 13 -7 2 2 lime"},
    {.name = "tale_armor", .recipe = armorBody},
    {.name = "tale_bigarmor", .recipe = armorBody, .zoom = 1.55f},
    {.name = "tale_gargoyle", .recipe = "|p grey 5 -2 13 -16 21 -6 19 5 15 1 11 6; |e 5 12 4 2.4 stone; e 0 5 7 8 stone; |p silver 3 -10 8 -18 7 -7; o 0 -5 8 7 stone;"
                                        "|P red 1 -5 6 -8 5 -4; R -4 -2 8 2 ink; |R 2 -2 1 3 white"},
    {.name = "tale_guardian", .recipe = "|p lilac 15 -2 19 -9 22 -2 19 6; p stone 0 -22 12 -10 11 12 0 20 -11 12 -12 -10; &L 0 6 0 16 1 sky; &L -6 10 6 10 1 sky; e 0 -4 7 5 ice; E 0 -4 3 4 blue; E 0 -4 1 2 ink"},
    {.name = "tale_darkwizard", .recipe = wizardBody},
    {.name = "tale_bigwizard", .recipe = wizardBody, .zoom = 1.5f},
    {.name = "tale_chicken", .recipe = henBody},
    {.name = "tale_hen", .recipe = henBody, .zoom = 1.8f},
    {.name = "tale_herb", .recipe = "|l 3 7 4 11 2 khaki; |e 6 -8 5 3 green; e 0 -11 3 6 green; s 0 -16 4 pink; o 0 2 8 7 lime; f 0 1 4 happy"},
    {.name = "tale_ore", .recipe = "p sky -6 -3 -6 -11 -1 -6; p ice -2 -4 2 -15 6 -4; p stone -11 8 -9 -3 0 -6 9 -3 11 8; f 0 1 4 cute; t 8 -10 3"},
    {.name = "tale_potion", .recipe = "b -3 -13 6 4 wood; r -3 -9 6 5 ice; e 0 2 9 8 ice; &R -9 -1 18 12 magenta; *; f 0 3 4 cute"},
    {.name = "tale_book", .recipe = "|p white 7 -2 17 -9 15 0 9 4; b -8 -10 17 20 blue; &R -8 -10 3 20 gold; R -5 7 13 2 cream; s 2 -6 2.4 yellow; f 1 1 4 cute"},
    {.name = "tale_mandragora", .recipe = "|l 1 -7 6 -14 3 green; l 0 -7 0 -17 3 forest; |l 3 7 5 13 2.4 khaki; |l 7 1 11 -2 2 khaki; e 0 1 8 9 khaki; f 0 0 4 wide"},
    {.name = "tale_die", .recipe = "b -4 -4 9 9 white; G -2 -2 #...#/...../..r../...../#...#"},
    {.name = "tale_dwarf", .person = "size=kid face=old extra=longbeard:ginger hat=viking top=apron:brown:green legs=long:brown shoes=boots tool=hammer", .mirrored = true},
    {.name = "tale_goblin", .person = "as=goblin tool=coins", .mirrored = true},
    {.name = "tale_goblinscholar", .person = "as=goblin hat=mortarboard tool=cards", .mirrored = true},
    {.name = "tale_bandit", .person = "face=scar extra=bandit:crimson hat=bandana:coal top=fur:brown:khaki legs=long:coal shoes=boots tool=woodclub", .mirrored = true},
    {.name = "tale_villager", .person = "face=old extra=beard:white hat=straw top=overalls:blue:cream legs=long:blue tool=lantern", .mirrored = true},
    {.name = "tale_witch", .person = "as=witch size=kid skin=green tool=wand", .mirrored = true},
    {.name = "tale_student", .person = "face=cool hair=slick:blond hat=wizard:crimson:gold top=robe:crimson:gold legs=robe:crimson:gold tool=wand", .mirrored = true},
    {.name = "tale_bully", .person = "size=big face=angry hair=mohawk:lime top=robe:black:green legs=robe:black:green hands=hips", .mirrored = true},
    {.name = "tale_crony", .person = "face=grin hair=emo:purple top=robe:black:green legs=robe:black:green tool=slingshot", .mirrored = true},

    // The signs of the lines. What lasts is golden.
    {.name = "ui_adventure_event_reward_icon_exp", .recipe = "e 0 0 7 7 green; s 0 0 5.5 yellow"},
    {.name = "ui_adventure_event_reward_icon_diamond", .recipe = "p ice -8 -2 -4 -6 4 -6 8 -2 0 7; &P sky -3 -2 3 -2 0 7; &L -8 -2 8 -2 1 white"},
    {.name = "ui_adventure_event_reward_icon_coin", .from = "icon_coin", .units = 2.6f},
    {.name = "ui_adventure_event_reward_icon_gem", .from = "icon_gem", .units = 2.6f},
    {.name = "tale_dial", .recipe = dial, .colors = "blue"},
    {.name = "tale_lasting_dial", .recipe = dial, .colors = "gold"},
    {.name = "tale_steps", .recipe = steps, .colors = "silver"},
    {.name = "tale_lasting_steps", .recipe = steps, .colors = "gold"},
    {.name = "ui_adventure_event_reward_icon_gauge", .from = "tale_dial", .recipe = downArrow},
    {.name = "ui_adventure_event_reward_icon_gauge_up", .from = "tale_dial", .recipe = upArrow},
    {.name = "ui_adventure_event_reward_icon_passivegauge", .from = "tale_lasting_dial", .recipe = downArrow},
    {.name = "ui_adventure_event_reward_icon_passivegauge_up", .from = "tale_lasting_dial", .recipe = upArrow},
    {.name = "ui_adventure_event_reward_icon_rizudo", .from = "tale_steps", .recipe = downArrow},
    {.name = "ui_adventure_event_reward_icon_rizudo_up", .from = "tale_steps", .recipe = upArrow},
    {.name = "ui_adventure_event_reward_icon_passivestairs", .from = "tale_lasting_steps", .recipe = downArrow},
    {.name = "ui_adventure_event_reward_icon_passivestairs_up", .from = "tale_lasting_steps", .recipe = upArrow},
    {.name = "ui_adventure_event_reward_icon_heart", .recipe = "h 0 0 7 purple; L 0 -4 -2 -1 1 ink; L -2 -1 1 1 1 ink; L 1 1 0 5 1 ink"},
    {.name = "ui_adventure_event_reward_icon_heart_up", .recipe = "h 0 0 7 red; R -1 -3 2 6 white; R -3 -1 6 2 white"},
    {.name = "ui_adventure_event_reward_icon_pet_up", .recipe = "e 0 3 5 4 pink; |e 6 -2 2 2.4 pink; |e 2.4 -5 2 2.4 pink"},
    {.name = "ui_adventure_event_reward_icon_trap", .recipe = "|p silver 2 4 5 -4 8 4; p silver -3 4 0 -7 3 4; r -8 4 16 3 brown"},
    {.name = "ui_adventure_event_reward_icon_skill", .recipe = "p yellow 3 -8 -6 1 -1 1 -3 8 6 -2 1 -2"},
    {.name = "ui_adventure_event_reward_icon_monster", .recipe = "|p cream 3 -4 7 -8 7 -1; o 0 1 7 6 purple; |P yellow 1 0 5 -2 4 1; R -3 3 6 1 white"},
    {.name = "ui_adventure_event_reward_icon_effect", .recipe = "e 2 -3 5 5 yellow; e -3 2 5 4 silver; e 3 4 5 3 silver"},
    {.name = "ui_adventure_event_reward_icon_battle", .recipe = "|l -6 -6 4 4 2 silver; |l 1 5 5 1 1.4 gold; |l 4 4 6 6 2 brown"},
    {.name = "ui_adventure_event_reward_effect_exp", .from = "ui_adventure_event_reward_icon_exp", .motion = art::Burst, .seconds = 0.72f},
    {.name = "ui_adventure_event_reward_effect_diamond", .from = "ui_adventure_event_reward_icon_diamond", .motion = art::Burst, .seconds = 0.72f},
    {.name = "ui_adventure_event_reward_effect_coin", .from = "icon_coin", .motion = art::Burst, .seconds = 0.72f},
    {.name = "ui_adventure_event_reward_effect_gem", .from = "icon_gem", .motion = art::Burst, .seconds = 0.72f},

    // The fairy
    {.name = "ui_adventure_fairy_glade", .landscape = glade, .size = {92, 90}, .corners = 5},
    {.name = "ui_adventure_button_fairyexp ui_adventure_fairy_fairyexp", .person = expFairy, .motion = art::Bob, .seconds = 0.8f},
    {.name = "ui_adventure_button_fairydia ui_adventure_fairy_fairydia", .person = diamondFairy, .motion = art::Bob, .seconds = 0.8f},
    {.name = "ui_adventure_fairyexp", .person = expFairy, .recipe = "|i 16 12 icon_gift; |t 18 -14 4", .motion = art::Bob, .seconds = 0.8f},
    {.name = "ui_adventure_fairydia", .person = diamondFairy, .recipe = "|i 16 12 icon_gift; |t 18 -14 4", .motion = art::Bob, .seconds = 0.8f},
    {.name = "ui_adventure_fairy_effect", .recipe = "@1 t -17 -12 4; @2 t 17 -6 5; @3 t -15 10 3; @4 t 12 -18 4; @3 t 18 12 3", .size = {48, 48}, .frames = 4, .seconds = 0.6f},
    {.name = "ui_adventure_fairygift_effect_reward", .recipe = sparkles, .colors = "yellow", .frames = 5, .seconds = 0.75f, .repeat = art::Once},
    {.name = "ui_adventure_fairygift_effect_video", .recipe = sparkles, .colors = "pink", .zoom = 1.5f, .frames = 5, .seconds = 0.75f, .repeat = art::Once},
};

// Stands on its own because the last sound row keeps its address. That table is constexpr, and a
// constexpr table can only hold the address of an object that lives for the whole run, so this
// can't become a local or a temporary.
constexpr art::Piece fairyTune{"fairy", 104, 67, "major", "1645 1425 4536 4511", "flute", "harp", "bass", "soft", 3};

// The first eight names end in the values of EVENT_SOUND, from page to monster, so a new value
// there needs a row here with the same ending. Rows with just a name and tones are written by
// position; the two that set .volume or .music name their fields. The text sound is the one with a
// volume of its own, 0.35. The last row has a piece of music in place of tones.
constexpr SoundRow taleSoundRows[] = {
    {"adventure/sound_adventure_event_page", "noise 0 0.12 1800 1.8 0.6 0.06; noise 0.12 0.1 3200 0.6 0.4"},
    {"adventure/sound_adventure_event_good", "triangle 0 0.12 c5; triangle 0.1 0.12 e5; triangle 0.2 0.35 g5"},
    {"adventure/sound_adventure_event_danger", "saw 0 0.16 a3; saw 0.18 0.4 d#3 0.9; noise 0 0.12 400 0.5 0.6"},
    {"adventure/sound_adventure_event_find", "bell 0 0.15 g5; bell 0.09 0.15 c6; bell 0.18 0.15 e6; bell 0.3 0.5 c7"},
    {"adventure/sound_adventure_event_effect", "sine 0 0.5 400 3 0.7 0.2; sine 0.1 0.5 610 2.5 0.5 0.2; noise 0 0.6 2400 0.5 0.2 0.3"},
    {"adventure/sound_adventure_event_curse", "triangle 0 0.25 e4 0.94; triangle 0.22 0.25 d#4 0.94; triangle 0.44 0.55 d4 0.7"},
    {"adventure/sound_adventure_event_heal", "sine 0 0.5 c5 1 0.7 0.1; sine 0.12 0.5 g5 1 0.7 0.1; sine 0.24 0.6 e6 1 0.6 0.1"},
    {"adventure/sound_adventure_event_monster", "saw 0 0.55 95 0.6 1 0.08; square 0.04 0.45 71 0.8 0.6; noise 0 0.5 300 0.5 0.5"},
    {.name = "adventure/sound_adventure_event_text", .tones = "wood 0 0.025 a5", .volume = 0.35f},
    {"adventure/sound_adventure_event_reward", "bell 0 0.12 a6; bell 0.07 0.3 e7"},
    {"adventure/sound_adventure_fairy_on", "bell 0 0.2 e7; bell 0.07 0.2 c7; bell 0.14 0.2 g7; bell 0.21 0.4 e7"},
    {"adventure/sound_adventure_fairy_reward", "bell 0 0.2 g6; bell 0.1 0.2 c7; bell 0.2 0.5 e7"},
    {"adventure/sound_adventure_fairy_reward2", "bell 0 0.2 e6; bell 0.08 0.2 g6; bell 0.16 0.2 c7; bell 0.24 0.2 e7; bell 0.32 0.6 g7; triangle 0.32 0.5 c5"},
    {.name = "adventure/sound_adventure_fairy_bgm", .music = &fairyTune},
};
// clang-format on

}

// The length is taken from the array, so a new row needs no count changed. A constexpr name at
// namespace scope is private to its file unless an earlier declaration makes it extern, so the
// type here has to stay the same as in such a declaration.
constexpr std::span<const ArtRow> talePictures = talePictureRows;
// Refers to the rows without copying them; they are static, so the span holds for the whole run.
constexpr std::span<const SoundRow> taleSounds = taleSoundRows;

}
