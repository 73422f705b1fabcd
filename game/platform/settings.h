#pragma once
#include <string>
#include <string_view>

// What whoever runs the game may set: VANTREL_SERVER_ADDRESS for "server_address"; empty when unset. Settings
// name files, folders and servers, so they come from the environment only: a profile may come from a
// stranger.
std::string setting(std::string_view name);

// A secret that is drawn once for each installation, unless somebody has set it. Only the player's own
// account can read the preferences.
std::string secretSetting(std::string_view name, std::string_view letters, std::size_t length);

std::string deviceIdentifier(); // drawn for each installation; it says nothing of the machine
