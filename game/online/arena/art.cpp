#include "game/online/arena/art.h"

#include "game/art/maps/halls.h"
#include "game/art/maps/shapes.h"
#include "game/online/arena/monsters.h"
#include "game/online/arena/skills.h"

#include <array>

namespace online {
namespace {

// clang-format off
art::Landscape stadium()
{
    using namespace art::shape;
    return {.sky = {0xffe0b0, 0x9cd4f4, 0x5ca4e8},
            .ground = {{cloud, 30, 70, 26, 0xffffff, 0xffffff, 10}, {cloud, 176, 84, 20, 0xffffff, 0xffffff, 20},
                       {hills, 0, 38, 14, 0x78c080, 0xffffff, 70}, {flag, 10, 24, 40, 0xf05c58, 0xffffff, 10, 46},
                       {fence, 0, 22, 12, 0xfff4e0, 0xffffff, 10}, {checker, 0, 24, 0, 0xf0e4d0, 0x7c8cc0, 0}}};
}

art::Landscape hallOfFame()
{
    using namespace art::shape;
    return {.sky = {0xd868a0, 0x7c48a8, 0x382c78},
            .ground = {{towers, 0, 24, 18, 0x4c3888, 0xffe08c, 70}, {firework, 26, 74, 18, 0xffd860, 0xffffff, 10},
                       {firework, 176, 68, 14, 0x78e8e0, 0xffffff, 10}, {paving, 0, 22, 0, 0x6c54a4, 0x4c3880, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape wilds()
{
    using namespace art::shape;
    return {.sky = {0xf8d890, 0xe89878, 0x8c6ca8},
            .ground = {{peaks, 0, 30, 40, 0x80609c, 0xffe8d0, 90}, {castle, 150, 26, 44, 0x604880, 0xffd878, 60},
                       {fir, 6, 20, 44, 0x407060, 0x604838, 30, 62}, {meadow, 0, 22, 0, 0x70a860, 0xf8d878, 0}}};
}

art::Landscape vault()
{
    using namespace art::shape;
    return {.sky = {0x70508c, 0x44346c, 0x282048},
            .ground = {{pillars, 0, 22, 90, 0x504078, 0x685494, 40}, {rock, 14, 16, 16, 0xf0c048, 0xffffff, 10, 58},
                       {sand, 0, 20, 0, 0xb88c50, 0xf8d860, 0}},
            .strewn = {{stars, 0.3f, 1, 12, 8, 0xffe890, 0xffffff, 10}}};
}

art::Landscape nightOverTheArena()
{
    using namespace art::shape;
    return {.sky = {0x9c50a0, 0x54388c, 0x2c2868, 0x1c1c48},
            .ground = {{firework, 30, 350, 26, 0xffd860, 0xffffff, 70}, {firework, 210, 320, 22, 0x78e8e0, 0xffffff, 70},
                       {peaks, 0, 90, 70, 0x483888, 0x8870c0, 90}, {castle, 120, 76, 90, 0x342c6c, 0xffe08c, 70},
                       {paving, 0, 78, 0, 0x3c3474, 0x2c2458, 0}},
            .strewn = {{stars, 0.3f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

constexpr std::string_view token = "e 0 0 9 9 teal; &A 0 0 7 0 360 1 mint; *; E 0 2 3.4 2.6 white; |E 4 -2 1.3 1.6 white; E 0 -4 1.3 1.8 white";
constexpr std::string_view chest =
    "b -30 -2 60 26 purple; |&R 20 -2 6 26 gold; &R -30 20 60 4 gold; &R -30 9 60 1 purple=;"
    "|p cream 20 -18 34 -32 30 -12; o 0 -11 31 13 purple; |&R 20 -24 6 26 gold; &R -31 -3 62 4 gold; *;"
    "|P white 8 1 14 1 11 8; p gold -6 -7 6 -7 6 5 0 10 -6 5; e 0 0 3.4 3.8 teal; |P yellow+ 5 -12 15 -17 13 -10";
constexpr std::string_view stranger =
    "|b 2 8 6 11 a; |l 8 0 12 8 5 a; o 0 3 9 9 a; o 0 -12 12 11 a; A 0 -15 4 270 520 2 white; R -1 -11 2 3 white; R -1 -6 2 2 white";
constexpr std::string_view rays =
    "@1 t 0 0 14; @2 A 0 0 16 0 360 5 white; @2 t 0 0 22; @3 A 0 0 28 0 360 4 yellow+; @3 |s 20 -20 6 yellow; @3 |s 24 14 4 yellow;"
    "@4 A 0 0 38 0 360 2 yellow; @4 |s 28 -30 6 yellow; @4 |s 34 20 4 yellow; @4 t 0 -38 7;"
    "@5 |t 34 -36 6; @5 |t 40 24 5; @5 t 0 -44 5; @6 |t 36 -38 3; @6 |t 42 28 3";

art::Landscape tierStadium()
{
    using namespace art::shape;
    using namespace art::hall;
    return {.sky = {0xf088a8, 0xf088a8, 0xf088a8, 0xc860b8, 0x6848b8, 0x302c80},
            .ground = {{firework, 70, 452, 26, 0xffd860, 0xffffff, 0}, {firework, 254, 462, 30, 0x70e0f8, 0xffffff, 0},
                       {firework, 270, 376, 18, 0xff90c0, 0xffffff, 0}, {firework, 44, 380, 16, 0x98f090, 0xffffff, 0},
                       {crowd, 0, 264, 5, 0x5850b0, 0xe04860, 0}, {pennants, 0, 356, 107, 0xfff0d0, 0, 0},
                       {tiles, 0, 248, 0, 0x5890e8, 0x4870d0, 0}, {carpet, 160, 220, 44, 0x8848c8, 0xffc83c, 0},
                       {beam, 140, 236, -130, 0xfff8d0, 0, 0}, {beam, 180, 236, 130, 0xfff8d0, 0, 0},
                       {glow, 160, 306, 92, 0xfff0b0, 0, 0}, {dais, 160, 236, 52, 0xe8e0f8, 0xffc83c, 0}},
            .strewn = {{stars, 0.72f, 1, 12, 10, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr ArtRow lobbyRows[] = {
    {.name = "ui_pvp_tier_stadium", .landscape = tierStadium, .size = {320, 540}, .outline = false},
    {.name = "ui_pvp_level", .family = paintLevelBadge, .examples = "1 2 3 4 8 12 13 18"},
    {.name = "ui_4pvp_level", .family = paintTrophyIcon, .examples = "1 2 3 4 5 6 7 8 9 10 11 12 13 14 15 16 17"},
    {.name = "ui_pve_team_monster_icon_", .family = paintMonsterIcon, .examples = "slime skeleton yeti shark god"},
    {.name = "ui_pve_team_skill_icon_", .family = paintSkillIcon,
     .examples = "slash fire ice lightning meteor rainbow poseidon moon death dark bless space ghost blackhole"},

    // The lobby
    {.name = "ui_arena_duel", .landscape = stadium, .size = {200, 100}, .corners = 5},
    {.name = "ui_arena_four", .landscape = hallOfFame, .size = {200, 100}, .corners = 5},
    {.name = "ui_arena_team", .landscape = wilds, .size = {200, 100}, .corners = 5},
    {.name = "ui_arena_vault", .landscape = vault, .size = {200, 100}, .corners = 5},
    {.name = "ui_arena_duel_card", .landscape = stadium, .size = {196, 78}, .corners = 5},
    {.name = "ui_arena_four_card", .landscape = hallOfFame, .size = {196, 78}, .corners = 5},
    {.name = "ui_arena_team_card", .landscape = wilds, .size = {196, 78}, .corners = 5},
    {.name = "ui_arena_versus",
     .recipe = "p red 0 -22 6 -12 19 -17 15 -5 26 1 14 6 17 18 5 13 -2 23 -7 12 -20 16 -15 4 -26 -3 -14 -7 -16 -19 -5 -13;"
               "&E 0 0 15 12 orange; p yellow -15 -8 -10 -8 -8 2 -5 -8 0 -8 -6 9 -11 9;"
               "p yellow 14 -8 13 -4 6 -4 6 -2 13 0 12 7 9 9 0 9 1 5 8 5 8 3 1 1 2 -6 5 -8", .motion = art::Pulse},
    {.name = "ui_arena_gate",
     .recipe = "|b 20 -22 12 50 stone; |&R 20 -6 12 1 stone=; |&R 20 10 12 1 stone=; e 0 -14 30 18 stone; o 0 -6 20 18 wood; r -20 -6 40 34 wood;"
               "&R -1 -24 2 54 wood=; |&R 10 -24 1 54 wood=; &R -20 16 40 3 coal; a 0 0 6 270 450 2.4 silver; b -9 0 18 14 gold; E 0 6 2 3 ink;"
               "|l 26 -22 26 -40 1.6 wood; |p red 27 -40 39 -35 27 -30"},
    {.name = "icon_pve_token", .recipe = token},
    {.name = "icon_pve_bomb", .recipe = "l 3 -7 7 -11 2 wood; o 0 2 10 10 coal; o -4 -2 2 2 white; o 8 -11 2.5 2.5 yellow"},
    {.name = "icon_pve_power", .recipe = "p silver -4 2 5 -8 9 -9 8 -5 -2 4; l -6 0 0 6 2.4 gold; l -4 4 -8 8 2.4 brown", .zoom = 0.7f},
    {.name = "icon_pvp_win", .recipe = "l -6 9 -6 -9 2 wood; p red -5 -9 9 -8 5 -3 9 2 -5 1; S 0 -4 3 yellow+"},
    {.name = "icon_pvp_lose", .recipe = "l -7 9 -4 -9 2 wood; p white -3 -9 6 -6 9 4 2 1 -5 1"},
    {.name = "ui_arena_globe",
     .recipe = "e 0 0 20 20 sky; &E -9 -8 8 7 lime; &E -6 6 4 9 lime; &E 12 -4 7 6 lime; &E 10 11 5 4 lime; &E 0 -20 9 3 white; *;"
               "p red -13 -17 -5 -17 -9 -7; e -9 -18 4.4 4.4 red; E -9 -18 1.6 1.6 white; p gold 8 -13 16 -13 12 -3; e 12 -14 4.4 4.4 gold; E 12 -14 1.6 1.6 white"},
    {.name = "ui_pvp_button_sticker", .from = "icon_emoticon", .motion = art::Sway, .seconds = 1.4f},
    {.name = "ui_pvp_beta_icon", .recipe = "b -15 -6 30 12 magenta", .motion = art::Flash, .seconds = 0.6f},
    {.name = "ui_pve_team_levelup", .recipe = rays, .size = {100, 100}, .frames = 6, .seconds = 0.9f, .repeat = art::Once},
    {.name = "ui_pve_team_upgrade pvp_match_complete", .recipe = rays, .size = {100, 100}, .frames = 6, .seconds = 0.6f,
     .repeat = art::Once},

    // The reward shop
    {.name = "ui_pve_team_reward_button", .recipe = chest, .zoom = 0.36f, .motion = art::Hop, .seconds = 0.8f, .repeat = art::Once},
    {.name = "ui_pve_team_reward_box", .recipe = chest, .motion = art::Breathe, .seconds = 0.6f},
    {.name = "pve_chest", .recipe = chest, .zoom = 1.3f, .motion = art::Shake},
    {.name = "pve_chest_burst", .from = "pve_chest", .motion = art::Burst},
    {.name = "ui_pve_team_box",
     .film = "pve_chest_1 pve_chest_2 pve_chest_4 pve_chest_1 pve_chest_2 pve_chest_4 pve_chest_2 pve_chest_4 "
             "pve_chest_burst_2 pve_chest_burst_3 pve_chest_burst_4 pve_chest_burst_6", .seconds = 1.8f, .repeat = art::Once},

    // The search
    {.name = "ui_arena_night", .landscape = nightOverTheArena, .size = {240, 427}, .outline = false},
    {.name = "ui_arena_podium", .recipe = "o 0 4 36 8 navy; e 0 0 36 7 lilac; &E 0 0 30 5 lilac+"},
    {.name = "pvp_unknown", .recipe = stranger, .colors = "navy", .zoom = 1.8f, .motion = art::Breathe, .pivot = art::feet},
    {.name = "pvp_matching",
     .recipe = "@1 e -9 -3 3 3 yellow; @234 e -9 0 3 3 white; @2 e 0 -3 3 3 yellow; @134 e 0 0 3 3 white; @3 e 9 -3 3 3 yellow; @124 e 9 0 3 3 white",
     .frames = 4, .seconds = 0.8f},

    // The fight and its result
    {.name = "pve_monster_appear", .recipe = rays, .zoom = 1.6f, .size = {160, 160}, .frames = 6, .seconds = 0.45f, .repeat = art::Once},
    {.name = "ui_pve_team_result_mvp", .recipe = "p gold -13 7 -16 -9 -7 -2 0 -12 7 -2 16 -9 13 7; &R -14 4 28 3 orange; e 0 0 2.4 2.4 red",
     .motion = art::Sparkle, .seconds = 0.6f},
};

template <int tier> constexpr ArtRow trophyFigure(std::string_view name, art::Motion motion)
{
    return {.name = name, .paint = [](int) { return paintTrophy(tier, 2.2f); }, .motion = motion,
            .seconds = motion == art::Appear ? 0.9f : 1.4f};
}
#define TIER(n) trophyFigure<n>("ui_4pvp_tier_level" #n "_idle", art::Glint), trophyFigure<n>("ui_4pvp_tier_level" #n "_on", art::Appear)
constexpr ArtRow tierRows[] = {TIER(1),  TIER(2),  TIER(3),  TIER(4),  TIER(5),  TIER(6),  TIER(7),  TIER(8), TIER(9),
                               TIER(10), TIER(11), TIER(12), TIER(13), TIER(14), TIER(15), TIER(16), TIER(17)};
#undef TIER

constexpr SoundRow arenaSoundRows[] = {
    {"sound_pvp_match", "square 0 0.08 g5; square 0.08 0.08 c6; bell 0.16 0.4 g6; noise 0.16 0.15 3000 0.5 0.3"},
    {"sound_pvp_tier_up", "square 0 0.12 c5; square 0.12 0.12 e5; square 0.24 0.12 g5; square 0.4 0.5 c6; bell 0.4 0.8 e6; bell 0.55 0.7 g6"},
    {"sound_pve_team_levelup", "triangle 0 0.1 g5; triangle 0.1 0.1 c6; triangle 0.2 0.1 e6; bell 0.3 0.6 g6"},
    {"sound_pve_team_skillup", "wood 0 0.06 a5; saw 0.05 0.25 400 3 0.4; bell 0.28 0.4 a6"},
    {"sound_pve_team_reward", "wood 0.15 0.07 180; wood 0.3 0.07 200; wood 0.6 0.07 220; wood 0.75 0.07 250; wood 0.9 0.07 290; wood 1.05 0.07 340;"
                              "noise 1.2 0.3 2000 2 0.4; bell 1.2 0.6 c6; bell 1.3 0.6 g6"},
    {"pveteam/sound_pve_team_monster_small", "sine 0 0.14 900 0.5; sine 0.1 0.1 700 0.6"},
    {"pveteam/sound_pve_team_monster_hard", "wood 0 0.1 240 0.7; noise 0 0.1 900 0.4 0.6; wood 0.08 0.08 170"},
    {"pveteam/sound_pve_team_monster_strong", "saw 0 0.4 120 0.6; square 0 0.35 80 0.7 0.5"},
    {"pveteam/sound_pve_team_monster_beast", "saw 0 0.28 220 0.55; noise 0 0.22 500 0.5 0.5"},
    {"pveteam/sound_pve_team_skill_slash", "noise 0 0.14 5000 0.3"},
    {"pveteam/sound_pve_team_skill_fire", "noise 0 0.35 700 2 1 0.1; sine 0 0.2 140 0.6"},
    {"pveteam/sound_pve_team_skill_ice", "bell 0 0.15 e7; bell 0.05 0.2 a7; noise 0 0.1 7000 1 0.4"},
    {"pveteam/sound_pve_team_skill_lightning", "saw 0 0.08 1800 0.3; noise 0.04 0.3 3000 0.15"},
    {"pveteam/sound_pve_team_skill_meteor", "sine 0 0.16 1400 0.25 0.5; noise 0.14 0.35 400 0.3"},
    {"pveteam/sound_pve_team_skill_rainbow", "bell 0 0.1 c6; bell 0.05 0.1 e6; bell 0.1 0.1 g6; bell 0.15 0.25 c7"},
    {"pveteam/sound_pve_team_skill_poseidon", "noise 0 0.4 1200 0.4 1 0.12; sine 0.1 0.1 400 2; sine 0.22 0.1 500 2"},
    {"pveteam/sound_pve_team_skill_moon", "noise 0 0.1 5000 0.4 0.5; bell 0.04 0.45 a6"},
    {"pveteam/sound_pve_team_skill_death", "noise 0 0.14 3500 0.3; bell 0.08 0.5 a3"},
    {"pveteam/sound_pve_team_skill_dark", "saw 0 0.4 90 2.2 1 0.15; noise 0 0.4 500 2 0.5 0.15"},
    {"pveteam/sound_pve_team_skill_bless", "sine 0 0.5 c6 1 1 0.1; sine 0 0.5 e6 1 1 0.1; bell 0.1 0.4 g6"},
    {"pveteam/sound_pve_team_skill_space", "square 0 0.22 2000 0.2 0.6; bell 0.12 0.3 d7"},
    {"pveteam/sound_pve_team_skill_ghost", "sine 0 0.2 500 1.8 1 0.08; sine 0.2 0.25 900 0.5; noise 0.2 0.2 600 0.4 0.5"},
    {"pveteam/sound_pve_team_skill_blackhole", "sine 0 0.45 900 0.08; noise 0 0.45 1500 0.1 0.5 0.2"},
};
// clang-format on

template <std::size_t... sizes> constexpr auto joinedRows(const ArtRow (&... parts)[sizes])
{
    std::array<ArtRow, (sizes + ...)> all;
    auto next = all.begin();
    ((next = std::ranges::copy(parts, next).out), ...);
    return all;
}
constexpr auto allArenaRows = joinedRows(lobbyRows, tierRows, monsterRows, skillRows);

}

constexpr std::span<const ArtRow> arenaPictures = allArenaRows;
constexpr std::span<const SoundRow> arenaSounds = arenaSoundRows;

}
