#pragma once
#include "engine/object.h"

// The start scene: it waits for the version gate and says so.
class LobbyUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void started() override;

    void onUpdatePoupPanel();   // the server knows a newer version
    static void connectStore(); // where that can be had
    void loadGameScene();

private:
    Ref<Object> UpdatePopupPanel;
};

// The window that asks for the newer version.
void updateGate(const Layout& ui);

// Loads the game scene. The start scene's picture stays until there is something to see behind it.
void openGameScene(World& world);
