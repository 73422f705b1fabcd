#pragma once
#include "game/kit/Popup.h"

// Two popups in which a small climber shows how the game is played.

// Explains the gauge. It is left by its button alone, which comes once there was time to look.
class TutorialGameoverGuideManager : public RunPopup
{
public:
    void layout(Layout& ui) override;
    void onSelectStart();
    void onSelectClose() override {}

private:
    Ref<Object> tutorialGuide, startButton;
};

// A beginner who loses a run to an empty gauge has it explained before the next one, once.
void noteEmptyGauge(); // when a run is over
void explainEmptyGauge();

// Explains the two buttons. The back key doesn't close it.
class TutorialManager : public RunPopup
{
public:
    void layout(Layout& ui) override;
    void onSelectCloseButton() { RunPopup::onSelectClose(); }
    void onSelectClose() override {}
};
