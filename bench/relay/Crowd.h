// Many real clients, each with its own connection, polled by one thread; they count what they hear.
#pragma once

#include "relay/client/RelayClient.h"
#include "tests/relay/Site.h"

#include <algorithm>
#include <cstring>

struct Racer : relay::RelayClient
{
    int masters = 0, joins = 0, departures = 0, losses = 0;
    uint32_t sent = 0;
    std::map<int, uint32_t> lastFrom; // by sender
    double heardAt = 0;
};

class Crowd
{
public:
    // Connects them a few at a time, as players come.
    Crowd(const Site& site, int count) : racers(count)
    {
        const relay::NetworkRelay network({.login = site.login()});
        for (int index = 0; index < count; ++index) {
            listen(racers[index]);
            racers[index].connect();
            if (index % 20 == 19) await([&] { return racers[index].isConnected(); }, "connect");
        }
        await([&] { return all(&Racer::isConnected); }, "connect");
    }

    // Fills rooms of that size, in so many queues.
    void seat(uint8_t size, int queues = 1)
    {
        for (size_t index = 0; index < racers.size(); ++index)
            racers[index].findRoom("t", static_cast<int32_t>(index / size % queues), size);
        await([&] { return all([&](const Racer& racer) { return racer.playersInRoom() == size; }); }, "meet");
        for (Racer& racer : racers) racer.closeRoom(); // as the game does
    }

    // Each sends so many events a second, evenly spread; `halfway` happens in the middle.
    void race(double seconds, double rate, const std::function<void()>& halfway = {})
    {
        const double start = relay::secondsNow();
        const double perSecond = rate * static_cast<double>(racers.size());
        const auto total = static_cast<size_t>(seconds * perSecond);
        for (size_t next = 0; next < total; poll())
            for (; next < total && static_cast<double>(next) < (relay::secondsNow() - start) * perSecond;
                 ++next) {
                if (next == total / 2 && halfway) halfway();
                speak(racers[next % racers.size()]);
            }
        until([&] { return delays.size() == expected; }, 10);
    }

    // Polls until that holds, or the seconds are over.
    bool until(const std::function<bool()>& isDone, double seconds)
    {
        for (const double end = relay::secondsNow() + seconds; !isDone(); poll())
            if (relay::secondsNow() > end) return false;
        return true;
    }

    // The seconds that it took.
    double await(const std::function<bool()>& isDone, const std::string& what)
    {
        const double start = relay::secondsNow();
        if (!until(isDone, 20)) throw std::runtime_error("The players didn't " + what + ".");
        return relay::secondsNow() - start;
    }

    bool all(const std::function<bool(const Racer&)>& holds) const
    {
        return std::ranges::all_of(racers, holds);
    }

    int sum(int Racer::*counter) const
    {
        int total = 0;
        for (const Racer& racer : racers) total += racer.*counter;
        return total;
    }

    // In milliseconds.
    double delay(double quantile)
    {
        std::ranges::sort(delays);
        return delays.empty() ? 0 : 1000 * delays[static_cast<size_t>(quantile * (delays.size() - 1))];
    }

    std::vector<Racer> racers;
    const Racer* frozen = nullptr; // isn't polled, like a game that hangs
    std::vector<double> delays;    // one for each event that has arrived
    size_t expected = 0;
    int outOfOrder = 0;
    double longestGap = 0;
    double longestCall = 0; // of any `poll` or `send`

private:
    struct Stamp
    {
        double sentAt;
        uint32_t number;
        char filling[100]; // as long as a race's message
    };

    void listen(Racer& racer)
    {
        racer.onMaster = [&] { ++racer.masters; };
        racer.onJoined = [&](int) { ++racer.joins; };
        racer.onLeft = [&](int) { ++racer.departures; };
        racer.onDisconnected = [&](relay::Cause) { ++racer.losses; };
        racer.onEvent = [&](int sender, uint8_t, std::span<const std::byte> bytes) {
            Stamp stamp;
            std::memcpy(&stamp, bytes.data(), sizeof stamp);
            const double now = relay::secondsNow();
            delays.push_back(now - stamp.sentAt);
            outOfOrder += stamp.number != racer.lastFrom[sender] + 1;
            racer.lastFrom[sender] = stamp.number;
            if (racer.heardAt > 0) longestGap = std::max(longestGap, now - racer.heardAt);
            racer.heardAt = now;
        };
    }

    void speak(Racer& racer)
    {
        if (racer.playersInRoom() == 0) return;
        const Stamp stamp{.sentAt = relay::secondsNow(), .number = ++racer.sent};
        racer.send(0, std::as_bytes(std::span(&stamp, 1)));
        longestCall = std::max(longestCall, relay::secondsNow() - stamp.sentAt);
        expected += racer.playersInRoom() - 1;
    }

    void poll()
    {
        std::this_thread::sleep_for(std::chrono::microseconds(racers.size() > 100 ? 500 : 20));
        for (Racer& racer : racers) {
            const double start = relay::secondsNow();
            if (&racer != frozen) racer.poll();
            longestCall = std::max(longestCall, relay::secondsNow() - start);
        }
    }
};
