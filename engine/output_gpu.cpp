#include "engine/output.h"

#include "engine/pixel_rows.h"

#include <SDL.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <map>
#include <numbers>

namespace {
struct GpuBitmap : Bitmap
{
    ~GpuBitmap() override { SDL_DestroyTexture(texture); }
    SDL_Texture* texture = nullptr;
};

SDL_Rect rectOf(const PixelBox& box) { return {box.x, box.y, box.width, box.height}; }
SDL_FRect exactly(const PixelBox& box)
{
    return {static_cast<float>(box.x), static_cast<float>(box.y), static_cast<float>(box.width),
            static_cast<float>(box.height)};
}

// Where a texture is turned or scaled, the GPU mixes in the colour of clear pixels too; black ones would
// leave a dark rim.
void colourClearRim(Image& image)
{
    const int width = image.width(), count = width * image.height();
    Color* const pixels = image.data();
    const auto share = [](Color& one, Color& other) {
        if (one.a == 0 && other.a != 0) one = {other.r, other.g, other.b, 0};
        if (other.a == 0 && one.a != 0) other = {one.r, one.g, one.b, 0};
    };
    for (int i = 0; i + 1 < count; ++i) share(pixels[i], pixels[i + 1]);
    for (int i = 0; i + width < count; ++i) share(pixels[i], pixels[i + width]);
}

class GpuOutput : public Output
{
public:
    explicit GpuOutput(SDL_Renderer* renderer)
        : renderer(renderer), white(bitmapOf(Image(1, 1, rgb(0xffffff))))
    {}

    int longestSide() const override
    {
        SDL_RendererInfo info{};
        SDL_GetRendererInfo(renderer, &info);
        return info.max_texture_width > 0 ? info.max_texture_width : Output::longestSide();
    }

    std::unique_ptr<Bitmap> bitmapOf(FoldedImage folded) final
    {
        Image image = folded.unfolded();
        colourClearRim(image);
        auto bitmap = std::make_unique<GpuBitmap>();
        bitmap->texture = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC,
                                            image.width(), image.height());
        SDL_UpdateTexture(bitmap->texture, nullptr, image.data(), image.width() * 4);
        SDL_SetTextureScaleMode(bitmap->texture, SDL_ScaleModeLinear);
        SDL_SetTextureBlendMode(bitmap->texture, SDL_BLENDMODE_BLEND);
        return bitmap;
    }

    void begin() override
    {
        SDL_RenderSetClipRect(renderer, nullptr);
        SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
        SDL_RenderClear(renderer);
    }

    void stamp(const Stamp& stamp) override
    {
        const SDL_Rect clip = rectOf(stamp.clip), target = rectOf(stamp.target);
        SDL_RenderSetClipRect(renderer, &clip);
        if (stamp.rays.grain > 0) return fillRays(stamp);
        if (!stamp.bitmap && stamp.turn == 0) {
            SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
            SDL_SetRenderDrawColor(renderer, stamp.tint.r, stamp.tint.g, stamp.tint.b, stamp.tint.a);
            SDL_RenderFillRect(renderer, &target);
            return;
        }
        SDL_Texture* texture =
            static_cast<const GpuBitmap*>(stamp.bitmap ? stamp.bitmap : white.get())->texture;
        if (stamp.wedge < 1) return copyWedge(texture, stamp);
        if (stamp.turn != 0) return copyTurned(texture, stamp);
        SDL_SetTextureColorMod(texture, stamp.tint.r, stamp.tint.g, stamp.tint.b);
        SDL_SetTextureAlphaMod(texture, stamp.tint.a);
        const SDL_Rect source = rectOf(stamp.source);
        SDL_RenderCopy(renderer, texture, &source, &target);
    }

