// What lies between a client and the rooms: the network, or a test's stand-in.
#pragma once

#include "relay/core/message.h"

#include <memory>

namespace relay {

// Why a connection has ended that the game didn't end.
enum class Cause {
    unreachable, // no relay answered, or the settings are wrong
    timeout,     // it fell silent
    reset,       // it was restarted, or has dropped this player
};

// One connection. Destroying it says goodbye. No call waits for the network.
class Line
{
public:
    virtual ~Line() = default;

    // Does what is due: hears, repeats, notices silence.
    virtual void poll() = 0;
    virtual void send(Message message) = 0;
    // The next message from the rooms, in order.
    virtual std::optional<Message> receive() = 0;

    // Nothing until a relay has answered.
    virtual std::optional<int> playersOnline() const = 0;
    virtual std::optional<Cause> loss() const = 0;
};

// Where lines lead. The youngest that lives is the one that clients use; without any, they find nobody.
class Relay
{
public:
    Relay();
    Relay(const Relay&) = delete;
    virtual ~Relay();

    virtual std::unique_ptr<Line> newLine() = 0;

    static Relay* current();
};

}
