/*
 * Works out how far the player has come in each episode from what the profile holds: levels,
 * floors, and owned characters, skins and pets. The completion checks answer yes or no, while the
 * achievement methods turn progress into a five percent step for analytics, mostly through a table
 * of their own and stepOf. Items of the ghost house, the Christmas decoration and the dragon tower
 * are single bits of stored numbers, changed by reading the number, altering one bit and writing
 * it back. Nothing is cached here, so an answer follows the profile at once.
 */
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/profile/bits.h"
#include "game/profile/flush.h"

using enum CHAR_ID;
using enum PET_ID;

namespace {

using Achievement = std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>;

// An achievement step stands for five percent of an episode; progress counts from 1.
Achievement stepOf(std::span<const int> steps, int progress)
{
    // No progress yet, or more than the table has entries, gives no achievement. With the table of
    // the fight, progress 3 reads steps[2] = 6, which is achievement_30.
    if (progress < 1 || progress > std::ssize(steps)) return std::nullopt;
    return static_cast<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>(steps[progress - 1]);
}

}

bool GameData::getIsCompleteEventIsland() const
{
    // The stored level is one behind the count that the maximum is given in, so
    // MAX_EVENT_ISLAND_SHELTER_LEVEL - 1 already completes the island.
    return user().getEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL) + 1 >=
           MAX_EVENT_ISLAND_SHELTER_LEVEL;
}

bool GameData::getIsCompleteEventDragontower() const { return getIsUnlockCharacter(CHAR_DRAGONTOWER); }

bool GameData::getIsCompleteEventDancingking() const
{
    return user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::DANCINGKING_ROUND_LEVEL) >= MAX_DANCINGKING_LEVEL;
}

bool GameData::getIsCompleteEventZombie() const
{
    // All four rewards are needed here, while getEpisodeZombieAchievement leaves the salesman's
    // skin out of its progress.
    return getIsUnlockSkin(CHAR_SALESMAN, 7) && getIsUnlockSkin(CHAR_NURSE, 4) &&
           getIsUnlockSkin(CHAR_BODYBUILDER, 2) && getIsUnlockPet(PET_INFECTEDDOG);
}

bool GameData::getIsCompleteEventFight() const
{
    return user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::FIGHT_ENEMY_LEVEL) >= EVENT_FIGHT_MAX_ROUND;
}

bool GameData::getIsCompleteGhosthouse() const
{
    return user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CATCH_COUNT) >=
           EVENT_GHOSTHOUSE_MAX_LEVEL;
}

bool GameData::getIsCompleteStarWar() const
{
    // The first level that completes it is 25.
    return user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::STARWAR_STAGE_LEVEL) > 24;
}

// The star war came later and isn't counted.
int GameData::getCompleteEpisodeCount() const
{
    // Each bool adds 0 or 1, so the result runs from 0 to 6.
    return getIsCompleteEventIsland() + getIsCompleteEventDragontower() + getIsCompleteEventDancingking() +
           getIsCompleteEventZombie() + getIsCompleteEventFight() + getIsCompleteGhosthouse();
}

int GameData::getDancingkingBonusCount() const
{
    const int level = user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::DANCINGKING_BONUS_LEVEL);
    // Levels up to 10 share the base of 500, and from there each level adds 50: level 12 draws
    // from 600 to 800. The draw is made anew on each call, so a caller that shows the bonus and
    // then pays it has to keep the value.
    const int base = level >= 10 ? 50 * level : 500;
    return world().random.range(base, base + 200);
}

Achievement GameData::getEpisodeIslandAchievement() const
{
    constexpr int steps[] = {3, 6, 9, 11, 13, 15, 17, 20};
    // Each owned reward counts as much as one shelter level. Level 5 with only the pet makes 6, so
    // steps[5] = 13, which is achievement_65.
    const int owned = getIsUnlockCharacter(CHAR_ADRIFTGIRL) + getIsUnlockPet(PET_SEAELEPHANT) +
                      getIsUnlockSkin(CHAR_BOXER, 4);
    return stepOf(steps, owned + user().getEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL));
}

Achievement GameData::getEpisodeDragontowerAchievement() const
{
    // Fifty floors make one step and the division drops the rest: floor 49 gives none, floors 100
    // to 149 give 2, which is achievement_10, and floor 1000 gives 20, the last one.
    const int step = user().getEpisodeData(EPISODE_DATA_ID::DRAGONTOWER_FLOOR) / 50;
    if (step < 1 || step > 20) return std::nullopt;
    return static_cast<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID>(step);
}

Achievement GameData::getEpisodeDancingkingAchievement() const
{
    // One percent step for each of the first ten rounds, then two at a time: round 11 gives 12,
    // which is achievement_60.
    constexpr int steps[] = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 16, 18, 20};
    return stepOf(steps, user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::DANCINGKING_ROUND_LEVEL));
}

Achievement GameData::getEpisodeZombieAchievement() const
{
    constexpr int steps[] = {1, 2, 3, 5, 7, 9, 12, 16, 20};
    const int repair = user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::ZOMBIE_MAIN_ROOM_REPAIR_LEVEL);
    const int owned = getIsUnlockSkin(CHAR_NURSE, 4) + getIsUnlockSkin(CHAR_BODYBUILDER, 2) +
                      getIsUnlockPet(PET_INFECTEDDOG);
    // A repair level above 9 adds nothing, so progress then rests on the owned rewards alone.
    // Level 4 with the nurse's skin makes 5, so steps[4] = 7, which is achievement_35.
    return stepOf(steps, owned + (repair <= 9 ? repair : 0));
}

