#pragma once
#include "engine/output.h"

struct Patch
{
    PixelBox box;
    Color color;
};

// All of an image that isn't clear, cut into boxes of one colour each.
std::vector<Patch> patchesOf(const Image& image);
