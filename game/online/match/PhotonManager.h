#pragma once
#include "relay/client/RelayClient.h"

#include <functional>
#include <string>
#include <string_view>

namespace online {

enum class ONLINE_MODE { PVP_TWO, PVP_FOUR, PVE_MONSTER };

// The one gateway to the relay: finds a room by tier or by name, and carries the players' messages.
class PhotonManager
{
public:
    static constexpr int MAX_CCU = 2000; // players that the service is made for

    PhotonManager();
    PhotonManager(const PhotonManager&) = delete;
    void frame(float seconds); // the handlers run only here

    void ConnectedToMaster(); // then `connectedToMasterEvent` or `disconnectedEvent`
    int CheckCountOfPlayers() const { return client.playersOnline(); }
    // Then one-on-one races go to the bot.
    bool isCrowded() const { return CheckCountOfPlayers() > MAX_CCU - MAX_CCU / 10; }
    int GetCurrentRoomPlayerCount() const { return client.playersInRoom(); }

    // Who waits for a one-on-one race goes one tier down every five seconds. `nobodyFoundEvent` comes after
    // the lowest, and not before everybody who is on the relay could have come down to him.
    void JoinGameRandom(ONLINE_MODE kind, int tier);
    void JoinFriendRoom(const std::string& roomName);
    void SendEvent(std::string_view text);
    void Disconnect(); // leaves the room too; at any moment, and no handler follows
    void LeaveRoom() { Disconnect(); }

    std::uint8_t maxplayer = 2;
    bool IsLeaveRoom = false;

    std::function<void()> connectedToMasterEvent;
    std::function<void()> joinRoomEvent, allPlayerReady, nobodyFoundEvent;
    std::function<void(int player)> leaveRoomEvent;
    std::function<void(std::string_view text, int sender)> messageEvent;
    std::function<void()> disconnectedEvent; // a loss that nobody asked for

private:
    void checkFull();
    void ChangeJoinGameRandom();
    void StopJoinGameRandom();

    relay::RelayClient client;
    int tier = 0;
    bool fallsBack = false;             // doesn't wait for ever
    bool IsChangeTier = false;          // on the way to a lower tier
    float searched = 0, fallbackAt = 0; // seconds since the search began
    float alone = 0;                    // … since anybody else was seen on the relay
};

}
