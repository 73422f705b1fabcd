#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/rewards.h"
#include <array>
#include <string>
#include <utility>
#include <vector>

// The names of the sprites, clips and effects of one look of a character, all made from its asset key.
struct CharacterAniName
{
    CharacterAniName() = default;
    CharacterAniName(CHAR_ID charID, int skinIndex, const std::string& name, bool isNewEffect);

    std::string name; // the asset key
    std::string aniDrop, aniLeft, aniRight;
    std::string charName;
    std::string sprDrop;
    std::string bestName; // marks the best record on the stairs
    std::string turnEffectName, moveEffectName, speedEffectName;

    // The random character and the couple change their looks with what the player owns.
    std::string aniIdle() const;
    std::string iconName() const;
    std::string iconNameOff() const;
    std::string getNameText() const;

    CHAR_ID charID{};
    int skinIndex = 0;
};

struct CharacterSkinInfo
{
    CharacterSkinInfo() = default;
    CharacterSkinInfo(CHAR_ID charID, int skinIndex, const std::string& skinName, UNLOCK_TYPE unlockType,
                      int unlockCount, bool isNewEffect);

    CharacterAniName aniName;
    UNLOCK_TYPE unlockType = UNLOCK_TYPE::GEM;
    int unlockCount = 0;  // the price in gems
    bool isActive = true; // on offer

    void setSkinName(CHAR_ID charID, int skinIndex, const std::string& skinName, bool isNewEffect);
};

struct CharacterAniInfo
{
    CharacterAniInfo() = default;
    CharacterAniInfo(CHAR_ID charID, const std::string& name, int best, int total, int conditionCount,
                     UNLOCK_TYPE unlockType, bool isNewEffect, int price, CHAR_SPECIAL_TYPE specialType,
                     float sale);

    std::string name;
    CHAR_ID charID{};
    CharacterAniName aniName;
    int BestCount = 0, TotalCount = 0, ConditionCount = 0; // what unlocks it, by its unlock type
    int sequence = 0;
    UNLOCK_TYPE unlockType{};
    int price = 0;
    CHAR_SPECIAL_TYPE specialType{};
    float sale = 0;
    bool isActive = true;                    // on offer
    std::vector<CharacterSkinInfo> skinList; // the base look first
    int selectedSkinIndex = 0;

    // The names of one of its looks; without such a skin, those of the character itself.
    const CharacterAniName& look(int skinIndex) const
    {
        const bool isSkin = skinIndex > 0 && skinIndex < static_cast<int>(skinList.size());
        return isSkin ? skinList[static_cast<std::size_t>(skinIndex)].aniName : aniName;
    }

    // Pets and the levels that they must exceed.
    void addPetCondition(PET_ID petID, int evolutionCount)
    {
        petConditions.emplace_back(petID, evolutionCount);
    }
    const std::vector<std::pair<PET_ID, int>>& getPetCondition() const { return petConditions; }

private:
    std::vector<std::pair<PET_ID, int>> petConditions;
};

// A skin that is earned, not bought.
struct CharacterSkinUnlockInfo
{
    CHAR_ID charID{};
    int skinIndex = 0;
    SKIN_UNLOCK_TYPE unlockType{};
    int unlockCondition = 0;
};

struct CharacterSetSaleInfo
{
    std::array<CHAR_ID, 3> arrCharID{};
};

// What a character's title asks for and pays.
struct CharacterTitleConditionInfo
{
    CHARACTER_TITLE_TYPE type{};
    CHARACTER_TITLE_CONDITION_TYPE conditionType{};
    int condition1 = 0, condition2 = 0, condition3 = 0;
    MONEY_TYPE rewardType{};
    int rewardCount = 0;
    std::string specialCharName; // prefix of the titled look
};
