#pragma once
#include "engine/layout.h"
#include "game/kit/confetti.h"

// What the popups of joy are built from.

// A theatre, 516 × 384 units, whose rays turn behind a podium. The returned layout has its origin on the
// podium.
Layout layoutTheatre(const Layout& window, Vec2 at);

// Shows it with a bounce.
void popIn(Object& object);

// The green button that ends a popup.
Object& okButton(const Layout& ui, Vec2 at, std::function<void()> clicked);

constexpr LabelLook nameOfPrize{
    .size = 46, .color = rgb(0xffffff), .outline = rgb(0x2a1b2e), .outlineWidth = 5, .room = {500, 64}};
