#pragma once
#include "game/kit/Popup.h"
#include "game/modes/adventure/rules/records.h"

namespace adventure {

class FairyPanel;

// The fairy who waits beside the next stage's button, once in an adventure. Her present is added to what the
// adventure has gathered.
class FairyPresent : public Component
{
public:
    void offer(FAIRY_PRESENT kind, Callback<> taken);
    void onSelectFairyPresentButton();
    void onSelectFairyNormalButton() { take(false); }
    void onSelectFairyVideoButton();

private:
    void take(bool isDoubled);

    FAIRY_PRESENT fairypresent{};
    int amount = 0;
    bool isTaken = false;
    Callback<> taken;
    Ref<Object> fairyButton;
    Ref<FairyPanel> fairyPanel;
};

class FairyPanel : public Popup
{
public:
    void initFairyPanel(FairyPresent& fairy, FAIRY_PRESENT kind, int amount);
    void showTaken(bool isDoubled);
    void onSelectClose() override;

private:
    void _completeFairyLoadVideo(bool isComplete);

    bool isTaken = false;
    Ref<Object> plainChoice, videoChoice, plainButton, videoButton, fairyRewardOKButton;
};

}
