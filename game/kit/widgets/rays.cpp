#include "game/kit/rays.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/art/interface/names.h"

Object& turningRays(const Layout& ui, Vec2 at, const RaysLook& look)
{
    Object& rays = ui.sprite(Kit::shine, at, {look.size, look.size}).object();
    rays.alpha = look.alpha;
    rays.world().tweens().rotate(rays, 360, look.seconds,
                                 {.ease = Ease::Linear, .real = look.real, .repeats = -1});
    return rays;
}
