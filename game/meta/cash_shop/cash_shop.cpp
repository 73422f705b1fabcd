#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/cash_shop/CoinShopManager.h"
#include "game/meta/cash_shop/GemShopManager.h"
#include "game/meta/cash_shop/art.h"
#include "game/meta/cash_shop/friends/InviteManager.h"
#include "game/meta/cash_shop/friends/PromotionBraskletPopupManager.h"
#include "game/meta/cash_shop/offers/featured.h"
#include "game/meta/cash_shop/offers/set_sale.h"
#include "game/meta/cash_shop/packages.h"
#include "game/profile/UserData.h"
#include "game/results/score_panel.h"

// All that the cash shop adds to the game.
namespace cash_shop {
namespace {

constexpr std::string_view coinShopPath = "UI/coinShopUIPrefab", gemShopPath = "UI/gemShopUIPrefab";

void openCoinShop(Object& object, const Opening& with)
{
    object.add<CoinShopManager>().updateCoinShop(with.closed);
}

void openGemShop(Object& object, const Opening& with)
{
    object.add<GemShopManager>().updateGemShop(CASH_SHOP_TYPE{with.id}, with.closed);
}

// The id is a PACKAGE_SHOP_ID.
void openPackageShop(Object& object, const Opening& with)
{
    object.add<PackageShopPopupManager>().initPackageShopPopup(PACKAGE_SHOP_ID{with.id}, with.closed);
}

// The id is the position, which tells the package. `closed` hears of every visit to the shop.
void openPackageButton(Object& object, const Opening& with)
{
    using Id = PACKAGE_SHOP_ID;
    constexpr Id asked[] = {Id::free, Id::starter, Id::chuseok2023, Id::crystal, Id::custompoint};
    const PACKAGE_SHOP_BUTTON_POSITION position{with.id};
    const auto remove = [&object, position] {
        if (position != PACKAGE_SHOP_BUTTON_POSITION::result) object.destroy();
    };
    object.add<PackageShopButtonManager>().initPackageShopButton(asked[with.id], position, {&object, remove},
                                                                 with.closed);
}

template <CASH_SHOP_TYPE tab> void openTab() { hub().showGemShop(tab); }
template <PACKAGE_SHOP_ID id> void previewPackage()
{
    openTemplate("UI/packageShopPopupPrefab", {.id = number(id)});
}
template <int count> void sampleChuseok()
{
    ProfileNumber(EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT).set(count);
}

// The id is the number of the set.
void openSetSale(Object& object, const Opening& with)
{
    object.add<CharacterSetSalePopupManager>().initButtonCharacterSalePopup(with.id);
}

void openFeatured(Object& object, const Opening& with)
{
    object.add<FeaturedPopupManager>().updateFeaturedPopup(FEATURED_TYPE{with.id});
}

constexpr auto openInvite = openBy<&InviteManager::openInvite>;

void sampleBothPets()
{
    user().updatePetUnlock(PET_ID::PET_GOLDENPIG, false);
    user().updatePetUnlock(PET_ID::PET_GEMDUCK, false);
}

constexpr TemplateRow templates[] = {
    {.name = "coin-shop", .path = coinShopPath, .open = openCoinShop},
    {.name = "coin-shop-without-video",
     .preview = [] { hub().showCoinShop(); },
     .sample = [] { user().adColonyShowCount = CoinShopManager::ADCOLONY_MAX_COUNT; }},
    {.name = "gem-shop", .path = gemShopPath, .open = openGemShop},
    {.name = "gem-shop-video",
     .preview = [] { openTemplate(gemShopPath)->get<GemShopManager>()->_showVideoCell(true); }},
    {.name = "gem-shop-pets", .preview = openTab<CASH_SHOP_TYPE::package>},
    {.name = "gem-shop-sold-out", .preview = openTab<CASH_SHOP_TYPE::package>, .sample = sampleBothPets},
    {.name = "gem-shop-custom", .preview = openTab<CASH_SHOP_TYPE::custom>},
    {.name = "gem-shop-free", .preview = openTab<CASH_SHOP_TYPE::free>},
    {.name = "gem-shop-exchange",
     .preview =
         [] {
             askToExchange({MONEY_TYPE::CRYSTAL, 500}, Reward::gems(1200), {});
         }},
    {.name = "gem-shop-preview",
     .open =
         [](Object& object, const Opening&) {
             object.add<CashShopCustomPreviewPopupManager>().initCashShopCustomPreviewPopup(
                 CUSTOM_PACKAGE_ID::animal);
         }},
    {.path = "UI/packageShopButtonPrefab", .open = openPackageButton},
    {.name = "package-starter", .path = "UI/packageShopPopupPrefab", .open = openPackageShop},
    {.name = "package-crystal", .preview = previewPackage<PACKAGE_SHOP_ID::crystal>},
    {.name = "package-custom", .preview = previewPackage<PACKAGE_SHOP_ID::custompoint>},
    {.name = "package-special", .preview = previewPackage<PACKAGE_SHOP_ID::special>},
    {.name = "package-chuseok", .preview = previewPackage<PACKAGE_SHOP_ID::chuseok2023>},
    {.name = "package-chuseok-last",
     .preview = previewPackage<PACKAGE_SHOP_ID::chuseok2023>,
     .sample = sampleChuseok<2>},
    {.name = "set-sale",
     .path = "UI/characterSetSalePopupPrefab",
     .open = openSetSale,
     .sample = [] { user().updateCharUnlock(hub().characterSetSaleInfo.front().arrCharID[2], false); }},
    {.name = "featured-pet", .path = "UI/featuredPanel", .open = openFeatured},
    {.name = "featured-character",
     .preview = [] { openTemplate("UI/featuredPanel", {.id = number(FEATURED_TYPE::CHAR_ANIMAL)}); }},
    {.name = "robot-gift",
     .path = "Gpp/GppRewardPopupPrefab",
     .open = openBy<&GppRewardPopupManager::initGppRewardPopup>,
     .staysOnBack = true},
    {.name = "invite", .path = "UI/invitePopup", .open = openInvite},
    {.name = "brasklet",
     .path = "Promotion/promotionBraskletPopupPrefab",
     .open = openBy<&PromotionBraskletPopupManager::initPromotionBraskletPopup>,
     .sample = [] { user().updateCharUnlock(CHAR_ID::CHAR_REDAIRPLANE, false); }},
};

constexpr MenuRow menus[] = {
    {.entry = Entry::shop, .open = openTab<CASH_SHOP_TYPE::gem>},
    {.entry = Entry::freeGems,
     .isLively = [] { return true; },
     .open = openTab<CASH_SHOP_TYPE::free>,
     .seen = ONOFF_ID::IS_NEW_GEM_SHOP},
    {.menu = Menu::SubMenu,
     .order = 20,
     .name = "invite",
     .picture = "menu_invite",
     .korean = "친구 초대",
     .english = "Invite",
     .path = "UI/invitePopup"},
    {.menu = Menu::SubMenu,
     .order = 21,
     .name = "inviteCode",
     .picture = "menu_invite_code",
     .korean = "초대 코드",
     .english = "Invite Code",
     .open = openInsertCode},
};

constexpr ResultOfferRow offers[] = {{20, initCharacterSetSaleIcon}};

constexpr DailyCounterRow daily[] = {
    {INTEGER_ID::PACKAGE_SHOP_UPDATE_DATE, ONOFF_ID::IS_STOP_WATCHING_PACKAGE_SHOP}};

}

extern constinit const Feature record{.name = "cash_shop",
                                      .templates = templates,
                                      .menus = menus,
                                      .daily = daily,
                                      .offers = offers,
                                      .art = &pictures};

}

void GameData::showCoinShop(Callback<> onCloseCoinShop)
{
    openTemplate(cash_shop::coinShopPath, {.closed = std::move(onCloseCoinShop)});
}

void GameData::showGemShop(CASH_SHOP_TYPE cashShopType, Callback<> onCloseGemShop)
{
    openTemplate(cash_shop::gemShopPath, {.id = number(cashShopType), .closed = std::move(onCloseGemShop)});
}
