#include "game/art/rows/showrooms.h"

#include "game/art/interface/brush.h"
#include "game/art/maps/shapes.h"

#include <array>
#include <cmath>
#include <numbers>

namespace art::showroom {
namespace {
constexpr int middle = width / 2, horizon = podium - 22;
constexpr int bust = podium - 62; // of whoever stands on the podium

// Rays about the goods, in rings that darken outwards.
Image rayWall(Color inner, Color outer)
{
    Image image(width, height);
    for (int y = 0; y < horizon; ++y)
        for (int x = 0; x < width; ++x) {
            const auto across = static_cast<float>(x - middle), down = static_cast<float>(y - bust);
            const float ring = std::min(1.0f, std::floor(std::hypot(across, down) / 22) / 7);
            const auto ray =
                static_cast<int>(std::abs(std::atan2(across, down)) * 12 / std::numbers::pi + 0.5);
            image.set(x, y, mix(mix(inner, outer, ring), rgb(0xffffff), ray % 2 ? 0.1f : 0));
        }
    return image;
}

// The strip of floor that a pixel lies on; the strips meet far behind the wall.
int stripOf(int x, int y)
{
    return static_cast<int>(
        std::floor(static_cast<float>(x - middle) * 4 / static_cast<float>(y - horizon + 70)));
}

void layBoards(Image& image)
{
    for (int y = horizon; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const bool isJoint = stripOf(x, y) != stripOf(x + 1, y) || y == horizon;
            image.set(x, y, rgb(isJoint ? 0x94542c : stripOf(x, y) % 2 ? 0xd8944c : 0xc88040));
        }
    image.fillRect(0, horizon - 5, width, 5, rgb(0x30307c));
    image.fillRect(0, horizon - 6, width, 1, rgb(0xf8c848));
}

// Drawn back to a cord, on both sides.
void hangCurtains(Image& image)
{
    constexpr std::array folds{0xd83c50u, 0xf05c60u, 0xd83c50u, 0xb02848u, 0x8c1c40u};
    constexpr int cord = podium - 84, hem = horizon + 8;
    for (int y = 0; y < hem; ++y) {
        const float above = std::min(1.0f, static_cast<float>(cord - y) / 90);
        const int reach = 62 + (y < cord ? static_cast<int>(30 * std::sqrt(above)) : (y - cord) / 7);
        for (int x = 0; x <= reach; ++x) {
            Color color = rgb(folds[static_cast<std::size_t>(x * 40 / reach) % folds.size()]);
            if (x > reach - 3 || y > hem - 5 || std::abs(y - cord) < 2) color = rgb(0xf8c848);
            if (x == reach || y == hem - 1) color = ink;
            image.set(x, y, color);
            image.set(width - 1 - x, y, color);
        }
    }
}

// A string of pennants, below the record bar.
void hangBunting(Image& image)
{
    constexpr std::array colors{0xf8d048u, 0xf878a8u, 0x70e0c0u, 0xfff4dcu, 0xf89038u};
    const auto sag = [](int x) {
        const int fromMiddle = x - middle;
        return podium - 138 - fromMiddle * fromMiddle / 620;
    };
    for (int x = 0; x < width; ++x) {
        const int length = 12 - 2 * std::abs((x + 7) % 13 - 6);
        image.fillRect(x, sag(x), 1, length,
                       rgb(colors[static_cast<std::size_t>((x + 7) / 13) % colors.size()]));
        image.set(x, sag(x), ink);
    }
}
}

Image theatre(int)
{
    Image image = rayWall(rgb(0x78ccf8), rgb(0x4450c0));
    layBoards(image);
    hangCurtains(image);
    hangBunting(image);
    return image;
}

Image garden(int)
{
    using namespace shape;
    constexpr int lawn = height - horizon + 6;
    Image image = paintLandscape({.sky = {0xe8fcff, 0xe8fcff, 0xd0f4ff, 0x80ccf8, 0x58a8f0, 0x4890e8},
                                  .ground = {{cloud, 84, lawn + 88, 22, 0xffffff, 0xdcecfc, 10},
                                             {cloud, 236, lawn + 70, 18, 0xffffff, 0xdcecfc, 10},
                                             {cloud, 150, lawn + 200, 26, 0xffffff, 0xdcecfc, 10, 150},
                                             {hills, 0, lawn + 8, 34, 0x7cc890, 0x7cc890, 90},
                                             {tree, 52, lawn, 78, 0x58b858, 0x8c6040, 10},
                                             {tree, 280, lawn, 86, 0xf898b8, 0x8c6040, 10},
                                             {fence, 0, lawn - 2, 20, 0xfff8e8, 0xd8b890, 0, 40},
                                             {meadow, 0, lawn, 0, 0x80d058, 0xffe066, 0},
                                             {bush, 70, lawn - 22, 18, 0x48a850, 0xf86878, 0},
                                             {bush, 258, lawn - 20, 18, 0x48a850, 0xfff4dc, 0},
                                             {flower, 20, lawn - 56, 12, 0xf878a8, 0xffe066, 0, 47}}},
                                 width, height);
    hangBunting(image);
    return image;
}

Image arcade(int)
{
    Image image = rayWall(rgb(0xe078d8), rgb(0x482c98));
    for (int y = horizon; y < height; ++y) {
        const auto row = static_cast<int>(std::sqrt(static_cast<float>(y - horizon + 9)) * 0.9f);
        for (int x = 0; x < width; ++x) image.set(x, y, rgb((stripOf(x, y) + row) % 2 ? 0x40b8d0 : 0x34388c));
    }
    image.fillRect(0, horizon - 4, width, 4, rgb(0x2c2060));
    image.fillRect(0, horizon - 6, width, 2, rgb(0x90f8f0));
    hangBunting(image);
    return image;
}
}
