/*
 * Holds the skills of the team fight as constant rows, each with a sign, a tile colour and the
 * settings of its burst. The icon painter builds "pve_", a word and "_attack" to find a row by
 * name, then puts the sign on a tile in the row's colour. Names must keep that form, and a redrawn
 * sign changes both the effect and the icon.
 */
#pragma once
#include "game/art/feature_art.h"

// The skills of the team fight, in the order of SKILL_TYPE: each is a sign that strikes and bursts.
namespace online {

// The last argument is the colour of the icon's tile and not of the sign. Choose one that the sign
// stands out from, as the yellow moon does on navy.
constexpr ArtRow skill(std::string_view name, std::string_view recipe, std::string_view tile)
{
    // The signs name their own colours, which leaves the colour list free to carry the tile:
    // paintSkillIcon hands it to the letter a of its frame. A sign that used a itself would get no
    // colour from there, because the icon paints it without the list. Zoom, motion and the 0.45
    // seconds belong to the effect alone; the icon reads just the recipe and the colour. Unlike a
    // monster, a skill sets neither kind nor pivot and keeps what ArtRow has by default.
    return {
        .name = name, .recipe = recipe, .colors = tile, .zoom = 3, .motion = art::Burst, .seconds = 0.45f};
}

// clang-format off
constexpr ArtRow skillRows[] = {
    skill("pve_slash_attack", "p white 10 -11 4 1 -11 10 -1 -2; p ice -8 -9 2 -2 8 8 -2 1; t 0 0 4", "steel"),
    skill("pve_fire_attack", "p red -8 4 -7 -6 -3 -3 1 -12 4 -4 7 -7 9 4 4 10 -4 10; &P orange -5 5 0 -6 6 5 0 10; &E 0 6 3 4 yellow+", "brown"),
    skill("pve_ice_attack", "|p sky 2 9 4 -1 10 -6 9 4; p ice 0 -12 4 -3 3 10 -3 10 -4 -3; &L -1 -6 -1 7 1 white", "navy"),
    skill("pve_lightning_attack", "p yellow 0 -12 8 -12 3 -3 9 -3 -5 12 -1 2 -7 2; t -7 -7 3; t 7 7 2", "purple"),
    skill("pve_meteor_attack", "p orange -8 0 6 -11 5 -6 11 -9 8 -2 11 -2 1 9; &P yellow -4 0 7 -6 1 5; e -4 4 6 6 brown; &E -5 3 2 2 coal; &E -1 7 1 1 coal", "crimson"),
    skill("pve_rainbow_attack", "A 0 5 10 270 450 2 red; A 0 5 8 270 450 2 yellow; A 0 5 6 270 450 2 green; A 0 5 4 270 450 2 blue; |e 7 7 4 3 white", "sky"),
    skill("pve_poseidon_attack", "e 0 8 10 3 sky; |e 7 6 3 3 ice; l 0 9 0 -8 2 gold; a 0 -6 6 90 270 2 gold; |p gold 4 -6 6 -11 8 -6; p gold -2 -7 0 -12 2 -7", "blue"),
    skill("pve_moon_attack", "e 0 0 10 10 yellow; E 5 -3 8 8 clear; s 5 -3 4 white", "navy"),
    skill("pve_death_attack", "l 7 11 6 -10 2 wood; p silver 7 -11 -3 -11 -11 -3 -2 -7 7 -6; o -3 3 6 5 cream; b -6 6 6 4 cream; E -5.5 3 1.5 1.6 ink; E -0.5 3 1.5 1.6 ink", "coal"),
    skill("pve_dark_attack", "e 1 9 3 2 purple; e -1 5 5 2.6 magenta; e 1 0 7 3 purple; e 0 -6 11 4 purple; &E 0 -7 7 2 black; t -8 5 2", "black"),
    skill("pve_bless_attack", "|p white 2 0 11 -7 10 1 3 6; b -2 -8 4 19 yellow; b -6 -4 12 4 yellow; t 0 -9 3", "orange"),
    skill("pve_space_attack", "p lilac -5 2 6 -10 11 -11 10 -6 -2 5; &L -2 2 8 -8 1 white; l -7 0 0 7 2.4 gold; l -5 5 -9 9 2.4 purple; s -6 -7 3 yellow; t 7 6 3", "navy"),
    skill("pve_ghost_attack", "|e 8 1 3 2 white; p white -8 -2 8 -2 8 10 4 7 0 11 -4 7 -8 10; o 0 -3 8 8 white; |E 3 -3 1.6 2.4 ink; E 0 2 2 2 ink", "teal"),
    skill("pve_blackhole_attack", "e 0 0 9 9 magenta; &E 0 0 7 7 orange; E 0 0 5.4 5.4 ink; L -11 4 11 -3 1.6 yellow+; t 8 -8 2", "black"),
};
// clang-format on

}
