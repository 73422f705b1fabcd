#pragma once
#include "game/kit/Popup.h"

// Asks whether the player wants to leave the game.
class ExitManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectYesButton();
    virtual void onSelectNoButton() { onSelectClose(); }

protected:
    void question(const Layout& window, Vec2 at); // the text and the two buttons below it
};

// The same where another game of ours can be had.
class ExitPromotionPopupManager : public ExitManager
{
public:
    void layout(Layout& ui) override;
    void created() override;
    void onSelectDownloadButton();
    void onSelectNoButton() override; // not before the popup was seen; the back key closes it at any time

private:
    bool _isCompleteOpen = false;
};
