#pragma once
#include "engine/vec2.h"

class Layout;

// Music, sound and vibration, one below the other, as the pause popup and the settings show them. A switch
// counts at once; the popup stores the profile when it closes.
constexpr float switchRowHeight = 92;
void switchRows(const Layout& ui, Vec2 first, float width);

void switchMusic(bool on);
void switchSound(bool on);
void switchVibration(bool on);
