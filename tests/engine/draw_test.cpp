#include "engine/app.h"
#include "engine/assets.h"
#include "engine/canvas_sdl.h"
#include "engine/raster.h"
#include "engine/rays.h"
#include "engine/stretch.h"
#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <gtest/gtest.h>

namespace {
constexpr Color red = rgb(0xff0000), blue = rgb(0x0000ff), black = rgb(0x000000);

// "red" is a plain tile; "sided" is red on its left half and blue on the right one; "panel" has a blue
// border.
struct Tiles : Painter
{
    bool sprite(std::string_view name, Picture& result) override
    {
        result.image = Image(20, 20, red);
        if (name == "sided") result.image.fillRect(10, 0, 10, 20, blue);
        if (name == "dim") result.image = Image(20, 20, {10, 50, 100});
        if (name == "darkness_light") {
            result.image = Image(200, 200, rgb(0xffffff));
            for (int i = 0; i < 100 * 100; ++i) result.image.set(50 + i % 100, 50 + i / 100, {0, 0, 0, 0});
        }
        if (name == "panel") {
            result.image = Image(20, 20, blue);
            result.image.fillRect(2, 2, 16, 16, red);
            result.borders = {2, 2, 2, 2};
        }
        return true;
    }
    bool clip(std::string_view, Clip&) override { return false; }
    bool sound(std::string_view, Samples&) override { return false; }
};

class Draw : public testing::Test
{
protected:
    World world{{.seed = 1, .assets = std::make_shared<Assets>("", std::make_shared<Tiles>())}};

    Sprite& add(std::string_view name, Vec2 at = {}, Vec2 size = {}, Object* below = nullptr)
    {
        Sprite& sprite = (below ? *below : world.screen()).addChild(std::string(name), at).add<Sprite>();
        sprite.setSprite(name);
        sprite.size = size;
        return sprite;
    }
    // In screen units from the centre.
    Color seen(Vec2 place)
    {
        return drawn.at(360 + static_cast<int>(place.x), 640 - static_cast<int>(place.y));
    }
    void draw() { drawn = drawWorld(world, 720, 1280); }
    Image drawn;
};

// A window that keeps its textures from frame to frame.
struct LastingWindow : Raster
{
    LastingWindow() { drawInto(pixels.data(), 720, 1280, 720); }
    int longestSide() const override { return 1024; }
    std::unique_ptr<Bitmap> bitmapOf(FoldedImage image) override
    {
        EXPECT_LE(std::max(image.width(), image.height()), longestSide());
        ++texturesMade;
        return Raster::bitmapOf(std::move(image));
    }
    void show(World& world) { canvas.draw(world, WindowFit::of(720, 1280)); }
    std::uint32_t at(int x) const { return pixels[static_cast<std::size_t>(640 * 720 + 360 + x)] & 0xffffff; }

    std::vector<std::uint32_t> pixels = std::vector<std::uint32_t>(720 * 1280);
    SdlCanvas canvas{*this};
    int texturesMade = 0;
};
}

TEST_F(Draw, AFilledPartIsTheOneThatIsSeen)
{
    using From = Sprite::FillFrom;
    struct Case
    {
        From from;
        float part;
        std::vector<Vec2> shown, gone;
    };
    const Case cases[] = {
        {From::Left, 0.25f, {{-90, 90}, {-60, -90}}, {{-40, 0}, {90, 0}}},
        {From::Right, 0.25f, {{90, 0}, {60, 0}}, {{40, 0}, {-90, 0}}},
        {From::Bottom, 0.25f, {{0, -90}, {0, -60}}, {{0, -40}, {0, 90}}},
        {From::Top, 0.25f, {{0, 90}, {0, 60}}, {{0, 40}, {0, -90}}},
        {From::Clockwise, 0.25f, {{10, 90}, {90, 10}}, {{-10, 90}, {90, -10}}},
        {From::Clockwise, 0.8f, {{90, -10}, {-10, -90}, {-90, -10}}, {{-10, 90}, {-90, 60}}},
        {From::Left, 7, {{-90, 0}, {90, 0}}, {}},
        {From::Left, -1, {}, {{-90, 0}, {90, 0}}},
    };
    Sprite& sprite = add("red", {}, {200, 200});
    for (const Case& c : cases) {
        SCOPED_TRACE(testing::Message() << "from " << static_cast<int>(c.from) << ", part " << c.part);
        sprite.fillFrom = c.from;
        sprite.setFill(c.part);
        draw();
        for (const Vec2 place : c.shown) EXPECT_EQ(seen(place), red) << place.x << ", " << place.y;
        for (const Vec2 place : c.gone) EXPECT_EQ(seen(place), black) << place.x << ", " << place.y;
    }
}

