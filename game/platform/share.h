#pragma once
#include "engine/image.h"
#include "engine/vec2.h"

#include <string>

class Layout;
class Sprite;
struct Picture;

// Writes a picture as a PNG file, named after the time, into the profile's folder, and hands it to the
// phone's share sheet together with a text. This machine tells the player where the file lies and copies the
// text. Nothing comes back; a file that can't be written is told to the player.
void sharePicture(const Image& picture, const std::string& message);

// The game's page in the store, which goes with a shared picture. Without a store it is the game's name.
std::string ownStoreLink();

// Shows a picture that `drawWorld` has taken. There is one at a time: the next takes its place.
Sprite& photoSprite(const Layout& ui, const Image& photo, Vec2 at, Vec2 size);
bool paintPhoto(std::string_view name, Picture& result); // for the art of the record
