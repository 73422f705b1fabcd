/*
 * Holds the pictures and sounds of the mission pages as constexpr rows, which name each picture
 * and say where it comes from: a recipe, a landscape function, another row or a function for a
 * whole family of names. The rows of art_weekly.h are joined to the page rows at compile time, and
 * the two spans at the end hand out the result. Rows refer to each other by text, as with
 * mission_tick and mission_big_brush, so whoever renames a row must rename its users too.
 */
#include "game/meta/missions/art.h"

#include "game/meta/missions/art_scenes.h"
#include "game/meta/missions/art_weekly.h"

#include <algorithm>
#include <array>

namespace missions {
namespace {

// The item of the stairs, twice as large.
bool paintWeeklyIcon(std::string_view name, Picture& result)
{
    // std::size() counts the closing null, hence the - 1: 15 characters go, so
    // ui_weekly_icon_guanyu becomes guanyu and then weekly_guanyu. The name must be at least that
    // long, as remove_prefix() doesn't check it.
    name.remove_prefix(std::size("ui_weekly_icon_") - 1);
    const std::string item = "weekly_" + std::string(name);
    const auto* row = std::ranges::find(weeklyItemRows, item, &ArtRow::name);
    // An unknown character leaves result untouched.
    if (row == std::end(weeklyItemRows)) return false;
    // Just the recipe is borrowed; the row's stair settings stay behind, and the zoom is set here
    // instead.
    result = art::pictureOf({.recipe = row->recipe, .zoom = 2});
    return true;
}

// Gives the set posters one size and one corner, so that they stay alike, while each page backdrop
// states its own size. The landscape is kept as a function pointer, which a constexpr row can
// hold, and isn't called here.
constexpr ArtRow poster(std::string_view name, art::Landscape (*landscape)())
{
    return {.name = name, .landscape = landscape, .size = {192, 92}, .corners = 4};
}

// clang-format off
constexpr ArtRow pageRows[] = {
    {.name = "mission_vault", .landscape = scenes::vault, .size = {204, 124}, .corners = 5},
    {.name = "mission_temple", .landscape = scenes::shrine, .size = {204, 108}, .corners = 5},
    {.name = "mission_boutique", .landscape = scenes::boutique, .size = {204, 126}, .corners = 5},
    {.name = "mission_rooftop", .landscape = scenes::rooftop, .size = {198, 132}, .corners = 5},
    poster("ui_mission_set_rizudo_bg", scenes::rizudo),
    poster("ui_mission_set_bodyguard_bg", scenes::bodyguard),
    poster("ui_mission_set_girl_bg", scenes::girl),
    poster("ui_mission_set_holiday_bg", scenes::holiday),
    poster("ui_mission_set_playground_bg", scenes::playground),
    poster("ui_mission_set_fighter_bg", scenes::fighter),
    poster("ui_mission_set_sports_bg", scenes::sports),
    poster("ui_mission_set_song_bg", scenes::song),
    poster("ui_mission_set_horror_bg", scenes::horror),
    poster("ui_mission_set_fairytale_bg", scenes::fairytale),
    poster("ui_mission_set_blade_bg", scenes::blade),
    poster("ui_mission_set_toybox_bg", scenes::toybox),
    poster("ui_mission_set_space_bg", scenes::space),
    poster("ui_mission_set_mysterious_bg", scenes::mysterious),

    {.name = "mission_box_open", .recipe =
         "b -26 -28 52 26 purple; B -22 -24 44 20 purple=; |r 15 -28 6 5 gold; p black -29 3 -25 -3 25 -3 29 3;"
         "b -29 2 58 26 purple; &R -29 2 58 4 gold; |&R 16 2 6 26 gold; b -5 4 10 11 gold; E 0 9 1.6 2.4 ink; t -12 -14 5; t 10 -10 3",
     .zoom = 1.5f},
    {.name = "mission_trophy", .recipe =
         "|a 21 -18 10 0 200 4.4 gold; r -4 4 8 16 gold; b -14 17 28 6 gold; b -20 22 40 13 brown; R -10 26 20 5 gold;"
         "p gold -21 -32 21 -32 19 -10 10 4 -10 4 -19 -10; &L -14 -27 -11 -8 3 yellow+; b -23 -35 46 5 gold; s 1 -15 9 red",
     .motion = art::Sparkle},
    {.name = "mission_stamp", .recipe =
         "|p red 2 6 11 3 15 16 9 13 6 18; e 0 -2 13 13 gold; e 0 -2 10 10 green; L -5 -2 -1 2 3 white; L -1 2 5 -6 3 white"},
    {.name = "mission_tick", .recipe = "e 0 0 6.5 6.5 green; L -3 0 -1 2 2 white; L -1 2 3 -2 2 white"},
    {.name = "mission_brush", .recipe = "l 6 -7 0 0 3 wood; l 1 -1 -1 1 4 silver; p red -3 -1 1 3 -2 7 -7 7", .motion = art::Sway},
    {.name = "ui_mission_set_icon_complete", .from = "mission_tick", .motion = art::Appear, .seconds = 0.75f},
    {.name = "ui_mission_set_icon_secret", .recipe =
         "o 0 10 11 5 steel; e 0 -3 10 10 steel; A 0 -5 3.5 270 520 2 white; R -1 -2 2 3 white; R -1 3 2 2 white"},
    {.name = "ui_mission_set_painting", .recipe =
         "@12345678 L -14 -20 14 -16 9 pink; @2345678 L 14 -16 -15 -8 9 yellow; @345678 L -15 -8 15 -2 9 sky; @45678 L 15 -2 -15 6 9 lime;"
         "@5678 L -15 6 15 12 9 orange; @678 L 15 12 -14 20 9 lilac; @1 i 20 -22 mission_big_brush; @2 i -6 -18 mission_big_brush;"
         "@3 i 22 -12 mission_big_brush; @4 i -6 -4 mission_big_brush; @5 i 22 2 mission_big_brush; @6 i -6 10 mission_big_brush;"
         "@7 t -10 -12 8; @7 t 12 10 6; @8 t 10 -16 9; @8 t -12 12 9",
     .size = {76, 76}, .outline = false, .frames = 8, .seconds = 1.2f, .repeat = art::Once},
    {.name = "mission_big_brush", .recipe = "l 6 -7 0 0 3 wood; l 1 -1 -1 1 4 silver; p red -3 -1 1 3 -2 7 -7 7", .zoom = 1.8f},

    // What a mission asks for
    {.name = "mission_icon_best", .recipe =
         "|a 8 -5 4 0 200 2 gold; r -2 2 4 6 gold; b -7 7 14 5 brown; p gold -8 -11 8 -11 7 -2 3 3 -3 3 -7 -2; *; S 0 -5 3.4 red"},
    {.name = "mission_icon_total", .recipe =
         "b -13 5 13 7 orange; &R -13 5 13 2 cream; b -6 -2 13 7 orange; &R -6 -2 13 2 cream; b 1 -9 13 7 orange; &R 1 -9 13 2 cream; t -8 -7 4"},
    {.name = "mission_icon_pvp", .from = "menu_online"},
    {.name = "mission_icon_time", .recipe =
         "b -3 -14 6 4 red; l 7 -8 9 -10 3 red; e 0 1 11 11 silver; e 0 1 8 8 white; P pink 0 1 0 -7 6 -4; L 0 1 5 -4 1.4 red; E 0 1 1.4 1.4 ink"},
    {.name = "mission_icon_wave", .recipe =
         "p blue -13 11 -12 0 -6 -9 3 -11 10 -6 4 -4 2 2 7 7 13 8 13 11; &L -9 8 -6 -1 2 sky; e 1 -10 5 3 white; e 8 -7 4 3 white"},
    {.name = "mission_icon_volt", .recipe = "e 0 0 11 11 purple; p yellow 4 -14 -8 2 -1 2 -4 14 8 -3 1 -3"},
    {.name = "ui_weekly_icon_", .family = paintWeeklyIcon, .examples = "guanyu poseidon"},
};

// Adjacent string literals join with nothing between them, so the semicolon at the end of the
// first piece is what parts the last noise from the first bell. The recipes above that run over
// several lines rely on the same.
constexpr SoundRow soundRows[] = {
    {"sound_mission_painting", "noise 0 0.2 1500 1.6 0.5 0.1; noise 0.3 0.2 2200 0.6 0.5 0.1; noise 0.6 0.2 1500 1.6 0.5 0.1;"
                               "bell 1 0.15 e6; bell 1.1 0.15 g6; bell 1.2 0.5 c7"},
};
// clang-format on

constexpr auto allRows = [] {
    // The size is the sum of both tables, so a new row in either needs no count changed: 34 page
    // rows and 42 weekly ones make 76.
    std::array<ArtRow, std::size(pageRows) + std::size(weeklyItemRows)> rows{};
    // The inner copy runs first and gives the place where it stopped as out, here index 34, and
    // the weekly rows go on from there.
    std::ranges::copy(weeklyItemRows, std::ranges::copy(pageRows, rows.begin()).out);
    return rows;
}();

}

// A span owns nothing; this one stays valid because allRows lives as long as the program.
constexpr std::span<const ArtRow> pictures = allRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
