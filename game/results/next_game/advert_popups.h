#pragma once
#include "game/kit/Popup.h"

class Label;

// Thanks for the video of the result screen, with the gems that it has brought.
class VideoRewardPopupManager : public PopupUI
{
public:
    void layout(Layout& ui) override;
    void showPopup() override { object().setActive(true); }
};

// A short wait, near whose end an advert is asked for.
class WaitPopupManager : public Component
{
public:
    void layout(Layout& ui) override;
    void showWaitPopup(Callback<> showPopupAd, Callback<> completeWaitPopup);
    void completeShowWaitPopup();
    bool isActiveWaitPopup() const { return _isActiveWaitPopup; }
    void frame() override;

private:
    Ref<Label> waitText;
    Callback<> _showPopupAd, _completeWaitPopup;
    float _nowTime = 0, _textAniTime = 0;
    std::size_t _textAniIndex = 0;
    bool _isActiveWaitPopup = false;
};
