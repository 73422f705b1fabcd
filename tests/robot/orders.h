#pragma once
#include "tests/support/runs.h"
#include "tests/support/sample_game.h"

#include <optional>
#include <span>

extern const std::string_view robotUsage;

// What the command line asks for.
struct Orders
{
    SampleOptions game;
    const RunRules* run = nullptr;
    std::optional<int> stairs, monkey, days;
    std::optional<RunPlayer::End> end;
    float hold = 0.1f;
    int runs = 1;
    bool revive = false, trace = false, owns = false, list = false, help = false;
    std::string match, friendCode;
    std::string taps, picture, screen = "run";
};

// Nothing, after saying why, when they can't be understood.
std::optional<Orders> readOrders(std::span<char* const> arguments);
