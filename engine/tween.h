#pragma once
#include "engine/image.h"
#include "engine/object.h"

#include <vector>

enum class Ease { Linear, In, Out, InOut, BackOut, BounceOut, ElasticOut };

struct TweenOptions
{
    Ease ease = Ease::Out;
    float delay = 0;
    bool real = false; // goes on while the game's time stands still
    int repeats = 0;   // back and forth; -1 for ever
};

// Moves, scales, turns, fades and tints objects. The newest movement of an object wins over the ones of its
// kind before it, a tint over those of the same visual.
class Tweens
{
public:
    enum class Kind { Position, Scale, Rotation, Alpha, Tint };

    void move(Object& object, Vec2 to, float time, TweenOptions options = {}, Callback<> ended = {});
    void scale(Object& object, Vec2 to, float time, TweenOptions options = {}, Callback<> ended = {});
    void rotate(Object& object, float to, float time, TweenOptions options = {}, Callback<> ended = {});
    void fade(Object& object, float to, float time, TweenOptions options = {}, Callback<> ended = {});
    void tint(Visual& visual, Color to, float time, TweenOptions options = {}, Callback<> ended = {});
    void stop(Object& object);
    bool isMoving(const Object& object) const;
    // Returns what is to be run now that a movement has ended; it may start others.
    std::vector<Callback<>> step(float delta, float realDelta);

private:
    struct Tween
    {
        Ref<Object> object;
        Kind kind;
        Vec2 from, to;
        float time, passed;
        TweenOptions options;
        Callback<> ended;
        Ref<Visual> tinted = {}; // its tint goes between these as x goes from 0 to 1
        Color firstTint = {}, lastTint = {};
    };
    void start(Object& object, Kind kind, Vec2 to, float time, TweenOptions options, Callback<> ended,
               Visual* tinted = nullptr);
    std::vector<Tween> running;
};

float eased(Ease ease, float part);
