#include "game/events/melons/egg.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace melons {
namespace {

enum EVENT_EGG_TYPE { NORMAL, RARE, VERY_RARE };

constexpr int eggHitPoints[] = {15, 30, 45};

constexpr Reward dayRewards[eggDays - 1] = {Reward::coins(1500), Reward::gems(150), Reward::crystals(30),
                                            Reward::coins(2000), Reward::gems(200), Reward::crystals(60)};

struct EggWeek
{
    Reward lastDay;
    std::optional<Reward> fourthDay = {}; // in place of the coins, for who hasn't got it
};

constexpr EggWeek eggWeeks[GameData::EVENT_SUMMERVACATION_MAX_WEEK] = {
    {Reward::pet(PET_ID::PET_AXOLOTL)},
    {Reward::character(CHAR_ID::CHAR_SHARKGIRL), Reward::pet(PET_ID::PET_CATERPILLAR)},
    {Reward::pet(PET_ID::PET_SEAPINEAPPLE)},
    {Reward::character(CHAR_ID::CHAR_SQUIDBOY), Reward::character(CHAR_ID::CHAR_INSECTCOLLECTOR)},
};

EVENT_EGG_TYPE eggTypeOf(int date)
{
    if (date == eggDays) return VERY_RARE;
    return date >= 4 && date < eggDays ? RARE : NORMAL;
}

}

int getEggHp(int date) { return eggHitPoints[eggTypeOf(date)]; }

std::string eggPicture(int date, int hits)
{
    const double left = 1 - static_cast<double>(hits) / getEggHp(date);
    const char* cracks = left <= 0.34 ? "_3" : left <= 0.67 ? "_2" : "";
    return "ui_event_image_egg_level_" + std::to_string(eggTypeOf(date) + 1) + cracks;
}

Reward eggReward(int date, int week)
{
    if (date < 1 || date > eggDays) return Reward::coins(0);
    const EggWeek& prizes = eggWeeks[week >= 0 && week < std::ssize(eggWeeks) ? week : 0];
    if (date == eggDays) return prizes.lastDay;
    if (date == 4 && prizes.fourthDay && !isOwned(*prizes.fourthDay)) return *prizes.fourthDay;
    return dayRewards[date - 1];
}

void bringEgg()
{
    const int today = hub().getNowDay(), day = eggDay.get();
    if (lastEggDate.get() == today || eggWeek.get() >= std::ssize(eggWeeks)) return;
    if (day == 0) {
        eggDay.set(1);
    } else if (openedEggDay.get() == day) {
        eggHits.set(0);
        eggDay.set(day % eggDays + 1);
        if (day == eggDays) {
            eggWeek.add(1);
            openedEggDay.set(0);
        }
    } else {
        return;
    }
    lastEggDate.set(today);
}

bool hasEggToBreak() { return eggWeek.get() < std::ssize(eggWeeks) && openedEggDay.get() != eggDay.get(); }

bool isEventOver()
{
    const auto weeks = std::ssize(eggWeeks);
    return eggWeek.get() >= weeks || (eggWeek.get() == weeks - 1 && openedEggDay.get() == eggDays);
}

bool isEggBroken() { return eggHits.get() >= getEggHp(eggDay.get()); }

bool strikeEgg()
{
    if (!pay({fists, 1})) return false;
    eggHits.add(1);
    if (!isEggBroken()) flushSave();
    return true;
}

bool claimEggReward()
{
    return claim(hasEggToBreak() && isEggBroken(), [] { openedEggDay.set(eggDay.get()); },
                 {eggReward(eggDay.get(), eggWeek.get())});
}

}
