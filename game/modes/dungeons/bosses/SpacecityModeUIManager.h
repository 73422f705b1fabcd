#pragma once
#include "game/modes/dungeons/bosses/BossUfoPlayerMove.h"
#include "game/modes/dungeons/bosses/DungeonHud.h"

namespace dungeons {

// Against the clock: every missile that the climber steps on hits the saucer.
class SpacecityModeUIManager : public DungeonHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void runFrame(float seconds) override;
    void step(bool turn) override;
    void revived() override;
    void launchMissile(Vec2 from);

    float getGauge() const; // what is left of the saucer, 0…1
    BossUfoPlayerMove& boss() const { return *_ufoMove; }

private:
    bool isNearlyWon() const override;
    void _updateTime();
    void _setCreateMissionCount(int from);
    void _setBossLaserCount(int from);
    void fireLaser();
    void _setBossDamage();

    Ref<BossUfoPlayerMove> _ufoMove;
    Ref<Sprite> gaugeBar;
    Ref<Label> timeLabel;
    float _maxTime = 0;                            // seconds left
    int _nowHp = 0;                                // hits taken
    int _createMissile = 0, _laserAttackCount = 0; // due when this stair lies ten ahead
    bool isMissileLaunched = false;                // by this step
};

}
