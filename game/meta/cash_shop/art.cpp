#include "game/meta/cash_shop/art.h"

#include "game/art/interface/brush.h"
#include "game/art/rows/light.h"

namespace cash_shop {
namespace {

template <int width, int height, int aside = 0> struct Light
{
    static constexpr art::Size size{width, height};
    static Image blue(int frame) { return art::paintRays(size, art::color("blue"), frame, aside); }
    static Image purple(int frame) { return art::paintRays(size, art::color("purple"), frame, aside); }
    static Image navy(int frame) { return art::paintRays(size, art::color("navy"), frame, aside); }
    static Image teal(int frame) { return art::paintRays(size, art::color("teal"), frame, aside); }
    static Image orange(int frame) { return art::paintRays(size, art::color("orange"), frame, aside); }
    static Image red(int frame) { return art::paintRays(size, art::color("crimson"), frame, aside); }
};
using CoinLight = Light<96, 64>;
using GemLight = Light<92, 60>;
using VaultLight = Light<110, 66>;
using ExchangeLight = Light<92, 46, -21>;
using SlotLight = Light<92, 46>;
using PetLight = Light<196, 74, -53>;
using SaleLight = Light<202, 122>;
using Stage = Light<200, 126>;

// clang-format off
art::Landscape savannah()
{
    using namespace art::shape;
    return {.sky = {0xfff0b8, 0xa8e0f0, 0x58b0ec},
            .ground = {{cloud, 70, 62, 10, 0xffffff, 0xd8ecfc, 10, 110}, {hills, 0, 22, 14, 0x78c078, 0x78c078, 70},
                       {palm, 6, 10, 46, 0x48a858, 0x8a6444, 10, 82}, {meadow, 0, 14, 0, 0x70c050, 0xffe070, 0}}};
}

art::Landscape churchyard()
{
    using namespace art::shape;
    return {.sky = {0x78b890, 0x40487c, 0x201848},
            .ground = {{moon, 76, 54, 12, 0xffe9a8, 0xffffff, 0}, {hills, 0, 22, 14, 0x383060, 0x383060, 60},
                       {bareTree, 8, 12, 52, 0x281c40, 0x281c40, 10, 150}, {tomb, 82, 12, 14, 0x9898b0, 0x686888, 10, 60},
                       {meadow, 0, 14, 0, 0x3c5458, 0x80c080, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape harvestNight()
{
    using namespace art::shape;
    return {.sky = {0xc878a0, 0x50489c, 0x242058},
            .ground = {{moon, 100, 62, 42, 0xffe9a8, 0xffffff, 0}, {hills, 0, 30, 18, 0x48407c, 0x48407c, 50},
                       {tiledHouse, 18, 16, 30, 0x584878, 0xffd890, 40, 166}, {lantern, 26, 84, 9, 0xf05858, 0xffe070, 0, 148},
                       {meadow, 0, 18, 0, 0x3c5868, 0xf0c060, 0}},
            .strewn = {{stars, 0.4f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape meetingPlace()
{
    using namespace art::shape;
    return {.sky = {0xfff0d0, 0xa8dcf8, 0x6cb4ec},
            .ground = {{rainbow, 90, 20, 64, 0xffffff, 0xffffff, 60}, {cloud, 24, 80, 14, 0xffffff, 0xd8ecfc, 10, 130},
                       {hills, 0, 26, 14, 0x78c078, 0x78c078, 70}, {tree, 10, 16, 44, 0x58a850, 0x8a6444, 10, 160},
                       {meadow, 0, 18, 0, 0x70c050, 0xffe070, 0}}};
}

// --- Pieces that treasures are heaped from.
constexpr std::string_view coin = "e 1 0.6 7.6 8 gold; e 0 0 7.4 7.6 yellow; A 0 0 5.4 0 360 0.9 gold; S 0.3 0.6 3.8 gold-; S 0 0 3.6 yellow+";
constexpr std::string_view gem =
    "p red -4.5 -6.5 4.5 -6.5 8.5 -2 0 8 -8.5 -2; &P pink -4 -6.5 4 -6.5 3 -2 -3 -2; &P red+ -3 -2 3 -2 0 7;"
    "&P crimson 3 -2 8.5 -2 0 8; P white+ -3.4 -5.4 -0.6 -5.4 -2.6 -3";
constexpr std::string_view crystal =
    "p sky 0 -9.5 6 -4 6 4 0 9.5 -6 4 -6 -4; &P ice 0 -9.5 2 -3 2 3 0 9.5 -2.6 3 -2.6 -3; &P blue 6 -4 6 4 0 9.5 2 3 2 -3; L -1 -4 -1 0 0.9 white+";
constexpr std::string_view yarn =
    "e 0 0 9 9 a; &A -9 -9 10 90 180 1 a=; &A -9 -9 14 90 180 1 a=; &A -9 -9 18 90 180 1 a=; &L 2 8 8 0 1 a=; *";

// The neck of a sack is at y = -12, and what it holds is painted between its two halves.
#define SACK_BACK "e 0 -13 15 4.5 a-;"
#define SACK_FRONT "o 0 8 20 15 a; &A 14 6 10 200 300 1 a=; &A -16 8 8 60 150 1 a=; p a -17 -13 -8 -10 0 -9 8 -10 17 -13 11 -4 -11 -4;" \
                   "l -11 -4 11 -4 3 b; l 8 -3 14 5 2 b; e 14 6 2 2.4 b;"
#define CHEST_BACK "o 0 -17 25 11 a; r -25 -17 50 16 a; &R -25 -17 50 1 a=; B -20 -21 40 19 a=; |l 23 -20 23 -2 4 gold; a 0 28 56 -22 22 3 gold;"
#define CHEST_FRONT "b -26 2 52 22 a; &R -26 10 52 1 a=; &R -26 17 52 1 a=; b -27 0 54 4 gold; |b 19 0 7 24 gold; |E 22.5 8 1 1 gold=;" \
                    "|E 22.5 18 1 1 gold=; b -5 2 10 12 gold; E 0 6.5 1.6 1.6 ink; R -0.5 7 1 4 ink;"
#define FREE_SLOT "l 28 9 35 9 3 steel; @12 l 35 9 37 -4 2.4 silver; @12 e 37 -5 3 3 red; @34 l 35 9 38 1 2.4 silver; @34 e 39 0 3 3 red;" \
                  "b -31 -7 62 28 a; b -28 -5 56 24 gold; B -26 -3 16 20 white; B -8 -3 16 20 white; B 10 -3 16 20 white;" \
                  "@1 t -38 -8 4; @3 t -38 12 4;"
#define TWINKLES "@1 t -40 -20 6; @2 t -40 -20 3; @2 t 44 -8 6; @3 t 44 -8 3; @3 t 12 -34 6; @4 t 12 -34 3; @4 t -58 14 5; @1 t 62 22 4;"

constexpr std::string_view luckyBag =
    "p a -17 -24 -6 -19 0 -25 6 -19 17 -24 8 -9 -8 -9; &L -17 -23 17 -23 4 b; o 0 7 22 18 a; &R -22 17 44 3 b; &R -22 20 44 3 sky; &R -22 23 44 3 lime; *;"
    "E 0 5 8.5 8.5 gold; E 0 5 6.5 6.5 yellow+; S 0 5 5 a; l -8 -10 8 -10 3 gold; |a 8 -7 3.6 0 360 1.6 gold; |l 11 -5 15 5 1.6 gold; |l 15 4 16 11 3.4 b";
constexpr std::string_view wingedGift =
    "|p white 16 -2 26 -20 44 -26 41 -15 37 -13 38 -6 32 -4 31 3 18 8; |&L 24 -6 38 -15 1 white=; |&L 23 1 32 -4 1 white=;"
    "b -18 -4 36 28 red; &R -4 -4 8 28 yellow; b -21 -11 42 9 red; &R -4 -11 8 9 yellow; |e 8 -16 8 5 yellow; |E 8 -16 4 1.6 gold-; e 0 -14 3.6 3.6 gold;"
    "|S 11 11 3 white+";
constexpr std::string_view crystalCluster =
    "|p blue 8 20 16 -4 28 -12 30 2 20 22; |&P sky 8 20 16 -4 28 -12 16 20; p sky -11 20 -12 -14 0 -29 12 -14 11 20; &P ice -4 20 -5 -13 0 -29 5 -13 4 20;"
    "&P blue 4 20 5 -13 12 -14 11 20; L -2 -14 -2 0 1.2 white+; |p sky 4 24 9 6 16 2 19 10 14 24; |&P ice 4 24 9 6 16 2 10 24; e 0 24 26 4 steel";
constexpr std::string_view sewingBasket =
    "a 0 0 23 -90 90 3.4 wood; l 4 -6 20 -26 1.6 silver; e 20 -26 2.4 2.4 red; e -13 -3 9 9 pink; &A -22 -12 13 90 180 1 pink=; e 13 -3 9 9 mint;"
    "&A 4 -12 13 90 180 1 mint=; e 0 -7 10 10 purple; &A -10 -17 12 90 180 1 lilac; &A -10 -17 17 90 180 1 lilac; *;"
    "p wood -25 2 25 2 19 24 -19 24; &R -25 10 50 1 wood=; &R -25 17 50 1 wood=; |&R 5 2 1 22 wood=; |&R 14 2 1 22 wood=; l -25 2 25 2 4.4 khaki;"
    "|p magenta 0 8 9 3 9 13; e 0 8 2.6 2.6 pink";
constexpr std::string_view royalCrown =
    "o 0 22 28 6 crimson; |e 28 24 2.6 4 gold; e 0 0 19 16 purple; *; p gold -20 16 -26 -12 -12 1 0 -20 12 1 26 -12 20 16; b -21 11 42 8 yellow;"
    "|e 26 -13 3.4 3.4 sky; e 0 -21 4 4 red; e 0 3 4 5 red; *; |E 12 15 2.4 2 blue; E 0 15 2.4 2 green";

art::Landscape emptyShop()
{
    using namespace art::shape;
    return {.sky = {0xffd8a8, 0xf8b898, 0xe08890}, .ground = {{planks, 0, 44, 0, 0xc89060, 0xa06840, 0}},
            .wall = paperWall, .wallColor = 0xffe8c8, .wallSecond = 0xe87878};
}

constexpr std::string_view bareShelves =
    "b -86 -62 74 100 wood; R -82 -58 66 92 brown-; r -84 -32 70 4 wood; r -84 -4 70 4 wood;"
    "e -66 -36 11 4 red; e -34 -36 11 4 blue; e -66 -8 11 4 purple; e -34 -8 11 4 green;"
    "b -70 -30 9 6 cream; b -38 -30 9 6 cream; b -70 -2 9 6 cream; b -38 -2 9 6 cream; t -66 -46 4; t -34 -18 3;"
    "L 72 -76 72 -58 1 ink; p gold 62 -46 66 -58 78 -58 82 -46; E 72 -44 5 3 yellow+;"
    "b -96 -96 192 20 white; |b 12 -96 24 20 red; |b 60 -96 24 20 red; |e 24 -77 12 7 red; |e 72 -77 12 7 red; e 0 -77 12 7 white;"
    "|e 48 -77 12 7 white; |e 96 -77 12 7 white";

constexpr ArtRow pictureRows[] = {
    {.name = "cash_coin", .recipe = coin, .zoom = 0.75f},
    {.name = "cash_coin_large", .recipe = coin, .zoom = 1.3f},
    {.name = "cash_flat_coin", .recipe = "e 0 1.5 8 3.4 gold; &R -5 1 1 5 gold=; &R 0 2 1 5 gold=; &R 5 1 1 5 gold=; E 0 -0.5 8 3 yellow; E 0 -0.5 5 1.5 yellow+"},
    {.name = "cash_stack", .recipe = "i 0 5 cash_flat_coin; i 1 1 cash_flat_coin; i 0 -3 cash_flat_coin"},
    {.name = "cash_tall_stack", .recipe = "i 0 6 cash_stack; i -1 -6 cash_stack"},
    {.name = "cash_gem", .recipe = gem, .zoom = 0.75f},
    {.name = "cash_gem_large", .recipe = gem, .zoom = 1.3f},
    {.name = "cash_gem_huge", .recipe = gem, .zoom = 2},
    {.name = "cash_crystal", .recipe = crystal, .zoom = 0.8f},
    {.name = "cash_crystal_large", .recipe = crystal, .zoom = 1.4f},
    {.name = "cash_yarn", .recipe = yarn, .colors = "purple"},
    {.name = "cash_yellow_yarn", .recipe = yarn, .colors = "yellow", .zoom = 0.8f},
    {.name = "cash_small_yarn", .recipe = yarn, .colors = "magenta", .zoom = 0.75f},
    {.name = "cash_gem_heap", .recipe = "i 0 -9 cash_gem; |i 7 -2 cash_gem; |i 13 6 cash_gem; i 0 4 cash_gem_large"},
    {.name = "cash_crystal_heap", .recipe = "|i 7 -3 cash_crystal; |i 14 6 cash_crystal; i 0 0 cash_crystal_large"},
    {.name = "cash_coin_heap", .recipe = "i 0 -8 cash_coin; |i 7 -2 cash_coin; |i 13 5 cash_coin; |i 4 5 cash_coin"},

    // Coins
    {.name = "cash_coins1", .recipe = "i 2 -2 cash_tall_stack; i -16 7 cash_stack; i 26 15 cash_flat_coin; i 12 8 cash_coin_large; i -28 14 cash_coin"},
    {.name = "cash_coins2",
     .recipe = "i 25 8 cash_tall_stack;" SACK_BACK "i 0 -16 cash_coin_heap;" SACK_FRONT "i -2 10 cash_coin; i -25 16 cash_stack; i 33 19 cash_coin; i 18 22 cash_flat_coin",
     .colors = "khaki,red"},
    {.name = "cash_coins3",
     .recipe = "|i 34 8 cash_tall_stack;" CHEST_BACK "|i 8 -5 cash_coin_heap; i 0 -9 cash_coin_large;" CHEST_FRONT
               "i -29 20 cash_coin_heap; i 27 21 cash_stack; i 40 22 cash_coin", .colors = "red"},

    // Gems
    {.name = "cash_gems1", .recipe = "i -15 6 cash_gem_large; i 17 8 cash_gem; i 2 0 cash_gem_huge; i 24 12 cash_gem"},
    {.name = "cash_gems2",
     .recipe = SACK_BACK "i 0 -17 cash_gem_large;" SACK_FRONT "i -24 16 cash_gem; i 24 14 cash_gem_large", .colors = "teal,gold", .zoom = 0.8f},
    {.name = "cash_gems3",
     .recipe = SACK_BACK "i 0 -16 cash_gem_heap;" SACK_FRONT "i -2 9 cash_gem; i -27 12 cash_gem_heap; i 26 14 cash_gem_large; i 37 18 cash_gem",
     .colors = "khaki,red", .zoom = 0.9f},
    {.name = "cash_gems4",
     .recipe = CHEST_BACK "|i 9 -6 cash_gem_heap;" CHEST_FRONT "i -33 14 cash_gem_large; i 34 10 cash_crystal_large; i 42 18 cash_gem",
     .colors = "wood", .zoom = 0.9f},
    {.name = "cash_gems5",
     .recipe = "|i 37 -2 cash_crystal_large;" CHEST_BACK "|i 10 -5 cash_gem_heap; i 0 -13 cash_gem_huge;" CHEST_FRONT
               "|i 34 17 cash_gem_heap; |i 13 23 cash_gem", .colors = "navy"},
    {.name = "cash_empty_chest", .recipe = CHEST_BACK CHEST_FRONT "t 30 -24 3", .colors = "wood", .zoom = 0.8f},
    {.name = "cash_sold_out", .landscape = emptyShop, .recipe = bareShelves, .size = {188, 190}, .corners = 5, .outline = false},
    {.name = "cash_sold_out_keeper",
     .recipe = "|e 17 -30 8 9 orange; |E 17 -30 4 5 pink; o 0 22 24 22 orange; &E 0 26 17 20 green; l -20 10 -33 -8 10 orange; E -33 -8 3 3 pink;"
               "o 0 -12 26 21 orange; &E 0 -3 13 9 cream; *; f 0 -12 10 happy; |p red 0 10 10 5 10 15; e 0 10 3 3 red",
     .motion = art::Breathe},
    {.name = "cash_sold_out_counter",
     .recipe = "b -80 0 160 30 wood; |B 8 8 62 16 wood-; b -85 -6 170 7 cream; i -46 -26 cash_empty_chest; e 70 -10 8 6 gold; *; b 60 -8 20 3 coal;"
               "e 70 -17 2 2 gold; e 0 15 10 10 gold; H 0 15 6 red"},

    {.name = "cash_coins1_shown", .from = "cash_coins1", .motion = art::Glint},
    {.name = "cash_coins2_shown", .from = "cash_coins2", .motion = art::Glint},
    {.name = "cash_coins3_shown", .from = "cash_coins3", .motion = art::Sparkle},
    {.name = "cash_gems1_shown", .from = "cash_gems1", .motion = art::Glint},
    {.name = "cash_gems2_shown", .from = "cash_gems2", .motion = art::Glint},
    {.name = "cash_gems3_shown", .from = "cash_gems3", .motion = art::Glint},
    {.name = "cash_gems4_shown", .from = "cash_gems4", .motion = art::Sparkle},
    {.name = "cash_gems5_shown", .from = "cash_gems5", .motion = art::Sparkle},

    // The shops' furniture
    {.name = "cash_light_blue", .paint = CoinLight::blue, .size = CoinLight::size, .corners = 4},
    {.name = "cash_light_purple", .paint = GemLight::purple, .size = GemLight::size, .corners = 4},
    {.name = "cash_light_vault", .paint = VaultLight::orange, .size = VaultLight::size, .corners = 4},
    {.name = "cash_light_gems", .paint = ExchangeLight::purple, .size = ExchangeLight::size, .corners = 4},
    {.name = "cash_light_points", .paint = ExchangeLight::teal, .size = ExchangeLight::size, .corners = 4},
    {.name = "cash_awning",
     .recipe = "|o 92 3 9 8 white; |o 74 3 9 8 red; |o 55 3 9 8 white; |o 37 3 9 8 red; |o 18 3 9 8 white; o 0 3 9 8 red;"
               "|R 83 -10 18 12 white; |R 65 -10 18 12 red; |R 46 -10 19 12 white; |R 28 -10 18 12 red; |R 9 -10 19 12 white; R -9 -10 18 12 red;"
               "b -102 -13 204 4 wood"},
    {.name = "cash_seal", .recipe = "s 0 0 18 red; p red -16 -6 -9 -15 9 -15 16 -6 17 6 10 12 0 18 -10 12 -17 6; e 0 0 14 14 red"},
    {.name = "cash_seal_large", .recipe = "|p crimson 2 10 14 8 17 26 11 23 7 28; e 0 0 20 20 gold; e 0 0 17.5 17.5 red", .pivot = {0.5f, 0.58f}},

    // Tabs of the gem shop
    {.name = "ui_cashshop_image_goldpig", .paint = PetLight::red,
     .recipe = "i -84 14 cash_tall_stack; i -22 18 cash_tall_stack; i -76 28 cash_coin_heap; i -50 34 cash_coin_heap; i -28 30 cash_coin_heap;"
               "@12 i -84 -22 cash_coin; @34 i -84 -19 cash_coin; @12 i -24 -14 cash_coin; @34 i -24 -17 cash_coin; @1 t -74 -10 4; @3 t -34 -26 4",
     .size = PetLight::size, .corners = 4, .frames = 4},
    {.name = "ui_cashshop_image_gemduck", .paint = PetLight::teal,
     .recipe = "i -78 26 cash_gem_heap; i -52 35 cash_gem_heap; i -30 28 cash_gem_heap;"
               "@12 i -84 -22 cash_gem; @34 i -84 -19 cash_gem; @12 i -24 -14 cash_gem; @34 i -24 -17 cash_gem; @1 t -74 -10 4; @3 t -34 -26 4",
     .size = PetLight::size, .corners = 4, .frames = 4},
    {.name = "ui_cashshop_cell_animal", .landscape = savannah, .size = {196, 74}, .corners = 4},
    {.name = "ui_cashshop_cell_horror", .landscape = churchyard, .size = {196, 74}, .corners = 4},
    {.name = "ui_cashshop_preview_animal", .landscape = savannah, .size = {93, 95}, .corners = 4},
    {.name = "ui_cashshop_preview_horror", .landscape = churchyard, .size = {93, 95}, .corners = 4},
    {.name = "ui_cashshop_free_bar_crystal", .paint = SlotLight::blue,
     .recipe = FREE_SLOT "i -18 7 cash_crystal; i 0 7 cash_crystal; i 18 7 cash_crystal",
     .colors = "red", .size = SlotLight::size, .corners = 4, .frames = 4},
    {.name = "ui_cashshop_free_bar_custompoint", .paint = SlotLight::teal,
     .recipe = FREE_SLOT "i -18 7 cash_small_yarn; i 0 7 cash_small_yarn; i 18 7 cash_small_yarn",
     .colors = "purple", .size = SlotLight::size, .corners = 4, .frames = 4},

    // Offers and friends
    {.name = "ui_saleshop_push_icon", .recipe = "p red -26 0 -19 -7 25 -7 25 7 -19 7; E -20 0 1.4 1.4 cream", .motion = art::Flash, .seconds = 0.6f},
    {.name = "ui_saleshop_bg", .paint = SaleLight::orange,
     .recipe = "r -101 48 202 14 crimson; |e 67 48 29 7 gold; |e 67 45 29 6 yellow; e 0 48 29 7 gold; e 0 45 29 6 yellow;"
               "|A 50 -150 100 150 210 1 ink; |p red 8 -58 20 -55 13 -45; |p sky 25 -54 37 -51 30 -41; |p lime 43 -50 56 -50 50 -39; |p pink 62 -51 74 -53 69 -42;"
               "|p yellow 80 -55 92 -59 88 -47; @1 t -34 -22 5; @2 t 36 0 5; @3 t 88 -26 5; @4 t -90 -8 5",
     .size = SaleLight::size, .corners = 5, .frames = 4},
    {.name = "cash_host", .person = "as=salesman hands=cheer tool=none"},
    {.name = "cash_first_friend", .person = "as=cheerleader"},
    {.name = "cash_second_friend", .person = "as=tomboy hands=cheer"},
    {.name = "cash_missing_friend", .recipe = "o 0 14 9 9 silver; o 0 -4 11 10 silver; G -3 -9 .wwww./ww..ww/....ww/..www./..ww../....../..ww.."},
    {.name = "ui_invite_count_1", .landscape = meetingPlace, .recipe = "|i 46 18 cash_missing_friend; i 0 20 cash_host; i 0 -16 icon_mail",
     .size = {180, 104}, .corners = 5},
    {.name = "ui_invite_count_2", .landscape = meetingPlace,
     .recipe = "i -46 18 cash_first_friend; i 46 18 cash_missing_friend; i 0 20 cash_host; h -22 -12 6 red", .size = {180, 104}, .corners = 5},
    {.name = "ui_invite_count_3", .landscape = meetingPlace,
     .recipe = "i -46 18 cash_first_friend; i 46 18 cash_second_friend; i 0 20 cash_host; |h 22 -12 6 red", .size = {180, 104}, .corners = 5},
    {.name = "menu_invite", .recipe = "o 6 7 7 6 pink; e 6 -3 6 6 fair; &R 0 -10 13 5 blond; o -5 9 7 6 blue; e -5 -1 6 6 peach; &R -12 -8 14 5 brown; G -8 -1 #...#/#...#; G 4 -3 #...#/#...#; h 11 -10 4 red"},
    {.name = "menu_invite_code", .recipe = "b -13 -4 26 17 khaki; b -10 -12 20 17 white; G -7 -8 ##.##.##.##.##/##.##.##.##.##; p cream -13 -2 0 7 13 -2 13 13 -13 13; h 0 7 3.4 red"},
    {.name = "ui_button_brasklet", .from = "title_cross_brasklet"},

    // Packages: what each is known by, large and as the face of its buttons
    {.name = "cash_lucky_bag", .recipe = luckyBag, .colors = "red,yellow", .zoom = 1.4f},
    {.name = "cash_blue_lucky_bag", .recipe = luckyBag, .colors = "blue,pink", .zoom = 1},
    {.name = "cash_golden_lucky_bag", .recipe = luckyBag, .colors = "gold,red", .zoom = 1.6f},
    {.name = "cash_winged_gift", .recipe = wingedGift, .zoom = 1.5f},
    {.name = "cash_crystal_cluster", .recipe = crystalCluster, .zoom = 1.5f},
    {.name = "cash_sewing_basket", .recipe = sewingBasket, .zoom = 1.5f},
    {.name = "cash_royal_crown", .recipe = royalCrown, .zoom = 1.5f},
    {.name = "ui_package_chuseok2023_push", .recipe = luckyBag, .colors = "red,yellow", .zoom = 0.5f, .motion = art::Pulse, .seconds = 0.6f},
    {.name = "ui_package_starter_push", .recipe = wingedGift, .zoom = 0.38f, .motion = art::Pulse, .seconds = 0.6f},
    {.name = "ui_package_crystal_push ui_package_free_push", .recipe = crystalCluster, .zoom = 0.45f, .motion = art::Pulse, .seconds = 0.6f},
    {.name = "ui_package_custompoint_push", .recipe = sewingBasket, .zoom = 0.48f, .motion = art::Pulse, .seconds = 0.6f},
    {.name = "ui_package_special_push", .recipe = royalCrown, .zoom = 0.48f, .motion = art::Pulse, .seconds = 0.6f},

    {.name = "ui_package_starter_ani", .paint = Stage::blue,
     .recipe = "@12 i 0 4 cash_winged_gift; @34 i 0 2 cash_winged_gift; i -62 40 cash_gem_heap; i -30 47 cash_yarn; i 36 42 cash_crystal_heap; i 8 50 cash_gem_large;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_crystal_ani", .paint = Stage::navy,
     .recipe = "i 0 10 cash_crystal_cluster; i -62 28 cash_crystal_heap; i -44 46 cash_gem_heap; i 38 46 cash_gem_heap; i 66 -2 cash_crystal_large;"
               "i -70 -10 cash_crystal;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_custompoint_ani", .paint = Stage::teal,
     .recipe = "i -62 0 ui_item_ticket_custom; i -68 16 ui_item_ticket_custom; i 66 -6 ui_item_ticket_custom; i 0 10 cash_sewing_basket;"
               "L -44 50 -78 54 1 lilac; i -44 44 cash_yarn; i 42 46 cash_yellow_yarn;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_special_ani", .paint = Stage::red,
     .recipe = "i -68 0 ui_item_ticket_skin; i 68 -4 ui_item_ticket_custom; i 0 6 cash_royal_crown; i -60 40 cash_gem_heap; i 36 44 cash_crystal_heap;"
               "i -26 49 cash_yarn;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_chuseok20231_ani", .landscape = harvestNight,
     .recipe = "i 0 16 cash_lucky_bag; i -40 46 cash_gem_heap; i 38 46 cash_crystal_large; i -70 44 ui_item_ticket_videopass;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_chuseok20232_ani", .landscape = harvestNight,
     .recipe = "i -40 22 cash_blue_lucky_bag; i 4 16 cash_lucky_bag; i -30 48 cash_gem_heap; i 38 44 cash_crystal_heap; i -72 46 ui_item_ticket_videopass;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
    {.name = "ui_package_chuseok20233_ani", .landscape = harvestNight,
     .recipe = "|i 48 16 cash_blue_lucky_bag; i 0 12 cash_golden_lucky_bag; i -38 48 cash_gem_heap; i 0 52 cash_gem_heap; i 38 46 cash_crystal_heap;"
               "i -76 40 ui_item_ticket_videopass; i -72 48 ui_item_ticket_videopass;" TWINKLES,
     .size = Stage::size, .corners = 5, .frames = 4},
};
// clang-format on

#undef SACK_BACK
#undef SACK_FRONT
#undef CHEST_BACK
#undef CHEST_FRONT
#undef TWINKLES

}

constexpr std::span<const ArtRow> pictures = pictureRows;

}
