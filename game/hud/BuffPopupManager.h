#pragma once
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"
#include "game/kit/Popup.h"

// Offers ten minutes of a buff for a video.
class BuffPopupManager : public RunPopup
{
public:
    void initBuffPopup(BUFF_ID buffID, Callback<BUFF_ID> activeBuff);

private:
    void onSelectVideoButton();

    BUFF_ID buffID{};
    Callback<BUFF_ID> activeBuff;
};
