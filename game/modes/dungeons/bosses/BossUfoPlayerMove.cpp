/*
 * Shows a saucer made of several clips, changes its look with the damage state and runs two laser
 * attacks. An attack passes through charge, fire and switch-off, each begun by the end of a clip
 * or by frame(), which moves or times the beams. All these steps share the field attack, which
 * returns to None only in hideLasers(), so a new attack is refused until the old beams are gone.
 * layout() must run first, since it creates the parts that the rest plays.
 */
#include "game/modes/dungeons/bosses/BossUfoPlayerMove.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

namespace dungeons {
namespace {

constexpr float ufoUnit = 120, doubleBeamSeconds = 3;
constexpr Vec2 beamSize{168, 1800};

struct UfoLook
{
    std::string_view hull, flames, hole, lights;
};
// Rows follow UFO_STATE from FULL to EMPTY; an empty hole name means that no hole is shown.
constexpr UfoLook ufoLooks[] = {
    {"modespace_ufo_full", "modespace_ufo_fire", "", "modespace_ufo_light_full"},
    {"modespace_ufo_middle", "modespace_ufo_fire", "modespace_ufo_hole_middle", "modespace_ufo_light_middle"},
    {"modespace_ufo_empty", "modespace_ufo_smoke_empty", "modespace_ufo_hole_empty",
     "modespace_ufo_light_empty"}};

ClipPlayer& hiddenPart(const Layout& ui, std::string_view name, Vec2 at = {})
{
    Object& part = ui.group(name, at).root();
    part.setActive(false);
    return part.add<ClipPlayer>();
}

void showPart(ClipPlayer& part, std::string_view clip, Callback<> ended = {})
{
    part.object().setActive(true);
    part.play(clip, std::move(ended));
}

}

void BossUfoPlayerMove::layout(Layout& ui)
{
    for (Laser& laser : lasers) {
        // The centre lies half a beam, 900 units, below -96, which keeps the upper end at -96. The
        // lasers hang on ui, not on body, and so don't bob with the hull.
        laser.line = hiddenPart(ui, "laserLine", {0, -96 - beamSize.y / 2});
        laser.line->sprite().size = beamSize;
    }
    const Layout body = ui.group("body");
    world().tweens().move(body.root(), {0, 9}, 0.9f, {.ease = Ease::InOut, .repeats = -1});
    flames = hiddenPart(body, "fire");
    hull = hiddenPart(body, "hull");
    lights = hiddenPart(body, "lights");
    hole = hiddenPart(body, "hole");
    for (Laser& laser : lasers) laser.emitter = hiddenPart(ui, "laser", {0, -90});
    damageEffect = hiddenPart(ui, "damageEffect");
    setState(UFO_STATE::FULL);
}

void BossUfoPlayerMove::setState(UFO_STATE ufoState)
{
    _ufoState = ufoState;
    // DROP has no row in ufoLooks, so it must leave before the lookup.
    if (ufoState == UFO_STATE::DROP) return crash();
    const UfoLook& look = ufoLooks[static_cast<int>(ufoState)];
    showPart(*hull, look.hull);
    showPart(*flames, look.flames);
    showPart(*lights, look.lights);
    if (!look.hole.empty()) showPart(*hole, look.hole);
}

// It shakes, and then tumbles down the screen.
void BossUfoPlayerMove::crash()
{
    flames->object().setActive(false);
    hideLasers();
    hull->onEvent = {this, [](int) { playSound("sound_dungeon_ufo_crash"); }};
    hull->play("modespace_drop");
    // Of the 2 seconds, 0.67 go to the shaking and 1.33 to both tweens, which end together.
    constexpr TweenOptions tumble{.ease = Ease::In, .delay = crashSeconds / 3};
    world().tweens().move(object(), object().position + Vec2{120, -1900}, crashSeconds * 2 / 3, tumble);
    world().tweens().rotate(object(), -50, crashSeconds * 2 / 3, tumble);
}

void BossUfoPlayerMove::playDamageEffect()
{
    damageEffect->object().position = {static_cast<float>(world().random.range(-1, 2)) * 2 * ufoUnit, -30};
    showPart(*damageEffect, "modespace_missile_attack",
             {this, [this] { damageEffect->object().setActive(false); }});
}

bool BossUfoPlayerMove::attackLaser1()
{
    if (attack != Attack::None) return false;
    isCrossing = world().random.range(0, 2) == 0;
    isReturning = false;
    charge(Attack::Sweep, isCrossing ? 2 : 0);
    return true;
}

bool BossUfoPlayerMove::attackLaser2()
{
    if (attack != Attack::None) return false;
    _laser2AttackTime = 0;
    charge(Attack::DoubleBeam, 2);
    return true;
}

void BossUfoPlayerMove::charge(Attack kind, float right)
{
    attack = kind;
    lasers[0].x = -2;
    lasers[1].x = right;
    placeLasers();
    const char* clip = kind == Attack::Sweep ? "modespace_laser1_charge" : "modespace_laser2_charge";
    showPart(*lasers[1].emitter, clip);
    // Only one of the pair carries the callback, so fire() runs once.
    showPart(*lasers[0].emitter, clip, {this, [this] { fire(); }});
}

void BossUfoPlayerMove::fire()
{
    const bool isSweep = attack == Attack::Sweep;
    for (const Laser& laser : lasers) {
        laser.emitter->play(isSweep ? "modespace_laser_attack1" : "modespace_laser_attack2");
        showPart(*laser.line, isSweep ? "character_ufo_raser" : "character_ufo_raser2");
    }
}

// The beams stand still while the run does.
void BossUfoPlayerMove::frame()
{
    if (attack == Attack::None || !hub().GameManager->bStart || hub().Failed) return;
    if (attack == Attack::Sweep) {
        if (!sweep(world().time.delta)) switchOff();
        return placeLasers();
    }
    // The time counts from the charge on, not from the first shot.
    if (_laser2AttackTime >= doubleBeamSeconds) switchOff();
    _laser2AttackTime += world().time.delta;
}

// The beams cross and part again, or go to the right and back side by side.
bool BossUfoPlayerMove::sweep(float seconds)
{
    // The left beam covers one unit a second. Crossing beams go from -2 and 2 to 2 and -2, then
    // back to about 0 and 1: the right one gains 1.5 × 2 seconds = 3 units. Side by side they go
    // from -2 and 0 to 1 and 3, and return to -1 and 1.
    float &left = lasers[0].x, &right = lasers[1].x;
    if (isReturning) {
        if (left <= (isCrossing ? 0.0f : -1.0f)) return false;
        left -= seconds;
        right += isCrossing ? 1.5f * seconds : -seconds;
    } else if (left < (isCrossing ? 2.0f : 1.0f)) {
        left += seconds;
        right += isCrossing ? -seconds : seconds;
    } else {
        isReturning = true;
    }
    return true;
}

void BossUfoPlayerMove::placeLasers()
{
    for (const Laser& laser : lasers)
        laser.emitter->object().position.x = laser.line->object().position.x = laser.x * ufoUnit;
}

void BossUfoPlayerMove::switchOff()
{
    const char* clip = attack == Attack::Sweep ? "modespace_laser1_off" : "modespace_laser2_off";
    // frame() calls this again while the clip plays; without the check the clip would restart each
    // time and hideLasers() would not be reached.
    if (lasers[0].line->isPlaying(clip)) return;
    showPart(*lasers[1].line, clip);
    showPart(*lasers[0].line, clip, {this, [this] { hideLasers(); }});
}

void BossUfoPlayerMove::hideLasers()
{
    attack = Attack::None;
    for (const Laser& laser : lasers) {
        laser.emitter->object().setActive(false);
        laser.line->object().setActive(false);
    }
}

}
