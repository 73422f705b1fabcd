#pragma once
#include "engine/layout.h"

// The pictures of popups that have only words to bring. They move in real time, since the game's clock often
// stands behind them.
void messengerScene(const Layout& ui, Vec2 at, bool asks); // 522 × 240 units
void buildingSite(const Layout& ui, Vec2 at);              // 552 × 360: an update, or something to be mended
void flyingLetter(const Layout& ui, Vec2 at);              // 420 × 210: the wait for an answer
