#pragma once
#include <cstdint>

struct Date
{
    int year = 2026, month = 1, day = 1; // month and day from 1
    int hour = 0, minute = 0, second = 0;
    int dayOfYear = 1; // from 1
    int dayOfWeek = 0; // 0 is Sunday
    int millisecond = 0;
};

// The wall clock of the machine. Tests set their own.
class Clock
{
public:
    virtual ~Clock() = default;
    virtual std::int64_t unixMilliseconds() const;
    std::int64_t unixSeconds() const { return unixMilliseconds() / 1000; }
    Date local() const;
    virtual Date localDate(std::int64_t unixSeconds) const;
};

class SetClock : public Clock
{
public:
    explicit SetClock(std::int64_t seconds = 1'790'000'000) : milliseconds(seconds * 1000) {}
    std::int64_t unixMilliseconds() const override { return milliseconds; }
    Date localDate(std::int64_t unixSeconds) const override; // UTC
    void set(std::int64_t seconds) { milliseconds = seconds * 1000; }
    void advance(std::int64_t seconds) { milliseconds += seconds * 1000; }
    void advanceDays(int days) { advance(days * 86'400LL); }

private:
    std::int64_t milliseconds;
};
