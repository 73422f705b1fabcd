#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/kit/look.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/pets.h"
#include "game/visuals/ScrollingMap.h"

// With the buttons swapped, the left one climbs. A guide that asks for one button locks the other.
void GameMgr::onLeftButtonTouch()
{
    if (hub().isShowGameUI || hub().tutorialGuideInfo.isOnRight) return;
    step(!UserData::Instance()->bSwap);
}

void GameMgr::onRightButtonTouch()
{
    if (hub().isShowGameUI || hub().tutorialGuideInfo.isOnLeft) return;
    step(UserData::Instance()->bSwap);
}

// One press. The staircase grows, the gauge is refilled and the stair is counted before the climber judges
// whether the press was right; a miss gives the stair back.
void GameMgr::step(bool turn)
{
    if (hub().Pause || !hub().GamePlay) return;
    if (hub().Failed || hub().isMiss) {
        initGauge();
        return;
    }
    ModeHud* hud = modeHud();
    if (hub().StaircaseCount == stageManager->lastBlock() || (hud && !hud->mayStep(turn))) return;

    isActiveGaugeEffect = true;
    gaugeEffectTime = 0;
    const int standing = hub().StaircaseCount;
    if (!turn && scrollingMap) scrollingMap->speed = !bStart ? 0 : standing <= 10 ? -0.61f : -fScrollSpeed;
    if (!bStart) beginRun();

    stageManager->extendFor(standing);
    const bool turnsHere = stageManager->block(standing).turn;
    const Vec2 target = placeOn(standing + 1);

    _checkIncreaseSpeed();
    _playGuageEffect();
    _updateGuage();
    ++hub().StaircaseCount;
    --hub().timeModeCount;
    if (hud && hud->isCaught(turn))
        playerMove->fallFrom(standing);
    else if (turn)
        playerMove->CharacterTurn(target, turnsHere);
    else
        playerMove->CharacterUp(target, turnsHere);

    if (scrollingMap) scrollingMap->MapScrollingUpdate();
    if (hub().StaircaseCount > standing && !hub().Failed) {
        _updatePetMove(turn);
        if (hub().StaircaseCount == stageManager->lastBlock())
            playerMove->reachGoal();
        else
            stageManager->getCoin();
        if (hud) hud->step(turn);
    }
    _scoreEffect();
    if (gameUIManager) gameUIManager->updateTutorialGuide();
}

void GameMgr::stepRight() { step(stageManager->block(hub().StaircaseCount).turn); }

Vec2 GameMgr::placeOn(int stair) const
{
    return stageManager->positionOf(stair) - Vec2{0, StaircaseSize.y / 2};
}

// The first press starts the run; after a revive or a ride, the next one does so again.
void GameMgr::beginRun()
{
    bStart = true;
    isCombinePet = _updateCombinePet();
    petMove->object().setActive(!isCombinePet);
    _hideTutorial();
}

void GameMgr::updateCounter()
{
    if (!guiCount) return;
    const Counter counter = currentRules().counter;
    if (counter == Counter::Stairs) guiCount->setText(grouped(hub().StaircaseCount));
    if (counter == Counter::StairsLeft) guiCount->setText(grouped(hub().timeModeCount));
    if (counter == Counter::Items) guiCount->setText(grouped(hub().limitedItemCount));
    if (counter == Counter::BonusCoins) guiCount->setText(grouped(hub().bonusInfo.coinCount));
    if (counter == Counter::Own) guiCount->setText(grouped(modeHud()->count()));
}

void GameMgr::_scoreEffect()
{
    const RunRules& rules = currentRules();
    updateCounter();
    if (hub().SelectMap != MAP_ID::MAP_BONUS) ++handSpeedCount;
    if (rules.bringsPigsNearer) {
        --hub().goldPigItemInfo.itemCount;
        if (hub().StaircaseCount % stageManager->increaseGoldPigItemCount == 0)
            ++hub().goldPigItemInfo.itemPer;
    }

    if (rules.newBestFrom == 0 || isActiveScoreNew) return;
    if (hub().StaircaseCount < rules.newBestFrom || hub().StaircaseCount <= rules.best()) return;
    isActiveScoreNew = true;
    if (scoreNew) scoreNew->setActive(true);
}
