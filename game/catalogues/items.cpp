#include "game/catalogues/lower_name.h"
#include "game/core/GameData.h"
#include "game/core/records/goods.h"

// Items of mystery boxes. Three copies of a hidden one earn the character, look or map that it stands for.

namespace {

template <class Id>
void fill(Catalogue<Id, CollectibleInfo<Id>>& catalogue, std::initializer_list<Id> ids,
          std::initializer_list<Id> hidden)
{
    catalogue.clear();
    for (Id id : ids) {
        const bool isHidden = std::find(hidden.begin(), hidden.end(), id) != hidden.end();
        catalogue.set(id, {id, lowerName(id), isHidden, isHidden ? 3 : 0});
    }
}

}

void GameData::_initItem()
{
    using enum ITEM_ID;
    fill(ItemPath, {EARTHWORM,  GLOVE,      JOYSTICK,     LUXURYWATCH, MOUSE,           PIRI,   POTION,
                    REVOLVER,   SOCCERBALL, TELESCOPE,    GLASSSHOES,  HANDFAN,         TEETH,  TIARA,
                    VOODOODOLL, BLOODJUICE, COMPANIONDOG, JUGGLING,    CAMOUFLAGECREAM, MONKEY, KNUCKLE,
                    SWORD,      HELMET,     DISGUISEKIT,  BANKROLL},
         {EARTHWORM, GLOVE, JOYSTICK, MOUSE, SOCCERBALL, JUGGLING, KNUCKLE, HELMET});
}

void GameData::_initPetExpItem()
{
    using enum PET_EXP_ITEM_ID;
    fill(PetExpItemPath,
         {DINOSAUREGG, SLED, BASEBALLS, TREELIFE, ARMPAD, BAND, BOUQUET, SWISSKNIFE, HAT, MASK},
         {BASEBALLS, BOUQUET});
}
