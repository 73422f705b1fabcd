#pragma once
#include "game/screens/episodes/EpisodeHub.h"

class ClipPlayer;

namespace ghost_house {

// The house from outside: a ghost in each window that is still haunted, and in the yard what they have left
// behind. Its door leads to the room.
class EventGhosthouseManager : public EpisodeHub
{
public:
    EventGhosthouseManager() : EpisodeHub(EPISODE_ID::GHOSTHOUSE) {}
    void initEventGhosthouse();

private:
    void layoutHouse();
    void layoutRewards();
    void runThunderAnimation();
    void onSelectRoom();

    Ref<Object> thunder;
};

}
