#include "game/core/catalogue.h"
#include "game/core/ids/catalogue.h"
#include <gtest/gtest.h>

namespace {

struct Good
{
    std::string name;
    int sequence = 0;
    bool isActive = true;
};

}

TEST(Catalogue, KeepsTheOrderOfInsertionAndThePlacesOfItsRecords)
{
    Catalogue<MAP_ID, Good> maps;
    Good& winter = maps.set(MAP_ID::MAP_WINTER, {.name = "winter"});
    for (MAP_ID id : {MAP_ID::MAP_ARCADE, MAP_ID::MAP_CITY, MAP_ID::MAP_TREE})
        maps.set(id, {.name = "later"});
    maps.set(MAP_ID::MAP_WINTER, {.name = "snow"});

    std::vector<MAP_ID> order;
    for (const auto& [id, map] : maps) order.push_back(id);
    EXPECT_EQ(order,
              (std::vector{MAP_ID::MAP_WINTER, MAP_ID::MAP_ARCADE, MAP_ID::MAP_CITY, MAP_ID::MAP_TREE}));
    EXPECT_EQ(&maps.at(MAP_ID::MAP_WINTER), &winter);
    EXPECT_EQ(winter.name, "snow");
}

TEST(Catalogue, AnswersForIdentifiersThatItDoesNotHold)
{
    Catalogue<MAP_ID, Good> maps;
    maps.set(MAP_ID::MAP_CITY, {.name = "city"});
    for (int stranger : {-1, 1, 46, 1'000'000}) {
        EXPECT_EQ(maps.find(static_cast<MAP_ID>(stranger)), nullptr);
        EXPECT_EQ(maps.at(static_cast<MAP_ID>(stranger)).name, "");
    }

    Catalogue<std::string, Good> room;
    room.set("w1", {.name = "normal"});
    EXPECT_EQ(room.at("w1").name, "normal");
    EXPECT_EQ(room.find("w2"), nullptr);
}

TEST(Catalogue, AShopPagesRoundItsGoodsAndLeavesOutWhatIsNotOnOffer)
{
    Catalogue<int, Good> goods;
    for (int id : {7, 3, 9, 5}) goods.set(id, {});
    numberRows(goods);
    goods.at(9).isActive = false;
    EXPECT_EQ(nextOnOffer(goods, 3, 1), 5);
    EXPECT_EQ(nextOnOffer(goods, 5, 1), 7);
    EXPECT_EQ(nextOnOffer(goods, 7, -1), 5);
    for (auto& [id, good] : goods) good.isActive = id == 7;
    EXPECT_EQ(nextOnOffer(goods, 7, 1), 7);
}
