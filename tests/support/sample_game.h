#pragma once
#include "engine/clock.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

#include <optional>

struct SampleOptions
{
    std::string language = "en"; // the Korean version of the rules goes with "ko"
    std::uint64_t seed = 5;
    std::int64_t time = SetClock().unixSeconds();
    int width = 720, height = 1280;
    std::string profile;   // a throw-away folder, unless told
    bool isSettled = true; // false: the profile stays as it is found
    bool sound = false;
};

std::int64_t noonOf(int year, unsigned month, unsigned day);

// Makes the running game's profile that of somebody who has played for a while and can afford things.
void makeWellToDo();

// Makes it that of somebody who has played for months: full purses, items, buffs that run, and a character,
// pet and team that change their shape.
void equipFully();

// What outlasts a start of the game.
struct SampleDevice
{
    explicit SampleDevice(SampleOptions given);
    void switchOn();

    SampleOptions options;
    TemporaryFolder folder;
    std::shared_ptr<SetClock> clock;
    std::optional<Game> running;
};

// The game in its lobby, without a popup, on a well-to-do profile and with a clock that stands until it is
// set. The day's check-in counts as made, except after `restartToPopups`.
class SampleGame : private SampleDevice, public Player
{
public:
    static constexpr int coins = 500'000, gems = 5'000, crystals = 5'000, bestScore = 520;

    explicit SampleGame(SampleOptions given = {});

    using SampleDevice::clock;
    World& world() { return running->world(); }

    // Ends the game without a last write, as a crash would, and starts it again on what was stored.
    bool restart();
    void restartToPopups();     // the same, but what opens by itself after the start stays open
    bool nextDay(int days = 1); // a restart, so many days later
    bool setDate(int year, unsigned month, unsigned day); // a restart at noon of that day

    // The last write, as when the window is closed. What was played can still be looked at.
    bool close() { return running->close(); }
};
