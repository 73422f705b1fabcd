#pragma once
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/ids/save_keys.h"

#include <optional>
#include <string>

class UserData;

// What the runs of a mode are measured by. A mode without a row is measured as the infinite mode is.
struct ModeRecord
{
    MODE_ID mode{};
    int UserData::*best = nullptr;
    SAVE_DATA key{}; // of the record, unless it is kept as a counter
    std::optional<INTEGER_ID> counter{};
    int (*reached)() = nullptr;     // by the run that just ended
    bool isTime = false;            // in hundredths of a second: the lower the better, and 0 is none yet
    bool (*isGreat)(int) = nullptr; // a record that no advert may follow, but a request for a review may
    int (*stage)() = nullptr;       // of a ladder: the one that is played; clearing it raises the record
};

const ModeRecord& recordOf(MODE_ID mode);
const ModeRecord& currentRecord();

bool isNewRecord(const ModeRecord& record);
void storeRecord(const ModeRecord& record); // not flushed
bool hasBoardScore(const ModeRecord& record, bool isCleared);
std::string scoreText(const ModeRecord& record, int score);

// The run that just ended is a record worth a moment without adverts.
bool getIsBestScore();
