#include "game/modes/drafts/EventItemMove.h"

#include "engine/clip_player.h"
#include "game/visuals/sounds.h"

namespace drafts {

void EventItemMove::initEventItem()
{
    dress("grasshopper");
    interval = 0;
    object().scale = {1, 1};
    anim().play(clips.idle);
    object().setActive(false);
}

void EventItemMove::activeItem(int number)
{
    standOn(number);
    interval = 0.5f;
    waitsAtLead = 11;
}

void EventItemMove::playGetAnimation()
{
    interval = 0;
    anim().play("grasshopper_get", {this, [this] { initEventItem(); }});
    playSound("sound_bonus");
}

constexpr StairItemKind hammerKinds[] = {{"event_fist", "", "sound_bonus", {0, -0.6f}}};
constinit const StairItemRow goldHammer{.atMost = 1, .kinds = hammerKinds};

}
