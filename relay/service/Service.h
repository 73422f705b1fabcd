// One shard on the servers: hears its queues, answers greetings, and shares its count with the other shards.
#pragma once

#include "relay/core/Shard.h"
#include "relay/net/Bus.h"

namespace relay {

class Service
{
public:
    Service(const Login& login, int number);
    ~Service() { shard.dropAll(); }

    // Works for a moment. Throws when the servers refuse it.
    void serve();
    bool isReady() const { return bus.isReady(); }

    // Asked at each greeting; what it tells is reported in place of the players online.
    std::function<std::optional<int>()> countOverride;

private:
    struct Count
    {
        int players;
        double heardAt;
    };

    void greet(const Bytes& bytes, double now);
    void hearCount(const Bytes& bytes, double now);
    int playersOnline(double now) const;

    int number;
    std::string prefix; // of its queues' subjects
    Bus bus;
    Shard shard;
    std::map<int, Count> otherCounts;
    double tickedAt = 0;
    double countedAt = 0;
    int counted = 0;
};

}
