#pragma once
#include "game/kit/Popup.h"

// The player's preferences and account. Each preference counts at once; closing stores them.
class SettingManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void created() override;
    void onSwapButtonTouch(bool isSwapped);
    void onSelectKeySettingButton();
    void onSelectClose() override;
};
