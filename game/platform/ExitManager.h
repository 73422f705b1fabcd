#pragma once
#include "game/screens/Popup.h"

// Asks whether the player wants to leave the game.
class ExitManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectYesButton();
};
