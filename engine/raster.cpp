#include "engine/raster.h"

#include "engine/pixel_rows.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cmath>
#include <cstring>
#include <numbers>
#include <utility>

namespace {
constexpr int bandHeight = 16, mostTiles = 64;
constexpr int worthwhile = 48; // pixels; a shorter stretch is faster blended than treated apart

// Some pixels of a row.
struct Span
{
    int from = 0, to = 0;

    int count() const { return to - from; }
    Span within(Span other) const { return {std::max(from, other.from), std::min(to, other.to)}; }
    Span joined(Span other) const { return {std::min(from, other.from), std::max(to, other.to)}; }
    Span moved(int by) const { return {from + by, to + by}; }
};

Span spanOf(const PixelBox& box) { return {box.x, box.right()}; }

struct RasterBitmap : Bitmap
{
    struct Row
    {
        Span seen;  // outside of it all is clear
        Span solid; // the longest stretch that hides what is below
        Span gap;   // the longest clear stretch within what is seen, such as the middle of a frame
    };

    const Pixel* line(int y) const { return lines[static_cast<std::size_t>(y)]; }
    const Row& row(int y) const { return rows[static_cast<std::size_t>(y)]; }

    PixelGrid grid(const PixelBox& part) const
    {
        return {lines.data() + part.y, part.x, part.width, part.height};
    }

    int width = 0;
    std::vector<std::uint32_t> pixels; // enlarged art has most rows several times; here they are once
    std::vector<const std::uint32_t*> lines;
    std::vector<Row> rows;
    PixelBox seen; // outside of it all is clear
    std::uint64_t number = 0;
};

const RasterBitmap& bitmapIn(const Stamp& stamp) { return *static_cast<const RasterBitmap*>(stamp.bitmap); }

Span longestStretch(const Pixel* line, Span span, auto isPart)
{
    Span longest;
    for (int x = span.from; x < span.to; ++x) {
        const int from = x;
        while (x < span.to && isPart(line[x])) ++x;
        if (x - from > longest.count()) longest = {from, x};
    }
    return longest;
}

RasterBitmap::Row rowOf(const Pixel* line, int width)
{
    RasterBitmap::Row row{{0, width}, {}};
    while (row.seen.count() > 0 && line[row.seen.to - 1] == 0) --row.seen.to;
    if (row.seen.to == 0) return {{width, 0}, {}}; // so it widens no other row's span
    while (line[row.seen.from] == 0) ++row.seen.from;
    row.solid = longestStretch(line, row.seen, [](Pixel pixel) { return pixel >= 0xff000000; });
    if (row.seen.count() - row.solid.count() >= worthwhile)
        row.gap = longestStretch(line, row.seen, [](Pixel pixel) { return pixel == 0; });
    if (row.gap.count() < worthwhile) row.gap = {};
    return row;
}

int sourceLine(const Stamp& stamp, int y)
{
    if (stamp.source.height == stamp.target.height) return stamp.source.y + y - stamp.target.y;
    return stamp.source.y + (2 * (y - stamp.target.y) + 1) * stamp.source.height / (2 * stamp.target.height);
}

// The source's pixels for one of the target, in 65,536ths.
int stepOf(const Stamp& stamp) { return std::max((stamp.source.width << 16) / stamp.target.width, 1); }

// The pixels of the screen that show these of an upright stamp's bitmap.
[[gnu::always_inline]] inline Span placed(const Stamp& stamp, Span span)
{
    span = span.moved(-stamp.source.x);
    if (stamp.source.width == stamp.target.width) return span.moved(stamp.target.x);
    const int step = stepOf(stamp);
    const auto firstAt = [&](int x) {
        return x <= 0                    ? 0
               : x >= stamp.source.width ? stamp.target.width
                                         : ((x << 16) - step / 2 + step - 1) / step;
    };
    return Span{firstAt(span.from), firstAt(span.to)}.moved(stamp.target.x);
}

bool isRays(const Stamp& stamp) { return stamp.rays.grain > 0; }

Span spanOf(const RayFan& fan, int y)
{
    const int reach = static_cast<int>(fan.reachAt(y));
    return {fan.middleX - reach, fan.middleX + reach};
}

Vec2 vec(int x, int y) { return {static_cast<float>(x), static_cast<float>(y)}; }

// Between the screen and the target of a turned stamp.
struct Turn
{
    explicit Turn(const Stamp& stamp)
        : cosine(std::cos(stamp.turn * std::numbers::pi_v<float> / 180)),
          sine(std::sin(stamp.turn * std::numbers::pi_v<float> / 180)), pivot(stamp.pivot),
          centre(vec(stamp.target.x, stamp.target.y) + pivot),
          size(vec(stamp.target.width, stamp.target.height)), last(size + Vec2{0.5f, 0.5f})
    {
        if (!stamp.bitmap) return;
        // A pixel is smoothed into its neighbours, and half of one beyond the edge.
        const PixelBox& source = stamp.source;
        const PixelBox seen = bitmapIn(stamp).seen.within(source);
        const Vec2 scale{size.x / static_cast<float>(source.width),
                         size.y / static_cast<float>(source.height)};
        const Vec2 from = (vec(seen.x - source.x, seen.y - source.y) - Vec2{0.5f, 0.5f}) * scale;
        const Vec2 to = from + vec(seen.width + 1, seen.height + 1) * scale;
        first = {std::max(from.x, first.x), std::max(from.y, first.y)};
        last = seen.isEmpty() ? first : Vec2{std::min(to.x, last.x), std::min(to.y, last.y)};
    }

