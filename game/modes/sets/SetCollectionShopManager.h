#pragma once
#include "game/kit/Popup.h"
#include "game/kit/scroll_grid.h"
#include "game/modes/sets/themes.h"

namespace sets {

// Sells a set for what its runs have found: one press asks, the second buys.
class SetCollectionShopManager : public Popup
{
public:
    void InitSetCollectionShopManager(SET_COLLECTION_ID id);

private:
    void initSetCollectionShopCell(const Layout& cell, const SetProduct& product);
    void BuyButton(const SetProduct& product, std::vector<Ref<Label>> notEnoughList);
    void BuyOkButton(const SetProduct& product);
    Routine CorBuffColorEffect();
    void paintShortPrices(Color color);

    const SetTheme* theme = nullptr;
    const SetProduct* asked = nullptr;
    Ref<ScrollGrid> cells;
    std::vector<Ref<Label>> shortPrices;
    Running corColorEffect;
};

}
