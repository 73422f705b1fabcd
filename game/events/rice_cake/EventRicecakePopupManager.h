#pragma once
#include "game/events/rice_cake/event.h"
#include "game/kit/Popup.h"

namespace rice_cake {

// The treasure as far as it is pieced together, and the way to the mortars. It is busy while a finished
// treasure shines.
class EventRicecakePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventRicecakePopup(); // again after each visit and each treasure
    void onSelectGiftGet();

    bool isOver = getIsCompleteEvent(); // the mortars are closed; a finished treasure can still be claimed

private:
    void onSelectItemComplete();

    Ref<Object> window, progress;
};

}
