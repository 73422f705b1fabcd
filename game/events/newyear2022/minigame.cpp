#include "game/events/newyear2022/minigame.h"

#include "engine/world.h"
#include "game/events/newyear2022/event.h"
#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/confetti.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace newyear2022 {
namespace {

constexpr float frameTime = 0.15f;
constexpr float sweepEnd = 180, headHeight = 120;
constexpr Vec2 bottomRow{0, -402};
constexpr VIDEO_TYPE retryVideo = VIDEO_TYPE::event_newyear2022_retry;

std::string picture(std::string_view name) { return "ui_event_newyear2022_play_" + std::string(name); }

// A picture with words on it that is hidden until it plays.
AnimationManager& banner(const Layout& ui, std::string_view name, std::string_view words)
{
    AnimationManager& made = animatedSprite(ui, picture(name) + "1", {0, -60});
    Layout(made).label(words, {}, Type::title);
    made.object().setActive(false);
    return made;
}

}

void EventNewyear2022MinigamePopupManager::layout(Layout& ui)
{
    const Layout paper = titledWindow(ui, {650, 1000}, text("호랑이 입에 떡을 쏙!", "Feed the Tiger!"),
                                      {.band = Kit::titleBandRed, .closes = false});
    paper.label(hint, text("가운데에 왔을 때 화면을 터치!", "Tap when he is in the middle!"), bottomRow,
                within(Type::heading, {580, 50}));
    const Layout scene = paper.group("scene", {0, 64});
    scene.sprite(picture("hills"), {0, -10});
    tigerHeadArrow = animatedSprite(scene, picture("head1"), {});
    tigerHeadArrow->object().name = "tigerHeadArrow";
    scene.sprite(picture("wall"), {0, -10});
    clipSprite(scene, picture("aim"), {0, 240});
    handAnimation = animatedSprite(scene, picture("hand"), {0, -145});

    const int throws = getMaxPlayCount();
    grid(scene.group("playCountPanel"), throws, throws, {80, 0}, {0, 315}, [this](const Layout& cell, int) {
        _playCountIconList.emplace_back(animatedSprite(cell, picture("count"), {}));
    });
    failedAnimation = banner(scene, "fail_", text("빗나갔다!", "Missed!"));
    tigerEffect = banner(scene, "revive", text("한 번 더!", "Once more!"));

    Button& touch = ui.group(touchArea, "throw").root().add<Button>();
    touch.area = {3000, 3000}; // all of any screen
    touch.sound.clear();
    touch.isMain = true;
    touch.onPress = {this, [this] { onTouchThrow(); }};
    beginSweep();
}

void EventNewyear2022MinigamePopupManager::beginSweep()
{
    _nowTime = 0;
    _isMoveLeft = false;
    _isActiveTigerHead = true;
    touchArea->setActive(true);
    hint->object().setActive(true);
    tigerHeadArrow->loopFrames(picture("head"), 2, frameTime);
    placeHead();
}

void EventNewyear2022MinigamePopupManager::fixedStep()
{
    if (!_isActiveTigerHead) return;
    if (_nowTime >= sweepTime(_playCount, retries)) {
        playSound(_isMoveLeft ? "sound_newyear2022_head_left" : "sound_newyear2022_head_right");
        _nowTime = 0;
        _isMoveLeft = !_isMoveLeft;
    } else {
        _nowTime += fixedStepSeconds;
    }
    placeHead();
}

void EventNewyear2022MinigamePopupManager::placeHead()
{
    const float x = std::lerp(-sweepEnd, sweepEnd, _nowTime / sweepTime(_playCount, retries));
    tigerHeadArrow->object().position = {_isMoveLeft ? -x : x, headHeight};
}

void EventNewyear2022MinigamePopupManager::onTouchThrow()
{
    if (!std::exchange(_isActiveTigerHead, false)) return;
    handAnimation->playFrames(picture("hand_throw"), 5, frameTime,
                              {this, [this] { _completeThrowAnimation(); }});
    playSound("sound_newyear2022_throw");
}

void EventNewyear2022MinigamePopupManager::_completeThrowAnimation()
{
    const bool isSuccess = isHit(tigerHeadArrow->object().position.x);
    tigerHeadArrow->loopFrames(picture(isSuccess ? "head_success" : "head_fail"), 4, frameTime);
    playSound(isSuccess ? "sound_newyear2022_success" : "sound_newyear2022_failed");
    handAnimation->get<Sprite>()->setSprite(picture(isSuccess ? "hand_success1" : "hand_fail1"));
    after(0.1f, {this, [this, isSuccess] { isSuccess ? _runSuccessAnimation() : _runFailedAnimation(); }});
    setIsSucess(isSuccess);
}