TEST_F(Draw, AWindowHidesWhatLiesOutside)
{
    Object& outer = world.screen().addChild("outer");
    outer.add<Window>().size = {100, 100};
    Object& inner = outer.addChild("inner", {100, 0});
    inner.add<Window>().size = {150, 20};
    add("red", {}, {400, 400}, &inner);
    add("red", {0, 300}); // beside the windows, drawn after them
    draw();
    EXPECT_EQ(seen({40, 0}), red);
    EXPECT_EQ(seen({60, 0}), black);  // outside the outer one
    EXPECT_EQ(seen({40, 20}), black); // outside the inner one
    EXPECT_EQ(seen({0, 300}), red);
}

TEST_F(Draw, ObjectsHandDownPlaceMirrorAndAlphaAndKeepTheirOrder)
{
    Object& parent = world.screen().addChild("parent", {100, 0});
    parent.scale = {-2, 2};
    add("sided", {50, 0}, {}, &parent); // 100 to the left after scaling, seen from behind
    draw();
    EXPECT_EQ(seen({-40, 0}), blue);
    EXPECT_EQ(seen({40, 0}), red);

    parent.alpha = 0.5f;
    draw();
    EXPECT_NEAR(seen({40, 0}).r, 128, 2);

    parent.alpha = 1;
    add("red", {0, 0}, {200, 200}).object().setOrder(-1); // made later, lies behind
    draw();
    EXPECT_EQ(seen({-40, 0}), blue);
}

TEST_F(Draw, TheCameraWatchesTheStageOnly)
{
    world.camera = {{3, 0}, 2};
    add("red", {3.5f, 1}, {}, &world.stage());
    add("sided");
    draw();
    EXPECT_EQ(seen({100, 200}), red);
    EXPECT_EQ(seen({100 - 59, 200 - 59}), red);
    EXPECT_EQ(seen({100 - 62, 200}), black); // 60 units wide, twice enlarged
    EXPECT_EQ(seen({-10, 0}), red);
    EXPECT_EQ(seen({10, 0}), blue);
}

TEST_F(Draw, EveryWindowShapeShowsTheWholeGame)
{
    struct Case
    {
        int width, height, seenWidth, seenHeight;
    };
    const Case cases[] = {
        {720, 1280, 720, 1280}, {540, 960, 540, 960},    {600, 1333, 600, 1333}, {960, 1280, 960, 1280},
        {300, 400, 300, 400},   {1920, 1080, 810, 1080}, {300, 1000, 300, 667},
    }; // the last two are too wide and too tall, and get a strip
    for (const Vec2 corner : {Vec2{-1, 1}, Vec2{1, -1}})
        add("red", corner * -30).object().anchor = corner; // its outer corner lies in that of the window
    for (const Case& c : cases) {
        SCOPED_TRACE(testing::Message() << c.width << " x " << c.height);
        const WindowFit fit = WindowFit::of(c.width, c.height);
        EXPECT_EQ(fit.width, c.seenWidth);
        EXPECT_EQ(fit.height, c.seenHeight);
        const Vec2 middle = fit.toScreen(static_cast<float>(c.width) / 2, static_cast<float>(c.height) / 2);
        EXPECT_LT(length(middle), 2);

        drawn = drawWorld(world, c.width, c.height);
        EXPECT_EQ(drawn.at(fit.x + 2, fit.y + 2), red);
        EXPECT_EQ(drawn.at(fit.x + fit.width - 3, fit.y + fit.height - 3), red);
        EXPECT_EQ(drawn.at(fit.x + 2, fit.y + fit.height - 3), black);
    }
}

TEST_F(Draw, PanelsGrowAndTheirBordersDont)
{
    add("panel", {}, {300, 90});
    draw();
    int border = 0;
    while (seen({static_cast<float>(-150 + border), 0}) == blue) ++border;
    EXPECT_EQ(border, 2 * 3);
    EXPECT_EQ(seen({0, 40}), blue);
    EXPECT_EQ(seen({0, 38}), red);
}

