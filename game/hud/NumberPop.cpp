#include "game/hud/NumberPop.h"

#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"

void NumberPop::shown()
{
    last = get<Label>()->text();
    object().scale = {1, 1};
}

void NumberPop::frame()
{
    const std::string& text = get<Label>()->text();
    if (text == last) return;
    last = text;
    const bool isRound = text.size() > 2 && text.ends_with("00");
    const float size = isRound ? 1.5f : 1.14f;
    object().scale = {size, size};
    world().tweens().scale(object(), {1, 1}, isRound ? 0.5f : 0.15f);
}
