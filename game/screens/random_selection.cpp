#include "game/screens/random_selection.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/draws.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/stage/PlayerMove.h"

namespace {
// From ten in the list on, a special one comes now and then, though never twice in a row.
template <class Id> Id orSpecial(Id drawn, std::size_t listed, Id current, Id special)
{
    return listed > 9 && current != special && drawPercent(10) ? special : drawn;
}

void standIn(CHAR_ID charID)
{
    hub().SelectCharacter = charID;
    hub().GameManager->updateCharacterAniName(charID, hub().CharacterPath.at(charID).selectedSkinIndex);
    hub().GameManager->playerMove->runStandardAnimation();
}

void standIn(PET_ID petID)
{
    hub().SelectPet = petID;
    hub().GameManager->updatePetAniName(petID);
}
}

void drawRandomSelection()
{
    if (hub().SelectCharacter == CHAR_ID::CHAR_RANDOM) {
        changeRandomCharacter();
        hub().isSelectRandomCharacter = true;
    }
    if (hub().SelectPet == PET_ID::PET_RANDOM) {
        changeRandomPet();
        hub().isSelectRandomPet = true;
    }
}

void changeRandomSelection()
{
    if (hub().isSelectRandomCharacter) changeRandomCharacter();
    if (hub().isSelectRandomPet) changeRandomPet();
}

void changeRandomCharacter()
{
    const std::vector<CHAR_ID>& list = user().randomCharacterList;
    const CHAR_ID current = hub().SelectCharacter;
    std::vector<CHAR_ID> candidates = list;
    std::erase_if(candidates, [&](CHAR_ID id) { return id == current || !hub().CharacterPath.contains(id); });
    const CHAR_ID withoutChoice = current == CHAR_ID::CHAR_RANDOM ? CHAR_ID::CHAR_SALESMAN : current;
    const CHAR_ID drawn = candidates.empty() ? withoutChoice : drawAny(candidates);
    standIn(orSpecial(drawn, list.size(), current, CHAR_ID::CHAR_RANDOMCHARACTER));
    fitFullEffect();
}

// Of two pets the same may come again.
void changeRandomPet()
{
    const std::vector<PET_ID>& list = user().randomPetList;
    const PET_ID current = hub().SelectPet;
    std::vector<PET_ID> candidates = list;
    std::erase_if(candidates, [&](PET_ID id) {
        return id == user().selectedSubPetID || !hub().PetPath.contains(id) ||
               (list.size() >= 2 && hub().getIsInvisiblePet(id)) || (list.size() > 2 && id == current);
    });
    if (candidates.empty()) return standIn(PET_ID::PET_RANDOMPET);
    standIn(orSpecial(drawAny(candidates), list.size(), current, PET_ID::PET_RANDOMPET));
}

void checkSelectRandomCharacter()
{
    if (std::exchange(hub().isSelectRandomCharacter, false)) standIn(CHAR_ID::CHAR_RANDOM);
}

void checkSelectRandomPet()
{
    if (std::exchange(hub().isSelectRandomPet, false)) standIn(PET_ID::PET_RANDOM);
}
