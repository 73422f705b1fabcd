#include "game/kit/snowfall.h"

#include "engine/world.h"

#include <cmath>

namespace {
class Snowfall : public Component
{
public:
    void initSnowfall(Vec2 size, int count)
    {
        room = size - Vec2{2 * swing + 24, 24};
        for (int index = 0; index < count; ++index) {
            const float side = index % 3 == 0 ? 9 : 6;
            flakes.emplace_back(Layout(*this).plate(rgb(0xffffff), {}, {side, side}));
        }
        frame();
    }

    // Irrational steps spread the flakes evenly, and leave the game's chance alone.
    void frame() override
    {
        time += world().time.delta;
        float index = 0;
        for (const Ref<Plate>& flake : flakes) {
            ++index;
            const float speed = 7 * flake->size.x + 20 * fraction(index * 0.414f);
            const float across = fraction(index * 0.618f);
            const float down = fraction(index * 0.755f + time * speed / room.y);
            flake->object().position = {(across - 0.5f) * room.x + swing * std::sin(1.5f * time + index),
                                        (0.5f - down) * room.y};
            flake->object().alpha = std::min(0.9f, 12 * std::min(down, 1 - down));
        }
    }

private:
    static constexpr float swing = 8;
    static float fraction(float value) { return value - std::floor(value); }

    std::vector<Ref<Plate>> flakes;
    Vec2 room;
    float time = 0;
};
}

void snowfall(const Layout& ui, Vec2 at, Vec2 size, int flakes)
{
    ui.root().addChild("snowfall", at).add<Snowfall>().initSnowfall(size, flakes);
}
