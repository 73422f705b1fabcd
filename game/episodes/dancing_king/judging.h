#pragma once
#include "engine/clip_player.h"
#include "game/episodes/dancing_king/rounds.h"
#include "game/kit/ScenePopup.h"

namespace dancing_king {

// The three judges give their verdicts one after the other. Nothing cuts it short; it ends by itself.
class EventDancingkingJudgedManager : public ScenePopup
{
public:
    void layout(Layout& ui) override;
    void initEventDancingkingJudge(DancingkingStatus paid); // by each judge; 0: not pleased
    void onSelectClose() override {}

private:
    Routine _runJudge(DancingkingStatus paid);
    void giveVerdict(std::size_t judge, int paid);
    void showResult(const DancingkingStatus& paid);
    void _completeJudge();

    Ref<Object> judgeUI, light;
    Ref<Label> resultText;
    std::array<Ref<ClipPlayer>, judgeCount> characters;
};

// What a round has won.
class EventDancingkingRewardUIManager : public Popup
{
public:
    void initEventDancingkingRewardUI(const Round& round);
};

}
