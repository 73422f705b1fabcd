#include "game/kit/video_offer.h"

#include "game/art/interface/names.h"
#include "game/kit/AdManager.h"
#include "game/profile/UserData.h"

namespace {
void report(REWARDED_VIDEO_STATE state, std::optional<REWARDED_VIDEO_TYPE> type)
{
    if (type) AnalyticsEventManager::getInstance()->sendRewardedVideoData(state, *type);
}
}

void VideoOffer::initVideoOffer(const VideoOfferLook& look, Callback<> whenWatched)
{
    video = look.video;
    reportedAs = look.reportedAs;
    watched = std::move(whenWatched);
    object().setActive(false);
    AdManager::getInstance()->isLoadedVideoAd(video,
                                              {this, [this](bool isLoaded) { completeLoadVideo(isLoaded); }});
}

void VideoOffer::completeLoadVideo(bool isLoaded)
{
    object().setActive(isLoaded);
    if (isLoaded) report(REWARDED_VIDEO_STATE::rewarded_available, reportedAs);
}

// The profile owns the answer: the reward comes even when the button has gone in the meantime.
void VideoOffer::watch()
{
    const auto answered = [offer = Ref<VideoOffer>(*this), reward = watched,
                           type = reportedAs](bool isWatched) {
        if (isWatched) reward.answer();
        if (isWatched && offer) offer->object().setActive(false);
        report(isWatched ? REWARDED_VIDEO_STATE::rewarded_completed : REWARDED_VIDEO_STATE::rewarded_failed,
               type);
    };
    AdManager::getInstance()->showVideoAd(video, {UserData::Instance(), answered});
    report(REWARDED_VIDEO_STATE::rewarded_opt_in, reportedAs);
}

VideoOffer& offerVideo(const Layout& ui, Vec2 at, const VideoOfferLook& look, Callback<> watched)
{
    Button& button =
        ui.button(Kit::buttonYellow, at, [] {},
                  {.size = look.size, .caption = look.caption, .icon = Kit::video, .name = look.name});
    VideoOffer& offer = button.object().add<VideoOffer>();
    button.onClick = {&offer, [&offer] { offer.watch(); }};
    offer.initVideoOffer(look, std::move(watched));
    return offer;
}

void needVideo(Button& button, VIDEO_TYPE video)
{
    const auto answered = [&button](bool isLoaded) {
        if (!isLoaded && user().getTicketCount(TICKET_ID::VIDEOPASS) == 0) button.setUsable(false);
    };
    AdManager::getInstance()->isLoadedVideoAd(video, {&button, answered});
}