    Vec2 inTarget(int x, int y) const
    {
        const Vec2 way = vec(x, y) + Vec2{0.5f, 0.5f} - centre;
        return pivot + Vec2{way.x * cosine + way.y * sine, way.y * cosine - way.x * sine};
    }

    PixelBox bounds() const
    {
        const Vec2 way = (first + last) * 0.5f - pivot, seen = last - first;
        const Vec2 middle = centre + Vec2{way.x * cosine - way.y * sine, way.x * sine + way.y * cosine};
        const float width = std::abs(seen.x * cosine) + std::abs(seen.y * sine),
                    height = std::abs(seen.x * sine) + std::abs(seen.y * cosine);
        return {static_cast<int>(middle.x - width / 2) - 2, static_cast<int>(middle.y - height / 2) - 2,
                static_cast<int>(width) + 5, static_cast<int>(height) + 5};
    }

    // The pixels of a row that lie on what is seen of it.
    Span crossing(Span span, int y) const
    {
        const Vec2 start = inTarget(0, y);
        float from = static_cast<float>(span.from), to = static_cast<float>(span.to);
        const auto keep = [&](float place, float step, float least, float most) {
            if (std::abs(step) < 1e-6f) step = 1e-6f;
            const float one = (least - place) / step, other = (most - place) / step;
            from = std::max(from, std::min(one, other));
            to = std::min(to, std::max(one, other));
        };
        keep(start.x, cosine, first.x, last.x);
        keep(start.y, -sine, first.y, last.y);
        return from < to ? Span{static_cast<int>(std::ceil(from)), static_cast<int>(std::ceil(to))} : Span{};
    }

