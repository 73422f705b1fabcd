/*
 * Lets bubbles appear one at a time at random moments, using a fixed set of child objects that are
 * switched on and off instead of being created anew. frame() counts a wait down, looks for an idle
 * child and passes it to showBubble(), whose end callback makes the child idle again. setMap() or
 * riseInPopup() must first choose a map that has places for bubbles.
 */
#include "game/visuals/MapEffect.h"

#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/visuals/AnimationManager.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace {
constexpr float shortestWait = 1, shortestWaitInPopup = 0.5f, longestWait = 3;

// These runs show something else there.
constexpr MODE_ID modesWithout[] = {MODE_ID::SETCOLLECTION_MODE, MODE_ID::EVENT_MODE,
                                    MODE_ID::EVENT_SHINBI2023, MODE_ID::EVENT_GOOGLE2023};
}

void MapEffect::layout(Layout&)
{
    object().setOrder(-15);
    object().anchor = {0, -1};
    for (auto& bubble : bubbles) {
        Object& made = object().addChild("bubble");
        made.scale = {5, 5};
        made.setActive(false);
        bubble = made.add<AnimationManager>();
    }
}

void MapEffect::setMap(MAP_ID mapID)
{
    // Building the same backdrop again changes nothing: its bubbles and the running wait are kept.
    if (std::exchange(map, mapID) == mapID) return;
    onClearMapEffect();
    wait = world().random.range(shortestWait, longestWait);
}

void MapEffect::riseInPopup()
{
    isInPopup = true;
    map = MAP_ID::MAP_SEABED;
    object().setOrder(0);
    wait = world().random.range(shortestWaitInPopup, longestWait);
}

void MapEffect::onClearMapEffect()
{
    for (const auto& bubble : bubbles) bubble->object().setActive(false);
}

void MapEffect::frame()
{
    // This also keeps showBubble() from taking a remainder by zero places.
    if (hub().mapEffectCount(map) == 0) return;
    wait -= world().time.delta;
    if (wait > 0) return;
    wait = world().random.range(isInPopup ? shortestWaitInPopup : shortestWait, longestWait);
    // Tested when a wait ends, so a change of mode takes effect only then. A popup skips the test.
    if (!isInPopup && (hub().isInEpisode || std::ranges::count(modesWithout, hub().SelectMode)))
        return onClearMapEffect();
    // If all children are still rising, this turn passes without a bubble and the new wait runs.
    for (const auto& bubble : bubbles)
        if (!bubble->object().isActive()) return showBubble(*bubble);
}

// Never twice in a row at the same place.
void MapEffect::showBubble(AnimationManager& bubble)
{
    const int places = hub().mapEffectCount(map);
    // With 4 places, last place 3 and a step of 2, the next is 5 % 4 = 1. The remainder also
    // brings a place from a map with more places back into range.
    lastPlace = (lastPlace + world().random.range(1, places)) % places;
    const std::string kind = std::to_string(world().random.range(1, 4));
    bubble.object().position = {hub().mapEffectPos(map, lastPlace).x, 0};
    bubble.object().setActive(true);
    bubble.playFrames("ui_event_summer2023_effect_bubble" + kind + "_", kind == "3" ? 14 : 16, 0.1f,
                      {&bubble, [&bubble] { bubble.object().setActive(false); }});
    playSound("mapEffect/sound_seabed_bubble" + kind);
}
