#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <vector>

namespace gacha {

constexpr int GACHA_PRICE = 2000, CHARACTER_GACHA_PRICE = 3500;

enum class ITEM_POPUP_TYPE { ITEM, CHARACTER };

std::vector<CHAR_ID> candidates(); // whom a character draw can still give

// Sells draws of an item or a character for coins.
class GachaPopupManager : public Popup
{
public:
    void initGachaPopup();
    void onSelectClose() override;

private:
    void _updateCharacterGetPrice();
    void onSelectGet(ITEM_POPUP_TYPE type);
    void draw(ITEM_POPUP_TYPE type);

    Ref<Object> counter, offers;
};

// Tells a Korean player what a draw gives, before it is paid.
class GachaItemPopupManager : public Popup
{
public:
    void showItemPopup(ITEM_POPUP_TYPE type, Callback<> yes);
};

}
