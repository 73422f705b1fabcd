#pragma once
#include "game/core/ids/modes.h"

#include <string_view>

void playSound(std::string_view soundName); // unless the player has switched the sound off
void playSound(SOUND_TYPE type);            // of something picked up on the stairs
void stopSound(std::string_view soundName);
// One sound repeats, in place of the one before, until it is stopped.
void playLoopAudioClip(std::string_view soundClip);
void stopLoopAudioClip();

void playBGM();     // what belongs to the screen, the mode and the map; it goes on when it plays already
void continueBGM(); // the same for a change of screens, which never starts a tune again
void playBGM(std::string_view soundName);
void stopBGM();
