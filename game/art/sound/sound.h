#pragma once
#include "engine/assets.h"

#include <string_view>

namespace art {
// Effects and music, made by a small synthesizer. `false`: no such sound.
//
// An effect is known by a word in its name: "step" and "step2" alternate when climbing,
// "button", "coin", "bigcoin", "bonus", "fall", "best", "revive", "popup", "reward", "unlock", "count" and so
// on (see effects.cpp). "character/sound_N" and "pet/sound_pet_N" are voices.
//
// Music has the names of the maps' pieces, such as "main_bgm". With "_calm" at its end the same tune is
// played quietly, for the lobby.
bool makeSound(std::string_view name, Samples& result);

struct Piece;
Samples playPiece(const Piece& piece, bool calm);

bool makeEffect(std::string_view name, Samples& result);
bool makeMusic(std::string_view name, Samples& result);
}
