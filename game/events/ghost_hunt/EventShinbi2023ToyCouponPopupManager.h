#pragma once
#include "game/kit/Popup.h"

namespace ghost_hunt {

enum class POPUP_LIST { toy, coupon };

// The partner's two pages: its toy shop, and a coupon for its game.
class EventShinbi2023ToyCouponPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initPopUp(POPUP_LIST popupList);

private:
    Ref<Object> pages;
};

}
