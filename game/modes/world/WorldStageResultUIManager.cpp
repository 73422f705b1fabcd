/*
 * Records how a stage ended and shows the result, with a way on to the next stage, a retry or the
 * map. showWorldResult takes the finished run from the hub, books it and then creates the window,
 * which reads the progress as it stands after the booking. The play button starts a stage
 * directly; the home button leaves the run and reopens the map at the same country and level.
 */
#include "game/modes/world/WorldStageResultUIManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/world/geography.h"
#include "game/modes/world/widgets.h"
#include "game/run/borrowed_run.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/launchers.h"
#include "game/visuals/sounds.h"

namespace world {

void showWorldResult(Object& parent)
{
    const WorldStageInfo& info = hub().worldStageInfo;
    const Tour tour{info.countryID, info.levelID};
    const bool isCleared = hub().isClearStage;
    // The hub counts stages from 0 and the rest from 1: index 4 is booked as stage 5. Booking
    // comes first because the window asks progressOf and isStageOpen, which would otherwise give
    // the state before this run.
    bookStage(tour, info.stageIndex + 1, isCleared);
    playSound(isCleared ? "sound_finish" : "sound_gameover");
    instantiate<WorldStageResultUIManager>("World/WorldStageResultUIPrefab", parent)
        .initWorldStageResultUI(tour, info.stageIndex + 1, isCleared);
}

void WorldStageResultUIManager::initWorldStageResultUI(const Tour& played, int stage, bool isCleared)
{
    tour = played;
    const int next = isCleared ? stage + 1 : stage;
    // From the end of an area the way leads over the map, past its reward and its cloud.
    const bool endsArea = isCleared && stage % stageInterval == 0 && stage >= progressOf(tour);
    // False at the end of an area that is the furthest point reached, and past the last stage.
    // Replaying such an end with more progress goes straight on: if areas had 10 stages, stage 10
    // would stop at progress 10 but not at 25.
    const bool goesOn = !endsArea && isStageOpen(tour, next);

    const Layout ui(*this);
    const Layout window = titledWindow(
        ui, {640, 700}, isCleared ? text("클리어!", "CLEAR!") : text("게임 오버", "GAME OVER"),
        {.band = isCleared ? Kit::titleBandYellow : Kit::titleBandRed, .at = {0, 150}, .closes = false});
    layoutScene(window.group("scene", {0, 100}), isCleared);
    window.sprite(named("ui_world_icon_", tour.country), {-240, -140});
    window.label(text("스테이지 ", "STAGE ") + std::to_string(stage), {-40, -140},
                 within(Type::heading, {300, 56}, Align::Left));
    window.label(levelName(tour.level), {190, -140}, within(Type::words, {170, 44}, Align::Right));
    // The cast keeps the division from being done in whole numbers, which would leave the bar
    // empty until the last stage.
    progressBar(window, {0, -206}, 550, static_cast<float>(progressOf(tour)) / maxStage,
                std::to_string(progressOf(tour)) + " / " + std::to_string(maxStage) +
                    text(" 스테이지", " stages"));
    // After the last stage `next` is maxStage + 1, so the hint about a next area gives way to the
    // praise below.
    if (!goesOn && next <= maxStage)
        window.label(text("지도에서 구름을 걷고 다음 지역으로!", "Open the next area on the map!"), {0, -276},
                     within(Type::words, {560, 44}));
    else
        window.label(isCleared ? text("멋진 여행이에요!", "What a journey!")
                               : text("다시 도전해 보세요!", "Give it another try!"),
                     {0, -276}, within(Type::small, {560, 44}));
    if (isTodaysBonus(tour.country)) {
        featuredBadge(window, {-176, 262});
        window.label(text("계단 수 절반", "Half the stairs"), {-176, 214}, Type::onPicture);
    }

    // The window goes away only if the stage really starts; otherwise it stays, with the home
    // button still usable.
    const auto play = [this, next] {
        if (!object().isDying() && startStage(tour, next)) object().destroy();
    };
    playBar(ui, -320, [this] { onSelectHomeButton(); }, plays, play,
            {.caption = isCleared ? text("다음", "Next") : text("다시 도전", "Retry"),
             .isAllowed = [goesOn] { return goesOn; }});
}

// The traveller before the country's view: with a stamp for the passport, or under the boss's eyes.
void WorldStageResultUIManager::layoutScene(const Layout& ui, bool isCleared)
{
    // White leaves the view's colours as they are; the other tint darkens it for a lost stage.
    ui.sprite(named("world_view_", tour.country), {}).tint = rgb(isCleared ? 0xffffff : 0x9898b8);
    if (isCleared) {
        const CHAR_ID climber = hub().SelectCharacter;
        characterFigure(ui, climber, hub().CharacterPath.at(climber).selectedSkinIndex, {-130, -160});
    } else {
        characterFigure(ui, countryOf(tour.country).boss, 0, {130, -160});
    }
    // The stamp takes the side the figure leaves free: right of the climber at 140, or left of the
    // boss at -130.
    Object& stamp = clipSprite(ui, isCleared ? "ui_world_result_clear" : "ui_world_result_fail",
                               {isCleared ? 140.f : -130.f, 0})
                        .object();
    // Set before the tween, which shrinks the stamp from 2.2 times its size to its normal one in
    // 0.6 seconds.
    stamp.scale = {2.2f, 2.2f};
    world().tweens().scale(stamp, {1, 1}, 0.6f, {.ease = Ease::BounceOut, .real = true});
}

void WorldStageResultUIManager::onSelectHomeButton()
{
    // A second press must not leave the run twice. `tour` is still read after destroy(), so this
    // relies on the object lasting until the method returns.
    if (object().isDying()) return;
    object().destroy();
    leaveBorrowedRun();
    // With both country and level given, the world map centres on this country and opens its stage
    // map at once.
    showWorldPopup({tour.country, tour.level});
}

}
