#pragma once
#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/Popup.h"

// A popup that fills the screen: it is there at once, and doesn't jump like a window.
class ScenePopup : public Popup
{
public:
    void shown() override
    {
        Popup::shown();
        world().tweens().stop(object());
        object().scale = {1, 1};
    }
};
