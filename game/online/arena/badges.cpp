/*
 * Paints icons on request from their names: level badges, trophies, monsters and skills. Badges
 * and trophies end in a number, which picks parts that are joined into one recipe and painted in
 * the colours of a table row. Monster and skill icons end in a word, which leads to the row that
 * also describes the figure in the fight, so a changed recipe there changes the icon too. Each
 * painter returns false and leaves the result untouched when its name leads to no number or row.
 */
#include "game/core/decimal_number.h"
#include "game/online/arena/art.h"
#include "game/online/arena/monsters.h"
#include "game/online/arena/skills.h"
#include "game/online/match/ladders.h"

namespace online {
namespace {

// The number at the end of a name, or 0 when there is none up to the last one.
int numberAfter(std::string_view start, std::string_view name, int last)
{
    // The start is skipped by its length and not compared, so the caller must pass a name of the
    // right family. A name shorter than the start makes substr throw.
    const int value = decimalNumber(name.substr(start.size())).value_or(0);
    // Zero can stand for failure because levels and tiers count from 1. Text that is no number, a
    // value below 1 and a value above the last all end up here as 0.
    return value > 0 && value <= last ? value : 0;
}

// The pointer leads into the caller's table and is valid as long as that table. The tables used
// here are constants that live as long as the program. With two rows of one name the first wins.
const ArtRow* rowCalled(std::span<const ArtRow> rows, const std::string& name)
{
    const auto row = std::ranges::find(rows, name, &ArtRow::name);
    return row == rows.end() ? nullptr : &*row;
}

// clang-format off

// Three levels share a metal and count their stars; the shield gains ornaments with each metal.
constexpr std::string_view shield =
    "p a -10 -10 0 -13 10 -10 10 3 6 9 0 13 -6 9 -10 3; P b -7 -8 0 -10 7 -8 7 2 4 7 0 10 -4 7 -7 2; P b- 0 -10 7 -8 7 2 4 7 0 10;";
// Indexed by (level - 1) % 3, so the order is one, two, three stars. These pieces come last in the
// recipe and need no closing semicolon, unlike the ones before them.
constexpr std::string_view levelStars[] = {"S 0 0 6 yellow+", "S 0 -4 4.4 yellow+; S 0 4 4.4 yellow+",
                                           "|S 3.6 3 4 yellow+; S 0 -4 4.4 yellow+"};
constexpr std::string_view swords = "|l 12 -13 -11 12 2.4 silver; |l 8 13 13 8 2 gold;";
constexpr std::string_view smallWings = "|p white 8 -6 17 -12 16 -4 14 -3 15 1 8 6;";
constexpr std::string_view crownedWings = "|p yellow 8 -6 17 -13 17 -4 14 -3 16 2 8 7; p gold -6 -10 -7 -17 -3 -14 0 -18 3 -14 7 -17 6 -10;";

struct Metal
{
    // The colours fill the letters a and b of the shield in that order. The part behind goes first
    // in the recipe and must end in a semicolon, since the shield is appended directly to it. Wood
    // leaves it out and shows just the shield and its stars.
    std::string_view colors, behind;
};
// Six metals of three levels cover levels 1 to 18. A MAX_PVP_LEVEL above 18 needs another metal
// here, or the lookup runs past the end.
constexpr Metal levelMetals[] = {{"wood,forest"}, {"orange,brown", swords}, {"silver,blue", swords},
                                 {"gold,red", smallWings}, {"ice,purple", smallWings}, {"gold,black", crownedWings}};

// Trophies grow from a medal on a block to a winged cup; a is their metal, b their jewel.
constexpr std::string_view plinth = "b -7 10 14 5 coal; R -3 12 6 1.4 gold;";
// Four shapes, as neighbouring literals without a comma join into one string. Each must end in a
// semicolon because the plinth is appended to it.
constexpr std::string_view trophyShapes[] = {
    "r -1.5 2 3 9 a; e 0 -3 9 9 a; *; &A 0 -3 6.5 0 360 0.8 a-; s 0 -3 5 b;",
    "r -1.5 2 3 7 a; e 0 9 5 2 a; |a 8 -5 4 0 200 1.8 a; p a -8 -11 8 -11 7 -1 2 4 -2 4 -7 -1; &L -5 -8 -4 -1 1.4 a+; b -9 -12 18 3 a; s 0 -4 4 b;",
    "|e 11 5 3 2 green; |e 13 0 2.4 3 green; |e 14 -5 2 3 green; r -1.5 2 3 7 a; e 0 9 5 2 a; e 0 -12 6 4 a; s 0 -16 3.4 b;"
    "p a -9 -10 9 -10 8 -1 2 5 -2 5 -8 -1; &L -6 -7 -5 -1 1.4 a+; b -10 -11 20 3 a; p b 0 -7 4 -3 0 2 -4 -3;",
    "|p white 6 -3 11 -13 18 -16 16 -9 17 -7 13 -3 14 0 6 3; r -1.5 2 3 7 a; e 0 9 6 2 a; p gold -6 -10 -7 -18 -3 -14 0 -19 3 -14 7 -18 6 -10;"
    "p a -8 -10 8 -10 8 -1 2 5 -2 5 -8 -1; &L -6 -7 -5 -1 1.4 a+; b -9 -11 18 3 a; e 0 -3 3.4 3.8 b; *;",
};

struct Trophy
{
    // An index into trophyShapes, counted from 0.
    int shape;
    std::string_view colors;
};
// Tier n sits at index n - 1. The array takes its size from the constant: too many rows fail to
// compile, but missing ones would silently become shape 0 without colours.
constexpr Trophy trophies[MAX_PVP_TROPHY_LEVEL] = {
    {0, "wood,lime"},
    {0, "orange,cream"}, {1, "orange,green"}, {2, "orange,red"},
    {0, "silver,sky"},   {1, "silver,blue"},  {2, "silver,purple"},
    {0, "gold,white"},   {1, "gold,green"},   {2, "gold,red"},
    {1, "mint,white"},   {2, "mint,gold"},    {3, "mint,blue"},
    {1, "sky,white"},    {2, "sky,magenta"},  {3, "sky,pink"},
    {3, "magenta,yellow"},
};
// clang-format on

}

bool paintLevelBadge(std::string_view name, Picture& result)
{
    const int level = numberAfter("ui_pvp_level", name, MAX_PVP_LEVEL);
    if (level == 0) return false;
    // Level 8 gives 7 / 3 = 2, silver and blue with swords behind, and 7 % 3 = 1, the shield with
    // two stars. Without the - 1, level 3 would already move on to the next metal.
    const Metal& metal = levelMetals[(level - 1) / 3];
    const std::string recipe = std::string(metal.behind).append(shield).append(levelStars[(level - 1) % 3]);
    result = art::pictureOf({.recipe = recipe, .colors = metal.colors});
    return true;
}

// Takes a zoom so that the same trophy can be painted at other sizes than the icon. The tier is
// not checked here and must lie between 1 and MAX_PVP_TROPHY_LEVEL. Tier 11, for example, reads
// row 10 and paints shape 2 in mint and gold.
Image paintTrophy(int tier, float zoom)
{
    const Trophy& trophy = trophies[tier - 1];
    const std::string recipe = std::string(trophyShapes[trophy.shape]).append(plinth);
    return art::pictureOf({.recipe = recipe, .colors = trophy.colors, .zoom = zoom}).image;
}

bool paintTrophyIcon(std::string_view name, Picture& result)
{
    const int tier = numberAfter("ui_4pvp_level", name, MAX_PVP_TROPHY_LEVEL);
    // The number has passed the range check in numberAfter, so paintTrophy gets a tier it can
    // index with.
    if (tier != 0) result = {.image = paintTrophy(tier, 1), .units = unitsPerPixel};
    return tier != 0;
}

bool paintMonsterIcon(std::string_view name, Picture& result)
{
    // Keeps the last underscore and what follows, so a name ending in "_slime" becomes
    // "pve_slime". The name must contain an underscore, otherwise substr throws. It also means
    // that a monster's own word can't contain one.
    const ArtRow* row = rowCalled(monsterRows, "pve" + std::string(name.substr(name.rfind('_'))));
    // Takes just the recipe from the row. Zoom and units are the icon's own, so resizing a monster
    // in the fight leaves its icon alone.
    if (row) result = art::pictureOf({.recipe = row->recipe, .zoom = 0.7f, .units = 2});
    return row != nullptr;
}

bool paintSkillIcon(std::string_view name, Picture& result)
{
    // A name ending in "_fire" becomes "pve_fire_attack". The icon's name must therefore end in
    // the skill's word, without "_attack".
    const ArtRow* row = rowCalled(skillRows, "pve" + std::string(name.substr(name.rfind('_'))) + "_attack");
    if (!row) return false;
    // The tile is a gold frame around a field in the colour a, which the skill's row supplies:
    // brown for fire.
    result = art::pictureOf({.recipe = "b -14 -14 28 28 gold; B -12 -12 24 24 a-", .colors = row->colors});
    const Image sign = art::pictureOf({.recipe = row->recipe}).image;
    // The sign is a separate picture whose size depends on its recipe, so it is centred by
    // measuring both. A sign 20 wide on a tile 28 wide would start at (28 - 20) / 2 = 4.
    result.image.draw(sign, (result.image.width() - sign.width()) / 2,
                      (result.image.height() - sign.height()) / 2);
    return true;
}

}
