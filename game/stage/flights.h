#pragma once
#include "engine/world.h"

// The two ways off the stairs, a fixed step at a time.

// Somebody whose stair is gone.
inline void sinkOneStep(Object& figure)
{
    constexpr float speed = 30; // units a second
    figure.position.y -= speed * fixedStepSeconds;
}

// Something that was kicked spins away to one side and towards the player, for a second.
struct Kicked
{
    bool toRight = false;
    float passed = 0;

    bool move(Object& thing)
    {
        if (passed >= 1) return false;
        const float side = toRight ? 1.0f : -1.0f, size = 1 + 3.5f * passed;
        thing.position += Vec2{20 * side, 10} * fixedStepSeconds;
        thing.rotation += 360 * side * fixedStepSeconds;
        thing.scale = {std::copysign(size, thing.scale.x), size};
        passed += fixedStepSeconds;
        return true;
    }
};
