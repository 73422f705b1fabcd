#pragma once
#include "engine/assets.h"

#include <array>
#include <memory>
#include <mutex>
#include <optional>
#include <span>
#include <vector>

// Adds up what is heard at once: some sounds, one that repeats, and one piece of music. These two have a
// voice each, whose next one begins when the one before has faded away. Any thread may call it.
class Mixer
{
public:
    using Sound = std::shared_ptr<const Samples>;

    void play(Sound sound);        // several that would start together are one
    void stop(const Sound& sound); // wherever it is still heard, unless it repeats
    void playLoop(Sound sound);    // in place of the one before; none: silence
    // None: silence. With `goesOn` it begins as far on as the piece before it has come, if that was heard.
    void playMusic(Sound piece, bool goesOn = false);
    // Music and what repeats wait. Sounds end, and those that are asked for meanwhile are dropped.
    void pause(bool value);

    // What is heard next, 44,100 samples a second.
    void mix(std::span<std::int16_t> result);

private:
    struct Voice
    {
        Sound sound; // none: the voice is free
        float volume = 1;
        bool loops = false;
        double place = 0; // among the sound's samples
        float part = 1;   // of the volume, while it rises or fades
        float change = 0; // of that part, with each sample
    };
    struct Track
    {
        Voice now;
        std::optional<Voice> next;
        bool goesOn = false;
    };
    void change(Track& track) const;
    static void add(Voice& voice, std::span<float> sum);

    std::mutex mutex;
    std::array<Voice, 16> voices;
    Track loop, music;
    float open = 1; // 0 when all is paused
    bool isPaused = false;
    std::vector<float> sum;
};
