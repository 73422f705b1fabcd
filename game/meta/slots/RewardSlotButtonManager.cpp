#include "game/meta/slots/RewardSlotButtonManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/meta/slots/prizes.h"
#include "game/profile/UserData.h"

namespace slots {
namespace {

constexpr Vec2 machineAt{0, 24}, captionAt{0, -42};

}

// The bonus stage and the dragons have videos of their own.
void offerRewardSlot(const Layout& place)
{
    if (hub().SelectMap == MAP_ID::MAP_BONUS || hub().SelectMode == MODE_ID::DRAGON) return;
    place.root().addChild("videoRewardPanel").add<RewardSlotButtonManager>().checkVideoAds();
}

void RewardSlotButtonManager::checkVideoAds()
{
    hideUnityAdsButton();
    const auto _completeLoadVideoRandomReward = [this](bool isLoadVideo) {
        if (!isLoadVideo) return;
        object().setActive(true);
        initRewardSlotButton();
        AnalyticsEventManager::getInstance()->sendRewardedVideoData(REWARDED_VIDEO_STATE::rewarded_available,
                                                                    REWARDED_VIDEO_TYPE::random_reward_slot);
    };
    AdManager::getInstance()->isLoadedVideoAd(VIDEO_TYPE::result_popup,
                                              {this, _completeLoadVideoRandomReward});
}

Layout RewardSlotButtonManager::layoutButton(std::string_view paper)
{
    Button& button = renewedGroup(Layout(*this), look, "look")
                         .button(paper, {}, [this] { onSelectRewardSlotButton(); },
                                 {.size = {170, 150}, .name = "rewardSlot"});
    return Layout(*this, button.object());
}

void RewardSlotButtonManager::initRewardSlotButton()
{
    if (hasRestedSinceVideo()) return _playSlotButtonAnimation();
    const Layout button = layoutButton(Kit::buttonGrey);
    button.sprite("ui_gameover_button_slot", machineAt).grey = true;
    button.label(timeLabel, "", captionAt, Type::onPicture);
    _isActiveTimeLabel = true;
    frame();
}

void RewardSlotButtonManager::frame()
{
    if (!_isActiveTimeLabel) return;
    const int remaining = secondsToNextSpin();
    if (remaining <= 0) return _playSlotButtonAnimation();
    timeLabel->setText(minutesText(remaining));
}

void RewardSlotButtonManager::_playSlotButtonAnimation()
{
    _isActiveTimeLabel = false;
    const bool isGold = hub().getIsGoldSlot();
    const Layout button = layoutButton(isGold ? Kit::buttonRed : Kit::buttonPurple);
    turningRays(button, {0, 12}, {.size = 150, .seconds = 8});
    clipSprite(button, isGold ? "ui_gameover_button_goldslot" : "ui_gameover_button_slot", machineAt);
    button.label(isGold ? text("골드 슬롯", "Gold Slot") : text("무료 슬롯", "Free Spin"), captionAt,
                 Type::onPicture);
}

void RewardSlotButtonManager::onSelectRewardSlotButton()
{
    if (!_isActiveTimeLabel) openTemplate(rewardSlotPath, {.closed = {this, [this] { checkVideoAds(); }}});
}

}

void UserData::_hideVideoAds()
{
    if (auto* button = uiRoot().getBelow<slots::RewardSlotButtonManager>()) button->hideUnityAdsButton();
}
