#include "game/stage/StairWalker.h"

#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/geometry.h"
#include "game/core/records/characters.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "game/stage/flights.h"
#include "game/stage/pets.h"
#include "game/visuals/SoundManager.h"

void StairWalker::created()
{
    player = object().add<ClipPlayer>();
    player->onEvent = {this, [this](int number) { AniEventTrigger(number); }};
}

void StairWalker::dress(const std::string& name)
{
    clips = {name + "_idle", name + "_left", name + "_right", name + "_drop"};
}

void StairWalker::dress(CHAR_ID charID, int skinIndex)
{
    const CharacterAniName& names = hub().CharacterPath.at(charID).look(skinIndex);
    clips = {names.aniIdle(), names.aniLeft, names.aniRight, names.sprDrop};
}

void StairWalker::standOn(int number)
{
    rizudoCount = number;
    nowTime = 0;
    isStanding = true;
    walking = falls = bDrop = false;
    object().setActive(true);
    player->play(clips.idle);
    for (const std::string& clip : {clips.left, clips.right}) world().assets().prepareClip(clip);
    place();
}

void StairWalker::standAtFoot(float right)
{
    standOn(0);
    Vec2& pet = hub().GameManager->petMove->object().position;
    pet.x = std::min(pet.x, object().position.x + 0.85f); // between him and the climber
    object().position.x += right;
}

int StairWalker::lead() const { return rizudoCount - hub().StaircaseCount; }

void StairWalker::step()
{
    ++rizudoCount;
    isStanding = false;
    player->play(walking ? clips.left : clips.right);
    walking = !walking;
    place();
    stepped.notify();
}

void StairWalker::place()
{
    const GameMgr& run = *hub().GameManager;
    isPlaced = run.stageManager->isBuilt(rizudoCount);
    player->sprite().setEnabled(isPlaced);
    if (!isPlaced) return;
    const float side = run.stageManager->block(rizudoCount).isLeft ? 1.0f : -1.0f;
    object().scale.x = side * std::abs(object().scale.x);
    object().position = run.placeOn(rizudoCount);
    if (isStanding) object().position += Vec2{side * stair::standingRight, stair::height};
}

void StairWalker::frame()
{
    if (falls) return;
    if (!isPlaced) place();
    if (interval <= 0 || !hub().GamePlay || hub().Failed || hub().Pause || !hub().GameManager->bStart) return;
    nowTime += world().time.delta;
    if (nowTime < interval) return;
    nowTime = 0;
    turnComes();
    if (waitsAtLead == 0 || lead() < waitsAtLead) step();
}

void StairWalker::fallAway(float seconds, Callback<> ended, std::string_view clip)
{
    if (std::exchange(falls, true)) return;
    if (std::exchange(isStanding, false))
        object().position -= Vec2{std::copysign(stair::standingRight, object().scale.x), stair::height};
    player->play(clip.empty() ? clips.drop : clip);
    run(&StairWalker::sink, seconds, std::move(ended));
}

void StairWalker::AniEventTrigger(int number)
{
    if (number == 1 && !stepSound.empty()) SoundManager::Instance()->playSound(stepSound); // he may sprint
    if (number != 2 || !falls || std::exchange(bDrop, true)) return;
    if (!dropSound.empty()) playSound(dropSound);
}

Routine StairWalker::sink(float length, Callback<> ended)
{
    for (float passed = 0; passed < length; passed += fixedStepSeconds) {
        co_await nextFixedStep();
        if (bDrop) sinkOneStep(object());
    }
    player->sprite().setEnabled(false);
    ended.answer();
}
