#include "game/meta/pets/second/PetCollectionManager.h"

#include "game/core/GameData.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/looks.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace pets {
namespace {

struct Group
{
    PET_UNLOCK_TYPE type;
    const char *korean, *english;
    bool onlyActive = false;
};
// The first takes the pets of all other types too.
constexpr Group groups[] = {{PET_UNLOCK_TYPE::COIN, "기본 펫", "Basic"},
                            {PET_UNLOCK_TYPE::LIMITED, "한정 펫", "Limited", true},
                            {PET_UNLOCK_TYPE::COMBINE, "합체 펫", "Combine"},
                            {PET_UNLOCK_TYPE::TRANSFORM, "변신 펫", "Transform", true},
                            {PET_UNLOCK_TYPE::GEM, "특수 능력 펫", "Special ability"}};

const Group& groupOf(const PetAniInfo& pet)
{
    const Group* group = std::ranges::find(groups, pet.unlockType, &Group::type);
    return group == std::end(groups) ? groups[0] : *group;
}

std::vector<PET_ID> petsIn(const Group& group)
{
    std::vector<PET_ID> listed;
    if (&group == groups) listed.push_back(PET_ID::PET_EMPTY);
    for (const auto& [petID, pet] : hub().PetPath) {
        if (&groupOf(pet) != &group || pet.unlockType == PET_UNLOCK_TYPE::CUSTOM) continue;
        if (petID == hub().SelectPet || hub().getIsInvisiblePet(petID)) continue;
        if (hub().getIsUnlockPet(petID) && (pet.isActive || !group.onlyActive)) listed.push_back(petID);
    }
    return listed;
}

// A line of the list: the title of a group, or up to four of its pets.
struct Line
{
    const Group* title = nullptr;
    std::vector<PET_ID> pets = {};
};
constexpr int petsInLine = 4;

std::vector<Line> listLines()
{
    std::vector<Line> lines;
    for (const Group& group : groups) {
        lines.push_back({.title = &group});
        for (const PET_ID petID : petsIn(group)) {
            if (lines.back().title || std::ssize(lines.back().pets) == petsInLine) lines.emplace_back();
            lines.back().pets.push_back(petID);
        }
    }
    return lines;
}

}

void PetCollectionManager::initPetCollection(Callback<PET_ID> selectSubPet)
{
    _selectSubPet = std::move(selectSubPet);
    const Layout window =
        titledWindow(Layout(*this), {660, 1040}, text("두 번째 펫 선택", "Choose a Second Pet"));
    const std::vector<Line> lines = listLines();
    const auto build = [this, lines](const Layout& row, int index) {
        const Line& line = lines[static_cast<std::size_t>(index)];
        if (line.title) {
            row.sprite(Kit::titleBandGreen, {0, -12}, {480, 72});
            row.label(text(line.title->korean, line.title->english), {0, -5},
                      within(Type::onPicture, {360, 40}));
        }
        int place = 0;
        for (const PET_ID petID : line.pets) addPetCell(row, petID, gridCell(place++, petsInLine, {140, 0}));
    };
    scrollGrid(window, {0, -18}, {.view = {600, 910}, .spacing = {580, 126}}, static_cast<int>(lines.size()),
               build);
}

void PetCollectionManager::addPetCell(const Layout& list, PET_ID petID, Vec2 at)
{
    Button& button = list.button(Kit::windowCell, at, [this, petID] { _selectPetCell(petID); },
                                 {.size = {132, 120}, .name = enumName(petID)});
    const Layout cell(*this, button.object());
    if (petID == PET_ID::PET_EMPTY) {
        cell.sprite("ui_icon_pet_empty", {0, 16}, {66, 66});
        cell.label(text("없음", "None"), {0, -34}, Type::small);
        return;
    }
    const PetAniInfo& pet = hub().PetPath.at(petID);
    const int level = user().getPetLevel(petID);
    cell.sprite(lookIcon(pet, level), {0, 8});
    if (level > std::ssize(pet.evolutionList)) cell.sprite(Kit::star, {46, -38}, {36, 36});
}

void PetCollectionManager::_selectPetCell(PET_ID petID)
{
    hub().GameManager->updateSubPetAniName(petID);
    hub().GameManager->updateSubPetPosition();
    hub().playPetSound(petID, true);
    _selectSubPet.answer(petID);
    onSelectClose();
}

}
