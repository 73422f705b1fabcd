/*
 * Holds the pictures and sounds of the zombie episode as two constant tables, together with the
 * code that some rows need to draw themselves. A row gets its image from a paint function, a
 * landscape function, a recipe string, the description of a person, or other rows that it names.
 * Small constexpr helpers fill in the settings shared by similar rows, and recipes used more than
 * once are constants of their own. Because rows refer to each other by name, renaming a picture
 * means changing the rows that use it as well.
 */
#include "game/episodes/zombie_city/art.h"

#include "game/art/interface/brush.h"

namespace zombie_city {
namespace {

// --- Walls and floors: courses of bricks, boards or tiles, each in a tone of its own

struct Masonry
{
    // Length and course are the step from one brick to the next, joint included: 18 and 9 give a
    // brick of 17 by 8 pixels. Both must be above zero, or the loops in paintMasonry would never
    // end.
    int height, length, course; // of the picture; of one brick
    std::uint32_t color, joint;
    // Shifts every second row by half a brick. Without it the upright joints line up from row to
    // row, as in the tiles and the linoleum.
    bool isStaggered = true;
};

// The look is a template argument, so each look yields its own function with the plain signature
// that .paint takes. For this Masonry must keep to public members of simple types; a private
// member or a std::string would stop it from compiling. The int goes unused, as the picture is the
// same for any value. The default width of 236 is that of the room pictures.
template <Masonry look, int width = 236> Image paintMasonry(int)
{
    // The whole image starts in the colour of the joints; the bricks then leave thin lines of it
    // bare.
    Image image(width, look.height, rgb(look.joint));
    for (int y = 0, row = 0; y < look.height; y += look.course, ++row) {
        // Odd rows start half a brick to the left, so a brick 18 long begins at -9 and the left
        // edge is still covered. The product is taken before the division: 1 * 18 / 2 is 9.
        const int shift = look.isStaggered ? row % 2 * look.length / 2 : 0;
        for (int x = -shift; x < width; x += look.length) {
            // Adding the width keeps the second argument positive even when x starts below zero.
            // Each step of the scattered number moves the tone 0.07 towards the joint colour. The
            // extra 0.35 goes to rows that start above y 8, which with the courses used here is
            // the first row alone, so walls and floors are darker along the top.
            const float worn =
                0.07f * static_cast<float>(art::scatter(row, x + width, 0, 4)) + (y < 8 ? 0.35f : 0);
            const Color tone = art::mix(rgb(look.color), rgb(look.joint), worn);
            // One pixel less each way leaves the joint to the right and below. Bricks at the edges
            // overhang the image: with a course of 9 and a height of 120 the last row starts at
            // 117 and has room for only 3 of its 8 pixels.
            image.fillRect(x, y, look.length - 1, look.course - 1, tone);
            // A lighter line along the top edge makes each brick stand out from the one above.
            image.fillRect(x, y, look.length - 1, 1, art::mix(tone, rgb(0xffffff), 0.12f));
        }
    }
    return image;
}

// Walls are 120 high and floors 80, which together fill the 200 pixels of a room. The panelling
// has a course as high as its picture, so there is one row only, of upright boards 13 wide; as
// that row starts at y 0, all of it gets the darker tone of a first row. Colours come in pairs,
// the brick first and then its darker joint.
constexpr Masonry oldBricks{120, 18, 9, 0x77707c, 0x454052}, rubble{80, 30, 16, 0x5e5866, 0x3a3646},
    panelling{120, 14, 120, 0xf0cc94, 0xb88458, false}, boards{80, 56, 10, 0xb87c50, 0x6e4434},
    redBricks{120, 18, 9, 0xb87868, 0x6c4448}, flagstones{80, 30, 16, 0x9c8878, 0x5c4c50},
    tiles{120, 12, 12, 0xb0dcd0, 0x689c9c, false}, linoleum{80, 20, 16, 0x6c8ca0, 0x40546c, false};

// What lies around the rooms, with their concrete frame.
Image paintEarth(int)
{
    Image image(320, 340, rgb(0x3c2c34));
    // The remainders vary the stones without further random draws: 4 to 8 wide, 3 or 4 high, and
    // every third one darker than the earth while the others are lighter. The first argument of
    // scatter differs for x and y, so that a stone's two coordinates don't come from the same
    // input.
    for (int stone = 0; stone < 260; ++stone)
        art::fillRounded(image, art::scatter(1, stone, 0, 320), art::scatter(2, stone, 0, 340), 4 + stone % 5,
                         3 + stone % 2, 1, rgb(stone % 3 ? 0x4c3840 : 0x2e222c));
    image.fillRect(0, 0, 320, 2, rgb(0x241c28));
    // Three rectangles, each inside the one before, so their order matters: a dark outline of one
    // pixel, the concrete, and the dark hollow. What stays visible of the concrete is 3 pixels at
    // the sides and below and 2 above. The hollow of 238 by 202 leaves two pixels to spare each
    // way around a room of 236 by 200. It is drawn after the stones to cover those that fell
    // inside.
    image.fillRect(37, 11, 246, 209, rgb(0x241c28));
    image.fillRect(38, 12, 244, 207, rgb(0x68606c));
    image.fillRect(41, 14, 238, 202, rgb(0x241c28));
    return image;
}

// The ceiling lamp: lit, and dark in its second frame.
Image paintLamp(int frame)
{
    Image image(130, 100);
    // The test of the frame is part of the loop condition, so the dark frame skips the light
    // altogether and gets only the shade.
    for (int y = 16; frame == 0 && y < 100; ++y) {
        // The cone widens by two pixels to each side for every three rows. It starts with a half
        // width of 9 at y 16 and ends with 64 at y 99, which is 128 pixels across and just fits
        // the width of 130.
        const int half = 9 + (y - 16) * 2 / 3;
        // The whole-number division makes six bands of 14 rows instead of a smooth fade: the alpha
        // is 70 at the top, falls by 12 with each band and ends at 10. The cast is needed because
        // braces don't accept an int where a byte is expected.
        image.fillRect(65 - half, y, 2 * half, 1,
                       {255, 240, 170, static_cast<std::uint8_t>(10 + (99 - y) / 14 * 12)});
    }
    // The colour called a in the recipe is the one given in .colors, so the lit and the dark lamp
    // share one drawing and can't drift apart in shape.
    const Image shade =
        art::pictureOf({.recipe = "r -1 -10 2 8 coal; e 0 6 4 4 a; p forest -4 -3 4 -3 11 5 -11 5; *",
                        .colors = frame == 0 ? "yellow" : "steel"})
            .image;
    // Drawn after the light, so that the shade covers the narrow start of the cone. It is centred
    // on x 65, the axis that the cone uses too.
    image.draw(shade, 65 - shade.width() / 2, -1);
    return image;
}

// clang-format off

namespace views {
using namespace art::shape;

// Shared by the views of the ruined town, which differ in sky, ground height and moon. The sky is
// taken by value and moved on, so the list that a caller writes becomes a vector once and isn't
// copied again here.
art::Landscape town(std::vector<std::uint32_t> sky, int ground, int moonX, int moonY)
{
    // The entries run from far to near, with the moon and bats first and the street last. All but
    // the moon and bats are placed relative to the ground: at 30 the lamp stands at 28 and the
    // ruins are set at -260 and -265. The bats follow the moon, 30 to its left.
    return {.sky = std::move(sky),
            .ground = {{moon, moonX, moonY, 15, 0xf0f4c0, 0xffffff, 10}, {bats, moonX - 30, moonY + 6, 16, 0x282840, 0xffffff, 10},
                       {ruins, 0, ground - 290, 30, 0x586874, 0xa8c070, 110}, {ruins, 0, ground - 295, 22, 0x46505e, 0xc8d870, 40},
                       {lamp, 50, ground - 2, 44, 0x384050, 0xd8f088, 0, 150}, {street, 0, ground, 0, 0x88948c, 0x545c68, 0}}};
}

// The views are functions because a vector filled at compile time can't be kept in a constant. The
// constant table below holds only their addresses, and the landscape is put together when one of
// them is called.
art::Landscape overShelter() { return town({0xb8c878, 0x68887c, 0x404c6c, 0x28284c}, 30, 250, 100); }
art::Landscape night() { return town({0xb8c878, 0x68887c, 0x404c6c, 0x28284c}, 50, 170, 175); }
// For the result picture, which is only 180 by 100, so the ground and the moon need values of
// their own.
art::Landscape foray() { return town({0xb8c878, 0x58787c, 0x343c60}, 18, 24, 82); }

// The opening shows the same place before and after. This view and night() both have the street at
// 50 and the lamp at 48, in pictures of 220 by 220, so the ground keeps its height from one to the
// other; change them together.
art::Landscape evening()
{
    return {.sky = {0xf8c880, 0xe88878, 0x8860a0, 0x484078},
            .ground = {{cloud, 60, 180, 22, 0xf8c8b0, 0xffffff, 40}, {towers, 0, 50, 34, 0x786090, 0xf8e090, 90},
                       {townHouses, 0, 50, 44, 0xb88878, 0xf8e090, 30}, {lamp, 30, 48, 56, 0x484058, 0xf8e8a0, 0, 150},
                       {street, 0, 50, 0, 0xb8a8a8, 0x686078, 0}}};
}
}

// Neighbouring literals are joined with nothing between them, so a break may only come after a
// semicolon, as here. The stair item, the icon and the large picture all draw from this one
// recipe.
constexpr std::string_view planks =
    "p wood -14 -3 -10 -11 14 1 10 9; &L -9 -7 -3 -4 1 wood=; &L 4 3 9 5 1 wood=; E 10 2 1.2 1.2 silver;"
    "p khaki -14 3 9 -12 14 -4 -9 11; &L -6 3 2 -2 1 wood; &L 0 2 7 -2 1 wood; &L 1 -5 5 -7 1 wood; E -9 5 1.4 1.4 coal; E 9 -6 1.4 1.4 coal";
// One tin for three rows, which differ only in the colour they give for a.
constexpr std::string_view foodTin = "b -6 -7 12 14 silver; &R -6 -4 12 8 a; R -2 -2 4 4 cream; R -5 -6 10 1 white";
// Serves the stair item, the icon, the large picture and the burst shown as an effect, so a change
// here reaches all four.
constexpr std::string_view shovel = "l 1 -1 9 -9 4 wood; b 7 -14 7 6 red; p silver -3 -5 6 4 -1 11 -12 12 -11 2; *; e -4 3 5 4 orange; E -6 2 1 1 cream; E -2 4 1 1 cream";
// Used in five rows at different zooms: 0.7 for the icons, 2 for the effect, and the default for
// the stairs and the large picture.
constexpr std::string_view capsule = "l -6 6 6 -6 12 white; &P red -8 -8 8 8 18 -4 4 -18; L 2 -7 5 -10 1.6 white";

// Dogs and bodybuilders lose their green with each dose.
constexpr std::string_view hound =
    "l 10 -10 16 -17 3 a; l -3 -6 -3 0 4 a; l 9 -6 10 0 4 a; o 4 -9 9 6 a; &E 7 -12 3 2 b; o -6 -17 9 8 a; &E -2 -22 3 2 b; e 2 -20 3 6 b;"
    "e -13 -14 5 3 cream; E -17 -15 1.6 1.4 ink; E -10 -19 1.6 2 c; E -4 -19 1.6 2 c; L -12 -11 -12 -8 2 pink; L -7 -9 2 -11 2 red";

// Opens with the same two boxes as the repaired door, so the frame and the opening stay where they
// are when one replaces the other. One row gives this drawing to both doors by listing two names
// with a space between them.
constexpr std::string_view brokenDoor =
    "r -21 -70 42 70 stone; R -17 -66 34 66 black; |E 4 -40 1.4 1 yellow; l -20 -58 20 -48 6 brown; l -20 -22 20 -32 6 brown;"
    "l -14 -2 4 -18 6 brown; e 10 -3 9 5 stone; e -12 -2 7 4 grey; |R 16 -54 1 1 silver";
// The panel colour is left open as a, which lets one recipe make both repaired doors, one in lava
// and one in teal.
constexpr std::string_view door =
    "r -21 -70 42 70 brown; r -17 -66 34 66 a; &R -17 -24 34 4 a-; e 0 -48 8 8 steel; E 0 -48 6 6 ice; L -3 -50 0 -52 1 white;"
    "R -12 -16 24 11 a-; e 11 -31 2.4 2.4 gold";
// Drawn both for the shut cabinet and for the short shake, so the shake starts and ends on the
// picture that stands there. The open cabinet has its own recipe but the same outer box, which
// keeps it from jumping as it opens.
constexpr std::string_view cabinet =
    "r -24 -84 48 84 steel; |r 1 -80 20 74 teal; |R 5 -74 12 1 teal=; |R 5 -71 12 1 teal=; |R 5 -68 12 1 teal=; |r 3 -42 3 9 silver;"
    "R -13 -60 26 8 black; |E 5 -56 2.4 2.4 white; |E 5 -56 1 1.4 ink; R 8 -24 9 10 cream";

// For things that stand on the floor. Their recipes are drawn upwards from y 0, like the cabinet,
// whose box starts at -84 and is 84 high; with the pivot at the feet, a broken and a repaired
// piece of different heights share the same ground line. The frames must reach the highest number
// after an @ in the recipe: the stove uses @1 and @2 and passes 2. As frames come last, such rows
// pass {} for the colours.
constexpr ArtRow furniture(std::string_view name, std::string_view recipe, std::string_view colors = {}, int frames = 1)
{
    return {.name = name, .recipe = recipe, .colors = colors, .frames = frames, .pivot = art::feet};
}
// Sets a person from another row in motion, so that row must exist under exactly this name. The
// length of the motion isn't set here, which is why the three street zombies, each with its own
// seconds, are written out in full.
constexpr ArtRow figure(std::string_view name, std::string_view person, art::Motion motion = art::Breathe)
{
    return {.name = name, .from = person, .motion = motion, .pivot = art::feet};
}
// For motions that play once and then stop, such as the watchman's idle moments or the shaking
// cabinet. The watchman's recipes place a finished picture by name, which allows extras on top, as
// in the doze.
constexpr ArtRow watch(std::string_view name, std::string_view recipe, art::Motion motion, float seconds)
{
    return {.name = name, .recipe = recipe, .motion = motion, .seconds = seconds, .repeat = art::Once, .pivot = art::feet};
}
// A film is a list of frame names, where _1 is the lit lamp and _2 the dark one. The first light
// repeats the lit frame and stays steady, the second goes dark in the last of six frames, and the
// third in the fourth and the last. The pivot must equal that of the zombie_city_lamp row, or the
// lamp would shift when a film takes over.
constexpr ArtRow lampLight(std::string_view name, std::string_view film, float seconds)
{
    return {.name = name, .film = film, .seconds = seconds, .repeat = art::Once, .pivot = {0.5f, 1}};
}
// Wood, shovel and pill share one offset, so that they all sit at the same height on a stair.
constexpr ArtRow onStair(std::string_view name, std::string_view recipe)
{
    return {.name = name, .as = art::StairItem, .recipe = recipe, .stairOffset = -0.4f};
}

constexpr ArtRow pictureRows[] = {
    // The street
    {.name = "bg_zombiecity_street", .landscape = views::overShelter, .size = {320, 200}},
    {.name = "bg_zombiecity_earth", .paint = paintEarth},
    furniture("bg_zombiecity_bus",
              "b -42 -38 84 33 gold; &R -42 -16 84 3 crimson; &E 26 -8 10 5 brown; &E -34 -34 6 3 brown; R -37 -33 14 13 navy; R -19 -33 14 13 navy;"
              "R -1 -33 14 13 navy; R 17 -33 20 13 navy; L -35 -24 -29 -31 1 ice; L 22 -31 28 -26 1 ice; L 28 -26 25 -21 1 ice; l -21 -31 -3 -23 3 wood;"
              "l -3 -24 15 -30 3 wood; |e 25 -5 7 6 coal; |E 25 -5 3 2 silver"),
    {.name = "zombie_city_boss", .person = "skin=rot face=x hair=sides:grey top=suit legs=long:coal hands=ahead"},
    {.name = "zombie_city_cook", .person = "size=big skin=rot face=fangs hat=chef top=apron:white:moss hands=ahead"},
    {.name = "zombie_city_girl", .person = "skin=rot face=stitched hair=twin:purple top=rags:pink:khaki legs=skirt:navy hands=ahead"},
    {.name = "event_zombie_1", .from = "zombie_city_boss", .motion = art::Sway, .seconds = 1.5f, .pivot = art::feet},
    {.name = "event_zombie_2", .from = "zombie_city_cook", .motion = art::Sway, .seconds = 1.8f, .pivot = art::feet},
    {.name = "event_zombie_3", .from = "zombie_city_girl", .motion = art::Sway, .seconds = 1.2f, .pivot = art::feet},
    {.name = "zombie_city_watch", .person = "as=salesman face=tough hair=messy:brown hat=bandana:red top=rags:navy:white tool=bat:wood:steel"},
    {.name = "zombie_city_dozing", .person = "as=salesman face=sleepy hair=messy:brown hat=bandana:red top=rags:navy:white tool=none"},
    {.name = "zombie_city_eating", .person = "as=salesman face=happy hair=messy:brown hat=bandana:red top=rags:navy:white tool=noodles"},
    watch("event_zombie_businessman_idle", "i 0 0 zombie_city_watch", art::Breathe, 1.6f),
    watch("event_zombie_businessman_doze", "i 0 0 zombie_city_dozing; e -13 -4 4 4 ice", art::Sway, 2.6f),
    watch("event_zombie_businessman_meal", "i 0 0 zombie_city_eating", art::Hop, 0.8f),
    watch("event_zombie_businessman_eat", "i 0 0 zombie_city_eating; h -14 -18 4 pink", art::Breathe, 1.6f),

    // The main room, broken and repaired
    {.name = "bg_zombiecity_room1_wall", .paint = paintMasonry<oldBricks>,
     .recipe = "P black 30 -22 44 -34 60 -28 72 -32 76 -12 66 4 48 0 36 6 34 -8; E 50 -16 2 1.4 lime; E 59 -16 2 1.4 lime;"
               "L 30 -22 18 -30 1 black; L 18 -30 14 -44 1 black; L 66 4 72 16 1 black; L -100 -50 -88 -36 1 black; L -88 -36 -92 -24 1 black;"
               "E -84 -56 22 4 moss-; L -76 -54 -76 -42 2 moss-; E 98 -56 14 3 moss-; L 102 -54 102 -38 2 moss-; E 30 56 18 4 moss-",
     .size = {236, 120}, .outline = false},
    {.name = "bg_zombiecity_room1_wall_on", .paint = paintMasonry<panelling>,
     .recipe = "R -118 28 236 32 olive; R -118 26 236 3 brown; R -118 56 236 4 brown; b 28 -32 42 32 cream; L 32 -10 46 -20 2 sky; L 46 -20 66 -16 2 sky;"
               "R 36 -27 8 5 lime; R 52 -11 10 6 lime; L 54 -27 60 -21 1.4 red; L 60 -27 54 -21 1.4 red; E 49 -31 1.4 1.4 red",
     .size = {236, 120}, .outline = false},
    {.name = "bg_zombiecity_room1_floor", .paint = paintMasonry<rubble>,
     .recipe = "E 4 16 26 8 moss=; E 0 15 18 5 moss-; L -30 -4 -14 6 1 black; L 36 22 52 32 1 black; e 44 6 5 3 stone; e -16 32 4 3 grey; e 100 -22 6 4 stone",
     .size = {236, 80}, .outline = false},
    {.name = "bg_zombiecity_room1_floor_on", .paint = paintMasonry<boards>,
     .recipe = "E 14 16 42 15 crimson; E 14 16 36 12 gold; E 14 16 33 10 red; E 14 16 14 4 cream", .size = {236, 80}, .outline = false},
    furniture("bg_zombiecity_room1_door1 bg_zombiecity_room1_door2", brokenDoor),
    furniture("bg_zombiecity_room1_door1_on", door, "lava"),
    furniture("bg_zombiecity_room1_door2_on", door, "teal"),
    furniture("bg_zombiecity_room1_ladder", "r -15 -123 30 4 black; l -10 -120 -10 -84 3 brown; l 10 -120 10 -98 3 brown; l -10 -108 10 -108 3 brown;"
                                            "l -10 -94 2 -86 3 brown; l -10 -2 -14 -34 3 brown; l 10 -2 8 -20 3 brown; l -11 -12 9 -12 3 brown"),
    furniture("bg_zombiecity_room1_ladder_on", "l -10 -106 10 -106 3 khaki; l -10 -90 10 -90 3 khaki; l -10 -74 10 -74 3 khaki; l -10 -58 10 -58 3 khaki;"
                                               "l -10 -42 10 -42 3 khaki; l -10 -26 10 -26 3 khaki; l -10 -11 10 -11 3 khaki; |l 11 -120 11 -2 4 wood; b -16 -123 32 5 steel"),
    furniture("bg_zombiecity_room1_stove", "l -14 -7 6 -9 14 coal; e 8 -9 4 7 black; l 12 -2 22 -4 4 steel"),
    furniture("bg_zombiecity_room1_stove_on",
              "|l 11 -8 13 -1 4 coal; b -16 -38 32 32 coal; *; b -18 -41 36 5 steel; R -10 -30 20 17 black; @1 P lava -8 -13 -6 -24 -2 -19 2 -28 8 -13;"
              "@2 P lava -8 -13 -3 -28 2 -20 6 -24 8 -13; @1 P yellow -4 -13 1 -21 4 -13; @2 P yellow -4 -13 -2 -20 4 -13; l -8 -48 -14 -53 3 red; e 0 -47 9 6 red; *;"
              "@1 e -15 -59 2 2 white; @2 e -13 -63 3 2 white", {}, 2),
    furniture("bg_zombiecity_room1_table", "l 18 -2 16 -18 4 brown; l -24 -3 22 -20 5 brown; l -6 -2 8 -2 3 brown"),
    furniture("bg_zombiecity_room1_table_on", "|l 21 -24 22 -1 5 brown; b -28 -32 56 9 wood; p white -16 -32 16 -32 13 -18 -13 -18; &R -16 -22 32 2 red"),
    furniture("bg_zombiecity_room1_radio_on", "l 8 -16 15 -31 1.6 silver; b -15 -18 30 18 olive; *; E -6 -9 6 6 coal; E -6 -9 2 2 steel; R 3 -14 9 4 lime; E 5 -5 2 2 cream;"
                                              "@1 E 11 -5 1.4 1.4 red; @2 A 15 -31 5 300 420 1 yellow", {}, 2),
    furniture("bg_zombiecity_room1_bed", "l -36 -2 -38 -26 4 brown; l -34 -14 4 -3 6 brown; l 8 -3 36 -10 6 brown; e -12 -12 13 5 grey; A 16 -14 3 0 360 1 silver; A 17 -19 3 0 360 1 silver"),
    furniture("bg_zombiecity_room1_bed_on", "b -42 -40 6 40 wood; b 36 -27 6 27 wood; r -36 -14 72 8 brown; b -36 -24 72 11 white; e -25 -27 10 5 white;"
                                            "b -14 -28 50 19 blue; &R -14 -28 6 19 sky; &R 6 -22 8 7 yellow; &R 22 -17 7 6 pink"),
    furniture("bg_zombiecity_room1_chair", "l -14 -3 10 -5 5 brown; l 8 -6 14 -22 4 brown; l -2 -6 -4 -18 3 brown"),
    furniture("bg_zombiecity_room1_chair_on", "|l 14 -6 15 -1 4 brown; b -17 -46 34 34 green; *; |E 7 -34 1.4 1.4 forest; b -16 -20 32 14 lime; |b 14 -27 9 22 green"),
    {.name = "zombie_city_lamp", .paint = paintLamp, .outline = false, .frames = 2, .pivot = {0.5f, 1}},
    lampLight("event_zombie_room_light1", "zombie_city_lamp_1 zombie_city_lamp_1", 2),
    lampLight("event_zombie_room_light2", "zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_2", 0.9f),
    lampLight("event_zombie_room_light3", "zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_1 zombie_city_lamp_2 zombie_city_lamp_1 zombie_city_lamp_2", 0.7f),
    {.name = "ui_zombiecity_select", .recipe = "p yellow -4 -9 4 -9 4 -2 10 -2 0 9 -10 -2 -4 -2; *", .motion = art::Bob},
    {.name = "zombie_city_dust",
     .recipe = "@1 |e 20 8 13 11 silver; @1 e 0 -12 18 14 silver; @1 e 0 6 18 14 white; @1 l 16 -10 28 -26 3 wood; @1 b 21 -33 15 8 steel; @1 s -26 -18 5 yellow;"
               "@2 |e 18 -6 14 12 silver; @2 |e 10 8 17 13 white; @2 l -20 -14 -34 -24 5 khaki; @2 s 28 -22 5 yellow", .zoom = 1.3f, .frames = 2},
    {.name = "event_zombie_repair", .film = "zombie_city_dust_1 zombie_city_dust_2 zombie_city_dust_1 zombie_city_dust_2 zombie_city_dust_1 zombie_city_dust_2",
     .seconds = 1, .repeat = art::Once},
    {.name = "event_zombie_repair_effect",
     .recipe = "@1 s 0 0 14 yellow; @2 s 0 0 24 yellow; @3 s 0 0 34 yellow; @4 s 0 0 42 yellow; @5 s 0 0 46 white; @34 S 0 0 22 white; @135 |t 32 -26 6; @246 |t 36 22 6;"
               "@6 A 0 0 40 0 360 3 yellow+; @7 |t 42 -30 5; @7 t 0 -44 6; @8 |t 44 8 3",
     .size = {104, 104}, .outline = false, .frames = 8, .seconds = 1.8f, .repeat = art::Once},

    // The left room
    {.name = "bg_zombiecity_room2_wall", .paint = paintMasonry<redBricks>, .outline = false},
    {.name = "bg_zombiecity_room2_floor", .paint = paintMasonry<flagstones>, .outline = false},
    {.name = "bg_zombiecity_room2_shelf",
     .recipe = "r -42 -21 84 42 brown=; R -42 -21 84 3 black; R -42 2 84 2 black; b -45 -1 90 3 wood; b -45 20 90 3 wood; |b 42 -23 3 46 wood"},
    {.name = "zombie_city_tin0", .recipe = foodTin, .colors = "red"},
    {.name = "zombie_city_tin1", .recipe = foodTin, .colors = "green"},
    {.name = "zombie_city_tin2", .recipe = foodTin, .colors = "gold"},
    {.name = "bg_zombiecity_room2_mat", .recipe = "b -38 -8 76 16 olive; &R -30 -8 3 16 khaki; &R 27 -8 3 16 khaki"},
    furniture("event_zombie_cabinet_shut", cabinet),
    watch("event_zombie_cabinet", cabinet, art::Shake, 0.15f),
    furniture("event_zombie_cabinet_open", "r -24 -84 48 84 steel; R -20 -80 40 74 coal; R -20 -64 40 2 steel; b -14 -74 9 10 red; |p teal 21 -80 31 -85 31 -1 21 -6"),
    {.name = "zombie_city_nurse1", .person = "as=nurse size=slim skin=pale face=sleepy hair=messy:brown top=rags:grey:khaki tool=none"},
    {.name = "zombie_city_nurse2", .person = "as=nurse extra=bandage top=rags:white:khaki tool=mug"},
    {.name = "zombie_city_nurse3", .person = "as=nurse face=happy extra=cheeks top=rags:white:red tool=medkit"},
    {.name = "zombie_city_nurse4", .person = "as=nurse hat=bandana:white extra=bandage top=rags:white:red legs=shorts:khaki shoes=boots tool=medkit back=backpack:red:white"},
    {.name = "zombie_city_boy1", .person = "as=survivorboy skin=pale face=sleepy hat=none tool=teddy back=none"},
    {.name = "zombie_city_boy2", .person = "as=survivorboy face=boy hat=none tool=bread back=none"},
    {.name = "zombie_city_boy3", .person = "as=survivorboy face=grin back=none"},
    {.name = "zombie_city_boy4", .person = "as=survivorboy"},
    figure("event_zombie_nurse_level1", "zombie_city_nurse1", art::Sway),
    figure("event_zombie_nurse_level2", "zombie_city_nurse2"),
    figure("event_zombie_nurse_level3", "zombie_city_nurse3", art::Hop),
    figure("event_zombie_nurse_complete", "zombie_city_nurse4"),
    figure("event_zombie_boy_level1", "zombie_city_boy1", art::Shake),
    figure("event_zombie_boy_level2", "zombie_city_boy2"),
    figure("event_zombie_boy_level3", "zombie_city_boy3", art::Hop),
    figure("event_zombie_boy_complete", "zombie_city_boy4"),
    {.name = "event_zombie_effect_shovel", .recipe = shovel, .motion = art::Burst, .seconds = 0.3f},
    {.name = "event_zombie_nurse_levelup", .recipe = "p lime 0 -30 20 -8 8 -8 8 18 -8 18 -8 -8 -20 -8; *; |h 27 6 6 pink", .motion = art::Burst, .seconds = 0.9f},

    // The right room
    {.name = "bg_zombiecity_room3_wall", .paint = paintMasonry<tiles>, .recipe = "R -118 24 236 5 teal", .size = {236, 120}, .outline = false},
    {.name = "bg_zombiecity_room3_floor", .paint = paintMasonry<linoleum>, .outline = false},
    {.name = "bg_zombiecity_room3_monitor",
     .recipe = "b -24 -18 48 36 silver; R -20 -14 40 24 black; L -19 0 19 0 1 lime; @1 P lime -12 0 -9 -11 -6 0 -4 6 -2 0; @2 P lime 2 0 5 -11 8 0 10 6 12 0; E 16 14 2 2 red",
     .frames = 2, .seconds = 0.8f},
    furniture("bg_zombiecity_room3_drip", "l -9 -1 9 -1 3 steel; l 0 -2 0 -68 2.4 silver; l 0 -68 11 -68 2.4 silver; b 5 -65 12 17 ice; &R 5 -58 12 10 pink; L 11 -48 13 -26 1 white"),
    {.name = "zombie_city_strong1", .person = "as=bodybuilder skin=rot face=x hands=ahead top=rags:moss:khaki tool=none tool2=none"},
    {.name = "zombie_city_strong2", .person = "as=bodybuilder skin=pale face=sleepy extra=bandage tool=none tool2=none"},
    {.name = "zombie_city_strong3", .person = "as=bodybuilder extra=bandage"},
    {.name = "zombie_city_strong4", .person = "as=bodybuilder hat=bandana:red top=strap:skin:olive legs=long:forest shoes=boots"},
    figure("event_zombie_bodybuilder_level1", "zombie_city_strong1", art::Sway),
    figure("event_zombie_bodybuilder_level2", "zombie_city_strong2"),
    figure("event_zombie_bodybuilder_level3", "zombie_city_strong3", art::Hop),
    figure("event_zombie_bodybuilder_complete", "zombie_city_strong4"),
    {.name = "event_zombie_dog_level1", .recipe = hound, .colors = "olive,purple,red", .motion = art::Shake, .pivot = art::feet},
    {.name = "event_zombie_dog_level2", .recipe = hound, .colors = "rot,purple,yellow", .motion = art::Breathe, .pivot = art::feet},
    {.name = "event_zombie_dog_level3", .recipe = hound, .colors = "moss,rot,black", .motion = art::Hop, .pivot = art::feet},
    {.name = "event_zombie_effect_pill", .recipe = capsule, .zoom = 2, .motion = art::Burst, .seconds = 0.9f},

    // Wood, food and pills: on the stairs, as icons, and large
    onStair("event_zombie_item_wood", planks), onStair("event_zombie_item_shovel", shovel), onStair("event_zombie_item_pill", capsule),
    {.name = "ui_zombiecity_item_wood", .recipe = planks, .zoom = 0.7f},
    {.name = "ui_zombiecity_item_shovel", .recipe = shovel, .zoom = 0.7f},
    {.name = "ui_zombiecity_item_pill", .recipe = capsule, .zoom = 0.7f},
    {.name = "ui_zombiecity_pill_on", .recipe = capsule, .zoom = 0.7f, .motion = art::Sparkle},
    {.name = "ui_zombiecity_big_wood", .recipe = planks, .motion = art::Bob},
    {.name = "ui_zombiecity_big_shovel", .recipe = shovel, .motion = art::Bob},
    {.name = "ui_zombiecity_big_pill", .recipe = capsule, .motion = art::Bob},

    // The run, its result, and the opening
    {.name = "zombie_city_arm", .recipe = "l -22 3 4 0 7 rot; l 8 -3 16 -7 2.6 rot; l 9 -1 19 -2 2.6 rot; l 9 2 18 4 2.6 rot; l 6 3 10 9 2.6 rot; e 6 0 5 5 rot;"
                                          "p purple -26 -3 -6 -5 -10 0 -5 2 -9 7 -26 9"},
    {.name = "event_zombie_bg_left",
     .recipe = "@1 i -8 -70 zombie_city_arm; @1 i -14 -24 zombie_city_arm; @1 i -6 18 zombie_city_arm; @1 i -16 64 zombie_city_arm;"
               "@2 i -14 -68 zombie_city_arm; @2 i -6 -26 zombie_city_arm; @2 i -13 20 zombie_city_arm; @2 i -8 62 zombie_city_arm",
     .size = {44, 170}, .outline = false, .frames = 2, .seconds = 0.9f},
    {.name = "event_zombie_bg_right", .recipe = "@1 i 0 0 event_zombie_bg_left_1; @2 i 0 0 event_zombie_bg_left_2",
     .size = {44, 170}, .outline = false, .mirrored = true, .frames = 2, .seconds = 0.9f},
    {.name = "ui_zombiecity_result", .landscape = views::foray, .size = {180, 100}, .corners = 5},
    {.name = "zombie_city_scared", .person = "as=salesman face=wide hands=up tool=none"},
    {.name = "zombiecity_opening_fleeing", .from = "zombie_city_scared", .motion = art::Hop, .seconds = 0.35f, .pivot = art::feet},
    {.name = "zombiecity_opening_fallen", .from = "character_salesman_tired_2", .motion = art::Sway, .pivot = art::feet},
    {.name = "zombiecity_opening_evening", .landscape = views::evening, .size = {220, 220}},
    {.name = "zombiecity_opening_night", .landscape = views::night, .size = {220, 220}},
    {.name = "zombiecity_opening_cellar", .paint = paintMasonry<Masonry{220, 18, 9, 0x77707c, 0x454052}, 220>,
     .recipe = "i 0 90 bg_zombiecity_room1_floor; i -74 15 bg_zombiecity_room1_door1; i 70 -8 bg_zombiecity_room1_ladder; i 0 -60 zombie_city_lamp_1;"
               "i 70 76 bg_zombiecity_room1_table", .size = {220, 220}, .outline = false},
};

// A name may hold several keys with a space between them, so that one sound serves a room and a
// scene of the opening alike: the knock is also eventzombie/zombiecity_opening2_2. A row with
// .like names another sound in place of a recipe of its own. Those rows need designated fields,
// since the second position belongs to the recipe.
constexpr SoundRow soundRows[] = {
    {"sound_zombie1 eventzombie/zombiecity_opening1_2", "saw 0 0.9 96 0.7 0.6 0.25; saw 0.05 0.9 101 0.66 0.4 0.25; noise 0.1 0.7 400 0.6 0.2"},
    {"sound_zombie2", "saw 0 0.2 130 1.4 0.6 0.05; saw 0.18 0.4 180 0.5 0.6; noise 0 0.5 600 0.5 0.25"},
    {"sound_zombie_pill", "wood 0 0.05 900; wood 0.08 0.05 1100; sine 0.25 0.14 300 2; sine 0.45 0.14 380 2"},
    {"sound_zombie_food", "noise 0 0.04 1100; wood 0 0.06 240 0.7; sine 0.06 0.06 320 1.5 0.5"},
    {"sound_zombie_knock eventzombie/zombiecity_opening2_2", "wood 0 0.07 190; wood 0.11 0.08 170"},
    {"sound_zombie_make", "wood 0 0.07 380; wood 0.17 0.07 330; saw 0.33 0.15 170 1.4 0.4; saw 0.5 0.15 240 0.7 0.4; wood 0.7 0.07 400; wood 0.85 0.1 480"},
    {"sound_zombie_levelup", "square 0 0.08 c5; square 0.08 0.08 e5; square 0.16 0.08 g5; bell 0.24 0.5 c6"},
    {.name = "sound_zombie_complete", .like = "win"},
    {"eventzombie/zombiecity_opening1_1", "wood 0 0.05 300; wood 0.4 0.05 260; wood 0.8 0.05 300; wood 1.2 0.05 260; noise 0 1.8 350 1.3 0.2 0.6"},
    {.name = "eventzombie/zombiecity_opening1_3", .like = "thunder"},
    {"eventzombie/zombiecity_opening1_4", "sine 0 0.5 620 1.5 0.5; sine 0.5 0.5 930 0.67 0.5; sine 1 0.5 620 1.5 0.5; sine 1.5 0.5 930 0.67 0.5"},
    {"eventzombie/zombiecity_opening2_1", "sine 0 0.4 900 0.3 0.5; noise 0.4 0.3 500 0.3; wood 0.4 0.2 90 0.6"},
};
// clang-format on

}

// The arrays stay private to this file and are reached through these spans. A span only points to
// its rows, which is sound because the arrays last as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
// The length comes from the array itself, so a new row needs no count to be changed.
constexpr std::span<const SoundRow> sounds = soundRows;

}
