/*
 * Runs the shop with its four tabs on one scrolling page. Choosing a tab, showing the video cell
 * and finishing a purchase all end in updateCell, which throws the page away and lets the current
 * tab's method fill it again. Those methods add their cells through nextCell, which keeps the
 * running length that the scroll view needs at the end.
 */
#include "game/meta/cash_shop/GemShopManager.h"

#include "game/core/GameData.h"
#include "game/kit/menus.h"
#include "game/kit/showcase.h"
#include "game/localisation/text.h"
#include "game/meta/cash_shop/packages.h"
#include "game/platform/purchases/purchases.h"
#include "game/profile/UserData.h"

namespace cash_shop {

void GemShopManager::updateGemShop(CASH_SHOP_TYPE cashShopType, Callback<> onCloseGemShop)
{
    closed = std::move(onCloseGemShop);
    // Published for others while the shop is open; onSelectClose takes it back.
    hub().gemShopUI = object();

    const Layout ui(*this);
    const Layout window =
        titledWindow(ui, {664, 1010}, text("상점", "Shop"), {.band = Kit::titleBandRed, .at = {0, 10}});
    currencyBar(moneyStrip(ui), {310, 2}, {customPoints, MONEY_TYPE::CRYSTAL, MONEY_TYPE::GEM});
    // The order of the captions must match the numbers of CASH_SHOP_TYPE and the table of methods
    // in updateCell, as a tab is passed on by its index.
    tabBar(window, {0, 402}, 628,
           {{text("젬", "Gems"), "gem"},
            {text("펫", "Pets"), "package"},
            {text("커스텀", "Custom"), "custom"},
            {text("무료", "Free"), "free"}},
           number(cashShopType), [this](int index) { _activeTap(CASH_SHOP_TYPE{index}); });
    window.sprite(Kit::windowList, {0, -53}, {628, 842});
    window.scroll(scrollView, {0, -53}, {620, 828});
    _activeTap(cashShopType);

    // The first visit clears the shop's mark as new, and the menus are refreshed to show it.
    if (!user().getOnOff(ONOFF_ID::IS_NEW_SHOP)) {
        user().updateOnOff(ONOFF_ID::IS_NEW_SHOP, true, true);
        refreshMenus();
    }
    if (const std::optional<PACKAGE_SHOP_ID> package = hub().getPackageShopID())
        ui.group("packagePlace", {270, -562})
            .root()
            .add<PackageShopButtonManager>()
            .initPackageShopButton(*package, PACKAGE_SHOP_BUTTON_POSITION::gemshop,
                                   {this, [this] { onSelectClose(); }}, {this, [this] { updateCell(); }});
    AnalyticsEventManager::getInstance()->sendTouch(ANALYTICS_EVENT_TOUCH_ID::cash_shop);
}

void GemShopManager::_activeTap(CASH_SHOP_TYPE type)
{
    _cashShopType = type;
    // Every change of tab starts without the video cell. This call also rebuilds the page, so no
    // further updateCell is needed.
    _showVideoCell(false);
}

void GemShopManager::_showVideoCell(bool isShown)
{
    hasVideoCell = isShown;
    updateCell();
}

void GemShopManager::updateCell()
{
    constexpr void (GemShopManager::*tabs[])() = {
        &GemShopManager::initCashShopGem, &GemShopManager::initCashShopPackage,
        &GemShopManager::initCashShopCustom, &GemShopManager::initCashShopCrystalFree};
    renewedGroup(Layout(*this, scrollView->content()), page, "page");
    // Must be zero before the tab is built, because nextCell adds to it and places cells by it.
    pageLength = 0;
    (this->*tabs[number(_cashShopType)])();

    // The tab has added no cell, so there is nothing left to sell and a panel says so.
    if (pageLength == 0) {
        const Layout empty = nextCell("noProductPanel", 760);
        empty.sprite("cash_sold_out", {0, 30});
        clipSprite(empty, "cash_sold_out_keeper", {110, -50});
        empty.sprite("cash_sold_out_counter", {0, -126});
        empty.label(text("모든 상품을 구매했어요!", "You have everything here!"), {0, -330},
                    within(Type::heading, {540, 60}));
    }
    scrollView->setLength(pageLength);
    scrollView->scrollTo(0);
}

// Below those before it, with the middle as its origin.
Layout GemShopManager::nextCell(std::string_view name, float height)
{
    // The length grows first, then half the height is added back to find the middle. Cells of 200
    // and 300 get their middles at -100 and -350, and so cover 0 to -200 and -200 to -500.
    pageLength += height;
    return Layout(*this, *page).group(name, {0, height / 2 - pageLength});
}

void GemShopManager::buyProduct(INAPP_ID product)
{
    // The result is ignored: the page is rebuilt either way, to agree with what is owned now.
    buyItem(product, {this, [this](bool) { updateCell(); }});
}

void GemShopManager::onSelectClose()
{
    hub().gemShopUI = nullptr;
    Popup::onSelectClose();
}

}
