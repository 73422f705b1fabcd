#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/localisation/clock_text.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

namespace {
// The longer somebody climbs, the faster the gauge drains. Korean players meet a plateau between 320 and 500.
constexpr SpeedTier infiniteTiers[] = {{501, 100, 0.01f}, {320, 20, 0}, {100, 0, 0.04f}};
constexpr SpeedTier globalInfiniteTiers[] = {
    {1001, 100, 0.01f}, {500, 100, 0.02f}, {200, 50, 0.04f}, {120, 0, 0.08f}, {20, 0, 0.02f}};

std::span<const SpeedTier> speedTiers()
{
    if (!currentRules().tiers.empty()) return currentRules().tiers;
    if (hub().isGlobalVersion) return globalInfiniteTiers;
    return infiniteTiers;
}
}

bool GameMgr::runsGauge()
{
    return currentRules().gauge == Gauge::Common || currentRules().gauge == Gauge::Undrawn;
}

void GameMgr::setGauge(float value)
{
    constexpr float alarming = 0.25f;
    fillTo(value);
    if (GuageBar) {
        GuageBar->setFill(bar());
        GuageBar->tint = gauge < alarming ? rgb(0xff7064) : rgb(0xffffff);
    }
    if (GuageBarEffect) GuageBarEffect->setFill(bar());
}

void GameMgr::_initGuageSpeed()
{
    GuageSpeed = currentRules().startDrain();
    addSpeed = currentRules().addDrain;
}

// One frame of drain.
void GameMgr::_updateNormalMode()
{
    const float seconds = world().time.delta;
    if (const float whole = currentRules().clock; whole > 0) {
        bonusMaxTime = std::max(0.0f, bonusMaxTime - seconds);
        setGauge(bonusMaxTime / whole);
        if (bonusTimeLabel) bonusTimeLabel->setText(clockText(bonusMaxTime));
        playerMove->GetGuage(gauge);
    } else if (!hub().tutorialGuideInfo.isPauseGuage) {
        addGauge(-GuageSpeed * seconds);
        playerMove->GetGuage(gauge);
    }
}

// The flash of a step goes out after a moment, also while the climber falls.
void GameMgr::fadeGaugeEffect()
{
    constexpr float length = 0.05f;
    if (!isActiveGaugeEffect) return;
    if (gaugeEffectTime <= length) {
        gaugeEffectTime += world().time.delta;
        return;
    }
    initGauge();
    gaugeEffectTime = 0;
    isActiveGaugeEffect = false;
}

void GameMgr::_updateGuage()
{
    if (runsGauge() && currentRules().clock == 0) addGauge(AddGuageSpeed);
}

void GameMgr::_playGuageEffect()
{
    if (isEffectGauge || isStartDash || !runsGauge() || !currentRules().gaugeFlash) return;
    if (GuageBarEffect) GuageBarEffect->object().setActive(true);
    if (playerMove->bFullGuage && GuageLayerFull) GuageLayerFull->object().setActive(true);
    isEffectGauge = true;
}

void GameMgr::initGauge()
{
    if (!isEffectGauge) return;
    if (GuageBarEffect) GuageBarEffect->object().setActive(false);
    if (GuageLayerFull) GuageLayerFull->object().setActive(false);
    isEffectGauge = false;
}

// Every few steps the drain grows. A raise uses the amount that the step before chose.
void GameMgr::_checkIncreaseSpeed()
{
    if (!isCheckAddSpeed) return;
    const RunRules& rules = currentRules();
    if (nowRizudoCount >= maxCount) {
        nowRizudoCount = 0;
        if (!rules.capped || GuageSpeed < maxAddSpeed) {
            GuageSpeed += addSpeed;
        } else {
            GuageSpeed = maxAddSpeed;
            isCheckAddSpeed = false;
        }
    }
    for (const SpeedTier& tier : speedTiers()) {
        if (hub().StaircaseCount < tier.stairs) continue;
        if (tier.steps > 0) maxCount = tier.steps;
        if (tier.add >= 0) addSpeed = tier.add;
        break;
    }
    ++nowRizudoCount;
}
