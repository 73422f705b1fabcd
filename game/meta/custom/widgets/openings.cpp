#include "game/meta/custom/widgets/openings.h"

#include "game/meta/custom/rules/boxes.h"
#include "game/profile/UserData.h"

namespace custom {

void showPartBox(const BoxLook& box, const Reward& part, Callback<> seen)
{
    showBox(box, {UserData::Instance(), [part, seen] { showRewards({part}, seen); }});
}

void initCustomBoxAnimation(Callback<bool> checkCustomTicket, Callback<bool> checkCustomPoint,
                            Callback<> closeRewardPopup)
{
    const auto _completeCustomBoxAnimation = [=, part = openGrantedBox()]() mutable {
        checkCustomTicket.answer(false);
        checkCustomPoint.answer(false);
        showRewards({part}, closeRewardPopup);
    };
    showBox(plainBoxLook, {UserData::Instance(), _completeCustomBoxAnimation});
}

}
