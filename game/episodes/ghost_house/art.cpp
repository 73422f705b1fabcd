/*
 * Supplies the pictures and sounds of the ghost house under the names by which the screens ask for
 * them. A picture comes from a painter in C++, a landscape function, a text recipe or the motion
 * of another picture, and the rows of pictureRows tie each source to its name. Painters and
 * landscapes are held as functions, recipes as text. The names are the contract: RoomSearch and
 * the room's manager build theirs from item and ghost names at run time, so a renamed row isn't
 * noticed by the compiler.
 */
#include "game/episodes/ghost_house/art.h"

#include "game/art/interface/brush.h"

namespace ghost_house {
namespace {

// A piece of the room from ceiling to floor, which goes on in the next: wallpaper, panelling, boards.
template <int width, int height, int floor> Image paintWall(int)
{
    // The base colour stays visible as the darker stripe; the loop below lays the lighter ones
    // over it. The unnamed int parameter isn't used, as the sizes come from the template.
    Image image(width, height, rgb(0x6c5890));
    // Stripes repeat every 32 pixels. The room's strip is 128 wide, exactly four repeats, which is
    // why the next strip continues it without a break. A new width for a picture laid side by side
    // has to be a multiple of 32 too.
    for (int x = 0; x < width; x += 32) {
        image.fillRect(x, 0, 16, floor, rgb(0x78649c));
        // Small crosses, 28 apart, in the middle of each light stripe: both bars are centred on x
        // + 8. The lowest ones may run into the panelling, which is painted later and covers them.
        for (int y = 8; y < floor; y += 28) {
            image.fillRect(x + 7, y - 2, 2, 8, rgb(0x9884b8));
            image.fillRect(x + 5, y, 6, 3, rgb(0x9884b8));
        }
    }
    // The panelling takes the last 48 pixels above the floor, with a light ledge 4 high and a dark
    // skirting 5 high. For the room's strip, whose floor is at 573, it begins at 525.
    image.fillRect(0, floor - 48, width, 48, rgb(0x684454));
    image.fillRect(0, floor - 48, width, 4, rgb(0x94686c));
    image.fillRect(0, floor - 5, width, 5, rgb(0x402838));
    // Panels 24 wide with 8 between them. The 4 pixels at either end of a 128 strip join the
    // neighbour's 4 to make the same gap. Above and below a panel 6 pixels are left to the ledge
    // and the skirting.
    for (int x = 4; x < width; x += 32) image.fillRect(x, floor - 38, 24, 27, rgb(0x563848));
    // Boards 14 high down to the bottom edge. The last may reach past it: in the room's strip one
    // begins at 979 of 980, so fillRect has to cut off what lies outside.
    for (int y = floor, row = 0; y < height; y += 14, ++row) {
        // The second board of every three is darker.
        image.fillRect(0, y, width, 14, rgb(row % 3 == 1 ? 0x886058 : 0x946c5c));
        image.fillRect(0, y + 13, width, 1, rgb(0x583844));
        // The upright joint moves by 53 pixels from board to board and wraps round at the width:
        // for 128 it stands at 0, 53, 106 and then 159 % 128 = 31, so that joints don't line up.
        image.fillRect(row * 53 % width, y, 1, 14, rgb(0x583844));
    }
    return image;
}

// The candle's hole in the night, with a rim of three narrow rings.
Image paintCandleLight(int)
{
    // An odd size has a true middle pixel: 125 / 2 is 62, with 62 pixels on each side. RoomSearch
    // shows the picture at 750, six units to a pixel.
    constexpr int size = 125;
    // Radius and alpha, from the largest circle to the smallest. The order matters, because a
    // later match overwrites an earlier one.
    constexpr std::pair<float, std::uint8_t> rings[] = {{62, 215}, {59, 150}, {56, 75}, {52, 0}};
    Image image(size, size, rgb(0xffffff));
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            // A pixel 57 from the middle is inside 62 and 59 but not 56, so it ends with alpha
            // 150. Below 52 it ends with 0 and is the hole itself; from 62 outwards it keeps the
            // colour of the fill.
            const auto out = static_cast<float>(std::hypot(x - size / 2, y - size / 2));
            for (const auto& [radius, alpha] : rings)
                if (out < radius) image.set(x, y, {255, 255, 255, alpha});
        }
    return image;
}

// Courses of stones or shingles in three tones, wherever the picture has the given colour.
void layCourses(Image& image, Color of, Color joint, int width, int height)
{
    // Three of the five entries are the plain colour, so that the darker and the lighter stones
    // stay exceptions.
    const Color tones[] = {of, art::mix(of, joint, 0.18f), of, art::mix(of, rgb(0xffffff), 0.12f), of};
    const Color seam = art::mix(of, joint, 0.5f);
    // The pointer walks the picture row by row in step with x. It advances in the loop's header,
    // so the continue below doesn't leave it behind.
    Color* pixel = image.data();
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0, row = y / height, end = image.width(); x < end; ++x, ++pixel) {
            // The red channel is compared first as a quick way out for the many pixels of other
            // colours. The match has to be exact: a blended shade of the same surface gets no
            // courses.
            if (pixel->r != of.r || *pixel != of) continue;
            // Odd courses are shifted by half a stone. With stones 12 by 6, x 6 in course 1 gives
            // along 12, which is a joint, while in course 0 it is the middle of a stone. The tone
            // comes from a fixed formula, so the picture is the same each time: stone 1 in course
            // 1 gives 5 % 5, tone 0.
            const int along = x + row % 2 * width / 2, stone = along / width;
            *pixel = y % height == 0 || along % width == 0
                         ? seam
                         : tones[(stone * stone + row * 3 + stone * row) % 5];
        }
}

