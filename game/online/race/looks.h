#pragma once
#include "game/core/records/player_info.h"
#include "game/kit/figures.h"

// How the players of a match look.
namespace online {

PlayerInfo ownProfile(); // the local player as he stands there: his record, character, skin, title and outfit
CharacterLook lookOf(const PlayerInfo& player);       // the random character is itself
CharacterLook racingLookOf(const PlayerInfo& player); // … and here the one that was drawn
bool hasTitle(const CharacterLook& look);             // a skin has none, nor has the random character
std::string iconOf(const PlayerInfo& player);         // a shadow for a character that this game lacks

void updatePlayerName(std::string_view name); // written over the climber's head, in place of an earlier one

}
