/*
 * Scales a picture in two passes, first along the rows and then down the columns, by how much of
 * each art pixel a screen pixel covers. `covers` works out these shares once for each axis, and
 * `mixed` applies them, calling `weighed` only where colours really meet. The result is a set of
 * finished rows and a list that names the row for each line on screen, so that several lines can
 * share one. Two recolourings of whole images stand beside it.
 */
#include "engine/stretch.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {
// The pixels of the art that one screen pixel covers along an axis.
struct Cover
{
    int first = 0, count = 1;
    float firstPart = 1, lastPart = 1; // how much of the outer ones
};

// Takes both edges of each screen pixel back into the art and notes what lies between them. With 3
// art pixels on 2 screen pixels and no borders, the first one spans 0 to 1.5: `first` is 0,
// `count` 2, and the parts are about 1 and 0.5.
std::vector<Cover> covers(int art, int screen, float scale, int startBorder, int endBorder)
{
    // Borders shrink when there is no room for both.
    const float wanted = static_cast<float>(startBorder + endBorder) * scale;
    // Borders of 10 and 10 at scale 2 want 40 pixels; where the screen has 30, each of their art
    // pixels gets 1.5.
    const float border =
        wanted > static_cast<float>(screen) ? scale * static_cast<float>(screen) / wanted : scale;
    const float start = static_cast<float>(startBorder) * border,
                end = static_cast<float>(endBorder) * border;
    // Kept above 0 because `artPlace` divides by it.
    const float middle = std::max(static_cast<float>(screen) - start - end, 0.001f);
    const auto middleArt = static_cast<float>(art - startBorder - endBorder);
    const auto artPlace = [&](int pixel) {
        const auto place = static_cast<float>(pixel);
        if (place < start) return place / border;
        if (place > start + middle)
            return static_cast<float>(art) - (static_cast<float>(screen) - place) / border;
        return static_cast<float>(startBorder) + (place - start) * middleArt / middle;
    };

    std::vector<Cover> result(static_cast<std::size_t>(screen));
    for (int i = 0; i < screen; ++i) {
        constexpr float hair = 0.002f; // what is less than this of a pixel comes from rounding
        // Without the hair, an edge rounded to 2.0001 would bring in art pixel 2 with hardly any
        // share, and a plain copy would become a mixture.
        const float from = artPlace(i) + hair, to = std::max(artPlace(i + 1) - hair, from + hair);
        Cover& cover = result[static_cast<std::size_t>(i)];
        cover.first = std::clamp(static_cast<int>(from), 0, art - 1);
        const int last = std::clamp(static_cast<int>(to), cover.first, art - 1);
        cover.count = last - cover.first + 1;
        cover.firstPart = static_cast<float>(cover.first + 1) - from;
        cover.lastPart = to - static_cast<float>(last);
    }
    return result;
}

// Mixes pixels that lie `stride` apart; clear ones don't darken their neighbours.
Color weighed(const Color* pixel, std::ptrdiff_t stride, const Cover& cover)
{
    // Colours count by area times alpha, alpha by area alone. Half an opaque red and half a clear
    // pixel so give full red with alpha 128.
    float red = 0, green = 0, blue = 0, alpha = 0, all = 0;
    for (int i = 0; i < cover.count; ++i, pixel += stride) {
        const float part = i == 0 ? cover.firstPart : i == cover.count - 1 ? cover.lastPart : 1;
        const float weight = part * pixel->a;
        red += weight * pixel->r, green += weight * pixel->g, blue += weight * pixel->b;
        alpha += weight, all += part;
    }
    if (alpha <= 0) return {0, 0, 0, 0};
    const auto byte = [](float value) { return static_cast<std::uint8_t>(value + 0.5f); };
    return {byte(red / alpha), byte(green / alpha), byte(blue / alpha), byte(alpha / all)};
}

// Most places lie within one pixel of the art, or between two equal ones.
[[gnu::always_inline]] inline Color mixed(const Color* pixel, std::ptrdiff_t stride, const Cover& cover)
{
    const bool isPlain =
        cover.count == 1 || (cover.count == 2 && std::memcmp(pixel, pixel + stride, sizeof(Color)) == 0);
    return isPlain ? *pixel : weighed(pixel, stride, cover);
}
}

FoldedImage stretched(const Picture& picture, int width, int height, float scale)
{
    const Image& art = picture.image;
    const Picture::Borders& border = picture.borders;
    const auto columns = covers(art.width(), width, scale, border.left, border.right);
    const auto rows = covers(art.height(), height, scale, border.top, border.bottom);

    // The art's own rows come first, and after them those that are mixed of several.
    Image lines(width, art.height() + static_cast<int>(std::ranges::count_if(
                                          rows, [](const Cover& cover) { return cover.count > 1; })));
    // `to` runs on through both passes, so the first mixed row lands right behind the art's rows,
    // where `next` starts counting. The height above must count the same rows that the second loop
    // mixes.
    Color* to = lines.data();
    for (int y = 0; y < art.height(); ++y) {
        const Color* from = art.data() + static_cast<std::ptrdiff_t>(y) * art.width();
        for (const Cover& cover : columns) *to++ = mixed(from + cover.first, 1, cover);
    }
    std::vector<int> order;
    for (int next = art.height(); const Cover& cover : rows) {
        // Art of 2 rows on 4 lines gives 0, 0, 1, 1 and mixes nothing; 3 rows on 2 lines give 3,
        // 4.
        order.push_back(cover.count == 1 ? cover.first : next++);
        if (cover.count == 1) continue;
        const Color* from = lines.data() + static_cast<std::ptrdiff_t>(cover.first) * width;
        for (int x = 0; x < width; ++x) *to++ = mixed(from + x, width, cover);
    }
    return {std::move(lines), std::move(order)};
}

Image inGrey(Image image)
{
    Color* const pixels = image.data();
    for (int i = 0; i < image.width() * image.height(); ++i) {
        // The weights add up to 256, so white stays 255 after the shift. The next line then brings
        // 0 to 255 into 40 to 231.
        const int light = (pixels[i].r * 77 + pixels[i].g * 150 + pixels[i].b * 29) >> 8;
        const auto grey = static_cast<std::uint8_t>(light * 3 / 4 + 40); // flatter than the colours were
        pixels[i] = {grey, grey, grey, pixels[i].a};
    }
    return image;
}

Image brightened(Image image)
{
    // Channels above 85 stop at 255 instead of wrapping round.
    const auto tripled = [](int value) { return static_cast<std::uint8_t>(std::min(value * 3, 255)); };
    Color* const pixels = image.data();
    for (int i = 0; i < image.width() * image.height(); ++i)
        pixels[i] = {tripled(pixels[i].r), tripled(pixels[i].g), tripled(pixels[i].b), pixels[i].a};
    return image;
}
