#pragma once
#include "game/kit/templates.h"

enum class BUTTON_UNLOCK_CONDITION_ID {
    best100,
    best200,
    best300,
    total5000,
    total10000,
    total15000,
    total20000
};
enum class BUTTON_UNLOCK_TYPE { mode, pvp, mission, special, giftevent, setcollection };
enum class POPUP_LOCK_TYPE { MODE, MAP, GACHA };

// Says for a moment what opens a locked button.
void showButtonUnlockCondition(BUTTON_UNLOCK_CONDITION_ID conditionID);

// The same in a window, with how far the player is.
void showLockPopup(POPUP_LOCK_TYPE type);
void openLockPopup(Object& object, const Opening& with); // its template; the id is a POPUP_LOCK_TYPE

// The lock of a button bursts, while the game counts as loading. The caller has stored its flag before.
void showButtonUnlockEffect(BUTTON_UNLOCK_TYPE type, Callback<> completeEffectAnimation);
