#include "game/kit/unlocks.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/rewards.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks/AchievementUnlockManager.h"
#include "game/kit/unlocks/UnlockRewardPopupManager.h"
#include "game/profile/UserData.h"

namespace {

void grant(UNLOCK_REWARD_TYPE type, int id, int skinIndex)
{
    switch (type) {
    case UNLOCK_REWARD_TYPE::CHARACTER:
        return grantReward({.type = MYSTERY_ITEM_TYPE::CHARACTER, .charID = CHAR_ID{id}});
    case UNLOCK_REWARD_TYPE::PET:
        return grantReward({.type = MYSTERY_ITEM_TYPE::PET, .petID = PET_ID{id}});
    case UNLOCK_REWARD_TYPE::SKIN: // alone: whoever wears it is earned apart
        hub().CharacterPath.at(CHAR_ID{id}).skinList.at(static_cast<std::size_t>(skinIndex)).isActive = true;
        return user().updateSkinUnlock(CHAR_ID{id}, skinIndex, true);
    case UNLOCK_REWARD_TYPE::MAP:
        return grantReward({.type = MYSTERY_ITEM_TYPE::MAP, .mapID = MAP_ID{id}});
    case UNLOCK_REWARD_TYPE::RIZUDO:
        return grantReward({.type = MYSTERY_ITEM_TYPE::RIZUDO_SKIN, .count = id});
    case UNLOCK_REWARD_TYPE::BUTTON:
        return grantReward({.type = MYSTERY_ITEM_TYPE::BUTTON_SKIN, .count = id});
    case UNLOCK_REWARD_TYPE::MODE:
    case UNLOCK_REWARD_TYPE::MISSION:
        return; // what opens these is stored by whoever found out
    }
}

// --- What is announced after a run, in this order. Each step shows at most one thing and remembers that it
// did.

bool announceMode()
{
    struct ModeUnlock
    {
        MODE_ID mode;
        ICON_ID announced;
        bool (*isEarned)();
    };
    constexpr ModeUnlock modes[] = {
        {MODE_ID::TEAM, ICON_ID::UNLOCK_MODE_TEAM, [] { return user().getHaveCharacterAmount() >= 20; }},
        {MODE_ID::DRAGON, ICON_ID::UNLOCK_MODE_DRAGON, [] { return user().getHaveCharacterAmount() >= 50; }},
        {MODE_ID::HARD, ICON_ID::UNLOCK_MODE_HARD,
         [] { return user().iconDictionary.get(ICON_ID::UNLOCK_MODE) && user().BestScore >= 400; }},
    };
    for (const ModeUnlock& each : modes) {
        if (!isPlayable(each.mode) || user().iconDictionary.get(each.announced) || !each.isEarned()) continue;
        user().updateIconNew(each.announced, true);
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::MODE, number(each.mode));
        return true;
    }
    return false;
}

bool announceCharacter()
{
    for (int id = 1; id <= number(CHAR_ID::CHAR_NEMESIS); ++id) {
        const CHAR_ID charID{id};
        if (charID == CHAR_ID::CHAR_CUSTOM || user().charDictionary.get(charID) ||
            !hub().getIsUnlockCharacter(charID))
            continue;
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, id);
        return true;
    }
    return false;
}

bool announcePet()
{
    for (const auto& [petID, pet] : hub().PetPath) {
        if (petID == PET_ID::PET_EMPTY || pet.unlockType == PET_UNLOCK_TYPE::COIN ||
            hub().getIsUnlockPet(petID) || !hub().getIsUnlockPetCondition(petID))
            continue;
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::PET, number(petID));
        return true;
    }
    return false;
}

bool announceSkin()
{
    for (const CharacterSkinUnlockInfo& skin : hub().characterSkinUnlockInfoList) {
        if (hub().getIsUnlockSkin(skin.charID, skin.skinIndex) ||
            !hub().getIsUnlockCharacterSkinCondition(skin.charID, skin.skinIndex))
            continue;
        const auto& owned = user().charSkinIsUnlockDictionary[skin.charID];
        if (std::ranges::find(owned, skin.skinIndex) != owned.end())
            continue; // only its character is missing
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::SKIN, number(skin.charID), skin.skinIndex);
        return true;
    }
    return false;
}

bool announcePetLevel()
{
    for (const PET_ID petID : {user().selectedPetID, user().selectedSubPetID}) {
        if (petID == PET_ID::PET_EMPTY) continue;
        const int shown = user().getNowPetLevel(petID) + 1, reached = user().getPetLevel(petID);
        if (shown >= reached) continue;
        user().setNowPetLevel(petID, reached - 1, true);
        instantiate<AchievementUnlockManager>("achievementUnlockUIPrefab")
            .initPetLevelUp(petID, shown, reached);
        return true;
    }
    return false;
}

bool askForReview()
{
    if (!hub().reviewType) return false;
    hub().showReviewPopup(*std::exchange(hub().reviewType, std::nullopt));
    return true;
}

constexpr bool (*const announcements[])() = {announceMode, announceCharacter, announcePet,
                                             announceSkin, announcePetLevel,  askForReview};
}

void UnLookCharacterShow()
{
    for (const auto announce : announcements)
        if (announce()) return;
}

void showUnlockRewardPopup(UNLOCK_REWARD_TYPE unlockRewardType, int unlockRewardID, int unlockRewardCondition,
                           bool isAchievement)
{
    grant(unlockRewardType, unlockRewardID, unlockRewardCondition);
    const bool hasLock = unlockRewardType == UNLOCK_REWARD_TYPE::CHARACTER ||
                         unlockRewardType == UNLOCK_REWARD_TYPE::PET ||
                         unlockRewardType == UNLOCK_REWARD_TYPE::SKIN;
    if (isAchievement && hasLock)
        instantiate<AchievementUnlockManager>("achievementUnlockUIPrefab")
            .initAchievementUnlock(unlockRewardType, unlockRewardID, unlockRewardCondition);
    else
        instantiate<UnlockRewardPopupManager>("unlockRewardUIPrefab")
            .initCharacterRewardPopup(unlockRewardType, unlockRewardID, unlockRewardCondition);
}
