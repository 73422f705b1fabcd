#pragma once
#include "engine/image.h"

#include <string>

// Writes a picture as a PNG file, named after the time, into the profile's folder, and hands it to the
// phone's share sheet together with a text. This machine tells the player where the file lies and copies the
// text. Nothing comes back; a file that can't be written is told to the player.
void sharePicture(const Image& picture, const std::string& message);

// The game's page in the store, which goes with a shared picture. Without a store it is the game's name.
std::string ownStoreLink();
