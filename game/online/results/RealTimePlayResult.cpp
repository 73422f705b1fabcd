/*
 * Decides a one-on-one race, books it and shows both racers side by side. `fill` copies each racer
 * into a Side, and `count` raises the totals and sets the reward in those copies. `book` writes
 * them to the profile and the match, and the layout methods draw from the same copies, so the
 * screen agrees with what was saved. A sample is counted and drawn but not booked.
 */
#include "game/online/results/RealTimePlayResult.h"

#include "game/core/GameData.h"
#include "game/kit/confetti.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/match/ladders.h"
#include "game/online/race/looks.h"
#include "game/profile/UserData.h"

namespace online {
namespace {
// Distance of each racer from the middle; the player stands at -172 and the enemy at 172.
constexpr float duelSide = 172;

MONEY_TYPE prizeMoney() { return hub().isCoinPvp ? MONEY_TYPE::GOLD : MONEY_TYPE::GEM; }

// Both stakes less a tenth, or gems by the streak.
int prizeFor(int streak)
{
    // A stake of 100 coins would pay 2 * 100 * 9 / 10 = 180. Multiplying before dividing keeps the
    // rounding to the last step.
    return hub().isCoinPvp ? 2 * GameData::PVP_COIN * 9 / 10 : getPvpGemRewardCount(streak);
}
}

void RealTimePlayResult::fill(const Layout& ui, const RaceEnd& end)
{
    // The player counts as gone only if the enemy hasn't left, so the two sides are never both
    // marked as leavers.
    Side player{end.player, PVP_RESULT_TYPE::draw, end.isDisconnectGame && !end.isLeftEnemy};
    // Needs at least one rival, as at() throws on an empty list.
    Side enemy{end.rivals.at(0), PVP_RESULT_TYPE::draw, end.isLeftEnemy};
    // Leaving outweighs stairs: an enemy who left with 243 stairs still loses to 187. If nobody
    // left and the stairs are equal, neither branch runs and both sides stay at draw.
    if (enemy.hasLeft || (!player.hasLeft && player.racer.stairs > enemy.racer.stairs))
        count(player, enemy, end.isWorld);
    else if (player.hasLeft || player.racer.stairs < enemy.racer.stairs)
        count(enemy, player, end.isWorld);
    if (!end.isSample) book(player, enemy, end.isWorld);

    clipSprite(ui, "race_result_stage", {0, 290});
    layoutFigure(ui, player, -duelSide, end.isWorld);
    layoutFigure(ui, enemy, duelSide, end.isWorld);
    layoutSide(ui.group("player", {-duelSide, -100}), player, true, end.isWorld);
    layoutSide(ui.group("enemy", {duelSide, -100}), enemy, false, end.isWorld);

    const Layout series = ui.group("series", {0, 190});
    series.sprite("race_band", {}, {144, 66});
    // These are the wins after counting, so this race is already included.
    series.label(std::to_string(player.racer.info.nowWinCount) + " : " +
                     std::to_string(enemy.racer.info.nowWinCount),
                 {0, 1}, within(Type::number, {124, 50}));
    series.sprite("race_versus", {0, 96});
    emoticonUI = emoticonBar(ui, {0, -355}, {-290, 330});
    emoticonUI->setEnemyEmoticon(enemy.racer.senderId, {290, 330});
}

void RealTimePlayResult::count(Side& winner, Side& loser, bool isWorld)
{
    // Adds the comparison itself, which is 1 below the limit and 0 at it. A full total therefore
    // stays put instead of overflowing.
    const auto raise = [](int& total) { total += total < std::numeric_limits<int>::max(); };
    winner.result = PVP_RESULT_TYPE::win;
    loser.result = PVP_RESULT_TYPE::lose;
    raise(winner.racer.info.nowWinCount);
    raise(winner.racer.info.winCount);
    raise(loser.racer.info.loseCount);
    // Among friends the streaks are left alone and the reward stays 0.
    if (!isWorld) return;
    raise(winner.racer.info.successiveCount);
    loser.racer.info.successiveCount = 0;
    // The streak is raised first, so a third win in a row is paid as 3 and not as 2. The loser's
    // reward stays 0.
    winner.reward = prizeFor(winner.racer.info.successiveCount);
}

// Stores totals that `count` has already raised, so they are assigned here and not added again.
void RealTimePlayResult::book(const Side& player, const Side& enemy, bool isWorld)
{
    const PlayerInfo& counted = player.racer.info;
    // The enemy's new totals go back into the match, as the player's go into the profile.
    match().enemy(enemy.racer.senderId)->info = enemy.racer.info;
    localPlayer().nowWinCount = counted.nowWinCount;
    localPlayer().winCount = counted.winCount;
    localPlayer().loseCount = counted.loseCount;
    // Among friends `count` didn't touch the streak, so this writes back the value that came with
    // the racer.
    user().setIntegerCount(INTEGER_ID::PVP_SUCCESSIVE, counted.successiveCount, false);
    if (player.result == PVP_RESULT_TYPE::win) {
        hub().isWinPvp = true;
        ++user().dailyCount;
        if (isWorld) {
            earnMoney(prizeMoney(), player.reward);
            hub().gameScore.isWinPvp = match().isWin = true;
        }
    }
    // Marks the race as finished. While this flag is set, forfeitAbandonedRace takes the streak
    // away before the next match.
    user().updateOnOff(ONOFF_ID::IS_START_PVP, false, false);
    user().store({SAVE_DATA::WIN_COUNT, SAVE_DATA::LOSE_COUNT, SAVE_DATA::DAILY_COUNT});
}

// The two face each other under their marks.
void RealTimePlayResult::layoutFigure(const Layout& ui, const Side& side, float x, bool isWorld)
{
    struct Mark
    {
        const char *korean, *english;
        std::string_view band;
    };
    // The order must follow PVP_RESULT_TYPE, because the result's number picks the entry.
    constexpr Mark marks[] = {{"승리", "WIN", Kit::titleBandYellow},
                              {"패배", "LOSE", Kit::titleBandPurple},
                              {"무승부", "DRAW", Kit::titleBand}};
    const bool hasWon = side.result == PVP_RESULT_TYPE::win;
    // A loser, a draw and a race among friends have streak 0 and so get the plain mark.
    const int streak = hasWon && isWorld ? side.racer.info.successiveCount : 0;
    // The sign of x tells the sides apart: negative is the player, who is also mirrored.
    const Layout place = ui.group(x < 0 ? "playerResult" : "enemyResult", {x, 130});
    if (hasWon) clipSprite(place, "ui_pvp_effect_win", {0, 130});
    const Layout figure = place.group("stand");
    figure.root().scale.x = x < 0 ? -1 : 1;
    characterFigure(figure, lookOf(side.racer.info), {}, 1.67f);

    const Mark& mark = marks[number(side.result)];
    // A first win still reads "WIN"; from two on the number is named, as in "3 WINS IN A ROW".
    const std::string words = streak > 1 ? std::to_string(streak) + text("연승", " WINS IN A ROW")
                                         : text(mark.korean, mark.english);
    place.sprite(streak > 1 ? Kit::titleBandRed : mark.band, {0, 350}, {312, 72});
    place.label(words, {0, 357}, within(Type::title, {230, 48}));
    if (streak > 1) {
        clipSprite(place, "ui_pvp_win_bg", {0, 288});
        const std::string bonus = streak < MAX_PVP_SUCCESSIVE_COUNT ? text("연승 보너스", "STREAK BONUS")
                                                                    : text("최대 보너스", "MAX BONUS");
        place.label(bonus, {0, 288}, within(Type::onPicture, {170, 34}));
    }
    // Thrown for the player's own win, not for the enemy's.
    if (hasWon && x < 0) throwConfetti(place, {0, 200}, 30);
}

void RealTimePlayResult::layoutSide(const Layout& ui, const Side& side, bool isPlayer, bool isWorld)
{
    const PlayerInfo& info = side.racer.info;
    ui.sprite(isPlayer ? "race_card_blue" : "race_card_red", {0, 85}, {327, 132});
    fittedSprite(ui, iconOf(info), {-45, 103}, {84, 84});
    fittedSprite(ui, getPvpLevelName(info.winCount), {52, 103}, {78, 78});
    ui.label(info.name, {0, 40}, {.size = 26, .room = {300, 32}});

    const float height = isWorld ? 198 : 138;
    // The top edge stays at y = 13 for either height: the middle is at -86 for 198 and at -56 for
    // 138. The extra 60 in the world make room for the reward.
    ui.sprite(Kit::window, {0, 13 - height / 2}, {327, height});
    const Layout score = ui.group("score", {0, -52});
    // A racer who left gets a notice in place of his stairs.
    if (side.hasLeft) {
        score.sprite("race_out", {-84, 0});
        score.label(text("기권", "LEFT"), {20, 0}, Type::heading);
    } else {
        score.sprite("race_stairs", {-96, 0});
        score.label(grouped(side.racer.stairs), {34, 0}, {.size = 68, .color = Type::ink, .room = {190, 90}});
    }
    if (!isWorld) return;
    ui.sprite(Kit::panelNumber, {0, -132}, {240, 57});
    // Reads 0 for a loser and for both sides of a draw.
    amount(ui.group("reward"), Currency(prizeMoney()).icon(), side.reward, {0, -131});
}

}
