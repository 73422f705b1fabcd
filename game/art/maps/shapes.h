#pragma once
#include "game/art/maps/backdrop.h"

namespace art {
// Everything that backdrops are put together from.
namespace shape {

// In the air. A wisp is a long, flat cloud high up; a cloud bank, flakes and stars reach from side to side.
Shape cloud, wisp, cloudBank, birds, bats, balloon, airship, plane, kite, lantern, ghost, ufo, rocket,
    firework, flakes, sweets, notes, island, skyCastle, dragon, rainbow;

// Among the stars.
Shape stars, comet, satellite, sun, moon, crescent, planet, asteroid, ringedPlanet, donut, galaxy, nebula,
    aurora;

// In the water.
Shape fish, jellyfish, whale, bubbles, coral, weed;

// Land from side to side; the size is that of its waves. Pillars are steep, round rocks.
Shape hills, peaks, pillars, mesas, sea, meadow, sand, street, paving, planks, checker;

// Plants. A vine hangs down, and the beanstalk winds along the whole tile.
Shape tree, fir, palm, bareTree, bamboo, giantTree, vine, beanstalk, mushroom, lollipop, cactus, bush, flower,
    pumpkin;

// Buildings. Towers and ruins are skylines whose size is the width of one; town houses make a street with
// shops.
Shape towers, ruins, townHouses, cottage, pagoda, tiledHouse, castle, chapel, pyramid, temple, tent, wheel,
    coaster, latticeTower, factory, school, dome, ship, lighthouse, igloo, volcano;

// Smaller things on the ground.
Shape lamp, tomb, fence, parasol, snowman, rock, crate, chest, bones, toyBlocks, arcadeMachine, robot,
    speaker, pot, cake, desk, flag, car;

// Walls that cover a whole tile and go on in the next, and what hangs on them.
Shape stoneWall, panelWall, paperWall, gridWall, steelWall, glassWall;
Shape archWindow, roomWindow, banner, torch, clock, frame, shelf, board, gear, pipe, screen, neon, mirrorBall,
    spotlights, web, hearts;

} // namespace shape
}
