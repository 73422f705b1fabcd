#pragma once
#include "game/core/ids/modes.h"

// Makes it the selected mode and readies a run in it, or asks what the mode wants to know first.
void onSelectMode(MODE_ID modeID);

// What a mode of the catalogue demands: owned characters or a best score.
struct ModeCondition
{
    int have = 0, needed = 0;
    bool countsCharacters = false;

    bool isMet() const { return have >= needed; }
};
ModeCondition conditionOf(MODE_ID modeID);

// Gives the profile that much, for the guide of a run. In the mode list a mode's button has the mode's name:
//
//     .guide = {.buttons = "modes,TEAM", .prepare = [] { meetCondition(MODE_ID::TEAM); }}
void meetCondition(MODE_ID modeID);
