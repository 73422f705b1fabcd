#pragma once
#include "engine/life.h"
#include "game/kit/price.h"

#include <string_view>

// Asks before money is spent, or says that there isn't enough.
void showBuyPopup(std::string_view name, std::string_view picture, const Price& price, Callback<> buy);
