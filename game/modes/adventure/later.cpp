#include "game/modes/adventure/result/AdventureResultManager.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"

// What is called already, and waits for the missions and the end of an adventure.
namespace adventure {

void AdventureModeMgr::dailyMissionLoad() {}
void AdventureModeMgr::saveDailyMissionData(bool) {}
void takeEndRoad(AdventureResultManager&) {}

}
