#include "game/art/feature_art.h"
#include "game/art/interface/brush.h"
#include "game/modes/world/geography.h"

#include <cmath>

namespace world {
namespace {

constexpr float pixel = 3, riverSwing = 14; // screen units
constexpr int stripWidth = 280, stripRows = static_cast<int>(stripHeight / pixel);

struct Region
{
    std::uint32_t ground;
    std::string_view props[3];
};
// clang-format off
constexpr Region regions[3][areaCount] = {
    {{0x9cd468, {"blossom", "hut", "blossom"}}, {0x78c468, {"pine", "hanok", "tree"}},
     {0xd8c468, {"maple", "hay", "hanok"}},     {0xe4f0f4, {"pine", "peak", "pine"}}},
    {{0x98d070, {"tree", "house", "flowers"}},  {0xb4cc74, {"lavender", "cypress", "lavender"}},
     {0xdcc870, {"hay", "cypress", "house"}},   {0x80c47c, {"house", "blossom", "flowers"}}},
    {{0x90cc70, {"tree", "barn", "hay"}},       {0xf0c484, {"cactus", "mesa", "rock"}},
     {0x68b470, {"pine", "peak", "maple"}},     {0xa4cc8c, {"tower", "tree", "tower"}}}};
// clang-format on

// Nearly a sine, and much faster: every pixel of the land needs several.
float wavy(float angle)
{
    const float turns = angle * 0.15915494f + 64.5f; // from below, where a cast doesn't round down
    const float part = turns - static_cast<float>(static_cast<int>(turns)) - 0.5f;
    const float bow = 16 * part * (0.5f - std::abs(part));
    return bow * (0.775f + 0.225f * std::abs(bow));
}

float riverAt(const Geography& land, int area, float x)
{
    return land.areaBottom(area) + riverSwing * wavy((x - land.pathAt(static_cast<float>(area)).x) / 70);
}

int areaAt(const Geography& land, Vec2 at)
{
    const auto isBeyondRiver = [&](int area) {
        const float above = at.y - land.areaBottom(area);
        return std::abs(above) > riverSwing ? above > 0 : at.y > riverAt(land, area, at.x);
    };
    int area = 0;
    while (area < areaCount - 1 && isBeyondRiver(area + 1)) ++area;
    return area;
}

// How far it is to the sea or a river; below 0 in the water.
float dryness(const Geography& land, Vec2 at)
{
    const float ends = 18 * wavy(at.x / 60);
    float nearest =
        std::min({352 + 16 * wavy(at.y / 83 + at.x / 200) + 8 * wavy(at.y / 31) - std::abs(at.x),
                  at.y - land.areaBottom(0) + 150 + ends, land.areaBottom(areaCount) + 210 + ends - at.y});
    for (int area = 1; area < areaCount; ++area)
        if (std::abs(at.y - land.areaBottom(area)) < 120)
            nearest = std::min(nearest, std::abs(at.y - riverAt(land, area, at.x)) - 15);
    return nearest;
}

class StripPainter
{
public:
    StripPainter(const Country& country, int strip)
        : land(geographyOf(country.id)), areas(regions[placeInTour(country.id)]),
          top(firstStripBottom + static_cast<float>(strip + 1) * stripHeight)
    {
        for (int step = 8; step <= 200 * areaCount - 8; ++step)
            if (const Vec2 at = land.pathAt(static_cast<float>(step) / 200);
                std::abs(at.y - top + stripHeight / 2) < 480)
                path.push_back(at);
    }

    Image paint()
    {
        for (int y = 0; y < stripRows; ++y)
            for (int x = 0; x < stripWidth; ++x)
                image.set(x, y,
                          groundAt({static_cast<float>(x - stripWidth / 2) * pixel,
                                    top - static_cast<float>(y) * pixel}));
        paintPath(9, rgb(0xa87c54), rgb(0x5c3c30));
        paintPath(7.5f, rgb(0xf8e4b0), rgb(0xc08850));
        paintProps();
        return std::move(image);
    }

private:
    art::Spot spotOf(Vec2 at) const { return {at.x / pixel + stripWidth / 2, (top - at.y) / pixel}; }

    Color groundAt(Vec2 at) const
    {
        const float dry = dryness(land, at);
        if (dry < -24) return seaColor;
        if (dry < 0) return rgb(dry < -5 ? 0x84d4f0 : 0xf0fcff);
        if (dry < 9) return rgb(0xf4e0a4);
        const Color ground = rgb(areas[areaAt(land, at)].ground);
        const int speck =
            art::scatter(static_cast<int>(at.x + 600) / 6, static_cast<int>(at.y + 900) / 3, 0, 89);
        if (dry < 13 || speck == 0) return art::shaded(ground, 40);
        const float swell = wavy(at.x / 57 + 2 * wavy(at.y / 90)) + wavy(at.y / 43 + at.x / 130);
        return swell > 0.9f ? art::lit(ground, 44) : swell < -1.1f ? art::shaded(ground, 14) : ground;
    }

