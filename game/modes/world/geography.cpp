#include "game/modes/world/geography.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace world {

const Geography& geographyOf(WORLD_COUNTRY_ID countryID)
{
    static constexpr Geography all[] = {{780, 2, -1, -2560}, {1430, 3, 1, -5120}, {780, 2, 1, -2560}};
    return all[placeInTour(countryID)];
}

float Geography::areaBottom(int area) const { return pathAt(static_cast<float>(area)).y; }

Vec2 Geography::pathAt(float areas) const
{
    return {side * 255 * std::cos(std::numbers::pi_v<float> * static_cast<float>(swings) * areas),
            -430 + areas * areaHeight};
}

// The stages of an area lie equally far apart along the path.
Vec2 Geography::stagePlace(int stage) const
{
    constexpr int pieces = 200;
    const int area = (stage - 1) / stageInterval;
    const auto point = [&](int piece) { return pathAt(static_cast<float>(area * pieces + piece) / pieces); };
    std::array<float, pieces + 1> walked{};
    for (int piece = 1; piece <= pieces; ++piece)
        walked[piece] = walked[piece - 1] + length(point(piece) - point(piece - 1));
    const float share = (static_cast<float>((stage - 1) % stageInterval) + 0.5f) / stageInterval;
    return point(static_cast<int>(std::ranges::lower_bound(walked, share * walked.back()) - walked.begin()));
}

Vec2 Geography::landmarkPlace(int area) const
{
    const Vec2 bend = pathAt(static_cast<float>(area + 1) - 1 / static_cast<float>(swings));
    return {-0.55f * bend.x, bend.y};
}

int stripCount(WORLD_COUNTRY_ID countryID)
{
    return static_cast<int>((geographyOf(countryID).areaBottom(areaCount) - firstStripBottom) / stripHeight) +
           2;
}

std::string named(std::string_view start, WORLD_COUNTRY_ID countryID)
{
    return std::string(start).append(enumName(countryOf(countryID).id));
}

std::string landmarkPicture(WORLD_COUNTRY_ID countryID, int area)
{
    return named("world_landmark_", countryID) + "_" + static_cast<char>('a' + area);
}

}
