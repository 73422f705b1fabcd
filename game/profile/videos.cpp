#include "game/core/GameData.h"
#include "game/profile/UserData.h"

void UserData::showUnityAds()
{
    if (GameData::IS_USE_REWARDED_MEDIATION) askForVideo();
}

void UserData::completeVideoAds(bool isComplete)
{
    GameData& hub = *GameData::Instance();
    const bool isRevive = hub.videoType == VIDEO_TYPE::revive || hub.videoType == VIDEO_TYPE::rechallenge;
    if (isComplete || hub.videoType == VIDEO_TYPE::dungeon_charge_life)
        hub.completeShowVideo.answer(isComplete);
    // Without the video the run is over.
    else if (isRevive && !closeRevivePopup())
        hub.showResultPopup();
}
