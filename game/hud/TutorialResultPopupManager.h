#pragma once
#include "engine/object.h"

class Label;
class Sprite;

// The end of a tutorial run: how far the climber got on the way to the flag, and what comes next.
class TutorialResultPopupManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initTutorialResultPopup(int score);
    void showScore(int score); // only what is seen of it

private:
    void _eventTracking(int score) const;
    void onSelectPlayButton();
    void onSelectHomeButton();

    Ref<Object> shine, iconPanel, playButton, homeButton;
    Ref<Sprite> guageBar;
    Ref<Label> title, scoreLabel, advice;
};
