#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/shop/offer.h"
#include "game/meta/cash_shop/till.h"

namespace cash_shop {

// The golden pig or the animal trainer for four fifths of the gems.
class FeaturedPopupManager : public Popup
{
public:
    void updateFeaturedPopup(FEATURED_TYPE type);

private:
    Offer offer() const;
    void showMainButton();
    void onSelectBuyButton();
    void onSelectGemBuyButton();

    Reward goods;
    Ref<Object> paper, selectBuyButton;
};

// Makes that offer in place of the third or the sixth advert, if one is due, and says whether it did. The
// result screen doesn't ask.
bool _isShowFeaturedPopup();

// Announces the robot that the store has delivered.
class GppRewardPopupManager : public Popup
{
public:
    void initGppRewardPopup();
    void onSelectClose() override;

private:
    void onSelectButton();
    bool _isActivePopup = false;
};

}
