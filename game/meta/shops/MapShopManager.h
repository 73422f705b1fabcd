#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/price.h"
#include "game/meta/shops/ShopPopup.h"

// The maps: the one looked at is seen live behind the panel.
class MapShopManager : public ShopPopup
{
public:
    void layout(Layout& ui) override;
    void hidden() override;
    void onSelectClose() override; // the lobby keeps the map that was chosen last

    void selectedMap(MAP_ID mapID); // looks at one
    void onMapSelectButtonTouch();  // chooses it

private:
    std::size_t chosen() const override;
    void choose(std::size_t index) override { selectedMap(shownMaps[index]); }
    void buildCell(const Layout& row, Vec2 at, std::size_t index) override;
    void showMap();
    void _buyMap(const Price& price);

    std::vector<MAP_ID> shownMaps;
};
