/*
 * Paints the signs of the records, the trophies and the arms of the tiers from short recipes. The
 * ending of the asked name selects the rows or the number to work from, and a name that fits
 * nothing gives false and leaves the result as it was. Signs and trophies share the emblem table:
 * a sign uses the emblem's own colours, a trophy those of its metal. A tier is put together from
 * parts, in the order in which they have to cover each other.
 */
#include "game/art/figures/sketch.h"
#include "game/meta/status/art/families.h"

#include <charconv>

// The signs of the records, the trophies that bear them, and the tiers' arms.
namespace status {
namespace {

struct Emblem
{
    // Recipes keep to the letters a and b for these two colours, so that a metal's colours can
    // take their place on a trophy.
    std::string_view word, colors, recipe; // within 10 pixels of 0, 0
};

// clang-format off
constexpr Emblem emblems[] = {
    {"character", "gold,red", "|p b 1 3 6 2 8 11 3 9; e 0 -2 8.4 8.4 a; S 0 -2 5 a-"},
    {"pet", "orange,pink", "|e 8 -1 2.6 3.2 a; |e 3.4 -6 2.8 3.6 a; o 0 5 7 5 a; E 0 5 3 2 b+"},
    {"total", "ginger,cream", "p a -10 9 -10 3 -4 3 -4 -3 2 -3 2 -9 9 -9 9 9; R -10 3 6 2 b; R -4 -3 6 2 b; R 2 -9 8 2 b"},
    {"best", "gold,red", "p a -8 8 -10 -6 -4 0 0 -9 4 0 10 -6 8 8; e 0 3 2.4 2.4 b"},
    {"pvp", "silver,red", "|l -7 7 8 -8 3.4 a; |l 3 8 8 3 2.4 b"},
    {"random", "purple,white", "b -8 -8 17 18 a; |E 4 -4 1.8 1.8 b+; |E 4 5 1.8 1.8 b+; E 0 0.5 1.8 1.8 b+"},
    {"time", "red,white", "b -2 -11 5 4 a; e 0 1 9 9 a; E 0 1 6.4 6.4 b+; L 0 1 0 -4 1.4 a=; L 0 1 3 3 1.4 a="},
    {"wave", "blue,white", "p a -10 9 -8 -2 -2 -9 6 -9 10 -3 4 -4 1 1 4 5 10 6 10 9; &L -3 -8 9 -6 3.4 b+"},
    {"thief", "khaki,gold", "p a -5 -10 5 -10 0 -2; e 0 3 9 7.4 a; R -3 -5 7 2 a=; e 0 3 3.4 3.4 b"},
    {"volt", "yellow,white", "p a 5 -11 -8 2 -1 2 -4 11 8 -3 1 -3"},
    {"hard", "white,red", "|p b 4 -6 10 -11 8 -1; o 0 0 8 7 a; b -4 5 9 5 a; |E 3.4 0 2.2 2.2 a="},
    {"relay", "green,white", "l -7 7 7 -7 7 a; &L -4 -3 3 4 4 b"},
    {"battle", "red,white", "b -5 4 11 6 b; o 1 -3 8 7.4 a; e -7 0 3 4 a; L -2 -7 2 -7 1.4 a+"},
    {"stage", "yellow,orange", "s 0 1 11 a; |E 2.4 0 1 1.6 a="},
    {"night", "lava,wood", "p b -4 1 4 1 1 11 -1 11; p a -6 -2 -4 -8 -2 -6 1 -12 6 -4 4 2 -4 2; E 0 -2 2 3 a+"},
    {"team", "sky,pink", "|e 6 -4 3.4 3.4 b; |o 6 5 4.4 4.4 b; e 0 -4 4 4 a; o 0 6 5.4 5 a"},
    {"glass", "ice,sky", "p a -10 -3 -5 -8 5 -8 10 -3 0 10; &P b -4 -3 4 -3 0 9; &R -10 -3 21 1 a+"},
    {"spurt", "teal,white", "p a -4 -8 3 -8 4 0 10 3 10 7 -5 7; R -5 6 16 2 b; l -10 -4 -7 -4 1.6 b; l -11 1 -8 1 1.6 b"},
    {"timesecond", "ice,gold", "p a -6 -8 6 -8 1 0 6 8 -6 8 -1 0; P b -4 7 0 3 4 7; b -8 -10 17 3 b; b -8 8 17 3 b"},
    {"dribble", "white,black", "e 0 0 9.4 9.4 a; &S 0 0 4.4 b; |&E 8 -3 2.6 3 b; |&E 5 8 3 2.4 b; &E 0 -9 3 2 b"},
};

struct Metal
{
    // Three colours, known to recipes as a, b and c. The emblem takes the first two, and the
    // trophy's foot needs the third.
    std::string_view word, colors;
};
constexpr Metal metals[] = {{"bronze", "ginger,tan,brown"}, {"silver", "silver,white,coal"}, {"gold", "gold,yellow,crimson"},
                            {"diamond", "sky,ice,navy"}, {"rainbow", "pink,mint,purple"}};
// clang-format on

}

bool paintStatusIcon(std::string_view name, Picture& result)
{
    // The word is what follows the last underscore, so a word in the table must not contain one.
    const Emblem* emblem = rowCalled(emblems, name.substr(name.rfind('_') + 1));
    if (emblem) result = art::pictureOf({.recipe = emblem->recipe, .colors = emblem->colors});
    // The pointer turns into the answer: null, for an unknown word, becomes false.
    return emblem;
}

// "ui_status_trophy_wave_gold". The three that stand on the table are larger.
bool paintTrophy(std::string_view name, Picture& result)
{
    // The name is read from its end. For "ui_status_trophy_pet_bronze" this finds "bronze";
    // cutting that off leaves "ui_status_trophy_pet", whose last word is then "pet".
    const Metal* metal = rowCalled(metals, name.substr(name.rfind('_') + 1));
    name = name.substr(0, name.rfind('_'));
    const Emblem* emblem = rowCalled(emblems, name.substr(name.rfind('_') + 1));
    if (!metal || !emblem) return false;

    const bool isLarge = emblem->word == "character" || emblem->word == "pet" || emblem->word == "random";
    const float zoom = isLarge ? 1.45f : 1;
    const art::Paints paints = art::paintsOf(metal->colors);
    art::Sketch sketch(26, 36);
    const Vec2 middle{13, 18};
    sketch.paint("R -1 1 3 5 a-; b -4 5 9 4 c; R -2 6 5 1 a+", {middle, {zoom, zoom}}, paints);
    // The emblem shrinks to 0.56 and moves up by 3 pixels to stand on the foot, both times the
    // zoom. A reach of 10 pixels becomes 5.6, or about 8.1 on a large trophy, which still fits the
    // 13 pixels on either side of the middle.
    sketch.paint(emblem->recipe, {middle - Vec2{0, 3 * zoom}, Vec2{0.56f, 0.56f} * zoom}, paints);
    if (metal->word == "rainbow") sketch.paint("t 5 -7 2", {middle, {zoom, zoom}}, paints);
    result = {.image = sketch.finish(), .units = roomUnits};
    return true;
}

// Three tiers share a metal and differ in their stars; wings and a crown come with the better metals.
bool paintTier(std::string_view name, Picture& result)
{
    int tier = 0;
    // Reads the digits after the last v. Without digits from_chars leaves tier at 0, which the
    // range check below turns away.
    std::from_chars(name.data() + name.rfind('v') + 1, name.data() + name.size(), tier);
    if (tier < 1 || tier > 18) return false;
    constexpr std::string_view colors[] = {"wood,green", "ginger,brown", "silver,blue",
                                           "gold,red",   "ice,teal",     "gold,purple"};
    constexpr std::string_view stars[] = {"s 0 13 5 yellow;", "|s 5 13 5 yellow;",
                                          "|s 9 11 5 yellow; s 0 14 5 yellow;"};
    // Whole division puts tiers 1 to 3 at rank 0 and 16 to 18 at rank 5, the last of the six
    // colour pairs.
    const int rank = (tier - 1) / 3;

    std::string recipe;
    // Later steps cover earlier ones, so the wings have to come before the shield. From rank 4 on,
    // the white pair lies behind the coloured pair that rank 2 already brings.
    if (rank >= 4) recipe += "|p white 10 -4 25 -18 25 -6 20 4 10 8;";
    if (rank >= 2) recipe += "|p a 10 -4 23 -8 21 2 16 9 8 12; |&L 12 3 21 -1 1 a-;";
    if (rank < 2) recipe += "|e 15 4 3 6 green; |e 11 11 5 3 green;";
    recipe += "p a -13 -12 0 -15 13 -12 13 4 0 17 -13 4; p b -9 -9 0 -11 9 -9 9 3 0 12 -9 3;"
              "P white+ -6 4 -6 1 -2 1 -2 -3 2 -3 2 -7 6 -7 6 4;";
    if (rank >= 3) recipe += "p gold -7 -14 -9 -22 -4 -18 0 -23 4 -18 9 -22 7 -14; E 0 -17 1.4 1.4 red;";
    if (rank == 5) recipe += "|t 19 14 3;";
    // The remainder chooses one, two or three stars. Tier 9 has rank 2 and remainder 2, so it is
    // silver and blue with three stars.
    recipe += stars[(tier - 1) % 3];
    result = art::pictureOf({.recipe = recipe, .colors = colors[rank]});
    return true;
}

}
