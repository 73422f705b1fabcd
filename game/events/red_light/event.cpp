#include "game/events/red_light/event.h"

#include "game/core/GameData.h"
#include "game/events/red_light/rounds.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace red_light {
namespace {

constexpr TrackStep coin1000{Reward::coins(1000), 50};
constexpr TrackStep gem100{Reward::gems(100), 70};
constexpr TrackStep crystal50{Reward::crystals(50), 100};
constexpr TrackStep younghee{Reward::character(CHAR_ID::CHAR_YOUNGHEE), 200};
constexpr TrackStep customgreen{Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::traininggreen), 100};
constexpr TrackStep chulsoo{Reward::character(CHAR_ID::CHAR_CHULSOO), 150};

constexpr TrackStep rewardList[] = {coin1000,  gem100,      crystal50, younghee, coin1000,  gem100,
                                    crystal50, customgreen, coin1000,  gem100,   crystal50, chulsoo};

constexpr BorrowedRun raceRun{.mode = MODE_ID::REDLIGHT_MODE,
                              .map = MAP_ID::MAP_REDLIGHT,
                              .character = CHAR_ID::CHAR_SALESMAN,
                              .skinIndex = 10,
                              .plays = &plays};

}

std::span<const TrackStep> rewardTrack() { return rewardList; }

const TrackStep* nextStep()
{
    return stepsTaken.get() < std::ssize(rewardList) ? &rewardList[stepsTaken.get()] : nullptr;
}

// A save may hold any number.
int nowRound() { return std::clamp(roundsWon.get(), 0, 9998) + 1; }

bool startRace()
{
    if (plays.left() == 0 || isRunStarting()) return false;
    RedlightModeInfo& race = hub().redlightModeInfo;
    race.round = nowRound();
    race.conditionCount = getRedlightRizudoCount(race.round);
    race.setPatternIndex(race.conditionCount, hub().StaircaseCount);
    race.minTime = shortestLook;
    race.maxTime = longestLook(race.round, race.patternIndex);
    return startBorrowedRun(raceRun);
}

bool claimStep(Callback<> closed)
{
    const TrackStep* step = nextStep();
    return step &&
           claim(
               pay({medals, step->need}), [] { stepsTaken.add(1); }, {step->reward}, std::move(closed));
}

void winRound(int place)
{
    medals.add(medalsFor(place));
    roundsWon.add(1);
    hub().redlightModeInfo.round = nowRound();
    bestRound.set(std::max(bestRound.get(), nowRound()));
    flushSave();
}

}
