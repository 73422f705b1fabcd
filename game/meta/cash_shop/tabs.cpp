#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/shop/offer.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/meta/cash_shop/GemShopManager.h"
#include "game/platform/purchases/products.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace cash_shop {
namespace {

constexpr float cellWidth = 614, halfWidth = 302, halfX = 156;
constexpr int GEM_SHOP_VIDEO_REWARD_COUNT = 50;

struct PetPackage
{
    INAPP_ID product;
    std::string_view name;
    const char *korean, *english;
    const char *koreanBalloon, *englishBalloon;
};
constexpr PetPackage petPackages[] = {
    {INAPP_ID::GOLDEN_PIG, "goldpig", "착용 시 코인 획득 2배 황금돼지 펫과\n잼, 크리스탈 증정!",
     "Golden Pig Pet (Coin x2 when equipped)\n+ 1500Gem + 200Crystal", "코인 2배!", "Coins x2!"},
    {INAPP_ID::GEM_DUCK, "gemduck", "젬 오리 등장 확률과 젬 갯수 증가\n추가 젬, 크리스탈 증정!",
     "Gem Duck appearance and Gem amount increase\n+ 1500Gem + 200Crystal", "젬 증가!", "More gems!"},
};

// In the order of CUSTOM_PACKAGE_ID.
struct CustomPackage
{
    INAPP_ID product;
    const char *korean, *english;
};
constexpr CustomPackage customPackages[] = {
    {INAPP_ID::CUSTOM_PACKAGE_ANIMAL, "상어 머리, 악어 머리\n사자 머리, 양 머리,\n무료 커스텀 티켓 x 5",
     "Shark head, Crocodile head\nLion head, Sheep head\nFree custom ticket x 5"},
    {INAPP_ID::CUSTOM_PACKAGE_HORROR,
     "좀비 피부, 미라 머리\n강시 머리, 프랑켄슈타인 머리\n무료 커스텀 티켓 x 5",
     "Zombie skin, Mummy head\nFrankenstein head, Jiangshi head\nFree custom ticket x 5"},
};

struct CashShopCrystalExchangeInfo
{
    int crystalCount;
    Reward goods;
};
constexpr CashShopCrystalExchangeInfo exchanges[] = {{100, Reward::gems(200)},
                                                     {100, Reward::customPoints(80)},
                                                     {500, Reward::gems(1200)},
                                                     {500, Reward::customPoints(500)}};

const char* productName(INAPP_ID id) { return text(productOf(id).korean, productOf(id).english); }

// One part of it is enough to take a package off sale.
bool _existPackage(CUSTOM_PACKAGE_ID packageID)
{
    return std::ranges::any_of(hub().customPackageDic.at(packageID), [](const CustomPackageInfo& entry) {
        return entry.ticketCount == 0 && isOwned(entry.customID, entry.customValue);
    });
}

void tryOn(const Layout& ui, const CustomPackageInfo& part, Vec2 at, float size)
{
    CharacterOutfit outfit = wornOutfit<CUSTOM_ID>();
    outfit[part.customID] = part.customValue;
    characterFigure(ui, PlayerCustomMove(outfit), at, size);
}

std::string packageScene(CUSTOM_PACKAGE_ID packageID, std::string_view kind)
{
    return "ui_cashshop_" + std::string(kind) + "_" + std::string(enumName(packageID));
}

}

// --- Gems

void GemShopManager::initCashShopGem()
{
    if (hasVideoCell) layoutGemVideo();
    for (const int first : {0, 2}) {
        const Layout row = nextCell("row", 296);
        layoutGemPack(row, INAPP_ID{first}, -halfX);
        layoutGemPack(row, INAPP_ID{first + 1}, halfX);
    }

    const Product& vault = productOf(INAPP_ID::GEM_05);
    const Layout cell = nextCell("itemCell5", 234);
    cell.sprite(Kit::windowCellOn, {}, {cellWidth, 226});
    cell.sprite("cash_light_vault", {-128, 2});
    clipSprite(cell, "cash_gems5_shown", {-128, 2});
    amount(cell, Kit::gem, vault.gems, {170, 68}, {.size = 42, .outline = Type::ink, .outlineWidth = 5});
    amount(cell, Kit::crystal, vault.crystals, {170, 14}, Type::onPicture);
    storeButton(cell, *vault.won, {170, -58}, {236, 80}, [this] { buyProduct(INAPP_ID::GEM_05); });
}

