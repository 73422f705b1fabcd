#include "game/online/matching/PvpButtonOffManager.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/online/match/GPGSManager.h"

namespace online {
namespace {
constexpr float pvpPause = 5;
constexpr float labelEvery = 0.1f; // so long it shows the full time
}

void PvpButtonOffManager::layout(Layout& ui)
{
    const Vec2 size = object().parent()->getBelow<Button>()->touchArea();
    ui.button(cover, Kit::buttonDark, {}, [] {}, {.size = size, .sound = "", .name = "pvpOff"});
    const Layout face(*this, cover->object());
    face.sprite(Kit::clock, {0, size.y * 0.18f});
    face.label(timeLabel, "", {0, -size.y * 0.2f}, Type::onPicture);
    cover->object().setActive(false);
}

void PvpButtonOffManager::frame()
{
    const float left = pvpPause - (static_cast<float>(world().time.now) - hub().pvpOffTime);
    const bool isPaused = hub().pvpOffTime > 0 && left > 0;
    cover->object().setActive(isPaused);
    if (isPaused) timeLabel->setText("0:0" + std::to_string(static_cast<int>(left + labelEvery)));
}

void showPvpOff() { hub().pvpOffTime = static_cast<float>(World::current().time.now); }

void _disconnectMatch()
{
    showPvpOff();
    match().DisconnectPlayer(true);
}

}
