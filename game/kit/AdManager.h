#pragma once
#include "engine/life.h"
#include "game/core/ids/rewards.h"

// Rewarded videos. Whoever wants one asks whether it is loaded, then has it shown:
//
//     AdManager::getInstance()->showVideoAd(VIDEO_TYPE::bonus, {UserData::Instance(), [] { … }});
//
// The owner of an answer that grants something is the profile, not a popup, so that the answer can't get
// lost. A button that offers a video is best made with kit/video_offer.h.
class AdManager
{
public:
    static AdManager* getInstance();

    // Answered in one of the next frames.
    void isLoadedVideoAd(VIDEO_TYPE loadVideoType, Callback<bool> completeLoadVideo);

    // `completeShowVideo` gets true once a video was watched to its end, or a video pass was spent instead.
    // Of a video left early only `dungeon_charge_life` hears, as false; without its video a revive ends the
    // run. `closeVideoPass` runs when a player who owns passes has made his choice.
    void showVideoAd(VIDEO_TYPE videoType, Callback<bool> completeShowVideo, Callback<> closeVideoPass = {});
};
