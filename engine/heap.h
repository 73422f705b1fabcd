#pragma once

// How the process uses the system's memory. A save makes texts of a megabyte, a screen its textures, and both
// let them go again. Fetching fresh memory each time takes longer than all the rest, so what is free is kept.
void keepSpareMemory();
// Takes up to two frames, so it is for when the player rests.
void giveBackSpareMemory();
