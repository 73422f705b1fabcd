#pragma once
#include "game/core/ids/catalogue.h"
#include "game/hud/ModeHud.h"

#include <optional>

namespace team_mode {

// Three climb in turn, each with HP that no step refills. Only the fall of the third ends the run.
class TeamModeUIManager : public ModeHud
{
public:
    void ready() override;
    void runFrame(float seconds) override;
    bool missed(bool turn) override { return nextTeamCharacter(turn); }
    bool exhausted() override { return nextTeamCharacter({}); }
    void step(bool turn) override;
    void fallen() override { bookStairs(); }
    void revived() override { setGuageMax(); }

private:
    // False when nobody is waiting. `isTurnDrop` is the wrong press; without one the HP ran out.
    bool nextTeamCharacter(std::optional<bool> isTurnDrop);
    void playDropPlayer(std::optional<bool> isTurnDrop);
    void _selectTeamCharacter();
    void layoutGauge(CHAR_ID member);
    void setGuageMax();
    void updateTeamModeUI();
    void bookStairs() const;

    Ref<Object> panel, danger;
    Ref<Sprite> guage, guageLow, guageOn;
    float _nowGuage = 0, _maxGuage = 1;
    int _rizudoCount = 0;       // the stair on which the member took over
    float _gaugeEffectTime = 0; // of the glow after a step
};

}
