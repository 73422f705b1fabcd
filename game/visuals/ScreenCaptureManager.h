#pragma once
#include "engine/image.h"
#include "engine/object.h"

struct ScreenCaptureManager
{
    // A picture of so many units from the screen's lower left corner, taken a tenth of a second from now.
    static void TakeSnapshot(Component& caller, int width, int height, Callback<Image> snapshot);
};
