#include "engine/audio.h"

void Audio::play(std::string_view, float)
{
    if (soundOn) ++count;
}

void Audio::playMusic(std::string_view name, bool, bool) { piece = name; }
void Audio::stopMusic() { piece.clear(); }
void Audio::pauseAll(bool) {}
