#pragma once
#include "game/kit/templates.h"

namespace online {

// The screen UI_OVER_REALTIME: shows the result of the match's kind, lets the profile learn of the race, and
// resets the run.
void showRealTimeResultUI(Object& object, const Opening& with);

}
