#include "engine/still_picture.h"

#include "engine/assets.h"
#include "engine/canvas.h"
#include "engine/world.h"

namespace {
// Draws nothing; it sums up what it is asked to draw.
class Fingerprint : public Canvas
{
public:
    void picture(std::string_view name, const Place& place, const PictureLook& look) override
    {
        add(name, place, look.tint, look.grey, look.bright, look.size, look.fill, look.fillFrom);
    }
    void text(std::string_view words, const TextStyle& style, Vec2 room, const Place& place,
              Color tint) override
    {
        add(words, style.size, style.color, style.outline, style.outlineWidth, style.align, room, place,
            tint);
    }
    void rectangle(Vec2 size, Color color, const Place& place) override { add(size, color, place); }
    void rays(Vec2 size, Color color, const Place& place) override { add(place, size, color); }
    void clip(Vec2 size, const Place& place) override { add(size, place); }
    void unclip() override { add(true); }

    template <class... Values> void add(const Values&... values) { (mix(values), ...); }
    std::size_t sum = 0;

private:
    template <class Value> void mix(const Value& value)
    {
        sum = (sum ^ sum >> 29 ^ std::hash<Value>{}(value)) * 0x9e3779b97f4a7c15 + 1;
    }
    void mix(Vec2 point) { add(point.x, point.y); }
    void mix(Color color) { add(color.r, color.g, color.b, color.a); }
    void mix(const Place& place) { add(place.position, place.scale, place.rotation, place.alpha); }
};
}

bool StillPicture::isUnchanged(World& world)
{
    if (world.time.delta != 0) {
        last.reset();
        return false;
    }
    Fingerprint frame;
    frame.add(world.camera.position, world.camera.zoom, world.backdropCamera.zoom,
              world.assets().generation());
    for (Object* root : {&world.backdrop(), &world.stage(), &world.screen()}) drawObjects(*root, frame);
    return std::exchange(last, frame.sum) == frame.sum;
}