    void paintPath(float radius, Color road, Color bridge)
    {
        for (const Vec2 at : path) {
            const art::Spot spot = spotOf(at);
            art::fillDisc(image, spot.x, spot.y, radius, dryness(land, at) < 12 ? bridge : road);
        }
    }

    bool isFree(Vec2 foot) const
    {
        const Vec2 middle = foot + Vec2{0, 30};
        for (int area = 0; area < areaCount; ++area)
            if (length(middle - land.landmarkPlace(area)) < 172) return false;
        return dryness(land, foot) > 26 &&
               std::ranges::none_of(path, [&](Vec2 at) { return length(at - middle) < 84; });
    }

    // From the back to the front, on a shaken grid that neighbouring strips agree on.
    void paintProps()
    {
        constexpr int cell = 76;
        const int highest = static_cast<int>(top) / cell + 2;
        for (int row = highest; row > highest - 11; --row)
            for (int column = -4; column <= 4; ++column) {
                const auto draw = [&](int salt, int from, int to) {
                    return art::scatter(row * 16 + column, salt, from, to);
                };
                const Vec2 foot{static_cast<float>(column * cell + draw(1, -7, 7) * 3),
                                static_cast<float>(row * cell + draw(2, -5, 5) * 3)};
                if (draw(3, 0, 9) < 3 || !isFree(foot)) continue;
                const Image prop =
                    art::pictureCalled("world_prop_" +
                                       std::string(areas[areaAt(land, foot)].props[draw(4, 0, 2)]))
                        .image;
                const art::Spot spot = spotOf(foot);
                image.draw(prop, static_cast<int>(spot.x) - prop.width() / 2,
                           static_cast<int>(std::floor(spot.y)) - prop.height());
            }
    }

