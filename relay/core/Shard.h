// The relay's end of all links, with the rooms behind them. Knows no sockets.
#pragma once

#include "relay/core/Link.h"
#include "relay/core/Rooms.h"

#include <map>
#include <set>

namespace relay {

class Shard
{
public:
    using Publish = std::function<void(const std::string& subject, Bytes)>;

    explicit Shard(Publish publish);

    // Whatever somebody has sent upward under that queue's name.
    void hear(std::string_view queue, std::span<const std::byte> bytes, double now);
    void tick(double now);
    // Whether to answer what belongs to no link, such as a greeting, or to one that is gone. A flood of these
    // isn't answered without end, and keeps nobody else out.
    bool mayAnswer(const Secret& stranger, double now, uint32_t search = 0);
    // Spares the players the wait for silence.
    void dropAll();

    int playerCount() const { return rooms.guestCount(); }

private:
    using Key = std::pair<Secret, uint32_t>; // with the number of the search

    struct Peer
    {
        Rooms::Guest guest;
        Link link;
        double mayTalkAt = 0;
        bool isOver = false; // remembered until it is silent, so that a late copy of its search opens no room
    };

    Peer* admit(const Key& key, std::string_view queue, const Packet& packet);
    bool isHeardByAll(const Peer& peer) const;
    void drop(Peer& peer);
    void dropAllOf(const Secret& secret);

    Publish publish;
    Rooms rooms;
    std::map<Key, Peer> peers;
    std::unordered_map<Rooms::Guest, Link*> links;
    Rooms::Guest lastGuest = 0;
    double time = 0;
    std::set<Key> answered;
    double answeredSince = 0;
    double mayAnswerAt = 0;
};

}
