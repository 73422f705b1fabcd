/*
 * Shows a window with three moving dots while the game waits, and keeps one shared panel that can
 * be shown in one place and hidden in another.
 */
#include "game/platform/ConnectPanel.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"

static Ref<Object> sharedPanel;

void ConnectPanel::layout(Layout& ui)
{
    ui.shade(0.45f);
    const Layout window = ui.group("window");
    window.window(Kit::windowDark, {340, 170});
    window.label(text("연결 중", "Connecting"), {0, -34}, within(Type::onPicture, {290, 44}));
    for (const float place : {0.0f, 1.0f, 2.0f}) {
        // Places 0, 1 and 2 give x = -48, 0 and 48, and delays of 0, 0.12 and 0.24 seconds, so the
        // dots move one after another.
        Object& dot = window.sprite(Kit::dotOn, {(place - 1) * 48, 20}).object();
        world().tweens().move(dot, dot.position + Vec2{0, 20}, 0.3f,
                              {.ease = Ease::InOut, .delay = place * 0.12f, .real = true, .repeats = -1});
    }
}

void showConnectPanel()
{
    if (!sharedPanel) sharedPanel = instantiate<ConnectPanel>("ConnectPanel").object();
}

void hideConnectPanel()
{
    // The shared reference is emptied before the panel is destroyed, so a second call finds null.
    if (const Ref<Object> panel = std::exchange(sharedPanel, nullptr)) panel->destroy();
}