    float cosine, sine;
    Vec2 pivot, centre, size;
    Vec2 first{-0.5f, -0.5f}, last; // the corners of the target's part that isn't clear
};

struct Reach
{
    Span seen, solid;
};

// Where a stamp is seen in any of these rows, and where it is solid in all.
Reach onScreen(const Stamp& stamp, const PixelBox& box)
{
    if (isRays(stamp)) {
        const RayFan fan(stamp);
        return {spanOf(box).within(spanOf(fan, std::clamp(fan.middleY, box.y, box.bottom() - 1))), {}};
    }
    const bool mayHide = stamp.tint.a == 255 && stamp.turn == 0 && stamp.wedge >= 1;
    const Reach all{spanOf(box), mayHide ? spanOf(box) : Span{}};
    if (!stamp.bitmap || stamp.turn != 0) return all;
    const RasterBitmap& bitmap = bitmapIn(stamp);
    Span seen{bitmap.width, 0}, solid{0, bitmap.width};
    for (int y = sourceLine(stamp, box.y), last = sourceLine(stamp, box.bottom() - 1); y <= last; ++y) {
        const RasterBitmap::Row& row = bitmap.row(y);
        solid = solid.within(row.solid);
        seen = seen.joined(row.seen);
    }
    return {all.seen.within(placed(stamp, seen)), all.solid.within(placed(stamp, solid))};
}

// How a row of the screen crosses the turned target, from x on, in pixels of another scale and origin.
// Counted from the left edge of the screen, so that a pixel is the same whichever tiles are drawn with it.
PixelWay wayFrom(int x, int y, const Turn& turn, Vec2 scale = {1, 1}, Vec2 origin = {})
{
    const Vec2 start = turn.inTarget(0, y) * scale + origin;
    const auto fine = [](float value) { return static_cast<std::int64_t>(value * 65536); };
    const std::int64_t stepX = fine(turn.cosine * scale.x), stepY = fine(-turn.sine * scale.y);
    return {static_cast<int>(fine(start.x) + x * stepX), static_cast<int>(fine(start.y) + x * stepY),
            static_cast<int>(stepX), static_cast<int>(stepY)};
}

void pickTurned(Pixel* row, const Stamp& stamp, const Turn& turn, Span span, int y)
{
    const PixelBox& source = stamp.source;
    const Vec2 scale{static_cast<float>(source.width) / turn.size.x,
                     static_cast<float>(source.height) / turn.size.y};
    pickSmooth(row, span.count(), bitmapIn(stamp).grid(source),
               wayFrom(span.from, y, turn, scale, {-0.5f, -0.5f}));
}

// The pixels of the bitmap's line if they serve as they are, else `spare`.
const Pixel* pickUpright(Pixel* spare, const Stamp& stamp, const Pixel* line, Span span)
{
    const int skipped = span.from - stamp.target.x;
    if (stamp.source.width == stamp.target.width) return line + stamp.source.x + skipped;
    const int step = stepOf(stamp);
    pickNearest(spare, span.count(), line + stamp.source.x, skipped * step + step / 2, step);
    return spare;
}

void cutWedge(Pixel* row, const Stamp& stamp, Span span, int y)
{
    const float angle = stamp.wedge * 2 * std::numbers::pi_v<float>;
    const Vec2 hand{std::sin(angle), -std::cos(angle)}, size = vec(stamp.target.width, stamp.target.height);
    for (int x = span.from; x < span.to; ++x) {
        const Vec2 way = vec(x - stamp.target.x, y - stamp.target.y) + Vec2{0.5f, 0.5f} - size * 0.5f;
        const bool isRight = way.x >= 0, isPassed = way.x * size.y * hand.y > way.y * size.x * hand.x;
        if (stamp.wedge < 0.5f ? !(isRight && isPassed) : !(isRight || isPassed)) row[x - span.from] = 0;
    }
}

// What is solid is only copied.
[[gnu::always_inline]] inline void layRow(Pixel* line, const Pixel* over, Span span, Span solid)
{
    solid = solid.within(span);
    if (solid.count() < std::min(worthwhile, span.count()))
        return blendRow(line + span.from, span.count(), over);
    if (solid.from > span.from) blendRow(line + span.from, solid.from - span.from, over);
    std::memcpy(line + solid.from, over + (solid.from - span.from),
                static_cast<std::size_t>(solid.count()) * sizeof(Pixel));
    if (solid.to < span.to) blendRow(line + solid.to, span.to - solid.to, over + (solid.to - span.from));
}

// A gap is passed over.
void layRow(Pixel* line, const Pixel* over, Span span, Span solid, Span gap)
{
    gap = gap.within(span);
    if (gap.count() <= 0) return layRow(line, over, span, solid);
    if (gap.from > span.from) layRow(line, over, {span.from, gap.from}, solid);
    if (gap.to < span.to) layRow(line, over + (gap.to - span.from), {gap.to, span.to}, solid);
}

struct Rows // of the screen
{
    Pixel* at(int y) const { return pixels + static_cast<std::ptrdiff_t>(y) * pitch; }

