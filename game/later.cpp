#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/profile.h"

// Operations of the hub whose folder doesn't exist yet. Whoever builds one defines it there and takes its
// line away here; the file ends up empty.

namespace {

void later(std::string_view operation) { logOnce("not built yet: " + std::string(operation)); }

}

#define LATER(result, name, ...)                                                                             \
    result GameData::name __VA_ARGS__                                                                        \
    {                                                                                                        \
        later(#name);                                                                                        \
        using Result = result;                                                                               \
        return Result();                                                                                     \
    }

// catalogues
LATER(void, _initCharacterTitleCondition, ())
LATER(void, _initCustomPackage, ())
LATER(void, _initCustomEvent, ())
LATER(void, _initCustomCharacter, ())
LATER(void, _initPetCustom, ())

// custom parts
std::map<CUSTOM_ID, std::uint8_t> GameData::getPlayerCustomDic() const
{
    return later("getPlayerCustomDic"), std::map<CUSTOM_ID, std::uint8_t>{};
}
std::map<PET_CUSTOM_ID, std::uint8_t> GameData::getPetCustomDic() const
{
    return later("getPetCustomDic"), std::map<PET_CUSTOM_ID, std::uint8_t>{};
}
std::map<CUSTOM_ID, std::uint8_t> GameData::getFavoriteCustomDic(std::uint8_t) const
{
    return later("getFavoriteCustomDic"), std::map<CUSTOM_ID, std::uint8_t>{};
}
std::map<PET_CUSTOM_ID, std::uint8_t> GameData::getfavoritePetCustom(std::uint8_t) const
{
    return later("getfavoritePetCustom"), std::map<PET_CUSTOM_ID, std::uint8_t>{};
}
LATER(void, setNewCustom, (CUSTOM_ID, std::uint8_t))
LATER(void, setNewPetCustom, (PET_CUSTOM_ID, std::uint8_t))
LATER(std::string, getCustomIconName, (CUSTOM_ID, std::uint8_t) const)
LATER(std::optional<CUSTOM_PACKAGE_ID>, getCustomPackageID, (CUSTOM_ID, std::uint8_t) const)
LATER(std::optional<CUSTOM_EVENT_ID>, getCustomEventID, (CUSTOM_ID, std::uint8_t) const)
LATER(bool, getIsNewCustomShop, () const)

// shops
LATER(void, showCoinShop, (Callback<>))
LATER(void, showGemShop, (CASH_SHOP_TYPE, Callback<>))
LATER(bool, getIsGoldSlot, () const)
LATER(std::optional<PACKAGE_SHOP_ID>, getPackageShopID, () const)
LATER(bool, getIsFavorite, (CHAR_ID) const)
LATER(bool, setFavorite, (CHAR_ID))
LATER(bool, getIconNew, (ICON_NEW) const)
LATER(void, setIconNew, (ICON_NEW, bool))

// titles
LATER(void, updateCharacterTitleCondition, ())

// screens and results
LATER(void, initWeeklyMission, ())
LATER(void, showShareUI, ())
LATER(void, showGameTopUI, ())
LATER(void, showUpdatePopup, ())
LATER(void, showGoogle2023LandingPopup, ())
LATER(void, setGameDebugText, (const std::string&))

// run
LATER(int, getSpurtRizudo, (int) const)

// platform
LATER(void, HandleOnHttpRequest, (int, const std::string&))
LATER(void, provideItem, (INAPP_ID))
LATER(void, provideCustomPackage, (CUSTOM_PACKAGE_ID))
LATER(void, updateBannerRefreshTime, ())
LATER(void, showBanner, ())
LATER(void, hideBanner, ())
LATER(int, getRewardVideoTime, (int) const)
