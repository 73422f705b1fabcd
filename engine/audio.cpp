#include "engine/audio.h"

void Audio::play(std::string_view sound)
{
    if (soundOn) playAnyway(sound);
}

void Audio::playAnyway(std::string_view sound) { ++played[std::string(sound)]; }

int Audio::timesPlayed(std::string_view sound) const
{
    const auto found = played.find(sound);
    return found == played.end() ? 0 : found->second;
}

void Audio::stop(std::string_view sound)
{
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
void Audio::pauseAll(bool value) { pauses += value ? 1 : -1; }
