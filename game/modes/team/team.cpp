#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/shop/ScoreHeader.h"
#include "game/modes/team/TeamModePopupUIManager.h"
#include "game/modes/team/TeamModeSelectUIManager.h"
#include "game/modes/team/TeamModeUIManager.h"
#include "game/modes/team/pictures.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/mode_choice.h"
#include "game/run/rules.h"

// The endless climb for three characters, who take over from one another.
namespace team_mode {
namespace {

void fillTeam()
{
    constexpr CHAR_ID members[] = {CHAR_ID::CHAR_WUSHU, CHAR_ID::CHAR_ELF, CHAR_ID::CHAR_BOXER};
    for (const TEAM_SLOT_ID slot : slots) user().updateTeamSlot(slot, members[number(slot)], false);
}

void prepareTeam()
{
    meetCondition(MODE_ID::TEAM);
    if (!isTeamComplete()) fillTeam();
}

constexpr RunRules runs[] = {
    {.mode = MODE_ID::TEAM,
     .ask = [](bool fromResult) { openTemplate(TeamModePopupUIManager::path, {.id = fromResult}); },
     .pairs = false,
     .gauge = Gauge::None,
     .hud = makeHud<TeamModeUIManager>,
     .guide = {.buttons = "modes,TEAM,start", .prepare = prepareTeam}}};

void showResult(const Layout& area, const RunScore& run)
{
    layoutHeading(area, run, {0, 28});
    area.group("team", {0, 28}).root().add<ShopTeamModeUIManager>().initTeamModeUI(run.score, false, true);
    layoutBest(area, run, {0, -108});
}

void showScene(const ResultScene& scene)
{
    for (const TEAM_SLOT_ID slot : slots)
        if (const CHAR_ID member = user().getTeamSlot(slot); member != CHAR_ID::CHAR_NON)
            scene.figure(wornLook(member), gridCell(number(slot), 3, {170, 0}).x,
                         scene.isWon ? ResultScene::Cheers : ResultScene::Pants);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::TEAM, .show = showResult, .scene = showScene}};

void openTeam(Object& object, const Opening& with)
{
    auto& popup = object.add<TeamModePopupUIManager>();
    popup.closed = with.closed;
    popup.initTeamModeUI(with.id != 0);
}

void openMembers(Object& object, const Opening&)
{
    object.add<TeamModeSelectUIManager>().initTeamModeSelectUI(TEAM_SLOT_ID::slot1, {});
}

void sampleTeam()
{
    prepareTeam();
    user().updateTeamLevel(CHAR_ID::CHAR_WUSHU, hub().getMaxTeamModeLevel(), false);
    user().updateTeamExp(CHAR_ID::CHAR_ELF, 8000, false);
    user().updateTeamExp(CHAR_ID::CHAR_BOXER, 150, false);
}

void previewTeamRun()
{
    if (!isTeamComplete()) fillTeam();
    previewRun(MODE_ID::TEAM);
}

constexpr TemplateRow templates[] = {
    {.name = "team", .path = TeamModePopupUIManager::path, .open = openTeam, .sample = sampleTeam},
    {.name = "team-empty", .open = openTeam},
    {.name = "team-members",
     .path = TeamModeSelectUIManager::path,
     .open = openMembers,
     .sample = sampleTeam},
    {.name = "team-run", .preview = previewTeamRun, .sample = sampleTeam},
    {.name = "team-result",
     .preview = [] { previewScore(MODE_ID::TEAM, {.score = 412}); },
     .sample = sampleTeam},
};

}

extern constinit const Feature record{.name = "team",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
