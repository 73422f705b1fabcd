#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/price.h"
#include "game/meta/shops/ShopPopup.h"

#include <vector>

// Everybody who climbs: those who are here in colour, the others grey, with what brings them. Whoever is
// chosen stands in the lobby at once.
class CharacterShopManager : public ShopPopup
{
public:
    static bool hasNewCharacter(); // among those that it lists

    void layout(Layout& ui) override;
    void selectCharacter(CHAR_ID charID); // looks at somebody
    void onSelectButtonTouch();           // chooses who is looked at

private:
    void showCharacter();
    void showOwned(const Layout& ui);
    void showLocked(const Layout& ui);
    void showSkins(const Layout& ui);
    std::size_t chosen() const override;
    void choose(std::size_t index) override { selectCharacter(shownCharacters[index]); }
    void buildCell(const Layout& row, Vec2 at, std::size_t index) override;
    void askToBuy(const Price& price);
    void _buyCharacter(const Price& price);

    std::vector<CHAR_ID> shownCharacters;
    Ref<Object> previewPlace, preview;
    CHAR_ID shownID{};
    int _selectedSkinIndex = 0;
};
