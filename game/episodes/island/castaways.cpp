/*
 * Shows the castaways and lets the player feed them until they can be handed over. Each slot has a
 * figure in the scene and a Helping panel among the controls, whose callbacks lead back to
 * onSelectGiveFood and onSelectComplete. Raising a level rebuilds both through
 * _createAdriftObject, which draws them from the slot's current state.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/island/EventIslandManager.h"
#include "game/episodes/island/Helping.h"
#include "game/visuals/sounds.h"

namespace island {
namespace {
// Indexed by level - 1, so levels have to stay within 1 to 3.
constexpr std::string_view levelFills[] = {Kit::progressFillRed, Kit::progressFill, Kit::progressFillGreen};

Vec2 placeOf(const Slot& slot) { return {slot.isLeft ? -195.0f : 200.0f, -280}; }
}

// A castaway looks better with each level, and the bones beside it pile up.
void EventIslandManager::_createAdriftObject(const Slot& slot)
{
    const std::string level = std::to_string(slot.level());
    const Layout place = renewedGroup(scene(), adriftOf(slot).figure, "castaway", placeOf(slot));
    // The left castaway is mirrored to face the other way.
    if (slot.isLeft) place.root().scale = {-1, 1};
    clipSprite(place, "event_island_" + std::string(slot.castaway()->name) + level, {});
    clipSprite(place, "ui_island_mood" + level, {20, 290});
    if (slot.level() > 1) place.sprite("ui_island_bones" + level, {95, 0});
    layoutAdriftPanel(slot);
}

void EventIslandManager::layoutAdriftPanel(const Slot& slot)
{
    // The callbacks hold the slot by reference and run long after this call, so it must be a
    // lasting element of slots, not a copy.
    renewedGroup(controls(), adriftOf(slot).uiPanel, slot.isLeft ? "left" : "right",
                 placeOf(slot) + Vec2{0, -34})
        .root()
        .add<Helping>()
        .initHelping({.count = [&slot] { return slot.exp.get(); },
                      .need = [&slot] { return slot.need(); },
                      .give = [this, &slot] { onSelectGiveFood(slot); },
                      .complete = [this, &slot] { onSelectComplete(slot); }},
                     slot.level(), levelFills[slot.level() - 1]);
}

// A failed feed leaves everything as it was. The squash changes y alone and the tween keeps the
// current x, which is -1 for the mirrored figure.
void EventIslandManager::onSelectGiveFood(const Slot& slot)
{
    if (!slot.feed()) return;
    playSound("sound_island_eat");
    createFoodIcon(scene(), placeOf(slot));
    showEffect(scene(), "event_island_eat", placeOf(slot) + Vec2{0, 120});
    Object& figure = *adriftOf(slot).figure;
    figure.scale.y = 0.92f;
    world().tweens().scale(figure, {figure.scale.x, 1}, 0.2f, {.ease = Ease::BackOut});
}

void EventIslandManager::onSelectComplete(const Slot& slot)
{
    // Handing over is tried first and closes the screen. Otherwise the panel is looked up after
    // the rebuild, because _createAdriftObject has renewed it, and stays hidden until the effect
    // ends.
    if (slot.handOver()) return onSelectClose();
    if (!slot.raiseLevel()) return;
    playSound("sound_island_complete");
    _createAdriftObject(slot);
    Object& panel = *adriftOf(slot).uiPanel;
    panel.setActive(false);
    showEffect(scene(), "event_island_complete", placeOf(slot) + Vec2{0, 130},
               {&panel, [&panel] { panel.setActive(true); }});
}

}
