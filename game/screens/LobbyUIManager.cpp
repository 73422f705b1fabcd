#include "game/screens/LobbyUIManager.h"

#include "engine/layout.h"
#include "engine/world.h"
#include "game/art/interface/names.h"
#include "game/kit/scenes.h"

void LobbyUIManager::layout(Layout& ui)
{
    ui.plate(rgb(0x2d6fb5), {}, {3000, 3000});
    ui.sprite(Kit::logo, {0, 180});
    ui.label(connectLabel, "checking app version", {0, -420}, {.size = 34, .outline = rgb(0x2a1b2e)});
    const Layout panel = ui.group(UpdatePopupPanel, "UpdatePopupPanel");
    panel.shade();
    panel.window(Kit::window, {560, 360});
    panel.button(Kit::buttonGreen, {0, -90}, [this] { connectStore(); },
                 {.size = {300, 100}, .caption = "Update"});
    UpdatePopupPanel->setActive(false);
    after(0.1f, {this, [this] { loadGameScene(); }});
}

// One to three dots that change every 0.2 s.
void LobbyUIManager::frame()
{
    if (_connectTime >= 0.2f) {
        _connectIndex = (_connectIndex + 1) % 4;
        connectLabel->setText("checking app version" +
                              std::string(static_cast<std::size_t>(_connectIndex), '.'));
        _connectTime = 0;
    }
    _connectTime += world().time.delta;
}

void LobbyUIManager::onUpdatePoupPanel() { UpdatePopupPanel->setActive(true); }
void LobbyUIManager::connectStore() {}
void LobbyUIManager::loadGameScene() { world().loadScene(buildGameScene); }
