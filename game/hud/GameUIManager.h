#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"

class Button;
class Label;
class ModeHud;
class Sprite;
class TutorialGuideManager;

// The play screen: gauge, score, the two buttons, and the interface of the mode that is played.
class GameUIManager : public Component
{
public:
    void layout(Layout& ui) override;

    void initGameUI(); // each time the screen is shown for a run
    ModeHud* modeHud() const { return _gameModeUI.get(); }
    void updateTutorialGuide();
    void removeTutorialGuide();

private:
    void _readyGame();
    void _createGameUI(MODE_ID modeID);
    void dressButtons();

    Ref<Object> gameTopPanel, gameBottom, Tutorial, scoreNew;
    Ref<Sprite> GuageBar, GuageBarEffect, GuageLayerFull, hintLeft, hintRight;
    Ref<Label> scoreLabel, GameUICoin;
    Ref<Button> turnButton, upButton, gamePauseButton;
    Ref<ModeHud> _gameModeUI;
    MODE_ID _nowModeID = MODE_ID::NORMAL;
};
