#include "game/art/feature_art.h"
#include "game/art/painter.h"
#include "game/art/sound/score.h"
#include "game/kit/feature.h"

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

// Each once, quietly or in full, which is the same band.
TEST(Sound, EveryPieceLoopsWithoutAClickOrAGap)
{
    std::vector<std::string> names;
    for (const Piece& piece : pieces())
        names.push_back(std::string(piece.name) + (names.size() % 3 == 1 ? "_bgm_calm" : "_bgm"));
    for (const Feature* feature : features())
        for (const SoundRow& row : *feature->sounds)
            if (row.music) names.emplace_back(row.name);
    for (const std::string& name : names) {
        const Samples music = soundOf(name);
        ASSERT_TRUE(music.loops) << name;
        const auto second = static_cast<std::size_t>(music.rate), count = music.data.size();
        EXPECT_GE(count, 25 * second) << name;
        EXPECT_LE(count, 100 * second) << name;
        int widest = 0;
        for (std::size_t i = 1; i < second; ++i)
            widest = std::max(widest, std::abs(music.data[i] - music.data[i - 1]));
        EXPECT_LE(std::abs(music.data.front() - music.data.back()), widest) << name;
        double sum = 0;
        for (std::size_t from = 0; from + second < count; from += second) {
            const double level = loudness(music, from, second);
            EXPECT_GT(level, 500) << name << " is silent at " << from / second << " s";
            sum += level * level;
        }
        EXPECT_NEAR(std::sqrt(sum / static_cast<double>(count / second)), 3300, 500) << name;
        const auto [low, high] = std::ranges::minmax(music.data);
        EXPECT_TRUE(low > -30'500 && high < 30'500) << name;
        // The second round isn't the first again.
        EXPECT_FALSE(std::equal(music.data.begin(), music.data.begin() + static_cast<std::ptrdiff_t>(second),
                                music.data.begin() + static_cast<std::ptrdiff_t>(count / 2)))
            << name;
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
    EXPECT_NE(soundOf("sound_step").data, soundOf("sound_step2").data);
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
            for (std::size_t i = 0; i < line.size(); ++i) {
                if (line[i] == held) continue;
                EXPECT_TRUE(line[i] > -10 && line[i] < 13) << line[i] << " in tune " << seed;
                const bool isBetweenBeats = i % 2 == 1;
                EXPECT_TRUE(!isBetweenBeats || std::abs(line[i] - last) == 1)
                    << "a leap between the beats at " << i << " in tune " << seed;
                last = line[i];
            }
            EXPECT_EQ(last % 7, 0) << seed;
        }
}
