#include "engine/app.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/SaveData.h"
#include "game/screens/MessagePopupManager.h"
#include "game/screens/PauseManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/switches.h"

void UISpriteMgr::showPausePopup() { instantiate<PauseManager>("UI/pauseUIPrefab"); }

// The result stays until its buttons are there, and the tutorial decides itself when one may leave.
void UISpriteMgr::leaveResult()
{
    GameData& hub = *GameData::Instance();
    if (hub.SelectMode == MODE_ID::TUTORIAL) return;
    if (hub.SelectMode != MODE_ID::NORMAL) hub.setSelectMode(MODE_ID::NORMAL);
    hub.UIScene = UI_SCENE::UI_START;
    hub.ChangeUI = true;
}

namespace {
class SettingPopup : public Popup
{
public:
    void layout(Layout& ui) override
    {
        switchRows(titledWindow(ui, {560, 420}, text("설정", "Settings")), {0, 80}, 480);
    }
    void onSelectClose() override
    {
        SaveData::Instance()->updateSaveData();
        object().destroy();
    }
};

class ExitPopup : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window = titledWindow(ui, {580, 380}, text("게임 종료", "Leave the game"));
        window.label(text("오늘은 여기까지 오를까요?", "Enough climbing for now?"), {0, 40},
                     within(Type::words, {500, 120}));
        buttonRow(window, {0, -100}, 480,
                  {{text("종료", "Quit"), [] { leave(); }, Kit::buttonGrey, {}, "quit"},
                   {text("더 오르기", "Stay"), [this] { onSelectClose(); }, Kit::buttonGreen, {}, "stay"}});
    }

private:
    static void leave()
    {
        SaveData::Instance()->updateSaveData();
        quit();
    }
};
}

void UISpriteMgr::showSettingUI() { instantiate<SettingPopup>("UI/settingUIPrefab"); }
void UISpriteMgr::showExitPopup() { instantiate<ExitPopup>("UI/exitUIPrefab"); }

void UISpriteMgr::showDamagedSaveMessage()
{
    if (isDamageTold || !SaveData::Instance()->isDamaged()) return;
    isDamageTold = true;
    instantiate<MessagePopupManager>("UI/messagePopupPrefab")
        .initMessagePopup(
            MESSAGE_POPUP_TYPE::ok,
            text("저장된 기록이 손상되어 일부를 불러오지 못했어요. 손상된 파일은 따로 보관했습니다.",
                 "Part of your saved game was damaged and couldn't be loaded. A copy of the "
                 "damaged file has been kept."));
}
