#pragma once
#include "engine/object.h"
#include <string>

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
    void initGameUI();    // each time the screen is shown for a run
    void _createGameUI(); // the interface of the current rules takes the place of the last one
    ModeHud* modeHud() const { return _gameModeUI.get(); }
    void setGameDebugText(const std::string& text); // one more line, while the game is debugged
    void updateTutorialGuide();                     // after every step
    void removeTutorialGuide();
    void dressButtons(); // in the skin, or in the selected character's own; again when somebody takes over

    // --- hud/side_panels.cpp: what multiplies coins and the pet's experience in this run
    void updateCoinBuffUI();
    void updateTransformCharacter(); // also when somebody else takes over in mid-run

    Ref<BuffUIManager> buffUIManager;
    // What a mode may move, scale or hide once it is ready; the next run finds it as it was.
    Ref<Object> guageBg, scoreLabel, gamePauseButton, gameBottom, gameSide, GameUICoinBg;
    Ref<Object> modeBehind, modeOver; // see ModeHud

private:
    void layoutTop(const Layout& top);
    void layoutButtons(const Layout& bottom);
    void layoutSide(const Layout& side);

    void _readyGame();
    void restoreLayout();
    void showHints();
    void _eventTracking();

    void _updateGameSideUI();
    void _checkBuff();

    Ref<Object> gameTopPanel;
    Ref<Label> gameDebugLabel;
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
};
