#include "game/stage/StageMgr.h"

void StageMgr::removeStage() {}
void StageMgr::initItems() {}
void StageMgr::_createCoin(Object&, bool) {}
void StageMgr::getCoin() {}
