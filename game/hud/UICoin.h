#pragma once
#include "engine/object.h"

class Label;

// The player's coins during a run. It follows the profile by itself.
class UICoin : public Component
{
public:
    void layout(Layout& ui) override;
    void shown() override { updateUI(); }
    void frame() override { updateUI(); }

private:
    void updateUI();

    Ref<Label> coinLabel;
    int shownCount = -1;
};
