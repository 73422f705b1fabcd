/*
 * Runs the screen of a shop that shows one item at a time, from building it to paying and leaving.
 * buildShop makes the lasting parts and has to come first, because showPage puts each item into
 * groups made there. A press of the main button goes through onSelectButtonTouch to the confirm
 * panel, then to onShopBuyButton and the unlock overlay; offer() is asked again on the press and
 * on paying. While isUnlockAnim or hasLeft is set, arrows, main button and close do nothing.
 */
#include "game/kit/shop/CatalogueShop.h"

#include "engine/input.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/shop/signs.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
// The y is shared with the collection button and with the page's "beside" group, so changing it
// moves that whole row.
constexpr Vec2 mainPlace{0, -112}, mainSize{340, 112}; // on the card
constexpr float podiumHeight = 520;                    // above the lower edge of the smallest window
}

void CatalogueShop::buildShop(const Look& look)
{
    // title and room are views that are read only while the shop is being built. What is read
    // later are the two flags for the confirm panel and the grey button, and crystalTab.
    shopLook = look;
    const Layout ui(*this);
    background = ui.shade(look.room.empty() ? 0 : 1).get<Button>();
    background->onClick = {this, [this] { initActiveBuyButton(); }};
    background->scales = false;
    background->sound.clear();

    const Layout stage = ui.edge({0, -0.5f}, "stage", {0, podiumHeight - 320});
    if (!look.room.empty()) {
        stage.sprite(look.room, {});
        stage.sprite("shop_spotlight", {0, 200});
        stage.sprite("shop_podium", {0, -34});
    }
    // stagePlace and cardPlace stay for the life of the shop; showPage renews a child group inside
    // each of them.
    stage.group(stagePlace, "goods");
    buildArrows(stage);
    buildTop(ui);

    const Layout card = ui.edge({0, -1}, "window", {0, 208});
    card.sprite(Kit::window, {}, {700, 400});
    card.group(cardPlace, "card");
    Button& collection =
        card.button(Kit::roundBlue, {-262, mainPlace.y}, afterPanel([this] { openCollection(); }),
                    {.icon = Kit::list, .name = "collection"});
    collectionBadge = badge(Layout(*this, collection.object()), {30, 50});
    showKeyHelp(stage);
}

void CatalogueShop::buildTop(const Layout& ui)
{
    ui.edge({-1, 1}, "shopBack")
        .button(Kit::roundDark, {52, -52}, [this] { onSelectClose(); },
                {.size = {84, 88}, .icon = Kit::back, .name = "close"});

    const Layout money = ui.edge({1, 1}, "shopMoney", {-22, -52});
    money.root().scale = {0.9f, 0.9f};
    currencyBar(money, {}, {MONEY_TYPE::GEM, MONEY_TYPE::GOLD, MONEY_TYPE::CRYSTAL});
    // The whole 208 by 70 area takes the press, not just the plus sign. Crystals get no such
    // button here.
    const auto more = [&](MONEY_TYPE kind, float x, std::string_view name) {
        const Layout purse = money.group(name, {x, 0});
        purse.sprite(Kit::buttonGreen, {90, -2}, {60, 60}).object().scale = {0.6f, 0.6f};
        purse.sprite(Kit::plus, {90, 1}, {21, 21});
        Button& button = purse.root().add<Button>();
        button.area = {208, 70};
        button.onClick = {this, afterPanel([this, kind] { openShopOf(kind); })};
    };
    more(MONEY_TYPE::GEM, -88, "gemShop");
    more(MONEY_TYPE::GOLD, -302, "coinShop");

    const Layout top = ui.edge({0, 1}, "shopTop");
    header = top.group("header", {0, -236}).root().add<ScoreHeader>();
    // A shop whose Look doesn't know the dribble mode shows the record of the normal mode instead.
    const bool lacksRow = !shopLook.knowsDribble && hub().SelectMode == MODE_ID::DRIBBLE;
    header->_updateShopScore(lacksRow ? MODE_ID::NORMAL : hub().SelectMode);
    top.sprite(Kit::titleBand, {0, -136}, {440, 78});
    top.label(shopLook.title, {0, -128}, within(Type::title, {320, 52}));
}

void CatalogueShop::buildArrows(const Layout& stage)
{
    // The lights have a group apart from the arrow buttons, so that the confirm panel can hide
    // them and leave the arrows in place.
    const Layout lights = stage.group(arrowLights, "arrowLights");
    for (const int way : {-1, 1}) {
        const Vec2 at{292 * static_cast<float>(way), 130};
        lights.sprite(Kit::shine, at, {170, 170});
        stage.button(
            Kit::roundYellow, at, [this, way] { turnPage(way); },
            {.icon = way < 0 ? Kit::arrowLeft : Kit::arrowRight, .name = way < 0 ? "left" : "right"});
    }
    world().tweens().fade(*arrowLights, 0.2f, 0.6f, {.ease = Ease::InOut, .real = true, .repeats = -1});
}

