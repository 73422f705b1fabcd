#pragma once
#include "game/kit/Popup.h"

class Label;

// A run stands still while this is open.
class PauseManager : public RunPopup
{
public:
    void layout(Layout& ui) override;

    void onResumeButtonTouch();
    void onHomeButtonTouch();
    void onSelectClose() override { onResumeButtonTouch(); }

private:
    Routine countDown();
    void resume();

    Ref<Object> paused, counting;
    Ref<Label> number;
    bool isResuming = false;
};
