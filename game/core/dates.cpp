/*
 * Answers calendar questions from the clock's local date: the running day number, the time in
 * milliseconds and which dungeon the weekday opens. The date is read afresh through today() on
 * each call, so two calls in a row can fall on either side of midnight. For the dungeons the
 * weekday is weighed against the clears that UserData has counted. Turning a text into a number
 * stands apart and needs no clock.
 */
#include "engine/clock.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include <chrono>

namespace {

// Compared directly with the clock's dayOfWeek, so the order, with Sunday as 0, has to stay the
// clock's own.
enum DayOfWeek { Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday };

Date today() { return World::current().clock().local(); }

}

// Stored days and the ends of events rely on this formula: leap days aren't counted apart.
int GameData::getNowDay() const
{
    const Date date = today();
    // 735840 is 2016 * 365, so day 270 of 2020 gives 4 * 365 + 270 = 1730. Day 366 of 2020 and day
    // 1 of 2021 share the number 1826.
    return date.year * 365 + date.dayOfYear - 735840;
}

std::int64_t GameData::getCurrentTime() const
{
    const Date date = today();
    const std::chrono::sys_days day = std::chrono::year(date.year) / date.month / date.day;
    // Local time is counted as if it were UTC, with no zone offset taken off. 01:00 on 2 January
    // 1970 gives 1 * 24 + 1 = 25 hours, in the end 90000000 ms. 24LL keeps the sum in 64 bits.
    const std::int64_t hours = day.time_since_epoch().count() * 24LL + date.hour;
    return ((hours * 60 + date.minute) * 60 + date.second) * 1000 + date.millisecond;
}

int GameData::getMaxDungeonCompletion(int dayOfWeek) const
{
    // isActiveDungeon has the same limits written into its comparisons, so change both together.
    return dayOfWeek == Saturday || dayOfWeek == Sunday ? 1 : 2;
}

int GameData::getDungeonWeek(DUNGEON_ID dungeonID) const
{
    switch (dungeonID) {
    case DUNGEON_ID::SOILEDCITY:
        return Tuesday;
    case DUNGEON_ID::SPACECITY:
        return Wednesday;
    case DUNGEON_ID::HELLCITY:
        return Thursday;
    }
    return Sunday;
}

// The reverse of getDungeonWeek for Tuesday to Thursday. Other days also end at SOILEDCITY, so a
// caller has to rule them out first.
DUNGEON_ID GameData::getWeekDungeon(int dayOfWeek) const
{
    if (dayOfWeek == Wednesday) return DUNGEON_ID::SPACECITY;
    if (dayOfWeek == Thursday) return DUNGEON_ID::HELLCITY;
    return DUNGEON_ID::SOILEDCITY;
}

// Each dungeon is open on its own day, all of them at the weekend.
bool GameData::isActiveDungeon() const
{
    const auto clears = [](DUNGEON_ID dungeon) {
        return UserData::Instance()->getDungeonCompletion(dungeon);
    };
    const int day = today().dayOfWeek;
    if (day == Saturday || day == Sunday)
        return std::ranges::any_of(enumValues<DUNGEON_ID>(),
                                   [&](DUNGEON_ID dungeon) { return clears(dungeon) < 1; });
    // Must come before getWeekDungeon, which would answer SOILEDCITY for these two closed days.
    if (day == Monday || day == Friday) return false;
    return clears(getWeekDungeon(day)) <= 1;
}

// Online play turns the name of a room into a number: the sum of the bytes of its UTF-16 form.
std::uint32_t GameData::textToUInt(std::string_view text) const
{
    std::uint32_t sum = 0;
    for (std::size_t i = 0; i < text.size();) {
        const auto lead = static_cast<unsigned char>(text[i]);
        const int length = lead < 0x80 ? 1 : lead < 0xE0 ? 2 : lead < 0xF0 ? 3 : 4;
        std::uint32_t letter = length == 1 ? lead : lead & (0x7F >> length);
        // The bound on i + k keeps a letter cut off at the end of the text from being read past
        // it.
        for (int k = 1; k < length && i + k < text.size(); ++k) letter = letter << 6 | (text[i + k] & 0x3F);
        i += length;
        // Letters from 0x10000 up become a surrogate pair; for others the first unit is 0 and adds
        // nothing. U+1F600 gives D83D and DE00, so it adds 0xD8 + 0x3D + 0xDE + 0x00 = 499.
        for (std::uint32_t unit : {letter < 0x10000 ? 0 : 0xD800 + ((letter - 0x10000) >> 10),
                                   letter < 0x10000 ? letter : 0xDC00 + (letter & 0x3FF)})
            sum += (unit & 0xFF) + (unit >> 8);
    }
    return sum;
}
