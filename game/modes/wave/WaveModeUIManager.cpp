#include "game/modes/wave/WaveModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/WarningSign.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/sounds.h"

namespace wave {
namespace {
// Heights of the crest.
constexpr float lowest = -550, calmBelow = -350, startsAt = -300, dangerAbove = -250, drownsAbove = -50;
}

void WaveModeUIManager::layout(Layout& ui)
{
    WarningSign& sign = warningSign(ui, {-56, -70}, text("위험!", "DANGER!"), "wave_alarm");
    sign.period = 0.3f;
    danger = sign.object();
    danger->setActive(false);

    const Layout surface = behindButtons().group(afloat, "afloat");
    clipSprite(surface, "wave_lifebuoy", {-270, -56});
    Object& shark = clipSprite(surface, "wave_shark", {290, -62}).object();
    world().tweens().move(shark, {190, -62}, 1.4f, {.ease = Ease::InOut, .repeats = -1});

    effectWave = findModeEffect(ModeEffect::Wave);
    if (effectWave) effectWave->position.y = startsAt;
}

void WaveModeUIManager::lateFrame()
{
    if (effectWave) afloat->position = effectWave->worldPosition() - afloat->parent()->worldPosition();
}

void WaveModeUIManager::ready()
{
    effectWave = createModeEffect(ModeEffect::Wave);
    effectWave->setActive(true);
    effectWave->position.y = startsAt;
}

void WaveModeUIManager::runFrame(float seconds)
{
    effectWave->position.y += runMgr().GuageSpeed * seconds * 60;
    checkWave(effectWave->position.y);
}

void WaveModeUIManager::checkWave(float wavePosY)
{
    if (wavePosY > drownsAbove) climber().playDropHpAction();
    if (wavePosY > dangerAbove) danger->setActive(true);
    if (wavePosY < calmBelow) danger->setActive(false);
}

void WaveModeUIManager::step(bool)
{
    if (effectWave->position.y > lowest) effectWave->position.y -= 20;
}

bool WaveModeUIManager::sinks()
{
    if (climber().continueType() == CONTINUE_TYPE::DROP_TURN) return false;
    playSound("sound_wave");
    flood = run(&WaveModeUIManager::WaveFailedAction);
    return true;
}

Routine WaveModeUIManager::WaveFailedAction()
{
    for (float passed = 0; passed < 0.25f; passed += fixedStepSeconds) {
        effectWave->position.y += 25;
        co_await nextFixedStep();
    }
}

void WaveModeUIManager::revived()
{
    stop(flood);
    effectWave->position.y = startsAt;
}

}
