#pragma once

// World units. A hundred screen units, or 33⅓ pixels of art, are one.
namespace stair {
// Each next block lies this far to the side and this much higher.
constexpr float width = 1.1f;
constexpr float height = 0.6f;

// Standing still, the climber's own place is on the block's top, a little right of its middle; from the first
// step on it is the middle of the block's lower edge. The pictures of the two poses make up for it with their
// pivots: `standing` ones have it 0.34 right of the feet, `stepping` ones a whole block's height below them.
constexpr float standingRight = 0.34f;
}
