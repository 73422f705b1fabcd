#include "relay/client/RelayClient.h"

namespace relay {
namespace {

constexpr int mostAtOnce = 16; // whoever says much costs nobody a frame

// Takes a copy, since a callback may replace itself.
template <class Callback, class... Arguments> void call(Callback callback, Arguments... arguments)
{
    if (callback) callback(arguments...);
}

}

void RelayClient::connect()
{
    disconnect();
    if (Relay::current()) line = Relay::current()->newLine();
    state = State::connecting;
}

void RelayClient::disconnect()
{
    line.reset();
    state = State::offline;
    inRoom = 0;
}

void RelayClient::findRoom(std::string key, int32_t value, uint8_t size) { find(queueOf(key, value, size)); }

void RelayClient::findNamedRoom(std::string name, uint8_t size) { find(namedQueueOf(name, size)); }

void RelayClient::find(const std::string& queue)
{
    if (state != State::master) return;
    state = State::searching;
    line->send({.kind = Kind::find, .bytes = bytesOf(queue)});
}

void RelayClient::closeRoom()
{
    if (state == State::room) line->send({.kind = Kind::close});
}

void RelayClient::leaveRoom()
{
    if (state == State::searching || state == State::room) line->send({.kind = Kind::leave});
}

void RelayClient::send(uint8_t code, std::span<const std::byte> bytes)
{
    if (state == State::room)
        line->send({.kind = Kind::event, .code = code, .bytes = {bytes.begin(), bytes.end()}});
}

void RelayClient::poll()
{
    if (line) line->poll();
    // A callback may end the connection, or begin another: that one is heard in the next frame.
    bool isNew = false;
    for (int told = 0; told < mostAtOnce && state != State::offline && !isNew && tellNext(); ++told)
        isNew = state == State::connecting;
}

bool RelayClient::tellNext()
{
    if (line && line->playersOnline()) {
        online = *line->playersOnline();
        if (state == State::connecting || state == State::returning) {
            state = State::master;
            call(onMaster);
            return true;
        }
        if (const std::optional<Message> message = line->receive()) {
            hear(*message);
            return true;
        }
    }

    const std::optional<Cause> loss = line ? line->loss() : Cause::unreachable;
    if (loss) {
        disconnect();
        call(onDisconnected, *loss);
    }
    return loss.has_value();
}

void RelayClient::hear(const Message& message)
{
    if (state != (message.kind == Kind::joined ? State::searching : State::room)) return;
    switch (message.kind) {
    case Kind::joined:
        state = State::room;
        inRoom = message.code;
        return call(onJoined, message.player);
    case Kind::entered:
        ++inRoom;
        return call(onEntered, message.player);
    case Kind::left:
        --inRoom;
        return call(onLeft, message.player);
    case Kind::leftRoom:
        state = State::returning;
        inRoom = 0;
        return call(onLeftRoom);
    case Kind::event:
        return call(onEvent, message.player, message.code, std::span(message.bytes));
    default:
        return;
    }
}

}
