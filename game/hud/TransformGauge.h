#pragma once
#include "game/hud/IconBar.h"

#include <string_view>

// Some characters and pets change their shape: every stair charges them, a pause lets the charge go, and once
// it is full they are somebody else for ten seconds.
class TransformGauge : public IconBar
{
public:
    void initTransform(std::string_view picture,
                       Callback<bool> transform); // empty, from the present stair on
    void frame() override;

private:
    void set(bool isOn);

    Callback<bool> transform;
    float charge = 0;
    int stairs = 0;
    bool isTransformed = false;
};
