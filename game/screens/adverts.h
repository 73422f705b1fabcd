#pragma once
#include "game/core/ids/rewards.h"

#include <cstdint>

void showAndroidOfferwall(OFFERWALL_TYPE offerwallType); // unless it isn't loaded

void bannerRefresh(); // has the banner loaded anew when it is half a minute old

void onShowRewardVideoButton(); // twenty gems for a video

std::int64_t getGemShopVideoTime(); // seconds since the gem shop's free video
bool getIsActiveGemShopVideo();
