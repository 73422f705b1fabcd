#include "game/episodes/dancing_king/StageEffect.h"

#include "engine/canvas.h"
#include "engine/world.h"

#include <cmath>

namespace dancing_king {
namespace {
constexpr int showerBits = 96;
}

void StageEffect::frame()
{
    if (isPlaying()) age += world().time.delta / (kind == Paper ? 1.6f : 1.1f);
}

Vec2 StageEffect::placeOf(int bit) const
{
    // Two numbers from 0 to 1 that scatter the bits.
    const float a = static_cast<float>(bit * 37 % showerBits) / showerBits,
                b = static_cast<float>(bit * 59 % 31) / 31;
    if (kind == Paper) return {720 * a - 360 + 15 * std::sin(9 * age + 20 * b), 400 - 210 * b - 450 * age};
    if (kind == Sparks)
        return {static_cast<float>(bit % 4 * 204 - 306) + (a - 0.5f) * 132 * age,
                (270 + 690 * b) * age * (1 - 0.6f * age) - 240};
    const Vec2 middle{static_cast<float>(bit % 3 * 225 - 225), (bit % 3 == 1 ? 200 : 140) - 42 * age * age};
    return middle +
           Vec2{std::cos(6.283f * a), std::sin(6.283f * a)} * ((bit % 2 ? 126 : 78) * std::sqrt(age));
}

Color StageEffect::colorOf(int bit) const
{
    constexpr Color colors[] = {rgb(0xffe060), rgb(0xff78c8), rgb(0x70e8ff), rgb(0xa0f070), rgb(0xffffff)};
    return colors[kind == Sparks ? bit / 4 % 2 * 4 : kind == Fireworks ? bit % 3 : bit % 5];
}

void StageEffect::draw(Canvas& canvas)
{
    if (!isPlaying()) return;
    const float side = age < 0.75f ? 9 : age < 0.9f ? 6 : 3;
    Place place = canvas.now;
    for (int bit = 0; bit < showerBits; ++bit) {
        const bool isFlat = (bit + static_cast<int>(age * 10)) % 2;
        place.position = canvas.now.position + placeOf(bit) * canvas.now.scale;
        canvas.rectangle({side, isFlat ? side * 2 / 3 : side}, colorOf(bit), place);
    }
}

}