    void finish() override { SDL_RenderFlush(renderer); }

private:
    // As strips of equal squares.
    void fillRays(const Stamp& stamp)
    {
        const RayFan fan(stamp);
        const PixelBox box = stamp.target.within(stamp.clip);
        if (box.isEmpty()) return;
        std::vector<std::uint32_t> row(static_cast<std::size_t>(box.width + pixelBatch));
        std::map<std::uint32_t, std::vector<SDL_Rect>> strips; // by their alpha
        for (int y = box.y, below = y; y < box.bottom(); y = below) {
            while (below < box.bottom() && fan.squareAt(below) == fan.squareAt(y)) ++below;
            paintRays(row.data(), box.width, fan, box.x, y);
            const auto end = row.begin() + box.width;
            for (auto from = row.begin(), to = from; from != end; from = to) {
                while (to != end && *to == *from) ++to;
                if (*from == 0) continue;
                strips[*from >> 24].push_back({box.x + static_cast<int>(from - row.begin()), y,
                                               static_cast<int>(to - from), below - y});
            }
        }
        SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
        for (const auto& [alpha, rects] : strips) {
            SDL_SetRenderDrawColor(renderer, stamp.tint.r, stamp.tint.g, stamp.tint.b,
                                   static_cast<Uint8>(alpha));
            SDL_RenderFillRects(renderer, rects.data(), static_cast<int>(rects.size()));
        }
    }

    // Its edge fades within a pixel, half inside and half outside; else it would be cut off in steps.
    void copyTurned(SDL_Texture* texture, const Stamp& stamp)
    {
        const PixelBox source = stamp.bitmap ? stamp.source : PixelBox{0, 0, 1, 1};
        int width = 0, height = 0;
        SDL_QueryTexture(texture, nullptr, nullptr, &width, &height);
        const SDL_FRect area = exactly(stamp.target);
        std::array<SDL_Vertex, 8> corners; // the inner four, then the outer ones, each clockwise
        for (std::size_t i = 0; i < corners.size(); ++i) {
            const bool isOuter = i >= 4, isRight = i % 4 == 1 || i % 4 == 2, isBelow = i % 4 >= 2;
            const float inwards = isOuter ? -0.5f : 0.5f;
            const Vec2 place{isRight ? area.w - inwards : inwards, isBelow ? area.h - inwards : inwards};
            const Vec2 seen = turned(place - stamp.pivot, stamp.turn) + stamp.pivot;
            const auto texel = [](float part, int from, int count, int all) {
                return (static_cast<float>(from) + std::clamp(part, 0.0f, 1.0f) * static_cast<float>(count)) /
                       static_cast<float>(all);
            };
            corners[i] = {{area.x + seen.x, area.y + seen.y},
                          {stamp.tint.r, stamp.tint.g, stamp.tint.b, isOuter ? Uint8{0} : stamp.tint.a},
                          {texel(place.x / area.w, source.x, source.width, width),
                           texel(place.y / area.h, source.y, source.height, height)}};
        }
        constexpr int triangles[] = {0, 1, 2, 0, 2, 3, 0, 1, 5, 0, 5, 4, 1, 2, 6,
                                     1, 6, 5, 2, 3, 7, 2, 7, 6, 3, 0, 4, 3, 4, 7};
        SDL_RenderGeometry(renderer, texture, corners.data(), static_cast<int>(corners.size()), triangles,
                           static_cast<int>(std::size(triangles)));
    }

    // A fan of triangles from the middle.
    void copyWedge(SDL_Texture* texture, const Stamp& stamp)
    {
        const auto edge = [](float part) { // the point of the square's edge that the hand points at
            const float angle = part * 2 * std::numbers::pi_v<float>;
            const Vec2 way{std::sin(angle), -std::cos(angle)};
            return way * (0.5f / std::max(std::abs(way.x), std::abs(way.y)));
        };
        const SDL_FRect area = exactly(stamp.target);
        std::vector<SDL_Vertex> points;
        Vec2 last = edge(0);
        for (const float corner : {0.125f, 0.375f, 0.625f, 0.875f, 1.0f}) {
            const Vec2 next = edge(std::min(corner, stamp.wedge));
            for (const Vec2 point : {Vec2{}, last, next}) {
                const SDL_FPoint part{point.x + 0.5f, point.y + 0.5f};
                points.push_back({{area.x + part.x * area.w, area.y + part.y * area.h},
                                  {stamp.tint.r, stamp.tint.g, stamp.tint.b, stamp.tint.a},
                                  part});
            }
            last = next;
            if (stamp.wedge <= corner) break;
        }
        SDL_RenderGeometry(renderer, texture, points.data(), static_cast<int>(points.size()), nullptr, 0);
    }

    SDL_Renderer* renderer;
    std::unique_ptr<Bitmap> white;
};
}

std::unique_ptr<Output> gpuOutput(SDL_Renderer* renderer) { return std::make_unique<GpuOutput>(renderer); }
