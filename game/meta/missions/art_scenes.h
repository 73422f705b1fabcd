/*
 * Builds the backdrops, each in a function without arguments that returns a new Landscape made of
 * constants: a list of sky colours, a list of ground pieces and, in some, a strewn list. art.cpp
 * stores the addresses of these functions in its rows, four for the pages and fourteen for the set
 * posters, so a scene is put together only when its function is called, and the scenes share no
 * state. The shape names come from art::shape, and many shapes recur in other colours.
 */
#pragma once
#include "game/art/feature_art.h"

// The backdrops of the pages and of the posters.
namespace missions::scenes {

using namespace art::shape;
using art::Landscape;

// clang-format off
inline Landscape vault()
{
    return {.sky = {0x8c6cb0, 0x64508c, 0x443868},
            .ground = {{stoneWall, 0, 0, 22, 0x705c98, 0x584878, 20}, {banner, 22, 84, 26, 0xd05868, 0xf8d070, 10, 160},
                       {torch, 62, 98, 14, 0x8c6c58, 0xffc860, 0, 80}, {paving, 0, 30, 0, 0x9480b0, 0x6c5890, 0},
                       {crate, 20, 20, 22, 0xb08460, 0xffffff, 0, 164}}};
}

// Goes by the name mission_temple in art.cpp, at 204 by 108, which makes it the lowest of the four
// page backdrops.
inline Landscape shrine()
{
    return {.sky = {0xfff0c8, 0xb8e4f8, 0x78b8f0},
            .ground = {{peaks, 0, 26, 50, 0x9cb8e4, 0xf8fcff, 90}, {temple, 30, 24, 36, 0xe8b878, 0xc86858, 10},
                       {cloud, 160, 84, 16, 0xffffff, 0xffffff, 10}, {tree, 180, 22, 50, 0x68b470, 0x90705c, 20},
                       {meadow, 0, 26, 0, 0x8cc474, 0xf8d878, 0}},
            .strewn = {{birds, 0.7f, 1, 30, 8, 0xffffff, 0xffffff, 10}}};
}

inline Landscape boutique()
{
    return {.sky = {0xfcd8e0, 0xf4b8d0},
            .ground = {{paperWall, 0, 0, 16, 0xf8c8d8, 0xfce4ec, 10}, {roomWindow, 32, 92, 26, 0xfff4e0, 0xa8dcf8, 0, 140},
                       {planks, 0, 26, 0, 0xd8a878, 0xffffff, 0}}};
}

// Lies behind the reward in the character mission popup: layoutReward() puts the figure, the stamp
// or the trophy over it.
inline Landscape rooftop()
{
    // Four sky colours here, while the other scenes have two or three, so the list may vary in
    // length.
    return {.sky = {0xffc878, 0xf08070, 0x8c58a8, 0x443c8c},
            .ground = {{sun, 100, 84, 30, 0xffe9a8, 0xffffff, 10}, {towers, 0, -130, 20, 0x7c4c8c, 0xffe0a0, 40},
                       {fence, 0, 26, 16, 0x544878, 0x544878, 10}, {paving, 0, 28, 0, 0x78709c, 0x585078, 0}},
            .strewn = {{stars, 0.7f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// The posters start here. poster() in art.cpp gives them all 192 by 92, so their pieces share a
// lower field than those of the page backdrops.
inline Landscape rizudo()
{
    // The towers carry a negative second number, -110 here and -130 in rooftop() and bodyguard(),
    // unlike the other pieces, so keep the sign when an entry is copied.
    return {.sky = {0xfff0d0, 0xb8e0f8, 0x88c0f0},
            .ground = {{towers, 0, -110, 20, 0x98b0d8, 0xe8f4ff, 70}, {lamp, 10, 24, 50, 0x58607c, 0xffe8a0, 10, 172},
                       {street, 0, 26, 0, 0xc8c0cc, 0x787c98, 0}}};
}

inline Landscape bodyguard()
{
    return {.sky = {0x6878b8, 0x404c8c, 0x282c5c},
            .ground = {{moon, 160, 72, 10, 0xfff1cf, 0xffffff, 0}, {towers, 0, -130, 20, 0x8894d0, 0xffe8a0, 30},
                       {car, 30, 24, 22, 0x383848, 0xa8d0f0, 0}, {paving, 0, 26, 0, 0xc05060, 0x983c50, 0}}};
}

inline Landscape girl()
{
    return {.sky = {0xfff0e0, 0xfcd0e0, 0xe8b8e8},
            .ground = {{tree, 14, 24, 56, 0xf8a8c8, 0x90705c, 20, 164}, {parasol, 96, 26, 50, 0xf07890, 0xffffff, 20},
                       {meadow, 0, 28, 0, 0xa8d488, 0xf8b8d0, 0}},
            .strewn = {{flakes, 0.4f, 1, 14, 20, 0xffffff, 0xf890b8, 0}}};
}

inline Landscape holiday()
{
    return {.sky = {0xd8f4ec, 0xa4e0ec, 0x88c4f0},
            .ground = {{sun, 150, 74, 10, 0xfff0a0, 0xffffff, 0}, {sea, 0, 50, 20, 0x58b8d8, 0xf4fff8, 20},
                       {sand, 0, 28, 0, 0xf4e0b0, 0xf0a898, 0}, {palm, 12, 22, 60, 0x58b068, 0xa07850, 0, 170}}};
}

inline Landscape playground()
{
    // The rainbow stops after a single colour, so the values behind it take their defaults; the
    // other pieces here give all seven.
    return {.sky = {0xf0fce0, 0xb8e8f8, 0x90ccf8},
            .ground = {{rainbow, 60, 40, 46, 0xffffff}, {wheel, 156, 26, 58, 0xf08878, 0xf8e080, 30},
                       {fence, 0, 26, 14, 0xffffff, 0xffffff, 10}, {meadow, 0, 28, 0, 0x8cc474, 0xf8d878, 0}}};
}

inline Landscape fighter()
{
    return {.sky = {0xffd890, 0xf89868, 0xc85868},
            .ground = {{sun, 96, 56, 26, 0xfff0c0, 0xffffff, 10}, {pagoda, 26, 24, 58, 0xa84850, 0x584058, 40},
                       {bamboo, 178, 24, 64, 0x689860, 0xffffff, 20}, {planks, 0, 28, 0, 0xc89868, 0xffffff, 0}}};
}

inline Landscape sports()
{
    return {.sky = {0xe0f4ff, 0xa0d4fc, 0x70b0f4},
            .ground = {{school, 96, 28, 40, 0xf4e8d8, 0xe07868, 40}, {flag, 14, 26, 34, 0xf06060, 0xffffff, 0, 150},
                       {cloud, 44, 76, 10, 0xffffff, 0xffffff, 10}, {meadow, 0, 30, 0, 0x68bc64, 0xffffff, 0}}};
}

inline Landscape song()
{
    return {.sky = {0xc868c0, 0x7848a8, 0x382868},
            .ground = {{spotlights, 96, 90, 80, 0xfff0a0, 0x80e0f8, 20}, {mirrorBall, 96, 78, 10, 0xd8e0f8, 0xffffff, 0},
                       {speaker, 12, 26, 38, 0x383050, 0x9088b8, 0, 168}, {checker, 0, 28, 10, 0x6858b0, 0xe078c0, 0}},
            .strewn = {{notes, 0.5f, 1, 16, 10, 0xfff0a0, 0x80e0f8, 0}}};
}

inline Landscape horror()
{
    // The meadow is the one from playground() with other colours, so the gloom lies in the palette
    // and not in the shape. bareTree gives the same colour twice, which leaves it in one tone.
    return {.sky = {0x88a890, 0x586888, 0x302858},
            .ground = {{moon, 140, 68, 16, 0xf8f4c8, 0xffffff, 0}, {chapel, 40, 26, 50, 0x484068, 0xf8e080, 30},
                       {bareTree, 180, 24, 56, 0x281c40, 0x281c40, 10}, {tomb, 10, 26, 14, 0x9898b0, 0xffffff, 20, 46},
                       {meadow, 0, 28, 0, 0x587068, 0x98b878, 0}}};
}

inline Landscape fairytale()
{
    return {.sky = {0xfff0d8, 0xf0c8f0, 0xa8b8f8},
            .ground = {{hills, 0, 36, 16, 0x98c8a0, 0x98c8a0, 60}, {castle, 96, 32, 54, 0xf8f0f8, 0x7888e0, 30},
                       {meadow, 0, 28, 0, 0x8cc474, 0xf8b8d0, 0}, {mushroom, 10, 22, 24, 0xe86868, 0xfff4e0, 0, 172}}};
}

inline Landscape blade()
{
    return {.sky = {0xe8f0d8, 0xb0d8c8, 0x78a8b8},
            .ground = {{pillars, 0, 26, 56, 0x789c98, 0x98c0a0, 90}, {bamboo, 8, 24, 70, 0x58a060, 0xffffff, 20, 44},
                       {paving, 0, 28, 0, 0xb8b8a8, 0x909088, 0}}};
}

// Indoors like boutique(), with the same kinds of wall, window and planks and again a sky of just
// two colours; the toyBlocks are what it adds.
inline Landscape toybox()
{
    return {.sky = {0xfff0c0, 0xfce0a0},
            .ground = {{paperWall, 0, 0, 14, 0xb8e0f0, 0xe0f4fc, 10}, {roomWindow, 96, 66, 24, 0xffffff, 0x88c8f8, 0},
                       {planks, 0, 28, 0, 0xe0b078, 0xffffff, 0}, {toyBlocks, 16, 24, 36, 0xf07060, 0x68a8f0, 0, 160}}};
}

inline Landscape space()
{
    // The sand has the same numbers as in holiday(), and its two colours alone turn the beach into
    // the ground of another world.
    return {.sky = {0x645cac, 0x443c8c, 0x2c2868},
            .ground = {{ringedPlanet, 150, 70, 14, 0xe0a8c8, 0xf8e0d0, 10}, {rocket, 24, 60, 22, 0xf0f0f8, 0xf06060, 0},
                       {sand, 0, 28, 0, 0xa89cd0, 0x7c70b0, 0}},
            .strewn = {{stars, 0.3f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

inline Landscape mysterious()
{
    // The stars differ from those of rooftop() only in the fraction, 0.6 for 0.7, and from those
    // of space() also in 12 for 10.
    return {.sky = {0xf0c0a0, 0x68a0b0, 0x305080},
            .ground = {{crescent, 30, 72, 10, 0xfff1cf, 0xffffff, 0}, {pyramid, 130, 26, 52, 0xd8b080, 0xf8e0a0, 40},
                       {palm, 10, 24, 46, 0x488878, 0x806858, 20}, {sand, 0, 28, 0, 0xe0c090, 0xb89070, 0}},
            .strewn = {{stars, 0.6f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}
// clang-format on

}