// Once for all shops.
void CatalogueShop::showKeyHelp(const Layout& stage)
{
    if (!hub().isGooglePlayPC || user().getOnOff(ONOFF_ID::IS_GOOGLE_PLAY_PC_TUTORIAL_SHOP)) return;
    // Noted when the help appears and not when it goes, so leaving the shop at once still counts
    // as having seen it.
    user().updateOnOff(ONOFF_ID::IS_GOOGLE_PLAY_PC_TUTORIAL_SHOP, true, true);
    const Layout help = stage.group(googlePlayTutorialPanel, "keyHelp", {0, -70});
    help.sprite(Kit::panelNumber, {}, {560, 56});
    help.label(text("← → 넘기기    Space 선택", "← → Browse    Space Choose"), {},
               within(Type::onPicture, {520, 40}));
}

void CatalogueShop::hideKeyHelp()
{
    if (googlePlayTutorialPanel) googlePlayTutorialPanel->setActive(false);
}

// The derived shop has to set its shown item before it calls this, because the main button asks
// offer() for it. The confirm panel and the package button lie outside the renewed groups, so they
// are closed and destroyed by hand; otherwise they would carry over to the next item.
CatalogueShop::Page CatalogueShop::showPage(std::string_view name)
{
    initActiveBuyButton();
    // The first page comes with the opening of the shop and leaves the key help standing; any
    // later one takes it away.
    if (!std::exchange(isFirstPage, false)) hideKeyHelp();
    if (packageButton) packageButton->destroy();
    const Layout stage = renewedGroup(Layout(*this, *stagePlace), stagePage, "item");
    const Layout card = renewedGroup(Layout(*this, *cardPlace), cardPage, "page");
    card.group(nameLabel, "name").label(name, {0, 146}, within(Type::heading, {620, 48}));
    showMainButton();
    return {stage, card.group(details, "details", {0, 40}), card.group("beside", {262, mainPlace.y})};
}

// A name that has the card to itself stands in its middle.
void CatalogueShop::lateFrame()
{
    // Checked each frame because the derived shop fills details only after showPage has returned.
    if (nameLabel && details) nameLabel->position.y = details->children().empty() ? -70 : 0;
}

// Builds the button anew from a fresh offer. Besides showPage, it is called when the package panel
// or a money shop closes and when a purchase fails, since what the player can afford may have
// changed.
void CatalogueShop::showMainButton()
{
    const Offer shown = offer();
    const Layout place = renewedGroup(Layout(*this, *cardPlace), mainButton, "main", mainPlace);
    // Each state gets the same size and the same handler. The look doesn't decide what a press
    // does: onSelectButtonTouch asks offer() again.
    const auto add = [&](std::string_view picture, ButtonLook look) {
        look.size = mainSize;
        look.captionSize = 40;
        look.main = true;
        return Layout(*this, place
                                 .button(
                                     picture, {}, [this] { onSelectButtonTouch(); }, look)
                                 .object());
    };
    if (shown.state == Offer::State::Owned) {
        add(Kit::buttonGreen, {.caption = text("선택", "Choose"), .name = "select"});
    } else if (shown.state == Offer::State::Locked) {
        add(Kit::buttonGrey, {.icon = Kit::lock, .name = "locked"});
    } else if (shown.usesTicket()) {
        // The number beside the ticket is the balance, not a price.
        amount(add(Kit::buttonPurple, {.name = "buy"}), Kit::ticket, balance(shown.due()), {0, 6});
    } else {
        // Grey is only a look, the handler stays. A price that is too high turns the button grey
        // only in shops with greysTooDear; elsewhere it stays orange.
        const bool isGrey = !shown.takesMoney || (shopLook.greysTooDear && !isAffordable(shown.due()));
        const Layout face = add(isGrey ? Kit::buttonGrey : Kit::buttonOrange, {.name = "buy"});
        // With a sale the price moves down from 6 to -4, which leaves room for the former price at
        // 31.
        amount(face, moneyIcon(shown.due()), shown.price, {0, shown.sale > 0 ? -4.0f : 6.0f});
        if (shown.sale <= 0) return;
        formerPrice(face, {33, 31}, shown.formerPrice);
        saleBadge(face.group(saleTag, "saleTag"), {150, 34}, shown.sale, shown.isEvent);
    }
}

void CatalogueShop::showPackageButton()
{
    constexpr int positionInShops = 3;
    constexpr std::string_view path = "UI/packageShopButtonPrefab";
    if (user().getEventByteData(EVENT_BYTE_ID::PACKAGE_CRYSTAL_COUNT) >= GameData::MAX_PACKAGE_COUNT) return;
    // Hangs in stagePlace, and showPage destroys it, so a shop has to call this after showPage for
    // the button to stay.
    const Layout place = Layout(*this, *stagePlace).group(packageButton, "package", {-290, 300});
    openTemplate(path, {.id = positionInShops, .closed = {this, [this] { showMainButton(); }}}, place.root());
}

