/*
 * Lets the player look through the furniture one group at a time, with the piece shown in the room
 * itself, and place or buy it. Tabs go through _activeFurniture and arrows through browse; both
 * end in _setFurniture, which redraws the piece, its name and the button that fits its offer.
 * onSelectButton then places an owned piece, asks about an affordable one, or may open the money
 * shop. After a purchase or a visit to the money shop _setFurniture runs again, so the counter
 * follows the player's new state.
 */
#include "game/meta/status/room/StatusHomeShopManager.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/kit/Popup.h"
#include "game/kit/claims.h"
#include "game/kit/shop/signs.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/status/room/furniture.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace status {

void StatusHomeShopManager::initHomeShop(IStatusHomeManager& statusHomeManager,
                                         Callback<> onCompleteCloseShop)
{
    room = &statusHomeManager;
    _onCompleteCloseShop = std::move(onCompleteCloseShop);
    const Layout ui(*this);
    arrow = loopedSprite(ui, "status_arrow_", 3, 0.15f, {}).object();

    const Layout top = ui.edge({0, 1}, "top");
    top.plate({0x2a, 0x1b, 0x2e, 170}, {0, -80}, {3000, 170});
    layoutPurses(top.group("purses", {0, -42}));
    constexpr std::string_view names[] = {"wallTab", "floorTab", "shelfTab", "bedTab", "decoTab"};
    std::string captions[std::size(names)];
    std::vector<Tab> tabs;
    for (const FURNITURE_ID group : furnitureGroups) {
        captions[number(group)] = LanguageMgr::Instance()->getFurnitureTypeName(group);
        tabs.push_back({captions[number(group)], names[number(group)]});
    }
    // The tabs were added in the order of furnitureGroups, so a tab's index finds its group: 3 is
    // BED.
    tabBar(top, {0, -126}, 700, tabs, 0, [this](int index) { _activeFurniture(furnitureGroups[index]); });

    const Layout bottom = ui.edge({0, -1}, "counter", {0, 70});
    counter = bottom.root();
    bottom.plate({0x2a, 0x1b, 0x2e, 170}, {0, 25}, {3000, 196});
    bottom.label(nameLabel, "", {0, 88}, within(Type::number, {520, 46})).object().name = "nameLabel";
    bottom.button(Kit::buttonBlue, {-290, 0}, [this] { browse(-1); },
                  {.size = {104, 104}, .icon = Kit::arrowLeft, .name = "left"});
    bottom.button(Kit::buttonBlue, {290, 0}, [this] { browse(1); },
                  {.size = {104, 104}, .icon = Kit::arrowRight, .name = "right"});
    bottom.button(Kit::buttonClose, {308, 112}, [this] { onSelectClose(); },
                  {.size = {84, 90}, .name = "close"});
    // Comes after the arrow, the counter and the name label exist, because it moves or fills all
    // three.
    _activeFurniture(FURNITURE_ID::WALL);
}

void StatusHomeShopManager::layoutPurses(const Layout& ui)
{
    const auto purse = [&](MONEY_TYPE money, float x, std::string_view name) {
        Button& button = ui.button("menu_clear", {x, 0}, [this, money] { showMoneyShop(money); },
                                   {.size = {196, 76}, .name = name});
        const Layout on(*this, button.object());
        currencyBar(on, {88, 0}, {money});
        on.sprite("menu_plus", {-60, -16});
    };
    purse(MONEY_TYPE::GOLD, -220, "coins");
    purse(MONEY_TYPE::GEM, 10, "gems");
    currencyBar(ui, {328, 0}, {MONEY_TYPE::CRYSTAL});
}

void StatusHomeShopManager::_activeFurniture(FURNITURE_ID group)
{
    constexpr Vec2 arrows[] = {{-20, 220}, {180, -120}, {204, 430}, {-176, 170}, {-244, -170}};
    // Puts the placed piece of the group being left back into the room, so that a preview doesn't
    // stay behind when the tab changes.
    room->setFurniture(_selectFurniture, placedKey(_selectFurniture), true, false);
    _selectFurniture = group;
    arrow->position = arrows[number(group)];
    _setFurniture(placedKey(group));
}

