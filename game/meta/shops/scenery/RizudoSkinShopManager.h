#pragma once
#include "game/meta/shops/scenery/MapShopManager.h"

// The stairs skins. The profile's choice follows the one that is looked at, in memory only, while the hub
// remembers the one that was worn.
class RizudoSkinShopManager : public LiveShop
{
public:
    void initRizudoSkinShop();
    void selectedRizudoSkin(RIZUDO_ID rizudoID);

private:
    Offer offer() const override;
    void page(int way) override;
    void select() override;
    void restoreChoice() override;
    void unlock() override;
    void completeBuy() override;
    void openCollection() override;
};

Offer rizudoOffer(RIZUDO_ID rizudoID); // for crystals
