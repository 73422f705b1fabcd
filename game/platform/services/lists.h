#pragma once
#include "game/kit/Popup.h"

// The two screens of the games services.

// The best score on each board.
class LeaderboardList : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    Ref<ScrollView> list;
};

// All achievements, with the way to those that are still locked.
class AchievementList : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    Ref<ScrollView> list;
};

// Asks for a newer games app, when a room couldn't be set up.
class PlayGamesUpdatePopup : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectUpdate();
};
