/*
 * Shows how the new year event stands: the small board, the gourds left, the prize filling up, a
 * button to throw and one to claim. layout builds the lasting parts once, and refresh rebuilds the
 * rest, again after the throwing popup closes. The busy state shuts out both buttons while that
 * popup is open or the prize animation runs. The numbers come from the shared event state, not
 * from fields of the popup.
 */
#include "game/events/newyear2020/EventNewyearManager.h"

#include "game/core/GameData.h"
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/events/newyear2020/board.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace newyear2020 {
namespace {

constexpr Vec2 yardAt{0, 180}, smallBoardAt{0, 115};

bool isKiteNext() { return getPieceID() == EVENT_NEWYEAR_PIECE_ID::KITE; }

}

void EventNewyearManager::layout(Layout& ui)
{
    const Layout paper = titledWindow(ui, {650, 1060}, text("새해맞이 윷놀이", "New Year Yut Game"),
                                      {.band = Kit::titleBandRed});
    // Must be set before refresh, which lays the state group inside this window.
    window = paper.root();
    clipSprite(paper, "ui_event_newyear_yard", yardAt);
    characterFigure(paper, CHAR_ID::CHAR_JANGGEUM, 0, {252, -70}, 1);
    petFigure(paper, PET_ID::PET_KITE, {-252, -30}, 1);
    currencyBar(paper, yardAt + Vec2{296, 238}, {sticks});
    refresh();
}

void EventNewyearManager::refresh()
{
    // Replaces the former state group, so refresh can run again without piling up copies; the
    // window, yard and figures stay.
    const Layout ui = renewedGroup(Layout(*this, *window), state, "state");
    const Layout board = ui.group("board", smallBoardAt);
    layBoard(board, "event_newyear_small_cell", 96);
    clipSprite(board, "event_newyear_gourd_left", {0, -12});
    board.group("gourdLabel", {0, -48})
        .label("x" + std::to_string(EVENT_NEWYEAR_MAX_GOURD - gourdsOpened.get()), {}, Type::number);
    layRewardGuage(ui.group("prize", {0, -220}));

    spendButton(ui, Kit::buttonGreen, {0, -420}, throwPrice, [this] { onSelectPlayYutButton(); },
                {.size = {440, 120}, .caption = text("윷놀이", "Play"), .name = "playYut"})
        .setUsable(mayPlay());

    if (!hub().getIsCompleteNewyearEvent()) return;
    const Layout complete = ui.group("completePanel", {0, 350});
    complete.sprite(Kit::titleBandYellow, {}, {460, 72});
    complete.label(text("이벤트 완료!", "Event complete!"), {0, 6}, Type::number);
}

// The prize gets its colours a quarter at a time.
void EventNewyearManager::layRewardGuage(const Layout& ui)
{
    // Once the event is complete the gauge is held full, whatever pieces says.
    const int count = hub().getIsCompleteNewyearEvent() ? EVENT_NEWYEAR_MAX_PIECE : pieces.get();
    ui.sprite(Kit::windowCell, {}, {618, 210});
    ui.sprite(piecePicture(), {-205, 0}).grey = true;
    Sprite& won = ui.sprite(piecePicture(), {-205, 0});
    won.fillFrom = Sprite::FillFrom::Clockwise;
    // The cast matters: two whole numbers would divide to 0 until the last piece. The grey copy
    // was added first, so it shows where this one is not yet filled.
    won.setFill(static_cast<float>(count) / EVENT_NEWYEAR_MAX_PIECE);
    ui.label(isKiteNext() ? text("박에서 연 조각을 모으세요!", "Find the kite in the gourds!")
                          : text("박에서 탕약 조각을 모으세요!", "Find medicine in the gourds!"),
             {90, 58}, within(Type::words, {400, 66}));
    countGauge(ui, {-20, -36}, 170, Kit::progressFill).set(count, EVENT_NEWYEAR_MAX_PIECE);
    ui.button(Kit::buttonYellow, {185, -36}, [this] { onSelectCompleteButton(); },
              {.size = {206, 96}, .caption = text("완성", "Complete"), .name = "complete"})
        .setUsable(isPrizeDue());
}

void EventNewyearManager::onSelectPlayYutButton()
{
    if (isBusy() || !mayPlay()) return;
    setBusy(true);
    const auto _closeUnitPopup = [this] {
        setBusy(false);
        refresh();
    };
    // The popup reports back through closed, which ends the busy state and then redraws with the
    // outcome of the throw.
    openTemplate(yutPath, {.closed = {this, _closeUnitPopup}});
}

void EventNewyearManager::onSelectCompleteButton()
{
    if (isBusy() || !isPrizeDue()) return;
    // Not cleared in this method, so a second press cannot claim the prize again while the clip
    // plays.
    setBusy(true);
    // completePrize waits for the clip's end, so isKiteNext below still answers for the prize
    // being claimed.
    const auto _completeRewardAnimation = [this] {
        onSelectClose();
        completePrize();
    };
    const Layout rewardPanel = Layout(*this).group("rewardPanel");
    rewardPanel.shade(0.8f);
    rewardPanel.sprite(Kit::shine, {}, {620, 620});
    ClipPlayer& rewardCharacter = rewardPanel.group("rewardCharacter").root().add<ClipPlayer>();
    rewardCharacter.object().scale = {2, 2};
    rewardCharacter.play(isKiteNext() ? "newyear_kite_complete" : "newyear_janggeum_complete",
                         {this, _completeRewardAnimation});
    throwConfetti(rewardPanel, {}, 30);
    playSound("sound_newyear_reward_complete");
}

}
