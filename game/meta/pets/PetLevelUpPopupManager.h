#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

class Button;
class ClipPlayer;

namespace pets {

// A pet in the look of the level that it has reached. The popup stays until its effect has played.
class PetLevelUpPopupManager : public Popup
{
public:
    void initPetLevelUpPopup(PET_ID petID, int nextLevel, Callback<> completeClosePopup);
    void onSelectClose() override;

private:
    Routine effectAnimationDelay();
    void completeAnimation();

    std::string idleClip;
    bool _isCompleteLevelUp = false;
    Ref<ClipPlayer> petAnimation, petEffectAnimation;
    Ref<Button> closeButton;
};

}
