#include "game/events/summer2021/event.h"
#include "game/kit/borrowed_selection.h"
#include "tests/support/game_test.h"

namespace summer2021 {
namespace {

class Summer2021 : public GameTest
{
protected:
    bool openEvent() { return open("newsMenu") && open("summer2021"); }

    // With a second press, and the back key while the hammer falls.
    bool forge()
    {
        if (!open("make")) return false;
        tap("make");
        back();
        return takeReward();
    }

    void fillMaterials(int count)
    {
        for (int id = 0; id < number(Material::max); ++id) material(Material{id}).set(count);
    }

    int allMaterials()
    {
        int total = 0;
        for (int id = 0; id < number(Material::max); ++id) total += material(Material{id}).get();
        return total;
    }
};

TEST_F(Summer2021, EquipmentOpensDungeonAfterDungeonUpToTheLastReward)
{
    constexpr std::string_view tabs[] = {"weapon", "helmet", "armor", "shield", "accessory", "reward"};
    constexpr int attack[] = {10, 20, 35, 46, 55};
    fillMaterials(1000);
    ASSERT_TRUE(openEvent());
    for (int level = 0; level < dungeonCount; ++level) {
        if (level > 0) {
            ASSERT_TRUE(open("dungeon"));
            EXPECT_EQ(isShown("level5"), level == 4);
            ASSERT_TRUE(open("level" + std::to_string(level + 1)) && open("unlock") && open("ok"));
            EXPECT_EQ(hub().eventSummer2021ItemNewList.size(), (std::array{0u, 7u, 8u, 6u, 7u}[level]));
            back();
        }
        ASSERT_TRUE(open("window/shop"));
        for (int tab = 0; tab < 6; ++tab) {
            ASSERT_TRUE(open(tabs[tab]));
            int index = 0;
            for (const ShopItem* item : listedItems(ShopTab{tab})) {
                const std::string cell = "item" + std::to_string(index++);
                if (number(item->from) == level) {
                    ASSERT_TRUE(open(cell) && forge()) << tabs[tab] << cell;
                }
            }
        }
        back();
        EXPECT_EQ(getCharacterAttackPoint(), attack[level]);
    }
    ASSERT_TRUE(restart());
    for (const ShopItem& item : shopItems) EXPECT_EQ(isDone(item), !isAmount(item.reward()));
    EXPECT_EQ(material(Material::star).get(), 1000 - 122);

    ASSERT_TRUE(open("newsMenu") && isShown("summer2021"));
    back();
    for (const ShopItem& item : shopItems)
        while (make(item)) {
        }
    EXPECT_TRUE(open("newsMenu") && !isShown("summer2021")) << "all is won";
}

TEST_F(Summer2021, AnExplorationIsPaidOnceAndSurvivesAKill)
{
    swords.set(149);
    ASSERT_TRUE(openEvent() && open("dungeon") && open("level2"));
    EXPECT_FALSE(canTap("unlock"));
    ASSERT_TRUE(open("level1") && open("explore"));
    tap("explore");
    back();
    ASSERT_TRUE(open("ok"));
    EXPECT_EQ(swords.get(), 99);
    const int first = allMaterials();
    EXPECT_TRUE(first >= 2 && first <= 4) << first;

    ASSERT_TRUE(open("explore") && restart());
    EXPECT_EQ(swords.get(), 49);
    EXPECT_GE(allMaterials(), first + 2);
    openScreen("summer2021-dungeons");
    EXPECT_FALSE(canTap("explore"));
}

TEST_F(Summer2021, AHardDungeonMostlyFailsAndKeepsItsRareFinds)
{
    getDungeonIsUnlockDataID(DungeonID::level2).set(true);
    swords.set(75 * 100);
    int failures = 0;
    while (const auto result = explore(DungeonID::level2)) failures += result->grade == Grade::fail;
    EXPECT_NEAR(failures, 70, 15);
    EXPECT_EQ(allMaterials(), 200 - failures);
    EXPECT_EQ(material(Material::soul).get(), 0);
}

TEST_F(Summer2021, AStockRunsOutAndOffersNoButton)
{
    getDungeonIsUnlockDataID(DungeonID::level2).set(true);
    ProfileNumber(EVENT_BYTE_ID::EVENT_SUMMER2021_REWARD_COIN_COUNT).set(19);
    fillMaterials(50);
    const int coins = user().coinCount;
    openScreen("summer2021-shop");
    ASSERT_TRUE(open("reward") && open("item1") && forge());
    ASSERT_TRUE(open("item0") && canTap("make") && open("item1"));
    EXPECT_FALSE(isShown("make"));
    EXPECT_EQ(user().coinCount, coins + 1000);
    EXPECT_EQ(allMaterials(), 493);
}

TEST_F(Summer2021, TheWarriorClimbsAndThePlayersChoiceComesBack)
{
    ProfileNumber(EVENT_BYTE_ID::EVENT_SUMMER2021_HELMET_ID).set(250); // no such part
    const CHAR_ID own = hub().SelectCharacter;
    openScreen("summer2021");
    ASSERT_TRUE(open("dailyPlays/play") && climb(3));
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_DRAGONTOWER);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_CUSTOM);
    EXPECT_EQ(BorrowedSelection::Instance()->lentFigure(), "custom[0=10,1=137]");
    ASSERT_TRUE(open("pause") && open("home"));
    EXPECT_EQ(hub().SelectCharacter, own);
    EXPECT_EQ(BorrowedSelection::Instance()->lentFigure(), "");
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 9) << "only a video gives plays back";
}

TEST_F(Summer2021, SwordsFromTheTowerPayForAnExploration)
{
    ASSERT_TRUE(openEvent() && open("dailyPlays/play"));
    ASSERT_TRUE(climb(100) && finishRun());
    wait(1);
    const int found = swords.get();
    EXPECT_TRUE(found >= 50 && found == hub().limitedItemCount) << found;
    ASSERT_TRUE(open("multiply") && watchAdvert());
    EXPECT_EQ(swords.get(), 2 * found);
    EXPECT_FALSE(canTap("multiply"));

    ASSERT_TRUE(open("home") && openEvent() && open("dungeon") && open("explore") && open("ok"));
    EXPECT_EQ(swords.get(), 2 * found - 50);
    EXPECT_GE(allMaterials(), 2);
    fillMaterials(10);
    back();
    ASSERT_TRUE(open("window/shop") && open("item0") && forge());
    EXPECT_TRUE(isDone(shopItems.front()));
}
}
}
