#pragma once
#include "tests/robot/orders.h"

// Races against other robots, over the real relay.

std::string buttonsToMatch(const Orders& orders); // from the lobby to the search
void keepPaceWithClock(World& world);             // the others play in real time
std::string describeRace(); // " place=2 rivals=31,12,25" on a race's result, else nothing
