#include "game/core/GameData.h"
#include "game/hud/BuffPopupManager.h"
#include "game/kit/claims.h"
#include "game/kit/feature.h"
#include "game/kit/goods_preview.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/kit/popups/MessagePopupManager.h"
#include "game/kit/popups/VideoPassPopupManager.h"
#include "game/localisation/text.h"
#include "game/platform/ConnectPanel.h"
#include "game/platform/test_advert.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/LobbyUIManager.h"
#include "game/screens/UISpriteMgr.h"

// Names for the screens that the run and the kit open by themselves. They show what the player has already.
namespace previews {

void readyRun() { hub().GameManager->onReadyGamePlay(); }

void readyTutorial()
{
    hub().setSelectMode(MODE_ID::TUTORIAL);
    hub().GameManager->initGameManager();
    readyRun();
}

// Over a run that waits for its first step.
template <void (*show)()> void overRun()
{
    readyRun();
    hub().spriteMgr->afterReal(0.1f, {&uiRoot(), show});
}

void offerBuff() { instantiate<BuffPopupManager>("UI/buffPopupPrefab").initBuffPopup(BUFF_ID::gem, {}); }

void askQuestion()
{
    instantiate<MessagePopupManager>("UI/messagePopupPrefab")
        .initMessagePopup(MESSAGE_POPUP_TYPE::yesno, text("계속할까요?", "Do you want to go on?"));
}

void offerVideoPass()
{
    instantiate<VideoPassPopupManager>("UI/videoPassPopup").InitVideoPassPopup(VIDEO_TYPE::buff, {});
}

void offerMap()
{
    const Reward map = Reward::map(hub().SelectMap);
    showBuyPopup(rewardText(map), mapViewPicture(map.mapID), {MONEY_TYPE::GOLD, 20'000}, {});
}

// Nothing is asked, so no answer would end the wait.
template <void (*show)(), void (*hide)()> void waitBriefly()
{
    show();
    hub().spriteMgr->afterReal(6, {&uiRoot(), hide});
}

void showConnecting() { showConnectPopup(CONNECT_TYPE::RESTORE); }

// The real one stands in the start scene and never closes.
struct UpdateGate : Popup
{
    void layout(Layout& ui) override { updateGate(ui); }
};

constexpr TemplateRow templates[] = {
    {.name = "lobby", .preview = [] { changeScreen(UI_SCENE::UI_START); }, .staysOnBack = true},
    {.name = "run", .preview = readyRun},
    {.name = "tutorial", .preview = readyTutorial, .staysOnBack = true},
    {.name = "buff", .preview = overRun<offerBuff>},
    {.name = "question", .preview = askQuestion, .staysOnBack = true},
    {.name = "video-pass",
     .preview = offerVideoPass,
     .sample = [] { user().setTicketCount(TICKET_ID::VIDEOPASS, 3); }},
    {.name = "advert", .preview = [] { showTestVideo({}); }},
    {.name = "buy", .preview = offerMap},
    {.name = "buy-too-dear", .preview = offerMap, .sample = [] { user().coinCount = 118; }},
    {.name = "reward", .preview = [] { showRewards({Reward::gems(30)}); }},
    {.name = "connect", .preview = waitBriefly<showConnecting, hideConnectPopup>, .staysOnBack = true},
    {.name = "connect-server",
     .preview = waitBriefly<showConnectPanel, hideConnectPanel>,
     .staysOnBack = true},
    {.name = "update-gate", .open = addTemplate<UpdateGate>},
};

extern constinit const Feature record{.name = "previews", .templates = templates};

}
