/*
 * Ties the stage mode into the game: choosing a stage, laying its stairs, judging the climb and
 * showing the result. showStagePopupUI opens the list; writtenRuns and goal then supply the
 * staircase of the selected stage; learnStage saves a clear, while showResult and showScene
 * present the outcome. The user's data counts stages from 0 but RunScore counts from 1. The stars
 * are derived from the hub's nowStageModeLevel, so the result must be handled before another run
 * resets it.
 */
#include "engine/tween.h"
#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/stage_mode/StageModePopupManager.h"
#include "game/modes/stage_mode/StageModeUIManager.h"
#include "game/modes/stage_mode/stages.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/rules.h"
#include "game/visuals/sounds.h"

#include <numeric>

// Seventy-five written staircases; the sooner one is climbed, the more stars it gives.
namespace stage_mode {

// The span needs a list that outlives the call, which is why the vector is static. A further call
// overwrites it, so a span from an earlier call must not be kept.
std::span<const int> writtenRuns()
{
    static std::vector<int> runs;
    return runs = user().getStageRizudoList(user().selectedStageLevel);
}

// The stretches add up to the number of the last block: runs of 3, 5 and 4 put the finish on block
// 12.
int goal()
{
    const std::span<const int> runs = writtenRuns();
    return std::accumulate(runs.begin(), runs.end(), 0);
}

void openList(bool fromResult)
{
    instantiate<StageModePopupManager>("UI/stagePopupPrefab").initStagePopup(fromResult);
}

// The ladder once ended with its fiftieth stage; who stood there finds the next one open.
void showStagePopupUI(bool fromResult)
{
    // The flag makes the correction happen once per player, whether or not it applied. Without it,
    // somebody who later arrives at 49 would be given the next stage without clearing one.
    if (!user().iconDictionary.get(ICON_ID::IS_UPDATE_STAGE_MODE)) {
        if (user().StageScore == 49) {
            user().StageScore = 50;
            user().store(SAVE_DATA::STAGE_SCORE);
        }
        user().updateIconNew(ICON_ID::IS_UPDATE_STAGE_MODE, true);
    }
    openList(fromResult);
}

// Phases lost cost a star each, yet a clear is worth at least one: 0, 1, 2 and 3 lost give 3, 2, 1
// and 1.
int starsWon() { return std::max(1, mostStars - hub().nowStageModeLevel); }

// A cleared stage opens the next and chooses it; the last one is left to the player's own choice.
bool choosesNext(const RunScore& run) { return run.isCleared && run.stage < stageCount - 1; }

void learnStage(const RunScore& run)
{
    if (!run.isCleared) return;
    // Turns the result's number into an index: for run.stage 24, played is 23 and next is 24.
    const int played = run.stage - 1, next = played + 1;
    // A replay with fewer stars leaves the better record in place.
    if (starsOf(played) < starsWon()) user().stageModeLevelDic.set(STAGE_MODE_ID{played}, starsWon());
    // max keeps a replay of an early stage from closing later ones. After the last stage the score
    // equals stageCount, which highestOpenStage brings back into range.
    user().StageScore = std::max(user().StageScore, next);
    user().selectedStageLevel = STAGE_MODE_ID{choosesNext(run) ? next : played};
    // Stored together once all three values are settled, so that the save holds the stars, the
    // open stage and the choice of the same result.
    user().store({SAVE_DATA::STAGE_MODE_LEVEL, SAVE_DATA::STAGE_SCORE, SAVE_DATA::SELECTED_STAGE_LEVEL});
}

void landStar(Object& star)
{
    // The star has waited hidden over its hollow place; it appears at 2.5 times its size and
    // bounces down to fit it.
    star.setActive(true);
    star.scale = {2.5f, 2.5f};
    star.world().tweens().scale(star, {1, 1}, 0.3f, {.ease = Ease::BounceOut});
    playSound("sound_stage_star");
}

void showResult(const Layout& area, const RunScore& run)
{
    area.label(text("스테이지 ", "STAGE ") + std::to_string(run.stage), {0, 110},
               {.size = 68, .outline = Type::ink, .outlineWidth = 5});
    // A failed run ends here with the plain outcome and shows no stars.
    if (!run.isCleared) return layoutOutcome(area, false, {0, -30});
    // The timer sits on the same area as the stars that its callbacks hold by reference, so the
    // two belong to one lifetime.
    Component& timer = area.root().add<Component>();
    for (int index = 0; index < mostStars; ++index) {
        const Vec2 at = gridCell(index, mostStars, {170, 0}, {0, index == 1 ? -24.0f : -50.0f});
        area.sprite("stage_star_big_off", at);
        // Places beyond the stars won keep their hollow star.
        if (index >= starsWon()) continue;
        Object& star = clipSprite(area, "stage_star_0", at).object();
        star.name = "star" + std::to_string(index);
        star.setActive(false);
        // The stars land one after another, at 0, 0.5 and 1 second.
        timer.after(0.5f * static_cast<float>(index), {&timer, [&star] { landStar(star); }});
    }
}

// The flag is hoisted on the last stair.
void showScene(const ResultScene& scene)
{
    // A win puts the flag 20 higher, sets it moving and brings the climber 80 further along; after
    // a failure it rests lower down and is drawn grey.
    scene.prop("stage_summit", {60, -42});
    scene
        .prop("stage_flag", {150, scene.isWon ? 54.0f : 34.0f},
              scene.isWon ? ResultScene::Beats : ResultScene::Rests)
        .root()
        .getBelow<Sprite>()
        ->grey = !scene.isWon;
    scene.climber(scene.isWon ? -110 : -190);
}

// choosesNext serves here and in learnStage, so the result leads on exactly when the next stage
// has already been selected.
constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::STAGE,
                                     .isCleared = [] { return hub().isClearStage; },
                                     .learn = learnStage,
                                     .show = showResult,
                                     .scene = showScene,
                                     .leadsOn = choosesNext}};

