/*
 * Shows a foe that is beaten by tapping and tells its owner when it falls. initFoe builds the
 * body, the hint, a gauge if the look wants one, and the button. An accepted tap runs takeHit,
 * which plays the blow, shakes the body and only then takes a point of hp. _isOnEffect joins the
 * two: the button sets it and takeHit clears it.
 */
#include "game/episodes/dragon_tower/Foe.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/visuals/sounds.h"

namespace dragon_tower {

void Foe::initFoe(const FoeLook& given, Callback<> whenBeaten)
{
    // Only the address is kept, so the look has to outlive the foe.
    look = &given;
    beaten = std::move(whenBeaten);
    const Layout ui(*this);
    const Vec2 middle{0, look->area.y / 2};
    body = clipSprite(ui, look->idle, {});
    effectAttack = ui.group("effectAttack", middle).root().add<CharacterEffectManager>();
    hint = ui.sprite(Kit::hand, {130, 70}).object();
    world().tweens().move(*hint, {105, 95}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
    if (look->hasGauge) {
        gauge = countGauge(ui, {0, -130}, 420, Kit::progressFillRed);
        gauge->set(hp, maxHp);
    }

    auto& button = ui.group("strike", middle).root().add<Button>();
    button.area = look->area;
    button.sound.clear();
    button.isMain = true;
    // The exchange tests and sets the flag in one step. hp is tested first, so a beaten foe takes
    // no more hits.
    button.onClick = {this, [this] {
                          if (hp > 0 && !std::exchange(_isOnEffect, true)) run(&Foe::takeHit);
                      }};
}

Routine Foe::takeHit()
{
    hint->setActive(false);
    effectAttack->object().scale.x *= -1;
    effectAttack->playOnce(look->effect);
    playSound(look->hitSound);
    if (!look->struck.empty()) body->play(look->struck);
    // Offsets are positions, not steps: the last one is where the body stays, so a list should end
    // on 0.
    for (const int offset : look->shake) {
        body->object().position.x = static_cast<float>(offset);
        co_await nextFrame();
    }
    _isOnEffect = false;
    --hp;
    if (gauge) gauge->set(hp, maxHp);
    if (hp > 0) {
        body->playIfOther(look->idle);
        co_return;
    }
    if (!look->beatenSound.empty()) playSound(look->beatenSound);
    // The owner's callback travels with the last clip instead of being called here.
    body->play(look->beaten, beaten);
}

}
