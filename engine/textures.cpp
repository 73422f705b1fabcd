/*
 * Finds the texture to draw a picture or text with, and keeps count of the memory that textures
 * take. `find` gives the exact size if it is there, otherwise another that is good enough while
 * the exact one waits as an entry without a bitmap. `drop` clears out what has gone unused. All
 * ages are measured against `frame`, so `nextFrame` has to be called once for each frame.
 */
#include "engine/textures.h"

#include <algorithm>

static std::size_t bytesOf(const Texture& texture)
{
    return static_cast<std::size_t>(texture.width) * static_cast<std::size_t>(texture.height) * sizeof(Color);
}

static bool canStandIn(const Texture& texture, const TextureShape& wanted, const TextureShape& detailed)
{
    // With 300 wanted and 1000 detailed, 200 is enough; with 900 wanted and 400 detailed, 400 is,
    // as more would show nothing new.
    const auto isEnough = [&](int TextureShape::*side) {
        return texture.shape.*side >= std::min(wanted.*side * 2 / 3, detailed.*side);
    };
    return texture.bitmap && texture.shape.kind == wanted.kind && isEnough(&TextureShape::width) &&
           isEnough(&TextureShape::height);
}

// The answer is a reference into the shelf, good only until the shelf is next changed by `find` or
// `drop`.
const Texture& Textures::find(Shelf& shelf, TextureShape wanted, TextureShape detailed,
                              const std::function<FoldedImage()>& make)
{
    constexpr int settled = 4;
    const auto exact = std::ranges::find(shelf, wanted, &Texture::shape);
    if (exact != shelf.end() && exact->bitmap) {
        exact->lastUse = frame;
        return *exact;
    }
    Texture* other = nullptr;
    for (Texture& texture : shelf)
        if (canStandIn(texture, wanted, detailed) && (!other || texture.width > other->width))
            other = &texture;
    if (!other) {
        Texture& first = exact != shelf.end() ? *exact : shelf.emplace_back(Texture{.shape = wanted});
        fill(first, make());
        return first;
    }
    other->lastUse = lastStandIn = frame;
    if (exact == shelf.end()) {
        // The list may move, so the answer is looked up again.
        const auto index = other - shelf.data();
        shelf.push_back({.shape = wanted, .wishes = 1, .lastUse = frame});
        return shelf[static_cast<std::size_t>(index)];
    }
    // Counts a frame once, however often it asks, and starts again at 1 after a gap. Asked for in
    // frames 10 to 13, the size is made in frame 13. `lastUse` must be compared before the next
    // line sets it.
    if (exact->lastUse != frame) exact->wishes = exact->lastUse == frame - 1 ? exact->wishes + 1 : 1;
    exact->lastUse = frame;
    if (exact->wishes < settled) return *other;
    fill(*exact, make());
    return *exact;
}

// Only for a texture without a bitmap, or its old bytes would stay in `used`.
void Textures::fill(Texture& texture, FoldedImage image)
{
    if (image.width() == 0 || image.height() == 0) image = Image(1, 1);
    texture.width = image.width();
    texture.height = image.height();
    texture.bitmap = output.bitmapOf(std::move(image));
    texture.lastUse = frame;
    used += bytesOf(texture);
}

bool Textures::keep(Shelf& shelf)
{
    const bool isMade = std::ranges::any_of(shelf, [](const Texture& texture) { return !!texture.bitmap; });
    if (isMade)
        for (Texture& texture : shelf) texture.lastUse = frame;
    return isMade;
}

void Textures::drop(Shelf& shelf, std::int64_t frames)
{
    constexpr int large = 500'000;  // pixels
    constexpr int longestLoop = 60; // frames
    for (Texture& texture : shelf) {
        // A large texture last used in frame 10 goes in frame 12; made again after that, it may
        // wait 60 frames, if `frames` allows as many.
        const int patience = texture.wasDropped ? longestLoop : 2;
        const bool isLarge = texture.width * texture.height >= large;
        if (!texture.bitmap ||
            frame - texture.lastUse < (isLarge ? std::min<std::int64_t>(patience, frames) : frames))
            continue;
        // Must come before the reset, which sets width and height to 0. The entry that remains
        // carries `wasDropped` until it is erased below.
        used -= bytesOf(texture);
        texture = {.shape = texture.shape, .wasDropped = isLarge, .lastUse = texture.lastUse};
    }
    std::erase_if(shelf, [&](const Texture& texture) {
        return !texture.bitmap && frame - texture.lastUse >= std::min<std::int64_t>(longestLoop, frames);
    });
}
