/*
 * Shows a ware and asks whether to buy it, or, when the balance falls short, tells how much is
 * missing and offers only a button that closes. The popup itself takes nothing from the balance:
 * the price is compared and shown, and a press on it closes the popup and then answers the
 * callback.
 */
#include "game/kit/claims.h"

#include "game/kit/Popup.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"

namespace {
class BuyPopup : public Popup
{
public:
    void initBuyPopup(std::string_view name, std::string_view picture, const Price& price, Callback<> wanted)
    {
        // Kept as a member because the press comes after this method has returned.
        buy = std::move(wanted);
        // A price of 500 with a balance of 320 leaves 180 missing and gives the red form; at 0 or
        // below the purchase is offered.
        const int missing = price.amount - balance(price);
        const Layout window = titledWindow(Layout(*this), {560, 660}, name,
                                           {.band = missing > 0 ? Kit::titleBandRed : Kit::titleBandGreen});
        showcase(window, {0, 126}, {480, 282}, "blue");
        fittedSprite(window, picture, {0, 126}, {420, 246});
        if (missing > 0) {
            window.label(text("이만큼 더 모아야 해요", "You still need"), {0, -56},
                         within(Type::words, {440, 44}));
            amount(window, moneyIcon(price), missing, {0, -116});
            window.button(Kit::buttonBlue, {0, -230}, [this] { onSelectClose(); },
                          {.size = {260, 92}, .caption = text("확인", "OK"), .name = "ok", .main = true});
            return;
        }
        window.label(text("구매할까요?", "Buy it?"), {0, -80}, within(Type::words, {440, 44}));
        priceButton(window, price, {0, -210},
                    [this] {
                        onSelectClose();
                        buy.answer();
                    },
                    "pay", {320, 112})
            .isMain = true;
        settle();
    }

    // Leaving by the shade closes the popup without answering buy.
    void closeOnShade()
    {
        Button& shade = *object().getBelow<Button>();
        shade.blocksOnly = shade.scales = false;
        shade.onClick = {this, [this] { onSelectClose(); }};
    }

private:
    Callback<> buy;
};
}

void showBuyPopup(std::string_view name, std::string_view picture, const Price& price, Callback<> buy,
                  bool closesBeside)
{
    BuyPopup& popup = instantiate<BuyPopup>("UI/buyPopup");
    popup.initBuyPopup(name, picture, price, std::move(buy));
    if (closesBeside) popup.closeOnShade();
}
