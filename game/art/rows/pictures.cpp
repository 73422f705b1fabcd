#include "game/art/feature_art.h"
#include "game/art/figures/figure.h"
#include "game/art/figures/sketch.h"
#include "game/art/figures/wardrobe.h"
#include "game/art/interface/brush.h"

namespace art {
namespace {
// The part of some pictures of one size in which any has a pixel.
struct Extent
{
    void add(const Image& image)
    {
        for (int y = 0; y < image.height(); ++y)
            for (int x = 0; x < image.width(); ++x) {
                if (!image.at(x, y).a) continue;
                left = std::min(left, x), right = std::max(right, x);
                top = std::min(top, y), bottom = std::max(bottom, y);
            }
    }

    Image cut(const Image& image) const
    {
        if (right < left) return image;
        Image part(right - left + 1, bottom - top + 1);
        part.draw(image, -left, -top);
        return part;
    }

    int left = 1 << 20, top = 1 << 20, right = -1, bottom = -1;
};

Image standingFigure(std::string_view look)
{
    const Image figure = paintFigure(spelledOut(look), {});
    Extent extent;
    extent.add(figure);
    return extent.cut(figure);
}

// All sources over one another, about the middle of the picture.
Image layered(const ArtRow& row, const Image& borrowed, int frame)
{
    std::vector<Image> layers;
    if (row.landscape) layers.push_back(paintLandscape(row.landscape(), row.size.width, row.size.height));
    if (!row.from.empty()) layers.push_back(borrowed);
    if (!row.person.empty()) layers.push_back(standingFigure(row.person));
    if (!row.pixels.empty())
        layers.push_back(row.outline ? outlined(drawRows(row.pixels)) : drawRows(row.pixels));
    if (row.paint) layers.push_back(row.paint(frame));

    Size size = row.size;
    if (size.width == 0) {
        if (layers.size() == 1 && row.recipe.empty()) return layers.front();
        const Vec2 reach = Sketch::reach(row.recipe) * row.zoom;
        size = {static_cast<int>(reach.x) * 2 + 8, static_cast<int>(reach.y) * 2 + 8};
        for (const Image& layer : layers)
            size = {std::max(size.width, layer.width() + 2), std::max(size.height, layer.height() + 2)};
    }
    Sketch sketch(size.width, size.height);
    const Vec2 middle{static_cast<float>(size.width / 2), static_cast<float>(size.height / 2)};
    for (const Image& layer : layers) sketch.stamp(layer, middle);
    sketch.paint(row.recipe, {middle, {row.zoom, row.zoom}}, paintsOf(row.colors), frame + 1);
    return sketch.finish(row.outline ? ink : Color{0, 0, 0, 0});
}

Image framed(const Image& image, int radius)
{
    const int width = image.width(), height = image.height();
    Image result(width, height), inside(width, height);
    fillRounded(result, 0, 0, width, height, radius, ink);
    fillRounded(inside, 1, 1, width - 2, height - 2, radius - 1, ink);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            if (inside.at(x, y).a) result.set(x, y, image.at(x, y));
    return result;
}
}

Picture pictureOf(const ArtRow& row, int frame)
{
    Picture result = row.from.empty() ? Picture{} : pictureCalled(row.from);
    Image image = layered(row, result.image, frame);
    if (row.size.width == 0 && !row.recipe.empty()) {
        // All frames are cut alike, or the thing would jump about.
        Extent extent;
        extent.add(image);
        for (int other = 0; other < row.frames; ++other)
            if (other != frame) extent.add(layered(row, result.image, other));
        image = extent.cut(image);
    }
    if (row.corners > 0) image = framed(image, row.corners);
    if (row.mirrored) image = image.mirrored();
    result.image = row.grey ? greyed(std::move(image)) : std::move(image);

    if (row.pivot != ArtRow{}.pivot)
        result.pivot = row.pivot;
    else if (row.as == Creature)
        result.pivot = feet;
    if (row.borders.any()) result.borders = row.borders;
    if (row.units > 0) result.units = row.units;
    return result;
}
}
