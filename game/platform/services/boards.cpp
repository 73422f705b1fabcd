#include "game/platform/services/boards.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/profile/UserData.h"

#include <cstdio>

std::span<const Board> boards()
{
    using enum MODE_ID;
    static constexpr Board all[] = {{NORMAL},      {TIME_ATTACK, Board::Unit::Milliseconds},
                                    {WAVE},        {THIEF},
                                    {MEGAVOLT},    {HARD},
                                    {RELAY},       {BATTLE},
                                    {TORCH},       {TEAM},
                                    {GLASS},       {SPURT},
                                    {TIME_SECOND}, {DRIBBLE}};
    return all;
}

std::string Board::id() const { return "board_" + std::string(enumName(mode)); }

bool Board::isBetter(int score, int other) const
{
    return unit == Unit::Count ? score > other : score < other;
}

std::string Board::scoreText(int score) const
{
    if (unit == Unit::Count) return grouped(score);
    char time[32];
    std::snprintf(time, sizeof time, "%d:%02d.%02d", score / 60'000, score / 1000 % 60, score / 10 % 100);
    return time;
}

int Achievement::progress() const { return goal == Goal::Total ? user().TotalScore : user().BestScore; }

std::vector<Achievement> achievements()
{
    using enum Achievement::Goal;
    using enum CHAR_ID;
    std::vector<Achievement> all{{"achievement_sign_in"}};
    for (const int stairs :
         {50, 100, 150, 200, 250, 300, 350, 400, 450, 500, 550, 600, 650, 700, 800, 900, 1000})
        all.push_back({"achievement_best_" + std::to_string(stairs), Best, stairs});
    const auto idOf = [](CHAR_ID charID) { return "achievement_" + std::string(enumName(charID)); };
    for (const CHAR_ID charID : {CHAR_PLUMBER, CHAR_RAPPER, CHAR_SALESWOMAN})
        all.push_back({idOf(charID), Total, hub().CharacterPath.at(charID).TotalCount, charID});
    for (const CHAR_ID charID : {CHAR_SHERIFF, CHAR_CHEERLEADER, CHAR_BOXER})
        all.push_back({idOf(charID), Best, hub().CharacterPath.at(charID).BestCount, charID});
    return all;
}
