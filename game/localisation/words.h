#pragma once
#include "game/localisation/text.h"

// A text in a constant table, whose language is chosen when it is shown.
struct Words
{
    const char *korean = "", *english = "";
    const char* told() const { return text(korean, english); }
};
