/*
 * Lists the unlocked pets that can accompany the first one and reports the choice. petsIn sorts
 * the hub's pets into the fixed groups, and initPetCollection turns each group into a heading with
 * its cells or a line saying that there are none. A tap goes to _selectPetCell, which updates the
 * game, answers the caller and closes the popup.
 */
#include "game/meta/pets/second/PetCollectionManager.h"

#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/collection/cells.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/run/GameMgr.h"

namespace pets {
namespace {

// With onlyActive, a pet that is unlocked but not active stays hidden; the other groups list it
// all the same.
struct Group
{
    PET_UNLOCK_TYPE type;
    const char *korean, *english;
    bool onlyActive = false;
};
// The first takes the pets of all other types too.
constexpr Group groups[] = {{PET_UNLOCK_TYPE::COIN, "기본 펫", "Basic"},
                            {PET_UNLOCK_TYPE::LIMITED, "한정 펫", "Limited", true},
                            {PET_UNLOCK_TYPE::COMBINE, "합체 펫", "Partners"},
                            {PET_UNLOCK_TYPE::TRANSFORM, "변신 펫", "Transforming", true},
                            {PET_UNLOCK_TYPE::GEM, "특수 능력 펫", "Special abilities"}};

const Group& groupOf(const PetAniInfo& pet)
{
    const Group* group = std::ranges::find(groups, pet.unlockType, &Group::type);
    return group == std::end(groups) ? groups[0] : *group;
}

std::vector<PET_ID> petsIn(const Group& group)
{
    std::vector<PET_ID> listed;
    // Groups are compared by address, so callers must pass an element of groups and not a copy.
    // PET_EMPTY leads the first group and lets the player go without a second pet.
    if (&group == groups) listed.push_back(PET_ID::PET_EMPTY);
    for (const auto& [petID, pet] : hub().PetPath) {
        // A CUSTOM pet has no group of its own and would land in the first one, so it is shut out
        // by type.
        if (&groupOf(pet) != &group || pet.unlockType == PET_UNLOCK_TYPE::CUSTOM) continue;
        // The first pet can't be its own companion.
        if (petID == hub().SelectPet || hub().getIsInvisiblePet(petID)) continue;
        if (hub().getIsUnlockPet(petID) && (pet.isActive || !group.onlyActive)) listed.push_back(petID);
    }
    return listed;
}

void showNoPets(const Layout& line)
{
    line.sprite(Kit::windowList, {-6, 0}, {574, 68});
    line.sprite("pet_paw", {-246, 0});
    line.label(text("아직 데려갈 펫이 없어요", "No pets to bring yet"), {-6, 0}, Type::small);
}

// The first pet, and the cushion that waits for the second.
void showPair(const Layout& scene)
{
    scene.sprite("pet_pair_garden", {});
    if (hub().SelectPet != PET_ID::PET_EMPTY) petFigure(scene, hub().SelectPet, {-120, -60}, 4.0f / 3);
    scene.sprite(Kit::plus, {0, -10});
    clipSprite(scene, "pet_pair_wish", {120, 10});
}

}

void PetCollectionManager::initPetCollection(Callback<PET_ID> selectSubPet)
{
    _selectSubPet = std::move(selectSubPet);
    const Layout window =
        titledWindow(Layout(*this), {660, 1120}, text("두 번째 펫 선택", "Choose a Second Pet"));
    showPair(window.group("pair", {0, 386}));
    CollectionList list;
    for (const Group& group : groups) {
        // Puts a gap of 24 before each group but the first.
        if (&group != groups) list.add(24, [](const Layout&) {});
        list.addCategory(text(group.korean, group.english));
        const std::vector<PET_ID> listed = petsIn(group);
        list.addPets(listed, [this](PET_ID petID) { _selectPetCell(petID); });
        // Can't happen for the first group, which holds at least PET_EMPTY.
        if (listed.empty()) list.add(76, showNoPets);
    }
    list.show(window, {0, -124}, 790);
}

void PetCollectionManager::_selectPetCell(PET_ID petID)
{
    hub().GameManager->updateSubPetAniName(petID);
    hub().GameManager->updateSubPetPosition();
    hub().playPetSound(petID, true);
    // Answered before closing, since the callback belongs to the popup.
    _selectSubPet.answer(petID);
    onSelectClose();
}

}
