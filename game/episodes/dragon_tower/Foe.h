#pragma once
#include "game/kit/figures.h"
#include "game/kit/widgets.h"

#include <span>

namespace dragon_tower {

struct FoeLook
{
    std::string_view idle, struck, beaten, effect; // clips; `struck` may be empty
    std::string_view hitSound, beatenSound;
    std::span<const int> shake; // sideways, one for each frame
    Vec2 area;                  // that can be struck, above its feet
    bool hasGauge = false;
};

// The demon and the tower itself: ten taps bring it down. One that comes while it shakes doesn't count.
class Foe : public Component
{
public:
    void initFoe(const FoeLook& given, Callback<> whenBeaten);

private:
    static constexpr int maxHp = 10;
    Routine takeHit();

    const FoeLook* look = nullptr;
    Callback<> beaten;
    int hp = maxHp;
    bool _isOnEffect = false;
    Ref<ClipPlayer> body;
    Ref<CharacterEffectManager> effectAttack;
    Ref<CountGauge> gauge;
    Ref<Object> hint;
};

}
