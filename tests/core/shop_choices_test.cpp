#include "tests/support/hub_fixture.h"

using ShopChoices = HubTest;

TEST_F(ShopChoices, TheNinthFavouriteIsRefused)
{
    for (int id = 0; id < 8; ++id) EXPECT_TRUE(hub().setFavorite(CHAR_ID{id}));
    EXPECT_FALSE(hub().setFavorite(CHAR_ID{8}));
    EXPECT_TRUE(hub().setFavorite(CHAR_ID{3}));
    EXPECT_FALSE(hub().getIsFavorite(CHAR_ID{3}));
    EXPECT_TRUE(hub().setFavorite(CHAR_ID{8}));
}

TEST_F(ShopChoices, APackageIsOfferedUntilItIsSoldOut)
{
    user().updateOnOff(ONOFF_ID::IS_BUY_PACKAGE_STARTER, true, false);
    user().addEventByteData(EVENT_BYTE_ID::PACKAGE_CRYSTAL_COUNT, 3);
    user().addEventByteData(EVENT_BYTE_ID::PACKAGE_CUSTOMPOINT_COUNT, 2);
    EXPECT_EQ(hub().getPackageShopID(), PACKAGE_SHOP_ID::custompoint);
    user().addEventByteData(EVENT_BYTE_ID::PACKAGE_CUSTOMPOINT_COUNT, 1);
    EXPECT_FALSE(hub().getPackageShopID());
}
