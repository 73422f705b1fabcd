#include "game/meta/cash_shop/offers/featured.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/shop/signs.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace cash_shop {
namespace {

Reward featuredGoods(FEATURED_TYPE type)
{
    return type == FEATURED_TYPE::GOLD_PIG ? Reward::pet(PET_ID::PET_GOLDENPIG)
                                           : Reward::character(CHAR_ID::CHAR_ANIMAL);
}

bool isPet(const Reward& goods) { return goods.type == MYSTERY_ITEM_TYPE::PET; }

}

bool _isShowFeaturedPopup()
{
    constexpr int mostOffers = 3;
    if (hub().showAdsCount != 2 && hub().showAdsCount != 5) return false;
    std::vector<FEATURED_TYPE> candidates;
    for (const FEATURED_TYPE type : enumValues<FEATURED_TYPE>())
        if (user().isShowFeaturedDictionary.get(type) == 0) candidates.push_back(type);
    if (candidates.empty()) return false;
    const FEATURED_TYPE type = candidates[static_cast<std::size_t>(
        World::current().random.range(0, static_cast<int>(candidates.size())))];
    if (isOwned(featuredGoods(type)) || user().featuredCountDictionary.get(type) >= mostOffers) return false;

    hub().nGameCount = 0;
    ++hub().showAdsCount;
    user().updateIsShowFeatured(type);
    user().updateFeaturedCount(type);
    openTemplate("UI/featuredPanel", {.id = number(type)});
    return true;
}

void FeaturedPopupManager::updateFeaturedPopup(FEATURED_TYPE type)
{
    goods = featuredGoods(type);
    const Layout ui(*this);
    const Layout window =
        titledWindow(ui, {620, 820}, text("특별 할인", "Special Offer"), {.band = Kit::titleBandRed});
    paper = window.root();
    purse(moneyStrip(ui), MONEY_TYPE::GEM, {10, 2}, "gemShop", [] { hub().showGemShop(); });
    window.sprite("reward_stage", {0, 150});
    window.sprite("reward_podium", {0, 18});
    if (isPet(goods))
        petFigure(window, goods.petID, {0, 32}, 3);
    else
        characterFigure(window, goods.charID, 0, {0, 32});
    window.label(rewardText(goods), {0, -70}, within(Type::heading, {520, 50}));
    window.sprite(Kit::windowList, {0, -162}, {520, 116});
    window.sprite(isPet(goods) ? "ui_popup_coindouble" : "ui_popup_petdouble", {-184, -162});
    window.label(isPet(goods) ? text("코인 획득 2배", "Twice the coins")
                              : text("펫 경험치 2배", "Twice the pet EXP"),
                 {50, -162}, within(Type::heading, {360, 80}));
    showMainButton();
}

Offer FeaturedPopupManager::offer() const
{
    if (isOwned(goods)) return Offer::owned();
    const int price =
        isPet(goods) ? hub().PetPath.at(goods.petID).price : hub().CharacterPath.at(goods.charID).price;
    Offer sale = Offer::forSale(MONEY_TYPE::GEM, price * 4 / 5);
    sale.formerPrice = price;
    return sale;
}

void FeaturedPopupManager::showMainButton()
{
    const Layout ui = renewedGroup(Layout(*this, *paper), selectBuyButton, "mainButton", {0, -310});
    const auto pressed = [this] { onSelectBuyButton(); };
    if (isOwned(goods)) {
        ui.button(Kit::buttonGreen, {}, pressed,
                  {.size = {340, 116}, .caption = text("선택", "Select"), .name = "select", .main = true});
        return;
    }
    const Layout face(
        *this, ui.button(Kit::buttonOrange, {}, pressed, {.size = {340, 116}, .name = "buy"}).object());
    amount(face, Kit::gem, offer().price, {0, -6});
    formerPrice(face, {33, 31}, offer().formerPrice);
    saleBadge(face, {-160, 22}, 20);
}

void FeaturedPopupManager::onSelectBuyButton()
{
    if (isOwned(goods)) {
        onSelectClose();
        return isPet(goods) ? hub().changeSelectPet(goods.petID) : hub().changeSelectCharacter(goods.charID);
    }
    if (!isAffordable(offer().due())) return hub().showGemShop();
    askToExchange(offer().due(), goods, {this, [this] { onSelectGemBuyButton(); }});
}

void FeaturedPopupManager::onSelectGemBuyButton()
{
    if (!isAffordable(offer().due())) return hub().showGemShop();
    const auto unlock = [this] {
        isPet(goods) ? user().updatePetUnlock(goods.petID, false)
                     : user().updateCharUnlock(goods.charID, false);
    };
    if (!purchase(offer(), unlock)) return;
    playSound("sound_buy");
    showMainButton();
}

void GppRewardPopupManager::initGppRewardPopup()
{
    constexpr Reward robot = Reward::character(CHAR_ID::CHAR_ANDROIDROBOT);
    playSound("sound_popup");
    if (isOwned(robot)) hub().CharacterPath.at(robot.charID).isActive = true;
    const Layout window = titledWindow(Layout(*this), {560, 720}, text("선물 도착!", "A Gift for You!"),
                                       {.band = Kit::titleBandYellow});
    const Layout stage = window.group("stage", {0, 110});
    stage.sprite("reward_stage", {});
    stage.sprite("reward_podium", {0, -132});
    characterFigure(stage, robot.charID, 0, {0, -118});
    throwConfetti(stage, {}, 22);
    window.label(rewardText(robot), {0, -130}, within(Type::heading, {480, 60}));
    window.button(Kit::buttonGreen, {0, -256}, [this] { onSelectButton(); },
                  {.size = {340, 104}, .caption = text("선택", "Select"), .name = "select", .main = true});
    afterReal(1.5f, {this, [this] { _isActivePopup = true; }});
}

void GppRewardPopupManager::onSelectButton()
{
    if (hub().getIsUnlockCharacter(CHAR_ID::CHAR_ANDROIDROBOT))
        hub().changeSelectCharacter(CHAR_ID::CHAR_ANDROIDROBOT);
    onSelectClose();
}

void GppRewardPopupManager::onSelectClose()
{
    if (_isActivePopup) Popup::onSelectClose();
}

}
