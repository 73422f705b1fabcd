#pragma once
#include "game/core/records/characters.h"
#include "game/kit/shop/offer.h"
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

// The three characters of a set, each at 40 % off.
class CharacterSetSalePopupManager : public Popup
{
public:
    void initButtonCharacterSalePopup(int setNumber);

private:
    void RefreshBuyButton();
    void layoutBuyCell(const Layout& cell, CHAR_ID charID);
    void onShopSelectButton(CHAR_ID charID);
    void _buyCharacter(CHAR_ID charID);
    void _completeBuyCharacter(CHAR_ID charID);

    CharacterSetSaleInfo set;
    std::optional<CHAR_ID> asked; // whose cell waits for a yes
    Ref<Object> paper, cells;
};

// Beside every third result, while a set lacks a character.
void initCharacterSetSaleIcon(const Layout& place);

}
