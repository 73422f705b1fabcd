// What travels between a game and the relay, and under which subjects.
#pragma once

#include "relay/core/message.h"

#include <array>
#include <span>

namespace relay {

// A game draws one for each connection and shows it to the relay alone.
using Secret = std::array<std::byte, 16>;
Secret drawSecret();

constexpr const char* helloSubject = "vr.hello";
constexpr const char* countSubject = "vr.count";
// The server turns it into "vr.shard.N.QUEUE".
std::string upSubject(const std::string& queue);
// Other players may see this subject, but can't tell the secret from it.
std::string downSubject(const Secret& secret);

struct Packet
{
    enum class Type : uint8_t {
        hello, // upward a question; downward the answer, with the players online in `message.player`
        heartbeat,
        message,
        end, // upward a goodbye; downward: the relay doesn't know this link, or no longer
    };

    Type type = Type::heartbeat;
    uint32_t search = 0; // which of a connection's links
    uint32_t sequence = 0;
    uint32_t acknowledged = 0;
    Message message;
};

Bytes encode(const Packet& packet);
std::optional<Packet> decode(std::span<const std::byte> bytes);

// Upward, the secret goes before the packet.
Bytes encode(const Secret& secret, const Packet& packet);
std::optional<Secret> secretOf(std::span<const std::byte> bytes);

}
