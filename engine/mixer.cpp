#include "engine/mixer.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {
constexpr int samplesPerSecond = 44'100;
constexpr float musicVolume = 0.6f;

// Whatever is cut off clicks, so it fades within some milliseconds at least.
constexpr float within(float seconds) { return 1 / (seconds * samplesPerSecond); }
constexpr float cut = within(0.008f), musicRises = within(0.03f), musicFades = within(0.15f);

// Peaks bend instead of breaking.
std::int16_t bend(float value)
{
    constexpr float straight = 22'000, room = 10'000;
    const float over = std::abs(value) - straight;
    if (over > 0) value = std::copysign(straight + room * std::tanh(over / room), value);
    return static_cast<std::int16_t>(value);
}
}

void Mixer::play(Sound sound)
{
    const std::lock_guard lock(mutex);
    const bool isAboutToStart = std::ranges::any_of(
        voices, [&](const Voice& voice) { return voice.sound == sound && voice.place == 0; });
    const auto free = std::ranges::find(voices, nullptr, &Voice::sound);
    if (!isPaused && !isAboutToStart && free != voices.end()) *free = {.sound = std::move(sound)};
}

void Mixer::stop(const Sound& sound)
{
    const std::lock_guard lock(mutex);
    for (Voice& voice : voices)
        if (voice.sound == sound) voice.change = -cut;
}

void Mixer::playLoop(Sound sound)
{
    const std::lock_guard lock(mutex);
    loop.next = {.sound = std::move(sound), .loops = true};
    loop.now.change = -cut;
}

void Mixer::playMusic(Sound piece, bool goesOn)
{
    const std::lock_guard lock(mutex);
    music.goesOn = goesOn && (!music.next || music.goesOn);
    music.next = {
        .sound = std::move(piece), .volume = musicVolume, .loops = true, .part = 0, .change = musicRises};
    music.now.change = -musicFades;
}

void Mixer::pause(bool value)
{
    const std::lock_guard lock(mutex);
    isPaused = value;
    if (isPaused)
        for (Voice& voice : voices) voice.change = -cut;
}

void Mixer::mix(std::span<std::int16_t> result)
{
    const std::lock_guard lock(mutex);
    change(loop);
    change(music);
    sum.assign(result.size(), 0);
    // Nothing may move on unheard.
    const auto untilSilent = static_cast<std::size_t>(std::ceil(open / cut));
    const auto heard = std::span(sum).first(isPaused ? std::min(untilSilent, sum.size()) : sum.size());
    add(loop.now, heard);
    add(music.now, heard);
    for (Voice& voice : voices) {
        add(voice, heard);
        const bool isOver = voice.sound && voice.place >= static_cast<double>(voice.sound->data.size());
        if (isOver || voice.part <= 0) voice = {};
    }
    for (std::size_t i = 0; i < result.size(); ++i) {
        result[i] = bend(sum[i] * open);
        open = std::clamp(open + (isPaused ? -cut : cut), 0.0f, 1.0f);
    }
}

void Mixer::change(Track& track) const
{
    Voice& now = track.now;
    const bool isHeard = now.sound && now.part > 0 && open > 0;
    if (!track.next || isHeard) return;
    if (track.goesOn && track.next->sound && now.sound)
        track.next->place = now.place / static_cast<double>(now.sound->data.size()) *
                            static_cast<double>(track.next->sound->data.size());
    now = std::move(*track.next);
    track.next.reset();
}

void Mixer::add(Voice& voice, std::span<float> sum)
{
    if (!voice.sound || voice.sound->data.empty()) return;
    const std::vector<std::int16_t>& data = voice.sound->data;
    const double length = static_cast<double>(data.size()),
                 step = static_cast<double>(voice.sound->rate) / samplesPerSecond;
    for (float& value : sum) {
        if (voice.place >= length) {
            if (!voice.loops) return;
            voice.place = std::fmod(voice.place, length);
        }
        const auto at = static_cast<std::size_t>(voice.place);
        const auto now = static_cast<float>(data[at]);
        const auto after = static_cast<float>(at + 1 < data.size() ? data[at + 1]
                                              : voice.loops        ? data[0]
                                                                   : 0);
        value += (now + (after - now) * static_cast<float>(voice.place - std::floor(voice.place))) *
                 voice.volume * voice.part;
        voice.part = std::clamp(voice.part + voice.change, 0.0f, 1.0f);
        voice.place += step;
    }
}
