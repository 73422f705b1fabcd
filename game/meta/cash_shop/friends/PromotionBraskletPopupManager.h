#pragma once
#include "game/kit/Popup.h"

namespace cash_shop {

// A mission's number is that of the pilot's skin which it gives.
enum class PROMOTION_BRASKLET_MISSION_ID { red, business, bunny, sheriff };

// Our flying game, and the pilots that playing it brings to this one.
class PromotionBraskletPopupManager : public Popup
{
public:
    void initPromotionBraskletPopup();

private:
    void _activeTap(PROMOTION_BRASKLET_MISSION_ID missionID);

    Ref<Object> paper, page;
};

}
