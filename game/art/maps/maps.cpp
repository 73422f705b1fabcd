#include "game/art/maps/maps.h"

#include "game/art/maps/backdrop.h"
#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/blocks.h"
#include "game/art/maps/scenery.h"
#include "game/art/maps/screen_effects.h"
#include "game/art/palette.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>

namespace art {
namespace {

// The map that shops and sounds call so.
MAP_ID mapByName(std::string_view name)
{
    constexpr std::pair<std::string_view, MAP_ID> others[] = {{"infinitetower", MAP_ID::MAP_TOWER},
                                                              {"infinitetree", MAP_ID::MAP_TREE},
                                                              {"candycountry", MAP_ID::MAP_CANDY},
                                                              {"arcadetower", MAP_ID::MAP_ARCADE},
                                                              {"toyfactory", MAP_ID::MAP_TOYFACTROY}};
    for (const auto& [own, map] : others)
        if (own == name) return map;
    std::string id = "MAP_";
    for (const char c : name) id += static_cast<char>(std::toupper(static_cast<unsigned char>(c)));
    return enumFromName(id, MAP_ID::MAP_MAX);
}

// Frames of a stair that somebody steps on, back to the first one; broken glass leaves nothing.
Clip stairClip(const std::string& base, bool breaks)
{
    Clip clip;
    clip.frameTime = 0.05f;
    for (int i : {2, 3, 4}) clip.frames.push_back(base + std::to_string(i));
    clip.frames.push_back(base + (breaks ? "5" : "1"));
    return clip;
}

// A map from its ground up, half as large as in a run.
Image mapView(MAP_ID map, int width, int height)
{
    const std::vector<std::string> names = backdropNames(map);
    Image view(width, height), tiles(tileWidth, tileHeight * 2), tile;
    for (int i = 0; i < 2 && !names.empty(); ++i) {
        paintBackdrop(names[static_cast<std::size_t>(i)], tile);
        tiles.draw(tile, 0, tileHeight * (1 - i));
    }
    const int left = tileWidth / 2 - width, top = tileHeight * 2 - 160 - height * 2;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int fromX = left + x * 2, fromY = top + y * 2;
            view.set(x, y,
                     mix(mix(tiles.at(fromX, fromY), tiles.at(fromX + 1, fromY), 128),
                         mix(tiles.at(fromX, fromY + 1), tiles.at(fromX + 1, fromY + 1), 128), 128));
        }
    return view;
}

// What shops and rewards show of a map and of a stairs skin.
bool paintMapIcon(std::string_view name, Picture& result)
{
    constexpr std::string_view map = "ui_background_icon_", skin = "ui_rizudo_icon_";
    if (name.starts_with(skin))
        return paintStair("Staircase_skin_" + std::string(name.substr(skin.size())) + "1", result.image);
    if (!name.starts_with(map)) return false;
    const MAP_ID id = mapByName(name.substr(map.size()));
    if (id == MAP_ID::MAP_MAX) return false;

    constexpr int size = 120;
    Image& icon = result.image;
    icon = mapView(id, size, size);
    result.units = unitsPerPixel / 2;
    Image stair;
    paintStair(stairName(id), stair);
    for (int i = 0; i < 4; ++i) icon.draw(stair, 78 - i * 33 + i / 3 * 66, 84 - i * blockHeight);
    // A dark edge with round corners.
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const int sideX = std::min(x, size - 1 - x), sideY = std::min(y, size - 1 - y);
            const int cut = std::max(0, 12 - sideX) * std::max(0, 12 - sideX) +
                            std::max(0, 12 - sideY) * std::max(0, 12 - sideY);
            const bool corner = sideX < 12 && sideY < 12;
            if (corner && cut > 150)
                icon.set(x, y, {0, 0, 0, 0});
            else if (std::min(sideX, sideY) < 4 || (corner && cut > 70))
                icon.set(x, y, ink);
        }
    return true;
}

} // namespace

bool paintMap(std::string_view name, Picture& result)
{
    if (paintStair(name, result.image)) {
        // Stairs hang a little higher than their place, so that feet stand on the top and not behind it.
        result.pivot = {0.5f, 0.5f - 3.0f / blockHeight};
        return true;
    }
    if (paintBackdrop(name, result.image)) {
        result.units = unitsPerPixel / 5;
        return true;
    }
    return paintFightGround(name, result.image) || paintMapIcon(name, result) ||
           paintScreenEffect(name, result);
}

bool clipMap(std::string_view name, Clip& result)
{
    // The lowest tiles of three maps move: "map_hell1_1" plays "bg_hell_a_1_ani1" to 4.
    constexpr std::pair<std::string_view, std::string_view> moving[] = {
        {"map_zombie1_3", "bg_mode1_a1_3_ani"}, {"map_zombie2_3", "bg_mode1_a2_3_ani"},
        {"map_hell1_1", "bg_hell_a_1_ani"},     {"map_hell2_1", "bg_hell_a_2_ani"},
        {"map_ufo1_1", "bg_space_a_1_ani"},     {"map_ufo2_1", "bg_space_a_2_ani"},
    };
    for (const auto& [clip, frames] : moving)
        if (clip == name) {
            result = {.frames = {}, .frameTime = 0.2f, .loops = true, .events = {}};
            for (int i = 1; i <= 4; ++i) result.frames.push_back(std::string(frames) + std::to_string(i));
            return true;
        }

    if (!name.starts_with("block_")) return clipScreenEffect(name, result);
    name.remove_prefix(6);
    if (name.starts_with("glass") && name != "glassbrick") {
        const bool breaks = name.ends_with("_broken"), turn = name.find("_turn") != name.npos;
        const std::string base = name == "glass" ? "glass" : turn ? "glassturn" : "glassup";
        result = stairClip("Staircase_" + base + (breaks ? "broken" : ""), breaks);
        return true;
    }
    if (!findSkin(name) && !findStair(name)) return false;
    result = stairClip("Staircase_skin_" + std::string(name), false);
    return true;
}

Image mapSample(MAP_ID map)
{
    Image sample = mapView(map, 120, 140);
    Image stair;
    paintStair(stairName(map), stair);
    for (int i = 0; i < 5; ++i) sample.draw(stair, 4 + std::abs(2 - i) * blockWidth, 108 - i * blockHeight);
    return sample;
}
}
