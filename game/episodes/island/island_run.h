#pragma once
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

// The island's run: what lies on its stairs, what the play screen adds, and its result.
namespace island {

extern const std::span<const StairItemRow> stairItems; // meat or branches, and fruits

class EventIslandGameUIManager : public EpisodeHud
{
public:
    void ready() override;

private:
    std::string icon() const override;
};

class LimitedResultUIManager : public EpisodeResult
{
public:
    LimitedResultUIManager() : EpisodeResult(EPISODE_ID::ISLAND) {}
    void initLimitedResultUI(int itemCount);

private:
    void bankFruits();
};

}