void StatusHomeShopManager::_setFurniture(const std::string& key)
{
    // A question belongs to the piece it was asked about, so any new choice closes it. This also
    // happens when the same key is set again, as after a purchase.
    closeQuestion();
    // key may refer to _selectKey itself, as in onBuyButton; assigning a string to itself leaves
    // it as it is.
    _selectKey = key;
    const Offer offer = furnitureOffer(_selectFurniture, key);
    const bool isOwned = offer.state == Offer::State::Owned;
    room->setFurniture(_selectFurniture, key, isOwned, false);
    nameLabel->setText(LanguageMgr::Instance()->getFurnitureName(_selectFurniture, key));

    const Layout ui = renewedGroup(Layout(*this, *counter), offerPanel, "offer");
    constexpr Vec2 size{320, 104};
    if (isOwned) {
        ui.button(Kit::buttonYellow, {}, [this] { onSelectButton(); },
                  {.size = size, .caption = text("배치하기", "Place"), .name = "place", .main = true});
        return;
    }
    priceButton(
        ui, offer.due(), {}, [this] { onSelectButton(); }, "buy", size)
        .isMain = hub().isGooglePlayPC;
    if (offer.sale == 0) return;
    const Layout sale = ui.group("salePanel", {0, 160});
    sale.sprite(Kit::panelNumber, {40, 0}, {190, 56});
    formerPrice(sale, {50, 0}, offer.formerPrice);
    saleBadge(sale, {-70, 6}, offer.sale);
}

void StatusHomeShopManager::browse(int direction)
{
    const auto& pieces = hub().furnitureDic.at(_selectFurniture);
    const int count = static_cast<int>(pieces.size());
    // Wraps round at both ends, counting on sequence to start at 1 and follow the rows. With 5
    // pieces, left from sequence 1 gives (0 - 1 + 5) % 5 = 4, the last row; adding count keeps the
    // value from going negative.
    const int position = (pieces.at(_selectKey).sequence - 1 + direction + count) % count;
    _setFurniture(pieces.row(static_cast<std::size_t>(position)).key);
}

void StatusHomeShopManager::onSelectButton()
{
    // The offer is worked out anew at each press, as money and ownership may have changed since
    // the button was drawn. A lack of crystals opens nothing, because they have no money shop
    // here.
    const Offer offer = furnitureOffer(_selectFurniture, _selectKey);
    if (offer.state == Offer::State::Owned) {
        user().setSelectFurniture(_selectFurniture, _selectKey, true);
        onSelectClose();
    } else if (isAffordable(offer.due())) {
        askToBuy();
    } else if (offer.money != MONEY_TYPE::CRYSTAL) {
        showMoneyShop(offer.money);
    }
}

// The question takes the place of the price, so that the piece stays in view.
void StatusHomeShopManager::askToBuy()
{
    offerPanel->setActive(false);
    const Layout ui = renewedGroup(Layout(*this), buyPanel, "buyPanel");
    // A clear button as large as the screen, made before the panel, turns a touch beside the
    // question into a cancel.
    ui.button("menu_clear", {}, [this] { closeQuestion(); }, {.size = world().screenSize(), .name = "cancel"})
        .scales = false;
    const Layout panel = ui.edge({0, -1}, "question", {0, 115});
    panel.window(Kit::window, {700, 220});
    panel.label(nameLabel->text(), {0, 58}, within(Type::heading, {600, 44}));
    const Price price = furnitureOffer(_selectFurniture, _selectKey).due();
    amount(panel, moneyIcon(price), price.amount, {-160, -26});
    panel.button(Kit::buttonGreen, {150, -30}, [this] { onBuyButton(); },
                 {.size = {290, 96},
                  .caption = text("구매하기", "Buy"),
                  .name = "confirm",
                  .main = hub().isGooglePlayPC});
    object().getAbove<Popup>()->settle();
}

void StatusHomeShopManager::closeQuestion()
{
    // On the first _setFurniture there is no question yet, nor an offerPanel, so this return also
    // guards the last line.
    if (!buyPanel) return;
    buyPanel->setActive(false);
    std::exchange(buyPanel, {})->destroy();
    offerPanel->setActive(true);
}

void StatusHomeShopManager::onBuyButton()
{
    const auto unlock = [this] { user().setIsUnlockFurniture(_selectFurniture, _selectKey, false); };
    // The sound plays only if the purchase succeeds, but the piece is redrawn either way: bought,
    // it offers to be placed; otherwise the question gives way to the price again.
    if (purchase(furnitureOffer(_selectFurniture, _selectKey), unlock)) playSound("sound_buy");
    _setFurniture(_selectKey);
}

void StatusHomeShopManager::showMoneyShop(MONEY_TYPE money)
{
    room->setActiveFigures(false);
    showShopFor(money, {this, [this] {
                            room->setActiveFigures(true);
                            _setFurniture(_selectKey);
                        }});
}

void StatusHomeShopManager::onSelectClose()
{
    object().destroy();
    // The room answers by emptying its shop Ref and drawing the placed pieces again.
    _onCompleteCloseShop.answer();
}

void StatusHomeShopManager::frame()
{
    if (!hub().isGooglePlayPC || object().isDying() || object().getAbove<Popup>()->isCovered()) return;
    // If both keys go down in one frame, the second call undoes the first.
    if (world().input().wentDown(Key::Right)) browse(1);
    if (world().input().wentDown(Key::Left)) browse(-1);
}

}
