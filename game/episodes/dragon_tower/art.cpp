/*
 * Holds the pictures and sounds of the dragon tower, nearly all of them as data. Landscapes are
 * functions that return a backdrop in layers, drawings are strings of steps parted by semicolons,
 * and the table of pictures gives them the names by which other code and other drawings ask for
 * them. Heights in the drawings grow downwards, so what stands on 0 is drawn at negative y,
 * whereas landscapes measure theirs up from the lower edge. Larger pictures are put together from
 * smaller ones by name. Only the map's tower has its recipe built in a loop.
 */
#include "game/episodes/dragon_tower/art.h"

#include <string>

namespace dragon_tower {
namespace {

// clang-format off

// --- Places

namespace views {
using namespace art::shape;

// From the gate down to the lower edge, wider as it comes nearer.
void carpet(art::Scenery& scene, const art::Tones& t, int x, int y, int size)
{
    // Each wedge covers the middle of the one before, so this order leaves two borders showing.
    // For size 26 the widths at the lower edge are 156, 152 and 142, and at the far end 26, 24 and
    // 20: the borders thin out with distance as the carpet does. A size of 6 or less would leave
    // the inner wedge no width at the far end.
    scene.wedge(x, 0, size * 6, size, y, t.dark);
    scene.wedge(x, 0, size * 6 - 4, size - 2, y, t.other);
    scene.wedge(x, 0, size * 6 - 14, size - 6, y, t.base);
}

art::Landscape moor()
{
    // The layers go from the moon to the carpet in front, so a new one has to stand in the list at
    // its depth. After the shape come x, y and size, as carpet takes them: 160 is the middle of a
    // picture 320 wide, and 222 is where the carpet ends. An eighth entry is the step to the next
    // copy, as with the firs, every 23 from x 8.
    return {.sky = {0xf8c080, 0xf8c080, 0xf8c080, 0xf8a070, 0xc86880, 0x70488c, 0x382c68, 0x241c50},
            .ground = {{moon, 232, 404, 20, 0xffe9c0, 0xffffff, 0}, {cloud, 70, 390, 24, 0xb078a0, 0xe0a0a8, 40},
                       {cloud, 262, 340, 20, 0xe09090, 0xf8c0a0, 40}, {peaks, 0, 250, 50, 0x8c5888, 0xf8d0c0, 90},
                       {hills, 0, 238, 16, 0x584878, 0x584878, 50}, {fir, 8, 224, 30, 0x384868, 0x384868, 40, 23},
                       {meadow, 0, 228, 0, 0x50785c, 0xf0c060, 0}, {paving, 0, 196, 0, 0x9c8494, 0x7c6478, 0},
                       {fence, 0, 222, 11, 0x685878, 0xffffff, 20, 90}, {bareTree, 54, 206, 58, 0x483858, 0x483858, 10},
                       {bareTree, 270, 208, 50, 0x483858, 0x483858, 10}, {bush, 4, 198, 9, 0x487058, 0xf0c060, 0, 44},
                       {rock, 56, 194, 12, 0x988ca0, 0xffffff, 0, 206}, {carpet, 160, 222, 26, 0xa84058, 0xe8b050, 0}},
            .strewn = {{stars, 0.66f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape summit()
{
    // The cloud banks step down from 190 to 40 as they come nearer, each hiding the foot of the
    // one behind it. The moon is 84 in size, against 20 over the moor, and needs to stay first to
    // sink behind them.
    return {.sky = {0xf8d0a0, 0xf8d0a0, 0xf09078, 0xa04878, 0x482c68, 0x1c1840},
            .ground = {{moon, 160, 290, 84, 0xffd8a0, 0xffffff, 40}, {cloudBank, 0, 190, 30, 0xe8a0a0, 0xf8d0b8, 50},
                       {cloudBank, 0, 158, 34, 0xf8d0c0, 0xffffff, 10}, {cloudBank, 0, 100, 40, 0xf8e4d8, 0xffffff, 0},
                       {cloudBank, 0, 40, 40, 0xf8e4d8, 0xffffff, 0}},
            .strewn = {{stars, 0.55f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape afar()
{
    // Used for two pictures, 120 and 100 high, so the horizon is kept low, at 30 and less, and the
    // tower has the sky to itself. The stars are strewn between fractions of the height and so fit
    // both.
    return {.sky = {0xf8c080, 0xe08078, 0x70488c, 0x382c68},
            .ground = {{peaks, 0, 30, 30, 0x8c5888, 0xf8d0c0, 90}, {fir, 4, 16, 20, 0x384868, 0x384868, 40, 17},
                       {meadow, 0, 18, 0, 0x50785c, 0xf0c060, 0}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape heights()
{
    // The backdrop of the map's tower, 490 high. The land stays near the foot, at 56 and 42, and
    // the clouds are strewn from 0.2 to 0.7 of the height, so the tower rises past them into the
    // stars.
    return {.sky = {0xf8c080, 0xf09878, 0xc86880, 0x70488c, 0x382c68, 0x1c1840},
            .ground = {{peaks, 0, 56, 40, 0x8c5888, 0xf8d0c0, 90}, {meadow, 0, 42, 0, 0x50785c, 0xf0c060, 0}},
            .strewn = {{cloud, 0.2f, 0.7f, 40, 18, 0xe0a0a8, 0xf8d0c0, 50}, {stars, 0.55f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// What tells one room from another; hall supplies the layout they share.
struct HallColors
{
    // The rooms fill these by position and they are all of one type, so a changed order still
    // compiles and merely paints the wrong things. In the treasury 0x9c6870 is wallTop and
    // 0xe8b888 is wall.
    std::uint32_t wallTop, wall, glass, cloth, flame, tile, otherTile;
};

// A room inside the tower. Its floor begins a little above the dais.
art::Landscape hall(const HallColors& c)
{
    // Banners and torches come in pairs placed evenly about the middle: a banner at 66 and the
    // next 188 further at 254, which is 66 from the right edge of 320; torches at 94 and 226.
    // Moving one means changing its step as well. The floor reaches up to 250 and the carpet only
    // to 222, so a strip of tiles shows behind its end. Carpet and banners share the cloth colour.
    return {.sky = {c.wall, c.wall, c.wall, c.wall, c.wallTop},
            .ground = {{archWindow, 160, 318, 128, c.wallTop, c.glass, 0}, {banner, 66, 322, 76, c.cloth, 0xf8d070, 0, 188},
                       {torch, 94, 272, 22, 0x6c4c60, c.flame, 0, 132}, {checker, 0, 250, 0, c.tile, c.otherTile, 0},
                       {carpet, 160, 222, 26, c.cloth, 0xe8b050, 0}},
            .wall = stoneWall, .wallColor = c.wallTop, .wallSecond = c.wall};
}
// The table of pictures takes landscapes as functions without arguments, so each room wraps hall
// with its own colours instead of being a row of numbers there.
art::Landscape treasury() { return hall({0x9c6870, 0xe8b888, 0x78c8f0, 0xc84058, 0xfca050, 0xf8e0b8, 0xe0b890}); }
art::Landscape guildHall() { return hall({0x7868a8, 0xc8b8e0, 0xf8b878, 0x4070c8, 0xfca050, 0xf0e4e8, 0xc0b0d8}); }
art::Landscape lair() { return hall({0x582850, 0xa84858, 0xf8a040, 0x483060, 0xa8f070, 0xc06860, 0x984858}); }
art::Landscape shrine() { return hall({0x387898, 0x88d0c8, 0x5058b8, 0x7858c0, 0xa8e8ff, 0xe0f8f0, 0xa8d8d8}); }

art::Landscape dungeon()
{
    // The treasury's colours and furniture once more, but with places of its own, because the
    // quest's picture is 220 by 156 and hall is laid out for 320 by 540. The pairs again mirror
    // about the middle: banners at 28 and 192, torches at 66 and 154.
    return {.sky = {0xe8b888, 0xb07878},
            .ground = {{archWindow, 110, 96, 56, 0x9c6870, 0x78c8f0, 0}, {banner, 28, 112, 44, 0xc84058, 0xf8d070, 0, 164},
                       {torch, 66, 112, 16, 0x6c4c60, 0xfca050, 0, 88}, {checker, 0, 46, 0, 0xf8e0b8, 0xe0b890, 0}},
            .wall = stoneWall, .wallColor = 0x9c6870, .wallSecond = 0xe8b888};
}
}

// --- The tower, standing on 0, 0: four storeys with a ledge each

constexpr std::string_view towerWalls =
    "r -24 -146 48 34 stone; &R -24 -138 48 1 stone-; &R -24 -118 48 1 stone-; |&R 9 -145 1 7 stone-;"
    "r -29 -112 58 32 stone; &R -29 -104 58 1 stone-; &R -29 -88 58 1 stone-; |&R 20 -103 1 15 stone-; &R 0 -111 1 7 stone-;"
    "r -34 -80 68 37 stone; &R -34 -71 68 1 stone-; &R -34 -53 68 1 stone-; |&R 27 -70 1 17 stone-; |&R 9 -79 1 8 stone-; |&R 14 -52 1 8 stone-;"
    "p stone -40 -43 40 -43 45 0 -45 0; &R -45 -33 90 1 stone-; &R -45 -11 90 1 stone-; |&R 34 -32 1 21 stone-; |&R 20 -42 1 9 stone-;"
    "|&R 27 -10 1 10 stone-; |&E 40 -2 9 6 moss; &E -33 -38 8 3 moss;"
    "b -62 -44 124 5 grey; |p grey 40 -39 52 -39 41 -29; b -53 -81 106 5 grey; |p grey 34 -76 44 -76 34 -67;"
    "b -47 -113 94 5 grey; |p grey 29 -108 38 -108 29 -100;"
    "|r 22 -156 8 9 grey; |r 5 -156 9 9 grey; b -31 -149 62 7 grey;"
    "o 0 -20 15 14 grey; R -15 -20 30 20 grey; O 0 -19 11 11 brown; R -11 -19 22 19 brown; R 0 -30 1 30 brown=; |R 6 -27 1 27 brown-;"
    "R -11 -18 22 2 coal; R -11 -7 22 2 coal; |E 3 -12 1.4 1.4 gold; e 0 -35 3 3 red; b -20 -1 40 4 grey;"
    "|p crimson 48 -39 57 -39 57 -17 52.5 -22 48 -17; |&E 52.5 -31 2 3 gold";

// Kept apart from the walls because the hub lights its windows one by one as separate sprites;
// only the distant tower wears this set. On the lower three storeys the two agree at three hub
// units to one here, with y turned round: 24, -22 is {72, 66} in _updateDragontowerDeco, and the
// bar in front gives the twin at -72. If the walls change shape, both sets have to follow, and so
// do the upper windows that towerFace paints over in lava.
constexpr std::string_view towerWindows =
    "|O 24 -22 4 7 gold; |O 18 -62 4 7 gold; O 0 -62 4 7 gold; |O 10 -96 4 7 gold; |O 12 -127 4 7 gold;";

// It has opened its eyes.
constexpr std::string_view towerFace =
    "|P ink 4 -58 26 -72 24 -54; |P yellow 7 -58 24 -68 22 -56; |R 16 -63 3 7 red;"
    "O 0 -17 24 15 ink; E 0 -9 13 6 lava; |P white 2 -31 10 -31 6 -21; |P white 11 -30 20 -26 15 -17; |P white 12 -4 21 -9 17 -15;"
    "|O 10 -96 4 7 lava; |O 12 -127 4 7 lava";

// Only what shows above the battlements.
constexpr std::string_view roofDragon =
    "@1 |p crimson 8 4 26 -24 58 -16 49 -8 48 4 38 0 32 12 22 8; @1 |l 8 2 26 -24 3 red; @1 |l 26 -24 58 -16 2 red; @1 |L 26 -22 47 2 1 crimson=; @1 |L 26 -22 31 9 1 crimson=;"
    "@2 |p crimson 8 4 28 -19 60 -7 50 -1 48 10 38 5 31 15 22 10; @2 |l 8 2 28 -19 3 red; @2 |l 28 -19 60 -7 2 red; @2 |L 28 -17 47 8 1 crimson=; @2 |L 28 -17 31 12 1 crimson=;"
    "o 0 9 16 16 red; &E 0 12 9 13 gold; &R -9 7 18 1 gold-; &R -9 12 18 1 gold-; |p cream 5 -18 14 -29 12 -14; |p red 10 -14 20 -15 12 -6;"
    "o 0 -11 13 10 red; o 0 -4 9 6 red; |E 3 -6 1 1.2 ink; |P yellow 3 -12 10 -16 9 -10; |R 6 -14 1 4 ink; R -6 -1 12 1 ink; |P white 3 0 6 0 4.5 4";

// The map's tower, a storey for every hundred floors.
Image paintMapTower(int)
{
    // The dragon goes first, so that the storeys painted after it cover its lower part.
    std::string recipe = "i 0 -194 bg_dragontower_dragon;";
    // Ten storeys and a ground floor, painted from the top down so that each ledge covers the foot
    // of the wall above it. Storey 10 has its wall from -178 to -140, and the ledge of storey 9
    // begins at -143, so no gap opens between them.
    for (int storey = 10; storey >= 0; --storey) {
        // Multiplying before halving keeps the rounding from adding up: the storeys are 36 and 37
        // apart by turns, with tops at 195, 159, 122 and so on up to -170 for storey 10. Half the
        // width shrinks from 30 at the ground to 20 there.
        const int top = 195 - storey * 73 / 2, half = 30 - storey;
        const auto across = [&](const char* step, int y, int wider, const char* rest) {
            // Writes one centred step from its half width. The ledge of storey 10 comes out as "b
            // -23 -180 46 4 grey;". The brackets matter: they make a std::string first, while
            // `step + " "` would try to add two pointers.
            recipe += step + (" " + std::to_string(-half - wider)) + " " + std::to_string(y) + " " +
                      std::to_string(2 * (half + wider)) + " " + rest + ";";
        };
        // The ground floor's wall is only 20 high and so ends at 207, level with the foot of the
        // door added after the loop, 201 + 6.
        across("r", top - 8, 0, storey == 0 ? "20 stone" : "38 stone");
        across("&R", top + 2, 0, "1 stone-");
        across("&R", top + 22, 0, "1 stone-");
        across("b", top - 10, 3, "4 grey");
        // The ground floor has the door instead of a window.
        if (storey > 0) recipe += "|O 11 " + std::to_string(top + 12) + " 3 6 gold;";
    }
    recipe += "O 0 201 7 7 brown; R -7 201 14 6 brown";
    return art::pictureOf({.landscape = views::heights, .recipe = recipe, .size = {182, 490}}).image;
}

// The letters a and b stand for the colours a row lists in `.colors`, in that order, so one
// drawing makes both the stone and blue floor and the coal and crimson one. It fills the whole
// width from -120 to 120 and inks only its upper and lower edge, which is why those rows turn the
// outline off. The joints are 30 apart, and 105 to the -105 of a slab laid beside it is 30 again,
// so the pattern carries on across the ends.
constexpr std::string_view slab =
    "R -120 -9 240 18 a; R -120 -9 240 3 a+; R -120 -10 240 1 ink; R -120 9 240 1 ink; R -120 1 240 1 a=; R -120 7 240 2 a-;"
    "|R 15 -6 1 7 a=; |R 45 -6 1 7 a=; |R 75 -6 1 7 a=; |R 105 -6 1 7 a=; |R 0 2 1 7 a=; |R 30 2 1 7 a=; |R 60 2 1 7 a=; |R 90 2 1 7 a=;"
    "|P b 22 -6 38 -6 38 12 30 17 22 12; |E 30 4 3 4 gold; |P b 82 -6 98 -6 98 12 90 17 82 12; |E 90 4 3 4 gold";

// Only the board takes the row's colour; the post is brown on both signs. The board reaches down
// to -22 and so covers the top of the post at -24.
constexpr std::string_view signpost =
    "|r 13 -24 4 24 brown; b -25 -52 50 30 a; B -22 -49 44 24 a-; |e 24 -51 2.4 2.4 gold; |e 24 -23 2.4 2.4 gold";

// --- Those who live there

constexpr std::string_view slimeBody =
    "e -11 9 4 2.4 mint; e 11 9 5 2.4 mint; o 0 2 13 9 mint; *; f -2 2 5 angry; p steel -7 -5 -5 -13 6 -13 8 -5; b -9 -6 19 3 steel; l 9 -10 13 -11 2 brown";

// Drawn once as dragontower_demon. The idle, drop and get clips take that picture and add a
// motion, so a change here reaches all three.
constexpr std::string_view demonBody =
    "|p black 12 -8 32 -44 62 -26 52 -18 54 -2 42 -6 38 10 26 2; |L 32 -42 53 -4 1 purple; |L 32 -42 38 8 1 purple;"
    "l 16 30 40 30 3 crimson; l 40 30 46 18 3 crimson; p black 40 20 49 9 53 21; |l 11 28 13 42 11 crimson; |b 7 42 14 6 black;"
    "o 0 14 22 20 crimson; &E 0 18 13 12 red; b -20 27 41 6 black; e 0 30 4 4 gold; |l 20 4 31 16 9 crimson; |e 32 19 6 6 crimson; |r 26 11 10 3 gold;"
    "|p cream 10 -28 24 -36 22 -54 32 -36 20 -20; o 0 -14 22 18 crimson; *; f 0 -15 9 evil; |P white 4 -6 9 -6 6.5 1";

// Shared by the idle and the get clip, which differ only in motion and time.
constexpr std::string_view spiritBody =
    "|p ice 10 0 40 -22 44 -6 36 -2 38 8 28 8 26 16; p sky -13 12 13 12 9 28 -2 36 -12 44 -7 30; |l 14 10 26 2 7 sky; |e 28 -3 6 6 sky;"
    "p sky -12 -20 -6 -38 0 -28 8 -42 13 -20; o 0 -6 21 20 sky; *; f 0 -6 8 happy; s 0 19 5 yellow; t -38 -32 5; t 36 28 4";

// The digits after @ are the frames a step belongs to: the lid is shut in 1 to 6 and open in 7 to
// 9, and together they have to cover all nine frames of its row. Steps without digits, such as the
// box itself, are in every frame. The box comes after the lid, the coins and the tickets, so that
// these seem to stand inside it.
constexpr std::string_view chest =
    "@123456 o 0 -36 38 18 brown; @123456 |&R 22 -56 7 30 gold; @123456 &R -38 -44 76 1 brown=;"
    "@789 p brown -38 -34 38 -34 42 -66 -42 -66; @789 P brown= -33 -34 33 -34 36 -61 -36 -61; @789 e 0 -35 33 10 yellow;"
    "@789 |i 17 -42 icon_coin; @789 i 0 -46 icon_ticket;"
    "b -38 -34 77 34 brown; &R -38 -21 77 1 brown=; &R -38 -11 77 1 brown=; |&R 22 -34 7 34 gold; b -40 -36 81 5 gold; b -40 -4 81 4 gold;"
    "o 0 -27 7 8 gold; E 0 -28 2 2 ink; R -1 -28 2 6 ink;"
    "@2 t -30 -52 5; @3 t 32 -48 6; @4 |t 42 -34 5; @56 R -38 -38 76 2 yellow+; @6 |t 30 -38 9; @7 |t 28 -62 7; @8 |t 38 -72 8; @9 |t 46 -76 5; @9 t 0 -74 5";

// Laid at 0, 0 over both of the knight's swords, so their blades have to end at this guard, which
// runs from -10, 1 to -1, 10. The better sword adds its red stone after the hilt, or the guard
// would hide it.
constexpr std::string_view swordHilt = "l -7 7 -11 11 3 brown; l -10 1 -1 10 3 gold; e -12 12 2 2 gold";

// Rows refer to one another and are asked for elsewhere by name, as a string, so a misspelt or
// renamed one isn't noticed when compiling. The waking tower is a chain: walls, the face laid on
// them, the dragon behind, then the idle and get clips taken from the result. Walls and face are
// both given the size 130 by 320 so that they share one middle and the face lands in its place. A
// name with a space in it, as for the attack effect, gives one picture two names.
constexpr ArtRow pictureRows[] = {
    {.name = "bg_dragontower_hub", .landscape = views::moor, .size = {320, 540}},
    {.name = "bg_dragontower_summit", .landscape = views::summit, .size = {320, 540}},
    {.name = "bg_dragontower_treasury", .landscape = views::treasury, .size = {320, 540}},
    {.name = "bg_dragontower_guild", .landscape = views::guildHall, .size = {320, 540}},
    {.name = "bg_dragontower_lair", .landscape = views::lair, .size = {320, 540}},
    {.name = "bg_dragontower_shrine", .landscape = views::shrine, .size = {320, 540}},
    {.name = "bg_dragontower_treasury_prop",
     .recipe = "e 6 -9 17 13 gold; e -8 -4 18 8 gold; i 8 -19 icon_coin; i -12 -7 icon_coin; i 10 -5 icon_gem; e -27 4 4 2 gold; e 24 5 4 2 gold",
     .motion = art::Sparkle, .pivot = art::feet},
    {.name = "bg_dragontower_guild_prop",
     .recipe = "l -7 -24 -12 -48 3 silver; l -14 -32 -4 -34 2 gold; l 6 -24 11 -50 2 wood; p steel 7 -49 13 -60 15 -47;"
               "o 0 -13 15 14 wood; &R -15 -21 30 2 steel; &R -15 -7 30 2 steel; p blue 4 -19 24 -19 24 -5 14 3 4 -5; s 14 -10 5 gold",
     .motion = art::Glint, .pivot = art::feet},
    {.name = "bg_dragontower_lair_prop",
     .recipe = "@1 p orange -12 -26 -9 -44 -3 -37 2 -54 7 -38 11 -43 12 -26; @2 p orange -12 -26 -11 -40 -6 -36 -3 -51 4 -39 9 -47 12 -26;"
               "E 0 -30 6 8 yellow; r -4 -18 9 16 coal; b -12 -4 25 5 coal; p coal -17 -28 17 -28 10 -16 -10 -16; b -18 -29 37 4 gold",
     .frames = 2, .seconds = 0.4f, .pivot = art::feet},
    {.name = "bg_dragontower_shrine_prop",
     .recipe = "|p lilac 4 -2 8 -24 17 -31 20 -20 13 -2; p ice -6 -2 -9 -34 0 -47 9 -34 6 -2; &R 1 -47 9 46 sky; |e 9 -1 11 5 stone",
     .motion = art::Sparkle, .pivot = art::feet},
    {.name = "bg_dragontower_tower", .recipe = towerWalls, .pivot = {0.5f, 0.025f}},
    {.name = "bg_dragontower_dragon", .recipe = roofDragon, .frames = 2, .seconds = 1.2f},
    {.name = "bg_dragontower_window", .recipe = "O 0 0 4 7 gold; @1 E 0 2 2 4 yellow+; @2 E 0 3 2 3 white", .frames = 2, .seconds = 0.8f},
    {.name = "bg_dragontower_window_off", .recipe = "O 0 0 4 7 navy; R -2 -3 1 4 blue"},
    {.name = "bg_dragontower_select", .recipe = "E 0 0 27 8 gold; E 0 0 24 6 yellow+; E 0 0 20 4 gold", .outline = false, .motion = art::Pulse},
    {.name = "bg_dragontower_dais", .recipe = "e 0 8 66 13 grey; e 0 0 62 12 stone; E 0 -1 50 8 crimson; E 0 -1 46 6 red"},
    {.name = "bg_dragontower_quest", .landscape = views::dungeon, .size = {220, 156}, .corners = 5},
    {.name = "bg_dragontower_map", .paint = paintMapTower},
    {.name = "ui_dragontower_bar_icon", .from = "ui_icon_knightbusinessman", .motion = art::Bob, .seconds = 0.6f},
    {.name = "dragontower_far_walls", .recipe = towerWalls, .zoom = 0.46f},
    {.name = "dragontower_far_windows", .recipe = towerWindows, .zoom = 0.46f, .outline = false},
    {.name = "dragontower_far_dragon", .recipe = roofDragon, .zoom = 0.46f},
    {.name = "dragontower_afar", .recipe = "i 0 -40 dragontower_far_dragon; i 0 0 dragontower_far_walls; i 0 1 dragontower_far_windows", .outline = false},
    {.name = "ui_dragontower_popup_view", .landscape = views::afar, .recipe = "i -34 4 dragontower_afar", .size = {180, 120}, .corners = 5},
    {.name = "ui_dragontower_result", .landscape = views::afar, .recipe = "i -48 0 dragontower_afar", .size = {180, 100}, .corners = 5},
    {.name = "ui_dragontower_gameover_arrow", .recipe = "p lime 0 -9 9 1 4 1 4 8 -4 8 -4 1 -9 1", .motion = art::Bob, .seconds = 0.6f},

    // The run
    {.name = "ui_dragontower_floor", .recipe = slab, .colors = "stone,blue", .size = {240, 36}, .outline = false},
    {.name = "ui_dragontower_floor2", .recipe = slab, .colors = "coal,crimson", .size = {240, 36}, .outline = false},
    {.name = "ui_dragontower_floor_sign", .recipe = signpost, .colors = "wood", .pivot = art::feet},
    {.name = "ui_dragontower_floor_sign2", .recipe = signpost, .colors = "crimson", .pivot = art::feet},
    {.name = "ui_dragontower_score_icon",
     .recipe = "p stone -7 -7 7 -7 9 12 -9 12; |r 6 -13 4 5 grey; r -2 -13 4 5 grey; b -10 -9 21 4 grey; O 0 9 3 4 brown; O 0 -1 2 2.6 gold"},
    {.name = "ui_dragontower_monster_icon", .recipe = slimeBody, .zoom = 0.7f},
    {.name = "event_dragontower_effect_floor_up",
     .recipe = "@1 |t 16 0 8; @2 |t 28 -12 9; @2 |s 14 -26 5 yellow; @3 |t 40 -26 8; @3 |s 20 -44 6 yellow; @4 |t 50 -38 6; @4 |s 26 -58 5 yellow; @5 |t 30 -68 4",
     .size = {120, 150}, .frames = 5, .seconds = 0.5f, .repeat = art::Once},

    {.name = "event_dragontower_slime", .as = art::Creature, .recipe = slimeBody},
    {.name = "event_dragontower_bat", .as = art::Creature,
     .recipe = "|p navy 5 -1 12 -12 20 -8 18 2 15 -1 13 4 10 1 6 6; |p blue 8 -3 8 -14 1 -7; |l 3 8 3 11 2 blue; e 0 0 9 9 blue; f 0 -1 4 evil; |R 2 4 1 2 white",
     .motion = art::Bob},
    {.name = "event_dragontower_skeleton", .as = art::Creature,
     .recipe = "l -13 6 -13 -12 2.4 silver; l -16 3 -10 3 2 brown; |l 3 9 4 15 2.4 cream; l -4 2 -12 6 2 cream; o 0 5 5 5 cream; &R -5 3 10 1 ink; &R -5 6 10 1 ink;"
               "e 8 5 5 6 brown; E 8 5 1.6 1.6 steel; r -5 -3 9 4 cream; o 0 -8 9 7 cream; E -4 -8 2 2.4 ink; E 3 -8 2 2.4 ink; R -4 -8 1 1 red; R 2 -8 1 1 red; G -4 -2 #.#.#.#"},
    {.name = "event_dragontower_plant", .as = art::Creature,
     .recipe = "|l 4 9 7 16 2.4 khaki; |l 9 2 15 -3 2 khaki; |p green 1 -7 6 -18 13 -19 10 -11; p lime -3 -7 -4 -16 0 -22 4 -16 3 -7;"
               "p cream -7 6 7 6 0 15; o 0 1 11 9 cream; &R -11 -8 22 4 magenta; f -1 2 5 angry"},
    {.name = "event_dragontower_wizard", .as = art::Creature,
     .recipe = "l -13 16 -13 -6 2 wood; e -13 -9 3.4 3.4 lime; *; p purple -6 0 6 0 11 16 -10 16; &R -11 13 22 2 gold; l -4 4 -12 5 4 purple;"
               "|p moss 6 -8 14 -11 7 -3; o 0 -6 8 7 moss; p white -6 -2 5 -2 -1 11; f -1 -6 4 evil; o 0 -14 8 4 crimson; e 0 -19 4 3 crimson; e -1 -14 2 2 gold"},
    {.name = "event_dragontower_knight", .as = art::Creature,
     .recipe = "p crimson 2 -2 14 15 2 15; l -14 6 -14 -16 3 silver; l -18 3 -10 3 2 gold; |l 4 10 4 16 4 coal; o 0 5 8 7 coal; &R -8 8 16 2 gold; |e 8 0 4 3 steel;"
               "e -13 6 3 3 coal; |p cream 6 -12 12 -21 9 -8; o 0 -8 8 8 coal; *; R -7 -8 11 3 ink; R -5 -7 2 1 red; R 0 -7 2 1 red"},

    // Milestones
    {.name = "event_dragontower_box", .recipe = chest, .frames = 9, .seconds = 1.5f, .repeat = art::Once, .pivot = art::feet},
    {.name = "dragontower_demon", .recipe = demonBody, .pivot = art::feet},
    {.name = "event_dragontower_demon_idle", .from = "dragontower_demon", .motion = art::Breathe, .pivot = art::feet},
    {.name = "event_dragontower_demon_drop", .from = "dragontower_demon", .motion = art::Flinch, .seconds = 0.2f, .pivot = art::feet},
    {.name = "event_dragontower_demon_get", .from = "dragontower_demon", .motion = art::Topple, .seconds = 1, .pivot = art::feet},
    {.name = "event_dragontower_buffspirit_idle", .recipe = spiritBody, .motion = art::Bob},
    {.name = "event_dragontower_buffspirit_get", .recipe = spiritBody, .motion = art::Burst, .seconds = 0.9f},
    {.name = "dragontower_waking_walls", .recipe = towerWalls, .size = {130, 320}},
    {.name = "dragontower_waking_face", .from = "dragontower_waking_walls", .recipe = towerFace, .size = {130, 320}, .outline = false},
    {.name = "dragontower_awake", .recipe = "i 0 -168 bg_dragontower_dragon; i 0 0 dragontower_waking_face", .outline = false},
    {.name = "event_dragontower_idle", .from = "dragontower_awake", .motion = art::Breathe, .pivot = art::feet},
    {.name = "event_dragontower_get", .from = "dragontower_awake", .motion = art::Topple, .seconds = 1.4f, .pivot = art::feet},
    {.name = "event_dragontower_effect_attack event_dragontower_effect",
     .recipe = "@1 P white 30 -32 4 2 -2 -4; @2 P yellow 34 -36 7 7 -34 36 -7 -7; @2 P white 30 -32 3 3 -30 32 -3 -3; @2 t 0 0 16; @3 |t 22 -14 8; @3 |s 18 20 5 yellow; @4 |t 34 -22 4; @4 |t 28 30 4",
     .size = {90, 90}, .frames = 4, .seconds = 0.24f, .repeat = art::Once},
    {.name = "event_dragontower_levelup",
     .recipe = "@1 E 0 0 30 8 yellow+; @2 R -6 -110 12 110 white; @3 R -20 -110 40 110 yellow+; @3 R -12 -110 24 110 white; @45 R -28 -110 56 110 yellow+; @45 R -20 -110 40 110 white;"
               "@2345 E 0 0 34 9 white; @4 |s 36 -20 6 yellow; @5 |s 40 -44 6 yellow; @6 |R 14 -110 5 110 yellow+; @6 |s 42 -66 6 yellow; @7 |t 42 -82 7; @7 |t 18 -50 6; @7 t 0 -92 8",
     .size = {110, 224}, .outline = false, .frames = 7, .seconds = 1.1f, .repeat = art::Once},

    // Weapons
    {.name = "dragontower_hilt", .recipe = swordHilt, .size = {30, 30}},
    {.name = "ui_dragontower_weapon_knight1", .recipe = "p silver -7 3 7 -11 12 -12 11 -7 -3 7; &L -5 5 10 -10 1 white; i 0 0 dragontower_hilt"},
    {.name = "ui_dragontower_weapon_knight2", .recipe = "p ice -9 1 4 -12 13 -13 12 -4 -1 9; &L -5 5 8 -8 2 blue; i 0 0 dragontower_hilt; e -5 5 2 2 red; t -7 -9 3"},
    {.name = "ui_dragontower_weapon_healer1", .recipe = "l -11 11 4 -4 3 gold; a 6 -6 6 0 360 2.4 gold; e 6 -6 3 3 mint; *"},
    {.name = "ui_dragontower_weapon_healer2", .recipe = "l -11 11 3 -3 3.4 wood; p orange 0 -5 3 -14 7 -10 13 -14 13 -4 5 1; e 6 -6 4.6 4.6 red; *; l -2 -2 2 2 3 gold; t -7 -9 3"},
    {.name = "ui_dragontower_weapon_thief1", .recipe = "l -3 3 -9 9 3.4 green; p silver -4 0 3 -7 10 -10 7 -2 0 4; l -6 -1 1 6 2.4 brown"},
    {.name = "ui_dragontower_weapon_thief2", .recipe = "|l 5 5 10 10 3.4 crimson; |p steel 6 2 -3 -8 -12 -12 -8 -2 2 6; |l 8 1 1 8 2.4 black; t 0 -11 3"},
};

// A row either spells out its sound or borrows another one with `.like`. In the steps the first
// two numbers are start and length in seconds: the quest's three notes start at 0, 0.1 and 0.2 and
// end at 0.45, one after the other, whereas the three of the knight all start at 0 and sound as
// one clang.
constexpr SoundRow soundRows[] = {
    {"eventdragontower/sound_dragontower", "saw 0 0.7 110 0.6 0.6 0.2; noise 0 0.7 500 0.5 0.4 0.2; bell 0.6 0.8 a3"},
    {"eventdragontower/sound_quest", "square 0 0.1 g4; square 0.1 0.1 c5; square 0.2 0.25 e5"},
    {.name = "eventdragontower/sound_character_select", .like = "equip"},
    {.name = "eventdragontower/sound_hit", .like = "hit"},
    {"eventdragontower/sound_dragontower_effect", "wood 0 0.14 90 0.7; noise 0 0.22 400 0.4"},
    {"eventdragontower/sound_get_dragontower", "noise 0 1.2 300 0.3; saw 0 0.9 130 0.4 0.5; bell 1 0.5 c6"},
    {"eventdragontower/sound_get_buffspirit", "bell 0 0.3 e6; bell 0.15 0.3 g6; bell 0.3 0.3 a6; bell 0.45 0.5 e7"},
    {"eventdragontower/sound_dragontower_levelup", "triangle 0 0.5 c4 4 0.6; square 0.5 0.1 c5; square 0.6 0.1 g5; square 0.7 0.4 c6"},
    {"eventdragontower/sound_up_floor", "bell 0 0.15 c6; bell 0.08 0.15 e6; bell 0.16 0.35 g6"},
    {"eventdragontower/sound_slime", "sine 0 0.14 260 2.4; noise 0 0.04 900 0.6 0.4"},
    {"eventdragontower/sound_bat", "sine 0 0.06 2200 1.4; sine 0.07 0.1 2600 0.7"},
    {"eventdragontower/sound_skeleton", "wood 0 0.05 a5; wood 0.05 0.05 e5; wood 0.1 0.05 g5; wood 0.16 0.06 c5"},
    {"eventdragontower/sound_plant", "noise 0 0.1 2400 0.5; triangle 0.03 0.14 420 0.5"},
    {"eventdragontower/sound_wizard", "sine 0 0.25 1400 0.3; bell 0 0.15 d6"},
    {"eventdragontower/sound_knight", "bell 0 0.25 620; square 0 0.06 310 0.8 0.6; noise 0 0.08 3000"},
};
// clang-format on

}

// These two stand outside the unnamed namespace because they are the way to the tables, which are
// private to the file. A new row is taken in without a change here, as the span gets its length
// from the array.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
