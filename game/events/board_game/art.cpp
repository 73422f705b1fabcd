#include "game/events/board_game/art.h"

#include "game/art/maps/halls.h"

namespace board_game {
namespace {

// clang-format off

// --- The board: a ring of cells round a pond, behind which a castle folds out of a book.

art::Landscape pageLand()
{
    using namespace art::shape;
    return {.sky = {0xfff0c8, 0xfff0c8, 0xd0f0f8, 0x88ccf4, 0x68b0ec},
            .ground = {{hills, 0, 128, 26, 0x78b8a0, 0x78b8a0, 70}, {meadow, 0, 128, 0, 0x70c060, 0xfff0a0, 0}}};
}

art::Landscape lane()
{
    using namespace art::shape;
    return {.sky = {0xfff0c8, 0xb8e8f8, 0x78c0f0},
            .ground = {{hills, 0, 26, 26, 0x78b8a0, 0x78b8a0, 70}, {tree, 6, 16, 70, 0x58a860, 0x906848, 30},
                       {cottage, 158, 18, 34, 0xf8e0b0, 0xe07060, 30}, {fence, 0, 16, 12, 0xe0b078, 0xe0b078, 20},
                       {meadow, 0, 18, 0, 0x70c060, 0xfff0a0, 0}, {bush, 172, 6, 14, 0x48a058, 0xf880a0, 0},
                       {flower, 76, 3, 12, 0xf880a0, 0x48a058, 0}, {flower, 104, 5, 10, 0xffe060, 0x48a058, 0},
                       {flower, 136, 2, 12, 0xffffff, 0x48a058, 0}},
            .strewn = {{cloud, 0.75f, 1, 10, 12, 0xffffff, 0xffffff, 20}}};
}

// The picture of the book in which a cell shows what it brings.
art::Landscape glade()
{
    using namespace art::shape;
    using namespace art::hall;
    return {.sky = {0xfff0c8, 0xfff0c8, 0xc8ecf8, 0x70bcf4, 0x4890e8},
            .ground = {{rainbow, 112, 116, 100, 0xffffff, 0xffffff, 70}, {cloud, 30, 196, 14, 0xffffff, 0xd8ecfc, 10},
                       {cloud, 196, 184, 12, 0xffffff, 0xd8ecfc, 10}, {hills, 0, 118, 22, 0x78c0a0, 0x78c0a0, 70},
                       {art::shape::castle, 192, 112, 52, 0xfff4e0, 0xe86868, 30}, {cottage, 32, 110, 30, 0xf8e0b0, 0xe07060, 20},
                       {meadow, 0, 112, 0, 0x70c060, 0xfff0a0, 0}, {bush, 4, 104, 10, 0x48a058, 0xf880a0, 0, 54},
                       {dais, 112, 90, 58, 0xf8e8c8, 0xf0b050, 0}, {pennants, 0, 236, 112, 0xffffff, 0, 0},
                       {mushroom, 22, 58, 16, 0xe85858, 0xfff0d8, 0}, {mushroom, 204, 62, 12, 0xe85858, 0xfff0d8, 0},
                       {bush, 6, 2, 16, 0x40985c, 0xffe060, 0, 42}, {flower, 24, 8, 14, 0xf880a0, 0x48a058, 0, 44}}};
}

constexpr std::string_view board =
    "R -105 -4 210 120 green+; E -50 6 30 8 lime; E 48 4 30 8 lime;"
    "E 50 -64 13 4 white; E 46 -68 7 5 white; E 55 -67 5 4 white; E -44 -71 11 3 white; E -47 -74 6 4 white;"
    // The pond, and the planks from stone to stone
    "O 0 52 74 29 khaki+; O 0 52 71 26 sky; O 0 55 62 20 sky-; R -14 34 12 1 white; R 6 38 8 1 white; R -62 38 9 1 white;"
    "R 44 68 12 1 white; R -40 72 10 1 white; E 58 58 5 2.4 green; E 58 56 2 2 pink; E -4 42 4 2 green;"
    "L -87 64 -60 62 7 wood; L -60 62 -38 44 7 wood; L -38 44 -14 60 7 wood; L -14 60 14 60 7 wood; L 14 60 38 44 7 wood;"
    "L 38 44 62 30 7 wood; L 62 30 87 32 7 wood;"
    // The road under the cells
    "|R 72 -116 33 232 navy; R -105 -116 210 36 navy; R -105 80 210 36 navy";

constexpr std::string_view castle =
    "|e 36 2 9 11 green; |e 44 6 6 7 lime;"
    "|r 17 -20 13 38 cream; |&R 17 -8 13 1 khaki; |p red 14 -19 23.5 -38 33 -19; |B 22 -14 3 5 navy; |B 22 -2 3 5 navy;"
    "r -9 -32 18 30 cream; p blue -13 -31 0 -50 13 -31; E 0 -23 3 4 navy; L 0 -50 0 -58 1 ink;"
    "@1 P yellow 1 -58 10 -56 1 -53; @2 P yellow 1 -58 9 -54 1 -53;"
    "r -18 -8 36 28 white; |r 12 -12 5 5 white; |r 3 -12 5 5 white; E 0 8 7 8 brown; R -7 8 14 12 brown; R 0 1 1 19 brown=;"
    "|p red 0 22 54 14 62 32 0 39; |p cream 0 18 14 12 49 10 57 28 14 30 0 35; R 0 18 1 17 khaki;"
    "P sky 7 19 15 15 29 14 31 26 15 27 7 30; P yellow 32 14 46 13 52 26 34 26; S 41 20 4 red; E 19 20 5 3 white;"
    "P pink -7 19 -15 15 -26 14 -28 26 -15 27 -7 30; P mint -29 14 -46 13 -52 26 -31 26; H -17 22 4 red; E -40 19 6 3 white;"
    "p gold -2 35 3 35 4 44 0 41 -3 44; @1 t 44 -24 4; @2 t -38 -14 3; @2 t 36 -40 3; @1 t -22 -44 3";

// The frame is the number in front; the one is a star.
constexpr std::string_view die =
    "p lilac 13 -12 22 -22 24 -19 24 12 14 22; p ice -20 -11 -11 -21 -8 -22 21 -22 13 -11;"
    "p white -18 -13 12 -13 15 -10 15 20 12 23 -18 23 -21 20 -21 -10;"
    "@2345 E 2 -17.5 4 1.8 orange; @16 E -6 -16 3 1.4 navy; @16 E 10 -19 3 1.4 navy;"
    "E 18 10 1.4 2.6 purple; E 21.4 -10 1.4 2.6 purple; @1256 E 19.7 0 1.4 2.6 purple;"
    "@1 s -3 6 12 gold; @1 E -5 3 1.4 1.4 white; @35 e -3 5 3.6 3.6 red; @23456 e -12.5 -4.5 3.6 3.6 blue; @23456 e 6.5 14.5 3.6 3.6 blue;"
    "@456 e 6.5 -4.5 3.6 3.6 blue; @456 e -12.5 14.5 3.6 3.6 blue; @6 e -12.5 5 3.6 3.6 blue; @6 e 6.5 5 3.6 3.6 blue";

// Shut, ajar, open, and with the book above it.
constexpr std::string_view chest =
    "@34 b -20 -20 40 20 a; @34 B -17 -17 34 16 a=; @34 E 0 -2 17 6 yellow+;"
    "@3 b -7 -12 14 17 blue; @3 R -4 -9 9 3 yellow; @4 b -8 -29 16 20 blue; @4 &R -8 -29 3 20 navy; @4 R -3 -26 9 3 yellow;"
    "@4 S 2 -16 4 yellow; @4 |t 21 -25 4; @3 |t 24 -10 3;"
    "b -21 0 42 20 a; &R -21 7 42 1 a=; &R -21 13 42 1 a=; |r 12 0 5 20 b;"
    "@1 o 0 -5 22 9 a; @1 |&R 12 -15 5 20 b; @1 b -22 -1 44 4 b;"
    "@2 R -20 -3 40 4 yellow+; @2 o 0 -11 22 9 a; @2 |&R 12 -21 5 20 b; @2 b -22 -6 44 4 b;"
    "b -4 1 8 9 b; R -1 4 2 4 ink";

constexpr std::string_view signpost =
    "e 0 26 19 5 green; r -2.5 -26 5 52 brown; p yellow -14 -22 14 -22 24 -14 14 -6 -14 -6; L -8 -14 12 -14 2 red; P red 10 -19 18 -14 10 -9;"
    "p wood 12 -1 -12 -1 -20 5 -12 11 12 11; L -10 5 6 5 1.4 wood=; e 11 23 3 3 pink; e -10 24 2.4 2.4 white";

constexpr std::string_view shoe =
    "p red -14 5 -12 0 -3 -2 2 -10 6 -8 12 -9 14 -5 14 6; &E -12 4 6 5 white; &R 11 -9 3 15 crimson; E 8 -8 4 1.4 ink; H 6 0 3 pink;"
    "L -4 -2 -1 1 1.2 white; L -1 -5 2 -2 1.2 white; b -15 5 30 5 white; R -14 7 28 1 sky";
constexpr std::string_view bag =
    "a 0 -10 4 270 90 2 brown; |b 8 0 5 9 orange; o 0 1 10 11 yellow; o 0 -4 10 6 orange; b -6 4 12 6 orange; b -1.5 -1 3 4 silver";
constexpr std::string_view mark =
    "|a 7 0 6.5 0 360 4.4 magenta; l -3.4 5 3.4 -5 4.4 magenta; |A 7 0 6.5 320 50 1.2 pink+; t 13 -9 3";

constexpr std::string_view tile = "b -13 -11 26 26 a-; b -13 -14 26 26 a";
constexpr std::string_view stone = "e 0 2 12.4 12 a-; e 0 -1 12.4 12 a";
constexpr std::string_view littleChest = "o 0 -3 9 6 a; b -9 -2 18 10 a; |R 5 -8 2 16 b; R -9 -2 18 1 ink; B -2 -3 4 5 b";

constexpr ArtRow rows[] = {
    {.name = "ui_event_boardgame2023_board", .landscape = pageLand, .recipe = board, .size = {210, 232}, .corners = 6, .outline = false},
    {.name = "ui_event_boardgame2023_castle", .recipe = castle, .frames = 2, .seconds = 0.9f},
    {.name = "ui_event_boardgame2023_token", .recipe = "e 0 0 11 4.4 red; E 0 -1 8 2.6 red+", .motion = art::Flash},

    {.name = "boardgame2023_tile_cream", .recipe = tile, .colors = "cream"},
    {.name = "boardgame2023_tile_ice", .recipe = tile, .colors = "ice"},
    {.name = "boardgame2023_tile_lilac", .recipe = tile, .colors = "lilac"},
    {.name = "boardgame2023_tile_yellow", .recipe = tile, .colors = "yellow"},
    {.name = "boardgame2023_tile_lime", .recipe = tile, .colors = "lime"},
    {.name = "boardgame2023_tile_red", .recipe = tile, .colors = "red"},
    {.name = "boardgame2023_stone_cream", .recipe = stone, .colors = "cream"},
    {.name = "boardgame2023_stone_ice", .recipe = stone, .colors = "ice"},
    {.name = "boardgame2023_stone_lilac", .recipe = stone, .colors = "lilac"},
    {.name = "boardgame2023_stone_yellow", .recipe = stone, .colors = "yellow"},
    {.name = "boardgame2023_little_box", .recipe = littleChest, .colors = "brown,gold"},
    {.name = "boardgame2023_little_special", .recipe = littleChest, .colors = "magenta,gold"},
    {.name = "boardgame2023_little_card", .recipe = "b -6 -8 13 17 purple; S 0.5 0.5 4.6 yellow"},
    {.name = "ui_event_boardgame2023_cell_coin", .from = "boardgame2023_tile_cream", .recipe = "i 0 -1 icon_coin"},
    {.name = "ui_event_boardgame2023_cell_gem", .from = "boardgame2023_tile_ice", .recipe = "i 0 -1 icon_gem"},
    {.name = "ui_event_boardgame2023_cell_card", .from = "boardgame2023_tile_lilac", .recipe = "i 0 -1 boardgame2023_little_card"},
    {.name = "ui_event_boardgame2023_cell_box", .from = "boardgame2023_tile_yellow", .recipe = "i 0 -1 boardgame2023_little_box", .motion = art::Glint},
    {.name = "ui_event_boardgame2023_cell_cross", .from = "boardgame2023_tile_lime",
     .recipe = "r -5 -10 3 19 brown; p white -9 -8 4 -8 4 -11 11 -4 4 3 4 0 -9 0"},
    {.name = "ui_event_boardgame2023_cell_start", .from = "boardgame2023_tile_red", .recipe = "p white 9 -8 -2 -8 -2 -12 -10 -5 -2 2 -2 -2 9 -2"},
    {.name = "ui_event_boardgame2023_stone_coin", .from = "boardgame2023_stone_cream", .recipe = "i 0 -1 icon_coin"},
    {.name = "ui_event_boardgame2023_stone_gem", .from = "boardgame2023_stone_ice", .recipe = "i 0 -1 icon_gem"},
    {.name = "ui_event_boardgame2023_stone_card", .from = "boardgame2023_stone_lilac", .recipe = "i 0 -1 boardgame2023_little_card"},
    {.name = "ui_event_boardgame2023_stone_special", .from = "boardgame2023_stone_yellow", .recipe = "i 0 -1 boardgame2023_little_special",
     .motion = art::Sparkle},

    {.name = "menu_board_game",
     .recipe = "b -1 -12 14 14 white; R 2 -9 3 3 red; R 8 -3 3 3 red; b -13 -1 14 14 white; R -10 2 3 3 navy; R -4 2 3 3 navy; R -10 8 3 3 navy; R -4 8 3 3 navy"},
    {.name = "icon_boardgame2023_dice", .recipe = "b -7 -7 15 15 white; R -4 -4 3 3 navy; R -1 -1 3 3 red; R 2 2 3 3 navy"},
    {.name = "icon_boardgame2023_book", .recipe = "b -5 -7 14 17 cream; b -7 -9 14 17 blue; &R -7 -9 3 17 navy; R -2 -6 7 3 yellow; S 1.5 2 3.4 yellow"},
    {.name = "ui_event_boardgame2023_link_button", .from = "icon_boardgame2023_book", .motion = art::Sway, .seconds = 1.2f},
    {.name = "ui_event_boardgame2023_finish", .from = "ui_event_boardgame2023_book", .motion = art::Sparkle},
    {.name = "ui_event_boardgame2023_mission_cell_button_effect", .from = "icon_boardgame2023_dice", .motion = art::Burst, .seconds = 0.75f},

    // --- What a throw shows
    {.name = "ui_event_boardgame2023_tray",
     .recipe = "b -74 -82 148 164 wood; B -67 -75 134 150 wood=; B -66 -74 132 148 teal-; B -66 -69 132 143 teal; A 0 -3 56 0 360 1.4 yellow;"
               "|S 54 -58 6 yellow; |S 54 62 6 yellow; |p gold 75 -83 57 -83 75 -65; |p gold 75 83 57 83 75 65; E 0 50 40 7 teal-"},
    {.name = "ui_event_boardgame2023_glade", .landscape = glade,
     .recipe = "|R 107 -126 5 252 cream; R -112 -126 224 5 cream; R -112 121 224 5 cream; |R 106 -121 1 242 wood; R -107 -121 214 1 wood;"
               "R -107 120 214 1 wood; |P gold 112 -126 92 -126 112 -106; |P gold 112 126 92 126 112 106",
     .size = {224, 252}, .corners = 6, .outline = false},
    {.name = "ui_event_boardgame2023_dice", .recipe = die, .zoom = 2, .frames = 6, .seconds = 0.32f},
    {.name = "ui_event_boardgame2023_dice_select", .recipe = "b -32 -32 65 65 yellow", .motion = art::Flash},
    {.name = "ui_event_boardgame2023_card",
     .recipe = "b -46 -64 92 128 white; b -41 -59 82 118 purple; P purple- 0 -54 37 0 0 54 -37 0; a 0 0 25 0 360 2 gold; s 0 1 20 yellow; f 0 2 5 cute;"
               "|S 31 -48 5 gold; |S 31 48 5 gold"},
    {.name = "ui_event_boardgame2023_card_face",
     .recipe = "b -46 -64 92 128 white; b -41 -59 82 86 ice; |&P white 0 -16 18 -59 34 -59; |&P white 0 -16 41 -24 41 -8; |&P white 0 -16 34 27 18 27;"
               "b -41 32 82 26 yellow"},
    {.name = "ui_event_boardgame2023_card_walk",
     .recipe = "p lime -14 -6 2 -6 2 -14 18 0 2 14 2 6 -14 6; f 0 -1 4 happy; l -20 -4 -18 -4 1.6 white; l -21 3 -18 3 1.6 white", .zoom = 1.7f, .motion = art::Hop},
    {.name = "ui_event_boardgame2023_card_back",
     .recipe = "p red 15 -6 -2 -6 -2 -14 -18 0 -2 14 -2 6 15 6; f 0 -1 4 sad; e 12 -11 2 3 sky", .zoom = 1.7f, .motion = art::Shake},
    {.name = "ui_event_boardgame2023_card_treasurebox", .recipe = littleChest, .colors = "brown,gold", .zoom = 3, .motion = art::Hop},
    {.name = "ui_event_boardgame2023_card_start",
     .recipe = "e -8 16 10 3 green; l -9 -15 -9 15 2.4 silver; p red -8 -15 17 -8 -8 1; S 0 -7 3.6 white; e -9 -16 2.4 2.4 gold", .zoom = 1.8f, .motion = art::Sway},
    {.name = "ui_event_boardgame2023_card_dice", .recipe = die, .zoom = 1.2f, .frames = 6, .seconds = 0.9f},
    {.name = "boardgame2023_box", .recipe = chest, .colors = "brown,gold", .zoom = 2.7f, .frames = 4},
    {.name = "boardgame2023_special", .recipe = chest, .colors = "magenta,gold", .zoom = 2.7f, .frames = 4},
    {.name = "ui_event_boardgame2023_box",
     .film = "boardgame2023_box_1 boardgame2023_box_2 boardgame2023_box_1 boardgame2023_box_2 boardgame2023_box_1 boardgame2023_box_2 "
             "boardgame2023_box_3 boardgame2023_box_4 boardgame2023_box_4", .seconds = 1.35f, .repeat = art::Once},
    {.name = "ui_event_boardgame2023_special",
     .film = "boardgame2023_special_1 boardgame2023_special_2 boardgame2023_special_1 boardgame2023_special_2 boardgame2023_special_1 "
             "boardgame2023_special_2 boardgame2023_special_3 boardgame2023_special_4 boardgame2023_special_4", .seconds = 1.35f, .repeat = art::Once},
    {.name = "ui_event_boardgame2023_cross", .recipe = signpost, .zoom = 2.5f, .motion = art::Sway},
    {.name = "ui_event_boardgame2023_open_book",
     .recipe = "|p blue 0 0 52 -10 62 18 0 26; |p cream 0 -4 14 -14 47 -15 57 13 14 14 0 21; R 0 -4 1 25 khaki; "
               "P sky 5 -2 15 -10 27 -10 30 10 14 10 5 15; P lime 5 9 14 5 29 5 30 10 14 10 5 15; E 20 -4 5 2.6 white; P yellow 30 -10 45 -11 52 10 33 10; S 40 1 6 red;"
               "P pink -5 -2 -15 -10 -24 -10 -27 10 -14 10 -5 15; H -16 1 5 red; P mint -27 -10 -45 -11 -52 10 -30 10; E -38 -2 8 4.4 white; P white -38 1 -33 1 -33 7",
     .zoom = 1.5f, .motion = art::Sparkle},
    {.name = "ui_event_boardgame2023_talk_book",
     .recipe = "b -13 -17 32 40 cream; b -17 -20 32 40 blue; &R -17 -20 5 40 navy; B -9 -16 21 7 yellow; S 1.5 -12.5 3 red; o 1.5 4 10 9 cream; f 1.5 3 4 wide;"
               "p red 6 20 11 20 11 28 8.5 25 6 28", .zoom = 1.8f, .motion = art::Bob},

    // --- The comic-book mission
    {.name = "event_comicbook_hani", .as = art::StairItem, .recipe = shoe, .stairOffset = -0.38f},
    {.name = "event_comicbook_dani", .as = art::StairItem, .recipe = bag, .stairOffset = -0.38f},
    {.name = "event_comicbook_pini", .as = art::StairItem, .recipe = mark, .stairOffset = -0.38f},
    {.name = "ui_mission_comicbook_item_hani", .recipe = shoe, .motion = art::Pulse, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_mission_comicbook_item_dani", .recipe = bag, .motion = art::Pulse, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_mission_comicbook_item_pini", .recipe = mark, .motion = art::Pulse, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_mission_comicbook_item_hani_icon", .recipe = shoe, .motion = art::Bob},
    {.name = "ui_mission_comicbook_item_dani_icon", .recipe = bag, .motion = art::Bob},
    {.name = "ui_mission_comicbook_item_pini_icon", .recipe = mark, .motion = art::Bob},
    {.name = "ui_mission_comicbook_play_clear",
     .recipe = "p red 0 -46 16 -28 48 -42 48 -22 88 -22 68 0 90 22 50 22 50 42 18 29 0 46 -18 29 -50 42 -50 22 -90 22 -68 0 -88 -22 -48 -22 -48 -42 -16 -28;"
               "&E 0 0 64 23 orange; &E 0 0 56 17 gold", .motion = art::Pulse},
    {.name = "ui_mission_comicbook_result", .landscape = lane, .size = {180, 100}, .corners = 5},
    {.name = "ui_mission_comicbook_balloon", .recipe = "o 0 0 46 27 white; P white -30 12 -50 32 -14 22"},
};

constexpr SoundRow soundRows[] = {
    {"event/eventboardgame2023/sound_boardgame2023_dice", "wood 0 0.05 g5; wood 0.16 0.05 e5; wood 0.3 0.05 a5; wood 0.4 0.05 g5; wood 0.47 0.08 c6"},
    {"event/eventboardgame2023/sound_boardgame2023_move", "sine 0 0.08 c5 1.6; wood 0.13 0.05 g5"},
    {.name = "event/eventboardgame2023/sound_boardgame2023_finish", .like = "best"},
    {"event/eventboardgame2023/sound_boardgame2023_card", "noise 0 0.1 3000; noise 0.55 0.15 2000 2; bell 0.75 0.4 e6"},
    {"event/eventboardgame2023/sound_boardgame2023_box", "wood 0.15 0.06 c4; wood 0.45 0.06 e4; wood 0.75 0.06 g4; bell 0.9 0.3 c6; bell 1.05 0.5 g6"},
    {"event/eventboardgame2023/sound_boardgame2023_cross", "triangle 0 0.14 g5; triangle 0.15 0.14 e5; triangle 0.3 0.3 c6"},
    {.name = "event/eventboardgame2023/sound_boardgame2023_reward", .like = "unlock"},
    {.name = "event/eventboardgame2023/sound_boardgame2023_mission", .like = "bigcoin"},
    {.name = "mission_comicbook_hani", .like = "bubble", .pitch = 1.2f},
    {.name = "mission_comicbook_dani", .like = "equip"},
    {.name = "mission_comicbook_pini", .like = "crystal"},
    {.name = "missioncomicbook/mission_comicbook_clear", .like = "win"},
    {"mission_comicbook_gauge", "triangle 0 0.75 c5 2"},
};

// clang-format on

}

constexpr std::span<const ArtRow> pictures = rows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
