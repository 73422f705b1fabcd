#include "game/kit/AdManager.h"

#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/kit/test_advert.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/UserData.h"
#include "game/results/VideoPassPopupManager.h"

AdManager* AdManager::getInstance()
{
    static AdManager manager;
    return &manager;
}

// One question goes to the phone at a time; whoever asks while it is on its way hears the same answer.
void AdManager::isLoadedVideoAd(VIDEO_TYPE, Callback<bool> completeLoadVideo)
{
    GameData& hub = *GameData::Instance();
    const bool isAsked = static_cast<bool>(hub.completeLoadVideo);
    hub.completeLoadVideo = {&hub, [before = hub.completeLoadVideo, completeLoadVideo](bool isLoaded) {
                                 before.answer(isLoaded);
                                 completeLoadVideo.answer(isLoaded);
                             }};
    if (!isAsked) hub.afterReal(0, {&hub, [&hub] { hub.completeLoadVideo.answer(isTestVideoLoaded()); }});
}

void AdManager::showVideoAd(VIDEO_TYPE videoType, Callback<bool> completeShowVideo, Callback<> closeVideoPass)
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    hub.videoType = videoType;
    hub.completeShowVideo = std::move(completeShowVideo);
    if (user.getTicketCount(TICKET_ID::VIDEOPASS) > 0) {
        instantiate<VideoPassPopupManager>("UI/videoPassPopup")
            .InitVideoPassPopup(videoType, std::move(closeVideoPass));
        return;
    }
    AnalyticsEventManager::getInstance()->sendVideo(videoType);
    user.showUnityAds();
}

void UserData::askForVideo()
{
    showTestVideo({this, [this](bool isWatched) { completeVideoAds(isWatched); }});
}
