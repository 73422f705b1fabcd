#pragma once
#include "game/stage/StairWalker.h"

#include <vector>

// Somebody who flees up the stairs, never more than eleven ahead, and tires a little on the way. Whoever
// reaches his stair has caught him: he falls, and two seconds later the run ends (ModeHud::ended).
//
//     placeActors:  ghost = addActor("ghost", 5).add<StairChaser>();
//                   ghost->dress("ghost"); ghost->standOn(6);
//     ready:        ghost->startChase({.seconds = 0.2f, .slowing = 0.005f}, hub().ghostInfo.isCatch);
//     begun:        ghost->standOn(10);
//     step:         if (ghost->updateCatch()) …
class StairChaser : public StairWalker
{
public:
    struct Pace
    {
        float seconds = 0; // for each stair
        float slowing = 0; // added at the start and every fifty stairs, up to stair 400
    };

    void startChase(const Pace& given, bool& caught); // `caught` is a flag of the hub, and is cleared now
    bool updateCatch();                               // after each right press; true when he is caught by it

    int caughtOrder = 90; // he falls before everybody

private:
    void turnComes() override;

    Pace pace;
    std::vector<float> speedList; // all paces that he has had
    bool* isCatch = nullptr;
};

// The ghost of the event mode.
class VirginghostMove : public StairChaser
{
public:
    void initVirginghost();
};
