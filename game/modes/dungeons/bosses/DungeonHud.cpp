/*
 * Handles the start and end common to the dungeon fights: it resets the shared dungeonInfo, sends
 * a rehearsal home and decides on a second chance.
 */
#include "game/modes/dungeons/bosses/DungeonHud.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

namespace dungeons {

void DungeonHud::ready()
{
    hub().dungeonInfo.initInfo();
    runMgr().gameUIManager->GameUICoinBg->position.y -= 92; // below the plate and the zombie's track
}

bool DungeonHud::ended()
{
    if (!isRehearsal) return false;
    hub().dungeonInfo.initInfo();
    runMgr().onHomeButtonTouch(false);
    return true;
}

bool DungeonHud::mayRevive() { return !hub().dungeonInfo.isSuccess && isNearlyWon(); }

void DungeonHud::winAfter(float seconds)
{
    // Set before the delay starts, so mayRevive() already refuses while the boss is still falling.
    hub().dungeonInfo.isSuccess = true;
    climber().endRunAfter(seconds);
}

Layout DungeonHud::bossPlate(const Layout& top)
{
    const Layout plate = top.group("bossPlate", {-26, -80});
    plate.sprite("ui_dungeon_plate", {-25, 0}); // it ends before the pause button
    return plate;
}

}
