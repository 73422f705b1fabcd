#pragma once
#include "game/kit/price.h"
#include "game/screens/episodes/episodes.h"

// What an episode's run collects, and the video that doubles it.
struct EpisodeItem
{
    Currency stock;
    VIDEO_TYPE video{};
    REWARDED_VIDEO_TYPE reportedAs{};
};

// The result of an episode's run: a window for the episode to paint, over the bar with "home" and "play".
// What it changes of the profile while it opens is written afterwards, with the play (`showEpisodeResult`).
//
//     EventWitchResultUIManager() : EpisodeResult(EPISODE_ID::WITCH) {}
//     void initWitchResultUI()
//     {
//         picture().sprite("witch_result", {});
//         episode.isComplete() ? showComplete() : bank(herbs, hub().limitedItemCount);
//     }
class EpisodeResult : public Component
{
public:
    void layout(Layout& ui) final;

protected:
    explicit EpisodeResult(EPISODE_ID id) : episode(episodeDef(id)) {}

    Layout picture(); // 540 × 300 units; a count stands on its right half
    Layout footer();  // the strip below it, 540 × 70; `bank` shows the stock there
    Layout offers(); // between window and bar, 620 × 220; `bank` puts its video ("double") in the upper half

    // Stores the run's items, doubled on the featured day, and offers as many again for a video.
    void bank(const EpisodeItem& item, int count);
    void showCount(int count); // on the picture, for a result that doesn't bank
    void showFeatured();       // the badge of today's contents; `bank` sees to it itself
    void showComplete();       // the episode is over: its badge on the picture

    virtual bool mayRetry() const { return true; } // besides the plays; asked all the time
    bool startRun(); // as the bar's play button does, but without asking for a play

    const EpisodeDef& episode;

private:
    void layoutBottom(const Layout& bar);
    void onSelectHomeButton();

    Ref<Object> pictureRoot, overPicture, footerRoot, offersRoot, countPanel;
};

// The signs of a finished episode and of today's contents, as lists, hubs and runs show them too.
void completeBadge(const Layout& ui, Vec2 at);
void featuredBadge(const Layout& ui, Vec2 at);
