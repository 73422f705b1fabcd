/*
 * Keeps what the player has for each character: ownership, marks of what is new, skins, and the
 * progress, rewards and choices of titles. Values changed through a dictionary's set are followed
 * by flushIf alone, while maps and lists changed in place are followed by store with their own
 * SAVE_DATA key. The isUpdateSaveData flag is handed down the calls, so a caller can make several
 * changes and ask for the flush with the last one.
 */
#include "game/core/records/characters.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/profile/bits.h"
#include "game/profile/flush.h"

// --- owned characters

void UserData::updateCharUnlock(CHAR_ID charID, bool isUpdateSaveData)
{
    // Both marks are set with false, so the caller's flag reaches flushIf once, after the random
    // reward has been updated as well.
    charDictionary.set(charID, true);
    setIsNewCharacter(charID, true, false);
    if (hub().existCharacterTitle(charID)) setIsNewCharTitle(charID, true, false);
    updateNextRandomCharacter();
    flushIf(isUpdateSaveData);
}

// Asks the hub's CharacterPath and not charDictionary, so true does not mean that the player owns
// the character.
bool UserData::existCharacter(CHAR_ID charID) const { return hub().CharacterPath.contains(charID); }

// A new owned character brings the reward of random play back when everybody had been in the pool.
void UserData::updateNextRandomCharacter()
{
    // A next character that is already waiting is not replaced. Otherwise the list must be shorter
    // than the owned amount: with 9 in the list and 10 owned, a next one is drawn and the total
    // count restarts at 0.
    if (std::ssize(randomCharacterList) >= getHaveCharacterAmount() || randomNextCharacter) return;
    randomNextCharacter = hub().getRandomNextCharacter();
    randomTotalCount = 0;
    store({SAVE_DATA::RANDOM_NEXT_CHARACTER, SAVE_DATA::RANDOM_TOTAL_COUNT});
}

// --- marks of what is new

using NewMarks = decltype(UserData::charNewDictionary);

static void setMark(NewMarks& marks, CHAR_ID charID, CHAR_NEW mark, bool isNew)
{
    // Reads the whole number, changes one bit and writes it back, so the other mark survives: 1
    // with bit 1 set becomes 3.
    marks.set(charID, withBit(marks.get(charID), number(mark), isNew));
}

static std::optional<bool> getMark(const NewMarks& marks, CHAR_ID charID, CHAR_NEW mark)
{
    // One entry carries both marks. No entry gives nothing, while false means that the entry is
    // there with this bit clear.
    if (!marks.contains(charID)) return std::nullopt;
    return testBit(marks.get(charID), number(mark));
}

static bool isAnyMarked(const NewMarks& marks, CHAR_NEW mark)
{
    return std::ranges::any_of(marks,
                               [mark](const auto& entry) { return testBit(entry.second, number(mark)); });
}

void UserData::setIsNewCharacter(CHAR_ID charID, bool isNew, bool isUpdateSaveData)
{
    setMark(charNewDictionary, charID, CHAR_NEW::CHARACTER, isNew);
    flushIf(isUpdateSaveData);
}

void UserData::setIsNewCharTitle(CHAR_ID charID, bool isNew, bool isUpdateSaveData)
{
    setMark(charNewDictionary, charID, CHAR_NEW::CHAR_TITLE, isNew);
    flushIf(isUpdateSaveData);
}

std::optional<bool> UserData::getIsNewCharacter(CHAR_ID charID) const
{
    return getMark(charNewDictionary, charID, CHAR_NEW::CHARACTER);
}

std::optional<bool> UserData::getIsNewCharTitle(CHAR_ID charID) const
{
    return getMark(charNewDictionary, charID, CHAR_NEW::CHAR_TITLE);
}

// Without an ID the question is whether at least one character carries the mark; no entries at all
// give false.
bool UserData::getIsNewCharacter() const { return isAnyMarked(charNewDictionary, CHAR_NEW::CHARACTER); }
bool UserData::getIsNewCharTitle() const { return isAnyMarked(charNewDictionary, CHAR_NEW::CHAR_TITLE); }

// --- skins

void UserData::updateSkinUnlock(CHAR_ID charID, int skinIndex, bool isUpdateSaveData)
{
    std::vector<int>& skins = charSkinIsUnlockDictionary[charID];
    // Keeps an index from being added twice. The store below follows even when the skin was
    // already in the list.
    if (!std::ranges::count(skins, skinIndex)) skins.push_back(skinIndex);
    store(SAVE_DATA::SKIN_ISUNLOCK, isUpdateSaveData);
}

void UserData::updateSkinSelect(CHAR_ID charID, int skinIndex, bool isUpdateSaveData)
{
    charSkinSelectDictionary.set(charID, skinIndex);
    flushIf(isUpdateSaveData);
}

// --- titles

bool UserData::existCharTitle(CHAR_ID charID, const std::string& key) const
{
    // The hub's table of conditions decides whether a title exists, not the player's progress; a
    // character without a row there has none.
    const auto* titles = hub().characterTitleConditionDic.find(charID);
    return titles && titles->contains(key);
}

int UserData::getCharTitleCondition(CHAR_ID charID, const std::string& key) const
{
    const auto titles = charTitleDictionary.find(charID);
    // Looks up with find, so that reading adds no entries. No progress and a stored 0 both come
    // back as 0.
    if (titles == charTitleDictionary.end()) return 0;
    const auto progress = titles->second.find(key);
    return progress == titles->second.end() ? 0 : progress->second;
}

void UserData::setCharTitleCondition(CHAR_ID charID, const std::string& key, int value, bool isUpdateSaveData)
{
    charTitleDictionary[charID][key] = value;
    store(SAVE_DATA::CHAR_TITLE_CONDITION, isUpdateSaveData);
}

void UserData::addCharTitleCondition(CHAR_ID charID, const std::string& key, int addValue,
                                     bool isUpdateSaveData)
{
    // Missing progress counts as 0, so adding 3 and then 2 stores 3 and then 5. The setter does
    // the storing.
    setCharTitleCondition(charID, key, getCharTitleCondition(charID, key) + addValue, isUpdateSaveData);
}

bool UserData::getCharTitleReward(CHAR_ID charID, const std::string& key) const
{
    const auto titles = charTitleRewardDictionary.find(charID);
    return titles != charTitleRewardDictionary.end() && std::ranges::count(titles->second, key) > 0;
}

void UserData::setCharTitleReward(CHAR_ID charID, const std::string& key, bool isUpdateSaveData)
{
    charTitleRewardDictionary[charID].push_back(key);
    store(SAVE_DATA::CHAR_TITLE_REWARD, isUpdateSaveData);
}

std::string UserData::getCharTitleSelect(CHAR_ID charID) const
{
    return charTitleSelectDictionary.get(charID);
}

void UserData::setCharTitleSelect(CHAR_ID charID, const std::string& key, bool isUpdateSaveData)
{
    charTitleSelectDictionary.set(charID, key);
    flushIf(isUpdateSaveData);
}

std::string UserData::getCharTitleMission(CHAR_ID charID) const
{
    return charTitleMissionDictionary.get(charID);
}

void UserData::setCharTitleMission(CHAR_ID charID, const std::string& key, bool isUpdateSaveData)
{
    charTitleMissionDictionary.set(charID, key);
    flushIf(isUpdateSaveData);
}
