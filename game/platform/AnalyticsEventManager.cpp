#include "game/platform/AnalyticsEventManager.h"

#include "game/core/enum_names.h"

ENUM_NAMES(REWARDED_VIDEO_STATE)
ENUM_NAMES(REWARDED_VIDEO_TYPE)

AnalyticsEventManager* AnalyticsEventManager::getInstance()
{
    static AnalyticsEventManager manager;
    return &manager;
}

void AnalyticsEventManager::sendVideo(VIDEO_TYPE videoDataID) { log("ad", "video", enumName(videoDataID)); }
void AnalyticsEventManager::sendInterstitial() { log("show_interstitial"); }

void AnalyticsEventManager::sendRewardedVideoData(REWARDED_VIDEO_STATE rewardedVideoState,
                                                  REWARDED_VIDEO_TYPE rewardedVideoType)
{
    log(enumName(rewardedVideoState), "placement", enumName(rewardedVideoType));
}

void AnalyticsEventManager::log(std::string_view name, std::string_view parameter, std::string_view value)
{
    constexpr std::size_t kept = 200;
    if (events.size() >= kept) events.erase(events.begin());
    events.push_back({std::string(name), std::string(parameter), std::string(value)});
}
