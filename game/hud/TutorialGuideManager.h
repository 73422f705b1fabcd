#pragma once
#include "engine/object.h"

class Label;

// Teaches the two buttons while somebody new climbs: a hand taps the button that the next stair needs, and
// the climber, who starts out shabby, gets better clothes on the way.
class TutorialGuideManager : public Component
{
public:
    static constexpr int goal = 50; // stairs

    void layout(Layout& ui) override;
    void updateTutorialGuide();                       // after every step
    void setActiveTutorialMissionInfo(bool isActive); // what this is about, until the first step
    void removeTutorialGuide();

private:
    void pointAt(bool turn);
    void changeClothes();

    Ref<Object> tutorialGuide, tutorialMissionInfo;
    Ref<Label> whatToDo;
    int tutorialSequence = 1; // the next outfit
    bool isComplete = false;
};
