#pragma once
#include "game/profile/UserData.h"

#include <algorithm>

namespace stage_mode {

constexpr int stageCount = static_cast<int>(STAGE_MODE_ID::STAGE_MAX);
constexpr int mostStars = 3;

// Stages are counted from 0; a save may hold any number.
inline int selectedStage() { return std::clamp<int>(number(user().selectedStageLevel), 0, stageCount - 1); }
inline int highestOpenStage() { return std::clamp(user().StageScore, 0, stageCount - 1); }
inline int starsOf(int stage) { return user().stageModeLevelDic.get(STAGE_MODE_ID{stage}); }

}
