#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

// Two flags stand on the stairs: one where the player's record lies, one where the run ends.

namespace {
constexpr std::string_view recordFlag = "ui_best_basic";
constexpr Vec2 standing{0, -0.3f};

bool marksRecords()
{
    return currentRules().bestMarker && GameData::Instance()->SelectMap != MAP_ID::MAP_BONUS;
}

// Everybody has a flag with the own face on it.
const std::string& ownFlag()
{
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(hub.SelectCharacter);
    return character.look(character.selectedSkinIndex).bestName;
}
}

void StageMgr::initMarkers()
{
    stop(kick);
    stop(drop);
    _bestObject->object().setActive(false);
    _dropObject->object().setActive(false);
    if (_finishObject) _finishObject->object().setActive(false);
}

void StageMgr::_createTimeFinish(Vec2 place)
{
    if (!_finishObject) _finishObject = things->addChild("finish").add<ClipPlayer>();
    GameData::Instance()->timeFinishObject = _finishObject->object();
    _finishObject->object().position = place + Vec2{0, -0.35f};
    _finishObject->object().setActive(true);
    _finishObject->play(std::string(currentRules().finish) + "_idle");
}

void StageMgr::showMarker(Sprite& marker, std::string_view picture, Vec2 place)
{
    marker.setSprite(picture);
    Object& object = marker.object();
    object.position = place;
    object.scale = {1, 1};
    object.rotation = 0;
    object.setActive(true);
}

void StageMgr::markBestScore(int number, Vec2 place)
{
    const int best = UserData::Instance()->BestScore;
    if (best > 0 && best == number && marksRecords()) showMarker(*_bestObject, recordFlag, place + standing);
}

void StageMgr::kickBestObject(bool toRight)
{
    if (!marksRecords() || !_bestObject->object().isActive()) return;
    playEffect("effect_kick",
               positionOf(GameData::Instance()->StaircaseCount) + Vec2{toRight ? 0.9f : -0.9f, -1});
    playSound("sound_kick");
    kick = run(&StageMgr::KickBestObjectAnimation, toRight);
}

// The flag spins away ahead of the climber and towards the player.
Routine StageMgr::KickBestObjectAnimation(bool toRight)
{
    const float side = toRight ? 1.0f : -1.0f;
    Object& flag = _bestObject->object();
    for (float passed = 0; passed < 1; passed += fixedStepSeconds) {
        flag.position = flag.position + Vec2{20 * side, 10} * fixedStepSeconds;
        flag.rotation += 360 * side * fixedStepSeconds;
        flag.scale = {1 + 3.5f * passed, 1 + 3.5f * passed};
        co_await nextFixedStep();
    }
    flag.setActive(false);
}

void StageMgr::dropBestObject()
{
    const int stairs = GameData::Instance()->StaircaseCount;
    if (stairs < 1 || !marksRecords()) return;
    const Vec2 target = positionOf(stairs) + standing;
    const bool isRecord = UserData::Instance()->BestScore < stairs;
    showMarker(*_dropObject, isRecord ? recordFlag : std::string_view(ownFlag()), target + Vec2{0, 1});
    drop = run(&StageMgr::DropBestObjectAnimation, target);
}

Routine StageMgr::DropBestObjectAnimation(Vec2 target)
{
    Object& flag = _dropObject->object();
    while (flag.position.y > target.y) {
        flag.position.y -= 10 * fixedStepSeconds;
        co_await nextFixedStep();
    }
    flag.position = target;
    playEffect("effect_dust", target);
    playSound("sound_dust");
}

void StageMgr::hideBestObject() { _dropObject->object().setActive(false); }

void StageMgr::playReviveEffect()
{
    playEffect("effect_revive", positionOf(GameData::Instance()->StaircaseCount) - Vec2{0, 0.65f});
}
