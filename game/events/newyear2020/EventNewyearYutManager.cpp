/*
 * Runs a turn on the big board: a throw, the walk of the unit, the reward and perhaps a second
 * throw for a video. Each stage starts the next through a callback: _throwYut opens the flying
 * sticks, their closing starts _moveUnit, and the reward or the gourd leads to offerSecondThrow.
 * One button group is renewed along the way, so it holds just what may be pressed now. The popup
 * is busy from the throw to the end of the walk.
 */
#include "game/events/newyear2020/EventNewyearYutManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/newyear2020/board.h"
#include "game/kit/AdManager.h"
#include "game/kit/snowfall.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace newyear2020 {
namespace {

constexpr float bigSpacing = 160;
constexpr VIDEO_TYPE oneMoreVideo = VIDEO_TYPE::event_newyear_onemore;

}

void EventNewyearYutManager::layout(Layout& ui)
{
    drawSequences();
    ui.shade(1);
    ui.sprite("event_newyear_board_yard", {});
    snowfall(ui, {}, {720, 1280});
    const Layout board = ui.group("window", {0, 10});
    board.sprite("event_newyear_board", {});
    loopedSprite(board, "event_newyear_board_effect", 2, 0.25f, {});
    unit = layBoard(board, "event_newyear_cell", bigSpacing);
    if (!mayPlay()) return showCloseButton(false);
    renewButtons().button(Kit::buttonGreen, {}, [this] { _throwYut(); },
                          {.size = {440, 120},
                           .caption = text("윷 던지기", "Throw"),
                           .icon = sticks.icon(),
                           .captionSize = 38,
                           .name = "throw",
                           .main = true});
}

Layout EventNewyearYutManager::renewButtons()
{
    return renewedGroup(Layout(*this), buttons, "buttons", {0, -450});
}

void EventNewyearYutManager::_throwYut()
{
    if (isBusy()) return;
    // The first throw passes false, the second true. The count rises even when no throw comes
    // back.
    const std::optional<Throw> thrown = throwYut(++_throwYutCount > 1);
    if (!thrown) return showCloseButton(false);
    setBusy(true);
    // Leaves the group empty, so no throw or close button is there while the sticks fly.
    renewButtons();
    // The inner lambda copies thrown, since it runs long after this function has returned.
    instantiate<EventNewyearYutPlayManager>(playPath).initEventNewyearYutPlay(
        thrown->number, {this, [this, thrown] { run(&EventNewyearYutManager::_moveUnit, *thrown); }});
    playSound("sound_newyear_throw_yut");
}

Routine EventNewyearYutManager::_moveUnit(Throw thrown)
{
    for (int step = 1; step <= thrown.number; ++step) {
        // From 3 with a throw of 2 the unit visits 4 and 5. The glide of 0.2 seconds ends well
        // within the wait of 0.5, so the steps stay apart. The sum is not wrapped here;
        // getUnitPosition receives it as it is.
        world().tweens().move(*unit, getUnitPosition(thrown.from + step, bigSpacing), 0.2f);
        playSound("sound_newyear_move_unit");
        co_await seconds(0.5f);
    }
    setBusy(false);
    if (thrown.isGourd) {
        // A gourd holds the offer back until it has closed; other rewards let it come at once.
        instantiate<EventNewyearGourdManager>(gourdPath).initEvenyNewyearGourdManager(
            thrown.reward, {this, [this] { offerSecondThrow(); }});
    } else {
        showRewards({thrown.reward});
        offerSecondThrow();
    }
}

// Not with all of the medicine: a further piece would be lost to the kite.
void EventNewyearYutManager::offerSecondThrow()
{
    const bool isMedicineDue = isPrizeDue() && getPieceID() == EVENT_NEWYEAR_PIECE_ID::JANGGEUM;
    if (_throwYutCount > 1 || isMedicineDue || !hasThrowsLeft()) return showCloseButton(false);
    // The close button waits for this answer, and the video button joins it only if an ad is
    // loaded.
    AdManager::getInstance()->isLoadedVideoAd(oneMoreVideo,
                                              {this, [this](bool isLoaded) { showCloseButton(isLoaded); }});
}

void EventNewyearYutManager::showCloseButton(bool withVideo)
{
    const Layout ui = renewButtons();
    ui.button(Kit::buttonBlue, {withVideo ? 225.0f : 0, 0}, [this] { Popup::onSelectClose(); },
              {.size = {withVideo ? 180.0f : 300, 120},
               .caption = text("닫기", "Close"),
               .name = "closeYut",
               .main = true});
    if (!withVideo) return;
    // An answer of false changes nothing: both buttons stay and can be pressed again.
    const Callback<bool> answered{this, [this](bool isWatched) {
                                      if (isWatched) _throwYut();
                                  }};
    ui.button(Kit::buttonYellow, {-100, 0},
              [answered] { AdManager::getInstance()->showVideoAd(oneMoreVideo, answered); },
              {.size = {430, 120},
               .caption = text("한 번 더 던지기", "Throw again"),
               .icon = Kit::video,
               .name = "video"});
}

}
