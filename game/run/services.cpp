#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/ModeHud.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

void GameMgr::hideUpTurnButton()
{
    for (const Ref<Object>& button : {TurnButton, UpButton, bonusPanel})
        if (button) button->setActive(false);
}

void GameMgr::showUpTurnButton()
{
    const bool isSingle = currentRules().singleButton;
    for (const Ref<Object>& button : {TurnButton, UpButton})
        if (button) button->setActive(!isSingle);
    if (bonusPanel) bonusPanel->setActive(isSingle);
}

// What is only there before a run goes with the first step.
void GameMgr::_hideTutorial()
{
    if (!isActiveTutorial) return;
    isActiveTutorial = false;
    for (const Ref<Object>& panel : {Tutorial, gameItemBg})
        if (panel) panel->setActive(false);
    if (ModeHud* hud = modeHud()) hud->begun();
}

void GameMgr::playBuySound() { playSound("sound_buy"); }

void GameMgr::_updateHandSpeed(Label& handSpeedLabel)
{
    if (handSpeedCount > 10 && handSpeedTime > 0) {
        const long hundredths = std::lround(100 * static_cast<float>(handSpeedCount) / handSpeedTime);
        handSpeedLabel.setText(std::to_string(hundredths / 100) + (hundredths % 100 < 10 ? ".0" : ".") +
                               std::to_string(hundredths % 100));
        handSpeedCount = 0;
        handSpeedTime = 0;
    }
    handSpeedTime += world().time.delta;
}
