#pragma once
#include "game/core/ids/analytics.h"
#include "game/kit/Popup.h"
#include "game/kit/shop/ScoreHeader.h"
#include "game/kit/shop/offer.h"
#include "game/kit/unlock_animation.h"

#include <string>

class NewEffectManager;

// A shop that pages through a catalogue, one item at a time. It has balances, record bar, arrows and their
// keys, the main button with price, ticket and sale, the way to the shop of what is lacking, the confirm
// panel, the payment and its overlay. A shop of its own says what its item is:
//
//     void initHatShop() { buildShop({.title = text("모자", "Hats")}); showHat(hub().hat); }
//     void showHat(HAT_ID id)
//     {
//         hat = id;
//         const Page page = showPage(nameOf(id));
//         page.stage.sprite(pictureOf(id), {0, 100});
//     }
//
// Its buttons are called left, right, select (or buy, or locked), pay, collection, coinShop, gemShop, close.
class CatalogueShop : public Popup
{
public:
    void frame() override;
    void lateFrame() override;
    void onSelectClose() override; // the back key: puts back what was chosen before, and leaves

    void onSelectButtonTouch(); // selects what is owned; else asks, or leads to where the money is sold
    void onShopBuyButton();     // pays
    bool initActiveBuyButton(); // closes the confirm panel; false when it wasn't open

protected:
    struct Look
    {
        std::string_view title;
        std::string_view room = "shop_theatre"; // around the podium; none: the staircase is what is looked at
        bool tapOnlyCloses = true; // arrows and other buttons do nothing else while the confirm panel is open
        bool greysTooDear = false; // the main button, for somebody who hasn't got the price
        bool knowsDribble = true;  // the record bar has that mode's row
        CASH_SHOP_TYPE crystalTab = CASH_SHOP_TYPE::free; // for somebody short of crystals
    };
    void buildShop(const Look& look);

    // Where an item is shown. All of it goes with the next page.
    struct Page
    {
        Layout stage;   // from the middle of the podium's top: 440 wide between the arrows, 420 high
        Layout details; // between name and main button, 620 × 130
        Layout beside;  // right of the main button, for one round button
    };
    Page showPage(std::string_view name); // asks `offer` for the main button
    void showPackageButton(); // crystals for money, until that is sold out; goes with the next page
    void leave();             // to the lobby, with the selection as it stands

    // The handler of a button that the open confirm panel comes before.
    std::function<void()> afterPanel(std::function<void()> clicked);

    virtual Offer offer() const = 0;  // for the shown item, from the profile; asked again at each press
    virtual void page(int way) = 0;   // 1 or -1: shows the next one on offer
    virtual void select() = 0;        // makes the shown one the player's choice and flushes
    virtual void restoreChoice() = 0; // the shop is left without that
    virtual void unlock() = 0;        // hands it over, without a flush
    virtual void completeBuy() = 0;   // after the overlay: sounds, reports, and shows it again
    virtual void openCollection() = 0;
    virtual void completeCloseShop() {} // back from the coin or gem shop; the main button is fresh already
    virtual UNLOCK_ANIMATION_TYPE overlayOf(const Offer& paid,
                                            bool withTicket) const; // a ticket shows a coin

    Ref<ScoreHeader> header;
    Ref<NewEffectManager> collectionBadge;

private:
    void buildTop(const Layout& ui);
    void buildArrows(const Layout& stage);
    void showKeyHelp(const Layout& stage);
    void hideKeyHelp();
    void showMainButton();
    void showBuyPanel(const Offer& asked);
    void openShopOf(MONEY_TYPE money);
    void turnPage(int way);

    Look shopLook;
    Ref<Button> background; // a touch of it closes the confirm panel
    Ref<Object> stagePlace, cardPlace, stagePage, cardPage, mainButton, saleTag, arrowLights;
    Ref<Object> nameLabel, details, buyPanel, googlePlayTutorialPanel, packageButton;
    bool isUnlockAnim = false, hasLeft = false, isFirstPage = true;
};
