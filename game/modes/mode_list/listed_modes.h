#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/kit/StatusData.h"

#include <optional>
#include <string>
#include <vector>

namespace mode_list {

// What a mode's record counts.
enum class Measure { Best, Level, Eggs, Battles, Stars };

struct ListedMode
{
    MODE_ID mode{};
    std::optional<STATUS_TYPE> status;
    Measure measure = Measure::Best;
    std::optional<CHAR_ID> rewards[3] = {}; // who is won there
};

const ListedMode& listed(MODE_ID modeID);
std::vector<MODE_ID> playableModes(); // in the catalogue's order
int bestOf(MODE_ID modeID);
const char* captionOf(Measure measure);
std::string pictureOf(std::string_view kind, MODE_ID modeID); // "ui_selectmode_" + kind + the mode's name

// From a place on, a step apart; grey until they are won.
void layoutRewards(const Layout& ui, MODE_ID modeID, Vec2 first, Vec2 step, float size);
std::string conditionWords(MODE_ID modeID);

}
