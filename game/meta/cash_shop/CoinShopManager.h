#pragma once
#include "game/kit/shop/signs.h"
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

// Coins for gems.
class CoinShopManager : public RunPopup
{
public:
    static constexpr int ADCOLONY_MAX_COUNT = 10; // videos

    void updateCoinShop(Callback<> onCloseCoinShop);
    void frame() override;

    // Coins for a video, ten times in all and five minutes apart; offered once a video is loaded.
    void showVideoCell();
    void hideVideoCell() { layoutShop(false); }

private:
    void layoutShop(bool hasVideo);
    void layoutOffer(const Layout& cell, int index);
    void layoutVideo(const Layout& cell);
    void onSelectItem(int index);
    void _buyCoin(int index);
    void onSelectItemVideo();

    Ref<Object> shop, gemBgOn;
    Ref<Label> gemLabel, cellVideoTimeLabel;
    Ref<Button> videoButton;
    Ref<NeedBlink> needGems;
};

}
