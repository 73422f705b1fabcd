#pragma once
#include "game/kit/video_offer.h"
#include "game/profile/profile_number.h"

// How often something may be played until a video, or the daily pass, gives more.
//
//     constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_CHALLENGE_COUNT,
//                                .video = VIDEO_TYPE::event_halloween2023_charge};
struct DailyPlays
{
    ProfileNumber counter; // the plays that were used
    int most = 10;
    VIDEO_TYPE video{};
    std::optional<REWARDED_VIDEO_TYPE> reportedAs;
    bool countsLeft = false; // the counter holds those that are left instead
    int recharged = 0;       // by a video; 0: `most`

    int perVideo() const { return recharged ? recharged : most; }
    int left() const;
    bool use() const;      // false when none is left; the caller flushes
    void recharge() const; // gives a video's plays back, and flushes
};

struct PlayButtonLook
{
    Vec2 size{400, 120};
    std::string_view caption = {};          // unset: "Play"
    std::string_view separator = "/";       // "7/10"
    std::function<bool()> isAllowed = {};   // whatever else must hold
    std::function<bool()> offersVideo = {}; // unset: whenever no play is left
};

// The button that starts a play ("play", the screen's main one), with the plays that are left on its upper
// edge. Without any it is grey, and the video that recharges them ("charge") takes its place once one is
// loaded. It follows the profile by itself. `play` uses the play up, or leaves that to the run.
class DailyPlayButton : public Component
{
public:
    void initDailyPlayButton(const DailyPlays& plays, const PlayButtonLook& look, std::function<void()> play);
    void lateFrame() override;

private:
    bool canPlay() const;
    void offerRecharge();

    DailyPlays plays;
    PlayButtonLook look;
    std::optional<int> shownCounter;
    bool isOffering = false;
    Ref<Button> button;
    Ref<Label> count;
    Ref<VideoOffer> offer;
};
DailyPlayButton& dailyPlayButton(const Layout& ui, Vec2 at, const DailyPlays& plays,
                                 std::function<void()> play, const PlayButtonLook& look = {});

// Under an event, an episode or a result: the way home, and that button beside it.
DailyPlayButton& playBar(const Layout& ui, float y, std::function<void()> goHome, const DailyPlays& plays,
                         std::function<void()> play, const PlayButtonLook& look = {});
