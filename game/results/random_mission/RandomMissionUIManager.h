#pragma once
#include "engine/object.h"

class Label;

// The target of a run, beside the score; it is announced at the start and judged at the fall.
class RandomMissionUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void frame() override;
    void setRandomMission(int score);
    void hideRandomMission();
    void runResultEffect(int resultScore);
    void runSuccess();
    void runFailed();
    bool isActiveMissionUI() const { return _isActiveMissionUI; }

private:
    void playEffect(std::string_view band, const char* words);
    Routine sweep();

    Ref<Object> missionBg, missionCellBg, randomEffect;
    Ref<Label> scoreLabel;
    Running sweeping;
    int _missionScore = 0;
    bool _isActiveMissionUI = false;
};
