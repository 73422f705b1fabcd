#include "game/stage/pets.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"

namespace {
// They ride on their pet, and the two climb as one figure.
struct Rider
{
    CHAR_ID character;
    PET_ID pet;
    bool inOwnSkin = false; // the others ride in their first look
};
constexpr Rider riders[] = {{CHAR_ID::CHAR_WOLFGIRL, PET_ID::PET_WOLF, true},
                            {CHAR_ID::CHAR_SWORDMAN, PET_ID::PET_DONKEY},
                            {CHAR_ID::CHAR_SANTA, PET_ID::PET_RUDOLPH},
                            {CHAR_ID::CHAR_SNOWMAN, PET_ID::PET_POLARBEAR}};

// A pet walks one stair when the climber is further ahead than it likes.
void follow(PetMove& pet, int& climbed, int distance, const std::vector<PosInfo>& trail)
{
    const int stair = hub().StaircaseCount - distance;
    if (climbed >= stair || stair > static_cast<int>(trail.size())) return;
    const PosInfo& place = trail[static_cast<std::size_t>(stair) - 1];
    pet.petAnimation(place.walking);
    pet.setPosition(place.position, place.isTurn);
    ++climbed;
}
}

// After every step. A pet that is ridden leaves its place in the row to the second one.
void GameMgr::_updatePetMove(bool isTurn)
{
    positionList.push_back({Player->position, isTurn, playerMove->walking});
    if (hub().SelectPet == PET_ID::PET_EMPTY) return; // the second pet only follows a first
    follow(*petMove, petRizudoCount, 2, positionList);
    follow(*subPetMove, subPetRizudoCount, isCombinePet ? 2 : 4, positionList);
}

bool GameMgr::_updateCombinePet()
{
    if (!currentRules().pairs) return false;
    if (hub().SelectCharacter == CHAR_ID::CHAR_ANIMAL && hub().SelectPet != PET_ID::PET_EMPTY)
        playerMove->setPairName("animal2", "");
    for (const Rider& rider : riders) {
        if (rider.character != hub().SelectCharacter || rider.pet != hub().SelectPet) continue;
        const CharacterAniInfo& character = hub().CharacterPath.at(rider.character);
        playerMove->setPairName(character.look(rider.inOwnSkin ? character.selectedSkinIndex : 0).name, "2");
        return true;
    }
    return false;
}

// The tutorial has a climber of its own, who changes clothes on the way.
void GameMgr::updateCharacterAniName(CHAR_ID charID, int skinIndex)
{
    if (hub().SelectMode == MODE_ID::TUTORIAL)
        playerMove->setAniName(CHAR_ID::CHAR_TUTORIALSALEMAN, 0);
    else
        playerMove->setAniName(charID, skinIndex);
}

void GameMgr::updatePetAniName(PET_ID petID) { petMove->playStandardAnimation(petID); }

void GameMgr::updateSubPetAniName(PET_ID petID) { subPetMove->playStandardAnimation(petID); }

void GameMgr::updateSubPetSaveData(PET_ID petID, bool isUpdateSaveData)
{
    user().setIntegerCount(INTEGER_ID::SUB_PET_ID, number(petID), isUpdateSaveData);
}

void GameMgr::updateSubPetPosition()
{
    const Vec2 stair = stageManager->positionOf(hub().StaircaseCount);
    subPetMove->object().position = stair + Vec2{-1.8f, 0.6f - StaircaseSize.y / 2 - subPetMove->depth()};
}
