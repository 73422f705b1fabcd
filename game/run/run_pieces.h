#pragma once
#include "game/run/rules.h"

// Every run of the event mode is that of Halloween 2023, whichever popup starts it. The items, interfaces and
// results of the other events lie on no staircase; a TemplateRow shows them by name in a made-up run:
//
//     constexpr RunPieces pearlRun{.map = MAP_ID::MAP_SEABED, .items = pearls,
//                                  .rules = {.hud = makeHud<PearlHud>, .counter = Counter::Items}};
//     {.name = "summer2023-run", .preview = [] { showRunPieces(pearlRun); }}
struct RunPieces
{
    std::optional<MAP_ID> map;
    std::optional<CHAR_ID> character;
    std::span<const StairItemRow> items; // one of each kind lies on the first stairs, and no more come
    RunRules rules; // it is an event run without coins or buffs; without a result it ends as those do
};

void showRunPieces(const RunPieces& pieces);

// For chooseRules: the rules of the pieces that are shown, else those given.
const RunRules& withRunPieces(const RunRules& chosen);
void forgetRunPieces(); // a real run starts
