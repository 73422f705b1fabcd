#include "tests/robot/orders.h"

#include <charconv>
#include <chrono>
#include <cstdio>
#include <iostream>

const std::string_view robotUsage = R"(robot plays Vantrel without a window.
  --profile DIR        folder of all that is written; a throw-away one unless told
  --list               prints every run that the game has
  --mode NAME          one of them, NORMAL unless told; the profile is given what the run needs
  --match duel|four|team  with --mode REALTIME: races others over the real relay, in real time
  --friend CODE        in the friends' room of that code
  --stairs N           climbs so far; unless told to the goal, or 50 where there is none
  --end wrong|idle     a wrong press, or the gauge runs out; where nothing does, a wrong press in the end
  --hold SECONDS       time between two presses (0.1)
  --runs N             plays on in the same process (1)
  --revive             accepts one revive by video in each run
  --monkey N           makes N random touches, keys and waits instead, on a well-to-do profile
  --days N             plays a new player's first N days instead, and counts what was met and won
  --trace              prints each touch of these two, for a game that crashes
  --owns               prints what the profile owns instead; with --monkey, each thing as it is won
  --seed N             repeats a run or a monkey exactly
  --date YYYY-MM-DD    of its clock
  --language ko|en     of texts and pictures
  --size WxH           of the window it doesn't have (720x1280)
  --tap NAMES          touches these buttons of the lobby before its picture (settings,close)
  --picture FILE --screen lobby|run|pause|revive|unlock|result
                       with --monkey or --days: of the last frame
)";

namespace {
template <class Number> bool readNumber(std::string_view text, Number& number)
{
    const auto [end, error] = std::from_chars(text.begin(), text.end(), number);
    return error == std::errc() && end == text.end() && !text.starts_with('-');
}

bool readDate(const std::string& text, std::int64_t& time)
{
    int year = 0;
    unsigned month = 0, day = 0;
    char more = 0;
    if (std::sscanf(text.c_str(), "%4d-%2u-%2u%c", &year, &month, &day, &more) != 3) return false;
    time = noonOf(year, month, day);
    return year >= 1970 && (std::chrono::year(year) / month / day).ok();
}

bool readWindowSize(std::string_view text, SampleOptions& game)
{
    const std::size_t cross = text.find('x');
    return cross != text.npos && readNumber(text.substr(0, cross), game.width) &&
           readNumber(text.substr(cross + 1), game.height) && game.width > 0 && game.height > 0;
}

bool readValue(std::string_view option, const std::string& value, Orders& orders)
{
    const std::pair<std::string_view, std::string*> texts[] = {{"--profile", &orders.game.profile},
                                                               {"--language", &orders.game.language},
                                                               {"--tap", &orders.taps},
                                                               {"--friend", &orders.friendCode},
                                                               {"--picture", &orders.picture},
                                                               {"--screen", &orders.screen}};
    for (const auto& [name, text] : texts)
        if (option == name) {
            *text = value;
            return !value.starts_with("--");
        }
    if (option == "--mode") return (orders.run = runNamed(value)) != nullptr;
    if (option == "--match") {
        orders.match = value;
        return value == "duel" || value == "four" || value == "team";
    }
    if (option == "--stairs") return readNumber(value, orders.stairs.emplace());
    if (option == "--monkey") return readNumber(value, orders.monkey.emplace());
    if (option == "--days") return readNumber(value, orders.days.emplace());
    if (option == "--runs") return readNumber(value, orders.runs);
    if (option == "--hold") return readNumber(value, orders.hold);
    if (option == "--seed") return readNumber(value, orders.game.seed);
    if (option == "--date") return readDate(value, orders.game.time);
    if (option == "--size") return readWindowSize(value, orders.game);
    orders.end = value == "idle" ? RunPlayer::End::Idle : RunPlayer::End::Wrong;
    return option == "--end" && (value == "idle" || value == "wrong");
}
}

std::optional<Orders> readOrders(std::span<char* const> arguments)
{
    Orders orders{.game = {.language = "", .seed = 0, .time = 0}, .run = runNamed("NORMAL")};
    for (std::size_t i = 1; i < arguments.size(); ++i) {
        const std::string_view option = arguments[i];
        if (option == "--revive")
            orders.revive = true;
        else if (option == "--trace")
            orders.trace = true;
        else if (option == "--owns")
            orders.owns = true;
        else if (option == "--list")
            orders.list = true;
        else if (option == "--help")
            orders.help = true;
        else if (++i == arguments.size() || !readValue(option, arguments[i], orders)) {
            std::cerr << "robot: what is " << option << ' ' << (i < arguments.size() ? arguments[i] : "")
                      << "?\n";
            return std::nullopt;
        }
    }
    const bool hasRooms = orders.match == "duel" || orders.match == "four";
    if ((!orders.match.empty() && orders.run->mode != MODE_ID::REALTIME) ||
        (!orders.friendCode.empty() && !hasRooms)) {
        std::cerr << "robot: --match goes with --mode REALTIME, --friend with a duel or four\n";
        return std::nullopt;
    }
    SampleOptions& game = orders.game;
    game.isSettled = orders.monkey.has_value();
    // For a monkey and for days the seed says all, on whichever day and machine they are repeated.
    const bool isRepeatable = orders.monkey || orders.days || orders.owns;
    if (isRepeatable && game.seed == 0) game.seed = 1;
    if (isRepeatable && game.language.empty()) game.language = game.seed % 2 ? "en" : "ko";
    if (game.time == 0 && !readDate(std::string(orders.run->guide.date), game.time))
        game.time = isRepeatable ? SetClock().unixSeconds() : Clock().unixSeconds();
    return orders;
}
