#pragma once
#include "game/hud/ModeHud.h"
#include "game/modes/adventure/stairs/AdventurePveMonsterManager.h"
#include "game/modes/adventure/stairs/EventAdventureItemManager.h"
#include "game/modes/adventure/stairs/followers.h"

#include <vector>

class CountGauge;

namespace adventure {

// One stage of an adventure, with all that the last event has put into it.
class EventAdventureGameUIManager : public ModeHud
{
public:
    using Dangers = std::vector<Ref<EventAdventureItemManager>>;
    static EventAdventureGameUIManager* current();

    // --- EventAdventureGameUIManager.cpp: what is shown, and the battle
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override;
    void step(bool turn) override;
    void goalReached() override;
    void revived() override;
    void updatePveMonsterDamageUI(); // the climber has taken a battle item

    // --- dangers.cpp: traps, skills and pursuers
    void staircaseBegins() override;
    void blockAdded(int number) override;
    void runFrame(float seconds) override;
    void _addAdventureEnemy();
    bool shouldWait() const; // the next stairs are about to be struck, and this one isn't

    Dangers traps, skills;

private:
    void _updateAdventureEffect();
    void showVictory();

    void _setAdventureTrapRizudo();
    void _addAdventureTrap();
    EventAdventureItemManager& addDanger(Dangers& kind, int stair, int order);
    void warnOfTraps();
    void trapOn();
    void drawSkillStair();
    void adventureSkill();
    void stepAmongDangers();
    void checkAttack(const Dangers& kind);
    void catchClimber();

    Ref<Object> StageIconPanel;
    Ref<CountGauge> pveMonsterHp;
    Ref<AdventurePveMonsterManager> pveMonster;
    std::vector<Ref<AdventurePetMove>> pets;
    std::vector<Ref<AdventureEnemyMove>> enemies;
    int pveNowHp = 0;
    float timeCount = 0, maxTimeCount = 0; // since the last trap phase, and until the next
    Running warning;
};

}
