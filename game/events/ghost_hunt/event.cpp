/*
 * Holds the figures of the stages and the rules that move a player through them. Paid attacks wear
 * a ghost down, then a battle is begun and ended, and a win raises the level and grants that
 * stage's reward. At the last stage the attacks earn a drawn reward instead. The level and the
 * attack count are profile numbers, while the state of the battles is kept in monsterDic, so a
 * change to one often has to go with a change to the other.
 */
#include "game/events/ghost_hunt/event.h"

#include "game/core/enum_names.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "game/kit/lottery.h"
#include "game/profile/stored_table.h"

ENUM_NAMES(ghost_hunt::SHINBI_MONSTER);
ENUM_NAMES(ghost_hunt::SHINBI_BG);

// Both specialisations have to stand ahead of monsterDic, since C++ wants them declared before
// anything instantiates savedOwner for these enums.
template <>
inline constexpr std::string_view savedOwner<ghost_hunt::SHINBI_MONSTER> = "EventShinbi2023PopupManager";
template <>
inline constexpr std::string_view savedOwner<ghost_hunt::SHINBI_BG> = "EventShinbi2023PopupManager";

namespace ghost_hunt {
namespace {

constexpr int RANDOM_REWARD_COUNT = 15; // percent

// Row n is stage n, and maxheartCount follows heartCount by its default. The size is fixed, so a
// forgotten row would still compile, filled with defaults, and its need of 0 attacks would count
// as worn down at once.
constexpr monsterInfo monsters[finalStage + 1] = {
    {SHINBI_MONSTER::shinbi, 10, 2, SHINBI_BG::tomb, 3},
    {SHINBI_MONSTER::dokkaebibul, 15, 3, SHINBI_BG::tomb, 3},
    {SHINBI_MONSTER::heukjingwi, 30, 6, SHINBI_BG::tomb, 5},
    {SHINBI_MONSTER::dokkaebibul, 15, 3, SHINBI_BG::town, 4},
    {SHINBI_MONSTER::hyeonrang, 30, 6, SHINBI_BG::town, 6},
    {SHINBI_MONSTER::joseongakgwi, 20, 4, SHINBI_BG::town, 5},
    {SHINBI_MONSTER::geusonsaee, 35, 7, SHINBI_BG::town, 7},
    {SHINBI_MONSTER::joseongakgwi, 20, 4, SHINBI_BG::bamboo, 6},
    {SHINBI_MONSTER::hyeongwi, 35, 7, SHINBI_BG::bamboo, 8},
    {SHINBI_MONSTER::inhyeongsulsah, 40, 8, SHINBI_BG::bamboo, 8},
    {SHINBI_MONSTER::dokkaebibul, 10, 10, SHINBI_BG::bamboo, 6},
};
constexpr StoredTable<monsterInfo> monsterDic{EVENT_STRING_ID::EVENT_SHINBI2023_STAGE, monsters};

constexpr Reward stageRewards[finalStage] = {
    Reward::character(CHAR_ID::CHAR_SHINBI),     Reward::stairs(RIZUDO_ID::YUGWA),
    Reward::character(CHAR_ID::CHAR_GUHARI),     Reward::skin(CHAR_ID::CHAR_KUNGFU, 4),
    Reward::pet(PET_ID::PET_HYEONRANG),          Reward::character(CHAR_ID::CHAR_GEUMBI),
    Reward::character(CHAR_ID::CHAR_GEUSONSAEE), Reward::buttons(BUTTON_SKIN_ID::YAKGWA),
    Reward::character(CHAR_ID::CHAR_HYEONGWI),   Reward::character(CHAR_ID::CHAR_CHOIGANGRIM),
};

// What earlier events gave; the final stage draws from these.
constexpr Reward previousReward[] = {
    Reward::skin(CHAR_ID::CHAR_PRINCESS, 4),
    Reward::skin(CHAR_ID::CHAR_PIZZA, 4),
    Reward::stairs(RIZUDO_ID::TILE),
    Reward::stairs(RIZUDO_ID::YAKGWA),
    Reward::stairs(RIZUDO_ID::JANGDOKDAE),
    Reward::stairs(RIZUDO_ID::CHESTNUT),
    Reward::stairs(RIZUDO_ID::PERSIMMON),
    Reward::emoticon(EMOTICON_ID::bunnyyut),
    Reward::emoticon(EMOTICON_ID::saleswomanfan),
    Reward::emoticon(EMOTICON_ID::rappersamulnori),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::scholar),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::gisaeng),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::farmhand),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::rabbit),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bamboo),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::satto),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::royalhair),
    Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::samulnori),
    Reward::customPart(CUSTOM_ID::face, CUSTOM_FACE_ID::farmhand),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::scholar),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::gisaeng),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::rabbit),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::farmhand),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::satto),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::royalhanbok),
    Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::samulnori),
    Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::straw),
    Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::scholar),
    Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::gisaeng),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::farmhand),
    Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::lamplight),
};
// The array takes its length from the list, so this stops a reward from being dropped or added
// unnoticed.
static_assert(std::size(previousReward) == 31);

