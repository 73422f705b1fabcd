#pragma once
#include "game/hud/ModeHud.h"
#include "game/modes/world/balance.h"

class BattlePlayerMove;
class ClipPlayer;
class RaceTrack;

namespace world {

// A stage of the tour. On an ordinary one the country's boss only looks in; on every fifth he races the
// climber and uses his skill.
class WorldGameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void runFrame(float seconds) override;
    void step(bool turn) override;

    bool isTrapAhead() const;

private:
    void planNextSkill();
    Routine showBanner(bool isSkill);
    Routine showNormalEffect();

    // --- boss_skills.cpp
    void runWorldBossSkill();
    ClipPlayer& placeOnStair(std::string_view name, int stair, float above);
    void placeMask(int stair);
    void placeTrap(int stair);
    bool hasTrap(int stair) const;
    void checkWorldBossSkillFrance();
    Routine worldBossSkillUsa(int first, int count);

    struct Trap
    {
        int stair;
        Ref<Object> object;
    };
    std::vector<Trap> traps;
    Ref<BattlePlayerMove> boss;
    Ref<RaceTrack> bossUI;
    Ref<Object> banner;
    float _stageModeUpdateTime = 0;
};

bool isBossRun();

}
