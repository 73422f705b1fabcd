#pragma once
#include "engine/visuals.h"
#include "game/kit/Popup.h"

namespace chuseok2021 {

// The picture as far as it is painted, and the one button that it needs now. It is busy while the brush
// moves.
class EventChuseok2021PopupManager : public Popup
{
public:
    void initEventChuseok2021Popup();

private:
    void _updateItemPicture();
    void onSelectRewardButton();
    void _completeClosePopup();
    void _runItemPictureAnimation();

    Ref<Sprite> itemPicture;
    Ref<Object> window, state;
    int _itemRewardRate = 0; // the paintings that are shown
};

}
