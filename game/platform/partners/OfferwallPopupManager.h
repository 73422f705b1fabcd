#pragma once
#include "game/kit/Popup.h"

class Label;

// Crystals for the offers of a partner; a shop opens it as "UI/offerwallPopupPrefab". The partner counts all
// points ever earned and the profile all that were paid, so each is paid once.
class OfferwallPopupManager : public Popup
{
public:
    static inline Ref<OfferwallPopupManager> Instance; // while it is shown

    void layout(Layout& ui) override;
    void shown() override;
    void hidden() override;
    void onSelectClose() override; // not while the points are awaited

    void ShowNstationOfferwall();
    void onSelectNstationGetPoint();
    void UpdateOfferwallPoint(int point);
    void OfferwallErrorMessage(const std::string& error);

private:
    void initOfferwallPopup();
    void endWait();

    Ref<Label> crystalTotalLabel;
    Ref<Object> connectPanel;
    Running patience;
};
