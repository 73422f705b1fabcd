#pragma once
#include "game/kit/look.h"
#include "game/kit/scroll_grid.h"
#include "game/meta/custom/rules/part.h"

// What the screens of character and pet are built from.
namespace custom {

constexpr Vec2 windowSize{664, 1140};

// The window that all of them have; a painted room of 612 × 390 units fits its width.
Layout partWindow(const Layout& ui, std::string_view title, std::string_view band);

// Four cells in a row. Two rows fit without scrolling.
constexpr int partColumns = 4;
constexpr float twoRows = 300;
ScrollGrid& partList(const Layout& ui, Vec2 at, float height, ScrollGrid::Build build);

struct CellLook
{
    bool isActiveIcon = false; // it is worn or chosen
    bool isNew = false;
    int count = 0;        // shown from 2 on
    bool isSpent = false; // no copy of it can be taken any more
};

// Its button is called like "hair_buzzcut".
template <class Slot>
Button& partCell(const Layout& ui, Part<Slot> part, const CellLook& look, std::function<void()> touched);

template <class Slot> std::string slotSign(Slot slot) { return "custom_slot_" + std::string(enumName(slot)); }

std::string countText(PartCount count); // "12/78"

// White words on a dark strip, over a picture.
Label& plaque(const Layout& ui, std::string_view name, Vec2 at, float width, std::string_view words = {});

}
