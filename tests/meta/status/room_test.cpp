#include "engine/assets.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/records/goods.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/status/room/StatusHomeFurnitureManager.h"
#include "game/meta/status/room/furniture.h"
#include "tests/support/game_test.h"

class Room : public GameTest
{
protected:
    bool enter() { return open("subMenu") && open("room"); }
    Sprite& piece(std::string_view slot) { return *find("homeBg/" + std::string(slot))->get<Sprite>(); }
    void browse(std::string_view button, int times)
    {
        while (times-- > 0) ASSERT_TRUE(open(button));
    }
};

TEST_F(Room, EveryPieceHasAPictureAndAllItsNames)
{
    const std::vector<std::string> stems[] = {
        {"wall_", "frame_"}, {"floor_", "table_"}, {"shelf_"}, {"bed_"}, {"deco_"}};
    LanguageMgr& languages = *LanguageMgr::Instance();
    for (const auto& [group, pieces] : hub().furnitureDic)
        for (const auto& [key, info] : pieces) {
            for (const std::string& stem : stems[number(group)])
                EXPECT_EQ(world().assets().knowsSprite(stem + info.furnitureID), key != "d1") << stem << key;
            for (int language = 0; language < 12; ++language) {
                languages.LanguageType = static_cast<LANGUAGE_TYPE>(language);
                EXPECT_NE(languages.getFurnitureName(group, key), "") << key;
            }
        }
    EXPECT_EQ(languages.getFurnitureName(FURNITURE_ID::WALL, "f1"), "");
}

TEST_F(Room, SellsAPieceOnceAndPlacesItOnlyWhenAsked)
{
    user().crystalCount = 79;
    ASSERT_TRUE(enter() && open("furniture"));
    browse("left", 12);
    EXPECT_EQ(textOf("nameLabel"), "Sky wall");
    EXPECT_TRUE(piece("wall").grey);
    EXPECT_TRUE(textOf("salePanel").find("200") != std::string::npos);
    ASSERT_TRUE(open("buy"));
    EXPECT_FALSE(isShown("confirm"));

    user().crystalCount = 80;
    ASSERT_TRUE(open("buy"));
    user().crystalCount = 79; // it is counted again at the press
    ASSERT_TRUE(open("confirm"));
    EXPECT_TRUE(piece("wall").grey);

    user().crystalCount = 200;
    ASSERT_TRUE(open("buy") && waitFor([this] { return canTap("confirm"); }) && tap("confirm"));
    EXPECT_FALSE(tap("confirm"));
    EXPECT_FALSE(piece("wall").grey);

    ASSERT_TRUE(restart() && enter());
    EXPECT_EQ(user().crystalCount, 120);
    EXPECT_EQ(piece("wall").spriteName(), "wall_normal");
    ASSERT_TRUE(open("furniture"));
    browse("right", 11);
    ASSERT_TRUE(open("place"));
    EXPECT_TRUE(canTap("furniture"));
    ASSERT_TRUE(restart() && enter());
    EXPECT_EQ(piece("frame").spriteName(), "frame_sky");
}

TEST_F(Room, ASetLightsUpExceptWhileTheShopIsOpen)
{
    for (const status::ThemedSet& set : status::themedSets()) {
        for (const FURNITURE_ID group : status::furnitureGroups)
            user().setSelectFurniture(group, std::string(set.keys[static_cast<std::size_t>(group)]), false);
        openScreen("room");
        for (const auto& animation : set.animations) EXPECT_TRUE(isShown(animation.clip)) << animation.clip;
        back();
    }
    for (const auto& [group, key] : {std::pair{0, "w18"}, {1, "f8"}, {2, "s17"}, {3, "b18"}, {4, "d16"}})
        user().setSelectFurniture(static_cast<FURNITURE_ID>(group), key, false);
    ASSERT_TRUE(enter());
    EXPECT_EQ(piece("floor").spriteName(), "floor_sand_on");
    EXPECT_EQ(piece("table").spriteName(), "table_sand");

    ASSERT_TRUE(open("furniture") && open("right") && open("bedTab") && open("right"));
    EXPECT_EQ(piece("wall").spriteName(), "wall_beach");
    EXPECT_FALSE(isShown("furniture_beach1"));
    tap("petTrophy");
    EXPECT_FALSE(isShown("trophy"));
    back();
    EXPECT_EQ(piece("bed").spriteName(), "bed_sunbed");
    EXPECT_TRUE(isShown("furniture_beach1"));
    back();
    EXPECT_TRUE(canTap("play"));
}

TEST_F(Room, SendsWhoeverLacksCoinsToTheCoinShop)
{
    user().coinCount = 4999;
    ASSERT_TRUE(enter() && open("furniture") && open("right") && open("buy"));
    EXPECT_FALSE(isShown("figures") || canTap("right"));
    back();
    EXPECT_TRUE(isShown("figures") && canTap("right"));
    EXPECT_EQ(user().coinCount, 4999);
}

TEST_F(Room, ShowsTheFirstPieceForOneItDoesntKnow)
{
    user().setSelectFurniture(FURNITURE_ID::BED, "b99", false);
    user().setSelectFurniture(FURNITURE_ID::DECO, "w2", false);
    ASSERT_TRUE(enter());
    EXPECT_EQ(piece("bed").spriteName(), "bed_normal");
    EXPECT_FALSE(isShown("homeBg/deco"));
}

TEST_F(Room, ItsShopTakesKeysOnAPc)
{
    hub().isGooglePlayPC = true;
    ASSERT_TRUE(enter() && open("furniture"));
    for (const Key key : {Key::Left, Key::Space, Key::Right}) pressKey(key);
    EXPECT_FALSE(isShown("confirm"));
    for (const Key key : {Key::Right, Key::Space}) pressKey(key);
    EXPECT_FALSE(canTap("confirm")) << "a hasty finger or key doesn't answer";
    ASSERT_TRUE(waitFor([this] { return canTap("confirm"); }));
    for (const Key key : {Key::Space, Key::Space}) pressKey(key);
    EXPECT_EQ(user().coinCount, coins - 5000);
    EXPECT_EQ(user().getSelectFurniture(FURNITURE_ID::WALL), "w3");
}

TEST_F(Room, GetsItsFiguresBackAfterTrophyAndPhoto)
{
    user().WaveScore = 300;
    ASSERT_TRUE(enter());
    EXPECT_EQ(piece("waveTrophy").spriteName(), "ui_status_trophy_wave_gold");
    for (const char* button : {"petTrophy", "frameRank", "bottomUI/share"}) {
        ASSERT_TRUE(open(button));
        ASSERT_TRUE(waitFor([this] { return !isShown("figures"); })) << button;
        ASSERT_TRUE(open("close"));
        EXPECT_TRUE(isShown("figures") && canTap("furniture")) << button;
    }
}

TEST_F(Room, APieceThatDoesNotLoopPlaysAgainAfterItsPause)
{
    Object& object = world().screen().addChild("piece");
    object.add<status::StatusHomeFurnitureManager>().initFurnitureAnimation("share_myroom", false, 2);
    const ClipPlayer& animator = *object.get<ClipPlayer>();
    for (int round = 0; round < 2; ++round) {
        ASSERT_TRUE(animator.isPlaying() && waitFor([&] { return !animator.isPlaying(); }));
        wait(1.9f);
        EXPECT_FALSE(animator.isPlaying());
        wait(0.2f);
    }
}
