#include "engine/patches.h"
#include "engine/raster.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <random>

namespace {
constexpr PixelBox rasterScreen{0, 0, 203, 150}; // its last tiles are cut
using Frame = std::vector<std::uint32_t>;

Frame emptyFrame()
{
    return Frame(static_cast<std::size_t>(rasterScreen.width * rasterScreen.height), 0x123456);
}

// Clear corners, a translucent rim, and a solid middle with a hole and a long slot.
Image token()
{
    Image image(120, 80);
    for (int y = 0; y < 80; ++y)
        for (int x = 0; x < 120; ++x) {
            const int out = std::abs(x - 60) + std::abs(y - 40);
            const bool isSlot = y >= 20 && y < 23 && x >= 35 && x < 90;
            const int alpha = out > 85 || out < 6 || isSlot ? 0 : out > 70 ? 120 : 255;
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
    {.source = {0, 0, 50, 80}, .target = {20, 10, 75, 120}, .turn = 200, .pivot = {50, 60}},
    {.source = {60, 0, 60, 80}, .target = {70, 0, 130, 150}},
    {.source = {40, 0, 80, 80}, .target = {60, 50, 80, 80}, .clip = {0, 0, 130, 150}},
    {.target = {20, -10, 160, 160}, .tint = {255, 244, 160, 255}, .rays = {3, 11}},
    {.target = {-40, 30, 180, 100}, .tint = {90, 244, 160, 150}, .rays = {2.25f, -70}},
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
    for (int step = 0; step < 600; ++step) {
        Stamp& stamp = stamps[random() % stamps.size()];
        if (step % 4 == 0) stamp.target.x += static_cast<int>(random() % 81) - 40;
        if (step % 4 == 1) stamp.target.y += static_cast<int>(random() % 81) - 40;
        if (step % 4 == 2) stamp.tint.g ^= 0x80;
        if (step % 4 == 3) std::swap(stamp, stamps.back());
        if (step % 5 == 0) (stamp.turn != 0 ? stamp.turn : stamp.rays.turn) += 3;
        if (step % 7 == 0) stamp.clip = {step % 50, step % 37, 140, 100};
        if (step % 9 == 0 && stamp.wedge < 1) stamp.wedge *= 0.8f;
        drawStamps(raster, *bitmap, stamps);
        ASSERT_EQ(pixelsApart(frame, rastered(stamps), 0), 0) << "step " << step;
    }
}

TEST(Raster, PatchesCoverAnImageOnce)
{
    Image image = token();
    image.fillRect(0, 0, 90, 30, {10, 20, 30, 255});
    image.fillRect(50, 10, 70, 60, {90, 20, 30, 255});
    Image patched(image.width(), image.height());
    for (const auto& [box, color] : patchesOf(image))
        patched.fillRect(box.x, box.y, box.width, box.height, color);
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            ASSERT_EQ(patched.at(x, y), image.at(x, y).a ? image.at(x, y) : (Color{0, 0, 0, 0}))
                << x << ' ' << y;
}

// A wrong idea of what is solid would leave the same holes in a mended frame and in a new one.
TEST(Raster, WhatIsLeftOutIsReallyHidden)
{
    std::mt19937 random(4);
    const auto upTo = [&](unsigned most) { return static_cast<int>(random() % most); };
    const Stamp ground{.target = rasterScreen, .tint = rgb(0x30a050)};
    for (int round = 0; round < 300; ++round) {
        // Every other one is a few pixels about the hole, hugely enlarged.
        const int most = round % 2 ? 300 : 4000, width = 1 + upTo(most), height = 1 + upTo(most);
        const Stamp solid{.source = round % 2 ? wholeToken : PixelBox{52 + upTo(3), 38, 5, 4},
                          .target = {100 - upTo(width), 75 - upTo(height), width, height}};
        Stamp hidingNothing = solid;
        hidingNothing.tint.a = 254;
        ASSERT_EQ(pixelsApart(rastered({ground, solid}), rastered({ground, hidingNothing}), 4), 0)
            << "round " << round;
    }
}

TEST(Raster, FadesTheEdgeOfWhatIsTurnedAsARendererDoes)
{
    const std::vector<Stamp> card = {{.target = tokenPlace, .turn = 30, .pivot = {60, 40}}};
    const auto isMixed = [](std::uint32_t pixel) { return (pixel & 255) > 0 && (pixel & 255) < 255; };
    EXPECT_GT(std::ranges::count_if(rendered(card), isMixed), 200);
    EXPECT_GT(std::ranges::count_if(rastered(card), isMixed), 200);
}
