#pragma once
#include <string>

// The language that the phone is set to, such as "ko" or "pt_BR": the one that the game was started with,
// else the machine's own.
std::string deviceLocale();
void setDeviceLocale(std::string locale); // for this start; empty: none
