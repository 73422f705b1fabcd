#pragma once
#include "engine/layout.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/UserData.h"
#include "game/profile/profile_number.h"

namespace custom {

struct VideoRule
{
    VIDEO_TYPE video;
    REWARDED_VIDEO_TYPE reportedAs;
    int mostInDay;
    ProfileNumber watchedToday;
    std::int64_t UserData::*startTime; // of the last one
    SAVE_DATA startTimeKey;

    int left() const;
    int secondsToWait() const;
};

// The button of a box for a video: some in a day, a minute apart. It is hidden until a video is loaded.
class BoxVideo : public Component
{
public:
    // `openBox` writes the save. It is called even when the button has gone in the meantime.
    void initBoxVideo(const VideoRule& rule, Vec2 size, std::function<void()> openBox);
    void frame() override;

    std::function<bool()> isAllowed;
    Callback<> appeared;

private:
    void _isLoadVideo(bool isLoad);
    void onSelectVideo();

    const VideoRule* rule = nullptr;
    std::function<void()> openBox;
    bool _isActiveCustomVideoTimeLabel = false;
    Ref<Button> videoButton;
    Ref<Label> videoText, videoCountLabel;
};

}
