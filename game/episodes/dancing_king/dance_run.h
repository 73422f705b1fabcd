#pragma once
#include "game/core/ids/events.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

// The episode's runs: the ordinary one for dance items and the letters of "dance", and the bonus run that
// those open.
namespace dancing_king {

extern const StairItemRow stairItems[2], bonusItems[1];

void setAllLetters(bool isFound);

class EventDancingkingGameUIManager : public EpisodeHud
{
public:
    void ready() override;
    void frame() override;
    void runDancingkingBonusEffect(DANCINGKING_BONUS_ID letter);

    bool _isGetBonusItem = false; // a run yields one letter at most

private:
    std::string icon() const override;
    bool showsComplete() const override;
    void showLetters();

    Ref<Object> letters;
};

class EventDancingkingResultUIManager : public EpisodeResult
{
public:
    EventDancingkingResultUIManager() : EpisodeResult(EPISODE_ID::DANCINGKING) {}
    void initEventDancingkingResultUI();

private:
    void payBonus();
    void offerBonus();
    void onSelectBonusButton();
};

}
