#include "engine/random.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"
#include "game/profile/saved_enums.h"
#include "tests/profile/older_save.h"

#include <gtest/gtest.h>

using Save = std::map<SAVE_DATA, std::string>;
using Text = std::string;

template <class T> T stored(const Save& save, SAVE_DATA key)
{
    T collection;
    EXPECT_TRUE(decodeCollection(save.at(key), collection)) << enumName(key);
    return collection;
}

TEST(SaveFormat, ReadsASaveOfAnOlderVersion)
{
    Save save;
    ASSERT_TRUE(decodeCollection(olderSave, save));
    EXPECT_EQ(save.at(SAVE_DATA::BEST_SCORE), "1234");

    using Flags = std::map<CHAR_ID, bool>;
    EXPECT_EQ(stored<Flags>(save, SAVE_DATA::USER_CHARACTER),
              (Flags{{CHAR_ID::CHAR_SALESMAN, false}, {CHAR_ID::CHAR_SHERIFF, true}}));

    // One text object stands for both pets without experience.
    using Texts = std::map<PET_ID, Text>;
    EXPECT_EQ(stored<Texts>(save, SAVE_DATA::USER_PET),
              (Texts{{PET_ID(0), "0/0"}, {PET_ID(1), "1/250"}, {PET_ID(2), "0/0"}}));

    // All empty lists share one empty array.
    using Lists = std::map<CHAR_ID, std::vector<int>>;
    EXPECT_EQ(stored<Lists>(save, SAVE_DATA::SKIN_ISUNLOCK),
              (Lists{{CHAR_ID(0), {}}, {CHAR_ID(1), {1, 2, 3, 4, 5}}, {CHAR_ID(2), {}}, {CHAR_ID(3), {7}}}));

    using Titles = std::map<CHAR_ID, std::vector<Text>>;
    EXPECT_EQ(stored<Titles>(save, SAVE_DATA::CHAR_TITLE_REWARD),
              (Titles{{CHAR_ID(1), {"best", "Größe", "best"}}}));

    using Pool = std::vector<CHAR_ID>;
    EXPECT_EQ(stored<Pool>(save, SAVE_DATA::RANDOM_CHARACTER_LIST),
              (Pool{CHAR_ID(0), CHAR_ID(3), CHAR_ID(1), CHAR_ID(2), CHAR_ID(3)}));
    using Bytes = std::vector<std::uint8_t>;
    EXPECT_EQ(stored<Bytes>(save, SAVE_DATA::EVENT_SEASON_PATTERN_DATA), (Bytes{3, 1, 2}));

    using Outfits = std::map<std::uint8_t, std::map<CUSTOM_ID, std::uint8_t>>;
    EXPECT_EQ(stored<Outfits>(save, SAVE_DATA::CUSTOM_FAVORITE),
              (Outfits{{0, {{CUSTOM_ID::body, 4}, {CUSTOM_ID::hair, 9}}}, {3, {{CUSTOM_ID::hair, 7}}}}));

    using Areas = std::map<WORLD_COUNTRY_ID, std::map<WORLD_LEVEL_ID, std::map<WORLD_STAGE_AREA_ID, bool>>>;
    EXPECT_EQ(stored<Areas>(save, SAVE_DATA::WORLD_CLOUD),
              (Areas{{WORLD_COUNTRY_ID::korea,
                      {{WORLD_LEVEL_ID::easy,
                        {{WORLD_STAGE_AREA_ID::area1, true}, {WORLD_STAGE_AREA_ID::area2, false}}}}}}));
}

template <class T> void expectRoundTrip(const T& collection)
{
    T read;
    ASSERT_TRUE(decodeCollection(encodeCollection(collection), read));
    EXPECT_EQ(read, collection);
}

