#pragma once
#include "game/hud/ModeHud.h"

class RaceTrack;
class StairWalker;

namespace school_race {

// One round. The next follows a win without a result in between.
class EventSchool2022GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void placeActors() override;
    void ready() override;
    void begun() override;
    void runFrame(float seconds) override;
    void goalReached() override;
    bool ended() override;

private:
    void studentStepped();
    void updateSchoolGame2022();

    Ref<RaceTrack> track;
    Ref<Object> stageInfoBg;
    Ref<StairWalker> student;
    float sinceUpdate = 0;
    bool isWon = false;
};

}
