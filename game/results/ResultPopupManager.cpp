#include "game/results/ResultPopupManager.h"

#include "engine/layout.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void ResultPopupManager::layout(Layout& ui)
{
    ui.window(Kit::window, {560, 560}, {0, 60});
    ui.label(ScoreLabel, "0", {0, 140}, {.size = 110, .outline = rgb(0x2a1b2e), .outlineWidth = 6});
    ui.label(BestScoreLabel, "0", {0, 0}, {.size = 44, .outline = rgb(0x2a1b2e)});
    ui.button(Kit::buttonGreen, {110, -150}, [] { GameData::Instance()->GameManager->onPlayButtonTouch(); },
              {.size = {200, 110}, .icon = Kit::play, .name = "play"});
    ui.button(Kit::buttonBlue, {-110, -150},
              [] {
                  GameData& hub = *GameData::Instance();
                  if (hub.SelectMode == MODE_ID::TUTORIAL) hub.setSelectMode(MODE_ID::NORMAL);
                  hub.GameManager->onHomeButtonTouch(false);
              },
              {.size = {200, 110}, .icon = Kit::home, .name = "home"});
}

void ResultPopupManager::showResultPopup()
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    hub.Score = hub.StaircaseCount;
    user.BestScore = std::max(user.BestScore, hub.Score);
    user.TotalScore += hub.Score;
    ScoreLabel->setText(hub.Score);
    BestScoreLabel->setText(user.BestScore);
    SaveData::Instance()->updateSaveData();
    hub.GameManager->onResetButtonTouch(false, true);
}
