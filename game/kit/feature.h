#pragma once
#include "game/core/ids/analytics.h"
#include "game/core/ids/modes.h"
#include "game/kit/menus.h"
#include "game/kit/stair_items.h"
#include "game/kit/templates.h"
#include "game/profile/profile_number.h"

#include <algorithm>
#include <span>
#include <string_view>
#include <vector>

struct ArtRow;
struct ResultOfferRow;
struct RunRules;
struct ScorePanelRow;
struct SoundRow;
struct StairEvent;
class Object;

// Something that the back key closes when no popup is open; the first that answers true ends the press.
struct BackKeyRow
{
    int order = 0;
    bool (*close)() = nullptr;
};

// Moments at which a feature may have something to do.
enum class Moment {
    Start,            // the game scene is built; hub and profile are ready
    NewDay,           // the daily pass, before its flush: at every start, and when the day changes
    LobbyShown,       //
    RunReadied,       // the play screen stands, before the first step
    RunCounted,       // the profile learns of a run, of which `gameScore` tells; it is about to be flushed
    VideoWatched,     // to its end, or a pass was spent instead
    AdventureCleared, // its last stage; the profile is about to be flushed
    GameClosed,       // the game is being closed; the profile is about to be flushed
};

struct HookRow
{
    Moment moment{};
    int order = 0;
    void (*run)() = nullptr;
};

// A number of the profile that is set to zero when its stored day isn't today. Several may share a day.
struct DailyCounterRow
{
    ProfileNumber day, counter;
};

// A popup that opens by itself after the start. The due ones follow one another as each closes: the notice
// has the order 10, attendance 20, the weekly mission 30; no two share one.
struct StartUpPopupRow
{
    int order = 0;
    bool (*isDue)() = nullptr;
    std::string_view path;
};

// What a code of the game server grants, where that takes more than the profile. The rest are rows of
// platform/purchases/coupons.cpp. An answer with a greater amount is refused; the profile is flushed
// afterwards.
struct GrantRow
{
    int code = 0;
    void (*grant)(int count) = nullptr;
    int most = 10'000'000;
};

template <class Row> constexpr std::span<const Row> noRows;

// Everything that one feature adds to the game. Each feature folder has one such record, `record` in its
// namespace; features.cpp lists them.
struct Feature
{
    std::string_view name; // that of its folder
    std::span<const TemplateRow> templates;
    std::span<const RunRules> runs;
    std::span<const MenuRow> menus;
    std::span<const StairItemRow> items;    // that lie in the runs of others; its own are in their RunRules
    const StairEvent* stairEvent = nullptr; // an event whose things lie in the infinite mode
    std::span<const BackKeyRow> back;
    std::span<const HookRow> hooks;
    std::span<const DailyCounterRow> daily;
    std::span<const StartUpPopupRow> startUpPopups;
    std::span<const GrantRow> grants;
    std::span<const ScorePanelRow> scores; // game/results/score_panel.h
    std::span<const ResultOfferRow> offers;
    const std::span<const ArtRow>* art = &noRows<ArtRow>; // game/art/feature_art.h
    const std::span<const SoundRow>* sounds = &noRows<SoundRow>;
};

std::span<const Feature* const> features();

// One kind of row from all features, in the order of their numbers: orderedRows(&Feature::back).
template <class Row> std::vector<const Row*> orderedRows(std::span<const Row> Feature::*kind)
{
    std::vector<const Row*> rows;
    for (const Feature* feature : features())
        for (const Row& row : feature->*kind) rows.push_back(&row);
    std::ranges::stable_sort(rows, {}, &Row::order);
    return rows;
}

void runHooks(Moment moment);
void showStartUpPopups(int fromOrder = 0);
