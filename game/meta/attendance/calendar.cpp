#include "game/meta/attendance/calendar.h"

#include "engine/preferences.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/boxes.h"
#include "game/kit/claims.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/meta/attendance/popups.h"
#include "game/profile/UserData.h"

namespace attendance {
namespace {

constexpr int lastSet = GameData::MAX_ATTEND_SET - 1;
constexpr int setsWithWeeklyBox = 7;

// All three weeks begin alike.
constexpr AttendRewardInfo week[] = {{AttendRewardType::GOLD, 500},  {AttendRewardType::GEM, 50},
                                     {AttendRewardType::CUSTOM_BOX}, {AttendRewardType::GOLD, 500},
                                     {AttendRewardType::GEM, 50},    {AttendRewardType::GOLD, 500},
                                     {AttendRewardType::MYSTERYBOX}};

constexpr CHAR_ID setCharacters[lastSet] = {
    CHAR_ID::CHAR_WEREWOLF,    CHAR_ID::CHAR_MECHANICAL,     CHAR_ID::CHAR_DRAGONRIDER,
    CHAR_ID::CHAR_MAGICALGIRL, CHAR_ID::CHAR_ELEMENTALIST,   CHAR_ID::CHAR_ICEQUEEN,
    CHAR_ID::CHAR_DOKKAEBI,    CHAR_ID::CHAR_FALLENANGEL,    CHAR_ID::CHAR_SKELETONKING,
    CHAR_ID::CHAR_MADWARRIOR,  CHAR_ID::CHAR_BATTLESUITGIRL, CHAR_ID::CHAR_TRIBECHIEF};

CHAR_ID _getMaxRewardCharacter(int set) { return setCharacters[set >= 0 && set < lastSet ? set : 0]; }

// The character that the weekly mission is working towards stays its reward.
std::vector<CHAR_ID> weeklyBoxCharacters()
{
    std::vector<CHAR_ID> characters;
    for (const auto type : enumValues<WEEKLY_REWARD_CHARACTER_TYPE>())
        if (const CHAR_ID charID = hub().getWeeklyCharacterID(type); !hub().getIsUnlockCharacter(charID))
            characters.push_back(charID);
    if (const auto missions = user().getWeeklyMissionData(); !missions.empty())
        std::erase(characters, hub().getWeeklyCharacterID(missions.back().characterType));
    return characters;
}

// The save knows only the day of the last check-in, and a clock turned to and fro would pay the same two days
// for ever. So the machine notes them all, as ",day,day,"; a clock that was ahead then locks nobody out.
constexpr std::string_view paidDaysEntry = "attended_days";

std::string listedDay(int day) { return "," + std::to_string(day) + ","; }

// A list that ends on another day is that of another save.
std::string paidDays()
{
    const std::string& days = World::current().preferences().text(paidDaysEntry);
    const std::string last = listedDay(user().attendDate);
    return days.ends_with(last) ? days : last;
}

bool isTodayPaid() { return paidDays().find(listedDay(hub().getNowDay())) != std::string::npos; }

void markTodayPaid()
{
    const int today = hub().getNowDay();
    World::current().preferences().set(paidDaysEntry, paidDays() + std::to_string(today) + ",");
    user().attendDate = today;
}

// Only coins are reported.
void earn(MONEY_TYPE money, int count, VIRTUAL_CURRENCY_MENU menu, VIRTUAL_CURRENCY_SOURCE source)
{
    if (money == MONEY_TYPE::GOLD)
        earnMoney(money, count, {menu, VIRTUAL_CURRENCY_PLACEMENT::attendance, source});
    else
        earnMoney(money, count);
    flushSave();
}

void giveMoney(MONEY_TYPE money, int count)
{
    earn(money, count, VIRTUAL_CURRENCY_MENU::attendance_reward, VIRTUAL_CURRENCY_SOURCE::free);
    instantiate<AttendRewardPopupManager>("AttendRewardPopupPrefab").initAttendRewardPopup(money, count);
}

// Each of these stores the profile, and shows the reward then.
void handOut(const AttendRewardInfo& reward)
{
    switch (reward.type) {
    case AttendRewardType::GOLD:
        return giveMoney(MONEY_TYPE::GOLD, reward.count);
    case AttendRewardType::GEM:
        return giveMoney(MONEY_TYPE::GEM, reward.count);
    case AttendRewardType::MYSTERYBOX:
        return showMysteryBox();
    case AttendRewardType::WEEKLY_MYSTERYBOX:
        return showCharacterBox(Box::weekly, weeklyBoxCharacters());
    case AttendRewardType::TRANSFORM_CHARACTER:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, number(maxReward().charID), 0, false);
    case AttendRewardType::TRANSFORM_PET:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::PET, number(maxReward().petID), 0, false);
    case AttendRewardType::CUSTOM_BOX:
        openTemplate("Custom/CustomBoxAnimationPrefab");
        return;
    }
}

}

// A save may hold any number.
int checkIns() { return std::clamp(user().attendCount, 0, MAX_ATTEND_DATE); }

AttendRewardInfo rewardOfDay(int day)
{
    const int set = user().attendSetCount;
    if (day == MAX_ATTEND_DATE - 1)
        return {set == lastSet ? AttendRewardType::TRANSFORM_PET : AttendRewardType::TRANSFORM_CHARACTER};
    if (day == 13 && set < setsWithWeeklyBox) return {AttendRewardType::WEEKLY_MYSTERYBOX};
    return week[day % std::ssize(week)];
}

Reward maxReward()
{
    const int set = user().attendSetCount;
    return set == lastSet ? Reward::pet(PET_ID::PET_GRIFFIN) : Reward::character(_getMaxRewardCharacter(set));
}

bool isAttendanceOver() { return checkIns() == MAX_ATTEND_DATE && user().attendSetCount >= lastSet; }

bool _getIsActiveAttend() { return !isTodayPaid() && !isAttendanceOver(); }

bool _checkAllClearAttend()
{
    if (isAttendanceOver()) return true;
    if (checkIns() < MAX_ATTEND_DATE) return false;
    ++user().attendSetCount;
    user().attendCount = 0;
    user().store({SAVE_DATA::ATTEND_COUNT, SAVE_DATA::ATTEND_SET_COUNT}, true);
    return false;
}

bool checkIn()
{
    const int day = checkIns();
    const auto stamp = [day] {
        markTodayPaid();
        user().attendCount = day + 1;
        user().store({SAVE_DATA::ATTEND_DATE, SAVE_DATA::ATTEND_COUNT});
        handOut(rewardOfDay(day));
    };
    return claim(_getIsActiveAttend() && day < MAX_ATTEND_DATE, stamp, {});
}

void doubleReward(MONEY_TYPE money, int count)
{
    earn(money, count, VIRTUAL_CURRENCY_MENU::attendance_reward_double, VIRTUAL_CURRENCY_SOURCE::ad);
}

}
