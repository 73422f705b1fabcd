#pragma once
#include "game/kit/Popup.h"
#include "game/kit/scroll_grid.h"
#include "game/meta/pass/DuzazidePassManager.h"

namespace pass {

// The track with its two columns of rewards, and over it the panel that sells the pass.
class DuzazidePassPopupManager : public Popup
{
public:
    void InitDuzazidePassPopup();
    void OnShopPopup();

private:
    void showActiveButton();
    void InitRewardCell(const Layout& cell, int step);
    void layoutRewardButton(const Layout& cell, int step, BUTTON_TYPE side);
    void onSelectGetReward(int step, BUTTON_TYPE side);
    void onMessagePopup();

    void CloseShopPopup();
    void onSelectBuyButton();
    void _completePurchaseItem(bool isComplete);

    DuzazidePassManager track;
    Ref<ScrollGrid> rewardCells;
    Ref<Object> banner, activeButton, messagePopup, shopPopup;
};

}
