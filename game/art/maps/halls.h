#pragma once
#include "game/art/maps/backdrop.h"

// Shapes for the places where a prize is handed over, which fill the screen (game/kit/backcloth.h).
namespace art::hall {

// Light: a round glow, and a beam from the upper edge that lands on x, y and comes from `size` to the side.
Shape glow, beam;

// A lit niche whose size is half its width, and a column whose size is its height.
Shape niche, column;

// From side to side: a floor that runs towards the viewer, drapes up to the upper edge, a string of pennants,
// and `size` rows of spectators.
Shape tiles, drapes, pennants, crowd;

// A carpet from y to the lower edge, three round steps whose top has its middle on x, y, and a heap of coins.
// The size is half their width.
Shape carpet, dais, hoard;

}
