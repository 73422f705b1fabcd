#include "game/online/match/GPGSManager.h"

#include <algorithm>

// Everybody repeats the question of his own state and answers those of the others, in whatever state he is.
// An answer moves him on only from the state that asks for it, so a late one does no harm.
namespace online {

void GPGSManager::sendMessage(const PeerMessage& message) { photon.SendEvent(writeMessage(message)); }

void GPGSManager::sendPlayData()
{
    sendMessage({.type = GPGS_DATA_TYPE::PLAY_DATA, .play = stage.playData()});
}

void GPGSManager::sendRequestRematch()
{
    hasAskedForRematch = true;
    sendMessage({.type = GPGS_DATA_TYPE::REQUEST_REMATCH, .drawn = stage.drawnCharacter()});
}

void GPGSManager::sendEmoticon(EMOTICON_ID emoticonID)
{
    sendMessage({.type = GPGS_DATA_TYPE::SEND_EMOTICON, .emoticon = emoticonID});
}

// Three others ask twice a second. Whoever asks without end would have this player talk until his line
// breaks.
void GPGSManager::answer(GPGS_DATA_TYPE type)
{
    constexpr int mostAnswers = 8;
    if (++answers <= mostAnswers) send(type);
}

bool GPGSManager::haveAllReached(GPGS_DATA_TYPE wanted) const
{
    return std::ssize(enemyInfoDic) == photon.maxplayer - 1 &&
           std::ranges::all_of(enemyInfoDic, [wanted](const Enemy& each) { return each.stage >= wanted; });
}

bool GPGSManager::hasAllProfiles() const
{
    const auto isKnown = [](const Enemy& each) { return each.hasProfile || each.info.isDrop; };
    return std::ssize(enemyInfoDic) == photon.maxplayer - 1 && std::ranges::all_of(enemyInfoDic, isKnown);
}

// Nothing for a stranger when every place is taken.
Enemy* GPGSManager::admit(int senderId)
{
    if (Enemy* known = enemy(senderId)) return known;
    if (std::ssize(enemyInfoDic) >= photon.maxplayer - 1) return nullptr;
    return &enemyInfoDic.emplace_back(Enemy{.senderId = senderId});
}

void GPGSManager::receivePlayerName()
{
    if (!isStartQuickMatch) return;
    RoomConnectedEvent();
    RoomAllConnectedEvent();
}

void GPGSManager::receiveMessage(std::string_view text, int senderId)
{
    using enum GPGS_DATA_TYPE;
    Enemy* sender = isStartQuickMatch ? admit(senderId) : nullptr;
    const std::optional<PeerMessage> message = sender ? readMessage(text) : std::nullopt;
    if (!message) return;
    if (message->type <= PLAY_DATA) sender->stage = std::max(sender->stage, message->type);
    const bool isFromAll = haveAllReached(message->type);

    switch (message->type) {
    case CHECK_ENEMY_IN:
        if (isFromAll) answer(CHECK_ENEMY_IN_COMPLETE);
        return;
    case CHECK_ENEMY_IN_COMPLETE:
        if (isFromAll) moveOn(REQUEST_STATE::CHECK_ENEMY_IN, REQUEST_STATE::SEND_MY_DATA);
        return;
    case SEND_MY_DATA:
        return receiveProfile(message->profile, *sender);
    case SEND_MY_DATA_COMPLETE:
        if (isFromAll) moveOn(REQUEST_STATE::SEND_MY_DATA, REQUEST_STATE::READY_OK);
        return;
    case CHECK_READY:
        if (isFromAll) answer(CHECK_READY_COMPLETE);
        return;
    case CHECK_READY_COMPLETE:
        if (isFromAll) moveOn(REQUEST_STATE::READY_OK, REQUEST_STATE::SHOW_MATCH_PANEL);
        return;
    case PLAY_DATA:
        return stage.updateEnemy(senderId, message->play);
    case REQUEST_REMATCH:
        return receiveRematch(*message, *sender);
    case REQUEST_REMATCH_COMPLETE:
        // An answer to what he never asked isn't his consent.
        isPlayerRequestRematch |=
            hasAskedForRematch && requestState == REQUEST_STATE::COMPLETE_SHOW_RESULT_PANEL;
        return;
    case LEAVE_ROOM:
        return DisconnectEnemy(senderId);
    case SEND_EMOTICON:
        return receiveEmoticon(message->emoticon, senderId);
    default:
        return;
    }
}

// Once a player has been shown, he stays who he is.
void GPGSManager::receiveProfile(const PlayerInfo& profile, Enemy& sender)
{
    if (requestState <= REQUEST_STATE::SHOW_MATCH_PANEL && !sender.info.isDrop) {
        sender.info = profile;
        sender.hasProfile = true;
    }
    if (hasAllProfiles()) answer(GPGS_DATA_TYPE::SEND_MY_DATA_COMPLETE);
}

void GPGSManager::receiveRematch(const PeerMessage& message, Enemy& sender)
{
    // Before he has reported from this race, it is a second press on the last one's result.
    if (requestState <= REQUEST_STATE::PLAY_GAME && sender.stage < GPGS_DATA_TYPE::PLAY_DATA) return;
    sender.stage = GPGS_DATA_TYPE::REQUEST_REMATCH;
    sender.awaitsAnswer = true;
    sender.drawnForRematch = message.drawn;
    if (requestState == REQUEST_STATE::COMPLETE_SHOW_RESULT_PANEL) answerRematch();
}

// A request is sent only once, and the other's result may stand a second before this player's.
void GPGSManager::answerRematch()
{
    if (!isStartQuickMatch || std::ranges::none_of(enemyInfoDic, &Enemy::awaitsAnswer)) return;
    for (Enemy& each : enemyInfoDic) {
        if (!std::exchange(each.awaitsAnswer, false)) continue;
        if (each.drawnForRematch) {
            each.info.randomCharID = each.drawnForRematch->charID;
            each.info.randomSkinIndex = each.drawnForRematch->skinIndex;
        }
        stage.showRematchRequest(each);
    }
    if (!haveAllReached(GPGS_DATA_TYPE::REQUEST_REMATCH)) return;
    isEnemyRequestRematch = true;
    send(GPGS_DATA_TYPE::REQUEST_REMATCH_COMPLETE);
}

void GPGSManager::receiveEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    const bool isBeforeRace =
        requestState >= REQUEST_STATE::READY_OK && requestState <= REQUEST_STATE::INIT_GAME;
    if (isBeforeRace && matchGamePanel) matchGamePanel->showEnemyEmoticon(emoticonID, senderId);
    if (requestState == REQUEST_STATE::PLAY_GAME || requestState == REQUEST_STATE::COMPLETE_SHOW_RESULT_PANEL)
        stage.showEnemyEmoticon(emoticonID, senderId);
}

}
