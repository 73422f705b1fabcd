#include "game/core/records/characters.h"
#include "game/kit/borrowed_selection.h"
#include "tests/support/hub_fixture.h"

class Borrowed : public HubTest
{
protected:
    BorrowedSelection& borrowed() { return *BorrowedSelection::Instance(); }
    int skinOf(CHAR_ID character) { return hub().CharacterPath.at(character).selectedSkinIndex; }
};

TEST_F(Borrowed, EverythingComesBackAsThePlayerHadIt)
{
    hub().setSelectMode(MODE_ID::HARD);
    hub().SelectMap = MAP_ID::MAP_PARK;
    hub().SelectCharacter = CHAR_ID::CHAR_ELF;
    hub().SelectPet = user().selectedPetID = PET_ID::PET_DOG;
    hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).selectedSkinIndex = 2;

    for (int round = 0; round < 2; ++round) { // the next round borrows again
        borrowed().borrowPlace(MODE_ID::EVENT_MODE, MAP_ID::MAP_BONUS);
        borrowed().borrowCharacter(CHAR_ID::CHAR_SALESMAN, 5 + round);
        borrowed().borrowPets(PET_ID::PET_WOLF);
    }
    EXPECT_EQ(hub().SelectMode, MODE_ID::EVENT_MODE);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_SALESMAN);
    EXPECT_EQ(skinOf(CHAR_ID::CHAR_SALESMAN), 6);
    EXPECT_EQ(user().selectedPetID, PET_ID::PET_WOLF);

    borrowed().giveBack();
    EXPECT_EQ(hub().SelectMode, MODE_ID::HARD);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_PARK);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_ELF);
    EXPECT_EQ(skinOf(CHAR_ID::CHAR_SALESMAN), 2);
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_DOG);
    EXPECT_EQ(user().selectedPetID, PET_ID::PET_DOG);
}

// Whoever chose after the run keeps that choice.
TEST_F(Borrowed, GivesBackOnlyWhatItHolds)
{
    borrowed().borrowPlace(MODE_ID::EVENT_MODE, MAP_ID::MAP_BONUS);
    borrowed().giveBack();
    hub().SelectMap = MAP_ID::MAP_PARK;
    hub().SelectCharacter = CHAR_ID::CHAR_ELF;
    borrowed().giveBack();
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_PARK);
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_ELF);
}

TEST_F(Borrowed, ADrawnCharacterIsDrawnAnew)
{
    hub().SelectCharacter = CHAR_ID::CHAR_ELF;
    hub().isSelectRandomCharacter = true;
    borrowed().borrowCharacter(CHAR_ID::CHAR_SALESMAN);
    borrowed().giveBackCharacter();
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_RANDOM);
}
