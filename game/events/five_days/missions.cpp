#include "game/events/five_days/missions.h"

#include "game/core/GameData.h"
#include "game/core/records/run.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace five_days {
namespace {

constexpr Reward dailyRewardList[missionDays] = {Reward::coins(1000), Reward::gems(100), Reward::coins(1000),
                                                 Reward::crystals(100),
                                                 Reward::character(CHAR_ID::CHAR_NEWBRIDE)};

ProfileNumber progress() { return hub().getMissionEventID(nowMissionDay()); }

int doneInRun(EVENT_MISSION_TYPE type)
{
    const GameScoreInfo& run = hub().gameScore;
    switch (type) {
    case EVENT_MISSION_TYPE::TOTAL:
        return run.score;
    case EVENT_MISSION_TYPE::GOLDPIG:
        return run.getGoldPig;
    case EVENT_MISSION_TYPE::GEMDUCK:
        return run.getGemDuck;
    case EVENT_MISSION_TYPE::BONUS:
        return run.isBonusPlay;
    case EVENT_MISSION_TYPE::PET:
        return hub().SelectPet == PET_ID::PET_DOG ? run.score : 0;
    default:
        return 0; // no day asks for the others
    }
}

}

const Reward& rewardOfDay(int day) { return dailyRewardList[day]; }
int nowMissionDay() { return std::clamp(missionDay.get(), 0, missionDays - 1); }
bool isMissionTaken(int day) { return day <= takenMissionDay.get(); }
const EventMissionInfo& todaysMission()
{
    return hub().eventMissionList.at(static_cast<std::size_t>(nowMissionDay()));
}
int missionProgress() { return progress().get(); }
bool isMissionDue() { return !isMissionTaken(nowMissionDay()) && missionProgress() >= todaysMission().count; }

void beginDay()
{
    const int today = hub().getNowDay();
    if (lastDayBegun.get() == 0) {
        missionDay.set(0);
        takenMissionDay.set(-1);
    } else if (lastDayBegun.get() != today && isMissionTaken(nowMissionDay()) &&
               nowMissionDay() < missionDays - 1) {
        missionDay.set(nowMissionDay() + 1);
    } else {
        return;
    }
    lastDayBegun.set(today);
}

void countMissions()
{
    if (lastDayBegun.get() != 0 && !isMissionTaken(nowMissionDay()))
        progress().add(doneInRun(todaysMission().missionType));
}

bool claimMission()
{
    const int day = nowMissionDay();
    return claim(isMissionDue(), [day] { takenMissionDay.set(day); }, {dailyRewardList[day]});
}

}

bool GameData::checkIsAllClearChuseokEvent() const { return getIsUnlockCharacter(CHAR_ID::CHAR_NEWBRIDE); }
