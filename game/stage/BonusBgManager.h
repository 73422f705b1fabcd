#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"

#include <array>

// The word "BONUS" with the letters that the player holds; shown for two seconds when one is found.
class BonusBgManager : public Component
{
public:
    static void showBonusBg(BONUS_TYPE found);

    void layout(Layout& ui) override;
    void frame() override;
    void hidden() override;

private:
    std::array<Ref<Object>, 5> letters;
    float _nowTime = 0;
};