TEST(Stretched, EveryPixelOfTheArtKeepsItsShare)
{
    Picture stripes{.image = Image(8, 1)};
    for (int x = 0; x < 8; ++x) stripes.image.set(x, 0, x % 2 ? rgb(0xffffff) : rgb(0x000000));
    for (const int width : {18, 20, 24, 43}) { // 2.25, 2.5, 3 and 5.375 pixels for one
        const Image image = stretched(stripes, width, 2, static_cast<float>(width) / 8).unfolded();
        int light = 0, mixed = 0;
        for (int x = 0; x < width; ++x) {
            light += image.at(x, 0).r;
            mixed += image.at(x, 0).r != 0 && image.at(x, 0).r != 255;
        }
        EXPECT_NEAR(static_cast<float>(light) / 255, static_cast<float>(width) / 2, 0.1f) << width;
        EXPECT_LE(mixed, width % 8 == 0 ? 0 : 7) << width;
    }
}

TEST_F(Draw, BrightTriplesTheColoursAndGreyWinsOverIt)
{
    add("dim", {-100, 0}).bright = true;
    Sprite& both = add("dim");
    both.bright = both.grey = true;
    add("dim", {100, 0}).grey = true;
    draw();
    EXPECT_EQ(seen({-100, 0}), (Color{30, 150, 255}));
    EXPECT_EQ(seen({}), seen({100, 0}));
}

TEST_F(Draw, DarknessLeavesOnlyItsLightAtAnyScale)
{
    add("red", {}, {720, 1280});
    Object& night = world.screen().addChild("night", {0, -100});
    const Color dark = night.add<Darkness>().tint;
    for (const float scale : {1.0f, 2.37f, 12.0f}) {
        night.scale = {scale, scale};
        draw();
        int wrong = 0;
        for (float y = -639; y < 640; ++y)
            for (float x = -360; x < 360; ++x) {
                const float out = std::max(std::abs(x), std::abs(y + 100)) / (120 * scale);
                if (out < 0.4f || out > 0.6f) wrong += (seen({x, y}) == (out < 0.4f ? red : dark)) ? 0 : 1;
            }
        EXPECT_EQ(wrong, 0) << scale;
    }
}

TEST_F(Draw, APartOfTheScreenShowsWhatLiesThere)
{
    add("red", {100, 200}, {20, 20});
    const Image part = drawWorld(world, Vec2{90, 190}, Vec2{40, 40});
    EXPECT_EQ(part.at(21, 18), red);
    EXPECT_EQ(part.at(38, 1), red);
    EXPECT_NE(part.at(18, 18), red);
    EXPECT_NE(part.at(21, 21), red);
}

TEST_F(Draw, ATintGoesThereAndBack)
{
    Sprite& sprite = add("red");
    world.tweens().tint(sprite, rgb(0xff3700), 1, {.ease = Ease::Linear, .repeats = 1});
    world.tweens().step(0.5f, 0.5f);
    EXPECT_EQ(sprite.tint, (Color{255, 155, 128}));
    Plate& plate = sprite.object().add<Plate>(); // the object's other visual has a tint of its own
    world.tweens().tint(plate, blue, 1);
    for (int i = 0; i < 3; ++i) world.tweens().step(0.5f, 0.5f);
    EXPECT_EQ(sprite.tint, rgb(0xffffff));
    EXPECT_EQ(plate.tint, blue);
}

TEST_F(Draw, APanelIsWholeAndItsMiddleTakesTintAndFading)
{
    Sprite& panel = add("panel", {}, {200, 300});
    draw();
    for (int y = -149; y <= 150; ++y)
        for (int x = -100; x < 100; ++x) {
            const bool isMiddle = x >= -94 && x < 94 && y > -144 && y <= 144;
            ASSERT_EQ(seen({static_cast<float>(x), static_cast<float>(y)}), isMiddle ? red : blue)
                << x << ' ' << y;
        }
    panel.tint = blue;
    draw();
    EXPECT_EQ(seen({}), black);
    panel.tint = rgb(0xffffff);
    panel.object().alpha = 0.5f;
    draw();
    EXPECT_NEAR(seen({}).r, 128, 3);
}

