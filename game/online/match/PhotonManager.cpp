#include "game/online/match/PhotonManager.h"

namespace online {
namespace {
constexpr std::uint8_t messageCode = 0;
constexpr float secondsAtTier = 5;
constexpr float longestSearch = 16;   // who starts four seconds later, two tiers above, comes after fourteen
constexpr float secondsToBeAlone = 2; // whoever changes his room is in none for a moment

template <class Handler, class... Arguments> void raise(Handler handler, Arguments... arguments)
{
    if (handler) handler(arguments...); // a copy: it may replace itself
}
}

PhotonManager::PhotonManager()
{
    client.onMaster = [this] { IsChangeTier ? ChangeJoinGameRandom() : raise(connectedToMasterEvent); };
    client.onJoined = [this](int) {
        IsLeaveRoom = false;
        raise(joinRoomEvent);
        checkFull();
    };
    client.onEntered = [this](int) { checkFull(); };
    client.onLeft = [this](int player) { raise(leaveRoomEvent, player); };
    client.onLeftRoom = [this] { IsLeaveRoom = true; };
    client.onEvent = [this](int sender, std::uint8_t code, std::span<const std::byte> bytes) {
        if (code != messageCode) return;
        raise(messageEvent, std::string_view(reinterpret_cast<const char*>(bytes.data()), bytes.size()),
              sender);
    };
    client.onDisconnected = [this](relay::Cause) {
        Disconnect();
        raise(disconnectedEvent);
    };
}

void PhotonManager::frame(float seconds)
{
    client.poll();
    if (!fallsBack) return;
    searched += seconds;
    const bool hasCompany = CheckCountOfPlayers() > 1 && !isCrowded(); // a lone player is told of a crowd
    alone = hasCompany ? 0 : alone + seconds;
    if (IsChangeTier || searched < fallbackAt) return;
    if (tier == 0 && alone < secondsToBeAlone && searched < longestSearch) return;
    IsChangeTier = true;
    client.leaveRoom();
}

void PhotonManager::ConnectedToMaster()
{
    StopJoinGameRandom();
    client.connect();
}

void PhotonManager::JoinGameRandom(ONLINE_MODE kind, int wanted)
{
    StopJoinGameRandom();
    tier = wanted;
    fallsBack = kind == ONLINE_MODE::PVP_TWO;
    searched = alone = 0;
    fallbackAt = secondsAtTier;
    client.findRoom(kind == ONLINE_MODE::PVE_MONSTER ? "pve" : "t", tier, maxplayer);
}

void PhotonManager::ChangeJoinGameRandom()
{
    if (tier == 0) return raise(nobodyFoundEvent);
    IsChangeTier = false;
    fallbackAt += secondsAtTier;
    client.findRoom("t", --tier, maxplayer);
}

void PhotonManager::StopJoinGameRandom() { IsChangeTier = fallsBack = false; }

void PhotonManager::JoinFriendRoom(const std::string& roomName)
{
    StopJoinGameRandom();
    client.findNamedRoom(roomName, maxplayer);
}

void PhotonManager::checkFull()
{
    if (client.playersInRoom() < maxplayer) return;
    StopJoinGameRandom();
    client.closeRoom();
    raise(allPlayerReady);
}

void PhotonManager::SendEvent(std::string_view text)
{
    client.send(messageCode, std::as_bytes(std::span(text)));
}

void PhotonManager::Disconnect()
{
    StopJoinGameRandom();
    client.disconnect();
    IsLeaveRoom = true;
}

}
