#pragma once
#include "game/art/maps/backdrop.h"

// What fills the sky between the ground and the stars. All are painted around their place.
namespace thing {
void cloud(Scenery&, const Air&, int x, int y, int seed);
void wisp(Scenery&, const Air&, int x, int y, int seed);      // a long, flat cloud high up
void cloudBank(Scenery&, const Air&, int x, int y, int seed); // a sea of clouds from side to side
void birds(Scenery&, const Air&, int x, int y, int seed);
void balloon(Scenery&, const Air&, int x, int y, int seed);
void airship(Scenery&, const Air&, int x, int y, int seed);
void plane(Scenery&, const Air&, int x, int y, int seed);
void stars(Scenery&, const Air&, int x, int y, int seed); // a handful, all over the width
void comet(Scenery&, const Air&, int x, int y, int seed);
void satellite(Scenery&, const Air&, int x, int y, int seed);
void moon(Scenery&, const Air&, int x, int y, int seed);
void planet(Scenery&, const Air&, int x, int y, int seed);
void ringedPlanet(Scenery&, const Air&, int x, int y, int seed);
void galaxy(Scenery&, const Air&, int x, int y, int seed);
void nebula(Scenery&, const Air&, int x, int y, int seed);
} // namespace thing

// Rows of houses and towers, as in every city of the game.
struct TownLook
{
    std::uint32_t walls[4];
    std::uint32_t window, litWindow;
    int lit; // windows of a hundred that shine
    std::uint32_t roof;
};
// Towers from side to side between two heights, so many shares of 256 in the haze.
void towers(Scenery&, const Air&, const TownLook&, int ground, int lowest, int highest, int width, int haze,
            int seed);
