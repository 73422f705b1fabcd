#pragma once
#include "engine/assets.h"
#include "game/art/maps/shapes.h"
#include "game/art/sound/score.h"

#include <string_view>

// clang-format off
//
// The pictures, clips and sounds of a feature are rows of its record. They are painted when first asked for.
//
//     constexpr ArtRow pictureRows[] = {
//         // A prop: ui.sprite("witch_pot"). With a motion it is a clip too.
//         {.name = "witch_pot", .recipe = "|l 9 10 12 16 4 coal; e 0 2 16 13 coal; *; o 0 -9 16 4 steel; E 0 -9 13 2 lime;"
//                                         "@1 e -4 -13 3 3 lime; @2 e 5 -16 2 2 lime", .frames = 2},
//         // A monster: the clips "slime_idle", "slime_attack", "slime_hit", "slime_die" and more.
//         {.name = "slime", .as = art::Creature, .recipe = "o 0 0 17 13 a; *; f -2 0 6 angry", .colors = "lime"},
//         {.name = "slime_king", .as = art::Creature, .from = "slime", .recipe = "i 0 -17 icon_crown"},
//         // Something on the stairs: "candy1_turn" and "candy1_get".
//         {.name = "candy1", .as = art::StairItem, .recipe = "|p pink 6 0 14 -6 14 6; e 0 0 8 7 red; &L -3 -7 3 7 3 white; *",
//          .stairOffset = -0.38f},
//         // Somebody who stands, climbs, attacks and falls.
//         {.name = "baker", .person = "size=big face=smile hair=short:ginger hat=chef top=apron:white:red tool=bread"},
//         // The backdrop of a popup, 540 × 300 units.
//         {.name = "witch_yard", .landscape = yard, .size = {180, 100}, .corners = 5},
//         // Frames from one picture; another name for a picture or clip.
//         {.name = "witch_prize", .from = "icon_gift", .motion = art::Sway},
//         {.name = "witch_baker_wait", .from = "baker_idle"},
//     };
//     constexpr SoundRow soundRows[] = {{"sound_witch_brew", "sine 0 0.12 380 1.9; sine 0.15 0.1 520 1.9; bell 0.3 0.5 e6"},
//                                       {.name = "sound_witch_candy", .like = "coin", .pitch = 1.2f}};
//     constexpr std::span<const ArtRow> pictures = pictureRows;
//     constexpr std::span<const SoundRow> sounds = soundRows;
//     extern constinit const Feature record{.name = "witch", …, .art = &pictures, .sounds = &sounds};
//
// LOOK AT IT: `art_sheet FEATURE FILE.png [PART OF A NAME]` draws a feature's rows, enlarged and with their frames;
// the feature "common" has rewards and tickets, which all may use. `tests_art` paints every row and finds slips in it.
//
// SIZES. One pixel covers 3 screen units: the screen is 240 pixels wide, a stair 37 × 20, a climber 40 high, an icon
// 18, a thing on the stairs 20 to 30, a monster 30 to 50, a boss or what a popup is about 60 to 100. Paint a thing
// at the size at which it is seen (`zoom` helps), so that all pixels on the screen are alike. Figures face left.
// Words are labels, and buttons, windows and cells come from game/kit/look.h: none of them needs a row.
//
// RECIPES are steps, separated by ";" and painted from back to front. x runs right and y DOWN from any point you
// like, best the thing's middle; numbers may have fractions. The picture is cut to what was painted.
//
//     e x y rx ry PAINT              ellipse about x, y        o x y rx ry PAINT    a fuller one: heads, bodies
//     r x y w h PAINT                rectangle from top left   b x y w h PAINT      without its corner pixels
//     l x y x y width PAINT          stroke with round ends    p PAINT x y x y …    polygon (paint first!)
//     s x y r PAINT                  star                      h x y r PAINT        heart
//     a x y r from to width PAINT    arc, in degrees clockwise from the top; 0 360 is a ring
//     f x y apart MOOD               a face whose eyes lie `apart` (4 or more) beside x, and grow with it:
//                                    cute happy angry evil wide sad asleep beaten
//     i x y NAME                     any other picture, its middle there: "icon_coin", "character_baker_attack_2"
//     t x y r                        a twinkle                 *                    a gleam on the last shape
//     g x y row/row/row              single pixels from top left: "." none, "#" ink, "w" white, "r" red, "p" pink,
//                                    "a"-"d" the row's colours, "A"-"D" their light, "1"-"4" dark, "5"-"8" line tone
//
// A small letter makes a BODY: it gets light from the top left, shade, and a dark line where it lies over others.
// The whole gets an outline. A capital letter makes a flat DETAIL without any of that. Before the letter:
//
//     &     only on the last body, whose light and shade it takes over: stripes, bellies, labels ("&R", "&E", "&P")
//     |     once more, mirrored about x = 0: ears, wings, eyes ("|e 8 -9 3 5 a", "|&E …")
//     @13   (and a blank) only in the frames 1 and 3; set `frames`, up to 9
//
// A PAINT is "a" to "d" (the row's `colors`), "ink", "clear" (erases, as a detail) or a name of the palette;
// "+", "-" or "=" behind it takes its light, dark or line tone alone:
//
//     white cream silver steel grey coal black stone    navy blue sky ice teal mint    green lime forest olive moss rot
//     yellow gold orange lava red crimson    pink magenta purple lilac    brown wood khaki
//     skins: fair peach tan dusk pale    hair: blond ginger dark raven
//
// What looks good: three to eight bodies that overlap, a clear silhouette, two or three materials and one accent, a
// gleam on what is round, a face on what lives, a few details last. One body with an icon on it looks poor.
//
// PIXELS suit small signs. A line is a row, and one that ends in "|" goes on mirrored; the outline is added.
// "." none, K ink, W w white, and light to dark: Y y o yellow, R r m red, G g e green, B b n blue, P p v purple,
// S s d grey, T t u wood, C c cream, F f q pink, Z z a teal.
//
// A PERSON is a list of place=part:colour:colour. `art_sheet --wardrobe PLACE FILE.png` shows the parts of a place:
// head (for animals and monsters), face, hair, extra, extra2, hat, top, legs, shoes, tool, tool2, back, back2.
// Besides: as=salesman (start from any character), skin=tan, gloves=white, size=kid|slim|big|huge, clear= (a ghost),
// hands=guard|cheer|up|hips|ahead|wide. figures/wardrobe_characters.cpp has hundreds of examples. A person N is
//   - the picture N, cut to size, for popups; the busts "ui_icon_N", "ui_icon_off_N"; the flag "ui_best_N";
//   - the clips N + _idle _left _right _dash_left _dash_right _drop _drop_hp _attack _ready _on _off _lock, placed
//     like the climber's (figures/figures.h); their pictures are "character_N_" + idle_1…5, 1…4, drop_1…8,
//     tired_1…3, attack_1…2, ready_1.
//
// A LANDSCAPE has a sky from the bottom up, things on the ground from back to front, and strewn ones. Here y runs UP
// from the lower edge. maps/shapes.h lists the shapes, maps/landscapes_fights.cpp has examples of their sizes.
//
//     art::Landscape yard()
//     {
//         using namespace art::shape;
//         return {.sky = {0xf0a070, 0x8a58a8, 0x34306c},
//                 // shape, x, y, size, colour, second colour, haze (0 near … 256 lost), repeated every … pixels
//                 .ground = {{moon, 140, 72, 14, 0xfff1cf, 0xffffff, 10}, {hills, 0, 24, 22, 0x584888, 0x584888, 90},
//                            {bareTree, 24, 22, 56, 0x40305c, 0x40305c, 30}, {meadow, 0, 24, 0, 0x4c6c64, 0xf0a040, 0},
//                            {pumpkin, 60, 14, 12, 0xf08c34, 0x5c9450, 0, 48}},
//                 // shape, from, to (0 bottom … 1 top), one every … pixels of height, size, colours, haze
//                 .strewn = {{stars, 0.5f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
//     }
//
// A SOUND is tones, separated by ";": WAVE start length PITCH [slide [volume [swell]]]. Waves: sine triangle square
// saw noise wood bell. Times are seconds; the pitch is Hz or a note ("c6", "f#5"; the game's sounds keep to c d e g
// a); it slides to `slide` times as much. Loudness is evened out. `like` takes one of the game's: step dash
// dashready fall miss wave thunder pick coin bigcoin crystal fire land hit laser bubble elevator slot best
// unlock continue bonus win reward count start lock popup close equip click, or a voice: "character/N", "pet/N".
//
// clang-format on

