#pragma once
#include "game/core/records/run.h"

namespace adventure {

// A stage before any choice has changed it; both maps have the same. It tells no stage of the fairy.
AdventureInfo getAdventureInfo(ADVENTURE_TYPE adventureID, ADVENTURE_DIFFICULT difficultID, int stageIndex);

// How fast the gauge drains in the stage that is to be climbed, with all that the choices have done to it.
float stageGaugeSpeed();

}
