#include "bench/measure.h"
#include "game/core/GameData.h"
#include "game/core/records/profile.h"
#include "game/meta/missions/weekly.h"
#include "game/profile/UserData.h"
#include "tests/support/sample_game.h"

// All counting after a run, with the question whether the badge lights.
static void countMissions(benchmark::State& state)
{
    SampleGame game;
    missions::_updateWeeklyMission(WEEKLY_REWARD_CHARACTER_TYPE::CHAR_HADES);
    const CHAR_ID asked = hub().SelectCharacter = user().getDailyMissionData().front().charID;
    hub().Score = 0; // no goal is ever reached, so the badge has to ask every kind of mission
    const double round = roundOf(state, [&] {
        hub().checkMissionCustom(false);
        user().updateDailyMissionCount(asked, hub().Score, false);
        user().updateMissionCount(asked, MODE_ID::NORMAL, hub().Score, false);
        hub().updateCharacterTitleCondition();
        benchmark::DoNotOptimize(user().hasCompleteMission());
    });
    report(state, {"missions_us", "counting missions, microseconds", 1000}, "after a run", 1000 * round);
}
BENCHMARK(countMissions)->Iterations(1000)->Unit(benchmark::kMicrosecond);
