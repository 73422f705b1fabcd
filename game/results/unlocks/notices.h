#pragma once
#include "game/kit/Popup.h"

// Says that a mode is still locked.
class UnlockPopupManager : public Popup
{
public:
    void initUnlockPopup(Callback<> completeClosePopup);
    void onSelectClose() override;
};
void _showUnlockPopup(); // what is pending follows it

bool _getIsAllUnlockBestCharacter();

enum class ACHIEVE_TYPE { PVP, TOTAL };
enum class ACHIEVE_REWARD_TYPE {
    CHARACTER,
    PET,
    RIZUDO,
    BUTTON,
    EMOTICON,
    COIN,
    GEM,
    CRYSTAL,
    RIZUDO_TICKET,
    EMOTICON_TICKET,
    BUTTON_TICKET
};

// The heading of a kind of achievements.
class AchievePopupManager : public Popup
{
public:
    struct AchieveData
    {
        int maxCount = 0, nowCount = 0;
        ACHIEVE_REWARD_TYPE rewardType{};
    };

    void initAchievePopup(ACHIEVE_TYPE achieveType);
};

// Which record earns which medal.
class MedalInfoPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};
