/*
 * Runs one game of finding differences, from the first round to the reward. SetHiddenCatchQuestion
 * builds the table and starts a round; a ready banner plays, then the clock starts and frame() and
 * CheckAnswer() take over. They act only while isPlay is set, and whatever ends a round stops the
 * clock before it starts the next routine. That leads to another round, the completed screen or
 * the game over screen, which may offer to continue. The banner group is shared by the ready,
 * clear and end screens, each replacing the last.
 */
#include "game/events/hidden_catch/EventHiddenCatchGameManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/battle_banner.h"
#include "game/kit/buttons.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/showcase.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace hidden_catch {
namespace {

using Game = EventHiddenCatchGameManager;
using Pair = EventHiddenCatchPanel;

constexpr LabelLook bannerType{.size = 72, .color = rgb(0xffd84c), .outline = Type::ink, .outlineWidth = 6};
constexpr Vec2 barAt{30, 505};

std::string roundName(int round) { return replaced(text("라운드 *", "Round *"), '*', std::to_string(round)); }

}

// Call this before anything else: info, the drawn panels, the board and the time bar are all set
// here, and the other methods use them without checking.
void Game::SetHiddenCatchQuestion(HIDDEN_CATCH_MODE mode)
{
    // Kept as a pointer for the whole game, so infoOf must refer to something that outlives it.
    info = &infoOf(mode);
    _lisPanel = drawDistinct(info->nRound, info->nRound);
    object().add<PatientClock>();

    const Layout ui(*this);
    ui.shade(1).get<Plate>()->tint = rgb(0x43305c);
    const Layout table = ui.group("window");
    table.sprite(Kit::windowDark, Pair::questionAt, Pair::pictureSize + Vec2{42, 42});
    table.sprite(Kit::windowCellOn, Pair::answerAt, Pair::pictureSize + Vec2{42, 42});
    table.label(text("위 그림에 없는 것을 아래 그림에서 누르세요!", "Tap what only the lower picture has!"),
                {0, -15}, within(Type::onPicture, {540, 40}));
    for (const float x : {-305.f, 305.f}) table.sprite(Kit::arrowDown, {x, -15}, {36, 36});
    table.sprite(Kit::progressFrame, barAt, {590, 42});
    table.sprite(timeBarSprite, Kit::progressFillGreen, barAt, {590, 42});
    table.sprite(Kit::clock, {-300, barAt.y});
    table.group(board, "board");
    beginRound();
}

// isLoading stays set while the game is on show; hidden() clears it again.
void Game::shown()
{
    Popup::shown();
    hub().isLoading = true;
}

void Game::hidden()
{
    Popup::hidden();
    // Reached through a null check, so hiding the popup does not depend on GameData still being
    // there.
    if (GameData* game = GameData::Instance()) game->isLoading = false;
    // Ends the looping tick as well, which would otherwise play on after the popup has gone.
    if (isPlay) stopClock();
}

// Resets what belongs to a round: finds, time bar and pictures. Lives and the used continue carry
// over.
void Game::beginRound()
{
    nCurrentCorret = 0;
    timeBarSprite->setFill(1);
    pair = renewedGroup(Layout(*this, *board), pairObject, "pair").root().add<Pair>();
    // Rounds count from 1 and the list from 0, so round 1 takes entry 0.
    pair->SetGame(*info, _lisPanel[static_cast<std::size_t>(nCurrentRound - 1)]);
    pair->onTouch = {this, [this](Vec2 place) { CheckAnswer(place); }};
    showCounts();
    run(&Game::CorReadyGame);
}

// Curtains hide both pictures until the clock starts.
Routine Game::CorReadyGame()
{
    const Layout ui = renewedGroup(Layout(*this, *board), banner, "banner");
    ui.sprite("ui_quiz_wrong_play_round_cell", Pair::questionAt);
    ui.sprite("ui_quiz_wrong_play_round_cell", Pair::answerAt);
    ui.label(roundName(nCurrentRound), Pair::questionAt, bannerType);
    ui.label(text("찾아라!", "Find them!"), Pair::answerAt, bannerType);
    co_await seconds(1);
    playSound("hiddencatch_start");
    world().tweens().fade(*banner, 0, 0.75f, {.ease = Ease::In});
    // Matches the length of the fade, so the curtains are gone from sight before they are
    // destroyed and the clock starts.
    co_await seconds(0.75f);
    banner->destroy();
    startClock();
}

