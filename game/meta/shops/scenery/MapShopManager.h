#pragma once
#include "game/kit/shop/CatalogueShop.h"

// A shop whose goods are seen live behind it, on the staircase.
class LiveShop : public CatalogueShop
{
public:
    void hidden() override;

protected:
    void buildLiveShop(std::string_view title);
};

class MapShopManager : public LiveShop
{
public:
    void initMapShop();
    void selectedMap(MAP_ID mapID); // looks at one

private:
    Offer offer() const override;
    void page(int way) override;
    void select() override;
    void restoreChoice() override;
    void unlock() override;
    void completeBuy() override;
    void openCollection() override;
    void onSelectRizudoSkinButton();

    bool offersPackage = false; // from an event map on, until one that is owned
};
