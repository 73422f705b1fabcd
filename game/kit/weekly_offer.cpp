#include "game/core/GameData.h"
#include "game/kit/templates.h"

void GameData::initWeeklyMission()
{
    if (isActiveWeeklyMission()) showUI(UI_TYPE::WEEKLY_SELECT, uiRoot());
}
