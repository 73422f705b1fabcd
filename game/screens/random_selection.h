#pragma once

// With the random character or pet selected, somebody drawn from the player's list stands in for it during a
// run. The save keeps the marker.

void drawRandomSelection();   // as a run is readied: for each marker that is selected
void changeRandomSelection(); // once the profile has learnt of a run: the next for each stand-in

void changeRandomCharacter();
void changeRandomPet();

void checkSelectRandomCharacter(); // the marker comes back, if somebody stands in for it
void checkSelectRandomPet();
