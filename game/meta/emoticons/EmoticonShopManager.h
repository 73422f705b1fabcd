#pragma once
#include "game/core/records/goods.h"
#include "game/kit/Popup.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/shop/offer.h"

#include <array>

namespace emoticons {

// The three emoticons that the player takes into a race, and all that can be put in their place.
class EmoticonShopManager : public Popup
{
public:
    void initEmoticonShop();
    void onSelectClose() override;

private:
    void layoutSlot(EMOTICON_SLOT_ID slotID);
    void layoutCell(const Layout& cell, const EmoticonInfo& emoticon);
    void _updateInfoPanel();
    void refresh();

    void _selectSlot(EMOTICON_SLOT_ID slotID);
    void _selectCell(const EmoticonInfo& emoticon);
    void _setSlotEmoticon(EMOTICON_ID emoticonID);
    void onSelectPriceButton();
    void onSelectBuyBg();
    void onSelectBuyButton();

    std::vector<EmoticonInfo> _emoticonInfoList;
    std::optional<EmoticonInfo> selected;
    EMOTICON_SLOT_ID _selectedSlotID{};
    bool _isActiveBuyOn = false;

    Ref<Object> paper, infoPanel;
    std::array<Ref<Object>, 3> slots;
    Ref<ScrollGrid> cells;
};

}