// Sets one leaf per row from y 198 up to just below top. Column and colour come from arithmetic on
// y, not from a random source, so the plant looks the same each time.
void growIvy(Image& image, int x, int top)
{
    constexpr Color leaves[] = {rgb(0x285840), rgb(0x387848), rgb(0x58985c)};
    for (int y = 198; y > top; --y) {
        // The plant is widest at its foot. With top 118 the spread is 3 + 80 / 9 = 11 at y 198 and
        // 3 at the tip. It is never less than 3, so the remainder below can't divide by zero.
        const int spread = 3 + (y - top) / 9;
        // At y 198 with spread 11, 274428 % 31 is 16 and 16 % 11 is 5; less 11 / 2 that gives 0, a
        // leaf right at x. Its colour is 39204 % 7 % 3 = 1, the middle green. Leaves are 2 high
        // and rows 1 apart, so they overlap.
        image.fillRect(x + y * y * 7 % 31 % spread - spread / 2, y, 3, 2, leaves[y * y % 7 % 3]);
    }
}

// Too large for a recipe to be quick. Its windows are pictures of their own.
Image paintHouse(int)
{
    // Wall, tower and roof are more than paint: layCourses finds its surfaces by these exact
    // values. Two surfaces that share a value get the same stones, and a part that should stay
    // smooth needs a value of its own.
    constexpr Color wall = rgb(0x98948c), joint = rgb(0x484458), tower = rgb(0x949cb0), roof = rgb(0x8c54cc),
                    roofShade = rgb(0x643c9c), door = rgb(0x8c5434), doorFrame = rgb(0x502c24);
    Image image(204, 208);
    // In the wall's colour, so it gets the same stones later. Its lower end, from y 82 to 86,
    // disappears behind the roof, which is why it is painted before it.
    image.fillRect(160, 70, 13, 16, wall);
    image.fillRect(10, 112, 184, 94, wall);
    // Ledges in the joint's colour, which the stone courses pass over.
    for (const int y : {112, 153, 201}) image.fillRect(10, y, 184, 4, joint);
    art::fillPolygon(image, {{20, 82}, {184, 82}, {203, 112}, {1, 112}}, roof);
    image.fillRect(2, 110, 200, 2, roofShade);
    for (const float x : {22.0f, 182.0f}) art::fillPolygon(image, {{x - 3, 82}, {x, 70}, {x + 3, 82}}, joint);

    // The tower begins as a block in the joint's colour. What the storeys leave uncovered remains
    // as its frame: one pixel at either side, and the lines between them.
    image.fillRect(78, 36, 48, 170, joint);
    // Top and height of the four storeys. Each begins 2 pixels below the end of the one before, as
    // 38 + 34 = 72 and the next is at 74; a changed height has to move the tops that follow.
    for (const auto& [top, height] : {std::pair{38, 34}, {74, 36}, {112, 41}, {155, 51}}) {
        image.fillRect(79, top, 46, height, tower);
        // The shaded edge is a mixed colour and no longer equals tower, so the courses leave it
        // smooth.
        image.fillRect(121, top, 4, height, art::mix(tower, joint, 0.4f));
    }
    // The point is at x 105 while the base, from 71 to 133, has its middle at 102: the roof leans
    // a little to the right.
    art::fillPolygon(image, {{71, 38}, {105, 2}, {133, 38}}, roof);
    // The shaded side takes roofShade and so gets no shingles.
    art::fillPolygon(image, {{118, 38}, {105, 2}, {133, 38}}, roofShade);

    // The courses go on once the flat surfaces are complete and before ivy and door, which would
    // otherwise be painted over by the walls or hide nothing. This pass covers the block at the
    // right of the roof as well as the wall.
    layCourses(image, wall, joint, 12, 6);
    layCourses(image, tower, joint, 10, 7);
    // Covers both the main roof and the tower's, as they share one colour; the joint is darker
    // than roofShade.
    layCourses(image, roof, rgb(0x40246c), 6, 5);
    // Foot column and top of each plant. The ones at 76 and 127 climb the two edges of the tower.
    for (const auto& [x, top] : {std::pair{13, 118}, {76, 140}, {127, 166}, {189, 128}})
        growIvy(image, x, top);
    // The cap comes after the courses and sits 2 pixels wider than its block on either side.
    image.fillRect(158, 68, 17, 3, joint);

    // Three nested shapes about x 102, the tower's middle: stone surround, frame and door. They
    // run on past the picture's 208 rows (158 + 60 = 218), so the rounding of the lower corners
    // falls outside and only the arch at the top is seen.
    art::fillRounded(image, 83, 158, 38, 60, 16, rgb(0xb8b8c8));
    art::fillRounded(image, 86, 161, 32, 60, 14, doorFrame);
    art::fillRounded(image, 88, 163, 28, 60, 12, door);
    for (const int x : {94, 109}) image.fillRect(x, 166, 1, 38, art::mix(door, doorFrame, 0.5f));
    for (const int y : {175, 195}) image.fillRect(88, y, 28, 2, joint);
    // The gap between the two leaves of the door; the handles below stand 3 pixels from it on
    // either side.
    image.fillRect(102, 163, 1, 42, doorFrame);
    for (const int x : {97, 106}) image.fillRect(x, 186, 2, 3, rgb(0xf8c840));
    // The step is painted after the door and covers its lowest rows, including the end of the gap.
    image.fillRect(76, 203, 52, 5, rgb(0x687088));
    // A bush at either end, the same distance from the middle: 4 to 30 and 174 to 200 in a width
    // of 204.
    for (const int x : {4, 174}) art::fillRounded(image, x, 195, 26, 13, 6, rgb(0x387848));
    // The outline goes round the finished shape, so it has to be the last step. The house's row in
    // the table sets outline to false, since it is already here.
    return art::outlined(image);
}