// The state is looked at when the button is pressed, not when the handler is made. With the panel
// open and tapOnlyCloses set, the first press of an arrow closes the panel and the second turns
// the page; without tapOnlyCloses one press does both.
std::function<void()> CatalogueShop::afterPanel(std::function<void()> clicked)
{
    return [this, clicked = std::move(clicked)] {
        if (isUnlockAnim || hasLeft) return;
        if (!initActiveBuyButton() || !shopLook.tapOnlyCloses) clicked();
    };
}

void CatalogueShop::turnPage(int way)
{
    // Goes through afterPanel so that the arrow keys keep the same rule as the arrow buttons.
    afterPanel([this, way] { page(way); })();
}

// Space is the main button's key anyway.
void CatalogueShop::frame()
{
    if (!hub().isGooglePlayPC || isCovered()) return;
    if (world().input().wentDown(Key::Right)) turnPage(1);
    if (world().input().wentDown(Key::Left)) turnPage(-1);
}

void CatalogueShop::onSelectButtonTouch()
{
    if (isUnlockAnim || hasLeft) return;
    hideKeyHelp();
    const Offer asked = offer();
    if (asked.state == Offer::State::Owned) {
        select();
        return leave();
    }
    if (!asked.isBuyable()) return;
    isAffordable(asked.due()) ? showBuyPanel(asked) : openShopOf(asked.money);
}

// Gold has a shop of its own; any other money leads to the gem shop, on the gem tab for gems and
// on crystalTab otherwise.
void CatalogueShop::openShopOf(MONEY_TYPE money)
{
    const Callback<> back{this, [this] {
                              showMainButton();
                              completeCloseShop();
                          }};
    if (money == MONEY_TYPE::GOLD) return hub().showCoinShop(back);
    hub().showGemShop(money == MONEY_TYPE::GEM ? CASH_SHOP_TYPE::gem : shopLook.crystalTab, back);
}

// It stands above the main button, so that a double tap buys nothing. The main button's keys, pressed again
// and again, don't either.
void CatalogueShop::showBuyPanel(const Offer& asked)
{
    if (buyPanel && buyPanel->isActive()) return;
    // Placed beside cardPlace and not in it, so renewing the page or the main button leaves the
    // panel alone.
    const Layout panel = renewedGroup(Layout(*this, *cardPlace->parent()), buyPanel, "buyPanel", {0, 36});
    panel.window(Kit::windowDark, {640, 164});
    panel.label(text("구매할까요?", "Buy it?"), {-160, 2}, within(Type::title, {260, 60}));
    Button& pay = priceButton(panel, asked.due(), {140, 0}, [this] { onShopBuyButton(); }, "pay", {290, 108});
    afterReal(0.5f, {&pay, [&pay] { pay.isMain = true; }});
    panel.root().scale = {0.8f, 0.8f};
    world().tweens().scale(panel.root(), {1, 1}, 0.15f, {.ease = Ease::BackOut, .real = true});
    // These three changes are undone in initActiveBuyButton; whatever is added here has to be put
    // back there. With blocksOnly off, a touch of the background reaches its handler and closes
    // the panel.
    if (saleTag) saleTag->setActive(false);
    arrowLights->setActive(false);
    background->blocksOnly = false;
}

bool CatalogueShop::initActiveBuyButton()
{
    if (!buyPanel || !buyPanel->isActive()) return false;
    buyPanel->setActive(false);
    if (saleTag) saleTag->setActive(true);
    arrowLights->setActive(true);
    background->blocksOnly = true;
    return true;
}

// Closing the panel is also the guard: a second press of the pay button finds it closed and
// returns before paying again.
void CatalogueShop::onShopBuyButton()
{
    if (!initActiveBuyButton()) return;
    const Offer asked = offer();
    // Read before the payment, which may use up the ticket that the overlay is chosen by.
    const bool withTicket = asked.usesTicket();
    if (!purchase(asked, [this] { unlock(); })) return showMainButton();
    isUnlockAnim = true;
    showUnlockAnimation(overlayOf(asked, withTicket), {this, [this] {
                                                           // Cleared first, so that the buttons work again by
                                                           // the time completeBuy shows the item.
                                                           isUnlockAnim = false;
                                                           completeBuy();
                                                       }});
}

UNLOCK_ANIMATION_TYPE CatalogueShop::overlayOf(const Offer& paid, bool withTicket) const
{
    return withTicket ? UNLOCK_ANIMATION_TYPE::COIN : unlockAnimationOf(paid.money);
}

void CatalogueShop::onSelectClose()
{
    if (isUnlockAnim || hasLeft) return;
    restoreChoice();
    leave();
}

void CatalogueShop::leave()
{
    // Set before anything closes, so that late presses of arrows, main button or back do nothing.
    hasLeft = true;
    changeScreen(UI_SCENE::UI_START);
    // Named with its class on purpose: the override above would see hasLeft and return without
    // closing.
    Popup::onSelectClose();
}
