#include "game/stage/StairChaser.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

void StairChaser::startChase(const Pace& given, bool& caught)
{
    pace = given;
    interval = given.seconds;
    waitsAtLead = 11;
    speedList.clear();
    isCatch = &caught;
    caught = false;
}

// Any pace that he has had, but the newest.
void StairChaser::turnComes()
{
    if (speedList.empty()) return;
    const int index = world().random.range(0, static_cast<int>(speedList.size()) - 1);
    interval = speedList[static_cast<std::size_t>(index)];
}

bool StairChaser::updateCatch()
{
    constexpr float fallSeconds = 2;
    if (!isCatch || *isCatch) return false;
    const int left = hub().StaircaseCount - 1;
    if (left <= 400 && left % 50 == 0) speedList.push_back(pace.seconds += pace.slowing);
    if (lead() >= 1) return false;

    *isCatch = true;
    object().setOrder(caughtOrder);
    fallAway(fallSeconds);
    hub().GameManager->playerMove->endRunAfter(fallSeconds);
    return true;
}

void VirginghostMove::initVirginghost()
{
    dress("virginghost");
    clips.drop = "virginghost_eventmode_drop";
    object().setOrder(5);
    caughtOrder = 7;
    standOn(stair());
}
