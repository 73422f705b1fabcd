#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/modes/thief/ThiefModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/GameLevelData.h"
#include "game/run/rules.h"

// Stage after stage a faster thief, with a price on his head.
namespace thief {

constexpr RunRules runs[] = {
    {.mode = MODE_ID::THIEF,
     .gauge = Gauge::None,
     .hud = makeHud<ThiefModeUIManager>,
     .counter = Counter::None,
     .guide = {.buttons = "modes,THIEF", .isWon = [] { return hub().isCatchThief; }}}};

int rewardOf(const RunScore& run) { return run.isCleared ? GameLevelData::getThiefModeReward(run.stage) : 0; }

void showChase(const Layout& area, const RunScore& run)
{
    layoutStage(area, run);
    const Layout reward = area.group("reward", {0, -128});
    reward.label(text("현상금", "REWARD"), {-80, 0}, within(Type::words, {150, 40}));
    amount(reward, Kit::coin, rewardOf(run), {80, 0});
}

// He sits behind bars, or makes off with the loot.
void showScene(const ResultScene& scene)
{
    scene.climber(-180);
    if (!scene.isWon) {
        scene.figure("thief", 190, ResultScene::Cheers).scale.x = -1;
        for (const float x : {-30.0f, 30.0f, 90.0f}) scene.prop(Kit::coin, {x, -56}, ResultScene::Bobs);
        return;
    }
    scene.figure("thief", 160, ResultScene::Pants);
    scene.prop("thief_cage", {160, 0});
    scene.prop("thief_siren", {0, -50}, ResultScene::Beats);
    scene.clip("thief_loot", {0, -10}, 0.8f);
}

constexpr ScorePanelRow scores[] = {
    {.mode = MODE_ID::THIEF,
     .learn = [](const RunScore& run) { earnMoney(MONEY_TYPE::GOLD, rewardOf(run)); },
     .show = showChase,
     .scene = showScene,
     .leadsOn = whenCleared}};

// A save may hold any number; the stages begin with 1.
constexpr HookRow hooks[] = {
    {.moment = Moment::Start, .run = [] { user().ThiefScore = std::max(user().ThiefScore, 1); }}};

constexpr TemplateRow templates[] = {
    {.name = "thief", .preview = [] { previewRun(MODE_ID::THIEF); }},
    {.name = "thief-caught",
     .preview = [] { previewScore(MODE_ID::THIEF, {.stage = 7, .isCleared = true, .isNewRecord = true}); }},
    {.name = "thief-escaped", .preview = [] { previewScore(MODE_ID::THIEF, {.stage = 7}); }},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "thief",
     .person = "face=grin hair=crew:dark hat=toque:black extra=domino top=stripes:white:black legs=long:black "
               "shoes=sneakers gloves=black back=redsack:khaki:gold"},
    {.name = "thief_siren",
     .recipe = "o 0 -1 7 8 a; *; b -9 4 18 5 steel; E 0 0 2 3 white", .colors = "blue"},
    {.name = "thief_poster",
     .recipe = "p cream -38 -51 30 -51 38 -44 37 -10 39 20 37 50 10 48 4 51 -38 49 -36 22 -39 18 -37 -20;"
               "P khaki 30 -51 30 -44 38 -44; R -24 -31 48 38 brown; R -22 -29 44 34 khaki+; R -30 27 60 1 khaki;"
               "e 0 -50 3 3 red"},
    {.name = "thief_loot",
     .recipe = "@1 s 0 0 12 yellow; @2 s 0 0 18 white; @2 |i 12 -8 icon_coin; @3 |i 20 -18 icon_coin; @3 i 0 -24 icon_coin;"
               "@4 |i 28 -18 icon_coin; @4 i 0 -30 icon_coin; @5 |i 34 -6 icon_coin; @5 i 0 -24 icon_coin;"
               "@6 |t 36 8 4; @6 t 0 -12 4",
     .size = {92, 84}, .frames = 6, .seconds = 0.55f, .repeat = art::Once},
    {.name = "thief_cage", .recipe = "|r 7 -26 2 52 steel; |r 22 -26 2 52 steel; b -27 -29 54 5 steel; b -27 24 54 5 steel; a 15 6 3 270 450 1.4 silver; b 11 6 9 7 gold"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {.name = "sound_thief_step", .like = "step", .pitch = 1.5f, .volume = 0.3f},
    {"sound_thief_caught",
     "sine 0 0.1 2400 1 0.5; sine 0.13 0.3 2400 1.06 0.5; bell 0.2 0.2 e6; bell 0.3 0.5 a6"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "thief",
                                      .templates = templates,
                                      .runs = runs,
                                      .hooks = hooks,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
