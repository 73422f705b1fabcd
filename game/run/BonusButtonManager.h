#pragma once
#include "engine/object.h"

class Button;

// The only button of a run whose staircase never turns, and the clock above it.
class BonusButtonManager : public Component
{
public:
    void layout(Layout& ui) override;
    void shown() override;
    void hidden() override;

private:
    void onButtonTouch();

    Ref<Button> button;
    double touched = 0;
};
