#include "engine/assets.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <unistd.h>

namespace {
struct OnePainter : Painter
{
    int painted = 0;
    bool sprite(std::string_view name, Picture& result) override
    {
        if (name != "coin") return false;
        ++painted;
        result = {.image = Image(4, 4, rgb(0xffcc00)), .pivot = {0.5f, 0}};
        return true;
    }
    bool clip(std::string_view name, Clip& result) override
    {
        if (name != "char_elf_left" && name != "char_elf_idle" && name != "Char_elf_idle") return false;
        result.frames = {name == "Char_elf_idle" ? "pet" : "a", "b"};
        return true;
    }
    bool sound(std::string_view, Samples&) override { return false; }
    void completeClip(std::string_view name, Origin origin, Clip& clip) override
    {
        clip.loops = origin == Origin::Plain;
        if (name.ends_with("_left")) clip.events = {{static_cast<int>(clip.frames.size()) - 1, 1}};
    }
};

struct Folder
{
    std::string path = testing::TempDir() + "vantrel_assets" + std::to_string(getpid());
    Folder() { std::filesystem::create_directories(path); }
    ~Folder() { std::filesystem::remove_all(path); }
};
}

TEST(Assets, EveryNameHasAPictureWhichIsMadeOnce)
{
    auto painter = std::make_shared<OnePainter>();
    Assets assets({}, painter);
    const Picture& coin = assets.sprite("Coin");
    EXPECT_EQ(&assets.sprite("Coin"), &coin);
    EXPECT_EQ(painter->painted, 1);
    EXPECT_TRUE(assets.knowsSprite("coin"));
    EXPECT_FALSE(assets.knowsSprite("nobody"));
    EXPECT_GT(assets.sprite("nobody").image.width(), 0);

    assets.forget("oin");
    assets.sprite("Coin");
    EXPECT_EQ(painter->painted, 3);
    EXPECT_EQ(assets.generation(), 1);
}

TEST(Assets, NamesThatDifferInCaseAreTwoThingsWhenThePainterKnowsBoth)
{
    Assets assets({}, std::make_shared<OnePainter>());
    EXPECT_EQ(assets.clip("char_elf_idle").frames.front(), "a");
    EXPECT_EQ(assets.clip("Char_elf_idle").frames.front(), "pet");
    EXPECT_EQ(assets.clip("CHAR_ELF_IDLE").frames.front(), "a");
}

TEST(Assets, BeyondTheBudgetTheOldestPicturesGoAndComeBackWhenAskedFor)
{
    Assets assets;
    const Picture& oldest = assets.sprite("oldest");
    const Color middle = oldest.image.at(10, 10);
    const std::size_t one = assets.pictureBytes();
    for (const char* name : {"older", "shown", "shown", "shown"}) {
        assets.dropUnused(3 * one);
        assets.sprite(name);
    }
    EXPECT_EQ(assets.pictureBytes(), 3 * one);

    assets.dropUnused(2 * one);
    EXPECT_FALSE(assets.isPainted("oldest"));
    EXPECT_TRUE(assets.isPainted("older"));
    assets.dropUnused(0);
    EXPECT_FALSE(assets.isPainted("older"));
    EXPECT_TRUE(assets.isPainted("shown"));

    EXPECT_EQ(&assets.sprite("oldest"), &oldest);
    EXPECT_EQ(oldest.image.at(10, 10), middle);
    EXPECT_EQ(assets.generation(), 0); // its textures still hold
}

TEST(Assets, WhatWillBeSeenSoonIsPaintedAhead)
{
    auto painter = std::make_shared<OnePainter>();
    Assets assets({}, painter);
    assets.prepare("coin");
    assets.prepare("coin");
    EXPECT_EQ(painter->painted, 0);
    while (assets.paintNext()) {
    }
    EXPECT_EQ(painter->painted, 1);
    assets.sprite("coin");
    EXPECT_EQ(painter->painted, 1);
}

TEST(Assets, AFileWinsAndADamagedOneDoesNot)
{
    const Folder folder;
    ASSERT_TRUE(Image(7, 5, rgb(0x112233)).savePng(folder.path + "/coin.png"));
    Assets good(folder.path, std::make_shared<OnePainter>());
    EXPECT_EQ(good.sprite("COIN").image.at(6, 4), rgb(0x112233));
    EXPECT_EQ(good.sprite("coin").pivot, (Vec2{0.5f, 0}));

    std::ofstream(folder.path + "/coin.png") << "not a picture";
    Assets damaged(folder.path, std::make_shared<OnePainter>());
    EXPECT_EQ(damaged.sprite("coin").image.at(0, 0), rgb(0xffcc00));
}

// Nothing may be lost of a loop, and the mixer plays any rate.
TEST(Assets, ASoundFileIsReadWholeAsOneChannelOfItsOwnRate)
{
    const Folder folder;
    constexpr std::uint32_t frames = 4800, rate = 48'000, bytes = frames * 4;
    std::ofstream file(folder.path + "/sound_step.wav", std::ios::binary);
    const auto number = [&file](std::uint32_t value, int size) {
        file.write(reinterpret_cast<const char*>(&value), size);
    };
    file << "RIFF";
    number(36 + bytes, 4);
    file << "WAVEfmt ";
    for (const auto& [value, size] : std::vector<std::pair<std::uint32_t, int>>{
             {16, 4}, {1, 2}, {2, 2}, {rate, 4}, {rate * 4, 4}, {4, 2}, {16, 2}})
        number(value, size);
    file << "data";
    number(bytes, 4);
    for (std::uint32_t i = 0; i < frames * 2; ++i) number(i % 2 ? 3000 : 1000, 2);
    file.close();

    const auto sound = Assets(folder.path).sound("Sound_Step");
    ASSERT_EQ(sound->data.size(), frames);
    for (const int value : {std::ranges::min(sound->data), std::ranges::max(sound->data)})
        EXPECT_NEAR(value, 2000, 1); // SDL rounds as the processor does
    EXPECT_EQ(sound->rate, static_cast<int>(rate));
}

TEST(Assets, ThePainterCompletesEachClipAlsoOneWithoutArt)
{
    Assets assets({}, std::make_shared<OnePainter>());
    const Clip& painted = assets.clip("Char_Elf_Left");
    EXPECT_EQ(painted.frames.size(), 2u);
    EXPECT_FALSE(painted.loops);
    EXPECT_EQ(painted.events.at(0).frame, 1);

    const Clip& plain = assets.clip("Char_X_Left");
    EXPECT_FLOAT_EQ(plain.length(), 0.5f);
    EXPECT_TRUE(plain.loops);
    EXPECT_EQ(plain.events.at(0).frame, 9);

    EXPECT_FLOAT_EQ(Assets().clip("char_x_left").length(), 0.5f);
}
