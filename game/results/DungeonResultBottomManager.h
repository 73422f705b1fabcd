#pragma once
#include "engine/object.h"

class Button;

// The buttons below the result of every mode but the infinite one: again, or on to the next stage, and home.
class DungeonResultBottomManager : public Component
{
public:
    void layout(Layout& ui) override;
    void activeRetryButton(bool isActive); // some runs have to be paid for, and may be used up
    void onSelectRetry();

private:
    Ref<Button> retryButton;
    bool _isActiveRetryButton = true;
};

void goHomeFromResult();
