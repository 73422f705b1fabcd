#include "game/online/lobby/entry.h"

#include "game/core/GameData.h"
#include "game/kit/menus.h"
#include "game/kit/templates.h"
#include "game/online/lobby/MatchPopup.h"
#include "game/online/lobby/choices.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/UserData.h"

namespace online {
namespace {

GPGSAccount& account() { return *GPGSAccount::Instance(); }
bool mayPlay() { return account().isLoginGPGS || (account().isGuestLogin && account().isPhotonServer); }

template <class Panel> void closePanel()
{
    if (Panel* panel = uiRoot().getBelow<Panel>()) panel->onSelectClose();
}

// None of them stands twice.
template <class Panel> void renewPanel(std::string_view name)
{
    closePanel<Panel>();
    instantiate<Panel>(name);
}

void closeSignInPanels()
{
    closePanel<MatchServerSelectPopup>();
    closePanel<MatchLoginPopup>();
}

}

bool isNetworkReachable() { return AndroidPluginManager::GetInstance()->isNetworkReachable(); }

void onPlayRealTimeButtonTouch()
{
    if (isNetworkReachable()) openEntry(Entry::online);
}

void onPlayPveEventButtonTouch()
{
    if (hub().isLoading || !isNetworkReachable()) return;
    account().isPhotonServer = true;
    GPGSLogin_PveEvent();
}

void onSelectPveGuideButton()
{
    if (user().getOnOff(ONOFF_ID::IS_NEW_EVENT_PVEMONSTER2)) return onPlayRealTimeButtonTouch();
    openTemplate("PVE/pveGuideUIPrefab");
}

void GPGSLogin() { mayPlay() ? OpenMatchModePanel() : GPGSReLogin(); }

void GPGSReLogin()
{
    const auto ended = [](bool isSignedIn) {
        if (isSignedIn) return GPGSLogin();
        if (account().isPhotonServer) OpenLoginmatchPenel();
    };
    account().tryGameServiceLogin(NEXT_EXCUTE::PVP, {&uiRoot(), ended});
}

void GPGSLogin_PveEvent()
{
    if (mayPlay()) return OpenmatchPanel(ONLINE_MODE::PVE_MONSTER);
    const auto ended = [](bool isSignedIn) {
        if (isSignedIn) GPGSLogin_PveEvent();
    };
    account().tryGameServiceLogin(NEXT_EXCUTE::PVE_EVNET, {&uiRoot(), ended});
}

void GuestLogin()
{
    account().isGuestLogin = true;
    OpenMatchModePanel();
}

void OpenMatchModePanel()
{
    closeSignInPanels();
    renewPanel<MatchModePopup>("matchModeSelectPanel");
}

void OpenmatchPanel(ONLINE_MODE kind)
{
    closeSignInPanels();
    match().chooseMode(kind);
    renewPanel<MatchPopup>("matchPanel");
}

void OpenLoginmatchPenel()
{
    closePanel<MatchServerSelectPopup>();
    renewPanel<MatchLoginPopup>("matchLoginPanel");
}

void OpenServerSelectPanel() { renewPanel<MatchServerSelectPopup>("matchServerSelectPanel"); }

}
