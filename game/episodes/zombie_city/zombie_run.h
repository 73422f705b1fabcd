#pragma once
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

// The run collects the material of the room that it was started from.
namespace zombie_city {

extern const StairItemRow stairItems[1];

class EventZombieGameUIManager : public EpisodeHud
{
public:
    void ready() override;

private:
    std::string icon() const override;
    bool showsComplete() const override;

    Ref<Object> bgEffect;
};

class EventZombieResultUIManager : public EpisodeResult
{
public:
    EventZombieResultUIManager() : EpisodeResult(EPISODE_ID::ZOMBIE) {}
    void initZombieResultUI();
};

}
