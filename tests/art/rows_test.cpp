#include "engine/log.h"
#include "game/art/figures/figures.h"
#include "game/art/figures/sketch.h"
#include "game/art/figures/wardrobe.h"
#include "game/art/maps/maps.h"
#include "game/art/outfits/outfits.h"
#include "game/art/painter.h"
#include "game/art/rows/shelf.h"
#include "game/kit/feature.h"

#include <gtest/gtest.h>

namespace {
art::Landscape lowMeadow()
{
    return {.sky = {0x0000ff, 0x0000ff}, .ground = {{art::shape::meadow, 0, 11, 0, 0x00ff00, 0x00ff00, 0}}};
}

constexpr ArtRow trialRows[] = {
    {.name = "pot other_pot", .recipe = "r -5 -3 11 7 red; @2 r -1 -9 3 3 lime", .frames = 2},
    {.name = "wings", .recipe = "|R 30 0 10 4 red", .outline = false},
    {.name = "slime", .as = art::Creature, .recipe = "o 0 0 17 13 lime; f 0 0 6 angry"},
    {.name = "giant", .as = art::Creature, .recipe = "b -40 -50 80 100 lime"},
    {.name = "spark", .as = art::Creature, .recipe = "t 0 0 6"},
    {.name = "candy2",
     .as = art::StairItem,
     .recipe = "e 0 0 8 7 red",
     .motion = art::Sway,
     .stairOffset = -0.4f},
    {.name = "yard", .landscape = lowMeadow, .size = {80, 60}},
    {.name = "quick_coin", .from = "coin_turn", .seconds = 0.3f, .repeat = art::Once, .events = {{2, 7}}},
};

class Rows : public testing::Test
{
protected:
    Rows() { rows.add(trialRows); }

    Picture picture(std::string_view name) const
    {
        Picture result;
        EXPECT_TRUE(rows.sprite(name, result)) << name;
        return result;
    }

    Clip clip(std::string_view name) const
    {
        Clip result;
        EXPECT_TRUE(rows.clip(name, result)) << name;
        return result;
    }

    // How far above its object's place the lowest pixel of a picture lies, in pixels.
    static float footOf(const Picture& picture)
    {
        const Image& image = picture.image;
        for (int up = 0; up < image.height(); ++up)
            for (int x = 0; x < image.width(); ++x)
                if (image.at(x, image.height() - 1 - up).a)
                    return static_cast<float>(up) - picture.pivot.y * static_cast<float>(image.height());
        return 0;
    }

    art::Shelf rows;
};
}

TEST_F(Rows, APictureIsCutToWhatAllItsFramesPaint)
{
    EXPECT_EQ(picture("wings").image.width(), 79);
    EXPECT_EQ(clip("Other_Pot").frames.size(), 2u);
    const Image first = picture("pot_1").image, second = picture("pot2").image;
    EXPECT_EQ(first.height(), 15);
    EXPECT_EQ(second.height(), 15);
    EXPECT_EQ(first.at(6, 0).a, 0);
    EXPECT_EQ(second.at(6, 0), art::ink);
    Picture none;
    EXPECT_FALSE(rows.sprite("pot_3", none));
}

TEST_F(Rows, ACreatureKeepsItsFeetOnItsPlaceAndStrikesOnce)
{
    for (const std::string& frame : clip("slime_idle").frames)
        EXPECT_NEAR(footOf(picture(frame)), 0, 0.01f) << frame;
    EXPECT_TRUE(clip("slime_walk").loops);
    for (const char* once : {"slime_left", "slime_attack", "slime_hit", "slime_die"})
        EXPECT_FALSE(clip(once).loops) << once;
    EXPECT_EQ(clip("slime_attack").events.size(), 1u);
}

TEST_F(Rows, WhateverTheyDoLargeOnesStayWholeAndSparksBright)
{
    for (const std::string act : {"_idle", "_walk", "_appear", "_attack", "_hit", "_die"}) {
        for (const std::string& frame : clip("giant" + act).frames) {
            const Image image = picture(frame).image;
            for (int at = 0; at < std::max(image.width(), image.height()); ++at)
                EXPECT_FALSE(image.at(0, at).a || image.at(image.width() - 1, at).a || image.at(at, 0).a ||
                             image.at(at, image.height() - 1).a)
                    << frame;
        }
        for (const std::string& frame : clip("spark" + act).frames) {
            const Image image = picture(frame).image;
            for (int y = 0; y < image.height(); ++y)
                for (int x = 0; x < image.width(); ++x) EXPECT_NE(image.at(x, y), art::ink) << frame;
        }
    }
}

