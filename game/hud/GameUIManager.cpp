#include "game/hud/GameUIManager.h"

#include "engine/button.h"
#include "game/art/interface/names.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/hud/BuffUIManager.h"
#include "game/hud/ButtonAnimationManager.h"
#include "game/hud/ModeHud.h"
#include "game/hud/TutorialGuideManager.h"
#include "game/hud/UIButtonScale.h"
#include "game/hud/lessons.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"
#include "game/results/random_mission/random_mission.h"
#include "game/run/DuzazideModeManager.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/screens/random_selection.h"
#include "game/screens/screen_effects.h"

void GameUIManager::initGameUI()
{
    hub().isShareScreenShot = false;
    hub().nowPlace = ANALYTICS_SHOP_OPEN::play;
    hub().gameScore.initInfo();
    removeTutorialGuide();
    if (std::exchange(hub().isShowModeEffect, false)) showModeEffect(hub().SelectMode);
    drawRandomSelection();
    removeModeEffect();
    const bool isNewRun = !hub().GamePlay;
    _readyGame();
    buffUIManager->initBuffUIManager();
    if (isNewRun && _checkRandomMission(object())) buffUIManager->downBuffUI();
    if (hub().SelectMode == MODE_ID::TUTORIAL) {
        tutorialGuideManager = object().addChild("tutorialGuidePrefab").add<TutorialGuideManager>();
        tutorialGuideManager->initTutorialGuide(TutorialGuideManager::TUTORIAL_TYPE::TAP);
    }
    explainEmptyGauge();
}

// The screen may be shown again while a run is in play; its mode is set up only once.
void GameUIManager::_readyGame()
{
    UserData& user = *UserData::Instance();
    hub().isLoading = false;
    if (!hub().GamePlay) {
        hub().GameManager->readyClimb();
        restoreLayout();
        _updateGameSideUI();
        if (_gameModeUI) _gameModeUI->ready();
        hub().GameManager->updateCounter();
        elevatorOffers->updateDuzazideMode();
        ++hub().nGameCount;
        if (hub().nVideoCount >= 0) ++hub().nVideoCount;
        if (currentRules().countsAsPlay) ++user.PlayCount;
        user.store(SAVE_DATA::PLAY_COUNT);
        _eventTracking();
    }
    dressButtons();
    showHints();
    hub().GameManager->scoreNew->setActive(false);
}

// Where new players come from, and how far they get.
void GameUIManager::_eventTracking()
{
    UserData& user = *UserData::Instance();
    constexpr int told[] = {1, 5, 10, 15, 20};
    if (std::ranges::find(told, user.PlayCount) != std::end(told))
        hub().sendAdjustEvent(setting("play_count_token_" + std::to_string(user.PlayCount)));
    if (hub().SelectMode != MODE_ID::TUTORIAL || user.getOnOff(ONOFF_ID::IS_RUN_FIRST_TUTORIAL)) return;
    AnalyticsEventManager::getInstance()->sendTutorial(ANALYTICS_TUTORIAL_FIRST_TYPE::firstrun);
    user.updateOnOff(ONOFF_ID::IS_RUN_FIRST_TUTORIAL, true, true);
}

void GameUIManager::_createGameUI()
{
    if (_gameModeUI) std::exchange(_gameModeUI, {})->object().destroy();
    for (const Ref<Object>& layer : {modeBehind, modeOver})
        for (const auto& part : layer->children()) part->destroy();
    if (const auto make = currentRules().hud) _gameModeUI = make(*gameTopPanel);
}

void GameUIManager::setGameDebugText(const std::string& text)
{
    constexpr float lineHeight = 32;
    if (!hub().isGameDebug) return;
    gameDebugLabel->setText(gameDebugLabel->text() + text + "\n");
    gameDebugLabel->object().position.y += lineHeight / 2; // it grows upwards
}

void GameData::setGameDebugText(const std::string& text)
{
    if (GameManager && GameManager->gameUIManager) GameManager->gameUIManager->setGameDebugText(text);
}

// With the buttons swapped, the left one climbs.
void GameUIManager::dressButtons()
{
    const ButtonSkinInfo& skin = hub().ButtonSkinPath.at(user().selectedButtonSkinID);
    const CharacterAniInfo& character = hub().CharacterPath.at(hub().SelectCharacter);
    const bool hasSkin = skin.buttonSkinID != BUTTON_SKIN_ID::DEFAULT;
    const bool hasOwn = !hasSkin && ButtonAnimationManager::hasOwnButtons(character.specialType);
    const bool soundsLikeSkin = character.charID == CHAR_ID::CHAR_NURSE && character.selectedSkinIndex == 1;

    const auto dress = [&](Button& button, bool turns) {
        UIButtonScale& look = *button.get<UIButtonScale>();
        ButtonAnimationManager& animator = *button.get<ButtonAnimationManager>();
        animator.setEnabled(hasOwn);
        button.sound.clear(); // the step is heard
        if (hasOwn) {
            animator.initButton();
            button.sound = "character/button/sound_ui_" + character.look(soundsLikeSkin ? 1 : 0).name;
        } else if (hasSkin) {
            const std::string picture = "ui_button_skin_" + skin.name + (turns ? "_turn_01" : "_up_01");
            look.setPictures(picture, picture);
            if (!skin.soundName.empty()) button.sound = "buttonskin/sound_ui_" + skin.soundName;
        } else {
            look.setPictures(turns ? Kit::runTurn : Kit::runClimb,
                             turns ? "run_turn_pressed" : "run_climb_pressed");
        }
    };
    dress(*turnButton, !user().bSwap);
    dress(*upButton, user().bSwap);
}

// What the buttons do, until the first step. Somebody at a keyboard sees the keys once.
void GameUIManager::showHints()
{
    UserData& user = *UserData::Instance();
    const char *turn = text("방향 바꾸기", "TURN"), *climb = text("오르기", "CLIMB");
    accountLeft->setText(user.bSwap ? climb : turn);
    accountRight->setText(user.bSwap ? turn : climb);
    const bool showsKeys = hub().isGooglePlayPC && !user.getOnOff(ONOFF_ID::IS_GOOGLE_PLAY_PC_TUTORIAL_GUIDE);
    const float turnsAt = user.bSwap ? 286 : -286; // the outer corner of the button that turns
    googlePlayPcKeyTutoLeft->position = {turnsAt, -108};
    googlePlayPcKeyTutoRight->position = {-turnsAt, -108};
    googlePlayPcKeyTutoLeft->setActive(showsKeys);
    googlePlayPcKeyTutoRight->setActive(showsKeys);
    if (showsKeys) user.updateOnOff(ONOFF_ID::IS_GOOGLE_PLAY_PC_TUTORIAL_GUIDE, true, false);
}

void GameUIManager::updateTutorialGuide()
{
    if (hub().SelectMode != MODE_ID::TUTORIAL || hub().Failed) return;
    TutorialGuideManager::rewardStair(object());
    if (tutorialGuideManager) tutorialGuideManager->updateTutorialGuide();
}

void GameUIManager::removeTutorialGuide()
{
    if (tutorialGuideManager) tutorialGuideManager->removeTutorialGuide();
    tutorialGuideManager = {};
}
