#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/stair_items.h"
#include "game/kit/templates.h"

#include <span>
#include <string_view>

struct RunRules;
class Object;

// A button of the lobby that belongs to a feature. Buttons of a side stand in the order of their numbers.
struct LobbyButtonRow
{
    std::string_view picture;
    std::string_view korean, english; // caption
    int order = 0;
    bool (*isShown)() = nullptr; // unset: always
    bool (*isNew)() = nullptr;   // a badge
    void (*open)() = nullptr;
};

// The panel that ends a run of a mode which has a result screen of its own.
struct ResultPanelRow
{
    MODE_ID mode;
    void (*show)(Object& parent) = nullptr; // what it builds below this object goes with the result
};

// Something that the back key closes when no popup is open; the first that answers true ends the press.
struct BackKeyRow
{
    int order = 0;
    bool (*close)() = nullptr;
};

// Everything that one feature adds to the game. Each feature folder has one such record; features.cpp lists
// them.
struct Feature
{
    std::span<const TemplateRow> templates;
    std::span<const RunRules> runs;
    std::span<const LobbyButtonRow> lobby;
    std::span<const StairItemRow> items;
    std::span<const ResultPanelRow> results;
    std::span<const BackKeyRow> back;
};

std::span<const Feature* const> features();
