#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/singleton.h"
#include "game/profile/profile_number.h"
#include "game/run/borrowed_run.h"

// A race up the school's stairs against one of three rivals, round after round until it is lost.
namespace school_race {

struct Rival
{
    std::string_view name;
    CHAR_ID charID;
    ProfileNumber bestRound; // the most rounds won in a row
};

inline constexpr Rival rivals[] = {
    {"music", CHAR_ID::CHAR_MUSIC, EVENT_ID::EVENT_SCHOOL2022_MUSIC_BEST_ROUND},
    {"art", CHAR_ID::CHAR_ART, EVENT_ID::EVENT_SCHOOL2022_ART_BEST_ROUND},
    {"principal", CHAR_ID::CHAR_PRINCIPAL, EVENT_ID::EVENT_SCHOOL2022_PRINCIPAL_BEST_ROUND}};

constexpr BorrowedRun raceRun{.mode = MODE_ID::EVENT_NEWSCHOOL, .map = MAP_ID::MAP_SCHOOL};

constexpr int EVENT_SCHOOL2022_MAX_ROUND = 40;

constexpr int GetRizudoCount(int round)
{
    return round < 15 ? 100 : round < 30 ? 150 : round <= 48 ? 200 : 250;
}

// Seconds that the rival needs for a stair when he is so many ahead.
float stepSeconds(int round, int lead);

class EventSchool2022Manager : public Singleton<EventSchool2022Manager>
{
public:
    const Rival& rival() const { return rivals[CharacterId]; }
    int StairCount() const { return GetRizudoCount(Round); }

    int CharacterId = 0;
    int Round = 0; // from 0: as many are won
};

inline EventSchool2022Manager& race() { return *EventSchool2022Manager::Instance(); }

}
