#include "game/hud/EdgeMarker.h"

#include "engine/clip_player.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/StairWalker.h"

#include <algorithm>
#include <cmath>
#include <numbers>

EdgeMarker& edgeMarker(const Layout& screen) { return screen.group("marker").root().add<EdgeMarker>(); }

void EdgeMarker::layout(Layout& ui)
{
    const Layout made = ui.group(badge, "edgeMarker");
    made.group(pointer, "pointer").sprite("edge_marker_pointer", {64, 0});
    made.sprite(Kit::roundRed, {0, -3}, {105, 108});
    made.sprite(face, Kit::character, {0, 6}, {96, 96});
    made.label(leadLabel, "", {0, -52}, Type::number);
    badge->setActive(false);
}

void EdgeMarker::follow(StairWalker& whom, std::string_view picture)
{
    walker = whom;
    face->setSprite(picture);
}

// Of his chest, in screen units. Where the staircase isn't built yet he is somewhere far above.
Vec2 EdgeMarker::whereabouts() const
{
    constexpr Vec2 chest{0, 1.3f};
    if (!walker->anim().sprite().enabled()) return {0, world().screenSize().y};
    const Camera& camera = world().camera;
    return (walker->object().worldPosition() + chest - camera.position) * (100 * camera.zoom);
}

void EdgeMarker::lateFrame()
{
    if (!walker || !hub().GameManager->bStart || hub().Failed) return badge->setActive(false);
    const Vec2 at = whereabouts(), half = world().screenSize() * 0.5f;
    const float underTop = currentRules().gauge == Gauge::Common ? 150 : 100; // the gauge would hide his face
    constexpr float underButtons = 200;
    badge->setActive(std::abs(at.x) > half.x || at.y > half.y - underTop || at.y < underButtons - half.y);

    // It keeps to the sides, where it hides no stair that comes soon, and doesn't cross over for a few steps.
    if (std::abs(at.x) > half.x / 2) side = std::copysign(1.0f, at.x);
    const bool isUp = at.y > half.y - 590; // there the edge belongs to the panels
    badge->position = isUp ? Vec2{side * (half.x - 222), half.y - 290}
                           : Vec2{side * (half.x - 78), std::max(at.y, 380 - half.y)};
    const Vec2 way = at - badge->position;
    pointer->rotation = std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>;
    leadLabel->setText((walker->lead() > 0 ? "+" : "") + std::to_string(walker->lead()));
}
