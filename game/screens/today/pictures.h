/*
 * Describes the artwork for the daily feature: a wide view for each of the thirteen features and a
 * small picture for each kind of menu button. The functions in views return scenes as plain data,
 * and the rows of pictureRows tie them to sprite names, some adding a recipe of further shapes.
 * The names are the link to the rest: the views carry those in the picture column of the contents
 * table, while the button pictures are looked up by a name put together at run time. The feature's
 * record passes the whole list on through pictures.
 */
#pragma once
#include "game/art/feature_art.h"

namespace today {

// A view of each place, with room at the right for somebody to stand.
// clang-format off
namespace views {
using namespace art::shape;

// The three sky colours run from the lightest to the darkest, here pale yellow, light blue and a
// stronger blue. The other views keep to this order, the night scenes too.
inline art::Landscape island()
{
    return {.sky = {0xfff0c0, 0x98e0f8, 0x58b8f0},
            .ground = {{sun, 92, 84, 12, 0xfff0a0, 0xffffff, 0}, {sea, 0, 40, 10, 0x40b8e0, 0xffffff, 10},
                       {sand, 0, 24, 0, 0xf8e0a0, 0xe0b878, 0}, {palm, 30, 16, 66, 0x58b85c, 0xb88c68, 0},
                       {crate, 76, 14, 16, 0xb88858, 0x805838, 0}}};
}

inline art::Landscape tower()
{
    return {.sky = {0xf8b078, 0xb86898, 0x584090},
            .ground = {{peaks, 0, 24, 40, 0x785898, 0xf0e0f0, 90}, {castle, 44, 16, 56, 0x8884a8, 0x9c3c58, 10},
                       {dragon, 112, 80, 30, 0xd84848, 0xfcb050, 0}, {meadow, 0, 18, 0, 0x587858, 0xf0c060, 0}}};
}

// Besides the ground this scene has strewn shapes, here the notes; the arena does the same with
// stars.
inline art::Landscape club()
{
    return {.sky = {0x8848b8, 0x482880, 0x281858},
            .ground = {{checker, 0, 22, 0, 0xe870c0, 0x58c8e8, 0}, {mirrorBall, 90, 76, 22, 0xc8b8f0, 0xf8a8d8, 0},
                       {speaker, 28, 18, 46, 0x484068, 0xe880c0, 0}},
            .strewn = {{notes, 0.4f, 0.9f, 14, 10, 0xffe070, 0x80e8f8, 0}}};
}

inline art::Landscape wasteland()
{
    return {.sky = {0xc8d878, 0x689078, 0x385060},
            .ground = {{ruins, 0, 20, 18, 0x506078, 0xc0e080, 40}, {paving, 0, 20, 0, 0x686878, 0x484858, 0},
                       {car, 44, 12, 24, 0xb86858, 0x90b0b8, 0}}};
}

// Only the floor and the stars are set here. The ropes, the fighter and the trophy come from the
// recipe in the row that uses this view, so a change to the ring has to be made in both places.
inline art::Landscape arena()
{
    return {.sky = {0x7860a8, 0x403878, 0x242050}, .ground = {{planks, 0, 24, 0, 0x68a0d8, 0xffffff, 0}},
            .strewn = {{stars, 0.5f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

inline art::Landscape haunted()
{
    return {.sky = {0x7868b0, 0x40387c, 0x201c48},
            .ground = {{moon, 150, 86, 13, 0xfff1cf, 0xffffff, 0}, {chapel, 44, 16, 52, 0x686888, 0x403860, 10},
                       {ghost, 100, 56, 26, 0xf0f4ff, 0x303054, 0}, {meadow, 0, 18, 0, 0x405860, 0x80a080, 0}}};
}

inline art::Landscape cove()
{
    return {.sky = {0xffd8a0, 0x98d8f0, 0x60a8e8},
            .ground = {{sea, 0, 40, 10, 0x3898d0, 0xffffff, 10}, {ship, 56, 34, 44, 0x986848, 0xf8f0e0, 0},
                       {sand, 0, 20, 0, 0xf0d898, 0xd8b070, 0}, {chest, 100, 12, 20, 0xb07048, 0xfcd45c, 0}}};
}

inline art::Landscape kitchen()
{
    return {.sky = {0xffe8c8, 0xffd8b0, 0xf8c098},
            .ground = {{checker, 0, 22, 0, 0xf8f0e8, 0xe87c70, 0}, {shelf, 60, 76, 56, 0xb88058, 0xe87c70, 0},
                       {cake, 36, 18, 36, 0xfff0d8, 0xf880a8, 0}, {pot, 90, 18, 30, 0xb0c0d0, 0xe87c70, 0}}};
}

inline art::Landscape korea()
{
    return {.sky = {0xffe8d8, 0xb8e0f0, 0x88c0ec},
            .ground = {{peaks, 0, 24, 46, 0x78a8a0, 0xd8f0e0, 90}, {tiledHouse, 58, 18, 50, 0xf0e0c8, 0x485070, 0},
                       {tree, 172, 16, 22, 0xf8b0c8, 0x886050, 10}, {paving, 0, 18, 0, 0xc8bca8, 0xa09480, 0}}};
}

// The tree gives one value more than shapes elsewhere, the fir of the forest excepted; where it is
// left out, the field keeps its default. The hills get the same colour twice, so no second one
// stands out in them.
inline art::Landscape france()
{
    return {.sky = {0xffd8d0, 0xd0c8f0, 0x90b0ec},
            .ground = {{hills, 0, 32, 12, 0xa8c8b0, 0xa8c8b0, 90}, {latticeTower, 60, 16, 86, 0x886878, 0xffffff, 0},
                       {tree, 14, 16, 16, 0x80c070, 0x9c7860, 10, 96}, {meadow, 0, 18, 0, 0x88c470, 0xf890b0, 0}}};
}

inline art::Landscape usa()
{
    return {.sky = {0xffd090, 0xf8b090, 0x88b0e0},
            .ground = {{mesas, 0, 22, 46, 0xd07850, 0xf0b080, 50}, {sand, 0, 22, 0, 0xf0c080, 0xd09860, 0},
                       {cactus, 24, 16, 40, 0x58a860, 0xf890b0, 0}, {car, 84, 12, 24, 0xe04848, 0xc0e8f8, 0}}};
}

// Nearly bare on purpose of its row: the clothes rack, the garments and the box are drawn by the
// recipe there.
inline art::Landscape boutique()
{
    return {.sky = {0xffe0f0, 0xf8c0e0, 0xd8a8f0}, .ground = {{planks, 0, 22, 0, 0xd8a878, 0xffffff, 0}}};
}

// The bare tree gets one dark colour twice, which keeps it a silhouette against the lighter firs.
inline art::Landscape forest()
{
    return {.sky = {0x589888, 0x305868, 0x1c2c48},
            .ground = {{fir, 4, 18, 70, 0x305858, 0x407068, 70, 34}, {bareTree, 30, 16, 80, 0x282840, 0x282840, 0},
                       {meadow, 0, 20, 0, 0x386050, 0xa0f0c0, 0}, {mushroom, 78, 12, 22, 0xb870e8, 0xfff4e0, 0}}};
}
}

// Shared by all thirteen views, so they can replace one another in the same frame.
constexpr art::Size view{184, 110};

// A landscape is named without being called, so the row holds the function and not a finished
// scene. A row can also be made from a recipe alone, or take over another picture through from, as
// the custom button does with today_shirt. That shirt and today_dress also hang in the boutique's
// recipe, so renaming them means changing those strings too. The button rows must end in a
// contentsClass of the catalogue, because the button appends that word to the common beginning.
// The fields have to be named in the order in which ArtRow declares them.
inline constexpr ArtRow pictureRows[] = {
    {.name = "ui_todaycontents_episode_island", .landscape = views::island, .size = view, .corners = 5},
    {.name = "ui_todaycontents_episode_dragontower", .landscape = views::tower, .size = view, .corners = 5},
    {.name = "ui_todaycontents_episode_dance", .landscape = views::club, .size = view, .corners = 5},
    {.name = "ui_todaycontents_episode_zombiecity", .landscape = views::wasteland, .size = view, .corners = 5},
    {.name = "ui_todaycontents_episode_fight", .landscape = views::arena, .recipe =
        "l -90 -6 90 -6 2 red; l -90 6 90 6 2 white; l -90 18 90 18 2 blue; |b 76 -14 7 48 silver; i -36 20 character_muaythai_idle_1;"
        "i 0 -30 icon_trophy", .size = view, .corners = 5},
    {.name = "ui_todaycontents_episode_ghosthouse", .landscape = views::haunted, .size = view, .corners = 5},
    {.name = "ui_todaycontents_setcollection_pirate", .landscape = views::cove, .size = view, .corners = 5},
    {.name = "ui_todaycontents_setcollection_cooking", .landscape = views::kitchen, .size = view, .corners = 5},
    {.name = "ui_todaycontents_world_korea", .landscape = views::korea, .size = view, .corners = 5},
    {.name = "ui_todaycontents_world_france", .landscape = views::france, .size = view, .corners = 5},
    {.name = "ui_todaycontents_world_usa", .landscape = views::usa, .size = view, .corners = 5},
    {.name = "ui_todaycontents_gacha_custom", .landscape = views::boutique, .recipe =
        "l -80 -34 -80 36 3 silver; l 8 -34 8 36 3 silver; l -80 -34 8 -34 3 silver; i -62 -20 today_shirt; i -36 -20 today_dress;"
        "i -10 -20 today_shirt; r -56 16 40 22 purple; b -59 9 46 9 lilac; R -39 9 6 29 yellow; t -66 8 4; t -6 6 5",
     .size = view, .corners = 5},
    {.name = "ui_todaycontents_adventure_darkforest", .landscape = views::forest, .size = view, .corners = 5},

    {.name = "today_shirt", .recipe = "p teal -4 -10 4 -10 12 -5 9 0 6 -2 6 10 -6 10 -6 -2 -9 0 -12 -5; S 0 1 4 yellow"},
    {.name = "today_dress", .recipe = "p red -4 -10 4 -10 4 -1 11 12 -11 12 -4 -1; R -4 -2 9 2 white"},
    {.name = "ui_todaycontents_button_episode", .from = "menu_episodes", .motion = art::Sway},
    {.name = "ui_todaycontents_button_setcollection", .recipe =
        "p wood- -11 0 11 0 9 -9 -9 -9; e -5 0 4 3 gold; e 5 0 4 3 gold; e 0 -1 4 4 yellow;"
        "b -11 1 22 9 wood; R -11 4 22 1 gold; R -2 3 4 4 yellow", .motion = art::Sway},
    {.name = "ui_todaycontents_button_world", .from = "menu_world", .motion = art::Sway},
    {.name = "ui_todaycontents_button_custom", .from = "today_shirt", .motion = art::Sway},
    {.name = "ui_todaycontents_button_adventure", .recipe =
        "r 5 8 3 5 wood; p teal- 6 -9 13 9 -1 9; r -6 8 4 5 wood; p teal -4 -13 3 -3 -11 -3; p teal -4 -6 6 9 -14 9;"
        "E -6 3 1 1 yellow; E -2 3 1 1 yellow; t 10 -10 3", .motion = art::Sway},
};
// A named object and not a temporary, because the feature's record keeps its address.
inline constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}
