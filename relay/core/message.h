// What a game and the relay tell each other.
#pragma once

#include <cstddef>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace relay {

using Bytes = std::vector<std::byte>;

// Whoever sends a longer event is dropped.
constexpr size_t longestEvent = 4096;

// Seconds after which either end takes the other for gone. A frozen server of a cluster costs up to five.
constexpr double longestSilence = 8;

// Told of so many players online, a game needn't look for a rival.
constexpr int crowd = 1801;

enum class Kind : uint8_t {
    // From a game.
    find, // `bytes` name the queue
    close,
    leave,
    // Both ways; the relay puts the sender into `player`.
    event,
    // From the relay.
    joined, // `player` is the game's own number, `code` counts the room
    entered,
    left,
    leftRoom,
};

struct Message
{
    Kind kind = Kind::event;
    int32_t player = 0;
    uint8_t code = 0;
    Bytes bytes;

    bool operator==(const Message&) const = default;
};

Bytes bytesOf(std::string_view text);
std::string textOf(const Bytes& bytes);

// A queue is where those wait who may meet: "t0_2" for key, value and size, "n608_4" for name and size.
std::string queueOf(std::string_view key, int32_t value, uint8_t size);
std::string namedQueueOf(std::string_view name, uint8_t size);
// The size of a queue's rooms; nothing when that is no queue's name.
std::optional<int> roomSizeOf(std::string_view queue);

}
