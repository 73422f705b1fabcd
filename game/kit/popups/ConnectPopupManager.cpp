/*
 * Shows a waiting cover with a flying letter and takes it away when told to or after a time limit.
 * The free functions own the single instance through connectPopup, while the member functions only
 * switch its object on and off.
 */
#include "game/kit/popups/ConnectPopupManager.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/popups/pictures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"

constexpr float MAX_DISCONNECT_TIME = 60;

void ConnectPopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window = ui.group("window");
    window.window(Kit::window, {500, 370});
    flyingLetter(window, {0, 42});
    connectLabel = window.label("", {0, -108}, within(Type::heading, {420, 60})).object().add<WaitingLabel>();
}

void ConnectPopupManager::showConnectPopup(CONNECT_TYPE type)
{
    connectLabel->setWords(type == CONNECT_TYPE::RESTORE ? text("아이템 지급 중", "restoring") : "connect");
    _nowTime = 0;
    object().setActive(true);
}

void ConnectPopupManager::hideConnectPopup() { object().setActive(false); }

// The waiting goes on while the game's time stands still.
void ConnectPopupManager::frame()
{
    if (_nowTime >= MAX_DISCONNECT_TIME) {
        // This is the member function, so the object is only switched off; connectPopup still
        // holds it until the free hideConnectPopup destroys it.
        hideConnectPopup();
        return AndroidPluginManager::GetInstance()->AndroidMessageBoxWithLanguage(
            currentLanguage(), TRANSLATE_MESSAGE_TYPE::NETWORK_ERROR);
    }
    _nowTime += world().time.realDelta;
}

static Ref<ConnectPopupManager> connectPopup;

// Made anew each time, so that it lies over whatever has opened since.
void showConnectPopup(CONNECT_TYPE type)
{
    // Removes the former popup first, or its reference would be overwritten and nothing here could
    // destroy it.
    hideConnectPopup();
    connectPopup = instantiate<ConnectPopupManager>("UI/connectPopup");
    connectPopup->showConnectPopup(type);
}

void hideConnectPopup()
{
    if (!connectPopup) return;
    connectPopup->hideConnectPopup();
    // The reference is emptied as the object goes, so a second call stops at the test above.
    std::exchange(connectPopup, nullptr)->object().destroy();
}
