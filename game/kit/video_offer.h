#pragma once
#include "engine/layout.h"
#include "game/core/ids/rewards.h"
#include "game/platform/AnalyticsEventManager.h"

#include <optional>

struct VideoOfferLook
{
    VIDEO_TYPE video{};
    std::optional<REWARDED_VIDEO_TYPE> reportedAs; // unset: its steps aren't reported
    std::string_view caption;                      // what the video brings
    Vec2 size{300, 100};
    std::string_view name = "video";
};

// The button of a rewarded video. It appears once a video is loaded, starts it, and goes when it was watched.
// A video left early can be started again. Each step is reported once for a video.
//
//     offerVideo(window, {0, -200},
//                {.video = VIDEO_TYPE::bonus, .reportedAs = REWARDED_VIDEO_TYPE::bonus_double,
//                 .caption = text("코인 2배", "Coins x2")},
//                {UserData::Instance(), [coins] { … }});
//
// `watched` grants and stores the reward. Its owner is the profile, so that a popup that closes loses
// nothing.
class VideoOffer : public Component
{
public:
    void initVideoOffer(const VideoOfferLook& look, Callback<> watched);
    void watch(); // as a touch does

private:
    void completeLoadVideo(bool isLoaded);

    VIDEO_TYPE video{};
    std::optional<REWARDED_VIDEO_TYPE> reportedAs;
    Callback<> watched;
};
VideoOffer& offerVideo(const Layout& ui, Vec2 at, const VideoOfferLook& look, Callback<> watched);

// For a video's button that stands there anyway: where there is no video, only a pass makes it usable.
void needVideo(Button& button, VIDEO_TYPE video);
