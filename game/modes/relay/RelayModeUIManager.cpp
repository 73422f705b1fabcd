#include "game/modes/relay/RelayModeUIManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/hud/RaceTrack.h"
#include "game/hud/goal_card.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/stage/StairWalker.h"
#include "game/visuals/sounds.h"

namespace relay_mode {

const CharacterAniName& runnerLook(int index)
{
    const RelayCharacterInfo info = hub().getRelayCharacterInfo(index);
    if (!user().existCharacter(info.charID)) return hub().CharacterPath.at(CHAR_ID::CHAR_NON).aniName;
    return hub().CharacterPath.at(info.charID).look(info.skinIndex);
}

void RelayModeUIManager::layout(Layout& ui)
{
    track = raceTrack(ui, "relay_escape");
    goalCard(ui, runnerLook(0).iconName(), text("앞선 주자를 따라잡으세요!", "Catch the runner ahead!"),
             text("40계단 뒤처지면 끝!", "40 stairs behind and you're out"));
}

void RelayModeUIManager::ready()
{
    hub().relayModeCount = 0;
    track->showPlayer();
    staircase().extendFor(0); // the first runner needs his stair
    createRelayPlayer();
    _updateRelayEnemyIconPosition(runner->stair());
}

void RelayModeUIManager::createRelayPlayer()
{
    const CharacterAniName& look = runnerLook(hub().relayModeCount);
    runner = addActor("runner").add<StairWalker>();
    runner->dress(look.charID, look.skinIndex);
    runner->stepSound = "sound_relay_step";
    runner->standOn(hub().StaircaseCount + GameData::RELAY_ENEMY_DISTANCE);
    runner->interval = hub().getRelayCharacterInfo(hub().relayModeCount).updateTime;
    runner->stepped = {this, [this] { completeRunnerStep(); }};
    _decreaseUpdateCount = 0;
    track->showRival(look.iconName());
}

// He is judged by the stair that he has left, and tires from his seventieth step on.
void RelayModeUIManager::completeRunnerStep()
{
    if (++_decreaseUpdateCount >= 70)
        runner->interval += hub().getRelayCharacterInfo(hub().relayModeCount).decreaseUpdateTime;
    updateRelayMode(runner->stair() - 1);
}

void RelayModeUIManager::step(bool) { updateRelayMode(runner->stair()); }

void RelayModeUIManager::updateRelayMode(int runnerStair)
{
    const int lead = runnerStair - hub().StaircaseCount;
    if (lead == 0) {
        StairWalker& caught = *runner;
        ++hub().relayModeCount;
        createRelayPlayer();
        caught.fallAway(1, {&caught, [&caught] { caught.object().destroy(); }});
        staircase().playEffect("effect_kick", staircase().positionOf(runnerStair));
        playSound("sound_relay_catch");
    }
    _updateRelayEnemyIconPosition(runnerStair);
    if (lead >= GameData::RELAY_MAX_COUNT) climber().playDropHpAction();
}

void RelayModeUIManager::_updateRelayEnemyIconPosition(int runnerStair)
{
    const float part = static_cast<float>(runnerStair - hub().StaircaseCount) / GameData::RELAY_MAX_COUNT;
    track->place(0, part);
    track->stretch->setSprite(part < 0.5f    ? Kit::progressFillGreen
                              : part < 0.75f ? Kit::progressFill
                                             : Kit::progressFillRed);
    track->stretch->setFill(part);
}

int RelayModeUIManager::count() const { return hub().relayModeCount + 1; }

// The same runner starts afresh.
void RelayModeUIManager::revived()
{
    runner->object().destroy();
    createRelayPlayer();
    _updateRelayEnemyIconPosition(runner->stair());
}

}
