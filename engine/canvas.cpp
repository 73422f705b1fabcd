#include "engine/canvas.h"

#include "engine/object.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <algorithm>

namespace {
Place placeBelow(const Place& above, const Object& object, Vec2 halfScreen)
{
    const bool mirrored = above.scale.x * above.scale.y < 0;
    return {.position = above.position + turned(object.position * above.scale, above.rotation) +
                        object.anchor * halfScreen,
            .scale = above.scale * object.scale,
            .rotation = above.rotation + (mirrored ? -object.rotation : object.rotation),
            .alpha = above.alpha * object.alpha};
}

void drawBelow(Object& object, const Place& above, Vec2 halfScreen, Canvas& canvas)
{
    if (!object.isShown()) return;
    const Place place = placeBelow(above, object, halfScreen);
    if (place.alpha <= 0) return;

    int clips = 0;
    for (const auto& component : object.components()) {
        Visual* visual = component->asVisual();
        if (!visual || !visual->enabled()) continue;
        if (visual->clipsBelow()) {
            canvas.clip(visual->size, place);
            ++clips;
        }
        canvas.now = place;
        visual->draw(canvas);
    }

    const auto children = object.children();
    if (std::ranges::is_sorted(children, {}, [](const auto& child) { return child->order(); })) {
        for (const auto& child : children) drawBelow(*child, place, halfScreen, canvas);
    } else {
        std::vector<Object*> sorted;
        for (const auto& child : children) sorted.push_back(child.get());
        std::ranges::stable_sort(sorted, {}, &Object::order);
        for (Object* child : sorted) drawBelow(*child, place, halfScreen, canvas);
    }
    while (clips-- > 0) canvas.unclip();
}
}

void drawObjects(Object& root, Canvas& canvas)
{
    drawBelow(root, {}, root.world().screenSize() * 0.5f, canvas);
}
