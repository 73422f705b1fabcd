#pragma once
#include <string>

// The language that the device is set to, in two letters such as "ko".
std::string deviceLanguage();
