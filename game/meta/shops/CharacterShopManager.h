#pragma once
#include "game/core/ids/catalogue.h"
#include "game/meta/shops/unlock_goals.h"
#include "game/screens/Popup.h"

#include <vector>

class Label;
class ScrollView;

// Everybody who climbs: those who are here in colour, the others grey, with what brings them. Whoever is
// chosen stands in the lobby at once.
class CharacterShopManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void frame() override;
    void onSelectClose() override; // back to the lobby as it was

    void selectCharacter(CHAR_ID charID); // looks at somebody
    void onSelectButtonTouch();           // chooses who is looked at

private:
    void showCharacter();
    void showOwned(const Layout& ui);
    void showLocked(const Layout& ui);
    void showSkins(const Layout& ui);
    void buildRow(std::size_t row);
    void updateCells();
    void askToBuy(const Price& price);
    void _buyCharacter(const Price& price);

    std::vector<CHAR_ID> shownCharacters;
    std::vector<Ref<Object>> rows;
    Ref<ScrollView> list;
    Ref<Object> preview, details, previewPlace, detailsPlace;
    CHAR_ID shownID{};
    int _selectedSkinIndex = 0;
};
