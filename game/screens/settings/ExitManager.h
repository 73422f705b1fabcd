#pragma once
#include "game/kit/Popup.h"

// Asks whether the player wants to leave the game, and offers to save it in the cloud first.
class ExitManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectYesButton();
    virtual void onSelectNoButton() { onSelectClose(); }
    virtual void onSelectSaveButton();

protected:
    // Each builds around its place.
    void savePanel(const Layout& window, float y);
    void question(const Layout& window, float y);
};

// The same with another game of ours. Somebody who has come back on a second day is also offered to save.
class ExitPromotionPopupManager : public ExitManager
{
public:
    void layout(Layout& ui) override;
    void created() override;
    void onSelectDownloadButton();
    // Not before the popup was seen; the back key closes it at any time.
    void onSelectNoButton() override;
    void onSelectSaveButton() override;

private:
    void promotionPanel(const Layout& panel);
    bool _isCompleteOpen = false;
};
