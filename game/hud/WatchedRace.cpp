#include "game/hud/WatchedRace.h"

#include "game/core/GameData.h"
#include "game/hud/WarningSign.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

#include <numeric>

bool WatchedRace::isWatched()
{
    const auto* race = runningHud<WatchedRace>();
    return race && race->isDanger();
}

void WatchedRace::runFrame(float seconds)
{
    float& left = hub().timeModeStartTime;
    if (!isDanger()) left = std::max(0.0f, left - seconds);
    if (ticks(seconds) || left <= 0) showClock();
    if (left > 0) return;
    showTimeover();
    climber().playDropHpAction();
}

void WatchedRace::showWarning(std::string_view words, std::string_view picture)
{
    hideWarning();
    warning = warningSign(Layout(*this), {-56, -300}, words, picture).object();
}

void WatchedRace::hideWarning()
{
    if (warning) warning->destroy();
}

std::vector<int> WatchedRace::drawLevels(std::size_t runners)
{
    std::vector<int> left(runners), drawn;
    std::iota(left.begin(), left.end(), 0);
    while (!left.empty()) {
        const auto level = left.begin() + World::current().random.range(0, static_cast<int>(left.size()));
        drawn.push_back(*level);
        left.erase(level);
    }
    return drawn;
}
