#include "game/modes/adventure/stairs/AdventurePveMonsterManager.h"

#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/visuals/sounds.h"

namespace adventure {

void AdventurePveMonsterManager::created()
{
    constexpr Vec2 feet{0, -1.3f}, hitPlaces[] = {{0, 0.3f}, {-0.7f, 0.9f}, {0.7f, -0.2f}};
    name = enumName(hub().adventureStageInfo.pveMonsterID);
    object().addChild("stand", feet).add<Sprite>().setSprite("adventure_battle_stand"); // over no ground
    animMonster = object().addChild("figure", feet).add<ClipPlayer>();
    for (std::size_t i = 0; i < animDamage.size(); ++i) {
        animDamage[i] = object().addChild("hit", hitPlaces[i]).add<ClipPlayer>();
        animDamage[i]->object().setActive(false);
    }
    idle();
}

void AdventurePveMonsterManager::idle()
{
    isAttackCheck = false;
    animMonster->play("magic_" + name + "_idle");
}

void AdventurePveMonsterManager::attack()
{
    isAttackCheck = true;
    playSound("adventure/sound_adventure_battle_" + name + "_ready");
    const auto strike = [this] {
        animMonster->play("magic_" + name + "_attack", {this, [this] { idle(); }});
    };
    animMonster->play("magic_" + name + "_ready", {this, strike});
}

void AdventurePveMonsterManager::damage()
{
    if (!isAttackCheck) {
        animMonster->play("magic_" + name + "_damage", {this, [this] { idle(); }});
        playSound("adventure/sound_adventure_battle_" + name + "_hit");
    }
    hitItem();
}

void AdventurePveMonsterManager::hitItem()
{
    ClipPlayer& effect = *animDamage[num];
    num = (num + 1) % animDamage.size();
    effect.object().setActive(true);
    effect.play("adventure_magic_battle_attack", {&effect, [&effect] { effect.object().setActive(false); }});
}

}
