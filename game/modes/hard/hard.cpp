#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/modes/hard/HardModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/run/mode_choice.h"
#include "game/run/rules.h"

// Short runs and a gauge that drains fast from the start; coins make it longer.
namespace hard {

constexpr SpeedTier tiers[] = {{380, 0, 0.005f}, {180, 0, 0.01f}, {80, 0, 0.02f}};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::HARD,
     .shortRuns = true,
     .gauge = Gauge::Undrawn,
     .gaugeCapacity = gaugeCapacity,
     .startGauge = gaugeCapacity,
     .startDrain = 0.86f,
     .addDrain = 0.06f,
     .capped = false,
     .tiers = tiers,
     .hud = makeHud<HardModeUIManager>,
     .newBestFrom = 50,
     .best = [] { return user().HardScore; },
     .countsRevives = true,
     .guide = {.buttons = "modes,HARD", .prepare = [] { meetCondition(MODE_ID::HARD); }}}};

template <int count> void sampleUpgrades() { user().upgradeDictionary.set(UPGRADE_TYPE::HARD_MODE, count); }
void preview() { previewRun(MODE_ID::HARD); }

void showScene(const ResultScene& scene)
{
    scene.climber(-190);
    for (int bar = 1; bar <= 3; ++bar) {
        const Layout flask =
            scene.prop("hard_flask", {static_cast<float>(bar) * 122 - 150, -14}, ResultScene::Bobs);
        Sprite& potion = flask.sprite("ui_hardmode_icon" + std::to_string(bar + 1), {0, -15});
        potion.fillFrom = Sprite::FillFrom::Bottom;
        potion.setFill(scene.isWon ? 1 : 0.3f);
    }
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::HARD, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "hard", .preview = preview, .sample = sampleUpgrades<7>},
    {.name = "hard-complete", .preview = preview, .sample = sampleUpgrades<15>},
    {.name = "hard-result",
     .preview = [] { previewScore(MODE_ID::HARD, {.score = 214, .isNewRecord = true}); }},
};

// What the flask holds has the colour of the last bar.
constexpr ArtRow potion(std::string_view name, std::string_view color)
{
    return {.name = name,
            .recipe = "e 0 0 13 13 a; *; E 5 3 2 2 a+; E -3 7 1.4 1.4 a+; E 2 -5 1.4 1.4 a+",
            .colors = color,
            .outline = false};
}

constexpr ArtRow pictureRows[] = {
    {.name = "hard_flask",
     .recipe = "b -4 -22 8 6 wood; r -5 -15 10 8 ice; b -7 -17 14 4 ice; e 0 5 16 16 ice; E 0 5 13 13 steel-",
     .size = {38, 48}},
    potion("ui_hardmode_icon1", "red"),
    potion("ui_hardmode_icon2", "yellow"),
    potion("ui_hardmode_icon3", "green"),
    potion("ui_hardmode_icon4", "blue"),
};
constexpr std::span<const ArtRow> pictures = pictureRows;

extern constinit const Feature record{
    .name = "hard", .templates = templates, .runs = runs, .scores = scores, .art = &pictures};

}