// The exorcist's robe comes before all else.
Reward onMaxRewardButton()
{
    constexpr Reward robe = Reward::skin(CHAR_ID::CHAR_SALESMAN, 17);
    // Until the robe is owned, the list of earlier rewards is out of reach: the chance is 15 in
    // 100 for the robe, and otherwise 300 coins are given.
    if (!isOwned(robe)) return drawPercent(RANDOM_REWARD_COUNT) ? robe : Reward::coins(300);
    return drawLastLevelReward(RANDOM_REWARD_COUNT, MAP_ID::MAP_GHOSTVILLAGE, previousReward);
}

}

bool monsterInfo::isSound() const
{
    const auto isWithin = [](int value, int least, int most) { return value >= least && value <= most; };
    // The least need is 1 because a need of 0 would make attacksLeft 0 before the first attack.
    return !enumName(monsterID).empty() && !enumName(monster_bg).empty() && isWithin(amulet, 1, 255) &&
           isWithin(failAmulet, 1, 255) && isWithin(maxheartCount, 1, 9) && isWithin(failCount, 0, 1'000'000);
}

// A save may hold any number.
int nowStage() { return std::min(levelIndex.get(), finalStage); }

monsterInfo currentMonster() { return monsterDic.get(nowStage()); }

// At stage 0 with 4 attacks made, 10 - 4 leaves 6. The floor of 0 covers a count above the need.
int attacksLeft() { return std::max(0, currentMonster().attacksNeeded() - attacks.get()); }

std::optional<Reward> rewardOf(int stage)
{
    return stage < finalStage ? std::optional(stageRewards[stage]) : std::nullopt;
}

// The level and the attack count stay as they are, and nothing is flushed here. A stage 0 that
// asked 2 attacks after a battle asks 10 again.
void forgetBattles() { monsterDic.reset(); }

bool attack()
{
    // The order matters: pay comes second, so a ghost already worn down costs no talismans.
    if (attacksLeft() == 0 || !pay(attackPrice)) return false;
    attacks.add(1);
    flushSave();
    return true;
}

bool beginBattle()
{
    if (attacksLeft() > 0 || nowStage() == finalStage) return false;
    monsterInfo monster = currentMonster();
    // Stored before the battle is played, so leaving it halfway still counts as started. Stage 0
    // then asks 2 attacks in place of 10, counted from 0.
    monster.isFailCheck = true;
    monsterDic.set(nowStage(), monster);
    attacks.set(0);
    flushSave();
    return true;
}

void endBattle(const monsterInfo& outcome)
{
    // Read once, before the level moves: a win at stage 3 sets the level to 4 and must still grant
    // stageRewards[3].
    const int stage = nowStage();
    monsterDic.set(stage, outcome);
    if (!outcome.isClear || stage == finalStage) return flushSave();
    levelIndex.set(stage + 1);
    grantReward(stageRewards[stage]);
}

bool claimFinalReward(Callback<> closed)
{
    // The reward is drawn while the arguments are built, before claim can look at the condition.
    // Clearing the count asks for 10 attacks again, or 300 talismans, as the last row has the same
    // need before and after a battle.
    return claim(
        nowStage() == finalStage && attacksLeft() == 0, [] { attacks.set(0); }, {onMaxRewardButton()},
        std::move(closed));
}

}
