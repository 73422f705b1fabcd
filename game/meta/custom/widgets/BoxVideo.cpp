#include "game/meta/custom/widgets/BoxVideo.h"

#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/look.h"
#include "game/kit/new_day.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"

#include <algorithm>

namespace custom {
namespace {

constexpr int CUSTOM_VIDEO_MAX_TIME = 60;

void report(const VideoRule& rule, REWARDED_VIDEO_STATE state)
{
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(state, rule.reportedAs);
}

}

int VideoRule::left() const { return std::max(0, mostInDay - watchedToday.get()); }

// A clock that was set back doesn't make anybody wait.
int VideoRule::secondsToWait() const
{
    const std::int64_t start = user().*startTime, now = hub().getCurrentTime();
    if (start <= 0 || start > now) return 0;
    return static_cast<int>(std::max<std::int64_t>(0, CUSTOM_VIDEO_MAX_TIME - (now - start) / 1000));
}

void BoxVideo::initBoxVideo(const VideoRule& videoRule, Vec2 size, std::function<void()> open)
{
    rule = &videoRule;
    openBox = std::move(open);
    Layout(*this).button(videoButton, Kit::buttonYellow, {}, [this] { onSelectVideo(); },
                         {.size = size, .name = "boxVideo"});
    const Layout face(*this, videoButton->object());
    const Vec2 room{size.x - 110, 38};
    face.sprite(Kit::video, {-size.x / 2 + 50, 6});
    face.label(videoText, "", {32, 24}, within(Type::onPicture, room));
    face.label(videoCountLabel, "", {32, -12}, within(Type::onPicture, room));
    object().setActive(false);
    onNewDay(object(), [this] { _isLoadVideo(true); });
    AdManager::getInstance()->isLoadedVideoAd(rule->video,
                                              {this, [this](bool isLoad) { _isLoadVideo(isLoad); }});
}

void BoxVideo::_isLoadVideo(bool isLoad)
{
    object().setActive(isLoad);
    if (!isLoad) return;
    appeared.answer();

    const int left = rule->left(), wait = rule->secondsToWait();
    _isActiveCustomVideoTimeLabel = left > 0 && wait > 0;
    videoButton->setUsable(left > 0 && wait == 0);
    videoCountLabel->setText("( " + std::to_string(left) + " / " + std::to_string(rule->mostInDay) + " )");
    if (left == 0) return videoText->setText(text("내일 또 만나요", "Tomorrow"));
    if (wait > 0) return videoText->setText(minutesText(wait));
    videoText->setText(text("무료 뽑기", "Free box"));
    report(*rule, REWARDED_VIDEO_STATE::rewarded_available);
}

void BoxVideo::frame()
{
    if (_isActiveCustomVideoTimeLabel) _isLoadVideo(true);
}

void BoxVideo::onSelectVideo()
{
    if (!isAllowed() || rule->left() == 0 || rule->secondsToWait() > 0) return;
    const auto _completeVideo = [&rule = *rule, open = openBox,
                                 button = Ref<BoxVideo>(*this)](bool isComplete) {
        if (!isComplete) return report(rule, REWARDED_VIDEO_STATE::rewarded_failed);
        rule.watchedToday.add(1);
        user().*rule.startTime = hub().getCurrentTime();
        user().store(rule.startTimeKey);
        open();
        if (button) button->_isLoadVideo(true);
        report(rule, REWARDED_VIDEO_STATE::rewarded_completed);
    };
    AdManager::getInstance()->showVideoAd(rule->video, {UserData::Instance(), _completeVideo});
    report(*rule, REWARDED_VIDEO_STATE::rewarded_opt_in);
}

}
