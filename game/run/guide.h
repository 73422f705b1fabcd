#pragma once
#include <string_view>

// How somebody gets into a run and through it, for the robot and the tests.
//
//     .guide = {.buttons = "modes,MEGAVOLT", .mustWait = [] { return hub().isOnVoltWarning; }}
struct RunGuide
{
    std::string_view buttons = "play"; // touched one after the other, from the lobby until the run is readied
    std::string_view screen;           // where no button leads there: the name of the screen that they lie on
    bool fromResult = false;           // they lie on the result of an infinite run
    std::string_view date;             // a day on which the run is offered, such as "2023-10-31"

    bool needsProgress = true;   // the profile is made well-to-do first
    void (*prepare)() = nullptr; // gives it, in the lobby, what else the run needs

    bool (*mustWait)() = nullptr;            // a step would be a mistake now
    std::string_view (*mustTap)() = nullptr; // a button to touch before the next step; empty: none
    bool (*isWon)() = nullptr;               // for a goal that is neither the last block nor the clock's end
};
