#pragma once
#include "engine/layout.h"

namespace newyear2020 {

// Where the piece stands on a board whose cells are `spacing` apart. The ring begins at the lower right and
// goes up.
Vec2 getUnitPosition(int cell, float spacing);

// The twelve cells with what they pay, as pictures that begin with `cells`. Returns the piece, on its cell.
Object& layBoard(const Layout& ui, std::string_view cells, float spacing);

}
