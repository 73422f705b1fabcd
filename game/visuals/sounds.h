#pragma once
#include <string_view>

void playSound(std::string_view soundName); // unless the player has switched the sound off

void playBGM(); // what belongs to the screen, the mode and the map; it goes on when it plays already
void playBGM(std::string_view soundName);
void stopBGM();
