#pragma once
#include "game/kit/Popup.h"

// The settings and what opens from them cover each other.
constexpr Vec2 settingWindow{620, 700};

// The player's preferences. Each counts at once; closing stores them.
class SettingManager : public Popup
{
public:
    void layout(Layout& ui) override;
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
