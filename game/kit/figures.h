#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"

class ClipPlayer;

// Characters and pets on the screen: they stand with their feet on the given place and move as they do on the
// stairs, `size` times as large.
ClipPlayer& characterFigure(const Layout& ui, CHAR_ID charID, int skinIndex, Vec2 at, float size = 2);
ClipPlayer& petFigure(const Layout& ui, PET_ID petID, Vec2 at, float size = 2);
