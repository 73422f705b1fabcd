#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/core/singleton.h"

#include <optional>
#include <string>
#include <string_view>

// Some runs force their own mode, map, character or pets. What the player had chosen is remembered here and
// comes back after the run:
//
//     BorrowedSelection& selection = *BorrowedSelection::Instance();
//     selection.borrowPlace(MODE_ID::EVENT_MODE, MAP_ID::MAP_HALLOWEEN);
//     selection.borrowCharacter(CHAR_ID::CHAR_SALESMAN, 3);
//
// The reset after a run gives everything back; before a retry it keeps the mode, and the rest too where the
// rules say `keepsLoan`. Borrowing once more in between keeps the first memory. The save never learns of it.
class BorrowedSelection : public Singleton<BorrowedSelection>
{
public:
    void borrowPlace(MODE_ID mode, MAP_ID map, std::string_view event = {});
    void borrowMap(MAP_ID map); // for a mode that stays selected after its run
    void borrowCharacter(CHAR_ID character, int skinIndex = 0);
    void borrowPets(PET_ID pet, PET_ID subPet = PET_ID::PET_EMPTY);

    // The borrowed custom character is this stack of layers (LayerRig::name) instead of the player's outfit.
    void borrowFigure(std::string name) { figure = std::move(name); }
    const std::string& lentFigure() const { return figure; }
    std::string_view event() const { return runEvent; } // whose run it is; most have none

    void giveBackPlace();
    void giveBackMap();
    void giveBackCharacter();
    void giveBackPets();
    void giveBack();

    // The player has chosen anew during a loan: that is what comes back.
    void replaceOwn(MAP_ID map);
    void replaceOwn(CHAR_ID charID);
    void replaceOwn(PET_ID petID);
    void replaceOwnSkin(CHAR_ID charID, int skinIndex);

private:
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
    std::optional<MODE_ID> ownMode;
    std::optional<MAP_ID> ownMap;
    std::string_view runEvent;
    std::optional<Character> character;
    std::optional<Pets> pets;
    std::string figure;
};
