#pragma once
#include "game/art/maps/scenery.h"
#include "game/core/ids/catalogue.h"

#include <cstdint>
#include <span>
#include <string_view>
#include <vector>

namespace art {
// The sky of one stretch: a few colours from its lower to its upper end, in calm bands.
class Air
{
public:
    Air(std::span<const std::uint32_t> colors, int distance) : colors(colors), distance(distance) {}

    Color at(int y) const;
    void paint(Scenery& scene) const;

private:
    std::span<const std::uint32_t> colors;
    int distance; // from one colour to the next, in pixels
};

// The two materials of a shape in their tones, already as pale as the distance makes them.
struct Tones
{
    Tones(const Air& air, int y, std::uint32_t color, std::uint32_t second, int haze, int seed);

    // Any other colour at the same distance, at its own height.
    Color far(Color c, int y) const { return mix(c, air.at(y), haze); }
    Color far(std::uint32_t c, int y) const { return far(rgb(c), y); }
    int random(int place, int from, int to) const { return scatter(seed, place, from, to); }

    const Air& air;
    int haze, seed;
    Color base, dark, light;
    Color other, otherDark, otherLight;
    Color sky;
};

// Paints a thing of about the given size: what stands does so on y, what floats has its middle there.
using Shape = void(Scenery&, const Tones&, int x, int y, int size);

// A thing on the ground, or a row of them from side to side.
struct Placed
{
    Shape* shape;
    int x, y, size;
    std::uint32_t color, second;
    int haze = 60; // 0 is near, 256 lost in the sky's colour
    int every = 0; // in a row: from one to the next
};

// Things strewn over a part of the way up; heights count in tiles from the ground.
struct Strewn
{
    Shape* shape;
    float from, to;
    int every; // pixels of height from one to the next
    int size;
    std::uint32_t color = 0xffffff, second = 0xffffff;
    int haze = 70;
};

struct Landscape
{
    MAP_ID map = MAP_ID::MAP_MAX;
    std::vector<std::uint32_t> sky;         // from the ground up; the last colour is that of the endless part
    std::vector<Placed> ground;             // from the back to the front
    std::vector<Strewn> strewn{};           // on the way up
    std::vector<Strewn> beyond{};           // in the endless part
    std::vector<Placed> landmarks{};        // one for each short passage of the endless part
    std::vector<std::uint32_t> beyondSky{}; // colours that the endless part passes through
    // What covers the sky everywhere, such as the wall of a tower. It repeats with each tile.
    Shape* wall = nullptr;
    std::uint32_t wallColor = 0, wallSecond = 0;
    std::uint32_t sparks = 0; // rise from the ground where the lowest tiles move
};

const Landscape& landscape(MAP_ID map);

// A picture of its own. Heights of strewn things count in its own height.
Image paintLandscape(Landscape land, int width, int height);

// A piece of a map from `bottom` up, to be looked at for itself: with less haze than behind the stairs.
Image paintMapPiece(MAP_ID map, int bottom, int width, int height);

// Paints what still stands behind a fight, as high as two tiles; false for any other name.
bool paintFightGround(std::string_view name, Image& result);

// Paints a tile by the name that the backdrop gives it; false for any other name.
bool paintBackdrop(std::string_view name, Image& result);
}
