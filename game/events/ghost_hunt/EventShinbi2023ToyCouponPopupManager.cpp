#include "game/events/ghost_hunt/EventShinbi2023ToyCouponPopupManager.h"

#include "engine/device.h"
#include "game/events/ghost_hunt/Ghost.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/partner_page.h"

namespace ghost_hunt {
namespace {

constexpr std::string_view couponString = "PLUMATRAXE"; // the same for everybody

void visit(ANALYTICS_CONVERSION_EVENT_TOUCH_ID touch, std::string_view address)
{
    AnalyticsEventManager::getInstance()->_sendFirebaseConversionEvent(enumName(touch));
    openPartnerPage(address);
}

void onSelectToyShopButton()
{
    visit(ANALYTICS_CONVERSION_EVENT_TOUCH_ID::event_shinbi_toy, "toy_shop_address");
}

void onSelectGhostHunterButton()
{
    visit(ANALYTICS_CONVERSION_EVENT_TOUCH_ID::event_shinbi_ghosthunter, "ghost_game_address");
}

void onSelectDuplication()
{
    setClipboard(std::string(couponString));
    showToast(text("쿠폰 번호를 복사했어요.", "The code was copied."));
}

void showToyPanel(const Layout& page)
{
    clipSprite(page, picture("toys"), {0, 130});
    page.label(text("마을의 귀신들이 장난감이 되었어요!\n장난감 가게에서 만나 보세요.",
                    "The village's ghosts have become toys!\nMeet them in the toy shop."),
               {0, -95}, within(Type::words, {540, 100}));
    buttonRow(page, {0, -240}, 420,
              {{text("구경하러 가기", "Visit the shop"), onSelectToyShopButton, Kit::buttonGreen, Kit::shop,
                "visit"}});
}

void showCouponPanel(const Layout& page)
{
    clipSprite(page, picture("coupon"), {0, 130});
    page.label(couponString, {40, 122}, within({.size = 44, .color = Type::ink}, {300, 60}));
    page.label(text("고스트 헌터 게임에서 이 번호를 입력하고\n선물을 받으세요.",
                    "For a gift, enter this code\nin the ghost hunter game."),
               {0, -95}, within(Type::words, {540, 100}));
    buttonRow(
        page, {0, -240}, 540,
        {{text("번호 복사", "Copy code"), onSelectDuplication, Kit::buttonBlue, {}, "copy"},
         {text("게임 보기", "See the game"), onSelectGhostHunterButton, Kit::buttonGreen, {}, "visit"}});
}

}

void EventShinbi2023ToyCouponPopupManager::layout(Layout& ui)
{
    titledWindow(ui, {620, 690}, text("귀신 마을 선물", "Village Gifts"), {.band = Kit::titleBandPurple})
        .group(pages, "page");
}

void EventShinbi2023ToyCouponPopupManager::initPopUp(POPUP_LIST popupList)
{
    (popupList == POPUP_LIST::coupon ? showCouponPanel : showToyPanel)(Layout(*this, *pages));
}

}
