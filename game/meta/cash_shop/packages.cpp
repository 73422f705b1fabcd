#include "game/meta/cash_shop/packages.h"

#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/purchases/products.h"
#include "game/platform/purchases/purchases.h"
#include "game/profile/UserData.h"

namespace cash_shop {
namespace {

constexpr int MAX_SPECIAL_COUNT = 1;

struct Package
{
    PACKAGE_SHOP_ID id;
    ProfileNumber bought;
    int most;
    INAPP_ID product; // of its first tier
    int won;
    const char *korean = "", *english = "";

    int left() const { return most - bought.get(); }
    bool hasTiers() const { return id == PACKAGE_SHOP_ID::chuseok2023; }
    int tier() const { return hasTiers() ? bought.get() : 0; }
    const Product& next() const { return productOf(INAPP_ID{number(product) + tier()}); }
};

// In the order of their tabs.
constexpr Package packages[] = {
    {PACKAGE_SHOP_ID::chuseok2023, EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT, GameData::MAX_PACKAGE_COUNT,
     INAPP_ID::PACKAGE_CHUSEOK2023_SPECIAL, 6000},
    {PACKAGE_SHOP_ID::special, EVENT_BYTE_ID::PACKAGE_SPECIAL_COUNT, MAX_SPECIAL_COUNT,
     INAPP_ID::PACKAGE_SPECIAL1, 12000,
     "1500 젬 + 800 크리스탈 + 800 실타래\n2 스킨 티켓 + 10 커스텀스킨 티켓",
     "1500 gem + 800 crystal + 800 skein\n2 skin ticket + 10 custom skin ticket"},
    {PACKAGE_SHOP_ID::starter, ONOFF_ID::IS_BUY_PACKAGE_STARTER, 1, INAPP_ID::PACKAGE_STARTER, 6000,
     "1000 젬 + 500 크리스탈 + 1500 실타래\n[무한 모드]에서 부활을 무료로 사용할 수 있습니다.",
     "1000 gem + 500 crystal + 1500 skein\nRevive Free in [Duzazide Mode]"},
    {PACKAGE_SHOP_ID::crystal, EVENT_BYTE_ID::PACKAGE_CRYSTAL_COUNT, GameData::MAX_PACKAGE_COUNT,
     INAPP_ID::PACKAGE_CRYSTAL, crystalPackageWon, "3000 크리스탈 + 2000 젬", "3000 crystal + 2000 gem"},
    {PACKAGE_SHOP_ID::custompoint, EVENT_BYTE_ID::PACKAGE_CUSTOMPOINT_COUNT, GameData::MAX_PACKAGE_COUNT,
     INAPP_ID::PACKAGE_CUSTOMPOINT, 12000, "3000 실타래 + 20 커스텀 스킨 티켓",
     "3000 skein + 20 custom skin ticket"},
};

// Nothing for what isn't on sale.
const Package* packageOnSale(PACKAGE_SHOP_ID id)
{
    const auto found = std::ranges::find(packages, id, &Package::id);
    return found != std::end(packages) && found->left() > 0 ? found : nullptr;
}

std::string packageIcon(PACKAGE_SHOP_ID id) { return "ui_package_" + std::string(enumName(id)) + "_push"; }

std::string descriptionOf(const Package& package)
{
    if (!package.hasTiers()) return text(package.korean, package.english);
    const Product& tier = package.next();
    return std::to_string(tier.gems) + text(" 젬 + ", " gem + ") + std::to_string(tier.crystals) +
           text(" 크리스탈 + ", " crystal + ") + std::to_string(tier.videoPasses) +
           text(" 광고 패스 티켓", " AD PASS TICKET");
}

void layoutContents(const Layout& ui, const Product& product, float y)
{
    std::vector<Reward> goods{Reward::gems(product.gems),
                              Reward::crystals(product.crystals),
                              Reward::customPoints(product.customPoints),
                              {MYSTERY_ITEM_TYPE::SKIN_TICKET, product.skinTickets},
                              Reward::customTickets(product.customTickets),
                              Reward::videoPasses(product.videoPasses)};
    std::erase_if(goods, [](const Reward& each) { return each.count == 0; });
    const bool revives = product.id == INAPP_ID::PACKAGE_STARTER;
    const int count = static_cast<int>(goods.size()) + revives;
    const float size = count > 4 ? 114 : 138;
    grid(ui, count, count, {size + 6, 0}, {0, y}, [&](const Layout& cell, int index) {
        const bool isRevive = index == std::ssize(goods);
        const Reward reward = isRevive ? Reward{} : goods[static_cast<std::size_t>(index)];
        cell.sprite(isRevive ? Kit::windowCellOn : Kit::windowCell, {}, {size, 138});
        fittedSprite(cell, isRevive ? std::string(Kit::revive) : heapPicture(reward, 1), {0, 20}, {86, 80});
        cell.label(isRevive ? text("무료 부활", "Free") : grouped(reward.count), {0, -38},
                   within(Type::onPicture, {size - 12, 36}));
    });
}

}

void PackageShopPopupManager::initPackageShopPopup(PACKAGE_SHOP_ID shopID, Callback<> closePackageShop,
                                                   Callback<PACKAGE_SHOP_ID> completeBuyPackageItem)
{
    _shopID = shopID;
    closed = std::move(closePackageShop);
    _completeBuyPackageItem = std::move(completeBuyPackageItem);
    paper = titledWindow(Layout(*this), {664, 1040}, text("패키지 상점", "Packages"),
                         {.band = Kit::titleBandPurple})
                .root();
    _updatePackageShop();
}

void PackageShopPopupManager::_updatePackageShop()
{
    const auto first = std::ranges::find_if(packages, [](const Package& each) { return each.left() > 0; });
    if (first == std::end(packages)) return onSelectClose();
    _activeItemPanel(packageOnSale(_shopID) ? _shopID : first->id);
}

void PackageShopPopupManager::_activeItemPanel(PACKAGE_SHOP_ID shopID)
{
    _shopID = shopID;
    const Layout ui = renewedGroup(Layout(*this, *paper), itemPanel, "itemPanel");
    float x = -240;
    for (const Package& each : packages) {
        if (each.left() <= 0) continue;
        Button& tab =
            ui.button(each.id == shopID ? Kit::tabOn : Kit::tabOff, {std::exchange(x, x + 120), 396},
                      [this, id = each.id] {
                          _shopID = id;
                          _updatePackageShop();
                      },
                      {.size = {114, 108}, .name = enumName(each.id)});
        Layout(*this, tab.object()).sprite(packageIcon(each.id), {0, -2});
    }

    const Package& package = *packageOnSale(shopID);
    const Product& product = package.next();
    const std::string tier = package.hasTiers() ? std::to_string(package.tier() + 1) : "";
    clipSprite(ui, "ui_package_" + std::string(enumName(shopID)) + tier + "_ani", {0, 150});
    ui.label(text(product.korean, product.english), {0, 300}, within(Type::title, {560, 56}));
    const bool isCounted = package.most > 1 && !package.hasTiers();
    const Layout tag = ui.group("packageShopTag", {240, 30});
    tag.sprite("cash_seal_large", {});
    tag.label(isCounted ? replaced(text("*회\n남음", "*\nleft"), '*', std::to_string(package.left()))
                        : text("한정\n판매", "Limited"),
              {}, within(Type::onPicture, {100, 76}));

    layoutContents(ui, product, -124);
    ui.label(descriptionOf(package), {0, -244}, within(Type::words, {600, 80}));
    const bool isStarter = shopID == PACKAGE_SHOP_ID::starter;
    storeButton(ui, package.won << package.tier(), {0, isStarter ? -350.0f : -390.0f}, {400, 116},
                [this] { onSelectBuyButton(); });
    if (isStarter)
        ui.button(Kit::buttonGrey, {0, -452}, [this] { onSelectStopWatchingToday(); },
                  {.size = {340, 68},
                   .caption = text("오늘 그만 보기", "Don't show again today"),
                   .captionSize = 26,
                   .name = "stopToday"});
}

void PackageShopPopupManager::onSelectBuyButton()
{
    const Package* package = packageOnSale(_shopID);
    if (!package) return _updatePackageShop();
    const auto _completePurchaseItem = [this](bool isDelivered) {
        if (!isDelivered) return;
        _updatePackageShop();
        _completeBuyPackageItem.notify(_shopID); // the one now on show; a sold-out one when none is left
    };
    buyItem(package->next().id, {this, _completePurchaseItem});
}

void PackageShopPopupManager::onSelectStopWatchingToday()
{
    user().updateOnOff(ONOFF_ID::IS_STOP_WATCHING_PACKAGE_SHOP, true, true);
    onSelectClose();
}

void PackageShopButtonManager::initPackageShopButton(PACKAGE_SHOP_ID shopID,
                                                     PACKAGE_SHOP_BUTTON_POSITION position,
                                                     Callback<> removeButton, Callback<> closePackageShop)
{
    static constexpr float fromLeft[] = {-200, -150, -105, -65, -30, -10, 0};
    static constexpr float fromRight[] = {200, 150, 105, 65, 30, 10, 0};
    const bool isChuseokFirst =
        shopID != PACKAGE_SHOP_ID::free &&
        user().getEventByteData(EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT) < MAX_SPECIAL_COUNT;
    _packageShopID = isChuseokFirst ? PACKAGE_SHOP_ID::chuseok2023 : shopID;
    _removePackageShopButton = std::move(removeButton);
    _closePackageShop = std::move(closePackageShop);

    const Layout sliding = Layout(*this).group("sliding");
    Button& button =
        sliding.button(Kit::roundPurple, {}, [this] { onSelectPackageButton(); }, {.name = "packageButton"});
    const Layout face(*this, button.object());
    ClipPlayer& picture = clipSprite(face, packageIcon(_packageShopID), {0, 14});
    picture.pause(true);
    face.label(shopID == PACKAGE_SHOP_ID::free ? text("무료", "Free") : text("특가", "Deal"), {0, -36},
               Type::onPicture);
    const auto& way = position == PACKAGE_SHOP_BUTTON_POSITION::gemshop ? fromRight : fromLeft;
    sliding.root().add<SlideIn>().slide(way[0], way, {&picture, [&picture] { picture.pause(false); }});
}

void PackageShopButtonManager::onSelectPackageButton()
{
    if (_packageShopID == PACKAGE_SHOP_ID::free)
        return hub().showGemShop(CASH_SHOP_TYPE::free, _closePackageShop);
    instantiate<PackageShopPopupManager>("UI/packageShopPopupPrefab")
        .initPackageShopPopup(_packageShopID, _closePackageShop,
                              {this, [this](PACKAGE_SHOP_ID shown) { _completeBuyPackageItem(shown); }});
}

void PackageShopButtonManager::_completeBuyPackageItem(PACKAGE_SHOP_ID shown)
{
    if (shown != PACKAGE_SHOP_ID::chuseok2023 && !packageOnSale(shown)) _removePackageShopButton.answer();
}

}
