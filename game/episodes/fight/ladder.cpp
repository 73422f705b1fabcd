/*
 * Holds the table of rounds and the rules for paying, timing and winning a bout. Progress lives in
 * the profile's numbers, and the current round is looked up from them at each call. The order to
 * keep is buyBout, then attackSeconds and drawPattern for the rows, then winBout if the player
 * wins; the timing relies on buyBout having counted the bout already.
 */
#include "game/episodes/fight/ladder.h"

#include "engine/random.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"

namespace fight {
namespace {

// Seconds added to each input for every earlier bout lost since the last win.
constexpr float EVENT_FIGHT_FAILED_ADD_SPEED = 0.03f;

// clang-format off
constexpr Fighter scarecrow{"scarecrow", "허수아비", "Scarecrow", "event_fight_character_scarecrow", false};
constexpr Fighter ginseng{"ginseng", "산삼", "Ginseng", "event_fight_character_ginseng", false};
constexpr Fighter fighterplumber{"fighterplumber", "배관공", "Plumber", "fighterplumber"};
constexpr Fighter fightertennis{"fightertennis", "테니스 선수", "Tennis Player", "fightertennis"};
constexpr Fighter master{"master", "사부", "Master", "master"};
constexpr Fighter darkboxer{"darkboxer", "다크 복서", "Dark Boxer", "darkboxer"};

constexpr Round rounds[] = {
    // enemy        fists HP wins start  input  hard  inputs
    {scarecrow,      15,  4, 1, 1.0f,  0.8f,  0.6f,  3, 3, Reward::coins(500)},
    {fighterplumber, 15,  7, 3, 0.5f,  0.3f,  0.17f, 4, 4, Reward::skin(CHAR_ID::CHAR_PLUMBER, 3)},
    {scarecrow,      25,  5, 1, 0.4f,  0.24f, 0.16f, 4, 4, Reward::crystals(50)},
    {fightertennis,  20,  8, 3, 0.4f,  0.24f, 0.16f, 3, 5, Reward::skin(CHAR_ID::CHAR_TENNIS, 3)},
    {scarecrow,      35,  6, 1, 0.35f, 0.22f, 0.15f, 3, 5, Reward{MYSTERY_ITEM_TYPE::RIZUDO_TICKET}},
    {ginseng,        30,  9, 3, 0.35f, 0.22f, 0.15f, 4, 5, Reward::pet(PET_ID::PET_GINSENG)},
    {scarecrow,      45,  7, 1, 0.32f, 0.2f,  0.14f, 4, 5, Reward::crystals(50)},
    {master,         35, 10, 3, 0.32f, 0.2f,  0.14f, 4, 6, Reward::character(CHAR_ID::CHAR_MASTER)},
    {scarecrow,      50,  8, 1, 0.3f,  0.18f, 0.13f, 4, 6, Reward::stairs(RIZUDO_ID::FIGHT)},
    {darkboxer,      40, 12, 3, 0.3f,  0.18f, 0.13f, 5, 6, Reward::skin(*costume.character, costume.skinIndex)},
};
// clang-format on
static_assert(std::size(rounds) == GameData::EVENT_FIGHT_MAX_ROUND);

Pattern drawRow(Random& random, int inputs)
{
    using enum EVENT_FIGHT_ATTACK_TYPE;
    // No run gets longer than this limit. The repeats are counted across the row and start again
    // only when a kind is swapped: with five inputs, a fourth kick drawn after three is the third
    // repeat and becomes a punch.
    const int repeatLimit = inputs >= 5 ? 3 : 2;
    Pattern row;
    for (int repeats = 0; std::ssize(row) < inputs;) {
        EVENT_FIGHT_ATTACK_TYPE kind = random.range(0, 2) == 1 ? punch : kick;
        if (!row.empty() && kind == row.back() && ++repeats == repeatLimit) {
            kind = kind == punch ? kick : punch;
            repeats = 0;
        }
        row.push_back(kind);
    }
    return row;
}

}

const Round& currentRound()
{
    // A champion's level is 10, one past the table, so the index stops at 9.
    return rounds[std::min(enemyLevel.get(), GameData::EVENT_FIGHT_MAX_ROUND - 1)];
}

// Whole-number division rounds the lower price down: 15 becomes 3 and 50 becomes 12.
int getNeedItem() { return currentRound().needItem / (failedCount.get() > 0 ? 4 : 1); }

float attackSeconds(int inputs, bool isHard)
{
    const Round& round = currentRound();
    // buyBout has already counted the bout being fought, hence the - 1. In the first round a row
    // of three gets 1.0 + 0.8 * 3 = 3.4 seconds; after two lost bouts the count is 3, help is 0.06
    // and the row gets 3.58.
    const float help = EVENT_FIGHT_FAILED_ADD_SPEED * static_cast<float>(failedCount.get() - 1);
    const float each = (isHard ? round.inputHardSpeed : round.inputSpeed) + help;
    return round.inputStartSpeed + each * static_cast<float>(inputs);
}

bool buyBout()
{
    // The champion is turned away before pay can take anything. The price is read before the count
    // below rises, or even a first bout would cost a quarter.
    if (hub().getIsCompleteEventFight() || !pay({fists, getNeedItem()})) return false;
    failedCount.add(1);
    flushSave();
    return true;
}

std::optional<Reward> winBout()
{
    // Taken before the level rises, so it still names the round that was won when its reward is
    // granted.
    const Round& round = currentRound();
    failedCount.set(0);
    winCount.add(1);
    if (winCount.get() < round.enemyWinCount) {
        flushSave();
        return {};
    }
    winCount.set(0);
    enemyLevel.add(1);
    grantReward(round.reward);
    return round.reward;
}

Pattern drawPattern(Random& random, int inputs, Pattern& previous)
{
    // Rows are equal only if their lengths are too, so once previous holds more inputs than the
    // new row the first draw stands. inputs has to be at least 1: an empty row would equal an
    // empty previous forever.
    Pattern row = drawRow(random, inputs);
    while (row == previous) row = drawRow(random, inputs);
    previous.insert(previous.end(), row.begin(), row.end());
    return row;
}

}
