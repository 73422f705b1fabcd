#pragma once
#include "engine/image.h"
#include "engine/vec2.h"

#include <string_view>

namespace art {
// How a figure stands. Places are offsets from standing at ease, in pixels, y down.
struct Pose
{
    enum class Mood { Calm, Blink, Scared, Tired };
    Mood mood = Mood::Calm;
    Vec2 head, body;
    Vec2 frontHand, backHand;
    Vec2 frontFoot, backFoot;
    float turn = 0; // degrees
};

// The size of a figure's picture, and the point on it where the figure stands. Whoever strides or falls may
// need more room on all sides.
constexpr int figureWidth = 60, figureHeight = 60;
constexpr Vec2 figureStand{30, 58};

// Paints a figure that faces left. A look is a list of `place=part:colour:colour`, separated by blanks:
//
//     skin=tan hair=short:brown top=suit:navy legs=long:navy shoes=flat:black tool=briefcase
//
// The places are head, face, hair, extra, extra2, hat, top, legs, shoes, tool and tool2 (front and other
// hand), back and back2; the parts stand in the files parts_*.cpp. `mask` is a part of a face that stays when
// fright changes eyes and mouth. `skin` and `gloves` take a colour and come first, `size` is kid, slim, big
// or huge, and `clear=` makes a ghost.
//
// `place+=` adds a piece to what is there, and `/weave:colour` after a piece patterns its first colour
// (weaves.cpp): `top=shirt:red/check:black top+=satchel`. `over` is an extra above the hat, `slung` a tool on
// the back. `backhair=no` leaves out the hair behind the head; `only=` paints some of back, head, skin,
// trunk, legs, shoes and tool, separated by ",". More parts stand in game/art/outfits/shapes_*.cpp.
Image paintFigure(std::string_view look, const Pose& pose, int room = 0);

// The same in greys, for whoever isn't unlocked yet.
Image greyed(Image figure);
}
