#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/core/records/profile.h"
#include "game/profile/UserData.h"

using enum CHAR_ID;
using enum PET_ID;

// The hub's creation reaches these rules before it has ended, but never before the profile is loaded.

// A character whose condition is met is unlocked at once, without a stored flag.
bool GameData::getIsUnlockCharacter(CHAR_ID charID) const
{
    return charID == CHAR_CUSTOM || user().charDictionary.get(charID) ||
           getIsUnlockCharacterCondition(charID);
}

bool GameData::getIsUnlockCharacterCondition(CHAR_ID charID) const
{
    const CharacterAniInfo* character = CharacterPath.find(charID);
    if (!character) return false;
    const int count = character->ConditionCount;
    const UserData& user = ::user();
    const auto counter = [&](CHAR_CONDITION condition) { return user.conditionDictionary.get(condition); };

    using enum UNLOCK_TYPE;
    switch (character->unlockType) {
    case BEST:
        return user.BestScore >= character->BestCount;
    case TOTAL:
        return user.TotalScore >= character->TotalCount;
    case PET:
        return std::ranges::all_of(character->getPetCondition(), [&](const auto& condition) {
            return user.getPetLevel(condition.first) > condition.second;
        });
    case DAY:
        return charID == CHAR_KUNGFU &&
               (counter(CHAR_CONDITION::CONDITION_KUNGFU) >= count || user.attendCount >= 7);
    case WEEK:
        return charID == CHAR_MAGICIAN && counter(CHAR_CONDITION::CONDITION_MAGICAN) >= count;
    case GAMEOVER:
        return charID == CHAR_SPECIAL && counter(CHAR_CONDITION::CONDITION_SPECIAL) >= count;
    case MAP: {
        const FirstMap* map = firstMapOf(charID);
        return map && counter(map->counter) >= count;
    }
    case TIME:
        return user.TimeScore != 0 && user.TimeScore <= count; // the faster, the better
    case WAVE:
        return user.WaveScore >= count;
    case THIEF:
        return user.ThiefScore >= count;
    case MEGAVOLT:
        return user.VoltScore >= count;
    case PVP:
        return playerInfo.winCount >= count;
    case MEDAL_SILVER:
        return getCharacterBestMedalCount(MEDAL_TYPE::SILVER) >= count;
    case MEDAL_GOLD:
        return getCharacterBestMedalCount(MEDAL_TYPE::GOLD) >= count;
    case MEDAL_DIAMOND:
        return getCharacterBestMedalCount(MEDAL_TYPE::DIAMOND) >= count;
    case MEDAL_RAINBOW:
        return getCharacterBestMedalCount(MEDAL_TYPE::RAINBOW) >= count;
    case MEDAL_EMPEROR:
        return getCharacterBestMedalCount(MEDAL_TYPE::EMPEROR) >= count;
    case MEDAL_DUZAZIDE:
        return getCharacterBestMedalCount(MEDAL_TYPE::DUZAZIDE) >= count;
    case HARD:
        return user.HardScore >= count;
    case RELAY:
        return user.relayBest >= count;
    case BATTLE:
        return user.BattleScore >= count;
    case STAGE_STAR:
        return getStageModeStar() >= count;
    case TORCH:
        return user.TorchScore >= count;
    case ELEVATOR:
        return user.getIntegerCount(INTEGER_ID::ELEVATOR_COUNT) >= count;
    case REVIVE:
        return user.checkIntegerContain(INTEGER_ID::REVIVEALGEL_COUNT) &&
               user.getIntegerCount(INTEGER_ID::REVIVEALGEL_COUNT) >= count;
    case BONUS_PLAY:
        return user.getStatus(STATUS_ID::BONUS_PLAY) >= count;
    case PET_TOTAL:
        return user.getStatus(STATUS_ID::PET_TOTAL) >= count;
    case CHAR_TITLE:
        return user.getCharacterTitleCount() >= count;
    case ZOMBIE:
        return user.ZombieScore >= count;
    case DUNGEON:
        return user.getIntegerCount(INTEGER_ID::DUNGEON_COMPLETION) >= count;
    case FURNITURE:
        return user.getBuyFurnitureCount() >= count;
    case TEAM:
        return user.TeamScore >= count;
    case GLASS:
        return user.GlassScore >= count;
    case SPURT:
        return user.SpurtScore >= count;
    case TIME_SECOND:
        return user.TimeSecondScore >= count;
    case DRIBBLE:
        return user.DribbleScore >= count;

    // These are owned only once a shop, an event, a mission or a reward has given them.
    case USD_1:
    case GOLD:
    case GEM:
    case WEEKLY_MISSION:
    case ATTEND:
    case RANDOM:
    case ITEM:
    case DRAGON_MODE:
    case EVENT:
    case RANDOMMISSION:
    case LIMITED:
    case MISSION_SET:
    case CUSTOM:
    case HIDDEN:
    case PETAWAKEN:
    case CHAR_PET:
    case PVP4:
    case SPECIAL:
        return false;
    }
    return false;
}

