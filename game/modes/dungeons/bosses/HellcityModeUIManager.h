#pragma once
#include "game/modes/dungeons/bosses/DungeonHud.h"
#include "game/run/TimeGauge.h"
#include "game/stage/StairWalker.h"

namespace dungeons {

// The demon king keeps his distance, and leaves little demons on the stairs behind him.
class BossDemonPlayerMove : public StairWalker
{
public:
    static constexpr float defeatSeconds = 2.5f;

    void initBoss(int level, int rizudoCount);
    void startBoss();
    void setTransform(); // he rages, and lets the climber come nearer
    void playDropAni();

private:
    void afterStep();

    int _minCount = 0, _maxCount = 0; // stairs from one little demon to the next
    int _createLittleDemonCount = 20, _nowLittleDemonCount = 0;
};

// One gauge is both the climber's time and the demon's undoing: it drains, and every kicked little demon
// fills it.
class HellcityModeUIManager : public DungeonHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void begun() override;
    void runFrame(float seconds) override;
    void littleDemonKicked();

    float gauge() const { return _nowGauge.gauge; }
    BossDemonPlayerMove& boss() const { return *demon; }

private:
    bool isNearlyWon() const override;
    void showCalmGauge();

    Ref<BossDemonPlayerMove> demon;
    Ref<Sprite> gaugeBar;
    Ref<ClipPlayer> littleDevilAnimation;
    TimeGauge _nowGauge{.gauge = 0.5f};
    Running kickFlash;
};

}
