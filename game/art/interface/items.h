#pragma once
#include "engine/assets.h"

#include <string_view>

namespace art {
// What lies and stands on the stairs: coins, letters, the gold pig, eggs, elevators, finish lines. Each
// clip's frames are its name + "_1", "_2" and so on.
bool paintItem(std::string_view name, Picture& result);
bool clipItem(std::string_view name, Clip& result);
// One picture of a thing that waits on a stair (8 frames) or is taken (7). `place` and `scale` are its
// object's.
Picture itemFrame(const Image& thing, int frame, bool taken, float place, float scale);

// Elevators, the finish, the markers of a record.
bool paintLandmark(std::string_view name, Picture& result);
bool clipLandmark(std::string_view name, Clip& result);

// Boxes and locks that open, and the bubbles with what a beginner collects.
bool paintBoxFrame(std::string_view name, Picture& result);
bool clipBox(std::string_view name, Clip& result);

// Small flying shapes: dust, sparkles, what a climber leaves behind on the stairs.
bool paintEffect(std::string_view name, Picture& result);
bool clipEffect(std::string_view name, Clip& result);
}
