#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/time_second/TimeSecondModeUIManager.h"
#include "game/results/ResultScene.h"
#include "game/run/rules.h"

// As many stairs as one can climb in ten seconds.
namespace time_second {

constexpr RunRules runs[] = {
    {.mode = MODE_ID::TIME_SECOND,
     .goldPigs = false,
     .gauge = Gauge::Driven,
     .hud = makeHud<TimeSecondModeUIManager>,
     .guide = {.buttons = "modes,TIME_SECOND", .isWon = [] { return hub().timeModeStartTime <= 0; }}}};

void showScene(const ResultScene& scene)
{
    scene.climber(-170);
    const Layout clock = scene.prop("time_second_clock", {30, -18}, ResultScene::Rocks);
    clock.sprite("time_second_needle", {});
    scene.clip("time_second_ringing", {30, 30});
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::TIME_SECOND, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "time-second", .preview = [] { previewRun(MODE_ID::TIME_SECOND); }},
    {.name = "time-second-result", .preview = [] { previewScore(MODE_ID::TIME_SECOND, {.score = 64}); }},
};

constexpr ArtRow pictureRows[] = {
    {.name = "time_second_clock",
     .recipe =
         "|l 8 11 11 16 3 steel; r -1 -18 2 4 steel; |e 10 -13 6 5 gold; *; e 0 0 15 15 blue; *;"
         "E 0 0 12.5 12.5 ink; E 0 0 11.5 11.5 white; R -1 -11 2 3 red; R -1 8 2 3 navy; |R 8 -1 3 2 navy",
     .size = {42, 42}},
    {.name = "time_second_spent", .recipe = "E 0 0 8 8 red+", .size = {18, 18}, .outline = false},
    {.name = "time_second_needle",
     .recipe = "R -1 -10 2 13 ink; E 0 0 2.2 2.2 ink",
     .size = {24, 24},
     .outline = false},
    {.name = "time_second_ringing",
     .recipe = "@1 |L 20 -6 25 -10 2 yellow; @1 |L 22 2 28 1 2 yellow; @2 |L 24 -9 30 -14 2 white; @2 |L 27 "
               "1 34 0 2 white",
     .size = {72, 34},
     .outline = false,
     .frames = 2,
     .seconds = 0.3f,
     .repeat = art::Loop},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {{.name = "sound_timesecond_best", .like = "bonus"}};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "time_second",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
