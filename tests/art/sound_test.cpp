#include "game/art/painter.h"
#include "game/art/sound/score.h"

#include <gtest/gtest.h>

using namespace art;

static Samples soundOf(std::string_view name)
{
    GamePainter painter;
    Samples result;
    EXPECT_TRUE(painter.sound(name, result)) << name;
    return result;
}

static double loudness(const Samples& sound, std::size_t from, std::size_t count)
{
    double sum = 0;
    for (std::size_t i = from; i < from + count; ++i)
        sum += static_cast<double>(sound.data[i]) * sound.data[i];
    return std::sqrt(sum / static_cast<double>(count));
}

TEST(Sound, MusicLoopsWithoutAClickOrAGap)
{
    for (const std::string_view name :
         {"main_bgm", "main_bgm_calm", "pirate_bgm", "eventfight/sound_fight"}) {
        const Samples music = soundOf(name);
        ASSERT_TRUE(music.loops);
        const std::size_t second = 44'100, count = music.data.size();
        EXPECT_GE(count, 20 * second) << name;
        EXPECT_LE(count, 42 * second) << name;
        EXPECT_LT(std::abs(music.data.front() - music.data.back()), 2500) << name;
        for (std::size_t from = 0; from + second < count; from += second)
            EXPECT_GT(loudness(music, from, second), 500)
                << name << " is silent at " << from / second << " s";
        const auto [low, high] = std::ranges::minmax(music.data);
        EXPECT_TRUE(low > -32'000 && high < 32'000) << name;
    }
}

TEST(Sound, MapsHaveDifferentTunes)
{
    EXPECT_NE(soundOf("china_bgm").data, soundOf("winter_bgm").data);
    EXPECT_NE(soundOf("main_bgm").data, soundOf("main_bgm_calm").data);
}

TEST(Sound, EffectsAreKnownByPathAndFieldName)
{
    EXPECT_EQ(soundOf("StageMgr/soundCoin").data, soundOf("coin").data);
    EXPECT_NE(soundOf("step_left").data, soundOf("step_right").data);
    EXPECT_NE(soundOf("character/sound_elf").data, soundOf("character/sound_boxer").data);
    EXPECT_LT(soundOf("step").data.size(), 5000u); // seven steps a second don't blur
}

TEST(Sound, ComposedMelodiesStayInRangeAndEndAtHome)
{
    for (const int beats : {3, 4})
        for (std::uint32_t seed = 1; seed < 200; ++seed) {
            const Piece piece{.chords = "1645 1451 4163 4251", .beats = beats};
            const Line line = composeMelody(piece, seed);
            ASSERT_EQ(line.size(), static_cast<std::size_t>(16 * 2 * beats));
            int last = 0;
            for (const int degree : line)
                if (degree != held) {
                    EXPECT_TRUE(degree > -10 && degree < 13) << degree << " in tune " << seed;
                    last = degree;
                }
            EXPECT_EQ(last % 7, 0) << seed;
        }
}