void GemShopManager::layoutGemPack(const Layout& row, INAPP_ID product, float x)
{
    const Product& pack = productOf(product);
    const std::string place = std::to_string(number(product) + 1);
    const Layout cell = row.group("itemCell" + place, {x, 0});
    cell.sprite(Kit::windowCell, {}, {halfWidth, 288});
    cell.sprite("cash_light_purple", {0, 40});
    clipSprite(cell, "cash_gems" + place + "_shown", {0, 60});
    cell.plate({42, 27, 46, 200}, {0, -26}, {270, 44});
    amount(cell, Kit::gem, pack.gems, {pack.crystals ? -58.0f : 0, -26});
    if (pack.crystals) {
        cell.sprite(Kit::crystal, {52, -26}, {33, 42});
        cell.label(grouped(pack.crystals), {100, -26}, Type::onPicture);
    }
    storeButton(cell, *pack.won, {0, -96}, {270, 76}, [this, product] { buyProduct(product); });
}

void GemShopManager::layoutGemVideo()
{
    const Layout cell = nextCell("videoCell", 150);
    cell.sprite(Kit::windowCellOn, {}, {cellWidth, 142});
    cell.sprite(heapPicture(Reward::gems(GEM_SHOP_VIDEO_REWARD_COUNT), 1), {-220, 4});
    cell.label("+" + grouped(GEM_SHOP_VIDEO_REWARD_COUNT), {-100, 4}, Type::number);
    cell.button(
        Kit::buttonYellow, {150, 0}, [this] { onSelectVideoButton(); },
        {.size = {270, 92}, .caption = text("무료 젬", "Free gems"), .icon = Kit::video, .name = "video"});
}

void GemShopManager::onSelectVideoButton()
{
    const auto _completeShowVideo = [shop = Ref(*this)](bool isWatched) {
        if (!isWatched) return;
        Currency(MONEY_TYPE::GEM).add(GEM_SHOP_VIDEO_REWARD_COUNT);
        user().gemShopVideoStartTime = hub().getCurrentTime();
        user().store(SAVE_DATA::GEM_SHOP_VIDEO_START_TIME);
        flushSave();
        if (shop) shop->_showVideoCell(false);
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::gem_shop, {&user(), _completeShowVideo});
}

// --- Pets

void GemShopManager::initCashShopPackage()
{
    for (const PetPackage& package : petPackages) {
        const Product& product = productOf(package.product);
        if (hub().getIsUnlockPet(*product.pet)) continue;
        const Layout cell = nextCell(package.name, 413);
        cell.sprite(Kit::windowCell, {}, {cellWidth, 405});
        clipSprite(cell, "ui_cashshop_image_" + std::string(package.name), {0, 78});
        petFigure(cell, *product.pet, {-160, -14}, 2);
        cell.label(productName(product.id), {110, 158}, within(Type::number, {340, 46}));
        cell.sprite(Kit::panelLight, {110, 100}, {220, 54});
        cell.label(text(package.koreanBalloon, package.englishBalloon), {110, 100},
                   within(Type::words, {196, 40}));
        amount(cell, Kit::gem, product.gems, {40, 20});
        amount(cell, Kit::crystal, product.crystals, {200, 20});
        cell.label(text(package.korean, package.english), {0, -73}, within(Type::small, {580, 66}));
        storeButton(cell, *product.won, {0, -150}, {320, 80}, [this, id = product.id] { buyProduct(id); });
    }
}

// --- Parts for the custom character

void GemShopManager::initCashShopCustom()
{
    for (const CUSTOM_PACKAGE_ID packageID : enumValues<CUSTOM_PACKAGE_ID>())
        if (!_existPackage(packageID)) _addPackageCell(packageID);
}

void GemShopManager::_addPackageCell(CUSTOM_PACKAGE_ID packageID)
{
    const CustomPackage& package = customPackages[number(packageID)];
    const std::vector<CustomPackageInfo>& entries = hub().customPackageDic.at(packageID);
    const Layout cell = nextCell(enumName(packageID), 413);
    cell.sprite(Kit::windowCell, {}, {cellWidth, 405});
    cell.sprite(packageScene(packageID, "cell"), {0, 78});
    tryOn(cell, entries[2], {-222, -20}, 1);
    tryOn(cell, entries[3], {-120, -26}, 1);
    cell.label(productName(package.product), {-165, 156}, within(Type::number, {240, 46}));
    grid(cell, static_cast<int>(entries.size()), 3, {104, 104}, {130, 130},
         [&](const Layout& item, int index) {
             const CustomPackageInfo& entry = entries[static_cast<std::size_t>(index)];
             item.sprite(Kit::windowCell, {}, {100, 100});
             if (entry.ticketCount == 0) {
                 item.sprite(partIcon(entry.customID, entry.customValue), {0, 2}, {88, 88});
                 return;
             }
             fittedSprite(item, "ui_item_ticket_custom", {0, 14}, {80, 60});
             item.label("x" + std::to_string(entry.ticketCount), {0, -24}, Type::onPicture);
         });
    cell.label(text(package.korean, package.english), {-104, -112},
               within(Type::small, {380, 104}, Align::Left));
    const auto preview = [packageID] {
        instantiate<CashShopCustomPreviewPopupManager>("UI/cashShopCustomPreviewPopupPrefab")
            .initCashShopCustomPreviewPopup(packageID);
    };
    cell.button(
        Kit::buttonBlue, {190, -74}, preview,
        {.size = {204, 68}, .caption = text("미리보기", "Preview"), .captionSize = 28, .name = "preview"});
    storeButton(cell, *productOf(package.product).won, {190, -150}, {204, 80},
                [this, id = package.product] { buyProduct(id); });
}

