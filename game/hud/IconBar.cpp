#include "game/hud/IconBar.h"

#include "game/kit/look.h"

void IconBar::layout(Layout& ui)
{
    ui.sprite(Kit::progressFrame, {10, 0}, {108, 36});
    ui.sprite(gauge, Kit::progressFillGreen, {10, 0}, {108, 36});
    ui.sprite(icon, Kit::coin, {-44, 1}, {48, 48});
}