namespace art {
// What a row's picture is used as.
enum Use {
    Prop,
    // The clips name + "_turn" and "_get". A StairItemKind with a number takes the row called name + number.
    StairItem,
    // It stands on its place. The clips name + _idle _walk (both loop), _left _right _jump _appear, _attack
    // (event 1 as it strikes), _hit _damage, _die _dead _drop. With `.motion = Bob` it hovers when idle.
    Creature,
};

enum Motion {
    Still,
    // These loop.
    Bob,     // floats up and down
    Breathe, // squashes a little
    Hop,
    Sway, // rocks on its foot
    Shake,
    Pulse,   // grows and shrinks
    Flash,   // lights up
    Glint,   // a stripe of light runs over it
    Sparkle, // twinkles around it
    Spin,    // like a coin
    Turn,    // like a wheel
    // These play once.
    Appear,
    Lunge,  // draws back and strikes to the left
    Flinch, // white, and thrown to the right
    Topple, // falls over and fades
    Burst,  // swells and goes in twinkles
};

enum Repeat { AsItsMotion, Loop, Once };

struct Size
{
    int width = 0, height = 0;
};

constexpr Vec2 feet{0.5f, 0}; // a pivot
}

// Fields are named in this order. The picture is made of the sources that are set, each over the one before.
struct ArtRow
{
    // Or several, between blanks. No two rows of the game share one; case doesn't count.
    std::string_view name;
    art::Use as = art::Prop;