// clang-format off

namespace views {
using namespace art::shape;

// The night sky shared by both views. Moon and cloud are placed from moonX and moonY, hills, trees
// and meadow from ground; width serves only to place the bats and the two trees, and has to agree
// with the width given in the picture's row.
art::Landscape grounds(int ground, int moonX, int moonY, int width)
{
    return {.sky = {0x8c6ca0, 0x8c6ca0, 0x8c6ca0, 0x584888, 0x343064, 0x201c44},
            .ground = {{moon, moonX, moonY, 20, 0xfff1cf, 0xffffff, 10}, {cloud, moonX - 22, moonY - 16, 20, 0x585080, 0x706898, 20},
                       {bats, width / 4, moonY + 8, 18, 0x1c1834, 0xffffff, 0}, {hills, 0, ground + 16, 20, 0x484070, 0x484070, 60},
                       {bareTree, width / 2 - 108, ground, 90, 0x302848, 0x302848, 10}, {bareTree, width / 2 + 110, ground, 76, 0x302848, 0x302848, 10},
                       {meadow, 0, ground, 0, 0x40585c, 0x688878, 0}},
            .strewn = {{stars, 0.55f, 1, 16, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}
// For a picture 320 wide: the trees stand at 52 and 270, the bats at 80.
art::Landscape yard() { return grounds(228, 240, 400, 320); }
// For the opening's picture, 220 wide. The trees come to 2 and 220, right at its edges, and leave
// the middle to the house.
art::Landscape gate() { return grounds(36, 186, 180, 220); }
}

// Parts marked @ with digits belong to those frames alone; the others are in each of the three.
// The opening uses single frames of this picture by adding _1 or _2 to its name.
constexpr std::string_view hauntedWindow =
    "b -11 -14 22 28 coal; R -9 -12 18 24 teal=; @1 E 0 5 7 7 mint; @1 |R 2 2 2 3 ink; @23 E 0 -1 7 8 mint; @23 R -7 0 14 12 mint; @2 |R 2 -3 2 3 ink;"
    "@3 |R 2 -4 2 4 ink; @3 E 0 4 2 3 ink; b -13 12 26 4 steel";

// --- The ghosts, large: bold in the first frame, beaten in the second

#define SHEET "p a -24 0 24 0 27 30 20 25 14 36 5 28 -3 37 -11 28 -20 35 -26 27; |l 22 6 34 -4 10 a; o 0 -8 25 25 a; *;"
// SHEET is a macro because only literals can be joined by standing side by side. It ends with a
// semicolon, as must each literal that another follows, or two parts would run together. Its cloth
// has the colour a, which the ghost's rows supply: white here.
constexpr std::string_view plainGhost =
    SHEET "&R -19 11 3 28 sky; &R -10 13 3 26 sky; &R 7 13 3 26 sky; &R 16 11 3 28 sky; |p blue 0 13 7 9 7 17; e 0 22 2 2 gold;"
          "l 12 -38 31 -32 9 blue; p blue -23 -22 -6 -44 15 -42 23 -22; &L -12 -36 19 -32 3 sky; b -25 -26 50 7 cream; e 35 -26 6 6 yellow; *;"
          "@1 |E 10 -9 5 6 ink; @1 |R 7 -12 3 3 mint; @1 E 0 2 3 4 ink; @1 |E 18 -1 3 2 pink; @2 f -2 -8 10 beaten; @2 s -29 -30 5 yellow;"
          "@1 r -39 -20 5 12 cream; @1 e -36 -8 8 2.4 gold; @1 e -36.5 -25 3 5 mint";
// Shares the cloth of the plain ghost; the parts after SHEET set it apart. As in the other ghosts,
// the face marked @1 is for the chase and the one marked @2 for a reward that is due.
constexpr std::string_view boxerGhost =
    SHEET "&R -26 -27 52 7 red; @1 f -2 -8 10 angry; @2 f -2 -6 10 beaten; b -24 16 49 6 gold; e 0 19 7 6 yellow;"
          "@1 |o 31 -6 11 12 red; @2 |o 32 14 11 12 red; @1 |E 28 -11 3 2 red+; @2 |s 27 -32 5 yellow";
// The crimson part stands before SHEET, unlike in the other ghosts, so the cape comes before the
// cloth in the list of parts. Its rows supply ice as the colour a.
constexpr std::string_view kingGhost =
    "p crimson -26 -8 26 -8 38 36 -38 36;" SHEET "p gold -17 -25 -20 -43 -9 -35 0 -46 9 -35 20 -43 17 -25; E 0 -32 3 3 red; "
    "b -25 11 50 7 white; |R 18 13 2 3 ink; p silver -17 -2 17 -2 12 18 0 32 -12 18; &L -5 8 -4 22 1 steel; &L 5 8 4 22 1 steel; |l 2 -1 15 2 6 white; |e 19 -2 4 4 white;"
    "e 0 -5 4 3 sky; @1 |E 10 -12 3 4 ink; @1 |R 9 -14 2 2 mint; @1 |l 4 -16 16 -21 4 white; @2 |L 7 -15 13 -9 1.6 ink; @2 |L 13 -15 7 -9 1.6 ink; l -36 18 -36 -20 3 gold; e -36 -23 5 5 mint";
#undef SHEET
// Built without SHEET. Its colours are written out, so its rows pass none.
constexpr std::string_view dollGhost =
    "|l 8 20 13 35 11 khaki; |l 12 6 31 0 10 khaki; o 0 13 16 16 khaki; &R -16 18 32 4 red; h -4 9 5 red; l 12 -30 26 -40 2 silver; e 27 -41 4 4 purple;"
    "o 0 -17 24 21 khaki; *; &L 6 -38 4 -27 1 brown; &L 1 -33 9 -32 1 brown; @1 e -11 -18 6 6 coal; @1 e 8 -18 5 5 red; @1 |R 9 -19 2 2 white;"
    "@1 L -12 -5 9 -5 1 ink; @1 L -8 -8 -8 -2 1 ink; @1 L -2 -8 -2 -2 1 ink; @1 L 4 -8 4 -2 1 ink; @2 f -2 -16 10 beaten";
// Also without SHEET and with its own colours.
constexpr std::string_view girlGhost =
    "o 0 -10 26 28 lilac; |p lilac 26 -10 30 22 14 14; p white -10 0 10 0 22 28 12 25 8 38 0 29 -9 36 -13 26 -22 29; &R -22 12 44 3 purple; |l 10 7 26 12 6 white;"
    "o 0 -15 19 17 pale; p lilac -22 -18 -14 -34 14 -34 22 -18 8 -25 0 -21 -8 -25; @1 f -1 -12 8 wide; @2 f -1 -12 8 beaten;"
    "p purple 15 -33 6 -42 6 -27; p purple 15 -33 26 -40 25 -25; @1 |e 36 -14 4 6 mint";

// --- The things of the room

constexpr std::string_view mirror = "s 0 -29 6 gold; e 0 0 20 27 gold; e 0 0 15 22 ice; L -8 -4 2 -15 2 white; L -7 4 7 -11 1 white; L 4 8 12 12 1 steel; L 4 8 3 19 1 steel";
// Each thing has one recipe and two rows: the still picture that RoomSearch lays out, and a
// shaking one made from it. A change here therefore reaches both.
constexpr std::string_view radio = "e 0 -4 22 16 wood; r -22 -4 44 22 wood; E 0 -4 14 11 khaki; |R 5 -13 2 18 brown; R -1 -15 2 20 brown; R -7 9 14 5 yellow; |e 15 11 3 3 cream";
constexpr std::string_view jug = "a 14 -4 8 0 180 4 white; r -6 -20 12 14 white; b -10 -23 19 5 white; e 0 5 16 16 white; &R -16 -2 32 3 blue; &R -16 12 32 2 blue; &S 0 6 4 blue; *";
constexpr std::string_view teddybear =
    "|e 11 -20 5 5 wood; |l 9 2 17 8 7 wood; o 0 8 11 12 wood; &E 0 9 6 7 khaki; |e 11 18 6 5 wood; o 0 -10 14 12 wood; E 0 -6 5 4 khaki; E 0 -8 2 1.4 ink;"
    "E -6 -13 2 2 ink; L 4 -15 8 -11 1 ink; L 8 -15 4 -11 1 ink; |p red 0 2 7 -1 7 5";
// The table lists it as stand, after the item and not after this constant; RoomSearch builds the
// name from the item's enumerator.
constexpr std::string_view standLamp = "l 0 0 0 20 4 gold; e 0 22 11 4 gold; p pink -9 -24 9 -24 18 0 -18 0; &R -18 -4 36 4 crimson; *; L 9 1 9 10 1 gold";
constexpr std::string_view shirt =
    "a 0 -26 4 270 540 1.6 steel; |p sky 6 -20 18 -17 28 8 20 11 14 -4; r -15 -19 30 42 sky; |p white 0 -14 5 -22 10 -15 5 -10; p red 0 -14 3 6 0 11 -3 6; R 6 -4 6 6 sky-";
constexpr std::string_view ball = "e 0 0 17 17 red; &E 0 0 10 17 white; &E 0 0 4 17 blue; *";
// Listed as frame in the table, for the same reason as the lamp.
constexpr std::string_view portrait =
    "b -22 -28 44 56 gold; R -17 -23 34 46 forest; P coal -14 23 -10 8 10 8 14 23; e 0 -16 5 5 silver; o 0 -3 10 11 pale; f 0 -3 4 evil; R -3 9 6 3 white";
constexpr std::string_view shoes = "r 8 -18 12 18 brown; e 8 0 13 6 brown; R -4 4 25 2 black; r -8 -12 12 20 crimson; e -9 8 14 6 crimson; *; R -22 12 27 2 black; R -8 -6 6 1 gold; R -8 -2 6 1 gold";
constexpr std::string_view book = "|p crimson 0 14 26 11 23 -11 0 -8; |p cream 0 10 22 7 20 -15 0 -11; |L 4 -5 16 -8 1 grey; |L 4 0 17 -3 1 grey; |L 4 5 17 2 1 grey; R -1 8 3 11 gold";
constexpr std::string_view mitt =
    "l -8 0 -11 -14 7 wood; l -2 0 -3 -18 7 wood; l 5 0 5 -18 7 wood; l 9 2 13 -13 7 wood; l -6 10 -19 0 8 wood; o 1 5 14 12 wood; e 1 2 6 6 white; A 7 2 5 200 340 1 red; b -9 14 20 5 brown";

// Puts the pivot at the feet, so that the foot given in RoomSearch's furnishings is where the
// piece meets the floor, whatever its height.
constexpr ArtRow standing(std::string_view name, std::string_view recipe, int frames = 1)
{
    return {.name = name, .recipe = recipe, .frames = frames, .pivot = art::feet};
}
// The large ghost, with two frames: whole and beaten. It is the source for the moving rows, which
// name a single frame by the suffix _1 or _2.
constexpr ArtRow big(std::string_view name, std::string_view recipe, std::string_view colors = {})
{
    return {.name = name, .recipe = recipe, .colors = colors, .frames = 2};
}
// Makes a clip from a picture that is already listed, without a recipe of its own. A length is
// passed for the entrances alone, 0.7; the room's manager waits for the end of that clip before it
// shows the rewards.
constexpr ArtRow moving(std::string_view name, std::string_view from, art::Motion motion, float seconds = 0)
{
    return {.name = name, .from = from, .motion = motion, .seconds = seconds};
}
// The same recipe as the large ghost at 0.3 of its size. It asks for no second frame, so the
// beaten face isn't part of the icon.
constexpr ArtRow face(std::string_view name, std::string_view recipe, std::string_view colors = {})
{
    return {.name = name, .recipe = recipe, .colors = colors, .zoom = 0.3f};
}
// The size equals that of ghosthouse_fists, which each of these recipes includes at 0 0, so the
// fists stay in place when the hands change from one clip to the next.
constexpr ArtRow rods(std::string_view name, std::string_view recipe, float seconds)
{
    // The rods get livelier as the search goes on: the callers halve the seconds from 0.6 to 0.3
    // and then 0.15.
    return {.name = name, .recipe = recipe, .size = {150, 120}, .frames = 2, .seconds = seconds};
}

// A new thing for the room needs two rows here, bg_ghosthouse_room1_ with its name and
// episode_ghosthouse_room_ with its name and _on. A new ghost needs its moving rows _on, _idle and
// _damage, which playGhost asks for, besides the large picture they are made from. Fields named
// with a dot have to keep the order in which ArtRow declares them, or the row doesn't compile.
constexpr ArtRow pictureRows[] = {
    // Outside
    {.name = "bg_ghosthouse_yard", .landscape = views::yard, .size = {320, 540}, .outline = false},
    {.name = "bg_ghosthouse_house", .paint = paintHouse, .outline = false, .pivot = {0.5f, 0.015f}},
    {.name = "bg_ghosthouse_window", .recipe = hauntedWindow, .frames = 3, .seconds = 1.8f},
    {.name = "bg_ghosthouse_window_on", .recipe = "b -11 -14 22 28 brown; R -9 -12 18 24 yellow; R -1 -12 2 24 brown; R -9 -2 18 2 brown; |P red 9 -12 3 -12 9 4; b -13 12 26 4 steel"},
    {.name = "bg_ghosthouse_grave", .recipe = "e 0 -5 11 9 stone; r -11 -5 22 17 stone; A 0 -5 3.4 270 540 2 coal; R -1 -2 2 3 coal; R -1 3 2 2 coal; e 0 13 16 3 forest"},
    {.name = "bg_ghosthouse_grave_on", .recipe = "e 0 2 19 5 green; b -14 -4 28 7 silver; |e 17 -1 2 2 pink"},
    {.name = "episode_ghosthouse_bg_thunder",
     .recipe = "@13 P white 8 -80 20 -80 4 -30 16 -32 -6 20 4 18 -18 76 -8 28 -18 30 0 -22 -10 -20; @13 L 4 -30 -24 -8 2 ice; @13 L 0 20 22 44 2 ice;"
               "@24 P lilac 11 -80 16 -80 0 -26 10 -28 -10 24 0 22 -16 70 -5 25 -14 27 4 -24 -5 -23",
     .size = {60, 164}, .outline = false, .frames = 4, .seconds = 0.45f, .repeat = art::Once},
    {.name = "bg_ghosthouse_ghost_icon", .from = "bg_ghosthouse_icon_ghost", .motion = art::Bob, .seconds = 0.6f},

    // The room
    {.name = "bg_ghosthouse_room_strip", .paint = paintWall<128, 980, 573>, .outline = false},
    standing("bg_ghosthouse_room_window", "b -32 -96 64 92 brown; R -27 -91 54 82 navy; E 10 -72 10 10 cream; E 14 -75 8 8 navy; R -1 -91 2 82 brown; R -27 -52 54 2 brown;"
                                          "@1 |p crimson 38 -100 14 -100 28 -50 26 -8 38 -4; @2 |p crimson 38 -100 14 -100 26 -50 21 -12 38 -4; l -42 -100 42 -100 3 gold; b -36 -6 72 6 wood", 2),
    {.name = "bg_ghosthouse_light", .paint = paintCandleLight, .outline = false},
    {.name = "bg_ghosthouse_room_eyes", .recipe = "@1234 |P yellow 3 2 11 -3 10 3 5 4; @12 R 6 0 2 4 ink; @12 R -7 0 2 4 ink; @34 R 4 1 2 3 ink; @34 R -9 -1 2 4 ink; @5 |L 3 3 10 2 1 gold-",
     .size = {26, 12}, .outline = false, .frames = 6, .seconds = 3},
    {.name = "bg_ghosthouse_room_glimmer", .recipe = "@1 S -14 -10 3 mint; @2 S -14 -13 4 mint; @23 S 15 4 3 ice; @3 S 4 -20 3 mint; @4 S 4 -23 4 ice; @4 S -8 14 3 mint",
     .size = {44, 56}, .outline = false, .frames = 4, .seconds = 1},
    {.name = "bg_ghosthouse_room_web", .recipe = "L 0 -34 0 44 1 silver; L -34 0 34 0 1 silver; |L -24 -24 24 24 1 silver; A 0 0 10 0 360 1 silver; A 0 0 19 0 360 1 silver;"
                                                 "A 0 0 28 0 360 1 silver; |L 0 48 9 44 1 ink; |L 0 48 9 53 1 ink; E 0 48 5 5 black; |R 1 47 2 2 red", .outline = false, .pivot = art::feet},
    standing("bg_ghosthouse_room_shelf", "|p brown 22 -8 30 -8 26 2; b -40 -12 80 5 wood"),
    standing("bg_ghosthouse_room_dresser", "|r 26 -8 8 8 brown; r -38 -142 76 136 brown; b -42 -147 84 7 wood; |r 2 -134 30 78 wood; |E 7 -92 2 2 gold; r -32 -50 64 17 wood;"
                                           "r -32 -29 64 17 wood; E 0 -42 3 2 gold; E 0 -21 3 2 gold"),
    standing("bg_ghosthouse_room_armchair", "|r 26 -14 7 14 brown; o 0 -82 32 38 forest; |E 12 -100 1.6 1.6 forest=; E 0 -88 1.6 1.6 forest=; b -32 -58 64 46 forest; b -29 -60 58 16 green; |o 35 -46 9 26 green"),
    standing("bg_ghosthouse_room_clock", "b -22 -22 44 22 brown; r -17 -120 34 100 brown; e 0 -134 24 25 brown; e 0 -134 17 17 cream; L 0 -134 0 -147 1.4 ink; L 0 -134 -3 -144 2 ink; R -11 -104 22 74 black;"
                                         "@1 L 0 -104 -5 -50 1 gold; @1 e -5 -46 5 5 gold; @2 L 0 -104 5 -50 1 gold; @2 e 5 -46 5 5 gold", 2),
    standing("bg_ghosthouse_room_fireplace", "r -54 -86 108 86 stone; &R -54 -66 108 1 stone=; |&R 36 -44 18 1 stone=; |&R 36 -22 18 1 stone=; b -62 -94 124 10 wood; E 0 -42 34 20 black; R -34 -42 68 42 black;"
                                             "@1 P teal -20 -4 -14 -32 -6 -22 2 -46 10 -24 17 -30 20 -4; @2 P teal -20 -4 -16 -26 -5 -44 3 -24 13 -38 20 -4; P mint -9 -4 0 -24 9 -4; l -22 -4 22 -5 6 brown", 2),
    standing("bg_ghosthouse_room_rug", "e 0 0 100 32 crimson; &E 0 0 90 27 gold; &E 0 0 86 25 crimson; &E 0 0 40 11 purple"),
    standing("bg_ghosthouse_room_table", "l 0 -50 0 -8 7 brown; |l 0 -10 18 -2 5 brown; b -36 -58 72 8 wood; p silver -26 -59 26 -59 20 -40 10 -45 0 -38 -12 -45 -22 -39; e 0 -61 9 3 gold; r -3 -80 6 18 cream;"
                                         "@1 e 0 -86 3 6 yellow; @2 e 1 -85 3 5 gold", 2),
    {.name = "bg_ghosthouse_room1_mirror", .recipe = mirror},
    moving("episode_ghosthouse_room_mirror_on", "bg_ghosthouse_room1_mirror", art::Shake),
    {.name = "bg_ghosthouse_room1_radio", .recipe = radio},
    moving("episode_ghosthouse_room_radio_on", "bg_ghosthouse_room1_radio", art::Shake),
    {.name = "bg_ghosthouse_room1_jug", .recipe = jug},
    moving("episode_ghosthouse_room_jug_on", "bg_ghosthouse_room1_jug", art::Shake),
    {.name = "bg_ghosthouse_room1_teddybear", .recipe = teddybear},
    moving("episode_ghosthouse_room_teddybear_on", "bg_ghosthouse_room1_teddybear", art::Shake),
    {.name = "bg_ghosthouse_room1_stand", .recipe = standLamp},
    moving("episode_ghosthouse_room_stand_on", "bg_ghosthouse_room1_stand", art::Shake),
    {.name = "bg_ghosthouse_room1_shirt", .recipe = shirt},
    moving("episode_ghosthouse_room_shirt_on", "bg_ghosthouse_room1_shirt", art::Shake),
    {.name = "bg_ghosthouse_room1_ball", .recipe = ball},
    moving("episode_ghosthouse_room_ball_on", "bg_ghosthouse_room1_ball", art::Shake),
    {.name = "bg_ghosthouse_room1_frame", .recipe = portrait},
    moving("episode_ghosthouse_room_frame_on", "bg_ghosthouse_room1_frame", art::Shake),
    {.name = "bg_ghosthouse_room1_shoes", .recipe = shoes},
    moving("episode_ghosthouse_room_shoes_on", "bg_ghosthouse_room1_shoes", art::Shake),
    {.name = "bg_ghosthouse_room1_book", .recipe = book},
    moving("episode_ghosthouse_room_book_on", "bg_ghosthouse_room1_book", art::Shake),
    {.name = "bg_ghosthouse_room1_mitt", .recipe = mitt},
    moving("episode_ghosthouse_room_mitt_on", "bg_ghosthouse_room1_mitt", art::Shake),

    // The search: a ring, and two hands whose rods close in
    {.name = "bg_ghosthouse_point", .recipe = "|A 0 0 36 20 70 2 cream; |A 0 0 36 110 160 2 cream; @1 |L 32 0 41 0 2 cream; @2 |L 29 0 38 0 2 cream; @1 L 0 -32 0 -41 2 cream;"
                                              "@2 L 0 -29 0 -38 2 cream; @1 L 0 32 0 41 2 cream; @2 L 0 29 0 38 2 cream", .size = {90, 90}, .frames = 2, .seconds = 0.6f},
    {.name = "bg_ghosthouse_point_full", .recipe = "A 0 0 36 0 360 4 mint", .size = {90, 90}},
    {.name = "ghosthouse_fists", .recipe = "|l 44 24 56 60 22 coal; |l 41 17 43 21 21 white; |o 37 6 12 11 peach; |L 28 2 36 2 1 peach=; |L 28 7 36 7 1 peach=; |e 32 -3 6 4 peach", .size = {150, 120}},
    rods("bg_ghosthouse_hand_idle", "@1 |l 36 0 42 -48 3 gold; @2 |l 36 0 45 -47 3 gold; i 0 0 ghosthouse_fists", 0.6f),
    rods("bg_ghosthouse_hand_detect", "@1 |l 36 0 22 -47 3 gold; @2 |l 36 0 12 -43 3 gold; @2 t 0 -48 5; i 0 0 ghosthouse_fists", 0.3f),
    rods("bg_ghosthouse_hand_find", "@1 |l 36 0 -8 -36 3 yellow; @2 |l 36 0 -12 -32 3 yellow; @1 s 0 -31 10 mint; @2 s 0 -27 14 white; @2 |t 22 -44 5; i 0 0 ghosthouse_fists", 0.15f),
    {.name = "bg_ghosthouse_pin", .recipe = "p cream 0 -4 5 3 -5 3"},

    // The ghosts: on the stairs, in the room, and as icons
    {.name = "ghosthouse_ghost", .person = "hands=wide head=ghost face=wide hat=nightcap:blue top=stripes:white:sky legs=ghostskirt gloves=white"},
    big("ghosthouse_big_ghost", plainGhost, "white"),
    face("bg_ghosthouse_icon_ghost", plainGhost, "white"),
    moving("episode_ghosthouse_room_ghost_on", "ghosthouse_big_ghost_1", art::Appear, 0.7f),
    moving("episode_ghosthouse_room_ghost_idle", "ghosthouse_big_ghost_1", art::Bob),
    moving("episode_ghosthouse_room_ghost_damage", "ghosthouse_big_ghost_2", art::Sway),
    {.name = "ghosthouse_ghostboxer", .person = "hands=guard head=ghost face=angry hat=headband:red top=plain:white legs=ghostskirt tool=glove:red tool2=glove:red"},
    big("ghosthouse_big_ghostboxer", boxerGhost, "white"),
    face("bg_ghosthouse_icon_ghostboxer", boxerGhost, "white"),
    moving("episode_ghosthouse_room_ghostboxer_on", "ghosthouse_big_ghostboxer_1", art::Appear, 0.7f),
    moving("episode_ghosthouse_room_ghostboxer_idle", "ghosthouse_big_ghostboxer_1", art::Bob),
    moving("episode_ghosthouse_room_ghostboxer_damage", "ghosthouse_big_ghostboxer_2", art::Sway),
    {.name = "ghosthouse_shamandoll", .person = "size=kid hands=wide skin=khaki face=stitched top=plain:khaki legs=long:khaki shoes=bare"},
    big("ghosthouse_big_shamandoll", dollGhost),
    face("bg_ghosthouse_icon_shamandoll", dollGhost),
    moving("episode_ghosthouse_room_shamandoll_on", "ghosthouse_big_shamandoll_1", art::Appear, 0.7f),
    moving("episode_ghosthouse_room_shamandoll_idle", "ghosthouse_big_shamandoll_1", art::Bob),
    moving("episode_ghosthouse_room_shamandoll_damage", "ghosthouse_big_shamandoll_2", art::Sway),
    {.name = "ghosthouse_ghostgirl", .person = "as=ghostgirl"},
    big("ghosthouse_big_ghostgirl", girlGhost),
    face("bg_ghosthouse_icon_ghostgirl", girlGhost),
    moving("episode_ghosthouse_room_ghostgirl_on", "ghosthouse_big_ghostgirl_1", art::Appear, 0.7f),
    moving("episode_ghosthouse_room_ghostgirl_idle", "ghosthouse_big_ghostgirl_1", art::Bob),
    moving("episode_ghosthouse_room_ghostgirl_damage", "ghosthouse_big_ghostgirl_2", art::Sway),
    {.name = "ghosthouse_ghostking", .person = "size=big head=ghost:ice face=angry extra=beard:silver hat=crown top=plain:ice legs=ghostskirt:ice gloves=ice back=cape:crimson tool=scepter"},
    big("ghosthouse_big_ghostking", kingGhost, "ice"),
    face("bg_ghosthouse_icon_ghostking", kingGhost, "ice"),
    moving("episode_ghosthouse_room_ghostking_on", "ghosthouse_big_ghostking_1", art::Appear, 0.7f),
    moving("episode_ghosthouse_room_ghostking_idle", "ghosthouse_big_ghostking_1", art::Bob),
    moving("episode_ghosthouse_room_ghostking_damage", "ghosthouse_big_ghostking_2", art::Sway),

    // The run, its result, and the opening
    {.name = "bg_ghosthouse_gauge_effect", .recipe = "@1 s 0 0 12 white; @2 s 0 0 20 yellow; @3 A 0 0 20 0 360 3 yellow; @4 |t 20 -16 4; @4 |t 18 18 3",
     .size = {56, 56}, .outline = false, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
    {.name = "bg_ghosthouse_levelup", .recipe = "@1 |p lime 66 0 76 12 56 12; @2 |p lime 66 -8 76 4 56 4; @3 |p lime 66 -16 76 -4 56 -4; @34 |t 44 -20 6; @4 |t 66 -18 7",
     .size = {164, 60}, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_ghosthouse_result", .paint = paintWall<180, 100, 84>, .size = {180, 100}, .corners = 5},
    {.name = "ghosthouse_opening_outside", .landscape = views::gate,
     .recipe = "i 0 -20 bg_ghosthouse_house; |i 72 52 bg_ghosthouse_window_1; |i 40 52 bg_ghosthouse_window_1; |i 72 7 bg_ghosthouse_window_1; |i 40 7 bg_ghosthouse_window_1;"
               "i 0 7 bg_ghosthouse_window_1; i 0 -32 bg_ghosthouse_window_1; i 0 -70 bg_ghosthouse_window_2", .size = {220, 220}, .outline = false},
    {.name = "ghosthouse_opening_inside", .paint = paintWall<220, 220, 170>,
     .recipe = "i 10 -44 bg_ghosthouse_room_window; i -80 -12 bg_ghosthouse_room_clock; i 84 -70 bg_ghosthouse_room_web; i 0 92 bg_ghosthouse_room_rug", .size = {220, 220}, .outline = false},
};

// The first text may hold several names parted by spaces, which then share one sound: the search's
// detect sound also serves both openings. Rows with like borrow a sound by its name and have no
// recipe. They name their fields because they skip the one in between.
constexpr SoundRow soundRows[] = {
    {"sound_ghosthouse_door eventghosthouse/ghosthouse_opening1_3", "saw 0 0.6 240 1.7 0.4 0.2; saw 0.5 0.25 420 0.8 0.3; wood 0.85 0.15 90 0.7"},
    {"sound_ghosthouse_detect eventghosthouse/ghosthouse_opening1_4 eventghosthouse/ghosthouse_opening2_4",
     "sine 0 0.4 a4 1.06 0.5 0.15; sine 0.35 0.4 c5 1.06 0.6 0.15; sine 0.7 0.7 e5 1.06 0.7 0.2"},
    {"sound_ghosthouse_find eventghosthouse/ghosthouse_opening1_6 eventghosthouse/ghosthouse_opening2_5",
     "noise 0 0.25 900 2 0.5; sine 0.05 0.35 330 2.2; sine 0.4 0.6 720 0.5; triangle 0.4 0.6 735 0.5 0.4"},
    {"sound_ghosthouse_hit eventghosthouse/ghosthouse_opening2_2", "noise 0 0.07 1400 0.4; wood 0 0.1 180 0.6; bell 0.04 0.4 a5; sine 0.1 0.4 800 0.4 0.5"},
    {"eventghosthouse/ghosthouse_opening1_1", "triangle 0 0.15 c5; triangle 0.2 0.15 e5; triangle 0.4 0.15 g5; triangle 0.7 0.7 f#5 0.94"},
    {.name = "eventghosthouse/ghosthouse_opening1_2", .like = "thunder"},
    {"eventghosthouse/ghosthouse_opening1_5", "wood 0 0.04 700; wood 0.08 0.04 820; wood 0.16 0.04 660; wood 0.24 0.04 880; wood 0.32 0.04 720"},
    {"eventghosthouse/ghosthouse_opening2_1", "bell 0 1 a3; bell 0.8 1.2 a3"},
    {.name = "eventghosthouse/ghosthouse_opening2_3", .like = "unlock"},
    {.name = "eventghosthouse/ghosthouse_opening2_6", .like = "start"},
};
// clang-format on

}

// The tables are private to this source, and these views are the way to them. A span doesn't own
// its rows; that holds here because the arrays live as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
