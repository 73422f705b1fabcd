#pragma once
#include "engine/object.h"

class Label;

// The result screen that ends every run but an online race: the profile learns of the run here.
class ResultPopupManager : public Component
{
public:
    void layout(Layout& ui) override;
    void showResultPopup();

private:
    Ref<Label> ScoreLabel, BestScoreLabel;
};
