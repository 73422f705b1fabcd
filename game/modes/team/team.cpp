#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/shop/ScoreHeader.h"
#include "game/modes/team/TeamModePopupUIManager.h"
#include "game/modes/team/TeamModeSelectUIManager.h"
#include "game/modes/team/TeamModeUIManager.h"
#include "game/profile/UserData.h"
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
    for (const TEAM_SLOT_ID slot : slots)
        if (const CHAR_ID member = user().getTeamSlot(slot); member != CHAR_ID::CHAR_NON)
            characterFigure(area, member, wornSkin(member), gridCell(number(slot), 3, {150, 0}, {0, 44}), 1);
    area.group("team", {0, -18}).root().add<ShopTeamModeUIManager>().initTeamModeUI(run.score, false, true);
    layoutBest(area, run, {0, -122});
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::TEAM, .show = showResult}};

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

art::Landscape arena()
{
    using namespace art::shape;
    return {.sky = {0xffe4b0, 0xa0dcf4, 0x58a4ec},
            .ground = {{cloud, 40, 108, 20, 0xffffff, 0xd8ecff, 20, 120},
                       {balloon, 84, 104, 12, 0xf06c78, 0xfff0c8, 30},
                       {hills, 0, 44, 18, 0x88c4a8, 0x88c4a8, 90},
                       {tree, 10, 26, 24, 0x70bc68, 0x9c7860, 40, 62},
                       {meadow, 0, 28, 0, 0x84c868, 0xfff0a0, 0}}};
}

constexpr ArtRow pictures[] = {
    {.name = "ui_team_arena", .landscape = arena, .size = {210, 130}, .corners = 5},
    {.name = "ui_team_step1", .recipe = "r -30 0 60 22 red; b -32 -2 64 6 cream"},
    {.name = "ui_team_step2", .recipe = "r -30 0 60 37 blue; b -32 -2 64 6 cream; &R -32 3 64 1 cream-"},
    {.name = "ui_team_step3", .recipe = "r -30 0 60 52 purple; b -32 -2 64 6 cream; &R -32 3 64 1 cream-"},
    {.name = "ui_team_select_ani",
     .recipe = "e 0 0 14 14 green; *; R -8 -2 16 4 white; R -2 -8 4 16 white",
     .motion = art::Pulse},
    {.name = "team_change",
     .recipe = "@1 s 0 0 14 white; @2 A 0 0 15 0 360 5 yellow; @2 s 0 0 8 white; @3 A 0 0 24 0 360 3 yellow;"
               "@3 |s 17 -17 6 gold; @3 |s 17 17 6 gold; @4 A 0 0 30 0 360 1.5 cream; @4 |s 24 -24 5 gold;"
               "@4 |s 24 24 5 gold; @5 |t 29 -29 4; @5 |t 29 29 4",
     .outline = false,
     .frames = 5,
     .seconds = 0.4f,
     .repeat = art::Once},
};

constexpr SoundRow sounds[] = {
    {"sound_team_change", "triangle 0 0.08 g5; triangle 0.07 0.08 c6; bell 0.14 0.3 g6"}};

}

extern constinit const Feature record{.name = "team",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = pictures,
                                      .sounds = sounds};

}
