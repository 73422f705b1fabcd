#include "game/events/stone_age/island_art.h"

#include <algorithm>
#include <cmath>

namespace stone_age {
namespace {

constexpr int cliffHeight = 8;

// From 0 to 1, the same for the same place.
float grain(int seed, int x, int y)
{
    return static_cast<float>(art::scatter(seed + y * 31, x + 500, 0, 1000)) / 1000;
}

// Grain that changes smoothly, in patches of about this width and half the height.
float patches(int seed, int x, int y, int width)
{
    const int height = width / 2, column = x / width, row = y / height;
    const auto eased = [](int part, int whole) {
        const float share = static_cast<float>(part % whole) / static_cast<float>(whole);
        return share * share * (3 - 2 * share);
    };
    const auto along = [&](int line) {
        return std::lerp(grain(seed, column, line), grain(seed, column + 1, line), eased(x, width));
    };
    return std::lerp(along(row), along(row + 1), eased(y, height));
}

Vec2 fromMiddle(int x, int y)
{
    return {static_cast<float>(x - chart.width / 2), static_cast<float>(y - chart.height / 2)};
}

Color darker(Color color, int amount) { return art::mix(color, rgb(0x2c1c40), amount); }
Color lighter(Color color, int amount) { return art::mix(color, rgb(0xfffce0), amount); }

// Below 0 in the water.
float fromRiver(const Island& island, int x, int y)
{
    if (island.river.empty()) return 99;
    const Vec2 at = fromMiddle(x, y) + Vec2{8 * patches(7, x, y, 20) - 4, 0};
    const Vec2 toPool = at - island.river.front();
    float nearest = length(Vec2{toPool.x, toPool.y * 1.7f}) - island.pool;
    for (std::size_t bend = 1; bend < island.river.size(); ++bend) {
        const Vec2 way = island.river[bend] - island.river[bend - 1], off = at - island.river[bend - 1];
        const float share = (off.x * way.x + off.y * way.y) / (way.x * way.x + way.y * way.y);
        nearest = std::min(nearest, length(off - way * std::clamp(share, 0.0f, 1.0f)) - 4);
    }
    return nearest;
}

Color flood(const Island& island, int x, int y)
{
    const Color water = rgb(island.flood);
    if (grain(3, (x + y * 3) / 5, y) > 0.95f) return art::mix(water, rgb(island.foam), 150);
    return patches(5, x, y, 16) > 0.55f ? darker(water, 24) : water;
}

Color ground(const Island& island, int x, int y)
{
    const float bank = fromRiver(island, x, y);
    if (bank < 0)
        return fromRiver(island, x, y - 2) >= 0 ? darker(rgb(island.flood), 70) : flood(island, x, y);
    if (bank < 1.6f) return lighter(rgb(island.cliff), 90);
    const float dither = (x + y) % 2 ? 0.02f : -0.02f;
    const float height = 0.7f * patches(island.seed, x, y, 36) + 0.3f * patches(9, x, y, 10) + dither;
    const Color tone = rgb(island.ground[(height > 0.4f) + (height > 0.6f)]);
    const auto isTuft = [&](int across, int down) {
        return grain(island.seed + 1, x + across, y + down) > 0.992f;
    };
    return isTuft(0, 0) || isTuft(1, 1) || isTuft(-1, 1) ? darker(tone, 44) : tone;
}

// `depth` pixels below the edge; the river falls over it.
Color cliff(const Island& island, int x, int y, int depth)
{
    if (fromRiver(island, x, y - depth) < 0)
        return rgb(grain(2, x, (y + x) / 4) > 0.5f ? island.foam : island.flood);
    if (depth == 1) return darker(rgb(island.ground[0]), 60);
    return darker(rgb(island.cliff), depth * 7 + (grain(4, x / 2, (y + x / 2 * 3) / 6) > 0.6f ? 44 : 0));
}

// Only which pixels are set counts.
Image plateau(int seed)
{
    Image land(chart.width, chart.height);
    for (int y = 0; y < chart.height; ++y)
        for (int x = 0; x < chart.width; ++x) {
            const Vec2 at = fromMiddle(x, y);
            const float across = std::abs(at.x) / 99, down = std::abs(at.y + 1) / 66;
            const float out = std::pow(across, 4.0f) + std::pow(down, 4.0f);
            if (out < 0.62f + 0.5f * patches(seed + 2, x, y, 22)) land.set(x, y, Color{});
        }
    return land;
}

}

Image paintIsland(const Island& island)
{
    const Image land = plateau(island.seed);
    const auto depthAt = [&](int x, int y) {
        int depth = 0;
        while (depth <= cliffHeight && !land.at(x, y - depth).a) ++depth;
        return depth;
    };
    const auto isShore = [&](int x, int y, int reach) {
        return std::min({depthAt(x - reach, y), depthAt(x + reach, y), depthAt(x, y - reach),
                         depthAt(x, y + reach)}) <= cliffHeight;
    };
    const auto colorAt = [&](int x, int y) {
        const int depth = depthAt(x, y);
        if (depth == 0) return lighter(ground(island, x, y), land.at(x, y - 1).a ? 0 : 90);
        if (depth <= cliffHeight) return cliff(island, x, y, depth);
        if (isShore(x, y, 1)) return rgb(island.foam);
        return art::mix(flood(island, x, y), rgb(island.foam), isShore(x, y, 4) ? 70 : 0);
    };
    Image map(chart.width, chart.height);
    for (int y = 0; y < chart.height; ++y)
        for (int x = 0; x < chart.width; ++x) map.set(x, y, colorAt(x, y));
    return map;
}

}
