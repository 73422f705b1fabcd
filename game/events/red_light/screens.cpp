#include "game/events/red_light/screens.h"

#include "game/core/GameData.h"
#include "game/events/red_light/event.h"
#include "game/kit/figures.h"
#include "game/kit/prize_cells.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace red_light {
namespace {

void addRacer(const Layout& scene, Vec2 at) { characterFigure(scene, CHAR_ID::CHAR_SALESMAN, 10, at, 1); }

void addNumberSign(const Layout& ui, Vec2 at, std::string_view words, int value)
{
    ui.sprite(Kit::panelNumber, at, {150, 84});
    ui.label(words, at + Vec2{0, 20}, within(Type::onPicture, {130, 30}));
    ui.label(std::to_string(value), at + Vec2{0, -16}, Type::number);
}

std::string placeText(int place)
{
    const char* ending = place == 1 ? "st" : place == 2 ? "nd" : place == 3 ? "rd" : "th";
    return std::to_string(place) + text("등", ending);
}

}

void EventRedlight2021PopupManager::initEventRedlight2021Popup()
{
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    hub().redlightModeInfo.round = nowRound();

    const Layout ui = titledWindow(Layout(*this), {660, 1130}, text("무궁화꽃 레이스", "Red Light Race"),
                                   {.band = Kit::titleBandRed});
    window = ui.root();
    const Layout scene = ui.group("scene", {0, 290});
    scene.sprite("redlight_fair", {});
    clipSprite(scene, "redlight_owl_show", {0, 0});
    clipSprite(scene, "ui_redlight_pig", {-215, -115});
    addRacer(scene, {160, -186});
    characterFigure(scene, CHAR_ID::CHAR_CHEERLEADER, 0, {236, -186}, 1);
    addNumberSign(scene, {-212, 142}, text("라운드", "Round"), nowRound());
    addNumberSign(scene, {212, 142}, text("최고 기록", "Best"), bestRound.get());

    ui.label(text("스페셜 모드에 도전하고 보상을 받으세요.\n라운드와 도전 횟수는 매일 초기화됩니다.",
                  "Challenge the special mode and get rewards.\nRound and challenges count are initialized "
                  "every day."),
             {0, 44}, within(Type::small, {600, 70}));
    _updateRedlightPopup();
    const auto play = [this] {
        if (startRace()) onSelectClose();
    };
    for (const float x : {-256.0f, 256.0f}) clipSprite(ui, "ui_redlight_button", {x, -470});
    dailyPlayButton(ui, {0, -470}, plays, play, {.size = {400, 112}});
}

void EventRedlight2021PopupManager::_updateRedlightPopup()
{
    const Layout ui = renewedGroup(Layout(*this, *window), rewardPanel, "rewards");
    std::vector<Reward> prizes;
    for (const TrackStep& step : rewardTrack()) prizes.push_back(step.reward);
    prizeCells(ui, {0, -108}, prizes, stepsTaken.get(), 6, 94);

    constexpr float gaugeY = -290;
    const TrackStep* step = nextStep();
    if (!step) {
        ui.sprite(Kit::titleBandYellow, {0, gaugeY}, {580, 72});
        ui.label(text("모든 보상을 받았어요!", "All rewards collected!"), {0, gaugeY + 6},
                 within(Type::title, {440, 50}));
        return;
    }
    CountGauge& gauge = countGauge(ui, {-105, gaugeY}, 310);
    gauge.isCapped = false;
    gauge.set(medals.get(), step->need);
    ui.sprite(medals.icon(), {-270, gaugeY});
    const auto take = [this] { claimStep({this, [this] { _updateRedlightPopup(); }}); };
    Button& button =
        ui.button(Kit::buttonYellow, {185, gaugeY}, take, {.size = {230, 100}, .name = "reward"});
    const Layout face(*this, button.object());
    fittedSprite(face, rewardPicture(step->reward), {-58, 6}, {66, 66});
    face.label(text("받기", "Get"), {36, 6}, Type::number);
    button.setUsable(medals.get() >= step->need);
}

void EventRedlight2021ResultUIManager::initEventRedlight2021ResultUI()
{
    const bool isClear = hub().isClearStage;
    const int place = hub().redlightModeInfo.rank + 1;
    const Layout ui =
        resultWindow(isClear ? text("클리어!", "CLEAR!") : text("게임 오버", "GAME OVER"), isClear);
    const Layout scene = ui.group("scene", pictureAt);
    scene.sprite("redlight_finish_line", {});
    if (isClear) {
        scene.sprite("redlight_podium", {-150, -100});
        addRacer(scene, {-150, -66});
        clipSprite(scene, "ui_redlight_pig", {10, -75});
    } else
        clipSprite(scene, "event_redlight_failed", {-110, -2}).object().scale = {2 / 3.0f, 2 / 3.0f};
    scene.sprite(place <= 3 && isClear ? "redlight_rosette" : "redlight_rosette_plain", {170, 14});
    scene.label(placeText(place), {170, 46}, within(Type::title, {104, 56}));

    ui.label(text("라운드 ", "ROUND ") + std::to_string(nowRound()), {isClear ? -130.0f : 0, -170},
             Type::heading);
    if (isClear) {
        ui.sprite(Kit::panelNumber, {150, -170}, {200, 68});
        ui.sprite(medals.icon(), {95, -170});
        ui.label("x" + std::to_string(medalsFor(place)), {175, -170}, Type::number);
        winRound(place);
    }
    playSound(isClear ? "sound_finish" : "sound_gameover");

    addHomeButton();
    const auto play = [this] {
        if (!object().isDying() && startRace()) object().destroy();
    };
    dailyPlayButton(Layout(*this), againAt, plays, play,
                    {.caption = isClear ? text("다음", "Next") : text("다시 하기", "Retry")});
}

}
