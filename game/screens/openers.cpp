#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/popups/MessagePopupManager.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/settings.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/PauseManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/settings/ExitManager.h"

void UISpriteMgr::showPausePopup() { instantiate<PauseManager>("UI/pauseUIPrefab"); }

// The tutorial and the adventure decide themselves when one may leave. An episode's run leads back to its
// hub.
void UISpriteMgr::leaveResult()
{
    if (hub().SelectMode == MODE_ID::TUTORIAL || hub().SelectMode == MODE_ID::ADVENTURE_MODE) return;
    BorrowedSelection::Instance()->giveBack();
    if (hub().isLimitedChallenge) {
        hub().isShowEventIsland = true;
        hub().isActiveGhosthouseRoom = hub().episodeID == EPISODE_ID::GHOSTHOUSE;
        flushSave();
    }
    if (hub().SelectMode != MODE_ID::NORMAL) hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->onHomeButtonTouch(false);
}

void UISpriteMgr::showSettingUI() { openTemplate("UI/settingUIPrefab"); }

void UISpriteMgr::showExitPopup(UI_SCENE scene)
{
    if (object().getBelow<ExitManager>()) return;
    const bool canAdvertise = !setting("store_address").empty(); // or its download would lead nowhere
    openTemplate(scene == UI_SCENE::UI_PROMOTION_EXIT && canAdvertise ? "UI/exitPromotionUIPrefab"
                                                                      : "UI/exitUIPrefab");
}

void UISpriteMgr::showDamagedSaveMessage()
{
    if (isDamageTold || !SaveData::Instance()->isDamaged()) return;
    isDamageTold = true;
    auto& notice = instantiate<MessagePopupManager>("UI/messagePopupPrefab");
    notice.closesOnBack = true;
    notice.initMessagePopup(
        MESSAGE_POPUP_TYPE::ok,
        hub().isFirstGame
            ? text(
                  "저장 파일이 손상되어\n처음부터 다시 시작해요.\n손상된 파일은 따로 보관해 두었어요.",
                  "Your saved game was damaged,\nso the game starts anew.\nA copy of the file has been kept.")
            : text("저장 파일이 손상되어\n일부 기록이 예전 것이거나 없을 수 있어요.\n손상된 파일은 따로 "
                   "보관해 두었어요.",
                   "Part of your saved game was\ndamaged, and may be older or missing.\nA copy of the file "
                   "has been kept."));
}
