/*
 * Supplies the pictures and sounds of the three dungeon bosses, their run displays, the popup and
 * the result, as constant tables handed out through two spans at the end. Most pictures are recipe
 * strings; banners, beams and spit come from functions that the rows refer to. Rows build on one
 * another by name, either with .from or with an i part inside a recipe, and a suffix such as _1 or
 * _2 picks one frame of a row. Renaming a row or changing its number of frames therefore means
 * following its name through the whole table.
 */
#include "game/modes/dungeons/art.h"

namespace dungeons {
namespace {

using art::Once;

// clang-format off

// Zombie and demon are painted about the middle of this room, with their feet on its lower edge, and hang
// like the climber when he stands or steps.
constexpr art::Size bossRoom{100, 92};
// Pivots are fractions of the picture's room. Standing gives 0.5 + 11 / 100 = 0.61 across, on the
// edge where the feet are; stepping stays in the middle but lies 20 pixels beyond that edge, at
// -20 / 92, about -0.22. Deriving them from bossRoom keeps the pixel distances when the room
// changes, and the float numerators keep the quotients from being cut to whole numbers. The idle
// rows use standing, the composed poses use stepping.
constexpr Vec2 standing{0.5f + 11.0f / bossRoom.width, 0}, stepping{0.5f, -20.0f / bossRoom.height};

// A picture that is held for one step.
constexpr ArtRow stride(std::string_view name, std::string_view pose)
{
    // Paints nothing new: .film names one frame of a pose made elsewhere in the table. Left and
    // right steps are thus the two frames of one pose, as modezombie_high_left shows
    // dungeon_zombie_high_1 and modezombie_high_right shows dungeon_zombie_high_2. A pose used
    // here must keep both frames.
    return {.name = name, .film = pose, .repeat = Once, .events = {{0, 1}}};
}

// --- The zombie: a cleaner of poison, with the barrel on his back. Every hit costs him something.

constexpr std::string_view zombieBody =
    "@1 l 0 12 -24 4 8 moss; @1 e -27 3 5 5 moss; @2 l 0 12 -24 13 8 moss; @2 e -27 13 5 5 moss;"
    "b 13 -2 23 31 yellow; &R 13 4 23 2 coal; &R 13 22 23 2 coal; &E 27 14 5 5 coal; &E 27 14 2 2 yellow;"
    "e 24.5 -2 11 4 lime; l 33 -1 33 7 3 lime; @1 e 23 -10 3 3 lime; @1 e 30 -16 2 2 lime; @2 e 26 -13 3.5 3.5 lime;"
    "@1 l 7 28 15 39 10 navy; @1 e 14 42 8 3.5 coal; @1 l -5 28 -13 34 10 navy; @1 e -17 38 8 4 rot;"
    "@2 l 7 28 3 37 10 navy; @2 e 1 39 8 3.5 coal; @2 l -6 28 -7 39 10 navy; @2 e -11 42 8 3.5 rot;"
    "o 1 18 17 15 purple; &P rot -17 22 -10 19 -7 24 -2 20 2 26 6 22 9 34 -17 34; &E -6 28 1 1 moss-; &L 12 4 14 30 3 brown;"
    "@1 l -5 17 -27 18 8 rot; @1 l 6 12 -6 17 11 purple; @1 e -30 18 6 5 rot; @1 l -33 20 -35 25 3 rot; @1 l -29 21 -30 26 3 rot;"
    "@2 l -5 15 -27 9 8 rot; @2 l 6 12 -6 15 11 purple; @2 e -30 8 6 5 rot; @2 l -33 10 -36 14 3 rot; @2 l -29 11 -31 16 3 rot";

// The face beneath three stages: the helmet, bandaged and brainy heads start from this picture and
// paint over it, so a change here shows in all of them. It also makes the small face on the run
// display, at 0.8 of the size. The composed poses set the head at -4 -11 in the first frame and at
// -5 -9 in the second, so it moves with the step; a new head needs the same middle to sit right on
// the body.
constexpr std::string_view zombieHead =
    "e 20 2 4 5 rot; o 0 0 20 17 rot; &E 13 8 4 3 moss; E -10 -2 7 7 ink; E -10 -2 6 6 yellow+; E -12 -1 2.2 2.6 red;"
    "E 5 -1 4.6 4.6 ink; E 5 -1 3.6 3.6 white; E 4 -1 1.6 1.8 ink; L 1 -7 10 -6 1.6 ink; |R 1 4 1 1 ink;"
    "P ink -14 8 6 7 4 14 -11 15; E -4 14 5 2 crimson; R -11 8 3 3 cream; R -4 7 3 4 cream; R 1 11 2 3 cream;"
    "l -12 14 -12 20 3 lime; L 12 -4 16 6 1 ink; L 11 0 16 -2 1 ink; L 13 4 18 2 1 ink";

// A complete head rather than an overlay, since the usual eyes and mouth must not show through.
// Its first three parts repeat those of zombieHead; keep them alike, or the head changes its
// outline at every hit. It is joined with the second body frame into one pose, which serves the
// damage of all three stages, the drop and the beaten boss of the result.
constexpr std::string_view zombieHurt =
    "e 20 2 4 5 rot; o 0 0 20 17 rot; &E 13 8 4 3 moss; L -15 -7 -6 2 2.4 ink; L -15 2 -6 -7 2.4 ink; L 2 -6 10 1 2.4 ink;"
    "L 2 1 10 -6 2.4 ink; E -3 10 8 5.5 ink; R -7 5 3 3 cream; l -4 13 -7 20 6 pink;"
    "e -3 -16 6 5 pink; e 6 -16 7 5 pink; L 2 -19 6 -14 1 magenta; s -22 -17 4 yellow; s 21 -19 5 yellow";

// --- The demon king; in his rage he takes other colours, and burns.

constexpr std::string_view demonBody =
    "@1 |p b 10 6 26 -22 47 -14 46 12 39 5 35 17 27 9 20 22; @1 |&L 26 -20 35 15 1 b=; @1 |&L 26 -20 45 9 1 b=; @1 |l 12 4 26 -22 3 black;"
    "@2 |p b 10 6 28 -10 48 2 43 26 38 18 31 27 26 18 18 24; @2 |&L 28 -8 31 25 1 b=; @2 |&L 28 -8 42 23 1 b=; @2 |l 12 4 28 -10 3 black;"
    "l 12 30 27 36 3 a; l 27 36 34 30 3 a; p a 30 27 40 24 37 34;"
    "@1 l 7 28 13 39 10 a; @1 b 7 39 13 6 black; @1 l -6 28 -13 33 10 a; @1 b -21 34 13 6 black;"
    "@2 l 7 28 6 35 10 a; @2 b 0 35 13 6 black; @2 l -6 28 -8 39 10 a; @2 b -15 39 13 6 black;"
    "o 0 18 17 14 a; &E -2 19 10 8 c; &R -18 26 36 7 black; e -2 28 5 4 gold; |e 15 8 7 5 gold;"
    "l 17 13 20 22 8 a; e 19 24 5 5 a;"
    "l -31 -16 -31 40 2.6 gold; a -31 -22 7 90 270 2.6 gold; p gold -34 -16 -31 -34 -28 -16; p gold -40 -21 -39 -31 -35 -21;"
    "p gold -27 -21 -23 -31 -22 -21; l -16 13 -27 18 8 a; e -30 17 5 5 a";

// Painted twice, calm and raging, with the colours coming from the row. The letters stand for
// places in the row's list: a is the first and d the fourth. This recipe uses no b or c, yet the
// lists must name four colours for d to be found: "purple,red,red,mint" gives a purple skin and
// mint for d, and the two reds in between are never seen.
constexpr std::string_view demonHead =
    "|p cream 9 -12 19 -18 21 -31 28 -18 25 -8 16 -3; |p a 17 -1 27 -3 18 8; o 0 0 19 16 a;"
    "p gold -10 -13 -11 -24 -5 -19 0 -27 5 -19 11 -24 10 -13; E 0 -17 2 2 sky; p black -4 14 4 14 0 22;"
    "|P ink 2 -2 15 -8 14 3 4 3; |P d 4 -1 14 -5 13 2 5 2; R -10 -2 2 4 ink; R 6 -1 2 3 ink; |L 2 -3 15 -9 2.4 ink;"
    "P ink -13 6 12 6 7 13 -8 13; R -9 7 17 2 white; |P white 5 8 10 7 7 13";

// Names its colours outright and needs no list from the row. The purple has to match the first
// colour of the raging body, because dungeon_demon_hurt sets this head on that body; whoever
// recolours the rage must change it here as well. The same recipe at 0.55 of the size marks the
// goal of the demon gauge.
constexpr std::string_view demonBeaten =
    "|p cream 9 -12 19 -18 21 -31 28 -18 25 -8 16 -3; |p purple 17 -1 27 -3 18 8; o 0 0 19 16 purple;"
    "p gold -4 -15 -1 -27 4 -21 10 -27 12 -18 19 -21 15 -10; p black -4 14 4 14 0 22; |L 4 -6 12 1 2.4 ink; |L 4 1 12 -6 2.4 ink;"
    "E 0 9 7 5 ink; |P white 2 5 6 5 4 9; |l 15 3 16 10 3 sky";

// Shared by the little demon of the run and the larger one on the gauge, both with gold for the
// letter a. The wings differ between @1 and @2, so a row that uses it needs two frames. The kicked
// one, character_littledevil_5, does not use this string: it repeats wing, horn and body with its
// own face, so a new shape has to be entered there too.
constexpr std::string_view littleDemon =
    "@1 |p black 6 0 15 -8 15 3 11 1 8 5; @2 |p black 6 0 16 0 14 9 11 5 7 6; l 4 9 11 10 1.6 a; p a 10 7 15 8 12 12;"
    "|l 3 8 4 12 3 a; |p cream 3 -7 9 -14 8 -3; e 0 0 9.5 9 a; *; f -1 0 4 evil";

// --- The saucer, about the middle of its hull. All of its parts have the same room.

constexpr art::Size ufoRoom{204, 104};
// The base of four pictures: full, middle, empty and wreck start from it and add the dome, an
// alien and a gold rim. Fire, smoke, holes and lights are rows of their own, painted in the same
// 204 by 104 room, so that laying them over the hull at 0 0 puts them in the right place, as
// ui_dungeon_ufo_boss does. A part painted in a room of another size would lose that fit.
constexpr std::string_view ufoHull =
    "o 0 21 30 10 coal; E 0 27 16 3 mint; e 0 13 84 13 grey; &R -90 18 180 1 grey=; e 0 6 97 13 silver; &E 0 -2 70 7 white;"
    "&R -100 9 200 6 purple; |&L 40 -6 50 8 1 steel; |&L 62 -4 76 8 1 steel; e 0 -2 40 6 steel";
// The last part rubs out the lower end of the bubble from 13 downwards, and must stay last because
// it clears what was painted before it. The saucers set the dome at -12, so the cut lands at 13 -
// 12 = 1, just where they draw the gold rim that hides the seam. Move the cut, the dome or the
// rim, and the other two must follow.
constexpr std::string_view ufoDome = "e 0 0 34 31 ice; &E 0 3 30 28 sky; R -36 13 72 22 clear";
// Has neither eyes nor mouth: the smug, cross, scared and beaten heads start from it and add only
// a face. All of them keep the 40 by 46 room, so the coordinates of a face hold for each. The
// saucer shows them in that order, from full through middle and empty to the wreck.
constexpr std::string_view alienHead =
    "|l 6 -10 11 -18 1.6 lime; |e 11 -18 2.6 2.6 yellow; o 0 -1 17 12 lime; e 0 6 9 7 lime";

// --- The banners, with a quiet strip for the name.

art::Landscape soiledCity()
{
    using namespace art::shape;
    // The seven plain values of a ground entry are enough for moon, ruins and paving; the tomb
    // gives an eighth, which the others leave at its default. Moon and tomb stand towards opposite
    // ends of the 200 wide banner, at 166 and 26, which keeps the middle calm.
    return {.sky = {0xc0d878, 0x789868, 0x44586c, 0x303054},
            .ground = {{moon, 166, 74, 20, 0xe8f0b0, 0xffffff, 0}, {ruins, 0, 20, 26, 0x586c68, 0xc8e870, 50},
                       {tomb, 26, 18, 22, 0x98a494, 0x84a860, 10, 148}, {paving, 0, 22, 0, 0x3c4c48, 0xa8e060, 0}},
            .strewn = {{bats, 0.6f, 1, 40, 20, 0x202838, 0xffffff, 10}}};
}

// The row stores this function and not its result. It is not constexpr, so a call to it could not
// stand in the constant table, whereas its address can. The same holds for the other two banners.
art::Landscape hellCity()
{
    using namespace art::shape;
    // Volcano and castle take the two ends here, at 176 and 26. The flakes share 0xf88c4c with the
    // paving, so the embers in the air and the glow on the ground belong together; change both or
    // neither.
    return {.sky = {0xffb050, 0xe06848, 0x8c3458, 0x3c2450},
            .ground = {{volcano, 176, 20, 70, 0x743848, 0xfcc060, 30}, {castle, 26, 20, 56, 0x5c3054, 0x3c2044, 20},
                       {paving, 0, 22, 0, 0x4c2438, 0xf88c4c, 0}},
            .strewn = {{flakes, 0.3f, 1, 16, 20, 0xfcc870, 0xf88c4c, 0}}};
}

// The using directive stays inside the function, so that short names such as stars, moon or planet
// do not spread over the rest of the namespace, where they could clash with others.
art::Landscape spaceCity()
{
    using namespace art::shape;
    // Towers and paving share their second colour, 0x98f0b0, which ties the ground together
    // against the warm planet. The paving is 18 here and 22 in the other two banners, so this
    // scene has its own ground line.
    return {.sky = {0x60c0b0, 0x48689c, 0x302c6c, 0x1c1c48},
            .ground = {{planet, 24, 80, 14, 0xe8a070, 0xf8d0a0, 10}, {towers, 0, 14, 14, 0x3c4878, 0x98f0b0, 40},
                       {paving, 0, 18, 0, 0x28305c, 0x98f0b0, 0}},
            .strewn = {{stars, 0.4f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 0}}};
}

// One recipe for the life in two sizes, each bright and grey, so full and spent lives match in
// outline. The burst of the refill and the breaking heart are made from those rows. For the break,
// dungeon_life_left and dungeon_life_right each clear one side of the large heart along the same
// zigzag, 0 -30 to 0 30, which is why the halves fit without a gap in the first frame. A change to
// one zigzag has to be made in the other.
constexpr std::string_view lifeHeart = "h 0 0 15 red; E -7 -6 3 2 white; o 0 0 5 4.4 cream; r -3 2 6 4 cream; |E 2.2 0 1.3 1.6 ink";

// clang-format on

// A slice of a beam, to be stretched down the screen: so many pixels to either side of its middle.
Image paintBeam(int halfWidth, Color glow)
{
    // The room for the widest beam: doubleGlow reaches a half width of 26 + 2 * 1 = 28 in its
    // second frame, which fills the 56 pixels exactly. A wider beam needs a wider slice, and the
    // middle of 28 in the next line must then move with it. Four rows are enough, since they are
    // all alike and get stretched.
    Image slice(56, 4);
    // Centres a strip on column 28 over the full height: a half width of 14 starts at 14 and is 28
    // wide, so it ends at 42. As nothing changes from row to row, stretching the slice shows no
    // seams.
    const auto band = [&](int half, Color color) { slice.fillRect(28 - half, 0, 2 * half, 4, color); };
    // The strips go from wide to narrow, each laid over the one before; in another order the broad
    // glow would cover the core. This outermost one is the faintest, with an alpha of 120 out of
    // 255.
    band(halfWidth, {glow.r, glow.g, glow.b, 120});
    // Multiplies before it divides, because these are whole numbers: 14 * 3 / 4 gives 10, while 3
    // / 4 taken first would give 0 and the strip would be lost.
    band(halfWidth * 3 / 4, {glow.r, glow.g, glow.b, 235});
    // The white core is a third of the half width, rounded down: 4 for 14, 8 for 26. The narrowest
    // beam in the table has a half width of 3 and still keeps a core of 1 to either side. Below 3
    // the core would vanish.
    band(halfWidth / 3, rgb(0xffffff));
    return slice;
}
// Each colour is shared by a beam and the clip that ends it, so the beam does not change its hue
// when it goes out. Frames count from 0: the sweep has half widths of 14 and 16 and then shrinks
// through 12, 9, 6 and 3; the double one has 26 and 28, then 22, 16, 10 and 4. Both endings start
// narrower than the beam and stay above zero. More frames at the same step would break that.
constexpr Color sweepGlow = rgb(0x70ffa8), doubleGlow = rgb(0xff60c8);

// The blob comes flying, bursts on the glass, runs down and fades.
template <int shape> Image paintSpit(int frame)
{
    // The zoom of the first three frames: the blob grows from a quarter, overshoots to 1.08 as it
    // bursts, and is back at 1 from the fourth frame on.
    constexpr float sizes[] = {0.25f, 0.6f, 1.08f};
    // Leaves space for the drips, not just for the blob. The fastest moves 4 a frame and ends at
    // 22 + 11 * 4 = 66 in the last frame; its drop reaches 4.5 further, to 70.5, still within the
    // 75 below the middle. Faster drips or more frames need a taller room.
    constexpr art::Size room{124, 150};
    // One outline for each spit row; the template argument picks it and may be 0, 1 or 2. Each
    // string ends with a semicolon because more parts are appended straight after it. They are
    // written at full size and left to the zoom, so an outline should keep clear of the edges of
    // the room even at 1.08.
    constexpr std::string_view blobs[] = {"p a -14 -20 -22 -38 -6 -27 8 -44 14 -25 38 -32 30 -12 52 -4 32 6 "
                                          "40 24 18 20 -20 22 -44 26 -33 8 -54 -4 -32 -9 "
                                          "-42 -27; e -50 -34 4 4 a; e 48 -38 3 3 a; e 52 30 5 4 a;",
                                          "p a -10 -24 -4 -46 8 -26 28 -40 27 -17 54 -16 34 0 48 16 22 20 "
                                          "-18 22 -36 32 -32 10 -52 8 -34 -6 -48 -24 -24 -19; "
                                          "e -28 -40 5 5 a; e 42 -44 3 3 a; e -53 25 3 3 a;",
                                          "p a -18 -20 -34 -40 -8 -28 2 -42 12 -26 44 -36 33 -10 50 8 30 10 "
                                          "34 30 12 22 -22 20 -50 18 -35 2 -52 -14 -30 -10; "
                                          "e 22 -46 4 4 a; e 54 -14 4 3 a; e -44 32 4 4 a;"};
    // Returns the recipe text for one trail with a drop at its end. For frame 5, x 7 and speed 1
    // the end is 22 + 3 * 1 = 25, which gives "L 7 12 7 25 4 a; E 7 25 3.5 4.5 a;". The closing
    // semicolon lets the calls be strung together.
    const auto drip = [frame](int x, int speed) {
        // Nothing runs during frames 0 to 2, while the blob still flies and bursts: max() holds
        // the end at 22 until frame 3. Without it the early frames would give an end above 22, as
        // if the drip were running upwards.
        const std::string end = std::to_string(x) + " " + std::to_string(22 + std::max(0, frame - 2) * speed);
        return "L " + std::to_string(x) + " 12 " + end + " 4 a; E " + end + " 3.5 4.5 a;";
    };
    // The first operand is turned into a std::string so that the pluses join text. The drips come
    // before the darker patch and the highlights, which are painted over them and hide where they
    // begin. The shape shifts two of the four drips towards the middle, from -8 and 17 to -6 and
    // 15 for shape 2, so the three spits do not run down alike.
    const std::string recipe = std::string(blobs[shape]) + "E 0 -2 33 25 a;" + drip(-19, 2) +
                               drip(-8 + shape, 4) + drip(7, 1) + drip(17 - shape, 3) +
                               "E 8 6 14 8 green; E 4 3 14 8 a; A 0 -2 22 290 335 3 white;"
                               "A 14 -12 4 0 360 1 yellow+; A -12 8 3 0 360 1 yellow+";
    // The test also keeps the index within the three sizes, since the clip goes on up to frame 13.
    const float zoom = frame < 3 ? sizes[frame] : 1;
    // The recipe is a local string, so the picture has to be finished within this call; a row that
    // kept a view of it would point to freed memory afterwards. Naming the room fixes the size of
    // the image, on which the loop over the pixels relies.
    Image image = art::pictureOf({.recipe = recipe, .colors = "lime", .zoom = zoom, .size = room}).image;
    // Full strength up to frame 10, then 0.75, 0.5 and 0.25 for frames 11, 12 and 13. The 14 must
    // equal .frames of the three spit rows: with a longer clip the value would reach zero and then
    // turn negative, with a shorter one the spit would vanish before it had faded. The cast keeps
    // the division from dropping the fractions.
    const float alpha = std::min(1.0f, static_cast<float>(14 - frame) / 4);
    // Walks the image as one run of 124 * 150 = 18600 pixels. Only the alpha is scaled, so the
    // colours stay as painted and edges that were already soft fade in proportion: an alpha of 255
    // becomes 191 in frame 11, and 0 stays 0.
    for (Color& pixel : std::span(image.data(), static_cast<std::size_t>(room.width * room.height)))
        pixel.a = static_cast<std::uint8_t>(pixel.a * alpha);
    return image;
}

// clang-format off
constexpr ArtRow pictureRows[] = {
    // The zombie
    {.name = "dungeon_zombie_body", .recipe = zombieBody, .size = bossRoom, .frames = 2},
    {.name = "dungeon_zombie_head", .recipe = zombieHead, .size = {60, 60}},
    {.name = "dungeon_zombie_helmet", .from = "dungeon_zombie_head",
     .recipe = "p orange -19 -11 -16 -20 -7 -25 8 -25 17 -20 20 -11; &R -3 -26 6 15 orange+; l -24 -10 21 -10 4 orange; e -12 -17 4 4 ice",
     .size = {60, 60}},
    {.name = "dungeon_zombie_bandaged", .from = "dungeon_zombie_head",
     .recipe = "p raven -12 -14 -11 -23 -5 -17 0 -25 4 -17 12 -22 12 -13; l -16 -12 18 -9 6 cream; &E 6 -10 3 2 red; p cream 18 -9 27 -14 26 -4",
     .size = {60, 60}},
    {.name = "dungeon_zombie_brainy", .from = "dungeon_zombie_head",
     .recipe = "e -7 -15 8 6 pink; e 9 -14 8 6 pink; e 1 -18 8 6 pink; L -2 -20 3 -16 1 magenta; L -10 -16 -6 -13 1 magenta;"
               "L 9 -16 13 -13 1 magenta; E 5 -1 5.5 5.5 purple; L 1 -1 9 -1 1.6 ink", .size = {60, 60}},
    {.name = "dungeon_zombie_hurt_head", .recipe = zombieHurt, .size = {60, 60}},
    {.name = "dungeon_zombie_high", .recipe = "@1 i 0 0 dungeon_zombie_body_1; @1 i -4 -11 dungeon_zombie_helmet;"
     "@2 i 0 0 dungeon_zombie_body_2; @2 i -5 -9 dungeon_zombie_helmet", .size = bossRoom, .frames = 2, .pivot = stepping},
    {.name = "dungeon_zombie_middle", .recipe = "@1 i 0 0 dungeon_zombie_body_1; @1 i -4 -11 dungeon_zombie_bandaged;"
     "@2 i 0 0 dungeon_zombie_body_2; @2 i -5 -9 dungeon_zombie_bandaged", .size = bossRoom, .frames = 2, .pivot = stepping},
    {.name = "dungeon_zombie_low", .recipe = "@1 i 0 0 dungeon_zombie_body_1; @1 i -4 -11 dungeon_zombie_brainy;"
     "@2 i 0 0 dungeon_zombie_body_2; @2 i -5 -9 dungeon_zombie_brainy", .size = bossRoom, .frames = 2, .pivot = stepping},
    {.name = "dungeon_zombie_hurt", .recipe = "i 0 0 dungeon_zombie_body_2; i -1 -11 dungeon_zombie_hurt_head", .size = bossRoom,
     .pivot = stepping},
    {.name = "modezombie_high_idle", .from = "dungeon_zombie_high", .motion = art::Breathe, .pivot = standing},
    stride("modezombie_high_left", "dungeon_zombie_high_1"), stride("modezombie_high_right", "dungeon_zombie_high_2"),
    stride("modezombie_middle_left", "dungeon_zombie_middle_1"), stride("modezombie_middle_right", "dungeon_zombie_middle_2"),
    stride("modezombie_low_left", "dungeon_zombie_low_1"), stride("modezombie_low_right", "dungeon_zombie_low_2"),
    {.name = "modezombie_high_damage modezombie_middle_damage modezombie_low_damage", .from = "dungeon_zombie_hurt",
     .motion = art::Flinch, .seconds = 0.4f},
    {.name = "modezombie_drop", .from = "dungeon_zombie_hurt", .motion = art::Shake, .repeat = Once, .events = {{6, 2}}},
    {.name = "modezombie_hit modespace_missile_attack",
     .recipe = "@1 S 0 0 14 white; @2 S 0 0 30 orange; @2 S 0 0 21 yellow; @2 E 0 0 9 9 white; @3 A 0 0 24 0 360 6 orange;"
               "@3 A 0 0 21 0 360 3 yellow+; @34 |t 26 -22 7; @34 |t 22 24 5; @4 A 0 0 31 0 360 2 yellow",
     .size = {76, 76}, .outline = false, .frames = 4, .seconds = 0.3f, .repeat = Once},
    {.name = "modezombie_shield",
     .recipe = "@1 A 0 0 44 0 360 3 mint; @2 A 0 0 45 0 360 2 white; A 0 0 39 295 335 3 white; @1 t 32 -32 6; @2 t -34 28 6",
     .size = {100, 100}, .outline = false, .frames = 2},
    {.name = "modezombie_spit1", .paint = paintSpit<0>, .frames = 14, .seconds = 1.3f, .repeat = Once},
    {.name = "modezombie_spit2", .paint = paintSpit<1>, .frames = 14, .seconds = 1.3f, .repeat = Once},
    {.name = "modezombie_spit3", .paint = paintSpit<2>, .frames = 14, .seconds = 1.3f, .repeat = Once},

    // The demons
    {.name = "dungeon_demon_body", .recipe = demonBody, .colors = "crimson,purple,orange", .size = bossRoom, .frames = 2},
    {.name = "dungeon_demon_raging_body", .recipe = demonBody, .colors = "purple,lava,lilac", .size = bossRoom, .frames = 2},
    {.name = "dungeon_demon_head", .recipe = demonHead, .colors = "red,red,red,yellow", .size = {64, 68}},
    {.name = "dungeon_demon_raging_head", .recipe = demonHead, .colors = "purple,red,red,mint", .size = {64, 68}},
    {.name = "dungeon_demon_beaten_head", .recipe = demonBeaten, .size = {64, 68}},
    {.name = "dungeon_demon_high", .recipe = "@1 i 0 0 dungeon_demon_body_1; @1 i -2 -11 dungeon_demon_head;"
     "@2 i 0 0 dungeon_demon_body_2; @2 i -2 -9 dungeon_demon_head", .size = bossRoom, .frames = 2, .pivot = stepping},
    {.name = "dungeon_demon_low",
     .recipe = "@1 |P orange 0 -45 7 -34 14 -44 18 -30 30 -38 26 0 0 0; @2 |P yellow 0 -38 7 -45 12 -32 22 -44 24 -28 32 -28 24 0 0 0;"
               "@1 i 0 0 dungeon_demon_raging_body_1; @1 i -2 -11 dungeon_demon_raging_head;"
               "@2 i 0 0 dungeon_demon_raging_body_2; @2 i -2 -9 dungeon_demon_raging_head", .size = bossRoom, .frames = 2,
     .pivot = stepping},
    {.name = "dungeon_demon_hurt", .recipe = "i 0 0 dungeon_demon_raging_body_2; i 0 -9 dungeon_demon_beaten_head", .size = bossRoom,
     .pivot = stepping},
    {.name = "modedemon_high_idle", .recipe = "@1 i 0 0 dungeon_demon_high_1; @2 i 0 0 dungeon_demon_high_2", .size = bossRoom,
     .frames = 2, .seconds = 0.7f, .pivot = standing},
    stride("modedemon_high_left", "dungeon_demon_high_1"), stride("modedemon_high_right", "dungeon_demon_high_2"),
    stride("modedemon_low_left", "dungeon_demon_low_1"), stride("modedemon_low_right", "dungeon_demon_low_2"),
    {.name = "modedemon_drop", .from = "dungeon_demon_hurt", .motion = art::Shake, .seconds = 1.1f, .repeat = Once, .events = {{7, 2}}},
    {.name = "modedemon_little", .recipe = littleDemon, .colors = "gold", .size = {36, 32}, .frames = 2, .pivot = {0.5f, -0.55f}},
    {.name = "character_littledevil_5",
     .recipe = "|p black 6 0 15 -8 15 3 11 1 8 5; |l 3 8 7 12 3 gold; |p cream 3 -7 9 -14 8 -3; e 0 0 9.5 9 gold; f 0 0 4 beaten"},

    // The saucer
    {.name = "dungeon_ufo_dome", .recipe = ufoDome, .size = {72, 66}},
    {.name = "dungeon_alien_head", .recipe = alienHead, .size = {40, 46}},
    {.name = "dungeon_alien_smug", .from = "dungeon_alien_head",
     .recipe = "|P ink 2 2 5 -3 14 -6 13 1 8 4; |R 9 -3 2 2 white; P ink -6 7 6 7 3 11 -3 11; R -4 7 8 1 white", .size = {40, 46}},
    {.name = "dungeon_alien_cross", .from = "dungeon_alien_head",
     .recipe = "|P ink 2 2 4 -1 14 -5 13 2 8 4; |R 7 0 3 2 red; |L 2 -3 13 -9 1.6 ink; R -6 7 12 4 ink; R -5 8 10 2 white", .size = {40, 46}},
    {.name = "dungeon_alien_scared", .from = "dungeon_alien_head",
     .recipe = "|E 8 -1 6 6 ink; |E 8 -1 5 5 white; |E 7 -1 1.4 1.4 ink; E 0 9 3.5 3.5 ink; e 16 -7 2 3 white", .size = {40, 46}},
    {.name = "dungeon_alien_beaten", .from = "dungeon_alien_head",
     .recipe = "|L 4 -4 11 3 2 ink; |L 4 3 11 -4 2 ink; E 0 9 4 3 ink; l 1 10 2 14 3 pink", .size = {40, 46}},
    {.name = "dungeon_ufo_hull", .recipe = ufoHull, .size = ufoRoom},
    {.name = "modespace_ufo_full", .from = "dungeon_ufo_hull",
     .recipe = "i 0 -12 dungeon_ufo_dome; @1 i 0 -15 dungeon_alien_smug; @2 i 0 -14 dungeon_alien_smug; A 0 -12 27 292 325 2 white;"
               "l -34 1 34 1 4 gold", .size = ufoRoom, .frames = 2, .seconds = 0.5f},
    {.name = "modespace_ufo_middle", .from = "dungeon_ufo_hull",
     .recipe = "i 0 -12 dungeon_ufo_dome; @1 i -1 -15 dungeon_alien_cross; @2 i 1 -15 dungeon_alien_cross; L 20 -36 18 -27 1 white;"
               "L 18 -27 27 -21 1 white; l -34 1 34 1 4 gold", .size = ufoRoom, .frames = 2},
    {.name = "modespace_ufo_empty", .from = "dungeon_ufo_hull",
     .recipe = "i 0 -12 dungeon_ufo_dome; @1 i -2 -15 dungeon_alien_scared; @2 i 2 -14 dungeon_alien_scared;"
               "P clear 12 -45 19 -31 24 -32 27 -22 40 -26 36 -45; L -22 -34 -19 -24 1 white; L -19 -24 -29 -16 1 white; l -34 1 34 1 4 gold",
     .size = ufoRoom, .frames = 2, .seconds = 0.2f},
    {.name = "dungeon_ufo_wreck", .from = "dungeon_ufo_hull",
     .recipe = "i 0 -12 dungeon_ufo_dome; i 0 -14 dungeon_alien_beaten; P clear 12 -45 19 -31 24 -32 27 -22 40 -26 36 -45;"
               "l -34 1 34 1 4 gold; p orange -70 2 -68 -16 -61 -9 -56 -24 -47 0; p orange 48 0 54 -20 60 -9 67 -15 70 2;"
               "P yellow -63 1 -57 -12 -52 1; P yellow 53 1 56 -9 63 1", .size = ufoRoom},
    {.name = "modespace_drop", .from = "dungeon_ufo_wreck", .motion = art::Shake, .seconds = 0.7f, .repeat = Once, .events = {{1, 1}}},
    {.name = "modespace_ufo_fire",
     .recipe = "@1 |P sky 46 22 62 22 54 42; @1 |P white 50 22 58 22 54 34; @2 |P sky 47 22 61 22 54 36; @2 |P white 51 22 57 22 54 30",
     .size = ufoRoom, .outline = false, .frames = 2, .seconds = 0.16f},
    {.name = "modespace_ufo_smoke_empty",
     .recipe = "@1 |e 58 -9 7 6 coal; @1 |e 66 -23 9 7 grey; @2 |e 61 -14 8 7 coal; @2 |e 70 -30 7 5 grey; @3 |e 63 -19 9 7 coal; @3 |e 56 -6 5 4 coal",
     .size = ufoRoom, .frames = 3},
    {.name = "modespace_ufo_hole_middle",
     .recipe = "P ink -68 2 -60 -3 -55 0 -47 -2 -50 6 -62 7; @1 t -56 0 6; @2 E -57 3 3 2 orange", .size = ufoRoom, .outline = false, .frames = 2},
    {.name = "modespace_ufo_hole_empty",
     .recipe = "|P ink 68 2 60 -3 55 0 45 -2 48 8 64 9; @1 |P orange 50 6 53 -9 57 -2 61 -7 63 6; @2 |P yellow 50 6 52 -4 57 -11 60 -2 63 6",
     .size = ufoRoom, .outline = false, .frames = 2},
    {.name = "modespace_ufo_light_full", .recipe = "@1 |e 20 13 5 3.5 yellow; @1 |e 66 11 5 3 yellow; @1 |e 44 12 3 2.5 mint; @1 |e 84 9 3 2 mint;"
     "@2 |e 20 13 5 3.5 mint; @2 |e 66 11 5 3 mint; @2 |e 44 12 3 2.5 yellow; @2 |e 84 9 3 2 yellow", .size = ufoRoom, .frames = 2, .seconds = 0.6f},
    {.name = "modespace_ufo_light_middle", .recipe = "@1 |e 20 13 5 3.5 orange; @1 |e 66 11 5 3 orange; @2 |e 20 13 5 3.5 yellow;"
     "@2 |e 66 11 5 3 yellow; |e 44 12 3 2.5 orange; |e 84 9 3 2 coal", .size = ufoRoom, .frames = 2, .seconds = 0.4f},
    {.name = "modespace_ufo_light_empty", .recipe = "@1 |e 20 13 5 3.5 red; @1 |e 66 11 5 3 red; @2 |e 20 13 5 3.5 coal;"
     "@2 |e 66 11 5 3 coal; |e 44 12 3 2.5 coal; |e 84 9 3 2 coal", .size = ufoRoom, .frames = 2, .seconds = 0.25f},
    {.name = "dungeon_ufo_gun", .recipe = "b -7 -14 14 10 coal; b -10 -6 20 6 steel", .size = {24, 30}},
    {.name = "modespace_laser1_charge modespace_laser2_charge",
     .recipe = "i 0 0 dungeon_ufo_gun; @14 A 0 5 20 0 360 1 white; @25 A 0 5 15 0 360 2 white; @36 A 0 5 11 0 360 2 white;"
               "@123 E 0 4 4 4 yellow+; @456 E 0 5 8 8 yellow+", .size = {48, 56}, .outline = false, .frames = 6, .seconds = 0.6f, .repeat = Once},
    {.name = "modespace_laser_attack1", .recipe = "i 0 0 dungeon_ufo_gun; @1 E 0 5 15 8 mint; @2 E 0 5 17 9 mint; E 0 5 10 5 white",
     .size = {48, 40}, .outline = false, .frames = 2, .seconds = 0.14f},
    {.name = "modespace_laser_attack2", .recipe = "i 0 0 dungeon_ufo_gun; @1 E 0 7 27 10 magenta; @2 E 0 7 29 11 pink; E 0 7 18 6 white",
     .size = {64, 40}, .outline = false, .frames = 2, .seconds = 0.14f},
    {.name = "character_ufo_raser", .paint = [](int frame) { return paintBeam(14 + 2 * frame, sweepGlow); }, .frames = 2, .seconds = 0.14f},
    {.name = "character_ufo_raser2", .paint = [](int frame) { return paintBeam(26 + 2 * frame, doubleGlow); }, .frames = 2, .seconds = 0.14f},
    {.name = "modespace_laser1_off", .paint = [](int frame) { return paintBeam(12 - 3 * frame, sweepGlow); }, .frames = 4, .seconds = 0.24f,
     .repeat = Once},
    {.name = "modespace_laser2_off", .paint = [](int frame) { return paintBeam(22 - 6 * frame, doubleGlow); }, .frames = 4, .seconds = 0.24f,
     .repeat = Once},
    {.name = "character_ufo_missile", .as = art::StairItem,
     .recipe = "|p red 4 3 10 10 10 15 4 12; b -5 -7 10 20 white; &R -5 7 10 2 red; p red -5 -6 -3 -12 0 -16 3 -12 5 -6; e 0 0 2.6 2.6 sky",
     .stairOffset = -0.3f},
    {.name = "modespace_missile", .recipe = "@1 P orange -5 14 5 14 0 40; @2 P orange -6 14 6 14 0 32; P yellow+ -3 14 3 14 0 27;"
     "i 0 0 character_ufo_missile", .outline = false, .frames = 2, .seconds = 0.1f},

    // Over the run
    {.name = "ui_dungeon_plate", .recipe = "b -89 -13 178 26 black; R -87 -11 174 1 steel"},
    {.name = "ui_dungeon_zombie_face", .recipe = "@1 i 0 0 dungeon_zombie_small; @2 i 0 1 dungeon_zombie_small", .frames = 2, .seconds = 0.6f},
    {.name = "dungeon_zombie_small", .recipe = zombieHead, .zoom = 0.8f},
    {.name = "ui_dungeon_zombie_bar", .recipe = "b -17 -8 34 16 lime; R -14 -6 28 2 lime+; H 0 0 4 forest"},
    {.name = "ui_dungeon_zombie_bar_on", .recipe = "b -17 -8 34 16 white; H 0 0 4 red"},
    {.name = "ui_dungeon_zombie_bar_empty", .recipe = "b -17 -8 34 16 coal"},
    {.name = "ui_dungeon_zombie_track", .recipe = "b -66 -3 132 7 mint; &R -10 -3 40 7 yellow; &R 30 -3 36 7 red; s -71 0 8 yellow;"
     "o 72 -1 7 6 cream; r 68 3 8 4 cream; E 69 -1 1.8 2 ink; E 75 -1 1.8 2 ink"},
    {.name = "ui_dungeon_zombie_marker", .recipe = "o 0 0 9 8 rot; E -4 -1 3.4 3.4 yellow+; E -4 -1 1.2 1.2 red; E 3 -1 1.6 1.6 ink; R -4 4 7 2 ink"},
    {.name = "ui_dungeon_demon_gauge_empty", .recipe = "b -68 -8 136 16 coal; R 34 -8 1 16 steel; R 0 -8 1 16 steel"},
    {.name = "ui_dungeon_demon_gauge_bar", .recipe = "b -68 -8 136 16 lava; &R -68 -6 136 3 gold; R 34 -8 1 16 crimson; R 0 -8 1 16 crimson"},
    {.name = "ui_dungeon_demon_gauge_bar_on", .recipe = "b -68 -8 136 16 yellow; &R -68 -6 136 5 white"},
    {.name = "ui_dungeon_demon_gauge_goal", .recipe = demonBeaten, .zoom = 0.55f},
    {.name = "ui_dungeon_demon_gauge_ani", .recipe = littleDemon, .colors = "gold", .zoom = 1.25f, .frames = 2, .seconds = 0.4f},
    {.name = "ui_dungeon_demon_gauge_ani_kick", .recipe = "s 0 0 20 white; i 0 0 character_littledevil_5"},
    {.name = "ui_dungeon_ufo_face", .from = "dungeon_alien_smug", .motion = art::Bob},
    {.name = "ui_dungeon_ufo_gauge_empty", .recipe = "b -48 -8 96 16 coal"},
    {.name = "ui_dungeon_ufo_gauge_bar", .recipe = "b -48 -8 96 16 magenta; &R -48 -6 96 3 pink"},

    // Popup and result
    {.name = "ui_dungeon_zombie_bg", .landscape = soiledCity, .size = {200, 100}, .corners = 5},
    {.name = "ui_dungeon_demon_bg", .landscape = hellCity, .size = {200, 100}, .corners = 5},
    {.name = "ui_dungeon_ufo_bg", .landscape = spaceCity, .size = {200, 100}, .corners = 5},
    {.name = "ui_dungeon_zombie_boss", .recipe = "@1 i 0 0 dungeon_zombie_high_1; @2 i 0 0 dungeon_zombie_high_2", .frames = 2, .seconds = 0.7f},
    {.name = "ui_dungeon_demon_boss", .recipe = "@1 i 0 0 dungeon_demon_high_1; @2 i 0 0 dungeon_demon_high_2", .frames = 2, .seconds = 0.7f},
    {.name = "ui_dungeon_ufo_boss", .recipe = "@1 i 0 0 modespace_ufo_fire_1; @1 i 0 0 modespace_ufo_full_1; @1 i 0 0 modespace_ufo_light_full_1;"
     "@2 i 0 0 modespace_ufo_fire_2; @2 i 0 0 modespace_ufo_full_2; @2 i 0 0 modespace_ufo_light_full_2", .frames = 2, .seconds = 0.5f},
    {.name = "ui_dungeon_zombie_beaten", .recipe = "i 0 0 dungeon_zombie_hurt", .motion = art::Sway},
    {.name = "ui_dungeon_demon_beaten", .recipe = "i 0 0 dungeon_demon_hurt", .motion = art::Sway},
    {.name = "ui_dungeon_ufo_beaten", .recipe = "i 0 0 dungeon_ufo_wreck", .motion = art::Breathe},
    {.name = "ui_dungeon_levelbutton_veryeasy ui_dungeon_levelbutton_veryeasy_en", .recipe = "o 0 0 11 10 mint; *; f 0 0 4 happy"},
    {.name = "ui_dungeon_levelbutton_easy ui_dungeon_levelbutton_easy_en", .recipe = "p cream -3 -9 0 -15 3 -9; o 0 0 12 10 sky; *; f 0 0 4 cute"},
    {.name = "ui_dungeon_levelbutton_normal ui_dungeon_levelbutton_normal_en",
     .recipe = "|p cream 4 -9 10 -15 10 -5; o 0 0 12 11 gold; f 0 0 5 angry"},
    {.name = "ui_dungeon_levelbutton_hard ui_dungeon_levelbutton_hard_en",
     .recipe = "|p cream 4 -9 10 -12 12 -18 15 -10 11 -3; o 0 0 13 11 red; f 0 0 5 evil"},
    {.name = "ui_dungeon_levelbutton_hell ui_dungeon_levelbutton_hell_en",
     .recipe = "|p lava 0 -19 4 -12 10 -18 11 -10 16 -13 15 3 8 10 0 10; o 0 -1 11 9 cream; b -6 4 12 8 cream; |P ink 2 0 9 -5 8 3 3 3;"
               "|R 5 0 2 2 red; |R 2 8 1 4 ink"},
    {.name = "ui_dungeon_level_marker",
     .recipe = "b -21 -30 42 60 gold; R -18 -27 36 54 clear; @1 p gold -6 -35 6 -35 0 -26; @2 p gold -6 -33 6 -33 0 -24", .size = {46, 74},
     .frames = 2, .seconds = 0.6f},
    {.name = "box_boss_base",
     .recipe = "b -40 0 80 41 crimson; &R -40 13 80 1 crimson=; &R -40 27 80 1 crimson=; |r 27 0 8 41 gold; |E 31 12 1.4 1.4 gold=;"
               "|E 31 28 1.4 1.4 gold=; b -42 37 84 6 coal; o 0 12 13 11 cream; b -7 18 14 9 cream; |P ink 2 13 10 7 9 16 3 16;"
               "|R 5 12 2 2 red; |R 2 22 1 5 ink", .size = {120, 100}},
    {.name = "box_boss_lid",
     .recipe = "|p cream 28 -22 42 -28 46 -46 54 -28 50 -16 38 -8; o 0 -2 41 28 red; *; |&R 27 -32 8 34 gold; R -44 0 88 30 clear;"
               "b -43 -6 86 7 coal; |p steel 10 -6 14 -13 18 -6; e 0 -15 6 7 gold; e 0 -15 3 4 mint", .size = {120, 100}},
    {.name = "ui_dungeon_button_life", .recipe = lifeHeart},
    {.name = "ui_dungeon_button_life_off", .recipe = lifeHeart, .grey = true},
    {.name = "ui_dungeon_button_life_charge", .from = "ui_dungeon_button_life", .motion = art::Burst, .seconds = 0.5f},
    {.name = "ui_dungeon_life", .recipe = lifeHeart, .zoom = 1.6f},
    {.name = "ui_dungeon_life_off", .recipe = lifeHeart, .zoom = 1.6f, .grey = true},
    {.name = "dungeon_life_left", .from = "ui_dungeon_life", .recipe = "P clear 0 -30 -4 -8 4 0 -3 9 0 30 30 30 30 -30", .size = {60, 60}},
    {.name = "dungeon_life_right", .from = "ui_dungeon_life", .recipe = "P clear 0 -30 -4 -8 4 0 -3 9 0 30 -30 30 -30 -30", .size = {60, 60}},
    {.name = "ui_dungeon_life_ani",
     .recipe = "@1 i -2 0 dungeon_life_left; @1 i 2 0 dungeon_life_right; @1 t 0 0 16; @2 i -9 -4 dungeon_life_left; @2 i 9 -4 dungeon_life_right;"
               "@3 i -16 -2 dungeon_life_left; @3 i 16 -2 dungeon_life_right; @4 i -22 7 dungeon_life_left; @4 i 22 7 dungeon_life_right;"
               "@5 |h 36 24 5 red; @5 |t 30 10 5", .size = {110, 90}, .frames = 5, .seconds = 0.5f, .repeat = Once},
};

// Rows without field names give the sound's name and then its recipe. The boss step has no recipe
// of its own: it borrows the common step, lower in pitch and at half the volume, and so changes
// along with it. Both laser recipes bring in their later parts at 0.6, which is also the length of
// the charge clip, so a new length for one calls for the same in the other.
constexpr SoundRow soundRows[] = {
    {.name = "sound_dungeon_boss_step", .like = "step", .pitch = 0.55f, .volume = 0.5f},
    {"sound_dungeon_zombie_run", "saw 0 0.45 110 1.6 0.6 0.1; noise 0.1 0.4 900 2 0.4"},
    {"sound_dungeon_zombie_hit", "noise 0 0.1 700 0.4; wood 0 0.12 140 0.6; saw 0.08 0.35 220 0.45 0.6"},
    {"sound_dungeon_zombie_spit", "noise 0 0.14 1600 0.3; sine 0.02 0.16 420 0.35"},
    {"sound_dungeon_demon_king", "saw 0 0.16 147 0.8; saw 0.2 0.16 131 0.8; saw 0.4 0.5 110 0.6"},
    {"sound_dungeon_demon_little", "wood 0 0.05 220; square 0.02 0.16 880 1.9 0.5"},
    {"sound_dungeon_ufo_start", "sine 0 0.25 440 2; sine 0.25 0.25 880 0.6; sine 0.5 0.5 520 2.2"},
    {"sound_dungeon_ufo_damage", "noise 0 0.3 500 0.3; triangle 0 0.2 130 0.5"},
    {"sound_dungeon_ufo_laser1", "sine 0 0.6 300 4 0.5 0.4; saw 0.6 0.6 1100 0.5 0.5"},
    {"sound_dungeon_ufo_laser2", "sine 0 0.6 200 4 0.5 0.4; saw 0.6 0.9 330 0.7 0.6; square 0.6 0.9 165 0.7 0.3"},
    {"sound_dungeon_ufo_crash", "noise 0 0.6 400 0.3; sine 0.4 1.2 1400 0.2 0.5"},
};
// clang-format on

}

// These two spans stand outside the unnamed namespace, while the tables and painters behind them
// stay private to this translation unit. A span takes its length from the array, so a new row
// needs no count to be updated. It does not own the rows, which is no concern here because the
// arrays live as long as the program.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
