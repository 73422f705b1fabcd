/*
 * Moves the rival up the stairs and adapts his pace to the climber's. After each stair
 * completeStep counts down the skill, looks for the finish, corrects the pace and only then
 * prepares the next step, so that step already uses the new values.
 */
#include "game/stage/BattlePlayerMove.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/TimeFinishManager.h"
#include "game/visuals/sounds.h"

void BattlePlayerMove::setCharacterID(CHAR_ID charID, int skinIndex, const Pace& given)
{
    dress(charID, skinIndex);
    const std::string& name = hub().CharacterPath.at(charID).look(skinIndex).name;
    walk = clips;
    dash = {walk.idle, name + "_dash_left", name + "_dash_right", walk.drop};
    pace = given;
    _updateTime = pace.middle;
    stepped = {this, [this] { completeStep(); }};
    standAtFoot();
    prepareStep();
}

void BattlePlayerMove::startSkill(int steps)
{
    _skillcount = steps;
    prepareStep();
}

void BattlePlayerMove::completeStep()
{
    if (_skillcount > 0) --_skillcount;
    _checkTimeAttackFinish();
    _checkPlayerDistance();
    prepareStep();
}

// The last step of a skill looks like an ordinary one already.
void BattlePlayerMove::prepareStep()
{
    // After startSkill(3) he takes three stairs at skill speed, the first two with the dash clips
    // and the third with the walking ones.
    interval = _skillcount > 0 ? _skillSpeed : _updateTime + _addSpeed;
    clips = _skillcount > 1 ? dash : walk;
}

void BattlePlayerMove::_checkTimeAttackFinish()
{
    GameMgr& run = *hub().GameManager;
    // A run that has already failed can't be lost a second time to the rival.
    if (hub().Failed || stair() != run.stageManager->lastBlock()) return;
    hub().isBattlePlayerWin = true;
    run.playerMove->endRunAfter(1.6f);
    if (TimeFinishManager* finish = run.stageManager->finish()) return finish->playFinishAni();
    // So far ahead that his finish isn't built: it is only heard.
    for (const float delay : {0.4f, 1.2f}) after(delay, {this, [] { playSound("sound_chime"); }});
}

void BattlePlayerMove::_checkPlayerDistance()
{
    constexpr int gap = 10, driftsEvery = 50;
    if (lead() == 0) _updateLock = false;
    if (stair() % driftsEvery == 0) _addSpeed += pace.upSpeed;
    if (_updateLock) return;
    // Ten stairs behind locks the high pace. It still holds at four behind, and only a lead of 0
    // unlocks it and brings back the middle one; this keeps him from switching to and fro around
    // the limit.
    _updateLock = std::abs(lead()) >= gap;
    _updateTime = !_updateLock ? pace.middle : lead() < 0 ? pace.high : pace.low;
}
