#pragma once
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

// The run that collects stars: small monsters have carried them off onto the stairs.
namespace star_war {

// The monster for a draw of 0…999, which is worth its number plus one; or StairItemRow::nothing.
int monsterFor(int draw, int level);

extern const StairItemRow stairItems[1];

class EventStarWarGameUIManager : public EpisodeHud
{
    std::string icon() const override;
    bool showsComplete() const override { return false; } // stars still buy replays
};

class EventStarWarResultUIManager : public EpisodeResult
{
public:
    EventStarWarResultUIManager() : EpisodeResult(EPISODE_ID::STARWAR) {}
    void initStarWarResult();
};

}
