#pragma once
#include "engine/object.h"

class Label;

// Teaches the two buttons while somebody new climbs: a hand taps the button that the next stair needs, and
// the climber, who starts out shabby, gets better clothes on the way.
class TutorialGuideManager : public Component
{
public:
    static constexpr int goal = 50; // stairs

    // A GUIDE holds the gauge and locks the button that would be wrong; TAP only points.
    enum class TUTORIAL_TYPE { GUIDE, TAP };

    void layout(Layout& ui) override;
    void initTutorialGuide(TUTORIAL_TYPE type);
    void updateTutorialGuide();                       // after every step
    void setActiveTutorialMissionInfo(bool isActive); // what this is about, until the first step
    void hideTutorialGuide() { object().setActive(false); }
    void removeTutorialGuide();
    static void _showGameoverTutorial();         // explains the gauge; after that the guide goes
    static void rewardStair(Object& playScreen); // clothes and the end come without a guide, too

private:
    void pointAt(bool turn);

    Ref<Object> tutorialGuide, tutorialMissionInfo;
    Ref<Label> whatToDo;
    TUTORIAL_TYPE tutorialType = TUTORIAL_TYPE::TAP;
};
