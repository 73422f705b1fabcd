#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace attendance {

// The calendar. It is left once the day is stamped.
class AttendPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void updateAttendPopup();
    void onSelectClose() override; // as its OK button

private:
    void completeOpenPopup() override;
    void showDays();
    void showButton();
    void onGetButtonTouch();
    void completeCheckAnimation();
    void onOkButtonTouch();
    void onSelectClosePopup();

    Ref<Object> attendPopup, days, getButton, okButton;
    Ref<ClipPlayer> attendCheckAnimation, character;
};

}
