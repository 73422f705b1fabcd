#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/screens/UISpriteMgr.h"

// Five runs after the last advert, or four, the next one is due; but not within its shortest time.
void UISpriteMgr::showInterstitialAd()
{
    GameData& hub = *GameData::Instance();
    advertGranted = false;
    const auto now = static_cast<float>(world().time.realNow);
    if (hub.adsMaxCount == GameData::FIRST_ADS_COUNT && now - hub.startTime < hub.adsMaxTime) {
        hub.nGameCount = hub.adsMaxCount - 1; // asked again after the next run
        return;
    }
    hub.startTime = now;
    hub.adsMaxTime = GameData::MIN_ADS_TIME;
    hub.adsMaxCount = hub.getInterstitialMaxCount();
    hub.nGameCount = 0;
    ++hub.showAdsCount;
    advertGranted = true;
}

int GameData::getInterstitialMaxCount() const
{
    return FIRST_ADS_COUNT - World::current().random.range(0, 2);
}

void UISpriteMgr::showPopupAd()
{
    if (std::exchange(advertGranted, false) && !GameData::Instance()->bRemoveAd)
        AndroidPluginManager::GetInstance()->AndroidPluginShowInterstitial();
}
