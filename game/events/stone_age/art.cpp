/*
 * Holds the event's pictures and sounds as data: landscapes as functions, drawings as short recipe
 * texts, and painters for the islands and the crowd. pictureRows ties each of them to a name, with
 * its size, frames and motion, and soundRows does the same for sounds. Recipes can also place
 * other pictures by name, as the maps do with stoneage_tree, so names link rows to each other too.
 * Two spans at the end hand both tables out.
 */
#include "game/events/stone_age/art.h"

#include "game/events/stone_age/island_art.h"

namespace stone_age {
namespace {

// clang-format off
using namespace art::shape;

// --- The village and the battlefields

art::Landscape homeland()
{
    // Heights count upwards here, with the sun at 160 above the meadow at 58, while recipes count
    // downwards, as stoneage_tree shows with its crown at -5 and its trunk from 2 to 10. The
    // volcano is named in full so that no other volcano in scope can be meant.
    return {.sky = {0xfcecb8, 0xf8d8a8, 0xa8dcec, 0x78c0ec},
            .ground = {{sun, 184, 160, 12, 0xfff1a8, 0xffffff, 0}, {cloud, 50, 134, 16, 0xffffff, 0xffffff, 10},
                       {art::shape::volcano, 122, 62, 78, 0xa08088, 0xf8a060, 50}, {hills, 0, 66, 12, 0x88b878, 0x88b878, 50},
                       {palm, 14, 60, 58, 0x68a870, 0xa8805c, 40}, {bush, 0, 56, 9, 0x68a860, 0xf8b060, 30, 30},
                       {palm, 196, 56, 62, 0x58a060, 0xa8805c, 10}, {meadow, 0, 58, 0, 0x9cc468, 0xf8e0a0, 0},
                       {bones, 20, 6, 20, 0xf8ecd4, 0xffffff, 0}}};
}

// This and the next four landscapes are the battlefields, one for each area, and share one size.
// All five put their meadow or sand at 118, so moving it in one alone would make the ground line
// differ between areas.
art::Landscape grassland()
{
    return {.sky = {0xe8f8e0, 0xb0e0f4, 0x80c0f0},
            .ground = {{cloud, 30, 166, 18, 0xffffff, 0xffffff, 10, 110}, {peaks, 0, 120, 50, 0x90b4d0, 0xf8fcff, 80},
                       {hills, 0, 126, 12, 0x78b874, 0x78b874, 40}, {tree, 16, 114, 34, 0x58a860, 0x90705c, 20, 84},
                       {meadow, 0, 118, 0, 0x94cc6c, 0xf8e078, 0}}};
}

art::Landscape dunes()
{
    return {.sky = {0xfcf0c0, 0xf8d098, 0xf0a880},
            .ground = {{sun, 104, 156, 14, 0xfff8d0, 0xffffff, 0}, {mesas, 0, 120, 40, 0xd89870, 0xc08060, 60},
                       {cactus, 20, 114, 30, 0x70a868, 0xf08888, 10, 160}, {sand, 0, 118, 0, 0xf0d498, 0xd8a870, 0},
                       {bones, 104, 108, 26, 0xfff8e4, 0xffffff, 10}}};
}

art::Landscape rainforest()
{
    // Trees, palms and bushes stand at 114 to 116, a little below the 118 of the meadow, which is
    // listed last and so covers their feet.
    return {.sky = {0xd8f0b8, 0x98d0a0, 0x60a890},
            .ground = {{giantTree, 10, 116, 100, 0x58a078, 0x7c7464, 90, 62}, {palm, 30, 114, 64, 0x3c9058, 0x90705c, 20, 140},
                       {bush, 0, 114, 14, 0x48a058, 0xf87880, 10, 34}, {meadow, 0, 118, 0, 0x68ac60, 0xf898b0, 0}}};
}

art::Landscape lavaField()
{
    // The flakes go into the strewn list and not the ground list, since they are scattered and
    // have no place of their own to stand. The stars of starValley work the same way.
    return {.sky = {0xf09058, 0xb05460, 0x5c3454},
            .ground = {{art::shape::volcano, 104, 116, 66, 0x744858, 0xfcb058, 20}, {rock, 10, 114, 14, 0x68404c, 0xc06058, 20, 46},
                       {sand, 0, 118, 0, 0x8c5c60, 0xf08848, 0}},
            .strewn = {{flakes, 0.6f, 1, 20, 30, 0xfcc870, 0xf88c4c, 0}}};
}

art::Landscape starValley()
{
    return {.sky = {0xb088d0, 0x6458a8, 0x2c2868},
            .ground = {{crescent, 104, 160, 12, 0xfff1cf, 0xffffff, 0}, {peaks, 0, 118, 44, 0x6c60a8, 0xe0d8ff, 40},
                       {mushroom, 16, 114, 26, 0x70e0d8, 0xfff4e0, 0, 86}, {meadow, 0, 118, 0, 0x7078b0, 0xa8f8f0, 0}},
            .strewn = {{stars, 0.7f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape campground()
{
    // Not a battlefield: ui_event_summer2022_result shows it at 180 by 100, so its meadow lies at
    // 28 and not at 118.
    return {.sky = {0xfcecb8, 0xf8d0a0, 0xf0b098},
            .ground = {{art::shape::volcano, 60, 26, 60, 0xb08c84, 0xf8a060, 70}, {palm, 170, 24, 60, 0x78a868, 0xa8805c, 30},
                       {meadow, 0, 28, 0, 0xa8c070, 0xf8e0a0, 0}}};
}

// Drawn twice, since its row asks for 2 frames. A step marked @1 or @2 belongs to that frame alone
// and the unmarked ones to both, so only the yellow spots in the dark change, from an E step to a
// flat R step.
constexpr std::string_view cave =
    "e 22 14 20 19 stone; o -6 4 37 29 stone; e -14 -18 20 14 stone; e -16 -29 15 4 moss; E 6 18 15 19 ink; R -9 18 30 15 ink;"
    "@1 |E 3 12 1.4 2 yellow; @2 |R 2 12 3 1 yellow; e -36 29 8 5 grey; e 36 30 7 4 grey;"
    "L -28 -6 -17 -6 2 crimson; L -27 -6 -28 0 1 crimson; L -18 -6 -17 0 1 crimson; L -17 -6 -13 -11 1.4 crimson;"
    "l 22 -4 26 -22 2 wood; e 26 -24 5 4 cream; G 23 -25 #..#; E 0 36 60 3 clear";

// Both lava flames start at -11 14 and end at 11 14, and both yellow ones at -5 14 and 5 14, so
// the fire flickers above while its foot stays in place.
constexpr std::string_view fire =
    "l -20 18 -20 -16 2.4 wood; l 20 18 20 -16 2.4 wood; l -12 18 12 13 4 brown; l 12 18 -12 13 4 brown;"
    "@1 p lava -11 14 -9 2 -5 5 -1 -7 4 4 8 0 11 14; @2 p lava -11 14 -8 -1 -4 4 2 -6 5 5 9 2 11 14;"
    "@1 P yellow -5 14 0 3 5 14; @2 P yellow -5 14 -1 6 2 2 5 14;"
    "l -25 -15 25 -15 2.4 cream; e 0 -15 12 7 ginger; *; |e 13 19 4 3 grey; e 0 20 5 3 grey";

// --- The maps: an island, and what stands on it clear of the camps

constexpr Vec2 brook[] = {{46, -26}, {26, -8}, {30, 22}, {40, 44}, {34, 80}}, oasis[] = {{-8, 12}};
constexpr Vec2 jungleRiver[] = {{14, 6}, {-16, 20}, {-28, 44}, {-24, 80}}, lavaFlow[] = {{0, 22}, {-12, 42}, {2, 58}, {0, 80}};

// The unnamed int is the frame number, which a painter must accept to fit the paint field; an
// island has a single frame and ignores it. The points of the water are passed separately from the
// colours, so a river can be moved without touching them.
Image grassIsland(int) { return paintIsland({{0x6cb858, 0x88cc60, 0xa8dc70}, 0xb88858, 0x48a8e0, 0xe0f8ff, brook, 15, 11}); }
Image desertIsland(int) { return paintIsland({{0xe0b470, 0xf0cc88, 0xf8e0a8}, 0xd08050, 0x38b8c8, 0xe8fff8, oasis, 19, 23}); }
Image jungleIsland(int) { return paintIsland({{0x388850, 0x48a058, 0x68b860}, 0x886848, 0x289898, 0xc0f8e0, jungleRiver, 16, 37}); }
// The lava goes where the other islands have their water, so it differs only by its colours and
// points.
Image volcanoIsland(int) { return paintIsland({{0x504058, 0x645064, 0x7c6470}, 0x584050, 0xf06828, 0xffd860, lavaFlow, 8, 41}); }
// No water on this one: the list of points is empty and the number after it 0.
Image hiddenIsland(int) { return paintIsland({{0x6858b0, 0x8068c8, 0x9c84d8}, 0x585088, 0x242058, 0x8890e8, {}, 0, 53}); }

// Each i step places a named picture row at x and y, y downwards. The steps are sorted by y, so
// what stands nearer the front comes later and covers what is behind it; put a new one where its y
// belongs.
constexpr std::string_view grassMap =
    "i -36 -62 stoneage_tree; i -64 -60 stoneage_tree; i 28 -60 stoneage_peak; i -50 -56 stoneage_tree; i 60 -56 stoneage_peak;"
    "i -78 -54 stoneage_tree; i 80 -42 stoneage_tree; i -42 -40 stoneage_blooms; i -88 -34 stoneage_bush; i 86 -28 stoneage_tree;"
    "i 70 -16 stoneage_bush; i 2 -6 stoneage_blooms; i -26 4 stoneage_rock; i 86 8 stoneage_rock; i -84 14 stoneage_tree;"
    "i -44 14 stoneage_blooms; i -72 22 stoneage_tree; i 52 26 stoneage_blooms; i -82 32 stoneage_tree; i 76 34 stoneage_tree;"
    "i -62 38 stoneage_tree; i 62 44 stoneage_tree; i -72 46 stoneage_tree; i 78 48 stoneage_tree; i -40 50 stoneage_blooms;"
    "i -50 52 stoneage_bush; i 12 52 stoneage_rock";
// Sorted like grassMap. The plants frame the oasis at (-8, 12): palms at y -2 and 4 behind it,
// bushes at 20 and 22 in front.
constexpr std::string_view desertMap =
    "i -38 -58 stoneage_mesa; i 36 -54 stoneage_cactus; i -66 -50 stoneage_mesa; i 66 -50 stoneage_mesa; i -34 -30 stoneage_ribs;"
    "i -86 -26 stoneage_cactus; i 84 -16 stoneage_cactus; i -28 -2 stoneage_palm; i 14 4 stoneage_palm; i 84 16 stoneage_rock;"
    "i 10 20 stoneage_bush; i -22 22 stoneage_bush; i -88 24 stoneage_cactus; i -42 24 stoneage_rock; i 78 40 stoneage_cactus;"
    "i -16 56 stoneage_ribs; i 14 58 stoneage_rock";
// Check additions against jungleRiver as well as the camps: the palms at (36, 4) and (-36, 8)
// stand on either side of its upper course.
constexpr std::string_view jungleMap =
    "i -26 -62 stoneage_tree; i 14 -62 stoneage_tree; i 52 -62 stoneage_tree; i -64 -60 stoneage_tree; i -6 -60 stoneage_palm;"
    "i -44 -58 stoneage_palm; i 68 -58 stoneage_tree; i 34 -56 stoneage_palm; i -80 -54 stoneage_palm; i -56 -48 stoneage_tree;"
    "i 84 -48 stoneage_palm; i -32 -46 stoneage_bush; i 4 -46 stoneage_bush; i 22 -46 stoneage_tree; i 42 -44 stoneage_bush;"
    "i -92 -38 stoneage_bush; i 24 -24 stoneage_head; i 90 -4 stoneage_tree; i -50 4 stoneage_blooms; i 36 4 stoneage_palm;"
    "i -36 8 stoneage_palm; i -90 16 stoneage_palm; i 0 24 stoneage_bush; i 28 24 stoneage_blooms; i 90 34 stoneage_bush;"
    "i 88 50 stoneage_palm; i -86 52 stoneage_tree; i 70 54 stoneage_tree; i -44 58 stoneage_bush; i -8 58 stoneage_blooms;"
    "i 40 58 stoneage_bush; i 56 58 stoneage_tree";
// The i steps come first, then the cone over them, its lava and the grey puffs. The lava runs down
// to y 32 around x 0 and so overlaps the start of lavaFlow at (0, 22); move either and the stream
// may break.
constexpr std::string_view volcanoMap =
    "i -36 -58 stoneage_crag; i -56 -54 stoneage_crag; i 74 -48 stoneage_crag; i 86 -34 stoneage_crag; i -46 -22 stoneage_ember;"
    "i 44 10 stoneage_ember; i -44 14 stoneage_ember; i 88 18 stoneage_ember; i -88 36 stoneage_crag; i 24 38 stoneage_ember;"
    "i 84 42 stoneage_crag; i -34 44 stoneage_ember; i 28 56 stoneage_ribs;"
    "p brown -42 26 -30 8 -22 -4 -12 -30 12 -30 20 -8 30 6 38 26 14 31 -16 31; &P brown- 6 -30 12 -30 38 26 16 31 18 8;"
    "&L -16 -6 -26 22 1 brown=; &L 12 0 20 24 1 brown=; &L -8 8 -14 28 1 brown=;"
    "&P lava -14 -30 14 -30 13 -12 8 -20 4 0 5 32 -4 32 -2 4 -5 -16 -11 -8; L 1 -26 1 28 1.4 yellow; e 0 -30 12 4 orange;"
    "E 0 -30 7 2 yellow+; e -2 -41 6 5 grey; e -10 -51 9 7 grey; e 2 -56 7 6 silver; e -20 -36 2 2 lava; e 17 -40 2 2 lava";
// Here the stonework is drawn first and the i steps last, the reverse of volcanoMap, so gems and
// glowcaps may overlap its edge.
constexpr std::string_view hiddenMap =
    "e -7 39 36 15 stone; e -7 36 36 15 grey; E -7 36 29 11 mint; E -7 36 27 10 grey; |b 56 -8 13 32 stone; |&L 62 -2 62 14 1.4 mint; |b 24 -40 14 36 stone;"
    "|&L 31 -32 31 -14 1.4 mint; b -44 -50 88 12 stone; &E 0 -44 4 3 mint; |&R 12 -45 20 1.4 mint; |e 34 -50 9 3 moss; s 0 -20 9 yellow;"
    "|t 14 -28 3; |t 84 -66 4; |t 52 -70 3; i -72 -40 stoneage_gems; i 74 -38 stoneage_gems; i -56 -28 stoneage_glowcap;"
    "i 52 -26 stoneage_glowcap; i -86 6 stoneage_gems; i -38 10 stoneage_glowcap; i 86 10 stoneage_glowcap; i 26 16 stoneage_glowcap;"
    "i -76 44 stoneage_gems; i 76 46 stoneage_gems; i -54 50 stoneage_glowcap; i 44 54 stoneage_gems";

// --- The beasts

constexpr std::string_view triceratops =
    "p teal 24 0 44 12 24 14; l 20 10 21 24 9 teal-; l -4 10 -5 24 9 teal-; o 10 4 23 16 teal; &E 14 -6 4 3 mint; &E 24 0 3 2 mint;"
    "l 14 14 13 26 9 teal; e -10 -10 15 19 orange; &A -10 -10 12 280 470 2 yellow; o -20 2 15 12 teal;"
    "p cream -26 -7 -38 -22 -20 -9; p cream -17 -8 -24 -27 -11 -8; p cream -35 2 -41 -7 -31 -3; f -21 1 5 angry";
// Its eyes are made of single yellow and ink steps, without an f step and its ready mood, so a new
// expression means redrawing them. Tyranno does the same.
constexpr std::string_view egg =
    "|l 9 22 10 32 4 lime; e 0 0 23 28 cream; &E -11 -15 5 4 lime; &E 14 12 6 5 lime; &E -10 18 4 3 lime; &E 11 -17 3 3 lime; *;"
    "P ink -19 -3 -12 -8 -6 -4 0 -9 7 -4 13 -8 19 -3 13 5 6 2 0 7 -7 2 -13 5; |E 7 -1 3 2.4 yellow; |R 6 -3 1 4 ink";
// Order gives the depth, as for the other walking beasts: the far legs in orange- come first, then
// the body over their tops, then the near leg in plain orange.
constexpr std::string_view tiger =
    "a 32 -8 11 60 200 4 orange; l 22 8 26 24 8 orange-; l -6 8 -10 24 8 orange-; o 10 4 22 13 orange;"
    "&L 6 -10 8 2 2.4 ink; &L 15 -10 16 2 2.4 ink; &L 24 -8 24 2 2.4 ink; l 2 12 0 26 8 orange; e -28 -19 5 5 orange; e -7 -19 5 5 orange;"
    "o -18 -6 16 14 orange; &L -18 -20 -18 -14 2 ink; &E -19 2 10 6 cream; f -19 -7 6 angry; p white -26 3 -25 17 -21 4; p white -16 4 -13 17 -11 3";
// Two rows use it: the battle's, and the village's at zoom 0.85 as
// ui_event_summer2022_main_bg_brachio. A change shows in both.
constexpr std::string_view brachio =
    "p blue 26 10 44 26 22 24; l 22 20 23 38 8 blue-; l 0 20 -1 38 8 blue-; l -4 14 -16 -28 11 blue; o 11 17 21 14 blue;"
    "&E 8 28 16 5 ice; &E 10 8 4 3 sky; &E 21 11 3 2 sky; l 14 26 14 40 8 blue; o -21 -32 12 8 blue; f -22 -33 4 cute; l -32 -28 -38 -23 3 lime";
constexpr std::string_view angryMountain =
    "e -6 -34 7 6 grey; e 8 -40 9 7 grey; p brown -38 30 -13 -24 13 -24 38 30; &P lava -16 -24 16 -24 18 -8 10 -14 5 -5 -1 -14 -9 -7 -18 -12;"
    "e 0 -24 13 4 orange; f -2 8 9 angry; e -27 -26 3 3 lava; e 27 -18 4 4 lava";
constexpr std::string_view tyranno =
    "p red 14 0 44 20 12 22; l 16 18 20 36 9 red-; p crimson 4 -22 16 -18 10 -10 22 -6 16 2 28 6 12 10; o 4 8 17 20 red; &E -5 13 9 14 cream;"
    "l 5 22 2 37 10 red; l -10 4 -19 8 4 red; p crimson -34 -8 -4 -18 -4 -3 -30 0; o -15 -24 21 12 red;"
    "P white -33 -15 -30 -8 -27 -13 -24 -7 -21 -12 -18 -7 -15 -13; E -10 -27 4 4 yellow; R -12 -29 2 5 ink; L -16 -30 -5 -34 2 ink; E -30 -27 1.4 1 ink";
// The cream tusk is the last step so that it lies over the trunk and the face.
constexpr std::string_view mammoth =
    "l 24 14 25 32 11 brown-; l -2 14 -3 32 11 brown-; o 11 2 27 23 brown; &L 6 12 5 24 1 brown=; &L 18 10 18 24 1 brown=; &L 29 8 30 20 1 brown=;"
    "l 12 22 12 34 11 brown; l -27 -4 -31 20 8 wood; l -31 20 -38 25 6 wood; o -16 -10 17 18 wood; e -1 -9 7 11 brown; e -15 -27 10 5 brown;"
    "f -20 -12 5 angry; a -30 -2 15 130 290 4 cream";
constexpr std::string_view giant =
    "|l 9 20 11 38 11 tan; l 20 -10 27 14 10 tan; o 0 4 22 23 tan; &R -24 13 48 18 moss; &L -12 -14 0 -5 1 ink; &L 12 -14 0 -5 1 ink; p white -3 -6 3 -6 0 3;"
    "l -30 8 -35 -18 5 wood; e -36 -26 8 15 wood; l -19 -8 -30 4 10 tan; e 0 -28 17 15 silver; o -2 -24 12 11 tan; e -3 -13 9 5 silver;"
    "f -3 -25 5 angry; l -10 -42 10 -42 3 cream";
constexpr std::string_view meteor =
    "p lava -14 -20 30 -40 20 -22 42 -26 26 -4 40 -2 10 22; P yellow -6 -18 20 -28 14 -14 30 -16 14 12; e -8 4 25 24 stone; *;"
    "&E 6 16 5 4 stone-; &E -24 14 3 3 stone-; &E 2 -12 4 3 stone-; f -11 2 8 evil";
// Stage 42 names it ufo, so its row ends in battle_ufo though the recipe is called saucer.
constexpr std::string_view saucer =
    "P yellow+ -10 8 10 8 22 36 -22 36; e 0 -14 18 17 ice; *; o 0 -13 9 8 lime; |l 5 -20 8 -26 1.4 lime; f 0 -13 4 evil;"
    "e 0 1 38 10 silver; &R -40 4 80 8 steel; |e 12 1 3 3 red; |e 27 0 3 3 yellow";
constexpr std::string_view totem =
    "|p teal 14 -14 38 -28 34 -12 38 -8 16 6; b -16 6 32 28 stone; f 0 18 6 asleep; |p gold 4 -28 14 -42 17 -26; b -20 -28 40 36 gold; *;"
    "&R -20 -23 40 3 red; f 0 -10 8 evil; t -28 20 5; t 28 -38 5";

// The marks make four frames: one digit is one frame and two digits are two, so @13 steps show in
// frames 1 and 3, @24 steps in 2 and 4. The big cream clouds thus alternate, while the steps with
// one digit show once a round.
constexpr std::string_view dustCloud =
    "@1 l -8 -8 -24 -30 5 wood; @2 l 8 -8 26 -28 5 wood; @3 l 0 -8 4 -34 3 cream; @4 l 10 6 36 -4 5 tan;"
    "|e 27 12 7 6 khaki; |e 22 -12 8 7 khaki; |e 10 18 9 6 khaki; @12 |e 37 16 3 3 cream; @34 |e 33 -20 3 3 cream;"
    "@13 e -16 4 15 13 cream; @13 e 15 6 16 13 cream; @13 e 0 -9 16 14 cream; @24 e -13 -6 15 14 cream; @24 e 15 -3 15 14 cream;"
    "@24 e -2 9 20 12 cream; |A 14 2 5 0 250 1 khaki-; A 0 -10 5 90 340 1 khaki-;"
    "@1 s 22 -22 6 yellow; @2 s -28 -18 5 yellow; @3 s -6 2 8 red; @4 s -18 -28 6 yellow; @4 s 6 0 6 orange";

// Serves both prisoner items: the first step is in colour a, which each row fills through colors,
// dark for one and blond for the other.
constexpr std::string_view cage =
    "e 0 -3 7 6 a; o 0 1 6 6 tan; f 0 1 4 sad; l -11 -11 11 -11 3 wood; l -11 10 11 10 3 wood; |l 9 -13 9 11 2 cream";

// A row of spectators at the lower edge; every other one is `jump` pixels higher.
Image paintCrowd(std::string_view mood, int jump, int frame)
{
    constexpr std::string_view hair[] = {"dark", "ginger", "brown"};
    // One text does for the whole row of heads, since the hair stays colour a for colors to fill.
    // The mood must come last, as it completes the f step.
    const std::string head = "o 0 11 8 7 sky; e 0 -4 9 7 a; o 0 0 8 7 peach; l -4 -11 4 -11 2 cream; f 0 0 4 " + std::string(mood);
    Image row(202, 30);
    // Seats start at x 1, 21 and so on to 181, in a row 202 wide. With frame 0 the odd seats go
    // up, with frame 1 the even ones. A jump above 6 would put a head's top over the edge; the
    // largest in use, 5, gives y 1.
    for (int seat = 0; seat < 10; ++seat)
        row.draw(art::pictureOf({.recipe = head, .colors = hair[seat % 3]}).image, seat * 20 + 1,
                 6 - (seat + frame) % 2 * jump);
    return row;
}

constexpr art::Size field{206, 200};

// Gives the beasts one pace of 0.6 seconds and a pivot at the feet, so that beasts of unlike
// height stand on the same line. Only the motion is open to choice, such as Shake for the volcano.
constexpr ArtRow beast(std::string_view name, std::string_view recipe, art::Motion motion = art::Breathe)
{
    return {.name = name, .recipe = recipe, .motion = motion, .seconds = 0.6f, .pivot = art::feet};
}

// The endings after battle_ include every figure string of the stages table, and those after
// stage_bg_ and bg_ equal the STAGE_AREA names, so a new figure or area needs its row here under
// the same word. An island row has two sources: paint lays the ground and recipe puts the map on
// it. The crowd's lambdas fix the mood and the jump, since paint hands over only the frame. The
// player's figure is mirrored, to face the other way from the enemy's.
constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_summer2022_main_bg", .landscape = homeland, .size = {206, 180}, .corners = 5},
    {.name = "ui_event_summer2022_main_cave", .recipe = cave, .frames = 2, .seconds = 1.6f},
    {.name = "ui_event_summer2022_main_fire", .recipe = fire, .frames = 2, .seconds = 0.4f},
    {.name = "ui_event_summer2022_main_bg_brachio", .recipe = brachio, .zoom = 0.85f, .motion = art::Breathe},
    {.name = "menu_stone_age", .recipe = "e 0 -3 16 13 brown; o 0 4 13 11 peach; l -8 -15 8 -15 3 cream; |e 10 -15 3 4 cream; f 0 4 7 cute", .zoom = 0.8f},
    {.name = "icon_stoneage_tribesman", .recipe = "e 0 -3 8 6 brown; o 0 1 7 6 peach; l -4 -9 4 -9 2 cream; f 0 1 4 cute"},

    {.name = "stoneage_tree", .recipe = "l 0 2 0 10 3 wood; |e 5 0 6 5 green; e 0 -5 7 6 green"},
    {.name = "stoneage_palm", .recipe = "l 0 -6 2 11 3 wood; |p lime 0 -8 8 -11 13 -3 6 -6; |p green 0 -7 8 -3 8 3 3 -3; e 0 -6 2 2 brown"},
    {.name = "stoneage_cactus", .recipe = "|l 0 3 6 2 3 green; |l 6 2 6 -4 3 green; l 0 -8 0 10 5 green"},
    {.name = "stoneage_rock", .recipe = "o -2 0 7 6 grey; e 6 3 5 3 grey"},
    {.name = "stoneage_peak", .recipe = "p steel 0 12 10 -6 22 12; p stone -20 12 -4 -14 14 12; &P white -12 -2 -4 -15 4 -2 0 -5 -3 0 -7 -4"},
    {.name = "stoneage_mesa", .recipe = "p ginger -16 11 -11 -8 10 -8 12 2 17 11; &R -16 -2 34 1 cream; &R -16 4 34 1 brown; e 0 -8 11 3 khaki"},
    {.name = "stoneage_crag", .recipe = "p coal 1 9 7 -4 12 9; p stone -11 9 -6 -3 -2 -12 6 9; &L -2 -4 -1 8 1 lava"},
    {.name = "stoneage_bush", .recipe = "|e 5 1 4 3 green; e 0 -1 5 4 lime; |R 3 0 1 1 red"},
    {.name = "stoneage_blooms", .recipe = "S -6 0 2.4 white; S 5 -3 2.4 pink+; S 2 4 2.4 yellow+", .outline = false},
    {.name = "stoneage_ember", .recipe = "L -7 -1 -2 1 1 lava; L -2 1 2 -2 1.4 orange; L 2 -2 7 1 1 lava; L -2 1 0 4 1 lava", .outline = false},
    {.name = "stoneage_ribs", .recipe = "l -6 -4 12 -2 2 cream; l -2 -4 -3 4 1.6 cream; l 3 -3 2 4 1.6 cream; l 8 -3 7 3 1.6 cream; o -11 -1 5 4 cream; E -12 -2 1.4 1.4 ink"},
    {.name = "stoneage_head", .recipe = "o 0 0 9 11 stone; f 0 1 4 asleep; e -2 -9 8 3 moss"},
    {.name = "stoneage_gems", .recipe = "|p teal 2 8 5 -2 9 -4 9 3 6 8; p mint -3 8 -4 -4 0 -10 4 -4 3 8; *"},
    {.name = "stoneage_glowcap", .recipe = "b -2 0 5 9 cream; e 0 -1 7 4 magenta; |&E 3 -2 1 1 white"},
    {.name = "ui_event_summer2022_stage_bg_grass", .paint = grassIsland, .recipe = grassMap, .size = chart, .corners = 5},
    {.name = "ui_event_summer2022_stage_bg_desert", .paint = desertIsland, .recipe = desertMap, .size = chart, .corners = 5},
    {.name = "ui_event_summer2022_stage_bg_jungle", .paint = jungleIsland, .recipe = jungleMap, .size = chart, .corners = 5},
    {.name = "ui_event_summer2022_stage_bg_volcano", .paint = volcanoIsland, .recipe = volcanoMap, .size = chart, .corners = 5},
    {.name = "ui_event_summer2022_stage_bg_hidden", .paint = hiddenIsland, .recipe = hiddenMap, .size = chart, .corners = 5},
    {.name = "ui_event_summer2022_stage_step", .recipe = "E 0 0 1.6 1.4 cream"},
    {.name = "ui_event_summer2022_stage_camp",
     .recipe = "e 0 9 16 5 khaki; |l -3 -14 3 -7 1.6 wood; p orange 0 -11 12 9 -12 9; &E 4 -1 2 1.4 brown; &E -7 6 2 1.4 brown; P ink 0 0 4 9 -4 9"},
    {.name = "ui_event_summer2022_stage_shadow", .recipe = "|e 10 4 9 6 silver; e 0 -1 11 8 silver; G -2 -4 .###./#...#/...#./..#../...../..#..",
     .motion = art::Bob},
    {.name = "ui_event_summer2022_stage_clear",
     .recipe = "@1 p blue 0 -12 15 -9 13 -6 15 -2 0 -2; @2 p blue 0 -12 14 -12 12 -8 14 -4 0 -2; l 0 -13 0 11 2 cream; S 6 -7 3 yellow",
     .frames = 2, .seconds = 0.6f},
    {.name = "ui_event_summer2022_stage_select", .recipe = "p red -7 4 7 4 0 15; e 0 -3 11 11 red; i 0 -3 icon_stoneage_tribesman",
     .motion = art::Bob, .seconds = 0.6f},

    {.name = "ui_event_summer2022_bg_grass", .landscape = grassland, .size = field, .corners = 5},
    {.name = "ui_event_summer2022_bg_desert", .landscape = dunes, .size = field, .corners = 5},
    {.name = "ui_event_summer2022_bg_jungle", .landscape = rainforest, .size = field, .corners = 5},
    {.name = "ui_event_summer2022_bg_volcano", .landscape = lavaField, .size = field, .corners = 5},
    {.name = "ui_event_summer2022_bg_hidden", .landscape = starValley, .size = field, .corners = 5},
    {.name = "ui_event_summer2022_battle_player",
     .person = "size=kid skin=peach face=grin hair=messy:brown top=fur:sky legs=fur:sky shoes=bare tool=woodclub",
     .mirrored = true, .motion = art::Hop, .pivot = art::feet},
    {.name = "ui_event_summer2022_battle_enemy",
     .person = "size=kid skin=peach face=tough hair=messy:ginger top=fur:red legs=fur:red shoes=bare tool=spear extra2=facepaint:white",
     .motion = art::Hop, .pivot = art::feet},
    beast("ui_event_summer2022_battle_triceratops", triceratops),
    beast("ui_event_summer2022_battle_egg", egg, art::Sway),
    beast("ui_event_summer2022_battle_tiger", tiger),
    beast("ui_event_summer2022_battle_brachio", brachio),
    beast("ui_event_summer2022_battle_volcano", angryMountain, art::Shake),
    beast("ui_event_summer2022_battle_tyranno", tyranno),
    beast("ui_event_summer2022_battle_mammoth", mammoth),
    beast("ui_event_summer2022_battle_giant", giant),
    beast("ui_event_summer2022_battle_meteor", meteor, art::Bob),
    beast("ui_event_summer2022_battle_ufo", saucer, art::Bob),
    beast("ui_event_summer2022_battle_hidden", totem, art::Bob),
    {.name = "ui_event_summer2022_battle_effect_dust", .recipe = dustCloud, .frames = 4},
    {.name = "ui_event_summer2022_battle_banner",
     .recipe = "|e 66 -9 8 8 cream; |e 66 9 8 8 cream; l -64 0 64 0 16 cream; o 0 0 58 20 ginger; *"},
    {.name = "ui_event_summer2022_battle_crowd_battle", .paint = [](int frame) { return paintCrowd("wide", 2, frame); }, .frames = 2},
    {.name = "ui_event_summer2022_battle_crowd_victory", .paint = [](int frame) { return paintCrowd("happy", 5, frame); }, .frames = 2},
    {.name = "ui_event_summer2022_battle_crowd_defeat", .paint = [](int frame) { return paintCrowd("sad", 1, frame); }, .frames = 2},

    {.name = "event_prisoner_item", .as = art::StairItem, .recipe = cage, .colors = "dark"},
    {.name = "event_prisoner2_item", .as = art::StairItem, .recipe = cage, .colors = "blond", .zoom = 1.2f},
    {.name = "event_summer2022_item_icon", .from = "icon_stoneage_tribesman", .motion = art::Shake, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_event_summer2022_result", .landscape = campground, .size = {180, 100}, .corners = 5},
};

// A note gives its voice, start, length and pitch, the pitch as a number or a note name. Victory
// climbs c5, e5, g5 at 0, 0.12 and 0.24, then c4 and c6 sound together from 0.38 to 0.98. Defeat
// falls from e4 over d4 to a3.
constexpr SoundRow soundRows[] = {
    {"stoneage_sound_battle", "sine 0 0.16 110 0.5; wood 0.16 0.06 420; noise 0.24 0.07 900 0.5 0.4; sine 0.32 0.16 130 0.5; wood 0.48 0.06 520; wood 0.56 0.08 360"},
    {"stoneage_sound_victory", "wood 0 0.1 c5; wood 0.12 0.1 e5; wood 0.24 0.1 g5; saw 0.38 0.6 c4 1 0.4 0.1; triangle 0.38 0.6 c6"},
    {"stoneage_sound_defeat", "triangle 0 0.25 e4; triangle 0.28 0.25 d4; saw 0.56 0.6 a3 0.7 0.4; sine 0.56 0.3 90 0.5"},
};
// clang-format on

}

// The spans own nothing; they view the tables above, which live as long as the program. Their
// lengths come from the arrays, so a new row needs no change here.
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
