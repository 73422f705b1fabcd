#include "tests/support/game_test.h"

namespace {
class IslandReset : public GameTest
{};

TEST_F(IslandReset, TakesBackWhatTheIslandGaveAndNothingElse)
{
    user().updateCharUnlock(CHAR_ID::CHAR_ADRIFTPILOT, false);
    user().updatePetCount(PET_ID::PET_TRIBALTOTEM, 50, false);
    for (const int skin : {1, 4}) user().updateSkinUnlock(CHAR_ID::CHAR_SHERIFF, skin, false);
    user().updateRizudoUnlock(RIZUDO_ID::PETBOTTLE, false);
    user().setEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_RIGHT_EXP, 7);
    user().setEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL, 3);
    flushSave();
    hub()._initEventIsland();
    flushSave();
    ASSERT_TRUE(restart());
    EXPECT_FALSE(user().charDictionary.get(CHAR_ID::CHAR_ADRIFTPILOT));
    EXPECT_EQ(user().petDictionary.get(PET_ID::PET_TRIBALTOTEM), "0/0");
    const std::vector<int>& skins = user().charSkinIsUnlockDictionary[CHAR_ID::CHAR_SHERIFF];
    EXPECT_TRUE(std::ranges::count(skins, 1) && !std::ranges::count(skins, 4));
    EXPECT_FALSE(user().getIsUnlockRizudo(RIZUDO_ID::PETBOTTLE));
    EXPECT_EQ(user().getEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_ADRIFT_RIGHT_EXP), 0);
    EXPECT_EQ(user().getEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL), 3);
}
}
