#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"
#include "game/kit/unlocks.h"

class Button;

// Something new, which is granted already, in all its glory. A character or skin can be put on with one
// touch.
class UnlockRewardPopupManager : public Popup
{
public:
    void initCharacterRewardPopup(UNLOCK_REWARD_TYPE type, int unlockID, int condition,
                                  Callback<> completeClosePopup);
    void onSelectUnlockCharacter();
    void onSelectClose() override;

private:
    Layout layoutWindow(const char* title, const std::string& name);
    bool isCharacter() const;
    void completeOpenPopup() override;

    UNLOCK_REWARD_TYPE unlockRewardType{};
    int unlockID = 0, unlockCondition = 0;
    Ref<Button> selectButton;
};
