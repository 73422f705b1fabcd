#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/core/records/profile.h"
#include "game/profile/UserData.h"

MEDAL_TYPE GameData::getMedalType(int score) const
{
    if (score >= 2000) return MEDAL_TYPE::DUZAZIDE;
    if (score >= 1000) return MEDAL_TYPE::EMPEROR;
    if (score >= 700) return MEDAL_TYPE::RAINBOW;
    if (score >= 500) return MEDAL_TYPE::DIAMOND;
    if (score >= 300) return MEDAL_TYPE::GOLD;
    if (score >= 100) return MEDAL_TYPE::SILVER;
    return MEDAL_TYPE::BRONZE;
}

std::string GameData::getMedalIconName(MEDAL_TYPE type) const
{
    switch (type) {
    case MEDAL_TYPE::DUZAZIDE:
        return "icon_medal_duzazide";
    case MEDAL_TYPE::EMPEROR:
        return "icon_medal_emperor";
    case MEDAL_TYPE::RAINBOW:
        return "icon_medal_rainbow";
    case MEDAL_TYPE::DIAMOND:
        return "icon_medal_diamond";
    case MEDAL_TYPE::GOLD:
        return "icon_medal_gold";
    case MEDAL_TYPE::SILVER:
        return "icon_medal_silver";
    case MEDAL_TYPE::BRONZE:
        return "icon_medal_bronze";
    }
    return "";
}

int GameData::getCharacterBestMedalCount(MEDAL_TYPE medalType) const
{
    return static_cast<int>(
        std::ranges::count_if(UserData::Instance()->charBestDictionary, [&](const auto& best) {
            return !getIsInvisibleCharacter(best.first) && getMedalType(best.second) <= medalType;
        }));
}

std::vector<int> GameData::getPetEvolutionCount(PET_ID petID) const
{
    const PetAniInfo* pet = PetPath.find(petID);
    return pet ? pet->evolutionList : std::vector<int>();
}

// Pets that have passed every step of their evolution.
int GameData::getPetMaxMedal() const
{
    int count = 0;
    for (const auto& [id, pet] : PetPath) {
        if (!pet.isActive || id == PET_ID::PET_EMPTY || id == PET_ID::PET_RICECAKE) continue;
        const PetInfo info = UserData::Instance()->getPetInfo(id);
        if (!info.isGet) continue;
        int experience = info.count;
        count += std::ranges::all_of(pet.evolutionList, [&](int cost) { return (experience -= cost) >= 0; });
    }
    return count;
}

std::string GameData::getPetEvolutionIconName(PET_ID petID, int level, bool isOn) const
{
    using enum PET_ID;
    std::string base;
    switch (petID) {
    case PET_EMPTY:
    case PET_GOLDENPIG:
    case PET_POLARBEAR:
    case PET_UNICORN:
    case PET_RICECAKE:
    case PET_GRIFFIN:
    case PET_DEER:
    case PET_RANDOM:
    case PET_RANDOMPET:
    case PET_GEMDUCK:
    case PET_CUSTOM:
    case PET_NON:
    case PET_MAX:
        break; // these don't evolve
    case PET_WHITETIGER:
        base = "ui_evo_tiger";
        break;
    case PET_SUSHI:
        base = "ui_evo_sushis";
        break;
    default:
        if (const std::string_view name = enumName(petID); !name.empty()) {
            base = "ui_evo_";
            for (char letter : name.substr(4)) base += static_cast<char>(std::tolower(letter));
        }
    }
    return base + std::to_string(level) + (isOn ? "_on" : "_off");
}

bool GameData::getIsGetPetExpReward(PET_EXP_ITEM_ID petExpItemID) const
{
    if (petExpItemID == PET_EXP_ITEM_ID::BOUQUET) return getIsUnlockCharacter(CHAR_ID::CHAR_FLORIST);
    if (petExpItemID == PET_EXP_ITEM_ID::BASEBALLS) return getIsUnlockCharacter(CHAR_ID::CHAR_CATCHER);
    return false;
}

void GameData::updatePetExpHiddenItem()
{
    for (auto& [id, item] : PetExpItemPath)
        if (item.isHidden && getIsGetPetExpReward(id)) item.isHidden = false;
}
