#pragma once
#include "game/kit/Popup.h"
#include "game/kit/rewards.h"

#include <optional>

// The three ladders as lists.
namespace online {

std::optional<Reward> _getTrophyReward(int tier);
std::string trophyTierName(int tier);

class MatchTierPopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

class TrophyTierPopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

class MonsterTierPopup : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
