#include "tests/support/hub_fixture.h"

class Dates : public HubTest
{};

TEST_F(Dates, DayNumbersCountLocalDaysWithoutLeapDays)
{
    const struct
    {
        int year;
        unsigned month, day;
        int number;
    } days[] = {{2015, 12, 31, 0},   {2016, 1, 1, 1},      {2019, 12, 31, 1460},
                {2020, 2, 29, 1520}, {2020, 3, 1, 1521},   {2020, 12, 31, 1826},
                {2021, 1, 1, 1826},  {2023, 10, 31, 2859}, {2023, 12, 3, 2892}};
    for (const auto& day : days)
        for (int hour : {0, 23}) {
            setDate(day.year, day.month, day.day, hour);
            EXPECT_EQ(hub().getNowDay(), day.number) << day.year << '-' << day.month << '-' << day.day;
        }
}

TEST_F(Dates, TheClockMeasuresTimeAcrossDaysAndYears)
{
    setDate(2023, 12, 31, 23);
    const std::int64_t start = hub().getCurrentTime();
    setDate(2024, 1, 1, 1);
    EXPECT_EQ(hub().getCurrentTime() - start, 2 * 3'600'000);
}

TEST_F(Dates, EachDungeonOpensOnItsDayAndAllOfThemOnceAtTheWeekend)
{
    const auto clear = [&](int soiled, int hell, int space) {
        user().setDungeonCompletion(DUNGEON_ID::SOILEDCITY, soiled, false);
        user().setDungeonCompletion(DUNGEON_ID::HELLCITY, hell, false);
        user().setDungeonCompletion(DUNGEON_ID::SPACECITY, space, false);
    };
    const struct
    {
        unsigned day; // of November 2023; the 13th is a Monday
        int soiled, hell, space;
        bool isOpen;
    } cases[] = {{13, 0, 0, 0, false}, {14, 1, 9, 9, true},  {14, 2, 0, 0, false}, {15, 9, 9, 1, true},
                 {16, 9, 1, 9, true},  {17, 0, 0, 0, false}, {18, 1, 1, 0, true},  {19, 1, 1, 1, false}};
    for (const auto& c : cases) {
        setDate(2023, 11, c.day);
        clear(c.soiled, c.hell, c.space);
        EXPECT_EQ(hub().isActiveDungeon(), c.isOpen) << "day " << c.day;
    }
}

TEST_F(Dates, RoomNamesBecomeTheSumOfTheirUtf16Bytes)
{
    EXPECT_EQ(hub().textToUInt(""), 0u);
    EXPECT_EQ(hub().textToUInt("ab"), 195u);
    EXPECT_EQ(hub().textToUInt("계"), 0xACu + 0xC4u);
    EXPECT_EQ(hub().textToUInt("😀"), 0xD8u + 0x3Du + 0xDEu + 0x00u);
    EXPECT_NO_THROW(hub().textToUInt("\xF0\x9F"));
}
