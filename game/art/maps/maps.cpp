#include "game/art/maps/maps.h"

#include "game/art/maps/backdrop.h"
#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/blocks.h"

bool paintMap(std::string_view name, Picture& result)
{
    if (paintStair(name, result.image)) return true;
    if (paintBackdrop(name, result.image)) {
        result.units = unitsPerPixel / 5;
        return true;
    }
    return false;
}

bool clipMap(std::string_view, Clip&) { return false; }

Image mapSample(MAP_ID map)
{
    Image sample(120, 140), tile;
    const std::vector<std::string> names = backdropNames(map);
    if (names.empty() || !paintBackdrop(names[0], tile)) return sample;
    sample.draw(tile, -60, -10);
    Image stair;
    paintStair("Staircase_main", stair);
    for (int i = 0; i < 5; ++i) sample.draw(stair, i < 3 ? 64 - i * 37 : (i - 2) * 37 - 10, 112 - i * 20);
    return sample;
}
