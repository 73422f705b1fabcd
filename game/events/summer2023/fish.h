#pragma once
#include "engine/object.h"

#include <array>

namespace summer2023 {

// One fish, which swims to the other edge of the screen and hides there.
class EventSummer2023FishEffectManager : public Component
{
public:
    void initFishEffect(Vec2 nowPos, Vec2 maxPos, float speed, int aniNum);
    void frame() override;

private:
    Vec2 MaxPos;
    float MoveSpeed = 0;
    bool isLeft = false; // it comes from there
};

// Sends a fish across every few seconds, at one of six heights.
class PassingFish : public Component
{
public:
    using Lanes = std::array<float, 6>;
    void onCreateFish(const Lanes& lanes);

private:
    void settingFish();
    void onFishEffect();

    Lanes fishYPos{};
    std::array<Ref<EventSummer2023FishEffectManager>, 10> fishList;
};

}
