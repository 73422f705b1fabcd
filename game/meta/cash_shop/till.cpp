#include "game/meta/cash_shop/till.h"

#include "engine/world.h"
#include "game/kit/figures.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"

namespace cash_shop {

CurrencyBar& purse(const Layout& ui, MONEY_TYPE money, Vec2 at, std::string_view name,
                   std::function<void()> more)
{
    Button& button = ui.button("menu_clear", at, std::move(more), {.size = {196, 76}, .name = name});
    const Layout on(button, button.object());
    CurrencyBar& bar = currencyBar(on, {88, 0}, {money});
    on.sprite("menu_plus", {-60, -16});
    return bar;
}

void CashShopExchangePopupManager::initCashShopExchangePopup(const Price& price, const Reward& goods,
                                                             Callback<> wanted)
{
    _completeClosePopup = std::move(wanted);
    const char* title = isAmount(goods) ? text("교환할까요?", "Exchange?") : text("구매할까요?", "Buy it?");
    const Layout window =
        titledWindow(Layout(*this), {580, 470}, title, {.band = Kit::titleBandGreen, .closes = false});
    const auto side = [&](const Reward& reward, float x, int size) {
        showcase(window, {x, 50}, {201, 222}, x < 0 ? "navy" : "purple");
        if (reward.type == MYSTERY_ITEM_TYPE::PET)
            petFigure(window, reward.petID, {x, 10}, 1);
        else
            fittedSprite(window, heapPicture(reward, size), {x, 80}, {120, 120});
        window.label(isAmount(reward) ? grouped(reward.count) : rewardText(reward), {x, -22},
                     within(isAmount(reward) ? Type::number : Type::onPicture, {184, 60}));
    };
    side(price.money.is(MONEY_TYPE::GEM) ? Reward::gems(price.amount) : Reward::crystals(price.amount), -150,
         1);
    window.sprite(Kit::arrowRight, {0, 50});
    side(goods, 150, 3);
    buttonRow(window, {0, -145}, 500,
              {{text("취소", "Cancel"), [this] { onSelectClose(); }, Kit::buttonGrey, {}, "no"},
               {text("확인", "OK"), [this] { onSelectYesButton(); }, Kit::buttonGreen, {}, "yes"}});
    settle();
}

void CashShopExchangePopupManager::onSelectYesButton()
{
    onSelectClose();
    _completeClosePopup.answer();
}

void askToExchange(const Price& price, const Reward& goods, Callback<> wanted)
{
    instantiate<CashShopExchangePopupManager>("UI/gemShopExchangePopupPrefab")
        .initCashShopExchangePopup(price, goods, std::move(wanted));
}

void SlideIn::slide(float start, std::span<const float> positionList, Callback<> arrived)
{
    positions = positionList;
    whenArrived = std::move(arrived);
    object().position.x = start;
}

void SlideIn::frame()
{
    constexpr float stepTime = 0.035f;
    _nowTime += world().time.realDelta;
    if (_nowTime < stepTime) return;
    _nowTime = 0;
    if (_positionIndex < positions.size())
        object().position.x = positions[_positionIndex++];
    else
        whenArrived.answer();
}

}
