// A client that writes down what it hears.
#pragma once

#include "relay/client/RelayClient.h"

#include <utility>

struct Guest : relay::RelayClient
{
    Guest()
    {
        onMaster = [this] { note("master"); };
        onJoined = [this](int self) {
            note("joined " + std::to_string(self) + " of " + std::to_string(playersInRoom()));
        };
        onEntered = [this](int player) { note("entered " + std::to_string(player)); };
        onLeft = [this](int player) { note("left " + std::to_string(player)); };
        onLeftRoom = [this] { note("outside"); };
        onDisconnected = [this](relay::Cause cause) {
            constexpr const char* names[] = {"unreachable", "timeout", "reset"};
            note(names[static_cast<int>(cause)]);
        };
        onEvent = [this](int sender, uint8_t, std::span<const std::byte> bytes) {
            note(std::to_string(sender) + ":" + relay::textOf({bytes.begin(), bytes.end()}));
        };
    }

    void say(const std::string& words) { send(0, relay::bytesOf(words)); }
    void note(const std::string& what) { heard += (heard.empty() ? "" : ", ") + what; }
    bool hasHeard(const std::string& what) const { return heard.find(what) != std::string::npos; }
    // What was heard since the last call.
    std::string news() { return std::exchange(heard, ""); }

    std::string heard;
};
