#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"

#include <optional>
#include <string>
#include <string_view>

struct DailyPlays;

// A run that a feature starts with a selection of its own. What is unset stays the player's choice, and the
// rest comes back after the run (kit/borrowed_selection.h).
//
//     constexpr BorrowedRun eventRun{.mode = MODE_ID::EVENT_MODE, .map = MAP_ID::MAP_SEABED,
//                                    .plays = &plays, .event = "summer2023"};
struct BorrowedRun
{
    MODE_ID mode{};
    std::optional<MAP_ID> map;
    std::optional<CHAR_ID> character;
    int skinIndex = 0;
    std::optional<PET_ID> pet;         // without a second one
    const DailyPlays* plays = nullptr; // one is used at the start
    std::string_view event = {};       // whose rules hold (RunRules::event)
    std::string (*figure)() = nullptr; // of the custom character, instead of the player's outfit
};

// From a popup or a result, which then destroys itself. Whatever else the run's rules read (a stage, an
// episode) is set before. False, and nothing happens, when no play is left or a run is starting already.
bool startBorrowedRun(const BorrowedRun& run);
void previewRun(BorrowedRun run); // uses up no play
bool isRunStarting();

// From a result to the lobby, with the player's own selection and the infinite mode.
void leaveBorrowedRun();

// While an event's popup is open its mode is the selected one, so that its music plays. Closing it leaves the
// lobby in the infinite mode.
void enterEventMode(MODE_ID mode);
void leaveEventMode();