// Always grants the full time limit, for a new round and for a continue alike, since time is
// measured from startTime.
void Game::startClock()
{
    isPlay = true;
    startTime = world().time.now;
}

// Clearing isPlay also makes frame() and CheckAnswer() ignore whatever comes until the next
// startClock().
void Game::stopClock()
{
    isPlay = false;
    setTicking(false);
}

// Called every frame, so it acts on a change alone; otherwise the loop would be started again each
// time.
void Game::setTicking(bool value)
{
    if (std::exchange(isTicking, value) == value) return;
    if (value)
        playLoopAudioClip("hiddencatch_time");
    else
        stopLoopAudioClip();
}

float Game::fCurrentTimer() const { return static_cast<float>(world().time.now - startTime); }

void Game::frame()
{
    if (!isPlay) return;
    setTicking(world().time.delta > 0); // the clock rests while nobody looks
    const float left = nTimeLimit - fCurrentTimer();
    // Red shows that less than one bonus is left, the stretch in which a find still gives its full
    // time.
    timeBarSprite->setSprite(left < timeBonus ? Kit::progressFillRed : Kit::progressFillGreen);
    timeBarSprite->setFill(std::max(0.0f, left) / nTimeLimit);
    if (left > 0) return;
    // Must come before the routine starts, or the next frame would find the time used up and start
    // a second game over.
    stopClock();
    run(&Game::CorGameOverStage);
}

// A touch counts as a find or costs a life. Touches during the banners and end screens are dropped
// here, before they can do either.
void Game::CheckAnswer(Vec2 place)
{
    if (!isPlay) return;
    if (const std::optional found = pair->ButtonCheckCorret(place))
        takeDifference(*found);
    else
        loseLife(place);
    showCounts();
}

void Game::takeDifference(Vec2 place)
{
    const Layout ui(*this, *pairObject);
    Object& ring = ui.sprite("ui_quiz_wrong_play_success", place).object();
    ring.scale = {2, 2};
    world().tweens().scale(ring, {1, 1}, 0.7f, {.ease = Ease::ElasticOut});
    showMark(ui.label(text("+시간", "+ Time"), barAt + Vec2{200, 0}, Type::number).object(), {0, 24}, 0.9f);
    playSound("hiddencatch_catch");

    // Moving the start forward gives time back, capped at what has been used so that the bar never
    // exceeds full. Were the bonus 5 seconds, a find after 3 would return 3 and one after 20 would
    // return 5.
    startTime += std::min(fCurrentTimer(), timeBonus);
    if (++nCurrentCorret < info->nCorretCount) return;
    stopClock();
    // The reward is fixed at the last find, ahead of the clear banner. It stays empty in a lost
    // game, and leave() tells the two apart by that.
    if (nCurrentRound >= info->nRound) earned = {_getHiddenCatchReward(*info)};
    run(&Game::CorNextStage);
}

void Game::loseLife(Vec2 place)
{
    showMark(Layout(*this, *pairObject).sprite("ui_quiz_wrong_play_fail", place).object(), {}, 0.7f);
    playSound("hiddencatch_fail");
    // The counter is shared by all rounds and drops before the test, so the miss that brings it to
    // 0 ends the game.
    if (--nCurrentLife > 0) return;
    stopClock();
    run(&Game::CorGameOverStage);
}

// Moves and fades over the same time, and the end of the fade destroys the mark, so callers must
// not keep it.
void Game::showMark(Object& mark, Vec2 rise, float time)
{
    world().tweens().move(mark, mark.position + rise, time);
    world().tweens().fade(mark, 0, time, {.ease = Ease::In}, {&mark, [&mark] { mark.destroy(); }});
}

