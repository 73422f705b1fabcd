#include "game/screens/adverts.h"

#include "engine/log.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/rewards.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"

// --- Between two runs

// Five runs after the last advert, or four, the next one is due; but not within its shortest time.
void UISpriteMgr::showInterstitialAd()
{
    advertGranted = false;
    const auto now = static_cast<float>(world().time.realNow);
    if (hub().adsMaxCount == GameData::DEFAULT_ADS_COUNT && now - hub().startTime < hub().adsMaxTime) {
        hub().nGameCount = hub().adsMaxCount - 1; // asked again after the next run
        return;
    }
    hub().startTime = now;
    hub().adsMaxTime = GameData::MIN_ADS_TIME;
    hub().adsMaxCount = hub().getInterstitialMaxCount();
    hub().nGameCount = 0;
    ++user().adCount;
    ++hub().showAdsCount;
    ++hub().unityAdsCount;
    advertGranted = true;
}

int GameData::getInterstitialMaxCount() const
{
    return FIRST_ADS_COUNT - World::current().random.range(0, 2);
}

void UISpriteMgr::showPopupAd()
{
    ++user().adCount;
    if (!std::exchange(advertGranted, false) || hub().bRemoveAd) return;
    AndroidPluginManager::GetInstance()->AndroidPluginShowInterstitial();
    AnalyticsEventManager::getInstance()->sendInterstitial();
}

// Whoever has seen more adverts waits longer for the next.
void UISpriteMgr::_updateAdTime()
{
    constexpr int moreRuns[] = {0, 0, 1, 1, 2};
    const int stage = std::min(user().adCount / 3, 4);
    if (stage != 1) hub().adsMaxCount = GameData::DEFAULT_ADS_COUNT + moreRuns[stage];
    hub().adsMaxTime = GameData::MIN_ADS_TIME + 10 * static_cast<float>(stage);
}

void showAndroidOfferwall(OFFERWALL_TYPE offerwallType)
{
    AndroidPluginManager& phone = *AndroidPluginManager::GetInstance();
    if (offerwallType == OFFERWALL_TYPE::VALUEPOTION && hub().isLoadValuePotion)
        phone.AndroidPluginShowValuePotionOfferwall();
    if (offerwallType == OFFERWALL_TYPE::TAPJOY && hub().isLoadTapjoy)
        phone.AndroidPluginShowTapjoyOfferwall();
}

// --- The network's banner

void GameData::showBanner()
{
    if (!bRemoveAd) AndroidPluginManager::GetInstance()->AndroidPluginShowBanner();
}

void GameData::hideBanner()
{
    if (!bRemoveAd) AndroidPluginManager::GetInstance()->AndroidPluginHideBanner();
}

void GameData::updateBannerRefreshTime()
{
    bannerRefreshTime = getCurrentTime();
    logNote("BANNER AD UPDATE !");
}

void bannerRefresh()
{
    constexpr std::int64_t lifetime = 30'000;
    const std::int64_t passed = hub().getCurrentTime() - hub().bannerRefreshTime;
    logNote("BANNER AD REFRESH TIME = " + std::to_string(passed / 1000));
    if (passed < lifetime) return;
    logNote("BANNER AD FORCE REFRESH");
    AndroidPluginManager::GetInstance()->AndroidPluginForceRefresh();
    hub().updateBannerRefreshTime();
}

void UISpriteMgr::setBannerAutoRefresh(bool isEnabled)
{
    if (std::exchange(_isSetAutoRefresh, isEnabled) != isEnabled)
        AndroidPluginManager::GetInstance()->AndroidPluginSetAutoRefresh(isEnabled);
}

// --- Rewarded videos and the pauses between them

void onShowRewardVideoButton()
{
    user()._hideVideoAds();
    hub().nVideoCount = -1;
    hub().startTimeUnityAds = static_cast<float>(World::current().time.realNow);
    ++user().showVideoCount;
    user().store(SAVE_DATA::SHOW_VIDEO_COUNT, true);
    const auto completeShowVideoResultPopup = [](bool isComplete) {
        if (!isComplete) return;
        grantReward(Reward::gems(20));
        hub().showUI(UI_TYPE::VIDEO_REWARD, uiRoot());
        unlockOpenSound();
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::result_popup,
                                          {UserData::Instance(), completeShowVideoResultPopup});
}

std::int64_t getGemShopVideoTime() { return (hub().getCurrentTime() - user().gemShopVideoStartTime) / 1000; }

bool getIsActiveGemShopVideo()
{
    const std::int64_t passed = getGemShopVideoTime();
    // Below 0 the clock was set back, for which nobody has to wait.
    return user().gemShopVideoStartTime == 0 || passed < 0 || passed >= GameData::GEM_SHOP_VIDEO_MAX_TIME;
}

int GameData::getRewardVideoTime(int count) const
{
    return count > 14 ? 900 : count > 4 ? 120 : count > 0 ? 60 : 0;
}
