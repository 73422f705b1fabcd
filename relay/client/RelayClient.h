// A game's end of the relay: finds a room and carries events to the others in it.
#pragma once

#include "relay/client/Line.h"

#include <functional>
#include <span>

namespace relay {

// No call waits for the network. A request that doesn't fit the state (`send` outside a room) does nothing.
class RelayClient
{
public:
    // Then `onMaster` or `onDisconnected`. An earlier connection is ended first.
    void connect();
    // Leaves the room too, full or not. Valid at any moment, also within a callback; no callback follows.
    void disconnect();

    // Joins the open room of that key, value and size, else creates it; then `onJoined`. A full room closes
    // itself.
    void findRoom(std::string key, int32_t value, uint8_t size);
    // The same for a room that `findRoom` never finds.
    void findNamedRoom(std::string name, uint8_t size);
    void closeRoom();
    // To search elsewhere: `onLeftRoom`, then `onMaster`. If the room has filled meanwhile, the player
    // stays: `onEntered` comes in their place.
    void leaveRoom();
    // To all others in the room, reliably and in order; at most `longestEvent` bytes.
    void send(uint8_t code, std::span<const std::byte> bytes);

    // Right from `onMaster` on, until the room is closed; 0 before the first. Whoever is in a room counts,
    // this player too.
    int playersOnline() const { return online; }
    // Counts this player, 0 outside a room; already right within the callbacks.
    int playersInRoom() const { return inRoom; }
    bool isConnected() const { return state > State::connecting; }

    // Once a frame, or the others take this player for gone. The callbacks run only here.
    void poll();

    std::function<void()> onMaster;
    // Numbers start at 1 and are never given twice in a room. Those who were there before cause no
    // `onEntered`.
    std::function<void(int self)> onJoined;
    std::function<void(int player)> onEntered;
    // Also for one who has crashed or been silent for 8 s.
    std::function<void(int player)> onLeft;
    std::function<void()> onLeftRoom;
    // Only for a loss that the game didn't ask for. The room is gone with it.
    std::function<void(Cause)> onDisconnected;
    std::function<void(int sender, uint8_t code, std::span<const std::byte>)> onEvent;

private:
    enum class State {
        offline,
        connecting,
        returning, // has left a room; `onMaster` is due
        master,
        searching,
        room,
    };

    void find(const std::string& queue);
    // Tells the next thing that has happened; false when there is none.
    bool tellNext();
    void hear(const Message& message);

    std::unique_ptr<Line> line;
    State state = State::offline;
    int online = 0;
    int inRoom = 0;
};

}
