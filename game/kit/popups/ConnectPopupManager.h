#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/Popup.h"

class WaitingLabel;

// Covers the screen while something outside answers. It gives up after a minute; whoever opened it isn't told
// and may still end later.
class ConnectPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void frame() override;
    void showConnectPopup(CONNECT_TYPE type);
    void hideConnectPopup();
    void onSelectClose() override {}

private:
    Ref<WaitingLabel> connectLabel;
    float _nowTime = 0;
};

// The one of the game. Showing or hiding it twice is harmless.
void showConnectPopup(CONNECT_TYPE type);
void hideConnectPopup();
