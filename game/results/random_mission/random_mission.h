#pragma once
#include "engine/object.h"

// Now and then a run in the infinite mode has a target, which earns an item for the character mission.

constexpr int randomMissionDone = 1000; // CHARMISSION_RANDOM, once its target was reached

bool _checkRandomMission(Object& playScreen); // as a run is readied; true when it has drawn a target
void showRandomMissionResult();               // as the climber falls
void learnRandomMission();                    // one that was reached waits for its reward
void forgetRandomMission();                   // its target goes with a run that has no result

// Grants and stores the reward, and shows it then.
void _showRandomRewardPopup(Callback<> completeClose);
