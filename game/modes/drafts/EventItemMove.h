#pragma once
#include "game/kit/stair_items.h"
#include "game/stage/StairWalker.h"

// Two things to collect that no run puts on its stairs yet.
namespace drafts {

// A grasshopper, who hops ahead twice a second while the climber is near.
class EventItemMove : public StairWalker
{
public:
    void initEventItem();
    void activeItem(int number); // appears on this stair
    void playGetAnimation();
};

extern const StairItemRow goldHammer; // for StageMgr::putItem

}
