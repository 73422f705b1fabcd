/*
 * Shows and hides the flags of a stage by reusing the same sprites and moving them about, rather
 * than making new ones. The record's flag is placed while the blocks are built; a kick sends it
 * flying, and a fall drops the second flag onto the block that the climber reached. Both movements
 * are routines kept in kick and drop, so that initMarkers can stop them before a new staircase is
 * built.
 */
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/StageMgr.h"
#include "game/stage/TimeFinishManager.h"
#include "game/stage/flights.h"
#include "game/visuals/LayerRig.h"
#include "game/visuals/sounds.h"

// Two flags stand on the stairs: one where the player's record lies, one where the run ends.

namespace {
constexpr std::string_view recordFlag = "ui_best_basic";
constexpr Vec2 standing{0, -0.3f};

// Everybody has a flag with the own face on it.
std::string ownFlag()
{
    if (hub().SelectCharacter == CHAR_ID::CHAR_CUSTOM) return recordMarkOf(hub().getPlayerCustomDic());
    const CharacterAniInfo& character = hub().CharacterPath.at(hub().SelectCharacter);
    return character.look(character.selectedSkinIndex).bestName;
}
}

void StageMgr::initMarkers()
{
    // Stopped before the flags are hidden: a routine left over from the last run would go on
    // moving its flag on the new stairs.
    stop(kick);
    stop(drop);
    _bestObject->object().setActive(false);
    _dropObject->object().setActive(false);
    // Only the references are cleared; the gate itself is an actor, which removeStage destroys.
    _finishObject = {};
    hub().timeFinishObject = {};
}

void StageMgr::_createTimeFinish(Vec2 place)
{
    Object& gate = addActor("finish", 5);
    gate.position = place + Vec2{0, -0.35f};
    hub().timeFinishObject = gate;
    _finishObject = gate.add<TimeFinishManager>();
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
    const RunRules& rules = currentRules();
    // Block 0 never gets the flag, so a best score of 0 shows none.
    if (rules.bestMarker && number > 0 && number == rules.best())
        showMarker(*_bestObject, recordFlag, place + standing);
}

void StageMgr::kickBestObject(bool toRight)
{
    if (!_bestObject->object().isActive()) return;
    const Vec2 foot = toRight ? Vec2{0.9f, -2} : Vec2{-0.9f, -1};
    playEffect("effect_kick", positionOf(hub().StaircaseCount) + foot, {toRight ? -1.0f : 1.0f, 1});
    playSound("sound_kick");
    kick = run(&StageMgr::KickBestObjectAnimation, toRight);
}

Routine StageMgr::KickBestObjectAnimation(bool toRight)
{
    for (Kicked flight{toRight}; flight.move(_bestObject->object());) co_await nextFixedStep();
    _bestObject->object().setActive(false);
}

void StageMgr::dropBestObject()
{
    const RunRules& rules = currentRules();
    const int stairs = hub().StaircaseCount;
    if (stairs < 1 || !rules.fallMarker) return;
    // The record has to be beaten, not just reached: with a best of 30, falling on 31 drops the
    // record's flag, falling on 30 the own one.
    const bool isRecord = rules.bestMarker && rules.best() < stairs;
    showMarker(*_dropObject, isRecord ? std::string(recordFlag) : ownFlag(), {});
    dropOnto(_dropObject->object(), stairs);
}

void StageMgr::dropOnto(Object& marker, int number)
{
    const Vec2 target = positionOf(number) + standing;
    // The flag starts one unit above its place and sinks at 10 units a second, which takes about a
    // tenth of a second.
    marker.position = target + Vec2{0, 1};
    drop = run(&StageMgr::DropBestObjectAnimation, Ref<Object>(marker), target);
}

Routine StageMgr::DropBestObjectAnimation(Ref<Object> marker, Vec2 target)
{
    while (marker->position.y > target.y) {
        marker->position.y -= 10 * fixedStepSeconds;
        co_await nextFixedStep();
    }
    // The last step may go past the target, so the flag is set on it exactly.
    marker->position = target;
    playEffect("effect_dust", target);
    playSound("sound_dust");
}

void StageMgr::hideBestObject() { _dropObject->object().setActive(false); }

void StageMgr::playReviveEffect()
{
    playEffect("effect_revive", positionOf(hub().StaircaseCount) - Vec2{0, 0.65f});
}
