#include "game/hud/ModeHud.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/ScrollingMap.h"

GameMgr& ModeHud::runMgr() { return *hub().GameManager; }
StageMgr& ModeHud::staircase() { return *runMgr().stageManager; }
PlayerMove& ModeHud::climber() { return *runMgr().playerMove; }

Object& ModeHud::addActor(std::string_view name, int order) { return staircase().addActor(name, order); }
Object& ModeHud::addProp(std::string_view name, Vec2 place)
{
    return runMgr().scrollingMap->addProp(name, place);
}

Layout ModeHud::behindButtons() { return {*this, *runMgr().gameUIManager->modeBehind}; }
Layout ModeHud::overButtons() { return {*this, *runMgr().gameUIManager->modeOver}; }

bool ModeHud::ticks(float seconds)
{
    sinceTick += seconds;
    if (sinceTick <= 0.05f) return false;
    sinceTick = 0;
    return true;
}

ModeHud* runningHud() { return hub().GameManager ? hub().GameManager->modeHud() : nullptr; }
