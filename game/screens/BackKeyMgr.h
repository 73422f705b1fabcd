#pragma once
#include "engine/object.h"

// The keys that lead through the screens. The phone's back key, here Escape, closes what is on top or leaves
// the screen; Space and Enter press the button that the screen is about.
class BackKeyMgr : public Component
{
public:
    void frame() override;
    void _pressBackButton();
    void pressMainButton();
};
