/*
 * Runs the drawing quiz in one popup that shows one panel at a time. From the ready panel
 * startQuiz() spends a play and showGamePanel() puts up the next unsolved drawing; an answer leads
 * to showResultPanel(), and from there offerNextPlay() offers the next quiz or the same one again.
 * showPanel() retires the old panel and clears field, and a field that is set tells frame() that
 * there is a quiz to keep up to date. solved and hints are read afresh when needed, while
 * currentQuiz and shownHints remember what the screen shows.
 */
#include "game/events/drawing_quiz/EventCatchMind2022Manager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/drawing_quiz/art.h"
#include "game/kit/confetti.h"
#include "game/kit/prize_cells.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace drawing_quiz {
namespace {

constexpr Vec2 painterAt{238, -262}; // from the easel
constexpr Vec2 playAt{0, -440}, playSize{400, 116};
constexpr float stampTime = 0.9f;

std::string picture(std::string_view name) { return "ui_event_catchmind_quiz_" + std::string(name); }
std::string roundName(int round) { return replaced(text("*번 문제", "Quiz *"), '*', std::to_string(round)); }

void showCards(const Layout& ui, Vec2 at, const std::vector<std::string>& cards)
{
    const int count = static_cast<int>(cards.size());
    // There are as many columns as cards, so they stay in one row.
    grid(ui, count, count, {96, 0}, at, [&](const Layout& card, int index) {
        card.sprite("ui_event_catchmind_hint_card", {});
        card.label(cards[static_cast<std::size_t>(index)], {}, {.size = 48, .color = Type::ink});
    });
}

// From the second hint on, each takes away a quarter of the cover.
void showMeaning(const Layout& ui, Vec2 at, const Quiz& quiz, int hintCount)
{
    const Layout meaning = ui.group("hintSprite", at);
    meaning.sprite(meaningPicture(quiz.name), {});
    constexpr Vec2 quarters[] = {{54, 39}, {-54, -39}, {54, -39}, {-54, 39}};
    // With 1 hint all four quarters are covered, with 3 the last two of the list, and with 5 none.
    // A count above mostHints opens nothing, so the subspan below stays inside the array as long
    // as mostHints is at most 5.
    const int open = hintCount > mostHints ? 0 : std::max(0, hintCount - 1);
    for (const Vec2 quarter : std::span(quarters).subspan(static_cast<std::size_t>(open))) {
        const Layout cover = meaning.group("cover", quarter);
        cover.sprite("ui_event_catchmind_hint_cover", {});
        cover.label("?", {}, Type::number);
    }
}

void showCompleteBand(const Layout& ui, Vec2 at)
{
    const Layout band = ui.group("completePanel", at);
    band.sprite(Kit::titleBandYellow, {}, {560, 72});
    band.label(text("모든 문제를 맞혔어요!", "All quizzes solved!"), {0, 4}, within(Type::number, {420, 48}));
}

}

void EventCatchMind2022Manager::InitEventCatchMind2022Popup()
{
    UpdateEventCatchMind2022Popup();
    if (wasOpened.get()) return;
    wasOpened.set(true);
    flushSave();
}

Layout EventCatchMind2022Manager::showPanel(std::string_view name, std::string_view title,
                                            std::function<void()> closed)
{
    if (panel) panel->setActive(false);
    // The old field belongs to the panel that is going. While this is null, frame() and
    // onSelectResultButton() return at once, so neither works on the controls of a quiz that has
    // been left.
    field = nullptr;
    return titledWindow(renewedGroup(Layout(*this), panel, name), {650, 1080}, title,
                        {.band = Kit::titleBandRed, .closed = std::move(closed)});
}

Layout EventCatchMind2022Manager::showEasel(const Layout& window)
{
    const Layout easel = window.group("easel", {0, 255});
    easel.sprite(picture("easel"), {0, -20});
    return easel;
}

