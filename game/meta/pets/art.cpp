#include "game/meta/pets/art.h"

namespace pets {
namespace {

art::Landscape meadowWalk()
{
    using namespace art::shape;
    return {.sky = {0xd8f4ff, 0x9cd8f8, 0x68b4f0},
            .ground = {{cloud, 40, 78, 16, 0xffffff, 0xdcecfc, 10, 92},
                       {hills, 0, 28, 18, 0x7cc890, 0x7cc890, 90},
                       {tree, 96, 26, 24, 0x58ac58, 0x8c6040, 50, 72},
                       {fence, 0, 24, 10, 0xf4e8d0, 0xc8a880, 30, 20},
                       {meadow, 0, 26, 0, 0x78c858, 0xffe066, 0}}};
}

art::Landscape moonlitGrove()
{
    using namespace art::shape;
    return {.sky = {0xc878c8, 0x5c48a8, 0x241c58},
            .ground = {{crescent, 34, 84, 11, 0xfff1cf, 0xffffff, 10},
                       {peaks, 0, 28, 30, 0x50408c, 0xb8a8e8, 100},
                       {fir, 10, 26, 34, 0x343468, 0x343468, 50, 43},
                       {meadow, 0, 28, 0, 0x40607c, 0xa8f0ff, 0}},
            .strewn = {{stars, 0.45f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

// clang-format off

// What each pet collects. The large ones are of gold.
constexpr std::string_view bone = "l -7 5 7 -5 5 a; e -11 4 3.6 3.6 a; e -7 9 3.6 3.6 a; e 7 -9 3.6 3.6 a; *; e 11 -4 3.6 3.6 a; L -6 4 6 -4 4 a; l -2 -3 2 3 2.4 b";
constexpr std::string_view fish = "p a 5 0 13 -7 11 0 13 7; p b -3 -5 2 -10 4 -4; e -3 0 10 6.4 a; &E -3 5 9 3.4 white; &R 0 -6 1 5 a-; &R 3 -5 1 4 a-; R -9 -2 2 2 ink; R -9 -2 1 1 white";
constexpr std::string_view apple = "l 0 -6 1 -11 1.6 brown; e 5 -9 4 2 b; e -4 1 6.6 8.4 a; e 4 1 6.6 8.4 a; E 0 1 6 7 a; E -5 -2 1.4 2.4 white";
constexpr std::string_view banana = "l 7 -11 8 -7 2.4 b; p a 6 -9 11 -6 10 3 4 9 -5 10 -12 5 -11 2 -4 3 3 0; L -8 5 0 7 1 a-; L 0 7 7 1 1 a-; R -12 3 2 2 b";
constexpr std::string_view carrot = "l 5 -5 6 -11 3 b; l 5 -5 12 -7 3 b; l 5 -5 10 -11 3 b; p a -11 11 -2 -5 2 -7 7 -2 6 2; L -3 0 0 3 1 a-; L 1 -3 3 -1 1 a-; L -6 5 -5 6 1 a-";
constexpr std::string_view glove = "b -5 5 11 6 b; e -7 1 3.6 4.6 a; o 1 -3 8.4 8 a; *; R -2 7 5 1 ink";

constexpr std::string_view paw = "e 0 4 6.4 5 a; |e 7.6 -2 2.4 3 a; |e 3 -6.4 2.4 3.2 a";

art::Landscape pairGarden()
{
    using namespace art::shape;
    return {.sky = {0xfff0d0, 0xb0e0f8, 0x70b8f0},
            .ground = {{cloud, 100, 56, 8, 0xffffff, 0xd8ecfc, 10}, {hills, 0, 28, 14, 0x88c898, 0x88c898, 80},
                       {tree, 12, 20, 14, 0x58b060, 0x8a6444, 10}, {fence, 0, 20, 12, 0xfff4e0, 0xfff4e0, 10},
                       {cottage, 180, 18, 28, 0xf8e0b0, 0xe07060, 0}, {meadow, 0, 22, 0, 0x84c868, 0xfff0a0, 0},
                       {flower, 24, 3, 10, 0xf880a0, 0x48a058, 0, 76}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "pet_pair_garden", .landscape = pairGarden, .recipe = "e -40 23 22 6 red; E -40 21 17 3 red+; e 40 23 22 6 blue; E 40 21 17 3 blue+",
     .size = {196, 70}, .corners = 5},
    {.name = "pet_pair_wish", .recipe = "p white -5 10 5 10 0 19; o 0 0 16 14 white; i 0 0 pet_paw", .motion = art::Bob},
    // The shop
    {.name = "pet_paw", .recipe = paw, .colors = "cream"},
    {.name = "pet_spot_empty", .recipe = paw, .colors = "lilac", .zoom = 2.8f},
    {.name = "pet_spot_second", .recipe = "e 0 0 12 12 lilac; E 0 0 9.6 9.6 lilac-; R -6 -1.5 12 3 white; R -1.5 -6 3 12 white"},
    {.name = "ui_addpet_icon_none", .from = "pet_paw", .recipe = "r 7 4 9 3 lime; r 10 1 3 9 lime; R 8 4 7 3 lime"},
    {.name = "Pet_commingsoon",
     .recipe = "|p wood 0 -9 14 -9 19 -16 5 -16; r -14 -13 28 6 black; |E 5 -10.5 2 2 white; |R 4 -11 1.4 2 ink; l 15 6 20 -1 2.6 orange;"
               "b -15 -8 30 20 wood; &R -15 -8 30 2 wood+; &R 9 -6 6 18 wood-; A -3 -1 3.4 270 360 2 red; A -3 -1 3.4 0 180 2 red; R -4 2 2 4 red; R -4 7.5 2 2 red",
     .zoom = 2.4f, .motion = art::Hop, .pivot = art::feet},
    {.name = "pet_favorite_dice", .recipe = "b -11 -11 22 22 white; *; E 0 0 2.4 2.4 red; |E 6 -6 2 2 navy; |E 6 6 2 2 navy; t 13 -12 3"},
    {.name = "ui_petcustom_button_custom",
     .recipe = "|p pink 0 6 12 1 12 12; e 0 6 3 3 magenta; b -7 -14 14 13 navy; &R -7 -6 14 3 red; b -12 -3 24 3 navy; t 13 -10 3",
     .motion = art::Sway},
    {.name = "ui_button_petevolve",
     .recipe = "|p white 6 0 18 -10 17 -2 13 5 6 7; p sky 0 -14 9 -6 9 6 0 13 -9 6 -9 -6; &P ice 0 -14 0 13 -9 6 -9 -6; S 0 0 6 yellow",
     .motion = art::Sparkle},
    {.name = "pet_meadow", .landscape = meadowWalk, .size = {186, 100}, .corners = 5},

    // The awakening
    {.name = "petevolve_shrine", .landscape = moonlitGrove,
     .recipe = "b -3 -18 9 60 stone; b -5 -22 13 5 stone; e 1.5 -26 3.4 4 ice; b 65 -18 9 60 stone; b 63 -22 13 5 stone; e 69.5 -26 3.4 4 ice;"
               "b 0 43 70 9 stone; b 7 36 56 9 stone; &R 7 40 56 1 gold; e 35 35 28 4.4 lilac; E 35 35 21 2.6 ice;"
               "t -32 14 2; t -24 6 3; t -14 0 4",
     .size = {196, 120}, .corners = 5},
    {.name = "petevolve_result", .landscape = moonlitGrove, .size = {180, 100}, .corners = 5},
    {.name = "petevolve_crystal",
     .recipe = "|p lilac 14 36 20 12 28 6 28 22 22 36; p sky 0 -40 23 -18 23 20 0 39 -23 20 -23 -18; &P ice 0 -40 0 39 -23 20 -23 -18;"
               "&P ice+ 0 -28 17 -14 17 17 0 29 -17 17 -17 -14; &L -19 -16 -4 -31 1.6 white"},
    {.name = "ui_petevolve_lock", .from = "petevolve_crystal", .motion = art::Glint},
    {.name = "ui_petevolve_shake", .from = "petevolve_crystal",
     .recipe = "L 0 -38 5 -26 1 navy; L 5 -26 -2 -20 1 navy; L 22 12 14 18 1 navy; L 14 18 15 25 1 navy; L -22 -6 -16 2 1 navy", .motion = art::Shake},
    {.name = "ui_petevolve_on", .from = "petevolve_crystal", .motion = art::Burst, .seconds = 0.6f},
    {.name = "petevolve_gift_rabbit",
     .recipe = "i -12 -10 petevolve_icon_item_rabbit; i 12 -10 petevolve_icon_item_rabbit; i 2 -15 petevolve_icon_item_rabbit;"
               "p wood -24 -4 24 -4 18 24 -18 24; &R -24 6 48 1 wood-; &R -24 14 48 1 wood-; b -26 -6 52 6 wood; |p red 0 8 11 2 11 14; e 0 8 3 3 crimson",
     .motion = art::Sparkle},
    {.name = "ui_petevolve_gauge_off", .recipe = "B -9 -8 18 16 navy", .outline = false},
    {.name = "ui_petevolve_gauge", .recipe = "b -9 -8 18 16 sky", .outline = false},
    {.name = "ui_petevolve_gauge_bonus", .recipe = "b -9 -8 18 16 gold", .outline = false},

    {.name = "petevolve_icon_item_dog", .recipe = bone, .colors = "cream,red"},
    {.name = "pet_evolution_item_dog", .as = art::StairItem, .from = "petevolve_icon_item_dog", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_dog_big", .as = art::StairItem, .recipe = bone, .colors = "gold,red", .zoom = 1.4f, .stairOffset = -0.35f},
    {.name = "petevolve_icon_item_cat", .recipe = fish, .colors = "sky,blue"},
    {.name = "pet_evolution_item_cat", .as = art::StairItem, .from = "petevolve_icon_item_cat", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_cat_big", .as = art::StairItem, .recipe = fish, .colors = "gold,orange", .zoom = 1.4f, .stairOffset = -0.35f},
    {.name = "petevolve_icon_item_pig", .recipe = apple, .colors = "red,green"},
    {.name = "pet_evolution_item_pig", .as = art::StairItem, .from = "petevolve_icon_item_pig", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_pig_big", .as = art::StairItem, .recipe = apple, .colors = "gold,lime", .zoom = 1.4f, .stairOffset = -0.35f},
    {.name = "petevolve_icon_item_gorilla", .recipe = banana, .colors = "yellow,brown"},
    {.name = "pet_evolution_item_gorilla", .as = art::StairItem, .from = "petevolve_icon_item_gorilla", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_gorilla_big", .as = art::StairItem, .recipe = banana, .colors = "gold,red", .zoom = 1.4f, .stairOffset = -0.35f},
    {.name = "petevolve_icon_item_rabbit", .recipe = carrot, .colors = "orange,green"},
    {.name = "pet_evolution_item_rabbit", .as = art::StairItem, .from = "petevolve_icon_item_rabbit", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_rabbit_big", .as = art::StairItem, .recipe = carrot, .colors = "gold,lime", .zoom = 1.4f, .stairOffset = -0.35f},
    {.name = "petevolve_icon_item_kangaroo", .recipe = glove, .colors = "red,white"},
    {.name = "pet_evolution_item_kangaroo", .as = art::StairItem, .from = "petevolve_icon_item_kangaroo", .stairOffset = -0.35f},
    {.name = "pet_evolution_item_kangaroo_big", .as = art::StairItem, .recipe = glove, .colors = "gold,white", .zoom = 1.4f, .stairOffset = -0.35f},
};

constexpr SoundRow soundRows[] = {
    {"sound_petevolve_item", "sine 0 0.07 e5 1.3; bell 0.05 0.2 a5"},
    {"sound_petevolve_item_big", "sine 0 0.07 e5 1.3; bell 0.05 0.15 a5; bell 0.11 0.15 c6; bell 0.17 0.3 e6"},
    {"sound_petevolve_unlock", "triangle 0 1.8 c4 4 0.5; bell 0.3 0.4 c5; bell 0.7 0.4 e5; bell 1.05 0.4 g5; bell 1.35 0.3 a5; bell 1.6 0.3 c6;"
                               "noise 1.8 0.3 3000 0.4 0.5; bell 1.8 0.8 e6; bell 1.8 0.8 g6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
