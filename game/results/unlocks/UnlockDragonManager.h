#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

// An egg rocks, cracks, and lets out its dragon, which is granted already.
class UnlockDragonManager : public Popup
{
public:
    void initUnlockDragonPopup(CHAR_ID dragonCharID);
    void onSelectClose() override {} // only its button closes it

private:
    void completeOpenPopup() override;
    void hatch();

    CHAR_ID _unlockDragonCharID{};
    Ref<Object> podium, dragonEgg, closeButton;
};
