#include "game/core/records/pets.h"
#include "game/core/records/player_info.h"
#include "tests/support/game_test.h"

#include <numeric>

namespace {
class ServerRestore : public GameTest
{};

TEST_F(ServerRestore, SetsRecordsAddsMoneyAndUnlocksInOneWrite)
{
    const std::vector<int> cat = hub().PetPath.at(PET_ID{2}).evolutionList;
    const std::vector<int> third = hub().PetPath.at(PET_ID{3}).evolutionList;
    ASSERT_TRUE(user().updateItemData(R"({\"character\": [{"id": 40}, {"id": "41"}], "map": [{"id": 2}],
        "pet": [{"id": 1, "level": 0}, {"id": 2, "level": 1}, {"id": 3, "level": 5}],
        "best": 120, "hard": "77", "coin": 500, "gem": -10, "crystal": -1999999999, "pvp": 9, "weekly": 4,
        "characterskin": [{"12": 1, "40": 2}], "rizudo": [{"id": 9}], "button": [{"id": 2}],
        "emoticon": [{"id": 8}], "customhair": [{"id": 84}, {"id": 84}], "customacc1": [{"id": 18}],
        "customacc2": [{"id": 6}]})"));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(user().charDictionary.get(CHAR_ID{40}) && user().charDictionary.get(CHAR_ID{41}));
    EXPECT_TRUE(user().mapDictionary.get(MAP_ID{2}));
    EXPECT_EQ(user().petDictionary.get(PET_ID{1}), "1/0");
    EXPECT_EQ(user().getPetInfo(PET_ID{2}).count, cat.at(0));
    EXPECT_EQ(user().getPetInfo(PET_ID{3}).count, std::accumulate(third.begin(), third.end(), 0));
    EXPECT_EQ(user().BestScore, 120) << "also when it is lower";
    EXPECT_EQ(user().HardScore, 77);
    EXPECT_EQ(user().coinCount, coins + 500);
    EXPECT_EQ(user().gemCount, gems - 10);
    EXPECT_EQ(user().crystalCount, 0) << "a balance stops at nothing";
    EXPECT_EQ(localPlayer().winCount, 9);
    EXPECT_EQ(user().weeklyItemCount, 4);
    EXPECT_TRUE(hub().getIsUnlockSkin(CHAR_ID{40}, 2)) << "one that this game lacks refuses no document";
    EXPECT_EQ(std::ranges::count(user().charSkinIsUnlockDictionary[CHAR_ID{12}], 1), 1);
    EXPECT_TRUE(user().getIsUnlockRizudo(RIZUDO_ID{9}) && user().getIsUnlockButtonSkin(BUTTON_SKIN_ID{2}));
    EXPECT_TRUE(user().getIsUnlockEmoticon(EMOTICON_ID{8}));
    EXPECT_EQ(user().getCustomUnlockCount(CUSTOM_ID::hair, 84), 2);
    for (const int part : {6, number(CUSTOM_ACCESSORY2_ID::rudolph)})
        EXPECT_EQ(user().getCustomUnlockCount(CUSTOM_ID::accessory2, static_cast<std::uint8_t>(part)), 1);
}

TEST_F(ServerRestore, ADocumentThatIsWrongAnywhereChangesNothing)
{
    const std::string before = SaveData::Instance()->getSaveData();
    const std::string good = R"({"character": [{"id": 40}], "best": 1, "pet": [])";
    for (const char* rest :
         {"}", R"(, "map": [)", R"(, "map": 3})", R"(, "map": [{"id": 999}]})", R"(, "map": [{}]})",
          R"(, "map": [], "coin": 2147483648})", R"(, "map": [], "hard": -1})", R"(, "map": [], "pvp": 1.5})",
          R"(, "map": [], "characterskin": [{"0": -1}]})", R"(, "map": [], "custombest": [{"id": 256}]})"}) {
        EXPECT_FALSE(user().updateItemData(good + rest)) << rest;
        EXPECT_TRUE(SaveData::Instance()->getSaveData() == before) << rest;
    }
    EXPECT_TRUE(user().updateItemData(good + R"(, "map": []})"));
}
}
