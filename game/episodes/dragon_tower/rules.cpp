#include "game/episodes/dragon_tower/rules.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "game/kit/unlocks.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

namespace dragon_tower {
namespace {

using Mark = DRAGONTOWER_TICKET_REWARD_ID;
constexpr ProfileNumber marks = EPISODE_DATA_ID::DRAGONTOWER_TICKET_REWARD;

// In the order of MONSTER_TYPE.
constexpr struct
{
    std::string_view name;
    int fromFloor;
} monsterRows[] = {{"slime", 0},   {"bat", 150},    {"skeleton", 300},
                   {"plant", 500}, {"wizard", 700}, {"knight", 900}};

constexpr Reward questRewards[] = {Reward::coins(500), Reward::gems(50), Reward::crystals(20)};

// clang-format off
constexpr TowerClass classRows[] = {
    {KNIGHT, "knight", CHAR_ID::CHAR_SALESMAN, 5, "knightbusinessman", "greatswordbusinessman", {}, Mark::KNIGHT_WEAPON},
    {HEALER, "healer", CHAR_ID::CHAR_CHEERLEADER, 4, "healercheerleader", "wizardcheerleader", Mark::HEALER, Mark::HEALER_WEAPON},
    {THIEF, "thief", CHAR_ID::CHAR_RAPPER, 4, "thiefrapper", "assassinrapper", Mark::THIEF, Mark::THIEF_WEAPON}};

constexpr Reward skinOf(DRAGONTOWER_CHARACTER_ID id) { return Reward::skin(classRows[id].character, classRows[id].skinIndex); }

constexpr Milestone milestoneRows[] = {
    {50, Milestone::Box, Mark::BUTTON_SKIN, {MYSTERY_ITEM_TYPE::BUTTON_TICKET}},
    {100, Milestone::Companion, Mark::HEALER, skinOf(HEALER), HEALER},
    {200, Milestone::Box, Mark::RIZUDO_SKIN, {MYSTERY_ITEM_TYPE::RIZUDO_TICKET}},
    {300, Milestone::Companion, Mark::THIEF, skinOf(THIEF), THIEF},
    {400, Milestone::Box, Mark::CHARACTER_SKIN, {MYSTERY_ITEM_TYPE::SKIN_TICKET}},
    {500, Milestone::Demon, {}, Reward::pet(PET_ID::PET_DEMON)},
    {600, Milestone::LevelUp, Mark::KNIGHT_WEAPON, skinOf(KNIGHT), KNIGHT},
    {700, Milestone::Spirit, {}, Reward::pet(PET_ID::PET_BUFFSPIRIT)},
    {800, Milestone::LevelUp, Mark::HEALER_WEAPON, skinOf(HEALER), HEALER},
    {900, Milestone::LevelUp, Mark::THIEF_WEAPON, skinOf(THIEF), THIEF},
    {MAX_EVENT_DRAGONTOWER_FLOOR, Milestone::Tower, {}, Reward::character(CHAR_ID::CHAR_DRAGONTOWER)}};
// clang-format on

void grantAndShow(const Reward& reward)
{
    switch (reward.type) {
    case MYSTERY_ITEM_TYPE::SKIN:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::SKIN, number(reward.charID), reward.skinIndex);
    case MYSTERY_ITEM_TYPE::PET:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::PET, number(reward.petID));
    case MYSTERY_ITEM_TYPE::CHARACTER:
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, number(reward.charID));
    default:
        return showRewardPanel(reward);
    }
}

}

int storedFloor() { return std::clamp(floorReached.get(), 0, MAX_EVENT_DRAGONTOWER_FLOOR); }

bool isTaken(Mark id) { return (marks.get() >> static_cast<int>(id) & 1) != 0; }
void markTaken(Mark id) { marks.set(marks.get() | 1 << static_cast<int>(id)); }

MONSTER_TYPE newestMonster(int floor)
{
    int type = knight;
    while (type > slime && floor < monsterRows[type].fromFloor) --type;
    return static_cast<MONSTER_TYPE>(type);
}

MONSTER_TYPE drawMonster(int floor)
{
    const int newest = newestMonster(floor);
    if (newest == slime) return slime;
    return static_cast<MONSTER_TYPE>(World::current().random.range(std::max(0, newest - 2), newest + 1));
}

std::string monsterClip(int type, std::string_view state)
{
    return std::string("event_dragontower_").append(monsterRows[type].name).append(state);
}

int getMaxMonsterCount(int level) { return level < 10 ? 50 : 2 * std::min(level, 1'000'000'000) + 32; }
Reward questReward() { return questRewards[std::max(0, questLevel.get()) % 3]; }

bool claimQuest()
{
    const auto spend = [] {
        monstersKicked.add(-questPrice());
        questLevel.add(1);
    };
    return claim(isQuestDue(), spend, {questReward()});
}

void restartQuestAfterDemon()
{
    if (!hub().getIsUnlockPet(PET_ID::PET_DEMON) || isTaken(Mark::INIT_MONSTER_COUNT)) return;
    questLevel.set(0);
    markTaken(Mark::INIT_MONSTER_COUNT);
    flushSave();
}

std::string TowerClass::look() const
{
    return std::string(hub().getIsOnWeapon(weapon()) ? betterLook : plainLook);
}

std::string TowerClass::weaponIcon(bool isBetter) const
{
    return std::string("ui_dragontower_weapon_").append(name).append(isBetter ? "2" : "1");
}

void TowerClass::applyLook() const
{
    CharacterAniInfo& wearer = hub().CharacterPath.at(character);
    wearer.skinList.at(static_cast<std::size_t>(skinIndex)).setSkinName(character, skinIndex, look(), true);
    if (hub().SelectCharacter != character || wearer.selectedSkinIndex != skinIndex) return;
    PlayerMove& climber = *hub().GameManager->playerMove;
    climber.setAniName(character, skinIndex);
    climber.runStandardAnimation();
}

std::span<const TowerClass> towerClasses() { return classRows; }

const TowerClass& chosenClass()
{
    for (const TowerClass& row : classRows)
        if (row.id == storedClass.get() && row.isWon()) return row;
    return classRows[KNIGHT];
}

bool Milestone::isTaken() const { return mark ? dragon_tower::isTaken(*mark) : isOwned(reward); }

std::span<const Milestone> milestones() { return milestoneRows; }

const Milestone* dueMilestone()
{
    for (const Milestone& row : milestoneRows)
        if (row.floor <= storedFloor() && !row.isTaken()) return &row;
    return nullptr;
}

// The knight's armour is only lent until his level-up.
bool givesGoods(const Milestone& milestone)
{
    const Reward& skin = milestone.reward;
    return milestone.scene != Milestone::LevelUp ||
           (milestone.towerClass == KNIGHT && !hub().getIsUnlockSkin(skin.charID, skin.skinIndex));
}

void takeMilestone(const Milestone& milestone)
{
    if (milestone.isTaken()) return;
    if (milestone.mark) markTaken(*milestone.mark);
    if (milestone.scene == Milestone::Spirit)
        hub().setIsOnWeapon(DRAGONTOWER_WEAPON_ID::BUFF_SPIRIT, true, false);
    if (milestone.scene == Milestone::LevelUp) {
        const TowerClass& improved = classRows[milestone.towerClass];
        hub().setIsOnWeapon(improved.weapon(), true, false);
        improved.applyLook();
    }
    if (!givesGoods(milestone)) return flushSave();
    if (milestone.reward.type == MYSTERY_ITEM_TYPE::SKIN) storedClass.set(milestone.towerClass);
    grantAndShow(milestone.reward);
}

}
