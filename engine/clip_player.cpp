#include "engine/clip_player.h"

#include "engine/assets.h"
#include "engine/visuals.h"
#include "engine/world.h"

void ClipPlayer::created() { picture = get<Sprite>() ? get<Sprite>() : &object().add<Sprite>(); }

Sprite& ClipPlayer::sprite() { return *picture; }

void ClipPlayer::play(std::string_view clipName, Callback<> ended)
{
    name = clipName;
    clip = &world().assets().clip(clipName);
    whenEnded = std::move(ended);
    time = 0;
    shownFrame = -1;
    playing = true;
    showFrame(0);
    world().assets().prepareClip(clipName);
}

void ClipPlayer::playIfOther(std::string_view clipName)
{
    if (!isPlaying(clipName)) play(clipName);
}

void ClipPlayer::stop()
{
    playing = false;
    whenEnded = {};
}

// Raises the events of every frame up to this one, also of those that a long frame skipped.
void ClipPlayer::showFrame(int index)
{
    const Clip* current = clip;
    while (shownFrame < index && clip == current && playing) {
        ++shownFrame;
        for (const ClipEvent& event : current->events)
            if (event.frame == shownFrame) onEvent.notify(event.number);
    }
    if (clip == current && !current->frames.empty())
        picture->setSprite(current->frames[static_cast<std::size_t>(shownFrame)]);
}

void ClipPlayer::frame()
{
    if (!playing || paused) return;
    const int last = static_cast<int>(clip->frames.size()) - 1;
    time += world().time.delta * speed;
    const int index = static_cast<int>(time / clip->frameTime + 1e-4f);
    if (index <= last) {
        if (index != shownFrame) showFrame(index);
        return;
    }
    if (clip->loops && last >= 0) {
        time = std::fmod(time, clip->length());
        shownFrame = -1;
        showFrame(std::min(static_cast<int>(time / clip->frameTime), last));
        return;
    }
    if (shownFrame != last) showFrame(last);
    playing = false;
    whenEnded.answer();
}
