#pragma once
#include "game/kit/Popup.h"

// Asks to rate the game. Whoever has said yes isn't asked again.
class ReviewPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectYesButton();
};
