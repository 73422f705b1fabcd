#include "game/online/race/RealTimeGamePopup.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/confetti.h"
#include "game/kit/rays.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"
#include "game/visuals/sounds.h"

namespace online {
namespace {
struct OutcomeRow
{
    std::string_view name; // of its object
    const char *korean, *english;
    std::string_view picture, band, sound;
    float seconds;
};

constexpr OutcomeRow outcomeRows[] = {
    {"pvp_win", "승리!", "YOU WIN!", "race_cup", Kit::titleBandYellow, "sound_pvp_win", 2},
    {"pvp_lose", "패배…", "YOU LOSE…", "race_cloud", Kit::titleBandPurple, "sound_pvp_lose", 2},
    {"pvp_draw", "무승부", "DRAW", "race_flags", Kit::titleBand, "", 1.5f},
    {"finish", "경기 종료!", "FINISH!", "race_flags", Kit::titleBandRed, "sound_pvp_win", 2}};

constexpr LabelLook countLook{.size = 130, .outline = Type::ink, .outlineWidth = 9};
constexpr LabelLook outcomeLook{.size = 56, .outline = Type::ink, .outlineWidth = 6, .room = {400, 76}};
}

void RealTimeGamePopup::shown() { hub().isShowGameUI = hub().isKeyBoardMove = true; }

void RealTimeGamePopup::hidden()
{
    if (GameData* game = GameData::Instance()) game->isShowGameUI = game->isKeyBoardMove = false;
}

void RealTimeGamePopup::playReadyAnimation(Callback<> completeReadyAnimation)
{
    object().setActive(true);
    playSound("sound_pvp_start");
    run(&RealTimeGamePopup::countDown, std::move(completeReadyAnimation));
}

// Three red lamps, one after the other, and then all of them green.
Routine RealTimeGamePopup::countDown(Callback<> ended)
{
    for (int left = 3; left >= 0; --left) {
        const Layout ui = renewedGroup(Layout(*this), content, "realtime_ready");
        ui.sprite("race_lights_" + std::to_string(4 - left), {0, 130});
        popIn(ui.label(left > 0 ? std::to_string(left) : text("출발!", "GO!"), {0, -10}, countLook).object());
        playSound(left > 0 ? "sound_countdown" : "sound_countdown_go");
        co_await seconds(left > 0 ? 0.85f : 0.45f);
    }
    ended.answer();
}

void RealTimeGamePopup::showGamePopup(Outcome outcome, Callback<> ended)
{
    const OutcomeRow& row = outcomeRows[static_cast<std::size_t>(outcome)];
    object().setActive(true);
    const Layout ui = renewedGroup(Layout(*this), content, row.name, {0, 40});
    const bool isJoyful = outcome == Outcome::win || outcome == Outcome::finish;
    if (isJoyful) {
        Object& rays = addRays(ui, {0, 110}, 520);
        world().tweens().rotate(rays, -60, row.seconds, {.ease = Ease::Linear});
    }
    clipSprite(ui, row.picture, {0, 130});
    ui.sprite(row.band, {0, -30}, {560, 108});
    ui.label(text(row.korean, row.english), {0, -21}, outcomeLook);
    if (isJoyful) throwConfetti(ui, {0, 100}, 40);
    popIn(ui.root());
    playSound("sound_countdown");
    if (!row.sound.empty()) playSound(row.sound);
    run(&RealTimeGamePopup::linger, row.seconds, std::move(ended));
}

Routine RealTimeGamePopup::linger(float length, Callback<> ended)
{
    co_await seconds(length);
    ended.answer();
}

}
