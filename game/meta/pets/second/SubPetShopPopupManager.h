#pragma once
#include "game/kit/Popup.h"

#include <string_view>

namespace pets {

constexpr std::string_view subPetShopPath = "UI/SubPetShopPopupPrefab";

// Opens the slot of the second pet: for nothing with fifty pets, or by a purchase.
class SubPetShopPopupManager : public Popup
{
public:
    static constexpr int SUB_PET_UNLOCK_CONDITION = 50;

    void layout(Layout& ui) override;

private:
    void onSelectUnlockButton();
    void onSelectBuyButton();
};

}
