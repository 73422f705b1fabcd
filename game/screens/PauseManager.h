#pragma once
#include "game/kit/Popup.h"

// A run stands still while this is open.
class PauseManager : public RunPopup
{
public:
    void layout(Layout& ui) override;

    void onResumeButtonTouch();
    void onHomeButtonTouch();
    void onSelectClose() override { onResumeButtonTouch(); }
};
