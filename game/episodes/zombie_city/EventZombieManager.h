#pragma once
#include "game/core/ids/events.h"
#include "game/screens/episodes/EpisodeHub.h"

namespace zombie_city {

// A street full of zombies, and below it one room of the shelter at a time (rooms.h).
class EventZombieManager : public EpisodeHub
{
public:
    EventZombieManager() : EpisodeHub(EPISODE_ID::ZOMBIE) {}
    void initEventZombie();
    void moveRoom(EVENT_ZOMBIE_ROOM_ID roomID);

private:
    void onSelectPlayButton() override;
    void showRoom(EVENT_ZOMBIE_ROOM_ID roomID);
    Routine runMoveBg(EVENT_ZOMBIE_ROOM_ID roomID);

    Ref<Object> cellar, room, roomLayer, roomUI, moveBg;
};

}
