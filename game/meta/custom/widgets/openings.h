#pragma once
#include "game/kit/boxes.h"

namespace custom {

constexpr BoxLook plainBoxLook{"custom_box"}, ticketBoxLook{"custom_ticketbox"},
    hiddenBoxLook{"custom_hiddenbox"}, pointBoxLook{"custom_pointbox"}, petBoxLook{"petcustom_box"};

// The box opens and shows a part that was granted before; `seen` runs when that has been closed.
void showPartBox(const BoxLook& box, const Reward& part, Callback<> seen);

// The free box of attendance and missions; by itself it earns neither a ticket nor points. An opener that
// wants to count it is told, once it has opened, whether a ticket was used: never.
void initCustomBoxAnimation(Callback<bool> checkCustomTicket, Callback<bool> checkCustomPoint,
                            Callback<> closeRewardPopup);

}
