#pragma once
#include "game/modes/adventure/rules/records.h"

#include <map>

namespace adventure {

using DailyMissions = std::map<ADVENTURE_TYPE, dailyMissionSaveInfo>;

std::string encodeDailyMissions(const DailyMissions& missions);
DailyMissions decodeDailyMissions(std::string_view stored); // empty when it holds anything else

}
