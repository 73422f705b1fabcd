/*
 * Carries the climber up a fixed number of stairs before the run proper, by elevator or, for
 * characters of the dash kind, on foot. start marks the run as dashing and launches rideUp or
 * dashUp; both take the stairs one by one through stepRight and then call endClimb, which sets the
 * run waiting again. stop breaks a ride off and brings a hidden climber back.
 */
#include "game/run/ElevatorRide.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/hud/GameUIManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/pets.h"
#include "game/visuals/sounds.h"

namespace {
// This table and the next are indexed by the number of the ELEVATOR_TYPE, so they must stay in the
// same order.
constexpr int stairs[] = {HubConstants::ELEVATOR_MAX_COUNT, HubConstants::ELEVATOR_HIGH_MAX_COUNT,
                          HubConstants::ELEVATOR_VERYHIGH_MAX_COUNT};
constexpr std::string_view cabins[] = {"item_elevator", "item_elevator2", "item_elevator3"};
// A climb of 100 stairs takes about 2.5 seconds, or longer when frames are slower than a step.
constexpr float stepTime = 0.025f;

GameMgr& theRun() { return *hub().GameManager; }
}

// Only from the foot of the stairs, and once.
bool ElevatorRide::mayStart() const
{
    const GameMgr& run = theRun();
    // start sets isStartDash and endClimb clears it, so a second press during the climb is
    // refused.
    return hub().GamePlay && !hub().Pause && !hub().Failed && run.isActiveTutorial && !run.isStartDash;
}

void ElevatorRide::start(ELEVATOR_TYPE type)
{
    if (!mayStart()) return;
    GameMgr& run = theRun();
    hub().isDashCharacter =
        hub().CharacterPath.at(hub().SelectCharacter).specialType == CHAR_SPECIAL_TYPE::DASH;
    run.isStartDash = run.bStart = true;
    run._hideTutorial();
    run.hideUpTurnButton();
    // Off for the length of the climb; endClimb turns it on again. The UI is told after each
    // change.
    hub().isActiveCoinBuff = false;
    run.gameUIManager->updateCoinBuffUI();
    if (hub().isDashCharacter) {
        // Qualified because the local variable run hides the method of that name.
        ride = Component::run(&ElevatorRide::dashUp, type);
        return;
    }
    // A dash has returned by now, so only real elevator rides are counted.
    ++hub().gameScore.elevator;
    UserData::Instance()->addIntegerCount(INTEGER_ID::ELEVATOR_COUNT, 1, false);
    ride = Component::run(&ElevatorRide::rideUp, type);
}

Routine ElevatorRide::rideUp(ELEVATOR_TYPE type)
{
    GameMgr& run = theRun();
    moveCabin(type, "_in");
    playSound("sound_elevator_in");
    co_await seconds(0.3f);
    // By now the cabin has arrived, as its move takes 0.25 of the 0.3 seconds.
    showClimber(false);
    co_await seconds(0.9f);
    moveCabin(type, "_out");
    playSound("sound_elevator_out");
    // Must not be shorter than the 0.45 seconds of the cabin's departure, or it would vanish while
    // still in view.
    co_await seconds(0.5f);
    cabin->object().setActive(false);

    for (int left = stairs[static_cast<int>(type)]; left > 0; --left) {
        co_await seconds(stepTime);
        run.stepRight();
    }
    endClimb();

    // The cabin is there again; nobody can press or pause until the climber has stepped out.
    run.isPlayElevatorInAnimation = true;
    // Called after the climb because the cabin is placed by the current StaircaseCount, which is
    // now the stair reached.
    moveCabin(type, "_in");
    playSound("sound_elevator_stop");
    co_await seconds(0.4f);
    // The pets are put in place and their counts matched to the climber's stair while they are
    // hidden, so showClimber reveals them where they belong.
    run.petMove->standBeside(*run.Player);
    run.subPetMove->standBeside(*run.Player);
    run.petRizudoCount = run.subPetRizudoCount = hub().StaircaseCount;
    showClimber(true);
    while (cabin->isPlaying()) co_await nextFrame();
    run.isPlayElevatorInAnimation = false;
    // The buttons return before the cabin leaves, so the player need not wait for its departure.
    run.showUpTurnButton();
    moveCabin(type, "_out");
    playSound("sound_elevator_out");
    while (cabin->isPlaying()) co_await nextFrame();
    cabin->object().setActive(false);
}

Routine ElevatorRide::dashUp(ELEVATOR_TYPE type)
{
    GameMgr& run = theRun();
    // The dash starts from stair 0, and the climber stays visible throughout.
    run.Player->position = run.placeOn(0);
    run.playerMove->runReadyAnimation();
    playSound("sound_dashready");
    co_await seconds(1);
    playSound("sound_dash");
    createDashEffect();
    for (int left = stairs[static_cast<int>(type)]; left > 0; --left) {
        co_await seconds(stepTime);
        run.stepRight();
    }
    endClimb();
    removeDashEffect();
    hub().isDashCharacter = false;
    run.playerMove->runLeftAnimation();
    run.showUpTurnButton();
}

// The run waits again, as before its first step.
void ElevatorRide::endClimb()
{
    GameMgr& run = theRun();
    run.bStart = run.isStartDash = false;
    run.initGauge();
    hub().isActiveCoinBuff = true;
    run.gameUIManager->updateCoinBuffUI();
}

void ElevatorRide::stop()
{
    // Qualified because this method hides the inherited one.
    Component::stop(ride);
    // The cabin is made on the first elevator ride. Without one nobody was hidden, since a dash
    // hides no one.
    if (!cabin) return;
    cabin->object().setActive(false);
    showClimber(true);
}

// The cabin stands behind the climber, so that he steps in and out of its open doors. It comes from below the
// screen and leaves above it.
void ElevatorRide::moveCabin(ELEVATOR_TYPE type, std::string_view move)
{
    if (!cabin) {
        Object& place = object().addChild("elevator");
        place.setOrder(6);
        cabin = place.add<ClipPlayer>();
    }
    const bool arrives = move == "_in";
    const Vec2 feet = theRun().stageManager->positionOf(hub().StaircaseCount),
               place = feet + Vec2{0.35f, -2.5f};
    // One screen height in world units, at 100 to a unit: a height of 1280 gives 12.8 at zoom 1
    // and 6.4 at zoom 2.
    const Vec2 screen{0, world().screenSize().y / (100 * world().camera.zoom)};
    cabin->object().setActive(true);
    // An arrival has to start one screen lower; a departure starts where the cabin stands.
    cabin->object().position = arrives ? place - screen : place;
    world().tweens().move(cabin->object(), arrives ? place : place + screen, arrives ? 0.25f : 0.45f,
                          {.ease = arrives ? Ease::Out : Ease::In});
    // Joins cabin and move into the clip's name, such as item_elevator2_in.
    cabin->play(std::string(cabins[static_cast<int>(type)]) + std::string(move));
}

void ElevatorRide::showClimber(bool isVisible)
{
    GameMgr& run = theRun();
    run.Player->setActive(isVisible);
    run.playerMove->setActiveEffect(isVisible);
    // A combined pet stays hidden even when the climber is shown again.
    run.petMove->object().setActive(isVisible && !run.isCombinePet);
    run.subPetMove->object().setActive(isVisible);
}
