#pragma once
#include "game/run/rules.h"
#include "tests/support/InProcessRelay.h"
#include "tests/support/player.h"

#include <limits>

// Plays any run by the guide in its rules:
//
//     RunPlayer run(*this, *runNamed("THIEF"));
//     ASSERT_TRUE(run.enter() && run.climb() && run.finish());

std::string runName(const RunRules& rules); // "THIEF", "LIMITED_MODE/ISLAND", "EVENT_MODE/summer2023"
const RunRules* runNamed(std::string_view name);

class RunPlayer
{
public:
    enum class End { Wrong, Idle };
    static constexpr int toTheGoal = std::numeric_limits<int>::max();

    RunPlayer(Player& player, const RunRules& rules) : player(player), rules(rules) {}

    // Each is false when it fails, and `trouble` says why.
    bool enter(); // from wherever the game is, on a profile that gets what the run needs
    bool climb(int stairs = toTheGoal, float hold = 0.1f); // so far, or to the goal if that comes first
    bool fall(End end = End::Wrong); // until a second chance is offered or the run is over
    bool finish();                   // to the result

    bool hasGoal() const { return rules.lastBlock() >= 0 || rules.clock > 0 || rules.guide.isWon; }
    bool isWon() const { return won; }
    int stairs() const { return reached; }
    std::string trouble;
    std::string buttons; // in place of the guide's; "name=words" types them after the touch

private:
    bool touchButtons();
    bool isOver();
    bool isOffered() const { return player.isShown("giveUp"); }
    bool follows(); // does what the run demands in place of a step
    bool fail(std::string why);

    Player& player;
    const RunRules& rules;
    std::unique_ptr<InProcessRelay> crowdedRelay; // where there is no other, a race is against the bot
    int reached = 0;
    bool won = false;
};
