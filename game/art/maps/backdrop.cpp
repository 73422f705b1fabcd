#include "game/art/maps/backdrop.h"

#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/maps.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <set>
#include <unordered_map>

namespace {

// Tiles that always follow each other form a stretch, painted as one tall picture. Where the order varies a
// stretch ends, and all stretches of a map meet there in the same plain sky.
struct TilePlace
{
    MAP_ID map;
    int stretch; // 0 begins on the ground
    int index, length;
};

struct NameHash
{
    using is_transparent = void;
    std::size_t operator()(std::string_view name) const { return std::hash<std::string_view>{}(name); }
};
using Places = std::unordered_map<std::string, TilePlace, NameHash, std::equal_to<>>;

Places findPlaces()
{
    struct Neighbours
    {
        std::set<std::string> before, after;
    };
    std::unordered_map<std::string, Neighbours> neighbours;
    std::vector<std::vector<std::string>> sequences;
    for (const BackdropRow& row : backdropRows()) {
        sequences.push_back(backdropNames(row.map));
        const auto& names = sequences.back();
        neighbours[names[0]].before.insert("");
        for (std::size_t i = 0; i < names.size(); ++i) {
            const std::string& next =
                i + 1 < names.size() ? names[i + 1] : names[static_cast<std::size_t>(row.loopStart)];
            neighbours[names[i]].after.insert(next);
            neighbours[next].before.insert(names[i]);
        }
    }

    Places places;
    for (const BackdropRow& row : backdropRows()) {
        int stretch = 0;
        const auto& names = sequences[static_cast<std::size_t>(number(row.map))];
        for (std::size_t first = 0; first < names.size();) {
            std::size_t end = first + 1;
            while (end < names.size() && neighbours[names[end]].before.size() == 1 &&
                   neighbours[names[end - 1]].after.size() == 1)
                ++end;
            if (!places.contains(names[first])) {
                for (std::size_t i = first; i < end; ++i)
                    places[names[i]] = {row.map, stretch, static_cast<int>(i - first),
                                        static_cast<int>(end - first)};
                ++stretch;
            }
            first = end;
        }
    }
    return places;
}

void strew(Scenery& scene, const Air& air, const std::vector<Strewn>& things, int height, int seed)
{
    for (const Strewn& strewn : things) {
        ++seed;
        const int from = static_cast<int>(strewn.from * tileHeight);
        const int to = std::min(static_cast<int>(strewn.to * tileHeight), height);
        for (int i = 0, y = from; y < to; ++i, y += strewn.every) {
            const int place = y + scatter(seed, i, 0, strewn.every / 2);
            if (place - strewn.reach < 0 || place + strewn.reach > height) continue;
            if (!scene.sees(place - strewn.reach, place + strewn.reach)) continue;
            // Left and right in turn, so that nothing crowds on one side.
            const int half = tileWidth / 2;
            const int x = (i + seed) % 2 ? scatter(seed, i * 7 + 1, 30, half)
                                         : scatter(seed, i * 7 + 1, half, tileWidth - 30);
            strewn.thing(scene, air, x, place, scatter(seed, i * 7 + 2, 0, 9999));
        }
    }
}

} // namespace

Color Air::at(int y) const
{
    const int last = static_cast<int>(colors.size()) - 1;
    const int step = std::clamp(y / distance, 0, last);
    if (step == last) return rgb(colors[static_cast<std::size_t>(last)]);
    return mix(rgb(colors[static_cast<std::size_t>(step)]), rgb(colors[static_cast<std::size_t>(step) + 1]),
               std::clamp(y - step * distance, 0, distance) * 256 / distance);
}

void Air::paint(Scenery& scene) const
{
    constexpr int band = 30, blend = 9; // a band ends in rows of ever more pixels of the next colour
    constexpr std::array<std::uint8_t, 4> patterns[] = {{1, 0, 0, 0}, {1, 0, 1, 0}, {1, 1, 1, 0}};
    for (int y = scene.bottom(); y < scene.top(); ++y) {
        const int step = y / band, within = y % band - (band - blend);
        const Color plain = at(step * band + band / 2), next = at((step + 1) * band + band / 2);
        std::array<Color, 4> row{plain, plain, plain, plain};
        if (within >= 0)
            for (std::size_t i = 0; i < row.size(); ++i)
                if (patterns[within * 3 / blend][(i + (y % 2 ? 2 : 0)) % 4]) row[i] = next;
        scene.wholeRow(y, row);
    }
}

bool paintBackdrop(std::string_view name, Image& result)
{
    static const Places places = findPlaces();
    const auto found = places.find(name);
    if (found == places.end()) return false;

    const auto& [map, stretch, index, length] = found->second;
    const Landscape& land = landscape(map);
    const int height = length * tileHeight;
    result = Image(tileWidth, tileHeight);
    Scenery scene(result, index * tileHeight);

    if (stretch == 0) {
        // The way up to the endless part takes a dozen tiles, or fewer where the opening is short.
        const int steps = static_cast<int>(land.sky.size()) - 1;
        const Air air(land.sky, std::min(height - 40, tileHeight * 12) / std::max(steps, 1));
        air.paint(scene);
        strew(scene, air, land.strewn, height, 1);
        if (land.ground) land.ground(scene, air);
        return true;
    }
    std::vector<std::uint32_t> colors{land.sky.back()};
    if (length >= 6) {
        colors.insert(colors.end(), land.beyondSky.begin(), land.beyondSky.end());
        colors.push_back(land.sky.back());
    }
    const Air air(colors, (height - 40) / std::max(static_cast<int>(colors.size()) - 1, 1));
    air.paint(scene);
    strew(scene, air, land.beyond, height, stretch * 100);
    if (length <= 3 && !land.landmarks.empty()) {
        const Thing landmark = land.landmarks[static_cast<std::size_t>(stretch) % land.landmarks.size()];
        landmark(scene, air, stretch % 2 ? 90 : 210, height / 2, stretch);
    }
    return true;
}