void EventCatchMind2022Manager::UpdateEventCatchMind2022Popup()
{
    const Layout window = showPanel("readyPanel", text("그림 퀴즈", "Drawing Quiz"));
    const Layout studio = window.group("studio", {0, 235});
    studio.sprite(picture("studio"), {});
    clipSprite(studio, picture("painter_idle"), {172, -215}).object().scale = {2, 2};
    studio.label(text("문제", "Quiz"), {-80, 110}, Type::heading);
    // Counts from 1; when all are solved the number stays at quizCount instead of going one past
    // it.
    studio.group("roundLabel", {-80, 25})
        .label(std::to_string(std::min(solved.get() + 1, quizCount)), {},
               {.size = 110, .color = rgb(0xf05a4c), .outline = Type::ink, .outlineWidth = 5});

    window.label(text("화가의 그림을 보고 정답을 맞혀 보세요!\n말장난 그림도 숨어 있어요.",
                      "Guess the Korean word in each drawing!\nSome of them are puns."),
                 {0, -75}, within(Type::words, {580, 84}));
    prizeCells(window, {0, -205}, rewards, returnRewardCount(), 6, 92);
    grid(window, 6, 6, {100, 0}, {0, -282}, [](const Layout& cell, int index) {
        cell.label(replaced(text("*번", "No. *"), '*', std::to_string(rewardRounds[index])), {}, Type::small);
    });
    if (isComplete()) return showCompleteBand(window, playAt);
    dailyPlayButton(window, playAt, plays, [this] { startQuiz(true); }, {.size = playSize});
}

void EventCatchMind2022Manager::startQuiz(bool isDrawnAnew)
{
    if (!plays.use()) return;
    // The play is saved as spent before the quiz is seen, so leaving the game in the middle does
    // not give it back.
    flushSave();
    showGamePanel(isDrawnAnew);
}

void EventCatchMind2022Manager::showGamePanel(bool isDrawnAnew)
{
    // Kept from here on, because a right answer is stored before the result is drawn, and the
    // result must still show the quiz that was answered.
    currentQuiz = solved.get();
    const Layout window = showPanel("gamePanel", roundName(currentQuiz + 1));
    const Layout easel = showEasel(window);
    easel.sprite(picture(quizAt(currentQuiz).name), {});
    // The cover plays over the finished drawing and destroys itself at the end of its clip. A
    // retry comes with false, so a drawing that has been seen already is there at once.
    if (isDrawnAnew) {
        ClipPlayer& cover = easel.group("quizDrawSprite").root().add<ClipPlayer>();
        cover.play(picture("on"), {&cover, [&cover] { cover.object().destroy(); }});
    }
    ClipPlayer& painter = clipSprite(easel, picture("painter_on"), painterAt);
    // The 0.8 matches the seconds of the painter's rows in art.cpp.
    painter.after(0.8f, {&painter, [&painter] { painter.play(picture("painter_off")); }});
    playSound("catchmind_draw");

    window.group(hintPanel, "hintPanel", {0, -60});
    // Draws into hintPanel, so that group has to be there first.
    _updateQuizHint();
    field = textField(window, {0, -332}, 560,
                      {.hint = text("정답을 입력하세요.", "Type the answer in Korean."), .name = "input"});
    window
        .button(resultButton, Kit::buttonGreen, playAt, [this] { onSelectResultButton(); },
                {.size = playSize,
                 .caption = text("정답 확인", "Answer"),
                 .icon = Kit::check,
                 .captionSize = 38,
                 .name = "answer",
                 .main = true})
        .setUsable(false);
}

void EventCatchMind2022Manager::frame()
{
    if (!field) return;
    resultButton->setUsable(!field->text().empty());
    // openHint is handed to offerVideo() with user() and not with this popup, so a new hint is
    // noticed by comparing the counts here.
    if (shownHints != hints.get()) _updateQuizHint();
}

