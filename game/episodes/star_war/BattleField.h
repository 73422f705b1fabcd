#pragma once
#include "engine/clip_player.h"
#include "engine/layout.h"
#include "game/episodes/star_war/cast.h"

#include <vector>

namespace star_war {

std::string backdropOf(int stage);

// A hero or a monster on the field. It goes back to waiting by itself.
class EventStarWarMiniGameCharacterManager : public Component
{
public:
    void initFigure(const StoryFigure& figure, float size, bool facesRight);
    void AttackAnim();
    void DamageAnim();
    void fall();

private:
    Ref<ClipPlayer> charAnim;
    Vec2 toAttackPlace;
    std::string idleClip, stem; // a pet has no stem, since it has no clips for a fight
};

// What is seen and heard of a battle above the timing bar. It decides nothing.
class BattleField : public Component
{
public:
    void initBattleField(int stage, const Squad& squad);

    void heroAttacks(UPGRADE_CHARACTER id);
    void monstersAreHit(UPGRADE_CHARACTER by, int damage, bool isCritical);
    void heroesAreHealed();
    void monstersAttack(bool hurts);
    void fall(bool areMonsters);

private:
    using Fighter = EventStarWarMiniGameCharacterManager;

    void createCharacters(const Squad& squad);
    void createMonsters();
    void showEffect(const std::string& clip, Vec2 at);
    void showRising(std::string_view words, Vec2 at, LabelLook look);

    int stageIndex = 0;
    std::array<Ref<Fighter>, heroCount> characterObj;
    std::vector<Ref<Fighter>> monsterObj;
};

}
