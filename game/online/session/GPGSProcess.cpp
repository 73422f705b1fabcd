/*
 * Links the match manager with the rest of the game. Messages from the phone go into the manager,
 * and news of the match goes on to the running race or the result screen. Both are looked up at
 * the moment of the call and may be missing, in which case the news is dropped. The class also
 * supplies the player's profile and progress, and takes away the streak of an abandoned duel
 * before a new match.
 */
#include "game/online/session/GPGSProcess.h"

#include "engine/input.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/localisation/text.h"
#include "game/online/matching/PvpButtonOffManager.h"
#include "game/online/race/RealTimeGamePopup.h"
#include "game/online/race/RealTimeModeUIManager.h"
#include "game/online/race/looks.h"
#include "game/online/results/OnlineResult.h"
#include "game/online/session/PvpAIManager.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/Setup.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/random_selection.h"

namespace online {
namespace {
OnlineResult* shownResult()
{
    // Null outside the result scene, so callers must check it.
    return hub().UIScene == UI_SCENE::UI_OVER_REALTIME ? uiRoot().getBelow<OnlineResult>() : nullptr;
}

PlayerEnemyMove* climberOf(int senderId)
{
    RealTimeModeUIManager* race = RealTimeModeUIManager::current();
    // Null without a race, as when a message arrives before the race is set up or after it has
    // gone.
    return race ? race->playerEnemy(senderId) : nullptr;
}

// The last one-on-one race was never finished: that costs the streak.
void forfeitAbandonedRace()
{
    // initGame sets the flag for a duel and booking the result clears it. Finding it still set
    // means that the last duel was never booked. A streak of 0 needs no write.
    if (user().getOnOff(ONOFF_ID::IS_START_PVP) && user().getIntegerCount(INTEGER_ID::PVP_SUCCESSIVE) != 0)
        user().setIntegerCount(INTEGER_ID::PVP_SUCCESSIVE, 0, true);
}

void leaveAsPlayer(bool showMessage)
{
    // Marked before disconnecting, since `tell` and the result screen use this to see that it was
    // the player who left.
    match().isLeftPlayer = true;
    match().DisconnectPlayer(showMessage);
}
}

GPGSManager& match() { return GPGSProcess::Instance()->manager; }

void GPGSProcess::frame() { manager.frame(world().time.realDelta); }

// A game that is put away leaves its match. Merely losing the focus isn't that.
void GPGSProcess::listenToPhone()
{
    const GameMgr* scene = hub().GameManager.get();
    Input& input = scene->world().input();
    // The earlier handler is copied into the new one before being replaced, so leaving the game
    // outside a match still does what it did before.
    input.onLeave = {scene, [pause = input.onLeave] {
                         match().isStartQuickMatch ? leaveAsPlayer(false) : pause.notify();
                     }};
    hearPhone("networkConnect", {scene, [](const std::string& isConnect) {
                                     // A lost network ends the match only while a race is running;
                                     // during matching or on other screens this handler ignores
                                     // it.
                                     const bool isRacing =
                                         match().isStartQuickMatch && RealTimeModeUIManager::current();
                                     if (isConnect == "false" && isRacing) leaveAsPlayer(true);
                                 }});
    hearPhone("pvpReceiveData",
              {scene, [](const std::string& message) { match().receiveMessage(message, 0); }});
    hearPhone("pvpReceivePlayerName", {scene, [](const std::string&) { match().receivePlayerName(); }});
    hearPhone("pvpDisconnectPlayer", {scene, [](const std::string&) {
                                          if (match().isStartQuickMatch) match().DisconnectEnemy(0);
                                      }});
}

bool GPGSProcess::usesRelay() const { return GPGSAccount::Instance()->isPhotonServer; }
int GPGSProcess::bestScore() const { return user().BestScore; }

PlayerInfo GPGSProcess::myData()
{
    // The flag makes sure that a random character is drawn once and then kept, even if the profile
    // is asked for again.
    if (!hub().isSelectRandomCharacter && hub().SelectCharacter == CHAR_ID::CHAR_RANDOM) {
        changeRandomCharacter();
        hub().isSelectRandomCharacter = true;
    }
    // Done before the profile is read, so that it carries the streak after the forfeit.
    forfeitAbandonedRace();
    return ownProfile();
}

std::optional<DrawnCharacter> GPGSProcess::drawnCharacter() const
{
    // Empty when the player chose a character himself, so there is no draw to tell of.
    if (!hub().isSelectRandomCharacter) return std::nullopt;
    const PlayerInfo own = ownProfile();
    return DrawnCharacter{own.randomCharID, own.randomSkinIndex};
}

PlayData GPGSProcess::playData() const
{
    const RealTimeModeUIManager* race = RealTimeModeUIManager::current();
    // Damage is kept by the race, so without one it is 0.
    return {hub().GameManager->playerMove->continueType(), hub().StaircaseCount, hub().timeModeStartTime,
            race ? race->damage() : 0};
}

PlayerInfo GPGSProcess::startBot()
{
    // As in myData, an abandoned duel is settled before the next opponent appears.
    forfeitAbandonedRace();
    PvpAIManager::Instance()->StartCorAI();
    return PvpAIManager::Instance()->MakeAI(manager.playerInfo);
}

void GPGSProcess::stopBot() { PvpAIManager::Instance()->stopAll(); }

void GPGSProcess::initGame()
{
    setUpRace();
    // Only a duel raises the flag, because the streak belongs to duels. Other kinds clear it, so
    // breaking them off costs nothing.
    user().updateOnOff(ONOFF_ID::IS_START_PVP, manager.onlineMode == ONLINE_MODE::PVP_TWO, true);
}

void GPGSProcess::updateEnemy(int senderId, const PlayData& data)
{
    PlayerEnemyMove* climber = climberOf(senderId);
    // Progress that arrives without a climber to show it is dropped.
    if (!climber) return;
    climber->updateRizudoCount(data.state, data.stairs);
    if (manager.onlineMode == ONLINE_MODE::PVE_MONSTER)
        climber->updateEnemyDamageUI(data.damage, manager.enemy(senderId)->info);
    // The time is kept for a race of four, where it decides between equal stairs.
    if (manager.onlineMode == ONLINE_MODE::PVP_FOUR) climber->playtime = data.time;
}

void GPGSProcess::dropEnemy(int senderId)
{
    if (PlayerEnemyMove* climber = climberOf(senderId)) climber->leave();
}

void GPGSProcess::showGamePopup()
{
    if (RealTimeModeUIManager* race = RealTimeModeUIManager::current()) race->showOutcome();
}

void GPGSProcess::stopGamePopup()
{
    if (RealTimeModeUIManager* race = RealTimeModeUIManager::current()) race->stopRace();
}

void GPGSProcess::showResult()
{
    // The first call opens the result screen, which sets the flag when it is built. Later calls
    // find it set and only let the open screen check who has left.
    if (!manager.isUpdateResultPanel) return changeScreen(UI_SCENE::UI_OVER_REALTIME);
    if (OnlineResult* result = shownResult()) result->updateLeaving();
}

void GPGSProcess::showRematchRequest(const Enemy& from)
{
    if (OnlineResult* result = shownResult()) result->showRematchRequest(from);
}

void GPGSProcess::showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    // The result screen comes first; the race gets the emoticon when no result is shown.
    if (OnlineResult* result = shownResult())
        result->showEnemyEmoticon(emoticonID, senderId);
    else if (RealTimeModeUIManager* race = RealTimeModeUIManager::current())
        race->showEnemyEmoticon(emoticonID, senderId);
}

void GPGSProcess::tell(Trouble trouble)
{
    // Matching is shown as off only if the player himself has left.
    if (manager.isLeftPlayer) showPvpOff();
    hideConnectPopup();
    // Any trouble other than a disconnect is told as a network error.
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithLanguage(
        currentLanguage(), trouble == Trouble::disconnect ? TRANSLATE_MESSAGE_TYPE::DISCONNECT
                                                          : TRANSLATE_MESSAGE_TYPE::NETWORK_ERROR);
}

}
