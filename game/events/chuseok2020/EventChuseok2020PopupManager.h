#pragma once
#include "game/kit/Popup.h"

namespace chuseok2020 {

// What the player has, over the rabbit's tab or the pig's.
class EventChuseok2020PopupManager : public Popup
{
public:
    enum Page { Rabbit, Pig };
    void initEventChuseok2020Popup(Page first = Rabbit);

private:
    void showPage(int index);

    Ref<Object> window, page;
};

}
