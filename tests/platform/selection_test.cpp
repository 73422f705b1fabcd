#include "tests/support/hub_fixture.h"

using enum CHAR_ID;

namespace {
class Choosing : public HubTest
{};

TEST_F(Choosing, WhatWasWonIsOwnedWornAndThereNextTime)
{
    const auto& skins = [&]() -> auto& { return user().charSkinIsUnlockDictionary[CHAR_BOXER]; };
    hub().changeSelectCharacter(CHAR_BOXER);
    hub().changeSelectSkin(CHAR_BOXER, 2);
    hub().changeSelectSkin(CHAR_BOXER, 2);
    EXPECT_EQ(std::ranges::count(skins(), 2), 1);
    hub().changeSelectPet(PET_ID::PET_DOG);
    EXPECT_FALSE(hub().getIsUnlockMap(MAP_ID::MAP_JUNGLE));
    hub().changeSelectMap(MAP_ID::MAP_JUNGLE);

    start();
    EXPECT_EQ(hub().SelectCharacter, CHAR_BOXER);
    EXPECT_EQ(hub().CharacterPath.at(CHAR_BOXER).selectedSkinIndex, 2);
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_DOG);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_JUNGLE);
    EXPECT_TRUE(hub().getIsUnlockMap(MAP_ID::MAP_JUNGLE));
}

TEST_F(Choosing, RandomPlayDrawsWhoHasNotHadATurn)
{
    for (auto& [charID, isOwned] : user().charDictionary)
        isOwned = charID == CHAR_SALESMAN || charID == CHAR_BOXER || charID == CHAR_RANDOM;
    user().randomCharacterList = {CHAR_SALESMAN};
    for (int draw = 0; draw < 20; ++draw) EXPECT_EQ(hub().getRandomNextCharacter(), CHAR_BOXER);
    user().randomCharacterList.push_back(CHAR_BOXER);
    EXPECT_EQ(hub().getRandomNextCharacter(), std::nullopt);

    for (const auto& [level, stairs] :
         {std::pair{0, 500}, {9, 500}, {10, 1000}, {19, 1000}, {20, 1500}, {35, 2000}})
        EXPECT_EQ(hub().getRandomTotal(level), stairs) << level;
    for (const auto& [level, stairs] : {std::pair{9, 2000}, {10, 4000}, {20, 6000}})
        EXPECT_EQ(hub().getRandomPetTotal(level), stairs) << level;
}
}
