/*
 * Composes the small moving scenes shown in popups and holds the art they are made of. Each scene
 * function puts sprites and clips into a group called "picture" and sets some of them drifting.
 * The sprites are found by name in pictureRows, whose backdrops come from the landscape functions,
 * and record hands the whole table out as a feature.
 */
#include "game/kit/popups/pictures.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"

namespace {
// The goal is reckoned from where the thing stands at the call, so it has to be placed first: a
// load at height 72 moved by -21 goes to 51.
void drift(Object& thing, Vec2 by, float seconds)
{
    thing.world().tweens().move(thing, thing.position + by, seconds,
                                {.ease = Ease::InOut, .real = true, .repeats = -1});
}
}

void messengerScene(const Layout& ui, Vec2 at, bool asks)
{
    const Layout scene = ui.group("picture", at);
    scene.sprite("popup_lane", {});
    // The 4.0f matters: 4 / 3 in whole numbers would be 1.
    clipSprite(scene, "postman_idle", {120, -90}).object().scale = {4.0f / 3, 4.0f / 3};
    // Only the bubble depends on asks; the message popup passes true for a yesno question.
    drift(scene.sprite(asks ? "popup_bubble_question" : "popup_bubble_news", {-90, 22}).object(), {0, 12},
          0.5f);
}

void buildingSite(const Layout& ui, Vec2 at)
{
    const Layout scene = ui.group("picture", at);
    scene.sprite("popup_site", {});
    // The load is a sprite of its own so that it can move while the site and the jib stay still.
    drift(scene.sprite("popup_site_load", {120, 72}).object(), {0, -21}, 1.1f);
    scene.sprite("popup_site_jib", {66, 141});
    // Turning the group over mirrors the offsets inside it too: the clip at 34 lands at -75 - 34 =
    // -109 across the scene.
    const Layout builder = scene.group("builder", {-75, -66});
    builder.root().scale.x = -1;
    clipSprite(builder, "popup_builder_idle", {34, 9});
}

void flyingLetter(const Layout& ui, Vec2 at)
{
    const Layout scene = ui.group("picture", at);
    scene.sprite("popup_airmail", {});
    // Two nested objects let two moves add up. The group travels from -70 to 60 in 0.9 s while the
    // letter bobs inside it every 0.22 s; on one object both tweens would be setting the same
    // position.
    const Layout way = scene.group("way", {-70, 0});
    drift(way.root(), {130, 24}, 0.9f);
    drift(way.sprite("popup_letter", {}).object(), {0, 14}, 0.22f);
}

