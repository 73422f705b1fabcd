#pragma once
#include <string>

// Sends a coupon to the game server behind the connecting panel. The hub takes the answer: it grants, stores
// and tells the player. A limited coupon is noted in the profile as used when it was accepted.
void sendCoupon(const std::string& coupon, bool isLimited = false);