bool GameData::getIsUnlockSkin(CHAR_ID charID, int skinIndex) const
{
    const auto owned = user().charSkinIsUnlockDictionary.find(charID);
    return owned != user().charSkinIsUnlockDictionary.end() &&
           std::ranges::find(owned->second, skinIndex) != owned->second.end() && getIsUnlockCharacter(charID);
}

bool GameData::getIsUnlockPet(PET_ID petID) const { return user().getPetInfo(petID).isGet; }

bool GameData::getIsUnlockMap(MAP_ID mapID) const { return user().mapDictionary.get(mapID); }

bool GameData::getIsUnlockRizudoSkin(RIZUDO_ID rizudoID) const { return user().getIsUnlockRizudo(rizudoID); }

bool GameData::getIsUnlockButtonSkin(BUTTON_SKIN_ID buttonSkinID) const
{
    using enum BUTTON_SKIN_ID;
    switch (buttonSkinID) { // everybody has the round ones
    case ROUND_YELLOW:
    case ROUND_RED:
    case ROUND_BLUE:
    case ROUND_GREEN:
    case ROUND_PURPLE:
    case ROUND_ORANGE:
        return true;
    default:
        return user().getIsUnlockButtonSkin(buttonSkinID);
    }
}

bool GameData::getIsInvisibleCharacter(CHAR_ID charID) const
{
    return charID == CHAR_RANDOM || charID == CHAR_NON || charID == CHAR_END;
}

bool GameData::getIsInvisiblePet(PET_ID petID) const
{
    return petID == PET_EMPTY || petID == PET_RICECAKE || petID == PET_RANDOM || petID == PET_RANDOMPET ||
           petID == PET_NON || petID == PET_MAX;
}

bool GameData::existSkin(CHAR_ID charID, int skinIndex) const
{
    const CharacterAniInfo* character = CharacterPath.find(charID);
    return character && skinIndex >= 0 && skinIndex < std::ssize(character->skinList);
}

bool GameData::existCharacterTitle(CHAR_ID charID) const
{
    return characterTitleConditionDic.contains(charID);
}

const CharacterSkinUnlockInfo* GameData::getCharacterSkinUnlockInfo(CHAR_ID charID, int skinIndex) const
{
    const auto found =
        std::ranges::find_if(characterSkinUnlockInfoList, [&](const CharacterSkinUnlockInfo& info) {
            return info.charID == charID && info.skinIndex == skinIndex;
        });
    return found == characterSkinUnlockInfoList.end() ? nullptr : &*found;
}

bool GameData::getIsUnlockCharacterSkinCondition(CHAR_ID charID, int skinIndex) const
{
    const CharacterSkinUnlockInfo* info = getCharacterSkinUnlockInfo(charID, skinIndex);
    return info && info->unlockType == SKIN_UNLOCK_TYPE::TEAM && user().TeamScore >= info->unlockCondition;
}

