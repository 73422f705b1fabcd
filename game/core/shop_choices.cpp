#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"

#include <algorithm>

bool GameData::getIsGoldSlot() const
{
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_REWARD_SLOT_COUNT) >= REWARD_SLOT_MAX_COUNT;
}

std::optional<PACKAGE_SHOP_ID> GameData::getPackageShopID() const
{
    std::vector<PACKAGE_SHOP_ID> offers;
    if (!user().getOnOff(ONOFF_ID::IS_BUY_PACKAGE_STARTER)) offers.push_back(PACKAGE_SHOP_ID::starter);
    if (user().getEventByteData(EVENT_BYTE_ID::PACKAGE_CRYSTAL_COUNT) < MAX_PACKAGE_COUNT)
        offers.push_back(PACKAGE_SHOP_ID::crystal);
    if (user().getEventByteData(EVENT_BYTE_ID::PACKAGE_CUSTOMPOINT_COUNT) < MAX_PACKAGE_COUNT)
        offers.push_back(PACKAGE_SHOP_ID::custompoint);
    if (offers.empty()) return std::nullopt;
    return offers[static_cast<std::size_t>(
        World::current().random.range(0, static_cast<int>(offers.size())))];
}

bool GameData::getIsFavorite(CHAR_ID charID) const
{
    return std::ranges::count(user().favoriteList, charID) > 0;
}

bool GameData::setFavorite(CHAR_ID charID)
{
    constexpr std::size_t mostFavorites = 8;
    std::vector<CHAR_ID>& favorites = user().favoriteList;
    if (std::erase(favorites, charID) == 0) {
        if (favorites.size() >= mostFavorites) return false;
        favorites.push_back(charID);
    }
    user().store(SAVE_DATA::FAVORITE);
    return true;
}

bool GameData::getIconNew(ICON_NEW iconNew) const
{
    const auto badge = iconNewDictionary.find(iconNew);
    return badge != iconNewDictionary.end() && badge->second;
}

void GameData::setIconNew(ICON_NEW iconNew, bool isNew) { iconNewDictionary[iconNew] = isNew; }
