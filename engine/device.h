#pragma once
#include <string>

// The language that the device is set to, in two letters such as "ko".
std::string deviceLanguage();

// Shows a page in the browser. Only addresses that start with https:// are opened.
void openPage(const std::string& address);
