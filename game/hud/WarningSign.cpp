#include "game/hud/WarningSign.h"

#include "engine/world.h"
#include "game/kit/look.h"

#include <cmath>

void WarningSign::initWarningSign(std::string_view words, std::string_view picture, float width)
{
    const Layout ui(*this);
    ui.sprite(band, Kit::titleBandRed, {}, {width, 72});
    ui.label(words, {0, 7}, within(Type::title, {width - 230, 50}));
    for (const float side : {-1.0f, 1.0f}) ui.sprite(picture, {side * (width / 2 - 76), 5});
}

void WarningSign::frame()
{
    if (period <= 0) return;
    nowTime = std::fmod(nowTime + world().time.delta, period);
    setLit(nowTime > period / 2);
}

void WarningSign::setLit(bool isLit) { band->setSprite(isLit ? Kit::titleBandYellow : Kit::titleBandRed); }

WarningSign& warningSign(const Layout& ui, Vec2 at, std::string_view words, std::string_view picture,
                         float width)
{
    WarningSign& sign = ui.group("warning", at).root().add<WarningSign>();
    sign.initWarningSign(words, picture, width);
    return sign;
}
