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

// A wait in whole seconds: 65 are "01:05".
inline std::string minutesText(int seconds)
{
    char text[32];
    std::snprintf(text, sizeof text, "%02d:%02d", seconds / 60, seconds % 60);
    return text;
}

// The record of a race: 6507 hundredths are "1:05.07".
inline std::string raceTimeText(int hundredths)
{
    char text[32];
    std::snprintf(text, sizeof text, "%d:%02d.%02d", hundredths / 6000, hundredths / 100 % 60,
                  hundredths % 100);
    return text;
}