namespace popups {

// clang-format off
art::Landscape lane()
{
    using namespace art::shape;
    // The fence gives one value more than its neighbours, which leave that one to its default.
    return {.sky = {0xfff0c8, 0xb4e0f8, 0x84c4f0},
            .ground = {{cloud, 150, 66, 10, 0xffffff, 0xffffff, 20}, {hills, 0, 24, 14, 0x98d0a8, 0x98d0a8, 80},
                       {cottage, 158, 16, 30, 0xfff0d8, 0xe07868, 30}, {tree, 10, 14, 30, 0x70b868, 0x9c7860, 20},
                       {fence, 0, 14, 10, 0xffffff, 0xffffff, 20, 14}, {meadow, 0, 15, 0, 0x84c468, 0xfff0a0, 0}}};
}

art::Landscape site()
{
    using namespace art::shape;
    return {.sky = {0xffe4b8, 0xb4e0f8, 0x70b4ec},
            .ground = {{cloud, 26, 98, 13, 0xffffff, 0xffffff, 20}, {cloud, 96, 80, 8, 0xffffff, 0xffffff, 60},
                       {peaks, 0, 20, 30, 0x98b8e0, 0xffffff, 110}, {hills, 0, 24, 16, 0x90c8a0, 0x90c8a0, 70},
                       {sand, 0, 13, 0, 0xe8c088, 0xc89860, 0}}};
}

art::Landscape airmail()
{
    using namespace art::shape;
    return {.sky = {0xe0f4ff, 0x98d0f8, 0x70b0ec},
            .ground = {{wisp, 50, 58, 30, 0xffffff, 0xffffff, 60}, {hills, 0, 10, 10, 0x90c890, 0x90c890, 40}}};
}

// The names are the only link to the scene functions above, so a rename has to be made in both
// places. Landscapes are given as functions, not called here, which lets the table stay constexpr.
// Neighbouring string literals are joined without a gap, so each piece of a recipe but the last
// must end in its semicolon, and each piece of a person but the last in a space. The question and
// news bubbles build on popup_bubble through from and add only their own marks.
constexpr ArtRow pictureRows[] = {
    {.name = "popup_lane", .landscape = lane, .size = {174, 80}, .corners = 5},
    {.name = "popup_bubble", .recipe = "p white 12 8 31 20 20 2; o 0 0 25 22 white", .size = {66, 50}},
    {.name = "popup_bubble_question", .from = "popup_bubble", .recipe = "a 0 -7 7 270 530 6 blue; l 1 0 0 4 6 blue; e 0 13 3.6 3.6 blue"},
    {.name = "popup_bubble_news", .from = "popup_bubble", .recipe = "p orange -5 -16 5 -16 3 6 -3 6; e 0 13 3.8 3.8 orange"},

    {.name = "popup_site", .landscape = site, .recipe =
        "r 72 -56 10 106 gold; &L 72 -40 82 -30 1 brown; &L 82 -30 72 -20 1 brown; &L 72 -20 82 -10 1 brown; &L 82 -10 72 0 1 brown;"
        "&L 72 0 82 10 1 brown; &L 82 10 72 20 1 brown; &L 72 20 82 30 1 brown; &L 82 30 72 40 1 brown; b 66 46 22 7 steel;"
        "r -10 20 3 31 wood; r 18 20 3 31 wood; l -8 46 19 25 2 wood; l -8 25 19 46 2 wood;"
        "b -72 37 32 14 red; &R -72 37 32 4 cream; b -41 22 32 14 red; &R -41 22 32 4 cream; b -10 7 32 14 red; &R -10 7 32 4 cream;"
        "p orange 42 36 48 51 36 51; &R 36 42 13 3 white; b 34 50 17 3 orange; p orange -82 38 -77 51 -87 51; &R -88 43 13 3 white;"
        "t 14 -18 4; t 64 -4 3",
     .size = {184, 120}, .corners = 5},
    {.name = "popup_site_jib", .recipe =
        "r -62 -4 126 8 gold; &L -58 4 -50 -4 1 brown; &L -42 4 -34 -4 1 brown; &L -26 4 -18 -4 1 brown; &L -10 4 -2 -4 1 brown;"
        "&L 6 4 14 -4 1 brown; &L 22 4 30 -4 1 brown; b 11 0 14 8 steel; b 46 -8 18 16 red; R 49 -5 8 7 ice"},
    {.name = "popup_site_load", .recipe =
        "R -1 -26 2 20 coal; |L 0 -8 13 6 1.2 coal; e 0 -8 3 3 steel; b -16 6 32 14 gold; &R -16 6 32 4 cream; S 0 15 4 white",
     .size = {36, 52}, .outline = false},
    {.name = "popup_builder", .person = "face=smile hair=short:brown hat=miner:yellow top=overalls:blue:orange legs=long:blue "
                                        "shoes=boots:brown gloves=white tool=hammer"},

    {.name = "popup_airmail", .landscape = airmail, .recipe =
        "b -62 -16 25 44 coal; r -59 -12 19 34 ice; f -50 4 4 cute;"
        "e 34 -6 12 9 white; e 58 -5 10 8 white; e 46 -13 14 13 white; R 34 -4 24 7 white; f 46 -10 5 happy",
     .size = {140, 70}, .corners = 5},
    {.name = "popup_letter", .recipe = "|p white 8 -2 19 -10 17 -2 13 3; b -10 -6 21 14 cream; &L -10 -6 0 2 1 khaki; &L 10 -6 0 2 1 khaki; H 0 2 3 red"},
};
// A named object and not a temporary, because record keeps its address. It views the rows without
// copying them, and its length follows the table.
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{.name = "popups", .art = &pictures};

}