    Pixel* pixels;
    int pitch;
    Pixel* spare; // one more, to work in
};

void drawPlain(const Rows& rows, const Stamp& stamp, const PixelBox& box)
{
    const Pixel color = pixelOf(stamp.tint);
    for (int y = box.y; y < box.bottom(); ++y) fillRow(rows.at(y) + box.x, box.width, color);
}

// Enlarged art shows most lines several times; they are made ready once.
void drawUpright(const Rows& rows, const Stamp& stamp, const PixelBox& box)
{
    const RasterBitmap& bitmap = bitmapIn(stamp);
    const bool isWedge = stamp.wedge < 1, isTinted = stamp.tint != rgb(0xffffff) || isWedge;
    const Pixel *ready = nullptr, *over = nullptr;
    Span span, solid, gap;
    for (int y = box.y; y < box.bottom(); ++y) {
        const int line = sourceLine(stamp, y);
        if (std::exchange(ready, bitmap.line(line)) != bitmap.line(line) || isWedge) {
            span = placed(stamp, bitmap.row(line).seen).within(spanOf(box));
            if (span.count() <= 0) continue;
            solid = stamp.tint.a == 255 && !isWedge ? placed(stamp, bitmap.row(line).solid) : Span{};
            gap = bitmap.row(line).gap.count() > 0 ? placed(stamp, bitmap.row(line).gap) : Span{};
            over = pickUpright(rows.spare, stamp, ready, span);
            if (isTinted) tintRow(rows.spare, span.count(), std::exchange(over, rows.spare), stamp.tint);
            if (isWedge) cutWedge(rows.spare, stamp, span, y);
        }
        if (span.count() > 0) layRow(rows.at(y), over, span, solid, gap);
    }
}

void drawTurned(const Rows& rows, const Stamp& stamp, const PixelBox& box)
{
    const Turn turn(stamp);
    for (int y = box.y; y < box.bottom(); ++y) {
        const Span span = turn.crossing(spanOf(box), y).within(spanOf(box));
        if (span.count() <= 0) continue;
        if (!stamp.bitmap) {
            fillFading(rows.at(y) + span.from, span.count(), pixelOf(stamp.tint), wayFrom(span.from, y, turn),
                       stamp.target);
            continue;
        }
        pickTurned(rows.spare, stamp, turn, span, y);
        if (stamp.tint != rgb(0xffffff)) tintRow(rows.spare, span.count(), rows.spare, stamp.tint);
        blendRow(rows.at(y) + span.from, span.count(), rows.spare);
    }
}

void drawRays(const Rows& rows, const Stamp& stamp, const PixelBox& box)
{
    const RayFan fan(stamp);
    Span span;
    for (int y = box.y; y < box.bottom(); ++y) {
        if (y == box.y || fan.squareAt(y) != fan.squareAt(y - 1)) {
            span = spanOf(fan, y).within(spanOf(box));
            paintRays(rows.spare, span.count(), fan, span.from, y);
        }
        if (span.count() > 0) blendRow(rows.at(y) + span.from, span.count(), rows.spare);
    }
}

std::uint64_t mixedIn(std::uint64_t mark, std::uint64_t value)
{
    return (mark ^ mark >> 29 ^ value) * 0x9e3779b97f4a7c15 + 1;
}

std::uint64_t mixedIn(std::uint64_t mark, const PixelBox& box)
{
    const auto [place, size] = std::bit_cast<std::array<std::uint64_t, 2>>(box);
    return mixedIn(mixedIn(mark, place), size);
}

std::uint64_t markOf(const Stamp& stamp, const PixelBox& bounds)
{
    std::uint64_t mark = mixedIn(mixedIn(1, std::bit_cast<std::uint32_t>(stamp.tint)), bounds);
    if (!stamp.bitmap && stamp.turn == 0 && !isRays(stamp)) return mark;
    mark = mixedIn(mixedIn(mark, stamp.source), stamp.target);
    for (const float value :
         {stamp.turn, stamp.pivot.x, stamp.pivot.y, stamp.wedge, stamp.rays.grain, stamp.rays.turn})
        mark = mixedIn(mark, std::bit_cast<std::uint32_t>(value));
    return mixedIn(mark, stamp.bitmap ? bitmapIn(stamp).number : 0);
}

std::uint64_t tilesFrom(int first, int end)
{
    return first < end ? ~std::uint64_t{0} >> (mostTiles - (end - first)) << first : 0;
}
}

void Raster::drawInto(void* memory, int width, int height, int pixelsPerRow)
{
    pixels = static_cast<std::uint32_t*>(memory);
    screen = {0, 0, width, height};
    pitch = pixelsPerRow;
    tileWidth = (width / (mostTiles * 16) + 1) * 16;
    bands.assign(static_cast<std::size_t>((height + bandHeight - 1) / bandHeight),
                 {.marks = std::vector<std::uint64_t>(mostTiles, 1)});
    spareRow.resize(static_cast<std::size_t>(width + pixelBatch));
}

