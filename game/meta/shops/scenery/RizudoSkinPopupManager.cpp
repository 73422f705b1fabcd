#include "game/meta/shops/scenery/RizudoSkinPopupManager.h"

#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/shop/signs.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/shops/scenery/GoodsCollection.h"
#include "game/meta/shops/scenery/RizudoSkinShopManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void RizudoSkinPopupManager::initRizudoSkinPopup(Callback<> completeClosePopup)
{
    _completeClosePopup = std::move(completeClosePopup);
    _nowRizudoID = user().selectedRizudoID;
    const Layout window = titledWindow(Layout(*this), {660, 960}, text("계단 스킨", "Stair Skins"));
    currencyBar(window, {100, 386}, {MONEY_TYPE::CRYSTAL});
    cells = scrollGrid(window, {0, 30}, {.view = {610, 630}, .spacing = {189, 130}, .columns = 3},
                       static_cast<int>(hub().RizudoPath.size()), [this](const Layout& ui, int index) {
                           updateCell(ui, hub().RizudoPath.row(index).key);
                       });
    window.group(infoPlace, "infoPlace", {0, -372});
}

void RizudoSkinPopupManager::updateCell(const Layout& ui, RIZUDO_ID rizudoID)
{
    const RizudoInfo& skin = hub().RizudoPath.at(rizudoID);
    const bool isOwned = rizudoOffer(rizudoID).state == Offer::State::Owned;
    const auto paper = rizudoID == _selectRizudoID ? Kit::windowCellOn
                       : isOwned                   ? Kit::windowCell
                                                   : Kit::windowCellOff;
    Button& cell = ui.button(paper, {}, [this, rizudoID] { _selectCell(rizudoID); },
                             {.size = {181, 122}, .name = skin.name});
    const Layout face(*this, cell.object());
    if (rizudoID == RIZUDO_ID::DEFAULT)
        face.label(text("기본", "Default"), {0, 4}, Type::words);
    else
        face.sprite("ui_rizudo_icon_" + skin.name, {0, 4}, {148, 80}).grey = !isOwned;
    if (rizudoID == user().selectedRizudoID) face.group("equipped").sprite(Kit::checkOn, {66, 38}, {44, 44});
    if (!isOwned && skin.sale > 0) saleMark(face, {62, 34});
}

void RizudoSkinPopupManager::_selectCell(RIZUDO_ID rizudoID)
{
    _selectRizudoID = rizudoID;
    cells->refresh();
    _updateInfoPanel();
}

void RizudoSkinPopupManager::_updateInfoPanel()
{
    const Layout ui = renewedGroup(Layout(*this, *infoPlace), infoPanel, "info");
    const bool isDefault = _selectRizudoID == RIZUDO_ID::DEFAULT;
    const Vec2 at{isDefault ? 0.0f : 170.0f, 0}, size{260, 104};
    if (!isDefault) {
        const RizudoInfo& skin = hub().RizudoPath.at(*_selectRizudoID);
        ui.sprite("ui_rizudo_icon_" + skin.name, {-244, 4});
        ui.label(skin.getNameText(), {-74, 4}, within(Type::words, {206, 104}));
    }
    const Offer offer = rizudoOffer(*_selectRizudoID);
    if (offer.state == Offer::State::Owned) {
        ui.button(Kit::buttonGreen, at, [this] { onSelectEquipButton(); },
                  {.size = size, .caption = text("선택", "Choose"), .name = "equip", .main = true});
        return;
    }
    priceButton(
        ui, offer.due(), at, [this] { onSelectPriceButton(); }, "price", size);
    if (offer.sale > 0) formerPrice(ui, at + Vec2{0, 68}, offer.formerPrice);
}

void RizudoSkinPopupManager::onSelectPriceButton()
{
    const Offer offer = rizudoOffer(*_selectRizudoID);
    if (buyBg || !isAffordable(offer.due())) return;
    const Layout ui = Layout(*this).group(buyBg, "buyPanel");
    Button& backdrop = *ui.shade(0.5f).get<Button>();
    backdrop.blocksOnly = backdrop.scales = false;
    backdrop.onClick = {this, [this] { _hideBuyBg(); }};
    const Layout panel = ui.group("question", {0, -200});
    panel.window(Kit::windowDark, {620, 164});
    panel.label(text("구매할까요?", "Buy it?"), {-150, 2}, within(Type::title, {260, 60}));
    priceButton(panel, offer.due(), {140, 0}, [this] { onSelectBuyButton(); }, "pay", {280, 108});
}

void RizudoSkinPopupManager::_hideBuyBg()
{
    if (buyBg) buyBg->destroy();
    buyBg = nullptr;
}

void RizudoSkinPopupManager::onSelectBuyButton()
{
    if (!buyBg) return;
    _hideBuyBg();
    const RIZUDO_ID rizudoID = *_selectRizudoID;
    if (purchase(rizudoOffer(rizudoID), [rizudoID] { user().updateRizudoUnlock(rizudoID, false); }))
        hub().GameManager->playBuySound();
    _selectCell(rizudoID);
}

void RizudoSkinPopupManager::onSelectEquipButton()
{
    user().selectedRizudoID = *_selectRizudoID;
    user().store(SAVE_DATA::SELECTED_RIZUDO, true);
    cells->refresh();
}

void RizudoSkinPopupManager::onSelectClose()
{
    if (user().selectedRizudoID != _nowRizudoID) _completeClosePopup.answer();
    Popup::onSelectClose();
}
