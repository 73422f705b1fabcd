#pragma once
#include <string>

// The language that the phone is set to, such as "ko" or "pt_BR": the machine's own unless the game was
// started with another one.
const std::string& deviceLocale();
void setDeviceLocale(std::string locale); // empty: the machine's own
