/*
 * Holds the one table of what a choice in an event can bring: the amount, the sign it is shown
 * with, its line in two languages, whether it lasts and whether it helps. Each EVENT_EFFECT has
 * exactly one row, so an Outcome carries keys alone and the amounts stay here. The rows are not in
 * the order of the enum, which begins with gaugeup1 while the table begins with exp1, so the value
 * of a key can't serve as an index. The rows that help stand first. Moving a row shows outside,
 * since ResultItem lists its effects in this order.
 */
#include "game/modes/adventure/rules/tables.h"

namespace adventure {

// clang-format off
std::span<const eventEffectInfo> effectRows()
{
    using enum EVENT_EFFECT;
    using enum EVENT_ON_TYPE;
    // key, amount, change of the gauge, kind, icon, line, it lasts, it helps
    static constexpr eventEffectInfo rows[] = {
        {exp1, 5, 0, EXP, "exp", {"경험치 5 획득", "Acquired 5 experience points."}, false, true},
        {exp2, 10, 0, EXP, "exp", {"경험치 10 획득", "Acquired 10 experience points."}, false, true},
        {exp3, 20, 0, EXP, "exp", {"경험치 20 획득", "Acquired 20 experience points."}, false, true},
        {exp4, 30, 0, EXP, "exp", {"경험치 30 획득", "Acquired 30 experience points."}, false, true},
        {exp5, 50, 0, EXP, "exp", {"경험치 50 획득", "Acquired 50 experience points."}, false, true},
        {diamond, 40, 0, DIAMOND, "diamond", {"다이아몬드 40개 획득", "Obtained 40 diamonds."}, false, true},
        {coin1, 150, 0, COIN, "coin", {"코인 150 획득", "Collected 150 coins."}, false, true},
        {coin2, 300, 0, COIN, "coin", {"코인 300 획득", "Collected 300 coins."}, false, true},
        {gem1, 80, 0, GEM, "gem", {"젬 80 획득", "Obtained 80 gems."}, false, true},
        {gem2, 150, 0, GEM, "gem", {"젬 150 획득", "Obtained 150 gems."}, false, true},
        {coindouble, 0, 0, DOUBLE, "coin", {"코인이 두배가 됐다!", "Coins doubled!"}, false, true},
        {gemdouble, 0, 0, DOUBLE, "gem", {"젬이 두배가 됐다!", "Gems doubled!"}, false, true},
        {diamonddouble, 0, 0, DOUBLE, "diamond", {"다이아가 두배가 됐다!", "Diamonds doubled!"}, false, true},
        {pet, 0, 0, PET, "pet_up", {}, false, true},
        {heartup1, 0, 0.1f, HEART, "heart_up", {"게이지 최대치 회복", "Gauge maximum recovery"}, true, true},
        {gaugedown1, 0, -0.1f, GAUGE, "gauge", {"게이지 속도 조금 느려짐", "Gauge speed slightly decreased."}, false, true},
        {gaugedown2, 0, -0.2f, GAUGE, "gauge", {"게이지 속도 느려짐", "Gauge speed decreased."}, false, true},
        {gaugedown3, 0, -0.3f, GAUGE, "gauge", {"게이지 속도 매우 느려짐", "Gauge speed greatly decreased."}, false, true},
        {passivegaugedown1, 0, -0.1f, GAUGE, "passivegauge", {"지속 게이지 속도 조금 느려짐", "Passive gauge speed slightly decreased."}, true, true},
        {passivegaugedown2, 0, -0.2f, GAUGE, "passivegauge", {"지속 게이지 속도 느려짐", "Passive gauge speed decreased."}, true, true},
        {stairsdown1, -20, 0, RIZUDO, "rizudo", {"계단 조금 줄어듬", "Rizudo count slightly decreased."}, false, true},
        {stairsdown2, -40, 0, RIZUDO, "rizudo", {"계단 줄어듬", "Rizudo count decreased."}, false, true},
        {stairsdown3, -60, 0, RIZUDO, "rizudo", {"계단 대폭 줄어듬", "Rizudo count greatly decreased."}, false, true},
        {passivestairsdown1, -20, 0, RIZUDO, "passivestairs", {"지속 계단 조금 줄어듬", "Passive Rizudo count slightly decreased."}, true, true},
        {passivestairsdown2, -40, 0, RIZUDO, "passivestairs", {"지속 계단 줄어듬", "Passive Rizudo count decreased."}, true, true},
        {coinlose, 0, 0, LOSE, "coin", {"모든 코인을 잃어버렸다", "Lost all coins."}, false, false},
        {gemlose, 0, 0, LOSE, "gem", {"모든 젬을 잃어버렸다", "Lost all gems."}, false, false},
        {diamondlose, 0, 0, LOSE, "diamond", {"모든 다이아를 잃어버렸다", "Lost all diamonds."}, false, false},
        {heartdown1, 0, -0.2f, HEART, "heart", {"게이지 최대치 감소", "Gauge maximum decreased."}, true, false},
        {gaugeup1, 0, 0.15f, GAUGE, "gauge_up", {"게이지 속도 조금 증가", "Gauge speed slightly increased."}, false, false},
        {gaugeup2, 0, 0.3f, GAUGE, "gauge_up", {"게이지 속도 증가", "Gauge speed increased."}, false, false},
        {gaugeup3, 0, 0.5f, GAUGE, "gauge_up", {"게이지 속도 대폭 증가", "Gauge speed greatly increased."}, false, false},
        {passivegaugeup1, 0, 0.1f, GAUGE, "passivegauge_up", {"지속 게이지 속도 조금 증가", "Passive gauge speed slightly increased."}, true, false},
        {passivegaugeup2, 0, 0.2f, GAUGE, "passivegauge_up", {"지속 게이지 속도 증가", "Passive gauge speed increased."}, true, false},
        {stairsup1, 40, 0, RIZUDO, "rizudo_up", {"계단 조금 증가", "Rizudo count slightly increased."}, false, false},
        {stairsup2, 80, 0, RIZUDO, "rizudo_up", {"계단 증가", "Rizudo count increased."}, false, false},
        {stairsup3, 120, 0, RIZUDO, "rizudo_up", {"계단 대폭 증가", "Rizudo count greatly increased."}, false, false},
        {passivestairsup1, 30, 0, RIZUDO, "passivestairs_up", {"지속 계단 조금 증가", "Passive Rizudo count slightly increased."}, true, false},
        {passivestairsup2, 50, 0, RIZUDO, "passivestairs_up", {"지속 계단 증가", "Passive Rizudo count increased."}, true, false},
        {trap, 0, 0, TRAP, "trap", {}, false, false},
        {skill, 0, 0, SKILL, "skill", {}, false, false},
        {monster, 0, 0, MONSTER, "monster", {}, false, false},
        {effect, 0, 0, EFFECT, "effect", {}, false, false},
        {pve, 0, 0, PVE, "battle", {}, false, false},
    };
    // The array is static, so the span stays valid after the call. Amounts are signed changes:
    // stairsdown1 holds -20 and helps, stairsup1 holds 40 and does not. No row fills both number
    // columns. The second one is speed in GAUGE rows but capacity in HEART rows, so heartup1 with
    // 0.1 is good news while gaugeup1 with 0.15 is bad. DOUBLE and LOSE rows hold zeros, because
    // their amount depends on the money at stake, and their icon tells which money that is. Both
    // HEART rows last, although their keys don't say passive as those of the gauge and the stairs
    // do.
    return rows;
}
// clang-format on

}
