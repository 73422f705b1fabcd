#include "engine/button.h"

#include "engine/audio.h"
#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <algorithm>

void Button::setUsable(bool value)
{
    usable = value;
    if (Sprite* sprite = get<Sprite>()) sprite->grey = !value;
}

Vec2 Button::touchArea() const
{
    if (area != Vec2{}) return area;
    const Visual* visual = get<Visual>();
    return visual ? visual->area() : Vec2{};
}

void Button::press()
{
    if (pressed || blocksOnly || !usable) return;
    pressed = true;
    if (!sound.empty()) world().audio().play(sound);
    if (scales) {
        restingScale = object().scale;
        world().tweens().scale(object(), restingScale * 0.92f, 0.05f, {.real = true});
    }
    onPress.notify();
}

void Button::release(bool inside)
{
    if (!pressed) return;
    pressed = false;
    if (scales) world().tweens().scale(object(), restingScale, 0.12f, {.ease = Ease::BackOut, .real = true});
    const Life before = life();
    onRelease.notify();
    if (inside && before.alive() && isShown()) onClick.notify();
}

void Button::setHovered(bool value)
{
    if (std::exchange(hovered, value) != value) onHover.notify(value);
}

void Button::hidden()
{
    hovered = false;
    if (!pressed) return;
    pressed = false;
    if (!scales) return;
    world().tweens().stop(object());
    object().scale = restingScale;
}

void ScrollView::initScroll(Vec2 viewSize, bool isVertical)
{
    view = viewSize;
    vertical = isVertical;
    object().add<Window>().size = viewSize;
    strip = &object().addChild("content");
    scrollTo(0);
}

void ScrollView::setLength(float value)
{
    length = value;
    scrollTo(place);
}

void ScrollView::scrollTo(float offset)
{
    const float shown = vertical ? view.y : view.x;
    place = std::clamp(offset, 0.0f, std::max(0.0f, length - shown));
    strip->position = vertical ? Vec2{0, shown / 2 + place} : Vec2{-shown / 2 - place, 0};
}

void ScrollView::scrollBy(float units)
{
    scrollTo(place + units);
    speed = units / frameSeconds;
}

// Runs on for a moment after a push.
void ScrollView::frame()
{
    if (held || std::abs(speed) < 10) return;
    speed *= 0.93f;
    scrollTo(place + speed * frameSeconds);
}
