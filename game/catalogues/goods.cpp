#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/localisation/LanguageMgr.h"

int reducedPrice(int price, float sale)
{
    return sale > 0 ? price - static_cast<int>(sale / 100.0f * static_cast<float>(price)) : price;
}

int salePrice(int price, int sale)
{
    if (sale < 1) return price;
    const float full = static_cast<float>(price);
    return static_cast<int>(full + full / -100.0f * static_cast<float>(sale));
}

MapAniInfo::MapAniInfo(MAP_ID mapID, UNLOCK_TYPE unlockType, int price, const std::string& name, int sale)
    : mapID(mapID), unlockType(unlockType), price(reducedPrice(price, static_cast<float>(sale))), name(name),
      sale(static_cast<float>(sale))
{}

std::string MapAniInfo::getNameText() const { return LanguageMgr::Instance()->getMapName(mapID); }
std::string ButtonSkinInfo::getNameText() const
{
    return LanguageMgr::Instance()->getButtonSkinName(buttonSkinID);
}
std::string RizudoInfo::getNameText() const { return LanguageMgr::Instance()->getRizudoName(rizudoID); }

template <> std::string ItemInfo::getNameText() const { return LanguageMgr::Instance()->getItemName(itemID); }
template <> std::string ItemInfo::getLockNameText() const
{
    return LanguageMgr::Instance()->getItemLockName(itemID);
}
template <> std::string PetExpItemInfo::getNameText() const
{
    return LanguageMgr::Instance()->getPetExpItemName(itemID);
}
template <> std::string PetExpItemInfo::getLockNameText() const
{
    return LanguageMgr::Instance()->getPetExpItemLockName(itemID);
}
