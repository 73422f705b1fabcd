#pragma once
#include <cstdio>
#include <string>

// A short time with hundredths of a second: "09.50".
inline std::string clockText(float seconds)
{
    const int hundredths = static_cast<int>(seconds * 100 + 0.001f);
    char text[16];
    std::snprintf(text, sizeof text, "%02d.%02d", hundredths / 100 % 60, hundredths % 100);
    return text;
}
