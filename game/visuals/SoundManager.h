#pragma once
#include "engine/world.h"
#include "game/core/singleton.h"
#include "game/visuals/sounds.h"

// For sounds that may come in bursts: at most one in a tenth of a second is heard.
class SoundManager : public Singleton<SoundManager>
{
public:
    void playSound(std::string_view sound)
    {
        const double now = World::current().time.realNow;
        if (now - _startTime <= 0.1) return;
        _startTime = now;
        ::playSound(sound);
    }

private:
    double _startTime = World::current().time.realNow;
};
