// The relay's rooms within the test, without a network. While one lives, every `RelayClient` connects to it,
// the game's too.
#pragma once

#include "relay/client/RelayClient.h"
#include "relay/core/Rooms.h"

#include <deque>

class InProcessRelay : public relay::Relay
{
public:
    // `clock` tells seconds, such as the game's; without one, time passes only by `advance`.
    explicit InProcessRelay(std::function<double()> clock = {});

    void advance(double seconds) { advanced += seconds; }

    // Lines are counted from 0 in the order of the calls of `connect`.
    int lineCount() const { return static_cast<int>(wires.size()); }
    // The line carries nothing more, as if its game were killed: after 8 s the others get `onLeft`, its
    // client a time-out.
    void cut(int line);
    // Cuts every line, and new ones too: the relay is gone.
    void kill();

    // Seconds from a game to the relay, and again from there to a game. May change at any time; the order is
    // kept.
    double delay = 0;
    // In place of `delay`, asked for each message: for lines that differ, or jitter.
    std::function<double(int line)> delayOf;
    // Reported in place of the number of players in rooms; `relay::crowd` brings the bot.
    std::optional<int> playersOnline;

    std::unique_ptr<relay::Line> newLine() override;

private:
    struct Parcel
    {
        double due;
        std::optional<relay::Message> message; // nothing is the goodbye
    };

    struct Wire
    {
        InProcessRelay* owner;
        int index;
        double answered;
        std::optional<double> cutAt;
        std::optional<relay::Cause> loss;
        std::deque<Parcel> up, down;
    };

    class End;

    double now() const { return advanced + (clock ? clock() : 0); }
    double delayOn(int line) const { return delayOf ? delayOf(line) : delay; }
    void deliver();

    std::function<double()> clock;
    double advanced = 0;
    double deliveredAt = 0;
    bool isKilled = false;
    std::vector<std::shared_ptr<Wire>> wires;
    relay::Rooms rooms;
};
