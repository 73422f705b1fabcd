#pragma once
#include "game/kit/shop/CatalogueShop.h"

// The two buttons of a run in each skin, to be looked at and pressed.
class ButtonSkinShopManager : public CatalogueShop
{
public:
    void initButtonSkinShop();
    void selectedButtonSkin(BUTTON_SKIN_ID buttonSkinID);

private:
    Offer offer() const override;
    void page(int way) override;
    void select() override;
    void restoreChoice() override {}
    void unlock() override;
    void completeBuy() override;
    void openCollection() override;
    UNLOCK_ANIMATION_TYPE overlayOf(const Offer& paid, bool withTicket) const override;
};
