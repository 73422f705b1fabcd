#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

// A character's old medal spins away and comes back as a better one.
class MedalEffectPopupManager : public Popup
{
public:
    void initMedalEffectPopup(CHAR_ID charID, MEDAL_TYPE medalTypeOff, MEDAL_TYPE medalTypeOn, int score,
                              Callback<> completeClose);

private:
    Routine turnMedal();

    Ref<Object> medalOn, medalOff, medalText, ok;
};
