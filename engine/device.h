#pragma once
#include <string>

// The language that the device is set to, in two letters such as "ko".
std::string deviceLanguage();

// Shows a page in the browser. Only addresses that start with https:// are opened.
void openPage(const std::string& address);

// Without a window the clipboard is the game's own.
void setClipboard(const std::string& text);
std::string clipboard();
