#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/core/singleton.h"

#include <optional>

// Some runs force their own mode, map, character or pets. What the player had chosen is remembered here and
// comes back after the run:
//
//     BorrowedSelection& selection = *BorrowedSelection::Instance();
//     selection.borrowPlace(MODE_ID::EVENT_MODE, MAP_ID::MAP_HALLOWEEN);
//     selection.borrowCharacter(CHAR_ID::CHAR_SALESMAN, 3);
//
// The reset after a run gives everything back, unless a retry is to play the same again. Borrowing once more
// in between keeps the first memory. The save never learns of it.
class BorrowedSelection : public Singleton<BorrowedSelection>
{
public:
    void borrowPlace(MODE_ID mode, MAP_ID map);
    void borrowCharacter(CHAR_ID character, int skinIndex = 0);
    void borrowPets(PET_ID pet, PET_ID subPet = PET_ID::PET_EMPTY);

    void giveBackPlace();
    void giveBackCharacter();
    void giveBackPets();
    void giveBack();

private:
    struct Place
    {
        MODE_ID mode{};
        MAP_ID map{};
    };
    struct Character
    {
        CHAR_ID chosen{};
        CHAR_ID lent{}; // whose own skin was replaced
        int lentSkin = 0;
    };
    struct Pets
    {
        PET_ID pet{}, subPet{};
    };
    std::optional<Place> place;
    std::optional<Character> character;
    std::optional<Pets> pets;
};
