#include "game/art/figures/sketch.h"
#include "game/art/outfits/painters.h"

#include <algorithm>
#include <span>

namespace art {
namespace {
// A recipe of Sketch, about its middle.
struct Emblem
{
    std::string_view key, recipe;
};

// clang-format off
constexpr Emblem stones[] = {
    {"rainbow", "a 0 6 14.5 -90 90 3.4 red;A 0 6 12 -90 90 3 yellow;A 0 6 9.5 -90 90 3 green;A 0 6 7 -90 90 3 sky;A 0 6 4.5 -90 90 2.6 purple;|e 12 9 5.5 4 white;|e 6 11 4.5 3.4 white;T 12 -12 2"},
    {"heart", "h 0 0 15 red;*;T 11 -11 2"},
    {"meat", "l 0 -13 0 12 4.4 cream;|e 2.6 -15 3 3 cream;o 0 0 11.5 10 ginger;*;L -4 2 3 -3 1.2 brown;L -1 6 7 0 1.2 brown"},
    {"poob", "o 0 9 14 5.4 brown;o 0 2 11 5 brown;o 0 -5 7.4 4.4 brown;p brown -3 -7 3 -15 4 -7;|E 4 2 2.4 2.6 white+;|E 3.5 2 1.1 1.4 ink;A 0 7 3 110 250 1.2 ink"},
    {"flower", "l 0 0 0 13 3 green;|e 6 10 4.6 2.4 green;e 0 -12 5.4 5.4 pink;|e 8 -6 5.4 5.4 pink;|e 5 3 5.4 5 pink;e 0 -4 4.6 4.6 yellow"},
    {"skull", "b -7 4 15 10 cream;o 0 -3 13 11 cream;|E 5.5 0 3.4 3.8 ink;P ink -1.5 6 0 3 1.5 6;R -3 9 1 5 cream=;R 0 9 1 5 cream=;R 3 9 1 5 cream=;L 3 -13 5 -8 1 cream="},
    {"egg", "e 0 -1 11.5 14.5 cream;&E -5 -4 3 3 mint;&E 5 2 3.4 3.4 mint;&E 3 -9 2 2 mint;o 0 12 13 3.4 khaki;L -9 12 -3 11 1 wood;L 2 13 9 12 1 wood"},
    {"potion", "b -3 -17 7 5 wood;b -4 -13 9 9 ice;o 0 4 12 10.5 ice;&R -13 1 27 15 magenta;E -4 6 1.5 1.5 pink+;E 4 9 1.2 1.2 pink+;L -8 -1 -5 -3 1.4 white+"},
    {"crown", "e 0 0 10 8 crimson;p gold -12 12 -15 -7 -7 2 0 -12 7 2 15 -7 12 12;|e 14 -8 2.4 2.4 white;e 0 -13 2.6 2.6 white;b -13 10 27 4 gold;e 0 4 2.6 3 red;|E 8 6 1.6 1.6 sky"},
    {"friedegg", "p white -14 2 -12 -8 -4 -14 5 -12 12 -9 15 1 11 10 3 13 -8 13;e -1 -1 6.6 6.6 yellow;*"},
};
constexpr std::string_view pedestal = "b -12 13 25 6 stone;b -16 18 33 6 stone;R -6 20 13 2 gold";

constexpr Emblem effectMotifs[] = {
    {"rainbow", "a 0 4 8.5 -90 90 2.8 red;A 0 4 6.5 -90 90 2.4 yellow;A 0 4 4.5 -90 90 2.4 green;A 0 4 2.5 -90 90 2.2 sky"},
    {"red", "s 0 0 9 red"},
    {"yellow", "s 0 0 9 yellow"},
    {"green", "s 0 0 9 lime"},
    {"fire", "p lava -6 4 -7 -3 -3 -1 -1 -10 3 -4 6 -6 7 3 3 8 -3 8;E 0 4 3 3.6 yellow"},
    {"water", "p sky -6 2 0 -10 6 2 5 6 0 8 -5 6;L -3 2 -2 -1 1.4 white+"},
    {"thunder", "p yellow 3 -10 -6 1 -1 1 -3 10 6 -3 1 -3"},
    {"coin", "e 0 0 8 8 gold;E 0 0 5 5 gold-;R -1 -3 2 7 gold+"},
    {"poison", "e 0 0 8 8 lime;|E 3 -1 1.6 2 forest=;R -2 4 5 1 forest=;L -5 -3 -3 -5 1.2 white+"},
    {"snow", "l 0 -9 0 9 2.2 ice;|L -8 -4 8 4 2.2 ice;E 0 0 2.4 2.4 white+"},
    {"feather", "p white -7 8 -6 0 0 -7 8 -9 6 -1 0 5;L -8 9 4 -5 1 silver-"},
    {"flower", "e 0 -5 3.8 3.8 pink;|e 5 -1 3.8 3.8 pink;|e 3 5 3.8 3.8 pink;e 0 0 2.6 2.6 yellow"},
    {"leaf", "p green -7 7 -7 -1 -1 -7 8 -8 7 1 1 7;L -8 8 4 -4 1 forest"},
    {"twinkle", "p white 0 -10 2 -2 10 0 2 2 0 10 -2 2 -10 0 -2 -2"},
    {"tradition", "e 0 0 8.5 8.5 blue;&R -9 -9 19 9 red;&E -4 0 4 4 red;&E 4 0 4 4 blue"},
    {"starlight", "L 2 -2 10 -8 3 ice;s -1 1 8 sky"},
};

constexpr Emblem badges[] = {
    {"animal", "e 0 0 8 8 orange;E 0 2 3.2 2.6 cream+;|E 4 -2 1.4 1.6 cream+;|E 1.5 -4 1.2 1.5 cream+"},
    {"horror", "e 0 0 8 8 purple;E 0 -1 4.6 4 cream+;R -2 2 5 3 cream+;|R 1 -2 2 2 ink"},
    {"summer2020", "e 0 0 8 8 sky;&R -8 3 17 6 blue;E 0 -1 3.4 3.4 yellow"},
    {"chuseok2020", "e 0 0 8 8 navy;E 0 0 4.6 4.6 yellow;E 2 -1 1.2 1.2 gold;L -5 4 0 4 1.6 white"},
    {"christmas2020", "e 0 0 8 8 red;P green -5 4 0 -5 5 4;E 0 -5 1.3 1.3 yellow;R 0 5 1 2 brown"},
    {"newyear2021", "e 0 0 8 8 cream;E 0 2 4.6 3.8 crimson;P crimson -3 -5 3 -5 0 0;R -2 -2 5 1 gold"},
    {"school2021", "e 0 0 8 8 green;L -2 2 3 -3 3.4 yellow;P cream -5 5 -4 1 -1 4;E 4 -4 1.5 1.5 pink"},
};
// clang-format on

std::string_view recipeCalled(std::span<const Emblem> emblems, std::string_view key)
{
    const auto found = std::ranges::find(emblems, key, &Emblem::key);
    return found == emblems.end() ? std::string_view() : found->recipe;
}
}

Image recordStone(std::string_view key)
{
    const std::string_view recipe = recipeCalled(stones, key);
    if (recipe.empty()) return {};
    Sketch sketch(40, 45);
    sketch.paint(recipe, {{20, 20}}, {});
    sketch.paint(pedestal, {{20, 20}}, {});
    return sketch.finish();
}

// A large one, and two that trail behind it.
Image effectEmblem(std::string_view key)
{
    const std::string_view recipe = recipeCalled(effectMotifs, key);
    if (recipe.empty()) return {};
    Sketch sketch(38, 38);
    for (const Anchor& place :
         {Anchor{{30, 19}, {0.5f, 0.5f}}, Anchor{{23, 29}, {0.65f, 0.65f}}, Anchor{{14, 14}, {1.15f, 1.15f}}})
        sketch.paint(recipe, place, {});
    sketch.paint("T 30 6 2;T 7 31 2", {}, {});
    return sketch.finish();
}

Image originBadge(std::string_view key)
{
    const std::string_view recipe = recipeCalled(badges, key);
    if (recipe.empty()) return {};
    Sketch sketch(17, 17);
    sketch.paint(recipe, {{8, 8}}, {});
    return sketch.finish();
}
}
