#include "engine/object.h"

#include "engine/layout.h"
#include "engine/world.h"

#include <algorithm>

Object::Object(World& world, std::string name) : name(std::move(name)), home(world) {}

Object::~Object() = default;

Object& Object::addChild(std::string childName, Vec2 at)
{
    auto& child = *below.emplace_back(std::make_unique<Object>(home, std::move(childName)));
    child.above = this;
    child.position = at;
    child.shown = shown;
    return child;
}

void Object::setParent(Object& parent)
{
    if (above == &parent) return;
    const auto mine = std::ranges::find(above->below, this, &std::unique_ptr<Object>::get);
    parent.below.push_back(std::move(*mine));
    above->below.erase(mine);
    above = &parent;
    updateShown(parent.shown);
}

Object* Object::child(std::string_view childName) const
{
    for (const auto& object : below) {
        if (object->name == childName) return object.get();
        if (Object* found = object->child(childName)) return found;
    }
    return nullptr;
}

void Object::setActive(bool value)
{
    active = value;
    updateShown(!above || above->shown);
}

// Components and children may change these lists while they hear of it, so both are walked by index.
void Object::updateShown(bool parentShown)
{
    const bool now = active && parentShown;
    if (now == shown) return;
    shown = now;
    for (std::size_t i = 0; i < parts.size() && shown == now; ++i) {
        Component& component = *parts[i];
        if (component.wasShown == now) continue;
        component.wasShown = now;
        if (now) {
            home.guard(component, "shown", [&] { component.shown(); });
        } else {
            home.endRoutinesOf(component);
            home.guard(component, "hidden", [&] { component.hidden(); });
        }
    }
    for (std::size_t i = 0; i < below.size() && shown == now; ++i) below[i]->updateShown(now);
}

void Object::destroy()
{
    if (dying || !above) return;
    dying = true;
    home.dying.emplace_back(this);
}

void Object::adopt(std::unique_ptr<Component> component, Steps steps)
{
    component->place = this;
    component->steps = steps;
    parts.push_back(std::move(component));
}

void Object::wake(Component& component)
{
    Layout ui(component);
    home.guard(component, "layout", [&] { component.layout(ui); });
    home.guard(component, "created", [&] { component.created(); });
    if (shown && !component.wasShown) {
        component.wasShown = true;
        home.guard(component, "shown", [&] { component.shown(); });
    }
    const Steps& steps = component.steps;
    if (steps.started)
        home.starting.emplace_back(&component);
    else
        component.isStarted = true;
    if (steps.frame) home.frames.emplace_back(&component);
    if (steps.fixedStep) home.fixedSteps.emplace_back(&component);
    if (steps.lateFrame) home.lateFrames.emplace_back(&component);
}

Vec2 Object::worldPosition() const
{
    Vec2 place = position;
    for (const Object* object = above; object; object = object->above)
        place = turned(place * object->scale, object->rotation) + object->position;
    for (const Object* object = this; object; object = object->above)
        place += object->anchor * home.screenSize() * 0.5f;
    return place;
}

Vec2 Object::worldScale() const
{
    Vec2 all = scale;
    for (const Object* object = above; object; object = object->above) all = all * object->scale;
    return all;
}

// A way through the world, as the children of an object see it.
static Vec2 wayBelow(const Object* object, Vec2 way)
{
    if (!object) return way;
    way = turned(wayBelow(object->parent(), way), -object->rotation);
    return {way.x / object->scale.x, way.y / object->scale.y};
}

void Object::setWorldPosition(Vec2 place) { position += wayBelow(above, place - worldPosition()); }

void Component::stop(Running& running) { world().stopTask(std::exchange(running, {}).id); }
Running Component::after(float delay, Callback<> work)
{
    return world().delay(*this, delay, false, std::move(work));
}
Running Component::afterReal(float delay, Callback<> work)
{
    return world().delay(*this, delay, true, std::move(work));
}
bool Component::isRunning(Running running) const { return world().hasTask(running.id); }
Running Component::start(Routine routine) { return world().start(*this, routine); }
