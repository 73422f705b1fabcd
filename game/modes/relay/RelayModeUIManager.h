#pragma once
#include "game/hud/ModeHud.h"

class RaceTrack;
class StairWalker;
struct CharacterAniName;

namespace relay_mode {

// The look of a runner of the chain, counted from 0.
const CharacterAniName& runnerLook(int index);

// The chase of one runner after another, and how far the present one is from getting away.
class RelayModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void step(bool turn) override;
    int count() const override;
    void revived() override;

private:
    void createRelayPlayer();
    void completeRunnerStep();
    void updateRelayMode(int runnerStair);
    void _updateRelayEnemyIconPosition(int runnerStair);

    Ref<RaceTrack> track;
    Ref<StairWalker> runner;
    int _decreaseUpdateCount = 0; // his steps
};

}