void CashShopCustomPreviewPopupManager::initCashShopCustomPreviewPopup(CUSTOM_PACKAGE_ID packageID)
{
    const Layout window =
        titledWindow(Layout(*this), {640, 860}, productName(customPackages[number(packageID)].product),
                     {.band = Kit::titleBandPurple});
    window.label(text("미리보기", "Preview"), {0, 340}, Type::words);
    int index = 0;
    for (const CustomPackageInfo& entry : hub().customPackageDic.at(packageID)) {
        if (entry.ticketCount > 0) continue;
        const Layout place = window.group("part", gridCell(index++, 2, {288, 294}, {0, 165}));
        place.sprite(packageScene(packageID, "preview"), {});
        tryOn(place, entry, {0, -128}, 1.67f);
    }
    confirmButton(window, {0, -342}, {280, 96}, [this] { onSelectClose(); });
}

// --- Crystals

void GemShopManager::initCashShopCrystalFree()
{
    const Layout slots = nextCell("slots", 254);
    layoutSlot(slots.group("crystals", {-halfX, 0}), SLOT_ID::crystal,
               text("무료 크리스탈", "Free Crystals"));
    layoutSlot(slots.group("points", {halfX, 0}), SLOT_ID::custompoint, text("무료 실타래", "Free Skeins"));

    nextCell("exchageTitle", 56).label(text("크리스탈 교환", "Crystal Exchange"), {}, Type::heading);
    grid(nextCell("exchanges", 508), std::size(exchanges), 2, {2 * halfX, 254}, {0, 127},
         [this](const Layout& cell, int index) {
             layoutExchange(cell, exchanges[index].crystalCount, exchanges[index].goods);
         });
}

void GemShopManager::layoutSlot(const Layout& cell, SLOT_ID slot, const char* title)
{
    const std::string name(enumName(slot));
    cell.sprite(Kit::windowCell, {}, {halfWidth, 246});
    clipSprite(cell, "ui_cashshop_free_bar_" + name, {0, 42});
    cell.label(title, {0, 88}, within(Type::number, {250, 38}));
    const auto onSelectFreeButton = [this, slot] {
        openTemplate("RewardSlot/crystalSlotPopupPrefab",
                     {.id = number(slot), .closed = {this, [this] { updateCell(); }}});
    };
    cell.button(Kit::buttonYellow, {0, -73}, onSelectFreeButton,
                {.size = {270, 78},
                 .caption = text("슬롯 돌리기", "Spin!"),
                 .icon = Kit::video,
                 .name = name + "Slot"});
}

void GemShopManager::layoutExchange(const Layout& cell, int crystals, const Reward& goods)
{
    const bool isGems = goods.type == MYSTERY_ITEM_TYPE::GEM;
    const Price price{MONEY_TYPE::CRYSTAL, crystals};
    cell.sprite(Kit::windowCell, {}, {halfWidth, 246});
    cell.sprite(isGems ? "cash_light_gems" : "cash_light_points", {0, 42});
    cell.sprite(heapPicture(goods, crystals > 100 ? 3 : 1), {-64, 44});
    cell.label(grouped(goods.count), {66, 42}, within(Type::title, {120, 56}));

    const auto exchange = [=, this] {
        const auto give = [&] { (isGems ? Currency(MONEY_TYPE::GEM) : customPoints).add(goods.count); };
        if (purchase(Offer::forSale(MONEY_TYPE::CRYSTAL, crystals), give)) playSound("sound_buy");
        updateCell();
    };
    const auto onSelectCell = [=, this] {
        if (isAffordable(price)) askToExchange(price, goods, {this, exchange});
    };
    priceButton(cell, price, {0, -73}, onSelectCell, "exchange", {270, 78});
}

}
