/*
 * Sells coins for gems, and gives some for watching a video. The shop opens without the video cell
 * and is laid out anew when a video is loaded or the last one is used up. Buying goes from the
 * price check through a confirmation to the purchase itself. The video's pause and count live in
 * the profile, from which the countdown on the button is worked out.
 */
#include "game/meta/cash_shop/CoinShopManager.h"

#include "game/core/GameData.h"
#include "game/kit/shop/offer.h"
#include "game/kit/showcase.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace cash_shop {
namespace {

struct CoinOffer
{
    int coins, gems;
    int bonusPercent; // is in the coins already
};
// The first offer sets the rate, 1500 for 90 or about 16.7 coins a gem. At that rate 200 gems give
// 3333, and 10% more is about 3700; 500 give 8333, and 20% more is about 9900. The percentage is
// only shown, so it must be changed together with the coins.
constexpr CoinOffer coinOffers[] = {{1500, 90, 0}, {3700, 200, 10}, {9900, 500, 20}};

constexpr int ADCOLONY_TIME_FOR_SECOND = 300, videoCoins = 350;

// A clock that was set back makes nobody wait longer than the pause.
int secondsToNextVideo()
{
    // Zero means that no video has been started yet, so there is no pause.
    if (user().startTimeAdColony == 0) return 0;
    const std::int64_t passed = (hub().getCurrentTime() - user().startTimeAdColony) / 1000;
    // The stamp lies in the future, so it is moved to now and the full pause starts again.
    // Otherwise the countdown would stand at 300 until the clock had caught up.
    if (passed < 0) user().startTimeAdColony = hub().getCurrentTime();
    // After 120 seconds 180 are left; after a day the clamp makes it 0 instead of a negative
    // number. Clamping comes before the cast, so a huge difference cannot overflow the int.
    return ADCOLONY_TIME_FOR_SECOND -
           static_cast<int>(std::clamp<std::int64_t>(passed, 0, ADCOLONY_TIME_FOR_SECOND));
}

}

void CoinShopManager::updateCoinShop(Callback<> onCloseCoinShop)
{
    closed = std::move(onCloseCoinShop);
    needGems = object().add<NeedBlink>();
    // The offers are there at once, while the answer about the video is still awaited.
    hideVideoCell();
    const auto offerVideo = [this](bool isLoaded) {
        if (isLoaded) showVideoCell();
    };
    AndroidPluginManager::GetInstance()->AndroidIsLoadAdColony({this, offerVideo});
    AnalyticsEventManager::getInstance()->sendTouch(ANALYTICS_EVENT_TOUCH_ID::coin_shop);
}

void CoinShopManager::showVideoCell() { layoutShop(user().adColonyShowCount < ADCOLONY_MAX_COUNT); }

void CoinShopManager::layoutShop(bool hasVideo)
{
    // The whole group is built anew, so the members that refer into it are set again below.
    // videoButton is set only with a video, and frame relies on it being empty otherwise.
    const Layout ui = renewedGroup(Layout(*this), shop, "shop");
    const float height = hasVideo ? 1010 : 860, top = height / 2;
    const Layout window = titledWindow(ui, {660, height}, text("코인 상점", "Coin Shop"),
                                       {.band = Kit::titleBandYellow, .at = {0, -30}});
    window.sprite("cash_awning", {0, top - 84});
    if (hasVideo) layoutVideo(window.group("cellVideo", {0, top - 205}));
    // Measured so that the lowest cell keeps the same distance from the window's bottom. With a
    // video top is 505 and the cells lie at 105, -127 and -359; without one top is 430 and they
    // lie at 180, -52 and -284. Cells of 222 at steps of 232 leave 10 between them.
    for (int index = 0; index < std::ssize(coinOffers); ++index)
        layoutOffer(window.group("cell" + std::to_string(index + 1),
                                 {0, 610 - top - 232 * static_cast<float>(index)}),
                    index);

    moneyStrip(ui);
    constexpr Vec2 gemsAt{115, 594};
    // Made before the purse so that it lies behind it. It stays hidden until a lack of gems makes
    // it blink.
    gemBgOn = ui.sprite(Kit::buttonRed, gemsAt - Vec2{8, 2}, {226, 80}).object();
    gemBgOn->setActive(false);
    gemLabel =
        purse(ui, MONEY_TYPE::GEM, gemsAt, "gemShop", [] { hub().showGemShop(); }).object().getBelow<Label>();
    currencyBar(ui, gemsAt + Vec2{-130, 0}, {MONEY_TYPE::GOLD});
}

