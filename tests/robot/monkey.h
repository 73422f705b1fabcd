#pragma once
#include "tests/robot/orders.h"

// Does so many things at random. False, after printing the last of them, when an error was logged, a balance
// fell below 0, or nothing led back to the lobby.
bool runMonkey(SampleGame& game, const Orders& orders);
