#pragma once
#include "engine/visuals.h"

// Twelve rays about its object that fade towards `size`. They are worked out as they are drawn, in upright
// pixels of the art, so that they turn and grow at a small part of a picture's cost.
class Rays : public Visual
{
public:
    Rays() { tint = rgb(0xfff4a0); }
    void draw(Canvas& canvas) override;
};
