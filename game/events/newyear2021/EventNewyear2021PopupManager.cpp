/*
 * Shows a goblin's quiz and turns taps into changes of the profile. The window and the scene are
 * laid once; showPanel rebuilds the part below from the profile, as a gong to beat, a question or
 * a present. A beat or a judged answer sets the popup busy, plays an animation and ends in
 * showPanel, which frees it again. The members hold no progress, just the current panel and the
 * answer chosen on it.
 */
#include "game/events/newyear2021/EventNewyear2021PopupManager.h"

#include "engine/world.h"
#include "game/events/newyear2021/event.h"
#include "game/kit/spend_button.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace newyear2021 {
namespace {

constexpr float frameTime = 0.15f;
constexpr Vec2 sceneAt{0, 280}, speechAt{0, -15}, gongAt{0, -292}, buttonAt{0, -455}, buttonSize{440, 110};

// The art table must have a row for each name made here: "gong" asks for
// ui_event_newyear2021_gong.
std::string picture(std::string_view name) { return "ui_event_newyear2021_" + std::string(name); }

}

void EventNewyear2021PopupManager::layout(Layout& ui)
{
    const Layout paper = titledWindow(ui, {650, 1120}, "도깨비 새해 퀴즈", {.band = Kit::titleBandPurple});
    window = paper.root();
    const Layout scene = paper.group("scene", sceneAt);
    clipSprite(scene, picture("village"), {});
    goblin = animatedSprite(scene, picture("goblin_idle1"), {0, -30});
    currencyBar(scene, {300, 170}, {gongs});
}

void EventNewyear2021PopupManager::initEventNewyear2021Popup()
{
    // Only the first visit changes the flag, so later ones write nothing.
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    showPanel();
}

void EventNewyear2021PopupManager::showPanel()
{
    setBusy(false);
    // layAnswerCells appends, and a button's index counts from 0 on its own panel, so cells of an
    // earlier question must be gone.
    _cellList.clear();
    const Layout ui = renewedGroup(Layout(*this, *window), panel, isAwake() ? "questionPanel" : "wakePanel");
    ui.sprite(Kit::windowCell, speechAt, {618, 150});
    isAwake() ? _activeQuestionPanel(ui) : _activeWakePanel(ui);
}

void EventNewyear2021PopupManager::say(std::string_view words)
{
    // The words are a group inside the panel, so the panel has to exist first. Renewing this group
    // alone lets the goblin comment on an answer while the cells stay in view.
    renewedGroup(Layout(*this, *panel), speech, "questionText", speechAt)
        .label(words, {}, within(Type::words, {580, 120}));
}

void EventNewyear2021PopupManager::_activeWakePanel(const Layout& ui)
{
    goblin->loopFrames(picture("goblin_idle"), 4, frameTime);
    say("드르렁… 쿨쿨…\n징을 울려 잠든 도깨비를 깨워 보세요!");
    ui.sprite(picture("sleep"), {-262, -150});
    // The bar empties as he wakes: with 6 beats needed and 2 made, it stands at 4 of 6.
    countGauge(ui, {34, -150}, 510, Kit::progressFillBlue).set(getMaxHp() - presses.get(), getMaxHp());
    clipSprite(ui, picture("gong"), gongAt);
    spendButton(ui, Kit::buttonOrange, buttonAt, wakePrice, [this] { onSelectWakeButton(); },
                {.size = buttonSize, .caption = "깨우기", .name = "wake"})
        .setUsable(isAffordable(wakePrice));
}

void EventNewyear2021PopupManager::_activeQuestionPanel(const Layout& ui)
{
    goblin->loopFrames(picture("goblin_quiz"), 4, frameTime);
    // Has to come before the question is read, because currentQuestion still gives the last one
    // when the quiz is over.
    if (isQuizOver()) {
        say("이제 퀴즈 없어.. 그만 깨워!");
        clipSprite(ui, picture("present"), {0, -245});
        const auto get = [this] {
            // A claim resets the beats, so the new panel is the one with the gong.
            if (claimAfterQuiz()) showPanel();
        };
        ui.button(
            Kit::buttonYellow, buttonAt, get,
            {.size = buttonSize, .caption = "받기", .icon = Kit::gift, .captionSize = 38, .name = "get"});
        return;
    }
    say(LanguageMgr::Instance()->getEventNewyear2021QuestionText(questionID.get()));
    if (const std::string_view hint = currentQuestion().hint; !hint.empty()) {
        // Makes room for the hint. The picture hangs on the moved group, so it ends up at -44 +
        // 284 = 240. say must have run, as it creates the group.
        speech->position.x -= 44;
        Layout(*this, *speech).sprite(hint, {284, 0}).object().name = "questionIcon";
    }
    layAnswerCells(ui);
    ui.button(selectButton, Kit::buttonGreen, buttonAt, [this] { onSelectCheckResultButton(); },
              {.size = buttonSize, .caption = "정답 확인", .captionSize = 38, .name = "check"})
        .setUsable(false);
}

