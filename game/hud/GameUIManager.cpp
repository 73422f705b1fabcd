#include "game/hud/GameUIManager.h"

#include "engine/layout.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/hud/ModeHud.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"

void GameUIManager::layout(Layout& ui)
{
    GameMgr& run = *GameData::Instance()->GameManager;
    const Layout top = ui.edge({0, 1}, "gameTop");
    gameTopPanel = top.root();
    top.sprite(Kit::gaugeFrame, {0, -80}, {440, 60});
    top.sprite(GuageBar, Kit::gaugeFill, {0, -80}, {440, 60});
    top.sprite(GuageBarEffect, Kit::gaugeFill, {0, -80}, {440, 60}).bright = true;
    top.sprite(GuageLayerFull, Kit::gaugeFrame, {0, -80}, {440, 60}).bright = true;
    GuageBarEffect->object().setActive(false);
    GuageLayerFull->object().setActive(false);
    top.label(scoreLabel, "0", {0, -200}, {.size = 110, .outline = rgb(0x2a1b2e), .outlineWidth = 6});
    top.label(GameUICoin, "0", {-240, -40}, {.size = 30, .outline = rgb(0x2a1b2e)});
    const Layout corner = ui.edge({1, 1}, "gameCorner");
    corner.button(gamePauseButton, Kit::roundBlue, {-70, -80},
                  [] { GameData::Instance()->GameManager->onPauseButtonTouch(); }, {.icon = Kit::pause});

    const Layout bottom = ui.edge({0, -1}, "gameBottom");
    gameBottom = bottom.root();
    const auto runButton = [&](Ref<Button>& kept, std::string_view picture, float x,
                               void (GameMgr::*press)()) {
        bottom.button(kept, picture, {x, 150}, [] {}, {.sound = ""});
        kept->onPress = {this, [press] { ((*GameData::Instance()->GameManager).*press)(); }};
    };
    runButton(turnButton, Kit::runTurn, -190, &GameMgr::onLeftButtonTouch);
    runButton(upButton, Kit::runClimb, 190, &GameMgr::onRightButtonTouch);

    run.GuageBar = GuageBar;
    run.GuageBarEffect = GuageBarEffect;
    run.GuageLayerFull = GuageLayerFull;
    run.guiCount = scoreLabel;
    run.TurnButton = turnButton->object();
    run.UpButton = upButton->object();
    run.gameUIManager = *this;
}

void GameUIManager::initGameUI()
{
    GameData& hub = *GameData::Instance();
    hub.gameScore.initInfo();
    _readyGame();
}

void GameUIManager::_readyGame()
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    hub.isLoading = false;
    GameUICoin->setText(user.coinCount);
    if (!hub.GamePlay) {
        hub.GamePlay = true;
        hub.GameManager->showUpTurnButton();
        chooseRules();
        _createGameUI(hub.SelectMode);
        if (_gameModeUI) _gameModeUI->ready();
        ++hub.nGameCount;
        if (hub.nVideoCount >= 0) ++hub.nVideoCount;
    }
    if (currentRules().countsAsPlay) ++user.PlayCount;
}

// The interface stays between runs of the same mode.
void GameUIManager::_createGameUI(MODE_ID modeID)
{
    if (_nowModeID == modeID) return;
    if (_gameModeUI) _gameModeUI->object().destroy();
    _gameModeUI = {};
    if (const auto make = currentRules().hud) _gameModeUI = make(*gameTopPanel);
    _nowModeID = modeID;
}

void GameUIManager::updateTutorialGuide() {}
void GameUIManager::removeTutorialGuide() {}
