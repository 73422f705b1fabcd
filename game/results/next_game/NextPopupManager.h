#pragma once
#include "game/kit/Popup.h"

struct NextEntry;

// Before a result that an advert is due for, somebody has a tip, a joke or a small gift.
class NextPopupManager : public Popup
{
public:
    void showNextPopup(Callback<> showPopupAd, Callback<> completeClosePopup);
    void showEntry(const NextEntry& entry); // only shows
    void onSelectRewardButton();
    void onSelectNextButton();
    void onCloseInterstitial() { Popup::onSelectClose(); }
    void onSelectClose() override {} // only its button leads on

private:
    Callback<> _showPopupAd;
    Ref<Object> okButton, getReward, rewardItem;
};
