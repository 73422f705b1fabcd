#include "engine/input.h"

#include "engine/button.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <algorithm>
#include <cmath>

namespace {
bool covers(const Object& object, Vec2 area, Vec2 offset, Vec2 place)
{
    const Vec2 scale = object.worldScale();
    const Vec2 from = place - object.worldPosition() - offset * scale;
    return std::abs(from.x) <= area.x * std::abs(scale.x) / 2 &&
           std::abs(from.y) <= area.y * std::abs(scale.y) / 2;
}
}

// The last drawn thing that takes touches is the topmost one.
Object* Input::hit(Object& object, Vec2 place) const
{
    if (!object.isShown()) return nullptr;
    if (const Window* window = object.get<Window>(); window && !covers(object, window->size, {}, place))
        return nullptr;
    std::vector<Object*> drawn;
    for (const auto& child : object.children()) drawn.push_back(child.get());
    std::ranges::stable_sort(drawn, {}, &Object::order);
    for (auto child = drawn.rbegin(); child != drawn.rend(); ++child)
        if (Object* found = hit(**child, place)) return found;
    const Button* button = object.get<Button>();
    if (button && button->enabled() && covers(object, button->touchArea(), button->areaOffset, place))
        return &object;
    const ScrollView* scroll = object.get<ScrollView>();
    return scroll && covers(object, scroll->view, {}, place) ? &object : nullptr;
}

Object* Input::objectAt(Vec2 place) const { return hit(world.screen(), place); }

void Input::touchDown(int id, Vec2 place)
{
    touchUp(id, place);
    if (!enabled || (!multiTouch && !fingers.empty())) return;
    Finger finger{id, place, place, {}, {}};
    if (Object* object = hit(world.screen(), place)) {
        finger.button = object->get<Button>();
        if (ScrollView* scroll = object->getAbove<ScrollView>()) {
            finger.scroll = &scroll->object();
            scroll->held = true;
            scroll->speed = 0;
        }
    }
    fingers.push_back(finger);
    if (!finger.button) return;
    finger.button->release(false); // another finger may still lie on it: each touch counts
    finger.button->press();
}

void Input::touchMove(int id, Vec2 place)
{
    const auto finger = std::ranges::find(fingers, id, &Finger::id);
    if (finger == fingers.end()) return;
    const Vec2 moved = place - finger->last;
    finger->last = place;
    if (!finger->scroll) return;
    ScrollView* scroll = finger->scroll->get<ScrollView>();
    const bool vertical = scroll->vertical;
    const float way = vertical ? place.y - finger->start.y : finger->start.x - place.x;
    if (std::abs(way) > 12 && finger->button) {
        // The finger drags the list, it doesn't press what lies on it.
        const Ref<Button> button = finger->button;
        finger->button = {};
        button->release(false);
    }
    if (!finger->button) scroll->scrollBy(vertical ? moved.y : -moved.x);
}

void Input::touchUp(int id, Vec2 place)
{
    const auto found = std::ranges::find(fingers, id, &Finger::id);
    if (found == fingers.end()) return;
    const Finger finger = *found;
    fingers.erase(found);
    if (finger.scroll) finger.scroll->get<ScrollView>()->held = false;
    if (!finger.button) return;
    const Button& button = *finger.button;
    // A finger may slip a little without losing its button.
    const Vec2 room = button.touchArea() + Vec2{40, 40};
    finger.button->release(covers(button.object(), room, button.areaOffset, place));
}

void Input::wheel(Vec2 place, float steps)
{
    if (Object* object = hit(world.screen(), place))
        if (ScrollView* scroll = object->getAbove<ScrollView>()) scroll->scrollBy(-steps * 60);
}

void Input::keyDown(Key key)
{
    if (isDown(key)) return; // held keys repeat
    held.push_back(key);
    pressed.push_back(key);
}

void Input::keyUp(Key key) { std::erase(held, key); }

void Input::tap(Vec2 place)
{
    constexpr int extraFinger = -100;
    touchDown(extraFinger, place);
    touchUp(extraFinger, place);
}

void Input::releaseAll()
{
    held.clear();
    while (!fingers.empty()) {
        const Finger finger = fingers.back();
        fingers.pop_back();
        if (finger.scroll) finger.scroll->get<ScrollView>()->held = false;
        if (finger.button) finger.button->release(false);
    }
}

bool Input::wentDown(Key key) const { return std::ranges::find(pressed, key) != pressed.end(); }
bool Input::isDown(Key key) const { return std::ranges::find(held, key) != held.end(); }