// Two pets come with a number of fully grown ones, three with a hard dungeon won by the right character.
bool GameData::getIsUnlockPetCondition(PET_ID petID) const
{
    const PetAniInfo* pet = PetPath.find(petID);
    if (pet && pet->unlockType == PET_UNLOCK_TYPE::TRANSFORM)
        return (petID == PET_DEER || petID == PET_UNICORN) && getPetMaxMedal() >= pet->condition;

    const auto hasWon = [&](CHAR_ID charID, DUNGEON_ID dungeonID) {
        return SelectCharacter == charID && dungeonInfo.dungeonID == dungeonID &&
               dungeonInfo.dungeonLevel >= DUNGEON_LEVEL::HARD && dungeonInfo.isSuccess;
    };
    switch (petID) {
    case PET_FLY:
        return hasWon(CHAR_ZOMBIE, DUNGEON_ID::SOILEDCITY);
    case PET_LESSERDEVIL:
        return hasWon(CHAR_DEVIL, DUNGEON_ID::HELLCITY);
    case PET_UFO:
        return hasWon(CHAR_ALIEN, DUNGEON_ID::SPACECITY);
    default:
        return false;
    }
}

// The boxes give characters with special buttons, but none that is earned in another way.
bool GameData::getIsMysteryBoxCharacter(CHAR_ID charID, CHAR_SPECIAL_TYPE specialType,
                                        UNLOCK_TYPE unlockType) const
{
    using enum UNLOCK_TYPE;
    constexpr UNLOCK_TYPE earned[] = {
        MEDAL_SILVER, MEDAL_GOLD, MEDAL_DIAMOND, MEDAL_RAINBOW, WEEKLY_MISSION, ITEM,    MEDAL_EMPEROR,
        ELEVATOR,     REVIVE,     DUNGEON,       FURNITURE,     RANDOMMISSION,  LIMITED, MEDAL_DUZAZIDE};
    return specialType == CHAR_SPECIAL_TYPE::BUTTON && charID != CHAR_ANIMAL && charID != CHAR_PROGAMER &&
           std::ranges::find(earned, unlockType) == std::end(earned);
}

bool GameData::getIsBanCharacter(CHAR_ID charID) const
{
    constexpr CHAR_ID banned[] = {CHAR_KID,       CHAR_BOYHERO,     CHAR_INSECTCOLLECTOR, CHAR_EMPEROR,
                                  CHAR_SHARKGIRL, CHAR_SQUIDBOY,    CHAR_VIRGINGHOST,     CHAR_QUEEN,
                                  CHAR_GILDONG,   CHAR_SCHOOLBOY,   CHAR_SCHOOLGIRL,      CHAR_HUMANOID,
                                  CHAR_BEARBOT,   CHAR_SCHOOLNURSE, CHAR_ATHLETICTEACHER, CHAR_ADRIFTGIRL};
    return std::ranges::find(banned, charID) != std::end(banned);
}

// Whether the player has what three of a hidden item stand for.
bool GameData::getIsGetReward(ITEM_ID itemID) const
{
    switch (itemID) {
    case ITEM_ID::EARTHWORM:
        return getIsUnlockCharacter(CHAR_FISHERMAN);
    case ITEM_ID::GLOVE:
        return getIsUnlockSkin(CHAR_BOXER, 3);
    case ITEM_ID::JOYSTICK:
        return getIsUnlockMap(MAP_ID::MAP_ARCADE);
    case ITEM_ID::MOUSE:
        return getIsUnlockCharacter(CHAR_PROGAMER);
    case ITEM_ID::SOCCERBALL:
        return getIsUnlockCharacter(CHAR_SOCCER);
    case ITEM_ID::JUGGLING:
        return getIsUnlockCharacter(CHAR_JUGGLER);
    case ITEM_ID::KNUCKLE:
        return getIsUnlockCharacter(CHAR_FIGHTER);
    case ITEM_ID::HELMET:
        return getIsUnlockSkin(CHAR_PIZZA, 2);
    default:
        return false;
    }
}

void GameData::updateHiddenItem()
{
    for (auto& [id, item] : ItemPath)
        if (item.isHidden && getIsGetReward(id)) item.isHidden = false;
}
