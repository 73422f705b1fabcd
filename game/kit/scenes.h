#pragma once

class World;

// The two scenes; game.cpp puts them together.
void buildStartScene(World& world); // "checking app version"
void buildGameScene(World& world);  // lobby, run and result
