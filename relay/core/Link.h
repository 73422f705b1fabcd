// Makes messages arrive once and in order, though a dying server loses some. Both ends have one.
#pragma once

#include "relay/core/packet.h"

#include <deque>
#include <functional>

namespace relay {

// Seconds since some moment; never goes back. Everything below is told the time, so that tests can make it
// up.
double secondsNow();

class Link
{
public:
    using Transmit = std::function<void(const Packet&)>;

    Link(uint32_t search, Transmit transmit, double now);

    void send(Message message, double now);
    // The packet's message, if it is the next one.
    std::optional<Message> hear(Packet packet, double now);
    // Repeats what wasn't acknowledged, and shows that this end lives.
    void tick(double now);
    // Tells the other end, once and without waiting for an answer.
    void end() const { transmit({.type = Packet::Type::end, .search = search}); }

    bool isSilent(double now) const { return now - heardAt >= longestSilence; }
    // The other end doesn't keep up, or acknowledges what was never sent.
    bool isBroken() const { return broken; }
    // Whether the other end has heard enough of that player to be told more. One who doesn't listen at all is
    // broken, and holds up nobody.
    bool keepsUpWith(int32_t player, double now);

private:
    struct Waiting
    {
        Packet packet;
        double since;
        double sentAt; // the last time
    };

    void put(Packet& packet, double now);
    void beat(double now);

    uint32_t search;
    Transmit transmit;
    std::deque<Waiting> unacknowledged;
    uint32_t lastSent = 0;
    uint32_t lastHeard = 0;
    uint32_t lastAcknowledged = 0;
    double sentAt;
    double heardAt;
    bool broken = false;
};

}
