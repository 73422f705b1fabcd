#include "game/kit/borrowed_selection.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"

void BorrowedSelection::borrowPlace(MODE_ID mode, MAP_ID map, std::string_view event)
{
    runEvent = event;
    if (!ownMode) ownMode = hub().SelectMode;
    hub().setSelectMode(mode);
    borrowMap(map);
}

void BorrowedSelection::borrowMap(MAP_ID map)
{
    if (!ownMap) ownMap = hub().SelectMap;
    hub().SelectMap = map;
}

void BorrowedSelection::giveBackPlace()
{
    runEvent = {};
    if (ownMode) hub().setSelectMode(*std::exchange(ownMode, {}));
    giveBackMap();
}

void BorrowedSelection::giveBackMap()
{
    if (ownMap) hub().SelectMap = *std::exchange(ownMap, {});
}

// Somebody drawn at random counts as the random character, who is drawn anew for the next run.
void BorrowedSelection::borrowCharacter(CHAR_ID charID, int skinIndex)
{
    if (character) {
        hub().CharacterPath.at(character->lent).selectedSkinIndex = character->lentSkin;
    } else {
        character = Character{hub().isSelectRandomCharacter ? CHAR_ID::CHAR_RANDOM : hub().SelectCharacter};
    }
    int& skin = hub().CharacterPath.at(charID).selectedSkinIndex;
    character->lent = charID;
    character->lentSkin = skin;
    skin = skinIndex;
    hub().SelectCharacter = charID;
    hub().isSelectRandomCharacter = false;
}

void BorrowedSelection::giveBackCharacter()
{
    if (!character) return;
    hub().CharacterPath.at(character->lent).selectedSkinIndex = character->lentSkin;
    hub().SelectCharacter = character->chosen;
    character.reset();
    figure.clear();
}

void BorrowedSelection::borrowPets(PET_ID pet, PET_ID subPet)
{
    UserData& user = *UserData::Instance();
    if (!pets) pets = {hub().isSelectRandomPet ? PET_ID::PET_RANDOM : hub().SelectPet, user.selectedSubPetID};
    hub().SelectPet = user.selectedPetID = pet;
    user.selectedSubPetID = subPet;
    hub().isSelectRandomPet = false;
}

void BorrowedSelection::giveBackPets()
{
    if (!pets) return;
    UserData& user = *UserData::Instance();
    hub().SelectPet = user.selectedPetID = pets->pet;
    user.selectedSubPetID = pets->subPet;
    pets.reset();
}

void BorrowedSelection::giveBack()
{
    giveBackPlace();
    giveBackCharacter();
    giveBackPets();
}

void BorrowedSelection::replaceOwn(MAP_ID map)
{
    if (ownMap) ownMap = map;
}

void BorrowedSelection::replaceOwn(CHAR_ID charID)
{
    if (character) character->chosen = charID;
}

void BorrowedSelection::replaceOwn(PET_ID petID)
{
    if (pets) pets->pet = petID;
}

void BorrowedSelection::replaceOwnSkin(CHAR_ID charID, int skinIndex)
{
    if (character && character->lent == charID) character->lentSkin = skinIndex;
}
