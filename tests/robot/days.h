#pragma once
#include "tests/robot/orders.h"

// Plays so many days through buttons alone, with a restart each day, and prints what it has met and owns.
// False when an error was logged, a run went wrong, or nothing led back to the lobby.
bool playDays(const Orders& orders);
