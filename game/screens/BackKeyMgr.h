#pragma once
#include "engine/object.h"

// The phone's back key, here Escape: it closes what is on top, or leaves the screen.
class BackKeyMgr : public Component
{
public:
    void frame() override;
    void _pressBackButton();
};
