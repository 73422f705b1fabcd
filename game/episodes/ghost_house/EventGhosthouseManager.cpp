/*
 * Builds the yard in front of the haunted house, where the player sees how far the episode has
 * come and goes inside. Progress is only read here: the windows follow catchCount, and the graves
 * follow which rewards are owned. The thunder keeps itself going through callbacks for as long as
 * the screen lives. Going inside fades to black, destroys this screen and opens the room's
 * template.
 */
#include "game/episodes/ghost_house/EventGhosthouseManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/ghost_house/EventGhosthouseRoomManager.h"
#include "game/episodes/ghost_house/gauges.h"
#include "game/episodes/ghost_house/opening.h"
#include "game/episodes/ghost_house/rules.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

namespace ghost_house {
namespace {

constexpr Vec2 houseFoot{0, -150};
// From the foot of the house, in the order in which their ghosts leave.
constexpr Vec2 houseWindows[] = {{-216, 90},  {216, 90},  {-120, 90}, {120, 90}, {-216, 225}, {216, 225},
                                 {-120, 225}, {120, 225}, {0, 225},   {0, 342},  {0, 456}};

}

void EventGhosthouseManager::initEventGhosthouse()
{
    // Has to come before runThunderAnimation, which draws into the thunder group made here.
    layoutHouse();
    layoutRewards();
    runThunderAnimation();
    addTitle();
    addShareButton();
    ghostCountPanel(topEdge(), {0, -140});

    const Layout bar = controls().edge({0, -1}, "bar", {0, 90});
    roundButton(
        bar, Kit::roundBlue, Kit::home, {-230, 0}, [this] { onSelectClose(); }, {}, "home");
    bar.button(Kit::buttonPurple, {60, 0}, [this] { onSelectRoom(); },
               {.size = {400, 120},
                .caption = text("들어가기", "Go inside"),
                .captionSize = 40,
                .name = "room",
                .main = true});
    // Shown last, once the yard is complete, and only while the flag for having seen it is off.
    if (!user().getOnOff(episode.seen)) showCutScene(object(), opening, episode.seen);
}

void EventGhosthouseManager::layoutHouse()
{
    scene().sprite("bg_ghosthouse_yard", {});
    scene().group(thunder, "thunder", {-250, 400});
    const Layout house = scene().group("house", houseFoot);
    house.sprite("bg_ghosthouse_house", {});
    int index = 0;
    for (const Vec2 at : houseWindows) {
        // The first catchCount windows are free of their ghosts: with 4 caught, windows 0 to 3 are
        // switched on and the other 7 stay haunted. The random speeds keep the clips from running
        // in step.
        const bool isHaunted = index++ >= catchCount.get();
        clipSprite(house, isHaunted ? "bg_ghosthouse_window" : "bg_ghosthouse_window_on", at).speed =
            world().random.range(0.6f, 1.3f);
    }
    characterFigure(house, *costume.character, costume.skinIndex, {70, -50}, 1);
}

// Each reward stands on the grave of the ghost who left it. The last one the businessman wears.
void EventGhosthouseManager::layoutRewards()
{
    grid(scene(), 10, 5, {136, 118}, {0, -265}, [](const Layout& cell, int index) {
        const Reward& reward = ghosts()[static_cast<std::size_t>(index)].last;
        // The cast to void drops the sprite, so that this early return agrees with the end of the
        // lambda, which returns nothing.
        if (!isOwned(reward)) return void(cell.sprite("bg_ghosthouse_grave", {0, -6}));
        cell.sprite("bg_ghosthouse_grave_on", {0, -36});
        fittedSprite(cell.group("rewardBadge"), rewardPicture(reward), {0, 14}, {100, 96});
    });
}

void EventGhosthouseManager::runThunderAnimation()
{
    // The next flash is asked for when this one has ended and 3 more seconds have passed, so two
    // never overlap and the calls don't nest.
    showEffect(Layout(*this, *thunder), "episode_ghosthouse_bg_thunder", {},
               {this, [this] {
                    after(3, {this, [this] { runThunderAnimation(); }});
                }});
}

void EventGhosthouseManager::onSelectRoom()
{
    // A second press during the fade stops here. Busy isn't cleared again, because the screen is
    // destroyed when the fade ends.
    if (isBusy() || object().isDying()) return;
    setBusy(true);
    playSound("sound_ghosthouse_door");
    // The plate starts out transparent and is far larger than the layout, so that its edges stay
    // out of sight as it darkens over one second.
    Object& moveBg = controls().plate(rgb(0x000000), {}, {3000, 3000}).object();
    moveBg.alpha = 0;
    world().tweens().fade(moveBg, 1, 1, {.ease = Ease::Linear}, {this, [this] {
                                                                     object().destroy();
                                                                     openTemplate(roomPath);
                                                                 }});
}

}