// Lives go from the first icon on, finds fill from the last.
void Game::showCounts()
{
    const Layout ui = renewedGroup(Layout(*this, *board), counts, "counts");
    ui.label(roundName(nCurrentRound) + "/" + std::to_string(info->nRound), {-150, 578},
             within(Type::title, {350, 52}, Align::Left));
    // With two of three lives left, life < 1 greys the first heart.
    for (int life = 0; life < nLife; ++life)
        ui.sprite(Kit::heart, gridCell(life, nLife, {68, 0}, {230, 578})).grey = life < nLife - nCurrentLife;
    const int all = info->nCorretCount;
    // With two of five found, icons 0 to 2 stay open and 3 and 4 show as found.
    for (int find = 0; find < all; ++find)
        ui.sprite(find < all - nCurrentCorret ? "ui_quiz_wrong_play_find" : "ui_quiz_wrong_play_find_success",
                  gridCell(find, all, {84, 0}, {0, -565}));
}

// Builds the window in the banner group, so _countinueGame() can remove the game over screen by
// destroying banner.
Layout Game::showEnd(std::string_view title, bool isWon)
{
    const Layout window =
        titledWindow(renewedGroup(Layout(*this), banner, "banner"), {620, 620}, title,
                     {.band = isWon ? Kit::titleBandYellow : Kit::titleBandPurple, .closes = false});
    showcase(window, {0, 45}, {540, 372}, isWon ? "teal" : "blue");
    return window;
}

Routine Game::CorNextStage()
{
    co_await seconds(1);
    playSound("hiddencatch_clear");
    battleBanner(renewedGroup(Layout(*this), banner, "banner"), {}, text("성공!", "CLEAR!"), BannerMood::Won);
    co_await seconds(0.9f);
    // The round number rises only past this test, so it never exceeds nRound.
    if (nCurrentRound >= info->nRound) {
        showComplete();
        co_return;
    }
    ++nCurrentRound;
    beginRound();
}

void Game::showComplete()
{
    const Layout ui = showEnd(text("사건 해결!", "COMPLETE!"), true);
    characterFigure(ui, CHAR_ID::CHAR_ASSISTANT, 0, {0, -100});
    throwConfetti(ui, {0, 100}, 40);
    confirmButton(
        ui, {0, -220}, {300, 104}, [this] { leave(); }, "complete");
}

Routine Game::CorGameOverStage()
{
    co_await seconds(1);
    playSound("hiddencatch_gameover");
    showGameOver();
}

void Game::showGameOver()
{
    const Layout ui = showEnd(text("게임 오버", "GAME OVER"), false);
    settle(); // the buttons lie where the pictures were touched
    clipSprite(ui, "ui_quiz_wrong_play_gameover", {0, 45});
    // Once the continue is used, OK stands alone in the middle; before that it moves left to make
    // room for the video button.
    ui.button(Kit::buttonBlue, {isContinue ? 0.f : -170.f, -220}, [this] { leave(); },
              {.size = {210, 104}, .caption = text("확인", "OK"), .name = "giveUp", .main = true});
    if (isContinue) return;
    offerVideo(ui, {115, -220},
               {.video = VIDEO_TYPE::hiddencatch_retry,
                .caption = text("이어하기", "Continue"),
                .size = {320, 104},
                .name = "continue"},
               {this, [this] { _countinueGame(); }});
}

// What was found stays found.
void Game::_countinueGame()
{
    // Marks the continue as used and ignores a repeated call, which would refill lives and time
    // once more.
    if (std::exchange(isContinue, true)) return;
    banner->destroy();
    nCurrentLife = nLife;
    showCounts();
    startClock();
}

// The OK buttons come here because onSelectClose() is overridden to do nothing; the base version
// is called by name to really close. The isDying test keeps a second press from showing the
// rewards twice.
void Game::leave()
{
    if (object().isDying()) return;
    if (!earned.empty()) showRewards(earned);
    Popup::onSelectClose();
}

}
