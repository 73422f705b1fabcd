#pragma once
#include "engine/layout.h"
#include "game/events/christmas2021/event.h"

class ClipPlayer;

namespace christmas2021 {

struct EventChristmas2021BgData
{
    EVENT_CHRISTMAS2021_BG_ID bgID;
    Vec2 position; // from the middle of the room
};

// One thing in the room, broken or repaired. It takes a touch only while the hammer marks it.
class EventChristmas2021BgManager : public Component
{
public:
    // `marks` lies over the room's darkness; hammer and effect go there.
    void initEventChristmas2021Bg(const EventChristmas2021BgData& data, Object& marks, Callback<> selected);
    void setActiveBg(bool isRepaired);
    void showRepairAnimation(bool isShown);
    bool isMarked() const;
    void runEffectAnimation(Callback<> completeRepair);

    EVENT_CHRISTMAS2021_BG_ID bgID{};

private:
    Ref<ClipPlayer> picture, effectAnimation;
    Ref<Button> repairAnimation;
};

}
