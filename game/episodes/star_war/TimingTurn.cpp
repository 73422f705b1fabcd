#include "game/episodes/star_war/TimingTurn.h"

#include <algorithm>
#include <cmath>

namespace star_war {
namespace {
constexpr float goodWithin = 5, perfectWithin = 2;
constexpr float shortestSweep = 0.1f, fasterByBounce = 0.1f;
constexpr int countedBounces = 5;

int drawMarkerCount(int stage, Random& random)
{
    if (stage < 2) return random.range(1, 3);
    if (stage < 5) return random.range(1, 4);
    if (stage < 8) return random.range(2, 4);
    return stage < hiddenStage ? random.range(3, 5) : 4;
}
}

TimingTurn::TimingTurn(int stage, const Squad& fighting, Random& random)
    : squad(fighting),
      sweepSeconds(stageInfo(stage).timingSpeed * (1 + static_cast<float>(squad.slowPercent()) / 100))
{
    std::vector owners{UPGRADE_CHARACTER::salesman};
    for (const auto id : {UPGRADE_CHARACTER::cheerleader, UPGRADE_CHARACTER::sheriff})
        if (squad[id].isActive) owners.push_back(id);

    const int count = drawMarkerCount(stage, random), step = (112 - 12 * count) / count + 1;
    float place = 0;
    for (int i = 0; i < count; ++i) {
        const int owner = random.range(0, static_cast<int>(owners.size()));
        place += random.range(static_cast<float>(std::min(12 * i, step)),
                              static_cast<float>(std::max(12 * i, step)));
        timingList.push_back({owners[static_cast<std::size_t>(owner)], place});
    }
}

void TimingTurn::sweep(float delta)
{
    const float time = std::max(shortestSweep, sweepSeconds - fasterByBounce * static_cast<float>(bounces));
    nowtiming = std::clamp(nowtiming + (isReturning ? -100.0f : 100.0f) * delta / time, 0.0f, 100.0f);
    if (isReturning ? nowtiming > 0 : nowtiming < 100) return;
    isReturning = !isReturning;
    bounces = std::min(bounces + 1, countedBounces);
}

TimingTurn::Touch TimingTurn::touch(UPGRADE_CHARACTER charID)
{
    ++touches;
    for (std::size_t i = 0; i < timingList.size(); ++i) {
        Marker& marker = timingList[i];
        const float distance = std::abs(marker.xPos - nowtiming);
        if (marker.isComplete || marker.characterID != charID || distance > goodWithin) continue;
        marker.isComplete = true;
        hits.push_back({charID, distance <= perfectWithin});
        return {hits.back().isPerfect ? TIMING_JUDGEMENT::perfect : TIMING_JUDGEMENT::good, i};
    }
    return {TIMING_JUDGEMENT::miss};
}

std::vector<TimingTurn::Attack> TimingTurn::attacks() const
{
    std::vector<Attack> all = hits;
    if (areAllHit() && squad[UPGRADE_CHARACTER::boxer].isActive) all.push_back({UPGRADE_CHARACTER::boxer});
    for (const auto id : {UPGRADE_CHARACTER::luna, UPGRADE_CHARACTER::walter})
        if (squad[id].isActive) all.push_back({id});
    return all;
}

// Halves go to the even neighbour.
int damageOf(int attack, bool isCritical, bool isPerfect)
{
    return static_cast<int>(std::lrint(attack * (isCritical ? 2 : 1) * (isPerfect ? 11 : 10) / 10.0));
}

}
