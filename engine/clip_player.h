#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>

class Sprite;
struct Clip;

// Plays named clips on the sprite of its object, with one "ended" callback and numbered events on the way. It
// makes the sprite itself when there is none. A clip without art still runs, since rules hang on its end and
// events.
class ClipPlayer : public Component
{
public:
    void play(std::string_view clip, Callback<> ended = {});
    void playIfOther(std::string_view clip); // goes on when it plays already
    void stop();
    void pause(bool value) { paused = value; }
    bool isPlaying() const { return playing; }
    bool isPlaying(std::string_view clip) const { return playing && name == clip; }
    const std::string& clipName() const { return name; }
    float speed = 1;
    Callback<int> onEvent;

    Sprite& sprite();
    void created() override;
    void frame() override;

private:
    void showFrame(int index);

    Ref<Sprite> picture;
    const Clip* clip = nullptr;
    std::string name;
    Callback<> whenEnded;
    float time = 0;
    int shownFrame = -1;
    bool playing = false, paused = false;
};