Achievement GameData::getEpisodeFightAchievement() const
{
    constexpr int steps[] = {2, 4, 6, 8, 10, 12, 14, 16, 20};
    return stepOf(steps, user().getEpisodeByteData(EPISODE_BYTE_DATA_ID::FIGHT_ENEMY_LEVEL));
}

// Takes back the rewards of the island, among them the three that getEpisodeIslandAchievement
// counts, and clears both adrift places. The shelter level isn't touched, so
// getIsCompleteEventIsland answers as before.
void GameData::_initEventIsland()
{
    for (const CHAR_ID charID : {CHAR_ADRIFTGIRL, CHAR_ADRIFTPILOT}) user().charDictionary.set(charID, false);
    for (const PET_ID petID : {PET_SEAELEPHANT, PET_TRIBALTOTEM}) user().petDictionary.set(petID, "0/0");
    constexpr int castaway = 4; // the skin
    for (const CHAR_ID charID : {CHAR_BOXER, CHAR_SHERIFF})
        std::erase(user().charSkinIsUnlockDictionary[charID], castaway);
    // The skin lists were edited in place and not through a set call, so they are stored
    // explicitly, once after both.
    user().store(SAVE_DATA::SKIN_ISUNLOCK);
    user().rizudoDictionary.set(RIZUDO_ID::PETBOTTLE, false);
    using enum EVENT_ISLAND_ID;
    for (const EVENT_ISLAND_ID value :
         {EVENT_ISLAND_ADRIFT_LEFT_ID, EVENT_ISLAND_ADRIFT_LEFT_EXP, EVENT_ISLAND_ADRIFT_LEFT_LEVEL,
          EVENT_ISLAND_ADRIFT_RIGHT_ID, EVENT_ISLAND_ADRIFT_RIGHT_EXP, EVENT_ISLAND_ADRIFT_RIGHT_LEVEL})
        user().setEventIslandData(value, 0);
}

// Which items somebody has is kept as the bits of one number.
bool GameData::getIsOnGhosthouseItem(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID) const
{
    // The item's number is the position of its bit, so renumbering the enumeration would give
    // saved bits to other items.
    return testBit(user().getEpisodeData(EPISODE_DATA_ID::GHOSTHOUSE_IS_GET_ITEM), number(itemID));
}

void GameData::setIsOnGhosthouseItem(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID, bool isOn, bool isUpdateSaveData)
{
    constexpr auto items = EPISODE_DATA_ID::GHOSTHOUSE_IS_GET_ITEM;
    // Starts from the stored number so that the bits of the other items survive. The flush follows
    // the change, so that it takes in the new bit.
    user().setEpisodeData(items, withBit(user().getEpisodeData(items), number(itemID), isOn));
    flushIf(isUpdateSaveData);
}

bool GameData::getIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID itemID) const
{
    return testBit(user().getEventData(EVENT_ID::EVENT_CHRISTMAS_DECO), number(itemID));
}

void GameData::setIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID itemID, bool isOn, bool isUpdateSaveData)
{
    // Works like the ghost house items, but the number lies in the event data and not in the
    // episode data.
    constexpr auto items = EVENT_ID::EVENT_CHRISTMAS_DECO;
    user().setEventData(items, withBit(user().getEventData(items), number(itemID), isOn));
    flushIf(isUpdateSaveData);
}

bool GameData::getIsOnWeapon(DRAGONTOWER_WEAPON_ID dragontowerWeaponID) const
{
    return testBit(user().getEpisodeData(EPISODE_DATA_ID::DRAGONTOWER_WEAPON), number(dragontowerWeaponID));
}

void GameData::setIsOnWeapon(DRAGONTOWER_WEAPON_ID dragontowerWeaponID, bool isOn, bool isUpdateSaveData)
{
    constexpr auto items = EPISODE_DATA_ID::DRAGONTOWER_WEAPON;
    user().setEpisodeData(items, withBit(user().getEpisodeData(items), number(dragontowerWeaponID), isOn));
    flushIf(isUpdateSaveData);
}

// The rice-cake event collects pieces of the first that isn't owned: the toad, the queen, the emperor.
int GameData::getEventItemIndex() const
{
    // The order of the checks is the order of collecting. 3 is also the answer once the emperor is
    // owned, so ask getIsCompleteEventItemPiece whether anything is left.
    if (!getIsUnlockPet(PET_TOAD)) return 1;
    return getIsUnlockCharacter(CHAR_QUEEN) ? 3 : 2;
}

// sequence is what getEventItemIndex returns, counted from 1: the toad takes 4 pieces, the queen
// and the emperor 6 each.
int GameData::getMaxEventPiece(int sequence) const { return sequence == 1 ? 4 : 6; }

bool GameData::getIsCompleteEventItemPiece() const
{
    return getIsUnlockCharacter(CHAR_QUEEN) && getIsUnlockCharacter(CHAR_EMPEROR) && getIsUnlockPet(PET_TOAD);
}
