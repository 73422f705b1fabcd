#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include <string>
#include <vector>

struct PetAniInfo
{
    PetAniInfo() = default;
    PetAniInfo(PET_ID petID, const std::string& name, int price, std::vector<int> evolutionList,
               PET_UNLOCK_TYPE unlockType, int condition, float sale);

    PET_ID petID{};
    CHAR_ID combineCharID{};       // the character that a paired pet belongs to
    std::string name;              // the asset key, from which the names below are made
    std::string idle, left, right; // base names of the clips; a transformation replaces the last two
    std::string iconName;
    PET_UNLOCK_TYPE unlockType{};
    int condition = 0;
    int price = 0;
    std::vector<int> evolutionList; // experience of each step
    int sequence = 0;
    float sale = 0;
    bool isActive = true; // on offer

    // The clips of the look chosen or, without a choice, of the pet's level.
    std::string aniIdle() const;
    std::string aniLeft() const;
    std::string aniRight() const;
    std::string getAniIdle(int level) const;
    std::string getAniLeft(int level) const;
    std::string getAniRight(int level) const;
    std::string getNameText() const;
};

struct PetAwakenSkinInfo
{
    PET_AWAKEN_ID petAwakenID{};
    int characterSkinIndex = 0; // 0 is the character itself
    int maxItem = 0;            // awakening items that it uses up
};

// A pet that can become a character, and the character's looks.
struct PetAwakenInfo
{
    PET_ID petID{};
    CHAR_ID charID{};
    std::vector<PetAwakenSkinInfo> skinInfoList;

    const PetAwakenSkinInfo* getSkinInfo(PET_AWAKEN_ID petAwakenID) const;
};
