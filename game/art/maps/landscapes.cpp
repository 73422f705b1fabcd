#include "game/art/maps/grounds.h"
#include "game/art/maps/things.h"

const Landscape& landscape(MAP_ID map)
{
    using namespace thing;
    static const std::vector<Landscape> all = {
        {.map = MAP_ID::MAP_CITY,
         .sky = {0xe2f4ec, 0xbfe6f0, 0xa3d6f2, 0x8fc0ee, 0x8ca8e6, 0x9a92dc, 0x8a74c4, 0x5f54a4, 0x3d3c84,
                 0x292a66},
         .ground = cityGround,
         .strewn = {{wisp, 3.5f, 9, 330, 30},
                    {cloudBank, 6.2f, 8.2f, 500, 50},
                    {cloud, 1.8f, 8, 120, 40},
                    {birds, 1.5f, 5, 310, 20},
                    {balloon, 3, 6, 430, 40},
                    {plane, 4.5f, 7, 520, 20},
                    {stars, 7.5f, 30, 44, 30},
                    {satellite, 9, 30, 420, 20},
                    {comet, 8.5f, 30, 530, 30}},
         .beyond = {{stars, 0, 30, 40, 30}, {nebula, 0.3f, 30, 610, 60}, {comet, 0.5f, 30, 390, 30}},
         .landmarks = {moon, ringedPlanet, planet, galaxy}},
    };
    for (const Landscape& land : all)
        if (land.map == map) return land;
    return all.front();
}
