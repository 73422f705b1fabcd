#pragma once
#include "game/core/singleton.h"

#include <optional>
#include <string_view>
#include <vector>

// The day of the game server, which nobody can turn as he can his own clock:
//
//     askServerDay({this, [this](std::optional<int> day) { day ? showCalendar(*day) : onSelectClose(); }});
//
// Once it is known (`nowServerDay` of the hub) the answer comes within the call. Otherwise the connecting
// panel covers the screen, and everybody who asks meanwhile hears the same answer, once. Without a day the
// player has been told why, and the next question tries again.
void askServerDay(Callback<std::optional<int>> answered);

// The day number of a text that begins like "2023-11-15" or "2023/11/15".
std::optional<int> dayOfDateText(std::string_view date);

class RequstServerDate : public Singleton<RequstServerDate>
{
public:
    void onSelectReceiveDate(); // asks even when the day is known

private:
    friend void askServerDay(Callback<std::optional<int>> answered);
    void HandleOnHttpRequestGameInfo(const std::string& resData);
    void tellListeners(std::optional<int> day);

    std::vector<Callback<std::optional<int>>> listeners;
};
