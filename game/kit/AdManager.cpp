#include "game/kit/AdManager.h"

#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/popups/VideoPassPopupManager.h"
#include "game/kit/templates.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"

AdManager* AdManager::getInstance()
{
    static AdManager manager;
    return &manager;
}

// Whoever asks while a question is on its way hears the same answer. An answer that nobody waits for is
// dropped.
void AdManager::isLoadedVideoAd(VIDEO_TYPE, Callback<bool> completeLoadVideo)
{
    auto& waiting = hub().completeLoadVideo;
    std::erase_if(waiting, [](const Callback<bool>& each) { return !each; }); // its popup is gone
    waiting.push_back(std::move(completeLoadVideo));
    AndroidPluginManager::GetInstance()->AndroidGetIsLoadedVideoAd();
}

void AdManager::showVideoAd(VIDEO_TYPE videoType, Callback<bool> completeShowVideo, Callback<> closeVideoPass)
{
    UserData& user = *UserData::Instance();
    hub().videoType = videoType;
    hub().completeShowVideo = std::move(completeShowVideo);
    if (user.getTicketCount(TICKET_ID::VIDEOPASS) > 0) {
        instantiate<VideoPassPopupManager>("UI/videoPassPopup")
            .InitVideoPassPopup(videoType, std::move(closeVideoPass));
        return;
    }
    AnalyticsEventManager::getInstance()->sendVideo(videoType);
    user.showUnityAds();
}

void UserData::showUnityAds()
{
    if (GameData::IS_USE_REWARDED_MEDIATION) AndroidPluginManager::GetInstance()->AndroidShowVideoAd();
}

// Each video is answered once; an answer that nobody waits for is dropped.
void UserData::completeVideoAds(bool isComplete)
{
    const Callback<bool> waiting = std::exchange(hub().completeShowVideo, {});
    if (!waiting) return;
    if (isComplete) runHooks(Moment::VideoWatched);
    const bool isRevive = hub().videoType == VIDEO_TYPE::revive || hub().videoType == VIDEO_TYPE::rechallenge;
    if (isComplete || hub().videoType == VIDEO_TYPE::dungeon_charge_life) waiting.answer(isComplete);
    // Without the video the run is over.
    else if (isRevive && !closeRevivePopup())
        hub().showResultPopup();
}
