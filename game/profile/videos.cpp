#include "game/core/GameData.h"
#include "game/profile/UserData.h"

void UserData::showUnityAds()
{
    if (GameData::IS_USE_REWARDED_MEDIATION) askForVideo();
}

// Each video is answered once; an answer that nobody waits for is dropped.
void UserData::completeVideoAds(bool isComplete)
{
    GameData& hub = *GameData::Instance();
    const Callback<bool> waiting = std::exchange(hub.completeShowVideo, {});
    if (!waiting) return;
    const bool isRevive = hub.videoType == VIDEO_TYPE::revive || hub.videoType == VIDEO_TYPE::rechallenge;
    if (isComplete || hub.videoType == VIDEO_TYPE::dungeon_charge_life) waiting.answer(isComplete);
    // Without the video the run is over.
    else if (isRevive && !closeRevivePopup())
        hub.showResultPopup();
}
