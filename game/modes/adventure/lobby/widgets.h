#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"

namespace adventure {

// Lets the main lobby's button slide in, once.
class AdventureButtonManager : public Component
{
public:
    void started() override { run(&AdventureButtonManager::slideIn); }
    void hidden() override { shift(0); }

private:
    Routine slideIn();
    void shift(float x);
};

class AdventureGuidePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
