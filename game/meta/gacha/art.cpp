#include "game/meta/gacha/art.h"

#include <algorithm>

namespace gacha {
namespace {

// clang-format off
constexpr std::pair<std::string_view, std::string_view> itemRecipes[] = {
    {"earthworm", "l -14 11 -8 2 7 pink; l -8 2 0 11 7 pink; l 0 11 8 7 7 pink; l 8 7 8 -5 7 pink; &R 3 1 12 3 red; e 8 -9 8 7 pink; f 8 -9 4 cute"},
    {"glove", "b -9 7 17 10 red; &R -9 11 17 2 white; o 1 -4 13 13 gold; *; e -11 1 5 7 gold; t 15 -14 3"},
    {"joystick", "b -17 4 34 13 navy; &R -17 4 34 5 blue; e -6 5 6 2.4 coal; l -6 4 -9 -8 3 silver; e -9 -11 6 6 red; *; e 6 4 3.4 2.6 yellow; e 13 4 3 2.6 lime"},
    {"luxurywatch", "b -6 -18 12 36 gold; &R -6 -14 12 1 gold=; &R -6 14 12 1 gold=; b 11 -2 4 5 gold; e 0 0 12 12 yellow; e 0 0 9 9 white; L 0 0 0 -6 1.4 ink; L 0 0 4 2 1.4 ink; t -13 -11 3"},
    {"mouse", "a 6 -12 6 270 450 1.6 grey; o 0 3 11 14 coal; &R -12 0 24 1 ink; &R 0 -12 1 12 ink; B -1.5 -8 4 6 lime; A 0 4 9 130 230 1.6 sky; S 0 6 3 sky"},
    {"piri", "l -14 14 14 -14 7 khaki; &L -13 7 -7 13 2 brown; &L 7 -13 13 -7 2 brown; E -5 5 1.3 1.3 ink; E -1 1 1.3 1.3 ink; E 3 -3 1.3 1.3 ink; l 12 -7 13 4 1.4 red; p red 13 3 17 13 9 13"},
    {"potion", "b -4 -18 8 6 wood; r -4 -12 8 9 ice; e 0 5 13 12 ice; &R -14 1 28 18 magenta; *; b -6 -13 12 3 silver; E 4 7 2 2 pink+; E -3 11 1.4 1.4 pink+"},
    {"revolver", "p wood 7 -2 14 -3 18 14 9 15; a 3 2 5 90 290 1.6 steel; b -18 -9 24 6 silver; r -17 -12 2 3 steel; l 11 -8 15 -12 2.4 steel; b -3 -10 15 10 steel; R 0 -7 8 1 ink; R 0 -4 8 1 ink; S 13 7 3 yellow"},
    {"soccerball", "e 0 0 15 15 white; &P coal 0 -6 6 -2 4 5 -4 5 -6 -2; &E 0 -15 5 3.4 coal; &E 14 -4 3.4 5 coal; &E -14 -4 3.4 5 coal; &E 9 12 4.4 4 coal; &E -9 12 4.4 4 coal"},
    {"telescope", "|b 4 -14 8 8 coal; r -5 -6 10 7 steel; |p forest 3 -8 13 -8 17 7 1 7; |e 9 8 8 8 coal; |e 9 8 5.4 5.4 sky; E -11 6 1.6 1.6 white+; E 7 6 1.6 1.6 white+"},
    {"glassshoes", "p sky 10 -3 15 -4 14 14 11 14; p ice -18 14 -15 8 -6 5 2 2 11 -13 16 -8 14 0 6 5 0 14; *; s -8 5 4 pink; t -8 -8 4"},
    {"handfan", "p red 0 13 -19 -2 -14 -10 -6 -14 6 -14 14 -10 19 -2; &A 0 10 21 290 430 2 gold; L 0 12 -10 -10 1 red=; L 0 12 10 -10 1 red=; L 0 12 0 -12 1 red=; p wood 0 15 -8 6 0 2 8 6; e 0 13 2.4 2.4 gold"},
    {"teeth", "|p cream 1 2 12 0 9 16 5 16; o 0 -5 14 11 cream; &E 8 -12 5 4 olive; &E -10 2 3 2 rot; f 0 -4 5 beaten"},
    {"tiara", "p silver -17 10 -18 -3 -11 2 -8 -8 -4 -2 0 -14 4 -2 8 -8 11 2 18 -3 17 10; b -17 7 34 5 gold; h 0 1 5 magenta; |e 8 -9 2.2 2.2 white; |e 17 -4 2.2 2.2 white; e 0 -14 2.6 2.6 pink"},
    {"voodoodoll", "|l 3 8 6 15 6 khaki; l -12 3 12 3 5.4 khaki; e 0 5 7 8 khaki; e 0 -8 10 9 khaki; E -4 -9 2.6 2.6 ink; L 2 -11 6 -7 1 ink; L 6 -11 2 -7 1 ink; L -3 -3 3 -3 1 ink; H 0 5 3 red; l 8 -12 15 -16 1.2 silver; e 16 -16 2.4 2.4 red"},
    {"bloodjuice", "l 3 -6 6 -16 2.4 white; l 6 -16 13 -17 2.4 white; p ice -11 -10 11 -10 8 17 -8 17; &R -12 -5 24 20 crimson; L -7 -3 -5 12 1.6 red+; |P white+ 1 2 5 2 3 8; R -4 1 9 1 white+"},
    {"companiondog", "b -9 6 18 11 white; R -2 12 5 3 red; e 0 -4 15 14 ice; e 0 -3 10 9 khaki; |e 10 -4 3 6 brown; E 0 1 4.4 3.4 cream; |E 4 -5 1.3 1.8 ink; E 0 0 1.8 1.2 ink; A 0 -4 12.4 300 340 1.4 white+"},
    {"camouflagecream", "e 3 -8 13 9 olive; &E 0 -11 5 3 forest; &E 9 -6 4 3 brown; e -1 10 16 6 steel; r -17 4 32 6 steel; e -1 4 16 7 silver; e -1 4 13 5 green; &E -8 4 5 6 brown; &E 7 4 4 6 coal"},
    {"monkey", "|e 14 1 4.4 5 peach; e 0 2 13 13 brown; &E 0 7 9 7 peach; &E 4 1 5 5 peach; &E -4 1 5 5 peach; f 0 2 4 happy; p red -13 -4 -9 -12 0 -14 9 -12 13 -4; p red 11 -8 18 -14 18 -6; E -4 -9 1.3 1.3 white+; E 4 -8 1.3 1.3 white+"},
    {"sword", "p silver -7 3 12 -16 18 -18 16 -12 -3 7; L -3 3 14 -14 1 white+; l -7 7 -15 15 5 navy; &L -13 9 -9 13 1 white; l -10 1 -1 10 3.4 gold; t 2 -14 3"},
    {"disguisekit", "|l 4 -15 13 -13 3 coal; l -18 -6 18 -6 2 coal; |e 8 -4 7 6.4 coal; |E 8 -4 4.6 4 ice; |p dark 0 7 8 6 17 9 10 15 0 12; e 0 3 4.4 6 peach; *"},
    {"bankroll", "b -15 0 32 13 green; &R -15 7 32 1 cream; &R -15 10 32 1 cream; b -17 -11 32 17 lime; |E 9 -3 3 4 green; r -5 -11 9 23 cream; E -0.5 -2 3 3 gold; t 16 -13 3"},
    {"juggling", "l -3 15 -8 2 3 white; e -10 -3 5.4 9 white; &R -17 -4 14 3 red; l 3 15 8 2 3 white; e 10 -3 5.4 9 white; &R 3 -4 14 3 blue; |e 3 15 2.6 2.6 gold; e 0 -14 4.4 4.4 yellow; *"},
    {"knuckle", "b -12 0 24 13 gold; |e 13 -2 5.4 6 gold; |e 5 -6 5.4 6 gold; |p silver 2 -11 5 -17 8 -11; |p silver 11 -7 15 -13 17 -6; |E 13 -2 2.6 3.2 ink; |E 5 -6 2.6 3.2 ink; B -8 5 16 4 ink"},
    {"helmet", "e 0 2 16 16 red; &R -3 -16 6 20 white; *; R -20 5 40 15 clear; a 1 5 9 90 270 2 coal; b -19 2 37 4 coal; p yellow 6 -7 14 -5 9 1; E 10 -4 1.2 1.2 red"},
    {"baseballs", "e 0 0 14 14 white; &A -17 0 10 30 150 1.6 red; &A 17 0 10 210 330 1.6 red; L -4 3 -2 -4 1 navy; L -2 -4 0 3 1 navy; L 0 3 4 -1 1 navy; t 14 -13 3"},
    {"bouquet", "|e 12 -4 5 3 green; p lilac -13 -2 13 -2 3 17 -3 17; e -8 -7 6 6 pink; e 8 -7 6 6 yellow; e 0 -12 6 6 red; e 0 -3 5 5 white; |E 8 -7 2 2 orange; E 0 -12 2 2 yellow; E 0 -3 1.6 1.6 gold; |p red 0 10 8 6 8 14"},
    {"dinosauregg", "e 0 11 16 5 wood; e 0 -2 12 15 cream; &E -5 -8 4 3.4 lime; &E 7 -1 4 4.4 green; &E -4 6 3.4 3 lime; *; l -15 12 15 13 4 khaki"},
    {"sled", "e 6 -8 8 7 green; l -8 6 -8 13 2 gold; l 9 6 9 13 2 gold; l -13 14 16 14 2.4 gold; a -14 10 4 180 360 2.4 gold; p red -16 -6 -10 -6 -6 -1 8 -1 12 -10 17 -10 15 8 -11 8; &R -17 3 34 2 gold"},
    {"treelife", "p wood -3 0 3 0 4 12 9 16 -9 16 -4 12; |e 9 -3 8 7 green; e 0 -9 11 9 lime; *; |e 9 -2 2.2 2.2 yellow; e 3 -9 2.2 2.2 pink; t -14 -13 3; t 15 9 3"},
    {"armpad", "l -9 8 8 -7 17 wood; &L -13 -3 1 13 3 brown; &L -3 -12 11 4 3 brown; e 11 -10 5 5 brown; b -8 2 5 5 gold; b 2 -6 5 5 gold"},
    {"band", "l -11 -11 11 11 11 peach; l -11 11 11 -11 11 tan; &L -4 -4 4 4 9 cream; H 0 0 3.4 red; E 10 -10 1 1 brown; E -10 10 1 1 brown"},
    {"swissknife", "p silver -13 6 -12 -10 -7 -18 -6 6; l 10 6 16 -7 3 steel; l 16 -7 13 -10 2.4 steel; p silver 0 6 1 -9 5 -6 5 6; l -11 9 11 9 11 red; *; |E 11 9 1.5 1.5 silver+; S 0 9 3.4 white+"},
    {"hat", "e 0 11 18 5 black; p black -12 -12 12 -12 10 10 -10 10; &R -13 3 26 5 red; e 0 -12 12 3 coal; L -7 -7 -6 0 1.4 grey; s 15 -9 4.4 yellow; t -15 -4 3"},
    {"mask", "|p cream 5 -10 15 -18 15 -3; |P red 9 -10 13 -14 13 -7; p cream -15 -6 0 -12 15 -6 16 4 5 15 -5 15 -16 4; |P ink 3 1 11 -3 9 3; |L 8 7 13 4 1.6 red; P red 0 -9 2 -5 0 -1 -2 -5; e 0 11 3.4 2.4 coal"},
};

// "ui_item_icon_sword", and as a shadow with "_off".
bool paintItemIcon(std::string_view name, Picture& result)
{
    name.remove_prefix(std::size("ui_item_icon_") - 1);
    const bool isMissing = name.ends_with("_off");
    if (isMissing) name.remove_suffix(std::size("_off") - 1);
    const auto* item = std::ranges::find_if(itemRecipes, [name](const auto& row) { return row.first == name; });
    if (item == std::end(itemRecipes)) return false;
    result = art::pictureOf({.recipe = item->second});
    if (!isMissing) return true;
    Image& image = result.image;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            if (image.at(x, y).a > 0) image.set(x, y, rgb(0x7d7088));
    return true;
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_item_icon_", .family = paintItemIcon,
     .examples = "earthworm glove joystick luxurywatch mouse piri potion revolver soccerball telescope glassshoes handfan teeth tiara "
                 "voodoodoll bloodjuice companiondog camouflagecream monkey sword disguisekit bankroll juggling knuckle helmet "
                 "baseballs bouquet dinosauregg sled treelife armpad band swissknife hat mask mask_off"},
    {.name = "gacha_shop",
     .recipe = "R -102 -97 204 194 cream; R -9 -97 18 194 peach+; |R 27 -97 18 194 peach+; |R 63 -97 18 194 peach+;"
               "r -104 34 208 34 teal; &R -104 38 208 1 teal=; |&R 30 39 1 30 teal=; |&R 70 39 1 30 teal=; r -104 66 208 34 wood;"
               "&R -104 76 208 1 wood=; &R -104 88 208 1 wood=; E 0 86 62 7 wood=;"
               "|b 58 -22 46 4 wood; |b 58 22 46 4 wood; i -80 -39 ui_item_icon_companiondog; i 80 -37 ui_item_icon_tiara;"
               "i -80 5 ui_item_icon_potion; i 80 5 ui_item_icon_joystick; i -86 74 capsule_sky; i -70 84 capsule_pink;"
               "e 0 -92 13 12 red; |e 25 -92 13 12 white; |e 50 -92 13 12 red; |e 75 -92 13 12 white; |e 100 -92 13 12 red",
     .size = {204, 194}, .corners = 5},
    {.name = "gacha_bag",
     .recipe = "a 0 -6 5 270 450 2 brown; b -12 -6 24 17 orange; b -12 -6 24 8 wood; b -2 -1 5 6 yellow"},
    {.name = "gacha_offer_item",
     .recipe = "i -25 3 ui_item_icon_soccerball; i 25 2 ui_item_icon_glove; i 0 0 ui_item_icon_potion", .outline = false},
    {.name = "gacha_offer_character",
     .recipe = "|o 25 14 12 6 lilac; |e 25 1 10 10 lilac; o 0 14 15 7 purple; e 0 -5 14 13 purple; *; A 0 -8 4 270 520 2.6 yellow+;"
               "L 0 -4 0 -2 2.6 yellow+; E 0 3 1.5 1.5 yellow+; |t 23 -15 4"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;

}
