#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace melons {

// The week's seven melons, and the way to today's.
class EventEggPopupManager : public Popup
{
public:
    void initEventEggPopup();
    void onSelectBrokenEggButton();

private:
    void _completeCloseBrokenEggPopup(bool isOpen);

    Ref<Sprite> egg;
};

// Today's melon, to be hit. It takes no touch while it shakes, while a fist lands, or while it bursts.
class EventEggBrokenPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override;

    Callback<bool> completeCloseEventPopup; // true: the egg was opened

private:
    bool isMoving() const { return isShaking || _isHitEffect || _isOpenEgg; }
    void hitEgg();
    Routine runShake();
    void playEffect(std::string_view clip, Vec2 at, Callback<> ended = {});
    void _openEggAnimation();
    void _updateEgg();
    void close(bool isOpen);

    Ref<Object> effects, closeButton;
    Ref<Sprite> egg;
    Ref<Label> descriptionLabel;
    bool isShaking = false, _isHitEffect = false, _isOpenEgg = false;
};

}
