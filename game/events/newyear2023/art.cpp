/*
 * Holds the event's pictures as rows of data: a landscape for the sunrise and short recipes for
 * the figures and icons. The popup, the menu row and other recipes ask for them by name, and the
 * table leaves the file as a span.
 */
#include "game/events/newyear2023/art.h"

namespace newyear2023 {
namespace {

// clang-format off
art::Landscape dawn()
{
    using namespace art::shape;
    // The shape names come from art::shape, and the using stays inside the function so that they
    // don't spill into the file. The sunrise row stores the function itself, not its result.
    return {.sky = {0xfff0b8, 0xffd898, 0xfcb088, 0xe890a0, 0xa884c0},
            .ground = {{sun, 122, 56, 24, 0xf4583c, 0xffe9a8, 0}, {peaks, 0, 22, 34, 0x9884b8, 0xf8f0ff, 60},
                       {hills, 0, 22, 12, 0x6c70a0, 0x6c70a0, 30}, {fir, 196, 14, 44, 0x3c7868, 0xffffff, 10},
                       {fir, 8, 14, 52, 0x3c7868, 0xffffff, 10}, {sand, 0, 18, 0, 0xf4f0fc, 0xd0d0f0, 0}},
            .strewn = {{wisp, 0.6f, 0.95f, 20, 30, 0xfff0d8, 0xffffff, 20}}};
}

// In a rainbow-sleeved jacket, with a lucky bag.
constexpr std::string_view rabbit =
    "l -7 -18 -10 -39 8 white; L -7 -22 -10 -38 3 pink; l 7 -18 10 -32 8 white; l 10 -33 19 -30 7 white; L 7 -21 9 -30 3 pink;"
    "|e 8 28 7 4 white; o 0 19 13 9 blue; o 0 10 13 9 pink; &L -6 2 3 13 2 white; &L 6 2 0 9 2 white; l 2 12 5 21 2.4 red;"
    "|l 12 6 20 13 8 yellow; |&L 17 4 12 13 2.4 red; |&L 21 7 16 16 2.4 green; |e 23 15 3.4 3.4 white;"
    "o 0 -9 17 13 white; *; f 0 -9 7 cute; E 0 -7 1.6 1.2 pink; i 27 23 newyear2023_bag";

// Drawn by name inside both the rabbit and the sunrise recipes, so a change here shows in those
// two pictures as well.
constexpr std::string_view bag = "p red -6 -11 6 -11 3 -5 -3 -5; o 0 2 9 8 red; *; b -5 -7 10 3 gold; A 0 3 3.4 0 360 1.4 gold";

// Names are plain strings: a renamed row still compiles, so change the popup's layout, the menu
// row and the recipes that mention it together. Steps marked @1 and @2 belong to single frames,
// and their rows need frames = 2.
constexpr ArtRow pictureRows[] = {
    {.name = "newyear2023_bag", .recipe = bag},
    {.name = "menu_newyear2023", .recipe = "l -5 -8 -7 -16 5 white; l 5 -8 7 -16 5 white; |L 5 -9 7 -15 1.6 pink; o 0 0 11 9 white;"
                                           "f 0 0 5 cute; |p red 0 10 8 7 8 14; e 0 10 2 2 gold", .zoom = 0.8f},
    {.name = "icon_newyear2023_stairs", .recipe = "b -10 2 10 7 red; b -5 -3 10 7 yellow; b 0 -8 10 7 blue"},
    {.name = "ui_event_newyear2023_sunrise", .landscape = dawn,
     .recipe = "@1 t 48 -26 4; @2 t -14 -20 4; @1 t -84 -34 3; @2 t 76 20 3; i -18 34 newyear2023_bag",
     .size = {206, 100}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_event_newyear2023_rabbit", .recipe = rabbit, .motion = art::Hop, .pivot = art::feet},
    {.name = "ui_event_newyear2023_crane",
     .recipe = "L 8 1 21 4 1 ink; l -6 0 -15 -3 2.4 coal; p gold -17 -5 -24 -2 -17 -2; e -16 -4 2.6 2.2 white; E -16 -5.5 1.6 1 red;"
               "p coal 6 -3 14 0 6 3; e 0 0 9 4 white; @1 p white -4 -1 2 -15 12 -17 6 -1; @1 &L 12 -17 7 -3 3 coal;"
               "@2 p white -4 0 3 12 12 13 6 0; @2 &L 12 13 7 3 3 coal", .frames = 2, .seconds = 0.8f},
    {.name = "ui_event_newyear2023_alcove",
     .recipe = "R -41 -37 82 74 teal; E 0 -4 34 34 teal+; E 0 -4 27 27 yellow+; R -41 25 82 12 wood; R -41 25 82 1 wood=;"
               "|E 33 -24 9 3 white; |E 29 -28 5 3 white; |E 35 10 8 3 white; b -27 25 54 8 red; |e 28 30 2.4 2.4 gold",
     .size = {82, 74}, .corners = 4},
};
// clang-format on

}

// The extern declaration in art.h gives this external linkage; constexpr alone would keep it
// private to the file.
constexpr std::span<const ArtRow> pictures = pictureRows;

}
