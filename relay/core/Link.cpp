#include "relay/core/Link.h"

#include <algorithm>
#include <chrono>

namespace relay {
namespace {

constexpr double resendAfter = 1;
constexpr double heartbeatAfter = 0.6;
constexpr size_t mostUnacknowledged = 256;
constexpr int mostOfOnePlayer = mostUnacknowledged / 4; // three may talk to a fourth
// One who only listens to a burst mustn't wait for the heartbeat to say so.
constexpr uint32_t acknowledgeEvery = 32;

}

double secondsNow()
{
    return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}

Link::Link(uint32_t search, Transmit transmit, double now)
    : search(search), transmit(std::move(transmit)), sentAt(now), heardAt(now)
{}

void Link::send(Message message, double now)
{
    if (unacknowledged.size() == mostUnacknowledged) broken = true;
    if (broken) return;
    unacknowledged.push_back(
        {{.type = Packet::Type::message, .sequence = ++lastSent, .message = std::move(message)}, now, now});
    put(unacknowledged.back().packet, now);
}

std::optional<Message> Link::hear(Packet packet, double now)
{
    if (packet.acknowledged > lastSent) broken = true;
    if (broken) return {};
    heardAt = now;
    while (!unacknowledged.empty() && unacknowledged.front().packet.sequence <= packet.acknowledged)
        unacknowledged.pop_front();

    if (packet.type != Packet::Type::message || packet.sequence != lastHeard + 1) return {};
    ++lastHeard;
    if (lastHeard - lastAcknowledged >= acknowledgeEvery) beat(now);
    return std::move(packet.message);
}

bool Link::keepsUpWith(int32_t player, double now)
{
    const auto playerOf = [](const Waiting& waiting) { return waiting.packet.message.player; };
    if (std::ranges::count(unacknowledged, player, playerOf) < mostOfOnePlayer) return true;
    if (now - unacknowledged.front().since >= longestSilence) broken = true;
    return broken;
}

void Link::tick(double now)
{
    // The other end has thrown away whatever came after the lost one.
    if (!unacknowledged.empty() && now - unacknowledged.front().sentAt >= resendAfter)
        for (Waiting& waiting : unacknowledged) {
            waiting.sentAt = now;
            put(waiting.packet, now);
        }
    if (now - sentAt >= heartbeatAfter) beat(now);
}

void Link::put(Packet& packet, double now)
{
    packet.search = search;
    packet.acknowledged = lastAcknowledged = lastHeard;
    sentAt = now;
    transmit(packet);
}

void Link::beat(double now)
{
    Packet heartbeat;
    put(heartbeat, now);
}

}
