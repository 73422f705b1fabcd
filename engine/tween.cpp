/*
 * Moves values of objects over time. The public starters all go through `start`, which notes the
 * present value and the goal in `running`; `step` then advances each tween, shapes its progress
 * with `eased` and writes the value back. Numbers and pairs travel as a `Vec2`, while a tint runs
 * as a share from 0 to 1 between two colours. Callbacks of finished tweens are handed to the
 * caller of `step` to be called.
 */
#include "engine/tween.h"

#include "engine/visuals.h"

#include <algorithm>
#include <cmath>
#include <numbers>

// Takes progress from 0 to 1 and gives the share of the way. It may go beyond 1 in between:
// BackOut gives about 1.09 at 0.5 and comes back to 1.
float eased(Ease ease, float t)
{
    switch (ease) {
    case Ease::Linear:
        return t;
    case Ease::In:
        return t * t;
    case Ease::Out:
        return 1 - (1 - t) * (1 - t);
    case Ease::InOut:
        return t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
    case Ease::BackOut: {
        const float back = t - 1;
        return 1 + 2.70158f * back * back * back + 1.70158f * back * back;
    }
    case Ease::BounceOut: {
        // Four arcs, each lower and shorter than the one before.
        constexpr float n = 7.5625f, d = 2.75f;
        // `middle / d` is the time of an arc's lowest point and `height` its value there;
        // neighbouring arcs meet at 1.
        const auto arc = [&](float middle, float height) {
            return n * (t - middle / d) * (t - middle / d) + height;
        };
        if (t < 1 / d) return arc(0, 0);
        if (t < 2 / d) return arc(1.5f, 0.75f);
        if (t < 2.5f / d) return arc(2.25f, 0.9375f);
        return arc(2.625f, 0.984375f);
    }
    case Ease::ElasticOut:
        // The formula gives about 1.0005 at the end, so the ends are returned as they are.
        if (t <= 0 || t >= 1) return t;
        return std::pow(2.0f, -10 * t) * std::sin((t * 10 - 0.75f) * 2 * std::numbers::pi_v<float> / 3) + 1;
    }
    return t;
}

namespace {
// Single numbers use `x` alone. A tint gives 0, the start of its share, as its colours are kept in
// the tween.
Vec2 valueOf(const Object& object, Tweens::Kind kind)
{
    switch (kind) {
    case Tweens::Kind::Position:
        return object.position;
    case Tweens::Kind::Scale:
        return object.scale;
    case Tweens::Kind::Rotation:
        return {object.rotation, 0};
    case Tweens::Kind::Alpha:
        return {object.alpha, 0};
    case Tweens::Kind::Tint:
        break;
    }
    return {};
}

void apply(Object& object, Tweens::Kind kind, Vec2 value)
{
    switch (kind) {
    case Tweens::Kind::Position:
        object.position = value;
        break;
    case Tweens::Kind::Scale:
        object.scale = value;
        break;
    case Tweens::Kind::Rotation:
        object.rotation = value.x;
        break;
    case Tweens::Kind::Alpha:
        object.alpha = value.x;
        break;
    case Tweens::Kind::Tint:
        break;
    }
}

Color between(Color from, Color to, float part)
{
    const auto channel = [part](float a, float b) {
        // An ease that overshoots would wrap a channel round: from 100 to 250, a part of 1.09
        // gives 263.5, held at 255.
        return static_cast<std::uint8_t>(std::lround(std::clamp(a + (b - a) * part, 0.0f, 255.0f)));
    };
    return {channel(from.r, to.r), channel(from.g, to.g), channel(from.b, to.b), channel(from.a, to.a)};
}
}

void Tweens::start(Object& object, Kind kind, Vec2 to, float time, TweenOptions options, Callback<> ended,
                   Visual* tinted)
{
    // A new tween replaces one of the same kind on the same object, whose callback is then never
    // called. Tints are also told apart by their visual, so two visuals of one object can change
    // together.
    std::erase_if(running, [&](const Tween& tween) {
        return tween.kind == kind && tween.object.get() == &object && tween.tinted.get() == tinted;
    });
    // The start value is read now and not after the delay. The delay is time below zero: with 0.5,
    // `passed` begins at -0.5.
    running.push_back(
        {&object, kind, valueOf(object, kind), to, time, -options.delay, options, std::move(ended), tinted});
}

void Tweens::move(Object& object, Vec2 to, float time, TweenOptions options, Callback<> ended)
{
    start(object, Kind::Position, to, time, options, std::move(ended));
}

void Tweens::scale(Object& object, Vec2 to, float time, TweenOptions options, Callback<> ended)
{
    start(object, Kind::Scale, to, time, options, std::move(ended));
}

void Tweens::rotate(Object& object, float to, float time, TweenOptions options, Callback<> ended)
{
    start(object, Kind::Rotation, {to, 0}, time, options, std::move(ended));
}

void Tweens::fade(Object& object, float to, float time, TweenOptions options, Callback<> ended)
{
    start(object, Kind::Alpha, {to, 0}, time, options, std::move(ended));
}

void Tweens::tint(Visual& visual, Color to, float time, TweenOptions options, Callback<> ended)
{
    start(visual.object(), Kind::Tint, {1, 0}, time, options, std::move(ended), &visual);
    // `start` has just put the new tween last, so nothing may be added between these two lines.
    Tween& tween = running.back();
    tween.firstTint = visual.tint;
    tween.lastTint = to;
}

// Values stay where the last step left them, and no callback is called.
void Tweens::stop(Object& object)
{
    std::erase_if(running, [&](const Tween& tween) { return tween.object.get() == &object; });
}

// True during a delay as well, when nothing moves yet.
bool Tweens::isMoving(const Object& object) const
{
    return std::ranges::any_of(running, [&](const Tween& tween) { return tween.object.get() == &object; });
}

// Callbacks are collected, since one that starts or stops a tween would change `running` in the
// middle of the loop. By the time they are returned, their tweens are gone from the list.
std::vector<Callback<>> Tweens::step(float delta, float realDelta)
{
    std::vector<Callback<>> finished;
    for (Tween& tween : running) {
        Object* object = tween.object.get();
        // An object that no longer exists ends its tween without the callback; the sweep at the
        // end removes it.
        if (!object) continue;
        tween.passed += tween.options.real ? realDelta : delta;
        if (tween.passed <= 0) continue;
        // A time of 0 reaches the goal in the first step after the delay.
        const float part = tween.time > 0 ? std::min(tween.passed / tween.time, 1.0f) : 1.0f;
        const Vec2 value = mix(tween.from, tween.to, eased(tween.options.ease, part));
        apply(*object, tween.kind, value);
        if (tween.tinted) tween.tinted->tint = between(tween.firstTint, tween.lastTint, value.x);
        if (part < 1) continue;
        // Each repeat runs the other way, so 1 means there and back, and a negative number goes on
        // without end. The delay isn't repeated.
        if (tween.options.repeats != 0) {
            if (tween.options.repeats > 0) --tween.options.repeats;
            std::swap(tween.from, tween.to);
            tween.passed = 0;
            continue;
        }
        if (tween.ended) finished.push_back(std::move(tween.ended));
        tween.object = {};
    }
    std::erase_if(running, [](const Tween& tween) { return !tween.object; });
    return finished;
}
