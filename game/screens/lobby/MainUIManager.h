#pragma once
#include "engine/object.h"

#include <vector>

class Label;
class Layout;
class MenuStrip;

// The lobby: the climber at the foot of the stairs, and everything that one can do before a run. Its buttons
// are rows of the features (game/kit/menus.h).
class MainUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void lateFrame() override;
    void initMainUI(); // whenever the lobby is shown

    // Opens the next button that the total score has earned, and so on until none is left.
    void checkUnlockButtonCondition();

    void placeMenus(bool showsAll); // with `showsAll`, every button that it is designed for
    void _runTitleAnimation();      // summer about the title, from now on

private:
    void placePlayButton(const Layout& bottom);

    Ref<Object> title, titleAnimation, best, menus, playButtonOn;
    Ref<Label> bestLabel;
    Ref<MenuStrip> leftRail, rightRail;
};
