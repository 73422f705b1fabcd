#pragma once
#include "engine/life.h"
#include "engine/routine.h"
#include "engine/vec2.h"

#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

class Component;
class Layout;
class Visual;
class World;

// Which of the per-frame steps a component has; found out when it is added, so that the others cost nothing.
struct Steps
{
    bool frame = false, fixedStep = false, lateFrame = false, started = false;
};

// A place in the scene: a name, a position, children, and components that give it looks and behaviour.
class Object final : public Living
{
public:
    explicit Object(World& world, std::string name);
    ~Object();

    std::string name;
    Vec2 position;      // relative to the parent, y up
    Vec2 scale{1, 1};   // a negative x mirrors
    float rotation = 0; // degrees, counterclockwise
    float alpha = 1;    // covers the children too
    Vec2 anchor;        // on screen: -1…1 moves the object towards the window's edges, whatever its shape

    World& world() const { return home; }
    Object* parent() const { return above; }
    void setParent(Object& parent);
    Object& addChild(std::string childName, Vec2 at = {});
    std::span<const std::unique_ptr<Object>> children() const { return below; }
    Object* child(std::string_view childName) const; // anywhere below, or nothing

    // Among its siblings an object with a higher order is drawn later; equal ones in the order of their
    // creation.
    void setOrder(int value) { drawOrder = value; }
    int order() const { return drawOrder; }

    // An object is shown when it and everything above it is active.
    void setActive(bool value);
    bool isActive() const { return active; }
    bool isShown() const { return shown; }

    // The object goes at the end of the frame, with all that lies below it; asking twice is harmless.
    void destroy();
    bool isDying() const { return dying; }

    // Adding a component makes it findable at once, lays it out and runs its created and shown steps before
    // this returns.
    template <class T> T& add();
    template <class T> T* get() const;
    template <class T> T* getBelow() const; // here or anywhere below
    template <class T> T* getAbove() const; // here or anywhere above
    std::span<const std::unique_ptr<Component>> components() const { return parts; }

    Vec2 worldPosition() const;
    Vec2 worldScale() const;
    void setWorldPosition(Vec2 place);

private:
    friend class World;
    void adopt(std::unique_ptr<Component> component, Steps steps);
    void wake(Component& component);
    void updateShown(bool parentShown);

    World& home;
    Object* above = nullptr;
    std::vector<std::unique_ptr<Object>> below;
    std::vector<std::unique_ptr<Component>> parts;
    int drawOrder = 0;
    bool active = true, shown = true, dying = false;
};

// Behaviour of an object. The steps run in this order: layout, created, shown (inside add), then the opener's
// own init call, started (before the first frame), frame again and again, hidden, destroyed.
class Component : public Living
{
public:
    Component() = default;
    virtual ~Component() = default;

    virtual void layout(Layout&) {}
    virtual void created() {}
    virtual void shown() {}
    virtual void started() {}
    virtual void frame() {}
    virtual void lateFrame() {} // after every frame step, routine and tween of this frame
    virtual void fixedStep() {}
    virtual void hidden() {}
    virtual void destroyed() {}

    Object& object() const { return *place; }
    World& world() const { return place->world(); }
    bool isShown() const { return isEnabled && place->isShown(); }
    // Switches this component off apart from its object.
    void setEnabled(bool value) { isEnabled = value; }
    bool enabled() const { return isEnabled; }

    template <class T> T* get() const { return place->get<T>(); }
    virtual Visual* asVisual() { return nullptr; } // asked of everything in every frame, so no cast

    // Runs a routine of this component; it ends with the component or when its object is hidden.
    template <class C, class... P, class... A> Running run(Routine (C::*routine)(P...), A&&... arguments)
    {
        static_assert((keepsItsValue<P> && ...),
                      "a routine takes its parameters by value: it outlives the call");
        return start((static_cast<C*>(this)->*routine)(std::forward<A>(arguments)...));
    }
    void stop(Running& running);

    // Runs something later, in scaled or in real time; goes on while the object is hidden.
    Running after(float delay, Callback<> work);
    Running afterReal(float delay, Callback<> work);
    bool isRunning(Running running) const;

private:
    friend class Object;
    friend class World;
    Running start(Routine routine);

    Object* place = nullptr;
    Steps steps;
    bool isEnabled = true, isStarted = false, wasShown = false;
};

namespace detail {
// True when T or a class between it and Component has its own version of the step.
template <class Own> constexpr bool overrides(Own, void (Component::*)()) { return true; }
constexpr bool overrides(void (Component::*)(), void (Component::*)()) { return false; }
}

template <class T> T& Object::add()
{
    static_assert(std::is_base_of_v<Component, T>);
    auto owned = std::make_unique<T>();
    T& component = *owned;
    adopt(std::move(owned), {.frame = detail::overrides(&T::frame, &Component::frame),
                             .fixedStep = detail::overrides(&T::fixedStep, &Component::fixedStep),
                             .lateFrame = detail::overrides(&T::lateFrame, &Component::lateFrame),
                             .started = detail::overrides(&T::started, &Component::started)});
    wake(component);
    return component;
}

template <class T> T* Object::get() const
{
    for (const auto& part : parts)
        if (auto* found = dynamic_cast<T*>(part.get())) return found;
    return nullptr;
}

template <class T> T* Object::getBelow() const
{
    if (auto* found = get<T>()) return found;
    for (const auto& object : below)
        if (auto* found = object->getBelow<T>()) return found;
    return nullptr;
}

template <class T> T* Object::getAbove() const
{
    for (const Object* object = this; object; object = object->parent())
        if (auto* found = object->get<T>()) return found;
    return nullptr;
}
