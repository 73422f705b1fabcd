#pragma once
#include "game/kit/figures.h"

namespace online {

// Figures face left; this one looks at whoever stands at its right.
inline void figureFacingRight(const Layout& ui, const CharacterLook& look, Vec2 at, float size = 2)
{
    const Layout mirror = ui.group("mirror", at);
    mirror.root().scale.x = -1;
    characterFigure(mirror, look, {}, size);
}

}
