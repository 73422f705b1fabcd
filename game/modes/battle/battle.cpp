#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/Popup.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/kit/scroll_grid.h"
#include "game/localisation/text.h"
#include "game/modes/battle/BattleModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/rules.h"

// A ladder of races, each against another opponent.
namespace battle {

// The cards of all stages that were reached.
class StageSharePopupManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window = titledWindow(ui, {640, 860}, text("배틀 스테이지", "Battle Stages"));
        scrollGrid(window, {0, -20}, {.view = {570, 730}, .spacing = {540, 142}},
                   std::max(user().BattleScore, 0) + 1, layoutStageCard);
    }
};

// The card of the stage to play, for the head of a shop.
class CurrentStageCard : public Component
{
public:
    void layout(Layout& ui) override { layoutStageCard(ui, user().BattleScore); }
};

void showResult(const Layout& area, const RunScore& run)
{
    layoutStage(area, run, hub().isBattlePlayerWin ? text("패배", "LOSE") : "");
    area.button(Kit::buttonBlue, {-240, 126}, [] { openTemplate("UI/stageSharePopupPrefab"); },
                {.size = {84, 78}, .icon = Kit::list, .name = "stages"});
}

void showScene(const ResultScene& scene)
{
    scene.climber(-160);
    scene.figure(CharacterLook{hub().getStageMode(scene.run.stage - 1).charID}, 160,
                 scene.isWon ? ResultScene::Pants : ResultScene::Cheers);
    scene.prop("battle_versus", {0, 0}, ResultScene::Beats);
}

constexpr ScorePanelRow scores[] = {
    {.mode = MODE_ID::BATTLE, .show = showResult, .scene = showScene, .leadsOn = whenCleared}};

constexpr RunRules runs[] = {{.mode = MODE_ID::BATTLE,
                              .lastBlock = [] { return hub().getStageMode(user().BattleScore).condition1; },
                              .finish = "time_finish",
                              .gauge = Gauge::None,
                              .hud = makeHud<BattleModeUIManager>,
                              .counter = Counter::StairsLeft,
                              .guide = {.buttons = "modes,BATTLE"}}};

// A save may hold any number.
constexpr HookRow hooks[] = {
    {.moment = Moment::Start, .run = [] { user().BattleScore = std::max(user().BattleScore, 0); }}};

constexpr TemplateRow templates[] = {
    {.name = "battle", .preview = [] { previewRun(MODE_ID::BATTLE); }},
    {.name = "battle-lost",
     .preview = [] { previewScore(MODE_ID::BATTLE, {.stage = 12}); },
     .sample = [] { hub().isBattlePlayerWin = true; }},
    {.name = "battle-stages",
     .path = "UI/stageSharePopupPrefab",
     .open = addTemplate<StageSharePopupManager>,
     .sample = [] { user().BattleScore = 11; }},
    {.path = "UI/battleStageCardPrefab", .open = addTemplate<CurrentStageCard>},
};

constexpr ArtRow pictureRows[] = {
    {.name = "battle_versus",
     .recipe =
         "p red 0 -16 4 -11 12 -14 11 -7 17 -3 12 2 15 10 7 10 3 16 -2 11 -10 14 -10 7 -17 3 -12 -2 -14 -10 "
         "-5 -10; E 0 0 11 9 orange; L -9 -5 -5 5 4.6 ink; L -1 -5 -5 5 4.6 ink;"
         "A 5 -2.5 2.6 180 420 4.4 ink; A 5 2.5 2.6 0 240 4.4 ink; L -9 -5 -5 5 2.4 white;"
         "L -1 -5 -5 5 2.4 white; A 5 -2.5 2.6 180 420 2.2 white; A 5 2.5 2.6 0 240 2.2 white"},
    {.name = "battle_goal",
     .recipe =
         "r -9 -12 2 25 steel; e -8 -13 2 2 gold; r -7 -11 16 12 white; R -7 -11 4 4 ink; R 1 -11 4 4 ink;"
         "R -3 -7 4 4 ink; R 5 -7 4 4 ink; R -7 -3 4 4 ink; R 1 -3 4 4 ink"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

extern constinit const Feature record{.name = "battle",
                                      .templates = templates,
                                      .runs = runs,
                                      .hooks = hooks,
                                      .scores = scores,
                                      .art = &pictures};

}