// Shuffles by drawing without putting back: each cell takes a random answer out of those left, and
// the fourth gets the last one. The right answer is known by its text, so no wrong answer may read
// the same.
void EventNewyear2021PopupManager::layAnswerCells(const Layout& ui)
{
    const auto& answers = currentQuestion().answers;
    std::vector<std::string_view> left(answers.begin(), answers.end());
    grid(ui, 4, 2, {307, 130}, {0, -175}, [&](const Layout& cell, int index) {
        const auto drawn = left.begin() + world().random.range(0, static_cast<int>(left.size()));
        const std::string name = "answer" + std::to_string(index);
        Button& button =
            cell.button(Kit::buttonBlue, {}, [this, index] { _onSelectCell(index); },
                        {.size = {296, 116}, .caption = *drawn, .captionSize = 28, .name = name});
        // Compared before the erase, which invalidates the iterator.
        _cellList.push_back({button, *drawn == answers.front()});
        left.erase(drawn);
    });
}

// It is paid for when he has stirred.
void EventNewyear2021PopupManager::onSelectWakeButton()
{
    if (isBusy()) return;
    // Stops a second tap from starting another beat. showPanel lifts it even if wake refuses to
    // take the gongs.
    setBusy(true);
    playSound("sound_newyear2021_hit");
    clipSprite(Layout(*this, *panel), picture("gong_ring"), gongAt + Vec2{-21, -12});
    const auto stirred = [this] {
        wake();
        showPanel();
    };
    goblin->playFrames(picture("goblin_on"), 3, 0.1f, {this, stirred});
}

void EventNewyear2021PopupManager::_onSelectCell(int index)
{
    const AnswerCell& chosen = _cellList.at(static_cast<std::size_t>(index));
    // All cells are repainted, so a changed choice leaves just one yellow.
    for (const AnswerCell& cell : _cellList)
        cell.button->get<Sprite>()->setSprite(&cell == &chosen ? Kit::buttonYellow : Kit::buttonBlue);
    isChoiceRight = chosen.isAnswer;
    // The button starts out unusable on each question, so isChoiceRight is not read before a cell
    // was chosen.
    selectButton->setUsable(true);
}

void EventNewyear2021PopupManager::onSelectCheckResultButton()
{
    if (isBusy() || !isAwake()) return;
    setBusy(true);
    isChoiceRight ? _runSuccessAnimation() : _runFailedAnimation();
}

void EventNewyear2021PopupManager::_runSuccessAnimation()
{
    // The capture runs answerRight at once, not when the effect ends: the reward is granted and
    // the next question set before anything plays. Only the showing waits.
    const auto pay = [this, reward = answerRight()] {
        showRewards({reward});
        showPanel();
    };
    say("제법인데? 선물 줄게 내 잠을 방해하지마");
    playResultEffect("quiz_success", {this, pay});
    playSound("sound_newyear2021_success");
}

void EventNewyear2021PopupManager::_runFailedAnimation()
{
    // Stored before the animation, so the failure counts however the popup is left. The beats are
    // at 0 afterwards, and showPanel brings back the gong.
    answerWrong();
    goblin->playFrames(picture("goblin_fail"), 4, frameTime);
    say("틀렸어! 난 잘거니까 깨우지마!");
    playResultEffect("quiz_fail", {this, [this] { showPanel(); }});
    playSound("sound_newyear2021_failed");
}

void EventNewyear2021PopupManager::playResultEffect(std::string_view name, Callback<> ended)
{
    // Frames are numbered from 1, so the sprite starts on the first frame of the series it then
    // plays. Five frames of 0.15 make 0.75 seconds until ended is called.
    animatedSprite(Layout(*this, *panel), picture(name) + "1", {0, -240})
        .playFrames(picture(name), 5, frameTime, std::move(ended));
}

}
