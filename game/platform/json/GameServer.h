#pragma once
#include "game/platform/rijndael.h"

#include <string>
#include <string_view>

// Stands in for the game's web server and speaks its protocol to the letter. By itself it knows the coupon
// CLIMBING, the comic book's test codes and a friend with the code FRIEND01. A test or a host enters other
// versions and coupons as JSON in the preferences under "game_server":
//
//     {"versioncode": "1245",
//      "coupons": {"CLIMBING": {"itemtype": 1, "itemcount": 500, "left": 10, "until": "2027-01-31"}},
//      "webtoon": {"couponname": "…", "until": "2027-01-31"}}
class GameServer
{
public:
    explicit GameServer(ServerCipher cipher) : cipher(std::move(cipher)) {}

    // The body that answers a form which was posted to a path.
    std::string handle(std::string_view path, std::string_view form) const;

private:
    ServerCipher cipher;
};
