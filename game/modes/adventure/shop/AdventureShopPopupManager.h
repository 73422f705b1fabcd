#pragma once
#include "game/kit/Popup.h"
#include "game/modes/adventure/shop/goods.h"

#include <optional>

class ScrollGrid;

namespace adventure {

constexpr std::string_view shopPath = "Event/EventAdventure/AdventureShopPopupPrefab";

// The merchant of the hub's present map, who takes diamonds. A price turns into an OK button, and that buys.
class AdventureShopPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void initAdventureShopItemCell(const Layout& cell, const AdventureShopItemInfo& entry);
    void onSeletBuybutton(const Reward& item);
    void onSelectbuyOkButton(AdventureShopItemInfo entry);

    std::vector<AdventureShopItemInfo> adventureItemList;
    std::optional<Reward> asked; // its cell shows the OK button
    Ref<ScrollGrid> cells;
};

}
