#pragma once
#include "game/kit/Popup.h"

// The small panels on the way to a match.
namespace online {

class MatchLoginPopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

class MatchServerSelectPopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

class MatchModePopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

class PveTeamGuidePopup : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectPlay();
};

}
