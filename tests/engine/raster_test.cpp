#include "engine/raster.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <random>

namespace {
constexpr PixelBox rasterScreen{0, 0, 203, 150}; // its last tiles are cut
using Frame = std::vector<std::uint32_t>;

Frame emptyFrame()
{
    return Frame(static_cast<std::size_t>(rasterScreen.width * rasterScreen.height), 0x123456);
}

// Clear corners, a translucent rim, and a solid middle with a hole.
Image token()
{
    Image image(120, 80);
    for (int y = 0; y < 80; ++y)
        for (int x = 0; x < 120; ++x) {
            const int out = std::abs(x - 60) + std::abs(y - 40);
            const int alpha = out > 85 || out < 6 ? 0 : out > 70 ? 120 : 255;
            image.set(x, y,
                      {static_cast<std::uint8_t>(2 * x), static_cast<std::uint8_t>(3 * y), 200,
                       static_cast<std::uint8_t>(alpha)});
        }
    return image;
}

void drawStamps(Output& output, const Bitmap& bitmap, const std::vector<Stamp>& stamps)
{
    output.begin();
    for (Stamp stamp : stamps) {
        if (!stamp.source.isEmpty()) stamp.bitmap = &bitmap;
        if (stamp.clip.isEmpty()) stamp.clip = rasterScreen;
        output.stamp(stamp);
    }
    output.finish();
}

Frame rastered(const std::vector<Stamp>& stamps)
{
    Frame frame = emptyFrame();
    Raster raster;
    raster.drawInto(frame.data(), rasterScreen.width, rasterScreen.height, rasterScreen.width);
    drawStamps(raster, *raster.bitmapOf(token()), stamps);
    return frame;
}

Frame rendered(const std::vector<Stamp>& stamps)
{
    Frame frame = emptyFrame();
    SDL_Surface* surface =
        SDL_CreateRGBSurfaceWithFormatFrom(frame.data(), rasterScreen.width, rasterScreen.height, 32,
                                           rasterScreen.width * 4, SDL_PIXELFORMAT_RGB888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
    {
        const auto output = gpuOutput(renderer);
        drawStamps(*output, *output->bitmapOf(token()), stamps);
    }
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(surface);
    return frame;
}

int pixelsApart(const Frame& one, const Frame& other, int allowed)
{
    int count = 0;
    for (std::size_t i = 0; i < one.size(); ++i) {
        const auto apart = [&](int shift) {
            return std::abs(static_cast<int>(one[i] >> shift & 255) -
                            static_cast<int>(other[i] >> shift & 255));
        };
        count += std::max({apart(0), apart(8), apart(16)}) > allowed;
    }
    return count;
}

constexpr PixelBox wholeToken{0, 0, 120, 80}, tokenPlace{40, 30, 120, 80};
const std::vector<Stamp> kindsOfStamp = {
    {.source = wholeToken, .target = tokenPlace},
    {.source = wholeToken, .target = {-30, 100, 120, 80}},
    {.source = wholeToken, .target = tokenPlace, .clip = {50, 41, 77, 33}},
    {.source = {30, 10, 70, 60}, .target = {5, 5, 70, 60}},
    {.source = wholeToken, .target = tokenPlace, .tint = {255, 120, 40, 255}},
    {.source = wholeToken, .target = tokenPlace, .tint = {255, 255, 255, 100}},
    {.source = wholeToken, .target = {10, 10, 180, 130}},
    {.source = wholeToken, .target = {10, 10, 77, 50}},
    {.source = wholeToken, .target = tokenPlace, .turn = 30, .pivot = {60, 40}},
    {.source = wholeToken, .target = {90, 20, 90, 60}, .turn = 90, .pivot = {10, 10}},
    {.source = wholeToken, .target = tokenPlace, .wedge = 0.3f},
    {.source = wholeToken, .target = tokenPlace, .wedge = 0.8f},
    {.target = tokenPlace, .tint = {250, 0, 90, 255}},
    {.target = rasterScreen, .tint = {0, 0, 0, 150}},
    {.target = tokenPlace, .tint = {250, 200, 90, 200}, .turn = -20, .pivot = {60, 40}},
};
}

TEST(Raster, ShowsWhatARendererShows)
{
    const Stamp ground{.target = {0, 0, 150, 150}, .tint = rgb(0x30a050)};
    for (int index = 0; const Stamp& stamp : kindsOfStamp) {
        const bool hasSoftEdges = stamp.turn != 0 || stamp.wedge < 1 ||
                                  (!stamp.source.isEmpty() && stamp.source.width != stamp.target.width);
        EXPECT_LE(pixelsApart(rastered({ground, stamp}), rendered({ground, stamp}), hasSoftEdges ? 16 : 4),
                  hasSoftEdges ? 800 : 0)
            << "stamp " << index;
        ++index;
    }
}

TEST(Raster, AFrameThatIsMendedEqualsOneDrawnAnew)
{
    Frame frame = emptyFrame();
    Raster raster;
    raster.drawInto(frame.data(), rasterScreen.width, rasterScreen.height, rasterScreen.width);
    const auto bitmap = raster.bitmapOf(token());
    std::vector<Stamp> stamps = kindsOfStamp;
    std::mt19937 random(3);
    for (int step = 0; step < 200; ++step) {
        Stamp& stamp = stamps[random() % stamps.size()];
        if (step % 4 == 0) stamp.target.x += static_cast<int>(random() % 81) - 40;
        if (step % 4 == 1) stamp.target.y += static_cast<int>(random() % 81) - 40;
        if (step % 4 == 2) stamp.tint.g ^= 0x80;
        if (step % 4 == 3) std::swap(stamp, stamps.back());
        drawStamps(raster, *bitmap, stamps);
        ASSERT_EQ(pixelsApart(frame, rastered(stamps), 0), 0) << "step " << step;
    }
}
