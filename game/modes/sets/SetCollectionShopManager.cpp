#include "game/modes/sets/SetCollectionShopManager.h"

#include "game/kit/claims.h"
#include "game/kit/goods_preview.h"
#include "game/kit/widgets.h"
#include "game/modes/sets/popups.h"
#include "game/visuals/sounds.h"

namespace sets {
namespace {

constexpr Color plainPrice = rgb(0xffffff), shortPrice = rgb(0xff4848);

}

void SetCollectionShopManager::InitSetCollectionShopManager(SET_COLLECTION_ID id)
{
    theme = &themeOf(id);
    const Layout window =
        titledWindow(Layout(*this), {680, 1140}, text("세트 상점", "Set Shop"), {.band = theme->band});
    itemTotals(window, *theme, 462);
    cells = scrollGrid(window, {0, -60}, {.view = {640, 950}, .spacing = {204, 410}, .columns = 3},
                       static_cast<int>(theme->products.size()), [this](const Layout& cell, int index) {
                           initSetCollectionShopCell(cell.group("product" + std::to_string(index)),
                                                     theme->products[static_cast<std::size_t>(index)]);
                       });
}

void SetCollectionShopManager::initSetCollectionShopCell(const Layout& cell, const SetProduct& product)
{
    constexpr Vec2 buttonAt{0, -152}, buttonSize{172, 72};
    const bool completeBuy = isOwned(product.goods);
    cell.sprite(completeBuy ? Kit::windowCellOff : Kit::windowCell, {}, {198, 402});
    goodsKindSign(cell, product.goods, {0, 175}, {178, 32});
    goodsPreview(cell, product.goods, {0, 84}, {160, 136});
    cell.label(goodsName(product.goods), {0, -10}, within({.size = 22, .color = Type::ink}, {182, 48}));

    std::vector<Ref<Label>> notEnoughList;
    for (int index = 0; const Price& price : theme->pricesOf(product)) {
        const Layout line =
            cell.group("price" + std::to_string(index), gridCell(index, 1, {0, 41}, {0, -52}));
        line.sprite(Kit::panelNumber, {8, 0}, {150, 36});
        fittedSprite(line, price.money.icon(), {-62, 0}, {42, 40});
        Label& label = line.label(grouped(price.amount), {18, 0}, within(Type::onPicture, {110, 34}));
        if (!isAffordable(price)) notEnoughList.emplace_back(label);
        ++index;
    }

    if (completeBuy)
        cell.sprite("mission_tick", buttonAt).object().name = "complete";
    else if (asked == &product)
        cell.button(Kit::buttonGreen, buttonAt, [this, &product] { BuyOkButton(product); },
                    {.size = buttonSize, .caption = text("확인", "OK"), .captionSize = 28, .name = "buyOk"});
    else
        cell.button(notEnoughList.empty() ? Kit::buttonYellow : Kit::buttonGrey, buttonAt,
                    [this, &product, notEnoughList] { BuyButton(product, notEnoughList); },
                    {.size = buttonSize, .caption = text("구매", "Buy"), .captionSize = 28, .name = "buy"});
}

void SetCollectionShopManager::BuyButton(const SetProduct& product, std::vector<Ref<Label>> notEnoughList)
{
    if (theme->canBuy(product)) {
        asked = &product;
        settle();
        return cells->refresh();
    }
    stop(corColorEffect);
    paintShortPrices(plainPrice);
    shortPrices = std::move(notEnoughList);
    corColorEffect = run(&SetCollectionShopManager::CorBuffColorEffect);
    playSound("sound_setcollection_fail");
}

void SetCollectionShopManager::BuyOkButton(const SetProduct& product)
{
    buy(theme->pricesOf(product), {product.goods});
    asked = nullptr;
    cells->refresh();
}

Routine SetCollectionShopManager::CorBuffColorEffect()
{
    for (int flash = 0; flash < 3; ++flash) {
        co_await seconds(0.1f);
        paintShortPrices(shortPrice);
        co_await seconds(0.1f);
        paintShortPrices(plainPrice);
    }
}

void SetCollectionShopManager::paintShortPrices(Color color)
{
    for (const Ref<Label>& label : shortPrices)
        if (label) label->style.color = color;
}

}
