#include "engine/audio.h"

#include <utility>

void Audio::play(std::string_view sound)
{
    if (!soundOn) return;
    if (pauses == 0) return playAnyway(sound);
    if (missed.empty()) missed = sound;
}

void Audio::playMissed()
{
    if (!missed.empty()) play(std::exchange(missed, {}));
}

void Audio::playAnyway(std::string_view sound) { ++played[std::string(sound)]; }

int Audio::timesPlayed(std::string_view sound) const
{
    const auto found = played.find(sound);
    return found == played.end() ? 0 : found->second;
}

void Audio::stop(std::string_view sound)
{
    if (missed == sound) missed.clear();
    if (looped == sound) playLoop({});
}

void Audio::playLoop(std::string_view sound) { looped = soundOn ? sound : ""; }

void Audio::setSoundOn(bool value)
{
    soundOn = value;
    if (!soundOn && !looped.empty()) playLoop({});
}

void Audio::playMusic(std::string_view name, bool) { piece = name; }
void Audio::stopMusic() { piece.clear(); }

void Audio::pauseAll(bool value)
{
    if (pauses == 0) missed.clear();
    pauses += value ? 1 : -1;
}
