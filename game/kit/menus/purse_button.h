#pragma once
#include "engine/layout.h"
#include "game/core/ids/rewards.h"

// What the player has of one kind of money, as the button that leads to more.
void purseButton(const Layout& ui, Vec2 at, MONEY_TYPE money, std::string_view name, void (*open)());
