#pragma once
#include "engine/clip_player.h"

namespace status {

// A piece of a themed room that moves: all the time, or again and again after a pause.
class StatusHomeFurnitureManager : public Component
{
public:
    void initFurnitureAnimation(std::string_view aniName, bool isLoop, float aniDelay)
    {
        _aniName = aniName;
        _aniDelay = aniDelay;
        animator = object().add<ClipPlayer>();
        isLoop ? animator->play(_aniName) : playOnce();
    }

private:
    void playOnce()
    {
        animator->play(_aniName, {this, [this] { after(_aniDelay, {this, [this] { playOnce(); }}); }});
    }

    Ref<ClipPlayer> animator;
    std::string _aniName;
    float _aniDelay = 0;
};

}
