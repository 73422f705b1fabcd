/*
 * Compares the day last seen with the profile's on each frame and calls begun once they differ and
 * the screen is free. A change that comes while the screen is covered or touched isn't lost,
 * because day is only moved on together with the call.
 */
#include "game/kit/new_day.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/profile/UserData.h"

namespace {
class NewDayWatch : public Component
{
public:
    std::function<void()> begun;

    void frame() override
    {
        if (day == user().updateAccessDate || !isInFront()) return;
        day = user().updateAccessDate;
        begun();
    }

private:
    bool isInFront() const
    {
        if (object().isDying() || world().input().isTouched()) return false;
        const auto* popup = object().getAbove<Popup>();
        return !popup || (!popup->isBusy() && !popup->isCovered());
    }

    int day = user().updateAccessDate;
};
}

void onNewDay(Object& screen, std::function<void()> begun)
{
    screen.add<NewDayWatch>().begun = std::move(begun);
}