    const Geography& land;
    std::span<const Region> areas;
    float top;
    std::vector<Vec2> path; // the part of it that is near
    Image image{stripWidth, stripRows};
};

}

bool paintStrip(std::string_view name, Picture& result)
{
    for (const Country& country : countries)
        for (int strip = 0; strip < stripCount(country.id); ++strip)
            if (name == named("world_land_", country.id) + "_" + std::to_string(strip)) {
                result =
                    art::pictureOf({.paint = [](int) { return Image(1, 1, seaColor); }, .outline = false});
                result.image = StripPainter(country, strip).paint();
                return true;
            }
    return false;
}

// Heaps of puffs, the lower before the upper. A heap is shaded as one, so that it has a belly and a lit top.
Image paintCloudHalf(float areaHeight)
{
    constexpr struct
    {
        int x, y, radius;
    } puffs[] = {{-27, 8, 14}, {28, 8, 15}, {-12, -3, 19}, {12, 0, 18}, {0, 9, 16}};
    constexpr struct
    {
        int shrink, rise;
        std::uint32_t color;
    } layers[] = {{0, 0, 0xa8b8e4}, {1, 0, 0xd0dcf8}, {3, 2, 0xe8f0ff}, {6, 4, 0xffffff}};
    const int height = static_cast<int>(areaHeight / pixel);
    Image image(170, height);
    image.fillRect(20, 30, 134, height - 60, rgb(0xc0ccf0));
    const int rows = height / 27;
    for (int row = 0; row <= rows; ++row)
        for (int x = 44 + row % 2 * 22; x < 170; x += 58) {
            const int middleX = std::min(x + art::scatter(row, x, 0, 12), 126);
            const int middleY =
                std::clamp(24 + row * (height - 50) / rows + art::scatter(x, row, -9, 9), 24, height - 26);
            for (const auto& layer : layers)
                for (const auto& puff : puffs)
                    art::fillDisc(image, static_cast<float>(middleX + puff.x),
                                  static_cast<float>(middleY + puff.y - layer.rise),
                                  static_cast<float>(puff.radius - layer.shrink -
                                                     art::scatter(row + puff.x + 30, x, 0, 3)),
                                  rgb(layer.color));
        }
    return image;
}

// The Pacific lies in the middle. Places are pixels from the centre, y down.
Image paintGlobe(int)
{
    struct Shore
    {
        std::uint32_t ground;
        std::vector<art::Spot> corners;
    };
    // clang-format off
    const Shore shores[] = {
        {0xf0cc80, {{-232,-28},{-200,-38},{-168,-26},{-156,4},{-142,10},{-158,44},{-166,84},{-184,104},{-196,70},{-202,30},{-230,20},{-242,-4}}},
        {0x90d068, {{-232,-52},{-226,-72},{-214,-96},{-192,-110},{-180,-140},{-158,-144},{-150,-122},{-110,-138},{-60,-146},{-10,-128},{16,-112},{-8,-96},{-20,-70},{-32,-84},{-42,-50},{-34,-20},{-26,6},{-28,32},{-52,38},{-60,8},{-72,20},{-72,44},{-86,68},{-98,36},{-112,60},{-126,22},{-146,0},{-158,-34},{-178,-56},{-204,-58},{-214,-44}}},
        {0x90d068, {{-240,-104},{-230,-120},{-222,-102},{-230,-92}}},
        {0x90d068, {{-10,-20},{-2,-30},{2,0},{-12,30},{-16,20},{-8,0}}},
        {0x78c468, {{-78,78},{-52,72},{-30,82},{-56,88}}},
        {0xecb878, {{-66,112},{-40,98},{-14,96},{4,122},{-8,146},{-36,136},{-62,140}}},
        {0xa8d470, {{30,-116},{62,-136},{110,-126},{150,-136},{160,-104},{180,-112},{198,-80},{172,-50},{158,-16},{160,10},{144,-2},{126,10},{134,34},{158,50},{150,56},{110,34},{82,0},{70,-40},{68,-84},{46,-96}}},
        {0x68bc68, {{152,52},{182,44},{206,64},{230,80},{214,112},{190,134},{178,166},{166,150},{166,106},{148,78}}},
        {0xf0f8fc, {{190,-150},{236,-156},{230,-122},{208,-106}}}};
    constexpr struct { std::string_view name; int x, y; } props[] = {
        {"pine",-150,-104},{"pine",-120,-110},{"pine",-96,-116},{"pine",-70,-122},{"pine",-36,-108},{"pine",-108,-96},
        {"pine",-52,-92},{"pine",-80,-92},{"house",-134,-72},{"maple",-62,-68},{"tree",-88,-66},{"hut",-108,-58},
        {"peak",-124,-36},{"peak",-100,-26},{"peak",-112,-14},{"blossom",-134,4},{"hut",-104,16},{"palm",-112,44},
        {"blossom",-3,-4},{"palm",-54,84},{"pyramid",-186,-4},{"palm",-220,6},{"palm",-176,28},{"tree",-180,54},
        {"tree",-182,80},{"mesa",-32,122},{"palm",-56,126},{"rock",-16,134},{"pine",56,-108},{"peak",84,-104},
        {"pine",112,-102},{"pine",134,-108},{"maple",100,-76},{"maple",168,-70},{"barn",142,-70},{"tower",152,-36},
        {"cactus",116,30},{"palm",172,68},{"tree",180,86},{"palm",206,84},{"tree",200,104},{"peak",178,124},
        {"ice",14,-140},{"ice",-24,-156},{"ice",96,-150},{"ice",-110,168},{"ice",40,172},{"ice",66,164}};
    // clang-format on
    constexpr int halfWidth = 254, halfHeight = 180;
    Image image(2 * halfWidth, 2 * halfHeight, seaColor);
    for (int wave = 0; wave < 150; ++wave)
        image.fillRect(art::scatter(wave, 1, 0, 2 * halfWidth), art::scatter(wave, 2, 0, 2 * halfHeight), 7,
                       1, rgb(0x90d8f4));
    // Each layer is the shore with a rim of discs, which rounds it.
    for (const auto& [rim, tone] :
         {std::pair{10.f, 0x84d4f0u}, {6.f, 0xf0fcffu}, {5.f, 0xf4e0a4u}, {2.5f, 0u}})
        for (Shore shore : shores) {
            const Color color = rgb(tone ? tone : shore.ground);
            for (art::Spot& corner : shore.corners) corner = {corner.x + halfWidth, corner.y + halfHeight};
            art::fillPolygon(image, shore.corners, color);
            art::Spot from = shore.corners.back();
            for (const art::Spot to : shore.corners) {
                for (float part = 0; part < 1; part += 0.05f)
                    art::fillDisc(image, std::lerp(from.x, to.x, part), std::lerp(from.y, to.y, part),
                                  rim + std::sin(part * 12 + to.x), color);
                from = to;
            }
        }
    for (const auto& [name, x, y] : props) {
        const Image prop = art::pictureCalled("world_prop_" + std::string(name)).image;
        image.draw(prop, halfWidth + x - prop.width() / 2, halfHeight + y - prop.height());
    }
    return image;
}

}
