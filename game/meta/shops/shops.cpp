#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/shops/CharacterShopManager.h"
#include "game/meta/shops/MapShopManager.h"
#include "game/profile/UserData.h"

namespace shops {

template <class Shop, ANALYTICS_SHOP_OPEN place> void openShop(Object& object, const Opening&)
{
    hub().nowPlace = place;
    object.add<Shop>();
}

constexpr TemplateRow templates[] = {
    {.name = "character-shop",
     .path = "UI/characterShopUIPrefab",
     .scene = UI_SCENE::UI_SHOP,
     .open = openShop<CharacterShopManager, ANALYTICS_SHOP_OPEN::character>},
    {.name = "map-shop",
     .path = "UI/mapShopUIPrefab",
     .scene = UI_SCENE::UI_MAP_SHOP,
     .open = openShop<MapShopManager, ANALYTICS_SHOP_OPEN::map>},
};

constexpr MenuRow menus[] = {
    {.entry = Entry::characters,
     .isNew = [] { return CharacterShopManager::hasNewCharacter() || hub().getIsNewCustomShop(); },
     .open = [] { changeScreen(UI_SCENE::UI_SHOP); }},
    {.entry = Entry::maps, .open = [] { changeScreen(UI_SCENE::UI_MAP_SHOP); }},
};

extern constinit const Feature record{.name = "shops", .templates = templates, .menus = menus};

}
