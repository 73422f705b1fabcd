#pragma once
#include "game/core/ids/catalogue.h"

#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace art {
// The pictures that a map's backdrop shows from the ground up. After the last one it goes on with the loop's
// first.
struct BackdropRow
{
    MAP_ID map;
    std::string_view tileTemplate;
    int loopStart;
    std::string_view names; // between blanks; "bg_a_1..8" stands for eight names
};

std::span<const BackdropRow> backdropRows();

// The names of a row in full; none for a map without a row.
std::vector<std::string> backdropNames(MAP_ID map);
}
