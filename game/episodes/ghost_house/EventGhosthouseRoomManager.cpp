/*
 * Keeps one screen in either of two states: the search, or a ghost that is out, with its gauge and
 * rewards. RoomSearch answers with an item, onFound records it and plays the ghost's entrance, and
 * the end of that clip leads to checkReward. A visit that begins with a haunted item goes there at
 * once. An empty ghostUI means that no ghost can be chased yet.
 */
#include "game/episodes/ghost_house/EventGhosthouseRoomManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/ghost_house/RoomSearch.h"
#include "game/episodes/ghost_house/gauges.h"
#include "game/episodes/ghost_house/rules.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/screens/launchers.h"
#include "game/visuals/sounds.h"

namespace ghost_house {

void EventGhosthouseRoomManager::initEventGhosthouseRoom()
{
    scene().group("search").root().add<RoomSearch>().initRoomSearch(
        {this, [this](EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID) { onFound(itemID); }});
    ghost = scene().group("ghost", {0, 50}).root().add<ClipPlayer>();
    ghost->object().scale = {4.0f / 3, 4.0f / 3};
    ghost->object().setActive(false);

    addTitle();
    const auto mayPlay = [this] { return canChase(); };
    addBottomBar({.isAllowed = mayPlay, .offersVideo = mayPlay});
    // This fills searchUI, which checkReward hides, so the panel has to exist before the check
    // below.
    ghostCountPanel(topEdge().group(searchUI, "searchUI"), {0, -140});
    if (hauntedItem())
        checkReward();
    else if (ghostsLeft() == 0)
        controls().label(text("조용하네요. 유령은 모두 떠났어요.", "All quiet. The last ghost has gone."),
                         {0, -400}, within(Type::onPicture, {640, 40}));

    Object& moveBg = Layout(*this).plate(rgb(0x000000), {}, {3000, 3000}).object();
    moveBg.setOrder(1);
    // Busy until the black plate has faded: closing and taking rewards are refused for those 0.35
    // seconds.
    setBusy(true);
    world().tweens().fade(moveBg, 0, 0.35f, {}, {this, [this, &moveBg] {
                                                     moveBg.destroy();
                                                     setBusy(false);
                                                 }});
}

void EventGhosthouseRoomManager::playGhost(std::string_view state, Callback<> ended)
{
    ghost->object().setActive(true);
    ghost->play("episode_ghosthouse_room_" + std::string(currentGhost().name) + std::string(state),
                std::move(ended));
}

void EventGhosthouseRoomManager::onFound(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID)
{
    // Recorded first, since the clip and the panel after it are both chosen from the ghost's
    // state.
    findGhost(itemID);
    playSound("sound_ghosthouse_find");
    playGhost("_on", {this, [this] { checkReward(); }});
}

void EventGhosthouseRoomManager::checkReward()
{
    searchUI->setActive(false);
    playGhost(isRewardDue() ? "_damage" : "_idle");

    // The HP run out to the left, past the first reward and towards the last.
    const Layout ui = renewedGroup(controls(), ghostUI, "ghostUI", {20, -230});
    ghostGauge(ui, {});
    const auto stateOf = [](bool isNext) {
        return isNext && isRewardDue() ? RewardState::Due : RewardState::Waiting;
    };
    const bool isHalfTaken = halfTaken.get() != 0;
    for (const bool isHalf : {true, false}) {
        const float x = isHalf ? 0 : 10 - EventGhosthouseGuageManager::width / 2;
        ui.sprite("bg_ghosthouse_pin", {x, -38});
        // With halfTaken 0 the half cell is next (true != false) and the last one waits; with 1
        // the half shows Taken and the last is next (false != true).
        rewardCell(ui, isHalf ? currentGhost().half : currentGhost().last, {x, -116},
                   isHalf && isHalfTaken ? RewardState::Taken : stateOf(isHalf != isHalfTaken));
    }
    if (isRewardDue())
        completeButton(
            ui, {188, -116}, text("받기", "Get"), [this] { onSelectRewardButton(); }, "reward");
}

void EventGhosthouseRoomManager::onSelectRewardButton()
{
    if (isBusy() || object().isDying()) return;
    const std::optional<Reward> reward = takeReward();
    if (!reward) return;
    // Without a haunted item after the take there is no panel to rebuild, so the room closes.
    hauntedItem() ? checkReward() : onSelectClose();
    showRewards({*reward});
}

// False during the search and the entrance clip, as ghostUI is made in checkReward; false too
// while a reward is due.
bool EventGhosthouseRoomManager::canChase() const { return ghostUI && !isRewardDue(); }

void EventGhosthouseRoomManager::onSelectPlayButton()
{
    if (!canChase()) return;
    chainLevel.set(0);
    startRun(costume);
}

void EventGhosthouseRoomManager::onSelectClose()
{
    if (isBusy() || object().isDying()) return;
    flushSave();
    Popup::onSelectClose();
    showEpisode(episode.id);
}

}