void CoinShopManager::layoutOffer(const Layout& cell, int index)
{
    const CoinOffer& offer = coinOffers[index];
    cell.sprite(Kit::windowCell, {}, {596, 222});
    cell.sprite("cash_light_blue", {-140, 2});
    clipSprite(cell, "cash_coins" + std::to_string(index + 1) + "_shown", {-140, 2});
    amount(cell, Kit::coin, offer.coins, {150, 52},
           {.size = 48, .color = rgb(0xffe14d), .outline = Type::ink, .outlineWidth = 5});
    Button& buy = cell.button(Kit::buttonGreen, {150, -42}, [this, index] { onSelectItem(index); },
                              {.size = {240, 92}, .name = "buy"});
    amount(Layout(*this, buy.object()), Kit::gem, offer.gems, {0, 6});
    if (offer.bonusPercent == 0) return;
    cell.sprite("cash_seal", {-248, 66});
    cell.label("+" + std::to_string(offer.bonusPercent) + "%", {-248, 66}, within(Type::onPicture, {84, 36}));
}

void CoinShopManager::onSelectItem(int index)
{
    const Price price{MONEY_TYPE::GEM, coinOffers[index].gems};
    // Too few gems lead to a blinking purse instead of a question.
    if (!isAffordable(price)) return needGems->blink(0.5f, *gemLabel, *gemBgOn);
    askToExchange(price, Reward::coins(coinOffers[index].coins), {this, [this, index] { _buyCoin(index); }});
}

void CoinShopManager::_buyCoin(int index)
{
    const CoinOffer& offer = coinOffers[index];
    const auto giveCoins = [&] { Currency(MONEY_TYPE::GOLD).add(offer.coins); };
    // The coins are handed to purchase as a function. When it returns false, neither the analytics
    // nor the sound follows.
    if (!purchase(Offer::forSale(MONEY_TYPE::GEM, offer.gems), giveCoins)) return;
    AnalyticsEventManager::getInstance()->earnVirtualCurrencyData(
        VIRTUAL_CURRENCY_NAME::coin, VIRTUAL_CURRENCY_MENU::coin_shop_button,
        VIRTUAL_CURRENCY_PLACEMENT::coin_shop, VIRTUAL_CURRENCY_SOURCE::gem, offer.coins);
    playSound("sound_buy");
}

void CoinShopManager::layoutVideo(const Layout& cell)
{
    cell.sprite(Kit::windowCellOn, {}, {596, 140});
    cell.sprite(heapPicture(Reward::coins(videoCoins), 1), {-215, 4});
    cell.label("+" + grouped(videoCoins), {-80, 4}, Type::number);
    cell.button(videoButton, Kit::buttonYellow, {150, 0}, [this] { onSelectItemVideo(); },
                {.size = {240, 92}, .name = "video"});
    const Layout face(*this, videoButton->object());
    face.sprite(Kit::video, {-70, 6});
    face.label(cellVideoTimeLabel, "", {34, 6}, within(Type::number, {130, 50}));
}

void CoinShopManager::frame()
{
    if (!videoButton) return;
    const int left = secondsToNextVideo();
    videoButton->setUsable(left == 0);
    // The seconds are padded to two digits: 300 reads 5:00, 65 reads 1:05 and 9 reads 0:09.
    cellVideoTimeLabel->setText(left == 0 ? text("무료", "Free")
                                          : std::to_string(left / 60) + (left % 60 < 10 ? ":0" : ":") +
                                                std::to_string(left % 60));
}

void CoinShopManager::onSelectItemVideo()
{
    UserData& profile = user();
    if (secondsToNextVideo() > 0 || profile.adColonyShowCount >= ADCOLONY_MAX_COUNT) return;
    // Stamp and count are saved before the video starts, so leaving the game halfway does not win
    // back the try. A video that is broken off also uses up one of the ten and starts the pause.
    profile.startTimeAdColony = hub().getCurrentTime();
    ++profile.adColonyShowCount;
    profile.store({SAVE_DATA::VIDEO_START_TIME, SAVE_DATA::ADCOLONY_SHOW_COUNT});
    flushSave();

    // The profile owns the answer and the shop is only a Ref, so the coins are paid even if the
    // shop was closed meanwhile. After the tenth video the cell goes, watched or not.
    const auto completeAdColony = [shop = Ref(*this)](bool isWatched) {
        if (shop && user().adColonyShowCount >= ADCOLONY_MAX_COUNT) shop->hideVideoCell();
        if (!isWatched) return;
        Currency(MONEY_TYPE::GOLD).add(videoCoins);
        flushSave();
    };
    AndroidPluginManager::GetInstance()->AndroidShowAdColony({&profile, completeAdColony});
}

}
