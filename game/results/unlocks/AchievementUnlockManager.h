#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"
#include "game/kit/unlocks.h"

class ClipPlayer;

// Something was achieved: it stands grey behind a lock, with the words of what was done. Breaking the lock
// shows it in the open. A pet that has grown is shown in the same way.
class AchievementUnlockManager : public Popup
{
public:
    void initAchievementUnlock(UNLOCK_REWARD_TYPE unlockType, int unlockID, int unlockCondition,
                               Callback<> completeClosePopup);
    void initPetLevelUp(PET_ID petID, int nowLevel, int nextLevel, Callback<> completeClosePopup);
    void onSelectUnlockButton();
    void onSelectClose() override {} // its button is the only way out

private:
    Layout layoutWindow(const char* title, const std::string& condition, const char* unlockText);
    Routine showInTurn(float reading);
    void _playUnlockEffectAnimation();
    void openReward();

    UNLOCK_REWARD_TYPE _unlockType{};
    int _unlockID = 0, _unlockCondition = 0, _nextLevel = 0;
    Ref<ClipPlayer> figure, unlockAnimation;
    Ref<Object> podium, conditionLabel, unlockButton;
};
