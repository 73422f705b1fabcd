#include "game/online/team/RealTimeTeamResult.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/confetti.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/race/looks.h"
#include "game/online/team/team_data.h"
#include "game/profile/UserData.h"

namespace online {
namespace {

constexpr float teamColumn = 160;
constexpr float columnX(std::size_t index) { return (static_cast<float>(index) - 1.5f) * teamColumn; }

void bookTeamFight(const RaceEnd& end, const TeamSpoils& spoils)
{
    if (spoils.isVictory) hub().gameScore.isWinPveTeam = true;
    if (end.player.damage > bestDamage.get()) bestDamage.set(end.player.damage);
    tokens.add(spoils.tokens);
    hub().gameScore.teamTokens = spoils.tokens;
    teamExp.add(spoils.exp);
    if (spoils.exp != 0 && teamExp.get() > MAX_PVE_TEAM_EXP) teamExp.set(MAX_PVE_TEAM_EXP);

    AnalyticsEventManager& analytics = *AnalyticsEventManager::getInstance();
    constexpr ProfileNumber hasPlayed = ONOFF_ID::IS_PLAY_PVEMONSTER;
    if (!hasPlayed.get()) {
        hasPlayed.set(true);
        analytics.sendPveTeamFirstPlay();
    }
    analytics.sendPveTeamPlay();
}

void showFighter(const Layout& ui, const Racer& fighter, bool isOwn, const TeamSpoils& spoils)
{
    ui.sprite(isOwn ? Kit::windowCellOn : Kit::windowCell, {0, -62}, {152, 112});
    characterFigure(ui, lookOf(fighter.info), {0, -6}, 1.4f);
    ui.label(fighter.info.name, {0, -40}, within({.size = 22, .color = Type::ink}, {136, 30}));
    amount(ui, "icon_pve_power", fighter.damage, {0, -82}, Type::onPicture);
    if (!spoils.isVictory || fighter.damage < spoils.topDamage) return;
    const Layout mark = ui.group("mvp", {0, 200});
    clipSprite(mark, "ui_pve_team_result_mvp", {0, 8});
    mark.label("MVP", {0, -24}, {.size = 28, .color = rgb(0xffe45c), .outline = Type::ink});
}

void showRounds(const Layout& ui, const RaceEnd& end)
{
    for (std::size_t round = 0; round < end.monsterLevels.size(); ++round) {
        const PveMonsterInfo& monster = monsterOfLevel(end.monsterLevels[round]);
        const bool isCleared = static_cast<int>(round) < end.roundsWon;
        const Layout cell = ui.group("round" + std::to_string(round), {columnX(round) * 0.94f, 0});
        cell.sprite(isCleared ? Kit::windowCell : Kit::windowCellOff, {}, {142, 176});
        fittedSprite(cell, monsterIcon(monster.mosterID), {0, 26}, {116, 104}).grey = !isCleared;
        amount(cell, tokens.icon(), isCleared ? monster.reward : 0, {0, -54}, Type::onPicture);
    }
}

void bonusBadge(const Layout& ui, std::string_view name, std::string_view words)
{
    const Layout badge = ui.group(name, {0, 62});
    badge.sprite(Kit::panelNumber, {}, {200, 42});
    badge.label(words, {}, within({.size = 24, .color = rgb(0xffe45c)}, {180, 34}));
}

}

TeamSpoils spoilsOf(const RaceEnd& end)
{
    TeamSpoils spoils{.isVictory = end.roundsWon >= std::ssize(end.monsterLevels),
                      .topDamage = end.player.damage};
    for (const Racer& partner : end.rivals) spoils.topDamage = std::max(spoils.topDamage, partner.damage);
    for (int round = 0; const int level : end.monsterLevels) {
        if (round++ >= end.roundsWon) break;
        spoils.tokens += monsterOfLevel(level).reward;
        spoils.exp += monsterOfLevel(level).exp;
    }
    if (!spoils.isVictory) {
        spoils.exp = -monsterOfLevel(end.player.info.pveLevel).failureExp;
        return spoils;
    }
    spoils.isMvp = end.player.damage >= spoils.topDamage;
    spoils.tokens *= spoils.isMvp ? 3 : 2;
    spoils.exp *= spoils.isMvp ? 3 : 1;
    return spoils;
}

void RealTimeTeamResult::fill(const Layout& ui, const RaceEnd& end)
{
    const TeamSpoils spoils = spoilsOf(end);
    if (!end.isSample) bookTeamFight(end, spoils);

    ui.window(Kit::windowDark, {690, 950}, {0, 90});
    ui.sprite("ui_arena_team", {0, 360}, {642, 321}).grey = !spoils.isVictory;
    ui.sprite(spoils.isVictory ? Kit::titleBandYellow : Kit::titleBandPurple, {0, 560}, {560, 84});
    ui.label(spoils.isVictory ? text("승리!", "VICTORY!") : text("패배", "DEFEAT"), {0, 568}, Type::title);

    showFighter(ui.group("player", {columnX(0), 250}), end.player, true, spoils);
    for (std::size_t slot = 0; slot < end.rivals.size(); ++slot)
        showFighter(ui.group("partner" + std::to_string(slot), {columnX(slot + 1), 250}), end.rivals[slot],
                    false, spoils);
    showRounds(ui.group("rounds", {0, 26}), end);
    showSpoils(ui.group("spoils", {0, -160}), spoils);
    offerDoubleVideo(ui.group("offer", {0, -296}), end.isSample ? 0 : spoils.tokens);
    if (spoils.isVictory) throwConfetti(ui, {0, 420}, 40);
}

void RealTimeTeamResult::showSpoils(const Layout& ui, const TeamSpoils& spoils)
{
    constexpr LabelLook figure = within({.size = 46, .outline = Type::ink, .outlineWidth = 4}, {170, 60});
    const Layout earned = ui.group("tokens", {-154, 0}), learnt = ui.group("exp", {154, 0});
    earned.sprite(Kit::windowCell, {}, {294, 124});
    earned.sprite(tokens.icon(), {-100, -6});
    earned.group("resultPointLabel")
        .label(resultPointLabel, grouped(spoils.tokens), {0, -6}, within(figure, {130, 60}));
    earned.group("tokenMultipleLabel").label(tokenMultipleLabel, "x1", {104, -8}, Type::words);

    learnt.sprite(Kit::windowCell, {}, {294, 124});
    learnt.label("EXP", {-88, -6}, {.size = 32, .color = rgb(0x8ce85c), .outline = Type::ink});
    LabelLook expLook = figure;
    if (!spoils.isVictory) expLook.color = rgb(0xff4848);
    learnt.group("resultExpLabel").label(grouped(spoils.exp), {44, -6}, expLook);

    if (spoils.isVictory)
        bonusBadge(earned, "bonusToken", spoils.isMvp ? "MVP x3" : text("보너스 x2", "BONUS x2"));
    if (spoils.isMvp) bonusBadge(learnt, "bonusExp", "MVP x3");
}

// The profile hears of the video, so that nothing is lost when the result has gone by then.
void RealTimeTeamResult::offerDoubleVideo(const Layout& ui, int earned)
{
    const auto _completeDoubleVideo = [earned, me = Ref<RealTimeTeamResult>(this)] {
        const int more = World::current().random.range(1, 5);
        tokens.add(more * earned);
        flushSave();
        if (!me) return;
        me->resultPointLabel->setText(grouped(earned * (more + 1)));
        me->tokenMultipleLabel->setText("x" + std::to_string(more + 1));
    };
    offerVideo(ui, {},
               {.video = VIDEO_TYPE::pve_team_token_double,
                .caption = text("증표 2~5배", "Tokens x2-5"),
                .size = {400, 104}},
               {UserData::Instance(), _completeDoubleVideo});
}

}
