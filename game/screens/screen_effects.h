#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"

#include <optional>

class Object;

// What lies over or behind the staircase, in the lobby as in a run. Each exists once, until it is removed.

// --- overlays/effects.cpp
void createDashEffect();
void removeDashEffect();

void createFullEffect(std::optional<CHAR_ID> charID = {}); // a character's own background, or the events'
void createEventChristmas2020Effect();
void removeFullEffect();
void fitFullEffect(); // to the selected character

// The wave, the red rim and the night lie over the stairs, the others behind them. The wave's place is its
// crest, the night's the middle of its light; places are those of a screen that is 1280 units high. They come
// painted and moving, and a mode moves, scales and hides its own.
enum class ModeEffect { Wave, Hard, Night, PetAwaken, PowerUp, DeathMatch };
Object& createModeEffect(ModeEffect kind); // the one that exists, as it is, or a new one
Object* findModeEffect(ModeEffect kind);
void removeModeEffect(); // those of other modes than the selected one
void hideModeEffects();

// --- overlays/mode_flag.cpp: the selected mode's flag, with the player's class in it, and its overlay
void hideOverObject(); // while something covers the lobby
void showOverObject();

// --- overlays/ModeEffectManager.cpp
void showModeEffect(MODE_ID modeID); // the banner that opens a run
