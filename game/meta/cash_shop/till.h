#pragma once
#include "game/kit/Popup.h"
#include "game/kit/store_button.h"
#include "game/kit/widgets.h"

#include <span>

// What the shops of this folder share.
namespace cash_shop {

// A balance that leads to more when it is touched.
CurrencyBar& purse(const Layout& ui, MONEY_TYPE money, Vec2 at, std::string_view name,
                   std::function<void()> more);

// Asks whether one thing is to be given for another. It pays nothing: `wanted` checks again and does.
class CashShopExchangePopupManager : public Popup
{
public:
    void initCashShopExchangePopup(const Price& price, const Reward& goods, Callback<> wanted);

private:
    void onSelectYesButton();
    Callback<> _completeClosePopup;
};
void askToExchange(const Price& price, const Reward& goods, Callback<> wanted);

// Brings its object to its place from the side, through a list of distances.
class SlideIn : public Component
{
public:
    void slide(float start, std::span<const float> positionList, Callback<> arrived);
    void frame() override;

private:
    std::span<const float> positions;
    Callback<> whenArrived;
    float _nowTime = 0;
    std::size_t _positionIndex = 0;
};

}
