#pragma once
#include "game/core/ids/modes.h"
#include "game/core/ids/rewards.h"
#include "game/platform/AnalyticsEventManager.h"

// When somebody who fell may go on, and for what. A mode without a row ends with the fall.
struct ReviveOffer
{
    MODE_ID mode{};
    REVIVE_TYPE type{};
    int stairs = 0;                     // climbed at least
    bool (*mayRevive)() = nullptr;      // what the mode asks for besides; its ModeHud is asked, too
    bool again = false;                 // more than once in a run
    MONEY_TYPE money = MONEY_TYPE::GEM; // one may also pay, unless the price is 0
    int price = 0;
    VIDEO_TYPE video = VIDEO_TYPE::rechallenge;
    REWARDED_VIDEO_TYPE reportedAs = REWARDED_VIDEO_TYPE::rechallenge;
    bool showsScore = true;
};

const ReviveOffer& reviveOfferOf(REVIVE_TYPE type); // of a type that some mode offers

// The offer for the run that just ended, or nothing.
const ReviveOffer* currentReviveOffer();