void EventCatchMind2022Manager::_updateQuizHint()
{
    shownHints = hints.get();
    const Layout ui = renewedGroup(Layout(*this, *hintPanel), hint, "hint");
    const std::vector<std::string> cards = hintCards(quizAt(currentQuiz).answer, shownHints);
    if (cards.empty())
        ui.label(text("이 그림은 무엇일까요?", "What could it be?"), {}, Type::heading);
    else
        showCards(ui.group("cards"), {}, cards);
    const bool isLast = shownHints >= mostHints;
    // With the last hint there is no video button beside the picture, which then moves to the
    // middle.
    showMeaning(ui, {isLast ? 0.f : -172.f, -138}, quizAt(currentQuiz), shownHints);
    if (isLast) return;
    // With 2 hints shown it reads Hint 3/5; the 5 is part of the text and does not follow
    // mostHints.
    const std::string caption = replaced(text("힌트 */5", "Hint */5"), '*', std::to_string(shownHints + 1));
    offerVideo(ui, {125, -138},
               {.video = VIDEO_TYPE::event_catchmind2022_hint,
                .caption = caption,
                .size = {300, 92},
                .name = "hintVideo"},
               {&user(), openHint});
}

// A right answer is stored at once, so that nothing is lost while it is cheered.
void EventCatchMind2022Manager::onSelectResultButton()
{
    if (!field || field->text().empty()) return;
    const bool isSuccess = isAnswer(quizAt(currentQuiz), field->text());
    // solveQuiz() runs for a right answer only, and before the panel is built; a wrong one passes
    // on an empty list, and no rewards are shown.
    showResultPanel(isSuccess, isSuccess ? solveQuiz() : std::vector<Reward>{});
}

void EventCatchMind2022Manager::showResultPanel(bool isSuccess, std::vector<Reward> earned)
{
    const Quiz& quiz = quizAt(currentQuiz);
    const Layout window =
        showPanel("resultPanel", roundName(currentQuiz + 1), [this] { UpdateEventCatchMind2022Popup(); });
    const Layout easel = showEasel(window);
    easel.sprite(picture(quiz.name), {});
    clipSprite(easel, picture(isSuccess ? "painter_glad" : "painter_sorry"), painterAt);
    if (isSuccess) {
        showMeaning(window, {0, -166}, quiz, mostHints);
        showCards(window, {0, -298}, hintCards(quiz.answer, mostHints));
        throwConfetti(window, {0, 0}, 36);
    } else {
        window.label(text("그림을 다시 잘 살펴보세요.", "Take another good look."), {0, -260}, Type::words);
    }
    // Stays empty until the stamp has grown to full size, when offerNextPlay() fills it.
    window.group(resultButtons, "resultButtons", playAt);
    playSound(isSuccess ? "catchmind_success" : "catchmind_fail");

    const Layout stamp = window.group("resultTitleSprite", {0, isSuccess ? -10.f : -115.f});
    stamp.sprite(picture(isSuccess ? "answer" : "fail"), {});
    stamp.label(isSuccess ? text("정답!", "Correct!") : text("땡!", "Wrong!"), {},
                {.size = 64, .outline = Type::ink, .outlineWidth = 5});
    stamp.root().scale = {0.2f, 0.2f};
    // Whatever is added here must still end in setBusy(false), which the tween's callback calls
    // after 0.9 seconds. earned is copied into that callback, because the parameter is gone by
    // then.
    setBusy(true);
    world().tweens().scale(stamp.root(), {1, 1}, stampTime, {.ease = Ease::ElasticOut},
                           {this, [this, isSuccess, earned] {
                                setBusy(false);
                                offerNextPlay(isSuccess);
                                if (!earned.empty()) showRewards(earned);
                            }});
}

void EventCatchMind2022Manager::offerNextPlay(bool isSuccess)
{
    const Layout ui(*this, *resultButtons);
    if (isComplete()) return showCompleteBand(ui, {});
    // isSuccess is passed on as isDrawnAnew: the next quiz appears from under a cover, a retry of
    // the same one does not.
    dailyPlayButton(
        ui, {}, plays, [this, isSuccess] { startQuiz(isSuccess); },
        {.size = playSize, .caption = isSuccess ? text("다음 문제", "Next") : text("다시 도전", "Retry")});
}

}