AnimationManager& EventNewyear2022MinigamePopupManager::marker() const
{
    return *_playCountIconList.at(static_cast<std::size_t>(_playCount));
}

void EventNewyear2022MinigamePopupManager::setIsSucess(bool isSuccess)
{
    AnimationManager& icon = marker();
    const std::string result = isSuccess ? "success" : "fail";
    const auto rest = [&icon, result] { icon.get<Sprite>()->setSprite(picture("count_" + result)); };
    icon.playFrames(picture("count_effect_" + result), 6, 0.1f, {&icon, rest});
}

void EventNewyear2022MinigamePopupManager::_runSuccessAnimation()
{
    const auto goOn = [this] {
        handAnimation->get<Sprite>()->setSprite(picture("hand"));
        ++_playCount == std::ssize(_playCountIconList) ? win() : beginSweep();
    };
    handAnimation->playFrames(picture("hand_success"), 5, frameTime, {this, goOn});
}

void EventNewyear2022MinigamePopupManager::_runFailedAnimation()
{
    const auto askForVideo = [this] {
        AdManager::getInstance()->isLoadedVideoAd(
            retryVideo, {this, [this](bool isLoaded) { showVideoPanel(isLoaded); }});
    };
    const auto showBanner = [this, askForVideo] {
        handAnimation->get<Sprite>()->setSprite(picture("hand"));
        failedAnimation->object().setActive(true);
        failedAnimation->playFrames(picture("fail_"), 5, frameTime, {this, askForVideo});
    };
    handAnimation->playFrames(picture("hand_fail"), 4, frameTime, {this, showBanner});
}

void EventNewyear2022MinigamePopupManager::showVideoPanel(bool isLoaded)
{
    touchArea->setActive(false);
    hint->object().setActive(false);
    settle(); // a throw that came too late doesn't give the game up
    const Layout panel = renewedGroup(Layout(*this), videoPanel, "videoPanel", bottomRow);
    constexpr Vec2 size{266, 110};
    panel.button(Kit::buttonBlue, {isLoaded ? -140.0f : 0, 0}, [this] { Popup::onSelectClose(); },
                 {.size = size, .caption = text("확인", "OK"), .name = "ok", .main = true});
    if (!isLoaded) return;
    panel.button(Kit::buttonYellow, {140, 0}, [this] { onSelectVideoButton(); },
                 {.size = size, .caption = text("재도전", "Retry"), .icon = Kit::video, .name = "video"});
}

void EventNewyear2022MinigamePopupManager::onSelectVideoButton()
{
    const auto answered = [this](bool isWatched) {
        if (isWatched) runTigerEffect();
    };
    AdManager::getInstance()->showVideoAd(retryVideo, {this, answered});
}

// The throw that missed is thrown again.
void EventNewyear2022MinigamePopupManager::runTigerEffect()
{
    const auto retry = [this] {
        tigerEffect->object().setActive(false);
        ++retries;
        marker().get<Sprite>()->setSprite(picture("count"));
        beginSweep();
    };
    failedAnimation->object().setActive(false);
    videoPanel->setActive(false);
    tigerEffect->object().setActive(true);
    tigerEffect->playFrames(picture("revive"), 7, frameTime, {this, retry});
    playSound("sound_newyear2022_revive");
}

void EventNewyear2022MinigamePopupManager::win()
{
    const auto leave = [this, won = isPaid ? winGame() : std::vector<Reward>{}] {
        Popup::onSelectClose();
        if (!won.empty()) showRewards(won);
    };
    openTemplate(resultPath, {.closed = {this, leave}}, object());
}

void EventNewyear2022ResultPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {580, 680}, text("성공!", "Well done!"),
                                       {.band = Kit::titleBandYellow, .closes = false});
    window.sprite("ui_event_newyear2022_feast", {0, 85});
    loopedSprite(window, picture("head_success"), 4, frameTime, {0, 145});
    animatedSprite(window, picture("effect_complete_1"), {0, 100})
        .playFrames(picture("effect_complete_"), 6, frameTime);
    window.sprite("icon_newyear2022_paw", {-190, -145});
    window.label(text("호랑이 포인트 +1", "Tiger point +1"), {20, -145}, Type::heading);
    confirmButton(window, {0, -250}, {300, 100}, [this] { onSelectClose(); });
    throwConfetti(window, {0, 100}, 22);
    playSound("sound_newyear2022_complete");
}

}