std::unique_ptr<Bitmap> Raster::bitmapOf(FoldedImage image)
{
    auto bitmap = std::make_unique<RasterBitmap>();
    const int width = bitmap->width = image.width();
    const auto lineOf = [&](int y) {
        return reinterpret_cast<const Pixel*>(image.lines.data()) +
               image.rows[static_cast<std::size_t>(y)] * width;
    };
    std::vector<bool> isNew;
    for (int y = 0; y < image.height(); ++y)
        isNew.push_back(y == 0 || (lineOf(y) != lineOf(y - 1) &&
                                   !std::equal(lineOf(y), lineOf(y) + width, lineOf(y - 1))));
    bitmap->pixels.reserve(static_cast<std::size_t>(std::ranges::count(isNew, true) * width));
    RasterBitmap::Row row;
    Span across{width, 0}, down{image.height(), 0};
    Pixel* line = nullptr;
    for (int y = 0; y < image.height(); ++y) {
        if (isNew[static_cast<std::size_t>(y)]) {
            line = &*bitmap->pixels.insert(bitmap->pixels.end(), lineOf(y), lineOf(y) + width);
            turnIntoPixels(line, width);
            row = rowOf(line, width);
        }
        bitmap->lines.push_back(line);
        bitmap->rows.push_back(row);
        across = across.joined(row.seen);
        if (row.seen.count() > 0) down = down.joined({y, y + 1});
    }
    bitmap->seen = {across.from, down.from, across.count(), down.count()};
    bitmap->number = ++bitmapsMade;
    return bitmap;
}

void Raster::begin()
{
    laid.clear();
    for (Band& band : bands) band.stamps.clear();
    stamp({.target = screen, .clip = screen, .tint = rgb(0)});
}

void Raster::stamp(const Stamp& stamp)
{
    const PixelBox bounds =
        (stamp.turn == 0 ? stamp.target : Turn(stamp).bounds()).within(stamp.clip).within(screen);
    if (bounds.isEmpty()) return;
    for (int band = bounds.y / bandHeight; band * bandHeight < bounds.bottom(); ++band)
        bands[static_cast<std::size_t>(band)].stamps.push_back(laid.size());
    laid.push_back({stamp, bounds, markOf(stamp, bounds)});
}

void Raster::finish()
{
    for (int top = 0; Band & band : bands) {
        drawBand(band, screen.within({0, top, screen.width, bandHeight}));
        top += bandHeight;
    }
}

void Raster::drawBand(Band& band, const PixelBox& box)
{
    std::uint64_t whole = 0;
    for (const std::size_t index : band.stamps) whole = mixedIn(whole, laid[index].mark);
    if (std::exchange(band.mark, whole) == whole) return;

    const auto tilesUpTo = [&](int x) { return (x + tileWidth - 1) / tileWidth; };
    std::array<std::uint64_t, mostTiles> marks{};
    seen.clear();
    Tiles open = tilesFrom(0, tilesUpTo(box.width));
    for (auto index = band.stamps.rbegin(); index != band.stamps.rend() && open; ++index) {
        const Laid& each = laid[*index];
        const PixelBox part = each.bounds.within(box);
        if (!(open & tilesFrom(part.x / tileWidth, tilesUpTo(part.right())))) continue;
        const auto [span, solid] = onScreen(each.stamp, part);
        if (span.count() <= 0) continue;
        const Tiles tiles = open & tilesFrom(span.from / tileWidth, tilesUpTo(span.to));
        seen.emplace_back(&each, tiles);
        for (Tiles left = tiles; left; left &= left - 1) {
            std::uint64_t& mark = marks[static_cast<std::size_t>(std::countr_zero(left))];
            mark = mixedIn(mark, each.mark);
        }
        if (part.height == box.height && solid.count() > 0)
            open &= ~tilesFrom(tilesUpTo(solid.from),
                               solid.to == box.width ? tilesUpTo(solid.to) : solid.to / tileWidth);
    }

    Tiles changed = 0;
    for (std::size_t tile = 0; tile < mostTiles; ++tile)
        changed |= Tiles{std::exchange(band.marks[tile], marks[tile]) != marks[tile]} << tile;
    for (auto each = seen.rbegin(); each != seen.rend(); ++each)
        for (Tiles left = each->second & changed; left;) {
            const int first = std::countr_zero(left), count = std::countr_one(left >> first);
            draw(each->first->stamp,
                 each->first->bounds.within({first * tileWidth, box.y, count * tileWidth, box.height}));
            left &= ~tilesFrom(first, first + count);
        }
}

void Raster::draw(const Stamp& stamp, const PixelBox& box)
{
    const Rows rows{pixels, pitch, spareRow.data()};
    if (isRays(stamp))
        drawRays(rows, stamp, box);
    else if (stamp.turn != 0)
        drawTurned(rows, stamp, box);
    else if (stamp.bitmap)
        drawUpright(rows, stamp, box);
    else
        drawPlain(rows, stamp, box);
}
