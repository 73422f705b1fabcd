#include "engine/textures.h"

#include <SDL.h>

#include <algorithm>

namespace {
// As wide as the centre's colour goes, and as high as it keeps that width.
Texture::Middle plainMiddle(const Image& image)
{
    constexpr int worthwhile = 32; // pixels either way
    if (image.width() < worthwhile || image.height() < worthwhile) return {};
    int left = image.width() / 2, right = left, top = image.height() / 2, bottom = top;
    const Color color = image.at(left, top);
    while (left > 0 && image.at(left - 1, top) == color) --left;
    while (right < image.width() && image.at(right, top) == color) ++right;
    const auto isPlain = [&](int y) {
        const Color* row = image.data() + static_cast<std::ptrdiff_t>(y) * image.width();
        return std::all_of(row + left, row + right, [color](Color each) { return each == color; });
    };
    while (top > 0 && isPlain(top - 1)) --top;
    while (bottom < image.height() && isPlain(bottom)) ++bottom;
    if (color.a < 255 || std::min(right - left, bottom - top) < worthwhile) return {};
    return {left, top, right - left, bottom - top, color};
}
}

const Texture& Textures::find(Shelf& shelf, TextureShape wanted, const std::function<Image()>& make)
{
    constexpr int settled = 4;
    const auto exact = std::ranges::find(shelf, wanted, &Texture::shape);
    if (exact != shelf.end() && exact->texture) {
        exact->lastUse = frame;
        return *exact;
    }
    Texture* other = nullptr;
    for (Texture& texture : shelf)
        if (texture.texture && texture.shape.kind == wanted.kind && (!other || texture.width > other->width))
            other = &texture;
    if (!other) {
        Texture& first = exact != shelf.end() ? *exact : shelf.emplace_back(Texture{.shape = wanted});
        fill(first, make());
        return first;
    }
    other->lastUse = frame;
    if (exact == shelf.end()) {
        // The list may move, so the answer is looked up again.
        const auto index = other - shelf.data();
        shelf.push_back({.shape = wanted, .wishes = 1, .lastUse = frame});
        return shelf[static_cast<std::size_t>(index)];
    }
    if (exact->lastUse != frame) exact->wishes = exact->lastUse == frame - 1 ? exact->wishes + 1 : 1;
    exact->lastUse = frame;
    if (exact->wishes < settled) return *other;
    fill(*exact, make());
    return *exact;
}

void Textures::fill(Texture& texture, const Image& image)
{
    const int width = std::max(image.width(), 1), height = std::max(image.height(), 1);
    texture.texture =
        SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STREAMING, width, height);
    std::uint8_t leastAlpha = 255;
    void* rows = nullptr;
    int pitch = 0;
    if (SDL_LockTexture(texture.texture, nullptr, &rows, &pitch) == 0) {
        const Color* color = image.data();
        for (int y = 0; y < image.height(); ++y) {
            auto* pixel = reinterpret_cast<std::uint32_t*>(static_cast<char*>(rows) + y * pitch);
            for (int x = 0; x < image.width(); ++x, ++color) {
                *pixel++ =
                    static_cast<std::uint32_t>(color->a << 24 | color->r << 16 | color->g << 8 | color->b);
                leastAlpha = std::min(leastAlpha, color->a);
            }
        }
        SDL_UnlockTexture(texture.texture);
    }
    SDL_SetTextureScaleMode(texture.texture, smooth ? SDL_ScaleModeLinear : SDL_ScaleModeNearest);
    texture.width = width;
    texture.height = height;
    texture.opaque = leastAlpha == 255;
    if (!smooth && texture.shape.kind.panelWidth > 0) texture.middle = plainMiddle(image);
    texture.lastUse = frame;
    used += static_cast<std::size_t>(width) * static_cast<std::size_t>(height) * 4;
}

void Textures::keep(Shelf& shelf)
{
    for (Texture& texture : shelf) texture.lastUse = frame;
}

void Textures::drop(Shelf& shelf, std::int64_t frames)
{
    constexpr int large = 500'000; // pixels
    std::erase_if(shelf, [&](const Texture& texture) {
        const std::int64_t unused = frame - texture.lastUse;
        if (unused < frames && (unused < 2 || texture.width * texture.height < large)) return false;
        if (texture.texture) {
            used -= static_cast<std::size_t>(texture.width) * static_cast<std::size_t>(texture.height) * 4;
            SDL_DestroyTexture(texture.texture);
        }
        return true;
    });
}