TEST_F(Draw, WhatLiesBelowASolidPlateIsNotEvenPainted)
{
    add("dim");
    Plate& plate = world.screen().addChild("ground").add<Plate>();
    plate.size = {3000, 3000};
    plate.tint = blue;
    add("red", {200, 0});
    draw();
    EXPECT_EQ(seen({}), blue);
    EXPECT_EQ(seen({200, 0}), red);
    EXPECT_FALSE(world.assets().isPainted("dim"));
}

TEST_F(Draw, WhatGrowsFromNothingIsSharpAndSoonGetsItsOwnTexture)
{
    LastingWindow window;
    Object& tile = add("sided", {}, {300, 300}).object();
    for (const float width : {0.003f, 0.5f, 1.0f}) { // at first its halves are one mixed pixel
        tile.scale.x = width;
        window.show(world);
    }
    EXPECT_EQ(window.at(-20), 0xff0000u);
    EXPECT_EQ(window.at(20), 0x0000ffu);

    EXPECT_TRUE(window.canvas.isRough()); // so a pause goes on drawing
    for (int frame = 0; frame < 5; ++frame) window.show(world);
    EXPECT_FALSE(window.canvas.isRough());
    EXPECT_EQ(window.texturesMade, 3);
}

TEST_F(Draw, WhatIsTooLargeForTheCardIsStillWhole)
{
    LastingWindow window;
    Sprite& sprite = add("sided", {}, {3000, 3000});
    for (const float scale : {1.0f, 2.0f}) {
        sprite.object().scale = {scale, 1};
        window.show(world);
        for (const int x : {-359, -4}) EXPECT_EQ(window.at(x), 0xff0000u) << scale << ", " << x;
        for (const int x : {4, 359}) EXPECT_EQ(window.at(x), 0x0000ffu) << scale << ", " << x;
    }
}

TEST(Window, ShowsTheNextWorldThoughItsPicturesLieWhereThoseOfTheLastDid)
{
    LastingWindow window;
    std::optional<Assets> assets; // in one place
    for (const int texturesMade : {1, 2}) {
        assets.emplace("", std::make_shared<Tiles>());
        World world{{.assets = std::shared_ptr<Assets>(std::shared_ptr<Assets>(), &*assets)}};
        world.screen().addChild("tile").add<Sprite>().setSprite("red");
        window.show(world);
        EXPECT_EQ(window.texturesMade, texturesMade);
    }
}

TEST_F(Draw, ALoopOfLargePicturesIsNotMadeAgainAndAgain)
{
    LastingWindow window;
    Sprite& sprite = add("red", {}, {720, 1280});
    for (int frame = 0; frame < 600; ++frame) {
        sprite.setSprite("frame" + std::to_string(frame / 7 % 4));
        window.show(world);
    }
    EXPECT_LE(window.texturesMade, 2 * 4);
}

TEST_F(Draw, RaysTurnWithTheirObjectAndFadeOutwards)
{
    Object& object = world.screen().addChild("rays");
    object.add<Rays>().size = {600, 600};
    const auto light = [&](float degrees, float distance) {
        const float angle = degrees * 0.017453f;
        return seen(Vec2{std::cos(angle), std::sin(angle)} * distance).r;
    };
    for (const float rotation : {0.0f, 10.0f}) {
        object.rotation = rotation;
        draw();
        for (float ray = rotation; ray < 360; ray += 30) {
            EXPECT_GT(light(ray - 7, 90), light(ray - 7, 270));
            EXPECT_GT(light(ray - 7, 270), 0);
            EXPECT_EQ(light(ray - 7, 310), 0);
            EXPECT_EQ(light(ray + 7, 150), 0);
        }
    }
}

TEST_F(Draw, WordsNarrowWithTheCardThatTheyAreOn)
{
    Object& card = world.screen().addChild("card");
    card.add<Label>().setText("HHHHHHHHHHHH");
    const auto reach = [&] {
        draw();
        float x = 359;
        while (x > 0 && seen({x, 0}) == black) --x;
        return x;
    };
    const float whole = reach();
    card.scale.x = 0.25f;
    EXPECT_NEAR(reach(), whole / 4, 6);
}
