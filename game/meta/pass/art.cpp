#include "game/meta/pass/art.h"

namespace pass {
namespace {

// clang-format off
art::Landscape goldenCity()
{
    using namespace art::shape;
    return {.sky = {0xffb070, 0xd8689c, 0x7848a0, 0x403080},
            .ground = {{cloud, 150, 40, 22, 0xf8a8a0, 0xd87898, 60}, {peaks, 0, 8, 24, 0x70448c, 0x70448c, 90},
                       {hills, 0, 4, 8, 0x583c84, 0x583c84, 30}},
            .strewn = {{stars, 0.65f, 1, 10, 8, 0xfff3c4, 0xffffff, 20}}};
}

constexpr std::string_view ticket =
    "b -24 -14 48 28 gold; |E 25 0 4.4 4.4 clear; R -19 -10 28 20 crimson; R -18 -9 26 1 red; R -19 9 28 1 crimson=;"
    "R 13 -11 1 3 gold=; R 13 -5 1 3 gold=; R 13 1 1 3 gold=; R 13 7 1 3 gold=;"
    "P yellow+ -16 7 -16 3 -10 3 -10 -1 -4 -1 -4 -5 5 -5 5 7; S -12 -4 3.6 white";

constexpr std::string_view card =
    "B -39 -24 78 48 a-; B -39 -24 78 45 a; R -37 -22 74 1 a+;"
    "P a+ 0 -3 -9 -21 9 -21; |P a+ 0 -3 22 -21 37 -21 37 -15; |P a+ 0 -3 37 -3 37 10; |P a+ 0 -3 26 20 10 20";

constexpr std::string_view stepShield = "p a -12 -11 12 -11 12 6 0 14 -12 6; &R -12 -11 24 2 a+";

Image paintCover(int)
{
    constexpr Color dusk{30, 20, 48, 125};
    Image image(8, 8);
    image.fillRect(1, 1, 6, 6, dusk);
    return image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "pass_banner", .landscape = goldenCity,
     .recipe = "b -106 32 30 10 gold; b -86 21 40 11 gold; &R -86 21 40 2 yellow+; b -56 32 30 10 gold;"
               "i -94 25 icon_coin; i -36 25 icon_gem;"
               "@1 t -92 -18 4; @1 t -40 2 3; @2 t -42 -24 4; @2 t -90 6 3",
     .size = {208, 80}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_pass_shop", .landscape = goldenCity,
     .recipe = "b -84 42 56 12 gold; &R -84 42 56 2 yellow+; i 12 40 heap_gem3_small; i 66 40 heap_crystal3_small;"
               "@1 t -86 -30 5; @2 t -20 -38 5; @3 t 84 -36 5; @4 t -18 12 4",
     .size = {196, 106}, .corners = 5, .frames = 4, .seconds = 0.6f},
    {.name = "ui_pass_shop_ticket", .recipe = ticket, .zoom = 1.9f, .motion = art::Glint},
    {.name = "ui_pass_buy_on", .recipe = ticket, .zoom = 0.75f, .motion = art::Glint},
    {.name = "ui_pass_buy_button",
     .recipe = "@1 t -52 -14 3; @2 t -52 -14 6; @3 t -52 -14 3; @4 t 52 10 3; @5 t 52 10 6; @6 t 52 10 3",
     .size = {124, 46}, .outline = false, .frames = 6, .seconds = 0.6f},
    {.name = "ui_button_pass", .recipe = "@1 t -9 -8 2; @2 t -9 -8 4; @3 t -9 -8 2; @5 t 10 5 2; @6 t 10 5 4; @7 t 10 5 2",
     .size = {32, 32}, .outline = false, .frames = 9, .seconds = 1.35f},

    {.name = "pass_card pass_card_pressed", .recipe = card, .colors = "sky"},
    {.name = "pass_card_gold pass_card_gold_pressed", .recipe = card, .colors = "gold"},
    {.name = "pass_cover", .paint = paintCover, .outline = false, .borders = {2, 2, 2, 2}},
    {.name = "pass_step", .recipe = stepShield, .colors = "orange"},
    {.name = "pass_step_off", .recipe = stepShield, .colors = "grey"},
    {.name = "pass_collected", .recipe = "e 0 0 10 10 green; L -5 0 -1 4 3 white; L -1 4 5 -4 3 white"},
    {.name = "pass_waiting", .from = "badge_notice", .motion = art::Bob},
    {.name = "ui_pass_reward_lock", .from = "icon_lock", .motion = art::Glint},
    {.name = "ui_pass_reward_lock_on", .from = "icon_lock", .motion = art::Sway, .seconds = 0.6f},
    {.name = "ui_pass_reward_effect",
     .recipe = "@1 t -22 -10 3; @2 t -22 -10 6; @3 t 18 12 3; @4 t 18 12 6; @5 t -26 12 3; @6 t -26 12 5",
     .size = {70, 46}, .outline = false, .frames = 6, .seconds = 0.9f},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;

}
