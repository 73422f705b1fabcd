#pragma once
#include "game/episodes/dancing_king/StageEffect.h"
#include "game/episodes/dancing_king/rounds.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/widgets.h"
#include "game/screens/episodes/EpisodeHub.h"

namespace dancing_king {

// The hub: a stage that gains lights, dancers and fans with every round, and the judges' desk before it.
class EventDancingkingManager : public EpisodeHub
{
public:
    EventDancingkingManager() : EpisodeHub(EPISODE_ID::DANCINGKING) {}
    void initEventDancingking();
    void frame() override;

private:
    void onSelectPlayButton() override { startRun(costume); }
    void onSelectJudged();
    void onSelectSetting();
    void _showRewardPopup(const Round& round);
    void _completeNextRound();

    void _updateStage();
    void _updateRoundLabel();
    void _updateJudgedButton();

    Ref<Object> stage, roundPanel, judgedUI;
    Ref<StageEffect> effect; // nothing while none is chosen
    float _stageEffectTime = 0;
    Ref<NewEffectManager> settingNewEffect;
};

}
