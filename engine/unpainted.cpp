// Stands in for assets.cpp, audio.cpp and visuals.cpp until they are there: whoever brings them removes this file.
#include "engine/assets.h"
#include "engine/audio.h"
#include "engine/visuals.h"

#include <algorithm>

Assets::Assets(std::string folder, std::shared_ptr<Painter> painter)
    : folder(std::move(folder)), painter(std::move(painter))
{
}
const Picture& Assets::sprite(std::string_view)
{
    // Each name gets the same grey picture of 32 by 32. It is built on the first call and lives as
    // long as the program, so the reference handed out stays valid.
    static const Picture plain{Image(32, 32, rgb(0x808080))};
    return plain;
}
const Clip& Assets::clip(std::string_view)
{
    static const Clip plain{{"plain"}, 0.5f, false, {}};
    return plain;
}
const Samples& Assets::sound(std::string_view)
{
    static const Samples none;
    return none;
}
void Assets::forget(std::string_view) {}
bool Assets::knowsSprite(std::string_view) { return false; }

void Audio::play(std::string_view sound, float)
{
    // Nothing sounds. The latest name and the number of calls are all that stays behind, and the
    // second argument is ignored.
    heard = sound;
    ++count;
}
void Audio::playMusic(std::string_view name, bool) { piece = name; }
void Audio::stopMusic() { piece.clear(); }
void Audio::pauseAll(bool) {}

void Sprite::setSprite(std::string_view picture) { name = picture; }
void Sprite::setFill(float part) { filled = std::clamp(part, 0.0f, 1.0f); }
// With no picture to measure, a sprite whose size is unset counts as 96 by 96. Both parts must be
// zero for that: {0, 50} is returned as it is.
Vec2 Sprite::area() const { return size == Vec2{} ? Vec2{96, 96} : size; }
void Sprite::draw(Canvas&) {}
void Label::setText(std::string_view text) { words = text; }
void Label::setText(int number) { words = std::to_string(number); }
Vec2 Label::area() const { return size; }
void Label::draw(Canvas&) {}
void Plate::draw(Canvas&) {}
