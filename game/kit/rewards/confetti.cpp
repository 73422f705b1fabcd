#include "game/kit/confetti.h"

#include "engine/world.h"

#include <cmath>

namespace {
class Confetto : public Component
{
public:
    Vec2 speed;
    float spin = 0;

    void frame() override
    {
        constexpr float gravity = 1700, lifetime = 1.2f, fading = 0.3f;
        const float delta = world().time.realDelta;
        speed.y -= gravity * delta;
        age += delta;
        object().position = object().position + speed * delta;
        object().rotation += spin * delta;
        object().alpha = std::clamp((lifetime - age) / fading, 0.0f, 1.0f);
        if (age >= lifetime) object().destroy();
    }

private:
    float age = 0;
};

// Spread over 0…1 without a visible pattern. Looks take nothing from the game's own dice.
float scattered(int index, float step) { return std::fmod(static_cast<float>(index + 1) * step, 1.0f); }
}

void throwConfetti(const Layout& ui, Vec2 from, int count, std::string_view picture)
{
    constexpr Color papers[] = {rgb(0xffd83c), rgb(0xff6c8c), rgb(0x5cd0ff), rgb(0x8ce85c), rgb(0xffffff)};
    for (int index = 0; index < count; ++index) {
        Object& piece = picture.empty() ? ui.plate(papers[index % std::ssize(papers)], from, {15, 9}).object()
                                        : ui.sprite(picture, from).object();
        Confetto& flight = piece.add<Confetto>();
        flight.speed = {(scattered(index, 0.618f) - 0.5f) * 900, 450 + scattered(index, 0.755f) * 600};
        flight.spin = flight.speed.x * (picture.empty() ? 3 : 0.6f);
    }
}
