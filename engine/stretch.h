#pragma once
#include "engine/assets.h"
#include "engine/output.h"

// The picture at an exact size in screen pixels. Every pixel of the art keeps its share of the area, so that
// art looks even and sharp at any scale; with borders these keep their size (`scale` screen pixels for one of
// the art) and only the middle grows.
FoldedImage stretched(const Picture& picture, int width, int height, float scale);

Image inGrey(Image image);
Image brightened(Image image); // three times as light
