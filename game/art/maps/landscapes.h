#pragma once
#include "game/art/maps/shapes.h"

namespace art {
// Most things stand here, a little behind the climber, whose feet are 180 pixels above the lowest edge when a
// run starts. The lowest 50 pixels are hidden on most screens.
constexpr int ground = 196;

// What most skies have among the stars, and the planets that they pass.
std::vector<Strewn> space(std::uint32_t glow, std::uint32_t second);
std::vector<Placed> planets(std::uint32_t first, std::uint32_t second);

std::vector<Landscape> firstLandscapes(); // the maps that a player meets first
std::vector<Landscape> eventLandscapes(); // those sold for crystals
std::vector<Landscape> modeLandscapes();  // those that a mode or episode brings along

// Backgrounds that stand still behind a fight, by the names of their pictures.
struct NamedLandscape
{
    std::string_view name;
    Landscape land;
};
const std::vector<NamedLandscape>& fightLandscapes();
}
