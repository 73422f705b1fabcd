#pragma once
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

enum class PACKAGE_SHOP_BUTTON_POSITION { main, gemshop, result, charactershop, customshop };

// One tab for each package that is still on sale. It closes when there is none.
class PackageShopPopupManager : public Popup
{
public:
    void initPackageShopPopup(PACKAGE_SHOP_ID shopID, Callback<> closePackageShop,
                              Callback<PACKAGE_SHOP_ID> completeBuyPackageItem = {});

private:
    void _updatePackageShop();
    void _activeItemPanel(PACKAGE_SHOP_ID shopID);
    void onSelectBuyButton();
    void onSelectStopWatchingToday();

    PACKAGE_SHOP_ID _shopID{};
    Callback<PACKAGE_SHOP_ID> _completeBuyPackageItem;
    Ref<Object> paper, itemPanel;
};

// Slides in from the nearer edge to the place of its object, and leads to a package.
class PackageShopButtonManager : public Component
{
public:
    // `removeButton` runs when a purchase leaves no package on sale, `closePackageShop` after every visit.
    void initPackageShopButton(PACKAGE_SHOP_ID shopID, PACKAGE_SHOP_BUTTON_POSITION position,
                               Callback<> removeButton, Callback<> closePackageShop);

private:
    void onSelectPackageButton();
    void _completeBuyPackageItem(PACKAGE_SHOP_ID shown); // after a purchase

    PACKAGE_SHOP_ID _packageShopID{};
    Callback<> _removePackageShopButton, _closePackageShop;
};

}
