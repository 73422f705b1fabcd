#pragma once
#include "game/kit/price.h"
#include "game/kit/video_offer.h"
#include "game/run/borrowed_run.h"

// The facts of a result whose run has collected items.
struct BankedResultRow
{
    Currency item;
    VIDEO_TYPE video{};                  // multiplies what the run has collected,
    int leastFactor = 2, mostFactor = 2; // by a factor drawn from these
    std::optional<REWARDED_VIDEO_TYPE> reportedAs;
    const BorrowedRun* again = nullptr; // what its play button starts
    std::string_view home;              // the template that opens over the lobby; empty: none
    std::string_view band = "title_band_purple";
    bool showsFormerStock = false;    // what the player had before the run, instead of the balance
    std::string_view separator = "/"; // of the plays: "7/10"
};

// The result of such a run: the items are stored at once, a video multiplies them once, and the player plays
// again or goes home. A feature derives from it and paints the picture.
class BankedResult : public Component
{
public:
    static bool leaveByBack(); // the back key: as "home"

protected:
    // Returns the layout of the picture, 540 × 300 units; the count stands on its right half.
    Layout bank(const BankedResultRow& row, int count);

private:
    void offerMultiplier(const Layout& ui, Vec2 at);
    void showMultiplied(int factor);
    void onSelectPlayButton();
    void onSelectHomeButton();

    BankedResultRow row;
    int itemCount = 0;
    Ref<Object> countPanel;
    Ref<Label> itemCountLabel;
};