TEST_F(Rows, AStairItemLiesAsHighAsACoin)
{
    const float coin = -0.2f + footOf(art::pictureCalled("coin_turn_1")) * worldPerPixel;
    EXPECT_NEAR(-0.4f + footOf(picture(clip("candy_turn2").frames.front())) * worldPerPixel, coin, 0.04f);
    EXPECT_FALSE(clip("candy_get2").loops);
}

TEST_F(Rows, ALowGroundLeavesTheSkyFree)
{
    EXPECT_EQ(picture("yard").image.at(40, 30), rgb(0x0000ff));
    EXPECT_GT(picture("yard").image.at(40, 57).g, 128);
}

TEST_F(Rows, AnotherNameOfAClipMayHaveItsOwnTiming)
{
    const Clip quick = clip("quick_coin");
    EXPECT_EQ(quick.frames.front(), "coin_turn_1");
    EXPECT_FLOAT_EQ(quick.length(), 0.3f);
    EXPECT_FALSE(quick.loops);
    EXPECT_EQ(quick.events.at(0).number, 7);
    EXPECT_GT(picture("quick_coin").image.width(), 0);
}

TEST_F(Rows, ANoteHasItsPitch)
{
    const Samples note = art::soundOf({.tones = "sine 0 1 a4", .pitch = 2});
    int rises = 0;
    for (int i = 1; i < note.rate / 10; ++i) rises += note.data.at(i - 1) < 0 && note.data.at(i) >= 0;
    EXPECT_NEAR(rises, 88, 1);
}

TEST_F(Rows, NoNameIsGivenTwice)
{
    EXPECT_EQ(art::shelf().namesGivenTwice(), std::vector<std::string>{});
    rows.add(std::span(trialRows).last(1));
    EXPECT_EQ(rows.namesGivenTwice(), std::vector<std::string>{"quick_coin"});
}

namespace {
constexpr std::string_view common = "common"; // to all features

std::vector<std::string_view> namesWithArt()
{
    std::vector names{common};
    for (const Feature* feature : features())
        if (!feature->art->empty()) names.push_back(feature->name);
    return names;
}

std::span<const ArtRow> artOf(std::string_view name)
{
    return name == common ? art::commonRows() : *(*std::ranges::find(features(), name, &Feature::name))->art;
}

// Whether a name belongs to a character, a pet or a map. Rows are asked first, so one of that name would be
// seen in its place.
bool isOfTheCatalogues(const std::string& name)
{
    Picture picture;
    Clip clip;
    const bool isPainted = art::paintOutfitArt(name, picture) || art::paintCharacter(name, picture) ||
                           art::paintPet(name, picture) || art::paintMap(name, picture) ||
                           art::clipCustomPet(name, clip) || art::clipCharacter(name, clip) ||
                           art::clipPet(name, clip) || art::clipMap(name, clip);
    return isPainted && !clip.guessed && name != "ui_icon_shadow"; // that of a rival whom nobody knows
}

// One feature's pictures and clips: --gtest_filter='FeatureArt.*/shops'
class FeatureArt : public testing::TestWithParam<std::string_view>
{};

// A wrong paint, shape, part or wave logs an error, and that fails the test.
TEST_P(FeatureArt, CanBeMade)
{
    Assets assets("", std::make_shared<GamePainter>());
    for (const ArtRow& row : artOf(GetParam())) {
        for (const std::string& name : art::examplesOf(row)) EXPECT_TRUE(assets.knowsSprite(name)) << name;
        for (const std::string& name : art::clipsOf(row, art::split(row.name, ' ').front()))
            EXPECT_EQ(assets.originOfClip(name), Origin::Painted) << name;
        if (row.family || row.familyClips) continue;
        for (const std::string_view name : art::split(row.name, ' '))
            if (!row.person.empty())
                EXPECT_EQ(art::lookOf(name), art::spelledOut(row.person)) << name;
            else
                for (const char* end : {"", "_1", "_idle"})
                    EXPECT_FALSE(isOfTheCatalogues(std::string(name) + end)) << name << end;
    }
}

INSTANTIATE_TEST_SUITE_P(, FeatureArt, testing::ValuesIn(namesWithArt()),
                         [](const auto& test) { return std::string(test.param); });
}
