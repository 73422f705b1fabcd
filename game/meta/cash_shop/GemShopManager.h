#pragma once
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

// The cash shop: gems, pets and outfits from the store, and what crystals can be changed for. A tab is built
// from the profile whenever it is opened or something was bought.
class GemShopManager : public Popup
{
public:
    void updateGemShop(CASH_SHOP_TYPE cashShopType, Callback<> onCloseGemShop);
    void onSelectClose() override;
    void updateCell();

    // Gems for a video, above the packs. The tab opens without this offer.
    void _showVideoCell(bool isShown);

private:
    void _activeTap(CASH_SHOP_TYPE type);
    Layout nextCell(std::string_view name, float height);
    void buyProduct(INAPP_ID product);

    // --- tabs.cpp
    void initCashShopGem();
    void layoutGemPack(const Layout& row, INAPP_ID product, float x);
    void layoutGemVideo();
    void onSelectVideoButton();
    void initCashShopPackage();
    void initCashShopCustom();
    void _addPackageCell(CUSTOM_PACKAGE_ID packageID);
    void initCashShopCrystalFree();
    void layoutSlot(const Layout& cell, SLOT_ID slot, const char* title);
    void layoutExchange(const Layout& cell, int crystals, const Reward& goods);

    CASH_SHOP_TYPE _cashShopType{};
    Ref<ScrollView> scrollView;
    Ref<Object> page;
    float pageLength = 0;
    bool hasVideoCell = false;
};

// The parts of a package, tried on by the player's own figure.
class CashShopCustomPreviewPopupManager : public Popup
{
public:
    void initCashShopCustomPreviewPopup(CUSTOM_PACKAGE_ID packageID);
};

}
