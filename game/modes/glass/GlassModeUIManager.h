#pragma once
#include "game/hud/ModeHud.h"

namespace glass {

// Every stair cracks under the climber; turns shatter, and high up so do a few thin ones.
class GlassModeUIManager : public ModeHud
{
public:
    void blockAdded(int number) override;
    void turnAdded(int number) override;
    void ready() override;
    void step(bool turn) override;
    void revived() override;
};

}