// The gauge is driven by the mode's HUD, which empties it by time; it therefore starts full. goal
// and writtenRuns read the same selected stage, which keeps the finish at the end of the written
// stairs.
constexpr RunRules runs[] = {{.mode = MODE_ID::STAGE,
                              .ask = showStagePopupUI,
                              .lastBlock = goal,
                              .finish = "time_finish",
                              .runs = writtenRuns,
                              .gauge = Gauge::Driven,
                              .startGauge = 1,
                              .gaugeFlash = false,
                              .hud = makeHud<StageModeUIManager>,
                              .counter = Counter::None,
                              .guide = {.buttons = "modes,STAGE,start"}}};

void previewList()
{
    // The mode is borrowed before the list opens, because the list's start button stores a stage
    // but sets no mode.
    BorrowedSelection::Instance()->borrowPlace(MODE_ID::STAGE, hub().SelectMap);
    openList(false);
}

void sampleLadder()
{
    user().StageScore = 23;
    user().selectedStageLevel = STAGE_MODE_ID::STAGE_24;
    // Spreads the ratings for the picture: stage % 4 % 3 runs 0, 1, 2, 0, so the stars go 3, 2, 1,
    // 3. Stages 0 to 22 are rated, and 23, shown as 24, is open without stars.
    for (int stage = 0; stage < user().StageScore; ++stage)
        user().stageModeLevelDic.set(STAGE_MODE_ID{stage}, mostStars - stage % 4 % 3);
}

constexpr TemplateRow templates[] = {
    {.name = "stage-list", .preview = previewList, .sample = sampleLadder},
    {.name = "stage", .preview = [] { previewRun(MODE_ID::STAGE); }},
    {.name = "stage-cleared",
     .preview = [] { previewScore(MODE_ID::STAGE, {.stage = 24, .isCleared = true}); },
     .sample =
         [] {
             // One phase lost makes this a two-star result. The score row asks the hub whether the
             // stage is cleared, so isClearStage is set as well.
             hub().nowStageModeLevel = 1;
             hub().isClearStage = true;
         }},
    {.name = "stage-failed", .preview = [] { previewScore(MODE_ID::STAGE, {.stage = 24}); }},
};

art::Landscape uplands()
{
    using namespace art::shape;
    return {
        .sky = {0xd8f4ff, 0x8fd4f8, 0x58aef0},
        .ground = {{hills, 0, 10, 20, 0x78b8a8, 0x78b8a8, 90}, {meadow, 0, 10, 0, 0x6cc060, 0xfff0a0, 0}}};
}

// The shapes leave their colour open as "a", and the rows below fill it in through .colors, so
// full and hollow stars are each drawn from one recipe.
constexpr std::string_view star = "s 0 0 12 a; *; S 0 0.5 6 a+", hollowStar = "S 0 0 12 a";

// stage_star_0 and stage_star_big_off share the zoom of 2.2, so a star that has landed covers its
// hollow place.
constexpr ArtRow pictureRows[] = {
    {.name = "stage_banner",
     .landscape = uplands,
     .recipe =
         "b 10 14 14 7 lava; b 23 9 14 7 lava; b 36 4 14 7 lava; b 49 -1 14 7 lava; b 62 -6 18 7 lava;"
         "R 11 14 12 2 cream; R 24 9 12 2 cream; R 37 4 12 2 cream; R 50 -1 12 2 cream; R 63 -6 16 2 cream;"
         "r 69 -20 2 14 steel; p red 71 -20 83 -16 71 -12; s 17 5 4 gold; s 36 -5 5 gold; s 55 -11 6 gold",
     .size = {196, 48},
     .corners = 4},
    {.name = "stage_star", .recipe = star, .colors = "gold"},
    {.name = "stage_star_off", .recipe = hollowStar, .colors = "grey"},
    {.name = "stage_star_small", .recipe = "s 0 0 5.5 yellow"},
    {.name = "stage_star_small_off", .recipe = "S 0 0 5.5 navy"},
    {.name = "stage_star_0",
     .recipe = star,
     .colors = "gold",
     .zoom = 2.2f,
     .motion = art::Glint,
     .seconds = 0.9f},
    {.name = "stage_star_big_off", .recipe = hollowStar, .colors = "khaki", .zoom = 2.2f},
    {.name = "stage_summit",
     .recipe = "b -36 3 26 11 lava; &R -36 3 26 3 cream; b -12 -5 26 11 lava; &R -12 -5 26 3 cream; r 19 -42 "
               "2 30 steel;"
               "e 20 -42 2 2 gold; b 12 -13 26 11 lava; &R 12 -13 26 3 cream",
     .size = {80, 92}},
    {.name = "stage_flag", .recipe = "p red -9 -7 11 0 -9 7; S -3 0 3.4 yellow"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

// Played by landStar and by the HUD's loseStar under these names.
constexpr SoundRow soundRows[] = {
    {"sound_stage_star", "bell 0 0.3 g6; bell 0.07 0.4 c7"},
    {"sound_stage_star_lost", "triangle 0 0.2 e5 0.6 0.6"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

// Gathers the tables above by address; they are constants at namespace scope and last as long as
// the program.
extern constinit const Feature record{.name = "stage_mode",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
