#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"

#include <span>
#include <string>
#include <vector>

// One of the leaderboards of the games services.
struct Board
{
    enum class Unit { Count, Milliseconds }; // the highest count is the best, and the shortest time
    MODE_ID mode;
    Unit unit = Unit::Count;

    std::string id() const;
    bool isBetter(int score, int other) const;
    std::string scoreText(int score) const;
};

std::span<const Board> boards();

// In the order in which they are reported.
struct Achievement
{
    enum class Goal { SignIn, Best, Total };
    std::string id;
    Goal goal = Goal::SignIn;
    int stairs = 0;
    CHAR_ID winsCharacter = CHAR_ID::CHAR_NON;

    int progress() const; // of the profile
};

std::vector<Achievement> achievements();
