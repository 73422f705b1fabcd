#pragma once
#include "game/kit/shop/signs.h"
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

// Coins for gems.
class CoinShopManager : public RunPopup
{
public:
    void updateCoinShop(Callback<> onCloseCoinShop);
    void frame() override;

    // Coins for a video, ten times and five minutes apart. The shop opens without this offer.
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
