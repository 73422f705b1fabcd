/*
 * Moves a grasshopper along the stairs and gives him to the player once his lead is gone.
 * activeItem arms him, frame tests the lead after the base class has had its turn, and
 * playGetAnimation ends him.
 */
#include "game/events/vacation/EventItemMove.h"

#include "engine/clip_player.h"
#include "game/kit/stair_event.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace vacation {

void EventItemMove::activeItem(int number)
{
    dress("grasshopper");
    standOn(number);
    isActiveItem = true;
    interval = 0.5f;
    waitsAtLead = 11;
}

void EventItemMove::playGetAnimation()
{
    // Cleared first, so a frame that runs while the animation still plays doesn't add a second
    // item.
    isActiveItem = false;
    interval = 0;
    anim().play("grasshopper_get", {this, [this] { object().destroy(); }});
    playSound("sound_bonus");
}

void EventItemMove::frame()
{
    StairWalker::frame();
    if (!isActiveItem || lead() > 0) return;
    playGetAnimation();
    addEventItems(1);
}

namespace {
// He moves, so he is no item of the staircase.
int placeGrasshopper(StageMgr& stage, const NewStair& stair)
{
    stage.addActor("grasshopper", 9).add<EventItemMove>().activeItem(stair.count - 1);
    return StairItemRow::nothing;
}
}

constexpr StairItemRow grasshoppers{
    .order = 50, .from = 21, .firstDraw = 160, .lastDraw = 181, .choose = placeGrasshopper};

}
