/*
 * Gives the figures of a stage by difficulty and works out how fast its gauge drains.
 * getAdventureInfo supplies the bare figures; stageGaugeSpeed starts from those in the hub and
 * adds what the choices have changed.
 */
#include "game/modes/adventure/rules/stages.h"

#include "game/core/GameData.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"

namespace adventure {
namespace {

struct StageRow
{
    int maxStage, goal;
    float speed, speedPerStage;
};

// Indexed by the value of the difficulty, so the rows must keep the enum's order.
constexpr StageRow stagesByDifficulty[] = {
    {5, 60, 0.20f, 0.01f}, {8, 80, 0.28f, 0.002f}, {11, 100, 0.30f, 0.002f}, {14, 150, 0.35f, 0.002f}};
constexpr StageRow noStages{0, 0, 0.12f, 0};
constexpr float leastGaugeSpeed = 0.18f;

}

AdventureInfo getAdventureInfo(ADVENTURE_TYPE adventureID, ADVENTURE_DIFFICULT difficultID, int stageIndex)
{
    // A negative value becomes a huge one here, so the one comparison below sends it to noStages
    // too.
    const auto difficulty = static_cast<std::size_t>(difficultID);
    const StageRow& row =
        difficulty < std::size(stagesByDifficulty) ? stagesByDifficulty[difficulty] : noStages;
    return {.adventureID = adventureID,
            .difficultID = difficultID,
            .stageIndex = stageIndex,
            .startSpeed = row.speed + row.speedPerStage * static_cast<float>(stageIndex),
            .stageCondiction = row.goal,
            .maxStage = row.maxStage};
}

float stageGaugeSpeed()
{
    const AdventureInfo& info = hub().adventureInfo;
    if (info.stageIndex == 0) return info.startSpeed; // the last outcome is that of another adventure
    // At the first difficulty stage 3 starts at 0.23; a change of -0.1 gives 0.13, which is raised
    // to 0.18.
    return std::max(leastGaugeSpeed, info.startSpeed + ruleBook().resultItem.adventureNextGaugeSpeed +
                                         hub().adventureStageInfo.adventurePassiveSpeed);
}

}
