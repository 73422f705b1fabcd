#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/draws.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

// The player chooses somebody or something outside the shops, where it was just won: hub, save and the
// climber who waits on the stairs change in one step. Neither a random stand-in nor a loan undoes it.

void GameData::changeSelectCharacter(CHAR_ID charID)
{
    UserData& user = *UserData::Instance();
    SelectCharacter = user.selectedCharID = charID;
    isSelectRandomCharacter = false;
    BorrowedSelection::Instance()->replaceOwn(charID);
    user.store(SAVE_DATA::SELECTED_CHARACTER, true);
    if (!GameManager || !GameManager->playerMove) return;
    GameManager->updateCharacterAniName(charID, CharacterPath.at(charID).selectedSkinIndex);
    GameManager->playerMove->runStandardAnimation();
}

void GameData::changeSelectSkin(CHAR_ID charID, int skinIndex)
{
    UserData& user = *UserData::Instance();
    std::vector<int>& owned = user.charSkinIsUnlockDictionary[charID];
    if (std::ranges::find(owned, skinIndex) == owned.end()) owned.push_back(skinIndex);
    user.charSkinSelectDictionary.set(charID, skinIndex);
    CharacterPath.at(charID).selectedSkinIndex = skinIndex;
    BorrowedSelection::Instance()->replaceOwnSkin(charID, skinIndex);
    user.store({SAVE_DATA::SKIN_ISUNLOCK, SAVE_DATA::SKIN_SELECT});
    changeSelectCharacter(charID);
}

void GameData::changeSelectPet(PET_ID petID)
{
    UserData& user = *UserData::Instance();
    SelectPet = user.selectedPetID = petID;
    isSelectRandomPet = false;
    BorrowedSelection::Instance()->replaceOwn(petID);
    user.store(SAVE_DATA::SELECTED_PET, true);
    if (GameManager && GameManager->petMove) GameManager->updatePetAniName(petID);
}

void GameData::changeSelectMap(MAP_ID mapID)
{
    UserData& user = *UserData::Instance();
    user.updateMapUnlock(mapID, false);
    SelectMap = user.selectedMapID = mapID;
    BorrowedSelection::Instance()->replaceOwn(mapID);
    user.store({SAVE_DATA::USER_MAP, SAVE_DATA::SELECTED_MAP}, true);
    if (GameManager) GameManager->changeMap(mapID);
}

// A run begins on the staircase that the lobby shows.
void GameData::rebuildLobbyStairs()
{
    if (GameManager && UIScene == UI_SCENE::UI_START && !ChangeUI) GameManager->updateGameManager();
}

// --- Random play: each reward adds one more to those who take turns

namespace {
template <class Id> std::optional<Id> drawOne(const std::vector<Id>& candidates)
{
    if (candidates.empty()) return std::nullopt;
    return drawAny(candidates);
}

// What the next one costs grows with every ten.
int stairsFor(int level, int first) { return level < 10 ? first : 2 * first + first * ((level - 10) / 10); }
}

std::optional<CHAR_ID> GameData::getRandomNextCharacter() const
{
    const UserData& user = *UserData::Instance();
    std::vector<CHAR_ID> candidates;
    for (const auto& [charID, isOwned] : user.charDictionary)
        if (isOwned && !getIsInvisibleCharacter(charID) &&
            std::ranges::find(user.randomCharacterList, charID) == user.randomCharacterList.end())
            candidates.push_back(charID);
    return drawOne(candidates);
}

std::optional<PET_ID> GameData::getRandomNextPet() const
{
    const UserData& user = *UserData::Instance();
    std::vector<PET_ID> candidates;
    for (const auto& [petID, state] : user.petDictionary)
        if (getIsUnlockPet(petID) && !getIsInvisiblePet(petID) &&
            std::ranges::find(user.randomPetList, petID) == user.randomPetList.end())
            candidates.push_back(petID);
    return drawOne(candidates);
}

int GameData::getRandomTotal(int level) const { return stairsFor(level, 500); }
int GameData::getRandomPetTotal(int level) const { return stairsFor(level, 2000); }

// --- What the profile holds of things that come in numbers

int GameData::getItemAmount() const
{
    int amount = 0;
    for (const auto& [item, count] : UserData::Instance()->itemDictionary) amount += count;
    return amount;
}

int GameData::getPetExpItemAmount() const
{
    int amount = 0;
    for (const auto& [item, count] : UserData::Instance()->petExpItemDictionary) amount += count;
    return amount;
}
