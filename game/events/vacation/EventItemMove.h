#pragma once
#include "game/kit/stair_items.h"
#include "game/stage/StairWalker.h"

namespace vacation {

// A grasshopper, who hops ahead twice a second while the climber is near. Whoever reaches his stair has him.
class EventItemMove : public StairWalker
{
public:
    void activeItem(int number); // appears on this stair
    void playGetAnimation();
    void frame() override;

private:
    bool isActiveItem = false;
};

extern const StairItemRow grasshoppers;

}
