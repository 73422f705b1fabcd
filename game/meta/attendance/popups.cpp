/*
 * Lays out and runs the two popups of the attendance calendar. The first shows the day's coins or
 * gems, asks for a video ad, and adds a second card with the double amount once one is loaded;
 * watching it pays the amount once more. The second gives thanks at the end and holds its button
 * back for a moment. Both swallow the ordinary close request, so they go away only through their
 * own buttons or the answer to the video.
 */
#include "game/meta/attendance/popups.h"

#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/showcase.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/attendance/calendar.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace attendance {
namespace {

// Half the distance between the two cards. They are 280 wide, so at -152 and 152 they leave a gap
// of 24 and stay inside the 660 of the window.
constexpr float cardOffset = 152;
constexpr Vec2 cardButtonAt{0, -216}, cardButtonSize{276, 104};

void reportVideo(REWARDED_VIDEO_STATE state)
{
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(state,
                                                                REWARDED_VIDEO_TYPE::attendance_double);
}

// Draws one card for both offers. The paper also decides the colour behind the heap, purple for
// the highlighted card and blue for the plain one, and heapSize only changes the picture, not the
// amount.
void layoutHeap(const Layout& card, std::string_view paper, const Reward& money, int heapSize)
{
    card.sprite(paper, {0, 40}, {280, 370});
    showcase(card, {0, 86}, {246, 240}, paper == Kit::windowCellOn ? "purple" : "blue");
    fittedSprite(card, heapPicture(money, heapSize, true), {0, 84}, {230, 200});
    clipSprite(card, "ui_attendance_reward", {0, 84});
    amount(card, rewardPicture(money), money.count, {0, -84});
}

}

void AttendRewardPopupManager::initAttendRewardPopup(MONEY_TYPE moneyType, int count)
{
    _moneyType = moneyType;
    _count = count;
    const Layout window = titledWindow(Layout(*this), {660, 640}, text("출석 보상", "Today's Reward"),
                                       {.band = Kit::titleBandYellow, .closes = false});

    const Layout single = window.group(rewardPanel, "reward");
    layoutHeap(single, Kit::windowCell, Reward::money(moneyType, count), 1);
    confirmButton(single, cardButtonAt, cardButtonSize, [this] { close(); });

    const Layout twice = window.group(rewardLargePanel, "rewardLarge", {cardOffset, 0});
    layoutHeap(twice, Kit::windowCellOn, Reward::money(moneyType, 2 * count), 3);
    twice.button(
        Kit::buttonYellow, cardButtonAt, [this] { onSelectVideo(); },
        {.size = cardButtonSize, .caption = text("2배 받기", "Get x2"), .icon = Kit::video, .name = "video"});
    // Laid out in advance but hidden, with the single card in the middle, until completeLoadVideo
    // makes room for it. If no video is loaded, the popup simply stays like this.
    rewardLargePanel->setActive(false);

    playSound("sound_reward");
    AdManager::getInstance()->isLoadedVideoAd(VIDEO_TYPE::attendance,
                                              {this, [this](bool isLoaded) { completeLoadVideo(isLoaded); }});
}

void AttendRewardPopupManager::completeLoadVideo(bool isLoaded)
{
    if (!isLoaded) return;
    rewardPanel->position = {-cardOffset, 0};
    rewardLargePanel->setActive(true);
    reportVideo(REWARDED_VIDEO_STATE::rewarded_available);
}

// The profile owns the answer, so a video that was watched always pays.
void AttendRewardPopupManager::onSelectVideo()
{
    // Money and count are copied, since the popup may be gone when the video ends. The Ref is
    // tested before it is closed.
    const auto answered = [popup = Ref<AttendRewardPopupManager>(*this), money = _moneyType,
                           count = _count](bool isWatched) {
        if (isWatched) doubleReward(money, count);
        reportVideo(isWatched ? REWARDED_VIDEO_STATE::rewarded_completed
                              : REWARDED_VIDEO_STATE::rewarded_failed);
        if (popup) popup->close();
        // Shows the total, not what was just added: with 50 coins, 50 were granted at the
        // check-in, doubleReward adds 50, and 100 are shown.
        if (isWatched) showRewards({Reward::money(money, 2 * count)});
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::attendance, {UserData::Instance(), answered});
    reportVideo(REWARDED_VIDEO_STATE::rewarded_opt_in);
}

// The override of onSelectClose does nothing, so the base version has to be named explicitly to
// really close.
void AttendRewardPopupManager::close() { Popup::onSelectClose(); }

void AttendCompletePopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 720}, text("출석 완료!", "Perfect Attendance!"),
                                       {.band = Kit::titleBandPurple, .closes = false});
    const Layout scene = window.group("scene", {0, 130});
    clipSprite(scene, "attend_finale", {});
    characterFigure(scene, CHAR_ID::CHAR_WEREWOLF, 0, {-200, -126}, 1.4f);
    clipSprite(scene, "ui_attendance_salesman_get", {0, -132});
    petFigure(scene, PET_ID::PET_GRIFFIN, {200, -126}, 1.5f);
    window.label(text("모든 출석 보상을 받았어요.\n매일 함께해 주셔서 고마워요!",
                      "You have collected every reward.\nThank you for climbing with us!"),
                 {0, -104}, within(Type::words, {580, 100}));
    // Kept in a member because initAttendCompletePopup switches it off and on; layout must
    // therefore have run before that.
    okButton = confirmButton(window, {0, -254}, {300, 104}, [this] { Popup::onSelectClose(); });
    throwConfetti(window, {0, 100}, 40);
}

void AttendCompletePopupManager::initAttendCompletePopup(Callback<> onClose)
{
    constexpr float readingTime = 2;
    closed = std::move(onClose);
    // The button is dead for two seconds, so that a hasty tap does not skip the thanks.
    okButton->setUsable(false);
    after(readingTime, {this, [this] { okButton->setUsable(true); }});
}

}