    art::Landscape (*landscape)() = nullptr; // needs a size
    std::string_view from;                   // another picture; with nothing else, a clip's other name too
    std::string_view person;
    std::string_view pixels;
    // For what a recipe can't say. Frames count from 0; interface/brush.h and figures/sketch.h have tools.
    Image (*paint)(int frame) = nullptr;
    std::string_view recipe; // 0, 0 is the middle of the sources above
    std::string_view colors; // "red,white": the paints a to d

    float zoom = 1;  // of the recipe, which is painted larger with pixels of the same size
    art::Size size;  // in pixels, about 0, 0; unset: cut to what was painted
    int corners = 0; // a radius: it is framed by a dark line with round corners
    bool outline = true;
    bool mirrored = false;
    bool grey = false; // as what is locked

    // The clip `name` shows the pictures name_1, name_2 …, which an AnimationManager finds as name1, name2 …
    // too. The picture `name` is the first, unmoved.
    art::Motion motion = art::Still;
    int frames = 1;        // that the recipe or the function paints
    std::string_view film; // instead: pictures that exist, between blanks
    float seconds = 0;     // of the whole clip; unset: what suits the motion
    art::Repeat repeat = art::AsItsMotion;
    ClipEvent events[3] = {}; // {frame from 0, number}

    Vec2 pivot{0.5f, 0.5f};    // 0, 0 is bottom left
    Picture::Borders borders;  // left, right, top, bottom: pixels that keep their size when it is stretched
    float units = 0;           // of the screen, for each pixel; unset: 3, or those of `from`
    float stairOffset = -0.2f; // offset.y and scale of its StairItemKind, so that it stands on the stair
    float stairScale = 1;

    // A family: all pictures and clips whose names begin with this row's; `false` for one that isn't its own.
    bool (*family)(std::string_view name, Picture& result) = nullptr;
    bool (*familyClips)(std::string_view name, Clip& result) = nullptr;
    // Ends of some of its pictures' names, between blanks: for art_sheet and the tests.
    std::string_view examples;
};

struct SoundRow
{
    std::string_view name; // as it is played; or several, between blanks
    std::string_view tones;
    std::string_view like;
    float pitch = 1; // higher and shorter, or lower and longer
    float volume = 1;
    // A tune, composed from its name unless it has a melody: sound/pieces.cpp.
    const art::Piece* music = nullptr;
};

namespace art {
// For families: the picture of a row that is made on the spot, such as {.recipe = card, .colors = suit}.
Picture pictureOf(const ArtRow& row, int frame = 0);
// Any picture of the game, or the first of a clip. One that doesn't exist is logged, and empty.
Picture pictureCalled(std::string_view name);
}
