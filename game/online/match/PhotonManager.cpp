#include "game/online/match/PhotonManager.h"

namespace online {
namespace {
constexpr std::uint8_t messageCode = 0;
constexpr float secondsAtTier = 5;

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
        if (fallsBack) untilFallback = secondsAtTier;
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
    if (!untilFallback || (*untilFallback -= seconds) > 0) return;
    untilFallback.reset();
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
    client.findRoom(kind == ONLINE_MODE::PVE_MONSTER ? "pve" : "t", tier, maxplayer);
}

void PhotonManager::ChangeJoinGameRandom()
{
    tier > 0 ? JoinGameRandom(ONLINE_MODE::PVP_TWO, tier - 1) : raise(nobodyFoundEvent);
}

void PhotonManager::StopJoinGameRandom()
{
    untilFallback.reset();
    IsChangeTier = fallsBack = false;
}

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
