#pragma once
#include "engine/image.h"
#include "engine/vec2.h"

#include <string_view>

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

// The size of a figure's picture, and the point on it where the figure stands.
constexpr int figureWidth = 48, figureHeight = 52;
constexpr Vec2 figureStand{24, 51};

// Paints a figure that faces left. A look is a list of `kind=part:colour:colour`, separated by blanks:
//
//     skin=fair hair=short:brown top=suit:navy legs=long:navy shoes=flat:black tool=briefcase
Image paintFigure(std::string_view look, const Pose& pose);
