#pragma once
#include "game/kit/Popup.h"

namespace store_event {

enum class MAP_CHANGE { on, off };

// Scan lines close over the screen (`on`) or open it again. The popup is busy meanwhile.
void changeMap(Popup& popup, MAP_CHANGE change, Callback<> ended);

}
