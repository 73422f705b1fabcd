#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <optional>

class ScrollGrid;

// Every stairs skin, also those that their shop keeps off show, to buy for crystals and to wear without
// leaving the map shop.
class RizudoSkinPopupManager : public Popup
{
public:
    void initRizudoSkinPopup(Callback<> completeClosePopup); // told only when another one is worn
    void onSelectClose() override;
    void _selectCell(RIZUDO_ID rizudoID);

private:
    void updateCell(const Layout& ui, RIZUDO_ID rizudoID);
    void _updateInfoPanel();
    void onSelectPriceButton();
    void onSelectBuyButton();
    void _hideBuyBg();
    void onSelectEquipButton();

    std::optional<RIZUDO_ID> _selectRizudoID; // none until a cell is touched
    RIZUDO_ID _nowRizudoID{};
    Callback<> _completeClosePopup;
    Ref<ScrollGrid> cells;
    Ref<Object> infoPlace, infoPanel, buyBg;
};
