/*
 * Keeps each pet as a text of ownership and experience and works its level out from the
 * experience, while a separate dictionary holds a level set from outside. Unlocking a pet also
 * marks it active in the shared catalogue and may draw the next pet for random play. Changes go
 * into the dictionaries first, and callers that make several can pass false and flush once at the
 * end.
 */
#include "game/core/records/pets.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/profile/flush.h"
#include "game/profile/two_numbers.h"

PetInfo UserData::getPetInfo(PET_ID petID) const
{
    const auto [owned, experience] = twoNumbers(petDictionary.get(petID));
    return {owned == 1, experience};
}

void UserData::updatePetUnlock(PET_ID petID, bool isUpdateSaveData)
{
    // A pet that is given twice keeps its experience.
    if (!getPetInfo(petID).isGet) petDictionary.set(petID, "1/0");
    hub().PetPath.at(petID).isActive = true;
    updateNextRandomPet();
    flushIf(isUpdateSaveData);
}

void UserData::updatePetCount(PET_ID petID, int count, bool isUpdateSaveData)
{
    // The 1 makes the pet owned even if it was not before, and count replaces the old experience.
    petDictionary.set(petID, twoNumbers(1, count));
    flushIf(isUpdateSaveData);
}

int UserData::getPetLevel(PET_ID petID) const
{
    const PetAniInfo* pet = hub().PetPath.find(petID);
    if (!pet) return 1;
    int level = 1, experience = getPetInfo(petID).count;
    // An entry is the cost of one step, not a running total: with steps 10 and 20, experience 25
    // pays the first, and the 15 left fall short of the second, so the level is 2.
    for (const int needed : pet->evolutionList) {
        if (experience < needed) continue;
        ++level;
        experience -= needed;
    }
    return level;
}

int UserData::getNowPetLevel(PET_ID petID) const { return petLevelDictionary.get(petID); }

void UserData::setNowPetLevel(PET_ID petID, int level, bool isUpdateSaveData)
{
    petLevelDictionary.set(petID, level);
    flushIf(isUpdateSaveData);
}

void UserData::updateNextRandomPet()
{
    // A pet already waiting stays, and its count is not reset.
    if (std::ssize(randomPetList) >= getHavePetAmount() || randomNextPet) return;
    randomNextPet = hub().getRandomNextPet();
    randomPetTotalCount = 0;
    setIntegerCount(INTEGER_ID::RANDOM_NEXT_PET, number(randomNextPet.value_or(PET_ID::PET_EMPTY)), false);
    setIntegerCount(INTEGER_ID::RANDOM_PET_TOTAL_COUNT, 0, false);
}

bool UserData::existPetAwaken(PET_ID petID) const { return hub().petAwakenInfoDic.contains(petID); }

bool UserData::getIsUnlockPetAwaken(PET_ID petID, int skinIndex) const
{
    const auto skins = petAwakenDic.find(petID);
    return existPetAwaken(petID) && skins != petAwakenDic.end() &&
           std::ranges::count(skins->second, skinIndex) > 0;
}
