#include "game/online/team/PveTeamMonsterManager.h"

#include "engine/visuals.h"
#include "game/online/team/team_data.h"
#include "game/visuals/sounds.h"

namespace online {
namespace {

ClipPlayer& addEffect(Object& parent, std::string name, Vec2 at = {})
{
    ClipPlayer& effect = parent.addChild(std::move(name), at).add<ClipPlayer>();
    effect.object().setActive(false);
    return effect;
}

void playEffect(ClipPlayer& effect, const std::string& clip)
{
    effect.object().setActive(true);
    effect.play(clip, {&effect, [&effect] { effect.object().setActive(false); }});
}

}

void PveTeamMonsterManager::created()
{
    constexpr Vec2 hitPlaces[] = {{-0.4f, 0.3f}, {0.5f, -0.2f}, {0.3f, 0.5f}, {-0.5f, -0.4f}};
    // On the ground beside the climber, where no stair ever comes before its face.
    Object& place = object().addChild("place", {2.8f, -3.75f});
    place.scale = {2 / 3.0f, 2 / 3.0f};
    animMonster = place.addChild("monster").add<ClipPlayer>();
    animMonster->object().scale = {};
    anim_appear = addEffect(place, "appearance");
    for (std::size_t i = 0; i < animDamage.size(); ++i) animDamage[i] = addEffect(place, "hit", hitPlaces[i]);
}

void PveTeamMonsterManager::runAnimation(PVE_MONSTER monster, MONSTER_ANI_TYPE type, PVE_MONSTER_SOUND sound,
                                         SKILL_TYPE skill)
{
    if (type != MONSTER_ANI_TYPE::damage)
        return animMonster->play(monsterClip(monster, type == MONSTER_ANI_TYPE::idle ? "idle" : "die"));

    animMonster->play(monsterClip(monster, "damage"),
                      {this, [this, monster] { animMonster->play(monsterClip(monster, "idle")); }});
    const std::string skillName(enumName(skill));
    playEffect(*animDamage[num], "pve_" + skillName + "_attack");
    playSound("pveteam/sound_pve_team_skill_" + skillName);
    playSound("pveteam/sound_pve_team_monster_" + std::string(enumName(sound)));
    num = (num + 1) % animDamage.size();
}

void PveTeamMonsterManager::runAppearAnimation()
{
    playEffect(*anim_appear, "pve_monster_appear");
    stop(growing);
    growing = run(&PveTeamMonsterManager::grow);
}

Routine PveTeamMonsterManager::grow()
{
    const auto resize = [this](int tenths) {
        animMonster->object().scale = Vec2{1, 1} * (static_cast<float>(tenths) / 10);
    };
    for (int tenths = 0; tenths <= 12; ++tenths) {
        resize(tenths);
        co_await seconds(0.0125f);
    }
    for (int tenths = 12; tenths >= 10; --tenths) {
        resize(tenths);
        co_await seconds(0.015f);
    }
}

void PveTeamBgManager::SetBackGround(PVE_TEAM_MAP mapID)
{
    Sprite& land = get<Sprite>() ? *get<Sprite>() : object().add<Sprite>();
    land.setSprite("ui_pve_team_bg_" + std::string(enumName(mapID)));
}

}
