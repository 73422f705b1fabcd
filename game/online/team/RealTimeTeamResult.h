#pragma once
#include "game/online/results/OnlineResult.h"

namespace online {

// What a team fight has brought the local player.
struct TeamSpoils
{
    bool isVictory = false, isMvp = false;
    int topDamage = 0; // of all four
    int tokens = 0;
    int exp = 0; // negative after a defeat
};
TeamSpoils spoilsOf(const RaceEnd& end);

class RealTimeTeamResult : public OnlineResult
{
protected:
    void fill(const Layout& ui, const RaceEnd& end) override;
    bool offersRematch() const override { return false; }

private:
    void showSpoils(const Layout& ui, const TeamSpoils& spoils);
    void offerDoubleVideo(const Layout& ui, int earned);

    Ref<Label> resultPointLabel, tokenMultipleLabel;
};

}
