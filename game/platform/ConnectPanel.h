#pragma once
#include "game/kit/Popup.h"

// Takes every touch and key while the store or a server is asked. Whoever shows it sees to it that the wait
// ends.
class ConnectPanel : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override {}
};

// The one that questions to the game server share. Showing or hiding it twice is harmless.
void showConnectPanel();
void hideConnectPanel();
