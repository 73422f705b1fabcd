#pragma once
#include "game/art/feature_art.h"

// The pictures and sounds of races and their results.
namespace online {

// A card with a dark strip for the name.
constexpr std::string_view raceCard =
    "B -14 -14 28 28 a=; B -13 -13 26 26 a; R -12 -13 24 1 a+; R -13 2 26 1 a-;"
    "R -13 3 26 9 a=; R -12 12 24 1 a=";
constexpr Picture::Borders raceCardBorders{4, 4, 4, 13};

// An arena at dusk: stands full of people, pennants, and two lights on the floor.
Image paintRaceStage(int frame);

constexpr ArtRow racePictureRows[] = {
    {.name = "race_card_blue", .recipe = raceCard, .colors = "blue", .borders = raceCardBorders},
    {.name = "race_card_red", .recipe = raceCard, .colors = "red", .borders = raceCardBorders},
    {.name = "race_card_green", .recipe = raceCard, .colors = "green", .borders = raceCardBorders},
    {.name = "pvp",
     .as = art::StairItem,
     .recipe = "b -14 -9 29 19 red; |E 15 0 3 3 clear; B -9 -7 19 15 cream; |L -6 -5 4 4 2 steel;"
               "|L 2 6 6 2 1.4 gold; |L 5 5 6.5 6.5 1.6 brown"},
    {.name = "race_band",
     .recipe = "B -10 -8 20 16 gold; R -10 -6 20 12 navy=; R -10 -6 20 1 ink",
     .borders = {4, 4, 5, 4}},
    {.name = "race_versus",
     .recipe = "p orange 0 -19 5 -11 15 -15 12 -5 21 0 12 5 15 15 5 11 0 19 -5 11 -15 15 -12 5 -21 0 -12 -5 "
               "-15 -15 -5 -11;"
               "&E 0 0 12 10 yellow; P red 3 -15 -7 2 -1 2 -4 15 8 -3 2 -3; P red+ 3 -15 -7 2 -4 1"},
    {.name = "race_out", .recipe = "|l -6 -6 6 6 5 red; L -6 -6 6 6 3 red; L -6 -7 -3 -4 1 red+"},
    {.name = "race_stairs", .recipe = "b -11 3 10 7 orange; b -5 -3 10 7 orange; b 1 -9 10 7 orange; *"},
    {.name = "ui_icon_shadow",
     .recipe = "o 0 13 13 7 coal; o 0 -3 11 11 coal; A 0 -6 4 270 540 2 silver; R -1 -2 2 3 silver; R -1 3 2 "
               "2 silver"},
    {.name = "race_lights",
     .recipe = "b -44 -16 88 32 coal; *; |E 27 0 12 12 ink; E 0 0 12 12 ink; |E 27 0 10 10 grey-; E 0 0 10 "
               "10 grey-;"
               "@123 e -27 0 10 10 red; @123 *; @23 e 0 0 10 10 red; @23 *; @3 e 27 0 10 10 red; @3 *;"
               "@4 |e 27 0 10 10 lime; @4 *; @4 e 0 0 10 10 lime; @4 *",
     .frames = 4},
    {.name = "race_cup",
     .recipe = "|a 21 -14 10 330 200 4 gold; r -4 4 8 16 gold; b -17 19 34 10 wood; &R -9 22 18 4 cream;"
               "p gold -21 -28 21 -28 19 -8 10 5 -10 5 -19 -8; *; b -23 -31 46 6 yellow; S 0 -12 8 white; t "
               "-29 -30 4; t 30 8 3",
     .zoom = 1.25f,
     .motion = art::Glint},
    {.name = "race_cloud",
     .recipe = "@1 L -16 18 -18 25 2 sky; @1 L 14 20 12 27 2 sky; @1 L -1 26 -3 33 2 sky;"
               "@2 L -19 27 -21 34 2 sky; @2 L 11 28 9 35 2 sky; @2 L 1 18 -1 25 2 sky;"
               "e -21 3 13 11 steel; e 21 3 13 11 steel; e -8 -11 15 13 steel; e 11 -9 12 11 steel; o 0 3 24 "
               "13 steel; f 0 2 8 sad",
     .zoom = 1.25f,
     .frames = 2,
     .seconds = 0.4f,
     .repeat = art::Loop},
    {.name = "race_flags",
     .recipe = "|l -10 28 14 -26 3 wood; |p white 14 -25 40 -14 32 5 6 -6;"
               "|P coal 14 -25 23 -21 19 -12 10 -16; |P coal 31 -18 40 -14 36 -4 27 -8; |P coal 19 -12 27 "
               "-8 23 1 15 -2;"
               "|e 14 -27 3 3 gold",
     .zoom = 1.2f,
     .motion = art::Sway},
    {.name = "race_skull",
     .recipe = "p orange -16 4 -14 -14 -8 -9 -2 -21 4 -10 12 -17 16 4 0 14; b -7 7 14 9 cream; o 0 0 12 11 "
               "cream; *;"
               "|E 5 1 3 4 ink; |E 5 1 1 1 red; P ink 0 5 2 8 -2 8; |R 2 12 1 4 ink"},
    {.name = "race_power",
     .recipe = "e 0 0 15 15 purple; *; p yellow 5 -19 -10 3 -1 3 -5 19 11 -5 2 -5; t -13 -13 3; t 14 12 3"},
    {.name = "race_unplugged",
     .recipe = "l -52 14 -32 2 4 coal; l 52 -12 34 2 4 coal; r -14 -6 9 3 silver; r -14 5 9 3 silver;"
               "o -23 1 12 13 blue; *; f -23 1 5 sad; o 24 1 12 13 red; *; f 24 1 5 wide;"
               "L 2 -14 0 -22 2 yellow; L 8 -15 12 -22 2 yellow; L 3 16 1 23 2 yellow; t 4 0 4",
     .zoom = 1.3f},
    {.name = "race_result_stage",
     .paint = paintRaceStage,
     .corners = 5,
     .frames = 2,
     .seconds = 0.6f,
     .repeat = art::Loop},
    {.name = "ui_pvp_effect_win",
     .recipe = "@1 t -38 -22 5; @1 t 36 14 3; @2 t -36 10 4; @2 t 32 -30 5; @3 t 40 -8 5; @3 t -28 -34 3;"
               "@4 t -42 -4 5; @4 t 30 26 4; @5 t 24 -36 4; @5 t -32 26 4",
     .size = {100, 90},
     .outline = false,
     .frames = 5,
     .seconds = 0.5f,
     .repeat = art::Loop},
    {.name = "ui_pvp_win_bg",
     .recipe = "|p yellow 30 -6 42 -9 37 -2 44 0 37 2 42 9 30 6; b -33 -7 66 14 orange",
     .motion = art::Flash},
    {.name = "ui_4pvp_result_effect",
     .recipe = "@1 t -90 -30 3; @1 t 20 -38 4; @2 t -50 -36 4; @2 t 84 -10 3; @3 t 56 -32 4; @3 t -100 0 3;"
               "@4 t -4 -20 3; @4 t 98 -34 4",
     .size = {220, 90},
     .outline = false,
     .frames = 4,
     .seconds = 0.8f,
     .repeat = art::Loop},
    {.name = "race_podium1",
     .recipe = "r -26 0 52 46 gold; &R -26 0 52 3 yellow+; S 0 29 10 white",
     .pivot = {0.5f, 0.98f}},
    {.name = "race_podium2",
     .recipe = "r -26 0 52 34 silver; &R -26 0 52 3 white; |S 8 23 6 white",
     .pivot = {0.5f, 0.97f}},
    {.name = "race_podium3",
     .recipe = "r -26 0 52 26 orange; &R -26 0 52 3 orange+; |S 10 20 4 white; S 0 20 4 white",
     .pivot = {0.5f, 0.96f}},
    {.name = "race_podium4", .recipe = "r -26 0 52 16 wood; &R -26 0 52 3 wood+", .pivot = {0.5f, 0.94f}},
};
constexpr std::span<const ArtRow> racePictures = racePictureRows;

constexpr SoundRow raceSoundRows[] = {
    {"sound_countdown", "square 0 0.16 a5 1 0.6"},
    {"sound_countdown_go", "square 0 0.45 a6 1 0.6"},
    {.name = "sound_pvp_start", .like = "start"},
    {.name = "sound_pvp_win", .like = "win"},
    {"sound_pvp_lose",
     "triangle 0 0.25 e5; triangle 0.25 0.25 d5; triangle 0.5 0.25 c5; triangle 0.75 0.7 a4 0.94"},
    {"sound_pvp_deathmatch", "noise 0 0.3 200; saw 0 0.35 a3 1.5; saw 0.4 0.35 a3 1.5; saw 0.8 0.5 a3 2"},
    {"sound_pve_powerup", "saw 0 0.5 c4 4 0.6; bell 0.45 0.5 c6; bell 0.55 0.6 g6"},
};
constexpr std::span<const SoundRow> raceSounds = raceSoundRows;

}
