/*
 * Lets fish swim across the screen at random. Ten hidden fish are made once and used over and
 * over: a timer wakes one with a picture, speed, height and direction of its own, and is then set
 * again. A fish moves by a fixed step each frame and hides at the far edge, which makes it free
 * for another turn.
 */
#include "game/events/summer2023/fish.h"

#include "engine/world.h"
#include "game/visuals/AnimationManager.h"

#include <algorithm>

namespace summer2023 {
namespace {
// With speeds of 1 to 3 a step is 2 to 6 units, well inside the 20 that count as arrival, so a
// fish can't jump over its goal and swim on for ever.
constexpr float leftEdge = -830, rightEdge = 590, nearEnough = 10;
}

void EventSummer2023FishEffectManager::initFishEffect(Vec2 nowPos, Vec2 maxPos, float speed, int aniNum)
{
    MaxPos = maxPos;
    MoveSpeed = speed;
    isLeft = nowPos.x < maxPos.x;
    object().position = nowPos;
    object().scale = {isLeft ? -1.0f : 1.0f, 1};
    object().setActive(true);
    get<AnimationManager>()->loopFrames("ui_event_summer2023_effect_fish" + std::to_string(aniNum) + "_", 8,
                                        0.15f);
}

void EventSummer2023FishEffectManager::frame()
{
    float& x = object().position.x;
    if (std::abs(MaxPos.x - x) <= nearEnough) return object().setActive(false);
    x += (isLeft ? 2 : -2) * MoveSpeed;
}

void PassingFish::onCreateFish(const Lanes& lanes)
{
    fishYPos = lanes;
    for (auto& fish : fishList) {
        Object& made = object().addChild("fish");
        made.setActive(false);
        made.add<AnimationManager>();
        fish = made.add<EventSummer2023FishEffectManager>();
    }
    settingFish();
}

void PassingFish::settingFish()
{
    after(world().random.range(1.0f, 4.0f), {this, [this] { onFishEffect(); }});
}

void PassingFish::onFishEffect()
{
    // If all ten are swimming, the first is taken from mid-course and starts again at an edge.
    const auto free =
        std::ranges::find_if(fishList, [](const auto& fish) { return !fish->object().isActive(); });
    Random& random = world().random;
    const int kind = random.range(1, 4);
    const float speed = random.range(1.0f, 3.0f);
    const float y = fishYPos[static_cast<std::size_t>(random.range(0, 6))];
    Vec2 from{rightEdge, y}, to{leftEdge, y};
    if (random.range(0, 2) == 1) std::swap(from, to);
    (free == fishList.end() ? fishList.front() : *free)->initFishEffect(from, to, speed, kind);
    settingFish();
}

}
