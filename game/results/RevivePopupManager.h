#pragma once
#include "game/core/ids/rewards.h"
#include "game/kit/Popup.h"

class Label;
class Sprite;
struct ReviveOffer;

// The last chance of a run: an angel offers to go on for a video or money within eight seconds.
class RevivePopupManager : public Popup
{
public:
    static RevivePopupManager* current(); // nothing while none is shown

    void showRevivePopup(const ReviveOffer& offer);
    void onSelectClose() override { _closeRevivePopup(); }
    void onSelectReviveButton() { reviveCharacter(); } // free, with the starter package
    void onSelectUseMoney();
    void onSelectShop(); // for the money that it costs
    void onSelectShowVideo();
    void onSelectPackageButton();
    void hideReviveVideo();
    void reviveCharacter(); // the run goes on

    void frame() override;

private:
    bool isFree() const;
    void layoutStake(const Layout& scene) const;
    void layoutHearts(const Layout& scene) const;
    void layoutChoices();
    void layoutStarterPackage();
    void layoutAngel();
    void showReviveVideo();
    Callback<> pauseForShop();
    void _closeRevivePopup();

    const ReviveOffer* offer = nullptr;
    Ref<Sprite> timeGuageBar;
    Ref<Label> timeLabel;
    Ref<Object> popup, choices, videoButton, closeButton, starterPackageButton;
    Ref<Object> reviveAnimation, angel; // where the angel hovers, and its figure
    float _reviveTime = 0;              // counted down
    bool _isPauseRevive = false, _isReviveOutAnimation = false, isVideoReady = false;
};
