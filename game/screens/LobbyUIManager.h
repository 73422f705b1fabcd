#pragma once
#include "engine/object.h"

#include <functional>

class Label;

// The start scene: it waits for the version gate and says so.
class LobbyUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void started() override;
    void frame() override;

    void onUpdatePoupPanel();   // the server knows a newer version
    static void connectStore(); // where that can be had
    void loadGameScene();

private:
    Ref<Label> connectLabel;
    Ref<Object> UpdatePopupPanel;
    std::string _text;
    int _connectIndex = 0;
    float _connectTime = 0;
};

// The window that asks for the newer version.
void updateGate(const Layout& ui);

// Loads the game scene. The start scene's picture stays until there is something to see behind it.
void openGameScene(World& world);
