#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/torch/TorchModeUIManager.h"
#include "game/results/ResultScene.h"
#include "game/run/GameMgr.h"

// At night, in the light of a torch.
namespace torch {

TorchModeUIManager* torchMode() { return runningHud<TorchModeUIManager>(); }

// One that is due on a golden stair comes on the next that is free.
int chooseTorch(StageMgr&, const NewStair& stair)
{
    return torchMode() && stair.count >= torchMode()->nextTorchItemStair() ? 0 : StairItemRow::nothing;
}

constexpr StairItemKind torches[] = {{"torch", "", "sound_torch", {0, -0.6f}}};
constexpr StairItemRow items[] = {
    {.order = 20, .atMost = 1, .choose = chooseTorch, .kinds = torches, .reward = [](StageMgr&, int) {
         torchMode()->getTorchItem();
     }}};

constexpr RunRules runs[] = {{.mode = MODE_ID::TORCH,
                              .items = items,
                              .gauge = Gauge::None,
                              .hud = makeHud<TorchModeUIManager>,
                              .guide = {.buttons = "modes,TORCH"}}};

// Only a record keeps all the fires burning.
void showScene(const ResultScene& scene)
{
    scene.climber(-120);
    for (const float x : {-230.0f, 30.0f, 200.0f}) {
        scene.prop("torch_post", {x, -50});
        scene.clip(scene.isWon || x < 0 ? "ui_torch_gauge_fire1" : "ui_torch_gauge_fire4", {x, -2});
        scene.prop("torch_bowl", {x, -12});
    }
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::TORCH, .scene = showScene}};

constexpr TemplateRow templates[] = {
    {.name = "torch", .preview = [] { previewRun(MODE_ID::TORCH); }},
    {.name = "torch-result", .preview = [] { previewScore(MODE_ID::TORCH, {.score = 214}); }},
};

constexpr std::string_view flame = "e 0 -6 9 7 lava; @1 p lava -9 -7 -7 -16 -4 -12 1 -21 5 -13 8 -16 9 -6; "
                                   "@2 p lava -9 -7 -8 -14 -5 -12 -2 -21 3 -14 7 -18 9 -6;"
                                   "@3 p lava -9 -7 -6 -18 -2 -14 3 -20 5 -12 8 -13 9 -6; E 0 -6 7.6 6 lava; "
                                   "E 0 -5 6 5 orange+; @13 P yellow -4 -4 1 -14 4 -4;"
                                   "@2 P yellow -4 -4 -1 -15 4 -4; E 0 -4 3.4 3 yellow+";

constexpr ArtRow fire(std::string_view name, float zoom)
{
    return {.name = name,
            .recipe = flame,
            .zoom = zoom,
            .size = {26, 46},
            .frames = 3,
            .seconds = 0.3f,
            .repeat = art::Loop};
}

constexpr ArtRow pictureRows[] = {
    {.name = "torch_bowl",
     .recipe = "p wood -4 2 4 2 2 9 -2 9; p steel -11 -4 11 -4 7 4 -7 4; b -12 -6 24 4 gold"},
    fire("ui_torch_gauge_fire1", 1),
    fire("ui_torch_gauge_fire2", 0.75f),
    fire("ui_torch_gauge_fire3", 0.45f),
    {.name = "ui_torch_gauge_fire4",
     .recipe = "@1 e 0 -3 3 3 lava; @12 e -1 -8 3 3 grey; @23 e 3 -13 4 3 silver; @3 e -2 -18 2 2 silver",
     .size = {26, 46},
     .frames = 3,
     .seconds = 0.3f,
     .repeat = art::Once},
    {.name = "torch_post", .recipe = "r -2 -10 4 18 wood; b -7 7 14 4 stone"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {{.name = "sound_torch", .like = "fire"}};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "torch",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
