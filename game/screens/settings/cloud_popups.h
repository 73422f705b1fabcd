#pragma once
#include "game/kit/Popup.h"
#include "game/platform/services/GPGSGameSave.h"

enum class SAVE_POPUP_TYPE { SAVE, LOAD };

// Without a network nothing opens.
void showSavePopup(SAVE_POPUP_TYPE savePopupType);

// Asks before the save is copied to the cloud, or fetched from there.
class SavePopupManager : public Popup
{
public:
    void showPopup(SAVE_POPUP_TYPE type);
    void onSelectYesButton();

private:
    SAVE_POPUP_TYPE savePopupType{};
};

// The cloud's copy is open: asks once more whether it is to take the save's place.
class RestorePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectYesButton();
    void onSelectNoButton();
};

// Tells how a restore goes. Unless it only gives notice, it ends the game: the next start reads the new save.
class RestoreManager : public Popup
{
public:
    void showFace(RestoreFace face);
    void onOkButton();
    void onSelectClose() override { onOkButton(); }

private:
    bool _isNotificationPopup = false;
};
