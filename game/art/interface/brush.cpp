/*
 * Draws and changes small pictures pixel by pixel, without smoothing. The fill functions work row
 * by row and hand each run of pixels to Image::fillRect; discs and polygons decide by the middles
 * of pixels. drawRows makes a picture out of letters, and the functions after it add an outline,
 * shade, glint or new size to a finished picture. Some of them change the image they are given,
 * while outlined and stretched return a new one.
 */
#include "game/art/interface/brush.h"

#include <algorithm>
#include <vector>

namespace art {
void fillRounded(Image& image, int x, int y, int width, int height, int radius, Color color)
{
    for (int row = 0; row < height; ++row) {
        const int fromEdge = std::min(row, height - 1 - row);
        int inset = 0;
        if (fromEdge < radius) {
            // Measures from the middle of the row to the circle's centre. With radius 4 the
            // outermost row has a rise of 3.5, the root of 16 - 12.25 rounds to 2, and the row is
            // inset by 2; the next row is inset by 1.
            const float r = static_cast<float>(radius), rise = r - static_cast<float>(fromEdge) - 0.5f;
            inset = radius - static_cast<int>(std::lround(std::sqrt(r * r - rise * rise)));
        }
        image.fillRect(x + inset, y + row, width - 2 * inset, 1, color);
    }
}

// A pixel belongs to the disc if its middle does, so radius 1 around (5, 5) fills the four pixels
// from (4, 4) to (5, 5).
void fillDisc(Image& image, float centerX, float centerY, float radius, Color color)
{
    for (int y = static_cast<int>(centerY - radius); static_cast<float>(y) <= centerY + radius; ++y) {
        const auto isInside = [&](int x) {
            const float dx = static_cast<float>(x) + 0.5f - centerX,
                        dy = static_cast<float>(y) + 0.5f - centerY;
            return dx * dx + dy * dy <= radius * radius;
        };
        // Starts with the widest possible run and shortens it from both ends. If no pixel is
        // inside, `from` ends just past `last` and the width is 0.
        int from = static_cast<int>(centerX - radius), last = static_cast<int>(std::floor(centerX + radius));
        while (from <= last && !isInside(from)) ++from;
        while (from <= last && !isInside(last)) --last;
        image.fillRect(from, y, last + 1 - from, 1, color);
    }
}

// Needs at least one corner. The last corner is joined to the first, and where the outline crosses
// itself, areas enclosed twice stay empty.
void fillPolygon(Image& image, std::span<const Spot> corners, Color color)
{
    std::vector<float> crossings;
    for (int y = 0; y < image.height(); ++y) {
        const float middle = static_cast<float>(y) + 0.5f;
        crossings.clear();
        const Spot* previous = &corners.back();
        for (const Spot& corner : corners) {
            // Only edges with ends on different sides of the row's middle count. That leaves out
            // level edges, which would divide by zero, and counts a corner exactly on the line
            // only once where the outline passes through it.
            if ((corner.y <= middle) != (previous->y <= middle))
                crossings.push_back(corner.x + (middle - corner.y) * (previous->x - corner.x) /
                                                   (previous->y - corner.y));
            previous = &corner;
        }
        std::sort(crossings.begin(), crossings.end());
        for (std::size_t i = 0; i + 1 < crossings.size(); i += 2) {
            // A pixel is filled if its middle is at or after the first crossing and before the
            // second: 2.3 and 5.5 fill pixels 2 to 4. Polygons that share an edge therefore
            // neither overlap nor leave a gap there.
            const int from = static_cast<int>(std::ceil(crossings[i] - 0.5f));
            const int to = static_cast<int>(std::ceil(crossings[i + 1] - 0.5f));
            image.fillRect(from, y, to - from, 1, color);
        }
    }
}

// Upper and lower case are different colours, and these letters are not the dyes of the weaves:
// "w" is a greyish lilac here.
static Color letterColor(char letter)
{
    switch (letter) {
    case 'K':
        return ink;
    case 'W':
        return rgb(0xffffff);
    case 'w':
        return rgb(0xd3cdea);
    case 'Y':
        return rgb(0xfff58a);
    case 'y':
        return rgb(0xffcb30);
    case 'o':
        return rgb(0xf08f2b);
    case 'R':
        return rgb(0xff9f88);
    case 'r':
        return rgb(0xf44b55);
    case 'm':
        return rgb(0xb32c5a);
    case 'G':
        return rgb(0xb9f266);
    case 'g':
        return rgb(0x58c440);
    case 'e':
        return rgb(0x2b8552);
    case 'B':
        return rgb(0x9eeaff);
    case 'b':
        return rgb(0x38a8f2);
    case 'n':
        return rgb(0x2c5fc0);
    case 'P':
        return rgb(0xe6bcff);
    case 'p':
        return rgb(0xa765f0);
    case 'v':
        return rgb(0x6536ab);
    case 'S':
        return rgb(0xe9e6f0);
    case 's':
        return rgb(0xb0a8c0);
    case 'd':
        return rgb(0x6a6080);
    case 'T':
        return rgb(0xe8b26e);
    case 't':
        return rgb(0xb97645);
    case 'u':
        return rgb(0x7d4638);
    case 'C':
        return rgb(0xfff1d6);
    case 'c':
        return rgb(0xe6c193);
    case 'F':
        return rgb(0xffd2b0);
    case 'f':
        return rgb(0xff8fb8);
    case 'q':
        return rgb(0xd6539a);
    case 'Z':
        return rgb(0xb4ffec);
    case 'z':
        return rgb(0x38d3c4);
    case 'a':
        return rgb(0x1f8fa0);
    default:
        // Any other character is see-through, so dots or spaces can fill the gaps in a row.
        return {0, 0, 0, 0};
    }
}

// Empty lines are dropped in the middle as well, so a blank row has to be written with see-through
// letters.
Image drawRows(std::string_view rows)
{
    std::vector<std::string_view> lines;
    std::size_t width = 0;
    while (!rows.empty()) {
        const std::size_t end = std::min(rows.find('\n'), rows.size());
        if (const std::string_view line = rows.substr(0, end); !line.empty()) {
            lines.push_back(line);
            // The bar itself is no pixel: "KWr|" is 2 * (4 - 1) = 6 pixels wide and reads K, W, r,
            // r, W, K.
            width = std::max(width, line.back() == '|' ? 2 * (line.size() - 1) : line.size());
        }
        // The last line may have no line break, and the prefix removed must not be longer than the
        // text.
        rows.remove_prefix(std::min(end + 1, rows.size()));
    }
    Image image(static_cast<int>(width), static_cast<int>(lines.size()));
    for (int y = 0; y < image.height(); ++y) {
        std::string_view line = lines[static_cast<std::size_t>(y)];
        const bool mirrored = line.back() == '|';
        if (mirrored) line.remove_suffix(1);
        for (int x = 0; x < static_cast<int>(line.size()); ++x) {
            const Color color = letterColor(line[static_cast<std::size_t>(x)]);
            image.set(x, y, color);
            // Counts from the right edge of the whole picture, so a mirrored row shorter than the
            // widest one gets its gap in the middle.
            if (mirrored) image.set(image.width() - 1 - x, y, color);
        }
    }
    return image;
}

// The result is 2 pixels wider and higher, so everything from the old picture moves by 1 to the
// right and down.
Image outlined(const Image& image, Color color, bool round)
{
    Image result(image.width() + 2, image.height() + 2);
    // Only pixels more than about half opaque cast an outline. It is asked for places up to 2
    // pixels outside the image.
    const auto solid = [&](int x, int y) { return image.at(x, y).a > 127; };
    for (int y = -1; y <= image.height(); ++y)
        for (int x = -1; x <= image.width(); ++x) {
            const bool beside = solid(x - 1, y) || solid(x + 1, y) || solid(x, y - 1) || solid(x, y + 1);
            const bool corner =
                solid(x - 1, y - 1) || solid(x + 1, y - 1) || solid(x - 1, y + 1) || solid(x + 1, y + 1);
            if (beside || (corner && !round)) result.set(x + 1, y + 1, color);
        }
    // The picture goes on last because the loop also colours places inside the shape.
    result.draw(image, 1, 1);
    return result;
}

// Only a pixel with a fully see-through one right below it is darkened; an edge against another
// colour stays as it is.
void shadeBelow(Image& image, Color of, Color shade)
{
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            if (image.at(x, y) == of && image.at(x, y + 1).a == 0) image.set(x, y, shade);
}

void replaceColor(Image& image, Color from, Color to)
{
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            if (image.at(x, y) == from) image.set(x, y, to);
}

void addGlint(Image& image, int place, int width)
{
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            // x + y is constant along a slanted line, so place 10 and width 3 light columns 10 to
            // 12 in row 0 and columns 5 to 7 in row 5. Dark lines and pixels that are not fully
            // opaque are left out.
            const int along = x + y - place;
            const Color color = image.at(x, y);
            if (along >= 0 && along < width && color.a == 255 && color != ink)
                image.set(x, y, mix(color, rgb(0xffffff), 0.6f));
        }
}

Image stretched(const Picture& picture, int width, int height)
{
    const Image& from = picture.image;
    // Finds the source pixel for a place along one axis. Growing 10 pixels to 20 with borders of
    // 3, place 2 stays 2, place 18 becomes 10 - 2 = 8, and place 10 becomes 3 + 7 * 4 / 14 = 5.
    // Pixels in the middle are repeated, not blended.
    const auto source = [](int place, int size, int whole, int before, int after) {
        if (place < before) return place;
        if (place >= size - after) return whole - (size - place);
        return before + (place - before) * (whole - before - after) / std::max(1, size - before - after);
    };
    const Picture::Borders& edge = picture.borders;
    Image image(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            image.set(x, y,
                      from.at(source(x, width, from.width(), edge.left, edge.right),
                              source(y, height, from.height(), edge.top, edge.bottom)));
    return image;
}
}
