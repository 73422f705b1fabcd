#include "game/meta/custom/widgets/openings.h"

#include "game/profile/UserData.h"

namespace custom {

void showPartBox(const BoxLook& box, const Reward& part, Callback<> seen)
{
    showBox(box, {UserData::Instance(), [part, seen] { showRewards({part}, seen); }});
}

}
