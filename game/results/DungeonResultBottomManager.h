#pragma once
#include "engine/object.h"

// Until then a result has no buttons: whoever taps on from his fall sees it first.
constexpr float resultButtonsSeconds = 0.7f;

// The buttons below the result of every mode but the infinite one: again, or on to the next stage, and home.
class DungeonResultBottomManager : public Component
{
public:
    void showButtons(bool leadsOn, bool mayRetry); // some runs have to be paid for, and may be used up
    void onSelectRetry();

private:
    bool _isActiveRetryButton = false;
};

void goHomeFromResult();
