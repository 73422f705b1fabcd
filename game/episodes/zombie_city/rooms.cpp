/*
 * Gives the three rooms their common frame: building and rebuilding the layout, the block on
 * buttons, wall and floor with a flickering light, hints, arrows and the reward button. initRoom
 * has to run first, since refresh draws into the layer it stores. From then on each refresh renews
 * the scene and the panel and has the room's own layoutRoom fill them.
 */
#include "game/episodes/zombie_city/rooms.h"

#include "engine/world.h"
#include "game/episodes/zombie_city/EventZombieManager.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/hub_parts.h"

namespace zombie_city {

void ShelterRoom::initRoom(EventZombieManager& city, Object& layer)
{
    shelter = city;
    uiLayer = layer;
    // Made once, outside the groups that refresh renews, and ordered above them.
    Layout(*this).group(effects, "effects").root().setOrder(1);
    refresh();
}

void ShelterRoom::refresh()
{
    const Layout scene = renewedGroup(Layout(*this), shownScene, "furniture");
    layoutRoom(scene, renewedGroup(Layout(*this, *uiLayer), shownUI, "panel"));
}

bool ShelterRoom::isBlocked() const
{
    return isRunAnimation || shelter->isBusy() || shelter->object().isDying();
}

void ShelterRoom::layoutShell(const Layout& scene, std::string_view wall, std::string_view floor)
{
    scene.sprite(wall, {0, -15});
    scene.sprite(floor, {0, -315});
    light = scene.group("light", {0, 165}).root().add<ClipPlayer>();
    playLightAnimation();
}

void ShelterRoom::playLightAnimation()
{
    // Each clip starts another random one of the four when it ends, so the light keeps flickering.
    light->play("event_zombie_room_light" + std::to_string(world().random.range(1, 4)),
                {light.get(), [this] { playLightAnimation(); }});
}

void ShelterRoom::addHint(const Layout& ui, std::string_view words)
{
    ui.label(words, {0, 188}, within(Type::onPicture, {680, 38}));
}

void ShelterRoom::addArrow(const Layout& ui, EVENT_ZOMBIE_ROOM_ID to, bool isLeft)
{
    // Indexed by the room's ID, so the order must follow that enum.
    constexpr std::string_view names[] = {"mainRoom", "leftRoom", "rightRoom"};
    const auto move = [this, to] {
        // Asked at the press and not at layout, because the block comes and goes while the arrow
        // stays.
        if (!isBlocked()) shelter->moveRoom(to);
    };
    roundButton(ui, Kit::roundGreen, isLeft ? Kit::arrowLeft : Kit::arrowRight,
                {isLeft ? -290.0f : 290.0f, 85}, move, {}, names[number(to)]);
}

void ShelterRoom::addGetButton(const Layout& ui, Vec2 at, const Reward& reward)
{
    // The reward is copied into the action, so the button doesn't depend on the caller's object.
    const auto take = [this, reward] {
        if (isBlocked()) return;
        shelter->onSelectClose();
        showRewardPanel(reward);
    };
    completeButton(ui, at, text("받기", "Get"), take, "get");
}

}
