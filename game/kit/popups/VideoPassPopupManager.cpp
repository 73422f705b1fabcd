/*
 * Offers a choice between spending a video pass and watching the video. Spending a pass lowers the
 * count, completes the video as if watched and saves; watching reports the event and starts the
 * ad. Both then go through onSelectClose, which removes the popup and answers the caller.
 */
#include "game/kit/popups/VideoPassPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"

void VideoPassPopupManager::InitVideoPassPopup(VIDEO_TYPE type, Callback<> close)
{
    videoType = type;
    closeVideoPassAction = std::move(close);
    const int passes = UserData::Instance()->getTicketCount(TICKET_ID::VIDEOPASS);
    Layout ui(*this);
    const Layout window = titledWindow(ui, {600, 640}, text("광고 패스", "Video Pass"));
    showcase(window, {0, 126}, {522, 264}, "teal");
    window.sprite("ui_item_ticket_videopass", {-50, 126}).object().scale = {2, 2};
    window.label("x" + std::to_string(passes), {160, 126}, within(Type::title, {140, 60}));
    window.label(
        text("광고 패스권이 있습니다.\n사용하시겠습니까?", "Would you like to redeem an advertising pass?"),
        {0, -76}, within(Type::words, {500, 100}));
    buttonRow(window, {0, -216}, 520,
              {{text("패스 사용", "Use pass"), [this] { VidoePassButton(); }, Kit::buttonBlue, {}, "usePass"},
               {text("광고 보기", "Watch"), [this] { RewardVideoButton(); }, Kit::buttonGreen, Kit::video,
                "watchVideo", true}});
}

// The pass is gone in the save before the reward is granted; both happen in this one call.
void VideoPassPopupManager::VidoePassButton()
{
    UserData& user = *UserData::Instance();
    // Counted anew, since the number shown dates from when the popup opened.
    const int passes = user.getTicketCount(TICKET_ID::VIDEOPASS);
    // A closing popup can still be pressed; without the second test another press would spend
    // another pass.
    if (passes < 1 || object().isDying()) return;
    // Leaves before the count is touched, so no pass is spent when there is no one to receive the
    // result.
    if (!hub().completeShowVideo) return onSelectClose(); // nobody waits for it any more
    user.setTicketCount(TICKET_ID::VIDEOPASS, passes - 1);
    user.completeVideoAds(true);
    SaveData::Instance()->updateSaveData();
    onSelectClose();
}

void VideoPassPopupManager::RewardVideoButton()
{
    // Keeps a second press from reporting and starting the video twice.
    if (object().isDying()) return;
    AnalyticsEventManager::getInstance()->sendVideo(videoType);
    UserData::Instance()->showUnityAds();
    onSelectClose();
}

// The callback carries no result: the caller learns that the popup closed, not which way was
// chosen.
void VideoPassPopupManager::onSelectClose()
{
    object().destroy();
    closeVideoPassAction.answer();
}
