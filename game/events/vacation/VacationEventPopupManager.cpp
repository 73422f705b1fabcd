/*
 * Builds the exchange window and rebuilds its changing half after a tap. initVacationPopup makes
 * the frame and the scene once, then refresh renews the currency bar, the cells and the buy button
 * under `contents`. A tap on a cell only stores the choice and refreshes; the buy button spends
 * through exchange(), then closes the popup or refreshes it.
 */
#include "game/events/vacation/VacationEventPopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/goods_preview.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace vacation {
namespace {

constexpr Vec2 cellSpacing{308, 264}, firstRow{0, 20};

// Money comes without a panel, so it rises from its cell.
void showGain(const Layout& window, EVENT_REWARD id)
{
    // Takes the same columns, spacing and first row as the grid in refresh(), so the gain starts
    // over its own cell.
    const Layout gain = window.group("gain", gridCell(id, 2, cellSpacing, firstRow));
    gain.sprite(Kit::panelNumber, {}, {220, 72});
    fittedSprite(gain, rewardPicture(offers[id].reward), {-66, 0}, {56, 56});
    gain.label("+" + std::to_string(offers[id].reward.count), {30, 0}, Type::title);
    Object& risen = gain.root();
    risen.setOrder(1);
    risen.world().tweens().move(risen, risen.position + Vec2{0, 170}, 0.8f);
    // The fade ends after 0.6 + 0.3 = 0.9 seconds, later than the 0.8 second rise, so destroying
    // the object then cuts neither short.
    risen.world().tweens().fade(risen, 0, 0.3f, {.delay = 0.6f}, {&risen, [&risen] { risen.destroy(); }});
}

std::string stockText(EVENT_REWARD id)
{
    return text(id == COIN ? "남은수량 : " : "남은 수량 : ", "Left : ") + std::to_string(stockLeft(id));
}

}

void VacationEventPopupManager::initVacationPopup()
{
    const Layout ui = titledWindow(Layout(*this), {660, 1090}, text("여름방학 곤충 채집", "Summer Bug Hunt"),
                                   {.band = Kit::titleBandGreen});
    // Kept before refresh() is called, which hangs `contents` on it.
    window = ui.root();
    const Layout scene = ui.group("scene", {0, 322});
    clipSprite(scene, "ui_vacation_wood", {});
    characterFigure(scene, offers[CHARACTER].reward.charID, 0, {30, -140}, 1.8f);
    petFigure(scene, offers[PET].reward.petID, {200, -140}, 1.6f);
    refresh();
}

void VacationEventPopupManager::refresh()
{
    const Layout ui = renewedGroup(Layout(*this, *window), contents, "contents");
    currencyBar(ui, {280, 442}, {grasshoppersCaught});

    // The cell index is cast straight to EVENT_REWARD, so the rows of `offers` must keep the order
    // of the enum.
    grid(ui, std::ssize(offers), 2, cellSpacing, firstRow,
         [this](const Layout& cell, int index) { offerCell(cell, static_cast<EVENT_REWARD>(index)); });
    ui.button(Kit::buttonGreen, {0, -448}, [this] { onSelectBuyButton(); },
              {.size = {400, 112}, .caption = text("교환하기", "Exchange"), .captionSize = 38, .name = "buy"})
        .setUsable(_selectedEventReward && canExchange(*_selectedEventReward));
}

void VacationEventPopupManager::offerCell(const Layout& cell, EVENT_REWARD id)
{
    const Offer& offer = offers[id];
    const bool isSoldOut = stockLeft(id) == 0;
    const auto select = [this, id] {
        _selectedEventReward = id;
        refresh();
    };
    // The choice is tested first, so a cell that is both chosen and sold out still looks chosen.
    const std::string_view paper = _selectedEventReward == id ? Kit::windowCellOn
                                   : isSoldOut                ? Kit::windowCellOff
                                                              : Kit::windowCell;
    const Layout face(*this,
                      cell.button(paper, {}, select, {.size = {298, 254}, .name = offer.name}).object());
    const Layout goods = face.group("goods", {0, 10});
    if (offer.taken) {
        face.label(stockText(id), {0, 96}, within(Type::words, {260, 36}));
        fittedSprite(goods, heapPicture(offer.reward, 2), {-55, 0}, {120, 110});
        if (!isSoldOut) goods.label("x" + std::to_string(offer.reward.count), {68, 0}, Type::number);
    } else {
        face.label(goodsName(offer.reward), {0, 96}, within(Type::words, {260, 36}));
        goodsPreview(goods, offer.reward, {}, {200, 130});
    }
    amount(face, grasshoppersCaught.icon(), offer.price, {0, -86}, Type::heading);
    if (!isSoldOut) return;
    // Only the `goods` group is dimmed; the words, the price and the stamp hang on `face` beside
    // it.
    goods.root().alpha = 0.4f;
    const Layout mark = face.group("soldOut", {0, 10});
    mark.root().rotation = 8;
    mark.sprite(Kit::buttonRed, {}, {220, 66});
    mark.label(text("품절", "SOLD OUT"), {0, 5}, within(Type::number, {190, 44}));
}

void VacationEventPopupManager::onSelectBuyButton()
{
    // exchange() tests stock and price itself, so nothing below runs unless something was bought.
    if (!_selectedEventReward || !exchange(*_selectedEventReward)) return;
    hub().GameManager->playBuySound();
    // The gain hangs on the window and not on `contents`, so the refresh() below doesn't take it
    // away.
    if (offers[*_selectedEventReward].taken) showGain(Layout(*this, *window), *_selectedEventReward);
    if (hub().isAllSoldOutVacationEvent())
        onSelectClose();
    else
        refresh();
}

}
