#pragma once
#include <string_view>

namespace art {
// Something that a figure is made of: a hair cut, a hat, a coat, a tool. Both recipes are written in the
// language of Sketch; `behind` lies behind the figure.
struct Part
{
    std::string_view name;
    std::string_view colors; // when a figure names none: up to four paints, separated by ","
    std::string_view front;
    std::string_view behind = {};
};

// Each kind has its own place of attachment, which the recipes count from:
enum class PartKind {
    Head,  // the middle of the head
    Face,  // the middle of the head; under the hair
    Hair,  // the middle of the head
    Extra, // the middle of the head; glasses, beards, ears: over the hair
    Hat,   // the middle of the head
    Top,   // the middle of the neck
    Legs,  // the middle of the neck; skirts and what replaces legs
    Shoes, // the sole
    Tool,  // the hand
    Back,  // the middle of the neck; wings, capes, tails, bags
};

// Nothing when no part is called so.
const Part* findPart(PartKind kind, std::string_view name);
}
