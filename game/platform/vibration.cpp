#include "game/platform/vibration.h"

// A desktop has nothing that could shake.
void vibrate() {}