TEST(SaveFormat, GivesBackWhatItWrote)
{
    expectRoundTrip(std::map<CHAR_ID, bool>{});
    expectRoundTrip(std::map<CHAR_ID, std::map<Text, std::int32_t>>{
        {CHAR_ID(1), {{"best", -3}, {"", 7}}}, {CHAR_ID(2), {}}, {CHAR_ID(5), {{"x", 1}}}});
    expectRoundTrip(std::map<CHAR_ID, std::vector<Text>>{{CHAR_ID(1), {"a", "b"}}, {CHAR_ID(2), {}}});
    expectRoundTrip(std::map<EMOTICON_SLOT_ID, EMOTICON_ID>{{EMOTICON_SLOT_ID::slot1, EMOTICON_ID(9)}});
    expectRoundTrip(std::vector<Text>{Text(300, 'x'), Text(70'000, 'y')});
    expectRoundTrip(std::vector<SLOT_ITEM_ID>{SLOT_ITEM_ID(3), SLOT_ITEM_ID(3)});
    expectRoundTrip(std::vector<std::int32_t>{-1, 2'000'000'000});
    expectRoundTrip(std::map<std::uint8_t, std::uint8_t>{{0, 255}, {255, 0}});
}

// Older versions read what is written here: an independent reader of the format accepted this very text.
TEST(SaveFormat, WritesTheOldFormToTheByte)
{
    const std::map<CHAR_ID, std::vector<std::int32_t>> skins{{CHAR_ID(1), {1, 2}}, {CHAR_ID(2), {}}};
    const std::string text = encodeCollection(skins);
    EXPECT_EQ(text, skinsInOldForm);

    const std::string smallest = encodeCollection(std::vector<std::uint8_t>{});
    EXPECT_EQ(fromBase64(smallest)->size(), 256u);
}

TEST(SaveFormat, ACollectionOfAnotherTypeIsRefused)
{
    const std::string flags = encodeCollection(std::map<CHAR_ID, bool>{{CHAR_ID(1), true}});
    std::map<CHAR_ID, std::int32_t> numbers{{CHAR_ID(7), 7}};
    std::map<CHAR_ID, Text> texts;
    std::vector<CHAR_ID> list;
    EXPECT_FALSE(decodeCollection(flags, numbers));
    EXPECT_FALSE(decodeCollection(flags, texts));
    EXPECT_FALSE(decodeCollection(flags, list));
    EXPECT_EQ(numbers.at(CHAR_ID(7)), 7) << "a refused text changes nothing";
    for (const char* text : {"", "AAAA", "A", "====", "not a save"})
        EXPECT_FALSE(decodeCollection(text, list)) << text;
}

// A list of one long text that is named again and again.
static Text repeatedText(std::int32_t times)
{
    const Text count(reinterpret_cast<const char*>(&times), sizeof times);
    Text stream = *fromBase64(encodeCollection(std::vector<Text>{Text(100'000, 'x')}));
    for (const std::string_view before :
         {std::string_view("\x09\2\0\0\0", 5), std::string_view("\x11\2\0\0\0", 5)})
        stream.replace(stream.find(before) + before.size(), count.size(), count);
    stream.resize(stream.rfind('x') + 1);
    for (std::int32_t i = 1; i < times; ++i) stream += std::string_view("\x09\3\0\0\0", 5);
    return toBase64(stream + '\x0b');
}

TEST(SaveFormat, ReferencesDontMultiplyAStreamWithoutBound)
{
    std::vector<Text> list;
    EXPECT_TRUE(decodeCollection(repeatedText(10), list));
    EXPECT_EQ(list.size(), 10u);
    EXPECT_FALSE(decodeCollection(repeatedText(10'000), list));
}

// Texts from a damaged file or a stranger: cut, changed and spliced, inside the Base64 and under it.
TEST(SaveFormat, DamagedTextsNeitherCrashNorHang)
{
    const std::string whole = olderSave;
    Save save;
    ASSERT_TRUE(decodeCollection(whole, save));
    std::vector<std::string> streams;
    for (const auto& [key, text] : save)
        if (text.size() > 200) streams.push_back(*fromBase64(text));

    Random random(7);
    constexpr int damagedTexts = 2'000;
    std::size_t accepted = 0;
    for (int i = 0; i < damagedTexts; ++i) {
        std::string stream = streams[i % streams.size()];
        const std::size_t used = stream.find_last_not_of('\0') + 1;
        const int changes = random.range(1, 4);
        for (int change = 0; change < changes; ++change) {
            const auto at = static_cast<std::size_t>(random.range(0, static_cast<int>(used)));
            switch (random.range(0, 5)) {
            case 0:
                stream[at] = static_cast<char>(random.next());
                break;
            case 1:
                stream[at] ^= static_cast<char>(1 << random.range(0, 8));
                break;
            case 2:
                stream.erase(at, static_cast<std::size_t>(random.range(1, 40)));
                break;
            case 3:
                stream.insert(at, stream.substr(stream.size() / 3, 40));
                break;
            default:
                stream.replace(at, 4, 4, '\xff');
            }
            if (stream.size() < used) stream.resize(used);
        }
        const std::string text = toBase64(stream);
        std::map<CHAR_ID, std::vector<std::int32_t>> skins;
        std::map<PET_ID, Text> pets;
        std::map<std::uint8_t, std::map<CUSTOM_ID, std::uint8_t>> outfits;
        std::map<WORLD_COUNTRY_ID, std::map<WORLD_LEVEL_ID, std::map<WORLD_STAGE_AREA_ID, bool>>> areas;
        std::vector<CHAR_ID> characters;
        std::map<CHAR_ID, std::vector<Text>> titles;
        accepted += decodeCollection(text, skins) + decodeCollection(text, pets) +
                    decodeCollection(text, outfits) + decodeCollection(text, areas) +
                    decodeCollection(text, characters) + decodeCollection(text, titles);
    }
    EXPECT_GT(accepted, 100u) << "the changes should leave some texts readable";
}
