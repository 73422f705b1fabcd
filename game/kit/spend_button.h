#pragma once
#include "engine/layout.h"
#include "game/kit/price.h"

// A deed that costs an event's items: its words at the left, the item and "-30" at the right. `look` gives
// size, caption and name. Whether it can be pressed is the caller's business.
Button& spendButton(const Layout& ui, std::string_view picture, Vec2 at, const Price& price,
                    std::function<void()> clicked, const ButtonLook& look);
