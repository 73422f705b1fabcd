// A frame of drawing, next to what the same copies cost without the engine.
#include "engine/assets.h"
#include "engine/canvas_sdl.h"
#include "engine/raster.h"
#include "engine/text.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <SDL.h>
#include <benchmark/benchmark.h>

namespace {
// The 200 sprites share 20 pictures, so each picture is drawn ten times a frame.
constexpr int width = 720, height = 1280, sprites = 200, looks = 20, labels = 30;

// Figures of 24 × 32 pixels with clear corners, and a backdrop that fills the screen.
struct Figures : Painter
{
    bool sprite(std::string_view name, Picture& result) override
    {
        if (name == "backdrop") {
            // Scaled by three in drawBare this becomes 720 × 1281. Without the added row it would
            // be 1278 high and leave two rows of the window bare.
            result.image = Image(width / 3, height / 3 + 1, rgb(0x70cbf5));
            return true;
        }
        result.image = Image(24, 32);
        // Only the last character sets the colour, so "figurea" in drawFrame and "a" in drawBare
        // give the same picture. For 'a', 97 * 7 = 679 wraps to a red of 167, for 'b' to 174; the
        // twenty looks all differ.
        result.image.fillRect(3, 2, 18, 28, {static_cast<std::uint8_t>(name.back() * 7), 90, 160, 255});
        return true;
    }
    bool clip(std::string_view, Clip&) override { return false; }
    bool sound(std::string_view, Samples&) override { return false; }
};

// Scatters centres over the screen without chance, so both benchmarks draw at the same places.
// Index 5 gives x = 685 % 640 - 320 = -275 and y = 1355 % 1160 - 580 = -385. The origin is the
// middle of the window, with x from -320 to 319 and y from -580 to 579.
Vec2 placeOf(int index)
{
    return {static_cast<float>(index * 137 % 640 - 320), static_cast<float>(index * 271 % 1160 - 580)};
}

const TextStyle captions{.size = 30, .outline = rgb(0x2a1b2e), .outlineWidth = 3};

struct Target
{
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
    ~Target()
    {
        // The renderer draws into the surface, so it has to go first.
        SDL_DestroyRenderer(renderer);
        SDL_FreeSurface(surface);
    }
};

void drawFrame(benchmark::State& state)
{
    World world({.seed = 1, .assets = std::make_shared<Assets>("", std::make_shared<Figures>())});
    const auto add = [&](const std::string& name, Vec2 at) {
        world.screen().addChild(name, at).add<Sprite>().setSprite(name);
    };
    add("backdrop", {});
    for (int i = 0; i < sprites; ++i)
        add("figure" + std::string(1, static_cast<char>('a' + i % looks)), placeOf(i));
    // Every seventh place is taken, 0 to 203, so all labels but the last share their place with a
    // figure.
    for (int i = 0; i < labels; ++i) {
        Label& label = world.screen().addChild("label", placeOf(i * 7)).add<Label>();
        label.style = captions;
        label.setText("Label " + std::to_string(i));
    }
    Image pixels(width, height);
    Raster raster;
    SdlCanvas canvas(raster);
    const WindowFit fit = WindowFit::of(width, height);
    for (auto _ : state) {
        raster.drawInto(pixels.data(), width, height, width); // as if all had moved
        canvas.draw(world, fit);
    }
}

// Paints the pictures of drawFrame into textures beforehand and records a list of copies; the
// timed loop only clears and copies.
void drawBare(benchmark::State& state)
{
    Target target;
    struct Copy
    {
        SDL_Texture* texture;
        SDL_Rect place;
    };
    // The order matters: the backdrop is at 0, the looks follow at 1 to 20, and the labels come
    // last.
    std::vector<SDL_Texture*> textures;
    std::vector<Copy> copies;
    const auto texture = [&](const Image& image, SDL_BlendMode blend) {
        // This surface only borrows the image's pixels, which must live until the conversion has
        // copied them. SDL asks for a pointer to mutable data, hence the cast.
        SDL_Surface* surface =
            SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Color*>(image.data()), image.width(),
                                               image.height(), 32, image.width() * 4, SDL_PIXELFORMAT_RGBA32);
        SDL_Surface* converted = SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_ARGB8888, 0);
        textures.push_back(SDL_CreateTextureFromSurface(target.renderer, converted));
        SDL_SetTextureBlendMode(textures.back(), blend);
        SDL_FreeSurface(surface);
        SDL_FreeSurface(converted);
        return textures.back();
    };
    const auto copy = [&](SDL_Texture* used, Vec2 at) {
        int w = 0, h = 0;
        SDL_QueryTexture(used, nullptr, nullptr, &w, &h);
        // Turns a centre with y upwards into a top left corner with y downwards. A figure of 72 ×
        // 96 at (-320, -580) lands at x = 360 - 320 - 36 = 4 and y = 640 + 580 - 48 = 1172.
        copies.push_back({used,
                          {width / 2 + static_cast<int>(at.x) - w / 2,
                           height / 2 - static_cast<int>(at.y) - h / 2, w, h}});
    };
    Figures figures;
    Picture picture;
    figures.sprite("backdrop", picture);
    // The backdrop is opaque and lies beneath everything, so it is copied without blending.
    copy(texture(picture.image.scaled(3), SDL_BLENDMODE_NONE), {});
    for (int i = 0; i < looks; ++i) {
        figures.sprite(std::string(1, static_cast<char>('a' + i)), picture);
        texture(picture.image.scaled(3), SDL_BLENDMODE_BLEND);
    }
    for (int i = 0; i < sprites; ++i) copy(textures[static_cast<std::size_t>(1 + i % looks)], placeOf(i));
    for (int i = 0; i < labels; ++i)
        copy(texture(drawText("Label " + std::to_string(i), captions), SDL_BLENDMODE_BLEND), placeOf(i * 7));

    for (auto _ : state) {
        SDL_SetRenderDrawColor(target.renderer, 0, 0, 0, 255);
        SDL_RenderClear(target.renderer);
        for (const Copy& each : copies) SDL_RenderCopy(target.renderer, each.texture, nullptr, &each.place);
        // SDL may queue the copies; without the flush the loop could time the queueing instead of
        // the drawing.
        SDL_RenderFlush(target.renderer);
    }
    // Must come before target is destroyed on return, since destroying a renderer also frees its
    // textures.
    for (SDL_Texture* used : textures) SDL_DestroyTexture(used);
}
}

BENCHMARK(drawFrame)->Name("Draw/frame")->Unit(benchmark::kMillisecond);
BENCHMARK(drawBare)->Name("Draw/bare copies")->Unit(benchmark::kMillisecond);
