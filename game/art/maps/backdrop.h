#pragma once
#include "game/art/maps/scenery.h"
#include "game/core/ids/catalogue.h"

#include <cstdint>
#include <initializer_list>
#include <span>
#include <string_view>
#include <vector>

// The sky of one stretch: a few colours from its lower to its upper end, in calm bands.
class Air
{
public:
    Air(std::span<const std::uint32_t> colors, int distance) : colors(colors), distance(distance) {}

    Color at(int y) const;
    // What lies far away takes on the colour of the air; 0 is near, 256 lost in haze.
    Color far(Color c, int y, int haze) const { return mix(c, at(y), haze); }
    void paint(Scenery& scene) const;

private:
    std::span<const std::uint32_t> colors;
    int distance; // from one colour to the next, in pixels
};

// Something that floats in the sky or stands on the ground, painted around or upwards from a place.
using Thing = void (*)(Scenery&, const Air&, int x, int y, int seed);

// Things strewn over a part of the way up; heights count in tiles from the ground.
struct Strewn
{
    Thing thing;
    float from, to;
    int every; // pixels of height from one to the next
    int reach; // how far it extends around its place
};

struct Landscape
{
    MAP_ID map;
    std::vector<std::uint32_t> sky; // from the ground up; the last colour is that of the endless part
    void (*ground)(Scenery&, const Air&);
    std::vector<Strewn> strewn;
    std::vector<Strewn> beyond;             // the same for the endless part
    std::vector<Thing> landmarks;           // one for each short passage of the endless part
    std::vector<std::uint32_t> beyondSky{}; // colours that a long endless part passes through
};

const Landscape& landscape(MAP_ID map);

// Paints a tile by the name that the backdrop gives it; false for any other name.
bool paintBackdrop(std::string_view name, Image& result);
