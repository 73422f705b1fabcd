/*
 * Builds the episode's hub once and then swaps the room below the street. initEventZombie makes
 * the layers and shows the room remembered in hub(); moveRoom later has showRoom replace it behind
 * a black fade. That remembered room also picks the costume when a run starts.
 */
#include "game/episodes/zombie_city/EventZombieManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/zombie_city/opening.h"
#include "game/episodes/zombie_city/rooms.h"
#include "game/episodes/zombie_city/street.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/visuals/sounds.h"

namespace zombie_city {

void EventZombieManager::initEventZombie()
{
    playSound("sound_zombie1");
    layoutStreet(scene());
    scene().sprite("bg_zombiecity_earth", {0, -300});
    scene().group(cellar, "cellar");
    controls().group(roomLayer, "roomLayer");
    addTitle();
    addShareButton();
    addBottomBar();
    // The black plate for runMoveBg, kept inactive outside a fade.
    moveBg = controls().plate(rgb(0x000000), {}, {3000, 3000}).object();
    moveBg->setActive(false);
    showRoom(hub().eventZombieRoomID);
    if (!user().getOnOff(episode.seen)) showCutScene(object(), opening, episode.seen);
}

// Needs cellar and roomLayer, so those layers must exist before the first call. The ID is stored
// at once, since onSelectPlayButton reads it from hub().
void EventZombieManager::showRoom(EVENT_ZOMBIE_ROOM_ID roomID)
{
    hub().eventZombieRoomID = roomID;
    Object& place = renewedGroup(Layout(*this, *cellar), room, "room").root();
    const Layout ui = renewedGroup(Layout(*this, *roomLayer), roomUI, "roomUI");
    const Layout top = ui.edge({0, 1}, "roomTopUI");
    if (storesMaterial(roomID))
        currencyBar(top, {107, -140}, {materialOf(roomID)});
    else
        completeBadge(top, {120, -195});

    Object& buttons = ui.group("buttons").root();
    switch (roomID) {
    case EVENT_ZOMBIE_ROOM_ID::MAIN:
        return place.add<EventZombieMainRoom>().initRoom(*this, buttons);
    case EVENT_ZOMBIE_ROOM_ID::LEFT:
        return place.add<EventZombieLeftRoom>().initRoom(*this, buttons);
    case EVENT_ZOMBIE_ROOM_ID::RIGHT:
        return place.add<EventZombieRightRoom>().initRoom(*this, buttons);
    }
}

void EventZombieManager::moveRoom(EVENT_ZOMBIE_ROOM_ID roomID)
{
    run(&EventZombieManager::runMoveBg, roomID);
}

Routine EventZombieManager::runMoveBg(EVENT_ZOMBIE_ROOM_ID roomID)
{
    constexpr float fadeSeconds = 0.15f;
    setBusy(true);
    moveBg->setActive(true);
    moveBg->alpha = 0;
    world().tweens().fade(*moveBg, 1, fadeSeconds);
    co_await seconds(fadeSeconds);
    // The swap waits until the plate is opaque, so it isn't seen. The hub stays busy for both
    // fades, 0.3 seconds in all, which keeps a second move from starting midway.
    showRoom(roomID);
    world().tweens().fade(*moveBg, 0, fadeSeconds);
    co_await seconds(fadeSeconds);
    moveBg->setActive(false);
    setBusy(false);
}

void EventZombieManager::onSelectPlayButton() { startRun(costumeOf(hub().eventZombieRoomID)); }

}
