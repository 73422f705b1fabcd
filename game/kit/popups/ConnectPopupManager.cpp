#include "game/kit/popups/ConnectPopupManager.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"

constexpr float MAX_DISCONNECT_TIME = 60;

void ConnectPopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window = ui.group("window");
    window.window(Kit::window, {480, 180});
    window.label(connectLabel, "", {0, 6}, within(Type::heading, {420, 120}));
}

void ConnectPopupManager::showConnectPopup(CONNECT_TYPE type)
{
    _text = type == CONNECT_TYPE::RESTORE ? text("아이템 지급 중", "restoring") : "connect";
    connectLabel->setText(_text);
    _nowTime = 0;
    object().setActive(true);
}

void ConnectPopupManager::hideConnectPopup() { object().setActive(false); }

// The waiting goes on while the game's time stands still.
void ConnectPopupManager::frame()
{
    if (_nowTime >= MAX_DISCONNECT_TIME) {
        hideConnectPopup();
        return GameData::Instance()->showMessageBox(MESSAGE_TYPE::NETWORK_ERROR);
    }
    if (_connectTime >= 0.2f) {
        _connectIndex = (_connectIndex + 1) % 4;
        connectLabel->setText(_text + std::string(static_cast<std::size_t>(_connectIndex), '.'));
        _connectTime = 0;
    }
    _connectTime += world().time.realDelta;
    _nowTime += world().time.realDelta;
}
