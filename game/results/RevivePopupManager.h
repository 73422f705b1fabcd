#pragma once
#include "game/core/ids/rewards.h"
#include "game/kit/Popup.h"

class ClipPlayer;
class Sprite;
struct ReviveOffer;

// The last chance of a run: go on for a video or money within eight seconds, or give up.
class RevivePopupManager : public Popup
{
public:
    static RevivePopupManager* current(); // nothing while none is shown

    void showRevivePopup(const ReviveOffer& offer);
    void onSelectClose() override { _closeRevivePopup(); }
    void onSelectReviveButton() { reviveCharacter(); } // free, with the starter package
    void onSelectUseMoney();
    void onSelectShowVideo();
    void reviveCharacter(); // the run goes on

    void frame() override;

private:
    void layoutScore(const Layout& window, float y) const;
    void layoutChoices(const Layout& window, bool isFree);
    void completeLoadVideo(bool isLoaded);
    void _closeRevivePopup();

    const ReviveOffer* offer = nullptr;
    Ref<Sprite> timeGuageBar;
    Ref<Label> timeLabel, missingLabel;
    Ref<Object> videoButton, popup;
    float _reviveTime = 0; // counted down
    bool _isPauseRevive = false, _isReviveOutAnimation = false;
};
