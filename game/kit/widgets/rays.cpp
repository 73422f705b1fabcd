#include "game/kit/rays.h"

#include "engine/rays.h"
#include "engine/tween.h"
#include "engine/world.h"

Object& addRays(const Layout& ui, Vec2 at, float size)
{
    Object& rays = ui.root().addChild("shine", at);
    rays.add<Rays>().size = {size, size};
    return rays;
}

Object& turningRays(const Layout& ui, Vec2 at, const RaysLook& look)
{
    Object& rays = addRays(ui, at, look.size);
    rays.alpha = look.alpha;
    rays.world().tweens().rotate(rays, 360, look.seconds,
                                 {.ease = Ease::Linear, .real = look.real, .repeats = -1});
    return rays;
}
