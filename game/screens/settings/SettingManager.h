#pragma once
#include "game/kit/Popup.h"

// Of what opens from the settings.
constexpr Vec2 settingWindow{620, 700};

// The player's preferences and account. Each preference counts at once; closing stores them.
class SettingManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void created() override;
    void onSwapButtonTouch(bool isSwapped);
    void onSelectKeySettingButton();
    void onSelectLanguageButton();
    void onSelectClose() override;
};

// All languages, each in its own words. The game shows itself anew in the one that is chosen.
class LanguagePopup : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void choose(const std::string& locale);
};
