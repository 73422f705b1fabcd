#pragma once
#include "engine/object.h"

class Button;

// The buttons below a result: again, or on to the next stage, home, and the characters, whose place the bonus
// stage takes once its letters are complete.
class DungeonResultBottomManager : public Component
{
public:
    void layout(Layout& ui) override;
    void activeRetryButton(bool isActive); // some runs have to be paid for, and may be used up
    void onSelectRetry();
    void onSelectHome();
    void onSelectBonus();
    void onSelectCharacter();

private:
    Ref<Button> retryButton;
    bool _isActiveRetryButton = true;
};
