#pragma once
#include <string>

// Sends a coupon to the game server behind the connecting panel. The hub takes the answer: it grants, stores
// and tells the player. A limited coupon is noted in the profile as used when it was accepted.
void sendCoupon(const std::string& coupon, bool isLimited = false);

// The comic book's codes are of three kinds, 0 to 2, which their first two letters tell apart. A test code of
// each works as long as there is no other game server.
std::string comicPrefix(int kind);
std::string comicTestCode(int kind);
