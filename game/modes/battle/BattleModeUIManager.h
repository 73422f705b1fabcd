#pragma once
#include "game/hud/ModeHud.h"

class BattlePlayerMove;
class RaceTrack;

namespace battle {

// The opponent, the number and the goal of a stage, counted from 0, on 520 × 130 units.
void layoutStageCard(const Layout& card, int stage);

// The race against this stage's opponent: his card until the first step, and both faces on their way.
class BattleModeUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override;
    void runFrame(float seconds) override;
    void goalReached() override { updateBattleIcon(); }
    bool mayRevive() override;

private:
    void updateBattleIcon();

    Ref<Object> stageInfoBg;
    Ref<RaceTrack> battlePanel;
    Ref<BattlePlayerMove> rival; // only in a race
    float _stageModeUpdateTime = 0;
};

}
