#include "game/events/store_event/EventGoogle2023MiniGameManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/events/store_event/screen_change.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/showcase.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/hub_parts.h"

#include <cmath>

namespace store_event {
namespace {

constexpr Vec2 computerPlace{-230, 555};

}

void EventGoogle2023MiniGameManager::initGoogle2023FightComputer(Callback<computerInfo> info,
                                                                 const computerInfo& part)
{
    _info = std::move(info);
    _computerInfo = part;
    build();
    const Layout ui(*this, *modePanel);
    const auto shown = GOOGLE2023_COMPUTER{std::min(number(part.computer), partCount - 1)};
    ui.sprite(partPicture(shown, false), computerPlace);
    ui.sprite(computerFront, partPicture(shown, true), computerPlace).fillFrom = Sprite::FillFrom::Bottom;
    computerFront->setFill(0);
    ui.group("repaired", computerPlace + Vec2{120, -10}).label(computerLabel, "0%", {}, Type::title);
}

void EventGoogle2023MiniGameManager::initGoogle2023ArcadeGame()
{
    build();
    showBest();
}

void EventGoogle2023MiniGameManager::build()
{
    hub().isGoogle2023ArcadeBgm = true;
    enterEventMode(MODE_ID::EVENT_GOOGLE2023);
    object().add<PatientClock>();
    object().add<TwoThumbs>();

    const Layout ui(*this);
    ui.shade(1);
    ui.sprite(picture("battle_bg"), {});
    for (const float x : {-262.0f, 262.0f}) {
        ui.sprite(picture("battle_fan_case"), {x, -350});
        clipSprite(ui, picture("battle_fan"), {x, -350});
    }
    const Layout ground = ui.group(field, "field", {0, 90});
    ground.group(character, "businessman").root().setOrder(4);
    businessman = characterFigure(Layout(*this, *character), CHAR_ID::CHAR_SALESMAN, 0, {});
    _onCharacterIdle();

    ui.sprite(Kit::panelNumber, {0, 400}, {680, 88});
    for (int slot = 0; slot < 8; ++slot) ui.sprite(picture("battle_slot"), {80.0f * slot - 280, 400});
    ui.group(iconPanel, "iconPanel", {0, 400});
    ui.sprite(Kit::progressFrame, {0, 472}, {660, 42});
    ui.sprite(gauge, Kit::progressFillGreen, {0, 472}, {660, 42});
    ui.label(text("점수", "SCORE"), {220, 596}, Type::onPicture);
    ui.group("score", {220, 542})
        .label(countLabel, "0", {}, {.size = 60, .outline = Type::ink, .outlineWidth = 5});
    ui.group(modePanel, "modePanel");
    buildControls(ui);
    ui.group(overlay, "overlay");
    changeMap(*this, MAP_CHANGE::off, {this, [this] { _updateLoading(); }});
}

void EventGoogle2023MiniGameManager::showBest()
{
    const Layout ui = renewedGroup(Layout(*this, *modePanel), best, "best", {-220, 542});
    ui.label(text("최고 기록", "BEST"), {0, 54}, Type::onPicture);
    amount(ui, Kit::crown, arcadeBest.get(), {});
}

void EventGoogle2023MiniGameManager::_updateLoading()
{
    phase = Phase::Ready;
    isExist = isArcadeMode();
    const Layout ui = renewedGroup(Layout(*this, *overlay), panel, "playButtonPanel");
    ui.sprite(Kit::windowDark, {0, 245}, {620, 170});
    ui.label(text("바이러스가 나타난 순서대로\n그 방향의 화살표를 누르세요!",
                  "Watch the viruses come, then press\ntheir arrows in the same order!"),
             {0, 245}, within({.size = 30}, {560, 110}));
    const auto start = [this] { startRound(); };
    if (!isArcadeMode())
        return buttonRow(
            ui, {0, -300}, 340,
            {{text("시작", "Start"), start, Kit::buttonGreen, picture("arrow_front"), "start", true}}, 110);
    buttonRow(ui, {0, -300}, 600,
              {{text("나가기", "Leave"), [this] { onSelectClose(); }, Kit::buttonBlue, Kit::home, "leave"},
               {text("시작", "Start"), start, Kit::buttonGreen, picture("arrow_front"), "start", true}},
              110);
}

void EventGoogle2023MiniGameManager::showBanner(std::string_view words, BannerMood mood, Callback<> ended)
{
    battleBanner(renewedGroup(Layout(*this, *overlay), panel, "banner"), {0, 260}, words, mood);
    bannerEnd = after(battleBannerSeconds, std::move(ended));
}

// A wave of a repair fight is cleared.
Routine EventGoogle2023MiniGameManager::computerGauge()
{
    const auto cleared = static_cast<float>(STAGE_COUNT), heart = static_cast<float>(_computerInfo->heart);
    computerLabel->setText(std::to_string(std::lrint(cleared / heart * 100)) + "%");
    if (STAGE_COUNT < _computerInfo->heart) {
        run(&EventGoogle2023MiniGameManager::enemyAdd);
    } else {
        phase = Phase::Waiting;
        _computerInfo->isClear = true;
        _info.notify(*_computerInfo); // before the show, which the player may not wait for
        soundCilp("battle_win");
        showBanner(text("수리 성공!", "Repaired!"), BannerMood::Won, {this, [this] {
                                                                          isExist = true;
                                                                          onSelectClose();
                                                                      }});
    }
    showEffect(Layout(*this, *modePanel), picture("battle_effect"), computerPlace);
    for (int step = 1; step <= 50; ++step) {
        computerFront->setFill((cleared - 1 + 0.02f * step) / heart);
        co_await realSeconds(0.015f);
    }
}

void EventGoogle2023MiniGameManager::_onFailGame()
{
    phase = Phase::Waiting;
    clearWave();
    soundCilp("fail");
    showBanner(text("시간 초과!", "Time's up!"), BannerMood::Lost, {this, [this] {
                                                                        isExist = true;
                                                                        if (!isArcadeMode()) offerRetry();
                                                                    }});
    if (isArcadeMode()) showArcadeOver();
}

void EventGoogle2023MiniGameManager::showArcadeOver()
{
    const bool isRecord = SCORE > arcadeBest.get();
    if (isRecord) {
        arcadeBest.set(SCORE);
        flushSave();
    }
    character->setActive(false);
    best->setActive(false);

    const Layout ui = Layout(*this, *panel).group("over", {0, -120});
    ui.window(Kit::window, {580, 520});
    showcase(ui, {-135, 55}, {234, 330}, isRecord ? "orange" : "blue");
    if (isRecord) clipSprite(ui, picture("battle_best"), {-135, 170});
    characterFigure(ui, CHAR_ID::CHAR_SALESMAN, 0, {-135, -90}, 1.67f);
    ui.label(isRecord ? text("신기록!", "New record!") : text("점수", "Score"), {125, 180}, Type::heading);
    ui.label(grouped(SCORE), {125, 95},
             {.size = 88, .color = rgb(0xffd84c), .outline = Type::ink, .outlineWidth = 7});
    ui.label(text("최고 기록", "Best"), {125, -5}, Type::words);
    amount(ui, Kit::crown, arcadeBest.get(), {125, -60});
    confirmButton(ui, {0, -175}, {300, 100}, [this] { onCloseResultPopup(); });
}

void EventGoogle2023MiniGameManager::onCloseResultPopup()
{
    stop(bannerEnd);
    character->setActive(true);
    showBest();
    _updateLoading();
}

void EventGoogle2023MiniGameManager::offerRetry()
{
    ++_computerInfo->failCount;
    _info.notify(*_computerInfo);

    offerContinue(Layout(*this, *panel), {0, -200}, VIDEO_TYPE::event_google2023_retry,
                  {this, [this] { _completeVideo(); }}, [this] { onSelectClose(); });
}

// The waves that were cleared still count.
void EventGoogle2023MiniGameManager::_completeVideo()
{
    if (!std::exchange(isExist, false)) return;
    panel->setActive(false);
    run(&EventGoogle2023MiniGameManager::enemyAdd);
}

void EventGoogle2023MiniGameManager::onSelectClose()
{
    if (!std::exchange(isExist, false)) return;
    phase = Phase::Waiting;
    changeMap(*this, MAP_CHANGE::on, {this, [this] { Popup::onSelectClose(); }});
}

}
