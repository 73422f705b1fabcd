#pragma once
#include "engine/object.h"

class BuffIconManager;
class BuffUIManager;
class Button;
class DuzazideModeManager;
class Label;
class ModeHud;
class TransformGauge;
class TutorialGuideManager;

// The play screen: gauge, score, the two buttons, the panels beside the stairs, and the interface of the mode
// that is played.
class GameUIManager : public Component
{
public:
    // --- hud/play_screen.cpp: what it looks like
    void layout(Layout& ui) override;

    // --- hud/GameUIManager.cpp: readying a run
    void initGameUI(); // each time the screen is shown for a run
    ModeHud* modeHud() const { return _gameModeUI.get(); }
    void updateTutorialGuide(); // after every step
    void removeTutorialGuide();

    // --- hud/side_panels.cpp: what multiplies coins and the pet's experience in this run
    void updateCoinBuffUI();
    void updateTransformCharacter(); // also when somebody else takes over in mid-run

    Ref<BuffUIManager> buffUIManager;

private:
    void layoutTop(const Layout& top);
    void layoutButtons(const Layout& bottom);
    void layoutSide(const Layout& side);

    void _readyGame();
    void _createGameUI();
    void dressButtons();
    void showHints();
    void _eventTracking();

    void _updateGameSideUI();
    void _checkBuff();

    Ref<Object> gameTopPanel, GameUICoinBg;
    Ref<Button> turnButton, upButton;
    Ref<Label> accountLeft, accountRight; // what the two buttons do, until the first step
    Ref<Object> googlePlayPcKeyTutoLeft, googlePlayPcKeyTutoRight; // the arrow keys
    Ref<Object> MultipleCoin, MultiplePetExp;
    Ref<Label> multipleCoinLabel, multiplePetExpLabel;
    Ref<BuffIconManager> coinBuffPanel, petBuffPanel;
    Ref<TransformGauge> transformPanel, petTransformPanel;
    Ref<TutorialGuideManager> tutorialGuideManager;
    Ref<DuzazideModeManager> elevatorOffers;
    Ref<ModeHud> _gameModeUI;
    ModeHud& (*modeUIMaker)(Object& parent) = nullptr; // of the current one
};
